using System.Diagnostics;
using baseballplay;
using LateInnings.Pictures;

namespace LateInnings.Benchmark;

/// <summary>The two views of a real match with its HUD, in the largest stadium at night.</summary>
internal static class MatchViews
{
    private const int Stadium = 8, WarmUp = 120, Measured = 600;

    public static void Measure(Bench bench)
    {
        StagedMatch.Batting(Stadium, TimeOfDay.Night);
        var begin = Stopwatch.GetTimestamp();
        StagedMatch.Until(static match => match.bGameStarted, Stadium, TimeOfDay.Night);
        Console.WriteLine($"loading a second match: {Stopwatch.GetElapsedTime(begin).TotalMilliseconds:0} ms");
        Measure(bench, "at-bat view", static match => match.bGameStarted && CameraManager.GetCameraState() == 0);
        Measure(bench, "field", StagedMatch.IsInField);
        MeasureTurn(bench);
    }

    /// <summary>A side stand is shown for a second only, and must be there at once.</summary>
    private static void MeasureTurn(Bench bench)
    {
        StagedMatch.Until(static match => match.battingview.left.IsActive, Stadium, TimeOfDay.Night);
        var (loop, begin) = (bench.Watch(World.Current), Stopwatch.GetTimestamp());
        loop.Draw();
        Console.WriteLine($"first picture of a side stand: {Stopwatch.GetElapsedTime(begin).TotalMilliseconds:0.0} ms");
        bench.Save("side stand");
    }

    /// <summary>Draws the frames of one view as they come; the match runs unseen through the others.</summary>
    private static void Measure(Bench bench, string name, Func<BallPlayManager, bool> isShown)
    {
        var frames = new List<Frame>(WarmUp + Measured);
        StagedMatch.Batting(Stadium, TimeOfDay.Night);
        var (live, loop) = (StagedMatch.Live!, bench.Watch(World.Current));
        while (frames.Count < WarmUp + Measured && !live.IsOver)
        {
            var (begin, work) = (Stopwatch.GetTimestamp(), Environment.CpuUsage.TotalTime);
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            live.Step();
            if (!isShown(live.Manager))
                continue;
            var step = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
            loop.Draw();
            frames.Add(new Frame(
                step, Stopwatch.GetElapsedTime(begin).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - bytes,
                (Environment.CpuUsage.TotalTime - work).TotalMilliseconds));
            if (frames.Count == WarmUp)
                bench.Save(name);
        }

        Console.WriteLine(
            $"{name}: {At(0.5, static frame => frame.Whole):0.0} ms ({At(0.5, static frame => frame.Step):0.00} for the step, " +
            $"{At(0.5, static frame => frame.Work):0.0} of work on all cores), " +
            $"{At(0.5, static frame => frame.Bytes)} bytes; 99 of 100 within {At(0.99, static frame => frame.Whole):0.0} ms");

        double At(double share, Func<Frame, double> figure) =>
            frames.Skip(WarmUp).Select(figure).Order().ElementAt((int)(share * (frames.Count - WarmUp)));
    }

    private readonly record struct Frame(double Step, double Whole, long Bytes, double Work);
}
