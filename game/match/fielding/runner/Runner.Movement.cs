namespace LateInnings;

// From base to base: the way, the pace, the turns and the way back.
public partial class Runner
{
    private const float TurnStart = 0.6981317f, TurnRate = 1.0471976f;

    private bool IsStanding =>
        state is RunState.STANDBY or RunState.WAIT or RunState.FIRSTBASE_SAFE or RunState.SECOND_THIRD_SAFE;

    /// <summary>Aims at the next base, or back at the one that he left.</summary>
    public void setDestination(bool forward, bool slowMove)
    {
        pose?.Stop();
        bForeRunnerCheck = forward && !slowMove && currentPos is First or Second;
        oneMoreBaseByUser = oneMoreBaseByBot = oneMoreBasePossibleUI = omeMoreBase_PreCheck = infieldRushCheck = false;
        mayHearLate = false;
        oneMoreBaseIndex = -1;
        bMoving = true;
        bMoveForward = forward;
        destPos = forward ? (currentPos + 1) % 4 : currentPos;
        nDir = RunningMechnism.RunnerDir[forward ? currentPos : (currentPos + 2) % 4];
        run.bOnBase[currentPos] = false;
        run.bOnRunning[destPos] = forward;
        run.bOnBackRunning[currentPos] = !forward;
        AimAtBase();
        if (slowMove)
            curSpeed *= 0.3f;
        (dX, dY) = (curSpeed * MathF.Cos(baseAngle), curSpeed * MathF.Sin(baseAngle));
        if (!forward)
        {
            FaceBase();
            Hide(ref runnerButtonObj_Back);
        }

        (curDX, curDY) = (0, 0);
        (aX, aY) = (dX / accelRate, dY / accelRate);
        if (forward && destPos == Home && (field.bNormalFielding || field.bOnceWildThrow))
            setCamera(true);
    }

    /// <summary>Sends him off from wherever he stands, or turns him round on his way back.</summary>
    public void setMove()
    {
        if (!bStealFlag && checkActive() && (state != RunState.MOVE || !bMoveForward))
            Go(forward: true);
    }

    public void setMoveBack(bool slowMove)
    {
        if (!checkActive())
            return;
        if (!run.bHitAndRun)
        {
            setDestination(false, slowMove);
            setMoveAnim(RunState.MOVE);
            return;
        }

        // He has to stop first, and can be doubled off meanwhile.
        bForcedOutBackMove = true;
        setStopAnim();
        state = RunState.REVERSE_DELAY;
        curTime = 0;
        maxTime = RunningMechnism.RUNNER_BACK_DELAY;
        destPos = currentPos;
        field.returnCheckInit();
    }

    public void reverseDelayFrame()
    {
        if (curTime > maxTime)
            Go(forward: false);
        else
            field.returnCheckInit();
    }

    /// <summary>Comes out of a turn. A base that is taken sends him back.</summary>
    public void setDestinationTurning()
    {
        if (!Ball.bHomeRunCall && bMoveForward && destPos is Second or Third && run.bOnBase[destPos])
        {
            setMoveBack(false);
            return;
        }

        AimAtBase();
        nDir = FieldParm.getDir(baseAngle);
        SetVelocity(curSpeed * MathF.Cos(baseAngle), curSpeed * MathF.Sin(baseAngle));
        strID = Facing(_strID);
    }

    /// <summary>After a wild throw he counts as one who has just reached this base.</summary>
    public void setThrowErrorSetting(int curPos)
    {
        currentPos = curPos;
        bMoveForward = true;
        bStealFlag = false;
    }

    public float getRunnerSpeed() => pRunner.getSpeed() + runningSpeedBonus;

    /// <summary>The share of his way to the next base that he has behind him.</summary>
    public float basePositionRate() => baseDistance > 0 ? MyMath.getDistance(startX, posX, startY, posY) / baseDistance : 0;

    public float basePositionRate_ForwadOnly() => basePositionRate();

    /// <summary>How much lower he is drawn.</summary>
    public float getOffsetY() => RunningMechnism.offsetY[state == RunState.FIRSTBASE_SAFE ? First : destPos];

    public bool checkForwadMove() => bMoveForward && state is RunState.MOVE or RunState.WAIT or RunState.CHECK;

    /// <summary>Puts him on a base, wherever he was.</summary>
    public void setSync(int curPos)
    {
        destroyCall = false;
        currentPos = curPos;
        curTime = 0;
        setStandby(BaseArriveMotion._NORMAL, false, true);
    }

    public void setBuntSpeed() => curSpeed = RUNNER_SPEED = RunningMechnism.getRunnerSpeed(RunningMechnism.BUNT_SPEED);

    private void Go(bool forward)
    {
        setDestination(forward, false);
        setMoveAnim(RunState.MOVE);
    }

    private void AimAtBase()
    {
        (startX, startY) = (posX, posY);
        (dstX, dstY) = (Park.getBasePosX(destPos), Park.getBaseOriginY(destPos));
        baseDistance = MyMath.getDistance(posX, dstX, posY, dstY);
        baseAngle = RunningMechnism.getAngle(dstX - posX, dstY - posY);
    }

    /// <summary>However he stands to the base that he returns to, he runs towards it.</summary>
    private void FaceBase()
    {
        var (x, y) = (MathF.Abs(dX), MathF.Abs(dY));
        (dX, dY) = destPos switch { First => (x, -y), Second => (x, y), Third => (-x, y), _ => (dX, dY) };
    }

    private void Accelerate()
    {
        accelTimeRate = timeScaleRate / INIT_RUNNER_TIME_SCALE;
        curDX = Faster(curDX, aX, dX);
        curDY = Faster(curDY, aY, dY);
    }

    private float Faster(float now, float gain, float most)
    {
        now += accelTimeRate * gain;
        return MathF.Abs(now) > MathF.Abs(most) ? most : now;
    }

    public void setBaseTurning()
    {
        curTime = 0;
        maxTime = 1;
        bBaseTurning = true;
        turningDir = baseAngle + TurnStart;
        (turnDX, turnDY) = (curDX * 0.5f, curDY * 0.5f);
        turnSpeed = curSpeed * 0.5f;
        turnAccel = curSpeed / accelRate;
    }

    /// <summary>Rounds a base. At second there is no need to: the next way begins at once.</summary>
    private void TurnAtBase()
    {
        if (currentPos != Second)
        {
            accelTimeRate = timeScaleRate / INIT_RUNNER_TIME_SCALE;
            turningDir += deltaTime * TurnRate;
            nDir = FieldParm.getDir(turningDir);
            (turnDX, turnDY) = (turnSpeed * MathF.Cos(turningDir), turnSpeed * MathF.Sin(turningDir));
            turnSpeed = MathF.Min(turnSpeed + (accelTimeRate * turnAccel), curSpeed);
            posX += turnDX * deltaTime;
            posY += turnDY * deltaTime;
            if (curTime <= maxTime)
                return;
        }

        bBaseTurning = false;
        setDestinationTurning();
    }
}
