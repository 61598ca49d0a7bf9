namespace LateInnings;

/// <summary>
/// A package that is offered to the player. Its layout brings a <see cref="SaleHead"/> and the <see cref="PackageContents"/>
/// of its kind. It is made anew for each offer.
/// </summary>
public abstract class Ui_SpecialPackage_Popup : UIPopup, ISaleScreen
{
    private const float SecondsAfterTick = 0.1f;

    private int popupIndex;
    private bool showsTickBox;

    /// <summary>Another offer was put into it while it was closing.</summary>
    private bool renewal;

    public string? StoreProductID => PurchasableItemInfo?.GetStoreProductID();

    /// <summary>The player can buy it once more and no more.</summary>
    public bool IsLast => PurchasableItemInfo?.IsTotalSoldOut(underWay: 1) == true;

    protected PurchasableItemInfo? PurchasableItemInfo { get; private set; }

    private SaleHead? Head => Node.Find<SaleHead>();

    public void SetPurchasableItemInfo(int popupIndex, PurchasableItemInfo package)
    {
        (renewal, this.popupIndex, PurchasableItemInfo) = (true, popupIndex, package);
        ShowMainProduct(package);
        MainManager.Sound.PlayOneShotSound("popup_open");
        ShopLog.Tell("PackagePopupOpen", package.GetItemNameiD());
    }

    public void ViewDontShowTodayToggle(bool view)
    {
        showsTickBox = view;
        Head?.DontShowTodayToggle?.SetSilently(false);
        Head?.DontShowTodayToggleObject?.IsOn = view;
    }

    /// <summary>There is a new catalogue: the package may be gone, or sold out.</summary>
    public void UpdatePurchasable()
    {
        if (PurchasableItemInfo is not { } before)
            return;
        PurchasableItemInfo = MainManager.MyInfo.GetPackageItem(before.GetBaseDataIndex());
        if (PurchasableItemInfo is { } package && !package.IsTotalSoldOut())
            Head?.ShowWhatIsLeft(package);
        else
            CloseUI();
    }

    public override void Update()
    {
        base.Update();
        if (PurchasableItemInfo?.IsSalePeriodExpired() == true)
            CloseUI();
    }

    public virtual void OnClickBuyButton()
    {
        if (PurchasableItemInfo is { } package)
            MainManager.Network.InAppProcessByPackage(package.GetStoreProductID(), package.GetItemDataIndex());
    }

    public virtual void OnClickInfoButton()
    {
        if (PurchasableItemInfo is { } package)
            MainManager.Popup.OpenPopup<UI_SpecialPackageInfoPopup>()?.SetSpecialPackageInfoPopup(package);
    }

    public void OnToggleStateChage(bool isTicked)
    {
        if (!isTicked)
            return;
        GameConfig.SaveDontShowTodayToggle(popupIndex, Clock.Local);
        After(SecondsAfterTick, CloseUI);
    }

    public override void CloseUI()
    {
        renewal = false;
        MainManager.SendEvent(GameDefine.eEvent.OpenNextConditionPopup);
        if (!renewal)
            base.CloseUI();
    }

    public override void Close()
    {
        base.Close();
        MainManager.Popup.RemovePopup(Node);
        Node.Destroy();
    }

    /// <summary>Fills head and contents, as soon as they are there.</summary>
    protected virtual void ShowMainProduct(PurchasableItemInfo package)
    {
        if (Head is not { } head)
            return;
        head.Show(package);
        Node.Find<PackageContents>()?.Show(package, head);
        head.PopContents();
        ViewDontShowTodayToggle(showsTickBox);
    }
}
