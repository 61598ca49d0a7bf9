namespace LateInnings;

/// <summary>Cards for somebody on his way up.</summary>
public class Ui_SpecialPackage_RisingStar_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_RisingStar";
}
