using Newtonsoft.Json;

namespace LateInnings.Services;

/// <summary>A letter in a player's inbox, with or without something inside.</summary>
public sealed class Mail
{
    // Letters that can be claimed: at once, or after an ad. All others are only read.
    private const int Gift = 1, GiftAfterAd = 2;

    public long Id { get; set; }

    public int Type { get; set; }

    public string Subject { get; set; } = "";

    public string Message { get; set; } = "";

    public GachaRewardEntry? Reward { get; set; }

    public DateTime? ExpiresAt { get; set; }

    /// <summary>Its ad was watched.</summary>
    public bool IsFree { get; set; }

    /// <summary>What is inside can be taken.</summary>
    [JsonIgnore]
    public bool IsOpen => Type == Gift || (Type == GiftAfterAd && IsFree);

    public InBoxEntryDto Describe(long userId, DateTime now)
    {
        const long Never = 30_000_000;
        return new InBoxEntryDto
        {
            InboxEntryId = Id,
            UserId = userId,
            MailType = Type,
            IsRewardable = Reward is not null,
            RewardJson = JsonHelper.SerializeObject(Reward ?? new GachaRewardEntry()),
            Subject = Subject,
            Message = Message,
            ExpiredTtlSeconds = ExpiresAt is { } time ? WireTime.SecondsUntil(time, now) : Never,
        };
    }
}
