namespace LateInnings;

/// <summary>Looks for an opponent in the survival arena.</summary>
public class Ui_SurvivalMatching : UIPopup
{
    public static bool IsEscapable() => true;
}
