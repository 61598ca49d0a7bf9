using System.Numerics;

namespace LateInnings.Tests.Interface;

/// <summary>A screen with a canvas, on which elements are laid by their rectangles in pixels and fingers move.</summary>
public sealed class Stage
{
    public Stage()
    {
        Canvas = new Node("canvas");
        Canvas.Add<Canvas>();
    }

    public World World { get; } = new();

    public Node Canvas { get; }

    /// <summary>A plain area that takes touches, by its lower left corner on the screen.</summary>
    public Node Area(string name, float x, float y, float width, float height, Node? parent = null)
    {
        var node = new Node(name, parent ?? Canvas);
        var canvasCorner = new Vector2(-375, -812.5f);
        node.Box.Size = new Vector2(width, height);
        node.Position = Canvas.ToWorldPoint(new Vector3(canvasCorner + new Vector2(x + (width / 2), y + (height / 2)), 0));
        node.Add<Image>();
        return node;
    }

    public void Press(float x, float y, int finger = 0)
    {
        World.Input.Press(finger, new Vector2(x, y));
        World.Step();
    }

    public void Move(float x, float y, int finger = 0)
    {
        World.Input.Move(finger, new Vector2(x, y));
        World.Step();
    }

    public void Release(float x, float y, int finger = 0)
    {
        World.Input.Release(finger, new Vector2(x, y));
        World.Step();
    }

    public void Click(float x, float y, int finger = 0)
    {
        Press(x, y, finger);
        Release(x, y, finger);
    }
}
