namespace LateInnings;

/// <summary>The looks of single products. They are kept in memory only, as long as the game runs.</summary>
public partial class DownloadManager
{
    private readonly HashSet<string> ShopDownloadList = [];

    /// <summary>Fetches what a product looks like. The callback hears whether something new is here.</summary>
    public IEnumerator<Wait> CheckExtraShopProduct(string bundleUrl, string folder, string objectName, Action<bool> callback)
    {
        yield return Run(LoadServerAssetBundleManifest(bundleUrl, folder, list => CDNAssetBundleList = list));
        var fileName = objectName.ToLowerInvariant() + GameConfig.AssetBundleExtension;
        var listed = CDNAssetBundleList.FindIndex(one => one.bundle == fileName);
        var isNew = listed >= 0 && !(IsOpen(fileName) && IsKnown(fileName, CDNAssetBundleList[listed].hash128));
        if (isNew)
        {
            yield return Run(NotSaveDownload(
                new($"{bundleUrl}{folder}/", "", fileName, CDNAssetBundleList[listed].hash128, folder)));
        }
        callback(isNew && IsOpen(fileName));
    }

    /// <summary>Opens what a product looks like from where the content host of this machine has it.</summary>
    public IEnumerator<Wait> LoadFromLocalShopEditorAsync(string folder, string fileName) =>
        FetchOnce(fileName, LoadFromLocalEditorAsync(folder, fileName));

    private static bool IsOpen(string fileName) => MainManager.AssetBundle.CheckAlreadyLoadAssetBundle(fileName);

    private IEnumerator<Wait> NotSaveDownload(DownLoadAssetDataInfo file) =>
        FetchOnce(file.fileName, FetchIntoMemory(file.url, file.fileName, file.AssetHash));

    /// <summary>Whoever asks for a bundle that is on its way waits for its end, good or bad.</summary>
    private IEnumerator<Wait> FetchOnce(string fileName, IEnumerator<Wait> fetch)
    {
        if (!ShopDownloadList.Add(fileName))
        {
            yield return Wait.Until(() => !ShopDownloadList.Contains(fileName));
            yield break;
        }
        yield return Run(fetch);
        ShopDownloadList.Remove(fileName);
    }
}
