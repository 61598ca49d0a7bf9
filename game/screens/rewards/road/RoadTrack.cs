namespace LateInnings;

/// <summary>Where numbers of trophies lie along the road.</summary>
public sealed class RoadTrack
{
    private readonly List<(int Trophies, float Position)> dots = [];

    public float End => dots.Count == 0 ? 0 : dots[^1].Position;

    /// <summary>From the bottom of the road upwards.</summary>
    public void AddDot(int trophies, float position) => dots.Add((trophies, position));

    /// <summary>Between two dots in proportion; before the first and beyond the last on those.</summary>
    public float PositionOf(int trophies)
    {
        var below = dots.FindLastIndex(dot => dot.Trophies <= trophies);
        if (below < 0)
            return dots.FirstOrDefault().Position;
        if (below == dots.Count - 1)
            return End;
        var (lower, upper) = (dots[below], dots[below + 1]);
        return float.Lerp(lower.Position, upper.Position, (float)(trophies - lower.Trophies) / (upper.Trophies - lower.Trophies));
    }
}
