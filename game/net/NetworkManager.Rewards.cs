/*
 * Claims rewards from the server, books them in MyInfo and shows the player what he got. Both
 * requests hand a number to their handler as context, read there as parameter[1]. The order of
 * booking and showing matters and differs: a stadium's cards are booked first, since the show asks
 * whether the player owns them, while a trophy step without a chest has its gains worked out
 * first, since they are the difference from what he had. The show's entries are made by Gained,
 * for which FindGains and KindOf supply counts and kinds.
 */
namespace LateInnings;

/// <summary>Rewards for the way up: new stadiums, and the steps of the trophy road.</summary>
public partial class NetworkManager
{
    /// <summary>
    /// The index isn't part of the question: the service call gets only the two callbacks. It goes
    /// along as context and ends up in the name of the logged event, such as GetULReward3 for index
    /// 3.
    /// </summary>
    public void REQ_TakeUserStadiumUnlockReward(int stadiumIndex) =>
        Queue(RES_TakeUserStadiumUnlockReward, DVRNNetworkServices.TakeStadiumUnlockReward, context: [stadiumIndex]);

    public void RES_TakeUserStadiumUnlockReward(object[] parameter)
    {
        if (Read<TakeUserStadiumUnlockRewardResponse>(parameter) is not { Success: true, Result: { } result })
            return;
        var player = MainManager.MyInfo;
        // Has to come before the show is put together, because IsOwned looks the cards up in the
        // player's collection.
        TakeCards(result.UpdateCardItems);
        foreach (var mission in result.UpdateMissionItems ?? [])
            player.ChangeMyMission(mission.MissionItemId, mission);
        if (result.UserStadiumUnlockRewards is { } taken)
            player.SetUserUnlockDataList(taken);

        // The screen that waits for the end of the show goes on without one as well.
        if (!Reveal([.. (result.CardRewards ?? []).Where(IsOwned).Select(Show)], TellEnd))
            TellEnd();
        if (result.CardRewards != null)
            MainManager.Platform.FirebaseLogEvent($"GetULReward{parameter[1]}");

        // Asked after the cards are taken. A reward card that still isn't in the collection then
        // is left out of the show.
        bool IsOwned(CardRewardDto card) => player.GetUserCardByCardIndex(card.cardBaseDataId) != null;

        static Ui_PackageOpenDirection.DirectionInfo Show(CardRewardDto card) =>
            Gained(GameDefine.PurchasedItemType.Card, card.cardBaseDataId, card.quantity);

        static void TellEnd() => MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.StadiumUnlockDirectionEnd);
    }

    /// <param name="takeTrophyValue">The trophies of the step.</param>
    /// <param name="bagIndex">The chest that the step grants, 0 for none.</param>
    public void REQ_TakeUserTrophyRoadReward(int takeTrophyValue, int bagIndex) => Queue(
        RES_TakeUserTrophyRoadReward,
        (answered, failed) => DVRNNetworkServices.TakeUserTrophyRoadRewardRequest(
            new TakeUserTrophyRoadRewardRequest { Trophy = takeTrophyValue }, answered, failed),
        context: [bagIndex]);

    /// <summary>A chest shows all that was in it. Without one, each thing is shown in its own way.</summary>
    public void RES_TakeUserTrophyRoadReward(object[] parameter)
    {
        if (Read<TakeUserTrophyRoadRewardResponse>(parameter) is not { Success: true } reply)
            return;
        var player = MainManager.MyInfo;
        // An answer without road data keeps the present steps.
        player.TrophyRoadDatas = reply.TrophyRoadRewardData ?? player.TrophyRoadDatas;
        if (reply.ClaimRewardResult is not { } reward)
            return;
        // The answer decides whether there was a chest, not the index that was sent along; that
        // one only tells the window which chest to show. Entries of several chests are joined into
        // one list: 3 and 2 entries become 5.
        if (reward.GachaRewardResults is { Length: > 0 } chests)
        {
            TakeWallet(reward.User);
            TakeRoadReward(reward);
            MainManager.UI.OpenWIndowNotLastClose<Ui_BagOpenDirection>()?.SetChestReward(
                (int)parameter[1], [.. chests.SelectMany(static chest => chest.GachaRewardEntries ?? [])], false);
        }
        else
        {
            TakeGain(reward.User);
            // Cards get a window of their own, so FindGains doesn't list them.
            if (reward.Cards is { Length: > 0 } cards)
                MainManager.UI.OpenWIndowNotLastClose<Ui_CardAcquisitionDirect>()?.SetDirection(cards);
            // Must stand before TakeRoadReward: once the new totals are booked, comparing them
            // with the player's own would no longer show what was gained.
            var gains = FindGains(reward);
            TakeRoadReward(reward);
            Reveal(gains);
        }
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.TrophyRoadUIUpdte);
    }

    /// <summary>
    /// Books the cards, items, tickets and missions of a step, with or without a chest. The wallet
    /// is left to the caller, which treats it differently in the two cases.
    /// </summary>
    private static void TakeRoadReward(ClaimRewardDto reward)
    {
        var player = MainManager.MyInfo;
        if (reward.Cards is { Length: > 0 } cards)
        {
            TakeCards(cards);
            foreach (var card in cards)
            {
                // Works on the booked cards, hence after TakeCards. A card that isn't found, or
                // has no player data, is not logged.
                if (player.GetUserCardByCardItemID(card.cardItemId)?.GetPlayerData() is { } row)
                {
                    var name = Texts.GetEngLocalizedValue(row.NameId);
                    MainManager.Platform.FirebaseLogEvent($"Card_Get_TR_{player.GetMyFinalOpenStadium()}_{name}");
                }
            }
        }
        TakeItems(reward.ConsumableItems, reward.BallItems);
        player.SetCurrentEventTicket(reward.UpdatedTikcets);
        MainManager.Popup.SendMissionUpdatePopup(reward.UpdatedMissionItems);
    }

    /// <summary>What came on top of what the player has: to be asked before the reward is taken.</summary>
    private static List<Ui_PackageOpenDirection.DirectionInfo> FindGains(ClaimRewardDto reward)
    {
        var player = MainManager.MyInfo;
        var gains = new List<Ui_PackageOpenDirection.DirectionInfo>();
        foreach (var item in reward.ConsumableItems ?? [])
        {
            // The answer gives the new total, not the gain: with 3 bats at hand and a quantity of
            // 5, the entry shows 2. For a bat he doesn't have yet the whole quantity counts, and
            // no picture is passed.
            var bat = player.GetMyBatInfo(item.baseDataId);
            gains.Add(Gained(
                GameDefine.PurchasedItemType.Bat, item.baseDataId, item.quantity - (bat?.BatHaveCount ?? 0),
                bat?.GetBatIconTag()));
        }
        foreach (var item in reward.BallItems ?? [])
        {
            var ball = player.GetMyBallInfo(item.baseDataId);
            gains.Add(Gained(
                GameDefine.PurchasedItemType.Ball, item.baseDataId, item.quantity - (ball?.BallHaveCount ?? 0),
                ball?.GetBallIconTag()));
        }
        foreach (var tickets in (reward.UpdatedTikcets ?? []).GroupBy(static ticket => KindOf(ticket)))
        {
            // Ticket types of the same kind share one entry. Going from 1 to 2 of one type and
            // from 4 to 6 of another makes 1 + 2 = 3. The sum can be zero or less, and then
            // nothing is shown.
            var count = tickets.Sum(
                ticket => ticket.TicketAmount - player.GetCurrentEventTicket((EventTicketTypes)ticket.TicketType));
            if (count > 0)
                gains.Add(Gained(tickets.Key, 0, count));
        }
        return gains;
    }

    /// <summary>
    /// Folds the ticket types into the two kinds that the show knows: both premium types, paid or
    /// not, count as premium, and whatever else comes as an ordinary event ticket.
    /// </summary>
    private static GameDefine.PurchasedItemType KindOf(UserTicketDto ticket) => (EventTicketTypes)ticket.TicketType switch
    {
        EventTicketTypes.EventGamePremiumTicket or EventTicketTypes.EventGamePaidPremiumTicket =>
            GameDefine.PurchasedItemType.EventGamePremiumTicket,
        _ => GameDefine.PurchasedItemType.EventGameTicket,
    };

    /// <summary>A player or a piece of gear: replies list both as cards.</summary>
    private static Ui_PackageOpenDirection.DirectionInfo GainedCard(int index, int count) => Gained(
        MainManager.Database.LoadPlayerData(index) != null
            ? GameDefine.PurchasedItemType.Card
            : GameDefine.PurchasedItemType.Gear,
        index, count);

    /// <summary>
    /// Without a picture the entry gets an empty text, never null. Tickets pass 0 as index, since
    /// one entry may stand for several types.
    /// </summary>
    private static Ui_PackageOpenDirection.DirectionInfo Gained(
        GameDefine.PurchasedItemType type, int index, int count, string? picture = null) =>
        new() { ItemType = type, ProductIndex = index, ProductCount = count, ProductImage = picture ?? "" };
}
