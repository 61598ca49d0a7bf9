namespace LateInnings;

/// <summary>Bats of several kinds.</summary>
public class Ui_SpecialPackage_Bats_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Bat";
}
