/*
 * Plays a tag from the moment the ball arrives until the next decision. tagDelay puts the fielder
 * into the tagging step and setTagMotion picks the clip; taggingFrame then advances moveStep from
 * putting the ball on the base, through the safe call, to LookForNextOut, which ends the tag or
 * throws on. For a catcher at home the choice of clip also leaves a result in tagState, which
 * afterTagMotion later consumes. The long tag is a separate timed wait that leads back to the
 * throwing decision.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// Tags: at a base that nobody is forced to, the ball waits for the runner.
public partial class Fielder
{
    /// <summary>The catcher has put out a runner at the plate.</summary>
    public void afterTagMotion()
    {
        if (tagState == Blocked)
        {
            PlayOnce("9702_CATCHER_BLOCK_WIN");
            Runners.GetOutRunner(FieldParm.HOMEBASE_INDEX)?.setRunnerCrushFail(false);
        }
        else if (tagState == Tagged)
        {
            PlayOnce("9700_CATCHER_TAG_WIN");
        }
        else
        {
            // With no result pending, throwAgainState stays as it is, so he may still throw.
            return;
        }

        // setThrow and throwingMotionMainFrame act on Available, so this keeps him from throwing
        // after the play at the plate.
        throwAgainState = FieldParm.ThrowAgain.NoThrow;
        tagState = -1;
    }

    /// <summary>The catcher meets a runner who slides with a skill.</summary>
    public void catcherSlidingSkillReaction() => PlayOnce("9700_CATCHER_TAG_NE");

    /// <summary>The catcher comes up with the pitch before he throws at a stealing runner.</summary>
    public void setLongTagState()
    {
        longTagDelay = FieldingMechanism.DELAY_LONGTAG;
        setState(FielderAction._CATCHER_LONG_TAG, ActionStep._NONE);
        curTime = 0;
    }

    public void longTagFrame()
    {
        if (curTime <= longTagDelay)
            return;
        // ThrowPace multiplies by this rate, so a rate left from earlier doesn't change the coming
        // throw.
        throwSpeedRate = 1;
        setState(FielderAction._MOTION, ActionStep._MOTION_SET);
    }

    public void tagDelay()
    {
        // Cleared before the check, so the pending tag is used up even when the field has tag
        // delays off.
        isTagPending = false;
        if (!field.bTagDelayOn)
            return;
        setState(FielderAction._THROWING_CATCH, ActionStep._TAGGING);
        setTagMotion();
    }

    public void setTagMotion()
    {
        field.setTimeScale(1, false);
        PlayOnce(TagMotion(field.nTargetIndex));
    }

    public void taggingFrame()
    {
        // The steps below don't reset curTime, so once the delay has passed each call takes the
        // next step. The check on the index also protects the array lookups.
        if (curTime < taggingDelay || field.nTargetIndex < 0)
            return;
        var target = field.nTargetIndex;
        switch (moveStep)
        {
            case 0:
                // From here on setThrow refuses a throw to this base and stops the fielder
                // instead.
                Runners.bBallOnBase[target] = true;
                moveStep = 1;
                break;
            case 1:
                if (!Runners.bOnRunning[target])
                    field.checkSafeCall(target, BaseState.None);
                field.returnCheck(-3);
                moveStep = 2;
                break;
            default:
                LookForNextOut(target);
                break;
        }
    }

    /// <summary>The runner is there, or another one has gone further: the tag is over.</summary>
    private void LookForNextOut(int target)
    {
        // bSpecialAnim has to go, or motionSetFrame would hold the next decision back while
        // curTime is short.
        if (Runners.bOnBase[target])
        {
            bSpecialAnim = false;
            setState(FielderAction._MOTION, ActionStep._MOTION_SET);
            curTime = 0;
            return;
        }

        // From here the base is read from the field again, not from the parameter: if it were
        // still the old one with the ball on it, setThrow would stop him.
        if (!field.checkTagWaitEnd() || Manager.nOutCount > 1 || Manager.bThreeOutChange ||
            Runners.getDestRunner(field.nTargetIndex) is not { state: RunState.MOVE })
            return;
        bThrowAvailable = true;
        bSpecialAnim = false;
        setThrow(field.getBaseCoverIndex(field.nTargetIndex), false);
    }

    /// <summary>
    /// Values of tagState; -1 means that nothing is left to settle.
    /// </summary>
    private const int Tagged = 100, Blocked = 200;

    private string TagMotion(int target)
    {
        if (target == FieldParm.HOMEBASE_INDEX)
            return IsCatcher ? TagAtPlate() : "6100_TAG_1B_TYPE1";
        // A runner on his way back to second or third gets a fixed clip, before the thrower is
        // looked at.
        if (target is FieldParm.SECONDBASE_INDEX or FieldParm.THIRDBASE_INDEX &&
            Runners.getDestMovingRunner(target) is { bMoveForward: false })
            return target == FieldParm.SECONDBASE_INDEX ? "6100_TAG_1B_TYPE1" : "6100_TAG_2B_TYPE3";
        // Chosen by base and by who threw. For an outfield throw to second the angle of the hit
        // decides: 5 gives TYPE3, -10 gives TYPE1, and -15 or less gives TYPE2. A pickoff throw to
        // second from below _CENTERFIELDER falls through to the last arm.
        return (target, field.curThrowIndex) switch
        {
            (FieldParm.SECONDBASE_INDEX, < _CENTERFIELDER) when !field.bFieldPickOffFlag => "6100_TAG_2B_TYPE3",
            (FieldParm.SECONDBASE_INDEX, >= _CENTERFIELDER) => Ball.firstAngle switch
            {
                > 0 => "6100_TAG_2B_TYPE3",
                > -15 => "6100_TAG_2B_TYPE1",
                _ => "6100_TAG_2B_TYPE2",
            },
            (FieldParm.THIRDBASE_INDEX, <= _FIRSTBASEMAN) => "6100_TAG_3B_TYPE3",
            (FieldParm.THIRDBASE_INDEX, _LEFTFIELDER) => "6100_TAG_3B_TYPE1",
            (FieldParm.THIRDBASE_INDEX, _CENTERFIELDER) when Ball.firstAngle > 0 => "6100_TAG_3B_TYPE1",
            (FieldParm.THIRDBASE_INDEX, _) => "6100_TAG_3B_TYPE2",
            _ => "6100_TAG_1B_TYPE1",
        };
    }

    /// <summary>
    /// Not a plain lookup: it sets tagState for afterTagMotion and, on a slide, moves the catcher
    /// by 15, so a second call would move him again.
    /// </summary>
    private string TagAtPlate()
    {
        var isSlide = Runners.homeShobu == HomeShobu._SLIDING;
        tagState = isSlide ? Tagged : Blocked;
        if (isSlide)
            posX += 15;
        return (isSlide ? FieldingMechanism._CATCHER_TAG : FieldingMechanism._CATCHER_BLOCK) +
            FieldParm._dir[FieldingMechanism.getCatcherTagException(nFielderDir)];
    }
}
