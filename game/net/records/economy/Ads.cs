/*
 * Carries the messages for watching an ad and collecting its reward. AdsStartWatchRequest names
 * the ad, its answer returns a UserAdsRewardId, and AdsFinishWatchRequest sends that id back to
 * receive the rewards and user data. Further requests use an AdsRewardId to open a bag or reset
 * the daily cards.
 */
namespace LateInnings;

public class AdsStartWatchRequest
{
    public int AdsBaseDataId;
    public string Payload = "";
}

public class AdsStartWatchResponse : PascalReply<StartWatchAdsResult>;

public class StartWatchAdsResult
{
    public long UserId;
    public long UserAdsId;
    public long UserAdsRewardId;
    public string PlacementName = "";
    public bool IsTest;
}

public class AdsFinishWatchRequest
{
    public long UserAdsRewardId;
}

public class AdsFinishWatchResponse : PascalReply<FinishWatchAdsResult>;

/// <summary>
/// Derives from PascalReply and is also the Result of one, so the JSON holds an outer and an inner
/// Success flag, and a caller has to check both.
/// </summary>
public class FinishWatchAdsResult : PascalReply
{
    public UserDto? User;
    public UserAdsDto? UserAds;
    public AdsRewardDto[]? Rewards;
    public int NextSeasonStartTtlSeconds;
}

public class AdsRewardDto
{
    public int UserAdsRewardId;
    public long GameMoney;
    public int Cash;
    public int SlotBagOpenSlotIdx;
    public int SlotBagCardBonus10SlotIdx;
    public int InboxEntryId;
    public int BallChanceEventGameConfigId;
    public int GachaBagByBaseDataId;
    public int GachaBagByRewardId;
    public bool ClaimDailyCardResetFlag;
    /// <summary>
    /// Card, Bat and Ball can each be null, so one reward need not fill them all.
    /// </summary>
    public AdsRewardCardDto? Card;
    public AdsRewardBatDto? Bat;
    public AdsRewardBallDto? Ball;
}

/// <summary>
/// Gives card, bat, ball and gear rewards the same id and amount but distinct types, so a card
/// cannot be assigned where a ball is expected.
/// </summary>
public abstract class AdsRewardItemDto
{
    public int BaseDataId;
    public int QuantityOrAmount;
}

public class AdsRewardCardDto : AdsRewardItemDto;

public class AdsRewardBatDto : AdsRewardItemDto;

public class AdsRewardBallDto : AdsRewardItemDto;

public class AdsRewardGearDto : AdsRewardItemDto;

public class UserAdsResponse : PascalReply
{
    public long UserId;
    public UserAdsRewardDto[]? Ads;
}

public class UserAdsRewardDto
{
    public long UserAdsId;
    public int AdsBaseDataId;
    public int RewardDate;
    public int RemainCount;
    /// <summary>
    /// A span in seconds, so it goes stale as time passes after the answer was made.
    /// </summary>
    public int nextSeasonStartTtlSeconds;
}

public class AdsRewardBagRequest
{
    public int AdsRewardId;
}

public class ResetDailyCardByAdsRequest
{
    public int AdsRewardId;
}

public class AdsRewardBagResponse : PascalReply<AdsRewardBagResult>;

/// <summary>
/// As with FinishWatchAdsResult, success is reported both here and on the envelope around it.
/// </summary>
public class AdsRewardBagResult : PascalReply
{
    public UserDto? User;
    public GachaRewardResult[]? BagRewards;
    public CardItemDto[]? CardItems;
    public ConsumableItemDto[]? ConsumableItems;
    public BallItemDto[]? BallItems;
    public MissionItemDto[]? UpdatedMissionItems;
    public UserTicketDto[]? UpdatedTickets;
}

public class ResetDailyCardByAdsResponse : PascalReply<ResetDailyCardResult>;

public class ResetDailyCardResult
{
    public DailyCardItemDto? dailyCard;
}
