/*
 * Fetches the player's mail list and claims the reward of a single mail. Each REQ method queues a
 * network call together with the RES method that takes its answer, and an answer that does not
 * pass the pattern check changes nothing. A claim without a chest is compared by GainsOf with what
 * MyInfo still holds, then stored, then revealed. With a chest, the chest window shows the
 * contents instead.
 */
using Gain = LateInnings.Ui_PackageOpenDirection.DirectionInfo;
using ItemType = LateInnings.GameDefine.PurchasedItemType;

namespace LateInnings;

public partial class NetworkManager
{
    private static Ui_Social? SocialPage => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetSocialUI();

    public void REQ_GetInboxList()
    {
        // Stays false until an answer has been stored in full, so a refused or empty answer leaves
        // it false.
        GetInboxComp = false;
        Queue(RES_GetInBoxList, DVRNNetworkServices.GetInboxList);
    }

    public void RES_GetInBoxList(object[] parameter)
    {
        if (Read<SocialInboxResponse>(parameter) is not { Success: true, Result.inBoxEntries: { } mails })
            return;
        var ui = MainManager.UI;
        // An unopened social page counts as inbox not shown. So 2 mails with no page raise the
        // mark, and 2 mails with the inbox on screen don't.
        ui.isNewInbox = mails.Length > 0 && SocialPage is not { IsInboxShown: true };
        MainManager.MyInfo.SetInboxList(mails);
        SocialPage?.SetInBoxContents();
        // Both marks are joined because one signal serves notices and mail: an empty inbox must
        // not put out the mark of an unread notice.
        MainManager.SendEvent(
            GameDefine.eEvent.BottomSocialAlramUpdate,
            new GameDefine.EventParam { boolValue = [ui.isNewNotice || ui.isNewInbox] });
        GetInboxComp = true;
    }

    public void REQ_ClaimMailReward(long inboxEntryID) => Queue(
        RES_ClaimMailReward,
        (answered, failed) =>
            DVRNNetworkServices.ClaimMailReward(new SocialClaimMailRewardRequest { InboxEntryId = inboxEntryID }, answered,
                failed));

    public void RES_ClaimMailReward(object[] parameter)
    {
        if (Read<SocialClaimMailRewardResponse>(parameter) is not { Success: true, Result: { } claim })
            return;

        // What a chest holds is shown when it opens. Everything else is counted against what the player had before.
        var chest = claim.BagReward is { GachaRewardEntries.Length: > 0 } ? claim.BagReward : null;
        // Must be evaluated into a list before anything below is stored. With 100 gems held and
        // 150 in the answer the gain is 50; after TakeWallet it would be 0 and be filtered out.
        List<Gain> gains = chest == null ? [.. GainsOf(claim).Where(static gain => gain.ProductCount > 0)] : [];
        TakeWallet(claim.User);
        MainManager.Popup.SendMissionUpdatePopup(claim.UpdatedMissionItems);
        TakeCards(claim.CardItems);
        TakeItems(claim.ConsumableItems, claim.BallItems);
        // The ticket count is added up here from the mail's amount, since the answer gives no new
        // total to store.
        if (Ui_SocialInBoxItem.RewardOf(claim.InboxEntry) is { IsTicket: true } ticket)
        {
            var kind = (EventTicketTypes)ticket.Index;
            MainManager.MyInfo.SetCurrentEventTicket(kind, MainManager.MyInfo.GetCurrentEventTicket(kind) + (int)ticket.Amount);
        }
        if (chest != null)
            Ui_BagOpenDirection.Show(chest.BaseDataId, chest.GachaRewardEntries);
        else
            Reveal(gains);

        // Only now: before a chest the page fades away as it was.
        SocialPage?.DeleteInboxItem(claim.InboxEntry);
    }

    /// <summary>
    /// Runs lazily and reads MyInfo while it is enumerated, so the caller has to finish the
    /// enumeration before it stores the answer.
    /// </summary>
    private static IEnumerable<Gain> GainsOf(ClaimMailRewardResult claim)
    {
        var player = MainManager.MyInfo;
        if (claim.User is { } user)
        {
            yield return Of(ItemType.Gem, 0, user.paidCash + user.freeCash - player.GetUserCash(), "Ui_Shop_Gem001");
            yield return Of(ItemType.Coin, 0, user.gameMoney + user.paidGameMoney - player.GetUserGameMoney(), "Ui_Shop_Coin001");
        }

        // Tickets have no place in the answer. Of a new card the first copy becomes the card itself. So only the mail knows how
        // many there were.
        var gift = Ui_SocialInBoxItem.RewardOf(claim.InboxEntry);
        if (gift is { IsTicket: true } ticket)
            yield return Of(ticket.Kind, 0, ticket.Amount, null);
        var sent = gift is { IsCard: true } cards ? cards.Amount : 0;
        foreach (var card in (claim.CardItems ?? []).OfType<CardItemDto>())
        {
            var index = card.CardDataIndex;
            // Null when the index is found neither among the player's cards nor among his gear,
            // which marks the item as new.
            var held = player.GetUserCardByCardIndex(index)?.Exp ?? player.GetUserGearByGearIndex(index)?.GearEXP;
            var kind = MainManager.Database.LoadPlayerData(index) != null ? ItemType.Card : ItemType.Gear;
            // The subtraction binds before the ??, so a new item falls through to the right side.
            // Held 5 and now 8 gives 3; a new card with 9 in the answer and 10 in the mail gives
            // 10.
            yield return Of(kind, index, card.exp - held ?? Math.Max(sent, card.exp), null);
        }
        foreach (var bat in (claim.ConsumableItems ?? []).OfType<ConsumableItemDto>())
        {
            var held = player.GetMyBatInfo(bat.baseDataId);
            // The answer carries totals, so the held count is taken off; a bat not yet owned
            // counts as 0 and has no picture.
            yield return Of(ItemType.Bat, bat.baseDataId, bat.quantity - (held?.BatHaveCount ?? 0), held?.GetBatIconTag());
        }
        foreach (var ball in (claim.BallItems ?? []).OfType<BallItemDto>())
        {
            var held = player.GetMyBallInfo(ball.baseDataId);
            yield return Of(ItemType.Ball, ball.baseDataId, ball.quantity - (held?.BallHaveCount ?? 0), held?.GetBallIconTag());
        }

        static Gain Of(ItemType kind, int index, long count, string? picture) =>
            new() { ItemType = kind, ProductIndex = index, ProductCount = (int)count, ProductImage = picture ?? "" };
    }
}
