/*
 * Runs one pitch's timing gauge, from the aim to the verdict. init sets the bands and the ring's
 * speed and starts Begin or BeginLesson, which calls guageStart after a wait. While bStart is set,
 * Step calls Close, which shrinks the ring until a tap or its running out leads to End. End takes
 * the verdict from GetValue, counts a miss and calls gaugeCallBack. In a lesson a ring that runs
 * out is held instead, and bTutoFinalGuide makes Step wait for the tap.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>
/// The circle: a ring closes on the aim ever faster, and a tap stops it. The nearer, the better; too near is a miss.
/// </summary>
public class UI_PitchGauge : HudPart
{
    public const float NORMAL_SIZE_INIT = 0.8f, GOOD_SIZE_INIT = 0.65f, PERFECT_SIZE_INIT = 0.44f, MISS_SIZE = 0.25f;

    private const float StartSize = 1.2f, StartSpeed = 0.4f, StartDelay = 0.5f, LessonSize = 0.3f, EchoStep = 0.036765f;
    private const string LessonDoneToken = "tnorhw";

    public Ui_Shout guageAnim = null!;
    public Node center2 = null!, circle2 = null!, missGuide = null!, goodRing = null!, perfectRing = null!, normalRing = null!;
    public Figure anim2 = null!, tuto = null!;

    /// <summary>The closing ring, then its echoes.</summary>
    public Image[] circleImage = [];
    public int tutoRetry;

    private Action? gaugeCallBack;
    /// <summary>
    /// Null until GetValue has judged this pitch; init clears it.
    /// </summary>
    private UserControlValue? value;
    /// <summary>
    /// The ring's speed, and what that speed gains over time. Both are in units of scale.
    /// </summary>
    private float curScaleDV, curScaleAV;
    private bool bTutoFinalGuide, isLesson;

    /// <summary>The player pitches with the circle where the ring closes slower than with any ball.</summary>
    public static bool IsSlowest =>
        Mode.pitchGaugeType == Mode.PitchGauge.Circle && !Mode.bSurvival && PitchingMechanism.GUAGE_LEVEL == 1;

    /// <summary>The ring is closing.</summary>
    public bool bStart { get; private set; }

    public float curScale { get; private set; }

    public float perfectSize { get; private set; }

    public float goodSize { get; private set; }

    public void init(PitchingArsenal selectedPitch, Action callBack, bool bTuto)
    {
        var aim = new Vector2(Control.zone.pitcherCursorX, Control.zone.pitcherCursorY);
        (gaugeCallBack, value, bStart, bTutoFinalGuide) = (callBack, null, false, false);
        // Kept for the whole pitch, because EndHeldLesson clears the mode before Tap asks whether
        // this is a lesson.
        isLesson = bTuto && Mode.instantTutoMode == Mode.InstanceTutorial.Pitching;
        manager.fTotalPitchTry++;
        guageAnim.Node.IsOn = anim2.Node.IsOn = circle2.IsOn = tuto.Node.IsOn = false;
        missGuide.IsOn = Mode.tutoMode == Mode.Tutorial.GuideMatch;
        center2.LocalPosition = new Vector3(aim, 0);
        util_alpha.FadeIn(center2, 0, 1);
        // Must come before SetScale, which compares the ring with goodSize to choose its grey.
        SetBands(aim);
        (curScaleDV, curScaleAV) = (StartSpeed, Haste(selectedPitch, aim) * PitchingMechanism.GUAGE_ACC_WEIGHT);
        SetScale(StartSize);
        Control.JoyStickActive(false);
        // A Begin or BeginLesson still waiting from the last pitch would otherwise start this ring
        // too early.
        StopRoutines();
        Run(isLesson ? BeginLesson() : Begin());
    }

    /// <summary>Stops the ring and gives the verdict, the same however often it is asked for.</summary>
    public UserControlValue GetValue()
    {
        // Step no longer reaches Close after this, so a direct call stops the ring without running
        // gaugeCallBack.
        bStart = false;
        if (value is { } known)
            return known;
        // A size equal to a limit falls to the inner band. With bands of 100 and 60 and no ball
        // bonus the limits are 0.44 and about 0.601: 0.5 is good, 0.44 perfect and 0.25 a miss.
        value = PitchJudge.Judge(curScale > goodSize ? UserControlValue.Normal
            : curScale > perfectSize ? UserControlValue.Good
            : curScale > MISS_SIZE ? UserControlValue.Perfect
            : UserControlValue.Miss);
        PitchJudge.Show(guageAnim, value.Value);
        return value.Value;
    }

    public void guageStart() => circle2.IsOn = bStart = true;

    protected override void Step()
    {
        if (bStart)
            Close();
        else if (bTutoFinalGuide && FollowedTouch.IsTapped)
            EndHeldLesson();
    }

    /// <summary>How fast the ring gains speed: more far from the middle, and against a strong batter.</summary>
    private static float Haste(PitchingArsenal pitch, Vector2 aim)
    {
        if (Mode.tutoMode == Mode.Tutorial.GuideMatch)
            return 2.4f;
        var pitchValue = manager.pitcher.pPitcher.getBallValue(pitch) / 10;
        var batterFactor = pitchValue == 0 ? 1 : (float)manager.batter.pBatter.offenseRating / pitchValue;
        // An aim up to 45 from the middle counts as 1, 90 as 2, and 135 or more as 3, before the
        // cap.
        var distanceFactor = MathF.Min(Math.Clamp(2 * aim.Length() / 90, 1, 3), DistanceCap());
        return distanceFactor * (PitchingMechanism.GUAGE_LEVEL == 1 ? 1.5f : 3 * batterFactor);
    }

    /// <summary>The lower of what the stadium allows and what the ball does: one that slows never speeds up.</summary>
    private static float DistanceCap()
    {
        var ball = manager.pitcher_ball_gauge;
        // A ball value of 0 sets no limit, as 1000 is far above the 3 that distance can reach. A
        // value of 2 caps the factor at 0.8.
        return MathF.Min(MatchCap(), ball == 0 ? 1000 : 0.5f + (0.15f * ball));
    }

    private static float MatchCap()
    {
        // Level 0 means no cap from the pitcher's control level; it applies when rarity is off or
        // the level gap is negative.
        var level = Mode.bPitchingControlRarity && manager.pitcher.getLevelGab() >= 0 ? manager.pitcher.GetControlLevel() : 0;
        var cap = level switch { 1 => 2, 2 => 1.8f, >= 3 => 1.5f, _ => 1000 };
        // Gauge level 1 ignores that cap, and level 3 tightens it to 2 at most. Survival uses the
        // cap alone.
        return (Mode.bSurvival ? 0 : PitchingMechanism.GUAGE_LEVEL) switch
        {
            1 => 0.5f,
            2 => 1.25f,
            3 => MathF.Min(cap, 2),
            _ => cap,
        };
    }

    private static void Scale(Node ring, float size) => ring.LocalScale = new Vector3(size, size, 1);

    private void SetBands(Vector2 aim)
    {
        var (perfect, good) = PitchJudge.Bands(PitchJudge.ControlIndex, PitchingMechanism.getTargetValue(aim.X, aim.Y));
        // The ball's effect counts in full here, by half for the good band and by a fifth for the
        // normal ring, which is only drawn: GetValue doesn't read its size.
        perfectSize = (0.7f + (0.003f * perfect)) * PERFECT_SIZE_INIT * PitchJudge.BallBonus(1);
        goodSize = (0.7f + (0.00375f * good)) * GOOD_SIZE_INIT * PitchJudge.BallBonus(2);
        Scale(perfectRing, perfectSize);
        Scale(goodRing, goodSize);
        Scale(normalRing, (0.7f + (0.00375f * good)) * NORMAL_SIZE_INIT * PitchJudge.BallBonus(5));
        goodRing.IsOn = normalRing.IsOn = Mode.gameMode != Mode.GameMode.EventGame2;
    }

    private void SetScale(float size)
    {
        curScale = size;
        Scale(circle2, size);
        var closed = Math.Clamp(size, 0.32f, 1);
        // Inside the good band the ring darkens as it closes: 0.6 gives 0.8, and from 0.32 down it
        // stays at 0.66.
        var grey = size < goodSize ? 0.5f + (0.5f * closed) : 1;
        for (var ring = 0; ring < circleImage.Length; ring++)
        {
            // Ring 0 keeps scale 1. The later ones shrink more the further the ring has closed, so
            // the echoes coincide at size 1 or above and then spread out.
            Scale(circleImage[ring].Node, 1 - ((1 - closed) * ring * EchoStep));
            circleImage[ring].Color = new Color(grey, grey, grey);
        }
    }

    private IEnumerator<Wait> Begin()
    {
        yield return Wait.Seconds(StartDelay);
        guageStart();
    }

    private void Close()
    {
        // Tested before the ring moves, so the step that takes it below MISS_SIZE can still end by
        // a tap, and running out counts one step later.
        var hasRunOut = curScale < MISS_SIZE;
        if (!hasRunOut)
        {
            // Moves at the old speed, then speeds up: with a Clock.Step of 0.02 the first move is
            // from 1.2 to 1.192.
            SetScale(curScale - (curScaleDV * Clock.Step));
            curScaleDV += curScaleAV * Clock.Step;
        }

        // The lesson comes first, so a pupil's late tap leads to the held ring and not to a miss.
        if (hasRunOut && isLesson)
            HoldForLesson();
        else if (FollowedTouch.IsTapped)
            Tap();
        else if (hasRunOut)
            End();
    }

    private void Tap()
    {
        if (isLesson)
        {
            manager.SetGuideStep(BallPlayManager.GuideMathStep.TutorialFinish);
            MainManager.Platform.SendAdJustTrackEvent(LessonDoneToken);
        }

        Play(soundmanager.SoundID.UiSound2);
        End();
    }

    private void End()
    {
        // A verdict of Normal plays no effect and counts no miss. The callback comes last, when
        // the verdict is stored and the ring has stopped.
        var result = GetValue();
        if (result == UserControlValue.Miss)
            manager.fTotalPitchMiss++;
        else if (result != UserControlValue.Normal)
            Restart(anim2, "Pitching_Effect");
        gaugeCallBack?.Invoke();
    }

    private IEnumerator<Wait> BeginLesson()
    {
        var lesson = Hud.Tutorial;
        lesson.SetGuideText("Controls.GetReadyToTap");
        Restart(tuto, "tap", loops: true);
        tuto.State.Speed = 1.5f;
        // The tap hint plays alone for 7 seconds. The ring then shows at its starting size, but
        // stands still for 2 more until guageStart.
        yield return Wait.Seconds(7);
        (tuto.Node.IsOn, circle2.IsOn) = (false, true);
        lesson.RemoveGuideText();
        lesson.SetGoodJobText("Operation.Guide7", false);
        lesson.SetSpine("12_Hand", true);
        lesson.SetSpinePosition(90, -414, 0, 1, 1, 1);
        lesson.RemoveStep();
        yield return Wait.Seconds(2);
        lesson.RemoveGoodJobText();
        lesson.RemoveSpine();
        guageStart();
    }

    /// <summary>A pupil who let the ring run out finds it waiting where it is perfect.</summary>
    private void HoldForLesson()
    {
        // The aim is relative to the zone, so the zone's own position is added to place the hint
        // over it.
        var place = Control.zone.Node.LocalPosition + center2.LocalPosition;
        manager.SetGuideStep(BallPlayManager.GuideMathStep.TapFail);
        Hud.Tutorial.SetSpine("16_Pitching_Perfect", true);
        Hud.Tutorial.SetSpinePosition(place.X, place.Y, 0, 1, 1, 1);
        Hud.Tutorial.SetCircleGauge();
        // At 0.3 the ring lies above MISS_SIZE and below the smallest perfect limit without a ball
        // bonus, 0.73 * 0.44 or about 0.321, so the tap that follows is judged perfect.
        SetScale(LessonSize);
        (bStart, bTutoFinalGuide) = (false, true);
    }

    private void EndHeldLesson()
    {
        (Mode.instantTutoMode, bTutoFinalGuide) = (Mode.InstanceTutorial.None, false);
        // The hints go before Tap, which ends the pitch through End and hands control to the
        // callback.
        Hud.Tutorial.RemoveSpine();
        Hud.Tutorial.RemoveCircleGauge();
        Tap();
    }
}
