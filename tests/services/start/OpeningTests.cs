/*
 * Starts the services in folders and on ports of the tests' own and looks at what happens when
 * something is in the way. One test reads the complaint about a taken port or a damaged account
 * file, one follows keepers that share a folder or don't, and one starts four services at the same
 * moment. Open finds a free port by listening on it; the listener must be stopped before services
 * can have that port.
 */
using System.Net;
using System.Net.Sockets;
using LateInnings.Services;

namespace LateInnings.Tests;

public sealed class OpeningTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("services").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task Services_that_cant_open_tell_what_is_in_the_way_and_leave_it_alone()
    {
        using var other = new TcpListener(IPAddress.Loopback, 0);
        var port = Open(other);
        Assert.Contains($"port {port} is taken", await Complaint(port));

        var accounts = Path.Combine(_folder, "accounts.db");
        File.WriteAllText(accounts, "nonsense");
        // Port 0 is always free to take, so only the damaged file can be the cause of this
        // complaint.
        Assert.Contains(accounts, await Complaint(port: 0));
        // A file that can't be read as accounts must be left as it was, not replaced by a new one.
        Assert.Equal("nonsense", File.ReadAllText(accounts));
    }

    [Fact]
    public async Task Each_user_plays_on_his_own_servers_and_his_second_game_joins_and_inherits_them()
    {
        using var usual = new TcpListener(IPAddress.Loopback, 0);
        var options = new ServicesOptions { Folder = Path.Combine(_folder, "amy"), InformationPort = Open(usual), NoticePort = 0 };
        usual.Stop();
        var (amy, first) = Play(options);
        Assert.Equal(options.InformationPort, new Uri(first).Port);

        // Bob wants the same port with another folder. Amy's services hold it, so his must open
        // elsewhere.
        var (bob, other) = Play(options with { Folder = Path.Combine(_folder, "bob") });
        // The same folder means the same user: the second keeper joins the services that already
        // run and gets their address.
        var (second, joined) = Play(options);
        Assert.NotEqual(first, other);
        Assert.Equal(first, joined);

        // The first keeper owned the services. When it goes, the second has to open them again at
        // the same address, within 20 seconds.
        amy.Dispose();
        using (second)
        using (bob)
        {
            var patience = Task.Delay(TimeSpan.FromSeconds(20));
            while (!await IsOpen(first))
            {
                Assert.False(patience.IsCompleted, "nobody took over");
            }
        }

        // With the last keeper of that folder gone, nobody may listen there any more.
        Assert.False(await IsOpen(first));

        static (ServicesKeeper Keeper, string Address) Play(ServicesOptions options)
        {
            var keeper = new ServicesKeeper(options);
            keeper.WaitForServices();
            // The address is static and changes with each keeper, so it is read straight after the
            // wait.
            return (keeper, GameConfig.ServiceAddress);
        }

        static async Task<bool> IsOpen(string address)
        {
            using var client = new TcpClient();
            try
            {
                await client.ConnectAsync(IPAddress.Loopback, new Uri(address).Port);
                return true;
            }
            catch (SocketException)
            {
                // The pause keeps the loop above from trying without a break.
                await Task.Delay(50);
                return false;
            }
        }
    }

    [Fact]
    public async Task Games_that_start_at_the_same_time_dont_fight_for_a_port()
    {
        using var usual = new TcpListener(IPAddress.Loopback, 0);
        var options = new ServicesOptions { InformationPort = Open(usual), NoticePort = 0, TakesOtherPorts = true };
        usual.Stop();
        // Task.Run lets the four starts really overlap. All ask for the same port, and each must
        // end with an address of its own.
        var games = await Task.WhenAll(((string[])["amy", "bob", "cid", "dot"]).Select(name =>
            Task.Run(() => GameServices.Start(options with { Folder = Path.Combine(_folder, name) }))));
        Assert.Equal(games.Length, games.Select(static game => game.Addresses.Information).Distinct().Count());
        foreach (var game in games)
        {
            await game.DisposeAsync();
        }
    }

    private static int Open(TcpListener listener)
    {
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }

    private async Task<string> Complaint(int port) => (await Assert.ThrowsAsync<IOException>(() =>
        GameServices.Start(new ServicesOptions { Folder = _folder, InformationPort = port, NoticePort = 0 }))).Message;
}
