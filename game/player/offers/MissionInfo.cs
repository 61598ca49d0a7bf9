namespace LateInnings;

/// <summary>The daily gift, the missions and the chest behind them.</summary>
public class MissionInfo
{
    private const int GiftSlots = 3;

    public bool todayGiftSoldOut;
    public int rewardSlotNo;
    public long rewardAbleAtTTLSeconds;
    public int MissionToken;
    public int MissionChestDataId;
    public int MissionAbandonChestDataId;
    public List<MissionItemInfo> missionList = [];
    public int missionLevel;
    public long DailyGiftRemainSecond;

    /// <summary>The server's midnight by this machine's calendar.</summary>
    private DateTime dayEnd;

    public MissionInfo() { }

    public MissionInfo(
        bool todayGiftSoldOut, int rewardSlotNo, long rewardAbleRemainSeconds, int missionToken, int missionRewardLevel,
        MissionItemDto[]? missions, DateTime utcNow) =>
        SetMissionInfo(
            todayGiftSoldOut, rewardSlotNo, rewardAbleRemainSeconds, missionToken, missionRewardLevel, missions, utcNow);

    public void SetMissionInfo(
        bool todayGiftSoldOut, int rewardSlotNo, long rewardAbleRemainSeconds, int missionToken, int missionRewardLevel,
        MissionItemDto[]? missions, DateTime utcNow)
    {
        this.todayGiftSoldOut = todayGiftSoldOut;
        this.rewardSlotNo = rewardSlotNo;
        rewardAbleAtTTLSeconds = rewardAbleRemainSeconds;
        MissionToken = missionToken;
        SetMissionReward(FindLevel(missionRewardLevel) ?? new MissionRewardLevelData { Level = (short)missionRewardLevel });
        SetDailyGiftRemainTime(utcNow);
        missionList = [.. (missions ?? []).Select(static mission => new MissionItemInfo(mission)).Where(IsKnown)];
    }

    /// <summary>Counts to midnight by the server's clock. It is never 0, with which nobody would ask for the new day.</summary>
    public void SetDailyGiftRemainTime(DateTime utcNow)
    {
        var left = utcNow.Date.AddDays(1) - utcNow;
        (dayEnd, DailyGiftRemainSecond) = (Clock.Utc + left, (long)Math.Ceiling(left.TotalSeconds));
    }

    public void SetDailyGift(DailyGiftDto gift)
    {
        todayGiftSoldOut = gift.todayGiftSoldOut;
        rewardSlotNo = gift.rewardSlot;
        rewardAbleAtTTLSeconds = gift.rewardableAtTtlSeconds;
    }

    public void SetMissionStatus(StatusMissionDto status)
    {
        MissionToken = status.token;
        missionLevel = status.level;
        MissionChestDataId = FindLevel(status.level)?.ChestDataIdx ?? 0;
    }

    public void SetMissionReward(MissionRewardLevelData level)
    {
        missionLevel = level.Level;
        MissionChestDataId = level.ChestDataIdx;
        MissionAbandonChestDataId = level.AbandonChestDataIdx;
    }

    /// <summary>Puts another mission, or a newer state of the same, at the end of the list.</summary>
    public void ChangeMission(long deleteMissionItemID, MissionItemDto mission)
    {
        var next = new MissionItemInfo(mission);
        if (IsKnown(next) && missionList.Find(held => held.MissionItemID == deleteMissionItemID) is { } old)
        {
            missionList.Remove(old);
            missionList.Add(next);
        }
    }

    /// <summary>What waits for the player: a gift, missions that are done, and the chest when all tokens are there.</summary>
    public int GetMissionAlarmCount() =>
        (!todayGiftSoldOut && rewardSlotNo <= GiftSlots && isHaveRewardAble() ? 1 : 0)
        + missionList.Count(static mission => mission.isMissionComplete())
        + (MissionToken >= GameConfig.MAXMISSIONTOKEN ? 1 : 0);

    public void UpdateMissionRewardRemainTime()
    {
        if (--rewardAbleAtTTLSeconds <= 0)
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.MissionUpdate);
    }

    /// <summary>
    /// Asks for the missions of a new day; their answer tells the lobby of it. Steps alone would fall behind in a day, and the
    /// calendar can be turned back.
    /// </summary>
    public void UpdateDailyGiftRemainTime()
    {
        DailyGiftRemainSecond = Math.Min(DailyGiftRemainSecond - 1, (long)Math.Ceiling((dayEnd - Clock.Utc).TotalSeconds));
        if (DailyGiftRemainSecond <= 0)
            MainManager.Network.REQ_GetMission();
    }

    public void UpdateMissionResetTime()
    {
        foreach (var mission in missionList)
        {
            if (mission.AvailableTTLSeconds > 0)
                mission.UpdateMissionRemainTime();
        }
    }

    public bool GetTodayGiftSoldOut() => todayGiftSoldOut;

    public bool isHaveRewardAble() => rewardAbleAtTTLSeconds <= 0;

    public int GetRewardSlot() => rewardSlotNo;

    public int GetMissionToken() => MissionToken;

    public int GetMissionChestDataID() => MissionChestDataId;

    public int GetMissionAbandonChestIndex() => MissionAbandonChestDataId;

    public int GetMissionLevel() => missionLevel;

    public long GetRewardAbleTtlSecons() => rewardAbleAtTTLSeconds;

    public long GetDailyGiftRemainSecond() => DailyGiftRemainSecond;

    public List<MissionItemInfo> GetMissionItemList() => missionList;

    private static MissionRewardLevelData? FindLevel(int level) =>
        MainManager.Database.LoadMissionRewardLevelDataByLevel(level);

    /// <summary>The tables can be older than the server's missions.</summary>
    private static bool IsKnown(MissionItemInfo mission) => mission is { missionBaseData: not null, MissionLevelData: not null };
}
