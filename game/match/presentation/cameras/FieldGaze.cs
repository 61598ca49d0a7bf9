using System.Numerics;

namespace LateInnings;

/// <summary>
/// Lets the field camera look ahead of the place that the play gave it: at the infield rather than at the seats behind the plate,
/// at the wall that a ball is bound for, up after one that would vanish behind the score board, and not after a foul that leaves
/// the stadium. It is for the eye alone; rules ask for <see cref="PlainRay"/>.
/// </summary>
public class FieldGaze : Component
{
    private const float PlateLead = 230, PlateReach = 700;
    private const float WallLead = 240, WallFrom = 900, WallReach = 500;

    // Seats begin so far from the foul lines, and the picture ends so far from its middle.
    private const float SeatsFrom = 430, PaintedWidth = 2600, HomeRunAside = 320;

    private static readonly Vector3 paintedEdge = new(0, 3400, 0);

    // Pixels from the top that ball and shadow keep to. A home run leaves room for the stands that it flies into.
    private const float BallLine = 400, HomeRunLine = 600, ShadowLine = 1330;

    // Shares of the rest of the way, each second.
    private const float Rising = 10, Sinking = 3;

    public Camera fieldActiveCamera = null!;

    // The second picture differs from the first by so much only when the play has put the camera elsewhere.
    private const float Leap = 20;

    // How soon the eye is where the play wants it, goes as fast as that, and is through with the zoom of the first picture.
    private const float Catching = 15, Hastening = 25, Settling = 6;

    // Units from where the eye would be. Beyond that one sees a blur rather than a blow.
    private const float StrongestShake = 14;

    private float? lead;
    private bool isPlayAtPlate;

    // Place and zoom: what the play wants, its last two moves and the pace in them, the eye's own speed, and what it lacks.
    private Vector4 aim, lastMove, moveBefore, pace, speed, behind;
    private float openingZoom, nearer;
    private int pictures;

    /// <summary>The line of sight through a pixel, as if the camera didn't look ahead.</summary>
    public Ray PlainRay(Vector2 pixel)
    {
        var (ahead, zoom) = (Node.LocalPosition, fieldActiveCamera.Zoom);
        (Node.LocalPosition, fieldActiveCamera.Zoom) = (Vector3.Zero, BallPlayManager.GetInstance!.field._ZOOM_SIZE);
        var ray = fieldActiveCamera.RayThrough(pixel);
        (Node.LocalPosition, fieldActiveCamera.Zoom) = (ahead, zoom);
        return ray;
    }

    protected override void Animate()
    {
        if (!fieldActiveCamera.Node.IsOn)
        {
            (lead, isPlayAtPlate, pictures) = (null, false, 0);
            return;
        }

        var match = BallPlayManager.GetInstance!;
        var (field, ball) = (match.field, match.field.ball);
        fieldActiveCamera.Zoom = Ease(field._ZOOM_SIZE);
        isPlayAtPlate |= field.IsThrowingHome;
        var (shake, rig) = (Node.Parent!.LocalPosition, Node.Parent.Parent!.Position);
        var depth = rig.Y;
        var atPlate = isPlayAtPlate ? 0 : PlateLead * Math.Clamp(1 - (depth / PlateReach), 0, 1);
        var atWall = ball is { step: BallStep.BALL_HIT, bCameraBallMove: true }
            ? WallLead * Math.Clamp((depth - WallFrom) / WallReach, 0, 1)
            : 0;
        var atStands = MathF.Min(MathF.Max(atWall, ball.bHomeRunGuess ? LeadFor(ball, HomeRunLine) : 0), Above(paintedEdge, 0));
        var wanted = MathF.Max(MathF.Max(atPlate, atStands), LeadFor(ball, BallLine));
        var now = lead ?? wanted;
        var rate = wanted > now ? Rising : ball.bHomeRunCall ? 0 : Sinking;
        lead = float.Lerp(now, wanted, MathF.Min(rate * Clock.Step, 1));
        var ahead = new Vector3(WayBack(ball), lead.Value, 0);
        var eye = rig + ahead + fieldActiveCamera.Node.LocalPosition;
        var lag = Lag(new Vector4(eye, fieldActiveCamera.Zoom), match.playState == PlayState.PLAY_FIELDING_VIEW);
        Node.LocalPosition = ahead + new Vector3(lag.X, lag.Y, lag.Z)
            - (shake * MathF.Max(1 - (StrongestShake / MathF.Max(shake.Length(), 1)), 0));
        fieldActiveCamera.Zoom += lag.W;
    }

    /// <summary>
    /// The play puts the camera from one place to another, sends it after a throw and stops it with the ball, each within a step.
    /// The eye gets going and comes to rest, and keeps up with a steady pace. Between halves the old view fades into the new one,
    /// and nothing may move behind that.
    /// </summary>
    private Vector4 Lag(Vector4 place, bool isPlay)
    {
        if (Clock.Step == 0)
            return behind;
        if (pictures == 1)
            (aim, lastMove, moveBefore, pace, speed, behind) = (place, default, default, default, default, default);
        var move = place - aim;
        aim = place;
        if (!isPlay || (pictures == 2 && move.Length() < Leap))
        {
            lastMove = moveBefore = pace = speed = move;
            return behind *= 1 - (Catching * Clock.Step);
        }

        // The middle one of three moves: a leap is no pace. Neither is a zoom, which would go too far.
        var usual = Vector4.Clamp(move, Vector4.Min(lastMove, moveBefore), Vector4.Max(lastMove, moveBefore)) with { W = 0 };
        (lastMove, moveBefore) = (move, lastMove);
        pace += (usual - pace) * Hastening * Clock.Step;
        behind += speed - move;
        var share = Catching * Clock.Step;
        speed -= (share * share * behind) + (2 * share * (speed - pace));
        return behind;
    }

    /// <summary>The fielders' zoom begins before the field is shown, and has got somewhere by the second picture.</summary>
    private float Ease(float zoom)
    {
        if (++pictures == 1)
            openingZoom = zoom;
        nearer = pictures <= 2 ? openingZoom / zoom : float.Lerp(nearer, 1, MathF.Min(Settling * Clock.Step, 1));
        return zoom * nearer;
    }

    /// <summary>
    /// Back to the first rows along a foul line, and to where the upper corners show no more than what is painted. A home run
    /// stays in sight all the same.
    /// </summary>
    private float WayBack(FBall ball)
    {
        var place = Node.Parent!.Position;
        var aside = place.X - BallPlayManager.FIELDVIEW_CAMERA_INITX;
        var seats = (place.Y / FieldParm.InitRatio) + (SeatsFrom * MathF.Sqrt(2));
        var corner = fieldActiveCamera.RayThrough(new Vector2(Phone.Width, Phone.Height));
        var halfView = corner.At(-corner.Origin.Z / corner.Direction.Z).X - Node.Position.X;
        var beyond = MathF.Abs(aside) - MathF.Min(seats, PaintedWidth - halfView);
        return -MathF.CopySign(Math.Clamp(beyond, 0, ball.bHomeRunGuess ? HomeRunAside : float.MaxValue), aside);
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
