/*
 * Flies a pitch from the hand to the mitt. setPitcher copies what the pitcher throws, setZone sets
 * the target, Aim solves the starting speeds and setVector releases the ball. From then on Step
 * moves and bends it, marks its arrival at the plate through ReachZone and ends the flight through
 * Finish. The ball's z falls from 0 as it nears the plate, so "further on" means smaller. Beside
 * the ball itself, pX and pY track the aim mark in the plane of the zone.
 */
using System.Numerics;
using static baseballplay.BallPlayManager;

namespace LateInnings;

// From the hand to the mitt.
public partial class PitchOrigin
{
    private const int TraceCount = 8; // as many as are seen at once

    /// <summary>
    /// Used as a ring: a slot is loaded on its first use and then shown again, with nextTrace
    /// wrapping from 7 to 0.
    /// </summary>
    private readonly ballTrace[] traces = new ballTrace[TraceCount];
    private int nextTrace;

    /// <summary>Aims at a point of the zone.</summary>
    public void setZone(float x, float y, float maxX, float maxY)
    {
        // Turns the caller's scale into zone units: half of maxX becomes half of
        // STRIKE_ZONE_WIDTH. getArriveZoneX and its siblings turn values back, so pass them the
        // same maximum, which must not be zero.
        zoneX = x * STRIKE_ZONE_WIDTH / maxX;
        zoneY = y * STRIKE_ZONE_HEIGHT / maxY;
    }

    /// <summary>Shows on the HUD where the pitch is bound for.</summary>
    public void setPvpZoneInit(bool bMyTurn, float x, float y, float maxX, float maxY, bool wildPitch)
    {
        setZone(x, y, maxX, maxY);
        pPointer.LocalPosition = new Vector3(zoneX, zoneY, 0);
        if (bMyTurn)
            Hud.Control.zone.SetBallTraceActive(true, x, y, wildPitch);
        else
            Hud.Control.zone.SetBallTraceActive_P(true, x, y, wildPitch);
    }

    /// <summary>
    /// Has to run before setVectorInit, which places the ball by the gap and hand sign set here.
    /// </summary>
    public void setPitcher(Pitcher pitcher)
    {
        bMyTurn = pitcher.manager.bMyTurn;
        INIT_BALL_HEIGHT = 5;
        INIT_BALL_GAB = pitcher.nSign == pitcher.batter.sign ? OVER_INIT_BALL_GAB_SHORT : OVER_INIT_BALL_GAB_LONG;
        pHandSign = pitcher.nSign;
        pBallSpeed = pitcher.curBallSpeed;
        setMoveMent(pitcher);
    }

    /// <summary>Puts the ball away until the next pitch.</summary>
    public void setVectorInit()
    {
        // With bRelease off, Step does nothing, and a running setTailing stops after its next
        // trace.
        bRelease = bBallHit = tail.Node.IsOn = false;
        (x, y, z) = (-INIT_BALL_GAB * pHandSign, INIT_BALL_HEIGHT, END_DISTANCE);
        dx = dy = dz = 0;
        ShowBall();
    }

    /// <summary>Foresees how far the break will carry this pitch, in zone units.</summary>
    public void getCurArrivePos(float maxX, float maxY, float curBallSpeed)
    {
        // This is no pure forecast: it overwrites ballSpeed, perfectTime and breakingTime, which
        // the flight uses too.
        ballSpeed = curBallSpeed;
        setBallDetail(moveType);
        var speed = SpeedAlong(ballSpeed);
        perfectTime = -ZONE_DISTANCE / speed;
        setCurvatureAcc(moveType, perfectTime);

        // rest is the time from the early break point to the plate. A fifth of it, at most 0.25
        // seconds, is taken off: 0.5 leaves 0.4, and 2 leaves 1.75.
        var rest = perfectTime * (1 - (preBreakPointZ / ZONE_CHECK));
        breakingTime = rest - Math.Min(0.2f * rest, 0.25f);
        // Only the share of the way after breakPoint counts: at 0.6 the mark drifts for the last
        // 40 percent of the time to ZONE_CHECK. Aim uses the same sum for arriveX and arriveY, so
        // change both together.
        var afterBreak = (1 - breakPoint) * -ZONE_CHECK / speed;
        curOffsetX = zoneDX * afterBreak * maxX / STRIKE_ZONE_WIDTH;
        curOffsetY = zoneDY * afterBreak * maxY / STRIKE_ZONE_HEIGHT;
    }

    /// <summary>Lets the ball go.</summary>
    public void setVector()
    {
        FitDrawnWay();
        bRelease = true;
        bPreBreakCheck = bHit = false;
        ShowBall();
        ballObjSpr.IsVisible = tail.Node.IsOn = true;
        tail.Clear();
        Run(setTailing());
    }

    public float getArriveZoneX(float maxX) => arriveX * maxX / STRIKE_ZONE_WIDTH;

    public float getArriveZoneY(float maxY) => arriveY * maxY / STRIKE_ZONE_HEIGHT;

    public float getCurrentZoneX(float maxX) => pX * maxX / STRIKE_ZONE_WIDTH;

    public float getCurrentZoneY(float maxY) => pY * maxY / STRIKE_ZONE_HEIGHT;

    /// <summary>How far the ball has come: 0 in the hand, about 1 at the plate. A fast one counts as further on.</summary>
    public float getHitRate() => (z + ((dz + BASE_SPEED) * 0.15f)) / ZONE_CHECK;

    public IEnumerator<Wait> removeBall()
    {
        // A pitch that was not hit stays in sight a little past the plate.
        if (!bHit)
            yield return Wait.Seconds(0.055f);
        HideBall();
    }

    /// <summary>Marks the last part of the way.</summary>
    public IEnumerator<Wait> setTailing()
    {
        yield return Wait.Seconds(0.7f * perfectTime);
        while (true)
        {
            var trace = traces[nextTrace] ??= Util.Load("MainGame/prefabs/ball_trace", Node, default).GetOrAdd<ballTrace>();
            trace.Show(ball);
            nextTrace = (nextTrace + 1) % TraceCount;
            // Tested after the trace is shown, so even a pitch that ended during the wait leaves
            // one mark.
            if (bZoneCheck || bHit || !bRelease)
                yield break;
            yield return Wait.Step;
        }
    }

    protected override void Step()
    {
        if (!bRelease)
            return;
        // Tested before the ball moves, so it may end up to one step beyond the mitt line. A ball
        // with bBallHit set skips Finish and simply stops moving.
        if (z <= END_DISTANCE_MITT)
        {
            if (!bBallHit)
                Finish();
            return;
        }

        Move(Clock.Step);
        // Bounces a low pitch off the ground. The absolute value keeps it rising if it is still
        // below -3 at the next step, where a plain change of sign would send it down again.
        if (z < HALF_CHECK && y < -3)
            dy = MathF.Abs(dy);
        if (z <= ZONE_CHECK2 && !bZoneCheck)
            ReachZone();
        if (bHit && z <= ZONE_CHECK)
        {
            HideTrace();
            HideBall();
            bHit = false;
        }

        Steer(Clock.Step);
        // Adds up the drift step by step until the plate, so pX and pY end near the arriveX and
        // arriveY that Aim foretold.
        if (moveType != BallMoveType.Straight && z < breakPointZ && !bZoneCheck)
        {
            zoneMoveX += zoneDX * Clock.Step;
            zoneMoveY += zoneDY * Clock.Step;
        }

        (pX, pY) = (zoneX + zoneMoveX, zoneY + zoneMoveY);
        pPointer.LocalPosition = new Vector3(pX, pY, 0);
        ShowOnHud();
        ShowBall();
    }

    /// <summary>Units a second toward the plate for a speed in km/h.</summary>
    private static float SpeedAlong(float speed) =>
        (speed * BASE_SPEED / BASE_REAL_SPEED) + (Math.Max(0, speed - BASE_REAL_SPEED) * SPEED_GRADIENT);

    /// <summary>Puts the ball into the hand and finds the way that brings it to its target.</summary>
    private void Aim()
    {
        breakPointZ = -1000;
        // zoneMoveX and zoneMoveY are running sums; left over from the last pitch, they would
        // shift the mark of this one.
        movementAX = movementAY = startOffsetY = zoneMoveX = zoneMoveY = offsetX = addDY = 0;
        ballSpeed = pBallSpeed;
        setBallDetail(moveType);
        (x, y, z) = (-INIT_BALL_GAB * pHandSign, INIT_BALL_HEIGHT + pitchTypeOffsetY, 0);

        var speed = SpeedAlong(ballSpeed);
        perfectTime = -ZONE_DISTANCE / speed;
        setCurvatureAcc(moveType, perfectTime);
        dz = -speed;
        dx = (zoneX + offsetX - x) / perfectTime;
        var target = zoneY + ZONE_HEIGHT + ZONE_CALIBRATE_Y + startOffsetY;
        // Solves height = speed * time + half gravity * time squared for the speed. With no height
        // to gain, a gravity of -100 and 0.5 seconds, the ball must start upward at 25. addDY
        // comes on top.
        dy = addDY + ((target - y - (0.5f * gravity_acc * perfectTime * perfectTime)) / perfectTime);

        var afterBreak = -ZONE_CHECK / speed * (1 - breakPoint);
        (arriveX, arriveY) = (zoneX + (zoneDX * afterBreak), zoneY + (zoneDY * afterBreak));
        // Each of these lets something happen once a pitch, so all are cleared before the next
        // flight.
        bBallHit = bZoneCheck = bFinish = bCursorCheck = false;
    }

    private void Move(float seconds)
    {
        x += dx * seconds;
        y += dy * seconds;
        z += dz * seconds;
        dy += gravity_acc * seconds;
    }

    private void Steer(float seconds)
    {
        if (moveType == BallMoveType.Straight)
            return;
        var broke = z < breakPointZ;
        // A curve shifts the height itself and reverses that shift at the break, while an
        // off-speed pitch changes its vertical speed all the way. Sideways bending waits for the
        // break in either case.
        if (moveType == BallMoveType.Curve)
            y += (broke ? -curvatureAY : curvatureAY) * seconds;
        else if (moveType == BallMoveType.OffSpeed)
            dy += curvatureAY * seconds;
        if (broke)
        {
            dx += (curvatureAX + movementAX) * seconds;
            dy += movementAY * seconds;
        }
    }

    private void ReachZone()
    {
        // A pitch that hits the batter vanishes at once instead of lingering until removeBall
        // hides it. The flag is used up here.
        if (bHitByPitched)
        {
            HideBall();
            bHitByPitched = false;
        }

        HideTrace();
        bZoneCheck = true;
        Run(removeBall());
    }

    private void Finish()
    {
        HideTrace();
        dx = dz = 0;
        bRelease = false;
        bFinish = true;
    }

    private void HideBall() => ballObjSpr.IsVisible = tail.Node.IsOn = false;

    private void HideTrace()
    {
        if (bMyTurn)
            Hud.Control.zone.SetBallTraceActive(false, 0, 0, false);
        else
            Hud.Control.zone.SetBallTraceActive_P(false, 0, 0, false);
    }

    /// <summary>Lets the mark on the HUD slide with the break, as early as the batter's eye sees it.</summary>
    private void ShowOnHud()
    {
        // Fires once a pitch, as setVector clears bPreBreakCheck. The slide lasts breakingTime,
        // which getCurArrivePos works out.
        if (!bMissCase && !bPreBreakCheck && z < preBreakPointZ)
        {
            if (bMyTurn)
                Hud.Control.zone.SetBallTraceMove(false, breakingTime);
            else
                Hud.Control.zone.SetBallTraceMove_P(false, breakingTime);
            bPreBreakCheck = true;
        }

        // Runs in the first moving step only, since the flag is set below whichever side is
        // pitching.
        if (!bCursorCheck && !bMyTurn)
            Hud.Control.zone.SetBallTraceAlpha_P(perfectTime);
        bCursorCheck = true;
    }
}
