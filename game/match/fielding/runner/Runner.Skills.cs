/*
 * Holds a runner's skill results, shows their effects, keeps his records and decides how he
 * slides. initSkill draws skillBuffer anew unless the peer supplies it; skillResult reads it and
 * skillInvalid blanks one entry, while skill levels come from pRunner. ChooseSlide settles
 * slidingType when he is placed on a base, checkSlidingNeeded tells whether the play calls for a
 * slide, and StartSlide carries it out through setSlidingAnim, which also notes a close play.
 */
using System.Numerics;

namespace LateInnings;

// Skills, slides and records.
public partial class Runner
{
    /// <summary>
    /// Skill numbers are counted from here: skill 3004 has slot 4 of skillBuffer. A number below
    /// 3000 would give a negative slot and throw.
    /// </summary>
    public const int RUNNER_SKILL_INDEX = 3000;

    public int skillResult(SkillIndex skill) => skillBuffer[(int)skill - RUNNER_SKILL_INDEX];

    public int skillLevel(SkillIndex skill) => pRunner.skillLevel(skill);

    /// <summary>Draws which of his skills show in the next play. Those of another player's team come with each pitch.</summary>
    public void initSkill()
    {
        sRunningSense = sLead = sSliding = 0;
        if (!IsToldByPeer)
            skillBuffer = pRunner.getRunnerSkillResult();
        HideEffects();
    }

    /// <summary>
    /// Assigned and not added, so that repeated calls from SetPace don't pile up. The one-more-base
    /// bonus counts for the batter alone.
    /// </summary>
    public void runnerAbilityUpBySkill() => runningSpeedBonus = SpeedBonus(SkillIndex.RunnerSprinter) +
        (IsBatter ? SpeedBonus(SkillIndex.RunnerOneMoreBase) : 0);

    public void setSkillEffect(SkillIndex skill)
    {
        if (MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex(skill)) is not { } row)
            return;
        Hud.Control.ShowSkillText(
            Manager.bMyTurn, row.Idx, pRunner.GetCard()?.cardDataIndex ?? 0, pRunner.GetSkillCasterPlayerIndex(skill));
        // The former effect goes off before the new one shows. Both running toggles are then set
        // from the row's type, so at most one of them is on.
        HideEffects();
        SkillEffectDirection.Show(NormalSkillFx, LegendSkillFx, anim, pRunner, skill);
        NormalRunningFx.IsOn = row.eInGameSkillType == GameDefine.InGameSkillType.RUNNING;
        LegendRunningFx.IsOn =
            row.eInGameSkillType is GameDefine.InGameSkillType.LEGEND_RUNNING or GameDefine.InGameSkillType.BUFF_RUNNING;
    }

    public void destroyEffect()
    {
        skillEffect1?.Destroy();
        skillEffect2?.Destroy();
        destroyLineEffect();
        bSkillEffectOn = false;
    }

    public void destroyLineEffect() => lineEffect?.Destroy();

    public void preCheckSetSkillEffect(SkillIndex skill)
    {
        if (skillResult(skill) > 0)
            setSkillEffect(skill);
    }

    /// <summary>
    /// skillResult gives 0 from here until the buffer is filled again, but skillLevel still gives
    /// the level.
    /// </summary>
    public void skillInvalid(SkillIndex skill) => skillBuffer[(int)skill - RUNNER_SKILL_INDEX] = 0;

    public void skillBufferInit() => Array.Clear(skillBuffer);

    public void SetRunnerSafe() => Hud.Control.fieldInfo.SetRunnerEffect(Node, Manager.bMyTurn, true);

    /// <summary>A mark pops up over his head: he has been caught napping.</summary>
    public IEnumerator<Wait> setErrorMark(float delay)
    {
        yield return Wait.Seconds(delay);
        yield return Run(Util.PopMark(errorMark, 0.5f));
    }

    public IEnumerator<Wait> setComicsAnim(string name, float x, float y, float z, bool loop) =>
        Util.ShowComics(comicsAnim, name, new Vector3(x, y, z), loop);

    /// <summary>Runs as one with this rating would.</summary>
    public void jujackSetting(int value)
    {
        RUNNER_DELAY = 0;
        // The default changes too, so a later sprint builds on this pace. Unlike SetPace, this
        // doesn't ask the value table. The division below is between whole numbers: 87 counts as
        // 8.
        curSpeed = RUNNER_SPEED = RUNNER_SPEED_DEFAULT = RunningMechnism.getRunnerSpeed(value);
        accelRate = RunningMechnism.getAccelRate(value / 10);
    }

    /// <summary>Statistics are kept of the player's own runners.</summary>
    public void addRecord(int type, int num)
    {
        if (Mode.bRecordPossible && Manager.bMyTurn && pRunner.curCard is { } card)
            RecordUtil.AddRecord(card.cardDataIndex, type, num);
    }

    public bool checkSlidingRange(float x, float baseX) => MathF.Abs(x - baseX) <= RunningMechnism.SLIDING_RANGE;

    public bool checkSlidingNeeded()
    {
        // The flag answers one question: this assignment clears it and returns false, so the next
        // call looks at the play again.
        if (noSlidingNeeded)
            return noSlidingNeeded = false;
        // Running to first, the slide type decides and the ball doesn't matter; going back there
        // falls to the last case. Home needs the throw's target to be home as well as a steal or
        // the ball.
        return destPos switch
        {
            Home => field.nTargetIndex == Home && ((run.bHomeSteal && field.bFieldStealFlag) || checkBallOnDestBase()),
            First when bMoveForward => slidingType == SlidingType._HEAD_FIRST,
            _ => checkBallOnDestBase(),
        };
    }

    /// <summary>The ball is there, or will be soon.</summary>
    public bool checkBallOnDestBase() => Ball.checkThrowingToThisBase(destPos) || run.bBallOnBase[destPos] ||
        (destPos == Home && field.bThrowing && !Ball.bHomeRunGuess);

    public void setSlidingAnim(SlidingType type, bool checkClosePlay)
    {
        if (type == SlidingType._NO_SLIDING)
            return;
        if (checkClosePlay)
        {
            soundmanager.Instance.PlaySound(soundmanager.SoundID.SlidingSound);
            NoteClosePlay();
        }

        state = RunState.SLIDING;
        // Returns before the pose and homeShobu below, so this slide has one fixed motion.
        if (type == SlidingType._DOUBLEPLAY_SLIDING)
        {
            setSpecialAnim("2000_SLIDING_LEG_NW", false);
            return;
        }

        // Whoever goes back to a base dives head first, whatever his slidingType.
        Pose(type == SlidingType._HEAD_FIRST || !bMoveForward ? RunningMechnism._HEADSLIDING : RunningMechnism._SLIDING, false);
        if (destPos == Home)
            run.homeShobu = HomeShobu._SLIDING;
    }

    public void setRushAnim() => NoteClosePlay();

    public void setDoblePlayAnim() => NoteClosePlay();

    /// <summary>
    /// Once true it stays so until it is reset, as setStandby does. A runner who is stealing
    /// doesn't set it.
    /// </summary>
    private void NoteClosePlay() =>
        bClosePlay |= !bStealFlag && Ball.checkThrowingToThisBase(destPos) && Ball.checkClosePlay(0.65f);

    private int SpeedBonus(SkillIndex skill) => pRunner.skillAvailable(skill) ? pRunner.addSkillFieldingValue(skill, 6) : 0;

    private void HideEffects()
    {
        NormalSkillFx.SetActive(false);
        LegendSkillFx.SetActive(false);
        NormalRunningFx.IsOn = LegendRunningFx.IsOn = false;
    }

    /// <summary>Head first only if he is known for it, and never into the fielder at second.</summary>
    private void ChooseSlide()
    {
        // destPos must already be his next base. A breaker result of 1 makes him go feet first
        // into second; elsewhere a head-first level above 0 is enough for a dive.
        var isBreaker = skillResult(SkillIndex.RunnerDoublePlayBreaker) == 1;
        var isDiver = skillLevel(SkillIndex.RunnerHeadFirst) > 0 && !(isBreaker && destPos == Second);
        slidingType = isDiver ? SlidingType._HEAD_FIRST : SlidingType._NORMAL;
    }

    private void StartSlide()
    {
        if (Manager.bMyTurn)
            oneMoreBaseByUserUI_Cancle();
        if (usedSkill == SkillIndex.RunnerTheSteal)
            ShowUsedSkill();
        // Who turned back a step from his base hasn't gathered speed yet, and would creep there.
        (curDX, curDY) = (dX, dY);
        setSlidingAnim(slidingType, true);
    }

    /// <summary>He rounds the base as fast as only few can.</summary>
    private void SprintOn()
    {
        if (Ball.bHomeRunGuess || skillResult(SkillIndex.RunnerFullSprint) != 1)
            return;
        Hud.MiniMap.minimapRunnerSkillEffect(this, SkillIndex.RunnerFullSprint);
        Hud.Control.InitSkillTeamSlot(Manager.bMyTurn);
        field.skillRunnerEffect(this, SkillIndex.RunnerFullSprint, true, true);
        // Worked out from the default, so a second sprint doesn't multiply the first: a speed of
        // 10 at a rate of 1.2 gives 12 both times.
        curSpeed = RUNNER_SPEED = RUNNER_SPEED_DEFAULT * pRunner.getSkillUpRate(SkillIndex.RunnerFullSprint, 6);
        if (currentPos == Third)
            return;
        Hud.Field.SetRunnerGOGOGO_Comic(false);
        setCamera(true);
    }
}
