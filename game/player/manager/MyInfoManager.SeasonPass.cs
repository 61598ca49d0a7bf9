/*
 * Reads the season pass from MyUserInfo and the missions from MyMissionInfo, and stores nothing
 * itself. SetSeasonPassInfo and SetMyMission bring the data there. While a record is missing, its
 * answers are 0, false, null or empty, except for the size of a tier and the start of the season.
 * Only the mission chest is looked up further, in the database.
 */
namespace LateInnings;

/// <summary>The season pass and the missions, as the player's records answer for them.</summary>
public partial class MyInfoManager
{
    public bool GetPassPurchased() => MyUserInfo?.GetPassPurchased() ?? false;

    public bool NoRecievePassBonusReward() => MyUserInfo?.NoRecievePassBonusReward() ?? false;

    public int GetCurrentPassSeason() => MyUserInfo?.GetCurrentPassSeason() ?? 0;

    /// <summary>
    /// Hands on GetUserPassSeason as it is: nothing here checks that this season is over.
    /// </summary>
    public int GetUserOldPassSeason() => MyUserInfo?.GetUserPassSeason() ?? 0;

    public int GetCurrentFieldBonusTier() => MyUserInfo?.GetFieldBonusCurrentTier() ?? 0;

    /// <summary>
    /// The time comes from the pass itself, not from a clock of the field bonus.
    /// </summary>
    public int GetFieldBonusRemainTimeSeconds() => MyUserInfo?.GetCurrentPassRemainTime() ?? 0;

    public int GetFieldBonusCount() => MyUserInfo?.GetFieldBonusCount() ?? 0;

    public int GetFieldBonusRewardAbleTier() => MyUserInfo?.GetFieldBonusRewardableTier() ?? 0;

    public int GetFieldBonusRewarededTier() => MyUserInfo?.GetFieldBonusRewardedTier() ?? 0;

    public int GetFieldBonusPassRewarededTier() => MyUserInfo?.GetFieldBonusPassRewarededTier() ?? 0;

    public int GetUserSeasonPassRewardedTier() => MyUserInfo?.GetUserSeasonPassRewardedTier() ?? 0;

    public int GetUserSeasonPassRewardAbleTier() => MyUserInfo?.GetUserSeasonPassRewardAbleTier() ?? 0;

    public int GetUserSeasonPassNormalRewardedTier() => MyUserInfo?.GetUserSeasonPassNormalRewardedTier() ?? 0;

    /// <summary>
    /// Without player data the bonus reads as 0 points out of PointsOfTier, not 0 out of 0.
    /// </summary>
    public int GetFieldbonusMaxCount() => MyUserInfo?.GetFieldBonusMaxCount() ?? UserInfo.PointsOfTier;

    public PassBaseDataDto? GetCurrentSeasonPassBaseDataDto() => MyUserInfo?.GetCurrentSeasonPassBaseDataDto();

    /// <summary>The season whose pass is sold, also to who has yet to settle the last one.</summary>
    public PassBaseDataDto? GetSeasonOnSale() => MyUserInfo?.NowPassBaseData;

    /// <summary>
    /// Without player data this is the present moment, so two calls can differ: don't keep it as
    /// the real start.
    /// </summary>
    public DateTime GetCurrentSeasonStartDate() => MyUserInfo?.GetCurrentSeasonStartDate() ?? Clock.Local;

    public string GetNowSeasonPassTitleTag() => MyUserInfo?.GetNowSeasonTitleTag() ?? "";

    public string GetNowSeasonBonusDescTag() => MyUserInfo?.GetNowSeasonBonusDescTag() ?? "";

    public List<NotPassRewardDataDto> GetNotPassRewardDataList(int season) =>
        MyUserInfo?.GetNotPassRewardDataList(season) ?? [];

    public NotPassRewardDataDto? GetNotPassRewardData(int season, int tier) => MyUserInfo?.GetNotPassRewardData(season, tier);

    public List<PassRewardDataDto> GetPassRewardDataList(int season) => MyUserInfo?.GetPassRewarDataList(season) ?? [];

    public PassRewardDataDto? GetPassRewardData(int season, int tier) => MyUserInfo?.GetPassRewarData(season, tier);

    /// <summary>
    /// The live object, not a copy. SetMyMission refills it in place, but ClearAccount lets go of
    /// it, so a reference kept over a change of player shows the old missions.
    /// </summary>
    public MissionInfo? GetMissionInfo() => MyMissionInfo;

    public int GetCurrentMissionToken() => MyMissionInfo?.MissionToken ?? 0;

    public int GetMissionAbandonChestDataIndex() => MyMissionInfo?.MissionAbandonChestDataId ?? 0;

    public int GetMissionFreeGiftRewardSlot() => MyMissionInfo?.rewardSlotNo ?? 0;

    public int GetMissionNoticeAlarmCount() => MyMissionInfo?.GetMissionAlarmCount() ?? 0;

    public int GetMissionLevel() => MyMissionInfo?.missionLevel ?? 0;

    public long GetMissionRewardAbleRemainTime() => MyMissionInfo?.rewardAbleAtTTLSeconds ?? 0;

    /// <summary>
    /// A 0 can also mean that no missions have come yet; GetMissionInfo is null in that case.
    /// </summary>
    public long GetDailyGiftRemainTime() => MyMissionInfo?.DailyGiftRemainSecond ?? 0;

    public bool GetMissionTodaySoldout() => MyMissionInfo?.todayGiftSoldOut ?? false;

    /// <summary>
    /// Without missions there is no chest id to look up, so the database isn't asked at all.
    /// </summary>
    public GachaBagBaseData? GetMissionChestData() =>
        MyMissionInfo is { } missions ? MainManager.Database.LoadGachaBagBaseData(missions.MissionChestDataId) : null;

    /// <summary>
    /// Hands out the list that MyMissionInfo holds, so changes to it show everywhere. The empty one
    /// given in its absence belongs to nobody.
    /// </summary>
    public List<MissionItemInfo> GetMyMissionItemInfo() => MyMissionInfo?.missionList ?? [];
}
