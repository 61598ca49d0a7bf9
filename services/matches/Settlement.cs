namespace LateInnings.Services;

/// <summary>What a match brought a player. It is settled once, however often its end is reported.</summary>
public sealed class Settlement
{
    public int Trophies { get; set; }

    public long Coins { get; set; }

    public int Tokens { get; set; }

    /// <summary>What the opponent gets, as the player sees it.</summary>
    public int OpponentTrophies { get; set; }

    public long OpponentCoins { get; set; }

    public int OpponentTokens { get; set; }

    /// <summary>The chest he won; none when all places were taken.</summary>
    public long Chest { get; set; }

    public bool IsWon { get; set; }

    public bool IsInvalid { get; set; }

    public bool IsRetired { get; set; }

    public bool IsFirstVictoryOfDay { get; set; }

    public bool IsFirstVictory { get; set; }

    public bool OpenedStadium { get; set; }

    public DateTime At { get; set; }
}
