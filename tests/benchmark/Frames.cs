/*
 * Gathers the time and allocated bytes of frames, each put between Begin and End on one thread,
 * and sorts them when a figure is asked for, which needs at least one frame.
 */
using System.Diagnostics;

namespace LateInnings.Benchmark;

/// <summary>What some frames cost.</summary>
internal sealed class Frames
{
    private readonly List<(double Time, long Bytes)> _frames = new(1 << 14);
    private long _begin;
    private long _bytes;

    public int Count => _frames.Count;

    public double Longest => Time(1);

    /// <summary>
    /// The clock is read last here and first in End, so that reading the byte counter adds nothing
    /// to the time.
    /// </summary>
    public void Begin() => (_bytes, _begin) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());

    public void End() =>
        _frames.Add((Stopwatch.GetElapsedTime(_begin).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - _bytes));

    public void Clear() => _frames.Clear();

    /// <summary>The middle frame tells what one costs even while the machine has other things to do.</summary>
    public override string ToString() =>
        $"{Time(0.5):0.0} ms, 99 of 100 within {Time(0.99):0.0} ms; " +
        $"{_frames.Count(static frame => frame.Bytes > 0)} of {Count} frames " +
        $"make garbage, the middle one {At(0.5, _frames.Select(static frame => frame.Bytes))} bytes";

    private static T At<T>(double share, IEnumerable<T> figures)
    {
        var sorted = figures.Order().ToList();
        // Of 240 frames, 0.99 * 239 = 236.61 is cut to index 236; a share of 1 gives the largest.
        return sorted[(int)(share * (sorted.Count - 1))];
    }

    private double Time(double share) => At(share, _frames.Select(static frame => frame.Time));
}
