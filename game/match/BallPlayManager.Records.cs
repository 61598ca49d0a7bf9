/*
 * Passes each statistic on to the batter, pitcher, fielder or runner who keeps it, and turns those
 * of the player's own side into profile counts, mission steps and field bonuses. bMyTurn decides
 * whose side acts: batting counts for the player while it is true, pitching and fielding while it
 * is false. setAvailbleMission has to run before any mission can be reported, as it fills the
 * flags and the lookup that AddCompleteMission reads. Field bonuses are limited by marks of
 * different life spans: some are reset with the scene, the others stay.
 */
namespace baseballplay;

// Statistics, missions and the field bonus of the player's team.
public partial class BallPlayManager
{
    /// <summary>
    /// The limit holds for getFieldBonus and pefectGameCheck; the bonus for winning is granted
    /// without looking at it.
    /// </summary>
    private const int FieldBonusLimit = 2;

    /// <summary>Missions and bonuses count in ordinary matches against strangers.</summary>
    private static bool IsRewarded => Mode.gameMode == Mode.GameMode.NormalGame &&
        Mode.tutoMode != Mode.Tutorial.ControlGuide && !Mode.bFriendMatch;

    public void addBatterRecord(int slot, int amount)
    {
        // The profile belongs to the player, so it grows only in his turn, while the batter's own
        // record is kept for both sides.
        if (bMyTurn)
            CountForBatter(slot, amount);
        batter.addRecord(slot, amount);
    }

    public void addPitcherRecord(int slot, bool bCurrent, int amount)
    {
        // The profile gains one per call, whatever the amount. ST_TBF has no case in
        // CountForPitcher, so taking one back touches the pitcher's record alone.
        if (!bMyTurn)
            CountForPitcher(slot);
        pitcher.addRecord(slot, bCurrent, amount);
    }

    public void addFielderRecord(int slot, int position, int amount)
    {
        // Positions 0 to 8 index the fielders; a play without one, such as -1, is dropped here.
        if (position is < 0 or > 8)
            return;
        // A ST_PO uses up a fine-play mark of that position and a ST_A an assist mark, so one mark
        // is not credited twice.
        if (!bMyTurn && slot == Param.ST_PO)
            ClearFirst(position, bInfielderFinePlay, bOutFielderFinePlay);
        else if (!bMyTurn && slot == Param.ST_A)
            ClearFirst(position, bInfielderAssist, bOutFielderAssist);
        field.fielder[position].addRecord(slot, amount);
    }

    /// <summary>
    /// The index is not checked here, so it must be that of an existing runner.
    /// </summary>
    public void addRunnerRecord(int slot, int index, int amount) => field.run.runner[index].addRecord(slot, amount);

    /// <summary>Takes back a plate appearance that a simulated inning counts itself.</summary>
    public void simulationRecordException()
    {
        // The -1 for ST_PA sends no mission step, because CountForBatter wants a positive amount
        // there. The -1 for ST_AB does lower the profile's Bat in the player's turn.
        addBatterRecord(Param.ST_PA, -1);
        addBatterRecord(Param.ST_AB, -1);
    }

    /// <summary>Whoever is still at the plate when the half or the match ends has not batted.</summary>
    public void TakeBackAppearance()
    {
        simulationRecordException();
        addPitcherRecord(Param.ST_TBF, true, -1);
    }

    public void setAvailbleMission()
    {
        // The flags are cleared before the mode is tested, so an unrewarded match is left with no
        // mission available.
        Array.Clear(bMissionAvailble);
        if (!IsRewarded)
            return;
        missionInfo.Clear();
        foreach (var mission in myMissionInfo)
        {
            // Idx serves as array index, so rows without base data or outside 0 to MAX_MISSION - 1
            // are passed over. If two missions share an Idx, the later one replaces the earlier.
            if (mission.missionBaseData is not { Idx: >= 0 and < MAX_MISSION } row)
                continue;
            bMissionAvailble[row.Idx] = true;
            missionInfo[row.Idx] = mission;
        }
    }

    /// <summary>Reports a step of a mission, if the player has that mission.</summary>
    public void AddCompleteMission(MissionType type, int count)
    {
        // The flag is tested before the lookup, because missionInfo is filled only where a flag is
        // set. This relies on the values of MissionType matching the Idx of the mission rows.
        if (IsRewarded && bMissionAvailble[(int)type])
        {
            MainManager.Network.REQ_MissionUpdate(
                [new MissionItemDto { MissionItemId = missionInfo[(int)type].MissionItemID, Count = count }], null);
        }
    }

    /// <summary>A rare card of the player's team comes into the match.</summary>
    public void CountRareCard(CPlayer player)
    {
        // Other rarities give null and report nothing. The team is not checked here; the caller
        // passes only cards of the player's side.
        MissionType? type = player.rarity switch
        {
            Rarity.Rare => MissionType.RareCard,
            Rarity.Epic => MissionType.EpicCard,
            Rarity.Legendary => MissionType.LegendCard,
            _ => null,
        };
        if (type is { } mission)
            AddCompleteMission(mission, 1);
    }

    public void checkMissionPitchCount()
    {
        // The pitches go out as one step with their number as count, and only if the player's side
        // threw them. The counter restarts for either side, which also restarts the skills that
        // depend on pitchCount.
        if (!bMyTurn && pitchCount > 0)
            AddCompleteMission(MissionType.NumPitch, pitchCount);
        pitchCount = 0;
    }

    public void checkDefenseSkillMission()
    {
        if (!bMyTurn)
            AddSkillMission(MissionType.DefenseSkill);
    }

    public void checkRunningSkillMission()
    {
        if (bMyTurn)
            AddSkillMission(MissionType.RunningSkill);
    }

    public void checkInfieldHitMission()
    {
        if (bMyTurn)
            AddCompleteMission(MissionType.InfieldHit, 1);
    }

    public void checkFieldBonusWhenScore(int runs)
    {
        // All runs of a play travel in one report: three runs are one step with count 3.
        if (bMyTurn)
            AddCompleteMission(MissionType.Run, runs);
    }

    /// <summary>
    /// Pitches of both sides count; checkMissionPitchCount sorts out whose they were.
    /// </summary>
    public void checkFieldBonusTotalPitch() => pitchCount++;

    /// <summary>Earns a bonus: one a play, two a match, each kind once.</summary>
    public bool getFieldBonus(FieldBonus bonus, bool bSendToServer)
    {
        // A refusal leaves all marks as they were, so the same bonus can still be earned in a
        // later play.
        if (!IsRewarded || bFieldbonusGet || fieldBonusAcquiredNum >= FieldBonusLimit || bFieldBonusAcquired[(int)bonus])
            return false;

        // Mission progress is reported here regardless of bSendToServer, which governs only the
        // report of the bonus itself.
        setFieldBonusType(bonus);
        bFieldbonusGet = true;
        fieldBonusAcquiredNum++;
        bFieldBonusAcquired[(int)bonus] = true;
        // These wait in reserveFieldBonus until delayFieldBonus shows them. A single reserve is
        // enough, as bFieldbonusGet admits no second bonus before the scene is reset.
        if (bonus == FieldBonus.Just_StrikeOut || playState == PlayState.PLAY_FIELDING_VIEW)
        {
            reserveFieldBonus = bonus;
            bDelayFieldBonus = true;
        }
        else
        {
            Hud.Control.GetFieldBonus(bonus);
        }

        if (bSendToServer)
            MainManager.Network.REQ_MissionUpdate(null, [(int)bonus]);
        return true;
    }

    public void setFieldBonusType(FieldBonus bonus)
    {
        // The arms are tried from the top, and the last range takes whatever up to Hit_and_run was
        // not matched earlier. It depends on the order of the enum, so a new bonus must be placed
        // with care. A bonus without a category still counts for the FieldBonus mission.
        MissionType? category = bonus switch
        {
            FieldBonus.StolenBase_in_a_row or FieldBonus.DoubleSteal or FieldBonus.StrikeOut_NotOut or FieldBonus.Tag_up_Play or
                FieldBonus.FinePlay_by_runner => MissionType.RunningFieldBonus,
            (>= FieldBonus.Outfield_Assists and <= FieldBonus.Caught_stealing) or FieldBonus.Pickoff =>
                MissionType.DefenseFieldBouns,
            FieldBonus.Perfect_Game or FieldBonus.Strikeout_in_a_row or FieldBonus.Tough_Save => MissionType.PitchingFieldBonus,
            <= FieldBonus.Hit_and_run => MissionType.BattingFieldBouns,
            _ => null,
        };
        if (category is { } type)
            AddCompleteMission(type, 1);
        AddCompleteMission(MissionType.FieldBonus, 1);
    }

    /// <summary>Shows a bonus that had to wait for the play to end.</summary>
    public void delayFieldBonus()
    {
        // bDelayFieldBonus is not tested here, so call this only while it is set; otherwise an old
        // bonus is shown again.
        Hud.Control.GetFieldBonus(reserveFieldBonus);
        bDelayFieldBonus = false;
    }

    /// <summary>The bonus for winning, which comes on top of the others.</summary>
    public bool getFinalFieldBonus()
    {
        // A tie earns nothing. The count rises past the limit if need be, so pefectGameCheck
        // should be asked first: with one bonus earned, this call makes it 2 and the check fails.
        if (!IsRewarded || nGameScore[1] >= nGameScore[0])
            return false;
        fieldBonusAcquiredNum++;
        Hud.Control.GetFieldBonus(FieldBonus.Just_Victory);
        return true;
    }

    public void initFieldBonusParmWhenUpdateScene()
    {
        // Only what belongs to a single play is reset. fieldBonusAcquiredNum and
        // bFieldBonusAcquired are left alone, as they carry the limits of the whole match.
        onceStealNum = 0;
        bFieldbonusGet = false;
        // The temporary array holds references, so clearing through it empties the real mark
        // arrays.
        foreach (var marks in new[] { bInfielderFinePlay, bInfielderAssist, bOutFielderFinePlay, bOutFielderAssist })
            Array.Clear(marks);
        underbaseChecker = infieldsprint1b = insideparkHRChecker = false;
        buntPerfectDefenseStep = 0;
    }

    public void initFieldBonusParmWhenInitInning()
    {
        // The pitcher's skills read hitAllowed too: DesireToWin needs it true, and RisingFast
        // loses a bonus while it is false.
        hitAllowed = false;
        consecutiveHR = consecutiveSteal = consecutiveHit = consecutiveK = 0;
    }

    /// <summary>Judges the first throw after a bunt: 2 to first base, 1 elsewhere, 100 when it was no bunt to speak of.</summary>
    public void checkBuntPerfectDefense(int nTarget)
    {
        // Any value but 0 means judged, so later throws change nothing: a bunt thrown to second
        // gives 1 and stays 1 even if first base follows. A DRAG bunt gives 100.
        if (buntPerfectDefenseStep != 0)
            return;
        var isBunt = batter.bBunt && batter.buntType != SimulBuntType.DRAG;
        buntPerfectDefenseStep = isBunt ? (nTarget == FieldParm.FIRSTBASE_INDEX ? 2 : 1) : 100;
    }

    public void checkFieldBonusRunnerSkill()
    {
        if (bMyTurn)
            field.bRunningSkillActive = true;
    }

    public void checkFieldBonusPickoff() { } // a pick-off earns no bonus

    /// <summary>
    /// The opponent, index 1, must have no run, no hit and no four balls, and the player must lead,
    /// so 0 to 0 is not enough.
    /// </summary>
    public bool pefectGameCheck() => !Mode.bFriendMatch && nGameScore[0] > nGameScore[1] && nGameScore[1] == 0 &&
        nHitCount[1] == 0 && nFourballCount[1] == 0 && fieldBonusAcquiredNum < FieldBonusLimit;

    /// <summary>
    /// If both marks of a position are set, the infield one goes first and the outfield one with
    /// the next call.
    /// </summary>
    private static void ClearFirst(int position, bool[] infield, bool[] outfield) =>
        (infield[position] ? infield : outfield)[position] = false;

    private void AddSkillMission(MissionType type)
    {
        AddCompleteMission(type, 1);
        AddCompleteMission(MissionType.Skill, 1);
    }

    private void CountForBatter(int slot, int amount)
    {
        switch (slot)
        {
            // The AB mission advances with ST_PA, not with ST_AB; the guard keeps a taken-back
            // appearance from being reported.
            case Param.ST_PA when amount > 0:
                AddCompleteMission(MissionType.AB, 1);
                break;
            case Param.ST_AB:
                battleProfileDto.Bat += amount;
                break;
            case Param.ST_H:
                battleProfileDto.Hit++;
                AddBattingMission(MissionType.Hit, 1);
                break;
            case Param.ST_2B:
                battleProfileDto.Base2Hit++;
                AddBattingMission(MissionType.Double, 2);
                break;
            case Param.ST_3B:
                battleProfileDto.Base3Hit++;
                AddBattingMission(MissionType.Triple, 3);
                break;
            case Param.ST_HR:
                battleProfileDto.HomeRun++;
                consecutiveHR++;
                AddBattingMission(MissionType.HR, 4);
                // The limits may refuse this bonus; the profile and the missions above have
                // counted the home run anyway.
                getFieldBonus(FieldBonus.Just_Homerun, true);
                break;
            case Param.ST_RBI:
                battleProfileDto.RBI += amount;
                AddCompleteMission(MissionType.RBI, amount);
                break;
            case Param.ST_BB:
                battleProfileDto.BaseOnBall++;
                AddBattingMission(MissionType.BB, 1);
                break;
            case Param.ST_HBP:
                battleProfileDto.HitByPitch++;
                JJ_consectiveHitCount++;
                AddBattingMission(MissionType.BB, 1);
                break;
        }
    }

    /// <summary>
    /// Each of these events advances two missions, its own and TotalBase, so a triple adds 1 and 3.
    /// BB and HBP add one base as well.
    /// </summary>
    private void AddBattingMission(MissionType type, int bases)
    {
        AddCompleteMission(type, 1);
        AddCompleteMission(MissionType.TotalBase, bases);
    }

    private void CountForPitcher(int slot)
    {
        switch (slot)
        {
            case Param.ST_PSO:
                battleProfileDto.StrikeOutPitcher++;
                consecutiveK++;
                AddCompleteMission(MissionType.SO, 1);
                // getFieldBonus holds this bonus back in every view, so it appears only once
                // delayFieldBonus runs.
                getFieldBonus(FieldBonus.Just_StrikeOut, true);
                break;
            case Param.ST_PBB:
                battleProfileDto.BaseOnBallPitcher++;
                break;
            case Param.ST_PH:
                battleProfileDto.HitPitcher++;
                break;
            case Param.ST_PHR:
                battleProfileDto.HomeRunPitcher++;
                break;
        }
    }
}
