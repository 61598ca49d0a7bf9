/*
 * Takes a fielder from running to catching, charging, chasing or giving up. On each call
 * fieldingMoveFrame moves him and picks one approach by the flags of the pursuit; most of the
 * choice then waits until curTime reaches fieldingTime. From there BeginFlyCatch or
 * BeginGrounderCatch opens a special catch, setCatchReady an ordinary one, and setBallChase sends
 * him after the ball. The catch types and the flags must be set beforehand, since they are only
 * read to choose the path.
 */
namespace LateInnings;

// On the way to where he meets the ball: when to start the motion of the catch, and when to give up.
public partial class Fielder
{
    /// <summary>
    /// JumpStep goes into moveStep in place of the usual 0 and marks a leap out of a full run.
    /// </summary>
    private const int DeadZone = 15, JumpStep = 99;
    private const float SpeedInView = 0.018f;

    /// <summary>How near a ball of a speed has to be for an infielder to await it. The slower, the sooner he runs in.</summary>
    private static readonly (float Speed, float Distance)[] dashBands = [(10, 150), (12, 230), (14, 350), (16, 480)];

    public void fieldingMoveFrame()
    {
        Move();
        checkFence();
        // Moving or meeting the fence may have ended the pursuit; going on would start a catch
        // from another state.
        if (actState != FielderAction._FIELDING)
            return;
        if (bFlyCatchAvail)
            ApproachFly();
        else if (bJumpingCatchAvail)
            return;
        else if (bGrounderAvail)
            ApproachGrounder();
        else if (bDeepFlyChase)
            ApproachDeepFly();
        else
            ApproachInVain();
    }

    /// <summary>A high chopper has to be charged.</summary>
    public bool checkInfieldDash(float dis)
    {
        if (dis <= 200 || Ball.firstAngleZ >= -35)
            return false;
        // Stays set even when the ball proves too fast for a dash and the answer is false.
        bDashCatchTry = true;
        if (Ball.speed * deltaTime >= FieldingMechanism.RANGE_IN_DASH_CHECK_SPEED)
            return false;
        Dash();
        return true;
    }

    /// <summary>Too slow a ball, and too far away, to be awaited.</summary>
    public bool infieldDashBallState(float pace, float distance) =>
        Array.Exists(dashBands, band => pace < band.Speed && distance > band.Distance);

    private void ApproachFly()
    {
        // The pose starts a little before the catch is due. moveStep lets it start once; without
        // that it would restart on each call.
        if (flyballCatchType == FlyCatch.FLYCATCH_NORMAL && moveStep == 0 &&
            curTime >= fieldingTime - FieldingMechanism.TIME_SLOWMOVE_START)
        {
            nFielderDir = FieldingMechanism.getDirException(nFielderDir, dX, dY);
            PoseUnderFly();
            moveStep = 1;
        }

        if (curTime < fieldingTime)
            return;
        SetNameActive(true);
        switch (flyballCatchType)
        {
            case FlyCatch.FLYCATCH_SLOWMOVE:
                BeginFlyCatch(FlyCatch.FLYCATCH_NORMAL);
                PoseUnderFly();
                setFlyMoveOffsetX(nFielderDir);
                break;
            case FlyCatch.FLYCATCH_FULLSPEED or FlyCatch.FLYCATCH_FULLSPEED_JUMPING:
                // The argument chooses only the size of the catching zone; flyballCatchType keeps
                // its value and is still read below.
                BeginFlyCatch(FlyCatch.FLYCATCH_NORMAL);
                var isLeap = flyballCatchType == FlyCatch.FLYCATCH_FULLSPEED_JUMPING && !IsFacingHome;
                // Has to follow BeginFlyCatch, which sets moveStep to 0. Facing home he does not
                // leap.
                moveStep = isLeap ? JumpStep : 0;
                break;
            case FlyCatch.FLYCATCH_DIVING:
                BeginFlyCatch(FlyCatch.FLYCATCH_DIVING);
                break;
            default:
                setFlyCollider(FlyCatch.FLYCATCH_NORMAL);
                setCatchReady(true, false, false);
                break;
        }
    }

    private bool IsFacingHome => IsSouthern(nFielderDir);

    private static bool IsSouthern(int dir) => dir is >= FieldParm._SOUTHEAST and <= FieldParm._SOUTHWEST;

    private void PoseUnderFly()
    {
        Pose(IsCatcher ? FieldingMechanism._CATCHER_FLYBALL_SLOWMOVE : FieldingMechanism._FLYBALL_SLOWMOVE, loops: true);
    }

    private void BeginFlyCatch(FlyCatch zone)
    {
        field.nMustFlyCatchStep = posIndex;
        setFlyCollider(zone);
        setState(FielderAction._FIELDING, ActionStep._FLYBALL_SPECIAL);
        curTime = moveStep = 0;
        nLastDir = -1;
    }

    private void ApproachGrounder()
    {
        if (curTime >= fieldingTime)
        {
            SetNameActive(true);
            MeetGrounder(posY - Ball.nBallY);
            // Once MeetGrounder has changed his action or step, a chase must not override it. Only
            // a fielder still on the move goes on to ChaseIfPast.
            if (actState != FielderAction._FIELDING || aStep != ActionStep._FIELDING_MOVE)
                return;
        }

        ChaseIfPast();
    }

    /// <summary>
    /// The distance runs along y only: positive while the ball is still on the home side of him,
    /// negative once it is past.
    /// </summary>
    private void MeetGrounder(float distance)
    {
        switch (grounderCatchType)
        {
            case GrounderCatch.GROUNDERCATCH_MOVING_NORMAL:
                BeginGrounderCatch();
                if (Ball.nBallZ > FieldParm.JUMPCATCH_HEIGHT && checkBoundJump())
                    JumpForHop();
                else
                    PoseStill(FieldingMechanism._GROUNDBALL_CENTER2);
                break;
            // The guard acts as well as asks: when it is true, Dash has already run and nothing is
            // left to do. When it is false, the switch goes on to the case for diving or moving.
            case GrounderCatch.GROUNDERCATCH_DIVING or GrounderCatch.GROUNDERCATCH_MOVING when checkInfieldDash(distance):
                break;
            case GrounderCatch.GROUNDERCATCH_DIVING:
                setSlidingSkillOn();
                break;
            case GrounderCatch.GROUNDERCATCH_MOVING:
                BeginGrounderCatch();
                Pose(FieldingMechanism._GROUNDBALL_FORE_BACK, 0.6f, loops: true);
                ShowSideThrow();
                break;
            default:
                AwaitOrCharge(distance);
                break;
        }
    }

    private void BeginGrounderCatch()
    {
        setState(FielderAction._FIELDING, ActionStep._GROUNDER_SPECIAL);
        nFielderDir = FieldingMechanism.getGrounderDir(nFielderDir);
        curTime = moveStep = 0;
        nLastDir = -1;
    }

    private void JumpForHop()
    {
        if (!Shows(SkillIndex.JumpCatch))
        {
            // Without the skill for the leap he lets the high hop go and stops.
            setStop(false);
            return;
        }

        field.skillEffect(this, SkillIndex.JumpCatch, true, true);
        setCatch(false, true, true);
        JumpUp();
    }

    private void ShowSideThrow()
    {
        var (spins, leaps) = (Shows(SkillIndex.AcrobaticThrow), Shows(SkillIndex.ReverseJumpThrow));
        if (!bCatchErrorFlag && (spins || leaps))
            field.setZoomTo(1.8f, 0.2f);
        // The spin needs a run away from first base (dX below 0), the reverse jump one towards it.
        // With dX at 0 neither shows, though the zoom may already have begun.
        if (!(spins && dX < 0) && !(leaps && dX > 0))
            return;
        if (spins)
            setSkillEffect(SkillIndex.AcrobaticThrow);
        if (leaps)
            setSkillEffect(SkillIndex.ReverseJumpThrow);
    }

    private void AwaitOrCharge(float distance)
    {
        // Any one of a long distance, a pitcher exception, a bunt or a first angle of -50 or lower
        // is enough to consider a charge.
        if (distance <= FieldParm.TOSS_DISTANCE && !field.bPitcherException && !field.batter.bBuntHit && Ball.firstAngleZ > -50)
        {
            AwaitGrounder();
            return;
        }

        bDashCatchTry = true;
        // Brings the speed to the scale of dashBands. A speed of 600 gives 10.8: from 240 away the
        // band (12, 230) makes him dash, from 200 none fits and he waits, unless DashThrow shows.
        var pace = Ball.speed * SpeedInView;
        if (IsOutfielder)
            ChargeFromOutfield(pace);
        else if (Shows(SkillIndex.DashThrow) || infieldDashBallState(pace, distance))
            Dash();
        else
            AwaitGrounder();
    }

    private void ChargeFromOutfield(float pace)
    {
        if (pace >= FieldingMechanism.RANGE_OUT_DASH_CHECK_SPEED)
        {
            AwaitGrounder();
        }
        else if (field.flyCatchFielder >= 0)
        {
            setStop(false);
        }
        else
        {
            TurnTo(Ball.nBallX, Ball.nBallY, DeadZone);
            nLastDir = -1;
            setBallChase(true);
        }
    }

    private void Dash()
    {
        // The direction is looked up by position, not by where the ball lies.
        nFielderDir = FieldingMechanism.getDashDir(posIndex);
        nLastDir = -1;
        setBallChase(IsQuickOnDash);
    }

    private void AwaitGrounder()
    {
        TurnTo(field.homeX, field.homeY, DeadZone);
        nLastDir = -1;
        setCatchReady(false, false, false);
    }

    private void ApproachDeepFly()
    {
        if (Ball.bBound && IsNearDestination(FieldingMechanism.RANGE_FIELDING))
        {
            TurnTo(field.homeX, field.homeY, DeadZone);
            setStop(false);
        }

        // Also runs after the stop above, so a ball already past an outfielder still sends him
        // after it.
        ChaseIfPast();
    }

    /// <summary>An outfielder turns round for a ball that has passed him, or that lies somewhere.</summary>
    private void ChaseIfPast()
    {
        // Greater y lies further out, so a ball at 1200 has passed a fielder at 1000. Infielders
        // never turn round here.
        if (IsOutfielder && (posY < Ball.nBallY || Ball.bFenceCol || Ball.bBallStop))
            setBallChase(false);
    }

    /// <summary>He won't get it, and comes as near as he can before he does something else.</summary>
    private void ApproachInVain()
    {
        if (curTime >= fieldingTime)
        {
            Halt();
            WatchBall();
        }

        // Waits while the ball can still come: with him at y 1000, a grounder at 950 keeps him
        // waiting and one at 970 does not. For a fly ball he waits until it bounces.
        if (bGrounderTry ? Ball.nBallY <= posY - 40 : bFlyCatchTry && !Ball.bBound)
            return;
        if (!bGrounderTry || !Ball.bBound)
        {
            if (bGrounderTry)
                setStop(false);
            setSecondMove();
            return;
        }

        // Only a bounced grounder gets this far. He bends for it in vain, and the type is set to
        // GROUNDERCATCH_TRY to tell this from a real catch.
        BeginGrounderCatch();
        grounderCatchType = GrounderCatch.GROUNDERCATCH_TRY;
        PoseStill(FieldingMechanism._GROUNDBALL_FORE_BACK_NOCATCH, loops: true);
    }
}
