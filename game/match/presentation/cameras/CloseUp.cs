using System.Numerics;

namespace LateInnings;

/// <summary>A runner's own camera: he fills the same share of it, however large he is drawn for the main one.</summary>
public class CloseUp : Component
{
    private const float Share = 0.6f, SmallestSize = 0.7f, OpeningTime = 0.15f;

    private Camera camera = null!;
    private SizeOnScreen body = null!;
    private float opened;
    private bool isClosing;

    // As large as the opening of its frame, whose border covers the corners.
    public static Vector2 ViewCorner => new(0.0633f, 0.1075f);

    public static Vector2 ViewSize => new(0.3733f, 0.3733f * Phone.Width / Phone.Height);

    protected override void Created() => (camera, body) = (Get<Camera>()!, Node.Parent!.Find<SizeOnScreen>()!);

    /// <summary>It leaves as it came.</summary>
    public void Close() => isClosing = true;

    /// <summary>Who is shown again while he still is doesn't open anew.</summary>
    public void Stay() => isClosing = false;

    protected override void SwitchedOn() => (opened, isClosing) = (0, false);

    protected override void Animate()
    {
        Open();
        if (isClosing && opened == 0)
        {
            Node.FindAbove<Runner>()!.setCamera(false);
            return;
        }

        var height = body.own * body.Node.LocalScale.Y;
        Node.LocalPosition = Node.LocalPosition with { Y = height * 0.56f };
        var head = Node.Parent!.ToWorldPoint(new Vector3(0, height, 0));
        var shown = camera.ToScreen(head).Y - camera.ToScreen(Node.Parent.Position).Y;
        if (shown > 0)
            camera.Zoom *= Share * camera.PixelSize.Y / shown;
    }

    private void Open()
    {
        opened = Math.Clamp(opened + ((isClosing ? -1 : 1) * Clock.Step / OpeningTime), 0, 1);
        var size = float.Lerp(SmallestSize, 1, Ease.Out(opened));
        camera.ViewSize = ViewSize * size;
        camera.ViewCorner = ViewCorner + (ViewSize * (1 - size) / 2);
        BallPlayManager.Hud.Field.SetCloseUpSize(size);
    }
}
