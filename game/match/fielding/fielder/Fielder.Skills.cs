/*
 * Decides which skills count for a fielder and applies them. initSkillActivate fills skillBuffer
 * with results, and Shows looks a skill up there by the number range of its position, taking
 * anything above 0 as yes. Skills he always has are handled apart: setAbilityUpBySkill adds them
 * to the ratings within setAbility, with no lookup in the buffer. The check methods are asked
 * during the play and may change the throw or set off an effect. bAssistSkillOn links two of them:
 * getThrowSpeedUpBySkill raises it and checkAssistSkill uses it up.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// Skills: drawn before each batter, shown when they decide something.
public partial class Fielder
{
    public void initSkillActivate()
    {
        // Clears first, so that when a peer supplies the results the buffer starts at zeros
        // instead of the last batter's values.
        skillBufferInit();
        if (!IsToldByPeer)
            skillBuffer = pFielder.getFielderSkillResult(posIndex);
    }

    public void skillBufferInit()
    {
        fumbleGroundAngleX = MyMath.GetRand(0, 360);
        fumbleGroundAngleZ = MyMath.GetRand(250, 300);
        fumbleFlyAngleZ = MyMath.GetRand(0, 100);
        vsFielderRange = MyMath.GetRand(0, 100);
        skillRange = MyMath.GetRand(0, 100);
        diving_throwing_sametime = bCompatibilityActive = false;
        bFieldSkillSuccess = true;
        Array.Clear(skillBuffer);
        NormalSkillFx.SetActive(false);
        LegendSkillFx.SetActive(false);
    }

    /// <summary>
    /// The buffer is counted from the start of each position's range, so the skill numbered
    /// FIELDER_SKILL_INDEX + 3 is read at place 3. Pitcher and catcher get 0 here and have their
    /// own lookups below.
    /// </summary>
    public int skillResult(SkillIndex skill) => posIndex >= _FIRSTBASEMAN ? Rolled((int)skill - FIELDER_SKILL_INDEX) : 0;

    public int pitcherSkillResult(SkillIndex skill) => posIndex == _PITCHER ? Rolled((int)skill - PITCHER_SKILL_INDEX) : 0;

    public int catcherSkillResult(SkillIndex skill) => IsCatcher ? Rolled((int)skill - CATCHER_SKILL_INDEX) : 0;

    /// <summary>Skills that he always has, and what they add to his ratings.</summary>
    public void setAbilityUpBySkill()
    {
        bHustlePlayException = bAssistSkillOn = false;
        passiveSkillIndex = SkillIndex.None;
        THROW_ADD_SPEED = 1;
        // Bonuses are gathered apart and added at the end, so the percentage further down is taken
        // from the plain fielding rating.
        var (throwing, fielding) = (0, 0);
        if (IsOutfielder && HasPassive(SkillIndex.NaturalBornOF))
            throwing = pFielder.addSkillFieldingValue(SkillIndex.NaturalBornOF, 5);
        else if (posIndex is >= _FIRSTBASEMAN and <= _SHORTSTOP && HasPassive(SkillIndex.NaturalBornIF))
            fielding = pFielder.addSkillFieldingValue(SkillIndex.NaturalBornIF, 4);
        else if (IsCatcher && HasPassive(SkillIndex.CatcherDefender))
            throwing = pFielder.addSkillFieldingValue(SkillIndex.CatcherDefender, 5);
        if (IsInfielder && HasPassive(SkillIndex.NaturlaBornC))
            fielding += pFielder.addSkillFieldingValue(SkillIndex.NaturlaBornC, 4);
        // The answer is dropped; the call matters because it records the skill in
        // passiveSkillIndex. Each later match overwrites that field, so the last one stays.
        _ = HasPassive(SkillIndex.PerfectFielding);
        if (Runners.getHowManyRunners2() == 0 && HasPassive(SkillIndex.StableFielding))
            fielding += pFielder.addSkillFieldingValue(SkillIndex.StableFielding, 4);
        // Without a batter the comparison is false and there is no bonus.
        if (field.batter.pBatter?.getPower() > pFielder.getPower() && HasPassive(SkillIndex.ThoroughPreparation))
            fielding += pFielder.addSkillFieldingValue(SkillIndex.ThoroughPreparation, 4);
        // Assist comes second, so its rate replaces that of PowerThrow for someone with both.
        // Either one also bars HustlePlay in checkQuickThrow.
        foreach (var skill in (ReadOnlySpan<SkillIndex>)[SkillIndex.PowerThrow, SkillIndex.Assist])
        {
            if (!pFielder.skillAvailable(skill))
                continue;
            THROW_ADD_SPEED = pFielder.getSkillUpRate(skill, 5);
            bHustlePlayException = true;
        }

        // The value counts in ten-thousandths: 500 on a rating of 600 adds 30.
        if (Manager.gujongAddSkill == SkillIndex._12_6Curve)
            fielding += fieldingAbil * Manager.specialPitcherSkillValue / 10000;
        fieldingAbil += fielding;
        throwingAblil += throwing;
    }

    public void setSkillEffect(SkillIndex skill)
    {
        // Set before the lookup, so the field counts a skill as active even when there is no data
        // to show for it.
        field.bFieldingSkillActive = true;
        if (MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex(skill)) is null)
            return;
        Hud.Control.ShowSkillText(!Manager.bMyTurn, InGameValue.changeSkillIndex(skill), pFielder.curCard?.cardDataIndex ?? 0,
            pFielder.GetSkillCasterPlayerIndex(skill));
        SkillEffectDirection.Show(NormalSkillFx, LegendSkillFx, anim, pFielder, skill);
    }

    /// <summary>
    /// A yes also sets off the effect, so ask once per catch. A fly must leave below 10° with power
    /// above 27, so exactly 27 fails; a grounder needs any catch other than the normal one.
    /// </summary>
    public bool pitcherReactionCatch(bool bFly)
    {
        if (posIndex != _PITCHER || pitcherReactSkill == SkillIndex.None || !(bFly
            ? Ball.firstAngleZ < 10 && field.ballPower > 27
            : grounderCatchType != GrounderCatch.GROUNDERCATCH_NORMAL))
            return false;
        field.skillEffect(this, pitcherReactSkill, true, true);
        return true;
    }

    /// <summary>Shows once, with the strong throw that an assist begins with.</summary>
    public bool checkAssistSkill()
    {
        // Only throws to third or beyond qualify. When a test fails the flag stays up, so a later
        // call may still succeed.
        if (!bAssistSkillOn || !IsOutfielder || field.nTargetIndex < FieldParm.THIRDBASE_INDEX || !Shows(SkillIndex.Assist))
            return false;
        bAssistSkillOn = false;
        return true;
    }

    public void checkQuickThrow()
    {
        // QuickThrow goes before HustlePlay; a middle infielder's feed to second replaces either
        // one below.
        var skill = pFielder.skillAvailable(SkillIndex.QuickThrow) ? SkillIndex.QuickThrow :
            pFielder.skillAvailable(SkillIndex.HustlePlay) && !bHustlePlayException ? SkillIndex.HustlePlay : SkillIndex.None;
        var feed = posIndex == _SHORTSTOP ? SkillIndex.Compatibility : SkillIndex.Compatibility2;
        if (field.nTargetIndex == FieldParm.SECONDBASE_INDEX && IsMiddleInfielder && pFielder.skillAvailable(feed))
            (skill, bCompatibilityActive) = (feed, true);
        // An infielder needs a runner advancing on the target, and a missing runner fails the
        // pattern too. An outfielder is not asked for one. A throw that already has a special type
        // is left alone.
        if (skill == SkillIndex.None || throwType != ThrowType._NORMAL ||
            (IsInfielder && Runners.getDestRunner(field.nTargetIndex) is not { bMoveForward: true }))
            return;
        throwType = ThrowType._INFIELD_SIDE_QUICK;
        field.setZoomCurrentRate(1.25f, 0.1f);
        field.skillEffect(this, skill, true, true);
    }

    /// <summary>The speed of a throw with which he makes sure of a slower runner, −1 without one.</summary>
    public float checkCompleteThrow()
    {
        if (!pFielder.skillAvailable(SkillIndex.CompleteFinish))
            return -1;
        var target = field.nTargetIndex;
        var runner = Runners.getDestRunner(target);
        // For an outfielder's throw to third or home with nobody bound there, the runner heading
        // one base short of it is judged instead.
        if (runner is null && IsOutfielder && target >= FieldParm.THIRDBASE_INDEX)
            runner = Runners.getDestRunner(target - 1);
        // Equal speed still counts as slower. The runner must also be moving forward.
        return runner is { bMoveForward: true } && runner.getRunnerSpeed() <= pFielder.getSpeed()
            ? THROW_SPEED * THROW_ADD_SPEED
            : -1;
    }

    /// <summary>
    /// −100 says that neither skill shows. PowerThrow returns the given speed unchanged, while
    /// Assist is asked first and multiplies it: 100 at a rate of 1.2 gives 120. Pass bSkillEffect
    /// as false to learn the speed without showing the effect or arming checkAssistSkill.
    /// </summary>
    public float getThrowSpeedUpBySkill(float throwSpeed, bool bSkillEffect)
    {
        if (!Shows(SkillIndex.Assist))
            return Shows(SkillIndex.PowerThrow) ? throwSpeed : -100;
        if (bSkillEffect)
        {
            setSkillEffect(SkillIndex.Assist);
            bAssistSkillOn = true;
        }

        return THROW_ADD_SPEED * throwSpeed;
    }

    /// <summary>
    /// A place outside the buffer reads as 0, the same as a skill that didn't come up, so a skill
    /// from another range is harmless to ask for.
    /// </summary>
    private int Rolled(int place) => place >= 0 && place < skillBuffer.Length ? skillBuffer[place] : 0;

    /// <summary>Whether the skill shows in this play. Of other positions' skills none does.</summary>
    private bool Shows(SkillIndex skill) => 0 < (int)skill switch
    {
        >= PITCHER_SKILL_INDEX => pitcherSkillResult(skill),
        >= CATCHER_SKILL_INDEX => catcherSkillResult(skill),
        _ => skillResult(skill),
    };

    /// <summary>
    /// A yes also overwrites passiveSkillIndex, so callers test their other conditions first and
    /// ask this last.
    /// </summary>
    private bool HasPassive(SkillIndex skill)
    {
        if (!pFielder.skillAvailable(skill))
            return false;
        passiveSkillIndex = skill;
        return true;
    }
}
