namespace LateInnings;

/// <summary>What every start begins with: all bundles in the server's version, texts and tables.</summary>
public partial class DownloadManager
{
    /// <summary>
    /// Fetches what changed, after a question, and opens everything. The callback hears whether the game can go on. It hears
    /// nothing when the player has been told already what is wrong, and starts anew from there.
    /// </summary>
    public IEnumerator<Wait> CheckHaveAssetbundle(string bundleUrl, string folderName, Action<bool> callback)
    {
        // A start that was given up may have left something under way.
        StopRoutines();
        ShopDownloadList.Clear();
        InCludeBundleList = [];
        LoadInCludeAssetBundleManifest(list => InCludeBundleList = list);
        yield return Run(LoadServerAssetBundleManifest(bundleUrl, folderName, list => CDNAssetBundleList = list));

        var isFirst = !Directory.Exists(DownloadFolder);
        ExternalBundlelist = FindChanged();
        DownLoadAssetDatas.Clear();
        Enqueue(ExternalBundlelist, bundleUrl, folderName);
        if (DownLoadAssetDatas.Count > 0)
        {
            long? size = null;
            yield return Run(MeasureQueue(total => size = total));
            if (size is not { } bytes)
            {
                callback(false);
                yield break;
            }

            yield return MainManager.Login.UntilTitle;
            var isAgreed = false;
            var costs = TextOf("Info.WifiUse") + TextOf("Info.DownloadWarning");
            AskToDownload(bytes, costs, () => isAgreed = true, MainManager.RestartGame);
            yield return Wait.Until(() => isAgreed);
        }
        yield return Run(AssetBundleDownloadProcess(isFirst, callback));
    }

    /// <summary>Tells which bundles the program can't do without; a damaged installation doesn't say.</summary>
    private static void LoadInCludeAssetBundleManifest(Action<List<AssetbundleInfo>> result)
    {
        if (Bundle.Open(Path.Combine(BuiltInFolder, "BaseAssetBundle")) is { } manifest)
            result(ReadManifest(manifest));
    }

    /// <summary>For each bundle of the program the server's version of it, where that is another.</summary>
    private List<AssetbundleInfo> FindChanged() =>
    [
        .. InCludeBundleList.SelectMany(own => CDNAssetBundleList
            .Where(other => other.bundle == own.bundle && other.hash128 != own.hash128).Take(1)),
    ];

    private IEnumerator<Wait> AssetBundleDownloadProcess(bool isFirst, Action<bool> callback)
    {
        yield return Run(LoadLoacalizeTable());
        var queue = DownLoadAssetDatas.ToArray();
        for (var i = 0; i < queue.Length; i++)
        {
            yield return Run(SaveAndDownload(queue, i));
            if (!CanDoWithout(queue[i].fileName))
                yield break;
            if (isFirst)
                CountDownload(i + 1);
        }
        DownLoadAssetDatas.Clear();

        foreach (var own in InCludeBundleList)
        {
            if (!MainManager.AssetBundle.CheckAlreadyLoadAssetBundle(own.bundle))
                yield return Run(OpenInBackground(FolderOf(own.bundle), own.bundle));
        }
        yield return Run(LoadGameDatabase());
        Run(LoadTooTipImage());
        callback(MainManager.AssetBundle.CheckAlreadyLoadAssetBundle("gamedatabase.dvrn")
            && InCludeBundleList.Count > 0
            && InCludeBundleList.TrueForAll(own => MainManager.AssetBundle.CheckAlreadyLoadAssetBundle(own.bundle)));
    }

    private IEnumerator<Wait> LoadLoacalizeTable() =>
        FetchIntoMemory(GameConfig.AssetBundleUrl + "Localization/", "localization.dvrn");

    private IEnumerator<Wait> LoadGameDatabase()
    {
        yield return Run(FetchIntoMemory(GameConfig.AssetBundleUrl + "GameDatabase/", "gamedatabase.dvrn"));
        MainManager.Database.ClearGameData();
    }

    /// <summary>Brings a bundle that is never stored here.</summary>
    /// <param name="folderUrl">The server's address for its folder.</param>
    /// <param name="fileName">Its name there and here.</param>
    /// <param name="version">To be noted, so that it is fetched only when it has changed; without one it always is.</param>
    private IEnumerator<Wait> FetchIntoMemory(string folderUrl, string fileName, Hash128? version = null)
    {
        var call = WebCall.Get(folderUrl + fileName).Send(this);
        yield return Wait.For(call);
        if (Open(call, fileName) is not { } bundle)
            yield break;
        if (version is { } hash)
            Preferences.Set(fileName, hash.ToString());
        Register(fileName, bundle);
    }

    private void CountDownload(int number)
    {
        if (number == CDNAssetBundleList.Count / 2)
            MainManager.Platform.FirebaseLogEvent("Resource_01");
        else if (number == CDNAssetBundleList.Count)
            MainManager.Platform.FirebaseLogEvent("Resource_02");
    }

    /// <summary>
    /// Where the version lies that holds: among the downloads when the server's is another, else with the program. What is
    /// missing there may still lie in the other place.
    /// </summary>
    private string FolderOf(string fileName)
    {
        var changed = ExternalBundlelist.FindIndex(other => other.bundle == fileName);
        var isDownload = changed >= 0 && IsStored(fileName, ExternalBundlelist[changed].hash128);
        return isDownload || !File.Exists(Path.Combine(BuiltInFolder, fileName)) ? DownloadFolder : BuiltInFolder;
    }

    /// <summary>There is some version of the file here, or the start doesn't need it.</summary>
    private bool CanDoWithout(string fileName) =>
        !InCludeBundleList.Exists(own => own.bundle == fileName) || File.Exists(Path.Combine(FolderOf(fileName), fileName));
}
