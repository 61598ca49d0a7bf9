namespace LateInnings;

/// <summary>
/// What is still seen of a popup that has just closed: its panel shrinks and fades, and the screen lights up. So long a second
/// click doesn't reach what lies behind.
/// </summary>
internal static class ClosingPanel
{
    private const float Seconds = 0.14f;
    private const float Shrinking = 0.14f;

    public static void Show(UIPopup popup)
    {
        if (!popup.Node.IsActive || popup.animator?.Get<Image>() is not { } panel)
            return;
        var rest = ScreenCanvas.AddArea(popup.Node.Parent!, nameof(ClosingPanel));
        rest.Index = popup.Node.Index;
        if (popup.Node.Child("dimmer")?.Get<Image>() is { } dimmer)
            Copy(dimmer, rest);
        var shrinking = Copy(panel, rest).Node;
        var group = rest.Add<Group>();
        rest.Change("closing", Seconds, share =>
        {
            group.Alpha = 1 - share;
            shrinking.LocalScale = new System.Numerics.Vector3(1 - (Shrinking * share));
        }).InRealTime().Then(rest.Destroy);
    }

    private static Image Copy(Image picture, Node parent)
    {
        var copy = new Node(picture.Name, parent).Add<Image>();
        (copy.Sprite, copy.Color) = (picture.Sprite, picture.Color);
        copy.Node.Box.Size = picture.Node.Box.Size;
        copy.Node.Position = picture.Node.Position;
        return copy;
    }
}
