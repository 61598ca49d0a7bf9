/*
 * Prepares a throw or a carry and hands it to the motion that performs it. setThrow refuses when
 * another throw is under way or the ball is already at the base; otherwise it clears the old
 * flags, aims, and passes a ThrowPlan by reference through Wind to Start. Start then waits, tosses
 * or throws in full, depending on the plan and field.bTossThrow. setCarry is the other way to get
 * the ball to a base: the fielder becomes the one who covers it.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// The throw worked out: where to, how fast, and whether it has to wait for whoever catches it.
public partial class Fielder
{
    private const int ThrowHeight = 50;

    /// <param name="coverIndex">Who is to catch it, −1 when nobody is known.</param>
    /// <param name="bRecheck">He is in the motion already.</param>
    public void setThrow(int coverIndex, bool bRecheck)
    {
        if (throwAgainState != FieldParm.ThrowAgain.Available)
            return;
        // Must come before ClearThrow, which wipes the bThrowAddDelay that IsThrowUnderWay reads.
        if (IsThrowUnderWay() || (field.nTargetIndex >= 0 && Runners.bBallOnBase[field.nTargetIndex]))
        {
            setStop(false);
            field.returnCheckNC(-0.1f, true);
            return;
        }

        // Also clears bThrowAvailable and bThrowableChecked, so whatever a caller set there lasts
        // only up to this point.
        ClearThrow();
        var plan = new ThrowPlan(coverIndex, ThrowPace(), THROW_WRIST);
        checkQuickThrow();
        // Without a base he aims at the relay; if that fails, AimAtBase still gets a try. If it
        // fails too, he leaves with the flags cleared and bThrowing untouched.
        if (field.nTargetIndex < 0 && AimAtRelay(ref plan))
            field.bRelaying = true;
        else if (!AimAtBase(ref plan))
            return;
        (field.bThrowing, field.nFirstThrower) = (true, posIndex);
        // Has to run before Start, which needs the direction and pace that Wind writes into the
        // plan.
        Wind(ref plan);
        Start(plan, bRecheck);
        AfterThrow();
    }

    /// <summary>Runs to the base with the ball.</summary>
    public void setCarry(int baseIndex)
    {
        CameraManager.SetActiveCameraDstAngle(-15, 0.5f);
        field.setZoomTo(1, 0.5f);
        Runners.bOnlyOneBaseFlag = true;
        field.setTimeScale(1, false);
        Ball.step = BallStep.BALL_CARRY;
        Ball.setParticleDraw(false, 0.1f);
        Ball.cameraWork = CameraWork.Default;
        // With bThrowing off, IsThrowUnderWay answers false, so the carry doesn't block a later
        // throw.
        field.bThrowing = field.bRelaying = false;
        field.nCarrierIndex = posIndex;
        field.nTargetIndex = baseIndex;
        bSpecialAnim = bThrowableChecked = false;
        setBaseCover(baseIndex);
        curTime = 100;
        bTossTaked = true;
    }

    /// <summary>One that never left somebody's hand doesn't hold up others.</summary>
    private bool IsThrowUnderWay() => field.bThrowing && (Ball.step == BallStep.BALL_THROW ||
        Array.Exists(field.fielder, player => player.bThrowAddDelay || player.actState == FielderAction._THROWING));

    private void ClearThrow()
    {
        field.bCollisionFlag = field.bCrushDelay = field.bFieldPerspectiveZoom = field.bThrowBallCatched = false;
        field.bThrowZoom = field.bTossThrow = false;
        bDashCatched = bDashCatchTry = bThrowAddDelay = bThrowableChecked = bThrowAvailable = false;
    }

    private float ThrowPace()
    {
        // A positive result replaces THROW_SPEED as the base pace; zero or less means the ordinary
        // one. A relay throw skips the check.
        var complete = field.nTargetIndex < 0 ? -1 : checkCompleteThrow();
        if (complete <= 0)
            return THROW_SPEED * throwSpeedRate;
        bHustlePlayException = true;
        field.skillEffect(this, SkillIndex.CompleteFinish, true, true);
        return complete * throwSpeedRate;
    }

    private void Wind(ref ThrowPlan plan)
    {
        angleDir = MathF.Atan2(dstBaseY - posY, dstBaseX - posX);
        curTime = 0;
        // Kept before the turn toward the target overwrites it, because the delayed motion is
        // given the old facing.
        plan.LastDir = nFielderDir;
        nFielderDir = FieldParm.getDir(angleDir);
        (tStartX, tStartY, tStartZ, tSpeed) = (posX, posY, ThrowHeight, plan.Pace);
        field.curThrowIndex = posIndex;
        var target = field.nTargetIndex;
        // Can only drop the error, not raise one: it survives on a full throw to first or third,
        // outside pickoffs and wild pitches.
        bThrowErrorFlag &= !field.bTossThrow && target is FieldParm.FIRSTBASE_INDEX or FieldParm.THIRDBASE_INDEX &&
            !field.bFieldPickOffFlag && !Runners.bWildPitchRunning;
        // A toss has a lowest speed: a pace of 500 becomes 550 to first base and 650 elsewhere.
        if (field.bTossThrow)
            tSpeed = MathF.Max(tSpeed, target == FieldParm.FIRSTBASE_INDEX ? 550 : 650);
        if (field.nThrowingTime == 0 && posIndex != _PITCHER && Shows(SkillIndex.PowerThrow))
        {
            setSkillEffect(SkillIndex.PowerThrow);
            // tSpeed was copied from the plan earlier, so the boost goes into plan.Pace, which
            // Start passes on.
            plan.Pace *= SkillParm.PowerThrow_AddSpeed;
        }

        field.fielderThrowingStart = true;
        field.throwFielder2 = posIndex;
        if (field.nThrowingTime == 0)
            field.firstThrowTarget = target;
        bSpecialAnim = false;
    }

    private void Start(ThrowPlan plan, bool isInMotion)
    {
        if (plan.Wait > 0)
        {
            // Makes IsThrowUnderWay true while he waits, which keeps others from starting a throw.
            // Clearing aStep stops the decision steps meanwhile.
            bThrowAddDelay = true;
            aStep = ActionStep._NONE;
            Run(setThrowAnimationDelay(plan.Wait, field.bTossThrow, field.nTargetIndex, plan.LastDir, plan.Pace));
        }
        else if (field.bTossThrow)
        {
            StartToss(plan, isInMotion);
        }
        else
        {
            StartFullThrow(plan, isInMotion);
        }
    }

    /// <summary>What a throw needs to be told on its way.</summary>
    private struct ThrowPlan(int cover, float pace, float wrist)
    {
        public int Cover = cover, LastDir;
        /// <summary>Speed of the ball.</summary>
        public float Pace = pace;
        /// <summary>
        /// Wait starts at zero, so Start goes ahead at once unless aiming has put a delay here.
        /// </summary>
        public float Wrist = wrist, Wait;
    }
}
