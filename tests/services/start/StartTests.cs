/*
 * Plays the real game against the real servers, with a data folder of its own for each test.
 * EnterLobby sets the trials, points the game at the stand, loads the logo scene and answers the
 * first question, after which a test sends requests and reads the player's state. Nothing moves by
 * itself: WaitFor steps the current World until its condition holds. The game keeps much of its
 * state in statics and the stand is shared, so tests put back what they changed.
 */
namespace LateInnings.Tests;

/// <summary>The game itself, from its logo to the lobby, with the real servers.</summary>
public sealed class StartTests(ServicesStand stand) : IClassFixture<ServicesStand>, IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("player").FullName;

    public void Dispose()
    {
        // The server list is static and would otherwise reach the next test.
        Network.Servers = [];
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void The_first_start_fetches_everything_and_the_second_nothing()
    {
        EnterLobby("""{ "Newcomers": { "IsTutorialDone": true, "Switches": [1, 2, 3, 4] } }""");
        var bundles = FindDownloads();
        Assert.Contains("uiwindow.dvrn", bundles.Keys);
        var player = MainManager.MyInfo.GetUserID();
        Assert.NotEqual(0, player);

        MainManager.RestartGame();
        // The lobby has to be left first; without this wait the next one could be satisfied by the
        // lobby from before the restart.
        WaitFor(static () => !IsInLobby);
        WaitFor(static () => IsInLobby);
        // Names and write times are both compared, so a bundle that was fetched again under the
        // same name would show.
        Assert.Equal(bundles, FindDownloads());
        Assert.Equal(player, MainManager.MyInfo.GetUserID());
        stand.Try(null);
    }

    [Fact]
    public void What_the_player_does_reaches_the_servers_and_comes_back()
    {
        EnterLobby("""{ "Newcomers": { "Trophies": 100, "IsTutorialDone": true, "Battles": 7 } }""");
        var (network, player) = (MainManager.Network, MainManager.MyInfo);
        WaitFor(() => player.TrophyRoadDatas != null);
        var (coins, gems) = (player.GetUserGameMoney(), player.GetUserCash());

        network.REQ_ProfileUpdate("Otis", 2, 3, 4, 5, useCash: false);
        network.REQ_UserPortraitUpdate(3);
        network.REQ_UserNationalFlagUpdate("kr");
        network.REQ_PushSwitch(71, false);
        network.REQ_TutorialComplete();
        // Newcomers start with 100 trophies here, so the steps up to 100 can be claimed; steps
        // with reward type 0 give nothing.
        var road = player.TrophyRoadDatas!.Where(static step => step is { RewardType: not 0, TrophyValue: <= 100 }).ToArray();
        foreach (var step in road)
        {
            network.REQ_TakeUserTrophyRoadReward(step.TrophyValue, 0);
        }

        RecordUtil.AddRecord(51, 3, 1);
        RecordUtil.SaveRecord();
        // Nothing under way and nothing queued: only then have all changes reached the servers,
        // and the fresh read below can't overtake them.
        WaitFor(static () => MainManager.Network is { SendPacket: null, packetQueue.Count: 0 });

        network.REQ_GetMyinfo();
        // Statistics that couldn't be fetched at the start are neither lost nor overwritten by those of the next match.
        RecordUtil.userRecord = new UserRecord();
        RecordUtil.AddRecord(51, 3, 1);
        RecordUtil.SaveRecord();
        // One from the record saved before and one from the new record make 2, so the server's
        // value was added to and not replaced.
        WaitFor(static () => RecordUtil.GetG(51, false) == "2");
        // The values come from different requests: 2 and 5 are the second and last numbers of the
        // profile update, 3 is the portrait.
        Assert.Equal(("Otis", 2, 5, 3, "kr"), (
            player.GetUserNickName(), player.GetUserUniformIndex(), player.GetUserUniformLogoIndex(),
            player.GetUserPortraitType(), player.GetUserNationalFlag()));
        Assert.True(player.GetMyTutorialComplete() && player.GetUserSwitchInfo(71) is { IsPushed: true });
        Assert.NotEmpty(road);
        Assert.Equal(0, player.GetTrophyRoadRewardReceiveAbleCount());
        // Rewards may be coins or gems, so it is enough that one of the two has changed.
        Assert.NotEqual((coins, gems), (player.GetUserGameMoney(), player.GetUserCash()));
        stand.Try(null);
    }

    [Fact]
    public void Development_calls_are_answered_only_during_trials()
    {
        EnterLobby("""{ "Newcomers": { "IsTutorialDone": true, "Switches": [1, 2, 3, 4] }, "Offer": 0 }""");
        var (network, window, before) = (MainManager.Network, new QuitCounter(), Device.Host);
        Device.Host = window;
        try
        {
            // The chests must have been fetched and the line be idle, or an empty slot would prove
            // nothing.
            WaitFor(() => network.chestCheck && network.SendPacket == null);
            Assert.Equal(0, network.chestSlot1);
            network.REQ_DevAddPvpChest();
            WaitFor(() => network.chestSlot1 != 0);
            network.REQ_ResetFieldBonusThisSeason();
            // During trials the answer to this call makes the game quit, which the counter records
            // instead of closing anything.
            WaitFor(() => window.Quits == 1);

            stand.Try(null);
            network.REQ_ResetFieldBonusThisSeason();
            // With the trials gone, the same call ends in a message popup and the count of quits
            // stays at 1.
            WaitFor(static () => Question != null);
            Assert.Equal(1, window.Quits);
        }
        finally
        {
            // The host is static, so it is put back even when a check above fails.
            Device.Host = before;
        }
    }

    private void EnterLobby(string trials)
    {
        stand.Try(trials);
        (GameConfig.ServiceAddress, GameConfig.NoticeAddress) =
            (stand.Services.Addresses.Information, stand.Services.Addresses.Notices);
        DataFolder.Path = _folder;
        GameContent.Connect(new World());
        World.Current.Scenes.Load(SceneNames.Logo);
        // On a first start the game stops at a popup; its blue button must be clicked before the
        // way to the lobby goes on.
        WaitFor(static () => Question != null);
        Question!.BlueButton.Click();
        WaitFor(static () => IsInLobby);
    }

    /// <summary>
    /// The scene alone isn't enough: the title window can still lie over the lobby.
    /// </summary>
    private static bool IsInLobby =>
        World.Current.Scene.Name == SceneNames.Lobby && MainManager.UI.GetUIWindow<UITitle>() == null;

    private static Ui_MessagePopup? Question => MainManager.Popup.GetOpenPopup<Ui_MessagePopup>();

    private static void WaitFor(Func<bool> condition)
    {
        for (var end = DateTime.UtcNow.AddSeconds(60); !condition();)
        {
            // After 60 seconds the test fails and names the scene and the text of an open popup,
            // which usually tells where the game got stuck.
            Assert.True(DateTime.UtcNow < end, $"still in {World.Current.Scene.Name}: {Question?.PopupDesc.Text}");
            Thread.Sleep(1);
            World.Current.Step();
        }
    }

    private Dictionary<string, DateTime> FindDownloads() => new DirectoryInfo(Path.Combine(_folder, "AssetBundles")).GetFiles()
        .ToDictionary(static file => file.Name, static file => file.LastWriteTimeUtc);

    private sealed class QuitCounter : IDeviceHost
    {
        public int Quits { get; private set; }

        public void Quit() => Quits++;
    }
}
