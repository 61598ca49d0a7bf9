namespace LateInnings;

/// <summary>What indexes and lists of the other player's machine have to be like.</summary>
internal static class PvpLimits
{
    public static bool IsBase(int index) => index is >= FieldParm.FIRSTBASE_INDEX and <= FieldParm.HOMEBASE_INDEX;

    public static bool IsFielder(int index) => index is >= CPlayer._PITCHER and <= CPlayer._RIGHTFIELDER;

    public static bool IsOrder(int place) => place is >= 0 and < BallPlayManager.NUM_LINEUP;

    /// <summary>Three bases, and who of the nine batters stands there.</summary>
    public static bool AreRunners(bool[] onBase, int[] orders) => onBase.Length == 3 && orders.Length == 3 &&
        Array.TrueForAll(orders, IsOrder);

    public static bool IsCount(int balls, int strikes, int outs) =>
        balls is >= 0 and <= 4 && strikes is >= 0 and <= 3 && outs is >= 0 and <= 3;

    public static bool IsInning(int inning) => inning is > 0 and <= 12;

    public static bool AreScores(int one, int other) => one is >= 0 and < 1000 && other is >= 0 and < 1000;

    public static bool Is(Array rows, int count, int length) => rows.GetLength(0) == count && rows.GetLength(1) == length;

    /// <summary>A number for each fielder.</summary>
    public static bool AreForFielders(float[] values) =>
        values.Length == CPlayer._RIGHTFIELDER + 1 && Array.TrueForAll(values, float.IsFinite);
}
