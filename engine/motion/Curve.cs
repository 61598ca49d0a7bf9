/*
 * Turns a time into a value by easing between neighbouring keys. Parse reads the text form, checks
 * that times never fall and picks the wrap; the public constructor takes keys directly and eases
 * them with Ease.InOut. At first folds the time into the span of the keys through Inside, then
 * finds the two keys around it. The keys are not changed after construction, so At depends only on
 * its argument.
 */
using System.Globalization;

namespace LateInnings.Engine;

/// <summary>What a curve answers before its first and after its last key.</summary>
public enum CurveWrap
{
    Clamp,
    Loop,
    PingPong,
}

/// <summary>
/// A smooth line through keys, written as "time:value time:value …" with an optional movement from the key before, as in
/// "0:0 0.4:1.2:out 1:1". Times are shares or seconds, as its reader likes. "loop" or "pingpong" in front repeats it.
/// </summary>
public sealed class Curve
{
    private readonly Key[] _keys;

    public Curve(params ReadOnlySpan<(float Time, float Value)> keys)
    {
        _keys = new Key[keys.Length];
        for (var i = 0; i < keys.Length; i++)
        {
            _keys[i] = new Key(keys[i].Time, keys[i].Value, Ease.InOut);
        }
    }

    private Curve(Key[] keys) => _keys = keys;

    /// <summary>From 0 to 1 without haste.</summary>
    public static Curve Linear { get; } = Parse("0:0 1:1:linear");

    public CurveWrap Wrap { get; init; }

    /// <summary>
    /// Time of the last key, counted from 0 and not from the first key.
    /// </summary>
    public float Length => _keys.Length == 0 ? 0 : _keys[^1].Time;

    public static Curve Parse(string text)
    {
        var words = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        // Without a wrap word, or with no words, TryParse leaves the default, Clamp.
        var saysWrap = Enum.TryParse(words.FirstOrDefault(), ignoreCase: true, out CurveWrap wrap);
        var keys = words.Skip(saysWrap ? 1 : 0).Select(ParseKey).ToArray();
        for (var i = 1; i < keys.Length; i++)
        {
            if (keys[i].Time < keys[i - 1].Time)
            {
                throw new FormatException($"the keys of a curve must follow each other in time: \"{text}\"");
            }
        }

        return new Curve(keys) { Wrap = wrap };
    }

    public float At(float time)
    {
        if (_keys.Length == 0)
        {
            return 0;
        }

        time = Inside(time);
        // Ends at the first key later than time, so the last of several keys at one time wins and
        // the divisor below stays above 0.
        var next = 0;
        while (next < _keys.Length && _keys[next].Time <= time)
        {
            next++;
        }

        if (next == 0 || next == _keys.Length)
        {
            return _keys[Math.Max(0, next - 1)].Value;
        }

        var (from, to) = (_keys[next - 1], _keys[next]);
        // The later key's ease shapes the stretch: "0:0 0.4:1.2:out 1:1" at 0.2 has share 0.5,
        // eased 0.75, value 0.9.
        return from.Value + ((to.Value - from.Value) * to.Ease((time - from.Time) / (to.Time - from.Time)));
    }

    private static Key ParseKey(string text)
    {
        var parts = text.Split(':');
        if (parts.Length is 2 or 3
            && float.TryParse(parts[0], CultureInfo.InvariantCulture, out var time)
            && float.TryParse(parts[1], CultureInfo.InvariantCulture, out var value)
            && (parts.Length == 2 ? Ease.InOut : Ease.Find(parts[2])) is { } ease)
        {
            return new Key(time, value, ease);
        }

        throw new FormatException($"\"{text}\" is no key of a curve; write time:value or time:value:movement");
    }

    private float Inside(float time)
    {
        var (start, length) = (_keys[0].Time, _keys[^1].Time - _keys[0].Time);
        if (Wrap == CurveWrap.Clamp || length <= 0)
        {
            return time;
        }

        var rounds = (time - start) / length;
        var round = MathF.Floor(rounds);
        // Floor keeps the share from 0 up to 1 before the start too: -0.25 rounds give round -1,
        // share 0.75.
        var share = rounds - round;
        // Odd rounds run back: with keys from 0 to 1, 1.25 becomes 0.75. A negative odd round
        // leaves -1, hence the test against 0.
        return start + (length * (Wrap == CurveWrap.PingPong && (long)round % 2 != 0 ? 1 - share : share));
    }

    private readonly record struct Key(float Time, float Value, Func<float, float> Ease);
}
