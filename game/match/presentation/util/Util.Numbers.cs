using System.Globalization;

namespace LateInnings;

/// <summary>Small help for everybody in a match.</summary>
public static partial class Util
{
    /// <summary>
    /// The number with so many decimals, ties to the even neighbour. Both players of a real-time match compute with it, so
    /// it goes by decimal digits and not by the bits behind them.
    /// </summary>
    public static float DecimalRound(float value, int decimals) =>
        MathF.Abs(value) < 7.9e27f ? (float)Math.Round((decimal)value, decimals) : value;

    /// <summary>A weight from ten-thousandths as text.</summary>
    public static float ParsingIntToFloat(string? value, float fallback = 1) =>
        int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number / 10000f : fallback;

    /// <summary>The numbers of a list like "3,5,8"; 0 for what is none.</summary>
    public static int[] GetStringToInterArray(string? value) => value is null or "" ? [] :
        [.. value.Split(',').Select(static piece =>
            int.TryParse(piece, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0)];

    public static bool GetPercent(int percent) => MyMath.GetRand(0, 100) < percent;

    /// <summary>The colour of a number like 0xFF8000.</summary>
    public static Color convertColor(int packed) => convertColor_dash(packed, 1);

    public static Color convertColor_dash(int packed, float rate) => new(
        (packed >> 16 & 255) / 255f * rate, (packed >> 8 & 255) / 255f * rate, (packed & 255) / 255f * rate);
}
