/*
 * Gathers the layouts of all open bundles by name, once, in the constructor, and draws one of them
 * on request. Draw sizes the phone, starts a new world with the game's content, then loads a scene
 * or creates a layout under a canvas, and runs the world before the picture is taken.
 */
using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>Layouts as they look when they have been open for a while, and scenes.</summary>
internal sealed class ScreenStudio : IStudio
{
    private readonly Dictionary<string, Layout> _layouts = new(StringComparer.OrdinalIgnoreCase);

    public ScreenStudio()
    {
        var layouts = Bundle.OpenOnes.SelectMany(static bundle => bundle.LoadAll<Layout>());
        foreach (var layout in layouts.Where(static layout => !layout.IsVocabulary))
        {
            // The first layout of a name stays; a later one that differs in case alone is passed
            // over.
            _layouts.TryAdd(layout.Name, layout);
        }
    }

    public string Title => "Layouts and scenes";

    public IReadOnlyList<string> Names => [.. _layouts.Keys.Order()];

    public SKImage Draw(string name, Request request)
    {
        Phone.Set(request.Size.Width, request.Size.Height);
        var world = new World();
        GameContent.Connect(world);
        GameContent.OpenAll();
        if (_layouts[name].IsScene)
        {
            world.Scenes.Load(name);
        }
        else
        {
            _layouts[name].Create(new Node("Canvas").Add<Canvas>().Node);
        }

        // One step is the least, so that even time 0 shows a world that has run.
        world.Run(1 + (int)(request.Time / Clock.StepLength));
        return request.Take(world, SKColors.Black);
    }
}
