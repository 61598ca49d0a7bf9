namespace LateInnings;

/// <summary>One kind of ball.</summary>
public class Ui_SpecialPackage_BallSingle_Popup : Ui_SpecialPackage_Popup
{
    public static bool IsThisType(string tag) => tag == "Package_BallSingle";
}
