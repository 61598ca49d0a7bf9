/*
 * Holds small data records for the game's network messages: mission counts, battle ratings, arena
 * seasons, clan chat and friend matches. They are mostly public fields for a serializer to fill,
 * and the battle records can also build themselves from a JObject through JsonHelper.Fill.
 * UltimateArenaSeason alone works values out, deriving its closing and opening times from its
 * stored dates on each read.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace LateInnings;

public class RecordKey
{
    public string Key = "";
}

public class RecordPacket
{
    public string Key = "";
    public string Value = "";
}

/// <summary>
/// Pairs a mission with an amount. MissionUpdateRequest sends these as an array, so one request can
/// report several missions.
/// </summary>
public class MissionUpdateItem
{
    public long missionItemId;
    public int addCount;
}

public class FieldBonusUpdateItem
{
    public int fieldBonusBaseDataId;
}

public class AdsRewardPayLoad
{
    public string Val1 = "";
    public string Val2 = "";
    public string Val3 = "";
}

public class BattleSkillData
{
    public short skillLevel;
    public int skillBaseDataId;
    public int activateChance;
    public int successChance;
    /// <summary>
    /// Field initialisers run before the constructor body, so Fill already finds an empty
    /// dictionary here rather than null.
    /// </summary>
    public Dictionary<short, int> skillEffects = [];

    public BattleSkillData() { }

    public BattleSkillData(JObject data) => JsonHelper.Fill(this, data);
}

public class BattleBallAbility
{
    public int level;
    public long effect1Id;
    public int effect1Value;
    public long effect2Id;
    public int effect2Value;
    public long effect3Id;
    public int effect3Value;

    public BattleBallAbility() { }

    public BattleBallAbility(JObject data) => JsonHelper.Fill(this, data);
}

public class BattleDeckScore
{
    public int BattingScore;
    public int DefenceScore;
    public int RunningScore;
    public int FastBallScore;
    public int BreakingBallScore;
    public int ControlBallScore;

    public BattleDeckScore() { }

    public BattleDeckScore(JObject data) => JsonHelper.Fill(this, data);
}

public class UltimateArenaRankInfo
{
    public long userId;
    public int score;
    public int rank;
    public int rewardIdx;
    public int userCount;
}

public class UltimateArenaSeason
{
    public int seasonId;
    public DateTime startTime;
    /// <summary>
    /// CloseTime counts back from this by UltimateArena_Calculate_Timer seconds: with a timer of
    /// 60, 12:00:00 gives 11:59:00. Left unset it is DateTime.MinValue, and subtracting a positive
    /// timer from that throws.
    /// </summary>
    public DateTime calculateTime;
    /// <summary>
    /// OpenTime is ten seconds later, so 12:00:00 here gives 12:00:10.
    /// </summary>
    public DateTime endTime;
    public bool isCalculate;

    /// <summary>When play ends and the season is settled.</summary>
    [JsonIgnore]
    public DateTime CloseTime => calculateTime.AddSeconds(-GameConfig.UltimateArena_Calculate_Timer);

    /// <summary>When the next season stands.</summary>
    [JsonIgnore]
    public DateTime OpenTime => endTime.AddSeconds(10);
}

public class UserFreeDailyCardItem
{
    public int CardBaseDataId;
    public int Quantity;
    public long RemainResetSec;
}

public class ClanChattingMessage
{
    public long MemberUserId;
    public int MessageType;
    /// <summary>
    /// Stays null until filled, so check it before counting or indexing.
    /// </summary>
    public List<string>? Parameters;
    public long Timestamp;
}

public class ClanThisSeasonRanking
{
    public int SeasonId;
    public int DivisionId;
    public int GroupId;
    public ClanEntryDto[]? Entries;
}

public class FriendMatchingInviteCodeInfo
{
    public string state = "";
    public string stadium = "";
    public string gameRoomId = "";
    /// <summary>
    /// Kept as text, so the user data inside needs a parse of its own after this record is read.
    /// </summary>
    public string roomCreatedUserDataJson = "";
    public string roomJoinedUserDataJson = "";
    public string startingBattingOrder = "";
    public string pitcherRotation = "";
}

public class FriendMatchingUserInformation
{
    public string shardId = "";
    public string UserId = "";
    public string Nickname = "";
    public string UserState = "";
}
