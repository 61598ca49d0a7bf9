namespace LateInnings;

/// <summary>The five tabs under the lobby.</summary>
public class Ui_BottomMainMenu : UIWindow
{
    public eBottomMenu currentActiveMenu = eBottomMenu.Home;

    public enum eBottomMenu { Social, Deck, Home, Shop, Clan }

    public Node? GetMenuTransform(eBottomMenu menu) => null;

    public void MoveUpDownAnimation(bool up) { }

    public void ViewShopNoticeMark(bool view) { }

    public void ViewSocialNoticeMark(bool view) { }

    public void JapanPurchaseCheck() { }

    public void OnClickSocialButton(Node? Trs) { }

    public void OnClickDeckButton(Node? Trs) { }

    public void OnClickHomeButton(Node? Trs) { }

    public void OnClickShopButton(Node? Trs) { }

    public void OnClickClanButton(Node? Trs) { }
}
