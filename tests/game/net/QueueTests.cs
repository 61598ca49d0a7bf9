/*
 * Checks when a packet is sent, repeated, dropped or kept. NetworkManager takes packets from
 * packetQueue into SendPacket, where one stays until it's answered or given up; the outcome
 * depends on the status, on the kind of request and on whether a match is being played.
 * ScriptedServer holds requests for which it has no answer, so a Held count of 1 often proves that
 * the next packet got through. Waits are counted in steps of the world, and tests run one step
 * past them, such as 601 for 600.
 */
namespace LateInnings.Tests;

/// <summary>The road of a request: one after another, sent again until it is answered, and answered once.</summary>
public sealed class QueueTests : IDisposable
{
    private readonly Ui.ScreenStand stand = new();
    private readonly ScriptedServer server = new();

    /// <summary>
    /// Without a token nothing leaves the queue, so the tests need one before their first request.
    /// </summary>
    public QueueTests() => MainManager.MyInfo.SetMyToken("t");

    public void Dispose()
    {
        server.Dispose();
        stand.Dispose();
    }

    [Fact]
    public void A_packet_keeps_its_number_when_it_is_sent_again_and_only_its_first_answer_counts()
    {
        Network.REQ_ExistNickName("Otis");
        Network.REQ_GetMission();
        ScriptedServer.RunUntil(() => server.Held == 1);
        // The server holds the first request unanswered, and after 600 steps the client sends it
        // again.
        World.Current.Run(601);
        ScriptedServer.RunUntil(() => server.Held == 2);

        var asked = server.Asked.ToArray();
        // The whole calls are compared, so path, token and packet number must all be the same.
        Assert.Equal(asked[0], asked[1]);
        Assert.Equal(("/profile/existNickname", "Bearer t"), (asked[0].Path, asked[0].Token));

        var heard = new List<GameDefine.eUIEvnet>();
        MainManager.UI.OpenWindow<Ui.FirstWindow>()!.OnEvent = () => heard.Add(default);
        // Both sendings are answered at once. The 30 steps further on give the second answer time
        // to arrive, and it must neither be heard nor end the mission packet that is now under
        // way.
        server.AnswerHeld("""{"Exist":false,"Success":true}""");
        ScriptedServer.RunUntil(() => server.Asked.Count == 3);
        World.Current.Run(30);

        Assert.Single(heard);
        Assert.NotNull(Network.SendPacket);
        Assert.Equal(1, server.Held);
        Assert.NotEqual(asked[0].Packet, server.Asked.Last().Packet);
    }

    /// <summary>
    /// The player sees the server's own words if there are any, and otherwise a general text. At
    /// 500 the body doesn't matter, be it empty or no JSON.
    /// </summary>
    [Theory]
    [InlineData(400, """{"ClientErrorMessage":"No luck"}""", "No luck")]
    [InlineData(400, """{"ClientErrorMessage":""}""", "NetworkError")]
    [InlineData(500, "", "The server can't be reached right now. Check your connection and try again.")]
    [InlineData(500, "<html>", "The server can't be reached right now. Check your connection and try again.")]
    public void A_refusal_is_told_and_the_next_packet_goes(int status, string text, string shown)
    {
        server.Answers["/user/mission"] = (status, text);
        Network.REQ_GetMission();
        Network.REQ_GetInboxList();
        // The inbox has no scripted answer, so a held request shows that the refused packet has
        // left the queue.
        ScriptedServer.RunUntil(() => server.Held == 1);

        var popup = MainManager.Popup.GetPopup<Ui_MessagePopup>()!;
        Assert.Equal((true, shown), (popup.Node.IsOn, popup.PopupDesc.Text));
    }

    [Fact]
    public void During_a_match_a_refusal_ends_its_packet_in_silence()
    {
        server.Answers["/battle/consumeItem"] = (400, "{}");
        Network.isInGamePlaying = true;
        Network.REQ_BattleBatConsume(1, 1);
        Network.REQ_GetMission();
        ScriptedServer.RunUntil(() => server.Held == 1);
        // Null means that the popup was never even made, so nothing can have covered the match.
        Assert.Null(MainManager.Popup.GetPopup<Ui_MessagePopup>());
    }

    [Fact]
    public void During_a_match_a_packet_that_failed_is_sent_until_it_is_answered()
    {
        server.Answers["/user/mission"] = (500, "{}");
        Network.isInGamePlaying = true;
        Network.REQ_GetMission();
        // Outside a match a 500 ends this packet; here it has to come again after each wait and
        // stay in its slot.
        for (var sending = 1; sending <= 3; sending++)
        {
            ScriptedServer.RunUntil(() => server.Asked.Count == sending);
            World.Current.Run(601);
        }
        Assert.NotNull(Network.SendPacket);
    }

    [Fact]
    public void The_server_hears_of_the_last_lesson_until_it_answers()
    {
        // This request is repeated after a 500 even outside a match, and without a message. A 400
        // is an answer too and ends it.
        server.Answers["/user/completeTutorial"] = (500, "");
        Network.REQ_TutorialComplete();
        ScriptedServer.RunUntil(() => server.Asked.Count == 1);
        World.Current.Run(601);
        ScriptedServer.RunUntil(() => server.Asked.Count == 2);
        Assert.Null(MainManager.Popup.GetPopup<Ui_MessagePopup>());
        server.Answers["/user/completeTutorial"] = (400, "");
        World.Current.Run(601);
        ScriptedServer.RunUntil(static () => Network.SendPacket == null);
    }

    [Fact]
    public void What_the_player_asks_for_passes_a_question_that_he_doesnt_see()
    {
        var sent = 0;
        // This packet never gets an answer, so it would block the queue if the later request
        // couldn't pass it. Being marked as not loading is what lets it be overtaken.
        var unseen = new NetworkManager.DVRNPacket { isLoading = false, RequestFunc = () => sent++ };
        Network.AddPacket(unseen);
        World.Current.Run(1);
        Network.REQ_GetMission();
        ScriptedServer.RunUntil(() => server.Held == 1);
        Assert.True(MainManager.Popup.GetPopup<Ui_NetworkLoadingPopup>()!.Node.IsOn);

        server.AnswerHeld("{}");
        // The first sending was before the mission, the second comes once the mission is done.
        // Even then it must not take the slot that holds up others.
        ScriptedServer.RunUntil(() => sent == 2);
        Assert.NotSame(unseen, Network.SendPacket);
    }

    [Fact]
    public void What_a_match_has_told_waits_for_its_answer_and_counts_before_what_was_saved_earlier()
    {
        server.Answers["/mission/update"] = server.Answers["/user/saveKeyValue"] = (500, "");
        MainManager.Photon.CurrentRoomName = "-7";
        Network.REQ_MissionUpdate(null, [30]);
        Network.REQ_UserRecordSave("""{"SeasonNum":4}""");
        Network.REQ_UserRecordSave("""{"SeasonNum":5}""");
        // Three requests have failed and been given up by the queue, but their content is kept for
        // later.
        ScriptedServer.RunUntil(() => server.Asked.Count == 3 && Network.SendPacket == null);
        // There are two reports for three requests, because the newer record takes the place of
        // the older one.
        Assert.Equal(["/mission/update", "/user/saveKeyValue"], KeptReports.All.Select(static report => report.Path));

        // The server still knows season 3, but the kept record with season 5 hasn't reached it yet
        // and must win.
        Network.RES_UserRecordGet(["""{"Value":"{\"SeasonNum\":3}"}"""]);
        Assert.Equal(5, RecordUtil.userRecord.SeasonNum);
    }

    [Fact]
    public void A_lost_connection_is_told_after_a_while_and_until_the_server_answers_be_it_with_a_no()
    {
        var address = GameConfig.GameServerURL;
        // Nobody answers at this address, which makes it a lost connection and not an error from
        // the server.
        GameConfig.GameServerURL = "http://127.0.0.1:1";
        Network.REQ_GetMission();
        ScriptedServer.RunUntil(() => Network.DVRNNetworkServices.isNetworkError);
        Assert.True(MainManager.Popup.GetPopup<Ui_NetworkLoadingPopup>()!.Node.IsOn);
        // The loading sign comes at once, the message only after 300 steps, and the packet stays
        // to be sent again.
        World.Current.Run(301);
        Assert.Equal((true, true), (IsTroubleTold(), Network.SendPacket != null));

        GameConfig.GameServerURL = address;
        // Even a refusal proves that the server can be reached, so it must end both the packet and
        // the message.
        server.Answers["/user/mission"] = (400, "{}");
        World.Current.Run(301);
        ScriptedServer.RunUntil(() => Network.SendPacket == null);
        World.Current.Run(301);
        Assert.False(IsTroubleTold());

        static bool IsTroubleTold() => MainManager.Popup.GetPopup<Ui_MessagePopup>(system: true) is { Node.IsOn: true };
    }

    [Theory]
    [InlineData(401)]
    [InlineData(503)]
    public void A_login_that_ran_out_and_a_closed_server_lead_to_a_new_start(int status)
    {
        server.Answers["/user/mission"] = (status, "");
        Network.REQ_GetMission();
        // A closed server is explained first, and the new start waits for the player's answer; a
        // login that ran out leads there directly.
        if (status == 503)
        {
            ScriptedServer.RunUntil(() => MainManager.Popup.GetOpenPopup<Ui_MessagePopup>() != null);
            Ui.ScreenStand.Answer(0);
        }
        ScriptedServer.RunUntil(() => MainManager.MyInfo.MyToken == "");
    }

    [Fact]
    public void Nothing_is_sent_without_a_login_and_a_log_line_that_gets_lost_disturbs_nobody()
    {
        var address = GameConfig.GameServerURL;
        GameConfig.GameServerURL = "http://127.0.0.1:1";
        // The log line is sent while the server can't be reached, and the address is put back
        // before the next request. The sleep leaves time for the failure to come in.
        Network.REQ_BattleRecord("lost");
        GameConfig.GameServerURL = address;
        MainManager.MyInfo.SetMyToken("");
        Network.REQ_GetMission();
        World.Current.Run(20);
        Thread.Sleep(50);
        World.Current.Run(601);

        Assert.Empty(server.Asked);
        // The lost line must not count as a network error, and the mission packet waits in its
        // slot for a login.
        Assert.Equal((false, true), (Network.DVRNNetworkServices.isNetworkError, Network.SendPacket != null));
    }

    [Fact]
    public void A_packet_is_sent_again_after_the_wait_of_its_latest_failure()
    {
        var sent = 0;
        GameConfig.Code307RetryMs = 0;
        Network.AddPacket(new NetworkManager.DVRNPacket { RequestFunc = () => sent++ });
        World.Current.Run(1);
        // A packet without an answer waits 600 steps, after a 307 it's 60, and after a failed
        // battle end 300. Each failure comes just after a sending and must replace the longer wait
        // that began with it.
        foreach (var (failure, steps) in ((Action, int)[])
        [
            (static () => { }, 600), (static () => Network.OpenNetworkErrorPopupByAds(307, ""), 60),
            (static () => Network.OpenNetworkErrorBattleEnd(500, ""), 300),
        ])
        {
            failure();
            sent = 0;
            // With 600 steps nothing may be sent after 598, and exactly one packet by 602.
            World.Current.Run(steps - 2);
            Assert.Equal(0, sent);
            World.Current.Run(4);
            Assert.Equal(1, sent);
        }
    }

    [Fact]
    public void An_answer_that_causes_an_error_holds_up_nobody()
    {
        // The error is expected to be logged, so it has to be announced before it happens.
        LoggedErrors.Expect("a screen's fault");
        server.Answers["/user/ultimateArenaInfo"] = (200, "{}");
        Network.REQ_GetUltimateArenaInformation(static () => throw new InvalidOperationException("a screen's fault"));
        Network.REQ_GetMission();
        ScriptedServer.RunUntil(() => server.Held == 1);
    }

    [Fact]
    public void A_season_that_the_server_leaves_ended_is_asked_for_once_a_minute()
    {
        var ended = new PassBaseDataDto { PassEndDate = "2020-01-01T00:00:00" };
        var answer = new SeasonPassGetResponse { Success = true, Result = new() { NowPassBaseDataDto = ended } };
        // The server answers with the same ended season, so the reason for asking remains and only
        // the wait keeps the client from asking without pause.
        server.Answers["/seasonpass/get"] = (200, JsonHelper.SerializeObject(answer));
        MainManager.MyInfo.MyUserInfo = new UserInfo { NowPassBaseData = ended };
        ScriptedServer.RunUntil(() => server.Asked.Count == 1 && Network.SendPacket == null);
        // At 60 steps a second these are 40 seconds, too early for a new request; with 21 more the
        // minute is over.
        World.Current.Run(40 * 60);
        Assert.Null(Network.SendPacket);
        World.Current.Run(21 * 60);
        Assert.NotNull(Network.SendPacket);
    }

    /// <summary>
    /// Refusals with 400 and 404 are final. The other codes can pass with a new login or a later
    /// try, so the result must not be lost.
    /// </summary>
    [Theory]
    [InlineData(400, false)]
    [InlineData(404, false)]
    [InlineData(401, true)]
    [InlineData(408, true)]
    [InlineData(429, true)]
    [InlineData(502, true)]
    public void Kept_results_are_all_handed_in_and_given_up_only_when_the_server_says_no(int status, bool isKept)
    {
        var isOver = false;
        server.Answers["/battle/recover"] = (500, "");
        RestoreBattleEnd.Save(new BattleEndRequest { RoomName = "1", BattleResultType = 1 }, "0");
        RestoreBattleEnd.Save(new BattleEndRequest { RoomName = "2", BattleResultType = 1 }, "0");
        Ui_BattleRecoveryPopup.RunProcess(() => isOver = true);
        ScriptedServer.RunUntil(() => isOver);
        // The first failure doesn't stop the second result from being handed in, and both remain
        // stored.
        Assert.Equal((2, 2), (server.Asked.Count, RestoreBattleEnd.Load("0").Count));

        // Only the result of room 1 is concerned, so the one of room 2 is left in any case.
        Network.OpenNetworkErrorBattleRecovery(status, "", "1");
        Assert.Equal(isKept ? 2 : 1, RestoreBattleEnd.Load("0").Count);
    }

    [Theory]
    [InlineData(400, true)]
    [InlineData(502, false)]
    public void Trouble_at_the_server_isnt_told_as_the_end_of_the_days_ads(int status, bool isTheEnd)
    {
        Network.OpenNetworkErrorPopupByStartWatch(status, "");
        var popup = MainManager.Popup.GetOpenPopup<Ui_MessagePopup>()!;
        // Only a refusal may say that no ads are left today; at 502 the player has to get another
        // text.
        Assert.Equal(isTheEnd, popup.PopupDesc.Text == MainManager.Localization.GetUILocalizedValue("PopupBody.AdsCount_0"));
    }

    private static NetworkManager Network => MainManager.Network;
}
