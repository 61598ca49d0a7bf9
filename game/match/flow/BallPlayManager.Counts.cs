/*
 * Keeps the strikes, the outs and the tallies of hits, walks, errors and steals, and passes them
 * on to records, missions and the game log. An out is described by bits: setOutFlag gathers them
 * in outFlag, then addOutCount reads them, credits batter, pitcher and fielders, counts the out
 * and clears them for the next. The third out only raises bThreeOutChange, and whoever called for
 * the out has to act on it. Tallies by team are indexed with offenseIndex or defenseIndex, while
 * bMyTurn decides which missions and profile entries count.
 */
namespace baseballplay;

// Counts, outs and runs.
public partial class BallPlayManager
{
    /// <summary>
    /// A foul adds a strike but never the third: from 1 the count goes to 2, and at 2 Math.Min(3,
    /// 2) leaves it there. A bunt fouled with two strikes is the exception and puts the batter out.
    /// </summary>
    public void foulCall()
    {
        field.setRunnerStop(true);
        field.run.setStealInvalid();
        bStrike = bStrikeCheck = true;
        if (nStrikeCount == 2 && (batter.bBunt || batter.bBuntHit))
            StrikeOutByFoulBunt();
        else
            nStrikeCount = Math.Min(nStrikeCount + 1, 2);
    }

    public void setOutFlag(int flag) => outFlag |= flag;

    public void setOutFlagInit() => outFlag = 0;

    /// <summary>Records an out as its flags tell it. A half has three: what comes after them counts for nothing.</summary>
    public void addOutCount()
    {
        if (nOutCount > 2)
        {
            // The flags go even though the out doesn't count, or they would colour the next out
            // that does.
            setOutFlagInit();
            return;
        }

        hitAllowed = false;
        pitcher.conHit = pitcher.conHR = consecutiveHit = JJ_consectiveHitCount = 0;
        AddDefenseMission(MissionType.TotalOut);
        // The first out since fieldOutCountNum was zeroed makes it 1, the second 2, which sets the
        // double play flag. This has to precede the test of that flag below, which chooses between
        // the two ways of recording.
        if (++fieldOutCountNum > 1)
        {
            setOutFlag(_DP_FLAG);
            AddDefenseMission(MissionType.DoublePlay);
        }

        addPitcherRecord(Param.ST_IP, true, 1);
        if (HasOutFlag(_DP_FLAG))
            RecordDoublePlay();
        else
            RecordSingleOut();
        // Whoever sets these flags must have put the fielder into poIndex or aoIndex before, as
        // the credit goes to whatever index stands there.
        if (HasOutFlag(_PO_FLAG))
            addFielderRecord(Param.ST_PO, poIndex, 1);
        if (HasOutFlag(_A_FLAG))
            addFielderRecord(Param.ST_A, aoIndex, 1);
        CountOut();
        setOutFlagInit();
        addKarmaPoint(-30);
    }

    /// <summary>A third strike that the catcher didn't hold: the batter runs when he may, and is out otherwise.</summary>
    public void setNotOutSituation(bool bNotOut)
    {
        // The strikeout goes into the records of pitcher and batter in both cases; bNotOut only
        // decides whether an out is counted as well. As this goes around addOutCount, the out
        // neither advances fieldOutCountNum nor counts for a mission.
        CountStrikeOut();
        RecordStrikeOut();
        hitAllowed = false;
        if (!bNotOut)
        {
            strBatterResult = "strike out not out";
            addPitcherRecord(Param.ST_IP, true, 1);
            CountOut();
        }

        setOutFlagInit();
    }

    /// <summary>Credits the batter with the base that he reached; false when a runner was put out in his place.</summary>
    public bool setHitCount(int curBase, bool bFielderChoiceCheck)
    {
        // newOutCount lags behind nOutCount when an out has been made since they were last level.
        // With 0 against 1 the batter gets no hit, and levelling them keeps the same out from
        // being taken for a new one next time.
        if (bFielderChoiceCheck && newOutCount < nOutCount)
        {
            strBatterResult = strFieldOutType + " (fielder's choice)";
            newOutCount = nOutCount;
            return false;
        }

        displayEffectType = 1;
        pitcher.conHit++;
        nHitCount[offenseIndex]++;
        JJ_consectiveHitCount++;
        consecutiveHit++;
        hitAllowed = true;
        addPitcherRecord(Param.ST_PH, true, 1);
        addBatterRecord(Param.ST_H, 1);
        boardEvent = CenterBoard.BoardEvent.DOME_02;
        Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.HitState);
        RecordBases(curBase);
        SendGameLog(bMyTurn ? BaseballPlayLog.MyHit : BaseballPlayLog.OppHit, strBatterResult);
        addKarmaPoint(10);
        return true;
    }

    public void setFourballCount(bool bHitByPitch)
    {
        // A walk lengthens the pitcher's conHit just as a hit does, but leaves consecutiveHit, the
        // run of real hits, alone.
        pitcher.conHit++;
        nFourballCount[offenseIndex]++;
        hitAllowed = false;
        if (bHitByPitch)
        {
            strBatterResult = "hit by pitched ball";
            addPitcherRecord(Param.ST_PHBP, true, 1);
            addBatterRecord(Param.ST_HBP, 1);
        }
        else
        {
            strBatterResult = "base on balls";
            displayEffectType = 2;
            addPitcherRecord(Param.ST_PBB, true, 1);
            addBatterRecord(Param.ST_BB, 1);
        }

        // Neither a walk nor a hit by pitch is an at-bat, so one is taken back.
        addBatterRecord(Param.ST_AB, -1);
        SendGameLog(bMyTurn ? BaseballPlayLog.MyHit : BaseballPlayLog.OppHit, strBatterResult);
        bBaseOnBalls = true;
    }

    public void setErrorCount(bool bOneHitOneError)
    {
        nErrorCount[defenseIndex]++;
        hitAllowed = false;
        // outCountIF rises on an error as on an out: two outs and an error raise it by 3, but
        // nOutCount by 2.
        outCountIF++;
        // With a hit and an error in one play, the text already set for the batter stays.
        if (!bOneHitOneError)
            strBatterResult = "reached on an error";
        addFielderRecord(Param.ST_E, field.nErrorFielder, 1);
    }

    public void setStealCount(int index)
    {
        // Missions and streaks follow steals of the player's own side only; the tallies and
        // records below take both sides.
        if (bMyTurn)
        {
            AddCompleteMission(MissionType.SB, 1);
            onceStealNum++;
            consecutiveSteal++;
        }

        nStealCount[offenseIndex]++;
        addRunnerRecord(Param.ST_SBS, index, 1);
        addFielderRecord(Param.ST_SBA, CPlayer._CATCHER, 1);
    }

    public void hitterConsecutiveInit() => consecutiveHit = consecutiveHR = 0;

    public void resetCount()
    {
        // Both are cleared together because setHitCount compares them. A newOutCount left at 2
        // would hide the first out of the next half, and a fielder's choice would pass for a hit.
        nOutCount = newOutCount = 0;
        resetBallCount();
    }

    public int getOffeseScore() => nGameScore[offenseIndex];

    public int potentialScoreLoss() => field.run.getHowManyRunners2();

    public void checkWinLoseIndex() { } // no pitcher is credited with the win

    public void resetBallCount() => nStrikeCount = nBallCount = newStrikeCount = newBallCount = 0;

    public int getDefenseScore() => nGameScore[defenseIndex];

    private bool HasOutFlag(int flag) => (outFlag & flag) != 0;

    private void AddDefenseMission(MissionType type)
    {
        if (!bMyTurn)
            AddCompleteMission(type, 1);
    }

    private void CountOut()
    {
        outCountIF++;
        // Outs one and two end here; only the step from 2 to 3 announces the change of sides.
        if (++nOutCount <= 2)
            return;
        bStrikeOut = false;
        bThreeOutChange = true;
    }

    private void StrikeOutByFoulBunt()
    {
        bStrike = false;
        bStrikeOut = bStealStrikeOut = true;
        // From zero, addOutCount brings this to 1, so the out can't be taken for the second of a
        // double play.
        fieldOutCountNum = 0;
        setOutFlag(_SO_FLAG | _K_FLAG);
        addOutCount();
        hitterConsecutiveInit();
        pitcher.initStateStep();
        pitcher.pState = PitcherState._GET_STRIKEOUT;
        // addOutCount has just set this if it was the third out. Then the sides change and no next
        // batter is called.
        if (bThreeOutChange)
        {
            Event_ChangeInning();
            return;
        }

        batter.bState = BatterState._NEXT_BATTER;
        batter.Run(batter.nextBatterAfterStrikeOut(1.5f));
    }

    private void CountStrikeOut()
    {
        nStrikeOutCount[defenseIndex]++;
        addPitcherRecord(Param.ST_PSO, true, 1);
    }

    private void RecordStrikeOut()
    {
        if (bMyTurn)
            battleProfileDto.StrikeOut++;
        addBatterRecord(Param.ST_SO, 1);
    }

    private void RecordDoublePlay()
    {
        Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.DoblePlay);
        strBatterResult = strFieldOutType + " double play";
        nDPCount[offenseIndex]++;
        addBatterRecord(Param.ST_DP, 1);
    }

    private void RecordSingleOut()
    {
        // _K_FLAG credits the pitcher and _SO_FLAG the batter, so each is tested by itself.
        if (HasOutFlag(_K_FLAG))
            CountStrikeOut();
        // The strikeout is tested before the bunt, so that a sacrifice attempt fouled off for
        // strike three costs an at-bat and isn't recorded as a sacrifice.
        if (HasOutFlag(_SO_FLAG))
        {
            strBatterResult = "strike out";
            RecordStrikeOut();
        }
        else if (batter.buntType is SimulBuntType.SACRIFY or SimulBuntType.SQUEEZE)
        {
            RecordBuntOut();
        }
        else
        {
            RecordFieldOut();
        }

        SendGameLog(bMyTurn ? BaseballPlayLog.MyOut : BaseballPlayLog.OppOut, strBatterResult);
        if (HasOutFlag(_CS_FLAG))
        {
            AddDefenseMission(MissionType.CS);
            addFielderRecord(Param.ST_CS, CPlayer._CATCHER, 1);
        }

        if (HasOutFlag(_SBF_FLAG))
        {
            // A failed steal ends the streak that setStealCount builds up.
            onceStealNum = consecutiveSteal = 0;
            addRunnerRecord(Param.ST_SBF, sbfIndex, 1);
        }
    }

    private void RecordFieldOut()
    {
        if (!batter.bSacFly)
        {
            Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.FieldOutState);
            strBatterResult = strFieldOutType + " out";
            return;
        }

        if (bMyTurn)
            battleProfileDto.SacrificeFly++;
        addBatterRecord(Param.ST_AB, -1);
        addPitcherRecord(Param.ST_TBF, true, -1);
        strBatterResult = "sac fly";
        // Cleared once used, or the batter's next fly out would be recorded as a sacrifice, too.
        batter.bSacFly = false;
    }

    /// <summary>An out at first is what a sacrifice is for; one elsewhere is called by whoever made it.</summary>
    private void RecordBuntOut()
    {
        if (field.firstThrowTarget != FieldParm.FIRSTBASE_INDEX)
            return;
        addBatterRecord(Param.ST_AB, -1);
        strBatterResult = batter.buntSuccess == SimulBuntType.SQUEEZE ? "squeeze" : "sac bunt";
        batter.buntSuccess = SimulBuntType.NONE;
    }

    /// <summary>
    /// curBase counts from zero: 0 is a single, 3 a homerun. The hit itself is already in the
    /// records by then, so a double adds 1 to the slot for hits and 1 to that for doubles, and a
    /// single adds only its text.
    /// </summary>
    private void RecordBases(int curBase)
    {
        switch (curBase)
        {
            case 1:
                RecordExtraBases(" double", Param.ST_P2B, Param.ST_2B);
                break;
            case 2:
                RecordExtraBases(" triple", Param.ST_P3B, Param.ST_3B);
                break;
            case 3:
                pitcher.conHR++;
                // Replaces the 1 that setHitCount has set, so it has to run after that.
                displayEffectType = 0;
                RecordExtraBases(" homerun", Param.ST_PHR, Param.ST_HR);
                break;
            default:
                strBatterResult = strHitType + " single";
                break;
        }
    }

    private void RecordExtraBases(string kind, int pitcherSlot, int batterSlot)
    {
        strBatterResult = strHitType2 + kind;
        addPitcherRecord(pitcherSlot, true, 1);
        addBatterRecord(batterSlot, 1);
    }
}
