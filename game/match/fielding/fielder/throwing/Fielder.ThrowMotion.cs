/*
 * Chooses the clip, the timing and the body movement of a throw. setThrowMotion sets defaults,
 * lets the catcher, a toss, a delayed throw or ThrowByType change them, and then has TakeStep turn
 * the chosen ThrowStep into a velocity and shift the ball's start and end. The styles adjust
 * shared fields such as throwMoveRate, throwStopRate and throwReadyDelay, which the frame code
 * reads until the release. The state becomes _THROWING last, when all of this is in place.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// How he throws: the motion, the step that goes with it, and when the ball leaves his hand.
public partial class Fielder
{
    public void setThrowMotion(bool bDelay, bool bToss, int target, int lastDir)
    {
        // Zeroed first: only a throw on the run sets the gaps again, and throwingStop would
        // otherwise add old ones.
        throwGabX = throwGabY = dX = dY = 0;
        throwStopRate = 1;
        throwMoveRate = 0.9f;
        // The step unless a style replaces it: 40 a second the way he faces, sideways only because
        // IsUp is false.
        var step = new ThrowStep(40, nFielderDir);
        // Tested before the toss and the delay, so a catcher throws normally whatever those say.
        if (IsCatcher)
        {
            throwType = ThrowType._NORMAL;
            throwReadyDelay = FieldingMechanism.DELAY_THROW_NORMAL;
            step.IsUp = true;
            Pose(FieldingMechanism._THROW_CATCHER_NORMAL);
        }
        else if (bToss)
        {
            throwReadyDelay = FieldingMechanism.DELAY_THROW_TOSS;
            Pose(FieldingMechanism._TOSS_INFIELD);
        }
        else if (bDelay)
        {
            // This one sets throwDelayTime, which TakeStep uses for the shift, and leaves
            // throwReadyDelay alone.
            throwDelayTime = FieldingMechanism.DELAY_THROW_NORMAL;
            Pose(FieldingMechanism._THROW_NORMAL);
        }
        else
        {
            // After a wild throw no special style is used, though an outfielder may still throw
            // strongly.
            if (field.bOnceWildThrow)
                throwType = ThrowType._NORMAL;
            ThrowByType(target, ref step);
        }

        // Must follow the choice of style, since it uses the step, throwStopRate and
        // throwDelayTime that the styles change.
        TakeStep(step);
        curTime = 0;
        setState(FielderAction._THROWING, ActionStep._NONE);
        positionOffsetX = positionOffsetY = dstOffsetX = 0;
        // Hands over the blending that a style asked for, then clears the request so the next
        // throw doesn't inherit it.
        bBlending |= bThrowBlending;
        bThrowBlending = false;
    }

    /// <summary>
    /// A throw to the relay is an ordinary one, unless he took the ball overhead or off the fence.
    /// </summary>
    public bool checkStrongThrow() => IsOutfielder && (field.nTargetIndex >= 0 || bOverHead || Ball.bFenceCol);

    /// <summary>Special throws go to first base, or from the left side of the infield to second.</summary>
    private bool IsShortThrow(int target) => target == FieldParm.FIRSTBASE_INDEX ||
        (target == FieldParm.SECONDBASE_INDEX && posIndex is _THIRDBASEMAN or _SHORTSTOP);

    private void ThrowByType(int target, ref ThrowStep step)
    {
        // Order matters: the arms with a condition come first, and the same types without it
        // follow as the fallback. A leap or a spin to third, for instance, ends as a normal throw,
        // and a double play type not aimed at second reaches the default.
        switch (throwType)
        {
            case ThrowType._NORMAL when checkStrongThrow():
                ThrowStrongly(ref step);
                break;
            case ThrowType._INFIELD_OVER_JUMPING when IsShortThrow(target):
                ThrowLeaping(FieldingMechanism._OVERTHROW_INFIELD_JUMPING, -100, ref step);
                field.skillEffect(this, SkillIndex.ReverseJumpThrow, false, true);
                bThrowBlending = field.bFieldingSkillActive = true;
                break;
            case ThrowType._INFIELD_SIDE_SPIN when IsShortThrow(target):
                ThrowSpinning(ref step);
                break;
            case ThrowType._INFIELD_SIDE_QUICK:
                ShowSkill(SkillIndex.HustlePlay, SkillIndex.QuickThrow);
                Pose(FieldingMechanism._SIDETHROW_INFIELD_NOSTEP_QUICK);
                break;
            case ThrowType._INFIELD_SIDE_DASH:
                ThrowOnTheRun(ref step);
                break;
            case ThrowType._INFIELD_DOUBLE_PLAY1 when target == FieldParm.SECONDBASE_INDEX:
                FeedPivot(ref step);
                break;
            case ThrowType._INFIELD_DODGE when IsShortThrow(target):
                // Set before either leap is chosen, because both clips are posed for this facing.
                nFielderDir = FieldParm._SOUTHEAST;
                if (MyMath.Half())
                    ThrowLeaping("5050_SS_BAREHANDCATCH_JUMPTHROW_", -100, ref step);
                else
                    ThrowLeaping("5051_2B_DODGE2_THROW_", 0, ref step);
                break;
            case ThrowType._INFIELD_DODGE:
                throwReadyDelay = FieldingMechanism.DELAY_THROW_SIDEQUICK;
                Pose(FieldingMechanism._SIDETHROW_INFIELD_NOSTEP_QUICK);
                break;
            case ThrowType._INFIELD_OVER_JUMPING or ThrowType._INFIELD_SIDE_SPIN:
                throwReadyDelay = FieldingMechanism.DELAY_THROW_NORMAL;
                throwType = ThrowType._NORMAL;
                Pose(FieldingMechanism._THROW_NORMAL);
                break;
            default:
                Pose(FieldingMechanism._THROW_NORMAL);
                break;
        }
    }

    private void ThrowStrongly(ref ThrowStep step)
    {
        throwType = ThrowType._NORMAL_STRONG;
        // Only a throw to a base counts as a possible assist, not one to the relay.
        field.bAssistCase |= field.nTargetIndex >= 0;
        // A strong throw straight to the side is turned one step to the south; other facings stay.
        nFielderDir = nFielderDir switch
        {
            FieldParm._EAST => FieldParm._SOUTHEAST,
            FieldParm._WEST => FieldParm._SOUTHWEST,
            _ => nFielderDir,
        };
        (throwMoveRate, throwStopRate) = (0.25f, 0.8f);
        // Built after the turn, so that he steps the way he now faces.
        step = new ThrowStep(100, nFielderDir) { IsUp = true };
        if (!checkAssistSkill())
        {
            throwReadyDelay = FieldingMechanism.DELAY_THROW_OVEROUTFIELD;
            Pose(FieldingMechanism._THROW_OUTFIELDER_NORMAL);
            return;
        }

        field.bAssistCase = true;
        field.setZoomStop();
        field.setZoomTo(2.5f, 0.5f);
        field.SpecialSkillEffect(0.98f);
        throwReadyDelay = 1.48f;
        // With no pace TakeStep shifts nothing and he stays on the spot for the whole clip.
        step.Pace = 0;
        Pose("SSS_THROW_");
    }

    private void ThrowLeaping(string motion, float pace, ref ThrowStep step)
    {
        (throwMoveRate, throwStopRate) = (0.25f, 0.7f);
        // The ball leaves from higher up: Wind has set 50, so it becomes 75. Wind sets it anew for
        // each throw, so it doesn't add up.
        tStartZ *= 1.5f;
        // A negative pace carries him against the given direction, away from the throw; at 0 he
        // goes straight up.
        step = new ThrowStep(pace, FieldParm._EAST);
        Pose(motion, 1.5f);
    }

    private void ThrowSpinning(ref ThrowStep step)
    {
        field.skillEffect(this, SkillIndex.AcrobaticThrow, false, true);
        bThrowBlending = field.bFieldingSkillActive = true;
        (throwMoveRate, throwStopRate) = (0.25f, 0.8f);
        step = new ThrowStep(nFielderDir == FieldParm._EAST ? 100 : 80, FieldParm._EAST);
        // Shifts the aim point itself, before TakeStep adds the movement to it.
        if (posIndex == _SECONDBASEMAN)
            dstBaseX -= 50;
        Pose(FieldingMechanism._SIDETHROW_INFIELD_SPIN);
    }

    private void ThrowOnTheRun(ref ThrowStep step)
    {
        field.bFieldingSkillActive = true;
        if (Shows(SkillIndex.DashThrow))
            field.skillEffect(this, SkillIndex.DashThrow, false, true);
        if (Shows(SkillIndex.PitcherBuntFielding))
            field.skillEffect(this, SkillIndex.PitcherBuntFielding, false, true);
        // Only the facings from _NORTHEAST to _SOUTHEAST have a running clip; any other gets the
        // quick throw without a step of its own.
        if (nFielderDir is < FieldParm._NORTHEAST or > FieldParm._SOUTHEAST)
        {
            throwReadyDelay = FieldingMechanism.DELAY_THROW_SIDEQUICK;
            Pose(FieldingMechanism._SIDETHROW_INFIELD_NOSTEP_QUICK);
            return;
        }

        throwMoveRate = 0.99f;
        throwReadyDelay = FieldingMechanism.DELAY_THROW_SIDEDASH;
        step = new ThrowStep(40, FieldParm._SOUTH) { IsUp = true };
        // Two clips for the same situation. Each moves the body by a different distance, so each
        // needs its own throwGab, which throwingStop adds to his position afterwards.
        if (MyMath.Percent() < 40)
        {
            (throwGabX, throwGabY) = nFielderDir switch
            {
                FieldParm._EAST => (-100, 0),
                FieldParm._NORTHEAST => (-85, -45),
                _ => (-90, 40),
            };
            field.setZoomTo(2, 0.3f);
            Pose("FORWARD_DASH_CATCH_THROW_", hasShadow: false);
            return;
        }

        (throwGabX, throwGabY) = (-35, nFielderDir == FieldParm._SOUTHEAST ? 5 : -5);
        Pose(FieldingMechanism._SIDETHROW_INFIELD_DASH, hasShadow: false);
    }

    private void FeedPivot(ref ThrowStep step)
    {
        // Any other fielder feeds second base with a quick side throw at nine tenths of the speed.
        if (posIndex != _SECONDBASEMAN)
        {
            tSpeed *= 0.9f;
            Pose(FieldingMechanism._SIDETHROW_INFIELD_NOSTEP_QUICK);
            return;
        }

        nFielderDir = FieldParm._WEST;
        // Makes the time in TakeStep zero, so the toss starts and ends where it was aimed,
        // although the body still moves at 20.
        throwDelayTime = 0;
        tSpeed *= 0.5f;
        step = new ThrowStep(20, FieldParm._WEST);
        Pose(FieldingMechanism._GLOVE_TOSS_INFIELD);
    }

    private void ShowSkill(SkillIndex first, SkillIndex second)
    {
        // Just one effect is shown: the second serves as the fallback when the first isn't shown
        // for him.
        field.skillEffect(this, Shows(first) ? first : second, false, true);
        field.bFieldingSkillActive = true;
    }

    /// <summary>Steps into the throw; the ball starts and ends that much further on.</summary>
    private void TakeStep(ThrowStep step)
    {
        // The direction table is in degrees and MathF.SinCos needs radians.
        tDir = FieldParm._angleDir[step.Direction] * MathF.PI / 180;
        var (sin, cos) = MathF.SinCos(tDir);
        (tdX, tdY) = (step.Pace * cos, step.IsUp ? step.Pace * sin : 0);
        // Start and end move by the same amount, so the path stays parallel. At a pace of 40 along
        // x, a delay of 0.5 and a stop rate of 1, both go 20 further; dstOffsetY is added to the
        // end alone.
        var time = throwDelayTime * throwStopRate;
        tStartX += time * tdX;
        tStartY += time * tdY;
        dstBaseX += time * tdX;
        dstBaseY += (time * tdY) + dstOffsetY;
    }

    /// <summary>The step of a throw: its speed, and whether it goes up and down the field too.</summary>
    private struct ThrowStep(float pace, int direction)
    {
        public float Pace = pace;
        public int Direction = direction;
        /// <summary>
        /// False unless a style sets it; tdY is then zero and only the sideways part of the step
        /// counts.
        /// </summary>
        public bool IsUp;
    }
}
