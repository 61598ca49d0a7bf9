namespace LateInnings;

/// <summary>The looks of single products. They are kept in memory only, as long as the game runs.</summary>
public partial class DownloadManager
{
    /// <summary>All products of a catalogue are asked for within this time, and one list of the server serves them.</summary>
    private const float ListSeconds = 5;

    private readonly HashSet<string> ShopDownloadList = [];
    private List<AssetbundleInfo> products = [];
    private (string Address, Routine Asking, double Until)? listing;

    /// <summary>Fetches what a product looks like. The callback hears whether something new is here.</summary>
    public IEnumerator<Wait> CheckExtraShopProduct(string bundleUrl, string folder, string objectName, Action<bool> callback)
    {
        yield return ListProducts(bundleUrl, folder);
        var fileName = objectName.ToLowerInvariant() + GameConfig.AssetBundleExtension;
        var product = products.Find(one => one.bundle == fileName);
        var isNew = product.bundle != null && !(IsOpen(fileName) && IsKnown(fileName, product.hash128));
        if (isNew)
            yield return Run(NotSaveDownload(new($"{bundleUrl}{folder}/", "", fileName, product.hash128, folder)));
        callback(isNew && IsOpen(fileName));
    }

    /// <summary>Opens what a product looks like from where the content host of this machine has it.</summary>
    public IEnumerator<Wait> LoadFromLocalShopEditorAsync(string folder, string fileName) =>
        FetchOnce(fileName, LoadFromLocalEditorAsync(folder, fileName));

    private static bool IsOpen(string fileName) => MainManager.AssetBundle.CheckAlreadyLoadAssetBundle(fileName);

    private Routine ListProducts(string bundleUrl, string folder)
    {
        var address = bundleUrl + folder;
        if (listing is { } last && last.Address == address && Clock.Real < last.Until
            && (products.Count > 0 || !last.Asking.IsOver))
            return last.Asking;
        var asking = Run(LoadServerAssetBundleManifest(bundleUrl, folder, list => products = list));
        listing = (address, asking, Clock.Real + ListSeconds);
        return asking;
    }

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
