/*
 * Carries a throw from the wind-up to the release and brings the thrower back to his place.
 * throwingMainFrame moves him along his step until throwReadyDelay, then calls Release once, which
 * sets the ball flying and starts throwingStop. That coroutine ends the follow-through after a
 * second and may send him to cover a base. Played scenes go through setThrowPreCondition instead,
 * and setThrowConditionAfterCatch releases without a wind-up.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// The ball leaves his hand, and he gets back to his place.
public partial class Fielder
{
    public void throwingMainFrame()
    {
        // With a stop rate of 0.8 and a delay of one second he steps for 0.8 seconds and stands
        // still for the rest.
        if (curTime < throwReadyDelay * throwStopRate)
        {
            posX += tdX * deltaTime;
            posY += tdY * deltaTime;
        }

        // bTimeScaleForThrow makes this happen once per throw; it is cleared again after the
        // release.
        if (!bTimeScaleForThrow && curTime > throwReadyDelay / 2)
        {
            field.setTimeScale(1, true);
            bTimeScaleForThrow = true;
        }

        // bThrow stays set until throwingStop clears it, so later frames can't release a second
        // time.
        if (curTime < throwReadyDelay || bThrow)
            return;
        // Joined with the field's flag, not written over it, so an error noted there earlier
        // survives.
        field.bThrowErrorFlag |= bThrowErrorFlag;
        bThrowErrorFlag = field.bNoCheckReThrow = false;
        Ball.bCameraBallMove = true;
        // Has to come before Release, which zeroes tdX and tdY. A step of 40 at a rate of 0.9
        // moves him 36 at once.
        posX += tdX * throwMoveRate;
        posY += tdY * throwMoveRate;
        Release();
        bTimeScaleForThrow = false;
        soundmanager.Instance.PlaySound(SoundType.Throwing, 0);
    }

    /// <summary>Follows through, and covers again if he is needed.</summary>
    public IEnumerator<Wait> throwingStop()
    {
        yield return Wait.Seconds(1);
        bThrow = false;
        // If something else has taken him over meanwhile, his position and state are left to that.
        if (actState is not (FielderAction._THROWING or FielderAction._NOTHING_STATE))
            yield break;
        bSpecialAnim = noDelayAnim = false;
        // The clip has moved him without changing his position; the gap is caught up here, then
        // zeroed.
        posX += throwGabX;
        posY += throwGabY;
        throwGabX = throwGabY = 0;
        setStop(false);
        // Lets setStop take effect for a step; he covers only if he has come to _STANDBY.
        yield return Wait.Step;
        if (actState != FielderAction._STANDBY)
            yield break;
        if (posIndex == _THIRDBASEMAN)
            CoverIfNeeded(FieldParm.THIRDBASE_INDEX);
        else if (IsMiddleInfielder)
            CoverIfNeeded(FieldParm.SECONDBASE_INDEX);
    }

    /// <summary>Gets ready for a throw that belongs to a played scene.</summary>
    public void setThrowPreCondition(float throwRate)
    {
        // First, because it also clears bThrowZoom, which is set below.
        ClearThrow();
        (tStartX, tStartY, tStartZ) = (posX, posY, ThrowHeight);
        field.curThrowIndex = field.nFirstThrower = posIndex;
        field.bThrowZoom = field.bThrowing = true;
        bThrowErrorFlag = false;
        (dstBaseX, dstBaseY) = field.nTargetIndex == FieldParm.Rounding
            ? (field.fielder[_PITCHER].posX, field.fielder[_PITCHER].posY)
            : BasePoint(field.nTargetIndex);
        Ball.setThrowingCamera(dstBaseX, dstBaseY);
        tSpeed = THROW_SPEED * throwRate;
        Send(THROW_WRIST, false);
    }

    public void setThrowConditionAfterCatch()
    {
        (Ball.nBallX, Ball.nBallY) = (posX, posY);
        Ball.checkScroll();
        Ball.setDraw(false);
        Release();
    }

    /// <summary>He has the ball that was hit.</summary>
    public void setFieldingCatchCondition(bool bFlyCatch)
    {
        if (bFlyCatch)
            TakeFly();
        field.nCatchIndex = posIndex;
        Ball.setBallCatched(posIndex, posX, posY);
    }

    private void Release()
    {
        throwTypeFirstBase = ThrowType._NORMAL;
        tdX = tdY = 0;
        Ball.setActive(true);
        Ball.setBallThrow();
        Ball.curTime = 0;
        Ball.bBallHidden = true;
        bThrow = true;
        Run(throwingStop());
        field.throwTic = getThrowTic();
        field.setThrowingZoom(posIndex);
        field.setTimeScale(1, false);
        Ball.setParticleDraw(field.bBallTail, 0.1f);
        Ball.setThrowingCamera();
        field.bFirstThrow = true;
        Ball.checkBallDeadThrow(field.nTargetIndex);
    }
}
