namespace LateInnings;

/// <summary>What the pass gives, and its price.</summary>
public class Ui_SeasonPassInfoPopup : UIPopup
{
}
