namespace LateInnings;

/// <summary>Rules that several screens compute alike: power of a team, prices, tiers, order of reward animations.</summary>
public static partial class GameConfig
{
    /// <summary>Nothing that the lobby must open by itself is left.</summary>
    public static bool isNotForcedPopupProcess => ClientCheckValues.Instance is
    {
        ViewForcedTrophyRoad: false, ViewForcedSeasonPass: false, ViewForcedMission: false, ViewForcedInbox: false,
    };

    public static int CalcHittingAccuracy(CardInfo[] cards) => (int)TeamPower.Accuracy(Rows(cards));

    public static float CalcHittingPower(CardInfo[] cards) => TeamPower.Hitting(Rows(cards));

    public static float CalcDefense(CardInfo[] cards) => TeamPower.Defence(Rows(cards));

    public static float CalcBaseRunning(CardInfo[] cards) => TeamPower.Running(Rows(cards));

    public static float CalcPitching(CardInfo[] cards) => TeamPower.Pitching(Rows(cards));

    public static float GetRarityPoint(GameDefine.eCardRarity rarity) => TeamPower.PointOf(rarity);

    public static float GetHitterOverall(int cardIndex, int level) =>
        MainManager.Database.LoadCardLevelBalance(cardIndex, level) is { } row
            ? ((18 * row.AbilContact) + (30 * row.AbilPower) + (17 * row.AbilVision) + (11 * row.AbilFielding)
                + (14 * row.AbilSpeed) + (10 * row.AbilThrowing)) * 0.01f
            : 0;

    public static float GetPitcherOverall(int cardIndex, int level) =>
        MainManager.Database.LoadCardLevelBalance(cardIndex, level) is { } row
            ? ((25 * row.AbilControl) + (75 * TeamPower.BestPitches(row))) * 0.01f
            : 0;

    /// <summary>Gems that end a wait now: its price goes down with the time that is left.</summary>
    public static int OpenNowCostCalc(long remainTime, long totalTime, long gem) =>
        totalTime <= 0 || gem <= 0 ? 0 : (int)Math.Ceiling(remainTime / ((double)totalTime / gem));

    /// <summary>Gems for all gear that the player owns.</summary>
    public static int CalcGearRefundTotalGems() => MainManager.MyInfo.GetUserGearList().Sum(GetGearRefund);

    /// <summary>Place in the batting order by a deck's position code.</summary>
    public static int GetBattingOrderByPositionCode(int code) => code % 100 / 10;

    public static int GetDefensePositionbyPositionCode(int code) => code % 10;

    public static int GetRotationNumberByPositionCode(int code) => code % 10;

    public static GameDefine.eStartingPitcherOrder ChangePitcherRotationNoToPitcherOrder(int rotation) =>
        rotation is >= 1 and <= 4 ? (GameDefine.eStartingPitcherOrder)rotation : GameDefine.eStartingPitcherOrder.MAX;

    public static GameDefine.Tier GetTier(int tier) => tier is >= 1 and <= 13 ? (GameDefine.Tier)tier : GameDefine.Tier.None;

    /// <summary>The arena tier of a rank. Without a rank or a season it is the lowest, or none if asked so.</summary>
    public static GameDefine.Tier GetRealTimeTier(int rank, bool none)
    {
        var otherwise = none ? GameDefine.Tier.None : GameDefine.Tier.Tier_D4;
        if (rank <= 0 || MainManager.MyInfo.Arena is not { } arena
            || MainManager.Database.LoadUltimateArenaRankingData() is not { } rows)
            return otherwise;
        var players = arena.ultimateArenaRankInfo?.userCount ?? 0;
        return Array.Find(rows, row => row.Covers(rank, players)) is { } tier ? GetTier(tier.Idx) : otherwise;
    }

    public static bool IsClaimedGoalReward(int rewardBits, int goal) => (rewardBits & (1 << (goal - 1))) != 0;

    public static GameDefine.GachaRewardEntryItemType ChangeRewardTypeToGachaRewardType(int type) => type is >= 1 and <= 10
        ? (GameDefine.GachaRewardEntryItemType)type
        : GameDefine.GachaRewardEntryItemType.MAX;

    public static int ChangeGachaRewardTypeToRewardType(GameDefine.GachaRewardEntryItemType type) =>
        type is >= GameDefine.GachaRewardEntryItemType.Coin and < GameDefine.GachaRewardEntryItemType.MAX ? (int)type : 0;

    /// <summary>Asks for an animation of a reward. Each kind plays once, however often it is asked for.</summary>
    public static void AddRewardDirectionOrder(GameDefine.eRewardDirection kind)
    {
        if (!RewardDirectionList.Contains(kind))
            RewardDirectionList.Add(kind);
    }

    public static int RewardDirectionCount() => RewardDirectionList.Count;

    public static GameDefine.eRewardDirection GetRewardDirectionEnum(int index) => RewardDirectionList[index];

    public static void RewardDirectionListClear() => RewardDirectionList.Clear();

    private static IEnumerable<(CardBaseData Card, CardLevelBalanceData Level)> Rows(CardInfo[] cards) =>
        from card in cards
        let data = card.playerData
        where data is not null
        let level = MainManager.Database.LoadCardLevelBalance(data.Idx, card.Level)
        where level is not null
        select (data, level);

    private static int GetGearRefund(GearInfo gear) =>
        gear.GearData is { } row ? MainManager.Database.GetGearRefund(row, gear.GearLevel, gear.GearEXP) : 0;
}
