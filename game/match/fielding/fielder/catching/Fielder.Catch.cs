/*
 * Takes a fielder from getting ready for the ball to the point where he can throw it.
 * setCatchReady picks a pose and a catching step, setCatch gives him the ball and works out
 * catchDelayRate, and catchingFrame runs the current step until EndCatch hands over to the _MOTION
 * state. The steps share curTime, which restarts at those changes of state, and bDashCatched,
 * which tells a catch on the run from a standing one.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// The catch itself: how he holds the ball, for how long, and what throw follows.
public partial class Fielder
{
    private const int Standing = FieldParm.STANDINGCATCH_HEIGHT, Jumping = FieldParm.JUMPCATCH_HEIGHT;
    private const float LongestWait = 2;

    /// <summary>Gets ready for a ball that comes to him, or takes one on the run. The others let him.</summary>
    /// <param name="bChase">He runs for it.</param>
    /// <param name="bAnimation">It is there now; otherwise he waits in the first pose.</param>
    public void setCatchReady(bool bFlyball, bool bChase, bool bAnimation)
    {
        SetNameActive(true);
        bFlyballCatch = bFlyball;
        // Cleared before the pose is chosen: PoseForDash sets it again, and Await reads it to
        // choose between sliding and waiting.
        bDashCatched = false;
        ReleaseOthers();
        if (bFlyball && bCatchErrorFlag)
        {
            // An error on a fly takes another path: flyCatchMiss plays the drop, and Await isn't
            // reached, so he gets no catching step.
            field.nMustFlyCatchStep = -1;
            Run(flyCatchMiss());
            return;
        }

        var pace = bAnimation ? 1 : 0;
        if (bFlyball)
            PoseForFly(pace);
        else if (IsCatcher)
            Pose(FieldingMechanism._CATCHER_GROUNDBALL, bAnimation || bChase ? 1 : 0);
        else if (Ball.nBallZ >= Jumping)
            PoseForHop(bAnimation);
        else if (bChase)
            PoseForDash();
        else
            PoseForGrounder(pace);
        Await(bFlyball, bChase);
    }

    /// <summary>He has the ball.</summary>
    public void setCatch(bool bFlyCatch, bool bCenterReadyCatch, bool bSpecialCamera)
    {
        ShowCatch(bSpecialCamera);
        field.nMustFlyCatchStep = -1;
        (field.groundingDstX, field.groundingDstY) = (posX, posY);
        var isReaction = ReactOnMound();
        if (bFlyCatch)
            TakeFly();
        else if (IsInfielder)
            soundmanager.Instance.PlaySound(SoundType.WawaOut, 0);
        else if (Ball.nBoundNum == 1 && !Ball.bFenceCol &&
            nFielderDir is FieldParm._NORTH or FieldParm._NORTHEAST or FieldParm._NORTHWEST)
        {
            // An outfielder who faces one of the northern directions doesn't take a ball that has
            // bounced once and not met the fence. He goes back to the chase, and the ball isn't
            // marked as caught.
            setBallChase(false);
            return;
        }

        field.nCatchIndex = posIndex;
        Ball.setBallCatched(posIndex, posX, posY);
        if (!isReaction)
            pitcherReactionCatch(bFlyCatch);
        // HoldCatch sets catchDelayRate back to its basic value, so the skill factors below must
        // come after it. A rate of 1.5 with QuickThrow becomes 1.05, and catchingFrame ends the
        // catch once curTime passes 0.84. Having both skills doesn't shorten it twice.
        if (bCenterReadyCatch)
            HoldCatch(bFlyCatch);
        if (pFielder.skillAvailable(SkillIndex.QuickThrow) || pFielder.skillAvailable(SkillIndex.HustlePlay))
            catchDelayRate *= 0.7f;
        if (Shows(SkillIndex.PitcherBuntFielding))
            catchDelayRate = 0.4f;
        // A reaction on the mound has the last word on the rate: 2 replaces even the 0.4 above,
        // and the camera focus is skipped.
        if (isReaction)
            catchDelayRate = 2;
        else if (!Runners.bRunnerWalk && (bFlyCatch
            ? flyballCatchType != FlyCatch.FLYCATCH_NORMAL
            : grounderCatchType != GrounderCatch.GROUNDERCATCH_NORMAL))
            Ball.setFielderFocus(posIndex);
    }

    /// <summary>After a catch to the side he may throw out of it.</summary>
    public void setSpecialThrowType(ThrowState state)
    {
        // Without the special move flag the throw is plain, whatever state is passed in. The rate
        // found below replaces the one from setCatch, skill factors included.
        throwType = field.bSpecialMoveActivte ? FieldingMechanism.getThrowType(state) : ThrowType._NORMAL;
        throwReadyDelay = FieldingMechanism.getThrowReadyDelay(throwType);
        catchDelayRate = FieldingMechanism.getCatchDelayRate(
            throwType, fieldingAbil, posIndex == _SECONDBASEMAN && checkDoublePlay());
        if (throwType == ThrowType._NORMAL)
            field.setTimeScale(1, false);
    }

    /// <summary>An outfielder who runs beside the ball picks it up on that side.</summary>
    public void setCatchMotionException()
    {
        if (_strID != FieldingMechanism._RUN)
            return;
        if (nFielderDir is FieldParm._NORTH)
            (dX, _strID) = (0, FieldingMechanism._HOLD);
        else if (IsFacingHome)
            (dX, _strID) = (0, FieldingMechanism._GROUNDBALL_CENTER);
        else
            (nFielderDir, _strID) = (FieldingMechanism.getGrounderDir(nFielderDir), FieldingMechanism._GROUNDBALL_FORE_BACK_HIGH);
        // Only the side pickup keeps dX, so he runs on across the field while dY ends.
        dY = 0;
    }

    /// <summary>
    /// The &amp;&amp; applies to all three positions, because the or pattern is tested as a whole.
    /// His distance from originY must be below 20: 19 passes, 20 doesn't.
    /// </summary>
    public bool checkBoundJump() => posIndex is _PITCHER or _FIRSTBASEMAN or _THIRDBASEMAN && Ball.firstAngleZ <= 30 &&
        MathF.Abs(posY - originY) < 20;

    public bool checkDoublePlay() =>
        IsAgile && Runners.bOnRunning[FieldParm.FIRSTBASE_INDEX] && Runners.bOnRunning[FieldParm.SECONDBASE_INDEX];

    public string getCenterCatchStr() => RandomSource.Looks.Range(0, 100) switch
    {
        < 25 => FieldingMechanism._GROUNDBALL_CENTER10,
        < 50 => FieldingMechanism._GROUNDBALL_CENTER20,
        _ => FieldingMechanism._GROUNDBALL_CENTER,
    };

    public void catchingFrame()
    {
        if (aStep == ActionStep._CATCHING_READY)
            AwaitBall();
        else if (aStep == ActionStep._CATCHING_DASH)
            SlideWithBall();
        else if (aStep == ActionStep._CATCHING && curTime > 0.8f * catchDelayRate)
            EndCatch();
    }

    private void EndCatch()
    {
        // This asks whether he has the skill, not whether ReactOnMound played, so a plain catch
        // clears the flag too.
        if (pitcherReactSkill != SkillIndex.None)
            bSpecialAnim = false;
        setState(FielderAction._MOTION, ActionStep._MOTION_SET);
        curTime = 0;
    }

    /// <summary>A ball that somebody else has, or that went past, isn't waited for any longer.</summary>
    private void AwaitBall()
    {
        var isPast = Ball.bBound && Ball.nBallY > posY + FieldingMechanism.RANGE_OUTFIELDER_WAITING;
        // HasBall comes first because a caught ball may be his own. An infielder lets a ball go
        // that went past, while an outfielder chases it. LongestWait counts only after a bounce,
        // so he waits for a fly as long as it is in the air.
        if (HasBall)
            EndCatch();
        else if (Ball.bBallCatched || (isPast && IsInfielder))
            setSecondMove();
        else if (isPast || (Ball.bBound && curTime > LongestWait))
            setBallChase(false);
    }

    private void SlideWithBall()
    {
        var isSliding = curTime < FieldingMechanism.DELAY_DASHCATCH;
        bDustOn &= isSliding;
        if (bDashCatched)
        {
            // The fence check can put him in another state. Going on would then move him and end
            // the catch on top of it.
            checkFence2(true);
            if (actState != FielderAction._CATCHING)
                return;
            Move();
            Slow(isSliding ? 0.975f : 0);
        }

        // The catch ends when either limit is reached. With a rate of 1.8 the first is 0.9, but a
        // specialThrowCatchDelayRate of 0.5 ends it just after 0.5.
        if (curTime < 0.5f * catchDelayRate && curTime <= specialThrowCatchDelayRate)
            return;
        bDustOn = false;
        Unshift();
        posX -= 25;
        EndCatch();
    }

    private void ShowCatch(bool isSpecial)
    {
        if (Runners.bWildPitchRunning)
            return;
        var closer = !isSpecial ? 1 : IsInfielder ? 1.25f : 1.5f;
        field.setZoomCurrentRate(FieldParm.CATCH_ZOOM[posIndex] * closer, isSpecial ? 0.5f : 0.3f);
    }

    /// <summary>A pitcher with quick hands snatches a ball that comes straight back at him.</summary>
    private bool ReactOnMound()
    {
        if (posIndex != _PITCHER || pitcherReactSkill == SkillIndex.None || !FieldingMechanism.checkPitcherActRange(
            posY, originY, field.ballPower, Ball.bBound, Ball.firstAngle, Ball.firstAngleZ))
            return false;
        field.skillEffect(this, pitcherReactSkill, true, true);
        PlayOnce(Ball.firstAngle > 1 ? "4400_PITCHER_SPECIAL_2" : "4400_PITCHER_SPECIAL_1");
        return true;
    }

    private void TakeFly()
    {
        Ball.nBallDZ = 0;
        Ball.nBallZ = FieldParm.BALL_INIT_HEIGHT;
        field.setFlyOut();
        field.bBuntFielding = false;
    }

    private void HoldCatch(bool isFly)
    {
        setState(FielderAction._CATCHING, bDashCatched ? ActionStep._CATCHING_DASH : ActionStep._CATCHING);
        curTime = 0;
        catchDelayRate = BASIC_CATCH_DELAY_RATE;
        throwType = ThrowType._NORMAL;
        if (isFly)
            return;
        if (bDashCatched)
        {
            HoldDash();
            return;
        }

        if (!IsInfielder)
            return;
        if (Ball.nBallZ > Jumping)
            catchDelayRate = 1.5f;
        field.bBallTail &= !checkDoublePlay();
    }

    private void HoldDash()
    {
        var (throws, bunts) = (Shows(SkillIndex.DashThrow), Shows(SkillIndex.PitcherBuntFielding));
        if (!throws && !bunts)
        {
            // A dash without either skill costs time: 0.8 more for an outfielder, 0.35 for others
            // while the dust is on, otherwise nothing.
            catchDelayRate += IsOutfielder ? 0.8f : bDustOn ? 0.35f : 0;
            return;
        }

        bHustlePlayException = true;
        if (IsInfielder)
            throwType = ThrowType._INFIELD_SIDE_DASH;
        if (throws)
            setSkillEffect(SkillIndex.DashThrow);
        if (bunts)
            setSkillEffect(SkillIndex.PitcherBuntFielding);
    }
}
