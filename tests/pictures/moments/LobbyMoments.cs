namespace LateInnings.Pictures;

/// <summary>The lobby and its home page.</summary>
internal sealed class LobbyMoments : IMoments
{
    public Dictionary<string, Action> Moments => new()
    {
        ["lobby_home"] = static () =>
        {
            MainManager.MyInfo.MyUserInfo = new UserInfo { UserTrophyCount = 1384, GameMoney = 12480, FreeCash = 340 };
            MainManager.UI.OpenWindow<Ui_BackgroundTexture>();
            MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>();
            MainManager.UI.OpenWindow<Ui_BottomMainMenu>();
            MainManager.UI.OpenWindow<UI_LobbyWindow>();
        },
    };
}
