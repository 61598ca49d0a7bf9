/*
 * Waits for the game to reach a state, compares its values and tells what it shows. Most steps
 * hand Await a condition to poll, a text for the failure and a limit in seconds, which the road
 * may give as the last word. Values pass through Read, which also knows the notes kept in _notes.
 * Pictures and lists go to the console or to a folder and don't hold up the road.
 */
using System.IO.Enumeration;

namespace LateInnings.Play;

/// <summary>Steps that wait, look and compare.</summary>
internal sealed partial class Walker
{
    /// <summary>
    /// Written by the note step and looked up by Read. A second note of the same name replaces the
    /// first.
    /// </summary>
    private readonly Dictionary<string, string> _notes = [];

    [Step("wait SECONDS", "lets so much of the game's time pass")]
    private void Rest(RoadStep step) => Pass(Road.Number(step[0]));

    [Step("see THING [SECONDS]", "waits until it is shown")]
    private void See(RoadStep step) =>
        Await(() => Screen.Find(step[0]).Count > 0, static () => "it doesn't come", step.NumberOr(1, Patience));

    /// <summary>
    /// Both must be absent at the same moment, so any picture still closing holds this up,
    /// whichever thing it belongs to.
    /// </summary>
    [Step("gone THING [SECONDS]", "waits until it isn't shown, and no longer fades either")]
    private void Gone(RoadStep step) => Await(
        () => Screen.Find(step[0]).Count == 0 && Screen.Find(nameof(ClosingPicture)).Count == 0, static () => "it stays",
        step.NumberOr(1, Patience));

    /// <summary>
    /// Only the first match is looked at, and a thing that isn't shown doesn't count as disabled.
    /// </summary>
    [Step("disabled THING", "waits until it is shown and can't be used")]
    private void Disabled(RoadStep step) =>
        Await(() => Screen.Find(step[0]) is [var node, ..] && !Screen.IsUsable(node), static () => "it isn't");

    [Step("hear WORD", "waits until a sound with this in its name plays; !WORD: until none does")]
    private void Listen(RoadStep step)
    {
        // The two sides must differ. For "bell" a match gives true against false and ends the
        // wait; for "!bell" it ends once there is no match, false against true.
        Await(() => Playing().Any(name => name.Contains(step[0].TrimStart('!'))) != step[0].StartsWith('!'),
            static () => $"there plays: {string.Join(", ", Playing())}", 5);

        static IEnumerable<string> Playing() =>
            World.Current.FindAll<SoundSource>().SelectMany(static source => source.Playing).Select(static one => one.Clip.Name);
    }

    [Step("scene NAME [SECONDS]", "waits for LobbyScene, BallPlay ...")]
    private void AwaitScene(RoadStep step) => Await(
        () => World.Current.Scene.Name == step[0], static () => $"this is {World.Current.Scene.Name}", step.NumberOr(1, 60));

    /// <summary>
    /// Both values are read afresh at each poll and once more for the failure text, so either may
    /// change during the wait. The limit is the fourth word, after the two values and the sign.
    /// </summary>
    [Step("check VALUE = VALUE [SECONDS]",
        "waits until it holds; also != < >. A value: 12, MainManager.MyInfo.MyToken, a note, note+50")]
    private void Check(RoadStep step) => Await(
        () => Values.Holds(Read(step[0]), step[1], Read(step[2])), () => $"it is {Read(step[0])}, against {Read(step[2])}",
        step.NumberOr(3, Patience));

    [Step("note NAME VALUE", "keeps a value under a name, and tells it")]
    private void Note(RoadStep step)
    {
        // Keeps the text as it is now; later changes in the game don't reach the note.
        _notes[step[0]] = Read(step[1]);
        if (_options.ShowsLog || _options.Pictures is not null)
        {
            Console.WriteLine($"  {step[0]} = {_notes[step[0]]}");
        }
    }

    [Step("asked PATH N", "exactly so many requests went there since the last such step; * is any part of a path")]
    private void Asked(RoadStep step)
    {
        // Gives requests that are just being made a second to be counted.
        Pass(1);
        // Counting also removes, so the next such step begins at zero for these paths, while
        // others stay for their own step. Case doesn't matter in the match. With "any" the step
        // only clears: "asked /a* any" before an action, "asked /a* 1" after it.
        var count = _game.Requests.RemoveAll(path => FileSystemName.MatchesSimpleExpression(step[0], path));
        if (step[1] != "any" && count != Road.Number(step[1]))
        {
            throw new RoadFailure($"there were {count}");
        }
    }

    [Step("picture NAME", "saves what the screen shows, when pictures are kept, and tells of texts that don't fit")]
    private void Picture(RoadStep step)
    {
        // Done even when no pictures are kept. Texts without room are only reported below.
        CheckTexts();
        foreach (var label in Screen.Texts.Where(static label => label.Overflows))
        {
            Console.WriteLine($"  {step[0]}: {Screen.NameOf(label.Node)} has no room for \"{Screen.Plain(label)}\"");
        }

        if (_options.Pictures is { } folder)
        {
            Console.WriteLine("  " + SavePicture(step[0], folder));
        }
    }

    /// <summary>
    /// The step may be left out, so other code can call this without a road.
    /// </summary>
    [Step("look", "lists what can be tapped now, and the texts on screen")]
    public static void Look(RoadStep? step = null)
    {
        // Each name is followed by the first active label inside it, if there is one.
        var things = Screen.Touchables.Select(static node => Screen.NameOf(node)
            + (node.FindAll<Label>(activeOnly: true) is [var label, ..] ? $" \"{Screen.Plain(label)}\"" : ""));
        Console.WriteLine($"  in {World.Current.Scene.Name}, to tap: {string.Join(" | ", things)}");
        Console.WriteLine($"  texts: {string.Join(" | ", Screen.Texts.Select(Screen.Plain).Distinct())}");
    }

    private string Read(string value) => Values.Read(value, _notes);

    private string SavePicture(string name, string folder) => Screen.Save(folder, $"{_name}-{name}", _options.Scale);
}
