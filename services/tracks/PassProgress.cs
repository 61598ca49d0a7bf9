using Newtonsoft.Json;

namespace LateInnings.Services;

/// <summary>How far a player is on the season's pass.</summary>
public sealed class PassProgress
{
    public int Season { get; set; }

    /// <summary>Fine moments of his matches.</summary>
    public int Points { get; set; }

    public int FreeTaken { get; set; }

    public int PassTaken { get; set; }

    public bool IsBought { get; set; }

    /// <summary>Another season whose pass he bought: an earlier one, or one to come, when the clock ran ahead.</summary>
    [JsonProperty("BoughtAhead")]
    public int OtherBought { get; set; }

    /// <summary>Begins another season. Which passes he has paid for stays known.</summary>
    public PassProgress MoveTo(int season) => new()
    {
        Season = season,
        IsBought = OtherBought >= season,
        OtherBought = IsBought ? Season : OtherBought,
    };

    /// <summary>Goes on with what was played, bought and taken on another track.</summary>
    public void Add(PassProgress other)
    {
        (Points, IsBought) = (Points + other.Points, IsBought || other.IsBought);
        (FreeTaken, PassTaken) = (FreeTaken + other.FreeTaken, PassTaken + other.PassTaken);
    }

    /// <summary>
    /// What was played or bought while the clock ran ahead counts for the running season, and so does what was bought before. A
    /// pass that was bought ahead holds for the next season, too.
    /// </summary>
    public void ComeBackTo(int running)
    {
        if (Season > running)
        {
            (Season, IsBought, OtherBought) =
                (running, IsBought || OtherBought >= running, IsBought ? Season : OtherBought);
        }
    }
}
