namespace LateInnings;

/// <summary>A chest with one card that is likelier than the others.</summary>
public class Ui_SpecialPackage_Pickup_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag.Equals("package_pickup", StringComparison.OrdinalIgnoreCase);
}
