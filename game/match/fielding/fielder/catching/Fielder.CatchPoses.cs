/*
 * Chooses the animation, the direction and the movement of a catch. setCatchReady first lets
 * ReleaseOthers free the teammates in his part of the field, then calls a pose method and last
 * Await. Await sets the action step and the velocity from what the pose left behind in
 * bDashCatched, nFielderDir and speed, so it has to run after the pose.
 */
namespace LateInnings;

// How he looks while he catches.
public partial class Fielder
{
    /// <summary>Whoever stands ready catches it, even when it misses him by a step.</summary>
    private void PoseForFly(float pace)
    {
        field.nMustFlyCatchStep = posIndex;
        nFielderDir = IsCatcher
            ? FieldingMechanism.getFlyballDirException(nFielderDir)
            : FieldingMechanism.getDashDir(posIndex);
        Pose(IsCatcher ? FieldingMechanism._CATCHER_FLYBALL : FieldingMechanism._FLYBALL_CENTER, pace);
    }

    private void PoseForHop(bool isThere)
    {
        if (!isThere)
        {
            Pose(getCenterCatchStr(), 0);
        }
        else if (IsOutfielder || Ball.nBallZ == Jumping || !checkBoundJump())
        {
            Pose(FieldingMechanism._GROUNDBALL_CENTER_HIGH);
        }
        else if (skillResult(SkillIndex.JumpCatch) is var result && result == 1)
        {
            CatchInLeap(isFly: false);
        }
        else if (result != 0)
        {
            // Any result other than 0 and 1 is a leap that misses. On 0 he keeps the pose he has.
            setNoCatchCollider(true);
            PoseJump();
        }
    }

    private void PoseForGrounder(float pace)
    {
        if (IsOutfielder)
            setBigCollider();
        Pose(getCenterCatchStr(), pace);
    }

    private void PoseForDash()
    {
        if (bDashCatchTry)
        {
            nFielderDir = FieldingMechanism.getDashDir(posIndex);
            PoseStill(IsInfielder ? FieldingMechanism._GROUNDBALL_DASHCATCH : FieldingMechanism._GROUNDBALL_DASHCATCH2);
            Shift(DashOffset, slides: false);
            bDashCatchTry = false;
        }
        else if (nFielderDir == FieldParm._NORTH)
        {
            Pose(getRunIndexStr(), RunPace);
        }
        else if (IsFacingHome)
        {
            nFielderDir = FieldingMechanism.getDashDir(posIndex);
            PoseStill(FieldingMechanism._GROUNDBALL_DASHCATCH2);
        }
        else
        {
            // The offset depends on the direction he ran in, so it is set before getGrounderDir
            // replaces that.
            dstOffsetX = nFielderDir == FieldParm._EAST ? -15 : 15;
            nFielderDir = FieldingMechanism.getGrounderDir(nFielderDir);
            PoseToSide();
        }

        bDashCatched = true;
        // Await builds the slide from speed, so with 0 he makes the dash on the spot.
        if (field.bThrowErrorCoverState)
            speed = 0;
    }

    private void PoseToSide() => Pose(
        Ball.nBallZ > Standing ? FieldingMechanism._GROUNDBALL_FORE_BACK_HIGH : FieldingMechanism._GROUNDBALL_FORE_BACK2, 0.6f);

    /// <summary>The others of his part of the field have nothing to do here any more.</summary>
    private void ReleaseOthers()
    {
        foreach (var player in field.fielder)
        {
            if (player == this || player.actState != FielderAction._FIELDING || player.IsInfielder != IsInfielder)
                continue;
            if (IsInfielder)
                player.setSecondMove();
            else
                player.setStop(false);
        }
    }

    private void Await(bool isFly, bool isChase)
    {
        if (bDashCatched)
        {
            setState(FielderAction._CATCHING, ActionStep._CATCHING_DASH);
            // The slide follows the direction the pose has just set. The table holds degrees: an
            // entry of 0 would put all the speed into dX, 90 all of it into dY.
            var (sin, cos) = MathF.SinCos(FieldParm._angleDir[nFielderDir] * MathF.PI / 180);
            (dX, dY) = (speed * cos, speed * sin);
        }
        else
        {
            setState(FielderAction._CATCHING, ActionStep._CATCHING_READY);
            dX = dY = 0;
            // If he was chasing, for example after a high hop, the direction left by the pose
            // stands.
            if (!isChase)
                nFielderDir = isFly
                    ? FieldingMechanism.getFlyballDirException(nFielderDir)
                    : FieldingMechanism.getFielderCatchReadyDir(posIndex, Ball.firstAngle);
        }

        curTime = 0;
    }
}
