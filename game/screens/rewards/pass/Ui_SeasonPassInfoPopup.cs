/*
 * Presents the season on sale with its perks, a description panel and the button that buys the
 * pass. Open reads all of it anew: the season from the player, the texts from the tables and the
 * product from the lobby's shop. Buying hands that product to the in-app purchase, and the price
 * label and the button follow from whether the pass is owned and the product was found. The
 * description is a panel inside the popup, so closing works in two steps.
 */
namespace LateInnings;

/// <summary>What the pass gives, and its price.</summary>
public class Ui_SeasonPassInfoPopup : UIPopup
{
    public Label SeasonTitleText = null!;
    public Node PerksScroll = null!;
    public Node PerksDescInfoPopup = null!;
    public Node PerksDescScroll = null!;
    public Button BuyButton = null!;
    public Label PriceText = null!;
    public Node WiderrufsrechtObject = null!;

    /// <summary>
    /// Fetched at each Open; null when the lobby window or its shop has no product, and then
    /// nothing can be bought.
    /// </summary>
    private PurchasableItemInfo? SeasonPassItemInfo;

    private RowList<Ui_PassPerksItem> Perks => field ??= new(PerksScroll);

    private RowList<Ui_PerksDescItem> Descriptions => field ??= new(PerksDescScroll);

    public override void Open()
    {
        base.Open();
        var (player, tables) = (MainManager.MyInfo, MainManager.Database);
        var season = player.GetSeasonOnSale();
        // Without a season on sale the tables are asked for number 0, and a missing list leaves
        // the rows empty.
        var number = season?.Season ?? 0;
        PerksDescInfoPopup.IsOn = false;
        WiderrufsrechtObject.IsOn = GameConfig.isKorean;
        SeasonTitleText.Text = Ui_FieldBonus.TitleOf(season);
        // Only the first perk gets the callback and with it the button that opens the
        // descriptions.
        Perks.Fill(
            tables.LoadPassPerksData(number) ?? [], (row, perk, i) => row.SetPerksItem(perk, i == 0 ? OnClickInfoButton : null));
        Descriptions.Fill(tables.LoadPassPerksDescData(number) ?? [], static (row, text, _) => row.SetPerksItems(text.PerksDecs));
        SeasonPassItemInfo = MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetShopUI()?.SeasonPass;
        // While a bonus of the last season waits, a new pass would do nothing yet.
        BuyButton.Interactable = SeasonPassItemInfo != null && !player.GetPassPurchased() && !player.NoRecievePassBonusReward();
        // An owner sees that he has the pass; others see the product's price, or a plain word for
        // buying while the product has none.
        PriceText.Text = player.GetPassPurchased()
            ? MainManager.Localization.GetUILocalizedValue("PassTrack.Owned")
            : SeasonPassItemInfo?.GetProductPrice() ?? MainManager.Localization.GetUILocalizedValue("ButtonTxt.Buy");
    }

    /// <summary>
    /// With the descriptions open the first call closes only them, and the next one closes the
    /// popup.
    /// </summary>
    public override void CloseUI()
    {
        if (PerksDescInfoPopup.IsOn)
            OnClickInfoExitButton();
        else
            base.CloseUI();
    }

    public void OnClickBuyPassButton()
    {
        // Asked again here, because the button was set at Open and the pass may have been bought
        // since.
        if (SeasonPassItemInfo is { } product && !MainManager.MyInfo.GetPassPurchased())
            MainManager.Network.InAppProcess(null, product.GetStoreProductID(), product.GetItemDataIndex());
    }

    public void OnClickInfoButton() => PerksDescInfoPopup.IsOn = true;

    public void OnClickInfoExitButton() => PerksDescInfoPopup.IsOn = false;

    public void OnClickWiderrufsrecht() => Ui_WebViewPopup.OpenWithdrawalofSubscription();
}

/// <summary>One thing that the pass gives.</summary>
public class Ui_PassPerksItem : UIItem
{
    public Image PerksIcon = null!;
    public Label PerksText = null!;
    public Node InfoButton = null!;

    private Action? CallbackInfoButton;

    public void SetPerksItem(PassPerksData perksData, Action? InfoBtn_Callback)
    {
        // An icon that the atlas lacks leaves the row's present one in place.
        PerksIcon.Sprite = MainManager.UI.GetAtlas("SeasonPass", perksData.IconTag) ?? PerksIcon.Sprite;
        PerksText.Text = MainManager.Localization.GetUILocalizedValue(perksData.PerksDecs, PerksText);
        (CallbackInfoButton, InfoButton.IsOn) = (InfoBtn_Callback, InfoBtn_Callback != null);
    }

    /// <summary>
    /// Does nothing in rows that got no callback; their button is hidden as well.
    /// </summary>
    public void OnClickInfoButton() => CallbackInfoButton?.Invoke();
}

/// <summary>A paragraph on how the pass works.</summary>
public class Ui_PerksDescItem : UIItem
{
    public Label PerksDescText = null!;

    public void SetPerksItems(string descID) =>
        PerksDescText.Text = MainManager.Localization.GetUILocalizedValue(descID, PerksDescText);
}
