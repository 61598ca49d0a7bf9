namespace LateInnings;

// Body and uniform.
public partial class Runner
{
    public void loadRunner(CPlayer player)
    {
        sizeRate = Dresser.SizeOf(player.body);
        uniform = Uniform.Of(BallPlayManager.GetInstance!, isBatting: true, isFar: true);
        skinColor = Dresser.OnField(anim, "runner", player.body, player, uniform);
        initCamera();
    }

    /// <summary>How far he is drawn beside his place, so that he doesn't hide a fielder who gets the ball there.</summary>
    public System.Numerics.Vector2 Aside;

    private System.Numerics.Vector2 aside;

    protected override void Animate()
    {
        aside = System.Numerics.Vector2.Lerp(aside, Aside, MathF.Min(1, 9 * Clock.Step));
        Aside = default;
        anim.Node.LocalPosition = new System.Numerics.Vector3(aside / Node.LocalScale.X, anim.Node.LocalPosition.Z);
    }

    public void setRunnerColor() => Dresser.Paint(anim, uniform, skinColor);
}
