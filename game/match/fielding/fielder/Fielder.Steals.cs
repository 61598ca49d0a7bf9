/*
 * Settles pick-offs and steals by skills, fixed cases and a duel, then shapes the play to fit the
 * answer. setPickOffState leaves its verdict in Runners.pickOffState, and pickOffMainFrame reads
 * it later for the speed of the throw, so they run in that order. checkStealResult gets its
 * verdict from IsStealStopped and bends both the runner's pace and the throw to it. The static
 * SkillParm.VsResultType carries how clearly the duel was won from one to the other.
 */
namespace LateInnings;

// Throws at stealing runners, and the pitcher's throws to a base. Both are decided as they begin.
public partial class Fielder
{
    private const float LongestPickOff = 1, PickOffPace = 1125;

    /// <summary>The pitcher turns to a base. Only who meant to steal can be caught off it.</summary>
    public void setPickOffState(int target)
    {
        setState(FielderAction._PICKOFF, ActionStep._NONE);
        Runners.bPickOffResultOut = false;
        Runners.pickOffState = PickOffState.None;
        if (target is FieldParm.FIRSTBASE_INDEX or FieldParm.SECONDBASE_INDEX && Runners.bPickoffChecker[target] &&
            Runners.getRunner(target) is { } runner)
        {
            // This case returns before stealCancel and the reset of curTime, so neither happens
            // for a runner marked Safe here.
            if (!Mode.bPvpModeOrvane && !Manager.bMyTurn && runner.pRunner.skillAvailable(SkillIndex.RunnerTheSteal) &&
                MyMath.Percent() < 80)
            {
                Runners.pickOffState = PickOffState.Safe;
                return;
            }

            // A defended pick-off leaves pickOffState at None, not Safe.
            if (runner.skillResult(SkillIndex.RunnerPickoffDefense) > 0)
                UseRunnerSkill(runner, SkillIndex.RunnerPickoffDefense);
            else
                Runners.pickOffState = PickOffState.Out;
        }

        Runners.stealCancel();
        curTime = 0;
    }

    /// <summary>Throws as soon as somebody covers the base. Whoever was caught off it, no slow arm lets him back.</summary>
    public void pickOffMainFrame()
    {
        var cover = field.getBaseCoverIndex(field.nTargetIndex);
        // With nobody covering, cover is negative: he waits until curTime passes 1, then hands
        // that negative index to setThrow.
        if (curTime <= (cover < 0 ? LongestPickOff : FieldingMechanism.DELAY_PICKOFF))
            return;
        bThrowAvailable = true;
        // Lifts a slow arm to 1125: a THROW_SPEED of 900 gets rate 1.25, while one of 1500 keeps
        // 1.
        throwSpeedRate = Runners.pickOffState == PickOffState.Out ? MathF.Max(1, PickOffPace / THROW_SPEED) : 1;
        setThrow(cover, false);
    }

    /// <summary>Whether the catcher's throw beats the runner. Answers how fast it flies.</summary>
    public float checkStealResult(float throwSpeed, int target)
    {
        if (Runners.getDestRunner(target) is not { } runner)
            return throwSpeed;
        // Cleared first because IsStealStopped can answer without a duel, and an old value would
        // then pass for an outright win.
        SkillParm.VsResultType = 0;
        var isOut = IsStealStopped(runner, target);
        var time = field.getTimeLeftforThrow(target, posX, posY, 0.6f, throwSpeed);
        var isWonOutright = SkillParm.VsResultType != 0;
        if (isOut)
        {
            var (limit, slowest) = isWonOutright ? (0.7f, 0.6f) : IsToldByPeer ? (0.85f, 0.7f) : (0.9f, 0.75f);
            runner.setShobuRunnerSpeed(true, time, limit, slowest, true);
            // The runner was timed against the unchanged speed; only the returned one varies. From
            // 1000 an out flies at 1020 to 1070, a safe steal at 900 to 950.
            return throwSpeed * MyMath.GetRand(1.02f, 1.07f);
        }

        runner.setShobuRunnerSpeed(false, time, 1.75f, isWonOutright ? 1.25f : IsToldByPeer ? 1.1f : 1.05f, false);
        return throwSpeed * MyMath.GetRand(0.9f, 0.95f);
    }

    /// <summary>The catcher waits at the plate for a runner who steals home.</summary>
    public void setHomeStealTag()
    {
        field.nTargetIndex = FieldParm.HOMEBASE_INDEX;
        Ball.setThrowBallCatchedTagReady(posIndex);
        setState(FielderAction._THROWING_CATCH, ActionStep._TAGGING);
        Halt();
        nFielderDir = FieldParm._NORTH;
        setTagMotion();
        moveStep = 0;
        nextDelayAniTime = 2;
        curTime = 0;
    }

    private static void UseRunnerSkill(Runner runner, SkillIndex skill)
    {
        Hud.MiniMap.minimapRunnerSkillEffect(runner, skill);
        runner.usedSkill = skill;
    }

    /// <summary>
    /// True means the runner is out. The order decides: a pitch-out beats the runner's skill, and
    /// is used up by clearing its flag.
    /// </summary>
    private bool IsStealStopped(Runner runner, int target)
    {
        if (Mode.tutoMatch)
        {
            field.batter.bStealReservation = false;
            return false;
        }

        if (field.pitcher.bPitchOut)
        {
            field.pitcher.bPitchOut = false;
            return true;
        }

        if (runner.skillResult(SkillIndex.RunnerTheSteal) > 0)
        {
            UseRunnerSkill(runner, SkillIndex.RunnerTheSteal);
            return false;
        }

        if (field.pitcher.missControlType != MissControlType.None)
            return false;
        // With speed and arm both 500 and weights 1.1 and 1, the duel is 550 against 500, a share
        // of 47. The 20 added at third base makes it 67, which must exceed vsFielderRange.
        var (runnerWeight, own) = StealWeights(runner);
        return SkillParm.VsResult(runner.getRunnerSpeed(), runnerWeight, pFielder.getThrowing(), own, vsFielderRange,
            target == FieldParm.THIRDBASE_INDEX ? 20 : 0);
    }

    /// <summary>Of the catcher's throwing skills the first one counts.</summary>
    private (float Runner, float Own) StealWeights(Runner runner)
    {
        // A catcher with CompleteFinish is judged by it alone: if the runner is faster than he is,
        // his other throwing skills do not help.
        var isHelped = pFielder.skillAvailable(SkillIndex.CompleteFinish)
            ? runner.getRunnerSpeed() <= pFielder.getSpeed()
            : pFielder.skillAvailable(SkillIndex.PowerThrow) || pFielder.skillAvailable(SkillIndex.QuickThrow) ||
                pFielder.skillAvailable(SkillIndex.HustlePlay);
        return isHelped
            ? (1, pFielder.skillAvailable(SkillIndex.CompleteFinish) ? 1.25f : 1.1f)
            : (SkillParm.Steal_Runner_Weight, SkillParm.Steal_Catcher_Weight);
    }
}
