namespace LateInnings;

// A class for each kind of banner, since a layout is found by its class. The offers tell which tags they stand for.
public class Ui_ShopSpecialProductAllStar : Ui_ShopSpecialPackageBanner;

public class Ui_ShopSpecialProductBallSingle : Ui_ShopSpecialPackageBanner;

public class Ui_ShopSpecialProductBallBundle : Ui_ShopSpecialPackageBanner;

public class Ui_ShopSpecialProductBats : Ui_ShopSpecialPackageBanner;

public class Ui_ShopSpecialProductPlayer : Ui_ShopSpecialPackageBanner;

public class Ui_ShopSpecialProductGoods : Ui_ShopSpecialPackageBanner;

public class Ui_ShopSpecialProductConqueror : Ui_ShopSpecialPackageBanner;

public class Ui_ShopSpecialProductSecretDeal : Ui_ShopSpecialPackageBanner;

public class Ui_ShopSpecialProductRookie : Ui_ShopSpecialPackageBanner;

public class Ui_ShopSpecialProductRisingStar : Ui_ShopSpecialPackageBanner;

/// <summary>Free in its layout: a view that the package names takes the place of the plain banner.</summary>
public class Ui_ShopSpecialProductFree : Ui_ShopSpecialPackageBanner
{
    public Node Product = null!;
    public Node Plain = null!;

    public override void SetPurchasableBannerInfo(PurchasableBannerInfo banner)
    {
        base.SetPurchasableBannerInfo(banner);
        FillView(Product.Child(0));
        ShopMainProduct.Download(Product, banner.GetIconTag() + "Banner", FillView);
    }

    private void FillView(Node? view)
    {
        Plain.IsOn = view == null;
        if (view != null)
            Fill(view);
    }
}

public class Ui_ShopSpecialProductPickup : Ui_ShopSpecialPackageBanner
{
    public override void OnClickBuyButton() => Get<PickupContents>()!.Buy("BuyClick_ShopBanner", leaving: null);

    public override void OnClickInfoButton() => Get<PickupContents>()!.OpenDetails();
}
