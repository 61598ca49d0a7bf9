/*
 * Carries one pitch from reset to release. setPitch clears the last pitch and leaves the state at
 * _GET_SIGN; startPitchingAnim, called directly or by a routine that first chooses ball and
 * course, then goes through getSign and startPitch to _PITCHING. The wind-up's "release" event
 * reaches HandleEvent, and releaseDelay launches the ball, stores where it will arrive and informs
 * the batter. bStartPitch, bGetSign and bRelease mark how far the pitch has come and keep a step
 * from running twice.
 */
using static baseballplay.BallPlayManager;

namespace baseballplay;

// The cycle of a pitch.
public partial class Pitcher
{
    private PitchOrigin Flight => pitch.pitchOrigin;

    /// <summary>Everything as it has to be before a pitch is chosen.</summary>
    public void setPitch()
    {
        // After a throw to a base this is still the same pitch.
        if (bRelease || manager.pitchCount == 0)
            manager.checkFieldBonusTotalPitch();
        pvp_wait_time = 0;
        pvp_gara_wait_delay = manager.getGaraNetworkDelay(NetworkGaraState.PitchFinish);
        // Clearing checkCountDone lets pitcherPvpSyncCheck count the coming pitch; both counting
        // methods set it again, so that check doesn't count the same pitch twice.
        bPitchNoOffset = checkCountDone = bPitchTimerOn = bPitchOut = false;
        manager.bSqueeze = false;
        manager.setNewCount();

        // The test at the top still needs bRelease from the previous pitch, so it can't be cleared
        // any earlier.
        bStartPitch = bRelease = bGetSign = false;
        pState = PitcherState._GET_SIGN;
        missControlType = MissControlType.None;
        wildPitchType = WildPitchType.None;
        hitByPitchStep = 0;
        Flight.setPitchCursor(false);
        icon.Node.IsOn = munjiAnim.Node.IsOn = false;
        batter.setBatter();

        // Drawn once per pitch and held in fields, so that a reader gets the same values for the
        // whole flight.
        knuckCurveRand = MyMath.GetRand(-10000, 10000);
        knuckleRandA = MyMath.GetRand(-120000, 120000);
        knuckleRandB = MyMath.GetRand(-30000, 30000);
        knuckleRandC = MyMath.GetRand(-30000, 10000);
        run.setRunnerLead();
        initStateStep();
        bPitchingPossible = true;
        bReadyAnim = false;
    }

    /// <summary>Takes the catcher's sign; the wind-up follows.</summary>
    public void getSign()
    {
        // A received pitch has shown its mark already.
        if (!manager.bMyTurn || !Mode.bPvpModeOrvane)
        {
            Flight.setPvpZoneInit(
                manager.bMyTurn, courseX, courseY, Zone.STRIKE_ZONE_WIDTH, Zone.STRIKE_ZONE_HEIGHT,
                missControlType != MissControlType.None);
            if (manager.bMyTurn)
                showPitcherCursotAtStartPitch();
        }

        // A steal left over from before would make CallTime return 0 and send LeadOn down the
        // steal branch for this pitch.
        run.bStealBase = run.bHomeSteal = run.bPickOff = false;
        startPitch();
    }

    /// <summary>Throws the pitch that has been chosen and aimed.</summary>
    public void startPitchingAnim()
    {
        bStartPitch = true;
        if (pState == PitcherState._GET_SIGN && !bGetSign)
        {
            getSign();
            // startPitch returns without touching the state while the game is paused. bGetSign
            // then stays false, and a later call can take the sign again.
            bGetSign = pState == PitcherState._PITCHING;
        }
    }

    /// <summary>Chooses, aims and throws a pitch without a player.</summary>
    public IEnumerator<Wait> startPichingAnim3()
    {
        bStartPitch = true;
        aiBallSelect();
        aiCourseSelect();
        // What goes astray in a lesson is meant to.
        var isPlanned = Mode.tutoMode != Mode.Tutorial.None && userControlValue == UserControlValue.Miss;
        if (manager.bMyTurn && !Mode.bPvpModeOrvane && !isPlanned)
            setUserControlValue2(userControlValue);
        yield return Wait.Seconds(0.5f);
        startPitchingAnim();
    }

    /// <summary>The same for the lessons, whose pitches go where they are aimed.</summary>
    public IEnumerator<Wait> startPichingAnim4()
    {
        bStartPitch = true;
        aiBallSelect();
        aiCourseSelect();
        yield return Wait.Step;
        startPitchingAnim();
    }

    public void startPitch()
    {
        if (Mode.bPauseGame)
            return;
        // The draw is added to curBallSpeed, not assigned: a draw of 4 turns 140 into 144, and a
        // second call would add to that. It therefore comes after the pause check, which a pitch
        // may meet more than once.
        if (!Mode.bPvpModeOrvane)
            setCurBallSpeed2();
        bEventAnim = false;
        setPitchSystem();
        Flight.releaseIndicator();
        pitchWaitTime = 0;
        pState = PitcherState._PITCHING;
        Run(startPitchDelay());
    }

    /// <summary>
    /// No two pitches are equally fast. Between two players the pitching side draws this before it tells the other one.
    /// </summary>
    public void setCurBallSpeed2() => curBallSpeed += userControlValue switch
    {
        UserControlValue.Perfect => MyMath.GetRand(3, 6),
        UserControlValue.Good => MyMath.GetRand(2, 4),
        _ => MyMath.GetRand(-3, 3),
    };

    /// <summary>Winds up as soon as he stands ready.</summary>
    public IEnumerator<Wait> startPitchDelay()
    {
        // A pause can also begin after startPitch has let the pitch through, and the wind-up has
        // to wait for its end.
        while (Mode.bPauseGame)
            yield return Wait.EndOfStep;
        // Waits for bPitchingPossible, but only for about 2 seconds of steps; after that the flag
        // is forced so that the match can't hang here.
        for (var waited = 0f; !bPitchingPossible && waited <= 2; waited += Clock.Step)
            yield return Wait.Step;
        bPitchingPossible = true;

        if (manager.bMyTurn)
            Hud.RemoveBatUI();
        // Between two players the batting side sends the pitch info and winds up at once, while
        // the fielding side holds its wind-up back for half a second.
        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            pvpmanager.Instance.SendPitchInfo2(manager);
        else if (Mode.bPvpModeOrvane)
            yield return Wait.Seconds(0.5f);
        setPitchingAnim();
        curTime = 0;
    }

    public void setPitchingAnim()
    {
        pitcherAnim2(0, WindUp, false);
        if (!batter.checkCurrentBuntTryOn())
            batter.lookingAnim(false, false);
    }

    public void HandleEvent(FigureEvent e)
    {
        if (e.Name == "release" && !bRelease)
            Run(releaseDelay());
    }

    /// <summary>The ball leaves the hand: from now on it is known where it will cross the plate.</summary>
    public IEnumerator<Wait> releaseDelay()
    {
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide && manager.bTutoFocecedPitchCancle)
            yield break;
        if (manager.bMyTurn)
            ShowPitchAfterRelease();
        yield return Wait.EndOfStep;
        // HandleEvent tests bRelease before this routine has set it, so two release events in one
        // step can both start it. The one that resumes second stops here, and the pitch is
        // launched and recorded once.
        if (bRelease)
            yield break;
        if (manager.bMyTurn && Mode.bPvpModeOrvane)
            setReleasePosPvp();

        effectAnim1.Node.IsOn = false;
        effectAnim(munjiAnim, 0, RandomSource.Looks.Range(1, 3) == 1 ? "BALLSMOG_01" : "BALLSMOG_02", false);
        pitch.startPitch();
        // Read only after the pitch has started. setCount later copies this point to judge the
        // pitch, and TellBatter below needs it too.
        preArriveX = Flight.getArriveZoneX(Zone.STRIKE_ZONE_WIDTH);
        preArriveY = Flight.getArriveZoneY(Zone.STRIKE_ZONE_HEIGHT);
        bRelease = true;
        pState = PitcherState._RELEASE;
        Log.Info("a pitch is on its way");
        setControlValue(preArriveX, preArriveY);
        manager.scenariobotActiveCheck();
        TellBatter();

        manager.collectPitchingData(userSettingPosX, userSettingPosY, selectedBallIndex);
        batter.getBatPosition();
        manager.addPitcherRecord(Param.ST_PNP, true, 1);
        manager.nCurPitcherPitchNum[manager.defenseIndex]++;
        if (missControlType != MissControlType.None)
        {
            Run(setIcon(false, "hiticon"));
            // checkCount looks at wildPitchType before strikes and hit batters, so a pitch in the
            // zone or one that hits him must drop it here. This relies on TellBatter having set
            // bStrikeCheck already.
            if (batter.bStrikeCheck || hitByPitchStep != 0)
                wildPitchType = WildPitchType.None;
        }

        batter.bReleaseCheck = true;
        field.bReturnBattingView = false;
        batter.setDuplicatePitchCheck(selectedBallIndex);
        batter.setPreTimingAndContact();
        soundmanager.Instance.PlaySound(SoundType.Pitching, (int)selectedBallIndex);
        Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.Pitch);
    }

    /// <summary>Goes on after a pause: a bot thinks again, the player's own pitch is thrown now.</summary>
    public void setResume()
    {
        // Has to come first, since startPitch does nothing while this is set.
        Mode.bPauseGame = false;
        if (manager.bMyTurn && !Mode.bPvpModeOrvane)
        {
            // startPitchingAnim takes the sign only in _GET_SIGN with bGetSign false, so both are
            // put back before the bot chooses anew.
            pState = PitcherState._GET_SIGN;
            bGetSign = false;
            Run(startPichingAnim3());
        }
        else if (bStartPitch)
        {
            // Has an effect only if the pause came before the sign was taken; a pitch already in
            // _PITCHING is resumed by the waiting loop in startPitchDelay.
            startPitchingAnim();
        }
    }

    public void StopAllEvent() => StopRoutines();

    public void setPitchSystem() => Flight.setPitcher(this);

    public void setPitchSystemDraw(bool bDraw) => pitch.SetDraw(bDraw);

    public void setPitchSystemHit() => Flight.bHit = true;

    public void setPitchSystemHitByPitched() => Flight.bHitByPitched = true;

    public void setMiss(bool bMiss) => Flight.setMiss(bMiss);

    public void setBattingSystem() => pitch.battingSystem.setHitVector();

    public void setHitBallNextStep() => pitch.battingSystem.setHitBallNextStep();

    public void pitchSetZone(float x, float y, float maxX, float maxY) => Flight.setZone(x, y, maxX, maxY);

    public float getCurrentZoneX(float maxX) => Flight.getCurrentZoneX(Zone.STRIKE_ZONE_WIDTH);

    public float getCurrentZoneY(float maxY) => Flight.getCurrentZoneY(Zone.STRIKE_ZONE_HEIGHT);

    public float getHitRate() => Flight.getHitRate();

    public float getPerfectTime() => Flight.perfectTime;

    public bool checkPitchFinish() => Flight.checkCount();

    public bool checkPitchSystemZoneCheck() => Flight.bZoneCheck;

    /// <summary>Some batters see where a pitch will go while the pitcher still winds up.</summary>
    public void showPitcherCursotAtStartPitch()
    {
        if (BallAppearState == BallVisionState.StartPitch)
            After(BallAppearTiming * 1.2f, ShowPitchCursor);
    }

    public void ShowPitchCursor() => Hud.Control.zone.SetBallTraceShow();

    /// <summary>Others see it with the release or with the break.</summary>
    private void ShowPitchAfterRelease()
    {
        // Splits the time to the plate in two: Release shows the mark within the first half, Break
        // within the second, for a BallAppearTiming from 0 to 1. With a perfect time of 1 and a
        // timing of 0.4, that is 0.2 for Release and 0.5 + 0.2 = 0.7 for Break.
        var half = getPerfectTime() * 0.5f;
        if (BallAppearState == BallVisionState.Break)
            After(half + (half * BallAppearTiming), ShowPitchCursor);
        else if (BallAppearState == BallVisionState.Release)
            After(half * BallAppearTiming, ShowPitchCursor);
    }

    private void TellBatter()
    {
        batter.bGuessCorrect = false;
        // The batter works with nine tenths of the real time, and the steal check with half of
        // that: a perfect time of 1 gives 0.9 and 0.45.
        batter.batterPerfectTime = getPerfectTime() * 0.9f;
        if (Mode.gameMode == Mode.GameMode.NormalGame)
            run.Run(run.runnerCheckSteal(batter.batterPerfectTime * 0.5f));
        batter.bStrikeCheck = Zone.Contains(preArriveX, preArriveY);
        // Only a pitch that is outside the zone and also hits him starts no swing decision.
        if (batter.bStrikeCheck || hitByPitchStep == 0)
            batter.Run(batter.tryToSwing());
        if (manager.bMyTurn && Mode.batControlType == BatControlType.ReleaseType)
            zoneUI.Run(zoneUI.setTimingIndicator(batter._PERFECT_TIMING * getPerfectTime() * 0.95f));
    }
}
