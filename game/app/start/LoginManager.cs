namespace LateInnings;

/// <summary>
/// The way from the first question to the player's data: service information, content, store, identity, game server. What
/// is settled while the logo still shows waits until the title is ready to tell it.
/// </summary>
public partial class LoginManager : Component, ManagerEventHandler
{
    /// <summary>Enough for the game server to be asked four times.</summary>
    private const int SecondsToLogIn = 35;

    private bool loginCompleted;
    private bool storeFailed;
    private GameDefine.EventParam? progress;

    /// <summary>How the first question was answered, and an error when the content can't be had.</summary>
    public GameDefine.eQSVCode QSVCode { get; set; }

    /// <summary>When this start began, in world time.</summary>
    public DateTime StartTime { get; set; }

    /// <summary>
    /// The title shows what there is to say, and no later question to the servers is open. A title that had to end the start
    /// never gets ready.
    /// </summary>
    public bool CheckServerComp { get; private set; }

    /// <summary>Until something may open over the title: the studio's logo plays undisturbed, and the game's comes in.</summary>
    public Wait UntilTitle =>
        Wait.Until(() => CheckServerComp && MainManager.UI.GetUIWindow<UITitle>() is not { HasEntered: false });

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        switch (manager_event)
        {
            case GameDefine.eEvent.DestroyManager:
                Node.Destroy();
                break;
            case GameDefine.eEvent.AssetDownloadUpdate when !CheckServerComp:
                progress = parameter;
                break;
            case GameDefine.eEvent.PlatformLoginComplete when string.IsNullOrEmpty(MainManager.MyInfo.MyToken):
                After(SecondsToLogIn, EndLogin);
                break;
        }
    }

    public void ConnectServer()
    {
        loginCompleted = storeFailed = false;
        App.Memory.InitializeByLastUser();
        Network.Servers = [GameConfig.ServiceAddress];
        Run(ConnectQSV());
    }

    /// <summary>The title is there: whatever waited for it comes now.</summary>
    public void ResourceReady()
    {
        CheckServerComp = true;
        if (QSVCode != GameDefine.eQSVCode.Normal)
        {
            CheckQSVError(QSVCode);
            return;
        }
        if (progress is { } reached)
        {
            progress = null;
            MainManager.SendEvent(GameDefine.eEvent.AssetDownloadUpdate, reached);
        }
        if (storeFailed)
            InAppFailed();
        if (loginCompleted)
            LoginComplete();
    }

    public void LoginComplete()
    {
        CancelCalls(EndLogin);
        loginCompleted = !IsTitleShown;
        if (IsTitleShown)
            MainManager.SendEvent(GameDefine.eEvent.LoginComplete);
    }

    public void InAppFailed()
    {
        storeFailed = !IsTitleShown;
        if (IsTitleShown)
            StoreError();
    }

    private bool IsTitleShown => CheckServerComp && World.Current.Scene.Name == SceneNames.Title;

    private IEnumerator<Wait> ConnectQSV()
    {
        if (!MainManager.Platform.SignedInFirebase())
            LogStep("Login_01_01");
        SendServerCheckingEvent(0.1f);
        StartTime = Clock.Utc;
        yield return Run(RequestQSV(TakeAnswer));
        if (QSVCode != GameDefine.eQSVCode.Normal)
        {
            TellWhenReady();
            yield break;
        }

        bool? isContentHere = null;
        var address = GameConfig.AssetBundleUrl.Replace("{0}", GameConfig.PackageId).Replace("{1}", Device.Version);
        yield return Run(MainManager.Download.CheckHaveAssetbundle(address, "BaseAssetBundle", done => isContentHere = done));
        if (isContentHere == true)
        {
            MainManager.IAP.IAPManagerInit();
        }
        else if (isContentHere == false)
        {
            QSVCode = GameDefine.eQSVCode.Error;
            TellWhenReady();
        }
    }

    private void TakeAnswer(GameDefine.eQSVCode code, GameConfig.QSVData? data, string? error)
    {
        QSVCode = code;
        if (!string.IsNullOrEmpty(error))
        {
            var seconds = (int)(Clock.Utc - StartTime).TotalSeconds;
            LogStep("GameEntryFail_QSVNETWORK", ("Time", seconds.ToString()), ("error_desc", error));
        }
        SendServerCheckingEvent(0.5f);
        ProcessQSV(code, data);
    }

    private void TellWhenReady()
    {
        if (CheckServerComp)
            CheckQSVError(QSVCode);
    }

    /// <summary>
    /// Tells the player that it takes too long: requests are sent until they are answered. Whoever reads another message, or
    /// decides about the end of his account, has all the time.
    /// </summary>
    private void EndLogin()
    {
        var popups = MainManager.Popup;
        if (popups.GetOpenPopup<Ui_AccountSecessionPopup>() != null
            || popups.GetOpenPopup<Ui_MessagePopup>() != null
            || popups.GetPopup<Ui_MessagePopup>(system: true) is { Node.IsActive: true })
            After(SecondsToLogIn, EndLogin);
        else
            GameServerLoginError("the game server doesn't answer", restart: true);
    }

    private void SendServerCheckingEvent(float value) => MainManager.SendEvent(
        GameDefine.eEvent.AssetDownloadUpdate,
        new GameDefine.EventParam
        {
            floatValue = [value],
            strValue = [MainManager.Localization.GetLocalizationIncludeBuild("Load.ServerChecking")],
        });
}
