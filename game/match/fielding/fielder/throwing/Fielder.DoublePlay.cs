/*
 * Plays the pivot of a double play, from the turn with the ball to the throw or the collision.
 * doublePlayDelay waits out the turn, doublePlayFrame readies the throw, and
 * doublePlaySpecialThrow may replace it with a scene or a quicker type. checkDpBreak stores the
 * runner's skill result in field.dpBreakResult, and checkDoublePlayStop reads it to choose between
 * a knockdown, a dodging throw and an unchanged one.
 */
using System.Numerics;
using static baseballplay.CPlayer;

namespace LateInnings;

// The pivot of a double play, and the runner who tries to break it up.
public partial class Fielder
{
    /// <summary>
    /// Values of field.dpBreakResult. A positive result other than these three, such as 2, lets him
    /// throw, but with the dodging jump.
    /// </summary>
    private const int BreakerIsKnockingDown = 1, PivotStands = 3, PivotIsWarned = 4;

    private Runner? Breaker => Runners.getDestRunner(FieldParm.SECONDBASE_INDEX);

    private SkillIndex PivotSkill =>
        posIndex == _SHORTSTOP && Shows(SkillIndex.Compatibility) ? SkillIndex.Compatibility :
        posIndex == _SECONDBASEMAN && Shows(SkillIndex.Compatibility2) ? SkillIndex.Compatibility2 : SkillIndex.None;

    /// <summary>
    /// Zero and multiples of ten pass: 0, 10 and 20 do, while 12 and negative values don't.
    /// </summary>
    private bool IsPivotToSecond => this.field.doublePlayType >= 0 && this.field.doublePlayType % 10 == 0;

    /// <summary>Turns with the ball before he throws on.</summary>
    public IEnumerator<Wait> doublePlayDelay()
    {
        var time = BASIC_CATCH_DELAY_RATE * 0.5f;
        if (PivotSkill is not SkillIndex.None and var skill)
        {
            field.skillEffect(this, skill, true, true);
            time = 0;
        }
        else if (Shows(SkillIndex.QuickThrow) || Shows(SkillIndex.HustlePlay))
        {
            time /= 2;
        }

        // A breaker's positive result removes the delay, even the halved one, whether or not this
        // is the pivot to second.
        if (Breaker?.skillResult(SkillIndex.RunnerDoublePlayBreaker) > 0)
        {
            if (IsPivotToSecond)
                checkDpBreak();
            time = 0;
        }

        actState = FielderAction._NONE;
        yield return Wait.Seconds(MathF.Max(time, 0.001f));
        setState(FielderAction._MOTION, ActionStep._MOTION_SET);
        // Reset only after the wait, because IsPivotToSecond reads the type above; from here on it
        // answers by the new value.
        field.doublePlayType = FieldParm.NOT_CHECKED;
    }

    public void doublePlayFrame()
    {
        if (curTime < 0.1f)
            return;
        if (IsPivotToSecond)
            checkDpBreak();
        else
            (throwReadyDelay, throwType) = (FieldingMechanism.DELAY_THROW_NORMAL, ThrowType._NORMAL);
        throwSpeedRate = 1;
        setState(FielderAction._MOTION, ActionStep._THROW_READY);
        field.bThrowBallCatched = bThrowableChecked = false;
    }

    /// <summary>Answers whether a played scene has taken over.</summary>
    public bool doublePlaySpecialThrow()
    {
        if (field.nTargetIndex != FieldParm.FIRSTBASE_INDEX || field.nThrowingTime == 0 || !IsMiddleInfielder)
            return false;
        if (PivotSkill == SkillIndex.Compatibility)
        {
            Run(bareHandCatchCombination());
            return true;
        }

        // These branches only change the delay and type of the throw and still fall through to
        // false, so the caller goes on with the ordinary throw.
        if (Shows(SkillIndex.QuickThrow) || Shows(SkillIndex.HustlePlay))
        {
            ShowSkill(SkillIndex.QuickThrow, SkillIndex.HustlePlay);
            (throwReadyDelay, throwType) = (FieldingMechanism.DELAY_THROW_SIDEQUICK, ThrowType._INFIELD_SIDE_QUICK);
        }
        else if (PivotSkill == SkillIndex.Compatibility2)
        {
            (throwReadyDelay, throwType) = (FieldingMechanism.DELAY_THROW_SIDEDASH, ThrowType._INFIELD_SIDE_DASH);
        }

        return false;
    }

    /// <summary>A runner slides into the pivot. Answers whether that costs the throw.</summary>
    public bool checkDoublePlayStop()
    {
        if (!IsMiddleInfielder || field.dpBreakResult <= 0)
            return false;
        // His own skill, or an active one of the other middle infielder, overwrites the result
        // before the knockdown test. With a result of 1, a shortstop who shows his skill gets 3
        // and keeps his feet and his throw type; without any skill the 1 stays and he goes down.
        if (PivotSkill != SkillIndex.None)
            field.dpBreakResult = posIndex == _SHORTSTOP ? PivotStands : PivotIsWarned;
        else if (field.fielder[OtherMiddle(posIndex)].bCompatibilityActive)
            field.dpBreakResult = PivotIsWarned;
        if (Breaker is { } runner)
        {
            field.skillRunnerEffect(runner, SkillIndex.RunnerDoublePlayBreaker, true, true);
            Hud.BlockEffect(Node);
        }

        field.setZoomTo(1.5f, 0.3f);
        if (field.dpBreakResult == BreakerIsKnockingDown)
        {
            setDoublePlayStop();
            CameraManager.FieldCameraShake(0.25f, 20);
            return true;
        }

        if (field.dpBreakResult is not (PivotStands or PivotIsWarned))
            (throwReadyDelay, throwType) = (FieldingMechanism.DELAY_THROW_JUMPING, ThrowType._INFIELD_DODGE);
        return false;
    }

    /// <summary>He is knocked down, and won't throw any more in this play.</summary>
    public void setDoublePlayStop()
    {
        setState(FielderAction._COLLISION, ActionStep._DOUBLEPLAY_STOP);
        PlayOnce("0301_2B_CRASH");
        anim.State.Queue(0, "0000_HOLD_SE", true, 2);
        nFielderDir = FieldParm._EAST;
        throwAgainState = FieldParm.ThrowAgain.NoThrow;
        (dX, dY, curTime) = (-FIELDER_SPEED / 2, 0, 0);
        var place = Node.Position + new Vector3(40, 0, -3);
        Util.DestroyObject(Util.Load("MainGame/prefabs/skeleton/effect/fieldGroundEffectPrefab", null, place), 3);
    }

    /// <summary>The runner is near enough to go for the pivot.</summary>
    public void checkDpBreak()
    {
        // Exactly halfway is still too far away. An early return leaves dpBreakResult as it was,
        // so an earlier result survives.
        if (Breaker is not { } runner || runner.basePositionRate() <= 0.5f)
            return;
        field.dpBreakResult = runner.skillResult(SkillIndex.RunnerDoublePlayBreaker);
        if (field.dpBreakResult > 0)
            runner.setDoublePlayStopOn();
    }
}
