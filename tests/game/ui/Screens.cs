using System.IO.Compression;

namespace LateInnings.Tests.Ui;

/// <summary>A window without any content that remembers what it heard.</summary>
public class PlainWindow : UIWindow
{
    public List<GameDefine.eUIEvnet> Heard { get; } = [];

    public Action? OnEvent { get; set; }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        Heard.Add(uiEvent);
        OnEvent?.Invoke();
    }
}

public class FirstWindow : PlainWindow;

public class SecondWindow : PlainWindow;

public class WindowWithoutLayout : UIWindow;

public class PlainPopup : UIPopup;

/// <summary>A world with the game's own popups and a few windows for tests.</summary>
public sealed class ScreenStand : IDisposable
{
    private readonly PlayerStand stand = new();

    public ScreenStand()
    {
        GameContent.Connect(World.Current);
        Mode.bIngamePlaying = false;
        Open("uiwindow", nameof(FirstWindow), nameof(SecondWindow), nameof(Ui_StartGuide));
        Open(
            "uipopup", nameof(PlainPopup), nameof(Ui_PlayerInfoPopup), nameof(Ui_SeasonOpenPopup));
    }

    public void Dispose() => stand.Dispose();

    public static void PressBack()
    {
        TouchInput.Current.Press(Key.Back);
        World.Current.Step();
    }

    /// <summary>Clicks the button of the present message that stands in this place.</summary>
    public static void Answer(int button) =>
        MainManager.Popup.GetPopup<Ui_MessagePopup>()!.ButtonLayout.Children[button].Get<Button>()!.Click();

    /// <summary>Adds empty screens of these classes to those that come with the program.</summary>
    private static void Open(string bundle, params string[] classes)
    {
        var content = new MemoryStream();
        var path = Path.Combine(GameContent.HostFolder, "BaseAssetBundle", bundle + ".dvrn");
        if (File.Exists(path))
            content.Write(File.ReadAllBytes(path));
        using (var archive = new ZipArchive(content, ZipArchiveMode.Update, leaveOpen: true))
        {
            foreach (var name in classes)
            {
                using var writer = new StreamWriter(archive.CreateEntry(name + ".xml").Open());
                writer.Write($"<{name}/>");
            }
        }
        MainManager.AssetBundle.AddAssetBundle(bundle + ".dvrn", Bundle.Open(bundle, content.ToArray()));
    }
}
