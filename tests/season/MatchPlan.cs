namespace LateInnings.Season;

/// <summary>One match of a season: where, between whom, and by which luck. It follows from the two numbers.</summary>
/// <param name="IsRough">The player disturbs it wherever he can.</param>
internal sealed record MatchPlan(int Season, int Number, bool IsRough, Lift Lift)
{
    /// <summary>The player has nothing but a finger and the back key, and pitches in each of the four ways in turn.</summary>
    public bool IsByTouch { get; init; }

    public const int Stadiums = 8;

    private const int FarFromEachOther = 486187739;

    public Mode.GameMode Game { get; init; }

    public Opposition Opposition { get; init; } = Opposition.Fair;

    public uint Seed => unchecked((uint)((Season * FarFromEachOther) + (Number * 16777619) + 1));

    public int Stadium => 1 + (Number % Stadiums);

    public bool IsHome => Number / Stadiums % 2 == 1;

    /// <summary>Where the player has his cards from: this stadium, the one before or the next.</summary>
    public int CardStadium => Math.Clamp(Stadium + (Number / Stadiums / 2 % 3) - 1, 1, Stadiums);

    /// <summary>How much further his cards are than his opponent's.</summary>
    public int Lead => CardStadium - Stadium;
}
