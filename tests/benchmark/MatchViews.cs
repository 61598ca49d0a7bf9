/*
 * Times how long a match takes to load in each of eight stadiums, then plays on in the last one
 * loaded. Each frame counts for the whole match, and those at bat or in the field count for a view
 * of their own as well.
 */
using System.Diagnostics;
using LateInnings.Pictures;

namespace LateInnings.Benchmark;

/// <summary>A real match with its HUD, in the largest stadium at night.</summary>
internal static class MatchViews
{
    private const int Stadium = 8, MostSteps = 60 * 150;

    public static void Measure(Bench bench)
    {
        // Nothing loads here yet: the query runs inside string.Join, which therefore has to come
        // before StagedMatch.Live is read.
        var loads = Enumerable.Range(1, Stadium).Select(stadium => $"{TimeLoad(bench, stadium):0}");
        Console.WriteLine($"loading a match, to its first picture, from the first stadium on, in ms: {string.Join(", ", loads)}");

        var (all, atBat, field) = (new Frames(), new Frames(), new Frames());
        var live = StagedMatch.Live!;
        while (all.Count < MostSteps && !live.IsOver)
        {
            var view = CameraManager.GetCameraState() == 0 ? atBat : StagedMatch.IsInField(live.Manager) ? field : null;
            view?.Begin();
            all.Begin();
            live.Step();
            bench.Draw();
            all.End();
            view?.End();
            // A view passes 120 just once, and its picture is saved after End, so that saving
            // costs no frame.
            if (view?.Count == 120)
            {
                bench.Save(view == atBat ? "at-bat view" : "field");
            }
        }

        Console.WriteLine($"at-bat view: {atBat}\nfield: {field}\nthe whole match: {all}; the longest takes {all.Longest:0} ms");
    }

    private static double TimeLoad(Bench bench, int stadium)
    {
        var begin = Stopwatch.GetTimestamp();
        StagedMatch.Until(static match => match.bGameStarted, stadium, TimeOfDay.Night);
        bench.Draw();
        return Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
    }
}
