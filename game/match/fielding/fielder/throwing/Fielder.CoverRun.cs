/*
 * Carries a fielder to a place he has to cover, and starts the easy throw round the infield.
 * moveReadyFrame holds him for StartDelay, then movingFrame steps him on until curTime reaches
 * fieldingTime and sets him exactly on dstX and dstY. At a base, ArriveAtBase decides whether he
 * simply stops or goes on with a ball or a tag. setRoundingReady uses the same movement without a
 * time limit, and movingFrame ends it through setRounding.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// On the way to a base, a relay or a place behind one.
public partial class Fielder
{
    public void moveReadyFrame()
    {
        if (curTime < StartDelay())
            return;
        Pose(getRunIndexStr(), RunPace, loops: true);
        aStep = ActionStep._MOVING;
        curTime = 0;
    }

    public void movingFrame()
    {
        Move();
        if (field.nCarrierIndex == posIndex && !bBaseCovering && Ball.step == BallStep.BALL_CARRY && setRecheckThrow2())
            return;
        // The stroll has NoLimit as its fieldingTime, so arrival can't end it; this timer does,
        // after 1 second for a relay man and half a second for others.
        if (bRoundingReady && curTime > (bRelayPositioning ? 1 : 0.5f))
        {
            setRounding();
            return;
        }

        checkFence();
        if (actState != FielderAction._MOVE || curTime < fieldingTime)
            return;
        (posX, posY) = (dstX, dstY);
        if (!bBaseCovering)
            nFielderDir = FieldParm.getDir(angleDir);
        else if (ArriveAtBase())
            return;
        setStop(false);
    }

    /// <summary>After an out the ball may go round the infield: he strolls towards whoever threw first.</summary>
    public void setRoundingReady()
    {
        if (field.nFirstThrower < 0 || field.nFirstThrower == posIndex)
            return;
        var first = field.fielder[field.nFirstThrower];
        setState(FielderAction._MOVE, ActionStep._MOVING);
        RunTo(first.posX, first.posY, FIELDER_SPEED / 2);
        (curTime, fieldingTime) = (0, NoLimit);
        bRoundingReady = true;
    }

    /// <summary>An easy throw to whoever threw first.</summary>
    public void setRounding()
    {
        bRoundingReady = false;
        setStop(false);
        var first = field.fielder[field.nFirstThrower];
        (dstBaseX, dstBaseY) = (first.posX, first.posY);
        (tStartX, tStartY, tStartZ) = (posX, posY, FieldParm.BALL_INIT_HEIGHT);
        tSpeed = 0.63f * THROW_SPEED;
        field.nTargetIndex = FieldParm.Rounding;
        Ball.bBallDeadState = true;
        Pose(FieldingMechanism._THROW_NORMAL);
        Send(THROW_WRIST, false);
        Release();
    }

    /// <summary>
    /// A covering pitcher waits DELAY_COVER even when the grounder is known; other covering
    /// fielders then leave at once.
    /// </summary>
    private float StartDelay()
    {
        if (!bPositionCovering && !bBaseCovering)
            return FIELD_DELAY;
        var isKnown = field.bGrounderAvailble || field.bInfieldThrowErrorFlag;
        return isKnown && posIndex != _PITCHER ? 0 : FieldingMechanism.DELAY_COVER;
    }

    /// <summary>Answers whether he has something to do there with the ball.</summary>
    private bool ArriveAtBase()
    {
        field.setBaseCover(nCoveringIndex);
        if (IsCatcher && nCoveringIndex == FieldParm.HOMEBASE_INDEX && Runners.bHomeSteal && field.bFieldStealFlag)
        {
            setHomeStealTag();
            return true;
        }

        // movingCatchCheck sets bTossTaked when he takes the ball on the run, so reaching the base
        // now counts as the catch there. Both flags are cleared so that one ball is handled once.
        if (!bTossTaked && !bThrowErrorCoverd)
            return false;
        bTossTaked = bThrowErrorCoverd = false;
        Ball.step = BallStep.BALL_THROW_CATCH;
        Runners.bBallOnBase[nCoveringIndex] = true;
        Pose(getHoldIndexStr(), loops: true);
        Halt();
        setState(FielderAction._MOTION, ActionStep._MOTION_SET);
        curTime = 0;
        return true;
    }
}
