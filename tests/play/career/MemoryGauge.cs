using LateInnings.Pictures;
using SkiaSharp;

namespace LateInnings.Play;

/// <summary>Megabytes that the program holds, game and services together.</summary>
/// <param name="Native">All that is in memory beside the collector's heap: pictures, sounds, compiled code, libraries.</param>
internal sealed record Holding(int Matches, double Managed, double Native)
{
    public double Total => Managed + Native;
}

/// <summary>
/// Weighs the program early in a career and later. Until then it draws a picture now and then, so that all is loaded and
/// kept that a window would load and keep.
/// </summary>
internal sealed class MemoryGauge(float scale)
{
    private const double Megabyte = 1024 * 1024;
    private static readonly int[] s_weighings = [5, 50];

    private readonly HashSet<PlayState> _views = [];

    public List<Holding> Holdings { get; } = [];

    /// <summary>Until then the game must not be closed.</summary>
    public bool IsDone => Holdings.Count == s_weighings.Length;

    public bool IsDue(int matches) => !IsDone && matches >= s_weighings[Holdings.Count];

    /// <summary>Draws each view of a match once.</summary>
    public void Watch(BallPlayManager match)
    {
        if (Clock.StepNumber % 60 == 0 && _views.Add(match.playState))
        {
            Draw();
        }
    }

    public void Look()
    {
        _views.Clear();
        Draw();
    }

    /// <summary>After a full collection, and the tidying that follows one at each change of scene.</summary>
    public Holding Weigh(int matches)
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        NativeHeap.GiveBack().Wait();
        var heap = GC.GetGCMemoryInfo();
        var managed = heap.HeapSizeBytes - heap.FragmentedBytes;
        Holdings.Add(new Holding(matches, managed / Megabyte, (Environment.WorkingSet - heap.TotalCommittedBytes) / Megabyte));
        return Holdings[^1];
    }

    private void Draw()
    {
        if (!IsDone)
        {
            Photo.Take(World.Current, scale, SKColors.Black).Dispose();
        }
    }
}
