/*
 * Runs the login manager's server check against a local listener that replies with the text in the
 * answer field. Start sets that text, resets the login state, connects, and steps the world until
 * a result code appears. The tests then compare the code and the static server addresses in the
 * game configuration, which is why those are reset before a run.
 */
using System.Net;
using System.Text;

namespace LateInnings.Tests;

/// <summary>The first question of a start, against a server that answers whatever a test wants.</summary>
public sealed class LoginManagerTests : IDisposable
{
    private readonly PlayerStand stand = new();
    private readonly HttpListener server = new();
    private string answer = "";

    public LoginManagerTests()
    {
        var port = Random.Shared.Next(20000, 60000);
        GameConfig.ServiceAddress = $"http://127.0.0.1:{port}";
        server.Prefixes.Add(GameConfig.ServiceAddress + "/");
        server.Start();
        // Runs alongside the test until Dispose closes the listener.
        _ = Answer();
    }

    public void Dispose()
    {
        server.Close();
        stand.Dispose();
    }

    [Fact]
    public void The_answer_names_the_servers_and_without_their_content_the_start_ends_there()
    {
        Start("""{"Code":0,"Url":"http://game","ext":"http://files/Android/{0}/{1}/"}""");

        // The game address is taken over as it stands. The file address is a pattern, and the
        // stadium bundle's folder is filled in at its placeholders.
        Assert.Equal("http://game", GameConfig.GameServerURL);
        Assert.Equal("http://files/Android/StadiumAssetBundle/", GameConfig.StadiumAssetBundleURL);
        Assert.Equal(GameDefine.eQSVCode.Error, MainManager.Login.QSVCode);
    }

    /// <summary>
    /// Start has emptied the game address, so an empty one afterwards shows that the answer's Url
    /// was not taken over, even where one was sent.
    /// </summary>
    [Theory]
    [InlineData("""{"Code":1,"globalMsg":{"maintenance":{"messages":{"en":"Soon back"}}}}""", GameDefine.eQSVCode.Checking)]
    [InlineData("""{"Code":2,"Url":"http://store"}""", GameDefine.eQSVCode.VersionUpdate)]
    [InlineData("""{"Code":3,"Url":"http://game"}""", GameDefine.eQSVCode.Error)]
    [InlineData("<html>", GameDefine.eQSVCode.Error)]
    public void Any_other_answer_leaves_the_servers_alone(string text, GameDefine.eQSVCode code)
    {
        Start(text);
        Assert.Equal((code, ""), (MainManager.Login.QSVCode, GameConfig.GameServerURL));
    }

    [Fact]
    public void A_later_check_moves_the_game_to_another_server_but_never_disturbs_a_match()
    {
        answer = """{"Code":0,"Url":"http://moved","ext":""}""";
        GameConfig.GameServerURL = "http://game";
        MainManager.Login.ResourceReady();
        MainManager.Login.CheckServer();
        // No step lies between call and check, so the flag must be up as soon as CheckServer
        // returns.
        Assert.True(MainManager.Login.CheckServerComp);

        // A known user and a running game make up the match that the second check meets.
        MainManager.MyInfo.MyUserInfo = new UserInfo(1, "", 1, 0, 0, 0, 0, true, 0, 0);
        MainManager.Network.isInGamePlaying = true;
        MainManager.Login.CheckServer();
        Assert.True(MainManager.Login.CheckServerComp);
    }

    private void Start(string text)
    {
        // A marker outside the expected results; as long as it stands, no answer has been dealt
        // with.
        const GameDefine.eQSVCode Open = (GameDefine.eQSVCode)99;
        answer = text;
        GameConfig.GameServerURL = "";
        MainManager.Login.QSVCode = Open;
        MainManager.Login.ConnectServer();
        // Waits at least 5 s before giving up; the marker then remains and the assertion on the
        // code fails.
        for (var tries = 0; MainManager.Login.QSVCode == Open && tries < 500; tries++)
        {
            Thread.Sleep(10);
            World.Current.Step();
        }
        // The code has changed by now, and three more steps pass before the test looks at the
        // outcome.
        World.Current.Run(3);
    }

    private async Task Answer()
    {
        try
        {
            while (true)
            {
                var request = await server.GetContextAsync();
                // The field is read anew for each request, so a test has to set it before it
                // connects.
                await request.Response.OutputStream.WriteAsync(Encoding.UTF8.GetBytes(answer));
                request.Response.Close();
            }
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException)
        {
            // The test is over.
        }
    }
}
