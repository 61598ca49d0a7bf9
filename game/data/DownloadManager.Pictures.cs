namespace LateInnings;

public partial class DownloadManager
{
    public Sprite? GetDownloadSprite(string textureName) => null;

    public IEnumerator<Wait> LoadPNRTexture(string textureName)
    {
        yield break;
    }

    public IEnumerator<Wait> LoadFromLocalEditorAsync(string folder, string fileName)
    {
        yield break;
    }

    public IEnumerator<Wait> LoadFromLocalShopEditorAsync(string folder, string fileName)
    {
        yield break;
    }

    public void GetNoticeAndEvent(Action<GameConfig.GameNoticeData> callback) { }

    public IEnumerator<Wait> GetNoticeAndEventEx(Action<GameConfig.GameNoticeData> callback)
    {
        yield break;
    }
}
