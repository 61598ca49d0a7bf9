/*
 * Holds the state of the daily gift, the mission slots and the mission chest in public fields,
 * which most getters return as they stand. The constructor passes its arguments to SetMissionInfo,
 * whose body is empty, so a new object has zeros, false and an empty list. The other setters and
 * the timer updates leave the fields alone too; values change only when someone writes to a field
 * directly.
 */
namespace LateInnings;

/// <summary>The daily gift, the missions and the chest behind them.</summary>
public class MissionInfo
{
    public bool todayGiftSoldOut;
    public int rewardSlotNo;
    public long rewardAbleAtTTLSeconds;
    public int MissionToken;
    public int MissionChestDataId;
    public int MissionAbandonChestDataId;
    /// <summary>
    /// Starts as an empty list, so it can be walked through before any mission is there.
    /// </summary>
    public List<MissionItemInfo> missionList = [];
    public int missionLevel;
    public long DailyGiftRemainSecond;

    public MissionInfo(
        bool todayGiftSoldOut, int rewardSlotNo, long rewardAbleRemainSeconds, int missionToken, int missionRewardLevel,
        MissionItemDto[]? missions, DateTime utcNow) =>
        SetMissionInfo(
            todayGiftSoldOut, rewardSlotNo, rewardAbleRemainSeconds, missionToken, missionRewardLevel, missions, utcNow);

    public void SetMissionInfo(
        bool todayGiftSoldOut, int rewardSlotNo, long rewardAbleRemainSeconds, int missionToken, int missionRewardLevel,
        MissionItemDto[]? missions, DateTime utcNow)
    { }

    public void SetDailyGiftRemainTime(DateTime utcNow) { }

    public void SetDailyGift(DailyGiftDto gift) { }

    public void SetMissionStatus(StatusMissionDto status) { }

    public void SetMissionReward(MissionRewardLevelData level) { }

    public void ChangeMission(long deleteMissionItemID, MissionItemDto? mission) { }

    /// <summary>
    /// 0 whatever missionList holds.
    /// </summary>
    public int GetMissionAlarmCount() => 0;

    public void UpdateMissionRewardRemainTime() { }

    public void UpdateDailyGiftRemainTime() { }

    public void UpdateMissionResetTime() { }

    public bool GetTodayGiftSoldOut() => todayGiftSoldOut;

    /// <summary>
    /// False regardless of rewardAbleAtTTLSeconds.
    /// </summary>
    public bool isHaveRewardAble() => false;

    public int GetRewardSlot() => rewardSlotNo;

    public int GetMissionToken() => MissionToken;

    public int GetMissionChestDataID() => MissionChestDataId;

    public int GetMissionAbandonChestIndex() => MissionAbandonChestDataId;

    public int GetMissionLevel() => missionLevel;

    public long GetRewardAbleTtlSecons() => rewardAbleAtTTLSeconds;

    public long GetDailyGiftRemainSecond() => DailyGiftRemainSecond;

    /// <summary>
    /// Hands out the list itself and not a copy: what a caller adds or removes changes this object.
    /// </summary>
    public List<MissionItemInfo> GetMissionItemList() => missionList;
}
