namespace LateInnings;

/// <summary>
/// The title: how far the start is. It stays over the next scene until that one is ready, then it fades away. Nothing closes
/// it.
/// </summary>
public class UITitle : UIWindow
{
    private const long LeastFreeMegabytes = 300;
    private const float FadeTime = 0.5f;
    /// <summary>What players in Japan are told first stays this long, and the start goes on a little before its end.</summary>
    private const float JapanWarningTime = 1.5f;
    private const float JapanLoginStartTime = 1;
    /// <summary>How far the bar gets with steps that count anew: there is always another to come.</summary>
    private const float AlmostFull = 0.95f;

    public AnimationPlayer WindowAnimator = null!;
    public ProgressBar downLoadProgressbar = null!;
    public Label currentStateText = null!;
    public Group UIGroup = null!;
    public Node JapanWarningObj = null!;
    public Group JapanWarningCanvas = null!;

    /// <summary>The next scene is ready.</summary>
    public bool isStartFadeOut;

    private bool resourcesReady = true;
    private float told;
    private (float From, float To) leg = (0, 1);

    /// <summary>The logo has dropped in and its lamps have flared.</summary>
    public bool HasEntered => Get<AnimationPlayer>() is not { IsUnderWay: true };

    private static bool IsInJapan =>
        LanguageEntry.OfMachine.Game == GameDefine.eLanguage.Japan
        || GameConfig.GetCountryCode().Equals("jp", StringComparison.OrdinalIgnoreCase);

    /// <summary>The bar never goes back: a step that counts anew begins where it stands.</summary>
    public void SetDownloadProgressValue(string text, float value)
    {
        if (value < told)
            leg = (downLoadProgressbar.Value, Math.Max(downLoadProgressbar.Value, AlmostFull));
        told = value;
        ShowState(text, float.Lerp(leg.From, leg.To, value));
    }

    public void ShowDownloadProgressBar(bool shown) => downLoadProgressbar.Node.IsOn = shown;

    public ProgressBar GetDonwloadProgressBar() => downLoadProgressbar;

    public void NoticeCheck() => MainManager.Network.CheckNoticeEvent();

    public void ChangeSceneToLobby() => ChangeScene(SceneNames.Lobby);

    public void ChangeSceneToStartPage() => ChangeScene(SceneNames.StartPage);

    public void ChangeSceneToTutorial()
    {
        var marks = ClientCheckValues.Instance;
        marks.LastPlayStadium = 1;
        marks.ViewForcedInbox = marks.ViewForcedMission = marks.ViewForcedSeasonPass = marks.ViewForcedTrophyRoad = false;
        ClientCheckValues.Write();
        ChangeScene(SceneNames.Tutorial);
    }

    public override void Initialize()
    {
        base.Initialize();
        ShowDownloadProgressBar(true);
        JapanWarningObj.IsOn = false;
    }

    public override void Start()
    {
        base.Start();
        if (MainManager.Platform.isFirstLogin)
        {
            LoginManager.LogStep("Login_02");
            MainManager.Platform.SendAdJustTrackEvent("wqfeln");
        }
        if (MainManager.Login.QSVCode != GameDefine.eQSVCode.Normal)
            MainManager.Login.ResourceReady();
        else
            ShowState(TextOf("Load.ServerChecking"), downLoadProgressbar.Value);

        if (Device.FreeMegabytes <= LeastFreeMegabytes)
        {
            LoginManager.LogStep("GameEntryFail_Storage");
            Ui_MessagePopup.Block(
                TextOf("PopupTitle.NotEnoughStorage"), TextOf("Info.NotEnoughStorage"), "ButtonTxt.Ok", Device.Host.Quit);

            // It never gets ready: no other message may take the place of this one.
            Enabled = false;
            return;
        }
        GameConfig.TitleBGMStart = false;
        MainManager.Sound.PlayBGMSound("TitleBGM");
        MainManager.UI.SetUICanvasCamera();
        GameConfig.isLoading = true;
    }

    public override void Update()
    {
        base.Update();
        if (isStartFadeOut)
        {
            isStartFadeOut = false;
            Run(FadeOut());
        }
        if (GameConfig.InitMarketData && GameConfig.isJapanese)
        {
            GameConfig.InitMarketData = false;
            if (IsInJapan)
                Run(ShowJapanWarning());
        }
        else if (resourcesReady)
        {
            resourcesReady = false;
            MainManager.Login.ResourceReady();
        }
    }

    /// <summary>Neither the back key nor another screen closes the title.</summary>
    public override void CloseUI() { }

    /// <summary>It goes only with its scene.</summary>
    public override void CloseWindow() { }

    private static string TextOf(string key) => MainManager.Localization.GetLocalizationIncludeBuild(key);

    private void ShowState(string text, float value)
    {
        MainManager.Localization.SetFont(currentStateText);
        currentStateText.Text = text;
        downLoadProgressbar.Value = value;
    }

    /// <summary>The lessons have a loading screen of their own, whose bar goes on from this one.</summary>
    private void ChangeScene(string scene)
    {
        ShowState(TextOf("LoadTxt.Loading"), scene == SceneNames.Tutorial ? downLoadProgressbar.Value : 1);
        Run(LoadingSceneManager.ManualLoadScene(scene, downLoadProgressbar));
    }

    private IEnumerator<Wait> FadeOut()
    {
        WindowAnimator.Trigger("StartFadeOut");
        yield return Wait.Until(() => !WindowAnimator.IsUnderWay);
        yield return Wait.For(this.Change("fade", FadeTime, share => UIGroup.Alpha = 1 - share));
        GameConfig.LoginFadeOutCompleted |= MainManager.UI.GetUIWindow<UI_LobbyWindow>() != null;
        GameConfig.isLoading = false;
        Node.Destroy();
    }

    private IEnumerator<Wait> ShowJapanWarning()
    {
        JapanWarningObj.IsOn = true;
        JapanWarningCanvas.Alpha = 1;
        yield return Wait.Seconds(JapanLoginStartTime);
        MainManager.Login.ResourceReady();
        yield return Wait.Seconds(JapanWarningTime - JapanLoginStartTime);
        yield return Wait.For(this.Change("notice", 0.2f, share => JapanWarningCanvas.Alpha = 1 - share));
        JapanWarningObj.IsOn = false;
    }
}
