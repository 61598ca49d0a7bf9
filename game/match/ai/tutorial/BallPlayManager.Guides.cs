namespace baseballplay;

// A guide asks the player for one gesture, and waits for it.
public partial class BallPlayManager
{
    private const int MostAttempts = 10000;
    private const float HoldTime = 0.65f, CornerReached = 40, CornerLeft = 35, WideScreen = 0.52f;
    private const string ReleaseHand = "03_release_02";

    private static bool IsBatHeld => Hud.Control.battingControl.checkControlPress();

    private static string TouchHand =>
        (float)Phone.Width / Phone.Height < WideScreen ? "01_tutorial_Idle" : "01_tutorial_Idle_Hd";

    public IEnumerator<Wait> setSwingGuide_TouchScreen()
    {
        tutoNoSwingFlag = true;
        Hud.Control.battingControl.InitTutoBattingCursor();
        Overlay.RemoveBallCursorPos();
        yield return Run(AwaitPlayer("Operation.Guide1", TouchHand, static () => IsBatHeld));
        bScreenTouched = false;
        Overlay.SetKeepTouched();
        for (var held = 0f; held < HoldTime && IsBatHeld; held += Clock.Step)
            yield return Wait.Step;
        Overlay.RemoveKeepTouched();
        if (!IsBatHeld)
            FallBackTo(0);
    }

    public IEnumerator<Wait> setSwingGuide_Swing()
    {
        tutoNoSwingFlag = bTutoSwing = false;
        return AwaitPlayer("Operation.Guide2", ReleaseHand, () => batter.bSwing, static () => !IsBatHeld);
    }

    public IEnumerator<Wait> setSwingGuide_TopRightPosition()
    {
        Overlay.SetBallCursorPos();
        yield return Run(AwaitPlayer(
            "Operation.Guide4", "13_Bat_Drag", static () => IsBatHeld && IsBatBeyond(CornerReached), static () => !IsBatHeld));
        if (bactToFirst || bBatPositionSuccess)
            yield break;
        bBatPositionSuccess = true;
        LogLesson(3);
    }

    public IEnumerator<Wait> setSwingGuide_Swing2()
    {
        tutoNoSwingFlag = false;
        yield return Run(AwaitPlayer(
            "Operation.Guide6", ReleaseHand, () => batter.bSwing && IsBatBeyond(CornerLeft),
            static () => !IsBatHeld || !IsBatBeyond(CornerLeft), fallBack: 1));
        if (!bactToFirst)
            Overlay.RemoveBallCursorPos();
    }

    /// <summary>The tap that brought the popup up, or a hasty one after it, doesn't close it.</summary>
    public IEnumerator<Wait> setHitGuide_Popup(string title, string text, bool center)
    {
        tutoPhaseStep = -1;
        Overlay.SetHitBallPopup(title, text, center);
        yield return Wait.Seconds(0.5f);
        (tutoPhaseStep, nextStep) = (0, false);
        yield return Wait.Until(() => nextStep);
        Overlay.RemoveHitBallPopup();
        Judge(isRight: true);
    }

    /// <param name="type">0 before the pitch that waits, 1 before a free one.</param>
    public IEnumerator<Wait> setHitGuide_TouchScreen(int type)
    {
        OfferLessonBat(false);
        tutoNoSwingFlag = true;
        var earliest = Clock.Now + 0.3f;
        yield return Run(AwaitPlayer(
            type == 1 ? "Operation.Guide7" : "Operation.Guide5", TouchHand, () => Clock.Now >= earliest && IsBatHeld));
        (tutoPhaseStep, bScreenTouched) = (1, false);
    }

    private static bool IsBatBeyond(float offset) =>
        Hud.Control.zone.batterCursorX > offset && Hud.Control.zone.batterCursorY > offset;

    private static void Judge(bool isRight) =>
        soundmanager.Instance.PlaySound(isRight ? soundmanager.SoundID.ConfirmSound : soundmanager.SoundID.MissSound);

    private IEnumerator<Wait> Explain(string titleKey, string bodyKey) =>
        setHitGuide_Popup(Util.GetStringKey_Ingame(titleKey, null, false), Util.GetStringKey_Ingame(bodyKey, null, false), true);

    /// <summary>Takes the player through guides, one for each phase, until he has passed the last.</summary>
    private IEnumerator<Wait> PassGuides(params Func<IEnumerator<Wait>>[] guides)
    {
        (tutoPhaseStep, bScreenTouched) = (0, false);
        for (var failures = 0; tutoPhaseStep < guides.Length && failures < MostAttempts; failures += bactToFirst ? 1 : 0)
        {
            bactToFirst = false;
            yield return Run(guides[tutoPhaseStep]());
            if (tutoPhaseStep < guides.Length)
                Judge(!bactToFirst);
            yield return Wait.Step;
        }

        yield return Wait.Seconds(1);
    }

    /// <summary>Shows words and hand until the player has done it, which leads to the next phase, or has spoilt it.</summary>
    private IEnumerator<Wait> AwaitPlayer(
        string text, string hand, Func<bool> isDone, Func<bool>? isSpoilt = null, int fallBack = 0)
    {
        nextStep = false;
        Overlay.SetGuideText(text);
        Overlay.SetSpine(hand, true);
        if (hand == ReleaseHand)
            Overlay.SetSpinePosition(65, -495, 0, 1, 1, 1);
        yield return Wait.Until(() => isDone() || isSpoilt?.Invoke() == true);
        Overlay.RemoveGuideText();
        Overlay.RemoveSpine();
        if (isDone())
            tutoNextStep((int)tutoStep, tutoPhaseStep);
        else
            FallBackTo(fallBack);
    }

    private void FallBackTo(int phase) => (bactToFirst, tutoPhaseStep) = (true, phase);
}
