/*
 * Takes the batter through one pitch. setBatter has to run first, since judging a swing raises
 * flags that it does not clear itself. While he looks, lookingFrame lets the machine act for the
 * other side, and the player's controls start startSwingAnim. That routine judges the ball, waits
 * one step and goes on to the launch, the check or the miss. Real and practice swings share
 * bSwing, which keeps the controls from starting a second one.
 */
using static baseballplay.BallPlayManager;

namespace baseballplay;

// What he does with one pitch.
public partial class Batter
{
    /// <summary>Everything as it has to be before a pitch is chosen.</summary>
    public void setBatter()
    {
        manager.skillBuffInit();
        setAlpha(1);
        bCheckSwinged = bAlphState = bCheckSwing = bDecideSwing = bBunt = bBuntHit = bHitted = bHitChecked = false;
        bStrkeSwing = bBadballSwingFar = bBadballSwingNear = bBadballSwingHigh = bBadballSwingLow = false;
        bFarBatting = bNearBatting = bHighBatting = bLowBatting = false;
        bHitGood = bHitGoodSoundField = bWawaSound = bSwing = bForcedSwingPrevent = false;
        bAiCheck = bReleaseCheck = bPreHitCheck = false;
        aiCheckStep = 0;
        bState = BatterState._WAITING;
        contact = BattingContact.NO_SWING;
        cursorDX = cursorDY = 0;
        powerCoef1 = powerCoef2 = powerCoef3 = 1;
        bArrivePointGuess = true;

        // The ratings come first, because the three settings after this one read bContact and
        // bEye. A bonus of 100 takes contact and power from the card in full.
        setBatterFinalSetting(100, 100);
        bLastContact = bContact;
        setContactBasicSetting();
        setVisionBasicValue(true);
        powerGab100 = BattingMechanism.PowerBattingIncrease;
        if (manager.nBallCount == 0 && manager.nStrikeCount == 0)
            waitAnim();
        bPowerVoice = bPowerChangeAnim = false;
        powerProgress = botPowerProgress = 0;
        pitcher.pitch.battingSystem.initPosition();
        buntSetting();

        battingSizeRate = 1;
        Hud.Control.zone.SetSign(bLeft);
        Hud.Control.zone.batSizeUpdate(1, true);
        aiSwingFlag = AISwingFlag.None;
        botBuntSetting();
    }

    public void batterFrame()
    {
        if (bState == BatterState._BUNT)
            checkBuntHit();
        else if (bState == BatterState._LOOKING)
            lookingFrame();
    }

    public void lookingFrame()
    {
        if (!manager.bMyTurn && buntType != SimulBuntType.SQUEEZE)
            aiBatting();
        // The reaction starts 0.2 before the early edge of a perfect swing. Moving the step from 1
        // to 2 keeps later frames from starting it again.
        if (pitcher.hitByPitchStep == 1 && pitcher.bRelease && pitcher.getHitRate() >= _PERFECT_FAST - 0.2f)
        {
            pitcher.hitByPitchStep = 2;
            Run(hitByPitchAnim());
        }
    }

    /// <summary>The player's swing; false when there is nothing to swing at.</summary>
    public bool SwingAction2()
    {
        if (bSwing || bForcedSwingPrevent)
            return false;
        if (pitcher.pState is not (PitcherState._RELEASE or PitcherState._FINISH))
        {
            // While the pitcher is still taking his sign the press gives a practice swing, yet the
            // answer is false because no pitch was swung at.
            if (pitcher.pState == PitcherState._GET_SIGN)
                Run(garaSwing());
            return false;
        }

        // With a hit by pitch under way the press is accepted but starts no swing and is not
        // counted as a try.
        if (pitcher.hitByPitchStep != 0)
            return true;
        manager.fTotalSwingTry++;
        Log.Info("the player swings at it");
        Run(startSwingAnim());
        return true;
    }

    /// <summary>The same for controls that know no practice swings.</summary>
    public bool SwingAction()
    {
        if (bSwing || bForcedSwingPrevent || pitcher.pState is not (PitcherState._RELEASE or PitcherState._FINISH))
            return false;
        if (pitcher.hitByPitchStep == 0)
            Run(startSwingAnim());
        return true;
    }

    /// <summary>Judges the swing at once; a ball that is met flies one step later.</summary>
    public IEnumerator<Wait> startSwingAnim()
    {
        bDecideSwing = true;
        if (!pitcher.bRelease)
        {
            SwingAndMiss();
            yield break;
        }

        bHitHomeRun = onTimingSwing = false;
        Hud.Control.zone.battingcursorActive(false);
        bSwing = true;
        bState = BatterState._SWING;
        checkNormalHit();
        yield return Wait.Step;

        // The hit is tested first, so a swing that met the ball is launched even if a check swing
        // was asked for as well.
        if (bPreHitCheck)
            LaunchBall();
        else if (bCheckSwingActivate)
            checkSwingAnim();
        else
            hutSwingAnim();
    }

    public void checkSwingAnim()
    {
        pitcher.bCheckSwingAsk = bCheckSwinged = true;
        // With bSwing down again, tryToSwing can still show the pitch as looked at, provided it is
        // already past its first test, where bDecideSwing would end it.
        bCheckSwing = bCheckSwingActivate = bSwing = false;
    }

    public void hutSwingAnim()
    {
        if (manager.bMyTurn)
            manager.fTotalSwingMiss++;
        SwingAndMiss();
    }

    /// <summary>His face when he lets the pitch go by.</summary>
    public IEnumerator<Wait> tryToSwing()
    {
        // The first wait is 70% of batterPerfectTime, so 0.35 seconds when that is 0.5. A bunt or
        // swing begun by then ends the routine without a face.
        yield return Wait.Seconds(batterPerfectTime * 0.7f);
        if (bBunt || bBuntHit || bDecideSwing || bSwing)
            yield break;
        yield return Wait.Seconds(1);
        if (Mode.bPvpModeOrvane && !manager.bMyTurn && !manager.bPVPHitInfoCheck)
            yield break;
        if (!bSwing)
        {
            if (manager.bStrikeCheck)
                strikeOutLooking(manager.bStrikeOut);
            else
                strikeLooking();
        }

        bReadyAnim = true;
    }

    /// <summary>A swing to pass the time before the pitch.</summary>
    public IEnumerator<Wait> garaSwing()
    {
        if (manager.bMyTurn)
            Hud.Control.zone.battingcursorActive(false);
        bSwing = true;
        yield return Run(PractiseSwing(1, garaSwingAnim()));
        if (manager.bMyTurn)
        {
            Hud.Control.zone.updateBatterCursor(0, 0);
            Hud.Control.zone.battingcursorActive(true);
        }

        bReadyAnim = false;
        waitAnim();
        bSwing = false;
        yield return Wait.Step;
        // The pitcher may have begun his throw during the 0.9 seconds of the practice swing, and
        // then the batter has to look at the ball instead of waiting.
        if (pitcher.bStartPitch)
            lookingAnim(false, false);
    }

    /// <summary>The practice swing of the first lesson, after which its pitch begins anew.</summary>
    public IEnumerator<Wait> garaSwing2()
    {
        bSwing = manager.bTutoSwing = true;
        yield return Run(PractiseSwing(0, "hit_cc"));
        bReadyAnim = false;
        waitAnim();
        bSwing = manager.bTutoSwing = false;
        // The stop has to come before the new pitch is made ready; the other way round it could
        // take the new pitch's events with it.
        manager.stopAllBattinviewEvent();
        manager.Event_PitchReady(false);
    }

    public void checkPvpGaraSwing()
    {
        if (!bSwing && pitcher.pState == PitcherState._GET_SIGN)
            Run(garaSwing());
    }

    /// <summary>Statistics are kept of the player's own batters.</summary>
    public void addRecord(int type, int num)
    {
        if (Mode.bRecordPossible && manager.bMyTurn && pBatter?.curCard is { } card)
            RecordUtil.AddRecord(card.cardDataIndex, type, num);
    }

    public void StopCoroutine() => StopRoutines();

    private void LaunchBall()
    {
        field.setHitVector(false);
        manager.hitBallType = HITBALLTYPE._NONE;
        pitcher.pitch.pitchOrigin.bBallHit = true;
        // Judged before the motion is chosen, because both the motion and the emoji depend on it.
        bHitGood = checkHitGood();
        if (bHitGood)
            onTimingSwingAnim();
        else
            offTimingSwingAnim(false);
        pitcher.setPitchSystemHit();
        manager.ConvertEmojiStateByHit(bHitGood);
    }

    private IEnumerator<Wait> PractiseSwing(int track, string swing)
    {
        batterAnim(track, swing, false, 1);
        soundmanager.Instance.PlaySound(soundmanager.SoundID.SwingSound);
        // The swing has the track for 0.05 seconds before the follow-through replaces it; with the
        // 0.85 after that, callers wait 0.9 seconds in all.
        yield return Wait.Seconds(0.05f);
        batterAnim(track, _followAnim, false, 1);
        yield return Wait.Seconds(0.85f);
    }
}
