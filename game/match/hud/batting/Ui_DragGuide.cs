using System.Numerics;

namespace LateInnings;

/// <summary>Two arrows at the zone that tell beginners what dragging up and down does. The one they follow grows.</summary>
public class Ui_DragGuide : HudPart
{
    private const float Growth = 0.66f, FullyUp = 90;

    public Node acc = null!, power = null!;

    public void init()
    {
        Node.LocalPosition = Control.zone.Node.LocalPosition;
        Lean(0, 0);
        acc.IsOn = true;
    }

    /// <summary>The lesson knows only the way down.</summary>
    public void initTuto()
    {
        init();
        acc.IsOn = false;
    }

    public void updateScale(float fprogress, float up)
    {
        if (fprogress > 0)
            Lean(0, fprogress);
        else if (up > 0)
            Lean(MathF.Min(up / FullyUp, 1), 0);
    }

    private void Lean(float up, float down)
    {
        acc.LocalScale = new Vector3(new Vector2(1 + (Growth * (up - (down / 2)))), 1);
        power.LocalScale = new Vector3(new Vector2(1 + (Growth * (down - (up / 2)))), 1);
    }
}
