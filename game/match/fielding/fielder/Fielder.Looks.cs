using System.Numerics;

namespace LateInnings;

// Body and uniform.
public partial class Fielder
{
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

    private void Dress(CPlayer player, Uniform worn)
    {
        // A catcher's gear needs a body to hang on.
        var body = IsCatcher && player.body == PlayerBody.Thin ? PlayerBody.Normal : player.body;
        (sizeRate, uniform, lastStrID) = (Dresser.SizeOf(body), worn, "");
        skinColor = Dresser.OnField(anim, "fielder", body, player, uniform);
        setFielderColor();
    }
}
