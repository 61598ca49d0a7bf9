/*
 * Checks routines, delayed calls, the clock and signals by letting them write words into a diary
 * and comparing it after a counted number of steps. Routines are iterators that yield waits; a
 * Probe starts them with Run, and the world resumes them as it steps. Sixty steps make up one
 * second here, which the counts in the tests rely on.
 */
namespace LateInnings.Tests.Core;

public sealed class RoutineTests
{
    /// <summary>
    /// Must stay above the probe: initialisers run in textual order, and a new node joins the world
    /// that exists by then.
    /// </summary>
    private readonly World _world = new();
    private readonly Probe _probe = new Node("a").Add<Probe>();
    private readonly List<string> _diary = [];

    [Fact]
    public void A_routine_stands_at_its_first_wait_and_each_wait_takes_its_steps()
    {
        _probe.Run(Steps());
        Assert.Equal(["begins"], _diary);
        _world.Run(1);
        Assert.Equal(["begins", "next step"], _diary);
        // The one-second wait began in the step before, so 59 steps fall just short and the
        // sixtieth ends it.
        _world.Run(59);
        Assert.Equal(2, _diary.Count);
        _world.Run(1);
        Assert.Equal(["begins", "next step", "a second"], _diary);
        // A wait of zero seconds still costs one step.
        _world.Run(1);
        Assert.Equal(["begins", "next step", "a second", "no time"], _diary);

        IEnumerator<Wait> Steps()
        {
            _diary.Add("begins");
            yield return Wait.Step;
            _diary.Add("next step");
            yield return Wait.Seconds(1);
            _diary.Add("a second");
            yield return Wait.Seconds(0);
            _diary.Add("no time");
        }
    }

    [Fact]
    public void Stop_all_lets_the_caller_reach_its_next_wait_and_spares_what_starts_after_it()
    {
        var other = new Node("b").Add<Probe>();
        var stopped = _probe.Run(Endless());
        // This routine belongs to the other probe, so stopping those of _probe spares it; its wait
        // for the stopped one ends and it goes on.
        other.Run(Waiter(stopped));
        _probe.Run(Stopper());
        _world.Run(3);
        Assert.Equal(["still here", "the waiter goes on", "new one"], _diary);

        IEnumerator<Wait> Endless()
        {
            while (true)
            {
                yield return Wait.Step;
            }
        }

        IEnumerator<Wait> Waiter(Routine awaited)
        {
            yield return awaited;
            _diary.Add("the waiter goes on");
        }

        IEnumerator<Wait> Stopper()
        {
            yield return Wait.Step;
            // The stopper ends itself too, but runs on to its next yield. New is started after the
            // stop and therefore survives.
            _probe.StopRoutines();
            _diary.Add("still here");
            _probe.Run(New());
            yield return Wait.Step;
            _diary.Add("never");
        }

        IEnumerator<Wait> New()
        {
            yield return Wait.Step;
            _diary.Add("new one");
        }
    }

    [Fact]
    public void Hiding_ends_routines_but_neither_disabling_nor_delayed_calls()
    {
        _probe.Run(After10Steps("disabled"));
        _probe.Enabled = false;
        _world.Run(11);
        _probe.Run(After10Steps("hidden"));
        _probe.After(0.1f, Call);
        // The same method asked for twice is called twice, whereas CancelCalls drops Cancelled
        // before it is due.
        _probe.After(0.1f, Call);
        _probe.After(0.1f, Cancelled);
        _probe.CancelCalls(Cancelled);
        _probe.Node.IsOn = false;
        _probe.StopRoutines();
        _probe.Node.IsOn = true;
        // Twenty steps would be enough for the ten waits, so the missing "hidden" shows that the
        // routine ended and is not merely late.
        _world.Run(20);
        Assert.Equal(["disabled", "call", "call"], _diary);

        _probe.After(0, Call);
        // Destroying the node drops even a call that is already due.
        _probe.Node.Destroy();
        _world.Run(2);
        Assert.Equal(3, _diary.Count);

        IEnumerator<Wait> After10Steps(string name)
        {
            for (var i = 0; i < 10; i++)
            {
                yield return Wait.Step;
            }

            _diary.Add(name);
        }

        void Call() => _diary.Add("call");
        void Cancelled() => _diary.Add("cancelled");
    }

    [Fact]
    public void While_time_stands_real_waits_end_and_game_waits_rest()
    {
        _probe.Run(Pause(Wait.RealSeconds(0.5f), "real"));
        _probe.Run(Pause(Wait.Seconds(0.5f), "game"));
        _probe.After(0, () => _diary.Add("at once"));
        Clock.Scale = 0;
        // Forty steps cover half a real second, which is thirty. At scale 0 the game wait gets no
        // nearer to its end, while a delay of zero still fires.
        _world.Run(40);
        Assert.Equal(["at once", "real"], _diary);

        IEnumerator<Wait> Pause(Wait wait, string name)
        {
            yield return wait;
            _diary.Add(name);
        }
    }

    [Fact]
    public void Within_a_step_the_calendar_stands_and_no_text_follows_the_machine()
    {
        var readings = 0;
        // Each reading moves on by a day, so day 1 after the step proves that the calendar was
        // read just once before it.
        Clock.SetCalendar(() => DateTime.UnixEpoch.AddDays(readings++));
        Assert.Equal(Clock.Utc, Clock.Utc);
        _world.Step();
        Assert.Equal(DateTime.UnixEpoch.AddDays(1), Clock.Utc);
        Assert.Same(System.Globalization.CultureInfo.InvariantCulture, System.Globalization.CultureInfo.CurrentCulture);
    }

    [Fact]
    public void An_error_ends_only_its_own_routine()
    {
        var logged = new List<string>();
        var writer = Log.Writer;
        Log.Writer = logged.Add;
        // Its error comes after the first wait. A routine waiting for it must see that as an
        // ending, and the log gets one entry.
        var broken = _probe.Run(Broken());
        _probe.Run(Sound());
        _world.Run(2);
        Log.Writer = writer;
        Assert.Equal(["goes on", "sound"], _diary);
        Assert.Single(logged);

        IEnumerator<Wait> Broken()
        {
            yield return Wait.Step;
            throw new InvalidOperationException("broken");
        }

        IEnumerator<Wait> Sound()
        {
            yield return broken;
            _diary.Add("goes on");
            yield return Wait.EndOfStep;
            _diary.Add("sound");
        }
    }

    [Fact]
    public void Signals_call_a_snapshot_once_each_and_forget_the_dead()
    {
        var signal = new Signal();
        signal.Add(First);
        signal.Add(First);
        signal.Add(() => _diary.Add("owned"), _probe);
        // First was added twice and removes itself during the sending, yet it writes once and the
        // next handler is still reached.
        signal.Send();
        _probe.Node.Destroy();
        signal.Clear();
        signal.Send();
        Assert.Equal(["first", "owned"], _diary);

        void First()
        {
            _diary.Add("first");
            signal.Remove(First);
        }
    }
}
