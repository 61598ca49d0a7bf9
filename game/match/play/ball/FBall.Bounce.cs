namespace LateInnings;

// The ground, and what the first touch of it decides.
public partial class FBall
{
    /// <summary>Bounces so far of a ball that nobody follows any more: foul, or over the fence.</summary>
    private const int OutOfPlay = 400;

    public void setBound()
    {
        if (!bBound)
        {
            Park.SetInfieldRenderOrderSetting(false);
            hrSoundActive = false;
            if (pvp_fieldCancelCheck(bFairBallGuess) || CatchForCertain())
                return;
            Land();
            JudgeLanding();
            if ((bFoulCheck || bHomeRunGuess) && !bFenceCol)
                nBoundNum = OutOfPlay;
        }
        else if (nBoundNum <= 11 && !bFenceCol)
        {
            speed *= _BOUND_SPEED_RATE;
            if (!bHomeRunGuess && !field.bErrorFlag && !bBallStop)
                RaiseDust();
        }

        field.checkCatcherFielding(speed);
        if (bBallStop)
        {
            nBallZ = nScreenBallZ = nBallDZ = 0;
            if (bHomeRunCall)
                homeruncallSound();
            return;
        }

        if (nBoundNum == OutOfPlay + 1 && bHomeRunCall)
            homeruncallSound();
        nBallZ = 0;
        nBoundNum++;
        nBallDZ *= -0.5f;
    }

    public void setBound_EventGame()
    {
        if (!bBound)
        {
            setFirstBound(false);
            SettleCamera();
            TouchGround();
            JudgeLanding();
            field.Check_EventGame();
        }
        else
        {
            if (nBoundNum <= 11 && !bFenceCol)
                speed *= _BOUND_SPEED_RATE;
            if (!bHomeRunGuess && !bBallStop)
                RaiseDust();
        }

        nBallZ = 0;
        if (bBallStop)
        {
            nBallDZ = nScreenBallZ = 0;
            return;
        }

        nBoundNum++;
        nBallDZ *= -0.5f;
    }

    /// <summary>Calls the home run, once.</summary>
    public void homeruncallSound()
    {
        if (hrSoundActive)
            return;
        hrSoundActive = true;
        voiceManager.Instance.PlaySound(SoundType.HomerunCall, field.setHomerunCall(false));
    }

    public void makeBoundEffect(float x, float y, float z)
    {
        var dust = Util.Load("MainGame/prefabs/skeleton/effect/fieldGroundEffectPrefab", null, new(x, y, z));
        dust.Find<Engine.Figures.Figure>()?.State.Play(0, "GROUND_BALL_DUST_1");
        Util.DestroyObject(dust, 0.5f);
    }

    /// <summary>A player whose own connection broke leaves the play here.</summary>
    public bool pvp_fieldCancelCheck(bool bFair)
    {
        if (!Mode.bPvpModeOrvane || !field.manager.pvp_fieldCancel)
            return false;
        field.Run(field.fieldCancelProcess(bFair));
        bBound = true;
        field.manager.pvp_fieldCancel = false;
        return true;
    }

    /// <summary>A fielder who stands ready for it doesn't miss it by a step.</summary>
    private bool CatchForCertain()
    {
        if (field.nMustFlyCatchStep is < 0 or > 8 || bHomeRunGuess)
            return false;
        field.fielder[field.nMustFlyCatchStep].setCatch(true, true, false);
        field.nMustFlyCatchStep = -1;
        return true;
    }

    private void Land()
    {
        field.noMoreJumpingCatch();
        field.setAfterBoundChase();
        setFirstBound(false);
        SettleCamera();
        if (field.bOutofInfield && !field.earlygrounder && !field.grounder)
            field.run.runnerFullAccell(FieldParm.FIRSTBASE_INDEX);
        field.bCollisionFlag = false;
        field.setHitStringType();
        TouchGround();
    }

    private void SettleCamera()
    {
        if (cameraWork != CameraWork.Default)
            cameraWork = CameraWork.Shadow_Chase;
    }

    private void TouchGround()
    {
        setParticleDraw(false, 0.1f);
        bBound = true;
        speed *= _FIRST_BOUND_SPEED_RATE;
        curGravityAccel = firstAngleZ switch
        {
            < -50 => _GRAVITY_ACCELERATION_50,
            < -35 => _GRAVITY_ACCELERATION_40,
            < -20 => _GRAVITY_ACCELERATION_30,
            _ => _GRAVITY_ACCELERATION,
        };
        field.run.setRunnerMoveAfterBound();
    }

    /// <summary>Fair, foul or over the fence. What was called at the fence stands.</summary>
    private void JudgeLanding()
    {
        if (bFairBallGuess && !bFoulCall)
            bFairBall = true;
        if (bHomeRunGuess)
        {
            bFairBall = bHomeRunCall = true;
            cameraWork = CameraWork.None;
            speed *= 0.5f;
            setDraw(false);
            Util.Load("MainGame/prefabs/home_run_landing", null, ballObj.Position).Destroy(1.6f);
            FieldCrowdManager.Cheer(ballObj.Position);
        }

        if (field.run.bRunnerFoul || field.bOnceWildThrow || bFenceCol)
            return;
        state = BallState.BALL_FAIR;
        if (bHomeRunGuess)
            return;
        bFoulCheck = IsFoul();
        if (bFoulCheck)
        {
            field.setFoulCall();
            return;
        }

        if (field.judge.bFairCheck)
            field.judge.setCall(0, CallType._LINECALL);
        bFairBall = true;
    }

    /// <summary>
    /// Whether it was to come down foul. Everybody has run or stayed by that, so it holds even if the ball itself is on the
    /// other side of the line by a hair.
    /// </summary>
    private bool IsFoul() => !bFairBallGuess && !bNoFoulCheck;

    private void RaiseDust()
    {
        var place = Node.Position;
        makeBoundEffect(place.X, place.Y, place.Z);
    }
}
