/*
 * Plays motions on a Figure loaded from small text files and checks what it tells and where its
 * bones are. Open packs the texts into a bundle in memory, the constructor loads the figure and
 * listens to it, and each test then acts on its State and runs the world for some steps. Cues and
 * completed motions gather in _diary, messages in _log. The expected results rest on a step of
 * about a sixtieth of a second. Log.Writer is shared by the whole process, so it is replaced for a
 * test and put back afterwards.
 */
using System.IO.Compression;
using System.Numerics;
using LateInnings.Engine.Figures;

namespace LateInnings.Tests.Figures;

/// <summary>A figure that can walk a unit to its left and wave, and what it tells on the way.</summary>
public sealed class FigureTests : IDisposable
{
    private const string People = """
        skin #FFD9C0 #EBAA8D #D97C6A
        hair #2B2735
        body normal 1 1 1 1 1
        bat ash #E2A860 #2B3142 #B98445
        """;

    /// <summary>
    /// Both motions last one second. Walk takes the hips from x = 0 to 1 and has two cues; wave
    /// lifts the left hand from y = 0.5 to 1 and has none. Tests tell them apart by these numbers.
    /// </summary>
    private const string Moves = """
        pose home
            hips 0 0.5 0  left-hand 0.2 0.5 0
        motion walk
            0 home
            1 home  hips 1 0.5 0
            cue 0.5 half
            cue 0.75 Sound/Late Step
        motion wave
            upper
            0 home
            1 home  left-hand 0.2 1 0
        """;

    /// <summary>
    /// The blend of 0.1 seconds is about six steps. The star lets one line stand for a family of
    /// names, "4:" limits a name to track 4, and HM is a second name for the slot cap.
    /// </summary>
    private const string Somebody = """
        person
        blend 0.1
        motions moves
        motion 0100_WALK_* = walk
        motion 4:walk = wave
        slot HM = cap
        skin 01
        skin 02
            cap #FF0000
        """;

    /// <summary>
    /// Field initialisers run before the constructor's body, so this still holds the writer from
    /// before the test.
    /// </summary>
    private readonly Action<string> _writer = Log.Writer;
    private readonly List<string> _log = [];
    private readonly List<string> _diary = [];
    private readonly World _world = new();
    private readonly Bundle _bundle = Open(Somebody, Moves);
    private readonly Figure _figure = new Node("somebody").Add<Figure>();

    public FigureTests()
    {
        // Set before the figure is loaded, so that messages from loading land in _log too.
        Log.Writer = _log.Add;
        _figure.Data = _bundle.Load<FigureData>("somebody");
        _figure.State.Events.Add(told => _diary.Add(told.Name));
        _figure.State.Completed.Add(entry => _diary.Add(entry.Motion.Name + " complete"));
    }

    /// <summary>
    /// Throws if the figure has no such bone, since PlaceOf then gives null.
    /// </summary>
    private float Hips => _figure.PlaceOf("hips")!.Value.X;

    private float LeftHand => _figure.PlaceOf("left-hand")!.Value.Y;

    /// <summary>
    /// Each row has a name, an action, a number of steps and the expected diary. For example, 100
    /// steps are about 1.67 seconds: one round of walk and the cue at 0.5 of the next, but not the
    /// one at 0.75. With speed 40 a step covers two thirds of a second, so the second step passes a
    /// cue and the end together. After a delay of 0.6, wave cuts walk off before 0.75 and completes
    /// at 1.6, within 99 steps.
    /// </summary>
    public static TheoryData<string, Action<FigureState>, int, string[]> Courses => new()
    {
        { "once", state => state.Play(0, "walk"), 150, ["half", "Sound/Late Step", "walk complete"] },
        {
            "round after round", state => state.Play(0, "walk", loops: true), 100,
            ["half", "Sound/Late Step", "walk complete", "half"]},
        {
            "in two steps", state => Then(state.Play(0, "walk")!, entry => entry.Speed = 40), 2,
            ["half", "Sound/Late Step", "walk complete"]},
        { "to the end", state => state.Play(0, "walk")!.Finish(), 9, ["half", "Sound/Late Step", "walk complete"] },
        { "frozen", state => Then(state.Play(0, "walk")!, _ => state.Speed = 0), 99, [] },
        { "by hand", state => Then(state.Play(0, "walk")!, entry => (entry.Speed, entry.Time) = (0, 0.6f)), 9, ["half"] },
        {
            "side by side", state => Then(state.Play(4, "wave")!, _ => state.Play(0, "walk")), 65,
            ["half", "Sound/Late Step", "walk complete", "wave complete"]},
        {
            "one after the other", state => Then(state.Play(0, "walk")!, _ => state.Queue(0, "wave")), 125,
            ["half", "Sound/Late Step", "walk complete", "wave complete"]},
        {
            "after a delay", state => Then(state.Play(0, "walk")!, _ => state.Queue(0, "wave", delay: 0.6f)), 99,
            ["half", "wave complete"]},
        { "cleared", state => Then(state.Play(0, "walk")!, _ => state.Queue(0, "wave"), _ => state.Clear()), 150, [] },
    };

    public void Dispose()
    {
        // Tests that close the bundle themselves have it closed a second time here.
        Log.Writer = _writer;
        _bundle.Close(withAssets: true);
    }

    [Theory]
    [MemberData(nameof(Courses))]
    public void Motions_tell_what_they_pass_once(string course, Action<FigureState> act, int steps, string[] expected)
    {
        act(_figure.State);
        _world.Run(steps);
        // Compared by hand so that a failure names the course and shows the whole diary.
        Assert.True(expected.SequenceEqual(_diary), $"{course}: {string.Join(", ", _diary)}");
    }

    [Fact]
    public void An_entry_ends_when_another_takes_its_track_and_a_handler_may_do_that()
    {
        var first = _figure.State.Play(0, "walk")!;
        first.Ended.Add(entry => _diary.Add(entry.Motion.Name + " ended"));
        // Runs in the middle of telling "half", after the constructor's listener has noted it.
        // Walk ends there, so neither its later cue nor its completion is told. Wave has no cues
        // and so can't call this again.
        _figure.State.Events.Add(told => _figure.State.Play(0, "wave"));
        _world.Run(70);
        Assert.Equal(["half", "walk ended"], _diary);
    }

    [Fact]
    public void A_motion_blends_in_and_then_is_exact_and_the_last_pose_stays()
    {
        _figure.State.Play(0, "walk");
        _world.Run(70);
        Assert.Equal(1, Hips, 0.001f);

        // Clearing stops the motion but leaves the hips where it brought them.
        _figure.State.Clear();
        _world.Run(20);
        Assert.Equal(1, Hips, 0.001f);

        // Walk now almost stands still at its start, so what moves the hips from 1 to 0 is the
        // blend, which keeps to the world's time and not to the entry's speed. Three steps are
        // about half of it; after eight it is over.
        _figure.State.Play(0, "walk")!.Speed = 0.001f;
        _world.Run(3);
        Assert.InRange(Hips, 0.2f, 0.8f);
        _world.Run(5);
        Assert.Equal(0, Hips, 0.001f);

        // A frozen figure shows the moment that it was given at once.
        _figure.State.Speed = 0;
        _figure.State.Playing(0)!.Time = 1;
        _world.Step();
        Assert.Equal(1, Hips, 0.001f);
    }

    [Fact]
    public void Arms_can_do_something_else_than_legs()
    {
        _figure.State.Play(0, "walk");
        _world.Run(70);
        var before = LeftHand;
        _figure.State.Play(1, "wave");
        _world.Run(70);
        // Wave is marked as upper and lies on a higher track: it takes over the hand, while the
        // hips keep what walk gave them.
        Assert.True(LeftHand > before + 0.2f);
        Assert.Equal(1, Hips, 0.001f);

        // Clears track 1 alone. Ten steps are longer than the blend, so the hand is back to what
        // track 0 says.
        _figure.State.Clear(1);
        _world.Run(10);
        Assert.Equal(before, LeftHand, 0.001f);
    }

    [Fact]
    public void A_name_can_stand_for_another_motion_on_one_track()
    {
        var (plain, other) = (_figure.State.Play(0, "walk")!.Motion, _figure.State.Play(4, "walk")!.Motion);
        Assert.Equal(("walk", 2), (plain.Name, plain.Cues.Count));
        // On track 4 the entry keeps the name it was asked for, but its missing cues show that it
        // is wave.
        Assert.Equal(("walk", 0), (other.Name, other.Cues.Count));
    }

    [Fact]
    public void Names_that_a_figure_lacks_change_nothing_and_are_logged_once()
    {
        var walk = _figure.State.Play(0, "0100_WALK_E");
        // The name matches the starred line and so plays walk, and its ending E sets the facing to
        // 90.
        Assert.Equal(90, _figure.State.Facing);
        for (var i = 0; i < 3; i++)
        {
            Assert.Null(_figure.State.Play(0, "fly"));
            _figure.State.Skin = "99";
        }

        Assert.Null(_figure.PlaceOf("tail"));
        Assert.Null(_figure.State.Slot("tail"));
        Assert.Same(walk, _figure.State.Playing(0));
        Assert.Equal(["01", "02"], _figure.State.Data.Skins.Keys);
        Assert.Equal("01", _figure.State.Skin);
        // Three unknown names, "fly", "99" and "tail", make three messages, though the first two
        // are asked for three times each.
        Assert.Equal(3, _log.Count);
    }

    [Fact]
    public void A_reset_gives_back_pose_and_colours_but_not_what_a_slot_was_given()
    {
        var cap = _figure.State.Slot("HM")!;
        Assert.Same(cap, _figure.State.Slot("cap"));
        (cap.Color, cap.Piece) = (Color.Black, "old");
        _figure.State.Play(0, "walk");
        _world.Run(70);

        // Clear alone would leave the hips at 1. Reset brings them back to 0 and the colour to
        // white, but leaves the slot's piece.
        _figure.State.Clear();
        _figure.State.Reset();
        _world.Run(10);
        Assert.Equal((Color.White, "old"), (cap.Color, cap.Piece));
        Assert.Equal(0, Hips, 0.001f);
    }

    [Fact]
    public void New_data_begins_afresh_and_is_still_listened_to()
    {
        _figure.State.Play(0, "walk");
        _world.Run(30);
        // Both must be set before the data, which starts this motion at time 0 when it is
        // assigned.
        _figure.StartMotion = "walk";
        _figure.StartLoops = false;
        _figure.Data = _bundle.Load<FigureData>("somebody");
        Assert.Equal(0, _figure.State.Playing(0)!.Time);
        _world.Run(40);
        // One "half" is from before the change and one from after it: 40 steps reach about 0.67
        // seconds, short of the next cue. The listeners added in the constructor have outlived the
        // old data.
        Assert.Equal(["half", "half"], _diary);

        var copy = _figure.Node.Copy().Get<Figure>()!;
        // A copy plays its start motion at once, without a step of the world.
        Assert.Equal("walk", copy.State.Playing(0)?.Motion.Name);

        _figure.Data = null;
        Assert.Null(_figure.State.Play(0, "walk"));
        // Nothing to compare: a figure without data just has to get through its steps without an
        // exception.
        _world.Run(2);
    }

    [Fact]
    public void A_follower_stays_on_a_bone_until_it_is_let_go()
    {
        var ball = new Node("ball").Add<FigureFollower>();
        (ball.Figure, ball.Bone) = (_figure, "hips");
        _figure.State.Play(0, "walk");
        _world.Run(70);
        Assert.Equal(_figure.PlaceOf("hips"), ball.Node.Position);

        ball.Figure = null;
        // Moved away only after it was let go. If it still followed, two steps would pull it back
        // to the hips at x = 1.
        ball.Node.Position = Vector3.Zero;
        _world.Run(2);
        Assert.Equal(Vector3.Zero, ball.Node.Position);
    }

    [Fact]
    public void Parts_of_a_cut_out_figure_carry_each_other()
    {
        const string Chest = """
            cutout
            part body at 10 0
            part lid on body at 0 20
            motion open
                body.turn 0:0 1:90:linear
                body.scale 0:1 1:2:linear
            motion shut
                lid.y 0:0 1:-20
            """;
        _bundle.Close(withAssets: true);
        var bundle = Open(Chest, Moves);
        _figure.Data = bundle.Load<FigureData>("somebody");
        // Closed without its assets, so the loaded data stays usable for the rest of the test.
        bundle.Close(withAssets: false);
        Assert.Equal(new Vector3(10, 20, 0), _figure.PlaceOf("lid"));

        _figure.State.Play(0, "open");
        _world.Run(70);
        // The lid's offset (0, 20) doubles to (0, 40), a quarter turn makes it (-40, 0), and the
        // body's place (10, 0) brings it to (-30, 0).
        Assert.Equal(0, Vector3.Distance(new Vector3(-30, 0, 0), _figure.PlaceOf("lid")!.Value), 0.01f);

        // What the next motion doesn't move stays as it is.
        _figure.State.Play(0, "shut");
        _world.Run(70);
        // The lid's y counts from its own place: 20 - 20 = 0 puts it right on the body's place,
        // (10, 0).
        Assert.Equal(0, Vector3.Distance(new Vector3(10, 0, 0), _figure.PlaceOf("lid")!.Value), 0.01f);
    }

    /// <summary>
    /// Lines count from 1, including blank ones and remarks. A motion without any content is
    /// reported at the line that opens it, and a part must come after the one it hangs on.
    /// </summary>
    [Theory]
    [InlineData("moves.motion", 2, "pose home\n    hips 0 0.5 zero")]
    [InlineData("moves.motion", 3, "# nobody\n\npose home nobody")]
    [InlineData("moves.motion", 4, "pose home\nmotion walk\n    0 home\n    1 home fast")]
    [InlineData("moves.motion", 1, "motion walk")]
    [InlineData("somebody.figure", 3, "person\nmotions moves\nmotion run = walk fast")]
    [InlineData("somebody.figure", 2, "person\nwears wings")]
    [InlineData("somebody.figure", 1, "horse")]
    [InlineData("somebody.figure", 2, "cutout\npart lid on body")]
    [InlineData("somebody.figure", 4, "cutout\npart lid\nmotion open\n    lid.turn 0:0 1:wide")]
    public void A_wrong_file_is_named_with_its_line(string file, int line, string text)
    {
        _bundle.Close(withAssets: true);
        // Only the named file gets the broken text. A broken motion file also keeps the figure
        // that uses it from loading.
        var broken = file.EndsWith(".motion", StringComparison.Ordinal) ? Open(Somebody, text) : Open(text, Moves);
        Assert.Null(broken.Load<FigureData>("somebody"));
        broken.Close(withAssets: true);
        Assert.Contains(_log, told => told.Contains($"{file}:{line}: ", StringComparison.Ordinal));
    }

    /// <summary>
    /// Lets a course start a motion and act on its entry in one expression; the actions run in the
    /// given order.
    /// </summary>
    private static void Then(FigureEntry entry, params Action<FigureEntry>[] actions) =>
        Array.ForEach(actions, act => act(entry));

    private static Bundle Open(string figure, string motions)
    {
        using var file = new MemoryStream();
        // The archive writes its directory when it is disposed, so this block has to end before
        // the bytes are taken.
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var (name, text) in new[] {
                ("people.wardrobe", People), ("moves.motion", motions), ("somebody.figure", figure)})
            {
                // Disposed in each round, because an archive being created allows only one open
                // entry at a time.
                using var writer = new StreamWriter(archive.CreateEntry(name).Open());
                writer.Write(text);
            }
        }

        return Bundle.Open("test", file.ToArray());
    }
}
