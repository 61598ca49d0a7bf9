namespace LateInnings;

/// <summary>A card's record.</summary>
public class Ui_PlayerStatsPopup : UIPopup
{
    public void SetPlayerStatsPopup(CardInfo card) { }
}
