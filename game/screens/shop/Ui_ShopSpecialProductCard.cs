namespace LateInnings;

/// <summary>A card or a piece of gear among the contents of a package.</summary>
public class Ui_ShopSpecialProductCard : UIItem
{
    public void Initialize(CardBaseData card, int amount) { }

    public void Initialize(GearBaseData gear, int amount) { }
}
