namespace LateInnings;

public partial class DownloadManager
{
    public bool isDownloadAssetBundle(string name) => false;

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
