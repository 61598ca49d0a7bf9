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

    public void LoadFromLocal(string fileName) { }

    public void LoadFromInCludeLocal(string fileName) { }

    public IEnumerator<Wait> LoadFromLocalAsync(string fileName)
    {
        yield break;
    }

    public IEnumerator<Wait> LoadFromIncludeLocalAsync(string fileName)
    {
        yield break;
    }

    public IEnumerator<Wait> LoadServerAssetBundleManifest(
        string bundleUrl, string folderName, Action<List<AssetbundleInfo>> callback)
    {
        yield break;
    }

    public void CleanAssetBundleAsset() { }

    public List<AssetbundleInfo>? GetInCludeBundleList() => null;

    public List<AssetbundleInfo>? GetCDNAssetBundleList() => null;

    public List<AssetbundleInfo>? GetExternalBundlelist() => null;
}
