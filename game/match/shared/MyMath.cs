namespace baseballplay;

/// <summary>Chances, limits and small geometry of a match.</summary>
public static class MyMath
{
    public static readonly int[] nSIN = Table(Math.Sin), nCOS = Table(Math.Cos);

    /// <summary>
    /// Decides every play. Both players of a real-time match seed it at the same moments and then draw in the same order,
    /// so each helper here draws exactly once, and nothing that is only seen or heard draws from it.
    /// </summary>
    public static RandomSource Source { get; } = new((uint)Environment.TickCount);

    /// <summary>0 to 99; 100 about once in sixteen million draws.</summary>
    public static int Percent() => (int)Source.Range(0f, 100f);

    public static int Percent10000() => Source.Range(0, 10000);

    public static float PercentF() => Source.Range(0f, 1f);

    public static bool Half() => Source.Range(0, 100) < 50;

    /// <summary>A whole number from <paramref name="min"/> to below <paramref name="max"/>.</summary>
    public static int GetRand(int min, int max) => Source.Range(min, max);

    public static float GetRand(float min, float max) => Source.Range(min, max);

    public static int UTIL_GetRand(int range) => Source.Range(0, range - 1);

    public static float UTIL_GetRand(float range) => Source.Range(0, range - 1);

    public static int UTIL_GetRandom(int range) => Source.Range(1 - range, range - 1);

    public static int SetMinMax(int value, int min, int max) => value < min ? min : value > max ? max : value;

    public static float SetMinMax(float value, float min, float max) => value < min ? min : value > max ? max : value;

    public static int MinMaxCheck(int value, int min, int max) => SetMinMax(value, min, max);

    public static float MinMaxCheck(float value, float min, float max) => SetMinMax(value, min, max);

    public static int Abs(int value) => Math.Abs(value);

    /// <summary>What lies so many tenths of the way from one value to the next.</summary>
    public static int GetAddRemainderValue(int value1, int value2, int remainder) =>
        value1 + ((value2 - value1) * remainder / 10);

    public static float Round2(float value) => MathF.Round(value * 100) / 100;

    public static float getSlope(float x1, float x2, float y1, float y2) =>
        x1 == x2 ? 99999 : y1 == y2 ? 0 : (y2 - y1) / (x2 - x1);

    public static float getDistance(float x1, float x2, float y1, float y2) =>
        MathF.Sqrt(((y2 - y1) * (y2 - y1)) + ((x2 - x1) * (x2 - x1)));

    /// <summary>A root of a·t² + b·t + c = 0, the bigger one for a positive a; 0 when there is none.</summary>
    public static float getEquation(float a, float b, float c, bool bBig)
    {
        var inside = (b * b) - (4 * a * c);
        if (inside < 0)
            return 0;
        return ((bBig ? MathF.Sqrt(inside) : -MathF.Sqrt(inside)) - b) / (2 * a);
    }

    public static float getCircleEquation(float xy, float radius) => MathF.Sqrt((radius * radius) - (xy * xy));

    /// <summary>Below 1 inside an ellipse around 0 with these half axes.</summary>
    public static float getEllipseEquation(float x, float y, float a, float b) => (x * x / (a * a)) + (y * y / (b * b));

    public static float GetAtan_Radian(float y, float x) => MathF.Atan2(y, x);

    public static float GetAtan_Degree(float y, float x) => MathF.Atan2(y, x) * 57.29578f;

    public static int mathiSqrt(uint x) => (int)Math.Sqrt(x);

    public static int GetScalarVal(int x, int y) => mathiSqrt((uint)((x * x) + (y * y)));

    /// <summary>Where the line through two points has this height.</summary>
    public static int GetXPos_by_Equation(int y, int X1, int Y1, int X2, int Y2) =>
        X1 == X2 || Y1 == Y2 ? X1 : (y - Offset(X1, Y1, X2, Y2)) * (X2 - X1) / (Y2 - Y1);

    public static int GetYPos_by_Equation(int x, int X1, int Y1, int X2, int Y2) =>
        X1 == X2 || Y1 == Y2 ? Y1 : ((Y2 - Y1) * x / (X2 - X1)) + Offset(X1, Y1, X2, Y2);

    public static int SINAll(int degree) => nSIN[degree];

    public static int COSAll(int degree) => nCOS[degree];

    /// <summary>1 + 2 + … + value.</summary>
    public static int Factorial(int value) => value < 1 ? 0 : value * (value + 1) / 2;

    private static int Offset(int X1, int Y1, int X2, int Y2) => ((Y1 * X2) - (X1 * Y2)) / (X2 - X1);

    private static int[] Table(Func<double, double> function) =>
        [.. Enumerable.Range(0, 360).Select(degree => (int)(1000 * function(degree * Math.PI / 180)))];
}
