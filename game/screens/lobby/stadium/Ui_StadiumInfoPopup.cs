namespace LateInnings;

/// <summary>Size, wind and rewards of a stadium.</summary>
public class Ui_StadiumInfoPopup : UIPopup
{
    public void SetStadiumPopup(int stadium) { }
}
