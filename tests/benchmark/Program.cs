using System.Runtime.CompilerServices;
using LateInnings.Benchmark;
using LateInnings.Play;
using LateInnings.Season;

// Tells what frames, screens and starts cost. Options: lobby, match or engine for one part, --gl, --pictures FOLDER.
// Every match and every start begins with the game's statics as they are now, before any page has changed them.
RuntimeHelpers.RunModuleConstructor(typeof(LiveMatch).Module.ModuleHandle);
RuntimeHelpers.RunModuleConstructor(typeof(Walker).Module.ModuleHandle);
string[] parts = ["lobby", "match", "engine"];
var wanted = args.Intersect(parts).Any() ? args : parts;
var pictures = args.SkipWhile(static word => word != "--pictures").ElementAtOrDefault(1);
Log.Writer = static line => Console.Write(line.Contains("drawing ") ? line + "\n" : "");
using var bench = new Bench(pictures, args.Contains("--gl") ? true : null);
if (wanted.Contains("lobby"))
{
    using var tour = new Tour(bench);
    tour.MeasureOpenings();
    tour.MeasurePages();
    tour.MeasureSecondStart();
}

Log.Writer = static line => Console.Error.Write(line.StartsWith("error", StringComparison.Ordinal) ? line + "\n" : "");
if (wanted.Contains("match"))
{
    MatchViews.Measure(bench);
}

if (wanted.Contains("engine"))
{
    bench.MeasurePictures("200 sprites, 60 texts and a list", InterfacePage.Fill);
    Bench.MeasureSteps("10,000 objects and 1,000 routines", Crowds.Fill);
    Starts.MeasureFirst();
}
