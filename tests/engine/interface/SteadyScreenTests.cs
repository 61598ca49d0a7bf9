/*
 * Checks that a large screen, once warmed up, runs without allocating managed memory, both under a
 * resting finger and while it scrolls. The finger goes down once and stays down; Scroll moves it,
 * and MeasureAllocation counts the bytes of the current thread.
 */
using System.Numerics;

namespace LateInnings.Tests.Interface;

public sealed class SteadyScreenTests
{
    private readonly Stage _stage = new();

    /// <summary>A list of some hundred rows under a finger that rests, then scrolls it.</summary>
    [Fact]
    public void A_screen_at_rest_or_scrolling_allocates_nothing()
    {
        var window = _stage.Area("window", 0, 0, 700, 1600);
        var view = window.Add<ScrollView>();
        var content = view.Content = _stage.Area("content", 0, 0, 700, 1600, window);
        content.Add<Column>().Spacing = 12;
        content.Add<FitContent>().Height = true;
        for (var i = 0; i < 300; i++)
        {
            var row = _stage.Area($"{i}", 0, 0, 700, 96, content);
            row.Add<Row>();
            _stage.Area("button", 0, 0, 90, 78, row).Add<Button>();
            _stage.Area("bar", 0, 0, 300, 30, row).Add<ProgressBar>();
        }

        _stage.Press(300, 800);
        Scroll(20);
        Assert.Equal(0, MeasureAllocation(() => _stage.World.Run(60)));
        Assert.Equal(0, MeasureAllocation(() => Scroll(60)));

        void Scroll(int steps)
        {
            for (var i = 0; i < steps; i++)
            {
                // Each run starts again at 800, so a second run repeats the moves of the first.
                _stage.World.Input.Move(0, new Vector2(300, 800 + (i * 10)));
                _stage.World.Step();
            }
        }
    }

    private static long MeasureAllocation(Action work)
    {
        // What is made only once, such as a cache, is made in this first run; only the second one
        // is counted.
        work();
        var before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
