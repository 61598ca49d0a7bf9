/*
 * Keeps one clan with its look, league, members and the player's own role in it. It is built from
 * one of three answers: the player's membership, a badge or a full profile; the Change methods and
 * SetLeague then update only the part their answer covers. Table rows are looked up at once
 * through MainManager.Database, so that must be ready first. ClanID 0 stands for no clan, and
 * Leave brings the object back to that.
 */
namespace LateInnings;

/// <summary>The player's clan as of the server's last word on it.</summary>
public partial class ClanInfo
{
    public enum States { Open, Close }

    /// <summary>
    /// The numbers are those the server sends as a role, cast by GetStatus, so they must not be
    /// renumbered.
    /// </summary>
    public enum Statuses { President = 1, Captain, ViceCaptain, Member = 10 }

    public List<ClanMemberDto>? MemberList = [];
    public List<ClanEntryDto>? ClanList = [];

    public ClanInfo(UserClanDto clan) => Change(clan);

    /// <summary>Only what others see of it: name, place and emblem.</summary>
    public ClanInfo(ClanBadgeDto badge)
    {
        // A badge carries no role. Without this line Status would be 0, which none of the names
        // has.
        Status = Statuses.Member;
        Change(badge);
    }

    public ClanInfo(int clanId, ClanProfileDto profile)
    {
        ClanID = clanId;
        ClanName = profile.ClanName;
        ClanToken = profile.ClanTokenAmount;
        Description = profile.Description;
        State = GetState(profile.JoinOpenType);
        SetLook(profile.Location, profile.EmblemIconId, profile.EmblemColorId);
        EntryLeague = MainManager.Database.LoadWeeklyLeagueBaseData(profile.JoinMinUserDivision);
        LeagueData = MainManager.Database.LoadClanLeagueBaseData(profile.SeasonClanDivision);
        // Copies the members into a list of its own; a profile without members gives an empty one.
        MemberList = [.. profile.Members ?? []];
        MemberMaxCount = profile.MemberMaxCount;
        // Must follow MemberList, where the player's role is searched. A player who isn't listed
        // gets Member.
        Status = GetMemberStatus(MainManager.MyInfo.GetUserID());
    }

    /// <summary>0 while the player is in none.</summary>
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

    /// <summary>The lowest league from which one can join.</summary>
    public WeeklyLeagueBaseData? EntryLeague { get; set; }

    public ClanLeagueBaseData? LeagueData { get; set; }

    /// <summary>What the player won for it.</summary>
    public long Token { get; set; }

    public long ClanToken { get; set; }

    public int MemberCount => MemberList?.Count ?? 0;

    public void Change(UserClanDto clan)
    {
        // For clan 0 the old clan is wiped first; the lines below still run and take league and
        // role from the answer.
        if (clan.clanId == 0)
            Leave();
        ClanID = clan.clanId;
        LeagueData = MainManager.Database.LoadClanLeagueBaseData(clan.clanLeagueDivision);
        Status = GetStatus(clan.clanRoleType);
    }

    public void Change(ClanBadgeDto badge)
    {
        // Changes only name and look, so ClanID, league and members stay as they were.
        ClanName = badge.clanName;
        SetLook(badge.Location, badge.emblemIconType, badge.emblemColorType);
    }

    public void SetLeague(ClanLeagueDto? league)
    {
        if (league == null)
            return;
        // An answer without entries keeps the earlier list, while the league is still updated.
        if (league.Entries is { } clans)
            ClanList = [.. clans];
        LeagueData = MainManager.Database.LoadClanLeagueBaseData(league.DivisionId);
    }

    public void AddToken(int amount) => Token += amount;

    public void ChangeStatus(long memberUserId, Statuses status)
    {
        // The role is held twice, in the member's entry and, for the player, in Status. Both are
        // changed here, and Status follows even when the player isn't in the list.
        if (FindMember(memberUserId) is { } member)
            member.RoleType = (int)status;
        if (MainManager.MyInfo.IsUserID(memberUserId))
            Status = status;
    }

    /// <summary>
    /// True only if the member was there. The list can't be null once a member was found in it.
    /// </summary>
    public bool RemoveMember(long memberUserId) => FindMember(memberUserId) is { } member && MemberList!.Remove(member);

    public void Leave()
    {
        ClanID = 0;
        ClanName = Description = "";
        Location = null;
        EmblemIcon = null;
        EmblemColor = null;
        EntryLeague = null;
        LeagueData = null;
        State = States.Open;
        // Empties the same list object, so whoever holds it sees it empty; arrays from GetMembers
        // keep their entries.
        MemberList?.Clear();
    }

    /// <summary>
    /// Asks whether the player has a clan, by ClanID; the overload with an id searches the member
    /// list instead.
    /// </summary>
    public bool IsClanMember() => ClanID != 0;

    public bool IsClanMember(long userId) => FindMember(userId) != null;

    /// <summary>
    /// A new array each time, so the list may change while a caller walks through it.
    /// </summary>
    public ClanMemberDto[] GetMembers() => [.. MemberList ?? []];

    public ClanMemberDto? FindMember(long userId) => MemberList?.Find(member => member.MemberUserId == userId);

    public Statuses GetMemberStatus(long userId) =>
        FindMember(userId) is { } member ? GetStatus(member.RoleType) : Statuses.Member;

    /// <summary>
    /// Someone who isn't listed counts as role 0, which isn't President and so reads as a member.
    /// </summary>
    public string GetMemberStatusText(long userId, Label? text) => GetStatusText(FindMember(userId)?.RoleType ?? 0, text);

    public string GetClanTokenText() => GameConfig.ChangeNumbertoKNumber(ClanToken);

    private void SetLook(string location, int icon, int color)
    {
        Location = MainManager.Database.LoadFlagBaseData(location);
        EmblemIcon = MainManager.Database.LoadClanEmblemBaseData(icon);
        EmblemColor = MainManager.Database.LoadClanEmblemColorData(color);
    }
}
