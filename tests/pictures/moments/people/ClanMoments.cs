/*
 * Fills the clan screens with made-up data while the network is off. Moments maps a name to an
 * action, which does nothing until it is called. There are three ways in: Page or Open for screens
 * that need no clan of the player's own, OpenAsMember for popups that do, and EnterLobby for the
 * page as a member sees it. The last two hand the same Profile and the clan id Own to MyInfo.
 * Profile and League are built anew at each access.
 */
using static LateInnings.Pictures.PeopleMoments;

namespace LateInnings.Pictures;

/// <summary>The clan's page and its popups.</summary>
internal sealed class ClanMoments : IMoments
{
    /// <summary>
    /// Must lie within 1 to 20, the ids that League gives out, for the player's clan to be in the
    /// ranking. There 8 falls on the name "WWWWWWWWWWWWW", as 8 % 6 is 2.
    /// </summary>
    private const int Own = 8;

    private static readonly string[] s_names =
        ["IronFoxes", "HarborOwls", "WWWWWWWWWWWWW", "RallyCaps", "MudHounds", "[ff0000]Red"];

    public Dictionary<string, Action> Moments => new()
    {
        ["clan_join"] = static () => Page<Ui_Clan>().ShowClanList(
            new ClanListResult
            {
                Clans = [.. League.Entries!.Select(static clan => new ClanDto
                {
                    ClanId = clan.ClanId, ClanName = clan.ClanName, MemberCount = 21 - clan.ClanId, MemberMaxCount = 20,
                })],
            },
            true),
        ["clan_create"] = static () => Page<Ui_Clan>().entry.ShowCreate(),
        ["clan_search"] = static () => Open<Ui_ClanSearchPopup>(),
        ["clan_place"] = static () => Open<Ui_ClanLocationPopup>(),
        ["clan_emblem"] = static () => Open<Ui_ClanEmblemPopup>(),
        ["clan_members"] = static () => EnterLobby(),
        ["clan_league"] = static () =>
        {
            var page = EnterLobby();
            page.lobby.tabs.Choose(0);
            // 195,000 seconds are 2 days, 6 hours and 10 minutes.
            page.UpdateSeason(
                new() { SeasonId = 14, SeasonEndTtlSeconds = 195_000, Ranking = new() { Entries = League.Entries } });
        },
        ["clan_chat"] = static () =>
        {
            var page = EnterLobby();
            page.lobby.tabs.Choose(2);
            // Sender 99 is not among the twelve members of Profile; the other senders are.
            page.ChattingList(
            [
                Line(99, 101, new string('W', 90)), Line(4, 52, "WWWWWWWWWW"),
                Line(Me, 101, "Welcome! I just won three in a row [ff0000]at the bay."),
                Line(2, 101, "Hi!"), Line(2, 51, "Juniper"),
                Line(1, 101, "Two days left. We are 300 tokens short of fourth place!"),
            ]);
        },
        ["clan_profile"] = static () => OpenAsMember<Ui_ClanProfilePopup>().ShowMyClanProfile(),
        ["clan_settings"] = static () => OpenAsMember<Ui_ClanSettingPopup>().Show(),
        ["clan_role"] = static () =>
        {
            var popup = Open<Ui_ClanRolePopup>();
            popup.ShowPeople(Person(2));
            popup.OnClickRoleButton();
        },
        ["clan_tokens"] = static () => OpenAsMember<Ui_ClanRankingPopup>().Show(250, League, 15, Own, null),
        ["clan_leagues"] = static () => OpenAsMember<Ui_ClanLeaguePopup>().Show(),
        ["clan_promoted"] = static () => EndSeason(from: 4),
        ["clan_demoted"] = static () => EndSeason(from: 6),
    };

    /// <summary>
    /// With n from 1 to 20 the scores fall from 11,950 to 3,400, so the entries are already in
    /// ranking order.
    /// </summary>
    private static ClanLeagueDto League => new()
    {
        DivisionId = 5,
        Entries =
        [
            .. Enumerable.Range(1, 20).Select(static n => new ClanEntryDto
            {
                ClanId = n, ClanName = s_names[n % s_names.Length], Score = 12_400 - (n * 450),
                EmblemIcon = n, EmblemColor = 1 + (n % 16),
            }),
        ],
    };

    /// <summary>
    /// MemberCount has to match the range that builds Members, and that range has to reach Me, 7,
    /// for the player to be a member; he has role type 1, like member 1.
    /// </summary>
    private static ClanProfileDto Profile => new()
    {
        ClanName = "Moonshots",
        Description = "Swing late, swing often, WWWW.",
        EmblemIconId = 19,
        EmblemColorId = 11,
        SeasonClanDivision = 5,
        MemberCount = 12,
        MemberMaxCount = 20,
        ClanTokenAmount = 8420,
        ClanTokenWallet = 120_000,
        Members =
        [
            .. Enumerable.Range(1, 12).Select(static n => new ClanMemberDto
            {
                MemberUserId = n, RoleType = n is 1 or (int)Me ? 1 : 10, SeasonTokenAmount = 1300 - (n * 100),
                Profile = Person(n),
            }),
        ],
    };

    private static T OpenAsMember<T>()
        where T : UIPopup
    {
        Enter();
        // Set before Open, so that the popup finds the clan when it opens.
        MainManager.MyInfo.SetClanInfo(Own, Profile);
        return Open<T>();
    }

    private static Ui_Clan EnterLobby()
    {
        var page = Page<Ui_Clan>();
        GameConfig.Clan_LeagueEnable = true;
        MainManager.MyInfo.SetClanInfo(Own, Profile);
        page.EntryLobby(true, null, Profile, League, 0, Own, Own);
        return page;
    }

    /// <summary>
    /// League stands in division 5, so coming from 4 is a promotion, from 6 a demotion, and from 5
    /// neither.
    /// </summary>
    private static void EndSeason(int from)
    {
        var season = new ClanLeagueSeasonResult
        {
            IsPromoted = from < 5, IsDemoted = from > 5, LastSeasonRanking = new() { DivisionId = from },
        };
        // The receiver is evaluated before the arguments, so OpenAsMember has set ClanInfo by the
        // time LeagueData is read; a local above this line would read it too early.
        OpenAsMember<Ui_ClanLeaguePopup>().Show(season, MainManager.MyInfo.ClanInfo!.LeagueData, null);
        World.Current.Run(220);
    }

    /// <summary>
    /// The division is in whole numbers: member 99 wrote 1 minute ago, 7 wrote 17 and 1 wrote 120.
    /// Member 0 would throw.
    /// </summary>
    private static ClanChattingMessage Line(long member, int kind, string text) => new()
    {
        MemberUserId = member,
        MessageType = kind,
        Parameters = [text],
        Timestamp = new DateTimeOffset(Clock.Utc).AddMinutes(-120 / member).ToUnixTimeMilliseconds(),
    };
}
