namespace LateInnings.Services;

/// <summary>A player's last search for an opponent, with the bot that stands in for one.</summary>
public sealed class MatchSearch
{
    private const int Remembered = 5;

    public int Stadium { get; set; }

    /// <summary>An invented player.</summary>
    public long Opponent { get; set; }

    /// <summary>Invented players that he met lately, the last one at the end.</summary>
    public List<long> Met { get; set; } = [];

    /// <summary>The last match that was started for him.</summary>
    public long Room { get; set; }

    public void Meet(long opponent)
    {
        Met.Add(opponent);
        if (Met.Count > Remembered)
        {
            Met.RemoveAt(0);
        }
    }
}
