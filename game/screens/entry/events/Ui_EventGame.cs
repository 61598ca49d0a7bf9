namespace LateInnings;

/// <summary>The event games: how to get in and what they give.</summary>
public class Ui_EventGame : UIWindow
{
    public void SetEventGame(int eventGame) { }

    public void PlayGame(bool ballChance) { }

    public void OnClickAdsPlay() { }

    public void TicketPurchaed() { }

    /// <summary>Shows the download in place of the buttons, or the reverse.</summary>
    public void SetChangeDownloadProcess(bool view) { }

    public void SetDownloadProgress(float progress) { }
}
