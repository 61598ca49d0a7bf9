/*
 * Checks accounts from outside, through the game server's HTTP interface: logging in, what a
 * newcomer owns, repeated packets, a killed process, deletion, names and refusals. xUnit hands one
 * stand to all tests of the class, so accounts, clans and trials last from one test to the next.
 * Tests that move the clock therefore end with Try(null), and most players have a name that no
 * other test uses. Where an answer can't show enough, a test reads the stand's Desk directly.
 */
namespace LateInnings.Tests;

public sealed class AccountTests(ServicesStand stand) : IClassFixture<ServicesStand>
{
    [Fact]
    public async Task A_login_finds_the_same_player_again()
    {
        var somebody = await Player.Enter(stand, "one");
        var first = await somebody.Get<UserMyInfoResponse>("/user/myinfo");
        var again = await Player.Enter(stand, "one");
        Assert.Equal(first.userId, (await again.Get<UserMyInfoResponse>("/user/myinfo")).userId);
        // The first token must still work after a second login under the same name.
        Assert.Equal(first.userId, (await somebody.Get<UserMyInfoResponse>("/user/myinfo")).userId);

        var other = await Player.Enter(stand, "other");
        Assert.NotEqual(first.userId, (await other.Get<UserMyInfoResponse>("/user/myinfo")).userId);

        // An empty name is turned down within a 200, so errorCode has to tell; the overlong one
        // below gets a 400 and goes through Refused.
        Assert.NotEqual("SUCCESS", (await new Player(stand, "").LogIn()).errorCode);
        var endless = new { authUserRecord = new { uid = new string('x', 2000) } };
        Assert.Equal("TOO_LONG", await other.Refused("/auth/login", endless));
        // This player never logged in, so the server has given it no token.
        Assert.Equal(401, await new Player(stand, "stranger").StatusOf("/user/myinfo"));
    }

    [Fact]
    public async Task A_new_player_has_a_team_and_all_that_the_lobby_asks_for()
    {
        var player = await Player.Enter(stand, "newcomer");
        var deck = await player.Get<UserDeckResult>("/user/deck");
        Assert.Equal(12, deck.cardItems!.Count);
        // These are 28 slots for 12 cards, so some cards fill several slots; what counts is that
        // each slot names a card that the player owns.
        Assert.Equal((3 * 8) + 4, deck.deckItems!.Count);
        Assert.All(deck.deckItems, slot => Assert.Contains(deck.cardItems!, card => card.cardItemId == slot.cardItemId));

        Assert.NotNull((await player.Get<GetUserSwitchesResponse>("/user/switches")).Result!.Switches);
        Assert.Equal(18, (await player.Get<UserAdsResponse>("/user/ads")).Ads!.Length);
        Assert.Equal(3, (await player.Get<UserMissionResult>("/user/mission")).missionItems!.Length);
        Assert.NotEmpty((await player.Get<SocialInboxResponse>("/social/inbox")).Result!.inBoxEntries!);

        var home = await player.Get<UpdateHomeResponse>("/home/update");
        Assert.True(home.Success);
        Assert.Equal(101, home.SurvivlStadiumBaseData!.stadiumBaseDataId);
        Assert.Contains(home.ServerSettings!, static setting => setting is { key: "Clan_ContentsEnable", value: "true" });
        Assert.Equal(3, home.EventGames!.Length);
        Assert.Equal((await player.Get<UserMyInfoResponse>("/user/myinfo")).weeklyLeagueDivision, home.WeeklyLeagueDivision);

        var shop = await player.Post<UpdateShopResult>("/shop/update", new { MarketType = 12 });
        Assert.Equal(6, shop.shopDailyCard!.SlotList!.Length);
        // The end of a sale is measured against the server's time from the same answer, not
        // against the clock of the test.
        Assert.All(shop.PackageItems!, package => Assert.True(package.EndSaleUtcMs > shop.ServerNowUtcMs));

        var arena = (await player.Post<UltimateArenaInformationResponse>("/user/ultimateArenaInfo")).result!;
        Assert.Equal(arena.currentUltimateArenaSeason!.seasonId, arena.userUltimateArenaDto!.seasonId);
        Assert.Null(arena.seasonReward);
    }

    [Fact]
    public async Task What_is_asked_twice_happens_once()
    {
        var player = await Player.Enter(stand, "impatient");
        var first = await player.Post<ClaimDailyFreeGiftChestRewardResponse>("/mission/claimDailyFreeGiftChest", id: "packet");
        // The same number must bring the same answer. The two results are separate objects, so
        // they are compared as text.
        var again = await player.Post<ClaimDailyFreeGiftChestRewardResponse>("/mission/claimDailyFreeGiftChest", id: "packet");
        Assert.Equal(JsonHelper.SerializeObject(first), JsonHelper.SerializeObject(again));
        // The balance still equals what the first answer told, so the second packet added nothing.
        Assert.Equal(first.user!.gameMoney, (await player.Get<UserMyInfoResponse>("/user/myinfo")).gameMoney);
        // Refused sends a new number, so this counts as a new claim and is judged afresh.
        Assert.Equal("GIFT_NOT_READY", await player.Refused("/mission/claimDailyFreeGiftChest"));
    }

    [Fact]
    public async Task What_was_confirmed_outlives_the_process()
    {
        var player = await Player.Enter(stand, "unlucky");
        var change = new { NickName = "힣 Phoenix", Uniform = 2, TeamColor1 = 3, TeamColor2 = 4, TeamLogo = 5 };
        await player.Post<ProfileUpdateResponse>("/profile/update", change);
        // Kill copies the files while the old services still run, so the new stand knows only what
        // had been written by the time the update was answered.
        await using var next = await stand.Kill();
        var survivor = await Player.Enter(next, "unlucky");
        var look = (await survivor.Get<UserMyInfoResponse>("/user/myinfo")).userProfileBaseDto!;
        Assert.Equal(
            ("힣 Phoenix", 2, 3, 4, 5),
            (look.Nickname, look.UniformType, look.TeamColorAType, look.TeamColorBType, look.TeamLogoType));
    }

    [Fact]
    public async Task Deleted_accounts_come_back_for_a_week()
    {
        var player = await Player.Enter(stand, "leaver");
        var id = (await player.Get<UserMyInfoResponse>("/user/myinfo")).userId;
        await player.Post<LeaveAccountResponse>("/auth/leaveAccount");
        // Until the week is over the login still works, and only unregisteredAt shows that the
        // account is leaving.
        Assert.NotEqual("", (await player.LogIn()).unregisteredAt);
        await player.Post<AuthLogInResult>("/auth/cancelLeaveAccount");
        Assert.Equal("", (await player.LogIn()).unregisteredAt);

        // The clan must be open and have room, or the join below fails. Membership is there so
        // that the deletion has to clear the clan's list too.
        var clan = stand.Desk.Clans.All.First(static clan => clan is { State: ClanInfo.States.Open, Members.Count: < 20 }).Id;
        await player.Post<ClanJoinResponse>($"/clan/{clan}/join");
        await player.Post<LeaveAccountResponse>("/auth/leaveAccount");
        // Eight days are one more than the week, so the account is now past saving.
        stand.Try("{\"ClockShift\":\"8.00:00:00\"}");
        Assert.Equal(401, await player.StatusOf("/user/myinfo"));
        var other = await Player.Enter(stand, "newcomer");
        Assert.Equal((null, null), (stand.Desk.Find(id), stand.Desk.Clans.Find(clan)!.Find(id)));
        // The name made from the deleted account's id must be free again.
        Assert.False((await other.Post<ProfileExistNicknameResponse>("/profile/existNickname", new { NickName = $"Rookie{id}" })).Exist);
        await player.LogIn();
        // The same name may log in again, but it gets a new account with another id.
        Assert.NotEqual(id, (await player.Get<UserMyInfoResponse>("/user/myinfo")).userId);
        stand.Try(null);
    }

    [Fact]
    public async Task Nobody_gets_a_name_that_somebody_has()
    {
        var first = await Player.Enter(stand, "first");
        // This counts on ids that follow each other: if the first player is 10, the name rookie11
        // is taken before account 11 exists, and the second player must not be called Rookie11.
        // The small r shows that case makes no difference.
        var next = (await first.Get<UserMyInfoResponse>("/user/myinfo")).userId + 1;
        var look = new { NickName = $"rookie{next}", Uniform = 2, TeamColor1 = 3, TeamColor2 = 4, TeamLogo = 5 };
        await first.Post<ProfileUpdateResponse>("/profile/update", look);
        var second = (await (await Player.Enter(stand, "second")).Get<UserMyInfoResponse>("/user/myinfo")).userProfileBaseDto!;
        Assert.NotEqual($"Rookie{next}", second.Nickname);
    }

    [Fact]
    public async Task The_end_of_gear_lies_a_month_ahead_and_stays_where_it_is()
    {
        var player = await Player.Enter(stand, "collector");
        var told = await End();
        Assert.InRange((told - DateTime.UtcNow).TotalDays, 29, 32);

        // Three days later, and after a new login, the date must be the same and not a month from
        // the shifted day.
        stand.Try("{\"ClockShift\":\"3.00:00:00\"}");
        await player.LogIn();
        Assert.Equal(told, await End());
        stand.Try(null);

        // Single throws unless exactly one setting has this key, so a missing or doubled one fails
        // the test too.
        async Task<DateTime> End() => DateTime.Parse(
            (await player.Get<UpdateHomeResponse>("/home/update")).ServerSettings!
                .Single(static setting => setting.key == "Equip_Return_Time").value);
    }

    [Fact]
    public async Task Gifts_are_there_only_while_somebody_tries_things_out()
    {
        var player = await Player.Enter(stand, "honest");
        foreach (var gift in (string[])["redeemFreeCash", "redeemPassTicket", "addPvpChest"])
        {
            // The empty object makes StatusOf send a POST, as a real request for a gift is;
            // without trials even that gets a 404.
            Assert.Equal(404, await player.StatusOf("/dev/" + gift, new object()));
        }
    }

    /// <summary>
    /// Each row holds an address, a body as JSON and the error code that it must bring. The ids of
    /// cards and slots are those of a new account: slot 13 refuses card 9 as OTHER_KIND, while card
    /// 4711 isn't owned at all and brings NO_CARD. A new row has to be refused as well, since all
    /// rows share one account and a change to it could alter the reasons of the others.
    /// </summary>
    [Theory]
    [InlineData("/profile/update", "{\"NickName\":\"No\",\"TeamColor1\":1,\"TeamColor2\":1,\"TeamLogo\":1}", "WRONG_NAME")]
    [InlineData("/profile/update", "{\"NickName\":\"xasshole\",\"TeamColor1\":1,\"TeamColor2\":1,\"TeamLogo\":1}", "WRONG_NAME")]
    [InlineData("/profile/update", "{\"NickName\":\"Fine\",\"TeamColor1\":9,\"TeamColor2\":1,\"TeamLogo\":1}", "WRONG_LOOK")]
    [InlineData("/profile/updateNationalFlag", "{\"nationalFlag\":\"../x\"}", "NO_FLAG")]
    [InlineData("/deck/equipCard", "{\"cardItemIdToEquip\":9,\"targetDeckItemId\":13}", "OTHER_KIND")]
    [InlineData("/deck/equipCard", "{\"cardItemIdToEquip\":4711,\"targetDeckItemId\":13}", "NO_CARD")]
    [InlineData("/deck/swapDefensePosition", "{\"sourceDeckItemId\":13,\"targetDeckItemId\":19}", "OTHER_PLACE")]
    [InlineData("/deck/swapPitcherRotation", "{\"sourceDeckItemId\":13,\"targetDeckItemId\":14}", "OTHER_KIND")]
    [InlineData("/deck/changePreset", "{\"presetType\":1,\"presetNo\":4}", "NO_PRESET")]
    [InlineData("/card/levelUp", "{\"cardDataIndex\":51}", "NOT_ENOUGH_CARDS")]
    [InlineData("/shop/exchangeCoin", "{\"shopExchangeItemDataId\":5}", "NOT_ENOUGH_GEMS")]
    [InlineData("/shop/buyDailyCard", "{\"SlotIdx\":7}", "NO_OFFER")]
    [InlineData("/seasonpass/takeReward", "{\"Tier\":1}", "TIER_NOT_FULL")]
    [InlineData("/user/takeUserTrophyRoadReward", "{\"Trophy\":20}", "NOT_REACHED")]
    [InlineData("/mission/complete", "{\"missionItemId\":1}", "NO_MISSION")]
    [InlineData("/user/takeUltimateArenaPlayReward", "{\"count\":5}", "NOT_REACHED")]
    public async Task What_no_game_would_ask_for_is_refused(string path, string body, string reason)
    {
        var player = await Player.Enter(stand, "cheat");
        // The text is parsed first because Send serializes what it gets; a plain string would
        // arrive as a quoted string and not as an object.
        Assert.Equal(reason, await player.Refused(path, JsonHelper.DeserializeObject<object>(body)));
    }
}
