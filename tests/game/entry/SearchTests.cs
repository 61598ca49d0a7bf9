/*
 * Runs the opponent search and two answer handlers against scripted replies. The constructor
 * scripts a room name and its registration, so that a search gets as far as its start, and records
 * in ends how the search finishes. The search tests spoil one answer and begin; the others call a
 * handler of the shared NetworkManager directly, with the answer as text.
 */
namespace LateInnings.Tests;

/// <summary>The search and the report against a server whose answers make no sense, or come for another match.</summary>
public sealed class SearchTests : IDisposable
{
    private readonly Ui.ScreenStand stand = new();
    private readonly ScriptedServer server = new();
    private readonly List<SearchEnd> ends = [];
    private readonly OpponentSearch search;

    public SearchTests()
    {
        MainManager.MyInfo.SetMyToken("t");
        server.Answers["/battle/record"] = (200, "{}");
        server.Answers["/battle/generateRoomName"] = (200, """{"success":true,"roomName":"-4"}""");
        server.Answers["/battle/registerRoom"] = (200, """{"success":true}""");
        GameConfig.MATCH_SEARCHING_TIMEOUT = 1;
        search = new Node("search").Add<OpponentSearch>();
        search.Ended.Add(ends.Add);
    }

    private static NetworkManager Network => MainManager.Network;

    public void Dispose()
    {
        server.Dispose();
        stand.Dispose();
    }

    /// <summary>
    /// The cases break the search at different stages: a refusal, an error page, an undecipherable
    /// start and an empty one.
    /// </summary>
    [Theory]
    [InlineData("/battle/generateRoomName", 200, """{"success":false}""")]
    [InlineData("/battle/registerRoom", 502, "<html>")]
    [InlineData("/battle/start", 200, """{"P":"not a cipher"}""")]
    [InlineData("/battle/start", 200, "{}")]
    public void An_answer_that_is_of_no_use_ends_the_search_and_frees_the_queue(string path, int status, string text)
    {
        server.Answers[path] = (status, text);
        search.Begin(new SearchPlan(1) { IsBot = true });
        // The end alone isn't enough: the run goes on until no packet is being sent or queued, as
        // a stuck one would block later requests.
        ScriptedServer.RunUntil(() => ends.Count > 0 && Network.SendPacket == null && Network.packetQueue.Count == 0);

        Assert.Equal([SearchEnd.Failed], ends);
        Assert.False(Network.isInGamePlaying);
    }

    [Fact]
    public void A_guided_search_tries_once_more_before_it_gives_up()
    {
        // On a busy machine the room's name comes too late, and the first try fails at the start.
        server.Answers["/battle/registerRoom"] = server.Answers["/battle/start"] = (400, "{}");
        search.Begin(new SearchPlan(1) { IsBot = true, IsGuided = true });
        ScriptedServer.RunUntil(() => ends.Count > 0);

        // A try begins by asking for a room name, so two such requests mean two tries.
        Assert.Equal(2, server.Asked.Count(static request => request.Path == "/battle/generateRoomName"));
    }

    /// <summary>
    /// The saved report is for room -7. It may go only when the answer parses and belongs to that
    /// room; another room or an unreadable page keeps it for later.
    /// </summary>
    [Theory]
    [InlineData("-7", """{"user":{}}""", false)]
    [InlineData("-8", """{"user":{}}""", true)]
    [InlineData("-7", "<html>", true)]
    public void Only_a_readable_answer_for_its_own_room_deletes_a_report(string room, string answer, bool isKept)
    {
        RestoreBattleEnd.Save(new BattleEndRequest { RoomName = "-7", BattleResultType = 1 }, "0");
        Network.RES_BattleEnd([answer, room]);

        Assert.Equal(isKept, RestoreBattleEnd.Load("0").Count > 0);
    }

    /// <summary>
    /// Types 1 and 4 keep the level that was sent, while type 5 becomes a user bot and turns level
    /// 3 into 7.
    /// </summary>
    [Theory]
    [InlineData(1, Mode.PNR_BotType.PNR_JUJACK_BOT, 3)]
    [InlineData(4, Mode.PNR_BotType.PNR_YEOGJUJACK_BOT, 3)]
    [InlineData(5, Mode.PNR_BotType.PNR_USER_BOT, 7)]
    public void Bots_of_the_server_become_those_that_the_match_knows(int sent, Mode.PNR_BotType type, int level)
    {
        var info = new MatchmakingInfoDto { botType = sent, botLevel = 3 };
        var reply = new MatchmakingRequestResponse { matchmakingResultType = 1, matchmakingInfoDto = info };
        // The handler leaves its result in static fields of Mode, which are read back below.
        Network.RES_MatchMaking([JsonHelper.SerializeObject(reply), 1]);

        Assert.Equal((type, level), (Mode.pnr_botType, Mode.userBotLevel));
    }
}
