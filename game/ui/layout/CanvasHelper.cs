using System.Numerics;

namespace LateInnings;

/// <summary>Fits a canvas to the screen: tablets see more of it, and its safe area keeps off what covers the edges.</summary>
public class CanvasHelper : Component
{
    private const float TallScreen = 0.5f;
    private const float TabletWeight = 0.7f;
    private const float FoldableWeight = 0.75f;
    /// <summary>A foldable's camera takes a strip that its system doesn't tell of.</summary>
    private const float FoldableTop = 0.95f;

    private static readonly List<CanvasHelper> helpers = [];
    private static Vector2 lastResolution;

    private Node? safeAreaTransform;

    public static event Action? onOrientationChange;

    public static event Action? onResolutionChange;

    public static bool isLandscape => lastResolution.X > lastResolution.Y;

    private static Vector2 Screen => new(Phone.Width, Phone.Height);

    /// <summary>The size of the windows' canvas.</summary>
    public static Vector2 GetCanvasSize() => helpers.Count > 0 ? helpers[0].Node.Box.Size : Vector2.Zero;

    protected override void Created()
    {
        if (helpers.Count == 0)
            lastResolution = Screen;
        helpers.Add(this);
        safeAreaTransform = Node.Child("SafeArea");
        Phone.Changed.Add(FollowScreen);
        SetWeight();
    }

    protected override void FirstStep() => ApplySafeArea();

    protected override void Destroyed()
    {
        helpers.Remove(this);
        Phone.Changed.Remove(FollowScreen);
    }

    /// <summary>The first of all canvases watches the screen for the others.</summary>
    private void FollowScreen()
    {
        if (!ReferenceEquals(helpers[0], this))
            return;
        var wasLandscape = isLandscape;
        var isOther = lastResolution != Screen;
        lastResolution = Screen;
        if (isOther)
            Resolution.CheckPad();
        foreach (var helper in helpers)
        {
            helper.SetWeight();
            helper.ApplySafeArea();
        }
        if (isLandscape != wasLandscape)
            onOrientationChange?.Invoke();
        if (isOther)
            onResolutionChange?.Invoke();
    }

    private void SetWeight() =>
        Get<Canvas>()!.HeightWeight = !Resolution.iPad ? 0 : Resolution.GalaxyFold ? FoldableWeight : TabletWeight;

    private void ApplySafeArea()
    {
        if (safeAreaTransform is null)
            return;
        var (from, to) = (Vector2.Zero, Vector2.One);
        if (Screen.X / Screen.Y < TallScreen)
        {
            // Below, half of what is covered is enough: nothing there is touched by accident.
            var (corner, size) = Phone.SafeArea;
            (from, to) = (corner / Screen * new Vector2(1, 0.5f), (corner + size) / Screen);
        }
        else if (Resolution.iPad && Resolution.GalaxyFold)
        {
            to.Y = FoldableTop;
        }
        (safeAreaTransform.Box.AnchorMin, safeAreaTransform.Box.AnchorMax) = (from, to);
    }
}
