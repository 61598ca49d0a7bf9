using System.Numerics;

namespace LateInnings;

/// <summary>Something on a package's stage. It pops up when the stage comes into view, and may float afterwards.</summary>
public class StagePiece : Component
{
    private const float Smallest = 0.8f, PopSeconds = 0.25f, SecondsApart = 0.07f, FloatSeconds = 3;

    /// <summary>How far it floats up and down.</summary>
    public float drift;

    private Vector3 size;
    private float height;
    private double start = double.NegativeInfinity;
    private int turn;

    public void Pop(int turn) => (start, this.turn) = (Clock.Now + (turn * SecondsApart), turn);

    protected override void Created() => (size, height) = (Node.LocalScale, Node.Box.Place.Y);

    protected override void Animate()
    {
        var share = (float)Math.Clamp((Clock.Now - start) / PopSeconds, 0, 1);
        var scale = size * float.Lerp(Smallest, 1, Ease.BackOut(share));
        if (scale != Node.LocalScale)
            Node.LocalScale = scale;
        var wave = (float)Math.Sin((Clock.Now / FloatSeconds * Math.Tau) + turn);
        if (drift != 0)
            Node.Box.Place = Node.Box.Place with { Y = height + (drift * wave) };
    }
}

/// <summary>A package's backdrop and props, drawn twice: for its banner and for its offer.</summary>
public class PackageArtwork : Component
{
    public Node? onBanner;
    public Node onOffer = null!;

    protected override void Created()
    {
        onOffer.IsOn = Node.FindAbove<Ui_ShopSpecialPackageBanner>() == null;
        onBanner?.IsOn = !onOffer.IsOn;
    }
}
