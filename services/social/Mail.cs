using Newtonsoft.Json;

namespace LateInnings.Services;

/// <summary>A letter in a player's inbox, with or without something inside.</summary>
public sealed class Mail
{
    // Letters that can be claimed: at once, or after an ad. All others are only read.
    public const int Gift = 1;
    private const int GiftAfterAd = 2;

    public long Id { get; set; }

    public int Type { get; set; }

    /// <summary>Both are keys of the text table, or the words themselves.</summary>
    public string Subject { get; set; } = "";

    public string Message { get; set; } = "";

    public GachaRewardEntry? Reward { get; set; }

    /// <summary>How long it stays from the moment in which it is sent; for good unless said.</summary>
    public TimeSpan? Lifetime { get; set; }

    public DateTime? ExpiresAt { get; set; }

    /// <summary>Its ad was watched.</summary>
    public bool IsFree { get; set; }

    /// <summary>What is inside can be taken.</summary>
    [JsonIgnore]
    public bool IsOpen => Type == Gift || (Type == GiftAfterAd && IsFree);

    public InBoxEntryDto Describe(Visit visit) => new()
    {
        InboxEntryId = Id,
        UserId = visit.Account.Id,
        MailType = IsOpen ? Gift : Type,
        IsRewardable = Reward is not null,
        RewardJson = JsonHelper.SerializeObject(Reward ?? new GachaRewardEntry()),
        Subject = visit.Tables.Text(Subject, visit.Account.Reads()),
        Message = visit.Tables.Text(Message, visit.Account.Reads()),
        ExpiredTtlSeconds = ExpiresAt is { } time ? WireTime.SecondsUntil(time, visit.Now) : InBoxEntryDto.UnLimitedTime,
    };
}
