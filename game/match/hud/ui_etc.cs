namespace LateInnings;

/// <summary>
/// Hides a change of view behind a still of the old one. The still holds all cameras that are on, so it is the same
/// whichever view a caller believes to leave.
/// </summary>
public class ui_etc : Component
{
    private const float AfterFade = 0.1f;

    public Image changeView = null!;

    private readonly Texture still = new("still", Phone.Width, Phone.Height);

    public void SetChangeView(int cameraState) => Fade(withHud: false, 0.5f);

    public void SetChangeViewNormalGame(BallPlayManager manager) => Fade(withHud: false, 1);

    public void SetChangeViewTutoScene() => Fade(withHud: true, 1);

    /// <summary>A still that stays until it is hidden.</summary>
    public void SetViewCapture(int cameraState, bool bActive)
    {
        if (bActive)
            Cover(withHud: false);
        else
            changeView.Node.IsOn = false;
    }

    protected override void Destroyed() => still.Clear();

    private void Fade(bool withHud, float seconds)
    {
        if (Cover(withHud))
            Run(FadeAway(seconds));
    }

    /// <summary>A still of the cameras lies behind the panels, one of the whole screen in front of them.</summary>
    private bool Cover(bool withHud)
    {
        StopRoutines();
        changeView.Node.IsOn = false;
        if (!Renderer.CaptureScreen(still, withHud))
            return false;
        Node.Index = withHud ? int.MaxValue : 0;
        (changeView.Sprite, changeView.Color) = (new Sprite(still.Name, still), Color.White);
        changeView.Node.IsOn = true;
        return true;
    }

    private IEnumerator<Wait> FadeAway(float seconds)
    {
        while (changeView.Alpha > 0)
        {
            yield return Wait.Step;
            changeView.Alpha = MathF.Max(0, changeView.Alpha - (Clock.Step / seconds));
        }

        yield return Wait.Seconds(AfterFade);
        still.Clear();
        changeView.Node.IsOn = false;
    }
}
