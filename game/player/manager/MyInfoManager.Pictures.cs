namespace LateInnings;

public partial class MyInfoManager
{
    /// <summary>Seconds until a photo that didn't come is asked for again.</summary>
    private const double PortraitRetryTime = 5;

    private Routine? portraitLoad;
    private double lastPortraitLoad = double.NegativeInfinity;

    /// <summary>The player's picture; none yet while it is on its way.</summary>
    public Texture? GetUserPortrait()
    {
        var isLoading = portraitLoad is { IsOver: false };
        if (UserPortrait == null && !isLoading && Clock.Real - lastPortraitLoad >= PortraitRetryTime)
            ReloadPortrait();
        return UserPortrait;
    }

    /// <summary>A photo of the player's own, or one of the portraits that the game brings.</summary>
    public IEnumerator<Wait> LoadUserPortrait()
    {
        var type = MyUserInfo?.GetUserPortraitType() ?? 0;
        var address = MyUserInfo?.GetUserPortraitURL() ?? "";
        if (type != 0 || address == "")
        {
            UserPortrait = MainManager.AssetBundle.LoadBotProfileSprite(type)?.Texture ?? UserPortrait;
            yield break;
        }
        var photo = WebCall.Picture(address).Send(this);
        yield return Wait.For(photo);
        if (GameConfig.ReadPicture(photo) is not { } picture)
            yield break;
        UserPortrait = picture;
        MainManager.SendEvent(GameDefine.eEvent.FacebookDataUpdate);
    }

    private void ReloadPortrait()
    {
        portraitLoad?.Stop();
        lastPortraitLoad = Clock.Real;
        portraitLoad = Run(LoadUserPortrait());
    }

    /// <summary>Brings the season's pictures here, one after another.</summary>
    private IEnumerator<Wait> LoadSeasonPassImage(PassBaseDataDto season)
    {
        foreach (var picture in (string[])[season.ButtonImageTag, season.ClaimBtnImageTag, season.TopImageTag])
            yield return Run(MainManager.Download.LoadPNRTexture(picture));
    }
}
