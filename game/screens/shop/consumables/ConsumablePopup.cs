/*
 * Shares one purchase popup between bats and balls. A shop row and an item from the deck both end
 * in Show, which keeps the row in ProductData and fills the window, the title and the bundles.
 * OnClickBundle reads the price from that same row and sends the request, and ShowBought later
 * puts the new count on screen. The two subclasses supply the message keys, the database lookup
 * and the type of the reply.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>A kind of bats or balls with its abilities and, while it is in stock, three bundles to buy.</summary>
public abstract class ConsumablePopup : UIPopup
{
    public Label PopupTitle = null!;
    public ConsumableWindow Window = null!;
    public PurchasePulse Pulse = null!;
    public Node BundlesObject = null!;
    /// <summary>
    /// Entry i shows bundle i + 1, so the array has to stand in the order of the row's bundles.
    /// </summary>
    public BundleRow[] consumProducts = [];

    private ShopConsumableItemData? ProductData;

    /// <summary>What the keys of the message about too few gems begin with.</summary>
    protected abstract string ShortageKeys { get; }

    public void SetConsumAbleProductPopup(ShopConsumableItemData row) => Show(Consumable.Of(row), row);

    /// <param name="bundle">From 1.</param>
    public void OnClickBundle(int bundle)
    {
        if (ProductData is not { } row)
            return;
        var price = BundleOf(row, bundle).Price;
        // With 100 gems and a price of 150 the popup closes first, and HasGems then still decides
        // whether the request goes out. Row and price are locals, so closing doesn't disturb them.
        if (MainManager.MyInfo.GetUserCash() < price)
            CloseUI();
        if (Shortage.HasGems(price, ShortageKeys))
            MainManager.Network.REQ_BuyConsumableProduct(row.Idx, row.DataIdx, bundle);
    }

    /// <param name="row">None for an item that the shop doesn't know.</param>
    protected void Show(Consumable item, ShopConsumableItemData? row)
    {
        ProductData = row;
        Window.Show(item, item.Owned);
        // A missing row fails this pattern just as a stock of 0 does. Past the return below the
        // row is therefore never null, which the row! further down relies on.
        BundlesObject.IsOn = row is { InStock: not 0 };
        if (!BundlesObject.IsOn)
        {
            DeckTexts.Show(PopupTitle, item.NameId);
            return;
        }
        DeckTexts.Show(PopupTitle, "PopupTitle.PurchaseConfirm", DeckTexts.Of(item.NameId));
        foreach (var (i, bundle) in consumProducts.Index())
            bundle.Show(item, BundleOf(row!, i + 1), row!.IsBall());
    }

    protected void ShowBought(int index, int owned)
    {
        // The reply may concern another item than the one on screen. Without a row the right side
        // is null, which equals no index.
        if (index != ProductData?.DataIdx)
            return;
        Window.SetCount(owned);
        Window.CountTag.Play("swing");
        Pulse.ScaleUpDown(Window.ItemImage.Node);
    }

    /// <summary>
    /// Every number but 1 and 2 gives the third bundle.
    /// </summary>
    private static (int Count, int Price) BundleOf(ShopConsumableItemData row, int bundle) => bundle switch
    {
        1 => (row.P1BundleQuantity, row.P1Price),
        2 => (row.P2BundleQuantity, row.P2Price),
        _ => (row.P3BundleQuantity, row.P3Price),
    };
}

public class Ui_ShopConsumableProductPopup : ConsumablePopup
{
    protected override string ShortageKeys => "DeckBatBuyPU";

    /// <summary>
    /// If the lookup finds no shop row, the bat is still shown with its abilities, but without
    /// bundles.
    /// </summary>
    public void SetConsumAbleProductPopupByDeck(BatInfo bat) =>
        Show(Consumable.Of(bat), MainManager.Database.LoadShopConsumableBatItemData(bat.GetBatIndex()));

    public void UpdateConsumableProduct(ConsumableItemDto bat) => ShowBought(bat.baseDataId, bat.quantity);
}

public class Ui_ShopConsumableBallProductPopup : ConsumablePopup
{
    protected override string ShortageKeys => "DeckBallBuyPU";

    public void SetConsumAbleProductPopupByDeck(BallInfo ball) =>
        Show(Consumable.Of(ball), MainManager.Database.LoadShopConsumableBallItemData(ball.GetBallIndex()));

    public void UpdateConsumableProduct(BallItemDto ball) => ShowBought(ball.baseDataId, ball.quantity);
}

/// <summary>One size of bundle; the larger, the more pictures.</summary>
public class BundleRow : Component
{
    private const float BallScale = 0.8f;

    public Image[] ItemImage = [];
    public Label CountText = null!;
    public Label NameText = null!;
    public PriceView PriceText = null!;

    public void Show(Consumable item, (int Count, int Price) bundle, bool isBall)
    {
        // Bats are drawn aslant, and have to be turned to stand. Balls are wider than they.
        var (angles, scale) = isBall ? (Vector3.Zero, new Vector3(BallScale)) : (new Vector3(0, 0, 45), Vector3.One);
        foreach (var picture in ItemImage)
            (picture.Sprite, picture.Node.LocalAngles, picture.Node.LocalScale) = (item.Picture, angles, scale);
        CountText.Text = Consumable.WriteCount(bundle.Count);
        DeckTexts.Show(NameText, item.NameId);
        PriceText.Show(ShopMainProduct.Gems, bundle.Price);
    }

    /// <summary>
    /// Finds the popup by going up the node tree, so the row has to lie beneath a ConsumablePopup;
    /// elsewhere a tap does nothing.
    /// </summary>
    private void OnClickBundle(int bundle) => Node.FindAbove<ConsumablePopup>()?.OnClickBundle(bundle);
}
