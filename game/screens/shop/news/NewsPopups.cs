namespace LateInnings;

/// <summary>A popup whose view comes from the content host, with a button that leads somewhere.</summary>
public abstract class NewsPopup(string viewName, string linkButton) : UIPopup
{
    public DownloadedView View = null!;

    public override void Open()
    {
        base.Open();
        View.Load(viewName, linkButton, OnClickLinkButton);
    }

    public override void CloseUI()
    {
        MainManager.SendEvent(GameDefine.eEvent.OpenNextConditionPopup);
        base.CloseUI();
    }

    public abstract void OnClickLinkButton();

    /// <summary>No further popup follows who takes the link.</summary>
    protected void CloseForLink() => base.CloseUI();
}

/// <summary>Tells of the holiday's gift, and leads to it.</summary>
public class Ui_MothersDayPopup() : NewsPopup("Shop_MothersDayPopup", "BannerButton")
{
    private const string Gift = "pnr_aos_package_21";

    public override void Close()
    {
        base.Close();
        MainManager.Popup.RemovePopup(Node);
        Node.Destroy();
    }

    public override void OnClickLinkButton()
    {
        MainManager.ConditionPopup.ClearList();
        if (MainManager.UI.GetUIWindow<Ui_BottomMainMenu>() is { } menu)
        {
            menu.EnterShop();
            Ui_Shop.Page?.SetAutoMoveForTargetProduct(Ui_Shop.ShopProductPosition.PassAndSpecialProduct);
            Ui_Shop.Page?.SetBannerProduct(Gift);
        }
        CloseForLink();
    }
}

/// <summary>Invites to the players' community.</summary>
public class Ui_SocialDiscordPopup() : NewsPopup("Shop_SocialDiscordPopup", "JoinButton")
{
    public override void OnClickLinkButton()
    {
        MainManager.ConditionPopup.ClearList();
        CloseForLink();
        Ui_WebViewPopup.OpenOutside(GameConfig.Discord_Link, "Social.Talk");
    }
}
