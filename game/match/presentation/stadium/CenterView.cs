using System.Numerics;

namespace LateInnings;

/// <summary>Stand and field behind the pitcher. After a hit they sink and shrink, as if the view rose with the ball.</summary>
public class CenterView : Component
{
    public const float Home_posY = -590;

    /// <summary>How far the foot of the wall lies above the stand's root.</summary>
    public const float WallFoot = 27.5f;

    private static readonly Pose rest = new(95, 1, 1, -45, 1), normalHit = new(-43, 0.9f, 0.8f, -154, 0.9f),
        goodHit = new(-250, 0.65f, 0.5f, -317, 0.7f);

    public CenterBoard? centerBoard, centerBoard2;
    public Node _stand = null!, _field = null!, _standOrigin = null!, _fieldOrigin = null!;

    private BallPlayManager? manager;

    public void InitInstance(BallPlayManager manager)
    {
        this.manager = manager;
        initPosition();
    }

    public void initPosition() => Rest(rest);

    public void NormalHitView() => Run(FollowNormalHit());

    /// <param name="bLowAngle">Makes no difference here: the camera's way after the ball ends lower.</param>
    public void GoodHitView(bool bLowAngle)
    {
        Node.Find<Crowd>()?.Cheer(3);
        Run(MoveTo(goodHit, 0.35f));
    }

    public void normalHitPosition() => Rest(normalHit);

    public void goodHitPosition() => Rest(goodHit);

    private IEnumerator<Wait> FollowNormalHit()
    {
        yield return Wait.Seconds(0.3f);
        if (!manager!.pitch.battingSystem.bGrounder && manager.field.ball.firstAngleZ > 15)
            yield return Run(MoveTo(normalHit, 0.3f));
    }

    private IEnumerator<Wait> MoveTo(Pose pose, float seconds)
    {
        for (var time = 0f; time < seconds; time += Clock.Step)
        {
            Take(rest.Towards(pose, time / seconds));
            yield return Wait.Step;
        }

        Take(pose);
    }

    private void Rest(Pose pose)
    {
        StopRoutines();
        Take(pose);
    }

    private void Take(Pose pose)
    {
        _stand.LocalPosition = new Vector3(0, pose.StandY, 0);
        _field.LocalPosition = new Vector3(0, Home_posY, 0);
        _standOrigin.LocalScale = new Vector3(pose.StandScale, pose.StandScale, 1);
        _fieldOrigin.LocalScale = new Vector3(1, pose.FieldScale, 1);
        manager?.pitcher.changePosition(pose.PitcherY, pose.PitcherScale);
    }

    /// <summary>The pitcher's height is that of the mound on the squeezed field.</summary>
    private readonly record struct Pose(float StandY, float StandScale, float FieldScale, float PitcherY, float PitcherScale)
    {
        public Pose Towards(Pose other, float share) => new(
            float.Lerp(StandY, other.StandY, share), float.Lerp(StandScale, other.StandScale, share),
            float.Lerp(FieldScale, other.FieldScale, share), float.Lerp(PitcherY, other.PitcherY, share),
            float.Lerp(PitcherScale, other.PitcherScale, share));
    }
}
