/*
 * Defines the requests and answers for the arena and the global ranking. Arena answers derive from
 * ArenaReply, which puts the payload in result beside a success flag and an error code, while the
 * global ranking uses CamelReply to the same end. UltimateArenaRankInfo carries a single standing,
 * and the ranking entries describe listed players with their profile and clan badge. Payload
 * objects are nullable, so a reader checks success and then the object before using it.
 */
namespace LateInnings;

/// <summary>Envelope of the arena's answers.</summary>
/// <typeparam name="T">What is inside.</typeparam>
public abstract class ArenaReply<T>
{
    public T? result;
    public bool success;
    /// <summary>
    /// The field name is the JSON key under Newtonsoft.Json's default naming, so changing this
    /// spelling changes which key is read.
    /// </summary>
    public string erroCode = "";
}

/// <summary>
/// Closes the generic envelope with a concrete type, which a deserializer needs because the
/// abstract ArenaReply cannot be instantiated.
/// </summary>
public class UltimateArenaInformationResponse : ArenaReply<UltimateArenaInformationResult>;

public class UltimateArenaPlayRewardResponse : ArenaReply<UltimateArenaPlayRewardResult>;

public class UltimateArenaPlayCountResponse : ArenaReply<UltimateArenaPlayCountResult>;

public class UltimateArenaRankingResponse : ArenaReply<UltimateArenaRankingResult>;

/// <summary>
/// Has no fields and so serializes to an empty JSON object; the type itself identifies the request.
/// </summary>
public class UltimateArenaInformationRequest;

public class UltimateArenaPlayCountRequest;

public class UltimateArenaSeasonRewardRequest;

public class UltimateArenaInformationResult
{
    public UserUltimateArenaDto? userUltimateArenaDto;
    public UltimateArenaRankInfo? ultimateArenaRankInfo;
    public UltimateArenaSeason? currentUltimateArenaSeason;
    public UltimateArenaSeasonRewardResult? seasonReward;
}

public class UserUltimateArenaDto
{
    public long userId;
    public int seasonId;
    public int point;
    public int winCount;
    public int battleCount;
    public int totalWinCount;
    public int totalBattleCount;
    public int maxRank;
    public int[]? playRewardList;
    public int freePlayCount;
    public DateTime freePlayCountChargeAt;
    public int buyPlayCount;
    /// <summary>
    /// Not nullable, so without a value it reads as 0001-01-01 rather than null.
    /// </summary>
    public DateTime battleAt;
}

public class UltimateArenaSeasonRewardResult
{
    public bool isRewarded;
    public int lastTier;
    public ClaimRewardDto? claimRewardDto;
    public UltimateArenaRankInfo? lastUltimateArenaRankInfo;
    public UltimateArenaRankingEntry? lastUltimateArenaTopRanker;
    public UltimateArenaRankingData? ultimateArenaRankingData;
}

public class UltimateArenaPlayRewardRequest
{
    public int count;
}

public class UltimateArenaPlayRewardResult
{
    public ClaimRewardDto? claimRewardDto;
}

public class UltimateArenaPlayCountResult
{
    public UserDto? UserDto;
    public UserUltimateArenaDto? userUltimateArenaDto;
}

public class UltimateArenaRankingRequest
{
    public int page;
}

public class GetGlobalRankingRequest
{
    public int page;
}

public class UltimateArenaRankingResult
{
    public UltimateArenaRankInfo? ultimateArenaRankInfo;
    public UltimateArenaRankingEntry[]? rankingEntryList;
}

public class UltimateArenaRankingEntry
{
    public long userId;
    public int rank;
    public int score;
    public UserProfileBaseDto? userProfileBaseDto;
    public ClanBadgeDto? ClanBadge;
}

public class GetGlobalRankingResponse : CamelReply<GlobalRankingResult>
{
    /// <summary>
    /// Sits on the envelope beside success and not inside result, so it can be read even when
    /// result is null.
    /// </summary>
    public long userId;
}

public class GlobalRankingResult
{
    public int myRank;
    public int totalUserCount;
    public int RankBattleWinCount;
    public int RankBattleCount;
    public int ultimateArenaWinCount;
    public int ultimateArenaBattleCount;
    public int maxrank;
    public DateTime battleAt;
    public GlobalRankingEntry[]? globalRankingEntryList;
}

public class GlobalRankingEntry
{
    public long userId;
    public int rank;
    public int totalWinCount;
    public int totalBattleCount;
    public UserProfileBaseDto? userProfileBaseDto;
    public ClanBadgeDto? clanBadge;
}
