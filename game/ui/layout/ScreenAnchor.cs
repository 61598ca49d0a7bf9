namespace LateInnings;

/// <summary>Puts its object at a height that the screen decides, once.</summary>
public abstract class ScreenAnchor : Component
{
    protected static float CanvasHeight => CanvasHelper.GetCanvasSize().Y;

    /// <summary>Nothing covers an edge of the screen.</summary>
    protected static bool IsWholeScreenSafe => Phone.SafeArea.Size.Y == Phone.Height;

    protected abstract float FindY();

    protected override void FirstStep() => Node.Box.Place = Node.Box.Place with { Y = FindY() };
}

/// <summary>Between the middle and the upper edge.</summary>
public class AnchorCenterTop : ScreenAnchor
{
    protected override float FindY() => CanvasHeight / 4;
}

/// <summary>Between the middle and the lower edge.</summary>
public class AnchorCenterBottom : ScreenAnchor
{
    protected override float FindY() => -CanvasHeight / 4;
}

/// <summary>Standing on the middle, or hanging from it.</summary>
public class AnchorCenterMiddle : ScreenAnchor
{
    public bool down;

    protected override float FindY() => Node.Box.Height / (down ? -2 : 2);
}

/// <summary>The lower half of the lobby's home page.</summary>
public class AnchorLobbyBottom : ScreenAnchor
{
    protected override float FindY() => (IsWholeScreenSafe ? 13 : 45) - (CanvasHeight / 4);

    protected override void FirstStep()
    {
        base.FirstStep();
        var scale = IsWholeScreenSafe ? 0.9f : 1;
        Node.LocalScale = new System.Numerics.Vector3(scale, scale, 0);
    }
}

/// <summary>The upper half of the lobby's home page.</summary>
public class AnchorLobbyTop : ScreenAnchor
{
    protected override float FindY()
    {
        var (corner, size) = Phone.SafeArea;
        var safeHeight = corner.Y + size.Y - (corner.Y / 2);
        var y = ((GameConfig.ScreenSize.X / Phone.Width * safeHeight / 2) - 65 + 290) / 2;
        return MathF.Truncate(Resolution.iPad ? y * 1.73f * Resolution.ScreenRate : y);
    }
}
