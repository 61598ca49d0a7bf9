namespace LateInnings;

/// <summary>
/// What was seen of something that makes way: it fades over what is there now. So long a second click doesn't reach that.
/// </summary>
public class ClosingPicture : Component, IFleeting
{
    private const float Seconds = 0.14f;

    /// <summary>As many as were ever needed at once.</summary>
    private static readonly Stack<Texture> spare = [];

    private readonly Texture still = spare.TryPop(out var used) ? used : MakeStill();

    private Image picture = null!;

    /// <summary>While a scene loads nobody notices what the first pictures take. A card that flies from a chest leaves two.</summary>
    public static void MakeRoom()
    {
        while (spare.Count < 2)
        {
            var still = MakeStill();
            Renderer.MakeRoom(still);
            spare.Push(still);
        }
    }

    /// <summary>Switches off a screen or a part of one, and lets it fade away.</summary>
    public static void Hide(Node part, Node? front = null)
    {
        Leave(part, front);
        part.IsOn = false;
    }

    /// <summary>The same for what stays, and is about to show something else.</summary>
    /// <param name="part">It may be the root of all screens. If nobody sees it, it leaves nothing.</param>
    /// <param name="front">The picture lies in front of this: of the part's whole screen, unless told otherwise.</param>
    public static void Leave(Node part, Node? front = null)
    {
        if (!IsSeen(part))
            return;
        front ??= ScreenOf(part);
        var area = ScreenCanvas.AddArea(front.Parent!, nameof(ClosingPicture));
        area.Index = front.Index + 1;
        area.Add<ClosingPicture>().Fade(part);
    }

    /// <summary>In steps, for those are left out while what comes instead takes its time to open.</summary>
    protected override void Step()
    {
        picture.Alpha -= Clock.StepLength / Seconds;
        if (picture.Alpha <= 0)
            Node.Destroy();
    }

    /// <summary>What it lies in was closed as well: it would go on fading when that is shown again.</summary>
    protected override void SwitchedOff() => Node.Destroy();

    protected override void Destroyed() => spare.Push(still);

    private static Texture MakeStill() => new("still", Phone.Width, Phone.Height);

    /// <summary>The lobby's pages lie side by side, and only one of them on the screen.</summary>
    private static bool IsSeen(Node part)
    {
        var edge = ((Phone.Width / 2f) - 1) / Phone.PixelsPerUnit;
        return part.IsActive && (!part.HasBox || (part.minX() < edge && part.maxX() > -edge));
    }

    /// <summary>A page of the lobby is a screen of its own, and takes along what fades on it when it slides away.</summary>
    private static Node ScreenOf(Node part) =>
        part.Get<UIWindow>() == null && part.Parent?.FindAbove<UIBase>() is { } around ? ScreenOf(around.Node) : part;

    private void Fade(Node part)
    {
        CoverScreen();

        // Clicks need the picture also where nobody watches and it stays empty.
        picture = Node.Add<Image>();
        picture.Sprite = Renderer.CapturePart(still, part) ? new Sprite(still.Name, still) : null;
    }

    /// <summary>The strip on which the pages lie is wider, and perhaps on its way.</summary>
    private void CoverScreen()
    {
        var screen = Node.FindAbove<Canvas>()!.Node;
        (Node.Box.Size, Node.Position) = (screen.Box.Size, screen.Position);
    }
}
