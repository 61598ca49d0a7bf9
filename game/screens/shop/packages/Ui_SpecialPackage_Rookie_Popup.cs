namespace LateInnings;

/// <summary>Cards for a beginner.</summary>
public class Ui_SpecialPackage_Rookie_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Rookie";
}
