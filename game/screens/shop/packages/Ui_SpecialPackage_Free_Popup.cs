/*
 * Compares the tag with regard to case; its base runs the offer.
 */
namespace LateInnings;

/// <summary>A gift.</summary>
public class Ui_SpecialPackage_Free_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Free";
}
