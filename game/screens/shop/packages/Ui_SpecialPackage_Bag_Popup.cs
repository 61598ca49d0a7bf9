/*
 * Accepts its tag in upper or lower case, and leaves the offer to its base.
 */
namespace LateInnings;

/// <summary>A chest.</summary>
public class Ui_SpecialPackage_Bag_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag.Equals("package_bag", StringComparison.OrdinalIgnoreCase);
}
