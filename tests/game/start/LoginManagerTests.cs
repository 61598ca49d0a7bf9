/*
 * Lays down texts as the service's answer and checks what the login manager makes of them: its
 * QSVCode, the server addresses and the notice on screen. Start asks the first question through
 * ConnectServer and returns when the code has changed. Later questions go through CheckServer, and
 * CheckServerComp is false while one is open. World, GameConfig and the playing flags are static,
 * so each test sets the state it needs before it asks.
 */
using System.Text;
using LateInnings.Tests.Ui;

namespace LateInnings.Tests.Start;

/// <summary>The first question of a start, and the later ones.</summary>
public sealed class LoginManagerTests : IDisposable
{
    private readonly PlayerStand stand = new();
    private readonly WebStand web = new();

    public void Dispose()
    {
        web.Dispose();
        stand.Dispose();
    }

    [Fact]
    public void The_answer_names_the_servers_and_without_their_content_the_start_ends_there()
    {
        Start("""{"Code":0,"Url":"http://game","ext":"http://127.0.0.1:1/Android/{0}/{1}/"}""");

        Assert.Equal("http://game", GameConfig.GameServerURL);
        // The first placeholder becomes the bundle's name, and the second leaves no segment
        // behind: "Android/{0}/{1}/" ends as "Android/StadiumAssetBundle/".
        Assert.Equal("http://127.0.0.1:1/Android/StadiumAssetBundle/", GameConfig.StadiumAssetBundleURL);
        // The answer itself was good. The error comes from the content address, where no server is
        // expected on port 1.
        ScriptedServer.RunUntil(() => MainManager.Login.QSVCode == GameDefine.eQSVCode.Error);
    }

    [Theory]
    [InlineData(
        """{"Code":1,"globalMsg":{"maintenance":{"messages":{"en":"Soon back"}}}}""", GameDefine.eQSVCode.Checking,
        typeof(Ui_MaintenancePopup))]
    [InlineData("""{"Code":2,"Url":"http://store"}""", GameDefine.eQSVCode.VersionUpdate, typeof(Ui_MessagePopup))]
    [InlineData("""{"Code":3,"Url":"http://game"}""", GameDefine.eQSVCode.Error, typeof(Ui_MessagePopup))]
    [InlineData("<html>", GameDefine.eQSVCode.Error, typeof(Ui_MessagePopup))]
    public void Any_other_answer_leaves_the_servers_alone_and_a_notice_on_screen(
        string text, GameDefine.eQSVCode code, Type notice)
    {
        Start(text);
        // Start has emptied the address, so finding it empty proves that the Url in the rows with
        // code 2 and 3 wasn't taken for the game server's.
        Assert.Equal((code, ""), (MainManager.Login.QSVCode, GameConfig.GameServerURL));

        MainManager.Login.ResourceReady();
        var shown = MainManager.UI.GetCurrentActiveUI();
        Assert.IsType(notice, shown);
        // Back must not close the notice, or the player would get past it. For an update even the
        // answer, which opens the web view, leaves it standing.
        ScreenStand.PressBack();
        if (code == GameDefine.eQSVCode.VersionUpdate)
        {
            ScreenStand.Answer(0);
            Assert.NotNull(MainManager.Popup.GetOpenPopup<Ui_WebViewPopup>());
        }
        Assert.True(shown!.Node.IsActive);
    }

    [Fact]
    public void A_later_check_moves_the_game_to_another_server_but_never_disturbs_a_match_or_a_start()
    {
        Answer("""{"Code":0,"Url":"http://moved","ext":""}""");
        MainManager.Login.ResourceReady();
        MainManager.Login.CheckServer();
        // Nothing has run since the call, so true means that no question was sent. The same check
        // is used below for a match and for the logo.
        Assert.True(MainManager.Login.CheckServerComp);

        MainManager.MyInfo.MyUserInfo = new UserInfo(1, "", 1, 0, 0, 0, 0, true, 0, 0)
        {
            UserSwitchInfo = [new SwitchEntryDto { SwitchId = 5 }],
        };
        MainManager.Network.isInGamePlaying = true;
        MainManager.Login.CheckServer();
        Assert.True(MainManager.Login.CheckServerComp);

        MainManager.Network.isInGamePlaying = false;
        // Every scene is built by a function that does nothing, because the names alone count
        // here.
        World.Current.Scenes.Source = static _ => static _ => { };
        foreach (var (scene, isLeftAlone) in ((string, bool)[])[(SceneNames.Logo, true), (SceneNames.Lobby, false)])
        {
            World.Current.Scenes.Load(scene);
            World.Current.Step();
            MainManager.Login.CheckServer();
            Assert.Equal((scene, isLeftAlone), (World.Current.Scene.Name, MainManager.Login.CheckServerComp));
        }
        // The loop ended in the lobby with its question still open, and this is where the answer
        // arrives.
        ScriptedServer.RunUntil(() => MainManager.Login.CheckServerComp);
        Assert.Equal("http://moved", GameConfig.GameServerURL);

        // The answer finds the player in a match by now.
        Answer("<html>");
        MainManager.Login.CheckServer();
        // Set after the question and before its answer. Outside a match the unreadable text would
        // be a reason for a notice.
        Mode.bIngamePlaying = true;
        ScriptedServer.RunUntil(() => MainManager.Login.CheckServerComp);
        Assert.Null(MainManager.Popup.GetPopup<Ui_MessagePopup>());
        Mode.bIngamePlaying = false;
    }

    [Fact]
    public void Who_comes_back_to_the_title_while_it_signs_him_in_gets_past_it()
    {
        GameContent.Connect(World.Current);
        GameContent.OpenAll();
        Answer("""{"Code":0,"Url":"http://game","ext":""}""");
        World.Current.Scenes.Load(SceneNames.Title);
        World.Current.Run(2);

        // After a restart the player is still known, and he has just come back to the game's window.
        MainManager.MyInfo.MyUserInfo = new UserInfo(1, "", 1, 0, 0, 0, 0, true, 0, 0)
        {
            UserSwitchInfo = [new SwitchEntryDto { SwitchId = 5 }],
        };
        // The order makes the case: the check is still open when the login completes, and it must
        // not hold the player on the title.
        MainManager.Login.CheckServer();
        MainManager.Login.LoginComplete();
        ScriptedServer.RunUntil(() => World.Current.Scene.Name != SceneNames.Title);
    }

    [Fact]
    public void Who_waits_too_long_for_the_game_server_is_told_so()
    {
        GameContent.Connect(World.Current);
        MainManager.Login.ResourceReady();
        MainManager.SendEvent(GameDefine.eEvent.PlatformLoginComplete);

        // While he reads that there is no connection nothing covers it.
        MainManager.Popup.OpenPopup<Ui_MessagePopup>(system: true);
        // Sixty steps make a second, so this is forty seconds without a game server. The system
        // message is kept apart from the ordinary one, which must not have been opened meanwhile.
        World.Current.Run(40 * 60);
        Assert.Null(MainManager.Popup.GetPopup<Ui_MessagePopup>());
        MainManager.Popup.ClosePopup<Ui_MessagePopup>(system: true);
        // Once the system message is gone, another thirty-five seconds are enough for the notice
        // to come.
        World.Current.Run(35 * 60);
        Assert.True(MainManager.Popup.GetPopup<Ui_MessagePopup>()!.BackButtonNotUse);
    }

    /// <summary>
    /// WebStand looks the text up at each request, so a new one counts from the next request on.
    /// </summary>
    private void Answer(string text) => web["API/getserviceinfo.aspx"] = Encoding.UTF8.GetBytes(text);

    private void Start(string text)
    {
        // A value that no answer is expected to set. Without it a code left by an earlier question
        // would end the wait at once.
        const GameDefine.eQSVCode Open = (GameDefine.eQSVCode)99;
        Answer(text);
        GameConfig.GameServerURL = "";
        MainManager.Login.QSVCode = Open;
        MainManager.Login.ConnectServer();
        ScriptedServer.RunUntil(() => MainManager.Login.QSVCode != Open);
    }
}
