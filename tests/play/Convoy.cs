/*
 * Starts this program once per road through options.Again and judges by exit codes: one child that
 * ends with anything but 0 makes the result 1.
 */
using System.Diagnostics;

namespace LateInnings.Play;

/// <summary>Several roads side by side. A process holds one game, so each gets its own.</summary>
internal static class Convoy
{
    public static int Follow(PlayOptions options)
    {
        var failures = 0;
        // Half the processors, but at least two: 8 give 4, and 1 gives 2.
        var abreast = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(2, Environment.ProcessorCount / 2) };
        Parallel.ForEachAsync(options.Roads, abreast, async (road, _) =>
        {
            using var walker = Process.Start(options.Again(road))!;
            // Read to the end before the wait, since a full pipe would stall the child, and
            // printed in one piece so that roads don't mix.
            Console.Write(await walker.StandardOutput.ReadToEndAsync(CancellationToken.None));
            await walker.WaitForExitAsync(CancellationToken.None);
            if (walker.ExitCode != 0)
            {
                Interlocked.Increment(ref failures);
            }
        }).Wait();
        Console.WriteLine($"{options.Roads.Count - failures} of {options.Roads.Count} roads were followed to their end");
        return failures == 0 ? 0 : 1;
    }
}
