namespace LateInnings;

public partial class DownloadManager
{
    /// <summary>A bundle of this name was downloaded, and there is something in it.</summary>
    public bool isDownloadAssetBundle(string name) =>
        new FileInfo(Path.Combine(DownloadFolder, name + GameConfig.AssetBundleExtension)) is { Exists: true, Length: > 0 };

    public IEnumerator<Wait> IsCheckAdditionalDownloads(string bundleUrl, string folder, Action<bool> callback)
    {
        yield break;
    }

    public IEnumerator<Wait> CheckHaveStadiumAssetBundle(
        string bundleUrl, string folder, bool isFaceDownload, int stadium, long size, Type caller)
    {
        yield break;
    }
}
