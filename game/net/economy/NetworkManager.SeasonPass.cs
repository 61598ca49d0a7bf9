/*
 * Loads the season pass and takes its rewards: those of a tier, a tier finished for cash, and the
 * closing reward of the last season. Answers are read by the RES methods, which store the new
 * state in MyInfo and send UI events to refresh the screens. Both reward answers end in
 * TakePassReward, which expects the wallet to be stored already and adds bats, balls and tickets
 * to the gains its caller has worked out.
 */
namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetMySeasonPass() => Queue(RES_GetMySeasonPass, DVRNNetworkServices.GetMySeasonPass);

    public void RES_GetMySeasonPass(object[] parameter)
    {
        if (Read<SeasonPassGetResponse>(parameter) is not { Success: true, Result: { } pass })
            return;
        // Read before SetSeasonPassInfo overwrites it; afterwards the comparison below could no
        // longer notice a change of season.
        var season = MainManager.MyInfo.GetCurrentPassSeason();
        MainManager.MyInfo.SetSeasonPassInfo(pass);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FieldBonusUpdate);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.GameOptionConfigUpdate);
        // Going from season 4 to 5 announces the new season and fetches the mail again; 5 to 5
        // does neither. If NowPassBaseDataDto is null, the comparison with null is false.
        if (season < pass.NowPassBaseDataDto?.Season)
        {
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.NewSeasonStart);
            REQ_GetInboxList();
        }
    }

    public void REQ_TakeSeasonPassReward(int Tier, bool isPass)
    {
        MainManager.Popup.OpenPopup<Ui_NetworkLoadingPopup>();
        Queue(
            RES_TakeSeasonPassReward,
            (answered, failed) => DVRNNetworkServices.TakeSeasonPassReward(
                new() { Tier = Tier, IsPass = isPass }, answered, failed));
    }

    public void RES_TakeSeasonPassReward(object[] parameter)
    {
        if (Read<SeasonPassTakeRewardResponse>(parameter) is not { Success: true, Result: { } result })
            return;
        // A null chest and one without entries are treated alike, and both go through TakeGain.
        if (result.BagReward?.GachaRewardEntries is { Length: > 0 })
            TakeWallet(result.User);
        else
            TakeGain(result.User);
        // The cards shown come from CardRewards, while TakePassReward stores those in Cards.
        TakePassReward(result, [.. (result.CardRewards ?? []).Select(static card => GainedCard(card.CardDataIndex, card.exp))]);
    }

    public void REQ_UseCashEndFinishTier(int tier) => Queue(
        RES_UseCashEndFinishTier,
        (answered, failed) => DVRNNetworkServices.UseCashEndFinishTier(new() { Tier = tier }, answered, failed));

    public void RES_UseCashEndFinishTier(object[] parameter)
    {
        // An answer without a userSeasonPass is dropped whole, the wallet included.
        if (Read<SeasonPassFinishTierResponse>(parameter) is not { Success: true, Result: { userSeasonPass: { } pass } result })
            return;
        MainManager.MyInfo.UpdateSeasonPassInfo(pass);
        TakeWallet(result.user);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FieldBonusUpdate);
    }

    public void REQ_TakeLastSeasonCompleteReward() =>
        Queue(RES_TakeLastSeasonCompleteReward, DVRNNetworkServices.TakeLastSeasonCompleteReward);

    public void RES_TakeLastSeasonCompleteReward(object[] parameter)
    {
        if (Read<SeasonPassTakeComplateRewardResponse>(parameter) is not { Result: { } result })
            return;
        var player = MainManager.MyInfo;
        // The answer brings new balances and not the amounts won, so the old ones are kept for the
        // subtraction. Coins going from 500 to 800 show as 300; unchanged gems give 0 and are
        // removed in TakePassReward.
        var (coins, gems) = (player.GetUserGameMoney(), player.GetUserCash());
        TakeWallet(result.User);
        if (result.UserSeasonPass != null)
            REQ_GetMySeasonPass();
        TakePassReward(result,
        [
            Gained(GameDefine.PurchasedItemType.Coin, 0, (int)(player.GetUserGameMoney() - coins)),
            Gained(GameDefine.PurchasedItemType.Gem, 0, player.GetUserCash() - gems),
        ]);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.NewSeasonStart);
    }

    /// <summary>Stores everything but the purse, then shows the gains, and a chest after them.</summary>
    private static void TakePassReward(TakeSeasonPassRewardResult result, List<Ui_PackageOpenDirection.DirectionInfo> gains)
    {
        // Gathered before tickets and items are stored, while MyInfo still has the old holdings.
        // Bats and balls are passed on only when the reward had some, though the item lists are
        // stored below in either case.
        gains.AddRange(FindGains(new ClaimRewardDto
        {
            ConsumableItems = result.BatRewards is { Length: > 0 } ? result.ConsumableItems : null,
            BallItems = result.BallRewards is { Length: > 0 } ? result.BallItems : null,
            UpdatedTikcets = result.UpdatedUserTickets,
        }));
        gains.RemoveAll(static gain => gain.ProductCount <= 0);
        MainManager.MyInfo.UpdateSeasonPassInfo(result.UserSeasonPass);
        MainManager.MyInfo.SetCurrentEventTicket(result.UpdatedUserTickets);
        TakeItems(result.ConsumableItems, result.BallItems);
        TakeCards(result.Cards);
        MainManager.Popup.SendMissionUpdatePopup(result.UpdatedMissionItems);
        // The chest is handed to Reveal as the step that follows the gains. When Reveal returns
        // false it is opened here directly, so that it isn't lost.
        if (!Reveal(gains, OpenChest))
            OpenChest();
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FieldBonusUpdate);

        void OpenChest() => Ui_BagOpenDirection.Show(result.BagReward?.BaseDataId ?? 0, result.BagReward?.GachaRewardEntries);
    }
}
