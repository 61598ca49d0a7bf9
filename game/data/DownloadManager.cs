namespace LateInnings;

/// <summary>Brings the bundles here and keeps them up to date.</summary>
public partial class DownloadManager : Component, ManagerEventHandler
{
    private const string ManifestAsset = "AssetbundleManifest";
    private const int SecondsToAnswer = 10;

    /// <summary>What the program asks for at every start.</summary>
    private List<AssetbundleInfo> InCludeBundleList = [];
    /// <summary>What the server lists in the folder that was asked for last.</summary>
    private List<AssetbundleInfo> CDNAssetBundleList = [];
    /// <summary>Those of the first that the server has in another version.</summary>
    private List<AssetbundleInfo> ExternalBundlelist = [];

    /// <summary>Where the bundles lie that come with the program.</summary>
    public static string BuiltInFolder { get; set; } = Path.Combine(Bundle.Folder, "BaseAssetBundle");

    /// <summary>Where downloads are kept.</summary>
    private static string DownloadFolder => DataFolder.File("AssetBundles");

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        if (manager_event == GameDefine.eEvent.DestroyManager)
            Node.Destroy();
        else if (manager_event == GameDefine.eEvent.NoHaveAssetBundle && parameter is { strValue: [var fileName, ..] })
            Run(LoadFromLocalAsync(fileName));
    }

    /// <summary>Opens a bundle that was downloaded before.</summary>
    public void LoadFromLocal(string fileName) => Open(DownloadFolder, fileName);

    /// <summary>Opens a bundle that came with the program.</summary>
    public void LoadFromInCludeLocal(string fileName) => Open(BuiltInFolder, fileName);

    public IEnumerator<Wait> LoadFromLocalAsync(string fileName) => OpenInBackground(DownloadFolder, fileName);

    public IEnumerator<Wait> LoadFromIncludeLocalAsync(string fileName) => OpenInBackground(BuiltInFolder, fileName);

    /// <summary>Opens a bundle from where the content host of this machine has it.</summary>
    public IEnumerator<Wait> LoadFromLocalEditorAsync(string folder, string fileName) =>
        OpenInBackground(Path.Combine(GameContent.HostFolder, folder), fileName);

    /// <summary>Asks a server what it has in a folder; the list is empty when it doesn't say.</summary>
    public IEnumerator<Wait> LoadServerAssetBundleManifest(
        string bundleUrl, string folderName, Action<List<AssetbundleInfo>> callback)
    {
        var call = WebCall.Get($"{bundleUrl}{folderName}/{folderName}", SecondsToAnswer).Send(this);
        yield return Wait.For(call);
        callback(ReadManifest(Open(call, folderName)));
    }

    public List<AssetbundleInfo> GetInCludeBundleList() => InCludeBundleList;

    public List<AssetbundleInfo> GetCDNAssetBundleList() => CDNAssetBundleList;

    public List<AssetbundleInfo> GetExternalBundlelist() => CDNAssetBundleList;

    private static List<AssetbundleInfo> ReadManifest(Bundle? manifest)
    {
        var listed = manifest?.Load<BundleManifest>(ManifestAsset)?.Bundles ?? [];
        manifest?.Close(withAssets: false);
        return
        [
            .. listed.Where(static one => IsBundleName(one.Name))
                .Select(static one => new AssetbundleInfo { bundle = one.Name, hash128 = one.Hash }),
        ];
    }

    /// <summary>Names come from a server and become files here: none may lead out of the folder of the downloads.</summary>
    private static bool IsBundleName(string name) => name.EndsWith(GameConfig.AssetBundleExtension, StringComparison.Ordinal)
        && name.IndexOfAny(['/', '\\', ':']) < 0 && name == Path.GetFileName(name);

    private static void Open(string folder, string fileName)
    {
        var path = Path.Combine(folder, fileName);
        if (File.Exists(path) && Bundle.Open(path) is { } bundle)
            Register(fileName, bundle);
    }

    private static IEnumerator<Wait> OpenInBackground(string folder, string fileName)
    {
        var load = Bundle.OpenInBackground(Path.Combine(folder, fileName));
        yield return Wait.For(load);
        if (load.Bundle is { } bundle)
            Register(fileName, bundle);
    }

    /// <summary>The bundle that a request brought, or null.</summary>
    private static Bundle? Open(WebCall call, string fileName)
    {
        if (call.Outcome != WebOutcome.Success)
        {
            Log.Warn($"{call.Address} didn't come: {(call.Error != "" ? call.Error : $"status {call.Status}")}");
            return null;
        }
        try
        {
            return Bundle.Open(fileName, call.Bytes);
        }
        catch (InvalidDataException error)
        {
            Log.Warn($"{call.Address} is no bundle: {error.Message}");
            return null;
        }
    }

    /// <summary>Offers a bundle to the game, in place of an older one of its name.</summary>
    private static void Register(string fileName, Bundle bundle)
    {
        if (!MainManager.AssetBundle.AddAssetBundle(fileName, bundle))
            MainManager.AssetBundle.ChangeAssetBundle(fileName, bundle);
    }

    /// <summary>A bundle that a manifest lists.</summary>
    public struct AssetbundleInfo
    {
        public string bundle;
        public Hash128 hash128;
    }
}
