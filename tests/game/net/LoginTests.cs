/*
 * Checks the chain of requests from the platform's login to the open lobby, against a
 * ScriptedServer that gives prepared answers by path. The constructor scripts a login that works,
 * and single tests replace one answer to break it. RunUntil lets the world run until a condition
 * holds, which is needed because answers come in while the game goes on. The client's managers are
 * reached through MainManager and keep their state beyond one object, so tests set the values they
 * depend on first.
 */
namespace LateInnings.Tests;

/// <summary>From the identity service's yes to the lobby.</summary>
public sealed class LoginTests : IDisposable
{
    /// <summary>
    /// Switch 5 serves as the finish line: it comes with the last answer of the login, so tests
    /// wait until the player has it.
    /// </summary>
    private const string Yes = """{"Success":true,"success":true,"Result":{"Switches":[{"SwitchId":5,"IsPushed":true}]}}""";

    private readonly Ui.ScreenStand stand = new();
    private readonly ScriptedServer server = new();

    public LoginTests()
    {
        server.Answers["/auth/login"] = (200, """{"accessToken":"key","errorCode":"SUCCESS"}""");
        server.Answers["/user/myinfo"] = (200, """
            {"userId":7,"stadium":2,"paidCash":3,"freeCash":4,"gameMoney":50,"paidGameMoney":6,"tutorialCompleted":true,
             "userProfileBaseDto":{"Nickname":"Otis","NationalFlag":"us","tier":5,"TierEndAt":"2999-01-01T00:00:00Z"}}
            """);
        server.Answers["/user/deck"] = server.Answers["/user/ads"] = server.Answers["/user/switches"] = (200, Yes);
    }

    /// <summary>
    /// The server goes first, then the stand with the screens, in the reverse order of their
    /// creation.
    /// </summary>
    public void Dispose()
    {
        server.Dispose();
        stand.Dispose();
    }

    [Fact]
    public void A_login_fetches_the_player_and_ends_with_his_marks()
    {
        LogIn();
        ScriptedServer.RunUntil(() => Player.GetUserSwitchInfo(5) != null);

        Assert.Equal(
            ["/auth/login", "/user/myinfo", "/user/deck", "/user/ads", "/user/switches"],
            server.Asked.Select(static call => call.Path));
        // Only the first request goes without a token, since the key comes with its answer.
        // Distinct keeps the order, so null has to come before the key.
        Assert.Equal([null, "Bearer key"], server.Asked.Select(static call => call.Token).Distinct());
        Assert.Equal((7L, "Otis", "us"), (Player.GetUserID(), Player.GetUserNickName(), Player.GetUserNationalFlag()));
        // Paid and free amounts are added up: 3 + 4 = 7 in cash and 50 + 6 = 56 in game money.
        Assert.Equal((7, 56L, GameDefine.Tier.Tier_B2), (Player.GetUserCash(), Player.GetUserGameMoney(), Player.Tier));
    }

    [Fact]
    public void Each_login_tells_anew_who_plays_and_whether_his_account_ends()
    {
        // The last player was 6 and the server will name 7, so the login sees a change of player
        // and must clear the losing streak.
        Preferences.Set("LastUserId", "6");
        ClientCheckValues.Instance.LosingStreak = 3;
        // The prefix puts the end date into the memory of player 7, who is about to log in. A date
        // of yesterday counts as expired, and the login has to remove it.
        App.Memories.SetPrefix("7");
        Ui_AccountSecessionPopup.SecessionComplete(Clock.Utc.AddDays(-1));
        Assert.True(Ui_AccountSecessionPopup.IsExpired());
        LogIn();
        ScriptedServer.RunUntil(() => Player.GetUserSwitchInfo(5) != null);
        Assert.Equal("", App.Memory.ReadString(App.Memory.Keys.SecessionDate, ""));
        Assert.Equal(0, ClientCheckValues.Instance.LosingStreak);
    }

    [Fact]
    public void Nothing_that_waits_for_a_login_stands_in_its_way()
    {
        server.Answers["/seasonpass/get"] = server.Answers["/user/mission"] = (200, Yes);
        MainManager.Network.REQ_GetMySeasonPass();
        MainManager.Network.REQ_GetMission();
        // The two steps let the queue take up a request while there is no token. The login must
        // get past it, or its own requests would wait behind one that can't be sent.
        World.Current.Run(2);
        LogIn();
        ScriptedServer.RunUntil(() => Player.GetUserSwitchInfo(5) != null);
    }

    /// <summary>
    /// Each row spoils one step and leaves the others working. A status of 200 isn't enough: the
    /// error code, the token, the body and the success mark can all end the login, even at its last
    /// request.
    /// </summary>
    [Theory]
    [InlineData("/auth/login", 200, """{"accessToken":"key","errorCode":"BANNED"}""")]
    [InlineData("/auth/login", 200, """{"accessToken":"","errorCode":"SUCCESS"}""")]
    [InlineData("/auth/login", 400, "{}")]
    [InlineData("/auth/login", 401, "")]
    [InlineData("/user/myinfo", 200, "")]
    [InlineData("/user/myinfo", 500, "")]
    [InlineData("/user/switches", 200, """{"Success":false}""")]
    public void Whatever_ends_a_login_leads_to_a_new_start(string path, int status, string text)
    {
        server.Answers[path] = (status, text);
        LogIn();
        ScriptedServer.RunUntil(() => MainManager.Popup.GetOpenPopup<Ui_MessagePopup>() != null);
        Assert.Equal("Sign-in failed", MainManager.Popup.GetPopup<Ui_MessagePopup>()!.PopupTitle.Text);

        // The token is dropped after the player has answered the message, and the new start needs
        // a few steps to happen.
        Ui.ScreenStand.Answer(0);
        World.Current.Run(2);
        Assert.Equal("", Player.MyToken);
    }

    [Fact]
    public void Another_player_finds_nothing_of_the_one_before()
    {
        // The record is shared by the whole program, so it's replaced first, lest entries of
        // another test be counted.
        RecordUtil.userRecord = new UserRecord();
        Player.SetMyInfo(new UserMyInfoResponse { userId = 7 });
        Player.SetUserTrophyStatus(900);
        RecordUtil.AddRecord(1, 3, 1);
        // The same user id again must keep everything; only the change to 8 below clears trophies
        // and records.
        Player.SetMyInfo(new UserMyInfoResponse { userId = 7 });
        Assert.Single(RecordUtil.userRecord.recordData);

        Player.SetMyInfo(new UserMyInfoResponse { userId = 8 });
        Assert.Equal((8L, 0), (Player.GetUserID(), Player.GetUserTrophy()));
        Assert.Empty(RecordUtil.userRecord.recordData);
    }

    /// <summary>
    /// A failed arena request leaves the season null, but the lobby must still open.
    /// </summary>
    [Theory]
    [InlineData(200, """{"result":{"currentUltimateArenaSeason":{"seasonId":4}}}""", 4)]
    [InlineData(500, "{}", null)]
    public void The_home_update_hands_the_lobby_over_whatever_the_arena_says(int status, string arena, int? season)
    {
        Player.SetMyToken("key");
        Player.MyUserInfo = new UserInfo();
        server.Answers["/user/pvpChest"] = server.Answers["/user/GetKeyValue"] = server.Answers["/shop/update"] = (200, "{}");
        server.Answers["/user/ultimateArenaInfo"] = (status, arena);
        server.Answers["/home/update"] = (200, """
            {"Success":true,"UserTrophyCount":12,"WeeklyLeagueDivision":3,"Tickets":[{"TicketType":3,"TicketAmount":2}],
             "ServerSettings":[{"key":"IapEnabled","value":"True"},
             {"key":"Open_Max_Stadium","value":"x"},{"key":"New","value":"1"}]}
            """);
        // The 9 tickets are there to be replaced: the update brings 2, and neither 9 nor 11 may
        // remain.
        Player.SetCurrentEventTicket([new UserTicketDto { TicketType = 1, TicketAmount = 9 }]);

        MainManager.Network.REQ_HomeUpdate();
        ScriptedServer.RunUntil(() => MainManager.Network.HomeUpdateComp);

        // A setting that can't be read as a number leaves Open_Max_Stadium at 1, and a key that
        // the client doesn't know is passed over. Neither may stop the rest of the update.
        Assert.Equal((true, 1), (GameConfig.IapEnable, GameConfig.Open_Max_Stadium));
        Assert.Equal(
            (12, 2, 3), (Player.GetUserTrophy(), Player.GetCurrentEventNomalTicket(), Player.GetMyWeeklyLeagueDivision()));
        Assert.Equal(season, Player.Arena?.currentUltimateArenaSeason?.seasonId);
    }

    [Fact]
    public void The_lobby_opens_once_for_two_updates_and_also_while_the_shop_is_closed()
    {
        Player.SetMyToken("key");
        Player.MyUserInfo = new UserInfo();
        server.Answers["/user/pvpChest"] = server.Answers["/user/ultimateArenaInfo"] = (200, "{}");
        server.Answers["/user/GetKeyValue"] = server.Answers["/shop/update"] = (500, "");
        // The shop counts as updated from the start, so its failing request can't hold the lobby
        // back.
        MainManager.Network.bShopUpdateFinished = true;
        // The answers are handed in directly, with a step between them, so that the first has
        // begun its follow-up requests when the second arrives.
        for (var answer = 0; answer < 2; answer++)
        {
            MainManager.Network.RES_HomeUpdate(["""{"Success":true}"""]);
            World.Current.Run(1);
        }

        ScriptedServer.RunUntil(() => server.Asked.Any(static call => call.Path == "/user/GetKeyValue"));
        // The run is longer than the 600 steps after which a packet is sent again, so a request
        // that was wrongly kept would show up.
        World.Current.Run(610);
        ScriptedServer.RunUntil(static () =>
            MainManager.Network is { HomeUpdateComp: true, SendPacket: null, packetQueue.Count: 0 });
        // The arena is asked once per opening of the lobby, so a second request would betray a
        // second opening.
        Assert.Single(server.Asked, static call => call.Path == "/user/ultimateArenaInfo");
    }

    [Fact]
    public void News_light_the_badge_at_each_start_until_they_are_read()
    {
        // The news are asked from an address of their own, which is pointed at the scripted server
        // here.
        GameConfig.NoticeAddress = GameConfig.GameServerURL;
        // Stamp 5 stays new until it has been read, also over a second start. Stamp 6 lights the
        // badge again, and reading it puts it out.
        foreach (var (stamp, isNew, isRead) in ((int, bool, bool)[])
            [(5, true, false), (5, true, true), (5, false, false), (6, true, true), (6, false, false)])
        {
            server.Answers["/api/baseinfo"] = (200, $$"""{"data":"{\"latest_stamp\":{{stamp}}}"}""");
            // The flag starts with the wrong value, so the wait can only end when the check has
            // really set it.
            MainManager.UI.isNewNotice = !isNew;
            MainManager.Network.CheckNoticeEvent();
            ScriptedServer.RunUntil(() => MainManager.UI.isNewNotice == isNew);
            if (isRead)
                NetworkManager.NoteNewsRead();
        }
    }

    [Fact]
    public void Without_a_home_update_the_player_asks_again()
    {
        Player.SetMyToken("key");
        server.Answers["/home/update"] = (200, """{"Success":false}""");
        MainManager.Network.REQ_HomeUpdate();
        ScriptedServer.RunUntil(() => MainManager.Popup.GetOpenPopup<Ui_MessagePopup>() != null);
        // Another message arrives while the question is open. Going back must still lead to the
        // second request, or the player would be stuck without a lobby.
        Ui_MessagePopup.Notify("Late", "news");
        Ui.ScreenStand.PressBack();
        ScriptedServer.RunUntil(() => server.Asked.Count == 2);
    }

    private static MyInfoManager Player => MainManager.MyInfo;

    /// <summary>
    /// Raises the event that follows a platform login, which starts the whole chain of requests.
    /// </summary>
    private static void LogIn() => MainManager.Network.OnReceiveEvent(GameDefine.eEvent.PlatformLoginComplete, null);
}
