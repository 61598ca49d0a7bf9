namespace LateInnings;

// On base when the ball is hit: leads and tag-ups on flies, holds on grounders.
public partial class Runner
{
    private const int ThirdBaseLine = 235, SecondBaseLine = 200;

    /// <summary>A ball in the air that may be caught: part of the way, or back to the base to start from there.</summary>
    public void setFlyBallWait()
    {
        if (!Ball.bFairBallGuess || Ball.bFoulHomerunGuess)
        {
            Lead(getFlyballLeadRatio() * 0.5f);
        }
        else if (field.infieldFlyOut)
        {
            StayBack();
        }
        else if (field.flyCatchAvaiableCount < 1 && !field.linerOutPossible)
        {
            setMove();
        }
        else if (currentPos is Second or Third && checkBaseTagPossible())
        {
            StayBack();
            if (basetagDecision == BaseTagDecision.Safe)
                setBaseTagPrepare();
        }
        else
        {
            basetagDecision = BaseTagDecision.None;
            Lead(getFlyballLeadRatio() * (field.deepFlyOut ? 1 : 0.5f));
        }
    }

    /// <summary>The share of the way to the next base from which he still gets back.</summary>
    public float getFlyballLeadRatio()
    {
        if (currentPos > Second)
            return 0.1f;
        var (x, y) = (Park.getBasePosX(currentPos), Park.getBaseOriginY(currentPos));
        var leg = MyMath.getDistance(x, Park.getBasePosX(currentPos + 1), y, Park.getBaseOriginY(currentPos + 1));
        var far = MyMath.getDistance(x, Ball.nFirstBoundX, y, Ball.nFirstBoundY);
        return MathF.Min(far / 7 / leg, currentPos == First ? 0.6f : 0.4f);
    }

    /// <summary>Foresees a start after the catch. False when an infielder catches.</summary>
    public bool checkBaseTagPossible()
    {
        basetagDecision = BaseTagDecision.None;
        if (field.flyCatchFielder < 0)
            return true;
        if (field.flyCatchFielder <= CPlayer._SHORTSTOP)
            return false;
        var catcher = field.fielder[field.flyCatchFielder];
        var next = currentPos + 1;
        var way = MyMath.getDistance(
            Ball.nFirstBoundX, Park.getBasePosX(next), Ball.nFirstBoundY, Park.getBaseOriginY(next));
        var throwing = catcher.getCatchingDelay(true) + 0.4f + (catcher.bOverHead ? 0.15f : 0) + (way / catcher.THROW_SPEED);
        var ratio = throwing / getNextDstTime(true, currentPos);
        var depth = Ball.nFirstBoundY - Park.getFielderOriginY(field.flyCatchFielder);
        ratio += MathF.Max(depth, 0) / 900;
        basetagDecision = ratio switch
        {
            >= 1.15f => BaseTagDecision.Safe,
            >= 1 => catcher.pFielder.skillAvailable(SkillIndex.Assist) ? BaseTagDecision.ClosePlay : BaseTagDecision.Safe,
            >= 0.8f => BaseTagDecision.ClosePlay,
            >= 0.5f => BaseTagDecision.Out,
            _ => Manager.bMyTurn ? BaseTagDecision.Out : BaseTagDecision.None,
        };
        return true;
    }

    /// <summary>Goes to the point of his lead and watches the ball from there.</summary>
    public void waitFrame()
    {
        if (Ball.bHomeRunCall || (Ball.bBound && Ball.bFenceCol))
        {
            bStealFlag = false;
            setMove();
            return;
        }

        if (curTime < maxTime)
        {
            posX += dX * deltaTime;
            posY += dY * deltaTime;
            return;
        }

        if (_strID != RunningMechnism._HOLD)
        {
            setStopAnim();
            playAnim();
        }

        baseAngle = RunningMechnism.getAngle(Ball.nBallX - posX, Ball.nBallY - posY);
        nDir = FieldParm.getDir(baseAngle);
    }

    /// <summary>Starts from his base after the catch. One base is all that he wants.</summary>
    public void setBaseTag()
    {
        setMove();
        baseTagPrepare = false;
        run.bOnlyOneBaseFlag = run.bUnderbaseCase = true;
    }

    /// <summary>The fly was caught: those who are ready start, the others see to it that they get back.</summary>
    public void SeeCatch()
    {
        // Somebody behind him sent him off, or it looked like a home run.
        var hasLeft = state == RunState.MOVE && bMoveForward;
        if (hasLeft && baseTagPrepare)
        {
            baseTagPrepare = false;
            run.batter.bSacFly &= currentPos != Third;
        }

        if (baseTagPrepare)
        {
            setBaseTag();
        }
        else
        {
            bFlyBallCatchedFlag = true;
            if (hasLeft || basetagDecision == BaseTagDecision.None)
                setMoveBack(false);
        }

        runnerBaseTagUIDeactive();
    }

    /// <summary>An infielder has the ball: without force he goes only when the ball is behind him.</summary>
    public void setMoveWhenGrounder()
    {
        if (currentPos == Home)
            return;
        var holds = field.bGrounderAvailble && !bStealFlag && currentPos switch
        {
            Third => !run.check3rdBaseForceOut() &&
                field.groundCatchFielder is not (CPlayer._SHORTSTOP or CPlayer._SECONDBASEMAN),
            Second => !run.check2ndBaseForceOut() &&
                field.groundCatchFielder is not (CPlayer._FIRSTBASEMAN or CPlayer._SECONDBASEMAN),
            _ => false,
        };
        if (!holds)
        {
            setMoveOnBaseAfterCheckState();
            return;
        }

        bGrounderWaitFlag = true;
        bThirdRunnerGrounderWait = currentPos == Third;
        setMoveBack(false);
    }

    /// <summary>Starts for the next base after the moment that he needs to see where the ball goes.</summary>
    public void setMoveOnBaseAfterCheckState()
    {
        if (bStealFlag)
            return;
        if (IsBatter && skillResult(SkillIndex.RunnerSprintTo1B) == 1)
            curDelay = RUNNER_DELAY;
        setDestination(true, false);
        Check(RunState.MOVE);
    }

    /// <summary>Starts like that, but later or sooner by his clock.</summary>
    public void StartLate(float clock)
    {
        setMoveOnBaseAfterCheckState();
        curTime = clock;
    }

    /// <summary>On third base: runs home once the ball is through the infield.</summary>
    public void checkThirdRunnerMakeSure()
    {
        if (Ball.step != BallStep.BALL_HIT)
        {
            bThirdRunnerGrounderWait = false;
            return;
        }

        var line = field.groundCatchFielder is CPlayer._FIRSTBASEMAN or CPlayer._THIRDBASEMAN
            ? Park.thirdY + ThirdBaseLine
            : Park.secondY + SecondBaseLine;
        if (!Ball.bBound || Ball.nScreenY <= line)
            return;
        bThirdRunnerGrounderWait = false;
        setMove();
    }

    /// <summary>Sends off whoever still stands on the base that he is coming to.</summary>
    public void checkForeRunner(int curPos)
    {
        if (run.getRunner(curPos + 1) is not { } ahead || ahead == this)
        {
            bForeRunnerCheck = false;
            return;
        }

        if (MathF.Abs(posX - dstX) > RunningMechnism.FORERUNNER_CHECK_RANGE)
            return;
        bForeRunnerCheck = false;
        if (state != RunState.MOVE || !bMoveForward)
            return;
        if (ahead.IsStanding || ahead is { state: RunState.MOVE, bMoveForward: false })
            ahead.Go(forward: true);
    }

    private void StayBack()
    {
        bStealFlag = false;
        setMoveBack(false);
    }

    private void Lead(float share)
    {
        bStealFlag = false;
        setDestination(true, false);
        var (wayX, wayY) = (dstX - posX, dstY - posY);
        maxTime = share * baseDistance / curSpeed;
        (dstX, dstY) = (posX + (share * wayX), posY + (share * wayY));
        Check(RunState.WAIT);
    }

    private void Check(RunState next)
    {
        state = RunState.CHECK;
        nextState = next;
        curTime = 0;
    }
}
