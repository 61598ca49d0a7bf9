using System.Globalization;
using System.Runtime.CompilerServices;
using LateInnings.Pictures;
using LateInnings.Season;
using SkiaSharp;

// Draws what the game shows into a PNG, without window or display.
if (!Request.TryRead(args, out var request, out var problem))
{
    Console.Error.WriteLine(problem);
    return 2;
}

// The season notes how the game begins, to start each match from there: that must come before anything is drawn.
RuntimeHelpers.RunModuleConstructor(typeof(LiveMatch).Module.ModuleHandle);

// What the game remembers while it is drawn isn't the player's.
DataFolder.Path = Path.Combine(AppContext.BaseDirectory, "data");
Preferences.Set("RegistLanguae", request.Language);
var hasFailed = false;
Log.Writer = line =>
{
    hasFailed |= line.StartsWith("error", StringComparison.Ordinal) || line.Contains(".xml(", StringComparison.Ordinal);
    Console.Error.WriteLine(line);
};
Bundle.OpenAll(Bundle.Folder);
IStudio[] studios = [new ScreenStudio(), new MomentStudio(), new FigureStudio(), new SpriteStudio()];
var works = studios.SelectMany(static studio => studio.Names.Select(name => (Name: name, Studio: studio))).ToList();
var wanted = request.All ? works : [];
foreach (var name in request.Names)
{
    // A beginning stands for all that begin so.
    var found = works.FindAll(work => work.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
    found = found.Count > 0 ? found : works.FindAll(work => work.Name.StartsWith(name, StringComparison.OrdinalIgnoreCase));
    if (found.Count == 0)
    {
        Console.Error.WriteLine($"there is no \"{name}\"\n");
        wanted.Clear();
        break;
    }

    wanted.AddRange(found);
}

if (wanted.Count == 0)
{
    Console.Error.WriteLine(Request.Help);
    foreach (var studio in studios)
    {
        Console.Error.WriteLine($"\n{studio.Title}:\n{string.Join(", ", studio.Names)}");
    }

    return 1;
}

using var card = request.UsesOpenGl ? new GraphicsCard() : null;
request.Card = card;
foreach (var (name, studio) in wanted)
{
    var file = request.FileFor(name, wanted.Count > 1);
    using var picture = studio.Draw(name, request);
    using var pixels = picture.PeekPixels()!;
    Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
    using var stream = File.Create(file);
    pixels.Encode(stream, new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3));
    Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{file} ({picture.Width} x {picture.Height})"));
}

return hasFailed ? 1 : 0;
