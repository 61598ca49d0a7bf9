namespace LateInnings;

/// <summary>Brings the bundles here and keeps them up to date.</summary>
public partial class DownloadManager : Component, ManagerEventHandler
{
    public struct AssetbundleInfo
    {
        public string bundle;
        public Hash128 hash128;
    }

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    /// <summary>Where downloads are kept.</summary>
    private static string DownloadFolder => DataFolder.File("AssetBundles");

    /// <summary>Where the bundles lie that come with the program.</summary>
    private static string BuiltInFolder => Path.Combine(Bundle.Folder, "BaseAssetBundle");

    /// <summary>Opens a bundle that was downloaded before.</summary>
    public void LoadFromLocal(string fileName) => Open(DownloadFolder, fileName);

    /// <summary>Opens a bundle that came with the program.</summary>
    public void LoadFromInCludeLocal(string fileName) => Open(BuiltInFolder, fileName);

    public IEnumerator<Wait> LoadFromLocalAsync(string fileName) => OpenInBackground(DownloadFolder, fileName);

    public IEnumerator<Wait> LoadFromIncludeLocalAsync(string fileName) => OpenInBackground(BuiltInFolder, fileName);

    public IEnumerator<Wait> LoadServerAssetBundleManifest(
        string bundleUrl, string folderName, Action<List<AssetbundleInfo>> callback)
    {
        yield break;
    }

    public void CleanAssetBundleAsset() { }

    public List<AssetbundleInfo>? GetInCludeBundleList() => null;

    public List<AssetbundleInfo>? GetCDNAssetBundleList() => null;

    public List<AssetbundleInfo>? GetExternalBundlelist() => null;

    private static void Open(string folder, string fileName)
    {
        var path = Path.Combine(folder, fileName);
        if (File.Exists(path) && Bundle.Open(path) is { } bundle)
            MainManager.AssetBundle.AddAssetBundle(fileName, bundle);
    }

    private static IEnumerator<Wait> OpenInBackground(string folder, string fileName)
    {
        var load = Bundle.OpenInBackground(Path.Combine(folder, fileName));
        yield return Wait.For(load);
        if (load.Bundle is { } bundle && !MainManager.AssetBundle.CheckAlreadyLoadAssetBundle(fileName))
            MainManager.AssetBundle.AddAssetBundle(fileName, bundle);
    }
}
