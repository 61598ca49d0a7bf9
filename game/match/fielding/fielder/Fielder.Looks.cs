using System.Numerics;

namespace LateInnings;

// Body and uniform.
public partial class Fielder
{
    public void loadFielder()
    {
        // A catcher's gear needs a body to hang on.
        var body = IsCatcher && pFielder.body == PlayerBody.Thin ? PlayerBody.Normal : pFielder.body;
        sizeRate = Dresser.SizeOf(body);
        uniform = Uniform.Of(Manager, isBatting: false, isFar: true);
        skinColor = Dresser.OnField(anim, "fielder", body, pFielder, uniform);
        lastStrID = "";
        setFielderColor();
    }

    public void setFielderColor() => Dresser.Paint(anim, uniform, skinColor);

    public void makeDust() => field.ball.makeBoundEffect(Node.Position.X, Node.Position.Y, -1);

    public IEnumerator<Wait> setComicsAnim(string name, float x, float y, float z, bool loop) =>
        Util.ShowComics(comicsAnim, name, new Vector3(x, y, z), loop);
}
