namespace LateInnings;

/// <summary>Settings of games that are simulated without a screen.</summary>
public static class InGameDebug
{
    /// <summary>The player's side is the home team.</summary>
    public static bool MYHOME = true;
}
