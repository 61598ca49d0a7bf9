namespace LateInnings.Engine;

/// <summary>
/// Random numbers from a 32-bit seed: the same seed gives the same sequence on every machine, one draw for each call.
/// Whatever decides a play has its own source; <see cref="Looks"/> serves everything that is only seen and heard.
/// </summary>
public sealed class RandomSource
{
    private uint _state;

    public RandomSource(uint seed) => Seed(seed);

    /// <summary>For looks and sounds. More of them never changes a play.</summary>
    public static RandomSource Looks { get; } = new((uint)Environment.TickCount);

    /// <summary>Begins the sequence of this seed.</summary>
    public void Seed(uint seed) => _state = seed;

    /// <summary>
    /// A whole number from <paramref name="from"/> to below <paramref name="to"/>; equal limits give that number.
    /// </summary>
    public int Range(int from, int to)
    {
        var drawn = Next();
        return to == from ? from : from + (int)((long)drawn * ((long)to - from) >> 32);
    }

    /// <summary>A number between both limits, either of them included, in whichever order they come.</summary>
    public float Range(float from, float to) => from + ((to - from) * Value());

    /// <summary>A number from 0 to 1, both included.</summary>
    public float Value() => (Next() >> 8) / (float)0xFFFFFF;

    /// <summary>One of them; they must not be empty.</summary>
    public T Pick<T>(IReadOnlyList<T> choices) => choices[Range(0, choices.Count)];

    private uint Next()
    {
        // A counter with a strong mix: any seed is a good one, 0 included.
        _state += 0x9E3779B9;
        var x = _state;
        x = (x ^ (x >> 16)) * 0x21F0AAAD;
        x = (x ^ (x >> 15)) * 0x735A2D97;
        return x ^ (x >> 15);
    }
}
