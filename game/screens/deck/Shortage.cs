using static LateInnings.Ui_MessagePopup;

namespace LateInnings;

/// <summary>Tells the player that he can't pay, and offers the way to where the shop sells what he lacks.</summary>
public static class Shortage
{
    /// <param name="price">In coins.</param>
    /// <param name="leaving">Runs when he has taken the way to the shop.</param>
    public static bool CanPayCoins(long price, Action? leaving = null)
    {
        if (MainManager.MyInfo.GetUserGameMoney() >= price)
            return true;
        Tell(Ui_Shop.ShopProductPosition.CoinProduct, leaving, "PopupTitle.LowOnCoins", "Info.LowOnCoins");
        return false;
    }

    public static bool CanPayGems(long price, Action? leaving = null)
    {
        if (MainManager.MyInfo.GetUserCash() >= price)
            return true;
        Tell(Ui_Shop.ShopProductPosition.GemProduct, leaving, "DeckBatBuyPU.PopupTitle", "DeckBatBuyPU.PopupContents");
        return false;
    }

    /// <summary>For screens that can't be left for the shop: the message only closes.</summary>
    public static bool HasGems(long price)
    {
        if (MainManager.MyInfo.GetUserCash() >= price)
            return true;
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(
            DeckTexts.Of("DeckBatBuyPU.PopupTitle"),
            DeckTexts.Of("DeckBatBuyPU.PopupContents"),
            [new("ButtonTxt.Close", ButtonSelection.Blue, CloseMessage)]);
        return false;
    }

    public static void Tell(Ui_Shop.ShopProductPosition shelf, Action? leaving, string titleKey, string textKey)
    {
        var toShop = new ButtonInfo(DeckTexts.Of("ButtonTxt.Shop"), ButtonSelection.Blue, () => GoToShop(shelf, leaving));
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(DeckTexts.Of(titleKey), DeckTexts.Of(textKey), [toShop]);
    }

    private static void GoToShop(Ui_Shop.ShopProductPosition shelf, Action? leaving)
    {
        CloseMessage();
        var menu = MainManager.UI.GetUIWindow<Ui_BottomMainMenu>();
        var shop = MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetShopUI();
        if (menu == null || shop == null)
            return;
        menu.OnClickShopButton(menu.GetMenuTransform(Ui_BottomMainMenu.eBottomMenu.Shop));
        shop.SetAutoMoveForTargetProduct(shelf);
        leaving?.Invoke();
    }
}
