namespace LateInnings;

/// <summary>Everything about a player card.</summary>
public class Ui_PlayerInfoPopup : UIPopup
{
    public void SetPlayerInfoPopup(CardInfo card) { }

    public void OpenByProfilePopup(CardInfo card) { }

    public void OpenByTrophyRoadReawardInfo(CardInfo card) { }

    public void OpenByTrophyRoadStadiumInfo(CardInfo card) { }

    public void RegistLeftRightButtonCallback(Action<CardInfo>? right, Action<CardInfo>? left) { }

    public void ViewRightButton(bool view) { }

    public void ViewLeftButton(bool view) { }
}
