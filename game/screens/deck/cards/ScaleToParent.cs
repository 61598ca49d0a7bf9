using System.Numerics;

namespace LateInnings;

/// <summary>Scales a drawing of fixed size so that it fits the box of its parent, whatever size that is given.</summary>
public class ScaleToParent : Component
{
    private Vector2 fitted;

    protected override void SwitchedOn() => Fit();

    protected override void LateStep() => Fit();

    private void Fit()
    {
        var room = Node.Parent!.Box.Size;
        if (room == fitted)
            return;
        fitted = room;
        var shares = room / Node.Box.Size;
        Node.LocalScale = new Vector3(Math.Min(shares.X, shares.Y));
    }
}
