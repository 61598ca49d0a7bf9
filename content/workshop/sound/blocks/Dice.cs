namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>Chance that falls the same way at every render: each recipe starts it anew with its own name.</summary>
public static class Dice
{
    [ThreadStatic] private static ulong s_state;

    public static void Begin(string name) => s_state = name.Aggregate(17UL, (sum, letter) => sum * 31 + letter);

    public static double Between(double low, double high) => low + (high - low) * Next();

    /// <summary>Near a value, rarely further away than the spread.</summary>
    public static double Around(double value, double spread) => value + spread * (Next() + Next() + Next() - 1.5) / 1.5;

    public static int Whole(int below) => (int)(Next() * below);

    public static bool Chance(double likelihood) => Next() < likelihood;

    public static T Pick<T>(params ReadOnlySpan<T> choices) => choices[Whole(choices.Length)];

    /// <summary>
    /// Makes many things side by side on all cores. Each has dice of its own, so who is ready first changes nothing.
    /// </summary>
    public static T[] Many<T>(int count, Func<int, T> make)
    {
        var (seeds, made) = (new ulong[count], new T[count]);
        for (var i = 0; i < count; i++)
        {
            seeds[i] = Scatter();
        }

        Parallel.For(0, count, i =>
        {
            var before = s_state;
            s_state = seeds[i];
            made[i] = make(i);
            s_state = before;
        });
        return made;
    }

    private static double Next() => (Scatter() >> 11) * (1.0 / (1UL << 53));

    private static ulong Scatter()
    {
        var x = s_state += 0x9E3779B97F4A7C15;
        x = (x ^ x >> 30) * 0xBF58476D1CE4E5B9;
        x = (x ^ x >> 27) * 0x94D049BB133111EB;
        return x ^ x >> 31;
    }
}
