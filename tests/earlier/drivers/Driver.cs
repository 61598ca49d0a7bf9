using System.Numerics;
using System.Runtime.CompilerServices;
using baseballplay;
using LateInnings.Season;

namespace LateInnings.Earlier;

/// <summary>
/// Lays an earlier display over a seeded match and tells it what the flow tells the live one, which goes on unseen. From the
/// first pitch on the match is played by touches on that display alone.
/// </summary>
internal abstract class Driver(string layout)
{
    /// <summary>The live calls, after those of a pitch.</summary>
    protected const int SafeCall = 5, FoulCall = 6, OutCall = 7;
    private const int MostMatches = 40;

    /// <summary>A pixel where nothing takes touches.</summary>
    public static readonly Vector2 Free = new(375, 430);

    private readonly List<Action> watches = [];
    private readonly RandomSource fate = new(1);
    private Func<BallPlayManager, bool>? awaited;
    private Vector2 finger;
    private int matches;
    private bool isDown, isPitchNew;

    /// <summary>The awaited moment is there: what is left of the pitch in hand is skipped.</summary>
    private bool hasCome;

    public LiveMatch Live { get; private set; } = null!;

    public BallPlayManager Match => Live.Manager;

    public Node Root { get; private set; } = null!;

    public bool IsInField => Match.playState == PlayState.PLAY_FIELDING_VIEW;

    public bool IsPitchAsked => Match.eventProcess == EventProcessType.PitchTimer;

    /// <summary>What the umpire calls just now: a <see cref="COUNT_TYPE"/>, safe, foul or out; -1 between calls.</summary>
    public static int Call => Control.RefereeCallInfo.IsOn ? Array.FindIndex(Control.CallSprite, static call => call.IsOn) : -1;

    protected static Ui_InGameControl Control => BallPlayManager.Hud.Control;

    private Vector2 Arrival => new(Match.pitcher.preArriveX, Match.pitcher.preArriveY);

    protected static string CallWord(int call) => call switch { SafeCall => "SAFE", FoulCall => "FOUL", _ => "OUT" };

    public T Find<T>() where T : Component => Root.Find<T>()!;

    /// <summary>Plays on, if need be one match after the other, until something is so.</summary>
    public void PlayUntil(Func<BallPlayManager, bool> moment)
    {
        for (awaited = moment; !hasCome;)
        {
            if (matches == 0 || Live.IsOver)
                Load();
            else if (isPitchNew)
                PlayPitch();
            else
                Step();
        }

        (awaited, hasCome) = (null, false);
    }

    /// <summary>The same up to a pitch before which something is so. The controls have just opened then.</summary>
    public void PlayToPitch(Func<BallPlayManager, bool> moment) => PlayUntil(match => isPitchNew && moment(match));

    public void Step()
    {
        if (hasCome)
            return;

        // No server confirms the start here, and a match without that is called off.
        (MainManager.Network.BattleStarted, isPitchNew) = (true, false);
        World.Current.Step();
        if (Root != null)
            watches.ForEach(static watch => watch());
        hasCome = Root != null && awaited?.Invoke(Match) == true;
    }

    public void Wait(float seconds)
    {
        for (var step = 0; step < MathF.Round(seconds / Clock.StepLength); step++)
            Step();
    }

    public void Until(Func<bool> condition, float seconds = 40, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var step = 0; !hasCome && !condition(); step++)
        {
            if (step > seconds / Clock.StepLength)
                throw new TimeoutException($"{what} never came: the match is at {Match.eventProcess}, {Match.playState}");
            Step();
        }
    }

    public void Press(Vector2 pixel)
    {
        Lift();
        if (hasCome)
            return;
        TouchInput.Current.Press(0, finger = pixel);
        isDown = true;
        Step();
    }

    public void Press(Node element) => Press(Phone.ToPixel(element.Position));

    public void MoveBy(Vector2 way)
    {
        if (hasCome)
            return;
        TouchInput.Current.Move(0, finger += way);
        Step();
    }

    public void Lift()
    {
        if (hasCome || !isDown)
            return;
        TouchInput.Current.Release(0, finger);
        isDown = false;
        Step();
    }

    public void Tap(Node element)
    {
        Press(element);
        Lift();
    }

    public void Tap(string name) => Tap(Root.Find(name)!);

    /// <summary>With the bat in hand: moves it to where the pitch will pass, and lets go when it is there.</summary>
    /// <param name="pixelsPerZoneUnit">How far the finger has to go on this display.</param>
    /// <param name="clumsiness">1 misses about as much as a person does.</param>
    public void SwingAtPitch(float pixelsPerZoneUnit, float clumsiness = 0)
    {
        Until(() => Match.pitcher.bRelease);
        MoveBy((Arrival + (clumsiness * Somewhere(30, 14))) * pixelsPerZoneUnit);
        var at = Match.batter._PERFECT_TIMING - 0.03f + (clumsiness * fate.Range(-0.12f, 0.12f));
        Until(() => Match.pitcher.getHitRate() >= at || Match.pitcher.checkCountDone);
        Lift();
    }

    /// <summary>Says with <see cref="On"/> and <see cref="When"/> what the display hears of.</summary>
    protected abstract void Connect();

    /// <summary>A pitch is asked for.</summary>
    protected abstract void OpenControls();

    /// <summary>Bats or pitches, from the opening of the controls until the finger has nothing more to do.</summary>
    protected abstract void PlayPitch();

    /// <summary>With the bat in hand: swings at what comes near the zone, and holds on while the rest goes by.</summary>
    protected void Bat(float pixelsPerZoneUnit)
    {
        Until(() => Match.pitcher.bRelease || IsInField);
        if (!IsInField && Vector2.Abs(Arrival) is { X: < Zone.STRIKE_ZONE_WIDTH + 10, Y: < Zone.STRIKE_ZONE_HEIGHT + 10 })
            SwingAtPitch(pixelsPerZoneUnit, clumsiness: 1);
        Until(() => Call >= 0 || IsInField);
        Lift();
    }

    protected Vector2 Somewhere(float x, float y) => new(fate.Range(-x, x), fate.Range(-y, y));

    protected void On<T>(Func<T> value, Action<T> changed)
    {
        var last = default(T);
        watches.Add(() =>
        {
            if (value() is var now && !EqualityComparer<T>.Default.Equals(now, last))
                changed(last = now);
        });
    }

    protected void When(Func<bool> condition, Action begun) => On(condition, isSo =>
    {
        if (isSo)
            begun();
    });

    /// <summary>An out in the field is shown by an umpire's figure, not by a live call: it is told when it counts.</summary>
    protected void OnCall(Action<int> called)
    {
        On(static () => Call + 1, _ =>
        {
            if (Call is >= 0 and not OutCall)
                called(Call);
        });
        On(() => Match.nOutCount, outs =>
        {
            if (outs > 0 && IsInField)
                called(OutCall);
        });
    }

    /// <summary>Tells how many came home. The runs that a match begins with are none of them.</summary>
    protected void OnRuns(Action<int> scored)
    {
        var before = 0;
        On(() => Match.nGameScore.Sum(), runs =>
        {
            if (runs > before && IsInField)
                scored(runs - before);
            before = runs;
        });
    }

    protected void OnNewBatter(Action introduced) =>
        When(() => Match.eventProcess == EventProcessType.BattingReady && Match.batter.bNewBatter, introduced);

    private void Load()
    {
        if (matches == MostMatches)
            throw new InvalidOperationException("no match came to this moment");
        Live = new LiveMatch(new MatchPlan(0, matches++ * (MatchPlan.Stadiums + 1), false, new Lift(0, 0, 0)));
        (Root, isDown) = (null!, false);
        Until(() => Match.batter?.pBatter is not null);
        Hide(BallPlayManager.Hud.Node);
        Hide(Control.zone.catcher_mode_button);
        Control.battingControl.Enabled = false;
        Root = Bundle.Find<Layout>(layout)!.Create();
        watches.Clear();
        Connect();
        When(() => IsPitchAsked, () =>
        {
            // The live bat would end an adjust of its own when the pitch begins.
            Control.battingControl.setController();
            OpenControls();
            isPitchNew = true;
        });

        static void Hide(Node node) => (node.GetOrAdd<Group>().Alpha, node.Get<Group>()!.TakesTouches) = (0, false);
    }
}
