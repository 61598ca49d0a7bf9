/*
 * Lets a match talk to a ScriptedServer, which keeps the requests it gets in Asked. A test drives
 * the manager, waits with ScriptedServer.RunUntil until a request has arrived, and decodes it with
 * Read. The fields are built from top to bottom, so the server is there before the match, and
 * Dispose takes them down in the opposite order.
 */
namespace LateInnings.Tests.Match;

/// <summary>What the game server hears of a match while it lasts.</summary>
public sealed class ReportTests : IDisposable
{
    private readonly PlayerStand stand = new();
    private readonly ScriptedServer server = new();
    private readonly MatchTable table = new();

    public ReportTests()
    {
        MainManager.MyInfo.MyUserInfo = new UserInfo();
        MainManager.MyInfo.SetMyToken("t");
    }

    private BallPlayManager Manager => table.Manager;

    public void Dispose()
    {
        server.Dispose();
        stand.Dispose();
    }

    [Fact]
    public void A_match_is_told_line_by_line_and_one_among_friends_is_not()
    {
        var (batter, _) = table.Duel();
        batter.m_strName_En = "Otis Fenn";
        (Manager.strCPUTeam, Manager.bMyTurn) = ("Owls", false);
        MainManager.Photon.CurrentRoomName = "-7";
        // The play among friends goes first. If it were sent, it would arrive ahead of the other
        // and the assert would find 5-3 instead of 6-3.
        foreach (var (isAmongFriends, play) in ((bool, string)[])[(true, "5-3"), (false, "6-3")])
        {
            (Mode.bFriendMatch, Manager.strFieldOutType, Manager.fieldOutCountNum) = (isAmongFriends, play, 0);
            Manager.addOutCount();
        }

        ScriptedServer.RunUntil(() => !server.Asked.IsEmpty);
        var line = Read<BattleRecordRequest>("/battle/record");
        // The room's name is read as a number, minus sign included. bMyTurn is false, so the
        // batter counts as the opponent's, and his name is put in capitals.
        Assert.Equal((-7, 0, "Owls(OPPONENT)'s hitter(OTIS FENN) is OUT (6-3 out)"), (line.RoomId, line.GameType, line.Message));
    }

    [Theory]
    [InlineData(true, 59)]
    [InlineData(false, 13)]
    public void The_end_of_a_ninth_pushes_the_next_switch_that_the_player_lacks(bool isTop, int expected)
    {
        table.Open();
        // The player already holds switch 12, so the end of the bottom half moves on to 13. The
        // top half leads to 59.
        MainManager.MyInfo.SetUserSwitchInfo([new SwitchEntryDto { SwitchId = 12 }]);
        Manager.bTopInning = isTop;
        Manager.Event_ChangeInning();

        ScriptedServer.RunUntil(() => server.Asked.Any(static call => call.Path == "/switch/push"));
        Assert.Equal(expected, Read<PushSwitchRequest>("/switch/push").SwitchId);
    }

    /// <summary>
    /// Assert.Single fails when the path was asked twice as well as when it was not asked, so call
    /// this after waiting for the request.
    /// </summary>
    private T Read<T>(string path) =>
        JsonHelper.DeserializeObject<T>(Assert.Single(server.Asked, call => call.Path == path).Body)!;
}
