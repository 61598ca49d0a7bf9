namespace LateInnings.Engine.Figures;

/// <summary>Some values of a pose that have their keys at the same times, and the smooth way from key to key.</summary>
internal sealed class PoseCurve : FigureCurve
{
    private readonly int[] _channels;
    private readonly int _choices;
    private readonly Key[] _keys;
    private readonly float[][] _speeds;

    /// <param name="channels">Where the values of a key belong in the pose.</param>
    /// <param name="choices">How many of them, the last ones, can't be blended and change at a key.</param>
    /// <param name="keys">By their time; a single one stands still.</param>
    /// <param name="loops">The last key leads on to the first.</param>
    /// <param name="firm">Never goes beyond a key, as a flowing curve does around its turns.</param>
    public PoseCurve(int[] channels, int choices, Key[] keys, bool loops, bool firm = false)
    {
        _channels = channels;
        _choices = choices;
        _keys = keys;
        _speeds = [.. keys.Select((_, i) => SpeedAt(i, loops, firm))];
    }

    public readonly record struct Key(float Time, float[] Values, Pass Pass = Pass.Flow);

    public override float End => _keys[^1].Time;

    public override bool Moves(int channel) => Array.IndexOf(_channels, channel) >= 0;

    public override void Sample(float time, Span<float> pose)
    {
        var next = 1;
        while (next < _keys.Length - 1 && _keys[next].Time <= time)
        {
            next++;
        }

        ref readonly var a = ref _keys[Math.Min(next, _keys.Length) - 1];
        ref readonly var b = ref _keys[Math.Min(next, _keys.Length - 1)];
        var span = b.Time - a.Time;
        var t = span > 0 ? Math.Clamp((time - a.Time) / span, 0, 1) : 1;
        var (t2, t3) = (t * t, t * t * t);
        var first = (2 * t3) - (3 * t2) + 1;
        var leave = a.Pass == Pass.Flow ? (t3 - (2 * t2) + t) * span : 0;
        var arrive = b.Pass is Pass.Flow or Pass.Stop ? (t3 - t2) * span : 0;
        var (leaving, arriving) = (_speeds[next - 1], _speeds[Math.Min(next, _keys.Length - 1)]);
        var blended = _channels.Length - _choices;
        for (var i = 0; i < blended; i++)
        {
            var way = (leaving[i] * leave) + (arriving[i] * arrive);
            pose[_channels[i]] = (a.Values[i] * first) + (b.Values[i] * (1 - first)) + way;
        }

        var chosen = t < 1 ? a.Values : b.Values;
        for (var i = blended; i < _channels.Length; i++)
        {
            pose[_channels[i]] = chosen[i];
        }
    }

    /// <summary>The speed with which the curve passes a key: that of both neighbours, the nearer one counting more.</summary>
    private float[] SpeedAt(int key, bool loops, bool firm)
    {
        var last = _keys.Length - 1;
        var atEnd = key == 0 || key == last;
        var speeds = new float[_channels.Length];
        if (last == 0 || (atEnd && !loops))
        {
            return speeds;
        }

        var (before, after) = (_keys[atEnd ? last - 1 : key - 1], _keys[atEnd ? 1 : key + 1]);
        var (time, values) = (_keys[key].Time, _keys[key].Values);
        var d1 = (atEnd ? _keys[last].Time : time) - before.Time;
        var d2 = after.Time - (atEnd ? _keys[0].Time : time);
        for (var i = 0; i < speeds.Length; i++)
        {
            var (here, there) = ((values[i] - before.Values[i]) / d1, (after.Values[i] - values[i]) / d2);
            speeds[i] = ((here * d2) + (there * d1)) / (d1 + d2);
            if (firm)
            {
                var least = 2 * MathF.Min(MathF.Abs(here), MathF.Abs(there));
                speeds[i] = here * there > 0 ? Math.Clamp(speeds[i], -least, least) : 0;
            }
        }

        return speeds;
    }
}
