/*
 * Runs the client's own code against the stand's services and steps its world by hand on the
 * test's thread. The test points the client's static settings at the stand and at an empty folder,
 * loads the logo, confirms the popup and waits for the lobby, then restarts and compares. WaitFor
 * calls Step between two looks at its condition. Since the settings are static, Dispose empties
 * the server list before it deletes the folder.
 */
namespace LateInnings.Tests;

/// <summary>The game itself, from its logo to the lobby, with the real servers.</summary>
public sealed class StartTests(ServicesStand stand) : IClassFixture<ServicesStand>, IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("player").FullName;

    public void Dispose()
    {
        Network.Servers = [];
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void The_first_start_fetches_everything_and_the_second_nothing()
    {
        stand.Try("""{ "Newcomers": { "IsTutorialDone": true, "Switches": [1, 2, 3, 4] } }""");
        (GameConfig.ServiceAddress, GameConfig.NoticeAddress) =
            (stand.Services.Addresses.Information, stand.Services.Addresses.Notices);
        DataFolder.Path = _folder;
        GameContent.Connect(new World());
        World.Current.Scenes.Load(SceneNames.Logo);

        WaitFor(static () => Question != null);
        Question!.BlueButton.Click();
        WaitFor(static () => IsInLobby);
        var bundles = FindDownloads();
        Assert.Contains("uiwindow.dvrn", bundles.Keys);
        var player = MainManager.MyInfo.GetUserID();
        Assert.NotEqual(0, player);

        MainManager.RestartGame();
        // The lobby has to be left first, or the next wait would be content with the one from
        // before the restart.
        WaitFor(static () => !IsInLobby);
        WaitFor(static () => IsInLobby);
        // Names and write times are compared, so a file that was fetched again shows even if its
        // content is the same.
        Assert.Equal(bundles, FindDownloads());
        Assert.Equal(player, MainManager.MyInfo.GetUserID());
        stand.Try(null);
    }

    /// <summary>
    /// The title window can still be there when the scene is already the lobby, so both are
    /// checked.
    /// </summary>
    private static bool IsInLobby =>
        World.Current.Scene.Name == SceneNames.Lobby && MainManager.UI.GetUIWindow<UITitle>() == null;

    private static Ui_MessagePopup? Question =>
        MainManager.Popup.GetPopup<Ui_MessagePopup>() is { Node.IsActive: true } popup ? popup : null;

    private static void WaitFor(Func<bool> condition)
    {
        // The condition is checked before the first step, and each wait has 60 seconds of its own.
        for (var end = DateTime.UtcNow.AddSeconds(60); !condition();)
        {
            Assert.True(DateTime.UtcNow < end, $"still in {World.Current.Scene.Name}: {Question?.PopupDesc.Text}");
            Thread.Sleep(1);
            World.Current.Step();
        }
    }

    private Dictionary<string, DateTime> FindDownloads() => new DirectoryInfo(Path.Combine(_folder, "AssetBundles")).GetFiles()
        .ToDictionary(static file => file.Name, static file => file.LastWriteTimeUtc);
}
