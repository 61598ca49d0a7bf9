/*
 * Lays out the daily cards and counts down to midnight, when it asks for new ones.
 * SetDailyCardProductItem deals the slots to the tiles and then lets UpdateFreeDailyCard decide
 * who gets the first place, the free tile or slot 1.
 */
namespace LateInnings;

/// <summary>The cards of the day. A free one lies on the first slot until it is taken.</summary>
public class Ui_ShopCardProductObjectItem : Stall
{
    public Ui_ShopCardProductItem[] CardProductItems = [];
    public Ui_ShopCardProductItem FreeCardProductItem = null!;
    public Countdown DailyCardRemainTimeText = null!;
    public Node InfoButton = null!;
    public Ui_TalkBox Talkbox = null!;

    private int slotsInUse;

    public void SetDailyCardProductItem(DailyCardItemDto offers)
    {
        Talkbox.Node.IsOn = false;
        slotsInUse = Deal(
            CardProductItems, (offers.SlotList ?? []).Index(), static (tile, slot) => tile.SetSlot(slot.Index + 1, slot.Item));
        // Must follow the dealing, since it needs the new slotsInUse and has the last word on
        // whether the first tile is seen.
        UpdateFreeDailyCard();
        DailyCardRemainTimeText.Until(GameConfig.GetMidnightTime());
    }

    public void UpdateFreeDailyCard()
    {
        var network = MainManager.Network;
        FreeCardProductItem.Node.IsOn = network.IsFreeDailyCard;
        // Slot 1 returns once the free card is taken, but only if the offer had any slots.
        CardProductItems[0].Node.IsOn = !network.IsFreeDailyCard && slotsInUse > 0;
        if (network.IsFreeDailyCard)
            FreeCardProductItem.SetFreeCard(network.FreeDailyCardIndex, network.FreeDailyCardAmount);
    }

    public void UpdateDailyCardInfos()
    {
        foreach (var tile in CardProductItems.Append(FreeCardProductItem))
            tile.SetDailyCardInfoUpdate();
    }

    public override void Update()
    {
        base.Update();
        // Holds on every frame from midnight until a new offer resets the countdown. An empty
        // stall never asks.
        if (slotsInUse > 0 && DailyCardRemainTimeText.SecondsLeft == 0)
            MainManager.Network.ShopUpdateWhenRested();
    }

    /// <summary>The box opens below the button when there is no room above it.</summary>
    public void OnClickInfoButton()
    {
        const float Room = 180, SecondsToRead = 5;
        // Drops the closing call of an earlier press, so the box stays for the full five seconds
        // after the latest one. It has to come before After, or it would cancel the new call too.
        CancelCalls();
        After(SecondsToRead, Talkbox.OnClickCloseTouch);
        if (Ui_Shop.Page is { } page && InfoButton.maxY() + (Room * InfoButton.WorldScale.Y) >= page.ShopScroll.Node.maxY())
            Talkbox.OpenReverseTalkbox(InfoButton, "Shop.SpeechDes", Ui_TalkBox.TalkBoxPivot.Left);
        else
            Talkbox.OpenTalkbox(InfoButton, "Shop.SpeechDes", Ui_TalkBox.TalkBoxPivot.Left);
    }
}
