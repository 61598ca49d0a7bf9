using System.Numerics;

namespace LateInnings;

// The ball that is seen. It takes the way and the time of the flight, but leaves the pitcher's hand, comes on at a pace that
// the eye can follow, and ends on the very point that is judged.
public partial class PitchOrigin
{
    private const float FarSize = 0.45f; // of its size at the plate
    private const float TailWidth = 0.8f;

    /// <summary>
    /// How far the plate seems to be, as a share of the mound's distance. In truth it is a tenth: the ball would hang at the
    /// mound for most of its time and then drop into the zone at once.
    /// </summary>
    private const float SeemingDepth = 0.42f;

    private readonly List<Vector3> flownWay = [];
    private Vector3 fromHand, toMark;
    private float trueDepth = 1;
    private float nearing; // the share of its remaining way by which a ball that waits is drawn ahead

    /// <summary>Aims, after a trial flight that tells the way and how far both its ends are off.</summary>
    private void FitDrawnWay()
    {
        FlyOnTrial();
        Aim();

        var match = BallPlayManager.GetInstance!;
        var zone = match.battingview.zoneUI;
        var mark = new Vector2((Phone.Width / 2f) + (50 * match.batter.sign), (Phone.Height / 2f) + zone.ZonePositionY) +
            new Vector2(getArriveZoneX(Zone.STRIKE_ZONE_WIDTH), getArriveZoneY(Zone.STRIKE_ZONE_HEIGHT));
        var (start, end) = (PlaceAt(0), PlaceAt(1));
        toMark = WayTo(mark, end);
        fromHand = match.pitcher.anim.State.Data.HasBone("right-hand") && match.pitcher.anim.PlaceOf("right-hand") is { } hand
            ? WayTo(CameraManager.GetMainCamera().ToScreen(hand).AsVector2(), start)
            : Vector3.Zero;
        (trueDepth, nearing) = (DistanceOf(end) / DistanceOf(start), 0);
    }

    private void FlyOnTrial()
    {
        Aim();
        flownWay.Clear();
        flownWay.Add(new Vector3(x, y, z));
        while (z > ZONE_DISTANCE && dz < 0)
        {
            Move(Clock.StepLength);
            if (z < HALF_CHECK && y < -3)
                dy = MathF.Abs(dy);
            Steer(Clock.StepLength);
            flownWay.Add(new Vector3(x, y, z));
        }
    }

    /// <summary>Where the flight is after a share of its way to the plate.</summary>
    private Vector3 PlaceAt(float share)
    {
        if (flownWay.Count < 2)
            return new Vector3(x, y, z);
        var steps = share * ZONE_DISTANCE / flownWay[1].Z;
        var index = Math.Min((int)steps, flownWay.Count - 2);
        return Vector3.Lerp(flownWay[index], flownWay[index + 1], steps - index);
    }

    private Camera Eye => Node.FindAbove<PitchSystem>()!._camera;

    private float DistanceOf(Vector3 place) => Eye.ToScreen(Node.ToWorldPoint(place)).Z;

    /// <summary>From a place of the flight to the one that is as deep and lies behind a pixel.</summary>
    private Vector3 WayTo(Vector2 pixel, Vector3 place) => Node.ToLocal(Eye.ToWorld(pixel, DistanceOf(place))) - place;

    private void ShowBall()
    {
        // How far it has come on the screen, and where on its way the camera sees it so. It rests in the mitt.
        var flown = Math.Clamp(z / ZONE_DISTANCE, 0, 1);
        var seen = float.Lerp(flown * SeemingDepth / float.Lerp(1, SeemingDepth, flown), 1, nearing);
        var share = seen / float.Lerp(trueDepth, 1, seen);

        // The flight begins above his head. Joined at once, the ball would hop up there and hang: it comes over bit by bit.
        var depth = float.Lerp(1, trueDepth, share);
        var inHand = (1 - seen) * (1 - seen) * depth;
        var size = float.Lerp(FarSize, 1, seen) * depth / trueDepth;
        ball.LocalPosition = PlaceAt(share) + (fromHand * inHand) + (toMark * share);
        ball.LocalScale = new Vector3(size);
        tail.StartWidth = size * TailWidth;
    }
}
