namespace LateInnings;

/// <summary>A legendary card and a bat.</summary>
public class Ui_SpecialPackage_Conqueror_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Conqueror";
}
