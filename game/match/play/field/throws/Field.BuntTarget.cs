namespace LateInnings;

// The first throw after a bunt, whose end the batter has drawn already: the runner's speed is made to fit it.
public partial class Field
{
    /// <summary>How far a runner gets, by fielder, before his speed is touched.</summary>
    private static readonly float[] buntProgress = [0.35f, 0.35f, 1, 0.4f, 0.25f, 0.3f, 1, 1, 1];

    public bool checkBuntFieldTarget(int posIndex)
    {
        if (!bBuntFielding || bFirstThrow)
            return false;
        if (checkGoodbyeRunner(posIndex, true))
        {
            nTargetIndex = FieldParm.HOMEBASE_INDEX;
            return true;
        }

        if (posIndex > LastInfielder || (posIndex == 0 && MathF.Abs(ball.firstAngle) < 10))
            return false;
        var hasSkill = fielder[posIndex].skillResult(SkillIndex.DashThrow) >= 1;
        if (PlanBuntThrow(posIndex, hasSkill) is not { } plan)
            return false;
        nTargetIndex = plan.Target;
        if (posIndex == FirstBaseman && plan.Target == FieldParm.FIRSTBASE_INDEX && !bBaseCoverd[FieldParm.FIRSTBASE_INDEX])
            return false;
        if (plan.IsOpen && run.getDestRunner(plan.Target) is { } runner && runner.basePositionRate() > buntProgress[posIndex])
        {
            var left = getTimeLeftforThrow(
                plan.Target, fielder[posIndex].posX, fielder[posIndex].posY, 0.25f, fielder[posIndex].THROW_SPEED);
            runner.setShobuRunnerSpeed(hasSkill || !plan.IsSafe, left - plan.Gap, 1.6f, 0.9f, false);
        }

        return true;
    }

    private BuntThrow? PlanBuntThrow(int posIndex, bool hasSkill)
    {
        switch (batter.buntType)
        {
            case SimulBuntType.SQUEEZE when hasSkill:
                return null;
            case SimulBuntType.SQUEEZE:
                var isScored = bBuntSuccess || batter.buntResult == SpecificBuntType.SQUEEZ_SUCCESS;
                return isScored ? new(FieldParm.FIRSTBASE_INDEX) : new(FieldParm.HOMEBASE_INDEX) { Gap = 0.2f };
            case SimulBuntType.DRAG:
                return new(FieldParm.FIRSTBASE_INDEX) { IsSafe = bBuntSuccess, IsOpen = IsDragOpen(posIndex) };
            default:
                return hasSkill || !bBuntSuccess ? null : new(FieldParm.FIRSTBASE_INDEX);
        }
    }

    /// <summary>Whether the runner's legs may beat the fielder's arm.</summary>
    private bool IsDragOpen(int posIndex)
    {
        if (IsMasterHit)
            return true;
        if (!bBuntSuccess && batter.buntFielder == FirstBaseman)
            return false;
        return run.getDestRunner(FieldParm.FIRSTBASE_INDEX) is not { } runner || !SkillParm.VsResult(
            runner.getRunnerSpeed(), 1, fielder[posIndex].pFielder.getThrowing(), 1, fielder[posIndex].vsFielderRange, 0);
    }

    private sealed record BuntThrow(int Target)
    {
        /// <summary>Seconds by which the throw comes early.</summary>
        public float Gap { get; init; }

        public bool IsSafe { get; init; }

        /// <summary>The race is close enough to be decided.</summary>
        public bool IsOpen { get; init; } = true;
    }
}
