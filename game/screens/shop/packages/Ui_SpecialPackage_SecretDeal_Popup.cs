/*
 * Takes one exact spelling of the tag and inherits all other behaviour.
 */
namespace LateInnings;

/// <summary>Epic and legendary cards.</summary>
public class Ui_SpecialPackage_SecretDeal_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_SecretDeal";
}
