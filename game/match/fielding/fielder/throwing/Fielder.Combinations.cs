using static baseballplay.CPlayer;

namespace LateInnings;

// Scenes that the middle infielders play together when they turn two.
public partial class Fielder
{
    private const float SceneLength = 3;

    /// <summary>The second baseman flips the ball out of his glove.</summary>
    public IEnumerator<Wait> globeTossCombination()
    {
        field.skillEffect(this, SkillIndex.Compatibility2, true, true);
        field.setZoomTo(2, 0.5f);
        BeginScene("5031_GLOVE_TOSS_INFIELD_W");
        yield return AwaitRelease();
        Halt();
        ThrowInScene();
        var partner = field.fielder[_SHORTSTOP];
        if (Manager.nOutCount <= 1 && partner.Shows(SkillIndex.Compatibility))
            partner.Run(partner.bareHandCatchCombination());
        yield return Wait.Seconds(SceneLength);
        EndScene();
    }

    /// <summary>The shortstop takes it with his bare hand and throws to first in the air.</summary>
    public IEnumerator<Wait> bareHandCatchCombination()
    {
        if (field.dpBreakResult > 0 && Breaker is { } runner)
            field.skillRunnerEffect(
                runner, SkillIndex.RunnerDoublePlayBreaker, true, field.dpBreakResult == BreakerIsKnockingDown);
        field.setZoomTo(1.9f, 0.2f);
        bSpecialAnim = noDelayAnim = true;
        var time = MathF.Max(0.5f * Ball.throwingTime, 0.1f);
        dX = MyMath.SetMinMax((field.secondX - posX) / time, 0.7f * dX, dX);
        dY = MyMath.SetMinMax((field.secondY - posY) / time, 0.7f * dY, dY);
        yield return Wait.Until(() => Ball.step != BallStep.BALL_THROW, SceneLength);

        BeginScene("5050_SS_BAREHANDCATCH_JUMPTHROW_SE");
        (dX, dY) = (150, 0);
        field.nTargetIndex = FieldParm.FIRSTBASE_INDEX;
        setThrowPreCondition(1);
        yield return AwaitRelease();
        Halt();
        ThrowInScene();
        yield return Wait.Seconds(SceneLength);
        EndScene();
    }

    private void BeginScene(string motion)
    {
        actState = FielderAction._NOTHING_STATE;
        noDelayAnim = true;
        bThrowAnimFlag = false;
        PlayOnce(motion);
    }

    /// <summary>The ball leaves his hand when the motion says so, or soon when it doesn't say.</summary>
    private Wait AwaitRelease()
    {
        var end = Clock.Now + throwReadyDelay;
        return Wait.Until(() =>
        {
            posX += dX * deltaTime;
            return bThrowAnimFlag || Clock.Now >= end;
        });
    }

    private void ThrowInScene()
    {
        bThrowAnimFlag = false;
        setThrowConditionAfterCatch();
        Ball.bCameraBallMove = field.bFieldingSkillActive = true;
    }

    private void EndScene()
    {
        if (actState == FielderAction._NOTHING_STATE)
            setStop(false);
        bSpecialAnim = noDelayAnim = false;
    }
}
