using System.Globalization;

namespace LateInnings;

/// <summary>Files on their way here: which are missing, how large they are, and their download.</summary>
public partial class DownloadManager
{
    private readonly List<DownLoadAssetDataInfo> DownLoadAssetDatas = [];

    /// <summary>A bundle of this name was downloaded, and there is something in it.</summary>
    public bool isDownloadAssetBundle(string name) =>
        new FileInfo(Path.Combine(DownloadFolder, name + GameConfig.AssetBundleExtension)) is { Exists: true, Length: > 0 };

    /// <summary>Deletes all downloads. The next start fetches them again.</summary>
    public void CleanAssetBundleAsset()
    {
        try
        {
            if (Directory.Exists(DownloadFolder))
                Directory.Delete(DownloadFolder, recursive: true);
            Log.Info("Successfull remove Cache");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"Cache in use: {error.Message}");
        }
    }

    private static string TextOf(string key) => MainManager.Localization.GetLocalizationIncludeBuild(key);

    /// <summary>Asks before so much is fetched. Whatever else closes the question is a no.</summary>
    private static void AskToDownload(long bytes, string costs, Action yes, Action no)
    {
        if (MainManager.Popup.OpenPopup<Ui_MessagePopup>() is not { } popup)
        {
            yes();
            return;
        }
        var megabytes = Math.Max(0.1f, bytes / 1024f / 1024f);
        var size = string.Format(CultureInfo.InvariantCulture, TextOf("Info.ResourceSize"), megabytes);
        popup.SetMessagePopupNonBuddleNoExitButton(
            TextOf("PopupTitle.ResourceDownload"),
            $"{TextOf("Info.ResourceDownload")}\n{size}\n{costs}",
            [
                new(TextOf("ButtonTxt.Cancel"), Ui_MessagePopup.ButtonSelection.Red, Ui_MessagePopup.CloseMessage),
                new(TextOf("ButtonTxt.Ok"), Ui_MessagePopup.ButtonSelection.Blue, () =>
                {
                    popup.SetCloseEvent(null);
                    Ui_MessagePopup.CloseMessage();
                    yes();
                }),
            ]);
        popup.SetCloseEvent(no);
    }

    private static void SendProgress(float progress, string state) => MainManager.SendEvent(
        GameDefine.eEvent.AssetDownloadUpdate, new GameDefine.EventParam { floatValue = [progress], strValue = [state] });

    /// <summary>The file in this very version was stored here, and nothing has damaged it since.</summary>
    private bool IsStored(string fileName, Hash128 hash) =>
        isDownloadAssetBundle(Path.GetFileNameWithoutExtension(fileName)) && IsKnown(fileName, hash)
        && IsWhole(Path.Combine(DownloadFolder, fileName), hash);

    private static bool IsWhole(string path, Hash128 hash)
    {
        try
        {
            return Hash128.Of(File.ReadAllBytes(path)) == hash;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{path} can't be read: {error.Message}");
            return false;
        }
    }

    private static bool IsKnown(string fileName, Hash128 hash) => Hash128.Parse(Preferences.GetText(fileName)) == hash;

    /// <summary>Queues those bundles of a folder that aren't here, or only in another version.</summary>
    private void Enqueue(List<AssetbundleInfo> bundles, string bundleUrl, string folder)
    {
        Directory.CreateDirectory(DownloadFolder);
        foreach (var (name, hash) in bundles.Select(static one => (one.bundle, one.hash128)))
        {
            if (!IsStored(name, hash))
                DownLoadAssetDatas.Add(new($"{bundleUrl}{folder}/", DownloadFolder, name, hash, folder));
        }
    }

    /// <summary>Tells the length of all queued files together; nothing when a server doesn't say.</summary>
    private IEnumerator<Wait> MeasureQueue(Action<long> tell)
    {
        var total = 0L;
        foreach (var file in DownLoadAssetDatas.ToArray())
        {
            var call = WebCall.Head(file.url + file.fileName).Send(this);
            yield return Wait.For(call);
            if (call.Outcome != WebOutcome.Success)
                yield break;
            var length = call.AnswerHeaders.GetValueOrDefault("Content-Length");
            total += long.TryParse(length, CultureInfo.InvariantCulture, out var bytes) ? bytes : 0;
        }
        tell(total);
    }

    /// <summary>
    /// Brings one file of the queue here. Its version is noted when it is stored, so that a broken download begins anew the
    /// next time.
    /// </summary>
    private IEnumerator<Wait> SaveAndDownload(DownLoadAssetDataInfo[] queue, int before)
    {
        var (file, state) = (queue[before], TextOf("LoadTxt.Loading"));
        var call = WebCall.Get(file.url + file.fileName).Send(this);
        while (!call.IsOver)
        {
            SendProgress((before + call.Progress) / queue.Length, state);
            yield return Wait.Step;
        }

        var world = World.Current;
        var check = world.Meanwhile(() => call.Outcome == WebOutcome.Success && Hash128.Of(call.Bytes) == file.AssetHash);
        yield return Wait.Until(() => check.IsCompleted);
        if (!check.Result)
        {
            Log.Warn($"{call.Address} didn't come whole: {(call.Error != "" ? call.Error : $"status {call.Status}")}");
            TellTrouble(file.fileName, "Popup.Title.ConnectionError", "Info.DisconnectServer");
            yield break;
        }

        var writing = world.Meanwhile(() => DataFolder.Write(Path.Combine(file.localPath, file.fileName), call.Bytes));
        yield return Wait.Until(() => writing.IsCompleted);
        if (writing.Exception is { } error)
        {
            Log.Error($"SaveAndDownload Exception : {file.fileName} can't be stored", error);
            TellTrouble(file.fileName, "PopupTitle.Space", "Info.Space");
            yield break;
        }

        Preferences.Set(file.fileName, file.AssetHash.ToString());
        Preferences.Save();
        Log.Info($"{file.fileName} is download complete!");
        if (MainManager.AssetBundle.CheckAlreadyLoadAssetBundle(file.fileName))
            yield return Run(LoadFromLocalAsync(file.fileName));
    }

    /// <summary>
    /// Tells why a file didn't come. When the game can't do without it, the message leads to a new start. A match isn't
    /// disturbed for a stadium: the next tap on it asks again.
    /// </summary>
    private void TellTrouble(string fileName, string title, string text)
    {
        if (!CanDoWithout(fileName))
            Ui_MessagePopup.NotifyIncludeByKey(title, text, MainManager.RestartGame);
        else if (!MainManager.Network.IsMatchUnderWay)
            Ui_MessagePopup.Notify(TextOf(title), TextOf(text));
    }

    /// <summary>A file on its way: where it comes from, where it goes, and its version.</summary>
    private readonly record struct DownLoadAssetDataInfo(
        string url, string localPath, string fileName, Hash128 AssetHash, string folderName);
}
