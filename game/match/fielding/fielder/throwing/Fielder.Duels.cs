/*
 * Settles races between a throw and a runner by adjusting the runner's speed, the throw's speed,
 * or both. infieldSprintCheckWhenThrowing picks the infield race by target base and by whether
 * this is the first throw of the play. checkRunnerAssitOut and checkUnderbaseCase return the speed
 * to throw with, and both lead into SpeedUp, LoseRace or Race. TimeLeft gives setShobuRunnerSpeed
 * the time the runner is matched against, so it needs the final throw speed. In a real-time match
 * the two players exchange decisions, so that both see the same result.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// Races between a throw and a runner. They don't move the ball: the runner is told to be just in time, or just late.
public partial class Fielder
{
    private const float SprintDelay = 0.235f;

    /// <summary>How far the batter has to be on his way to first for a sprint to save him, by who throws.</summary>
    private static readonly float[] sprintShares = [0.35f, 0.35f, 1, 0.4f, 0.35f, 0.35f, 1, 1, 1];

    /// <summary>
    /// With nThrowingTime 0, a throw to first tests the batter's sprint and one to second tests the
    /// breaker; a later throw to first by a middle infielder tests the batter in a double play.
    /// </summary>
    public void infieldSprintCheckWhenThrowing(float throwSpeed)
    {
        if (field.nTargetIndex == FieldParm.FIRSTBASE_INDEX)
        {
            if (field.nThrowingTime == 0)
            {
                if (IsInfielder)
                    checkRunnerSprint1B(throwSpeed);
            }
            else if (IsMiddleInfielder && field.doublePlayType != FieldParm.NO_DOUBLEPLAY)
            {
                checkHitterRunnerDoublePlaySprint(throwSpeed);
            }
        }
        else if (field.nTargetIndex == FieldParm.SECONDBASE_INDEX && field.nThrowingTime == 0 && IsInfielder)
        {
            checkRunnerDPBreakSprint(throwSpeed);
        }
    }

    public void checkRunnerSprint1B(float throwSpeed)
    {
        // A ball hit below the angle limit of the fielder's position gives no sprint: for the
        // second baseman -12 is refused and -10 passes.
        if (BatterRunner is not { } runner || runner.skillResult(SkillIndex.RunnerSprintTo1B) <= 0 ||
            Ball.firstAngle < posIndex switch { _PITCHER => 0, _SECONDBASEMAN => -10, _ => -180 })
            return;
        ShowRunnerSkill(runner, SkillIndex.RunnerSprintTo1B);
        runner.setCamera(true);
        var isAnswered = posIndex == _PITCHER
            ? Shows(SkillIndex.PitcherBuntFielding)
            : posIndex >= _SECONDBASEMAN &&
                (Shows(SkillIndex.DashThrow) || Shows(SkillIndex.QuickThrow) || Shows(SkillIndex.HustlePlay));
        // posIndex picks the share, so it must lie between 0 and 8. With a share of 0.35 a batter
        // at 0.3 of the way is out and one at 0.4 is safe; a share of 1 makes him out anywhere
        // short of the base. A fielder's answering skill makes him out regardless.
        var isOut = isAnswered || runner.basePositionRate() < sprintShares[posIndex];
        Manager.infieldsprint1b |= !isOut;
        var time = TimeLeft(FieldParm.FIRSTBASE_INDEX, SprintDelay, throwSpeed);
        runner.setShobuRunnerSpeed(isOut, time, isOut ? 1.4f : 1.75f, 1, isOut);
    }

    public void checkHitterRunnerDoublePlaySprint(float throwSpeed)
    {
        if (BatterRunner is not { } runner)
            return;
        // When a double play is ruled out, the batter beats the throw without needing the skill.
        // Otherwise he needs at least level 1 of it. Real-time matches skip these restrictions.
        var isForbidden = !Mode.bPvpModeOrvane &&
            (Manager.NotDoublePlay || (Manager.bMyTurn ? Manager.bNoPlayerDP : Manager.bNoBotDP));
        if (!isForbidden)
        {
            if (runner.skillLevel(SkillIndex.RunnerSprintTo1B) < 1)
                return;
            runner.usedSkill = SkillIndex.RunnerSprintTo1B;
        }

        runner.setShobuRunnerSpeed(false, TimeLeft(FieldParm.FIRSTBASE_INDEX, SprintDelay, throwSpeed), 1.8f, 1, false);
    }

    public void checkRunnerDPBreakSprint(float throwSpeed)
    {
        if (Breaker is not { } runner || runner.skillResult(SkillIndex.RunnerDoublePlayBreaker) <= 0)
            return;
        // The try is recorded and shown even when the runner is at 0.85 or beyond; only his speed
        // is then left alone.
        field.dpBreakTry = true;
        Hud.MiniMap.minimapRunnerSkillEffect(runner, SkillIndex.RunnerDoublePlayBreaker);
        if (runner.basePositionRate() < 0.85f)
            runner.setShobuRunnerSpeed(true, TimeLeft(FieldParm.SECONDBASE_INDEX, SprintDelay, throwSpeed), 1.5f, 1, true);
    }

    /// <summary>A runner goes for one base more. Answers how fast the ball flies.</summary>
    public float checkRunnerAssitOut(float throwSpeed, int target)
    {
        bAssistSkillOn = false;
        // For third or home, a runner heading for the base before is taken when nobody heads for
        // the target itself. For second, no such substitute is looked for.
        if ((Runners.getDestRunner(target) ?? (target >= FieldParm.THIRDBASE_INDEX ? Runners.getDestRunner(target - 1) : null))
            is not { } runner)
            return throwSpeed;
        // Must come before the switch, since it may replace the runner's state. A rush for home
        // comes later still and overrides whatever was agreed.
        ShareRunningState(runner);
        if (target == FieldParm.HOMEBASE_INDEX && runner.skillResult(SkillIndex.RunnerRush) > 0)
        {
            runner.runningState = RunningState.RushSafe;
            Hud.MiniMap.minimapRunnerSkillEffect(runner, SkillIndex.RunnerRush);
        }

        return runner.runningState switch
        {
            RunningState.Normal => SpeedUp(throwSpeed, true),
            RunningState.Safe => LoseRace(runner, throwSpeed, target, 0.5f),
            var state => Race(runner, throwSpeed, target, 0.5f, 0.65f, state == RunningState.ClosePlay),
        };
    }

    /// <summary>A runner starts after a caught fly. Answers how fast the ball flies.</summary>
    public float checkUnderbaseCase(float throwSpeed, int target)
    {
        if (target < FieldParm.THIRDBASE_INDEX || Runners.getDestRunner(target) is not { } runner)
            return throwSpeed;
        Manager.underbaseChecker = true;
        // The other player's decision replaces the local one only if it has arrived; NoData keeps
        // what is already there.
        if (IsToldByPeer && runner.currentPos >= 0 &&
            Manager.Pvp_BaseTagDecision[runner.currentPos] is not BaseTagDecision.NoData and var told)
            runner.basetagDecision = told;
        return runner.basetagDecision switch
        {
            BaseTagDecision.None => SpeedUp(throwSpeed, true),
            BaseTagDecision.Safe => LoseRace(runner, throwSpeed, target, 0.3f),
            var decision => Race(runner, throwSpeed, target, 0.3f, 0.9f, decision == BaseTagDecision.ClosePlay),
        };
    }

    /// <summary>
    /// Demands a start at home as well, so a runner heading to first from elsewhere isn't taken for
    /// the batter.
    /// </summary>
    private Runner? BatterRunner =>
        Runners.getDestRunner(FieldParm.FIRSTBASE_INDEX) is { currentPos: FieldParm.HOMEBASE_INDEX } runner ? runner : null;

    private float TimeLeft(int target, float delay, float throwSpeed) =>
        field.getTimeLeftforThrow(target, posX, posY, delay, throwSpeed);

    private void ShowRunnerSkill(Runner runner, SkillIndex skill)
    {
        Hud.MiniMap.minimapRunnerSkillEffect(runner, skill);
        field.skillRunnerEffect(runner, skill, true, true);
    }

    /// <summary>
    /// Against the computer, one mode can force an out. In a real-time match the side whose turn it
    /// is sends its state, and the other side adopts it, unless None shows that nothing has come.
    /// </summary>
    private void ShareRunningState(Runner runner)
    {
        if (!Mode.bPvpModeOrvane)
        {
            if (Mode.bJUJAK && Manager.bThrowingSkill_BotOverrun)
                runner.runningState = RunningState.Out;
        }
        else if (Manager.bMyTurn)
        {
            pvpmanager.Instance.SendAssistOutInfo(runner.destPos, runner.runningState);
        }
        else if (Manager.Pvp_AssistOut[runner.destPos] is not RunningState.None and var told)
        {
            runner.runningState = told;
        }
    }

    /// <summary>
    /// A negative answer means no speed-up, and the throw keeps its speed.
    /// </summary>
    private float SpeedUp(float throwSpeed, bool shows) =>
        getThrowSpeedUpBySkill(throwSpeed, shows) is >= 0 and var faster ? faster : throwSpeed;

    /// <summary>Only a skill of his could still beat this runner.</summary>
    private float LoseRace(Runner runner, float throwSpeed, int target, float delay)
    {
        if (getThrowSpeedUpBySkill(throwSpeed, false) is >= 0 and var faster)
            return faster;
        runner.setShobuRunnerSpeed(false, TimeLeft(target, delay, throwSpeed), 1.75f, 0.9f, false);
        return throwSpeed;
    }

    private float Race(Runner runner, float throwSpeed, int target, float delay, float slowest, bool isClose)
    {
        // Assist decides the race for the fielder before closeness is looked at. The speed is
        // raised first, so that the runner is timed against the faster ball.
        if (Shows(SkillIndex.Assist))
        {
            setSkillEffect(SkillIndex.Assist);
            bAssistSkillOn = Manager.bOutFielderAssist[posIndex] = true;
            throwSpeed *= THROW_ADD_SPEED;
            runner.setShobuRunnerSpeed(true, TimeLeft(target, delay, throwSpeed), 0.95f, slowest, true);
            return throwSpeed;
        }

        // The runner loses his boost if the race isn't close, if PowerThrow shows, or if the
        // comparison of abilities succeeds, tested in that order. Against the computer his speed
        // counts 1.15 times in the player's own turn.
        if (!isClose || Shows(SkillIndex.PowerThrow) || SkillParm.VsResult(
            runner.getRunnerSpeed(), !Mode.bPvpModeOrvane && Manager.bMyTurn ? 1.15f : 1, throwingAblil, 1, vsFielderRange, 0))
            return throwSpeed;
        runner.setShobuRunnerSpeed(false, TimeLeft(target, delay, throwSpeed), 1.75f, 0.9f, false);
        return throwSpeed;
    }
}
