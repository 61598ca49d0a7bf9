namespace LateInnings;

/// <summary>A dialog over the windows.</summary>
public abstract class UIPopup : UIBase
{
    public Image? DownLoadImage;
    public Group? canvasGroup;

    public virtual void Open() => Node.IsOn = true;

    public virtual void Close() => Node.IsOn = false;

    public override void CloseUI()
    {
        base.CloseUI();
        Close();
    }

    /// <summary>Shows a picture that was fetched before.</summary>
    public void SetDownloadImage(string textureName)
    {
        if (DownLoadImage != null)
            DownLoadImage.Sprite = MainManager.Download.GetDownloadSprite(textureName);
    }
}
