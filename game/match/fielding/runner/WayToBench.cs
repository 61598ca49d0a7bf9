using System.Numerics;

namespace LateInnings;

/// <summary>The picture of a man whom the play has done with: he walks to the bench, and is gone when the field is.</summary>
public class WayToBench : Component
{
    private Field? field;
    private Figure? figure;
    private Vector2 place, pace;
    private float timeLeft;

    /// <summary>Sets off from where he is seen, in field units.</summary>
    public void Begin(Field field, Figure figure, Vector2 pace, Vector2 bench)
    {
        (this.field, this.figure, this.pace) = (field, figure, pace);
        place = new Vector2(Node.LocalPosition.X, FieldParm.OriginY(Node.LocalPosition.Y));
        timeLeft = (bench - place).Length() / MathF.Max(pace.Length(), 1);
    }

    protected override void Step()
    {
        if (field == null)
            return;
        var time = field.getDeltaTime();
        timeLeft -= time;
        if (timeLeft <= 0 || CameraManager.GetCameraState() != BallPlayManager._FIELDVIEW)
        {
            Node.Destroy();
            return;
        }

        place += pace * time;
        Node.LocalPosition = new Vector3(place.X, FieldParm.ScreenY(place.Y), 0);
        figure!.State.Speed = time / Clock.Step;
    }

    /// <summary>Nobody comes back with the next play.</summary>
    protected override void SwitchedOff() => Node.Destroy();
}
