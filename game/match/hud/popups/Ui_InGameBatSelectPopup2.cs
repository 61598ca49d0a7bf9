namespace LateInnings;

/// <summary>A bat as a product: how many the player has, and the levels of its abilities.</summary>
public class Ui_InGameBatSelectPopup2 : BatAbilitiesPopup
{
    public Node Selectbutton = null!, Quitbutton = null!, SelectedTextObject = null!;
    public Ui_TalkBox Talkbox = null!;

    private ShopConsumableItemData? ProductData;

    public override void Open()
    {
        base.Open();
        Talkbox.Node.IsOn = false;
        SetButtonActive(true);
    }

    public void SetButtonActive(bool bActive)
    {
        Selectbutton.IsOn = Quitbutton.IsOn = bActive;
        SelectedTextObject.IsOn = !bActive;
    }

    public void SetSelectbutton(bool view) => Selectbutton.IsOn = view;

    public void SetConsumAbleProductPopupByDeck(BatInfo bat_info)
    {
        ProductData = MainManager.Database.LoadShopConsumableBatItemData(bat_info.GetBatIndex());
        ShowBat(bat_info, withLevels: true);
    }

    /// <summary>A product that is none of the player's bats leaves the last bat in its place.</summary>
    public void SetConsumAbleProductPopup(ShopConsumableItemData? product_Data, ConsumableItemDto? arrMyConsumItem)
    {
        if (product_Data is null)
            return;
        ProductData = product_Data;
        if ((MainManager.MyInfo.GetMyBatInfoList().Find(bat => bat.GetBatIndex() == product_Data.DataIdx) ?? Bat) is { } shown)
            ShowBat(shown, withLevels: true);
        if (arrMyConsumItem is not null)
            BatDeckItem.SetBatHaveCount(arrMyConsumItem.quantity);
    }

    public void UpdateConsumableProduct(ConsumableItemDto? consumableItem)
    {
        if (consumableItem is not null && consumableItem.baseDataId == ProductData?.DataIdx)
            BatDeckItem.SetBatHaveCount(consumableItem.quantity);
    }

    public void OnPressSkill(int slot)
    {
        if (Abilities[slot] is { } ability)
            Talkbox.OpenTalkbox(SkillIcon[slot].Node, ability.DescId, Ui_TalkBox.TalkBoxPivot.Center);
    }

    /// <summary>The match goes on behind the popup, and the time for a change of bats passes.</summary>
    public override void Update() => Selectbutton.Get<Button>()!.Interactable =
        Bat?.BatHaveCount > 0 && ui_manager.GetInstance is { IsDestroyed: false, BatUI.IsChoiceOpen: true };

    private void OnUpSkill() => Talkbox.OnClickCloseTouch();

    private void Select()
    {
        if (Bat is { } bat && BallPlayManager.Hud.BatUI.Use(bat))
            SetButtonActive(false);
    }
}
