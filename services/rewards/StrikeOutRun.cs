namespace LateInnings.Services;

/// <summary>A game of picking cards: prizes pile up round by round until the player takes them, or strikes out.</summary>
public sealed class StrikeOutRun
{
    public const int Rounds = 30, Cards = 6, StrikesToContinue = 2;

    /// <summary>The round to be played, from 1; 0 when no run is open.</summary>
    public int Round { get; set; }

    public int Strikes { get; set; }

    /// <summary>The last pick was a strike, and nobody has paid to go on.</summary>
    public bool IsStruck { get; set; }

    /// <summary>The next pick makes up for a strike: the struck card is gone, and no other strike is there.</summary>
    public bool IsRetry { get; set; }

    public List<GachaRewardEntry> Prizes { get; set; } = [];

    public bool CanContinue => IsStruck && Strikes <= StrikesToContinue;

    public void Begin() => (Round, Strikes, IsStruck, IsRetry, Prizes) = (1, 0, false, false, []);

    public void End() => (Round, IsStruck, Prizes) = (0, false, []);

    public void Continue()
    {
        Visit.Expect(CanContinue, "NOTHING_TO_CONTINUE");
        (IsStruck, IsRetry) = (false, true);
    }

    public void Strike() => (IsStruck, IsRetry, Strikes) = (true, false, Strikes + 1);

    /// <summary>Keeps a prize, together with what there is of its kind.</summary>
    public void Win(GachaRewardEntry prize)
    {
        if (Prizes.Find(kept => (kept.ItemType, kept.BaseDataId) == (prize.ItemType, prize.BaseDataId)) is { } kept)
        {
            kept.QuantityOrAmount += prize.QuantityOrAmount;
        }
        else
        {
            Prizes.Add(prize);
        }

        (Round, IsRetry) = (Round + 1, false);
    }
}
