/*
 * Runs a steal from the order to the break, and a pick-off from the throw to the call.
 * set_Steal_Pickoff raises the flags; checkSteal then starts the wait that stealFrame ends with
 * BreakForSteal. For a pick-off, setPickOff places him off the base and pickoffFrame takes him
 * back through the Dive steps until CallAtBase gives a result for EndDive. Both share curTime as
 * their clock, so it is set to 0 whenever a wait begins.
 */
namespace LateInnings;

// Steals and throws to his base.
public partial class Runner
{
    /// <summary>
    /// Kept as a number in nMotionStep, which the arrival motions use too. After Running he is
    /// either Sliding or Standing, and Over stops pickoffFrame from judging him twice.
    /// </summary>
    private enum Dive { Reacting, Running, Sliding, Standing, Over = 100 }

    public void set_Steal_Pickoff(bool bActive, bool bPickOff)
    {
        if (bPickOff)
        {
            bPickOffFlag = field.bFieldPickOffFlag = bActive;
            pickOffDelay = RunningMechnism.STEAL_DELAY;
            return;
        }

        bStealFlag = field.bFieldStealFlag = bActive;
        // Calling the steal off leaves this set; TakeLead reads it and clears it.
        bStealFlagReserve |= bActive;
        stealDelay = RunningMechnism.STEAL_DELAY;
        field.bSqueezeFlagOn |= destPos == Home;
    }

    public void setLead() { } // he was placed with his lead

    /// <summary>The pitcher has thrown: he breaks if he was told to.</summary>
    public bool checkSteal()
    {
        if (!bStealFlag)
            return false;
        setDestination(true, false);
        nextState = RunState.MOVE;
        state = RunState.STEAL;
        // stealFrame measures stealDelay from this moment.
        curTime = 0;
        return bRunnerActive = true;
    }

    public void stealFrame()
    {
        if (curTime > stealDelay)
            BreakForSteal();
    }

    /// <summary>Dives back to his base, in time or not as the pitcher's throw was judged.</summary>
    public void setPickOff()
    {
        if (!bPickOffFlag)
            return;
        // The result is settled before he moves: it selects his speed and reaction delay.
        var isOut = run.pickOffState == PickOffState.Out;
        curSpeed = isOut ? RunningMechnism.PICKOFF_OUT_SPEED : RunningMechnism.PICKOFF_SAFE_SPEED;
        pickOffDelay = isOut ? RunningMechnism.PICKOFF_OUT_DELAY : RunningMechnism.PICKOFF_SAFE_DELAY;
        if (isOut)
            Run(setErrorMark(0.3f));
        StandOnBase();
        TakeLead();
        state = RunState.PICKOFF;
        curTime = 0;
        nMotionStep = (int)Dive.Reacting;
    }

    public void pickoffFrame()
    {
        if (nMotionStep == (int)Dive.Reacting)
        {
            if (curTime > pickOffDelay)
                StartBack();
            return;
        }

        if (nMotionStep == (int)Dive.Over)
            return;
        Move();
        // Measured in X alone, at two thirds of the usual sliding range. In later frames
        // CallAtBase is asked once he is in range of the base, and a null answer means asking
        // again next frame.
        if (nMotionStep == (int)Dive.Running && MathF.Abs(posX - dstX) <= RunningMechnism.SLIDING_RANGE * 0.66f)
        {
            nMotionStep = (int)(noSlidingNeeded ? Dive.Standing : Dive.Sliding);
            if (!noSlidingNeeded)
                setSpecialAnim(Facing(RunningMechnism._HEADSLIDING), false);
            noSlidingNeeded = false;
        }
        else if (nMotionStep != (int)Dive.Running && checkBaseRange(posX, dstX, false) &&
            CallAtBase(afterSliding: true) is { } isOut)
        {
            EndDive(isOut);
        }
    }

    /// <summary>Lies on the base until the umpire has called him safe.</summary>
    public IEnumerator<Wait> setBaseHoldAfterPickOff(int curPos, float delay)
    {
        yield return Wait.Seconds(delay);
        // Has to come before the shifts below, since it puts him back on the bare base spot.
        ReturnToBase(true);
        var (x, y, dir, side, hold) = curPos switch
        {
            First => (0, 10, FieldParm._WEST, "SE", "0200_HOLD_TYPE1_W"),
            Second => (-15, 0, FieldParm._SOUTH, "NE", "0200_HOLD_TYPE2_S"),
            _ => (0, 0, FieldParm._EAST, "NW", "0200_HOLD_TYPE1_E"),
        };
        posX += x;
        posY += y;
        nDir = dir;
        LookUp("TEMP_SLIDING_HEAD_" + side, hold, 1);
        if (curPos == First)
            field.fielder[CPlayer._FIRSTBASEMAN].setStop(false);
        field.judge.judge[curPos].callSafe(0);
        voiceManager.Instance.PlaySound(voiceManager.SoundID.SafeCall2);
        field.returnCheck_Steal_Pickoff(0);
    }

    private void BreakForSteal()
    {
        // Uses the common steal rating in place of his own. RUNNER_SPEED_DEFAULT is left alone,
        // and SetPace brings his own pace back.
        curSpeed = RUNNER_SPEED = RunningMechnism.getRunnerSpeed(RunningMechnism.STEAL_SPEED);
        accelRate = RunningMechnism.STEAL_ACCEL;
        Go(forward: true);
    }

    /// <summary>Who meant to steal stands further off, and has to slide.</summary>
    private void TakeLead()
    {
        var isFar = bStealFlagReserve;
        bStealFlagReserve = false;
        noSlidingNeeded = !isFar || currentPos == Third;
        // At first, 1 puts him at (-100, 115) from the base spot and -0.8 at (-28, 70). At second,
        // 1 gives (-130, -65) and -1.3 gives (-15, -7.5). At third he stays on the spot.
        var factor = isFar ? 1 : currentPos == Second ? -1.3f : -0.8f;
        var (backX, backY) = (0f, 0f);
        switch (currentPos)
        {
            case First:
                (posX, posY) = (posX - (60 + (40 * factor)), posY + 90 + (25 * factor));
                (backX, backY) = (-40, 25);
                break;
            case Second:
                (posX, posY) = (posX - (80 + (50 * factor)), posY - (40 + (25 * factor)));
                (backX, backY) = (-50, -25);
                break;
        }

        setDestination(false, false);
        (dstX, dstY) = (dstX + backX, dstY + backY);
        nDir = currentPos switch { First => FieldParm._SOUTHEAST, Second => FieldParm._NORTHEAST, _ => FieldParm._NORTHWEST };
    }

    private void StartBack()
    {
        curTime = 0;
        nMotionStep = (int)Dive.Running;
        (curDX, curDY) = (dX, dY);
        Pose(RunningMechnism._RUN, loops: true);
        playAnim();
        if (usedSkill == SkillIndex.RunnerPickoffDefense)
            ShowUsedSkill();
    }

    private void EndDive(bool isOut)
    {
        run.bPickOffResultOut = isOut;
        if (isOut)
        {
            Manager.checkFieldBonusPickoff();
            setRunnerBench(false, true, true, false);
            runnerGroundOut();
            return;
        }

        // Read before nMotionStep is overwritten. After a slide the safe call and the return check
        // wait for the routine; on his feet he is back at once, without a call.
        var hasSlid = nMotionStep == (int)Dive.Sliding;
        nMotionStep = (int)Dive.Over;
        SetVelocity(0, 0);
        if (hasSlid)
        {
            Settle(setBaseHoldAfterPickOff(currentPos, 0.5f));
            return;
        }

        ReturnToBase(false);
        field.returnCheck_Steal_Pickoff(-1);
    }

    private void ReturnToBase(bool afterSliding)
    {
        // Comes first, so that the place, speed and state set below are the ones that last.
        setArriveBase(afterSliding);
        StandOnBase();
        SetVelocity(0, 0);
        state = RunState.STANDBY;
    }
}
