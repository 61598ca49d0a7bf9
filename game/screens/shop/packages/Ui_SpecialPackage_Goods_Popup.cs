namespace LateInnings;

/// <summary>Coins, gems and more.</summary>
public class Ui_SpecialPackage_Goods_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Goods";
}
