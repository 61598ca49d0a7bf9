/*
 * Plays a match through touches alone, one small step at each call of Play. LookAround picks what
 * to do from the state of the screen and answers a lazy sequence, which Play then advances by one
 * value per call. When a sequence ends, Play lifts the finger and looks around again, so an action
 * may end with the finger still down. The finger's place and whether it is down are shared by all
 * the sequences, so only one may run at a time.
 */
using System.Numerics;

namespace LateInnings.Season;

/// <summary>
/// The same player with nothing but one finger and the back key. He looks at the match as he likes, but whatever he wants
/// has to go through the controls on the screen.
/// </summary>
internal sealed class TouchHands(uint seed) : Hands(seed)
{
    private const float PowerSwings = 0.15f, Bunts = 0.05f, GaugeError = 0.03f, TargetError = 12;

    /// <summary>Where nothing else lies, with room to drag on all sides.</summary>
    private static readonly Vector2 rest = new(375, 430);

    /// <summary>
    /// What he is doing now; null when he found nothing to do, and then he looks again at the next
    /// call.
    /// </summary>
    private IEnumerator<bool>? doing;
    private BallPlayManager match = null!;
    private Vector2 finger;
    private bool isDown;

    private static Ui_InGameControl Control => BallPlayManager.Hud.Control;

    private static TouchInput Input => TouchInput.Current;

    private bool IsAtBat => match.bMyTurn && Control.battingControl is { IsRunning: true, bControlActive: true };

    public override void Play(BallPlayManager match)
    {
        this.match = match;
        // MoveNext does the work of this step. Only when it is finished, or there was none, is the
        // finger lifted and the next action chosen, which starts at the next call.
        if (match.IsDestroyed || doing?.MoveNext() == true)
            return;
        LetGo();
        doing = match.bGameOver ? null : LookAround()?.GetEnumerator();
    }

    /// <summary>
    /// Releases only a finger that is down, so it does no harm to call it again after a sequence
    /// has let go itself.
    /// </summary>
    public void LetGo()
    {
        if (isDown)
            Input.Release(0, finger);
        isDown = false;
    }

    /// <summary>Each value of these sequences is one step that he waits.</summary>
    private static IEnumerable<bool> While(Func<bool> condition)
    {
        while (condition())
            yield return true;
    }

    /// <summary>
    /// Counts 60 steps to the second: 0.5 waits 30 steps.
    /// </summary>
    private static IEnumerable<bool> For(float seconds) => Enumerable.Repeat(true, (int)(seconds * 60));

    /// <summary>
    /// The action runs when the sequence gets here, not when it is put together, and takes one
    /// step.
    /// </summary>
    private static IEnumerable<bool> Then(Action action)
    {
        action();
        yield return true;
    }

    /// <summary>
    /// The first case that fits wins: the back key before all else, then a running gauge, then the
    /// choice of a pitch, the bat and the runners.
    /// </summary>
    private IEnumerable<bool>? LookAround()
    {
        var pitching = Control.pitchingControl;
        if (Mode.backeyState != 0)
            return Then(static () => Input.Press(Key.Back)).Concat(For(0.5f));
        if (pitching.pitchGague is { IsRunning: true, bStart: true } circle)
            return StopCircle(circle);
        if (pitching.pitchGague2 is { IsRunning: true, bUpdate: true } bar)
            return WatchBar(bar).Concat(Tap(rest));
        if (IsChoosingPitch(match))
            return pitching.pitchControl is { IsRunning: true, bPitchControlPossible: true } ? Aim() : ChoosePitch();
        if (IsAtBat && (IsEventGame || match.eventProcess is >= EventProcessType.PitchTimer and <= EventProcessType.Pitched))
            return Bat();
        return match.bMyTurn && match.playState == PlayState.PLAY_FIELDING_VIEW ? SendRunner() : null;
    }

    private IEnumerable<bool>? ChoosePitch()
    {
        var buttons = Array.FindAll(Control.pitchingControl.BallSelect, static button =>
            button is { IsRunning: true, body.TakesTouches: true });
        if (buttons.Length == 0)
            return null;
        var firstBase = Control.Steal_On[0];
        // The chance of a pick-off is drawn only if the button for first base is active; otherwise
        // one of the usable pitches is chosen evenly.
        var choice = firstBase.IsActive && fate.Value() < PickOffs ? firstBase : buttons[fate.Range(0, buttons.Length)].Node;
        return For(ThinkingTime / 2).Concat(Tap(choice));
    }

    /// <summary>
    /// The finger stays down while the bar runs. The sequence ends at the right moment and Play
    /// then lifts the finger, which is the throw.
    /// </summary>
    private IEnumerable<bool> Aim() =>
        Press(rest).Concat(MoveBy(IsEventGame ? AimAtTarget() : ChooseAim(match), 0.2f))
            .Concat(WatchBar(Control.pitchingControl.pitchGague2));

    /// <summary>Where the target is now: he doesn't follow it.</summary>
    private Vector2 AimAtTarget()
    {
        var target = match.battingview.zoneUI.event2_target!.LocalPosition;
        return new Vector2(target.X + Bell(TargetError), target.Y + Bell(TargetError));
    }

    private IEnumerable<bool> WatchBar(UI_PitchGauge2 bar)
    {
        // The error is drawn once per bar. With the best place at 0.88 and an error of 0.05 he
        // would wait until 0.93, but 0.9 is the latest.
        var error = Bell(GaugeError);
        return While(() => bar is { IsRunning: true, bUpdate: true } &&
            bar.timerposition < Math.Min(bar.perfectPos + error, 0.9f));
    }

    private IEnumerable<bool> StopCircle(UI_PitchGauge circle)
    {
        // The circle shrinks, so he waits while it is larger than the size he aims for, and then
        // taps.
        var size = circle.perfectSize + Bell(GaugeError);
        return While(() => circle is { IsRunning: true, bStart: true } && circle.curScale > size).Concat(Tap(rest));
    }

    private IEnumerable<bool> Bat()
    {
        var steal = Control.Steal_On[0].IsActive && WantsToSteal(match) ? Tap(Control.Steal_On[0]) : [];
        if (Control.battingControl.Type != Ui_Batting_New.type.Adjust)
            return steal.Concat(Swing());
        // Below 0.05 he bunts, from there to 0.2 he pulls for a power swing, and otherwise he
        // doesn't pull. Event games have no bunts, so there everything below 0.2 is a power swing.
        var mood = fate.Value();
        if (mood < Bunts && !IsEventGame)
            return steal.Concat(Press(rest)).Concat(MoveBy(new(0, 130), 0.2f)).Concat(MoveBy(new(Bell(50), 0), 0.2f))
                .Concat(While(() => IsAtBat));
        var pull = new Vector2(0, mood < Bunts + PowerSwings ? -110 : 0);
        return steal.Concat(Press(rest)).Concat(MoveBy(pull, 0.2f)).Concat(Then(LetGo)).Concat(Swing());
    }

    /// <summary>Holds the bat until the pitch is over, unless he swings.</summary>
    private IEnumerable<bool> Swing()
    {
        // The pitch can be read only after its release, so he presses and waits for that first. If
        // the at-bat ends meanwhile, Play lifts the finger.
        foreach (var wait in Press(rest).Concat(While(() => IsAtBat && !match.pitcher.bRelease)))
            yield return wait;
        if (!IsAtBat)
            yield break;
        var (place, at) = ReadPitch(match);
        // The comparison is turned round on purpose: if the moment is NaN, he holds on until the
        // pitch is over, where a plain "less than" would swing at once.
        foreach (var wait in MoveBy(place, 0.1f).Concat(While(() => IsAtBat && !(match.pitcher.getHitRate() >= at))))
            yield return wait;
        LetGo();
        yield return true;
    }

    private IEnumerable<bool>? SendRunner()
    {
        // One runner is sent at a time; another gets his turn when he looks around again.
        foreach (var runner in match.field.run.Active)
        {
            if (runner.runnerButtonObj is { IsActive: true } button && (DaresOneMore(runner) || DaresTagUp(runner)))
                return Tap(button);
        }

        return null;
    }

    /// <summary>
    /// The button's place is read when the sequence is built, so a wait put before the tap doesn't
    /// follow a button that moves.
    /// </summary>
    private IEnumerable<bool> Tap(Node button) => button.IsActive ? Tap(Phone.ToPixel(button.Position)) : [];

    private IEnumerable<bool> Tap(Vector2 pixel) => Press(pixel).Concat(Then(LetGo));

    private IEnumerable<bool> Press(Vector2 pixel) => Then(() =>
    {
        Input.Press(0, finger = pixel);
        isDown = true;
    });

    private IEnumerable<bool> MoveBy(Vector2 way, float seconds)
    {
        var steps = (int)(seconds * 60);
        for (var step = 0; step < steps; step++)
        {
            // The finger moves on from where it was left, so moves in a row add up. A way over 0.2
            // seconds is cut into 12 equal parts.
            Input.Move(0, finger += way / steps);
            yield return true;
        }
    }
}
