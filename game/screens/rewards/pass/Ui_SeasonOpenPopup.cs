namespace LateInnings;

/// <summary>A new season begins.</summary>
public class Ui_SeasonOpenPopup : UIPopup
{
    public DownloadedView View = null!;

    /// <summary>What it shows comes from the content host, like the shop's offers.</summary>
    public override void Open()
    {
        base.Open();
        View.Load("Shop_SeasonOpenPopup", "GoButton", OnClickLinkButton);
    }

    public override void CloseUI()
    {
        base.CloseUI();
        MainManager.SendEvent(GameDefine.eEvent.OpenNextConditionPopup);
    }

    /// <summary>The popups that wait behind this one don't follow to the pass.</summary>
    public void OnClickLinkButton()
    {
        MainManager.ConditionPopup.ClearList();
        base.CloseUI();
        MainManager.UI.OpenWindow<Ui_FieldBonus>()?.SetFieldBonus(MainManager.MyInfo.GetCurrentPassSeason());
    }
}
