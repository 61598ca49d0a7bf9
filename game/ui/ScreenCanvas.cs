namespace LateInnings;

/// <summary>Makes the canvases of the game, which outlive its scenes.</summary>
internal static class ScreenCanvas
{
    public static Node Make(string name, Layer layer)
    {
        var canvas = new Node(name, World.Current.Persistent) { Layer = layer }.Add<Canvas>();
        canvas.ReferenceSize = GameConfig.ScreenSize;
        return canvas.Node;
    }

    /// <summary>A part that fills what it lies in.</summary>
    public static Node AddArea(Node parent, string name)
    {
        var area = new Node(name, parent);
        area.Box.Fill();
        return area;
    }
}
