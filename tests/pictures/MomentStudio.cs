/*
 * Draws screens by staging them in a new world. The moments come from each concrete IMoments type
 * in the assembly; Draw sets the phone's size, opens the game's content, runs the moment's action,
 * lets time pass and takes one picture per frame. Whether the action has set StagedMatch.Live
 * decides how time passes, so it is cleared beforehand.
 */
using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>Screens filled with what the game shows on them: a message, a question, a notice.</summary>
internal sealed class MomentStudio : IStudio
{
    /// <summary>
    /// Two moments whose names differ only in case make this throw.
    /// </summary>
    private static readonly Dictionary<string, Action> s_moments = new(
        typeof(IMoments).Assembly.GetTypes().Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(IMoments)))
            .SelectMany(static type => ((IMoments)Activator.CreateInstance(type)!).Moments),
        StringComparer.OrdinalIgnoreCase);

    public string Title => "Moments";

    public IReadOnlyList<string> Names => [.. s_moments.Keys];

    public SKImage Draw(string name, Request request)
    {
        Phone.Set(request.Size.Width, request.Size.Height);
        Resolution.CheckPad();
        var world = new World();
        GameContent.Connect(world);
        GameContent.OpenAll();
        LoadingSceneManager.nextScene = SceneNames.Title;
        StagedMatch.Live = null;
        s_moments[name]();
        // A screen runs one step more than asked for; a match stands still unless a time was
        // given.
        Pass(StagedMatch.Live is null ? Clock.StepLength + request.Time : request.HasTime ? request.Time : 0);
        foreach (var label in World.Current.FindAll<Label>().Where(static label => label.Overflows))
        {
            Console.WriteLine($"{name}: {label.Node} has no room for \"{label.Text.ReplaceLineEndings(" ")}\"");
        }

        return Photo.Strip(request.Frames, frame =>
        {
            Pass(frame > 0 ? request.Every : 0);
            return request.Take(World.Current, new SKColor(0x1E, 0x36, 0x78));
        });
    }

    private static void Pass(float seconds)
    {
        if (StagedMatch.Live is null)
        {
            // The 0.01 keeps a quotient such as 2.9999 from losing a step.
            World.Current.Run((int)((seconds / Clock.StepLength) + 0.01f));
        }
        else
        {
            StagedMatch.Play(seconds);
        }
    }
}
