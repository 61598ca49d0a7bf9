namespace baseballplay;

// Skills of batter and pitcher, looked at before every pitch and when a ball is hit.
public partial class BallPlayManager
{
    /// <summary>Skills that wait for the hit. Of those that a batter has the last one counts.</summary>
    private static readonly SkillIndex[] afterHitSkills =
        [SkillIndex.BuntMaster, SkillIndex.GuessBreakingBall, SkillIndex.LineDrive, SkillIndex.Pressure];

    private enum BatterSkillUse { ThisPitch, AfterHit, WideRange }

    private enum PitcherSkillUse { ThisPitch, Mixing, PitchType }

    /// <summary>A new batter: every skill may show itself again.</summary>
    public void skillConditionInit()
    {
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
            Hud.Control.zone.InitBatPower(false);
        }
        else
        {
            batterShown = checkBatterSkill();
            pitcherShown = checkPitcherSkill();
        }

        checkDynamicChangeSkill();
        batter.botBatterSkill_BatSetting();
        if (pitcherShown || batterShown)
        {
            yield return Wait.Seconds(1);
            if (batterShown)
                Hud.Control.ApplySkillEffect(false);
            yield return Wait.Seconds(pitcherShown ? 2.5f : 1);
            yield break;
        }

        if (bApplySkillEffectOn)
        {
            Hud.Control.ApplySkillEffect(true);
            bApplySkillEffectOn = false;
        }

        yield return Wait.Step;
    }

    /// <summary>Adds up the batter's skills for this pitch; true when one shows itself for the first time.</summary>
    public bool checkBatterSkill()
    {
        bInitBatChecker = false;
        ClearBatterBonus();
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            return false;

        afterHitBattterSkill = wideRangeBattterSkill = SkillIndex.None;
        var shown = Array.Exists(afterHitSkills, skill => UseBatterSkill(skill, BatterSkillUse.AfterHit));
        if (pitchCount == 1)
            shown |= UseBatterSkill(SkillIndex.ZeroZeroFocus);
        shown |= UseBatterSkill(pitcher.pitchHand == CPlayer._LEFTHAND ? SkillIndex.LeftPitcher : SkillIndex.RightPitcher);
        if (nInningCount == 9)
            shown |= UseBatterSkill(SkillIndex.WalkOff);
        if (nGameScore[defenseIndex] >= nGameScore[offenseIndex])
            shown |= UseBatterSkill(SkillIndex.UnderDog);
        if (pitchCount > 0)
            shown |= UseBatterSkill(SkillIndex.Concentration, BatterSkillUse.ThisPitch, pitchCount - 1);
        shown |= UseBatterSkill(SkillIndex.Bombing, BatterSkillUse.WideRange);
        Hud.Control.zone.InitBatPower(!bInitBatChecker);
        return shown;
    }

    /// <summary>Adds up what the pitcher's skills give this pitch; true when one shows itself for the first time.</summary>
    public bool checkPitcherSkill()
    {
        addControl = specialPitcherSkillValue = 0;
        Array.Clear(addPitchValue);
        Array.Clear(afterPitchValue);
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            return false;

        var shown = checkGujongSkill();
        dynamicChangePitcherSkill = SkillIndex.None;
        shown |= UsePitcherSkill(SkillIndex.BallMixing, PitcherSkillUse.Mixing);
        shown |= UsePitcherSkill(batter.batterHand == pitcher.pitchHand ? SkillIndex.HeadToHead : SkillIndex.Anomalous);
        if (nInningCount == 9)
            shown |= UsePitcherSkill(SkillIndex.Closer);
        shown |= UsePitcherSkill(SkillIndex.GrounderPitcher);
        if (hitAllowed)
            shown |= UsePitcherSkill(SkillIndex.DesireToWin);
        if (pitchCount == 1)
            shown |= UsePitcherSkill(SkillIndex.StrikeCount);
        if (IsRunnerOnBase(0, 1, 2))
            shown |= UsePitcherSkill(SkillIndex.SetPositionPitch);
        if (leadOff == 0)
            shown |= UsePitcherSkill(SkillIndex.GetaHeadStart);
        bPitcherSkillUIChange = shown;
        return shown;
    }

    /// <summary>Skills that come with a kind of pitch.</summary>
    public bool checkGujongSkill()
    {
        gujongAddSkill = SkillIndex.None;
        for (var skill = SkillIndex.RisingFast; skill <= SkillIndex.KnucleBall; skill++)
        {
            var shown = UsePitcherSkill(skill, PitcherSkillUse.PitchType);
            if (gujongAddSkill == SkillIndex.RisingFast && !hitAllowed)
                addPitchValue[0] = 0;
            if (shown)
                return true;
        }

        return false;
    }

    /// <summary>Shows again, on a view that was rebuilt, which skills act on this batter.</summary>
    public void reservedSkillSetting()
    {
        foreach (var skill in activeBatterSkillList)
            Hud.Control.ActiveSkillIcon(bMyTurn, batter.pBatter, skill, false);
        foreach (var skill in activePitcherSkillList)
            Hud.Control.ActiveSkillIcon(!bMyTurn, pitcher.pPitcher, skill, false);
    }

    /// <summary>The kind of pitch is chosen: a batter who guessed a breaking ball is ready for it.</summary>
    public void checkGuessBreakingballSkill(PitchingArsenal type)
    {
        bLastFastBallType = type is PitchingArsenal.FASTBALL or PitchingArsenal.RISING;
        if (bLastFastBallType || afterHitBattterSkill != SkillIndex.GuessBreakingBall)
            return;
        addContact += afterHitContact;
        addEye += afterHitEye;
        batter.setBatterFinalSetting(batter.lastContactBonus, batter.lastPowerBonus);
    }

    /// <summary>A pitcher who mixes his pitches gains on the ones that he did not throw last.</summary>
    public void checkDynamicChangeSkill()
    {
        if (dynamicChangePitcherSkill != SkillIndex.BallMixing || pitchCount <= 1)
            return;
        for (var slot = 0; slot < addPitchValue.Length; slot++)
            addPitchValue[slot] = bLastFastBallType == slot > 0 ? afterPitchValue[slot] : 0;
        bPitcherSkillUIChange = true;
    }

    /// <summary>A ball was hit: the skills that waited for it change it.</summary>
    public void setAfterHitBatterSkill()
    {
        if (TakeAfterHitSkill())
        {
            if (afterHitBattterSkill == SkillIndex.Pressure)
                PressFielders();
            else
                field.ballPower *= (afterHitSpecialValue + 10000) / 10000f;
        }
        else if (wideRangeBattterSkill == SkillIndex.Bombing)
        {
            ShowHittingFx();
            field.ballPower *= (wideHitSpecialValue + 10000) / 10000f;
        }
    }

    /// <summary>The same for a ball that the other player's game computed: only the effects are left to show.</summary>
    public void setAfterHitBatterSkill_PVP()
    {
        if (!TakeAfterHitSkill() && wideRangeBattterSkill == SkillIndex.Bombing)
            ShowHittingFx();
    }

    public bool checkHitGood()
    {
        var ball = field.ball;
        return MathF.Abs(ball.angle) < 45 &&
            ((field.ballPower > 30 && ball.angleZ is > 15 and < 55) || (field.ballPower > 34 && ball.angleZ is > -10 and <= 15));
    }

    public int AddPitchValue(PitchingArsenal type) => addPitchValue[(int)PitchingMechanism.getBallType((int)type)];

    public int AddPitchControl() => addControl;

    public int AddSkillPower() => addPower;

    public int AddSkillContact() => addContact;

    public int AddSkillEye() => addEye;

    public int GetAddPower_bySkill() => addPower / 10;

    public int GetAddContact_bySkill() => addContact / 10;

    public int GetAddVision_bySkill() => addEye / 10;

    public int GetAddGujongPower_bySkill(int slot) => addPitchValue[slot] / 10;

    /// <summary>True for the first time that a skill shows itself to this batter.</summary>
    public bool checkBatterSkillOn(SkillIndex index) => AddOnce(activeBatterSkillList, index);

    public bool checkPitcherSkillOn(SkillIndex index) => AddOnce(activePitcherSkillList, index);

    /// <summary>The banner of a pitcher's skill, for which he steps forward.</summary>
    public IEnumerator<Wait> pitcherSkillEffectProcess(CPlayer player, SkillIndex index)
    {
        pitcher.setPitchPosition_only();
        yield return Wait.Seconds(1.5f);
        ShowSkill(!bMyTurn, player, index);
        pitcher.SetPitcherSkillEffect(index);
    }

    // Situations whose skills no card carries yet.
    public bool checkLeadOff() => leadOff == 0 && UseBatterSkill(SkillIndex.LeadOff);

    public bool checkClutch() => IsRunnerOnBase(1, 2) && UseBatterSkill(SkillIndex.ClutchHitter);

    public bool checkChance() => !IsRunnerOnBase(0, 1, 2) && UseBatterSkill(SkillIndex.ChanceMaker);

    public bool checkKeepCalm() => (nBallCount, nStrikeCount) == (0, 2) && UseBatterSkill(SkillIndex.KeepCalm);

    public bool checkKeepChance() => nOutCount == 2 && UseBatterSkill(SkillIndex.KeepChance);

    public bool checkAggressiveBatting() =>
        nBallCount == 3 && nStrikeCount <= 1 && UseBatterSkill(SkillIndex.AggressiveBatting);

    public bool checkHitAndRun()
    {
        if (!UseBatterSkill(SkillIndex.HitAndRun))
            return false;
        Hud.Control.ApplySkillEffect(false);
        return true;
    }

    public bool checkPutawayPitch() => nStrikeCount == 2 && UsePitcherSkill(SkillIndex.PutawayPitch);

    public bool checkPitchAround() => nStrikeCount == 2 && UsePitcherSkill(SkillIndex.PitchAround);

    public bool checkManageRisk() => IsRunnerOnBase(1, 2) && UsePitcherSkill(SkillIndex.ManageRisk);

    public bool checkPowerPitching() => batter.curLineupCount is >= 2 and <= 4 && UsePitcherSkill(SkillIndex.PowerPitching);

    public bool checkBlessingDisquise() => hitAllowed && UsePitcherSkill(SkillIndex.Blessing_in_disguise);

    private static bool AddOnce(List<SkillIndex> skills, SkillIndex index)
    {
        if (skills.Contains(index))
            return false;
        skills.Add(index);
        return true;
    }

    /// <summary>What an effect adds to a rating: up to 99 points of a card, from 100 on a share.</summary>
    private static int Bonus(int effect, int rating) => effect switch
    {
        < 1 => 0,
        < 100 => effect * 10,
        _ => effect * rating / 10000,
    };

    private static void ShowSkill(bool isMine, CPlayer player, SkillIndex index)
    {
        Hud.Control.ShowSkillText(
            isMine, InGameValue.changeSkillIndex(index), player.curCard?.cardDataIndex ?? 0,
            player.GetSkillCasterPlayerIndex(index));
        Hud.Control.ActiveSkillIcon(isMine, player, index, false);
    }

    private bool IsRunnerOnBase(params ReadOnlySpan<int> bases)
    {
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

    /// <summary>Takes a skill of the batter into account; true when it shows itself for the first time.</summary>
    private bool UseBatterSkill(SkillIndex index, BatterSkillUse use = BatterSkillUse.ThisPitch, int times = 1)
    {
        var player = batter.pBatter;
        if (!player.skillAvailable(index))
            return false;

        var effects = player.getSkillValue(index).skillEffects;
        var contact = Bonus(effects[0], player.getContact());
        var power = Bonus(effects[1], player.getPower());
        var eye = Bonus(effects[2], player.getEye());
        switch (use)
        {
            case BatterSkillUse.AfterHit:
                afterHitBattterSkill = index;
                afterHitContact += contact;
                afterHitPower += power;
                afterHitEye += eye;
                afterHitSpecialValue = Math.Max(effects[3], 0);
                break;
            case BatterSkillUse.WideRange:
                wideRangeBattterSkill = index;
                wideHitContact += contact;
                wideHitPower += power;
                wideHitEye += eye;
                wideHitSpecialValue = Math.Max(effects[3], 0);
                break;
            default:
                addContact += contact * times;
                addPower += power * times;
                addEye += eye * times;
                break;
        }

        if (!checkBatterSkillOn(index))
            return false;
        bInitBatChecker = true;
        ShowSkill(bMyTurn, player, index);
        batter.SetBatterSkillEffect(index);
        return true;
    }

    /// <summary>Takes a skill of the pitcher into account; true when it shows itself for the first time.</summary>
    private bool UsePitcherSkill(SkillIndex index, PitcherSkillUse use = PitcherSkillUse.ThisPitch)
    {
        var player = pitcher.pPitcher;
        if (!player.skillAvailable(index))
            return false;

        var effects = player.getSkillValue(index).skillEffects;
        addControl += Bonus(effects[0], player.controlValue);
        var values = new int[5];
        for (var slot = 0; slot < values.Length; slot++)
        {
            values[slot] = Bonus(effects[slot + 1], player.ballValue[slot]);
            if (slot > 0)
                values[slot] += Bonus(effects[6], player.ballValue[slot]);
        }

        if (use == PitcherSkillUse.Mixing)
        {
            dynamicChangePitcherSkill = index;
            afterPitchValue = values;
        }
        else
        {
            addPitchValue = values;
            specialPitcherSkillValue = effects[7];
        }

        if (use == PitcherSkillUse.PitchType)
            gujongAddSkill = index;
        if (!checkPitcherSkillOn(index))
            return false;
        Run(pitcherSkillEffectProcess(player, index));
        return true;
    }

    /// <summary>Whether the skill that waited for this ball acts on it; a ball that isn't well hit forfeits it.</summary>
    private bool TakeAfterHitSkill()
    {
        if (afterHitBattterSkill is not (SkillIndex.Pressure or SkillIndex.LineDrive))
            return false;
        if (checkHitGood())
        {
            ShowHittingFx();
            return true;
        }

        afterHitBattterSkill = SkillIndex.None;
        return false;
    }

    private void PressFielders()
    {
        var errs = MyMath.Percent() < afterHitSpecialValue / 100;
        foreach (var fielder in field.fielder)
        {
            if (!fielder.bCatchErrorFlag && !fielder.pFielder.skillAvailable(SkillIndex.PerfectFielding))
                fielder.bCatchErrorFlag = errs;
        }
    }

    private void ShowHittingFx()
    {
        if (wideRangeBattterSkill == SkillIndex.Bombing)
        {
            field.ball.setHittingLegendFx();
            pitch.battingSystem.setHittingLegendFx();
        }
        else
        {
            field.ball.setHittingNormalFx();
            pitch.battingSystem.setHittingNormalFx();
        }
    }
}
