namespace LateInnings;

/// <summary>Tells of the holiday's gift, and leads to it.</summary>
public class Ui_MothersDayPopup : UIPopup
{
    private const string Gift = "pnr_aos_package_21";

    public DownloadedView View = null!;

    public override void Open()
    {
        base.Open();
        View.Load("Shop_MothersDayPopup", view =>
        {
            GameConfig.FindComponent<Button>(view, "ExitButton")?.Clicked.Add(CloseUI);
            GameConfig.FindComponent<Button>(view, "BannerButton")?.Clicked.Add(OnClickLinkButton);
        });
    }

    public override void CloseUI()
    {
        MainManager.SendEvent(GameDefine.eEvent.OpenNextConditionPopup);
        base.CloseUI();
    }

    public override void Close()
    {
        base.Close();
        MainManager.Popup.RemovePopup(Node);
        Node.Destroy();
    }

    public void OnClickLinkButton()
    {
        MainManager.ConditionPopup.ClearList();
        if (MainManager.UI.GetUIWindow<Ui_BottomMainMenu>() is { } menu)
        {
            // Entering the shop again would bring up its offers again.
            if (menu.currentActiveMenu != Ui_BottomMainMenu.eBottomMenu.Shop)
                menu.OnClickShopButton(menu.GetMenuTransform(Ui_BottomMainMenu.eBottomMenu.Shop));
            Ui_Shop.Page?.SetAutoMoveForTargetProduct(Ui_Shop.ShopProductPosition.PassAndSpecialProduct);
            Ui_Shop.Page?.SetBannerProduct(Gift);
        }
        base.CloseUI();
    }
}

/// <summary>Invites to the players' community.</summary>
public class Ui_SocialDiscordPopup : UIPopup
{
    public DownloadedView View = null!;

    public override void Open()
    {
        base.Open();
        View.Load("Shop_SocialDiscordPopup", view =>
        {
            GameConfig.FindComponent<Button>(view, "ExitButton")?.Clicked.Add(CloseUI);
            GameConfig.FindComponent<Button>(view, "JoinButton")?.Clicked.Add(OnClickLinkButton);
        });
    }

    public override void CloseUI()
    {
        MainManager.SendEvent(GameDefine.eEvent.OpenNextConditionPopup);
        base.CloseUI();
    }

    public void OnClickLinkButton()
    {
        MainManager.ConditionPopup.ClearList();
        Device.OpenPage(GameConfig.Discord_Link);
        base.CloseUI();
    }
}
