/*
 * Plays out what follows when a fielder meets a runner, another fielder or a fence. The contact
 * methods check the state of the play before they act. A crash puts him in the _COLLISION state
 * with a step in aStep and curTime at zero, and collisionFrame carries him on from there by aStep,
 * curTime and moveStep. checkFence2 is called from flyballSpecialFrame instead, which stops
 * handling the fly once his state has changed at the fence.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// Bumping into each other, the fence and runners.
public partial class Fielder
{
    /// <summary>How a crash throws him back, by the direction he faced.</summary>
    private static readonly (float X, float Y)[] knockBack =
        [(0, 1), (0.7f, 0.7f), (1, 0), (0.7f, -0.7f), (0, -1), (-0.7f, -0.7f), (-1, 0), (-0.7f, 0.7f)];

    /// <summary>A runner has come to his base: he makes room.</summary>
    public void collideWithRunner()
    {
        // setBaseLeave sets bBaseLeave as it begins, so further contacts don't start it again.
        if (!bObjectInit || bBaseLeave || !bBaseCovering || Ball.step != BallStep.BALL_THROW_CATCH ||
            field.nCarrierIndex != posIndex)
            return;
        if (IsAgile || (posIndex == _FIRSTBASEMAN && field.bOutByFlyball))
            Run(setBaseLeave(nCoveringIndex));
    }

    /// <summary>A runner ran into the catcher, who held the plate or didn't.</summary>
    public void setCatcherCollision(bool bSuccess)
    {
        setState(FielderAction._COLLISION, bSuccess ? ActionStep._CATCHER_BLOCK : ActionStep._CATCHER_CRUSHED);
        if (bSuccess)
        {
            nFielderDir = FieldParm._WEST;
            PlayOnce("9702_CATCHER_BLOCK_WIN");
            tagState = -1;
        }
        else
        {
            nFielderDir = FieldParm._NORTHWEST;
            var isThrown = Util.GetPercent(50);
            var (sin, cos) = MathF.SinCos(135 * MathF.PI / 180);
            // The cosine of 135 degrees is about -0.71 and the sine 0.71, so he goes towards plus
            // X and minus Y: at 0.71 of FIELDER_SPEED on both axes when thrown, otherwise at 0.64
            // and 0.21.
            dX = -FIELDER_SPEED * cos * (isThrown ? 1 : 0.9f);
            dY = -FIELDER_SPEED * sin * (isThrown ? 1 : 0.3f);
            PlayOnce(isThrown ? "9702_CATCHER_BLOCK_LOSE1" : "9702_CATCHER_BLOCK_LOSE2", hasShadow: isThrown);
        }

        throwAgainState = FieldParm.ThrowAgain.NoThrow;
        field.returnCheck(-4);
        curTime = 0;
    }

    public void collisionFrame()
    {
        switch (aStep)
        {
            case ActionStep._CATCHER_BLOCK when curTime > FieldingMechanism.DELAY_CATCHER_BLOCK:
            case ActionStep._DOUBLEPLAY_STOP when curTime > FieldingMechanism.DELAY_DP_STOP:
                setState(FielderAction._MOTION, ActionStep._MOTION_SET);
                break;
            case ActionStep._CATCHER_CRUSHED:
                Move();
                Slow(0.98f);
                if (curTime > FieldingMechanism.DELAY_CATCHER_CRUSH)
                    GetUpAtPlate();
                break;
            // moveStep counts the stages: at 0 he is knocked back, at 1 he lies, at 2 he is up and
            // neither case matches. LieStunned restarts curTime, so DELAY_FIELDER_COLLISION is
            // waited out twice.
            case ActionStep._FIELDER_COLLISION when moveStep == 0:
                Move();
                Slow(0.97f);
                if (curTime > FieldingMechanism.DELAY_FIELDER_COLLISION)
                    LieStunned();
                break;
            case ActionStep._FIELDER_COLLISION when moveStep == 1 && curTime > FieldingMechanism.DELAY_FIELDER_COLLISION:
                GetUp();
                break;
        }
    }

    /// <summary>Two go for one fly: whoever can't catch it gives way, once in a play.</summary>
    public void collideWithFielder(ContactBox other)
    {
        if (!field.bCollisionFlag || field.bFielderCrushEffect || actState != FielderAction._FIELDING ||
            field.flyCatchFielder != posIndex || Ball.bBound)
            return;
        var giver = bFlyCatchAvail ? other.Node.Get<Fielder>()! : this;
        // Leaving before bFielderCrushEffect is set keeps a later contact free to settle it.
        if (giver.actState != FielderAction._FIELDING)
            return;
        if (IsOutfielder)
            giver.setSecondMove();
        else
            giver.setStop(false);
        field.bFielderCrushEffect = true;
    }

    public void collideWithInfieldFence(ContactBox other)
    {
        if (actState != FielderAction._FIELDING || field.flyCatchFielder != posIndex || Ball.bBound)
            return;
        if (HasBall)
        {
            Halt(); // and throws
            return;
        }

        ForgetMustCatch();
        setStop(false);
        // Comes after setStop so that this is the state he ends up in; the check at the top then
        // turns further contacts away.
        actState = FielderAction._NOTHING_STATE;
    }

    public IEnumerator<Wait> setBaseLeave(int baseIndex)
    {
        bBaseLeave = true;
        yield return Wait.Seconds(1);
        // At second the _SECONDBASEMAN steps 100 one way, and whoever else covers it 50 the other
        // way.
        var step = baseIndex switch
        {
            FieldParm.FIRSTBASE_INDEX => -100,
            FieldParm.SECONDBASE_INDEX => posIndex == _SECONDBASEMAN ? 100 : -50,
            FieldParm.THIRDBASE_INDEX => 100,
            _ => 0,
        };
        // Checked after the wait, since the ball may be gone by then. Home gives a step of 0, so
        // nobody leaves it. Giving up clears bBaseLeave, and the next contact can try again.
        if (step == 0 || field.bThrowing || !HasBall)
        {
            bBaseLeave = false;
            yield break;
        }

        setForcedAnim(getHoldIndexStr());
        setBackupPosition(posX + step, posY, false);
        bSpecialAnim = bBaseCovering = false;
        nCoveringIndex = baseIndex;
        field.returnCheckNC(0, false);
    }

    /// <summary>An outfielder in full flight comes to the fence.</summary>
    public void checkFence2(bool bBoundBall)
    {
        if (!IsAtFence())
            return;
        if (CanStealHomerun())
        {
            StartHomerunSteal();
            return;
        }

        CameraManager.FieldCameraShake(0.5f, 35);
        soundmanager.Instance.vibMiddle();
        if (Ball.bBallCatched && HasBall)
        {
            Run(setFenceColAfterCatch());
            return;
        }

        ForgetMustCatch();
        field.bCrushDelay = true;
        // ShakeFence places its effect ahead of him by dX and dY, so it has to run before
        // setCollisionFielders turns them round.
        ShakeFence();
        setNoCatchCollider(true);
        setCollisionFielders(nFielderDir);
    }

    public void setCollisionFielders(int dir)
    {
        if (IsCatcher)
            return;
        // dir picks one of the eight entries of knockBack, so it must be 0 to 7. The table gives
        // the sign and the share, his speed the size: dir 1 with dX 100 and dY -200 gives -70 and
        // -140.
        setState(FielderAction._COLLISION, ActionStep._FIELDER_COLLISION);
        (dX, dY) = (-knockBack[dir].X * MathF.Abs(dX), -knockBack[dir].Y * MathF.Abs(dY));
        Pose(FieldingMechanism._CRASH);
        moveStep = 0;
        curTime = 0;
        Run(setErrorMark());
    }

    private void ForgetMustCatch()
    {
        if (field.nMustFlyCatchStep == posIndex)
            field.nMustFlyCatchStep = -1;
    }

    private void GetUpAtPlate()
    {
        bSpecialAnim = false;
        // The call is held back until he has been down for DELAY_CATCHER_CRUSH.
        field.judge.setCall(FieldParm.HOMEBASE_INDEX, CallType._SAFE);
        voiceManager.Instance.PlaySound(voiceManager.SoundID.SafeCall2);
        Hud.Control.SetFieldCallInfo("SAFE", 0);
        setBaseCover(FieldParm.HOMEBASE_INDEX);
    }

    private void LieStunned()
    {
        moveStep = 1;
        curTime = 0;
        playSpecialAnim(Facing("FIELDER_CRASH_STUN_"), true, 1, true);
    }

    private void GetUp()
    {
        bSpecialAnim = false;
        moveStep = 2;
        // A ball in BALL_HIT still has to be fetched, by formation for infielders and by a chase
        // for outfielders. Otherwise just the outfielder's next step depends on whether he has the
        // ball.
        var isLoose = Ball.step == BallStep.BALL_HIT;
        if (IsInfielder)
        {
            if (isLoose)
                Run(setErrorCaseFormation(0.3f));
            else
                setSecondMove();
        }
        else if (isLoose)
        {
            setBallChase(false);
        }
        else if (HasBall)
        {
            setState(FielderAction._MOTION, ActionStep._MOTION_SET);
            curTime = 0;
        }
        else
        {
            setStop(false);
        }
    }
}
