namespace LateInnings;

/// <summary>Whom a search looks for, and where.</summary>
/// <param name="Stadium">The stadium's number; 101 is the survival arena.</param>
public sealed record SearchPlan(int Stadium)
{
    /// <summary>The first inning, where the player chose one.</summary>
    public int Inning { get; init; } = -1;

    /// <summary>The server chose a bot: the search only takes its time.</summary>
    public bool IsBot { get; init; }

    /// <summary>No bot stands in when nobody comes.</summary>
    public bool NeedsPerson { get; init; }

    /// <summary>The start guide leads: a bot comes quickly, and after a failure one is tried once.</summary>
    public bool IsGuided { get; init; }

    /// <summary>The room that two players agreed on for a rematch. No bot stands in for who doesn't come.</summary>
    public string? AgreedRoom { get; init; }

    /// <summary>Of the two, this one makes the agreed room.</summary>
    public bool CreatesRoom { get; init; }

    /// <summary>The agreed room is that of an invitation. Friends wait for each other as long as they like.</summary>
    public bool IsFriend { get; init; }

    /// <summary>The arena's search begins only when the relay is reached, and fails without it.</summary>
    public bool IsSurvival => Stadium == GameConfig.SurvivalStadiumIndex;
}

/// <summary>Why a search brought no match.</summary>
public enum SearchEnd { Cancelled, Failed, Unstable, OpponentLeft, TimedOut, RoomGone }
