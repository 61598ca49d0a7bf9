namespace LateInnings;

/// <summary>Who moves after whom in a step of a play.</summary>
public static class PlayOrder
{
    public const int Contacts = 1, Director = 2, Ball = 3, Fielders = 4, Runners = 5, Umpires = 6;
}
