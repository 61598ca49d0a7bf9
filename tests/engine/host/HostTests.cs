/*
 * Drives the pieces between the program's window and the game: how many steps a picture owes,
 * which errors are told, where the screen lies, what closing and sleeping do, which links open and
 * when a redraw is due. The tests run real engine objects, helped by a window that reports its
 * closing and a component that notes the hour of a focus change. Log.Writer, DataFolder.Path and
 * the calendar of Clock are static, so a value set there outlives the test's own objects.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Tests.Host;

public sealed class HostTests
{
    [Theory]
    [InlineData(30)]
    [InlineData(59.94)]
    [InlineData(144)]
    public void A_minute_takes_3600_steps_on_every_display(double refreshRate)
    {
        var pacer = new StepPacer();
        var steps = 0;
        for (var picture = 0; picture < refreshRate * 60; picture++)
        {
            // The time is in seconds. At 30 pictures a second a picture owes two steps, at 144
            // many owe none.
            var due = pacer.Take(picture / refreshRate);
            Assert.InRange(due, 0, 2);
            steps += due;
        }

        Assert.InRange(steps, 3599, 3601);
    }

    [Theory]
    [InlineData(16)]
    [InlineData(14)]
    [InlineData(10)]
    public void Steady_slow_pictures_keep_the_speed_of_the_game(double rate)
    {
        var pacer = new StepPacer();
        // At 10 pictures a second, 600 pictures must yield about 3600 steps, six each, so a steady
        // need for many steps must not be cut off like a hitch.
        Assert.InRange(Enumerable.Range(0, (int)rate * 60).Sum(picture => pacer.Take(picture / rate)), 3580, 3601);
    }

    [Fact]
    public void An_error_of_every_step_is_told_once_and_then_counted()
    {
        var repeats = new RepeatedErrors();
        // Filter answers null for a repeat that is not told, and OfType drops it. Of 150 errors
        // the 1st, 10th and 100th remain.
        var told = Enumerable.Repeat("error: Step\n   at there", 150).Select(repeats.Filter).OfType<string>();
        Assert.Equal(["error: Step\n   at there", "10 times by now: error: Step", "100 times by now: error: Step"], told);
    }

    [Fact]
    public void After_a_hitch_the_game_goes_on_with_a_single_step()
    {
        var pacer = new StepPacer();
        pacer.Take(0);
        // Two seconds are worth 120 steps. They are dropped, not owed, as the picture a sixtieth
        // of a second later confirms.
        Assert.Equal(1, pacer.Take(2));
        Assert.InRange(pacer.Take(2 + (1 / 60.0)), 0, 1);
    }

    [Theory]
    [InlineData(750, 1625, 0, 0)]
    [InlineData(1600, 1625, 425, 0)]
    [InlineData(375, 1000, 0, 94)]
    public void The_screen_lies_in_the_middle_of_a_window_of_any_shape(int width, int height, int left, int top)
    {
        // A window of 375 by 1000 shows the screen at half size, 812.5 high. Half of the 187.5
        // left over is 93.75, rounded to 94.
        var fit = new ScreenFit(new SKSizeI(width, height));
        Assert.Equal((left, top), (fit.Screen.Left, fit.Screen.Top));
        Assert.Equal(new Vector2(0, Phone.Height), fit.ToPhone(new Vector2(left, top)));
        var pixel = new Vector2(700, 20);
        Assert.True(Vector2.Distance(pixel, fit.ToPhone(fit.ToWindow(pixel))) < 0.01f);
    }

    [Fact]
    public void Closing_the_window_keeps_the_preferences()
    {
        DataFolder.Path = Directory.CreateTempSubdirectory("window").FullName;
        Preferences.Set("SoundFXOnOff", 0);
        // Listen answers false, so RunOnce has to end without a picture: BeginPicture would throw.
        Assert.False(new GameLoop(new World(), new ClosedWindow()).RunOnce());
        Assert.Contains("SoundFXOnOff", File.ReadAllText(DataFolder.File("preferences.json")), StringComparison.Ordinal);
        Directory.Delete(DataFolder.Path, recursive: true);
    }

    [Fact]
    public void Whoever_was_asleep_left_before_that()
    {
        var (world, time) = (new World(), new DateTime(2030, 4, 1, 23, 0, 0, DateTimeKind.Utc));
        var diary = new Node("diary").Add<FocusDiary>();
        Clock.SetCalendar(() => time);
        world.Step();
        time = time.AddHours(8);
        world.SetFocus(false);
        world.SetFocus(true);
        // The clock already says 7 when the loss of focus is reported, yet it is told with 23, the
        // hour of the last step.
        Assert.Equal([23, 7], diary.Hours);
    }

    [Fact]
    public void Links_open_pages_and_never_start_programs()
    {
        var writer = Log.Writer;
        var opened = new List<string>();
        // Keeps the last word of a log line, here the address, so a refused link must not be
        // logged at all.
        Log.Writer = line => opened.Add(line[(line.LastIndexOf(' ') + 1)..]);
        foreach (var link in (string[])["https://a.b/c", "file:///bin/sh", "/bin/sh", "launcher://run/1", "", "http://a.b/"])
        {
            Device.OpenPage(link);
        }

        Log.Writer = writer;
        Assert.Equal(["https://a.b/c", "http://a.b/"], opened);
    }

    [Fact]
    public void Only_what_looks_different_is_news()
    {
        var world = new World();
        new Node("interface").Add<Canvas>();
        var image = new Node("image", world.Find("interface")).Add<Image>();
        var group = image.Node.Parent!.Add<Group>();
        var renderer = new Renderer();
        foreach (var change in new Action[]
        {
            () => { }, () => image.Color = new Color(1, 0, 0), () => group.Alpha = 0.5f, () => image.Node.Box.Width++,
            () => image.Sprite = null, () => image.Node.IsOn = false,
        })
        {
            change();
            Assert.True(renderer.HasNews(world));
            world.Step();
            // Nothing was drawn since the last question, so HasNews itself must remember what it
            // has seen.
            Assert.False(renderer.HasNews(world));
        }
    }

    private sealed class FocusDiary : Component
    {
        public List<int> Hours { get; } = [];

        protected override void FocusChanged(bool focused) => Hours.Add(Clock.Utc.Hour);
    }

    private sealed class ClosedWindow : IGameWindow
    {
        public bool IsShown => true;

        public SKSizeI Size => new(750, 1625);

        public bool Listen(TouchInput input) => false;

        public SKCanvas BeginPicture() => throw new NotSupportedException();

        public void EndPicture() => throw new NotSupportedException();
    }
}
