using System.Numerics;

namespace LateInnings;

/// <summary>A runner's own camera: he fills the same share of it, however large he is drawn for the main one.</summary>
public class CloseUp : Component
{
    private const float Share = 0.6f;

    private Camera camera = null!;
    private SizeOnScreen body = null!;

    protected override void Created() => (camera, body) = (Get<Camera>()!, Node.Parent!.Find<SizeOnScreen>()!);

    protected override void Animate()
    {
        var height = body.own * body.Node.LocalScale.Y;
        Node.LocalPosition = Node.LocalPosition with { Y = height * 0.56f };
        var head = Node.Parent!.ToWorldPoint(new Vector3(0, height, 0));
        var shown = camera.ToScreen(head).Y - camera.ToScreen(Node.Parent.Position).Y;
        if (shown > 0)
            camera.Zoom *= Share * camera.PixelSize.Y / shown;
    }
}
