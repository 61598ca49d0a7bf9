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

    public void setRunnerColor() => Dresser.Paint(anim, uniform, skinColor);
}
