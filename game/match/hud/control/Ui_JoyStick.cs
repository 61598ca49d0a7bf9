using System.Numerics;

namespace LateInnings;

/// <summary>Shows beginners that they may touch anywhere. It makes way while they do.</summary>
public class Ui_JoyStick : Component
{
    private const float fadeTime = 0.3f, fadeScale = 1.25f;
    private const int EverywhereInSurvival = 101;

    public Group canvas = null!;
    public Curve curve = Curve.Linear;

    private bool isActive, isTouched, isShowing;

    /// <summary>Whether the servers' settings give a beginners' guide to this match.</summary>
    public static bool IsOffered(bool isEnabled, int lastStadium) => Mode.bSurvival
        ? lastStadium == EverywhereInSurvival
        : isEnabled && (Mode.CurrentStadium == 0 || Mode.CurrentStadium <= lastStadium);

    public void SetActive(bool active)
    {
        if (!IsOffered(GameConfig.Enable_Joystic_Guide, GameConfig.Joystic_Guide_Max_Stadium))
            return;
        Node.IsOn = true;
        isActive = active;
        Fade(isActive && !isTouched);
    }

    /// <summary>A finger came down.</summary>
    public bool Show(Vector2 position)
    {
        isTouched = true;
        if (isActive)
            FadeOut();
        return isActive;
    }

    /// <summary>Does nothing: the guide doesn't follow the finger.</summary>
    public void Move(Vector2 position) { }

    /// <summary>The finger was lifted.</summary>
    public void Hide()
    {
        isTouched = false;
        if (isActive)
            FadeIn();
    }

    public void FadeIn() => Fade(true);

    public void FadeOut() => Fade(false);

    private void Fade(bool isIn)
    {
        if (isShowing == isIn)
            return;
        isShowing = isIn;
        this.Change("fade", fadeTime, share =>
        {
            canvas.Alpha = Math.Clamp(isIn ? share : 1 - share, 0, 1);
            Node.LocalScale = new Vector3(float.Lerp(fadeScale, 1, canvas.Alpha));
        }).With(curve);
    }
}
