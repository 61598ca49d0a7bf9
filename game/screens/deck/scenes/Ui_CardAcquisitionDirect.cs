namespace LateInnings;

/// <summary>New cards, one after another.</summary>
public class Ui_CardAcquisitionDirect : UIWindow
{
    public void SetDirection(CardItemDto[]? cards) { }
}
