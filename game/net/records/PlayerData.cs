/*
 * Defines the player's state as the server tells it: profile, balances, statistics, tickets,
 * missions, chests and rewards, along with the tables the home screen needs. These are plain
 * records without logic, and replies of other areas reuse many of them, so a changed field reaches
 * far. Fields ending in Id mostly point at owned items or table rows, while quantities may be
 * amounts held or amounts gained, depending on the message. Arrays and nested records can be null.
 * A number that is missing from the answer reads as 0.
 */
namespace LateInnings;

/// <summary>How the account stands: normal, refunded once, warned, blocked.</summary>
public enum AccountStatusCode { N, C, W, B }

/// <summary>
/// The numbers follow the order, from None = 0 to EventGamePaidPremiumTicket = 4, so a value put in
/// the middle would shift those after it.
/// </summary>
public enum EventTicketTypes
{
    None, EventGameTicket, EventGamePremiumTicket, EventGamePaidTicket, EventGamePaidPremiumTicket
}

/// <summary>
/// Built on no reply base: success and erroCode are its own fields, and the player's data lies
/// beside them rather than in a result.
/// </summary>
public class UserMyInfoResponse
{
    public long userId;
    public UserProfileBaseDto? userProfileBaseDto;
    public int RemainProfileUpdateCount;
    public int stadium;
    public int paidCash;
    public int freeCash;
    public long gameMoney;
    public long paidGameMoney;
    public bool tutorialCompleted;
    public int weeklyLeagueDivision;
    public string UserTag = "";
    public int UserTrophyCount;
    public UserStatusDto? Status;
    public ClanBadgeDto? ClanBadge;
    public GetUserSeasonPassResult? SeasonPass;
    public bool success;
    public string erroCode = "";
}

/// <summary>
/// Holds plain counts, so rates have to be worked out. With 3 wins and 1 loss, integer division
/// gives 3 / 4 = 0, so convert first to get 0.75, and guard against a player with no games. Names
/// ending in Pitcher count the pitching side: TotalHit and TotalHitPitcher are different figures.
/// </summary>
public class UserStatusDto
{
    public long TotalEarnedCoins;
    public int MaxTrophy;
    public int WinStreak;
    public int LoseStreak;
    public int HighestWinStreak;
    public int HighestLoseStreak;
    public int TotalWin;
    public int TotalLose;
    public int TotalBat;
    public int TotalHit;
    public int Total2BaseHit;
    public int Total3BaseHit;
    public int TotalHomeRun;
    public int RBI;
    public int TotalScore;
    public int TotalStrikeOut;
    public int TotalBaseOnBall;
    public int TotalHitBypitch;
    public int TotalSacrificeFly;
    public int TotalHomeRunPitcher;
    public int TotalHitPitcher;
    public int TotalEarnedRun;
    public int TotalBaseOnBallPitcher;
    public int TotalStrikeOutPitcher;
    public int TodayWin;
    public int TodayLose;
}

public class UserSeasonPassDto
{
    public int seasonId;
    public int fieldBonusCount;
    public int notPassRewardedTier;
    public int passRewardedTier;
    public bool buyPass;
    public int rewardAbleTier;
}

/// <summary>
/// The data lies directly on the reply, with no result object. Each table may be null, so check one
/// by one.
/// </summary>
public class UpdateHomeResponse : PascalReply
{
    public UserClanDto? UserClan;
    public ServerSettingsEntry[]? ServerSettings;
    public BannerData[]? BannerDatas;
    public EventBaseData[]? EventBaseDatas;
    public PopUpManagerBaseDataDto[]? PopUpManagerBaseDataDtos;
    public UserEventGameDto[]? EventGames;
    public UserTicketDto[]? Tickets;
    /// <summary>
    /// Reads as N, the first value, when the answer doesn't name a status.
    /// </summary>
    public AccountStatusCode UserStatus;
    public int UserTrophyCount;
    public int WeeklyLeagueDivision;
    public StrikeOutBaseDto? StrikeOutBaseData;
    public StadiumBaseDataDto? SurvivlStadiumBaseData;
    public AdvancedMatchingRulesDto[]? AdvancedMatchingRules;
    public TrophyRoadRewardDataDto[]? TrophyRoadRewardData;
    public TrophyRoadStadiumDataDto[]? TrophyRoadStadiumDatas;
}

public class ServerSettingsEntry
{
    public string key = "";
    public string type = "";
    /// <summary>
    /// Text whatever the setting is, with type beside it, so the reader has to convert it.
    /// </summary>
    public string value = "";
}

public class UserClanDto
{
    public int clanId;
    public int clanLeagueDivision;
    public int clanRoleType;
    public bool isExpelled;
    public bool isClanJoinedUser;
}

public class PopUpManagerBaseDataDto
{
    public int Idx;
    public string PrefabTag = "";
    public int PopupType;
    public int PopupTypeRefid;
    public int CheckTime;
    public int CheckType;
    public int CheckTypeValue;
    public int MinPlayNum;
    public int PopupRate10000;
    public int CoolTime;
    public int DailyLimitNum;
    public int TodayNoMore;
}

public class UserEventGameDto
{
    public long UserEventGameId;
    public int ConfigEventGameId;
    public int EventGameBaseDataId;
    public int RemainFreeplayCount;
    public int RemainPlayCount;
    public string OpendAt = "";
    public string ClosedAt = "";
    /// <summary>
    /// Seconds left, so a countdown can run without parsing the two dates above, which come as
    /// text.
    /// </summary>
    public long CloseEventTtlSeconds;
    /// <summary>
    /// Several flags in one number: test single bits with &amp;, and don't compare the whole.
    /// </summary>
    public int RewardBits;
}

public class UserTicketDto
{
    public const string NormalTicket = "pnr_aos_event_ticket_01";
    public const string PremiumTicket = "pnr_aos_event_premium_ticket_01";

    public int Idx;
    public int TicketType;
    public int TicketAmount;
}

public class StrikeOutBaseDto
{
    public int idx;
    public string tag = "";
    public int gemCost;
    public int continueMaxCount;
    public int continueGem;
}

public class StadiumBaseDataDto
{
    public int stadiumBaseDataId;
    public int unlockedStadiumId;
    public int unlockTrophy;
    public int entryFee;
    public int maxTrophy;
    public int winGainTrophy;
    public int loseLostTrophy;
    public int winGainCoin;
    public int winGainClanToken;
    public int startInning;
    public int outCount;
    public int firstBase;
    public int secondBase;
    public int thirdBase;
    public int fieldCentersize;
    public int fieldLeftsize;
    public int fieldRightsize;
    public int fieldFenceheight;
    public int windConditionmin;
    public int windConditionmax;
    public int windIcondirection;
    public string windMaindirection = "";
    public string windSidedirection = "";
    public int airDensity;
    public int foulTerritory;
}

/// <summary>
/// Describes further tries at finding an opponent. The second and third each have an OnFailure
/// value and a Min and Max of their own, so keep each group of three together.
/// </summary>
public class AdvancedMatchingRulesDto
{
    public int Idx;
    public int StadiumGroupIdx;
    public int SubStadiumIdx;
    public int DeckLvCondition;
    public int SecondAttemptOnFailure;
    public int SecondAttemptMinRefid;
    public int SecondAttemptMaxRefid;
    public int ThirdAttemptOnFailure;
    public int ThirdAttemptMinRefid;
    public int ThirdAttemptMaxRefid;
}

public class TrophyRoadRewardDataDto
{
    public int Idx;
    public int TrophyValue;
    public int RewardType;
    public int RewardValue1;
    public int Amount;
    public bool isReward;
}

/// <summary>
/// One row holds one card slot, so a stadium with three cards takes three rows.
/// </summary>
public class TrophyRoadStadiumDataDto
{
    public int GroupIdx;
    public int StadiumIdx;
    public int CardSlot;
    public int CardIdx;
}

public class UserDto
{
    public UserProfileBaseDto? profileBase;
    public int stadium;
    public int paidCash;
    public int freeCash;
    public long gameMoney;
    public long paidGameMoney;
    public int batterDeckPreset;
    public int staffDeckPreset;
    public int pitcherRoatioin;
    public bool tutorialCompleted;
    public string UserType = "";
    /// <summary>
    /// Sent as a figure of its own; nothing here adds it up from gameMoney and paidGameMoney.
    /// </summary>
    public long totalGameMoney;
}

/// <summary>
/// cardItemId is the owned card and CardDataIndex its kind; deck places point at the first, a
/// level-up at the second.
/// </summary>
public class CardItemDto
{
    public long cardItemId;
    public int CardDataIndex;
    public int level;
    public int exp;
    public int updateAtTimestamp;
}

/// <summary>
/// Says how many cards of a kind were given. It has no cardItemId, so the owned cards come from
/// CardItemDto.
/// </summary>
public class CardRewardDto
{
    public int cardBaseDataId;
    public int quantity;
}

/// <summary>
/// In a claimed reward these are bats: UpdateItems books baseDataId and quantity as bats gained.
/// BatItemDto calls the same kind of id batBaseDataId.
/// </summary>
public class ConsumableItemDto
{
    public long consumableItemId;
    public int baseDataId;
    public int quantity;
}

public class BallItemDto
{
    public long ballItemId;
    public int baseDataId;
    public int quantity;
}

public class BatItemDto
{
    public long consumableItemId;
    public long userId;
    public int batBaseDataId;
    public int quantity;
}

public class BatRewardDto
{
    public int batBaseDataId;
    public int quantity;
}

public class MissionItemDto
{
    public long MissionItemId;
    public int MissionDataIndex;
    /// <summary>
    /// A byte, so a level can't go beyond 255.
    /// </summary>
    public byte Level;
    public long AvailableTtlSeconds;
    public int Count;
}

/// <summary>
/// The slots hold only ids; the chests themselves are in chestItems. If slot2ChestItemId is 57,
/// look for the entry whose chestItemId is 57, and be ready to find none.
/// </summary>
public class ChestSlotDto
{
    public long slot1ChestItemId;
    public long slot2ChestItemId;
    public long slot3ChestItemId;
    public long slot4ChestItemId;
    public ChestItemDto[]? chestItems;
}

public class ChestItemDto
{
    public long chestItemId;
    public int chestDataIndex;
    public int Stadium;
    /// <summary>
    /// JSON inside a string, to be parsed on its own.
    /// </summary>
    public string fixedRewardJson = "";
    public string status = "";
    /// <summary>
    /// A number and not a bool, so compare it with 0.
    /// </summary>
    public int IsRedeemBonus;
    public int rewardableTimeLeftSeconds;
    public int rewardTtlSecs;
    public int SkipCostGem;
}

/// <summary>
/// ItemType decides which table BaseDataId belongs to, so the id means nothing without it.
/// </summary>
public class GachaRewardEntry
{
    public int ItemType;
    public int BaseDataId;
    public int QuantityOrAmount;
}

public class GachaRewardResult
{
    public GachaRewardEntry[]? GachaRewardEntries;
    public int LeagueBonusPercent;
    public int BaseDataId;
}

/// <summary>
/// Has the same first four fields as ClaimRewardDto but no common base, so UpdateItems can't take
/// it, and a field added to one isn't in the other.
/// </summary>
public class BagRewardDto
{
    public UserDto? User;
    public CardItemDto[]? Cards;
    public ConsumableItemDto[]? ConsumableItems;
    public BallItemDto[]? BallItems;
}

/// <summary>
/// Applied as a whole by NetworkManager.UpdateItems, apart from GachaRewardResults, which that
/// method doesn't read. Bat and ball quantities are gains and get added, while the tickets are
/// handed over to be set.
/// </summary>
public class ClaimRewardDto
{
    public UserDto? User;
    public CardItemDto[]? Cards;
    public ConsumableItemDto[]? ConsumableItems;
    public BallItemDto[]? BallItems;
    public UserTicketDto[]? UpdatedTikcets;
    public MissionItemDto[]? UpdatedMissionItems;
    public GachaRewardResult[]? GachaRewardResults;
}

public class UserAdsDto
{
    public long UserAdsId;
    public int AdsBaseDataId;
    public int RewardDate;
    public int RemainCount;
    public int NextSeasonStartTtlSeconds;
}

public class UserStrikeoutDto
{
    public int strikeoutState;
    public int strikeoutRound;
    public bool isStrike;
    public int selectCardNum;
    public string rewardCardListJson = "";
    public string collectRewardListJson = "";
}

public class StatusTrophyDto
{
    public int stadiumId;
    public int trophy;
    public int BattleCount;
    public int winningStreak;
    public int losingStreak;
}

public class TakeUserTrophyRoadRewardRequest
{
    public int Trophy;
}

/// <summary>
/// ClaimRewardResult has the type that UpdateItems takes, so the reward can be applied there once
/// it is known not to be null.
/// </summary>
public class TakeUserTrophyRoadRewardResponse : PascalReply
{
    public TrophyRoadRewardDataDto[]? TrophyRoadRewardData;
    public ClaimRewardDto? ClaimRewardResult;
}

public class TakeUserStadiumUnlockRewardRequest;

public class TakeUserStadiumUnlockRewardResponse : PascalReply<TakeUserStadiumUnlockRewardResult>;

/// <summary>
/// UpdateCardItems describes owned cards with their level, while CardRewards names kinds and
/// quantities. Adding both to the collection would count the same gain twice.
/// </summary>
public class TakeUserStadiumUnlockRewardResult
{
    public CardItemDto[]? UpdateCardItems;
    public MissionItemDto[]? UpdateMissionItems;
    public UserStadiumUnlockRewardDto[]? UserStadiumUnlockRewards;
    public CardRewardDto[]? CardRewards;
}

public class UserStadiumUnlockRewardDto
{
    public long userId;
    public int stadium;
}

public class StadiumUnlockRewardDto
{
    public int stadiumbaseDataId;
    public string colorType = "";
    public int unlockRewardRefid;
    public int rewardValue;
}
