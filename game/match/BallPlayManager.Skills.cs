/*
 * Works out which skills act on the coming pitch and sums their bonuses in fields that the Add and
 * GetAdd methods hand out. battingviewSkillProcess runs the round: batter's skills, pitcher's
 * skills, the correction for mixed pitches, then the bot's bat. A skill whose condition holds goes
 * through batterSkillEffect or pitcherSkillEffect, which apply its values on every call but return
 * true only the first time, remembered in the two active lists. Bonuses that wait for the hit are
 * kept in fields of their own. Call skillConditionInit for a new batter, or his skills will not be
 * announced.
 */
namespace baseballplay;

// Skills of batter and pitcher, looked at before every pitch and when a ball is hit.
public partial class BallPlayManager
{
    /// <summary>Skills that wait for the hit. Of those that a batter has the last one counts.</summary>
    private static readonly SkillIndex[] afterHitSkills =
        [SkillIndex.BuntMaster, SkillIndex.GuessBreakingBall, SkillIndex.LineDrive, SkillIndex.Pressure];

    /// <summary>A new batter: every skill may show itself again.</summary>
    public void skillConditionInit()
    {
        // skillBuffInit alone drops the bonuses but keeps the lists, so skills would act again
        // without being announced again.
        skillBuffInit();
        activeBatterSkillList.Clear();
        activePitcherSkillList.Clear();
    }

    public void skillBuffInit()
    {
        afterHitBattterSkill = wideRangeBattterSkill = dynamicChangePitcherSkill = gujongAddSkill = SkillIndex.None;
        ClearBatterBonus();
        Array.Clear(addPitchValue);
        Array.Clear(afterPitchValue);
    }

    /// <summary>Lets both sides' skills show themselves before a pitch.</summary>
    public IEnumerator<Wait> battingviewSkillProcess()
    {
        var batterShown = false;
        var pitcherShown = false;
        if (Mode.tutoMode != Mode.Tutorial.None)
        {
            // checkBatterSkill normally sets the bat power; as tutorials skip it, that is done
            // here.
            Hud.Control.zone.InitBatPower(false);
        }
        else
        {
            // Both calls stand on their own, since joining them with || would skip the pitcher's
            // bonuses whenever the batter shows a skill.
            batterShown = checkBatterSkill();
            pitcherShown = checkPitcherSkill();
        }

        // This needs the values that checkPitcherSkill has just set aside, and the bot's bat comes
        // after it, once the bonuses are complete.
        checkDynamicChangeSkill();
        batter.botBatterSkill_BatSetting();
        // With the wait at the end, a pitcher's skill holds the game for 1 + 2.5 seconds and a
        // batter's alone for 1 + 1. Without either it goes on after a single step.
        if (pitcherShown || batterShown)
            yield return Wait.Seconds(1);
        if (batterShown || bApplySkillEffectOn)
            Hud.Control.ApplySkillEffect(bApplySkillEffectOn);
        bApplySkillEffectOn = false;
        yield return pitcherShown ? Wait.Seconds(2.5f) : batterShown ? Wait.Seconds(1) : Wait.Step;
    }

    /// <summary>Adds up the batter's skills for this pitch; true when one shows itself for the first time.</summary>
    public bool checkBatterSkill()
    {
        bInitBatChecker = false;
        // batterSkillEffect adds to these fields, so without a fresh start the bonuses would grow
        // with each pitch.
        ClearBatterBonus();
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            return false;

        var player = batter.pBatter;
        afterHitBattterSkill = wideRangeBattterSkill = SkillIndex.None;
        // Exists stops at the first skill that is newly shown, so at most one of them is announced
        // per pitch. Once it is in the active list it returns false, and the search goes on to the
        // next.
        var shown = Array.Exists(afterHitSkills, skill => batterSkillEffect(player, skill, afterHitType: AfterHit));
        // The |= evaluates its right side even if shown is already true, which || would not; each
        // skill must be called to add its bonus.
        if (pitchCount == 1)
            shown |= BatterShows(SkillIndex.ZeroZeroFocus);
        shown |= BatterShows(pitcher.pitchHand == CPlayer._LEFTHAND ? SkillIndex.LeftPitcher : SkillIndex.RightPitcher);
        if (nInningCount == 9)
            shown |= BatterShows(SkillIndex.WalkOff);
        // A level score counts too, not only being behind.
        if (nGameScore[defenseIndex] >= nGameScore[offenseIndex])
            shown |= BatterShows(SkillIndex.UnderDog);
        // The bonus applies pitchCount - 1 times: none at 1, three times at 4. At 0 the argument
        // would be -1, which batterSkillEffect takes as once, hence the guard.
        if (pitchCount > 0)
            shown |= batterSkillEffect(player, SkillIndex.Concentration, pitchCount - 1);
        shown |= batterSkillEffect(player, SkillIndex.Bombing, afterHitType: WideRange);
        Hud.Control.zone.InitBatPower(!bInitBatChecker || Hud.Control.bSkillEffectOn);
        return shown;
    }

    /// <summary>Adds up what the pitcher's skills give this pitch; true when one shows itself for the first time.</summary>
    public bool checkPitcherSkill()
    {
        // Control adds up over the skills and has to start at 0. Pitch values are replaced by each
        // skill that applies, so the order of the checks below decides which remain.
        addControl = specialPitcherSkillValue = 0;
        Array.Clear(addPitchValue);
        Array.Clear(afterPitchValue);
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            return false;

        var shown = checkGujongSkill();
        dynamicChangePitcherSkill = SkillIndex.None;
        // With bDynamicChange the values go to afterPitchValue and do not act yet;
        // checkDynamicChangeSkill decides which slots get them.
        shown |= pitcherSkillEffect(pitcher.pPitcher, SkillIndex.BallMixing, bDynamicChange: true);
        // One of the two is tried on every pitch: equal hands call for HeadToHead, different ones
        // for Anomalous.
        shown |= PitcherShows(batter.batterHand == pitcher.pitchHand ? SkillIndex.HeadToHead : SkillIndex.Anomalous);
        if (nInningCount == 9)
            shown |= PitcherShows(SkillIndex.Closer);
        shown |= PitcherShows(SkillIndex.GrounderPitcher);
        if (hitAllowed)
            shown |= PitcherShows(SkillIndex.DesireToWin);
        if (pitchCount == 1)
            shown |= PitcherShows(SkillIndex.StrikeCount);
        if (IsRunnerOnBase(0, 1, 2))
            shown |= PitcherShows(SkillIndex.SetPositionPitch);
        if (leadOff == 0)
            shown |= PitcherShows(SkillIndex.GetaHeadStart);
        bPitcherSkillUIChange = shown;
        return shown;
    }

    /// <summary>Skills that come with a kind of pitch.</summary>
    public bool checkGujongSkill()
    {
        gujongAddSkill = SkillIndex.None;
        // The loop walks the enum by value, so the pitch skills must stay next to each other
        // between these two.
        for (var skill = SkillIndex.RisingFast; skill <= SkillIndex.KnucleBall; skill++)
        {
            var shown = pitcherSkillEffect(pitcher.pPitcher, skill, gujongSkillSetting: true);
            // RisingFast gives nothing to slot 0 until a hit has been allowed.
            if (gujongAddSkill == SkillIndex.RisingFast && !hitAllowed)
                addPitchValue[0] = 0;
            // A newly shown skill ends the search, so its values are not replaced by those of a
            // later pitch skill.
            if (shown)
                return true;
        }

        return false;
    }

    /// <summary>Shows again, on a view that was rebuilt, which skills act on this batter.</summary>
    public void reservedSkillSetting()
    {
        // Only the icons are drawn again; no bonus is added and the lists stay as they are.
        foreach (var skill in activeBatterSkillList)
            Hud.Control.ActiveSkillIcon(bMyTurn, batter.pBatter, skill, false);
        foreach (var skill in activePitcherSkillList)
            Hud.Control.ActiveSkillIcon(!bMyTurn, pitcher.pPitcher, skill, false);
    }

    /// <summary>The kind of pitch is chosen: a batter who guessed a breaking ball is ready for it.</summary>
    public void checkGuessBreakingballSkill(PitchingArsenal type)
    {
        // This is noted before the early return because checkDynamicChangeSkill needs it for the
        // next pitch, whatever skill the batter has.
        bLastFastBallType = type is PitchingArsenal.FASTBALL or PitchingArsenal.RISING;
        if (bLastFastBallType || afterHitBattterSkill != SkillIndex.GuessBreakingBall)
            return;
        // The waiting contact and eye bonuses become active, but the power bonus does not. The
        // batter's settings were made without them, so they are computed again with the same last
        // bonuses before the ratings are taken.
        addContact += afterHitContact;
        addEye += afterHitEye;
        batter.setBatterFinalSetting(batter.lastContactBonus, batter.lastPowerBonus);
        batter.TakeRatings();
    }

    /// <summary>A pitcher who mixes his pitches gains on the ones that he did not throw last.</summary>
    public void checkDynamicChangeSkill()
    {
        // The first pitch has none before it to differ from.
        if (dynamicChangePitcherSkill != SkillIndex.BallMixing || pitchCount <= 1)
            return;
        // After a fast ball slots 1 and up get their bonus and slot 0 gets 0; after any other
        // pitch only slot 0 gains. This overwrites what other skills had put there.
        for (var slot = 0; slot < addPitchValue.Length; slot++)
            addPitchValue[slot] = bLastFastBallType == (slot > 0) ? afterPitchValue[slot] : 0;
        bPitcherSkillUIChange = true;
    }

    public int AddPitchValue(PitchingArsenal type) => addPitchValue[(int)PitchingMechanism.getBallType((int)type)];

    public int AddPitchControl() => addControl;

    public int AddSkillPower() => addPower;

    public int AddSkillContact() => addContact;

    public int AddSkillEye() => addEye;

    /// <summary>
    /// Ratings carry ten units per point of a card: an effect of 5 is stored as 50 and given here
    /// as 5.
    /// </summary>
    public int GetAddPower_bySkill() => addPower / 10;

    public int GetAddContact_bySkill() => addContact / 10;

    public int GetAddVision_bySkill() => addEye / 10;

    public int GetAddGujongPower_bySkill(int slot) => addPitchValue[slot] / 10;

    /// <summary>True for the first time that a skill shows itself to this batter.</summary>
    public bool checkBatterSkillOn(SkillIndex index) => AddOnce(activeBatterSkillList, index);

    public bool checkPitcherSkillOn(SkillIndex index) => AddOnce(activePitcherSkillList, index);

    // Situations whose skills no card carries yet.
    public bool checkLeadOff() => leadOff == 0 && BatterShows(SkillIndex.LeadOff);

    /// <summary>
    /// The situation must be tested first, as BatterShows already adds the bonus and marks the
    /// skill as shown.
    /// </summary>
    public bool checkClutch() => IsRunnerOnBase(1, 2) && BatterShows(SkillIndex.ClutchHitter);

    public bool checkChance() => !IsRunnerOnBase(0, 1, 2) && BatterShows(SkillIndex.ChanceMaker);

    public bool checkKeepCalm() => (nBallCount, nStrikeCount) == (0, 2) && BatterShows(SkillIndex.KeepCalm);

    public bool checkKeepChance() => nOutCount == 2 && BatterShows(SkillIndex.KeepChance);

    public bool checkAggressiveBatting() =>
        nBallCount == 3 && nStrikeCount <= 1 && BatterShows(SkillIndex.AggressiveBatting);

    public bool checkHitAndRun()
    {
        // False also covers a skill that acts but was announced before, so the effect below is
        // applied once per batter.
        if (!BatterShows(SkillIndex.HitAndRun))
            return false;
        Hud.Control.ApplySkillEffect(false);
        return true;
    }

    public bool checkPutawayPitch() => nStrikeCount == 2 && PitcherShows(SkillIndex.PutawayPitch);

    public bool checkPitchAround() => nStrikeCount == 2 && PitcherShows(SkillIndex.PitchAround);

    public bool checkManageRisk() => IsRunnerOnBase(1, 2) && PitcherShows(SkillIndex.ManageRisk);

    public bool checkPowerPitching() => batter.curLineupCount is >= 2 and <= 4 && PitcherShows(SkillIndex.PowerPitching);

    public bool checkBlessingDisquise() => hitAllowed && PitcherShows(SkillIndex.Blessing_in_disguise);

    private static bool AddOnce(List<SkillIndex> skills, SkillIndex index)
    {
        // Calls for a skill already in the list change nothing, so it is announced once until
        // skillConditionInit empties the list.
        if (skills.Contains(index))
            return false;
        skills.Add(index);
        return true;
    }

    private bool BatterShows(SkillIndex index) => batterSkillEffect(batter.pBatter, index);

    private bool PitcherShows(SkillIndex index) => pitcherSkillEffect(pitcher.pPitcher, index);

    private bool IsRunnerOnBase(params ReadOnlySpan<int> bases)
    {
        // One occupied base of those asked for is enough; indexes start at 0.
        foreach (var index in bases)
        {
            if (field.run.bOnBase[index])
                return true;
        }

        return false;
    }

    private void ClearBatterBonus()
    {
        addPower = addContact = addEye = 0;
        afterHitPower = afterHitContact = afterHitEye = afterHitSpecialValue = 0;
        wideHitPower = wideHitContact = wideHitEye = wideHitSpecialValue = 0;
    }
}
