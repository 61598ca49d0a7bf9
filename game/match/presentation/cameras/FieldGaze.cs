using System.Numerics;

namespace LateInnings;

/// <summary>
/// Lets the field camera look ahead of the place that the play gave it: at the infield rather than at the seats behind the plate,
/// at the wall that a ball is bound for, and up after one that would vanish behind the score board. It is for the eye alone;
/// rules ask for <see cref="PlainRay"/>.
/// </summary>
public class FieldGaze : Component
{
    private const float PlateLead = 230, PlateReach = 700;
    private const float WallLead = 240, WallFrom = 900, WallReach = 500;

    private static readonly Vector3 paintedEdge = new(0, 3400, 0);

    // Pixels from the top that ball and shadow keep to. A home run leaves room for the stands that it flies into.
    private const float BallLine = 400, HomeRunLine = 600, ShadowLine = 1330;

    // Shares of the rest of the way, each second.
    private const float Rising = 10, Sinking = 3;

    public Camera fieldActiveCamera = null!;

    private float? lead;
    private bool isPlayAtPlate;

    /// <summary>The line of sight through a pixel, as if the camera didn't look ahead.</summary>
    public Ray PlainRay(Vector2 pixel)
    {
        var ahead = Node.LocalPosition;
        Node.LocalPosition = Vector3.Zero;
        var ray = fieldActiveCamera.RayThrough(pixel);
        Node.LocalPosition = ahead;
        return ray;
    }

    protected override void Animate()
    {
        if (!fieldActiveCamera.Node.IsOn)
        {
            (lead, isPlayAtPlate) = (null, false);
            return;
        }

        var field = BallPlayManager.GetInstance!.field;
        var ball = field.ball;
        isPlayAtPlate |= field.IsThrowingHome;
        var depth = Node.Parent!.Position.Y;
        var atPlate = isPlayAtPlate ? 0 : PlateLead * Math.Clamp(1 - (depth / PlateReach), 0, 1);
        var atWall = ball is { step: BallStep.BALL_HIT, bCameraBallMove: true }
            ? WallLead * Math.Clamp((depth - WallFrom) / WallReach, 0, 1)
            : 0;
        var atStands = MathF.Min(MathF.Max(atWall, ball.bHomeRunGuess ? LeadFor(ball, HomeRunLine) : 0), Above(paintedEdge, 0));
        var wanted = MathF.Max(MathF.Max(atPlate, atStands), LeadFor(ball, BallLine));
        var now = lead ?? wanted;
        var rate = wanted > now ? Rising : ball.bHomeRunCall ? 0 : Sinking;
        lead = float.Lerp(now, wanted, MathF.Min(rate * Clock.Step, 1));
        Node.LocalPosition = new Vector3(0, lead.Value, 0);
    }

    private float LeadFor(FBall ball, float line) => ball is { bCameraBallMove: true, spr.IsVisible: true, Node.IsOn: true }
        ? MathF.Min(Above(ball.ballObj.Position, line), Above(ball.Node.Position, ShadowLine))
        : 0;

    /// <summary>How far a place lies beyond the one that is seen so many pixels from the top.</summary>
    private float Above(Vector3 place, float pixels)
    {
        var ray = fieldActiveCamera.RayThrough(new Vector2(Phone.Width / 2f, Phone.Height - pixels));
        return place.Y + Node.LocalPosition.Y - ray.At((place.Z - ray.Origin.Z) / ray.Direction.Z).Y;
    }
}
