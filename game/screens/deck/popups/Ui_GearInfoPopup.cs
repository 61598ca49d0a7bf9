namespace LateInnings;

/// <summary>The sheet of a piece of gear, from which it is levelled up.</summary>
public class Ui_GearInfoPopup : UIPopup
{
    public GearSheet Sheet = null!;
    public Button UpgradeButton = null!;
    public LevelUpPrice Price = null!;

    public void SetGearInfoPopup(GearInfo? gear) => Show(gear, isOwn: true);

    /// <summary>Somebody else's gear, or some that is for sale: there is nothing to level up.</summary>
    public void OpenByProfilePopup(GearInfo? gear) => Show(gear, isOwn: false);

    public void OnPressMaxButton() => Sheet.ShowTopLevel(true);

    public void OnUpmaxButton() => Sheet.ShowTopLevel(false);

    public void OnClickUpgradeButton()
    {
        Sheet.CloseTalkbox();
        if (Sheet.CurrentBalanceData is { } level && Shortage.CanPayCoins(level.LvupGamemoney, OnClickUseButton))
            MainManager.Network.REQ_CardLevelup(Sheet.Gear!.GearData!.Idx, GameDefine.eCardType.Gear);
    }

    /// <summary>Gear has no places in the team any more.</summary>
    public void OnClickUseButton()
    {
        Sheet.CloseTalkbox();
        MainManager.Popup.ClosePopup<Ui_GearInfoPopup>();
    }

    private void Show(GearInfo? gear, bool isOwn)
    {
        if (gear is null)
            return;
        Sheet.Show(gear);
        UpgradeButton.Node.IsOn = isOwn;
        UpgradeButton.Interactable = Sheet.gearDeckItem.isUpgradeAble();
        Price.Show(Sheet.CurrentBalanceData?.LvupLevel ?? 0, Sheet.CurrentBalanceData?.LvupGamemoney ?? 0);
    }
}
