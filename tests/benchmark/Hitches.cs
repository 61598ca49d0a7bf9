using System.Diagnostics;
using LateInnings.Play;

namespace LateInnings.Benchmark;

/// <summary>Follows a road as in a window, and tells where the picture stands still for a moment.</summary>
internal static class Hitches
{
    /// <summary>Milliseconds from which on a player may notice it.</summary>
    private const double Noticeable = 50;

    /// <returns>Whether the road came to its end.</returns>
    public static bool Find(Bench bench, string file)
    {
        using var walker = new Walker(new PlayOptions(), Path.GetFileNameWithoutExtension(file));
        walker.Game.Pace = 1;
        walker.Game.Stepper = world =>
        {
            var began = Stopwatch.GetTimestamp();
            world.Step();
            var stepped = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
            bench.Draw();
            var time = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
            if (time > Noticeable)
            {
                var place = $"in {World.Current.Scene.Name}, at \"{walker.Doing}\"";
                Console.WriteLine($"{time,5:0} ms, {time - stepped:0} of them to draw, {place}");
            }
        };
        return walker.Follow(Road.Read(file).ConvertAll(static step =>
            step.Text is "enter" or "both enter" ? step with { Text = step.Text + " --rehearsed" } : step));
    }
}
