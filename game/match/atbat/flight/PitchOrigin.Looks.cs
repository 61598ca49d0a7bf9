using System.Numerics;

namespace LateInnings;

// The ball that is seen. It follows the flight, but leaves the pitcher's hand and ends on the very point that is judged.
public partial class PitchOrigin
{
    private const float Joining = 0.1f; // seconds from the hand to the flight
    private const float FarGrowth = 1.9f; // or it would be a speck on the mound

    private Vector3 fromHand, toMark, atPlate;
    private float nearing; // the share of its remaining way by which a ball that waits is drawn ahead
    private double releasedAt;

    /// <summary>Aims, after a trial flight that tells how far both ends of the way are off.</summary>
    private void FitDrawnWay()
    {
        Aim();
        var (start, before) = (new Vector3(x, y, z), new Vector3(x, y, z));
        while (z > ZONE_DISTANCE && dz < 0)
        {
            before = new Vector3(x, y, z);
            Move(Clock.StepLength);
            if (z < HALF_CHECK && y < -3)
                dy = MathF.Abs(dy);
            Steer(Clock.StepLength);
        }

        var end = Vector3.Lerp(before, new Vector3(x, y, z), (ZONE_DISTANCE - before.Z) / MathF.Min(z - before.Z, -0.001f));
        Aim();

        var match = BallPlayManager.GetInstance!;
        var zone = match.battingview.zoneUI;
        var mark = new Vector2((Phone.Width / 2f) + (50 * match.batter.sign), (Phone.Height / 2f) + zone.ZonePositionY) +
            new Vector2(getArriveZoneX(Zone.STRIKE_ZONE_WIDTH), getArriveZoneY(Zone.STRIKE_ZONE_HEIGHT));
        toMark = WayTo(mark, end);
        fromHand = match.pitcher.anim.State.Data.HasBone("right-hand") && match.pitcher.anim.PlaceOf("right-hand") is { } hand
            ? WayTo(CameraManager.GetMainCamera().ToScreen(hand).AsVector2(), start)
            : Vector3.Zero;
        (releasedAt, atPlate, nearing) = (Clock.Now, end, 0);
    }

    /// <summary>From a place of the flight to the one that is as deep and lies behind a pixel.</summary>
    private Vector3 WayTo(Vector2 pixel, Vector3 place)
    {
        var camera = Node.FindAbove<PitchSystem>()!._camera;
        return Node.ToLocal(camera.ToWorld(pixel, camera.ToScreen(Node.ToWorldPoint(place)).Z)) - place;
    }

    private void ShowBall(float scale)
    {
        var place = Vector3.Lerp(new Vector3(x, y, z), atPlate, z > ZONE_DISTANCE ? nearing : 0);
        var share = Math.Clamp(place.Z / ZONE_DISTANCE, 0, 1);

        // It rests in the mitt, and doesn't fly on into the lens.
        if (z < ZONE_DISTANCE && dz < 0)
            (place, scale) = (Vector3.Lerp(place, ball.LocalPosition - toMark, ShareBeyondPlate(place)), 1);
        var inHand = 1 - Math.Clamp((float)(Clock.Now - releasedAt) / Joining, 0, 1);
        ball.LocalPosition = place + (fromHand * inHand) + (toMark * share);
        ball.LocalScale = new Vector3(scale * (1 + (FarGrowth * (1 - share))));
    }

    /// <summary>How much of the way from the drawn ball to this place lies beyond the plate.</summary>
    private float ShareBeyondPlate(Vector3 place) =>
        Math.Clamp((ZONE_DISTANCE - place.Z) / MathF.Max(ball.LocalPosition.Z - toMark.Z - place.Z, 0.001f), 0, 1);
}
