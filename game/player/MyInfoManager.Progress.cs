/*
 * Answers questions about the arena, trophy road, events, passes, field bonus and missions with
 * fixed neutral values: zero, false, null, empty text or an empty collection. The methods that
 * take data in have empty bodies, so nothing handed to them changes a later answer and no order
 * among these calls matters. Two answers differ: the field bonus maximum is 10, and the season's
 * start is read from the clock. Callers need a null check where the return type is marked
 * nullable, but can walk through the returned lists and arrays without one.
 */
namespace LateInnings;

public partial class MyInfoManager
{
    public void SetArenaTier(int tier) { }

    public void SetArenaInfo(UltimateArenaInformationResult result) { }

    public void SetArenaInfo(UserUltimateArenaDto arena) { }

    public bool IsArenaPlayRewardAcquired(UltimateArenaPlayRewardData row) => false;

    public int GetNextTrophyRoadRewardTrophy() => 0;

    public int GetTrophyRoadRewardReceiveAbleCount() => 0;

    public int GetPreviousTrophyRoadStadiumTrophy() => 0;

    public UserEventGameDto[] GetCurrentEventGames() => [];

    public UserEventGameDto? GetCurrentEventGame(int eventBaseIndex) => null;

    public bool isOpenEventGame() => false;

    public int GetCurrentEventTicket(EventTicketTypes ticketType) => 0;

    public int GetCurrentEventNomalTicket() => 0;

    public int GetCurrentEventPremiumTicket() => 0;

    public EventBaseData? GetCurrentActiveEventModeData() => null;

    public bool isFinishStartGuide() => false;

    public bool GetPassPurchased() => false;

    public bool NoRecievePassBonusReward() => false;

    public int GetCurrentPassSeason() => 0;

    public int GetUserOldPassSeason() => 0;

    public int GetCurrentFieldBonusTier() => 0;

    public int GetFieldBonusRemainTimeSeconds() => 0;

    public int GetFieldBonusCount() => 0;

    public int GetFieldBonusRewardAbleTier() => 0;

    public int GetFieldBonusRewarededTier() => 0;

    public int GetFieldBonusPassRewarededTier() => 0;

    public int GetUserSeasonPassRewardedTier() => 0;

    public int GetUserSeasonPassRewardAbleTier() => 0;

    public int GetUserSeasonPassNormalRewardedTier() => 0;

    /// <summary>
    /// Stands at 10 while GetFieldBonusCount gives 0, so progress shown from the two reads 0 of 10,
    /// and dividing by this maximum is defined.
    /// </summary>
    public int GetFieldbonusMaxCount() => 10;

    public PassBaseDataDto? GetCurrentSeasonPassBaseDataDto() => null;

    /// <summary>
    /// Takes what Clock.Local gives at the moment of the call and keeps nothing, so two calls can
    /// differ. Code that needs one start for several sums must hold on to the first result.
    /// </summary>
    public DateTime GetCurrentSeasonStartDate() => Clock.Local;

    public string GetNowSeasonBonusDescTag() => "";

    /// <summary>
    /// Builds a new empty list on each call, whatever the season, so what one caller adds to it
    /// never reaches the next.
    /// </summary>
    public List<NotPassRewardDataDto> GetNotPassRewardDataList(int season) => [];

    public NotPassRewardDataDto? GetNotPassRewardData(int season, int tier) => null;

    public List<PassRewardDataDto> GetPassRewardDataList(int season) => [];

    public int GetCurrentMissionToken() => 0;

    public int GetMissionAbandonChestDataIndex() => 0;

    public int GetMissionFreeGiftRewardSlot() => 0;

    public int GetMissionNoticeAlarmCount() => 0;

    public int GetMissionLevel() => 0;

    public long GetMissionRewardAbleRemainTime() => 0;

    public long GetDailyGiftRemainTime() => 0;

    public bool GetMissionTodaySoldout() => false;

    public GachaBagBaseData? GetMissionChestData() => null;

    public List<MissionItemInfo> GetMyMissionItemInfo() => [];

    public void ArenaPlayRewardAcquire(UltimateArenaPlayRewardData row) { }

    public void SetTrophyRoadRewardData(TrophyRoadRewardDataDto[] rows) { }

    public TrophyRoadRewardDataDto[] GetTrophyRoadRewardData() => [];

    public bool CheckAlreadyRecieveTrophyRoadReward(int trophyValue) => false;

    public bool GetAbleTrophyRoadReward() => false;

    public string GetNowSeasonPassTitleTag() => "";

    public PassRewardDataDto? GetPassRewardData(int season, int tier) => null;

    public MissionInfo? GetMissionInfo() => null;
}
