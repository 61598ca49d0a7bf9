namespace LateInnings;

/// <summary>Where numbers of trophies lie along the road.</summary>
public sealed class RoadTrack
{
    private readonly List<(int Trophies, float Position)> _dots = [];

    public float End => _dots.Count == 0 ? 0 : _dots[^1].Position;

    /// <summary>From the bottom of the road upwards.</summary>
    public void AddDot(int trophies, float position) => _dots.Add((trophies, position));

    /// <summary>Between two dots in proportion; before the first and beyond the last on those.</summary>
    public float PositionOf(int trophies)
    {
        var below = _dots.FindLastIndex(dot => dot.Trophies <= trophies);
        if (below < 0)
            return _dots.FirstOrDefault().Position;
        if (below == _dots.Count - 1)
            return End;
        var (lower, upper) = (_dots[below], _dots[below + 1]);
        return float.Lerp(lower.Position, upper.Position, (float)(trophies - lower.Trophies) / (upper.Trophies - lower.Trophies));
    }
}
