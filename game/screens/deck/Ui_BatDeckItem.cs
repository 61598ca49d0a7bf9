namespace LateInnings;

/// <summary>A kind of bat in a list.</summary>
public class Ui_BatDeckItem : UIItem
{
    public void SetBatDeckItemByBatInfoPopup(BatInfo bat) { }

    public void SetBatDeckItemByBatBaseData(BatBaseData bat, int amount) { }

    public void SetBatHaveCount(int quantity) { }
}
