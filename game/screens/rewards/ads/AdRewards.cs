/*
 * Starts ads and hands out what they pay. Watch sends the request, and the public HandOut takes
 * the rewards and sorts them by tag into three ways. Ads for money go to FlyMoney, which only
 * shows coins and gems flying. The three free offers go to HandOutOffer, which looks for a screen
 * to present them and otherwise calls Give itself. With the other tags, each reward goes to the
 * private HandOut, which tells the screen or the server what was earned. Screens may be gone by
 * then, so they are looked up at that moment and skipped if null.
 */
using AdsTag = LateInnings.GameDefine.eAdsTag;
using ItemType = LateInnings.GameDefine.PurchasedItemType;

namespace LateInnings;

/// <summary>Brings what a watched ad pays to the screen that offered it.</summary>
public static class AdRewards
{
    private static UI_LobbyWindow? Lobby => MainManager.UI.GetUIWindow<UI_LobbyWindow>();

    /// <summary>Starts the ad of a tag, if the player has such ads.</summary>
    public static void Watch(AdsTag tag, AdsRewardPayLoad? payload = null)
    {
        // A tag without ad info sends nothing, and the caller isn't told.
        if (MainManager.MyInfo.GetAdsInfo(tag) is { } ad)
            MainManager.Network.REQ_StartWatchADS(ad.GetAdsDataIndex(), payload ?? new AdsRewardPayLoad());
    }

    public static int ViewsLeft(AdsTag tag) => MainManager.MyInfo.GetAdsInfo(tag)?.RemainCount ?? 0;

    /// <summary>The purse is up to date by now.</summary>
    public static void HandOut(AdsTag tag, long rewardId, AdsRewardDto[] rewards)
    {
        // These tags leave before the log call below because FlyMoney logs them itself, by what
        // was really paid.
        if (tag is AdsTag.LobbyFreeGems or AdsTag.LowOnCoinPopup or AdsTag.LobbyFreeCoins)
        {
            // Rewards are added up first, so 100 and 50 coins fly once as 150.
            FlyMoney(tag, rewards.Sum(static reward => reward.GameMoney), rewards.Sum(static reward => reward.Cash));
            return;
        }

        AdEvents.LogWatched(tag);
        if (tag is AdsTag.FG_FreeReward_PopUp1 or AdsTag.FG_FreeReward_PopUp2 or AdsTag.FG_FreeReward_PopUp3)
        {
            HandOutOffer(tag, rewardId, rewards);
            return;
        }

        foreach (var reward in rewards)
            HandOut(tag, rewardId, reward);
    }

    /// <summary>Stores the goods of a free offer and shows them. Their counts are gains.</summary>
    public static void Give(AdsTag tag, long rewardId, AdsRewardDto[]? rewards)
    {
        var player = MainManager.MyInfo;
        // The ad's slots serve only to find pictures for the goods. Without ad info the goods are
        // still given, with an empty picture name.
        var slots = player.GetAdsInfo(tag)?.GetAdsRewards() ?? [];
        var items = new List<Ui_PackageOpenDirection.DirectionInfo>();
        foreach (var reward in rewards ?? [])
        {
            // Coins and gems are only listed, not stored, because the purse already holds them.
            // Bats, balls and cards are stored by Take.
            Add(ItemType.Coin, 0, (int)reward.GameMoney);
            Add(ItemType.Gem, 0, reward.Cash);
            Take(ItemType.Bat, reward.Bat, player.AddMyHaveBatShopData);
            Take(ItemType.Ball, reward.Ball, player.AddMyHaveBallShopData);
            Take(ItemType.Card, reward.Card, player.AddCardInfo);
            // A chest is asked for from the server and isn't put on the list, so a reward of
            // nothing but a chest ends at the check below.
            if (reward.GachaBagByBaseDataId > 0)
                MainManager.Network.REQ_AdsChest((int)rewardId, reward.GachaBagByBaseDataId);
        }

        if (items.Count == 0)
            return;
        // Sent after all goods are stored, so that whoever listens reads the new counts.
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.DeckUpdate);
        MainManager.UI.OpenWIndowNotLastClose<Ui_PackageOpenDirection>()?.SetPackageContents(items, shopUpdate: false);

        void Take(ItemType kind, AdsRewardItemDto? item, Action<int, int> store)
        {
            if (item == null)
                return;
            // The quantity is handed on as the amount to add, not as a new total.
            store(item.BaseDataId, item.QuantityOrAmount);
            Add(kind, item.BaseDataId, item.QuantityOrAmount);
        }

        void Add(ItemType kind, int index, int count)
        {
            // Index 0 accepts the first slot of the right kind, which is how coins and gems find
            // theirs. Other goods need a slot with their own index too.
            var picture = Array.Find(slots, slot => Reward.Of(slot).Kind == kind && (index == 0 || slot.Index == index))?.IconTag;
            // Counts of 0 or less stay off the list, so a reward without coins adds no coin entry.
            if (count > 0)
                items.Add(new() { ItemType = kind, ProductIndex = index, ProductCount = count, ProductImage = picture ?? "" });
        }
    }

    private static void HandOutOffer(AdsTag tag, long rewardId, AdsRewardDto[] rewards)
    {
        // The first screen found gets the reward: the ad popup if it is enabled and there, then
        // the lobby's home page. Only without both are the goods given directly, so they go one
        // way and not two.
        if (GameConfig.Enable_AdsShopPopUp && MainManager.Popup.GetPopup<Ui_AdRewardPopup>() is { } popup)
            popup.AdsComplete(tag, rewardId, rewards);
        else if (Lobby?.GetLobbyUI() is { } home)
            home.AdsRewardDirection(tag, rewardId, rewards);
        else
            Give(tag, rewardId, rewards);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.GameOptionConfigUpdate);
    }

    private static void HandOut(AdsTag tag, long rewardId, AdsRewardDto reward)
    {
        var network = MainManager.Network;
        // A tag without a case, or one whose condition fails, does nothing here, though its ad has
        // already been logged as watched.
        switch (tag)
        {
            // The reward counts slots from 1 and the lobby from 0, so slot 3 becomes index 2. A 0
            // fails the condition, which keeps the index from becoming -1.
            case AdsTag.BagOpenNow when reward.SlotBagOpenSlotIdx > 0:
                Ui_PvpRewardChestPopup.Shown?.CloseUI();
                if (Lobby?.GetLobbyUI()?.GetPVPRewardSlot(reward.SlotBagOpenSlotIdx - 1) is { } slot)
                {
                    // The slot's wait is ended before the chest is claimed with the data the slot
                    // holds. Without the lobby's home page or the slot, no claim is sent.
                    slot.EndWait();
                    network.REQ_ChestClaimReward(
                        slot.GetChestInfoItemId(), false, slot.GetChestInfoDataIndex(), slot.GetChestStadiumLevel(), false);
                }

                break;
            // Slots are counted from 1 here too, and the request takes the index from 0.
            case AdsTag.BagCardBonus10 when reward.SlotBagCardBonus10SlotIdx > 0:
                network.REQ_UpdatePVPBagByAdBonus10(reward.SlotBagCardBonus10SlotIdx - 1);
                break;
            // The reward doesn't name the mail. The social screen remembers which entry the ad was
            // for, so without that screen no mail is claimed.
            case AdsTag.MailFreeGift when Lobby?.GetSocialUI() is { } social:
                network.REQ_ClaimMailReward(social.AdSelectInboxEntryID);
                break;
            case AdsTag.TodaysFirstVictory:
                MainManager.Popup.OpenPopup<Ui_AdsVictoryGiftPopup>()?.OpenBag(tag, rewardId, reward);
                break;
            case AdsTag.EventGameFreeEntrance:
                MainManager.UI.GetUIWindow<Ui_EventGame>()?.OnClickAdsPlay();
                break;
            case AdsTag.FG_StrikeOut:
                network.REQ_StrikeOutStartByAds();
                MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.GameOptionConfigUpdate);
                break;
            case AdsTag.FG_StrikeOut_Continue:
                MainManager.Popup.GetPopup<Ui_AdStrikeOutPopup>()?.ResumeByAds();
                break;
            case AdsTag.DailyCardReset:
                network.REQ_ResetDailyCardByAds((int)rewardId);
                break;
            case AdsTag.Shop_FreeCoins:
                Lobby?.GetShopUI()?.BuyFreeCoin();
                break;
        }
    }

    private static void FlyMoney(AdsTag tag, long coins, int gems)
    {
        // The flag is written out at once, before any screen changes.
        ClientCheckValues.Instance.CheerUpGameMoney = false;
        ClientCheckValues.Write();
        MainManager.Popup.ClosePopup<Ui_AdRewardPopup>();
        MainManager.SendEvent(GameDefine.eEvent.GameOptionConfigUpdate);
        // The ad popup is closed and the lobby opened before anything flies, so the coins and gems
        // appear over the lobby.
        MainManager.UI.OpenWindow<UI_LobbyWindow>();
        if (coins > 0)
        {
            Ui_RewardAcquisitionDirection.FlyCoins(coins, GameDefine.eRewardDirection.LeftAdsCoin);
            // Coins count as LobbyFreeCoins only for that tag, and otherwise as LowOnCoinPopup. An
            // ad that pays both coins and gems logs two events, and one that pays neither logs
            // none.
            AdEvents.LogWatched(tag == AdsTag.LobbyFreeCoins ? tag : AdsTag.LowOnCoinPopup);
        }

        if (gems > 0)
        {
            Ui_RewardAcquisitionDirection.FlyGems(gems, GameDefine.eRewardDirection.LeftAdsGem);
            AdEvents.LogWatched(AdsTag.LobbyFreeGems);
        }
    }
}
