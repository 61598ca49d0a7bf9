namespace LateInnings;

/// <summary>A handful of the best.</summary>
public class Ui_SpecialPackage_AllStar_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_AllStars";
}
