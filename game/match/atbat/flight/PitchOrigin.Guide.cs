using static baseballplay.BallPlayManager;

namespace LateInnings;

// The lesson in which the ball waits for the swing.
public partial class PitchOrigin
{
    /// <summary>At rest it would seem to lie on the mound: it floats on until it hangs before the bat.</summary>
    private const float MostNearing = 0.6f, NearingPace = 6;

    private Routine? timingGuide;

    /// <summary>The ball hangs before the bat until that is swung. No finger moves the bat meanwhile.</summary>
    public bool IsWaiting { get; private set; }

    public void tutoBallStopGuide()
    {
        // The guide of a pitch that was called off still waits for its ball.
        timingGuide?.Stop();
        IsWaiting = false;
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            timingGuide = Run(correctTimingGuide());
    }

    public void tutoBallStop()
    {
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            bRelease = false;
    }

    public void tutoBallMove()
    {
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            bRelease = true;
    }

    /// <summary>Stops the ball where it should be hit, and lets it go on with the swing.</summary>
    public IEnumerator<Wait> correctTimingGuide()
    {
        var manager = BallPlayManager.GetInstance!;
        while (!bRelease)
            yield return Wait.Step;
        if (manager.tutoStep != BallPlayManager.TutorialStep.HittingGuide && manager.tutoRetry <= 3)
            yield break;
        while (z > TUTO_GUIDE)
            yield return Wait.Step;

        tutoBallStop();
        IsWaiting = true;
        Hud.Control.zone.updateBatterCursor(0, 0);
        manager.tutoNoSwingFlag = false;
        yield return Wait.Step;
        Hud.Tutorial.RemoveKeepTouched();
        Hud.Tutorial.SetSwingNow();
        var isHintShown = true;
        while (!manager.batter.bSwing)
        {
            var isPressed = Hud.Control.battingControl.bPressed;
            if (isPressed && !isHintShown)
            {
                Hud.Tutorial.RemoveGuideText();
                Hud.Tutorial.SetSwingNow();
            }
            else if (!isPressed && isHintShown)
            {
                Hud.Tutorial.SetGuideText("Operation.Guide1");
                Hud.Tutorial.RemoveSwingNow();
            }

            isHintShown = isPressed;
            nearing += (MostNearing - nearing) * NearingPace * Clock.Step;
            ShowBall();
            yield return Wait.Step;
        }

        Hud.Tutorial.RemoveSwingNow();
        IsWaiting = false;
        tutoBallMove();
    }
}
