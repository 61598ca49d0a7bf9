/*
 * Keeps a picture over the screen and takes it away in two stages. When isLoadingSceneStartFadeOut
 * is raised from outside, the next Step consumes it and triggers the animation; once that has
 * ended in Ui_Black_Fade_Out, each Step lowers the opacity until the node is destroyed. Created
 * sets GameConfig.isLoading, and the end of the fade or Abandon clears it.
 */
namespace LateInnings;

/// <summary>The stadium that covers the way from a match to the lobby.</summary>
public class LoadingStadiumControll : Component
{
    private const float LogoFadeTime = 0.3f;

    /// <summary>Set when the lobby is ready: the picture goes away.</summary>
    public static bool isLoadingSceneStartFadeOut;

    public Node? normalBG;
    public AnimationPlayer? WindowAnimator;
    public Group? UIGroup;
    public Visual? logoEffect;
    public ProgressBar? DefaultSlider;

    private float fadeoutTIme;
    private float logoEffectFadeOutTime;

    /// <summary>The picture while it is on screen.</summary>
    public static LoadingStadiumControll? Shown { get; private set; }

    /// <summary>No lobby will come to take the picture away.</summary>
    public static void Abandon()
    {
        if (Shown != null)
            Shown.Node.Destroy();
        // These flags are static and outlive the node, so they are cleared even when no picture is
        // shown.
        isLoadingSceneStartFadeOut = GameConfig.isLoading = LoadingSceneManager.isLoadingSceneStart = false;
    }

    protected override void Created()
    {
        Shown = this;
        GameConfig.isLoading = true;
        if (normalBG != null)
        {
            normalBG.IsOn = true;
            Resolution.CoverScreen(normalBG);
        }
    }

    protected override void Step()
    {
        if (isLoadingSceneStartFadeOut)
        {
            // Lowered at once, so that one request triggers the animation only once.
            isLoadingSceneStartFadeOut = false;
            WindowAnimator?.Trigger("StartFadeOut");
            SetProgress(0.5f);
        }

        if (WindowAnimator is { IsUnderWay: false, Current: "Ui_Black_Fade_Out" })
            FadeOut();
    }

    private void FadeOut()
    {
        // The group is gone when the steps add up to 0.5, the logo already at 0.3.
        fadeoutTIme += 2 * Clock.Step;
        logoEffectFadeOutTime += Clock.Step / LogoFadeTime;
        var alpha = Math.Max(0, 1 - fadeoutTIme);
        if (UIGroup != null)
            UIGroup.Alpha = alpha;
        if (logoEffect != null)
            logoEffect.Color = Color.White.WithAlpha(Math.Max(0, 1 - logoEffectFadeOutTime));
        SetProgress(1);
        if (alpha > 0)
            return;
        // An earlier true is kept; without a lobby window the flag stays as it was.
        GameConfig.LoadingFadeOutCompleted |= MainManager.UI.GetUIWindow<UI_LobbyWindow>() != null;
        GameConfig.isLoading = false;
        Node.Destroy();
    }

    private void SetProgress(float value)
    {
        if (DefaultSlider != null)
            DefaultSlider.Value = value;
    }
}
