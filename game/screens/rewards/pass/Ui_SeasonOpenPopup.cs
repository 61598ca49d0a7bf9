namespace LateInnings;

/// <summary>A new season begins.</summary>
public class Ui_SeasonOpenPopup : UIPopup
{
    public override void CloseUI()
    {
        base.CloseUI();
        MainManager.SendEvent(GameDefine.eEvent.OpenNextConditionPopup);
    }

    /// <summary>The popups that wait behind this one don't follow to the pass.</summary>
    public void OnClickLinkButton()
    {
        base.CloseUI();
        MainManager.UI.OpenWindow<Ui_FieldBonus>()?.SetFieldBonus(MainManager.MyInfo.GetCurrentPassSeason());
    }
}
