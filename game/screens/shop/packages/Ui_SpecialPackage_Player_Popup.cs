namespace LateInnings;

/// <summary>One player, many times.</summary>
public class Ui_SpecialPackage_Player_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_Card";
}
