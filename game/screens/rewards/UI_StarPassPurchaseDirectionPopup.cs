namespace LateInnings;

/// <summary>The pass was bought.</summary>
public class UI_StarPassPurchaseDirectionPopup : UIPopup
{
    public void PlaySeasonPassPurchaseCompleteDirection() { }
}
