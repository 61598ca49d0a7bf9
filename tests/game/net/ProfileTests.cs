/*
 * Checks that the player's data follow the server's answers after rewards, a new look, a photo or
 * a wish to leave. Most tests go through Answer, which scripts one reply, sends the request and
 * waits until the queue is empty, so that the assertions see the finished state. The constructor
 * gives the player a token and a small purse of 100 game money and 30 cash, from which the
 * expected sums follow.
 */
namespace LateInnings.Tests;

/// <summary>What players change about themselves, and what their way up brings them.</summary>
public sealed class ProfileTests : IDisposable
{
    private readonly Ui.ScreenStand stand = new();
    private readonly ScriptedServer server = new();

    public ProfileTests()
    {
        Player.SetMyToken("t");
        Player.MyUserInfo = new UserInfo { GameMoney = 100, FreeCash = 30 };
    }

    public void Dispose()
    {
        server.Dispose();
        stand.Dispose();
    }

    [Fact]
    public void A_step_of_the_trophy_road_names_totals_and_without_a_purse_to_fly_to_nothing_is_held_back()
    {
        // The bat has to be in the table, with 2 of them owned, so that the 5 in the answer can be
        // seen to replace that number and not to make 7.
        PlayerStand.SetTables(("BatBaseData", """{"BatBaseData":[{"Idx":3}]}"""));
        Player.SetMyHaveBatShopData(3, 2);
        Player.SetCurrentEventTicket([new UserTicketDto { TicketType = 1, TicketAmount = 1 }]);
        // The list of waiting rewards is shared state and may still hold entries from another
        // test.
        GameConfig.RewardDirectionListClear();
        Answer("/user/takeUserTrophyRoadReward", """
            {"Success":true,"TrophyRoadRewardData":[{"TrophyValue":20,"isReward":true}],
             "ClaimRewardResult":{"User":{"gameMoney":100,"paidGameMoney":50,"freeCash":30},
             "ConsumableItems":[{"baseDataId":3,"quantity":5}],"UpdatedTikcets":[{"TicketType":4,"TicketAmount":2}]}}
            """, static () => Network.REQ_TakeUserTrophyRoadReward(20, 0));

        Assert.True(Player.CheckAlreadyRecieveTrophyRoadReward(20));
        // The answer names totals: 100 + 50 paid is 150, and the 100 from before isn't added once
        // more.
        Assert.Equal((150, 5), (Player.GetUserGameMoney(), Player.GetMyBatInfo(3)?.GetHaveBatCount()));
        // An update of one kind of ticket leaves the other alone: type 4 becomes 2, while type 1
        // stays at 1.
        Assert.Equal((1, 2), (Player.GetCurrentEventNomalTicket(), Player.GetCurrentEventPremiumTicket()));
        // With no purse on the screen nothing can fly there, so no amount may be left waiting to
        // be shown.
        Assert.Equal((0, 0), (GameConfig.CoinDirectionPlusValue, GameConfig.RewardDirectionCount()));
    }

    [Fact]
    public void A_new_look_is_what_the_server_made_of_it()
    {
        // The request asks for other values than the server grants, so the test fails if the
        // client keeps its own. Cash falls from 30 to the 20 in the answer.
        Answer("/profile/update", """
            {"Result":{"UserProfileBase":{"Nickname":"Otis","UniformType":2,"TeamColorAType":3,"TeamLogoType":4},
             "RemainUpdateCount":0,"User":{"profileBase":{"Nickname":"Otis"},"freeCash":20}}}
            """, static () => Network.REQ_ProfileUpdate("otis", 1, 1, 1, 1, true));

        Assert.Equal(("Otis", 20), (Player.GetUserNickName(), Player.GetUserCash()));
        Assert.Equal(
            (2, 3, 4),
            (Player.GetUserUniformIndex(), Player.GetUserUniformColor1Index(), Player.GetUserUniformLogoIndex()));
    }

    [Fact]
    public void A_photo_that_doesnt_come_is_asked_for_again_after_a_while()
    {
        server.Answers["/photo"] = (404, "");
        // The address already has a query, so the size has to be added with an ampersand, as the
        // path below shows.
        Player.MyUserInfo!.UserPortraitURL = GameConfig.GameServerURL + "/photo?id=3";
        ScriptedServer.RunUntil(() => IsAsked(1));
        // For 240 frames the failed photo must not be asked for again. The short sleep gives the
        // real answer time to arrive in between.
        for (var frame = 0; frame < 240; frame++)
        {
            Assert.True(IsAsked(1));
            World.Current.Run(1);
            Thread.Sleep(1);
        }

        ScriptedServer.RunUntil(() => IsAsked(2));
        Assert.Equal("/photo?id=3&height=198&width=212", server.Asked.First().Path);

        // Reading the portrait is what sets off the request, so this check also drives the test
        // and has to be called again and again.
        bool IsAsked(int times) => Player.GetUserPortrait() == null && server.Asked.Count == times;
    }

    [Fact]
    public void Screens_that_wait_for_a_reward_go_on_though_nothing_shows_it()
    {
        var screen = MainManager.UI.OpenWindow<Ui.FirstWindow>()!;
        Answer("/user/takeStadiumUnlockReward", """{"Success":true,"Result":{"CardRewards":[{"cardBaseDataId":5}]}}""",
            static () => Network.REQ_TakeUserStadiumUnlockReward(2));
        Answer("/user/takeUserTrophyRoadReward", """
            {"Success":true,"ClaimRewardResult":{"GachaRewardResults":[{"BaseDataId":1}]}}
            """, static () => Network.REQ_TakeUserTrophyRoadReward(20, 1));
        // Other events may come too, so only these two are looked for. A screen that waits for
        // them would stand still if they were tied to a reward display that isn't there.
        Assert.Contains(GameDefine.eUIEvnet.StadiumUnlockDirectionEnd, screen.Heard);
        Assert.Contains(GameDefine.eUIEvnet.TrophyRoadUIUpdte, screen.Heard);
    }

    /// <summary>
    /// The first and last rows carry a success mark together with an error code, and the code must
    /// win. The second is refused by status.
    /// </summary>
    [Theory]
    [InlineData("/auth/leaveAccount", 200)]
    [InlineData("/auth/leaveAccount", 400)]
    [InlineData("/auth/cancelLeaveAccount", 200)]
    public void Who_can_neither_leave_nor_return_is_told_so(string path, int status)
    {
        Action ask = path == "/auth/leaveAccount" ? Network.REQ_AccountLeave : Network.REQ_AccountLeaveCancel;
        Answer(path, """{"success":true,"errorCode":"BUSY"}""", ask, status);
        Assert.NotNull(MainManager.Popup.GetOpenPopup<Ui_MessagePopup>());
    }

    private static MyInfoManager Player => MainManager.MyInfo;

    private static NetworkManager Network => MainManager.Network;

    private void Answer(string path, string text, Action ask, int status = 200)
    {
        server.Answers[path] = (status, text);
        ask();
        // Both conditions are needed: an empty queue may still have its last packet on the way,
        // and a free slot may have others behind it.
        ScriptedServer.RunUntil(static () => Network.SendPacket == null && Network.packetQueue.Count == 0);
    }
}
