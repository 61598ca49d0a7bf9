/*
 * Puts a runner on a base with his pace, lead and waiting pose, and offers him the chance to run
 * on. On arrival setStandby derives destPos from currentPos, picks slide type and pace, and either
 * hands over to the arrival motions or goes straight to STANDBY. firstBaseSafeFrame and
 * secondBaseFrame then step those motions through nMotionStep. Delayed poses run in the one
 * routine held in pose; they shift posX and posY by adding, so a placement starts again from
 * StandOnBase.
 */
namespace LateInnings;

// On a base: where he stands, and how he came to stand there.
public partial class Runner
{
    /// <summary>Leads before a pitch, from the spot on the base.</summary>
    private static readonly (int X, int Y)[] leads = [(-98, 70), (-112, -14), (28, -126), (0, 0)];

    /// <summary>Steps off the base after arriving, and the side that he looks to then.</summary>
    private static readonly (int X, int Y, int Dir)[] steps =
    [
        (-20, 20, FieldParm._SOUTHWEST), (-30, 0, FieldParm._SOUTH), (10, -30, FieldParm._NORTHEAST),
        (-30, 0, FieldParm._SOUTH),
    ];

    /// <summary>Settling on a base, or getting up there. A newer order ends it.</summary>
    private Routine? pose;

    /// <summary>Places him on his base, with the pace that is his own.</summary>
    /// <param name="motion">How he came; a runner who is put there has none.</param>
    /// <param name="afterSliding">He lies there and has to get up.</param>
    /// <param name="forward">False after a return to the base that he had left.</param>
    public void setStandby(BaseArriveMotion motion, bool afterSliding, bool forward)
    {
        runningState = RunningState.Normal;
        // Index 3 wraps to 0. ChooseSlide and SetPace both read destPos, so it has to be set
        // before them.
        destPos = (currentPos + 1) % 4;
        StandOnBase();
        (startX, startY) = (posX, posY);
        ChooseSlide();
        curTime = 0;
        if (IsBatter && currentPos == Home)
            posX -= 5 * run.batter.sign;
        bForcedOutBackMove = bStealFlag = bClosePlay = bBaseTurning = false;
        outMotion = RunnerOutMotion._NORMAL;
        SetPace();
        // Coming forward on his feet with a motion of its own, he goes through the arrival states;
        // a return, a slide or being put there ends in STANDBY at once.
        if (forward && motion != BaseArriveMotion._NORMAL && !afterSliding)
        {
            Arrive(motion);
        }
        else
        {
            bSlidingMotion = true;
            setInitPos(currentPos, afterSliding, false);
            state = RunState.STANDBY;
        }

        // During a pick-off setInitPos changes his facing and nothing else, so he is still on the
        // base spot and LieBack adds its shift to that.
        if (!forward && run.bPickOff)
            LieBack(afterSliding);
        OfferTagUp();
        OfferDash();
        if (Mode.bPvpModeOrvane)
            NoteArrival();
    }

    /// <param name="lead">Takes his lead for the next pitch.</param>
    public void setInitPos(int curPos, bool afterSlide, bool lead)
    {
        if (run.bPickOff)
        {
            nDir = curPos switch { First => FieldParm._SOUTHEAST, Third => FieldParm._NORTHWEST, _ => FieldParm._NORTHEAST };
            return;
        }

        StandOnBase();
        SetVelocity(0, 0);
        if (lead)
            setRunnerSkipMove();
        else if (afterSlide)
            Settle(setBaseHoldAnim(curPos, 0.6f, true));
        else
            Settle(initPos(curPos, 0.1f));
    }

    public void setRunnerSkipMove()
    {
        // A runner who is stealing gets no lead here, and a negative currentPos would fall outside
        // the leads table.
        if (!bStealFlag && currentPos >= 0)
            TakeLeadForPitch();
    }

    public void setRunnerInitPos()
    {
        if (IsBatter)
            return;
        setInitPos(currentPos, false, true);
        state = RunState.STANDBY;
        SetPace(); // that of a steal ends with it
        nDir = RunningMechnism.RunnerLeadDir[currentPos];
        setStopAnim();
        drawRunner();
    }

    public IEnumerator<Wait> initPos(int curPos, float delay)
    {
        yield return Wait.Seconds(delay);
        // Added to the place he has, so it fits once after each StandOnBase: at index 0 he ends at
        // (-20, 20) from the base spot.
        var step = steps[curPos];
        posX += step.X;
        posY += step.Y;
        nDir = step.Dir;
        setStopAnim();
    }

    /// <summary>Gets up if he slid, and waits on the base for what comes.</summary>
    public IEnumerator<Wait> setBaseHoldAnim(int curPos, float delay, bool afterSliding)
    {
        yield return Wait.Seconds(delay);
        // An advance already ordered wins over getting up. The flag is cleared first so that it
        // sends him once, and the routine ends without a standby state or pose.
        if (bForcedOneMoreBase2)
        {
            bForcedOneMoreBase2 = false;
            Go(forward: true);
            yield break;
        }

        if (afterSliding)
        {
            GetUp();
            yield return Wait.Seconds(0.7f);
        }

        state = RunState.STANDBY;
        // The "or" belongs to the pattern, so the other three conditions hold for third as well as
        // second. His celebration replaces the facing and hold pose below.
        if (field.bNormalFielding && IsBatter && bHitCheck && curPos is Second or Third)
        {
            posX -= 10;
            posY -= 10;
            setSpecialAnim("RUNNER_ROAR", false);
            field.returnWaitTime = FieldParm.ReturnWait_Ceremony;
            yield break;
        }

        nDir = curPos switch { Third => FieldParm._EAST, First => FieldParm._WEST, _ => FieldParm._SOUTH };
        if (nDir == FieldParm._SOUTH)
        {
            posX -= 18;
            posY -= 10;
        }

        Pose($"0200_HOLD_TYPE{RandomSource.Looks.Range(1, 3)}_", loops: false);
    }

    /// <summary>Runs through first base and slows down behind it.</summary>
    public void firstBaseSafeFrame()
    {
        Move();
        // Step 0 chooses the motion, step 1 (close) or 2 (plain run) slows him for 1.3 or 0.5 s,
        // and 3 means that he has stopped. curTime restarts here, so the wait counts from the
        // arrival.
        if (nMotionStep == 0)
        {
            var isClose = !field.bOutCalled && Ball.bFairBall;
            nMotionStep = isClose ? 1 : 2;
            setSpecialAnim(isClose ? RunningMechnism._FIRSTSAFT_TYPE1 : "0100_RUN_NE", !isClose);
            curTime = 0;
        }

        if (nMotionStep > 2)
            return;
        Slow(0.98f);
        if (curTime <= (nMotionStep == 1 ? 1.3f : 0.5f))
            return;
        SetVelocity(0, 0);
        setSpecialAnim("0000_HOLD_NE", true);
        nMotionStep = 3;
        if (run.bWildPitchRunning && field.wildPitchCase == FieldParm.WildPitchCase.NotOut)
            field.returnCheck(2.5f);
    }

    public void secondBaseFrame()
    {
        if (nMotionStep != 0)
            return;
        nMotionStep = 1;
        setSpecialAnim(currentPos == Second ? RunningMechnism._SECOND_ARRIVE : RunningMechnism._THIRD_ARRIVE, false);
    }

    /// <summary>
    /// nDir still has to be the direction of the slide, so this runs before setBaseHoldAnim turns
    /// him.
    /// </summary>
    private void GetUp() => setSpecialAnim(slidingType == SlidingType._HEAD_FIRST
        ? "TEMP_SLIDING_HEAD_" + FieldParm._dir[FieldingMechanism.getSlidingUpException(nDir)]
        : "GETUP_AFTER_SLIDING_" + FieldParm._dir[FieldingMechanism.getSlidingUpException2(nDir)], false);

    private void Settle(IEnumerator<Wait> steps)
    {
        pose?.Stop();
        pose = Run(steps);
    }

    private void TakeLeadForPitch()
    {
        // A pending initPos would otherwise add its step to the lead: at index 0, -98 and -20
        // would put him 118 from the base spot in X.
        pose?.Stop();
        StandOnBase();
        posX += leads[currentPos].X;
        posY += leads[currentPos].Y;
    }

    private void StandOnBase() =>
        (posX, posY) = (Park.getRunnerInitPosX(currentPos), Park.getRunnerInitOriginY(currentPos));

    private void SetPace()
    {
        // The bonus is refreshed before the rating is read. Without a table row the formulas
        // apply; in a row, a RunningDelay of 35 becomes 0.35 and an acceleration of 0 is raised to
        // 1.
        runnerAbilityUpBySkill();
        var rating = getRunnerSpeed();
        if (Mode.IngameValueTable && field.GetRunningValue((int)rating) is { } row)
        {
            (RUNNER_DELAY, RUNNER_SPEED, accelRate) =
                (row.RunningDelay * 0.01f, row.RunningSpeed, Math.Max(row.RunningAcceleration, 1));
        }
        else
        {
            RUNNER_DELAY = RunningMechnism.getRunnerDelay(sRunningSense);
            RUNNER_SPEED = RunningMechnism.getRunnerSpeed(rating);
            accelRate = RunningMechnism.getAccelRate(rating / 10);
        }

        // Also ends the pace of a steal or sprint. RUNNER_SPEED_DEFAULT keeps the plain speed that
        // SprintOn multiplies.
        curSpeed = RUNNER_SPEED_DEFAULT = RUNNER_SPEED;
        curDelay = RUNNER_DELAY + (IsBatter && destPos == First ? RunningMechnism.HITTERRUNNER_DELAY_RATE : 0);
    }

    private void Arrive(BaseArriveMotion motion)
    {
        nDir = RunningMechnism.RunnerDir[currentPos];
        // Both frame methods begin at step 0. At second or third the routine below brings him to
        // STANDBY after 0.6 s.
        nMotionStep = 0;
        state = RunState.FIRSTBASE_SAFE;
        if (motion != BaseArriveMotion._SENCOND_THIRD_ARRIVE)
            return;
        state = RunState.SECOND_THIRD_SAFE;
        Settle(setBaseHoldAnim(currentPos, 0.6f, false));
    }

    /// <summary>Back in time from a throw to his base: he lies or stands there and looks up.</summary>
    private void LieBack(bool afterSliding)
    {
        var (x, y, side, hold) = currentPos switch
        {
            First => (-40, 25, "SE", "0200_HOLD_TYPE1_W"),
            Second => (-20, -8, "NE", "0200_HOLD_TYPE2_S"),
            _ => (0, 0, "NW", "0200_HOLD_TYPE1_E"),
        };
        posX += x;
        posY += y;
        LookUp((afterSliding ? "TEMP_SLIDING_HEAD_" : RunningMechnism._HOLD) + side, hold, afterSliding ? 1 : 0);
    }

    private void LookUp(string first, string then, int track)
    {
        setSpecialAnim(first, false);
        if (anim.State.Data.Motions.ContainsKey(then))
            anim.State.Queue(track, then, true, 0.7f);
    }

    /// <summary>He would have to hurry after the catch: the player or the bot has to want it.</summary>
    private void OfferTagUp()
    {
        if (baseTagPossibleUI != RunnerUI.Ready || basetagDecision is not (BaseTagDecision.ClosePlay or BaseTagDecision.Out))
            return;
        if (Manager.bMyTurn)
        {
            runnerButtonObj2 = Offer(currentPos, reserveBaseTag, false);
            runnerButtonObj = null;
            bAfterBaseTagFielderCatch = false;
        }
        else if (IsBots)
        {
            // A bot has to pass CheckBotOneMoreBase; then a ClosePlay is enough, while an Out
            // needs a draw below DANGEROUS_RUNNING_PER. bThrowingSkill_BotOverrun sends him even
            // if the first check fails, through the test below.
            var dares = RunningMechnism.CheckBotOneMoreBase(Manager.botOneMoreBaseType, destPos) &&
                (basetagDecision == BaseTagDecision.ClosePlay || Manager.bThrowingSkill_BotOverrun ||
                    MyMath.GetRand(0, 100) < RunningMechnism.DANGEROUS_RUNNING_PER);
            if (!dares && !Manager.bThrowingSkill_BotOverrun)
                return;
            setBaseTagPrepare();
            run.bOneMoreBaseFlag[destPos] = true;
        }
    }

    private void OfferDash()
    {
        if (!bErrorRunFlag && !bDelayedRushButton)
            return;
        if (Manager.bMyTurn)
        {
            infieldrushNormal = false;
            infieldrushButton(bErrorRunFlag ? 2 : 1.3f);
        }

        // Cleared whoever's turn it is, so that an old offer doesn't come back at his next
        // arrival.
        bErrorRunFlag = bDelayedRushButton = false;
    }
}
