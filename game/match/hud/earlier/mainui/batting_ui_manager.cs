namespace mainui;

/// <summary>The root of what the third display lays over the batting view.</summary>
public class batting_ui_manager : Singleton<batting_ui_manager>
{
    public const int sWidth = 750, highAnchorLimit = 706;

    public controlUI controlui = null!;
    public ui_profile profileui = null!;
    public ui_ballcount_call ballcountui = null!;
    public ui_timer pitchTimer = null!;

    public static int sHeight => Phone.Height * sWidth / Phone.Width;

    /// <summary>How far above the middle the panels of the upper edge hang.</summary>
    public static int Top => Math.Clamp(sHeight / 2, 0, highAnchorLimit);

    public controlUI ControlUI => controlui;

    public ui_profile Profile => profileui;

    public ui_ballcount_call BallCount => ballcountui;

    public ui_timer PitchTimer => pitchTimer;

    public int GetWidth() => sWidth;

    public int GetHeight() => sHeight;

    public void BattingUIActive(bool bActive)
    {
        if (Node.IsOn = bActive)
            EarlierPart.SetAlpha(Node, 1);
    }

    public void BattingUIFadeIn() => EarlierPart.Fade(Node, 1, 0.3f);

    public void BattingUIFadeOut() => EarlierPart.Fade(Node, 0, 0.3f);
}
