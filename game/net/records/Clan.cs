/*
 * Defines the messages about clans: entering the lobby, listing, creating, changing, joining and
 * leaving one, its members' roles, its chat and its league. A reply is an empty class that ties
 * PascalReply to its result type, so a handler reads the reply and then takes the result from it.
 * The results share smaller records for the profile, its members and the league table. Nested
 * records and arrays can be null and need a check before use.
 */
namespace LateInnings;

public class ClanEnterLobbyResponse : PascalReply<ClanEnterLobbyResult>;

public class ClanListResponse : PascalReply<ClanListResult>;

public class ClanProfileResponse : PascalReply<ClanProfileResult>;

public class ClanCreateResponse : PascalReply<ClanCreateResult>;

public class ClanUpdateResponse : PascalReply<ClanUpdateResult>;

public class ClanJoinResponse : PascalReply<ClanJoinResult>;

public class ClanLeaveResponse : PascalReply<ClanLeaveResult>;

public class ClanDestroyResponse : PascalReply<ClanDestroyResult>;

public class ClanChattingResponse : PascalReply<ClanChattingResult>;

public class ClanThisSeasonResponse : PascalReply<ClanThisSeasonResult>;

public class ClanExpulsionRespone : PascalReply<ClanExpulsionResult>;

public class ClanChangeRoleRespone : PascalReply<ClanChangeRoleResult>;

/// <summary>
/// Creating sends all the settings of an update plus the name. An update has no name field, so it
/// can't rename a clan.
/// </summary>
public class ClanCreateRequest : ClanUpdateRequest
{
    public string ClanName = "";
}

/// <summary>
/// Holds the full set of settings, so fill in the unchanged ones as well; otherwise they are 0 or
/// empty. The emblem fields are called EmblemIconId and EmblemColorId in ClanProfileDto, so they
/// can't be copied by name.
/// </summary>
public class ClanUpdateRequest
{
    public int EmblemIconType;
    public int EmblemColorType;
    public string Location = "";
    public string Description = "";
    public int JoinOpenType;
    public int JoinMinUserDivision;
}

public class ClanExpulsionRequest
{
    public long MemberUserId;
}

/// <summary>
/// Names the member again, so the handler can find whom to remove without remembering the request.
/// </summary>
public class ClanExpulsionResult
{
    public long MemberUserId;
}

public class ClanChangeRoleRequest
{
    public long MemberUserId;
    /// <summary>
    /// A short here but an int in ClanMemberDto, so a role taken from there needs a cast.
    /// </summary>
    public short RoleType;
}

/// <summary>
/// The flags can be read without the profile or the league. Those two and the season result may
/// each be null.
/// </summary>
public class ClanEnterLobbyResult
{
    public bool isExpelled;
    public bool IsClanJoinedUser;
    public long UserTransferClanToken;
    public ClanProfileDto? Profile;
    public ClanLeagueDto? ClanLeague;
    public int BeforeRank;
    public int AfterRank;
    public int ClanCoin;
    public ClanLeagueSeasonResult? ClanLeagueSeasonResult;
}

public class ClanListResult
{
    public ClanDto[]? Clans;
}

public class ClanProfileResult
{
    public bool IsMember;
    public bool IsValidToJoin;
    public ClanProfileDto? Profile;
}

public class ClanCreateResult
{
    public int ClanId;
    public ClanProfileDto? CreatedClanProfile;
    public UserDto? user;
}

public class ClanUpdateResult
{
    public ClanProfileDto? UpdatedProfile;
}

/// <summary>
/// Unlike ClanCreateResult it brings no UserDto, so the player's balances can't be refreshed from
/// it.
/// </summary>
public class ClanJoinResult
{
    public int ClanId;
    public ClanProfileDto? JoinedClanProfile;
}

/// <summary>
/// Brings the roles of both people, the user and the member; take over both, or one of them keeps
/// an old role on screen.
/// </summary>
public class ClanChangeRoleResult
{
    public long UserId;
    public short UserRoleType;
    public long MemberId;
    public short MemberRoleType;
}

/// <summary>
/// Empty because success or failure, told by the reply around it, is all there is to know.
/// </summary>
public class ClanLeaveResult;

public class ClanDestroyResult;

public class ClanChattingResult
{
    public ClanChattingMessage[]? ChatMessages;
}

public class ClanThisSeasonResult
{
    /// <summary>
    /// A long here but an int in ClanDto and ClanEntryDto. Comparing them works; storing this one
    /// as an int needs a cast.
    /// </summary>
    public long ClanId;
    public int SeasonId;
    /// <summary>
    /// Time left, not a date: 3600 means one hour from the answer, so a countdown must remember
    /// when the answer came.
    /// </summary>
    public int SeasonEndTtlSeconds;
    public ClanThisSeasonRanking? Ranking;
}

public class ClanProfileDto
{
    public string ClanName = "";
    public string Location = "";
    public string Description = "";
    public int EmblemIconId;
    public int EmblemColorId;
    public int JoinOpenType;
    public int JoinMinUserDivision;
    public int MemberCount;
    public int MemberMaxCount;
    public int SeasonClanDivision;
    public long ClanTokenAmount;
    public long ClanTokenWallet;
    /// <summary>
    /// May be null while MemberCount is set, so take the number of members from the count.
    /// </summary>
    public ClanMemberDto[]? Members;
}

public class ClanMemberDto
{
    /// <summary>
    /// Stands outside Profile, so a member can be identified even when Profile is null.
    /// </summary>
    public long MemberUserId;
    public int Rank;
    public int WeeklyLeagueDivision;
    public int RoleType;
    public long SeasonTokenAmount;
    public UserProfileBaseDto? Profile;
}

public class ClanDto
{
    public int ClanId;
    public string ClanName = "";
    public int MemberCount;
    public int MemberMaxCount;
}

public class ClanLeagueDto
{
    public int SeasonId;
    public int DivisionId;
    public int GroupId;
    /// <summary>
    /// An entry has a score but no rank, so a clan's place has to come from this array.
    /// </summary>
    public ClanEntryDto[]? Entries;
}

public class ClanEntryDto
{
    public int ClanId;
    public long Score;
    public string ClanName = "";
    public string Location = "";
    public int EmblemColor;
    public int EmblemIcon;
}

/// <summary>
/// Promotion and demotion are separate flags; both false means that the clan did neither.
/// </summary>
public class ClanLeagueSeasonResult
{
    public bool IsClanSeasonUpdated;
    public bool IsPromoted;
    public bool IsDemoted;
    public ClanLeagueDto? LastSeasonRanking;
}
