using System.Numerics;
using static baseballplay.BallPlayManager;

namespace LateInnings;

// The line that shows the pitch while it is aimed.
public partial class PitchOrigin
{
    private readonly Vector3[] way = new Vector3[PitchIndicator.MAX_LINE];

    private SpriteView aimBall => cursorBall.Get<SpriteView>()!;

    /// <summary>Flies the pitch beforehand and shows its way, aimed at the middle of the zone.</summary>
    public void setIndicator(Pitcher pitcher)
    {
        setPitcher(pitcher);
        Aim();
        var start = Node.ToWorldPoint(new Vector3(x, y, z));
        pPointer.LocalPosition = Vector3.Zero;
        cursorInitVector = pPointer.Position;
        makeIndicatorPosition(ZONE_CHECK / dz / PitchIndicator.MAX_LINE, start, cursorInitVector);
        cursorBall.Position = cursorInitVector;
        cursorBall.IsOn = true;
        aimBall.StopTweens();
        aimBall.Alpha = 1;
        indicator.makeLine(way, indicatorLineNum);
    }

    public void setIndicatorColor(float power) => indicator.SetPower((int)power);

    /// <summary>Bends the line toward the point of the zone that the player aims at.</summary>
    public void indicatorUpdate(float x, float y)
    {
        var (aX, aY) = (x * STRIKE_ZONE_WIDTH / Zone.STRIKE_ZONE_WIDTH, y * STRIKE_ZONE_HEIGHT / Zone.STRIKE_ZONE_HEIGHT);
        indicator.updateLine(aX, aY);
        cursorBall.Position = cursorInitVector + new Vector3(aX, aY, 0);
        indicator.UpdatePower(Hud.Control.ZoneDistance);
    }

    public void releaseIndicator()
    {
        indicator.Leave();
        aimBall.Change("alpha", util_alpha.LeaveTime, share => aimBall.Alpha = MathF.Min(aimBall.Alpha, 1 - share))
            .Then(() => cursorBall.IsOn = false);
    }

    /// <param name="limitTime">Seconds between two points of the line.</param>
    /// <param name="start">The hand in the world.</param>
    /// <param name="end">Where the line has to end.</param>
    public void makeIndicatorPosition(float limitTime, Vector3 start, Vector3 end)
    {
        way[0] = start;
        var (n, elapsed) = (0, 0f);
        while (z > ZONE_CHECK && dz < 0)
        {
            if (elapsed > limitTime && n + 1 < way.Length)
            {
                way[++n] = Node.ToWorldPoint(new Vector3(x, y, z));
                elapsed = 0;
            }

            Move(Clock.StepLength);
            Steer(Clock.StepLength);
            elapsed += Clock.StepLength;
        }

        indicatorLineNum = n;
        if (n == 0)
            return;
        way[n - 1] = Node.ToWorldPoint(new Vector3(x, y, z));
        var miss = (end - way[n - 1]) with { Z = 0 };
        for (var i = 0; i < n; i++)
            way[i] += miss * ((i + 1f) / n);
        way[n - 1] = end;
    }
}
