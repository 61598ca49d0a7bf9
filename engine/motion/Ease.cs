namespace LateInnings.Engine;

/// <summary>How a movement spreads over its time: shares from 0 to 1 in, shares out, which may overshoot.</summary>
public static class Ease
{
    private const float Back = 1.70158f;

    private static readonly Dictionary<string, Func<float, float>> s_byName = new(StringComparer.OrdinalIgnoreCase)
    {
        ["linear"] = Linear,
        ["in"] = In,
        ["out"] = Out,
        ["in-out"] = InOut,
        ["cubic-in"] = CubicIn,
        ["cubic-out"] = CubicOut,
        ["back-in"] = BackIn,
        ["back-out"] = BackOut,
        ["bounce-out"] = BounceOut,
        ["hold"] = Hold,
    };

    public static IEnumerable<string> Names => s_byName.Keys;

    public static float Linear(float share) => share;

    public static float In(float share) => share * share;

    public static float Out(float share) => 1 - ((1 - share) * (1 - share));

    public static float InOut(float share) => share * share * (3 - (2 * share));

    public static float CubicIn(float share) => share * share * share;

    public static float CubicOut(float share) => 1 - CubicIn(1 - share);

    /// <summary>Draws back before it leaves.</summary>
    public static float BackIn(float share) => share * share * (((Back + 1) * share) - Back);

    /// <summary>Shoots over the target and settles.</summary>
    public static float BackOut(float share) => 1 - BackIn(1 - share);

    public static float BounceOut(float share)
    {
        const float Strength = 7.5625f;
        var (shift, floor) = share switch
        {
            < 1 / 2.75f => (0f, 0f),
            < 2 / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        return (Strength * (share - shift) * (share - shift)) + floor;
    }

    /// <summary>Stays at the start and jumps at the end.</summary>
    public static float Hold(float share) => share < 1 ? 0 : 1;

    /// <summary>The movement of this name, null when there is none.</summary>
    public static Func<float, float>? Find(string name) => s_byName.GetValueOrDefault(name);
}
