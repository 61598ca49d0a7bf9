namespace LateInnings;

/// <summary>The clan of the player, or one that he looks at.</summary>
public class ClanInfo
{
    public enum States { Open, Close }

    public enum Statuses { President = 1, Captain, ViceCaptain, Member = 10 }

    public enum MessageTypes
    {
        Joined = 51, Left, Expelled, Delegated, Demoted,
        Message = 101, Emoji,
        MyMessage = 1001, MyEmoji,
    }

    public List<ClanMemberDto>? MemberList = [];
    public List<ClanEntryDto>? ClanList = [];

    public ClanInfo(UserClanDto clan) => Change(clan);

    public ClanInfo(int clanId, ClanBadgeDto badge)
    {
        ClanID = clanId;
        ClanName = badge.clanName;
    }

    public ClanInfo(int clanId, ClanProfileDto profile)
    {
        ClanID = clanId;
        ClanName = profile.ClanName;
        Description = profile.Description;
        MemberMaxCount = profile.MemberMaxCount;
    }

    public int ClanID { get; set; }

    public string ClanName { get; set; } = "";

    public string Description { get; set; } = "";

    public States State { get; set; }

    /// <summary>The player's own.</summary>
    public Statuses Status { get; set; }

    public int MemberMaxCount { get; set; }

    public FlagBaseData? Location { get; set; }

    public ClanEmblemBaseData? EmblemIcon { get; set; }

    public ClanEmblemColorData? EmblemColor { get; set; }

    public WeeklyLeagueBaseData? EntryLeague { get; set; }

    public ClanLeagueBaseData? LeagueData { get; set; }

    public long Token { get; set; }

    public long ClanToken { get; set; }

    public int MemberCount => MemberList?.Count ?? 0;

    public void Change(UserClanDto clan) { }

    public void SetLeague(ClanLeagueDto? league) { }

    public void AddToken(int amount) { }

    public void ChangeStatus(long memberUserId, Statuses status) { }

    public bool RemoveMember(long memberUserId) => false;

    public void Leave() { }

    public bool IsClanMember() => false;

    public bool IsClanMember(long userId) => false;

    public ClanMemberDto[] GetMembers() => [];

    public ClanMemberDto? FindMember(long userId) => null;

    public Statuses GetMemberStatus(long userId) => Statuses.Member;

    public string GetMemberStatusText(long userId, Label? text) => "";

    public string GetClanTokenText() => "";

    public static Statuses GetStatus(int value) => Statuses.Member;

    public static States GetState(int value) => default;

    public static MessageTypes GetMessageType(int value) => default;

    public static short GetStatusValue(Statuses status) => 0;

    public static string GetStateText(States state) => "";

    public static string GetStatusText(int status, Label? text) => "";

    public static string GetMemberText(int count, int max) => "";

    public static bool IsUserMessage(MessageTypes type) => false;

    public static void SetClanName(Label text, string name) { }
}
