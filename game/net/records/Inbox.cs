/*
 * Defines the messages of the mailbox: the list of mails and the claiming of a mail's reward. A
 * claim names its mail by InboxEntryId and gets back the entry together with what was gained.
 */
namespace LateInnings;

public class InBoxEntryDto
{
    /// <summary>So many seconds and more are no end at all.</summary>
    public const long UnLimitedTime = 30_000_000;

    public long InboxEntryId;
    public long UserId;
    public int MailType;
    public bool IsRewardable;
    /// <summary>
    /// JSON inside a string, so it needs a second parse after the reply's own.
    /// </summary>
    public string RewardJson = "";
    public string Subject = "";
    public string Message = "";
    /// <summary>
    /// Seconds left: 86400 is one day. From 30,000,000 on, about 347 days, the mail counts as
    /// having no end.
    /// </summary>
    public long ExpiredTtlSeconds;
}

public class SocialClaimMailRewardRequest
{
    public long InboxEntryId;
}

public class SocialInboxResponse : PascalReply<InboxListResult>;

public class InboxListResult
{
    public InBoxEntryDto[]? inBoxEntries;
}

public class SocialClaimMailRewardResponse : PascalReply<ClaimMailRewardResult>;

public class ClaimMailRewardResult
{
    public InBoxEntryDto? InboxEntry;
    public GachaRewardResult? BagReward;
    public UserDto? User;
    public CardItemDto[]? CardItems;
    public ConsumableItemDto[]? ConsumableItems;
    public BallItemDto[]? BallItems;
    public MissionItemDto[]? UpdatedMissionItems;
}
