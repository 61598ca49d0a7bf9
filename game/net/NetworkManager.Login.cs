namespace LateInnings;

/// <summary>
/// From the identity service's yes to the player's data. Whatever goes wrong on this way ends in a notice that starts the
/// game anew: without an answer to each of its questions nobody gets past the title.
/// </summary>
public partial class NetworkManager
{
    private const string Success = "SUCCESS";

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        switch (manager_event)
        {
            case GameDefine.eEvent.DestroyManager:
                Node.Destroy();
                break;
            case GameDefine.eEvent.PlatformLoginComplete:
                REQ_GameServerLogin();
                break;
            case GameDefine.eEvent.PlatformLoginCompleterForEditor:
                REQ_GameServerLoginForEditor();
                break;
        }
    }

    /// <summary>
    /// Each sending takes the identity as it is then: its token may have changed. Whatever was asked for without a login has to
    /// wait for this one.
    /// </summary>
    public void REQ_GameServerLogin()
    {
        Queue(
            RES_GameServerLogin,
            (answered, failed) =>
                DVRNNetworkServices.GameServerLogin(MainManager.Platform.GetGameServerAuth(), answered, failed),
            RefuseLogin);
        LetPass(RES_GameServerLogin);
    }

    public void REQ_GameServerLoginForEditor()
    {
        Queue(
            RES_GameServerLogin,
            (answered, failed) =>
                DVRNNetworkServices.GameServerLogin(MainManager.Platform.GetGameServerAuthForEditor(), answered, failed));
        LetPass(RES_GameServerLogin);
    }

    public void RES_GameServerLogin(object[] parameter)
    {
        var login = Read<AuthLogInResult>(parameter);
        if (login is not { errorCode: Success, accessToken: not "" })
        {
            Log.Warn($"ErrorCode : {login?.errorCode}");
            EndLogin(login?.errorCode ?? "");
            return;
        }

        // A login in the lobby follows a link, and the popup that asked for that goes on. So does what a title says that ends here.
        if (MainManager.Login.CheckServerComp && World.Current.Scene.Name != SceneNames.Lobby)
            MainManager.Popup.ClearPopup();
        MainManager.MyInfo.SetUnregisterTime(login.unregisteredAt);
        MainManager.MyInfo.SetMyToken(login.accessToken);
        REQ_GetMyinfo();
    }

    public void REQ_GetMyinfo() => Queue(RES_GetMyInfo, DVRNNetworkServices.GetMyInfo, EndLogin);

    public void RES_GetMyInfo(object[] parameter)
    {
        if (Read<UserMyInfoResponse>(parameter) is not { userProfileBaseDto: { } profile } info)
        {
            EndLogin("there is no player in the answer");
            return;
        }
        var player = MainManager.MyInfo;
        TakePlayer(info, profile);
        if (App.Memory.Initialize())
        {
            ClientCheckValues.Instance.ForgetPlayer();
            MainManager.PushNotification.ForgetAll();
        }
        MainManager.Platform.NoteClub();
        Ui_AccountSecessionPopup.TakeLogin(player.UnregistTime);
        isInDoubt |= KeptReports.All.Count > 0;

        // Somebody who wanted to leave for good decides first whether he comes back.
        if (Clock.Utc < player.UnregistTime && MainManager.Popup.OpenPopup<Ui_AccountSecessionPopup>() is { } popup)
        {
            popup.Show(Ui_AccountSecessionPopup.Types.Restore);
            return;
        }
        if (!player.IsAlreadyHaveCardData())
            REQ_GetMyDeck();
        Run(GameConfig.GetUserHaveStadium(player.SetDownloadStadium));
        REQ_GetUserAdsReward();
        REQ_GetUserSwitches();
    }

    private static void TakePlayer(UserMyInfoResponse info, UserProfileBaseDto profile)
    {
        var player = MainManager.MyInfo;
        player.SetMyInfo(info);
        player.SetArenaTier(profile.Tier);
        player.SetUserTag(info.UserTag);
        player.SetClanInfo(info.ClanBadge);
        player.SetUserNicknameAndUniform(
            profile.Nickname, profile.UniformType, profile.TeamColorAType, profile.TeamColorBType, profile.TeamLogoType);
        player.SetUserProfileUpdateRemainCount(info.RemainProfileUpdateCount);
        player.SetUserStatus(info.Status);
        player.SetUserNationalFlag(profile.NationalFlag);
        player.SetSeasonPassInfo(info.SeasonPass);
    }

    /// <summary>The answer tells nothing that the game needs.</summary>
    public void REQ_GameServerLogout() => Queue(RES_GameServerLogout, DVRNNetworkServices.GameServerLogout);

    public void RES_GameServerLogout(object[] parameter) { }

    /// <summary>A server in trouble is asked again; one that says no isn't.</summary>
    private void RefuseLogin(long status, string text)
    {
        if (status == 401 || IsRefusal(status))
            EndLogin(status, text);
    }

    private void EndLogin(long status, string text)
    {
        Release();
        EndLogin($"status {status}: {text}");
    }

    private void EndLogin(string error) => MainManager.Login.GameServerLoginError(error, restart: true);
}
