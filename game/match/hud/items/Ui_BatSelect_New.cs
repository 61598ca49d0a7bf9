namespace LateInnings;

/// <summary>The choice of a special bat, which lasts for one at-bat.</summary>
public class Ui_BatSelect_New : ItemSelector<BatInfo>
{
    /// <summary>The pitch is still to come, and this batter has no special bat yet.</summary>
    public bool IsChoiceOpen => bActive && BallPlayManager.Hud.Control.bScoreBoardActive;

    public void CheckBatUse(List<BatInfo>? BatInfoList) => TakeList(BatInfoList);

    public BatInfo? GetBat() => Selected;

    public void SetBat(BatInfo? batItem)
    {
        Selected = batItem;
        if (batItem is not null)
            Manager.batter.LoadBat(batItem.GetBatIndex());
    }

    public void InitBatUI()
    {
        if (Manager.bMyTurn && CanChoose)
            Offer(urgency: Manager.nStrikeCount is 1 or 2 ? Manager.nStrikeCount : 0);
    }

    public void RemoveBatUI()
    {
        Withdraw();
        ButtonDeActive();
    }

    public void PushBatChageButton() => ToggleList("Tuto_ClickBatList");

    /// <summary>The batter has the bat at once, and there is one less; the server's count follows. False when it is too late.</summary>
    public bool Use(BatInfo bat)
    {
        if (!IsChoiceOpen || bat.BatHaveCount < 1)
            return false;
        MainManager.Network.REQ_BattleBatConsume(bat.GetBatIndex(), Mode.CurrentStadium);
        bat.AddHaveBatCount(-1);
        SetBat(bat);
        soundmanager.Instance.PlaySound(soundmanager.SoundID.BatMount);
        Manager.batSetting(bat);
        Manager.batUseCount++;
        RemoveBatUI();
        BallPlayManager.Hud.Control.ChangeBatEffect();
        Manager.collectUserHabbit.collectUse(HabbitPattern.BatUse, Manager.bMyTurn);
        return true;
    }

    /// <summary>The other player has chosen this bat.</summary>
    public void batSelect(int index) => Manager.batter.LoadBat(new BatInfo(index).GetBatIndex());

    public void ButtonActive() => AllowBatting(false);

    public void ButtonDeActive() => AllowBatting(true);

    public void SetBatUseTuto(float delay) => Explain("Tutorial_Bat", delay);

    protected override int CountOf(BatInfo item) => item.BatHaveCount;

    private static void AllowBatting(bool allowed) => BallPlayManager.Hud.Control.battingControl.setControlActive(allowed);
}

/// <summary>A bat in that list.</summary>
public class BatSeletButton : ItemButton<BatInfo>
{
    public override void Show(BatInfo item) => Show(item, item.GetBatSprite(), item.BatHaveCount);

    public void SelectBatButton()
    {
        if (Item is { } bat)
            Hud.BatUI.Use(bat);
    }
}
