namespace LateInnings;

/// <summary>What was seen of a scene or a show that is over: it fades over what follows, as soon as that has come.</summary>
public class SceneFade : Component
{
    /// <summary>Counted in steps, for those are left out while a scene takes its time to open.</summary>
    private const int Steps = 14;

    /// <summary>Above the picture that goes on over a match until it has been built.</summary>
    private const int Order = 5;

    private readonly Texture still = new("scene", Phone.Width, Phone.Height);

    private Image picture = null!;

    /// <summary>While a picture still fades, nothing should begin that holds up a frame: it would stand there half gone.</summary>
    public static bool IsOver => World.Current.Persistent.Child(nameof(SceneFade)) == null;

    /// <summary>Keeps the screen as it is now. Where nobody watches there is nothing to keep.</summary>
    public static void Begin()
    {
        var canvas = ScreenCanvas.Make(nameof(SceneFade), "DIRECTION");
        canvas.Get<Canvas>()!.Order = Order;
        ScreenCanvas.AddArea(canvas, "Picture").Add<SceneFade>();
    }

    protected override void Created()
    {
        // Taken before the image is there, which would cover everything.
        if (!Renderer.CaptureScreen(still, withInterface: true))
        {
            Node.Parent!.Destroy();
            return;
        }

        picture = Node.Add<Image>();
        (picture.Sprite, picture.TakesTouches) = (new Sprite(still.Name, still), false);
    }

    protected override void Step()
    {
        picture.Alpha -= 1f / Steps;
        if (picture.Alpha <= 0)
            Node.Parent!.Destroy();
    }

    protected override void Destroyed() => still.Clear();
}
