/*
 * Shows the batting and pitching controls in use by steering a staged match with simulated
 * touches. Entries start in one of two ways: Until and its relatives from StagedMatch bring up a
 * state of play, while TakeOver stops at a coming pitch and leaves the rest to the touches made
 * here. Adjust and Aim build on TakeOver for batting and pitching, and end with the finger still
 * down so that the caller may hold, move or lift it. Wait and WaitFor step the shared world
 * directly, so the order of touches and waits decides what is seen.
 */
using System.Numerics;
using baseballplay;
using static LateInnings.Pictures.StagedMatch;

namespace LateInnings.Pictures;

/// <summary>What the player steers a match with, in the middle of being used.</summary>
internal sealed class ControlMoments : IMoments
{
    /// <summary>
    /// Every drag starts from this point; the offsets given to Drag are added to it.
    /// </summary>
    private static readonly Vector2 s_rest = new(375, 430);

    /// <summary>
    /// Read again at each use, since the HUD belongs to the match that is being staged.
    /// </summary>
    private static Ui_InGameControl Control => BallPlayManager.Hud.Control;

    public Dictionary<string, Action> Moments => new()
    {
        ["control_steal"] = static () =>
        {
            // At least two runners have to be counted. Last throws if no steal button is active,
            // so a wrong moment fails here and gives no picture.
            TakeOver(static match => match.bMyTurn && match.field.run.getHowManyRunners2() > 1);
            Tap(Control.Steal_On.Last(static button => button.IsActive));
        },
        ["control_power"] = static () => Adjust(0, -100),
        ["control_bat"] = static () =>
        {
            // The first drag goes to (375, 330) and is released; the second starts afresh from the
            // rest point and is held at (405, 390).
            Adjust(0, -100);
            Lift();
            Drag(30, -40);
        },
        ["control_bunt"] = static () =>
        {
            // The finger goes down to (375, 550) first and then sideways to (425, 550) without
            // being lifted, so both moves belong to one touch.
            Adjust(0, 120);
            TouchInput.Current.Move(0, s_rest + new Vector2(50, 120));
            Wait(0.3f);
        },
        ["control_guides"] = static () =>
        {
            TakeOver(static match => match.bMyTurn);
            // The guide is switched on before setAdjuster and before the drag, so both run with it
            // on.
            Mode.powerGuide = true;
            Control.battingControl.setAdjuster();
            Drag(0, -60);
        },
        ["control_mark"] = static () =>
        {
            Until(static match => match.bMyTurn && Control.zone.marks.ChildCount > 0 && Control.zone.Node.IsOn);
            Play(0.8f);
        },
        ["control_noise"] = static () =>
        {
            Until(static _ => Control.zone.hitComicAnim.Node.IsActive);
            Play(0.2f);
        },
        ["control_choice"] = static () => TakeOver(static match => !match.bMyTurn && match.field.run.bOnBase[0]),
        ["control_bar"] = static () => Aim(Mode.PitchGauge.Normal),
        ["control_bar_verdict"] = static () =>
        {
            Aim(Mode.PitchGauge.Normal);
            // The var pattern just gives the gauge a short name. The finger is lifted on the first
            // step past the perfect position, so the verdict is for a slightly late release.
            WaitFor(static () => Control.pitchingControl.pitchGague2 is var bar && bar.timerposition > bar.perfectPos);
            Lift();
        },
        ["control_circle"] = static () =>
        {
            Aim(Mode.PitchGauge.Circle);
            // Lift itself runs 18 steps before the circle's scale is first looked at.
            Lift();
            WaitFor(static () => Control.pitchingControl.pitchGague.curScale < 0.85f);
        },
        ["control_auto"] = static () =>
        {
            Aim(null);
            Lift();
            Wait(0.3f);
        },
        ["control_catcher"] = static () =>
        {
            TakeOver(static match => !match.bMyTurn);
            // The mode is set first, then the pitching controls are initialised again under it.
            Mode.bCatcherMode = true;
            Control.initPitchingCotrol();
            Wait(1.1f);
        },
        ["control_last_seconds"] = static () =>
        {
            TakeOver(static match => !match.bMyTurn);
            // The tap takes 6 + 18 steps and the wait 294, so the picture comes 318 steps after
            // the button is pressed.
            Tap(Control.zone.catcher_mode_button);
            Wait(4.9f);
        },
        ["control_minimap"] = static () =>
        {
            // ControlButtonOn is reached last, when the ball is in the field and the map has at
            // least two runners.
            Until(static match => IsInField(match) && BallPlayManager.Hud.MiniMap is { runners.ChildCount: > 1 } map &&
                map.ControlButtonOn());
            Wait(0.25f);
        },
        ["control_close_up"] = static () =>
        {
            Until(static _ => BallPlayManager.Hud.Field.gogogo.IsActive);
            Play(0.4f);
        },
        ["control_field_labels"] = static () =>
        {
            var (match, layer) = (InPlay(), BallPlayManager.Hud.Field);
            var runner = match.field.run.getDestRunner(0)!;
            // Sorts the fielders by how near their place on the layer is to (375, 700). The labels
            // go to the nearest two, which keeps them inside the picture.
            var inSight = match.field.fielder.Select(static fielder => fielder.Node)
                .OrderBy(static node => Vector3.Distance(Ui_IngameField.PlaceOf(node), new Vector3(375, 700, 0))).ToArray();
            layer.FieldSkillEffect(inSight[0], (int)SkillIndex.DivingCatch, true);
            layer.FieldSkillEffect2(inSight[1], 1);
            layer.StealCommicEffect(inSight[0]);
            Util.Load2("minimap_runner", layer.minimap.runners, default).Get<Minimap_Runner>()!.set(match, runner, 0);
            Play(0.3f);
        },
        ["control_combo"] = static () =>
        {
            InPlay();
            BallPlayManager.Hud.Field.MakeEventGameScore(300, true);
            Play(0.3f);
        },
        ["control_field_bonus"] = static () =>
        {
            var match = Batting();
            foreach (var bonus in (FieldBonus[])[FieldBonus.Just_Homerun, FieldBonus.Just_StrikeOut])
            {
                // The count goes up before each call, so the second bonus is announced with a
                // number one higher than the first.
                match.fieldBonusAcquiredNum++;
                Control.GetFieldBonus(bonus);
            }

            Wait(0.7f);
        },
        ["control_event_score"] = static () =>
        {
            var match = Pitching();
            // The ordinary scoreboard goes away first, then the event mode and its numbers are
            // set, and after that its panels are turned on.
            Control.SetScoreboardActive(false, false);
            (Mode.gameMode, match.eventGame1_pitchNum, match.evengGame1_Score) = (Mode.GameMode.EventGame1, 3, 1250);
            Control.EventGameScoreActive(true);
            Control.EventGamePremiumActive();
            Control.SecondBoardInit(match.batter.pBatter);
            Control.pitchingControl.walk.IsOn = Control.pitchingControl.pitchOut.IsOn = true;
            Wait(0.3f);
        },
    };

    /// <summary>Lets the season's hands play until a pitch is to come, and goes on without them.</summary>
    private static void TakeOver(Func<BallPlayManager, bool> moment)
    {
        // The caller's condition is tested only when IsReady holds, so it may count on a match
        // that is ready for a pitch.
        Until(match => IsReady(match) && moment(match));
        Wait(0.5f);
    }

    /// <summary>
    /// Takes over at bat and leaves the finger held at the rest point plus the given offset.
    /// </summary>
    private static void Adjust(float x, float y)
    {
        TakeOver(static match => match.bMyTurn);
        Drag(x, y);
    }

    /// <summary>
    /// Null means no gauge at all; the gauge type is then set to Normal just to have a value.
    /// </summary>
    private static void Aim(Mode.PitchGauge? gauge)
    {
        // Balls and strikes must add up to two, as in 1–1, 2–0 or 0–2.
        TakeOver(static match => !match.bMyTurn && match.nBallCount + match.nStrikeCount == 2);
        (Mode.NoPitchGauge, Mode.pitchGaugeType) = (gauge is null, gauge ?? Mode.PitchGauge.Normal);
        // Takes the last pitch button that is running and throws if there is none. The drag that
        // follows stays held at (305, 335).
        Tap(Control.pitchingControl.BallSelect.Last(static button => button.IsRunning).Node);
        Drag(-70, -95);
    }

    private static void Drag(float x, float y)
    {
        TouchInput.Current.Press(0, s_rest);
        TouchInput.Current.Move(0, s_rest + new Vector2(x, y));
        Wait(0.4f);
    }

    /// <summary>
    /// Releases wherever the pointer is now, so it ends both drags and taps.
    /// </summary>
    private static void Lift()
    {
        TouchInput.Current.Release(0, TouchInput.Current.MousePosition);
        Wait(0.3f);
    }

    private static void Tap(Node button)
    {
        TouchInput.Current.Press(0, Phone.ToPixel(button.Position));
        Wait(0.1f);
        Lift();
    }

    /// <summary>
    /// Counts 60 steps to the second and cuts off any fraction: 0.4 seconds are 24 steps.
    /// </summary>
    private static void Wait(float seconds) => World.Current.Run((int)(seconds * 60));

    /// <summary>
    /// Checks before each step, so a moment that already holds costs no time. It gives up after 300
    /// steps, five seconds by the rate in Wait, and returns without an error.
    /// </summary>
    private static void WaitFor(Func<bool> moment)
    {
        for (var step = 0; step < 300 && !moment(); step++)
        {
            World.Current.Step();
        }
    }
}
