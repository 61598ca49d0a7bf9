/*
 * Carries a fielder through a fly that he takes drifting, running, leaping or diving. Each frame
 * flyballSpecialFrame moves him, checks the fence and then calls the handler for flyballCatchType.
 * The handlers step through moveStep, wait until the ball is caught or has bounced, and slow him
 * down. They end in EndFlyCatch or setSpecialMoveEnd, which lead to a throw if he has the ball.
 */
namespace LateInnings;

// Flies that he takes on the run, with a leap or with a dive.
public partial class Fielder
{
    private const float SlideOffset = 25, DiveOffset = 50;

    public void flyballSpecialFrame()
    {
        Move();
        checkFence2(Ball.bBound);
        // checkFence2 may just have turned this into a crash or a leap at the fence, and going on
        // would overwrite that.
        if (actState != FielderAction._FIELDING)
            return;
        switch (flyballCatchType)
        {
            case FlyCatch.FLYCATCH_SLOWMOVE:
                CatchDrifting();
                break;
            case FlyCatch.FLYCATCH_FULLSPEED or FlyCatch.FLYCATCH_FULLSPEED_JUMPING:
                CatchRunning();
                break;
            case FlyCatch.FLYCATCH_DIVING:
                CatchDiving();
                break;
        }
    }

    public void setFlyMoveOffsetX(int dir) => Shift(SideOf(dir) * SlideOffset, slides: true);

    public void setFlyDivingOffsetX(int dir) => Shift(SideOf(dir) * DiveOffset, slides: true);

    /// <summary>
    /// Straight up or down needs no shift. A direction just above _SOUTH gives 1, so 25 for a catch
    /// on the move and 50 for a dive.
    /// </summary>
    private static int SideOf(int dir) => dir switch
    {
        FieldParm._NORTH or FieldParm._SOUTH => 0,
        < FieldParm._SOUTH => -1,
        _ => 1,
    };

    private void CatchDrifting()
    {
        if (moveStep == 0)
        {
            if (!IsDown())
                return;
            curTime = 0;
            // Stage 2 makes the catcher stand still, as Slow gets 0 below; the others run out at
            // 0.97.
            moveStep = IsCatcher ? 2 : 1;
            if (IsCatcher)
                nFielderDir = FieldingMechanism.getFlyballDirException(nFielderDir);
            else
                MoveRelay(0.2f);
            Pose(IsCatcher ? FieldingMechanism._CATCHER_FLYBALL : FieldingMechanism._FLYBALL_SLOWCATCH);
            return;
        }

        Slow(moveStep == 1 ? 0.97f : 0);
        if (curTime > FieldingMechanism.TIME_SLOWMOVE_END)
            EndFlyCatch();
    }

    private void CatchRunning()
    {
        switch (moveStep)
        {
            // The condition covers both values, so nothing happens here while the ball is in the
            // air. Stage JumpStep + 1 means that he has already leapt: he gets the skill effect
            // but no new pose, which would cut the leap short.
            case 0 or JumpStep + 1 when IsDown():
                if (flyballCatchType == FlyCatch.FLYCATCH_FULLSPEED_JUMPING && moveStep != 0)
                    field.skillEffect(this, SkillIndex.JumpCatch, true, true);
                SlowDown(0.4f);
                if (moveStep == 0)
                    Pose(FieldingMechanism._FLYBALL_FASTCATCH, 0.65f);
                moveStep = 1;
                break;
            case JumpStep:
                LeapOnTheRun();
                break;
            case 1:
                Slow(0.985f);
                if (curTime > 1.2f)
                    EndFlyCatch();
                break;
        }
    }

    private void LeapOnTheRun()
    {
        var isSideways = nFielderDir is FieldParm._EAST or FieldParm._WEST;
        // He goes up 0.5 seconds before the ball lands, or 1.2 when sideways. For a firstBoundTime
        // of 4 that is after 3.5 or 2.8.
        if (Ball.curTime <= Ball.firstBoundTime - (isSideways ? 1.2f : 0.5f))
            return;
        PlayOnce(Facing("RUNNING_JUMP_CATCH_"), isSideways ? 1 : 0.6f);
        bSpecialAnim = false;
        moveStep = JumpStep + 1;
        Slow(0.8f);
    }

    private void CatchDiving()
    {
        switch (moveStep)
        {
            case 0:
                setSkillEffect(DiveSkill);
                moveStep = 1;
                break;
            case 1 when Ball.bBallCatched:
                field.skillEffect(this, DiveSkill, false, true);
                Pose(FieldingMechanism._FLYBALL_SLIDING);
                SlowDown(0.3f);
                moveStep = 2;
                break;
            // Tested after the catch, so a ball that he holds is never chased.
            case 1 when Ball.bBound:
                setBallChase(false);
                break;
            case 2:
                Slow(curTime < 1 ? 0.98f : 0);
                if (curTime < FieldingMechanism.TIME_SLIDING_END)
                    break;
                Unshift();
                setSpecialMoveEnd(0);
                break;
        }
    }

    private bool IsDown() => Ball.bBallCatched || Ball.bBound;

    private void SlowDown(float relayTime)
    {
        // Time restarts for the stage that follows, and the play goes back to normal speed.
        offsetX = curTime = 0;
        field.setTimeScale(1, false);
        MoveRelay(relayTime);
    }

    /// <summary>Those who wait for his throw go along with him.</summary>
    private void MoveRelay(float time)
    {
        if (IsOutfielder)
            field.setRelayOffsetMove(dX * time, dY * time);
    }

    /// <summary>Comes to a stop. Without the ball he goes after it.</summary>
    private void EndFlyCatch()
    {
        nFielderDir = FieldParm._SOUTH;
        Unshift();
        setStop(IsCatcher);
        // The pose is also played for a ball that has bounced, so it is only here that he finds
        // out whether he has it. He chases it only while it is still in BALL_HIT.
        if (!HasBall)
        {
            if (Ball.step == BallStep.BALL_HIT)
                setBallChase(false);
            return;
        }

        setState(FielderAction._MOTION, ActionStep._MOTION_SET);
        curTime = 0;
    }
}
