using System.Numerics;

namespace LateInnings;

// What happens at the outfield fence: leaps for home runs, and crashes.
public partial class Fielder
{
    private const float LeapHeight = 600, EnoughTime = 0.18f;

    /// <summary>Runs to the fence and goes up for a ball that would be a home run.</summary>
    /// <param name="delayT">Seconds until it comes down.</param>
    public IEnumerator<Wait> setHomerunStealDelay(float delayT)
    {
        voiceManager.Instance.SoundStop();
        field.skillEffect(this, SkillIndex.HomerunSteal, true, true);
        noDelayAnim = true;
        var hidden = Ball.bHomeRunGuess ? -1000 : 200;
        var fence = Ball.getFencePosition();
        actState = FielderAction._NOTHING_STATE;
        (dX, dY) = ((fence.X - posX) * 2, (fence.Y - posY) * 2);
        var target = fence with { X = fence.X + (dX > 0 ? 30 : -30) };
        while (Ball.nBallZ > LeapHeight && Ball.step == BallStep.BALL_HIT)
        {
            delayT -= deltaTime;
            Approach(fence);
            yield return Wait.Step;
        }

        delayT = MathF.Max(delayT, 0.1f);
        Leap(target, delayT);
        for (var time = deltaTime; time <= delayT && !Ball.bBallCatched && !Ball.bBound; time += deltaTime)
        {
            if (Ball.spr.IsVisible && hidden > Ball.nBallZ + (Ball.nBallDZ * deltaTime))
            {
                Ball.setDraw(false);
                Ball.setParticleDraw(false, 0.1f);
            }

            Move();
            yield return Wait.Step;
        }

        var isTooLate = Ball.bBound && !Ball.bBallCatched;
        if (!isTooLate)
            TakeFromFence();
        yield return Wait.Seconds(1);
        bSpecialAnim = noDelayAnim = false;
        if (isTooLate)
        {
            setStop(false);
            yield break;
        }

        setState(FielderAction._MOTION, ActionStep._MOTION_SET);
        curTime = 0;
    }

    /// <summary>Runs into the fence with the ball in his glove.</summary>
    public IEnumerator<Wait> setFenceColAfterCatch()
    {
        ShakeFence();
        setStop(false);
        PlayOnce(Facing(FieldingMechanism._CRASH));
        actState = FielderAction._NOTHING_STATE;
        yield return Wait.Seconds(1);
        bSpecialAnim = false;
        setState(FielderAction._MOTION, ActionStep._MOTION_SET);
        curTime = 0;
    }

    private void Approach(Vector2 fence)
    {
        Move();
        if (MathF.Abs(posX - fence.X) < 5)
            dX = 0;
        if (MathF.Abs(posY - fence.Y) < 5)
            dY = 0;
        if (dX != 0 || dY != 0 || !bSpecialAnim)
            return;
        PlayOnce("0000_HOLD_S");
        bSpecialAnim = false;
    }

    private void Leap(Vector2 target, float time)
    {
        nFielderDir = MathF.Abs(Ball.firstAngle) < 18 ? FieldParm._NORTH :
            Ball.firstAngle < 0 ? FieldParm._NORTHEAST : FieldParm._NORTHWEST;
        (dX, dY) = ((target.X - posX) * 0.5f / time, (target.Y - posY) * 0.5f / time);
        PlayOnce(Facing("FENCE_JUMP_CATCH_"));
        Ball.setDraw(true);
    }

    private void TakeFromFence()
    {
        field.bFieldingSkillActive = true;
        Ball.bHomeRunGuess = Ball.bHomeRunCall = false;
        if (!Ball.bBallCatched)
            setFieldingCatchCondition(true);
        field.setZoomTo(1.8f, 0.5f);
        Halt();
    }

    private void ShakeFence()
    {
        var place = Node.Position;
        field.setFieldCollisionEffect(place.X + (dX / 4), place.Y + (dY / 4));
    }

    /// <summary>Runs out against the fence. One who comes back from it isn't held by it.</summary>
    private bool IsAtFence() => IsOutfielder && screenY >= Park.fence_left_poleY &&
        (dX * (posX - field.homeX)) + (dY * (posY - field.homeY)) > 0 &&
        Ball.fenceEquation(posX, FieldParm.ScreenY(posY) + 15, false);

    /// <summary>The ball comes down where he stands at the fence, and he has what it takes to go up for it.</summary>
    private bool CanStealHomerun() => !Ball.bBound && Ball.step == BallStep.BALL_HIT &&
        DistanceTo(Ball.nFirstBoundX, Ball.nFirstBoundY) < FieldingMechanism.HOMERUN_STEAL_DISTANCE &&
        (field.bHomerunStealTry || (bFlyCatchAvail && skillResult(SkillIndex.HomerunSteal) == 1));

    private void StartHomerunSteal() => Run(setHomerunStealDelay(Ball.firstBoundTime - Ball.curTime - EnoughTime));
}
