namespace LateInnings;

/// <summary>A new season begins.</summary>
public class Ui_SeasonOpenPopup : UIPopup
{
    public Node? productObject;

    /// <summary>What it shows comes from the content host, like the shop's offers.</summary>
    public override void Open()
    {
        base.Open();
        if (productObject != null)
            ShopMainProduct.Download(productObject, "Shop_SeasonOpenPopup", ConnectButtons);
    }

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

    private void ConnectButtons(Node? view)
    {
        GameConfig.FindComponent<Button>(Node, "ExitButton")?.Clicked.Add(CloseUI);
        GameConfig.FindComponent<Button>(Node, "GoButton")?.Clicked.Add(OnClickLinkButton);
    }
}
