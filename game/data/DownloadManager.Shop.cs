namespace LateInnings;

public partial class DownloadManager
{
    public IEnumerator<Wait> CheckExtraShopProduct(string bundleUrl, string folder, string objectName, Action<bool> callback)
    {
        yield break;
    }
}
