using System.Numerics;

namespace baseballplay;

// What skills add to a pitch or a hit, and how they show themselves.
public partial class BallPlayManager
{
    private const int AfterHit = 1, WideRange = 2; // when a batter's skill acts; others act in this pitch

    /// <summary>
    /// Takes a skill of the batter into account, for this pitch so many times, where below 0 is once. True when it shows itself
    /// for the first time.
    /// </summary>
    public bool batterSkillEffect(CPlayer player, SkillIndex skillIndex, int accumulation = -1, int afterHitType = 0)
    {
        if (!player.skillAvailable(skillIndex))
            return false;

        var effects = player.getSkillValue(skillIndex).skillEffects;
        var contact = Bonus(effects[0], player.getContact());
        var power = Bonus(effects[1], player.getPower());
        var eye = Bonus(effects[2], player.getEye());
        switch (afterHitType)
        {
            case AfterHit:
                afterHitBattterSkill = skillIndex;
                afterHitContact += contact;
                afterHitPower += power;
                afterHitEye += eye;
                afterHitSpecialValue = Math.Max(effects[3], 0);
                break;
            case WideRange:
                wideRangeBattterSkill = skillIndex;
                wideHitContact += contact;
                wideHitPower += power;
                wideHitEye += eye;
                wideHitSpecialValue = Math.Max(effects[3], 0);
                break;
            default:
                var times = accumulation < 0 ? 1 : accumulation;
                addContact += contact * times;
                addPower += power * times;
                addEye += eye * times;
                break;
        }

        if (!checkBatterSkillOn(skillIndex))
            return false;
        bInitBatChecker = true;
        ShowSkill(bMyTurn, player, skillIndex);
        batter.SetBatterSkillEffect(skillIndex);
        return true;
    }

    /// <summary>Takes a skill of the pitcher into account; true when it shows itself for the first time.</summary>
    public bool pitcherSkillEffect(
        CPlayer player, SkillIndex skillIndex, int accumulation = -1, bool bDynamicChange = false,
        bool gujongSkillSetting = false)
    {
        if (!player.skillAvailable(skillIndex))
            return false;

        var effects = player.getSkillValue(skillIndex).skillEffects;
        addControl += Bonus(effects[0], player.controlValue);
        var values = new int[5];
        for (var slot = 0; slot < values.Length; slot++)
        {
            values[slot] = Bonus(effects[slot + 1], player.ballValue[slot]);
            if (slot > 0)
                values[slot] += Bonus(effects[6], player.ballValue[slot]);
        }

        if (bDynamicChange)
        {
            dynamicChangePitcherSkill = skillIndex;
            afterPitchValue = values;
        }
        else
        {
            addPitchValue = values;
            specialPitcherSkillValue = effects[7];
        }

        if (gujongSkillSetting)
            gujongAddSkill = skillIndex;
        if (!checkPitcherSkillOn(skillIndex))
            return false;
        Run(pitcherSkillEffectProcess(player, skillIndex));
        return true;
    }

    /// <summary>The banner of a pitcher's skill, for which he steps forward.</summary>
    public IEnumerator<Wait> pitcherSkillEffectProcess(CPlayer player, SkillIndex index)
    {
        pitcher.setPitchPosition_only();
        yield return Wait.Seconds(1.5f);
        ShowSkill(!bMyTurn, player, index);
        pitcher.SetPitcherSkillEffect(index);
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

    // Light around the figures, which no skill calls for yet.
    public void showBatterSkillEffect() => batter.AuraEffectOn(default, AuraSize(140));

    public void showPitcherSkillEffect() => pitcher.AuraEffectOn(default, AuraSize(100));

    // The skills of a pitch show themselves: there is nothing to add when somebody comes up.
    public void checkBattingviewSkill() { }

    public void showPitcherSkillUI() { }

    private static Vector3 AuraSize(float size) => new(size, size, 1);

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
