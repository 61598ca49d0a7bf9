using System.Numerics;

namespace LateInnings;

// Body and uniform.
public partial class Fielder
{
    private const float CatchersBox = 62, BoxReach = 160, StepUpTime = 0.3f;

    private float inBox = 1;
    private bool isThrowComing;

    public void loadFielder() => Dress(pFielder, Uniform.Of(Manager, isBatting: false, isFar: true));

    /// <summary>For a preview: any card in any uniform.</summary>
    public void loadFielderbyTool(int card, int style, Color first, Color second) =>
        Dress(Dresser.Model(card), new Uniform(style, first, second, 0));

    public void colorSlotInitbyTool(int style, Color first, Color second) =>
        uniform = new Uniform(style, first, second, uniform.Logo);

    public void setFielderColorbyTool(Color first, Color second)
    {
        colorSlotInitbyTool(uniform.Style, first, second);
        setFielderColor();
    }

    public void setFielderColor() => Dresser.Paint(anim, uniform, skinColor);

    public void makeDust() => field.ball.makeBoundEffect(Node.Position.X, Node.Position.Y, -1);

    public IEnumerator<Wait> setComicsAnim(string name, float x, float y, float z, bool loop) =>
        Util.ShowComics(comicsAnim, name, new Vector3(x, y, z), loop);

    /// <summary>The rules keep the catcher at the plate. He is seen in his box behind it, until a throw calls him up.</summary>
    protected override void Animate()
    {
        if (pFielder is null || !IsCatcher)
            return;
        if (CameraManager.GetCameraState() != BallPlayManager._FIELDVIEW)
            (inBox, isThrowComing) = (1, false);
        else if (isThrowComing |= field.IsThrowingHome)
            inBox = MathF.Max(inBox - (Clock.Step / StepUpTime), 0);
        var nearness = MathF.Max(1 - (new Vector2(posX - originX, posY - originY).Length() / BoxReach), 0);
        origin.LocalPosition = new Vector3(0, -CatchersBox * inBox * nearness / Node.LocalScale.Y, 0);
    }

    private void Dress(CPlayer player, Uniform worn)
    {
        // A catcher's gear needs a body to hang on.
        var body = IsCatcher && player.body == PlayerBody.Thin ? PlayerBody.Normal : player.body;
        (sizeRate, uniform, lastStrID) = (Dresser.SizeOf(body), worn, "");
        skinColor = Dresser.OnField(anim, "fielder", body, player, uniform);
        setFielderColor();
    }
}
