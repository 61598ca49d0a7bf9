using System.Numerics;

namespace LateInnings;

// Body and uniform.
public partial class Fielder
{
    public void loadFielder() { }

    public void colorSlotInit() { }
    public void setFielderColor() { }
    public void setFielderColor(float r1, float g1, float b1, float a1, float r2, float g2, float b2, float a2) { }

    public void makeDust() { }
    public void setSitThrowOn() { }

    public IEnumerator<Wait> setComicsAnim(string name, float x, float y, float z, bool loop) =>
        Util.ShowComics(comicsAnim, name, new Vector3(x, y, z), loop);
}
