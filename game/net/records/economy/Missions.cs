/*
 * Defines the messages for missions, the daily gift, the field bonus and PvP chests. Requests that
 * need a target name it by id or tier, and answers return mission items, status, chest slots or
 * user data, from which the client can replace its own copies. MissionUpdateRequest batches
 * progress for several missions into one call. Some answers derive from CamelReply and carry their
 * own success flag, while others are bare payloads.
 */
namespace LateInnings;

public class MissionCompleteRequeset
{
    public long missionItemId;
}

public class MissionUnlockNowRequest
{
    public long missionItemId;
}

public class MissionRefreshRequset
{
    public long missionItemId;
}

public class MissionClaimDailyFreeGiftChestRewardRequest;

public class MissionClaimRewardChestRequest;

public class MissionAdvanceRequest;

public class MissionAbandonRequest;

public class FieldBonusClaimRewardRequest
{
    public int tier;
    public bool passPurchased;
}

public class MissionUpdateRequest
{
    public string roomName = "";
    /// <summary>
    /// Left unset, this is written as null rather than as an empty array under Newtonsoft.Json's
    /// default settings.
    /// </summary>
    public MissionUpdateItem[]? missionUpdateitems;
    /// <summary>
    /// Starts with a capital beside missionUpdateitems. Default naming sends keys exactly as
    /// spelled, so the casing is part of the message.
    /// </summary>
    public FieldBonusUpdateItem[]? FieldBonusUpdateItems;
}

public class UserMissionResult : CamelReply
{
    public DailyGiftDto? dailyFreeGift;
    public StatusMissionDto? missionStatus;
    public MissionItemDto[]? missionItems;
    public FieldBonusRewardItemDto? fieldBonus;
    public DateTime UtcNow;
}

public class DailyGiftDto
{
    public bool todayGiftSoldOut;
    public int rewardSlot;
    /// <summary>
    /// A span and not a date: 90 means a minute and a half after the answer was made.
    /// </summary>
    public long rewardableAtTtlSeconds;
}

public class StatusMissionDto
{
    public int token;
    public int level;
}

public class FieldBonusRewardItemDto
{
    public long nextSeasonTtlSeconds;
    /// <summary>
    /// A byte holds 0 to 255, so Newtonsoft.Json fails on a larger number instead of wrapping it.
    /// The tier fields below share this range.
    /// </summary>
    public byte fieldBonusCount;
    public byte rewardableTier;
    public byte rewardedTier;
    /// <summary>
    /// Kept apart from rewardedTier, so the two can stand at different tiers, say 1 here and 3
    /// there.
    /// </summary>
    public byte passRewardedTier;
}

/// <summary>
/// Has no success flag of its own, so it needs an envelope such as CamelReply&lt;T&gt; to report a
/// failure.
/// </summary>
public class ClaimDailyFreeGiftChestRewardResponse
{
    public int leagueBonusPercent;
    public GachaRewardEntry[]? reward;
    public CardItemDto[]? cardItems;
    public ConsumableItemDto[]? consumableItems;
    public BallItemDto[]? ballItems;
    public UserDto? user;
    public MissionItemDto[]? updatedMissionItems;
    public DailyGiftDto? dailyFreeGift;
    public int RewardBaseDataId;
    public StatusMissionDto? StatusMission;
}

public class ClaimMissionChestRewardResponse
{
    public int leagueBonusPercent;
    public GachaRewardEntry[]? reward;
    public CardItemDto[]? cardItems;
    public ConsumableItemDto[]? consumableItems;
    public BallItemDto[]? ballItems;
    public UserDto? user;
    public StatusMissionDto? statusMission;
    public MissionItemDto[]? missionItems;
    public MissionRewardLevelData? MissionRewardLevelData;
}

public class ClaimFieldBonusRewardResponse
{
    public int leagueBonusPercent;
    public GachaRewardEntry[]? reward;
    public CardItemDto[]? cardItems;
    public ConsumableItemDto[]? consumableItems;
    public BallItemDto[]? ballItems;
    public UserDto? user;
    public FieldBonusRewardItemDto? fieldBonus;
    public MissionItemDto[]? updatedMissionItems;
}

public class CompleteMissionResult
{
    public StatusMissionDto? missionStatus;
    public MissionItemDto? missionItem;
    public UserDto? User;
}

public class UnlockNowMissionResult
{
    public MissionItemDto? missionItem;
    public UserDto? user;
}

public class RefreshMissionResult
{
    public MissionItemDto? missionItem;
    public UserDto? user;
}

/// <summary>
/// Returns an array of mission items, where completing, unlocking or refreshing a mission returns a
/// single one.
/// </summary>
public class AdvanceMissionResult
{
    public MissionRewardLevelData? MissionRewardLevelData;
    public StatusMissionDto? statusMission;
    public MissionItemDto[]? missionItems;
}

public class MissionUpdateResult : CamelReply
{
    public MissionItemDto[]? updatedMissionItems;
}

public class PvpChestUnlockRequest
{
    public long chestItemId;
}

public class PvpChestClaimRewardRequest
{
    public long chestItemId;
    /// <summary>
    /// Defaults to false, so a caller has to set it to ask for opening at once.
    /// </summary>
    public bool openNow;
}

public class UserPvpChestResult : CamelReply
{
    public ChestSlotDto? chestSlot;
}

public class PvpChestUnlockResult : CamelReply
{
    public ChestSlotDto? chestSlot;
}

/// <summary>
/// Derives from CamelReply, so success and the rewards sit at the same level, unlike
/// ClaimMissionChestRewardResponse, which has no flag.
/// </summary>
public class PvpChestClaimRewardResponse : CamelReply
{
    public int leagueBonuspercent;
    public GachaRewardEntry[]? Reward;
    public CardItemDto[]? cardItems;
    public ConsumableItemDto[]? consumableItems;
    public BallItemDto[]? ballItems;
    public UserDto? user;
    public MissionItemDto[]? updatedMissionItems;
    public ChestSlotDto? chestSlot;
}
