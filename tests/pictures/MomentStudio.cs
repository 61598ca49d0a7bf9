using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>Screens filled with what the game shows on them: a message, a question, a notice.</summary>
internal sealed class MomentStudio : IStudio
{
    private static readonly Dictionary<string, Action> s_moments = new(
        typeof(IMoments).Assembly.GetTypes().Where(static type => type.IsClass && type.IsAssignableTo(typeof(IMoments)))
            .SelectMany(static type => ((IMoments)Activator.CreateInstance(type)!).Moments),
        StringComparer.OrdinalIgnoreCase);

    public string Title => "Moments";

    public IReadOnlyList<string> Names => [.. s_moments.Keys];

    public SKImage Draw(string name, Request request)
    {
        var world = new World();
        GameContent.Connect(world);
        GameContent.OpenAll();
        LoadingSceneManager.nextScene = SceneNames.Title;
        s_moments[name]();
        world.Run(1 + (int)(request.Time / Clock.StepLength));
        foreach (var label in world.FindAll<Label>().Where(static label => label.Overflows))
        {
            Console.WriteLine($"{name}: {label.Node} has no room for \"{label.Text.ReplaceLineEndings(" ")}\"");
        }

        return Photo.Take(world, request.Scale, new SKColor(0x1E, 0x36, 0x78));
    }
}
