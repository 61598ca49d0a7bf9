namespace LateInnings;

/// <summary>Single pictures from the content host, and the list of news.</summary>
public partial class DownloadManager
{
    private readonly List<GameConfig.PNRTextureInfo> DownLoadTextureList = [];

    /// <summary>A picture that was fetched before, or null.</summary>
    public Sprite? GetDownloadSprite(string textureName) =>
        DownLoadTextureList.Find(picture => picture.TextureName == textureName)?.Texture;

    /// <summary>Fetches a picture, once in a run. One that doesn't come is asked for again the next time.</summary>
    public IEnumerator<Wait> LoadPNRTexture(string textureName)
    {
        if (textureName == "" || GetDownloadSprite(textureName) != null)
            yield break;
        var call = WebCall.Picture(string.Format(GameConfig.PictureURL, textureName)).Send(this);
        yield return Wait.For(call);
        if (GameConfig.ReadPicture(call) is { } picture)
            DownLoadTextureList.Add(new GameConfig.PNRTextureInfo { TextureName = textureName, Texture = Sprite.Of(picture) });
    }

    /// <summary>Asks what is new. Without an answer nobody is told.</summary>
    public void GetNoticeAndEvent(Action<GameConfig.GameNoticeData> callback) => Run(GetNoticeAndEventEx(callback));

    private IEnumerator<Wait> GetNoticeAndEventEx(Action<GameConfig.GameNoticeData> callback)
    {
        var language = GameConfig.GetLanguageCode(GameConfig.GetRegistLanguage());
        var call = WebCall.Get(string.Format(GameConfig.NoticeCheckURL, GameConfig.GetCountryCode(), language), SecondsToAnswer);
        yield return Wait.For(call.Send(this));
        if (call.Outcome == WebOutcome.Success
            && JsonHelper.ReadObject<GameConfig.GameNoticeData>(call.Text, "the list of news") is { } news)
            callback(news);
    }

    /// <summary>The pictures of all tips: first those of loading screens, which must have them at once, then the tip book's others.</summary>
    private IEnumerator<Wait> LoadTooTipImage()
    {
        var database = MainManager.Database;
        var onLoadingScreens = (database.LoadTooltipData() ?? []).Select(static tip => tip.Imagetag);
        var inBook = (database.LoadToolTIpBaseData() ?? []).Select(static tip => tip.Imagetag);
        foreach (var picture in onLoadingScreens.Concat(inBook))
            yield return Run(LoadPNRTexture(picture));
    }
}
