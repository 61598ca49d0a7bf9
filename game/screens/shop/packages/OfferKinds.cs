namespace LateInnings;

/// <summary>A handful of the best.</summary>
public class Ui_SpecialPackage_AllStar_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_AllStars";
}

/// <summary>One kind of ball.</summary>
public class Ui_SpecialPackage_BallSingle_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_BallSingle";
}

/// <summary>Balls of several kinds.</summary>
public class Ui_SpecialPackage_BallBundle_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_BallBundle";
}

/// <summary>Bats of several kinds.</summary>
public class Ui_SpecialPackage_Bats_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Bat";
}

/// <summary>One player, many times.</summary>
public class Ui_SpecialPackage_Player_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Card";
}

/// <summary>Coins, gems and more.</summary>
public class Ui_SpecialPackage_Goods_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Goods";
}

/// <summary>A legendary card and a bat.</summary>
public class Ui_SpecialPackage_Conqueror_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Conqueror";
}

/// <summary>Epic and legendary cards.</summary>
public class Ui_SpecialPackage_SecretDeal_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_SecretDeal";
}

/// <summary>Cards for a beginner.</summary>
public class Ui_SpecialPackage_Rookie_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Rookie";
}

/// <summary>Cards for somebody on his way up.</summary>
public class Ui_SpecialPackage_RisingStar_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_RisingStar";
}

/// <summary>A chest.</summary>
public class Ui_SpecialPackage_Bag_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag.Equals("package_bag", StringComparison.OrdinalIgnoreCase);
}

/// <summary>Free in its layout: all of it is a view that the package names.</summary>
public class Ui_SpecialPackage_Free_Popup : Ui_SpecialPackage_Popup
{
    public DownloadedView View = null!;

    public static bool IsThisType(string tag) => tag == "Package_Free";

    protected override void ShowMainProduct(PurchasableItemInfo package)
    {
        base.ShowMainProduct(package);
        View.Load(package.GetIconTag() + "Popup", _ => base.ShowMainProduct(PurchasableItemInfo ?? package));
    }
}

/// <summary>A chest for gems or coins, with one card that is certain.</summary>
public class Ui_SpecialPackage_Pickup_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag.Equals("package_pickup", StringComparison.OrdinalIgnoreCase);

    public override void OnClickBuyButton() => Get<PickupContents>()!.Buy("BuyClick_Popup", CloseUI);

    public override void OnClickInfoButton() => Get<PickupContents>()!.OpenDetails();
}
