/*
 * Reads the arguments, opens one hidden window and runs the wanted measurements in a fixed order:
 * a road, the lobby, the matches, the engine. Those that draw in this process share the bench.
 * Apart from --join, the exit code is 0 when all is done, 1 when the road didn't come to its end,
 * and 2 for arguments that can't be read.
 */
using System.Runtime.CompilerServices;
using LateInnings.Benchmark;
using LateInnings.Play;
using LateInnings.Season;

const string Help = """
    Tells what frames, screens, loads and starts cost.
    dotnet run --project tests/benchmark -c Release -- [lobby] [match] [engine] [options]
      --road FILE        follows a road of tests/play instead, as in a window, and tells each frame that takes long
      --gl               draws with OpenGL
      --pictures FOLDER  keeps a picture of each screen there
    """;

// This comes before the loop below, which would refuse --join and print the help.
if (args is ["--join", ..])
{
    // A road's second player is the program that follows it, started once more.
    return OtherPlayer.Serve(PlayOptions.Read(args));
}

string[] parts = ["lobby", "match", "engine"];
List<string> wanted = [];
string? pictures = null, road = null;
bool? usesOpenGl = null;
for (var i = 0; i < args.Length; i++)
{
    switch (args[i])
    {
        case "--gl":
            usesOpenGl = true;
            break;
        // A road whose file doesn't exist ends in the help; ++i keeps the loop from reading the
        // file's name as a part.
        case "--road" when i + 1 < args.Length && File.Exists(args[i + 1]):
            road = args[++i];
            break;
        case "--pictures" when i + 1 < args.Length:
            pictures = args[++i];
            break;
        case var part when parts.Contains(part):
            wanted.Add(part);
            break;
        default:
            Console.Error.WriteLine(Help);
            return 2;
    }
}

// A road alone measures no parts; with parts named as well, both are done.
if (wanted.Count == 0 && road is null)
{
    wanted.AddRange(parts);
}

// Every match and every start begins with the game's statics as they are now, before any page has changed them.
RuntimeHelpers.RunModuleConstructor(typeof(LiveMatch).Module.ModuleHandle);
RuntimeHelpers.RunModuleConstructor(typeof(Walker).Module.ModuleHandle);
Log.Writer = static line => Console.Write(line.Contains("drawing ") ? line + "\n" : "");
using var bench = new Bench(pictures, usesOpenGl);
if (road is not null && !Hitches.Find(bench, road))
{
    return 1;
}

if (wanted.Contains("lobby"))
{
    using var tour = new Tour(bench);
    tour.MeasureOpenings();
    tour.MeasurePages();
    tour.MeasureSecondStart();
}

// The road and the lobby are done, so lines about drawing stop here and only errors pass, to the
// error stream.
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

return 0;
