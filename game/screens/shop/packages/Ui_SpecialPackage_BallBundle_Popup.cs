/*
 * Accepts its tag only letter for letter; the base does the rest.
 */
namespace LateInnings;

/// <summary>Balls of several kinds.</summary>
public class Ui_SpecialPackage_BallBundle_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_BallBundle";
}
