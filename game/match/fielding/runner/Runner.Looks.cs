using System.Numerics;

namespace LateInnings;

// Body and uniform.
public partial class Runner
{
    /// <summary>All that is seen of him.</summary>
    public Node body = null!;

    private float aside;
    private Stride stride;

    /// <summary>How far he is to be drawn beside his place, so that he doesn't hide a fielder who gets the ball there.</summary>
    public float Aside { get; set; }

    public void loadRunner(CPlayer player)
    {
        sizeRate = Dresser.SizeOf(player.body);
        uniform = Uniform.Of(BallPlayManager.GetInstance!, isBatting: true, isFar: true);
        skinColor = Dresser.OnField(anim, "runner", player.body, player, uniform);
        PlayerPortraits.Prepare(player);
        initCamera();
    }

    public void setRunnerColor() => Dresser.Paint(anim, uniform, skinColor);

    /// <summary>The fielders ask for room anew in every step.</summary>
    protected override void Animate()
    {
        aside = Elbowroom.Ease(aside, Aside);
        Aside = 0;
        var isInView = CameraManager.GetCameraState() == BallPlayManager._FIELDVIEW;
        var way = isInView ? stride.Follow(new Vector2(screenX, screenY)) : default;
        body.Position = Node.Position + new Vector3(aside + way.X, way.Y, 0); // he leans, his way doesn't
    }
}
