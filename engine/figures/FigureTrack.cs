namespace LateInnings.Engine.Figures;

/// <summary>One motion at a time, and those that wait for their turn.</summary>
internal sealed class FigureTrack(int number)
{
    public int Number { get; } = number;

    public FigureEntry? Playing { get; private set; }

    public Queue<FigureEntry> Waiting { get; } = [];

    /// <summary>Seconds since the last change.</summary>
    public float Age { get; private set; }

    /// <summary>Whether the first of those that wait may begin.</summary>
    public bool IsDue => Waiting.TryPeek(out var next)
        && (next.Delay > 0 ? Age >= next.Delay : Playing is null || Playing.Rounds > 0);

    public void Advance(float seconds)
    {
        Age += seconds;
        Playing?.Advance(seconds);
    }

    /// <summary>Puts another motion in the place of the present one, which is returned.</summary>
    public FigureEntry? Change(FigureEntry? next)
    {
        var before = Playing;
        (Playing, Age) = (next, 0);
        return before;
    }
}
