using static baseballplay.BallPlayManager;

namespace baseballplay;

// Balls, strikes and the end of a plate appearance.
public partial class Pitcher
{
    /// <summary>The camera is close to him, and the batter out of the picture.</summary>
    private bool isCloseUp;

    /// <summary>Calls the pitch: whatever the batter offers at is a strike, and so is the edge of the zone.</summary>
    public void setCount()
    {
        if (IsBallHit)
            return;
        // Where the ball was seen and its mark stays. The flight itself stops breaking a little before the plate.
        (arriveX, arriveY) = (preArriveX, preArriveY);
        manager.bStrikeCheck = Zone.Contains(arriveX, arriveY) || batter.bSwing || batter.bBunt;
        initStateStep();
    }

    /// <summary>Adds the called pitch to the count.</summary>
    public void checkCount()
    {
        checkCountDone = true;
        manager.bStrikeOut = manager.bBall = manager.bStealStrikeOut = manager.bStrike = false;
        manager.pitcherBallInit();
        if (wildPitchType != WildPitchType.None)
        {
            Run(wildPitchDelay());
            return;
        }

        manager.collectBattingData_checkCount(batter.bStrikeCheck, batter.bSwing);
        if (manager.bStrikeCheck)
        {
            manager.bStrike = true;
            if (++manager.nStrikeCount >= 3)
            {
                StrikeOut();
                return;
            }

            manager.countEvnetShow(COUNT_TYPE.Strike);
            Run(strikeCall(0.3f));
        }
        else if (hitByPitchStep != 0)
        {
            manager.setFourballCount(true);
            manager.countEvnetShow(COUNT_TYPE.HitByPitch);
        }
        else
        {
            CountBall();
        }
    }

    public IEnumerator<Wait> strikeCall(float delay)
    {
        Call(SoundType.StrikeCall, delay);
        yield return Wait.Seconds(delay + 0.3f);
        if (batter.bSwing && !batter.bHitted)
            batter.strikeOutLooking(false);
    }

    public IEnumerator<Wait> strikeOutCall(float delay)
    {
        Call(SoundType.StrikeOutCall, delay);
        yield return Wait.Seconds(delay + 0.3f);
        if (batter.bSwing && !batter.bHitted)
            batter.strikeOutLooking_afterSwing();
    }

    public void ballCall() => voiceManager.Instance.PlaySound(SoundType.BallCall, 0);

    /// <summary>The catcher misses the ball: it counts, and whoever can runs.</summary>
    public IEnumerator<Wait> wildPitchDelay()
    {
        CameraManager.CameraShake(0.2f, 10);
        pState = PitcherState._WILD_PITCH;
        var wildCase = run.bOnBase.AsSpan(0, 3).Contains(true)
            ? FieldParm.WildPitchCase.RunnerOnBase
            : FieldParm.WildPitchCase.NoRunner;
        if (manager.bStrikeCheck)
        {
            manager.bStrike = true;
            if (++manager.nStrikeCount >= 3)
                wildCase = FieldParm.WildPitchCase.NotOut;
        }
        else
        {
            manager.bBall = true;
            if (++manager.nBallCount >= 4)
            {
                wildCase = FieldParm.WildPitchCase.BaseOnBall;
                After(0.5f, ballCall);
            }
        }

        yield return Wait.Seconds(0.5f);
        Hud.Control.zone.BallMemoryAdd((int)preArriveX, (int)preArriveY, manager.bStrikeCheck);
        field.setWildPitchState(wildCase);
        pState = PitcherState._NONE;
    }

    public IEnumerator<Wait> pitcherCeremony()
    {
        util_alpha.ShowFor(Hud.Control.zone.Node, 1);
        yield return Wait.Seconds(1);
        Hud.Control.zoneImageActive(false);
        zoneUI.setZoneActive(false);
        soundmanager.Instance.PlaySound(soundmanager.SoundID.WAWA);
    }

    /// <summary>The pitcher rejoices over a strike-out, which the player's camera goes close to.</summary>
    public IEnumerator<Wait> pitcherCeremonyFocus()
    {
        Hud.Control.CutCallShort();
        isCloseUp = !manager.bMyTurn;
        if (isCloseUp)
        {
            battingview.setJustMeet2(true, "hitfocus2", 1.15f, 1.1f, 1, 100, 0, -0.5f, 1, 1, 1, 0.6f);
            CameraManager.CameraPositionInit();
            CameraManager.BattingPositionTo(-40 * nSign, Resolution.iPad ? 0 : 80, 0.15f);
            CameraManager.SetZoomTo(1.5f, 0.15f);
            yield return Wait.Seconds(0.15f);
            batter.anim.IsVisible = false;
        }

        pitcherAnim2(0, Reaction, false);
        yield return Wait.Seconds(0.4f);
        if (Mode.bComicEffectOn && !manager.bFieldBounsShow)
            Hud.Control.SetSpineEffect("Strike_Out", 2.5f, false, new(0, 400, 0), new(0.015f));
        yield return Wait.Seconds(3);
        if (!isCloseUp)
            yield break;
        EndCloseUp();
        CameraManager.SetZoomTo(1, 0.1f);
    }

    /// <summary>The batter is seen again. A new one's introduction moves the camera itself.</summary>
    public void EndCloseUp()
    {
        if (!isCloseUp)
            return;
        isCloseUp = false;
        battingview.setJustMeet(false, "hitfocus", 1, 1);
        batter.anim.IsVisible = true;
    }

    /// <summary>Brings up what the called pitch leads to, once everybody has seen the call.</summary>
    public void checkCountFrame()
    {
        if (stateStep == 0)
        {
            pvp_wait_time = pvp_steal_delay = 0;
            stateStep = 1;
        }

        if (stateStep != 1 || curTime <= CallTime() || IsReceiptMissing())
            return;
        if (manager.bThreeOutChange)
        {
            curTime = 0;
            pState = PitcherState._GET_STRIKEOUT;
            manager.Event_ChangeInning();
            stateStep = 2;
            return;
        }

        if (run.bStealBase && IsStealHeldBack())
            return;
        stateStep = 2;
        LeadOn();
        Hud.Control.BallCountUpdate();
        manager.bStrikeOut = manager.bBall = manager.bStrike = false;
    }

    /// <summary>Calls a tipped pitch. Batted fouls are the field's, so that none comes here yet.</summary>
    public void tipCountFrame()
    {
        if (stateStep == 0)
        {
            stateStep = 1;
            manager.foulCall();
        }
        else if (stateStep == 1 && curTime > 1.333f && !manager.bThreeOutChange)
        {
            stateStep = 2;
            manager.Event_PitchReady(false);
        }
    }

    /// <summary>The count without calls, for a match whose players have lost each other.</summary>
    public void checkCountPvp()
    {
        checkCountDone = true;
        manager.bStrikeOut = manager.bBall = manager.bStealStrikeOut = manager.bStrike = false;
        if (wildPitchType != WildPitchType.None)
            return;
        if (manager.bStrikeCheck)
        {
            manager.bStrike = true;
            if (++manager.nStrikeCount >= 3)
            {
                bPvpSyncStrikeOut = true;
                manager.nOutCount++;
            }

            return;
        }

        if (hitByPitchStep == 0)
        {
            manager.bBall = true;
            manager.nBallCount++;
        }

        bPvpSyncBaseOnBalls |= hitByPitchStep != 0 || manager.nBallCount >= 4;
    }

    public void pitcherPvpSyncCheck()
    {
        bPvpSyncStrikeOut = bPvpSyncBaseOnBalls = false;
        if (!manager.bMyTurn && pState == PitcherState._FINISH && !checkCountDone)
            checkCountPvp();
    }

    /// <summary>
    /// A batter who is gone has let the pitch pass. Answers whether that ends his turn, which is played out then.
    /// </summary>
    public bool SettlePitchOfAbsent()
    {
        pitcherPvpSyncCheck();
        if (!bPvpSyncStrikeOut && !bPvpSyncBaseOnBalls)
            return false;
        pState = PitcherState._NONE;
        finishCountPvp();
        return true;
    }

    /// <summary>Plays out what was only counted while the players were apart.</summary>
    public void finishCountPvp()
    {
        if (!manager.bMyTurn && bPvpSyncStrikeOut)
        {
            if (manager.nOutCount < 3)
                batter.Run(batter.nextBatterAfterStrikeOut(0.1f));
            else
                manager.Event_ChangeInning();
        }
        else if (!manager.bMyTurn && bPvpSyncBaseOnBalls)
        {
            field.setFourBallCall();
        }

        bPvpSyncStrikeOut = bPvpSyncBaseOnBalls = false;
    }

    public void setPinchScoreReduce(int num) { } // an out doesn't ease his nerves

    /// <summary>Statistics are kept of the player's own pitchers.</summary>
    public void addRecord(int type, bool bCurrent, int num)
    {
        if (Mode.bRecordPossible && !manager.bMyTurn)
            AddRecord(bCurrent ? pPitcher : pLastPitcher, type, num);
    }

    public void AddWinOrLose(bool bWin)
    {
        if (Mode.bRecordPossible)
            AddRecord(Teams.GetTeamPitcher(0), bWin ? Param.ST_PW : Param.ST_PL, 1);
    }

    private static void AddRecord(CPlayer? player, int type, int num)
    {
        if (player?.curCard is { } card)
            RecordUtil.AddRecord(card.cardDataIndex, type, num);
    }

    /// <summary>A steal turns the view away before the umpire speaks, and that ends the routines here, but not his call.</summary>
    private void Call(SoundType call, float delay) => After(delay, () => voiceManager.Instance.PlaySound(call, 0));

    private void StrikeOut()
    {
        if (manager.bMyTurn)
            manager.Bot_StrikeOut();
        else
            Hud.Emoji.strikeOutButtonOn();
        Run(strikeOutCall(0.3f));
        manager.bStrike = false;
        manager.bStrikeOut = manager.bStealStrikeOut = true;
        Run(pitcherCeremony());
        manager.fieldOutCountNum = 0;
        manager.setOutFlag(_SO_FLAG | _K_FLAG);
        manager.addOutCount();
        manager.hitterConsecutiveInit();
        initStateStep();
        manager.countEvnetShow(COUNT_TYPE.StrikeOut);
        battingview.boardEvent(CenterBoard.BoardEvent.STRIKE_OUT);
    }

    private void CountBall()
    {
        manager.bBall = true;
        if (++manager.nBallCount >= 4)
        {
            manager.setFourballCount(false);
            manager.countEvnetShow(COUNT_TYPE.BaseOnBall);
            battingview.boardEvent(CenterBoard.BoardEvent.BASS_ON_BALLS);
        }
        else
        {
            manager.countEvnetShow(COUNT_TYPE.Ball);
        }

        After(0.3f, ballCall);
    }

    private float CallTime()
    {
        if (run.bStealBase)
            return 0;
        if (manager.bThreeOutChange)
            return 4.5f;
        return manager.bStrikeOut ? 2 : manager.bBaseOnBalls ? 3 : 1.6f;
    }

    /// <summary>The other player has yet to confirm what the batter did. After 5 s the match goes on without.</summary>
    private bool IsReceiptMissing()
    {
        if (!Mode.bPvpModeOrvane || !manager.bMyTurn || manager.bPVPHitInfoCheck || Mode.bPvpFieldDisconnect)
            return false;
        pvp_wait_time += Clock.Step;
        if (pvp_wait_time <= 5)
        {
            manager.noStopCoroutine = true;
            return true;
        }

        Hud.Event.ShowNetworkError();
        pvp_wait_time = 0;
        manager.bPVPHitInfoCheck = true;
        return false;
    }

    /// <summary>Between two players a steal begins slowly on the fielding side, so that the other one's order arrives.</summary>
    private bool IsStealHeldBack()
    {
        if (!Mode.bPvpModeOrvane)
            return false;
        if (manager.bMyTurn)
        {
            if (!manager.bPVPStealCheck)
                pvpmanager.Instance.SendStealInfoAgain();
            return false;
        }

        pvp_steal_delay += Clock.Step;
        var isHeld = pvp_steal_delay < 0.5f;
        field.setTimeScale(isHeld ? 0.1f : 1, false);
        return isHeld;
    }

    private void LeadOn()
    {
        if (run.bStealBase && !manager.bBaseOnBalls)
        {
            field.setStealState();
        }
        else if (manager.bStrikeOut)
        {
            pState = PitcherState._GET_STRIKEOUT;
            batter.bState = BatterState._NEXT_BATTER;
            curTime = 0;
            batter.Run(batter.nextBatterAfterStrikeOut(2));
        }
        else if (manager.bBaseOnBalls)
        {
            field.setFourBallCall();
        }
        else
        {
            Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.BallCount);
            batter.bReadyAnim = false;
            run.bStealSignOn = run.bPickOffSignOn = false;
            manager.Event_PitchReady(false);
        }
    }
}
