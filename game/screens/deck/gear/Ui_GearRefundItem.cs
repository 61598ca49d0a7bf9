/*
 * Fills one row of the refund list: CalcRefundGems works out gems and copies from the gear's level
 * and experience, and SetGearRefundItem then writes them beside its name.
 */
namespace LateInnings;

/// <summary>A piece of gear with the copies that went into it and the gems that it brings.</summary>
public class Ui_GearRefundItem : UIItem
{
    public Ui_GearDeckItem GearDeckItem = null!;
    public Label GearNameText = null!;
    public Label GearEXPText = null!;
    public Label GearRefundGemText = null!;

    public int TotalCards { get; private set; }

    public int TotalRefundGem { get; private set; }

    public void SetGearRefundItem(GearInfo? gear)
    {
        // Without gear the row keeps its earlier texts and totals.
        if (gear is null)
            return;
        CalcRefundGems(gear);
        GearDeckItem.SetGear(gear);
        GearDeckItem.DisableCardButton();
        GearNameText.Text = $"{DeckTexts.Of(gear.GetGearNameID())} LV.{DeckTexts.Number(gear.GearLevel)}";
        GearEXPText.Text = DeckTexts.Number(TotalCards);
        GearRefundGemText.Text = DeckTexts.Number(TotalRefundGem);
    }

    public void CalcRefundGems(GearInfo gear)
    {
        TotalRefundGem = gear.GearData is { } row ? MainManager.Database.GetGearRefund(row, gear.GearLevel, gear.GearEXP) : 0;
        // Gear without a table row has just been given 0 gems, so this test also keeps a null
        // GearData away from the database.
        TotalCards = TotalRefundGem == 0 ? 0 : MainManager.Database.CountGearCopies(gear.GearData!, gear.GearLevel, gear.GearEXP);
    }
}
