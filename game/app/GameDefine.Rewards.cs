namespace LateInnings;

public static partial class GameDefine
{
    /// <summary>The three amounts on the top bar.</summary>
    public enum eGameWealth { Trophy, Coin, Gem, MAX }

    /// <summary>What flies to the top bar after a reward, and from where.</summary>
    public enum eRewardDirection
    {
        Coin, Gem, Trophy, Fieldbonus, LeftAdsCoin, LeftAdsGem, ShopGem, ShopCoin, TrophyRoadTrophy,
        SeasonPassFieldBonus, MAX
    }

    /// <summary>Kinds of things that a reply grants.</summary>
    public enum GachaRewardEntryItemType
    {
        Coin = 1, Gem, Card, Gear, Bat, BagByBase, BagByReward, UserTicket, SeasonPass, Ball, MAX
    }

    /// <summary>Kinds of things inside a package.</summary>
    public enum PurchasedItemType
    {
        Coin = 1, Gem, Card, Gear, Bat, GachaBagByBase, GachaBagByReward, EventGameTicket, EventGamePremiumTicket,
        Ball, MAX
    }

    /// <summary>Kinds of rewards on the season pass. Gems come first here and nowhere else.</summary>
    public enum FieldBonusRewardType
    {
        Gem = 1, Coin, PlayerCard, GearCard, Bat, BagByBase, BagByReward, EventGameFreeTicket, Ball = 10, MAX
    }

    /// <summary>Kinds of rewards on the trophy road.</summary>
    public enum TrophyRoadItemType
    {
        Stadium, Coin, Gem, Card, Gear, Bat, BagByBase, BagByReward, UserTicket, MAX
    }

    /// <summary>What a store product grants.</summary>
    public enum ChargeCashType { Gem = 1, Coin, Package, Pickup, MAX }

    /// <summary>What starts a package that is on sale for a short time.</summary>
    public enum TimeoutPackageCheckType
    {
        CoinHoldingMore = 1, GemHoldingMore, CoinHoldingBelow, GemHoldingBelow, ScenarioWin, ScenarioLose,
        ScenarioEnd, StadiumUnlock, UserPopupClick
    }

    /// <summary>A chest in one of the lobby's four slots.</summary>
    public enum eChestState { Lock, UnLock, Recieve }

    /// <summary>Kinds of chests by the way they open.</summary>
    public enum ePvpBagTag
    {
        FreeBag, MiniBag, BigBag, GiantBag, UltimateBag, TutorialBag, ShopBag1, ShopBag2, ShopBag3, MothersDayBag,
        Bag_Chance
    }

    /// <summary>Where a banner leads.</summary>
    public enum BannerType { Popup, Play, FreeReward, Deck, Social, Shop, Clan, MAX }

    /// <summary>When a banner is left out.</summary>
    public enum BannerInActiveCondition { None, CheckActiveEventGame, ConditionForPurchase, HaveSeen }

    /// <summary>Places where the player can watch an ad for a reward.</summary>
    public enum eAdsTag
    {
        LobbyFreeGems, BagOpenNow, BagCardBonus10, MailFreeGift, TodaysFirstVictory, DailyCardCommon, DailyCardRare,
        LowOnCoinPopup, LobbyFreeCoins, FG_FreeReward_PopUp1, FG_FreeReward_PopUp2, FG_FreeReward_PopUp3,
        EventGameFreeEntrance, FG_StrikeOut, FG_StrikeOut_Continue, DailyCardReset, Shop_FreeCoins,
        Stadium_Free_Bat, MAX
    }
}
