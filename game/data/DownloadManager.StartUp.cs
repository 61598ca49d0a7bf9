namespace LateInnings;

public partial class DownloadManager
{
    public IEnumerator<Wait> CheckHaveAssetbundle(string bundleUrl, string folderName, Action<bool> callback)
    {
        yield break;
    }
}
