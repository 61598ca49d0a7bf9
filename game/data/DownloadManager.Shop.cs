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

    private static bool IsOpen(string fileName) => MainManager.AssetBundle.CheckAlreadyLoadAssetBundle(fileName);

    /// <summary>Fetches a bundle into memory. Whoever asks for one that is on its way waits for its end, good or bad.</summary>
    private IEnumerator<Wait> NotSaveDownload(DownLoadAssetDataInfo file)
    {
        if (!ShopDownloadList.Add(file.fileName))
        {
            yield return Wait.Until(() => !ShopDownloadList.Contains(file.fileName));
            yield break;
        }

        var call = WebCall.Get(file.url + file.fileName).Send(this);
        yield return Wait.For(call);
        if (Open(call, file.fileName) is { } bundle)
        {
            Preferences.Set(file.fileName, file.AssetHash.ToString());
            Register(file.fileName, bundle);
        }
        ShopDownloadList.Remove(file.fileName);
    }
}
