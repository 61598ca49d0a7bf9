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
