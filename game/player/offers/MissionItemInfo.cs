/*
 * Holds a mission's progress and waiting time beside the two table rows that belong to it. The
 * constructor for the server's answer hands its fields to the other one, which finds the rows by
 * mission index and by level. MissionInfo leaves out a mission when either row is missing, and
 * runs the countdown here while seconds are left.
 */
namespace LateInnings;

/// <summary>One mission in one of the player's slots.</summary>
public class MissionItemInfo
{
    public long MissionItemID;
    /// <summary>Seconds until it can be played.</summary>
    public long AvailableTTLSeconds;
    public int MissionCount;
    public MissionBaseData? missionBaseData;
    public MissionLevelData? MissionLevelData;
    public float missionUpdateTime;

    public MissionItemInfo(MissionItemDto mission)
        : this(
            mission.MissionItemId, mission.AvailableTtlSeconds, mission.Count, mission.MissionDataIndex, mission.Level)
    {
    }

    public MissionItemInfo(long missionItemId, long availableSeconds, int count, int missionDataIndex, int missionLevel)
    {
        MissionItemID = missionItemId;
        AvailableTTLSeconds = availableSeconds;
        MissionCount = count;
        missionBaseData = MainManager.Database.LoadMissionBaseDataByMissionIndex(missionDataIndex);
        MissionLevelData = MainManager.Database.LoadMissionLevelDataByLevel(missionLevel);
    }

    /// <summary>What it takes at the mission's level.</summary>
    public int Goal => MissionLevelData?.Level switch
    {
        1 => missionBaseData?.GoalLv1 ?? 0,
        2 => missionBaseData?.GoalLv2 ?? 0,
        3 => missionBaseData?.GoalLv3 ?? 0,
        _ => 0,
    };

    /// <summary>
    /// Goal is 0 when a row is missing or the level is outside 1 to 3, and then a count of 0 is
    /// already enough.
    /// </summary>
    public bool isMissionComplete() => MissionCount >= Goal;

    /// <summary>
    /// Steps gather until they exceed a second, then one is taken off. MissionInfo skips missions
    /// at 0, so the event goes out once, as the count falls from 1 to 0.
    /// </summary>
    public void UpdateMissionRemainTime()
    {
        missionUpdateTime += Clock.StepLength;
        if (missionUpdateTime <= 1)
            return;
        missionUpdateTime = 0;
        if (--AvailableTTLSeconds <= 0)
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.MissionUpdate);
    }

    public long GetMissionItemID() => MissionItemID;

    public long GetMissionRemainTime() => AvailableTTLSeconds;

    public int GetMissionCount() => MissionCount;

    public MissionBaseData? GetMissionBaseData() => missionBaseData;

    public MissionLevelData? GetMissionLevelData() => MissionLevelData;
}
