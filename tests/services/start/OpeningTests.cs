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
        other.Start();
        var port = ((IPEndPoint)other.LocalEndpoint).Port;
        Assert.Contains($"port {port} is taken", await Complaint(port));

        var accounts = Path.Combine(_folder, "accounts.db");
        File.WriteAllText(accounts, "nonsense");
        Assert.Contains(accounts, await Complaint(port: 0));
        Assert.Equal("nonsense", File.ReadAllText(accounts));
    }

    private async Task<string> Complaint(int port) => (await Assert.ThrowsAsync<IOException>(() =>
        GameServices.Start(new ServicesOptions { Folder = _folder, InformationPort = port, NoticePort = 0 }))).Message;
}
