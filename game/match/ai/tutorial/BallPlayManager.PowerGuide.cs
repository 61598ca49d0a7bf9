namespace baseballplay;

// Lessons in batting with power: one in an early match, one for who takes the tutorial again.
public partial class BallPlayManager
{
    private const int PowerOffered = -2, PowerDeclined = -1, PowerAwaited = 0, PowerDragging = 1, PowerSet = 2;
    private const float EnoughPower = 0.8f;

    public void powerTutoSetting(int value)
    {
        if (tutoStep == TutorialStep.PowerGuide)
            powerBattingSetting = value;
    }

    public bool check_and_powerbatting_tutorialSetting()
    {
        if (Mode.totalBattlecount != GameConfig.Tutorial_PowerBetting_PlayNum || Mode.bPvpModeOrvane
            || Mode.tutoMode == Mode.Tutorial.ControlGuide)
            return false;
        Mode.instantTutoMode = Mode.InstanceTutorial.PowerBatting;
        Hud.TutorialActive(true);
        (botPitchSpeedType, strCPUTeam) = (BotPitchSpeed.Fast, "POWER BOT");
        return true;
    }

    public IEnumerator<Wait> controlTuto2()
    {
        if (!bMyTurn)
            yield break;
        Hud.Control.zonePosition();
        Hud.Control.zone.InitBatPower(false);
        yield return Run(powerGuidePorcess2());
        Mode.instantTutoMode = Mode.InstanceTutorial.None;
        Hud.TutorialActive(false);
        if (powerBattingSetting != PowerDeclined)
            Mode.powerGuide = bPowerBattingSetting = true;
    }

    /// <summary>The lesson within a match, if the player wants it.</summary>
    public IEnumerator<Wait> powerGuidePorcess2()
    {
        (tutoStep, powerBattingSetting) = (TutorialStep.PowerGuide, PowerOffered);
        Overlay.SetPowerBattingPopup();
        yield return Wait.Until(() => powerBattingSetting != PowerOffered);
        if (powerBattingSetting == PowerDeclined)
            yield break;

        Hud.Control.zone.SetSign(batter.bLeft);
        yield return Run(PractisePowerDrag(isAnnounced: false));
        if (powerBattingSetting == PowerSet)
            Overlay.SetGuideText("Operation.GuidePower");
        yield return Wait.Seconds(2);
        yield return Run(AwaitPowerStance());
        Hud.Control.battingControl.instantTutoState(false);
    }

    /// <summary>The tutorial's lesson, before each of its pitches.</summary>
    public IEnumerator<Wait> powerGuidePorcess()
    {
        tutoRetry++;
        pitcher.setPitchPosition();
        yield return Run(PractisePowerDrag(isAnnounced: true));
        yield return powerBattingSetting == PowerSet ? Run(Praise("Tutorial.Feedback3")) : Wait.Seconds(1);
        yield return Run(AwaitPowerStance());
        tutoNoSwingFlag = tutoRetry > FreePitches;
    }

    /// <summary>The batter shows power and bunt by himself.</summary>
    public IEnumerator<Wait> powerBattingGuide()
    {
        Hud.Control.SetScoreboardActive(false, false);
        Hud.TutorialActive(true);
        tutoStep = TutorialStep.PowerGuide;
        Judge(isRight: true);
        yield return Run(setHitGuide_Popup("HITTING TUTORIAL", "POWER BATTING\n& BUNT", true));
        yield return Wait.Seconds(1);
        yield return Run(DemonstratePower());
        Judge(isRight: true);
        yield return Wait.Seconds(1);
        yield return Run(DemonstrateBunt());
        yield return Run(DemonstratePower());
        Overlay.RemoveSpine();
        batter.powerWaitAnim(0);
        Hud.TutorialActive(false);
        Hud.Control.SetScoreboardActive(true, false);
        MainManager.Platform.SendAdJustTrackEvent("k7w2zq");
    }

    private IEnumerator<Wait> PractisePowerDrag(bool isAnnounced)
    {
        CameraManager.SetZoomTo(1, 0.5f);
        for (var attempt = 0; attempt < MostAttempts; attempt++)
        {
            Hud.Control.hideBattingControl();
            Hud.Control.zone.battingcursorActive(false);
            if (isAnnounced)
                yield return Run(Announce(5, "Tutorial.Step5"));
            yield return Run(WatchPowerDrag());
            Judge(powerBattingSetting == PowerSet);
            if (powerBattingSetting == PowerSet)
                yield break;
            batter.powerWaitAnim(0);
            batter.animInit();
            batter.waitAnim();
        }
    }

    private IEnumerator<Wait> WatchPowerDrag()
    {
        powerBattingSetting = PowerAwaited;
        Hud.Control.initBattingControlTuto(true, tutoStep);
        var isSpanish = GameConfig.GetRegistLanguage() == GameDefine.eLanguage.Spain;
        Overlay.SetSpine(isSpanish ? "04_powerbatting_Sp" : "04_powerbatting", true);
        Overlay.SetGuideText("Tutorial.PullDown");
        yield return Wait.Until(() => powerBattingSetting != PowerAwaited);

        Overlay.RemoveSpine();
        Overlay.RemoveGuideText();
        Hud.Control.zoneImageActive(true);
        Hud.Control.zone.battingcursorActive(true);
        while (powerBattingSetting == PowerDragging)
        {
            if (batter.powerProgress >= EnoughPower)
                Overlay.RemoveKeepTouched();
            else if (!Overlay.keepTouched.IsOn)
                Overlay.SetKeepTouched("Operation.Guide14");
            yield return Wait.Step;
        }

        Overlay.RemoveKeepTouched();
    }

    private IEnumerator<Wait> AwaitPowerStance() => AwaitPlayer("Operation.Guide7", TouchHand, static () => IsBatHeld);

    private IEnumerator<Wait> DemonstratePower()
    {
        Overlay.SetSpine("04_powerbatting_Text", false);
        batter.batterAnim(0, "power_change", false, 1);
        yield return Wait.Seconds(2);
    }

    private IEnumerator<Wait> DemonstrateBunt()
    {
        Overlay.SetSpine("04_Bunt2", false);
        for (var tenths = 10; tenths > 0; tenths--)
        {
            batter.powerWaitAnim(tenths / 10f);
            yield return Wait.Seconds(0.1f);
        }

        batter.powerWaitAnim(0);
        batter.batterAnim(0, "bunt", false, 1);
        yield return Wait.Seconds(1);
        Overlay.SetGuideText("Tutorial.BuntMode");
        yield return Wait.Seconds(2);
        Overlay.RemoveGuideText();
        batter.powerWaitAnim(0);
        yield return Wait.Seconds(0.1f);
    }
}
