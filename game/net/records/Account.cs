/*
 * Defines what is exchanged with the server about the account: login and logout, linking, leaving,
 * profile changes, switches and the tutorial. The classes are plain data that JSON is written from
 * and read into, so a field's name is part of the message and renaming one breaks the exchange.
 * Replies build on CamelReply or PascalReply, and where a type argument is given the payload is a
 * class of its own. The one piece of logic is in UserProfileBaseDto, which works out whether an
 * arena tier still counts.
 */
using Newtonsoft.Json;

namespace LateInnings;

/// <summary>
/// Text fields start as empty strings, so one that isn't filled in is empty rather than null;
/// authUserRecord alone can be null.
/// </summary>
public class AuthLogInRequest
{
    public DvrnAuthUserRecord? authUserRecord;
    public string authToken = "";
    public bool ignoreTokenVerify;
    public string Country = "";
    public string Language = "";
    public sbyte MarketType;
    public sbyte OsType;
    public string PushToken = "";
}

/// <summary>
/// Has a uid of its own, and so does each entry of providerData; the two are separate fields and
/// must not be mixed up.
/// </summary>
public class DvrnAuthUserRecord
{
    public string uid = "";
    public bool disabled;
    public DvrnAuthProviderUserInfo[]? providerData;
}

public class DvrnAuthProviderUserInfo
{
    public string uid = "";
    public string displayName = "";
    public string photoUrl = "";
    public string providerId = "";
}

public class AuthLogInResult : CamelReply
{
    public string accessToken = "";
    public object? extra;
    public string unregisteredAt = "";
}

public class AuthLogOutResult : CamelReply;

public class CancelLeaveAccountResponse : CamelReply;

public class UpdatePushTokenResponse : CamelReply;

public class AuthLinkRequest
{
    public DvrnAuthProviderUserInfo[]? providerData;
}

public class AuthLinkResponse : PascalReply<LinkProviderResult>;

public class LinkProviderResult
{
    public bool LinkRewardClaimed;
    /// <summary>
    /// Can be null, and so can the parts inside it, so check it before taking over a reward.
    /// </summary>
    public FacebookLinkedRewardDto? LinkReward;
}

public class FacebookLinkedRewardDto
{
    public BagRewardDto? UpdatedItems;
    public GachaRewardResult? RewardInfo;
    public MissionItemDto[]? UpdatedMissionItems;
}

public class AuthLinkResult : CamelReply
{
    public int LeagueBonusPercent;
    public GachaRewardEntry[]? Reward;
    public CardItemDto[]? CardItems;
    public ConsumableItemDto[]? ConsumableItems;
    public UserDto? user;
    public MissionItemDto[]? UpdateMissionItems;
}

public class LeaveAccountRequest;

public class CancelLeaveAccountRequest;

public class UserCompleteTutorialRequest;

public class LeaveAccountResponse : CamelReply
{
    public string unregisteredAt = "";
}

public class UpdatePushTokenRequest
{
    public string PushToken = "";
}

public class UserProfileBaseDto
{
    /// <summary>Team logos have the numbers from 1 to this. No table lists them.</summary>
    public const int TeamLogos = 26;

    public long UserId;
    public string Nickname = "";
    public string PhotoUrl = "";
    public int PortraitType;
    public int UniformType;
    public int TeamColorAType;
    public int TeamColorBType;
    public int TeamLogoType;
    public string NationalFlag = "";
    /// <summary>
    /// The tier as it was sent, which may have run out. Read Tier for display and rules.
    /// </summary>
    public int tier;
    /// <summary>
    /// Compared with Clock.Utc, so it has to be in UTC. If it is missing it stays at the year 1,
    /// and the tier reads as 0.
    /// </summary>
    public DateTime TierEndAt;

    /// <summary>The arena tier that counts today: 0 once its time is over.</summary>
    [JsonIgnore]
    public int Tier
    {
        // Worked out on each read, so a tier runs out while the game is open, without a new
        // answer. The property is kept out of the JSON; the raw field and the end date travel
        // instead.
        get => GetTier(tier, TierEndAt);
        // Stores the raw tier and leaves TierEndAt alone: setting 5 while the end date has passed
        // still reads back 0.
        set => tier = value;
    }

    /// <summary>
    /// The end itself no longer counts. With tier 3 and an end at 12:00:00, 11:59:59 gives 3 and
    /// 12:00:00 gives 0.
    /// </summary>
    public static int GetTier(int tier, DateTime endAt) => Clock.Utc < endAt ? tier : 0;
}

public class ClanBadgeDto
{
    public string clanName = "";
    public string Location = "";
    public int emblemIconType;
    public int emblemColorType;
}

public class UserProfileResult : CamelReply
{
    public UserProfileBaseDto? userProfileBaseDto;
    public DeckProfileDto[]? deck;
    public UserStatusDto? Status;
    public ClanBadgeDto? clanBadge;
    public int roleType;
    public int stadium;
    public int trophy;
}

/// <summary>
/// Names a card by data index and level, without the cardItemId that DeckItemDto has, so it can't
/// be matched to one owned card.
/// </summary>
public class DeckProfileDto
{
    public int positionCode;
    public int cardLevel;
    public int cardDataIndex;
}

/// <summary>
/// Carries the whole look, not just what changed: a value left unset is 0 or empty, so fill in the
/// present ones. Logos start at 1, so a TeamLogo of 0 names none.
/// </summary>
public class ProfileUpdateRequest
{
    public string NickName = "";
    public int Uniform;
    public int TeamColor1;
    public int TeamColor2;
    public int TeamLogo;
    public bool UseCash;
}

public class ProfileUpdateResponse : PascalReply<UpdateProfileResult>;

public class UpdateProfileResult
{
    public UserProfileBaseDto? UserProfileBase;
    public int RemainUpdateCount;
    public UserDto? User;
}

public class ProfileUpdatePortraitRequest
{
    public int PortraitType;
}

public class ProfileUpdatePortraitResponse : PascalReply<UpdateProfilePortraitResult>;

public class UpdateProfilePortraitResult
{
    public UserProfileBaseDto? UserProfileBase;
}

public class ProfileUpdateNationalFlagRequest
{
    public string nationalFlag = "";
}

public class ProfileUpdateNationalFlagResponse : CamelReply
{
    public UserProfileBaseDto? userProfileBaseDto;
}

public class ProfileExistNicknameRequest
{
    public string Nickname = "";
}

/// <summary>
/// Exist sits on the reply itself; there is no result object to unwrap as in the profile update
/// replies.
/// </summary>
public class ProfileExistNicknameResponse : PascalReply
{
    public bool Exist;
}

public class SwitchEntryDto
{
    public int SwitchId;
    public bool IsPushed;
}

public class GetUserSwitchesResponse : PascalReply<GetSwitchesResult>;

public class GetSwitchesResult
{
    public List<SwitchEntryDto>? Switches;
}

public class PushSwitchRequest
{
    public int SwitchId;
}

public class PushSwitchResponse : PascalReply<PushSwitchResult>;

public class PushSwitchResult
{
    public bool IsAlreadyPushed;
    public SwitchEntryDto? SiwtchEntry;
}

public class UserCompleteTutorialResponse : CamelReply
{
    public ChestSlotDto? chestSlot;
    public ChestItemDto? chestItem;
}
