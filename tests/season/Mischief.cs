/*
 * Disturbs a match at random moments, with one call of Play for each step. Most calls do nothing;
 * the others draw one of ten ways, from stray touches and the back key to pauses and lost focus.
 * With a finger only, he also drags and pushes buttons; without that limit he gives orders
 * straight to batter, runners and pitcher's control, and may abandon the game.
 */
using System.Numerics;

namespace LateInnings.Season;

/// <summary>A player who can't keep his fingers still and gives up at any moment, on a machine that stutters.</summary>
/// <param name="seed">Of his luck.</param>
/// <param name="isByTouch">He has nothing but a finger and the back key for it.</param>
internal sealed class Mischief(uint seed, bool isByTouch)
{
    private const int StepsBetween = 15, WaysToDisturb = 10, MatchLength = 360 * 60;

    private readonly RandomSource fate = new(seed);
    /// <summary>
    /// Runners sent on a rush or a tag-up and not yet called back.
    /// </summary>
    private readonly HashSet<Runner> sent = [];

    public void Play(BallPlayManager match)
    {
        if (fate.Range(0, StepsBetween) > 0)
            return;
        // 21600 / 15 is 1440, and one step in 15 gets here, so he gives up about once in 21600
        // steps. The draw comes before isByTouch is asked, so it uses up luck in both cases.
        if (fate.Range(0, MatchLength / StepsBetween) == 0 && !isByTouch)
            match.AbandonGame();
        switch (fate.Range(0, WaysToDisturb))
        {
            case 0:
                Touch(new Vector2(fate.Range(0, Phone.Width), fate.Range(0, Phone.Height)));
                break;
            case 1:
                TouchInput.Current.Press(Key.Back);
                break;
            case 2:
                Clock.Sleep(fate.Value());
                break;
            // Has a second draw, so he leaves in about one of 200 disturbances. When it fails, the
            // drawn 3 goes on to the cases below.
            case 3 when fate.Range(0, 20) == 0:
                Leave();
                break;
            case 4 when isByTouch:
                // Reaches up to 200 pixels beyond each edge, and needs no press before it.
                TouchInput.Current.Move(
                    0, new Vector2(fate.Range(-200, Phone.Width + 200), fate.Range(-200, Phone.Height + 200)));
                break;
            case 5 when isByTouch:
                PushAnyButton();
                break;
            // Without touch this takes 4 to 9 and the failed 3s. By touch, 6 to 9 do nothing.
            case var _ when !isByTouch:
                Order(match);
                break;
        }
    }

    private void PushAnyButton()
    {
        // The pattern asks for at least one button, so the draw has something to choose from. No
        // manager means no touch.
        if (ui_manager.GetInstance?.Node.FindAll<Button>(activeOnly: true) is [_, ..] buttons)
            Touch(Phone.ToPixel(buttons[fate.Range(0, buttons.Count)].Node.Position));
    }

    private static void Touch(Vector2 place)
    {
        // Both come within one step of the world, with no time between them.
        TouchInput.Current.Press(0, place);
        TouchInput.Current.Release(0, place);
    }

    private void Leave()
    {
        World.Current.SetFocus(false);
        // Time passes while the focus is away, so the match meets a gap when it returns.
        Clock.Sleep(fate.Range(0, 20));
        World.Current.SetFocus(true);
    }

    /// <summary>Whatever the controls offer now.</summary>
    private void Order(BallPlayManager match)
    {
        if (match.playState == PlayState.PLAY_FIELDING_VIEW && match.bMyTurn)
            OrderRunners(match.field);
        else if (Hands.IsChoosingPitch(match))
            Hands.PickOff(match, fate.Range(0, 3));
        else if (match.playState == PlayState.PLAY_BATTING_VIEW && match.bMyTurn)
            OrderBatter(match.batter);
    }

    private void OrderBatter(Batter batter)
    {
        // A 3 does nothing, and so does a 1 or 2 whose condition fails. A 1 takes back a bunt
        // under way, or else starts one if he hasn't swung and the pitcher isn't past the release.
        switch (fate.Range(0, 4))
        {
            case 0:
                batter.SwingAction2();
                break;
            case 1 when batter.bBunt:
                batter.buntCancel();
                break;
            case 1 when !batter.bSwing && batter.pitcher.pState <= PitcherState._RELEASE:
                batter.buntAnim();
                break;
            case 2 when !batter.pitcher.bRelease:
                batter.manager.field.run.myControlSteal(fate.Range(0, 3));
                break;
        }
    }

    private void OrderRunners(Field field)
    {
        foreach (var runner in field.run.Active)
        {
            if (!runner.HearsPlayer)
                continue;
            // Each runner gets at most one order, the first that fits. Tag-ups are ordered even
            // where the decision is Out, which Hands doesn't dare.
            if (runner.infieldRushCheck)
                Send(runner, runner.reserveInfieldRush);
            else if (runner.oneMoreBasePossibleUI)
                runner.reserveOneMoreBase();
            else if (runner is { baseTagPossibleUI: RunnerUI.Ready, state: RunState.WAIT } &&
                runner.basetagDecision is BaseTagDecision.ClosePlay or BaseTagDecision.Out)
                Send(runner, runner.reserveBaseTag);
            else if (runner is { state: RunState.MOVE, bMoveForward: true } && sent.Remove(runner))
                runner.reserveRunnerBack();
        }
    }

    private void Send(Runner runner, Action order)
    {
        order();
        // Remembered so that a later call may turn him back while he runs forward. Remove takes
        // him out again, so one sending brings at most one recall.
        sent.Add(runner);
    }
}
