namespace LateInnings;

/// <summary>The picture behind the lobby.</summary>
public class Ui_BackgroundTexture : UIWindow
{
    public Image? background;
    public Image? Pattern;
    public string DownloadTextureURL = "";
}
