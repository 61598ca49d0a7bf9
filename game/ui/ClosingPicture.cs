namespace LateInnings;

/// <summary>
/// What was seen of a screen that makes way: it fades over what is there now. So long a second click doesn't reach that.
/// </summary>
public class ClosingPicture : Component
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

    /// <param name="screen">A screen or a part of one that is about to be hidden, or to show something else.</param>
    /// <param name="front">The picture lies in front of this.</param>
    public static void Leave(Node screen, Node front)
    {
        var area = ScreenCanvas.AddArea(front.Parent!, nameof(ClosingPicture));
        area.Index = front.Index + 1;
        area.Add<ClosingPicture>().Fade(screen);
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

    private void Fade(Node screen)
    {
        // Clicks need the picture also where nobody watches and it stays empty.
        picture = Node.Add<Image>();
        picture.Sprite = Renderer.CapturePart(still, screen) ? new Sprite(still.Name, still) : null;
    }
}
