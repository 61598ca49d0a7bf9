/*
 * Settles what comes of it when the ball reaches a fielder who leaps, dives or runs for it.
 * Grounders go by the error flag and bFieldSkillSuccess, flies by flyballCatchType, and liners by
 * the roll for JumpCatch and the height of the ball. A catch goes through setCatch, a failure
 * through a juggle, a miss or an error event.
 */
namespace LateInnings;

// Balls that he leaps, dives or runs for: whether he holds them.
public partial class Fielder
{
    private void MeetSpecialGrounder()
    {
        if (!bCatchErrorFlag && bFieldSkillSuccess)
        {
            setCatch(false, false, true);
            return;
        }

        // A dive belongs to neither group, so a failed one can't be juggled and ends in the error
        // event.
        var isOnTheMove = grounderCatchType is GrounderCatch.GROUNDERCATCH_MOVING or GrounderCatch.GROUNDERCATCH_TRY;
        var isInFront = grounderCatchType is GrounderCatch.GROUNDERCATCH_MOVING_NORMAL or
            GrounderCatch.GROUNDERCATCH_CATCH_AND_THROW;
        if (bCatchErrorFlag && checkJuggle() && (isOnTheMove || isInFront))
        {
            if (isInFront)
                nFielderDir = FieldParm._SOUTH;
            Run(setJuggleCatch(true, isInFront ? 0.96f : 0.975f));
        }
        else if (bCatchErrorFlag && grounderCatchType == GrounderCatch.GROUNDERCATCH_MOVING)
        {
            Miss("GROUNDBALL_MISS_CATCH_S", isDash: true);
        }
        else
        {
            Run(setErrorEvent(false, false, true, false));
        }
    }

    private void MeetSpecialFly()
    {
        var (delay, isSpecial) = flyballCatchType switch
        {
            FlyCatch.FLYCATCH_SLOWMOVE or FlyCatch.FLYCATCH_FULLSPEED => (0.5f, false),
            FlyCatch.FLYCATCH_FULLSPEED_JUMPING => (0.5f, true),
            FlyCatch.FLYCATCH_DIVING => (0.7f, true),
            FlyCatch.FLYCATCH_JUMPING => (1, true),
            _ => (0, false),
        };
        // A delay of 0 marks the kinds that aren't handled here, and they leave without a catch.
        if (delay == 0)
            return;
        field.bDelayedCall = true;
        field.delayedCallTime = delay;
        if (flyballCatchType == FlyCatch.FLYCATCH_SLOWMOVE)
            Pose(getRunIndexStr(), RunPace, loops: true);
        setCatch(true, false, isSpecial);
    }

    private void MeetLiner()
    {
        var result = skillResult(SkillIndex.JumpCatch);
        // Height overrules the roll: at 120 or more he leaps in vain even with a result of 1.
        // Below that, 1 is a catch and a higher result an error.
        if (result <= 0 || Ball.nBallZ >= 120)
        {
            setNoCatchCollider(true);
            (actState, aStep) = (FielderAction._STANDBY, ActionStep._NONE);
            PoseJump();
        }
        else if (result == 1)
        {
            CatchInLeap(isFly: true);
            bJumpingCatchAvail = false;
        }
        else
        {
            Ball.setBound();
            Run(setErrorEvent(false, false, true, false));
            PoseJump();
        }
    }

    private void CatchInLeap(bool isFly)
    {
        field.skillEffect(this, SkillIndex.JumpCatch, true, true);
        Manager.poIndex = posIndex;
        Manager.setOutFlag(BallPlayManager._PO_FLAG);
        setCatch(isFly, true, true);
        JumpUp();
    }

    private void JumpUp()
    {
        catchDelayRate = 1.5f;
        field.bFieldingSkillActive = true;
        PoseJump();
    }

    private void PoseJump()
    {
        // The direction is corrected before Pose, for leaps with and without the ball alike.
        nFielderDir = FieldingMechanism.getJumpCatchException(nFielderDir, posIndex);
        Pose(FieldingMechanism._FLYBALL_CENTER_JUMP);
    }
}
