using static baseballplay.BallPlayManager;

namespace baseballplay;

// What he does in every step of a pitch, until it is called.
public partial class Pitcher
{
    private const float ReplyCheck = 0.1f; // seconds between two looks for the other player's report
    private const float ReplyLimit = 10;

    /// <summary>The batter is another person, whose own machine says what he did.</summary>
    private bool IsRemoteBatter => Mode.bPvpModeOrvane && !manager.bMyTurn;

    private bool IsBallHit => batter.bHitted || batter.bPreHitCheck;

    public void pitchingFrame()
    {
        curTime += Clock.Step;
        switch (pState)
        {
            case PitcherState._PITCHING:
                pitchWaitChecker();
                break;
            case PitcherState._RELEASE:
                releaseFrame();
                break;
            case PitcherState._FINISH:
                finishFrame();
                break;
            case PitcherState._CHECKCOUNT:
                checkCountFrame();
                break;
            case PitcherState._TIPCOUNT:
                tipCountFrame();
                break;
        }
    }

    public void initStateStep()
    {
        curTime = 0;
        stateStep = 0;
    }

    /// <summary>Helps a wind-up that doesn't come to its release.</summary>
    public void pitchWaitChecker()
    {
        pitchWaitTime += Clock.Step;
        if (pitchWaitTime <= 8)
            return;
        if (!anim.State.Data.Motions.ContainsKey(WindUp))
            Run(releaseDelay());
        else if (anim.State.Playing(0) is not { IsOver: false })
            strID = "";
        setPitchingAnim();
        pitchWaitTime = curTime = 0;
        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            pvpmanager.Instance.SendPitchInfo2(manager);
        else if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendPitchInfo(this);
    }

    /// <summary>Watches the ball until it is in the mitt.</summary>
    public void releaseFrame()
    {
        // A late swing may meet the ball in the very step in which it gets there.
        if (!checkPitchFinish() || batter.bPreHitCheck)
        {
            if (!manager.bMyTurn && !batter.bSwing)
                cursorFrame();
            return;
        }

        setCount();
        if (!batter.bSwing)
            batter.bForcedSwingPrevent = true;
        pState = PitcherState._FINISH;
        bPvpSoundCheck = !batter.bHitted && hitByPitchStep == 0;
        if (bPvpSoundCheck && !IsRemoteBatter)
            MeetMitt();
    }

    /// <summary>Counts the pitch as soon as it is sure what the batter did.</summary>
    public void finishFrame()
    {
        if (bPvpSoundCheck && IsRemoteBatter)
            pvpmitSoundCheck();
        if (curTime <= 0.2f)
            return;
        if (!IsBallHit)
        {
            if (IsRemoteBatter ? !IsReportThere() : IsBotLate())
                return;
            CountPitch();
        }

        initStateStep();
    }

    public void pvpmitSoundCheck()
    {
        if (manager.bPVPHitInfoCheck && !manager.Pvp_bBuntContact && manager.nohitType != NoHitStatus.None)
        {
            MeetMitt();
            bPvpSoundCheck = false;
        }
    }

    /// <summary>Lets the cursor of a batter without a player follow the ball, a little beside it.</summary>
    public void cursorFrame()
    {
        var (x, y) = batter.bArrivePointGuess ? (preArriveX, preArriveY) : (getCurrentZoneX(0), getCurrentZoneY(0));
        x += aiMissOffsetX;
        y += aiMissOffsetY;
        if (batter.cursorX == x && batter.cursorY == y)
            return;
        if (batter.cursorX != x)
            batter.cursorDX = x > batter.cursorX ? 150 : -150;
        if (batter.cursorY != y)
            batter.cursorDY = y > batter.cursorY ? 150 : -150;
        var (width, height) = (Zone.UI_ZONE_WIDTH - 10, Zone.UI_ZONE_HEIGHT - 10);
        batter.cursorX = Math.Clamp(batter.cursorX + (batter.cursorDX * Clock.Step), -width, width);
        batter.cursorY = Math.Clamp(batter.cursorY + (batter.cursorDY * Clock.Step), -height, height);
    }

    private void MeetMitt()
    {
        zoneUI.Run(zoneUI.setMunji(preArriveX, preArriveY));
        soundmanager.Instance.PlaySound(SoundType.Mitt, manager.bMyTurn ? 0 : 1);
    }

    /// <summary>Looks for the other player's report; without one the match is mended by reconnecting.</summary>
    private bool IsReportThere()
    {
        // A reported contact shows itself at the batter within a step or two.
        if (manager.bPVPHitInfoCheck && !manager.Pvp_bBuntContact)
        {
            // A miss is a strike also when it was told too late for the batter to swing here.
            if (manager.nohitType == NoHitStatus.NoSwing || manager.Pvp_bStrikeCheck)
                manager.bStrikeCheck = manager.Pvp_bStrikeCheck;
            return true;
        }

        pvp_wait_time += ReplyCheck;
        curTime = 0.2f - ReplyCheck;
        if (pvp_wait_time >= ReplyLimit)
        {
            pvp_wait_time = 0;
            pState = PitcherState._NONE;
            checkCountPvp();
            StopAllEvent();
            manager.stopAllBattinviewEvent();
            pvpmanager.Instance.SendReconnectionGameCrashInfo();
            manager.setReconnectFlow(ReconnectFlowType.CrashReconnection);
        }

        return false;
    }

    /// <summary>A bot may seem to have a slow connection.</summary>
    private bool IsBotLate()
    {
        if (pvp_gara_wait_delay <= 0 || manager.bMyTurn)
            return false;
        pvp_wait_time += ReplyCheck;
        if (pvp_wait_time <= pvp_gara_wait_delay)
        {
            curTime = 0.2f - ReplyCheck;
            return true;
        }

        pvp_wait_time = 0;
        pvp_gara_wait_delay = -1;
        return false;
    }

    private void CountPitch()
    {
        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            pvpmanager.Instance.SendNoHitInfo(manager, batter.bSwing ? NoHitStatus.HutSwing : NoHitStatus.NoSwing);
        if (Mode.gameMode == Mode.GameMode.EventGame2)
        {
            pState = PitcherState._NONE;
            manager.checkCount_EventGame2(false);
            return;
        }

        pState = PitcherState._CHECKCOUNT;
        checkCount();
        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            pvpmanager.Instance.SendSOThreeOut(manager.bThreeOutChange);
        else if (Mode.bPvpModeOrvane)
            manager.bThreeOutChange |= manager.Pvp_bSOThreeOut; // that word may still be on its way
    }
}
