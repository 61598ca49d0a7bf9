/*
 * Holds what the banners of the carousel share: the package, the two buttons and the watch on the
 * end of the sale. The carousel calls SetPurchasableBannerInfo for a new tile and again when a
 * catalogue renews it, then SetFocus when its page is reached. Until a package is set, the clicks
 * and Fill do nothing.
 */
namespace LateInnings;

/// <summary>A package in the carousel. Its layout brings a <see cref="SaleHead"/> and the contents of its kind.</summary>
public abstract class Ui_ShopSpecialPackageBanner : UIItem, ISaleScreen
{
    private const string AnalyticsEventTag = "SpecialPackage_ClickBuy_01";

    private PurchasableBannerInfo? PurchasableBannerInfo;

    public string? StoreProductID => Package?.GetStoreProductID();

    protected PurchasableItemInfo? Package => PurchasableBannerInfo?.PurchasableItemInfo;

    public virtual void SetPurchasableBannerInfo(PurchasableBannerInfo banner)
    {
        PurchasableBannerInfo = banner;
        // Fill reads the package through the field set just above, so the order matters.
        Fill(Node);
    }

    /// <summary>The carousel has come to it.</summary>
    public void SetFocus() => Node.Find<SaleHead>(activeOnly: true)?.PopContents();

    public override void Update()
    {
        base.Update();
        if (Package?.IsSalePeriodExpired() == true)
            MainManager.Network.ShopUpdateWhenRested();
    }

    public virtual void OnClickBuyButton()
    {
        if (Package is not { } package)
            return;
        ShopLog.Tell(AnalyticsEventTag);
        MainManager.Network.InAppProcess("BuyClick_ShopBanner", package.GetStoreProductID(), package.GetItemDataIndex());
    }

    public virtual void OnClickInfoButton()
    {
        if (Package is { } package)
            MainManager.Popup.OpenPopup<UI_SpecialPackageInfoPopup>()?.SetSpecialPackageInfoPopup(package);
    }

    protected void Fill(Node view)
    {
        if (Package is not { } package || view.Find<SaleHead>() is not { } head)
            return;
        head.Show(package);
        // The contents get the head too, and a layout without PackageContents shows the head
        // alone.
        view.Get<PackageContents>()?.Show(package, head);
    }
}
