/*
 * Checks clans from their founding to their end: tokens and leagues, roles, the chat over SignalR,
 * invented members and the coins that a league adds to chests. Players act through requests, while
 * the stand's Desk serves to set up what would take weeks of play and to look at what is stored.
 * EnterLobby is the usual probe, and it also uses up the news of a finished season. The clock
 * moves through stand.Try, which replaces earlier trials. Each clan that a test founds is
 * destroyed or dissolved at its end, because the tests share one stand and its leagues.
 */
using System.Net;
using LateInnings.Services;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;

namespace LateInnings.Tests;

public sealed class ClanTests(ServicesStand stand) : IClassFixture<ServicesStand>
{
    [Fact]
    public async Task Tokens_of_matches_move_a_clan_up_and_it_hears_of_it_once()
    {
        var player = await Player.Enter(stand, "founder");
        // Even empty trials open the /dev addresses, which otherwise answer with 404. The cash
        // from there is exchanged for coins to found the clan with.
        stand.Try("{}");
        await player.Post<object>("/dev/redeemFreeCash");
        await player.Post<object>("/shop/exchangeCoin", new { shopExchangeItemDataId = 6 });
        var request = new { ClanName = "Phantoms", EmblemIconType = 1, EmblemColorType = 2, Location = "us", JoinOpenType = 1 };
        var founded = (await player.Post<ClanCreateResponse>("/clan/create", request)).Result!;
        Assert.Equal(1, founded.CreatedClanProfile!.Members!.Single().RoleType);
        // The founder's second request is wrong in two ways, as the name is taken too; membership
        // is checked first.
        Assert.Equal("IN_A_CLAN", await player.Refused("/clan/create", request));
        Assert.Equal("ALREADY_EXISTS_CLAN_NAME", await (await Player.Enter(stand, "copycat")).Refused("/clan/create", request));

        var (room, _) = await player.StartMatch(stadium: 1);
        Assert.Equal(1, (await player.EndMatch<EndBattleResult>("/battle/end", room, won: true)).PlayerChanges!.seasonClanToken);
        var lobby = await EnterLobby(player);
        Assert.Equal((1, 1), (lobby.UserTransferClanToken, lobby.Profile!.ClanTokenAmount));
        Assert.Equal(21, lobby.ClanLeague!.Entries!.Length);
        // AfterRank counts from 1 and the entries from 0.
        Assert.Equal(founded.ClanId, lobby.ClanLeague.Entries[lobby.AfterRank - 1].ClanId);
        Assert.False(lobby.ClanLeagueSeasonResult!.IsClanSeasonUpdated);
        (room, _) = await player.StartMatch(stadium: 1);
        // No lobby is entered between this win and the end of the season, so its token must reach
        // the clan without that.
        await player.EndMatch<EndBattleResult>("/battle/end", room, won: true);

        // Clan seasons last a week, so seven days lead into the next one on whatever day the test
        // runs.
        stand.Try("{\"ClockShift\":\"7.00:00:00\"}");
        lobby = await EnterLobby(player);
        Assert.True(lobby.ClanLeagueSeasonResult!.IsClanSeasonUpdated);
        Assert.Equal(lobby.ClanLeague!.SeasonId - 1, lobby.ClanLeagueSeasonResult.LastSeasonRanking!.SeasonId);
        // The new season starts at 0, while the wallet keeps both tokens, the one that the lobby
        // reported and the one won afterwards.
        Assert.Equal((0, 0, 2), (lobby.UserTransferClanToken, lobby.Profile!.ClanTokenAmount, lobby.Profile.ClanTokenWallet));
        Assert.False((await EnterLobby(player)).ClanLeagueSeasonResult!.IsClanSeasonUpdated);
        await player.Post<ClanDestroyResponse>("/clan/destroy");
        Assert.Null((await EnterLobby(player)).Profile);
        Assert.Null(stand.Desk.Records.Talks.Find(founded.ClanId));
        stand.Try(null);
    }

    [Fact]
    public async Task A_clock_that_ran_ahead_and_is_set_right_moves_a_clan_once()
    {
        var player = await Player.Enter(stand, "captain");
        var clan = (await player.Get<ClanListResponse>("/clans?n=*&l=*&dv=1&mb=1")).Result!.Clans!
            .First(clan => stand.Desk.Clans.Find(clan.ClanId) is { State: ClanInfo.States.Open }).ClanId;
        // Clan seasons turn on Thursday, unlike those of the arena.
        var thursday = Week.At(DateTime.UtcNow, DayOfWeek.Thursday).End;
        var seen = new List<(int League, bool IsTold)>();
        // The clock stands an hour before the turn, passes it, goes back before it and passes it
        // again.
        foreach (var minutes in (int[])[-60, 20, -35, 30])
        {
            stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = thursday.AddMinutes(minutes) - DateTime.UtcNow }));
            // Joining and setting up belong to the first round, while the old season still runs.
            if (seen.Count == 0)
            {
                await player.Post<ClanJoinResponse>($"/clan/{clan}/join");
                stand.Desk.Store.InTurn(() =>
                {
                    // The player has just joined and so is the last member. With 50,000 tokens the
                    // clan is sure to move up from league 5.
                    var own = stand.Desk.Clans.Find(clan)!;
                    (own.League, own.Members[^1].Tokens) = (5, 50_000);
                    stand.Desk.Clans.Keep(own);
                    return true;
                });
            }

            var lobby = await EnterLobby(player);
            seen.Add((lobby.ClanLeague!.DivisionId, lobby.ClanLeagueSeasonResult!.IsClanSeasonUpdated));
        }

        stand.Try(null);
        // The clan moves from 5 to 6 once and tells it once. A second move at the last passage
        // would show as 7.
        Assert.Equal([(5, false), (6, true), (6, false), (6, false)], seen);
    }

    [Fact]
    public async Task Members_talk_and_presidents_decide()
    {
        var (one, two) = (await Player.Enter(stand, "one"), await Player.Enter(stand, "two"));
        // The list also names clans that can't be joined, so the stand is asked for one that is
        // open and has two free places.
        var clan = (await one.Get<ClanListResponse>("/clans?n=*&l=*&dv=1&mb=1")).Result!.Clans!
            .First(clan => stand.Desk.Clans.Find(clan.ClanId) is { State: ClanInfo.States.Open } open
                && open.Members.Count + 2 <= Clan.Places).ClanId;
        await one.Post<ClanJoinResponse>($"/clan/{clan}/join");
        // The chat takes the token from the address. The empty proxy makes the connection direct,
        // past the dead default proxy that ServicesStand sets.
        await using var chat = new HubConnectionBuilder()
            .WithUrl($"{stand.Services.Addresses.Game}/clan/chat?access_token={one.Token}", static options => options.Proxy = new WebProxy())
            .AddJsonProtocol(static options => HubLink.Configure(options.PayloadSerializerOptions)).Build();
        var heard = new List<ClanChattingMessage>();
        chat.On<ClanChattingMessage>("OnClanChatMessage", message => heard.Add(message));
        await chat.StartAsync();

        var own = (await one.Get<UserMyInfoResponse>("/user/myinfo")).userId;
        Assert.Equal(own, (await Say("Anybody here?")).MemberUserId);
        await two.Post<ClanJoinResponse>($"/clan/{clan}/join");
        // Without a pause an invented member answers the next greeting at once.
        stand.Desk.Chat.LongestPause = TimeSpan.Zero;
        await Say("Hello!");
        // Messages arrive on another thread, so the test waits for all four: the first question,
        // the news that the second player joined, the greeting and its answer.
        Assert.True(SpinWait.SpinUntil(() => heard.Count >= 4, TimeSpan.FromSeconds(10)));
        Assert.Equal([101, 51, 101, 101], heard.Select(static message => message.MessageType));
        // Ids from Person.FirstId on belong to invented members, so the answer came from one of
        // them.
        Assert.True(heard[3].MemberUserId >= Person.FirstId);

        var history = await two.Get<ClanChattingResponse>($"/clan/{clan}/chatMessages");
        Assert.Equal("Hello!", history.Result!.ChatMessages![1].Parameters![0]);
        Assert.Equal("NOT_PRESIDENT", await two.Refused("/clan/expulsion", new { MemberUserId = own }));
        await two.Post<ClanLeaveResponse>("/clan/leave");
        Assert.Equal("NO_CLAN", await two.Refused("/clan/leave"));

        // Of several invented members who want to answer the same, one does.
        stand.Desk.Chat.LongestPause = TimeSpan.FromSeconds(0.02);
        stand.Desk.Store.InTurn(() =>
        {
            // Five requests to answer the same greeting would bring five answers if nothing held
            // the others back.
            for (var member = 0; member < 5; member++)
            {
                stand.Desk.Chat.LetAnswer(stand.Desk.Clans.Find(clan)!, ClanChat.Greeting, GameDefine.eLanguage.English);
            }

            return true;
        });
        // One answer is left from the greeting above, so the new one is the second.
        Assert.True(SpinWait.SpinUntil(() => ReadAnswers().Count > 1, TimeSpan.FromSeconds(10)));
        // This is five times the longest pause, time enough for a surplus answer to show up.
        await Task.Delay(100);
        Assert.Equal(2, ReadAnswers().Count);

        // Nobody invented says anything that can still be read.
        stand.Desk.Chat.LongestPause = TimeSpan.Zero;
        for (var line = 0; line < 15; line++)
        {
            await Say($"line {line}");
        }

        Assert.True(ReadAnswers() is { Count: > 5 } answers && answers.Distinct().Count() == answers.Count);

        // Reads what is stored and not what was heard, and leaves out the real players by their
        // ids.
        List<string> ReadAnswers() => stand.Desk.Records.Talks.Find(clan)!.Messages
            .FindAll(static message => message.MessageType == 101 && message.MemberUserId >= Person.FirstId)
            .ConvertAll(static message => message.Parameters![0]);

        // The sender's id is wrong on purpose: the server must put the real one in its place,
        // which the first call checks.
        Task<ClanChattingMessage> Say(string text) => chat.InvokeAsync<ClanChattingMessage>(
            "SendClanChatMessage", new ClanChattingMessage { MemberUserId = 4711, MessageType = 101, Parameters = [text] });
    }

    [Fact]
    public async Task A_founded_clan_gets_members_by_the_clock_and_an_expelled_player_hears_of_it_at_home()
    {
        var (founder, guest) = (await Player.Enter(stand, "host"), await Player.Enter(stand, "guest"));
        stand.Try("{}");
        await founder.Post<object>("/dev/redeemFreeCash");
        await founder.Post<object>("/shop/exchangeCoin", new { shopExchangeItemDataId = 6 });
        // A line break in the name and U+2028, Unicode's line separator, in the description are
        // refused, and neither attempt uses up the name.
        Assert.Equal("WRONG_NAME", await founder.Refused("/clan/create", Form("Two\nLines", "")));
        Assert.Equal("WRONG_DESCRIPTION", await founder.Refused("/clan/create", Form("Porchlights", "a\u2028b")));
        var clan = (await founder.Post<ClanCreateResponse>("/clan/create", Form("Porchlights", ""))).Result!.ClanId;
        // Each shift replaces the one before, so all count from the founding: the founder is alone
        // at first, has company after a minute, three others after two hours and eight after two
        // days.
        foreach (var (shift, members) in ((string, int)[])[("00:00:00", 1), ("00:01:01", 2), ("02:01:01", 4), ("2.00:00:00", 9)])
        {
            stand.Try($"{{\"ClockShift\":\"{shift}\"}}");
            Assert.Equal(members, (await EnterLobby(founder)).Profile!.MemberCount);
        }
        var recruit = stand.Desk.Clans.Find(clan)!.Members[^1].Player;
        // The link has to hold both ways: the clan lists the recruit, and the recruit's own entry
        // names the clan.
        Assert.Equal(clan, stand.Desk.Find(recruit)!.Clan!.Id);

        await guest.Post<ClanJoinResponse>($"/clan/{clan}/join");
        await founder.Post<object>("/clan/expulsion",
            new { MemberUserId = (await guest.Get<UserMyInfoResponse>("/user/myinfo")).userId });
        // Entering the lobby tells of the expulsion but doesn't use up the news. The answer from
        // home does, so the lobby is silent after it.
        Assert.True((await EnterLobby(guest)).isExpelled);
        Assert.True((await guest.Get<UpdateHomeResponse>("/home/update")).UserClan!.isExpelled);
        Assert.False((await EnterLobby(guest)).isExpelled);

        // The other tests count the clans of this league.
        stand.Desk.Clans.Dissolve(stand.Desk.Clans.Find(clan)!);
        stand.Try(null);

        static ClanCreateRequest Form(string name, string description) =>
            new() { ClanName = name, Description = description, EmblemIconType = 1, EmblemColorType = 2, Location = "us" };
    }

    [Fact]
    public async Task Twenty_friends_fit_into_their_clan_find_it_by_its_name_and_lead_it()
    {
        // Newcomers get the coins at once, so this founder needs no gift or exchange.
        stand.Try("""{"Newcomers": {"Coins": 50000}}""");
        var founder = await Player.Enter(stand, "official0");
        var form = new { ClanName = "Officials", EmblemIconType = 1, EmblemColorType = 2, Location = "us" };
        var clan = (await founder.Post<ClanCreateResponse>("/clan/create", form)).Result!.ClanId;
        stand.Try("""{"ClockShift": "09:00:00"}""");
        Assert.Equal(9, (await EnterLobby(founder)).Profile!.MemberCount);
        var friends = new List<Player>();
        // Together with the founder these are twenty real players. Eight invented members have
        // moved in by now, and still each join has to succeed; only the next player finds the clan
        // closed.
        for (var i = 1; i < 20; i++)
        {
            friends.Add(await Player.Enter(stand, $"official{i}"));
            await friends[^1].Post<ClanJoinResponse>($"/clan/{clan}/join");
        }

        var late = await Player.Enter(stand, "official20");
        Assert.Equal("CLAN_CLOSED", await late.Refused($"/clan/{clan}/join"));
        // The first name is in small letters and the country isn't the one that the clan gave, yet
        // the clan with that name must come first.
        foreach (var name in (string[])["officials", "GoldenBees"])
        {
            var found = (await late.Get<ClanListResponse>($"/clans?n={name}&l=kr&dv=1&mb=1")).Result!.Clans!;
            Assert.Equal(name, found[0].ClanName, ignoreCase: true);
        }

        // An invented member follows only when nobody else is left, and hands over to whoever comes.
        var own = stand.Desk.Clans.Find(clan)!;
        // The friends never played and have no tokens, so they all go, and the founder stays as
        // president. One friend and one invented member are then put in, which gives the role
        // somebody to pass to each time.
        own.Members.RemoveAll(static member => member.Role == ClanInfo.Statuses.Member && member.Tokens == 0);
        own.Members.Add(new ClanMember { Player = (await friends[0].Get<UserMyInfoResponse>("/user/myinfo")).userId });
        stand.Desk.Clans.Recruit(own, stand.Desk.Clans.FindFree(own)!);
        stand.Desk.Clans.Keep(own);
        stand.Try("""{"ClockShift": "1.09:00:00"}""");
        // When the founder leaves, the friend must follow, whose id lies below Person.FirstId.
        // When the friend leaves too, only invented members remain and one of them leads.
        foreach (var (leaving, isReal) in ((Player, bool)[])[(founder, true), (friends[0], false)])
        {
            await leaving.Post<ClanLeaveResponse>("/clan/leave");
            Assert.Equal(isReal, FindPresident() < Person.FirstId);
        }

        await late.Post<ClanJoinResponse>($"/clan/{clan}/join");
        // A real player who joins takes the lead from the invented president at once.
        Assert.Equal((await late.Get<UserMyInfoResponse>("/user/myinfo")).userId, FindPresident());

        stand.Desk.Clans.Dissolve(stand.Desk.Clans.Find(clan)!);
        stand.Try(null);

        // Single also makes sure that the clan has exactly one president at each check.
        long FindPresident() => stand.Desk.Clans.Find(clan)!.Members
            .Single(static member => member.Role == ClanInfo.Statuses.President).Player;
    }

    [Fact]
    public async Task The_clans_league_adds_coins_to_every_chest()
    {
        var player = await Player.Enter(stand, "saver");
        stand.Try("{}");
        await player.Post<object>("/dev/redeemFreeCash");
        await player.Post<object>("/shop/exchangeCoin", new { shopExchangeItemDataId = 6 });
        var form = new ClanCreateRequest { ClanName = "Magpies", EmblemIconType = 1, EmblemColorType = 2, Location = "us" };
        var clan = stand.Desk.Clans.Find((await player.Post<ClanCreateResponse>("/clan/create", form)).Result!.ClanId)!;
        // The league is set directly, as rising to it would take many seasons.
        clan.League = 9;
        stand.Desk.Clans.Keep(clan);

        // Without the 16 % about one chest in three would hold less than this.
        for (var i = 0; i < 30; i++)
        {
            var chest = (await player.Post<UserPvpChestResult>("/dev/addPvpChest")).chestSlot!.chestItems!.Single();
            // The chest is opened at once, so it doesn't wait in its slot while the loop adds the
            // next one.
            var opened = await player.Post<PvpChestClaimRewardResponse>(
                "/pvpChest/claimReward", new { chest.chestItemId, openNow = true });
            var least = stand.Desk.Tables.Game.LoadGachaBagDataByChestIndex(chest.chestDataIndex, chest.Stadium)!.CoinMin;
            // The table's minimum holds no bonus, so the coins must reach 116 % of it. Whole
            // numbers round down: a minimum of 33 demands 3828 / 100 = 38.
            Assert.True(opened.Reward!.Single(static entry => entry.ItemType == 1).QuantityOrAmount >= least * 116 / 100);
        }

        stand.Desk.Clans.Dissolve(stand.Desk.Clans.Find(clan.Id)!);
        stand.Try(null);
    }

    /// <summary>
    /// This is more than a look: entering passes on the player's tokens, and a season's result is
    /// told only the first time.
    /// </summary>
    private static async Task<ClanEnterLobbyResult> EnterLobby(Player player) =>
        (await player.Post<ClanEnterLobbyResponse>("/clan/enterLobby")).Result!;
}
