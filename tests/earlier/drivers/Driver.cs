using System.Numerics;
using System.Runtime.CompilerServices;
using baseballplay;
using LateInnings.Season;

namespace LateInnings.Earlier;

/// <summary>
/// Lays an earlier display over a seeded match and tells it what the flow tells the live one, which goes on unseen. The season's
/// hands play until somebody takes over; from then on only touches do.
/// </summary>
internal abstract class Driver(string layout)
{
    /// <summary>The live calls, after those of a pitch.</summary>
    protected const int SafeCall = 5, FoulCall = 6, OutCall = 7;
    private const int MostMatches = 40;

    /// <summary>A pixel where nothing takes touches.</summary>
    public static readonly Vector2 Free = new(375, 430);

    private readonly List<Action> watches = [];
    private Func<BallPlayManager, bool>? takeOver;
    private Vector2 finger;

    public LiveMatch Live { get; private set; } = null!;

    public BallPlayManager Match => Live.Manager;

    public Node Root { get; private set; } = null!;

    public bool IsByTouch { get; private set; }

    public bool IsInField => Match.playState == PlayState.PLAY_FIELDING_VIEW;

    public bool IsPitchAsked => Match.eventProcess == EventProcessType.PitchTimer;

    /// <summary>What the umpire calls just now: a <see cref="COUNT_TYPE"/>, safe, foul or out; -1 between calls.</summary>
    public static int Call => Control.RefereeCallInfo.IsOn ? Array.FindIndex(Control.CallSprite, static call => call.IsOn) : -1;

    protected static Ui_InGameControl Control => BallPlayManager.Hud.Control;

    protected static string CallWord(int call) => call switch { SafeCall => "SAFE", FoulCall => "FOUL", _ => "OUT" };

    public T Find<T>() where T : Component => Root.Find<T>()!;

    /// <summary>Lets the hands play one match after the other, until something is so.</summary>
    public void Watch(Func<BallPlayManager, bool> moment)
    {
        for (var number = 0; number < MostMatches; number++)
        {
            Load(number);
            while (!Live.IsOver && !moment(Match))
                Step();
            if (moment(Match))
                return;
        }

        throw new InvalidOperationException("no match came to this moment");
    }

    /// <summary>The same up to a pitch before which something is so. The controls have just opened then.</summary>
    /// <param name="moment">What is so.</param>
    /// <param name="skipped">So many of these pitches are left to the hands first.</param>
    public void TakeOver(Func<BallPlayManager, bool> moment, int skipped = 0)
    {
        takeOver = match => moment(match) && skipped-- <= 0;
        Watch(_ => IsByTouch);
    }

    public void Step()
    {
        if (IsByTouch)
            World.Current.Step();
        else
            Live.Step();
        if (Root != null)
            watches.ForEach(static watch => watch());
    }

    public void Wait(float seconds)
    {
        for (var step = 0; step < MathF.Round(seconds / Clock.StepLength); step++)
            Step();
    }

    public void Until(Func<bool> condition, float seconds = 40, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var step = 0; !condition(); step++)
        {
            if (step > seconds / Clock.StepLength)
                throw new TimeoutException($"{what} never came: the match is at {Match.eventProcess}, {Match.playState}");
            Step();
        }
    }

    public void Press(Vector2 pixel)
    {
        TouchInput.Current.Press(0, finger = pixel);
        Step();
    }

    public void Press(Node element) => Press(Phone.ToPixel(element.Position));

    public void MoveBy(Vector2 way)
    {
        TouchInput.Current.Move(0, finger += way);
        Step();
    }

    public void Lift()
    {
        TouchInput.Current.Release(0, finger);
        Step();
    }

    public void Tap(Node element)
    {
        Press(element);
        Lift();
    }

    public void Tap(string name) => Tap(Root.Find(name)!);

    /// <summary>With the bat in hand: moves it to where the pitch will pass, and lets go when it is there.</summary>
    public void SwingAtPitch(float pixelsPerZoneUnit)
    {
        Until(() => Match.pitcher.bRelease);
        MoveBy(new Vector2(Match.pitcher.preArriveX, Match.pitcher.preArriveY) * pixelsPerZoneUnit);
        Until(() => Match.pitcher.getHitRate() >= Match.batter._PERFECT_TIMING - 0.03f);
        Lift();
    }

    /// <summary>Says with <see cref="On"/> and <see cref="When"/> what the display hears of.</summary>
    protected abstract void Connect();

    /// <summary>A pitch is asked for, and the player has taken over.</summary>
    protected abstract void OpenControls();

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

    private void Load(int number)
    {
        (Live, IsByTouch) = (new LiveMatch(new MatchPlan(0, number * (MatchPlan.Stadiums + 1), false, new Lift(0, 0, 0))), false);
        while (Match.batter?.pBatter is null && !Live.IsOver)
            Live.Step();
        var unseen = BallPlayManager.Hud.Node.GetOrAdd<Group>();
        (unseen.Alpha, unseen.TakesTouches, Control.battingControl.Enabled) = (0, false, false);
        Root = Bundle.Find<Layout>(layout)!.Create();
        watches.Clear();
        Connect();
        When(() => IsPitchAsked, () =>
        {
            if (!(IsByTouch = IsByTouch || takeOver?.Invoke(Match) == true))
                return;

            // The live bat would end an adjust of its own when the pitch begins.
            Control.battingControl.setController();
            OpenControls();
        });
    }
}
