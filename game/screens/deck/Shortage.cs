using static LateInnings.Ui_MessagePopup;

namespace LateInnings;

/// <summary>Tells the player that he can't pay, and offers the way to where the shop sells what he lacks.</summary>
public static class Shortage
{
    private const string ToShop = "ButtonTxt.Shop";

    /// <param name="price">In coins.</param>
    /// <param name="leaving">Runs when he has taken the way to the shop.</param>
    /// <param name="before">Runs before the shop is shown, to take away a window that hides the lobby's pages.</param>
    public static bool CanPayCoins(long price, Action? leaving = null, Action? before = null)
    {
        if (MainManager.MyInfo.GetUserGameMoney() >= price)
            return true;
        Tell(Ui_Shop.ShopProductPosition.CoinProduct, leaving, "PopupTitle.LowOnCoins", "Info.LowOnCoins", ToShop, before);
        return false;
    }

    public static bool CanPayGems(long price, Action? leaving = null, string button = ToShop, Action? before = null)
    {
        if (MainManager.MyInfo.GetUserCash() >= price)
            return true;
        Tell(
            Ui_Shop.ShopProductPosition.GemProduct, leaving, "DeckBatBuyPU.PopupTitle", "DeckBatBuyPU.PopupContents", button,
            before);
        return false;
    }

    /// <summary>For screens that can't be left for the shop: the message only closes.</summary>
    /// <param name="keys">What the keys of its title and text begin with.</param>
    public static bool HasGems(long price, string keys = "DeckBatBuyPU")
    {
        if (MainManager.MyInfo.GetUserCash() >= price)
            return true;
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(
            DeckTexts.Of(keys + ".PopupTitle"),
            DeckTexts.Of(keys + ".PopupContents"),
            [new("ButtonTxt.Close", ButtonSelection.Blue, CloseMessage)]);
        return false;
    }

    public static void Tell(
        Ui_Shop.ShopProductPosition shelf, Action? leaving, string titleKey, string textKey, string button = ToShop,
        Action? before = null)
    {
        var toShop = new ButtonInfo(button, ButtonSelection.Blue, () => GoToShop(shelf, before, leaving));
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(DeckTexts.Of(titleKey), DeckTexts.Of(textKey), [toShop]);
    }

    private static void GoToShop(Ui_Shop.ShopProductPosition shelf, Action? before, Action? leaving)
    {
        CloseMessage();
        before?.Invoke();
        var menu = MainManager.UI.GetUIWindow<Ui_BottomMainMenu>();
        var shop = MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetShopUI();
        if (menu == null || shop == null)
            return;
        menu.EnterShop();
        shop.SetAutoMoveForTargetProduct(shelf);
        leaving?.Invoke();
    }
}
