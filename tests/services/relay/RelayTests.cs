/*
 * Runs a real relay server on this machine and lets several players talk to it through the game's
 * own Relay client. Connect gives each player an account and waits until he is ready. Each Player
 * writes down the events he hears as words, and Expect waits for them, compares the whole text and
 * clears it. All waiting goes through Await, which steps the shared World between checks. Trials
 * are written to a temporary file that the server reads, and the time a seat is kept is set on the
 * server's RelayRooms.
 */
using LateInnings.Services;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.SignalR;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace LateInnings.Tests;

public sealed class RelayTests : IDisposable
{
    private readonly World _world = new();
    private readonly string _trials = Path.GetTempFileName();
    private readonly WebApplication _server;
    private readonly string _address;
    /// <summary>
    /// The last account given out. Accounts start at 1, because 0 is what Door answers for a token
    /// it can't read.
    /// </summary>
    private int _accounts;

    public RelayTests()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        RelayLine.Add(builder.Services.AddSingleton<IRelayDoor, Door>().AddSingleton(new TrialFile(_trials)));
        _server = builder.Build();
        // Port 0 lets the system choose a free port, so the real address is known only after Start
        // and is read from the server's features below.
        _server.Urls.Add("http://127.0.0.1:0");
        RelayLine.Map(_server);
        _server.MapHub<HangingUp>("/relay-that-hangs-up");
        _server.Start();
        var features = _server.Services.GetRequiredService<IServer>().Features;
        _address = features.Get<IServerAddressesFeature>()!.Addresses.First() + "/relay";
        // Short enough that a test can wait for a seat to be freed, long enough for a quick
        // return. Tests that need another time set it themselves.
        _server.Services.GetRequiredService<RelayRooms>().SeatKept = TimeSpan.FromMilliseconds(300);
    }

    /// <summary>
    /// The server is stopped before the trial file that it was given is deleted.
    /// </summary>
    public void Dispose()
    {
        ((IDisposable)_server).Dispose();
        File.Delete(_trials);
    }

    [Fact]
    public void Two_games_meet_and_their_messages_keep_type_and_order()
    {
        var (one, two) = (Connect("1.0"), Connect("1.0"));
        one.Relay.CreateRoom("room", "Stadium", 302);
        one.Expect("created joined");
        // True only says that the request went out; the refusal arrives later as an event. The
        // number 303 doesn't match the waiting room's 302.
        Assert.True(two.Relay.JoinRandomRoom("Stadium", 303));
        two.Expect("random join failed");
        // While a room of the same kind and number waits for a partner, another player can't open
        // a second one beside it.
        two.Relay.CreateRoom("beside the one that waits", "Stadium", 302);
        two.Expect("create failed");

        // On a second computer he doesn't meet himself.
        var again = Connect("1.0", account: 1);
        again.Relay.JoinRandomRoom("Stadium", 302);
        again.Expect("random join failed");
        again.Relay.CreateRoom("his second", "Stadium", 302);
        again.Expect("created joined");
        // Two rooms now wait under 302. The first player hears the newcomer, so the older room is
        // filled first.
        two.Relay.JoinRandomRoom("Stadium", 302);
        two.Expect("joined");
        one.Expect("entered 2");

        var received = new List<object?>();
        two.Relay.Received.Add(message => received.Add((message.Code, message.Value)));
        for (var i = 0; i < 50; i++)
        {
            one.Relay.Send(10, i);
        }

        one.Relay.Send(11, 0.1f);
        one.Relay.Send(12, true);
        one.Relay.Send(13, "{\"a\":1}");
        // 50 numbers and the three values of other types make 53.
        Await(() => received.Count == 53);
        // Values are compared as boxed objects, so the type counts too: an int that came back as a
        // long, or a float as a double, would fail.
        Assert.Equal(Enumerable.Range(0, 50).Select(i => (object?)((byte)10, (object?)i)), received[..50]);
        Assert.Equal([((byte)11, (object?)0.1f), ((byte)12, (object?)true), ((byte)13, (object?)"{\"a\":1}")], received[50..]);
    }

    [Fact]
    public void A_dropped_seat_is_kept_for_its_owner_and_then_freed()
    {
        // The third player has another version, and for him the room can't be joined even by its
        // name.
        var (one, two, third) = (Connect("1.0"), Connect("1.0"), Connect("2.0"));
        one.Relay.CreateRoom("room", "Friend", 100);
        one.Expect("created joined");
        third.Relay.JoinRoom("room");
        third.Expect("join failed");
        two.Relay.CreateRoom("room", "Friend", 100);
        two.Expect("create failed");
        // A "Friend" room is found by name only, never by a random search with the same number.
        two.Relay.JoinRandomRoom("Friend", 100);
        two.Expect("random join failed");
        two.Relay.JoinRoom("room");
        two.Expect("joined");

        two.Relay.Disconnect();
        two.Expect("disconnected");
        one.Expect("entered 2 inactive 2");
        two.Relay.Reconnect();
        two.Expect("ready");
        // Coming back has to fit into the 300 milliseconds that the constructor allows. The player
        // gets his old number 2 again, and the other side hears "active", not "entered".
        two.Relay.RejoinRoom("room");
        two.Expect("joined");
        Assert.Equal(2, two.Relay.Room!.Me.Number);
        one.Expect("active 2");

        two.Relay.LeaveRoom();
        // Leaving is heard in two steps, first inactive and then left; only after the second is
        // the seat gone from Others.
        one.Expect("inactive 2 left 2");
        Assert.Empty(one.Relay.Room!.Others);

        // The two have met: the free seat is for nobody else.
        two.Relay.JoinRoom("room");
        two.Expect("join failed");
    }

    [Fact]
    public void The_first_try_at_meeting_somebody_finds_its_way_back_to_him()
    {
        var rooms = _server.Services.GetRequiredService<RelayRooms>();
        // A minute, so that the seat can't run out while the first player finds his way back.
        rooms.SeatKept = TimeSpan.FromMinutes(1);
        GameConfig.GameServerURL = _address[..^"/relay".Length];
        MainManager.MyInfo.SetMyToken($"{++_accounts}");
        var (first, isSeated) = (PhotonManager.Get, false);
        first.ConnectToMaster(new PvpUserInfo { UserName = "somebody" }, () => isSeated = true);
        Await(() => isSeated);
        // Players of different versions don't meet, so the second one must use the version the
        // game itself reports.
        var other = Connect(Device.Version);
        other.Relay.JoinRandomRoom("Prototype", 0);
        other.Expect("joined");
        Await(() => first.CheckConnection() == PhotonManager.ConnectState.Connect);

        first.Disconnect();
        other.Expect("inactive 1");
        Assert.Equal((PhotonManager.ConnectState.DisConnect, -1), (first.CheckConnection(), PhotonManager.PlayerID[0]));
        first.ConnectToMasterAgain();
        other.Expect("active 1");
        Await(() => first.CheckConnection() == PhotonManager.ConnectState.Connect);
        // From here on the seat should run out quickly, since the other player leaves for good and
        // the first must notice it.
        rooms.SeatKept = TimeSpan.FromMilliseconds(100);
        other.Relay.LeaveRoom();
        Await(() => first.CheckConnection() == PhotonManager.ConnectState.DisConnect);
        Assert.Equal([1, -1], PhotonManager.PlayerID);
        first.Disconnect();
    }

    [Fact]
    public void Trials_hold_one_side_up_and_cut_it_off()
    {
        var (one, two, received) = Meet();
        // The file is rewritten while the server runs and takes effect without a restart. Seat 1
        // is the player who created the room.
        File.WriteAllText(_trials, "{\"Relay\":{\"Seat\":1,\"Delay\":1}}");
        for (var i = 0; i < 30; i++)
        {
            one.Relay.Send(1, i);
        }

        // All are late by a second, not each by one more.
        Await(() => received.Count == 30);
        Assert.Equal(Enumerable.Range(0, 30).Cast<object?>(), received);

        File.WriteAllText(_trials, "{\"Relay\":{\"Seat\":1,\"IsCut\":true}}");
        one.Relay.Send(1, 1);
        two.Expect("inactive 1");
    }

    [Fact]
    public void Nobody_enters_without_a_token_and_a_private_room_is_for_its_two_alone()
    {
        var stranger = new Player(this);
        stranger.Relay.Connect(_address, 8, "1.0");
        // The address carries no access_token, so the door finds no account and the relay refuses
        // him before he is ready.
        stranger.Expect("failed InvalidAuthentication disconnected");

        // The order matters: the accounts become 1, 2 and 3, and Door lets only 1 and 2 into the
        // room called "private".
        var (one, two, third) = (Connect("1.0"), Connect("1.0"), Connect("1.0"));
        third.Relay.CreateRoom("private", "Stadium", 302);
        third.Expect("create failed");
        one.Relay.CreateRoom("private", "Stadium", 302);
        one.Expect("created joined");
        third.Relay.JoinRoom("private");
        third.Relay.JoinRandomRoom("Stadium", 302);
        third.Expect("join failed random join failed");
        // A newcomer who asks for the room counts doesn't see the private room either.
        Assert.Empty(Connect("1.0").Relay.Counts.Rooms);
        two.Relay.JoinRoom("private");
        two.Expect("joined");
    }

    [Fact]
    public void Trials_lose_one_message_and_a_silent_line_is_given_up_at_both_ends()
    {
        var (one, two, received) = Meet();
        // Lose names a message code. The first message with code 12 vanishes and the second
        // arrives, so the list holds just the 2.
        File.WriteAllText(_trials, "{\"Relay\":{\"Seat\":1,\"Lose\":12}}");
        one.Relay.Send(12, 1);
        one.Relay.Send(12, 2);
        Await(() => received.Count > 0);
        Assert.Equal([2], received);

        File.WriteAllText(_trials, "{\"Relay\":{\"Seat\":1,\"Silence\":60}}");
        // "entered 2" is still unread from Meet, which waits only for the second player's
        // "joined".
        one.Expect("entered 2 disconnected");
        // The pattern stops matching as soon as the partner is inactive or gone, and either
        // outcome is good.
        Await(() => two.Relay.Room!.Others is not [{ IsInactive: false }]);
        Assert.DoesNotContain(two.Relay.Room!.Others, static other => !other.IsInactive);
    }

    [Fact]
    public void An_unreachable_relay_tells_the_cause_first()
    {
        var player = new Player(this);
        // An address that can't be used is refused at once and without any event; otherwise the
        // Expect below would hear more than one failure.
        Assert.False(player.Relay.Connect("nowhere", 8, "1.0"));
        Assert.True(player.Relay.Connect("http://127.0.0.1:1/relay", 8, "1.0"));
        player.Expect("failed ExceptionOnConnect disconnected");
        // Sending without a connection must pass quietly and not throw.
        player.Relay.Send(1, 1);

        // A search waits for this word also when the line opens first.
        player.Relay.Connect(_address + "-that-hangs-up", 8, "1.0");
        player.Expect("failed ExceptionOnConnect disconnected");
    }

    /// <summary>Two in a room, and the values that the second receives.</summary>
    private (Player One, Player Two, List<object?> Received) Meet()
    {
        var (one, two) = (Connect("1.0"), Connect("1.0"));
        one.Relay.CreateRoom("room", "Stadium", 302);
        one.Expect("created joined");
        two.Relay.JoinRoom("room");
        two.Expect("joined");
        var received = new List<object?>();
        two.Relay.Received.Add(message => received.Add(message.Value));
        return (one, two, received);
    }

    private Player Connect(string version, int account = 0)
    {
        var player = new Player(this);
        // The token is simply the account number, which Door parses back. Account 0 stands for the
        // next unused one; a given number lets the same person connect twice.
        player.Relay.Connect($"{_address}?access_token={(account > 0 ? account : ++_accounts)}", 8, version);
        player.Expect("ready");
        return player;
    }

    private void Await(Func<bool> condition)
    {
        // The condition is tried before the first pause. 4000 rounds of 5 milliseconds give at
        // least 20 seconds before the test fails.
        for (var i = 0; !condition(); i++)
        {
            Assert.True(i < 4000, "waited in vain");
            Thread.Sleep(5);
            _world.Step();
        }
    }

    private sealed class HangingUp : Hub
    {
        /// <summary>
        /// The line opens properly and is dropped only when the player tries to enter, which is a
        /// different failure from a port where nobody listens.
        /// </summary>
        public void Enter(int region, string version) => Context.Abort();
    }

    private sealed class Door : IRelayDoor
    {
        public long Identify(string token) => long.TryParse(token, out var account) ? account : 0;

        public IReadOnlyList<long> GuestsOf(string room) => room == "private" ? [1, 2] : [];
    }

    private sealed class Player : IRelayListener
    {
        private readonly RelayTests _tests;
        private string _heard = "";

        public Player(RelayTests tests)
        {
            _tests = tests;
            Relay.Listeners.Add(this);
        }

        public Relay Relay { get; } = new();

        public void Expect(string heard)
        {
            // Each event ends with a space, so "joined" with 6 letters is complete at 7. Longer
            // text than expected fails in the comparison, shorter text runs into the time limit.
            _tests.Await(() => _heard.Length > heard.Length);
            Assert.Equal(heard, _heard.Trim());
            _heard = "";
        }

        public void ConnectedToRelay() => _heard += "ready ";

        public void ConnectFailed(RelayCause cause) => _heard += $"failed {cause} ";

        public void Disconnected() => _heard += "disconnected ";

        public void RoomCreated() => _heard += "created ";

        public void RoomJoined() => _heard += "joined ";

        public void RoomCreateFailed() => _heard += "create failed ";

        public void RandomJoinFailed() => _heard += "random join failed ";

        public void JoinFailed() => _heard += "join failed ";

        public void PlayerEntered(RelayPlayer player) => _heard += $"entered {player.Number} ";

        public void PlayerLeft(RelayPlayer player) => _heard += $"left {player.Number} ";

        public void PlayerActivityChanged(RelayPlayer player) =>
            _heard += $"{(player.IsInactive ? "inactive" : "active")} {player.Number} ";
    }
}
