namespace LateInnings.Engine.Figures;

/// <summary>A moment of a motion that the game reacts to, such as "release".</summary>
public readonly record struct FigureCue(float Time, string Name);

/// <summary>A motion: values at certain times, joined by smooth curves, and the cues on the way.</summary>
public sealed class FigureMotion
{
    private readonly FigureCurve[] _curves;

    internal FigureMotion(string name, IEnumerable<FigureCurve> curves, IEnumerable<FigureCue> cues)
    {
        Name = name;
        _curves = [.. curves];
        Cues = [.. cues.OrderBy(static cue => cue.Time)];
        Length = Math.Max(_curves.Max(static curve => curve.End), Cues.Count > 0 ? Cues[^1].Time : 0);
    }

    public string Name { get; private init; }

    /// <summary>Seconds; a looping motion ends with its first pose.</summary>
    public float Length { get; }

    public IReadOnlyList<FigureCue> Cues { get; }

    /// <summary>Seconds in which a figure gets into this motion from another one; none for the figure's own measure.</summary>
    public float? Blend { get; init; }

    /// <summary>Where the figure turns when the motion begins, in degrees; none leaves it as it stands.</summary>
    public float? Facing { get; private init; }

    /// <summary>It stands under its first name here, not under one that was added for the game.</summary>
    public bool IsOriginal { get; private init; } = true;

    internal IReadOnlyList<FigureCurve> Curves => _curves;

    /// <summary>Whether it moves a channel of the pose.</summary>
    internal bool Moves(int channel) => Array.Exists(_curves, curve => curve.Moves(channel));

    /// <summary>The same motion under another name, which may say where the figure looks.</summary>
    internal FigureMotion As(string name, float? facing) =>
        new(name, _curves, Cues) { Blend = Blend, Facing = facing, IsOriginal = false };

    /// <summary>Writes the channels that it moves into a pose.</summary>
    internal void Sample(float time, Span<float> pose)
    {
        foreach (var curve in _curves)
        {
            curve.Sample(time, pose);
        }
    }
}
