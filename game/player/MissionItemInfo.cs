/*
 * Ties a mission's id, waiting time and progress to its two table rows, which the constructor
 * looks up through MainManager.Database. The getters return the fields unchanged.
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

    public MissionItemInfo(long missionItemId, long availableSeconds, int count, int missionDataIndex, int missionLevel)
    {
        MissionItemID = missionItemId;
        AvailableTTLSeconds = availableSeconds;
        MissionCount = count;
        // The kind of mission and its level are looked up independently, so either row may be null
        // without the other; callers must check both.
        missionBaseData = MainManager.Database.LoadMissionBaseDataByMissionIndex(missionDataIndex);
        MissionLevelData = MainManager.Database.LoadMissionLevelDataByLevel(missionLevel);
    }

    /// <summary>
    /// False whatever MissionCount has reached.
    /// </summary>
    public bool isMissionComplete() => false;

    public void UpdateMissionRemainTime() { }

    public long GetMissionItemID() => MissionItemID;

    /// <summary>
    /// The seconds as given to the constructor or last written to the field;
    /// UpdateMissionRemainTime doesn't count them down.
    /// </summary>
    public long GetMissionRemainTime() => AvailableTTLSeconds;

    public int GetMissionCount() => MissionCount;

    public MissionBaseData? GetMissionBaseData() => missionBaseData;

    public MissionLevelData? GetMissionLevelData() => MissionLevelData;
}
