namespace LateInnings;

/// <summary>Asks where the game's servers are, and whether they are open.</summary>
public partial class LoginManager
{
    private const int SecondsToAnswer = 10;

    private string url = "";
    private string title = "";
    private string message = "";

    /// <summary>
    /// Asks again while the game runs: servers can close or move. Never during a match or the search for one, nor before the
    /// player is past the title: what that waits for would miss it while another question is open.
    /// </summary>
    public void CheckServer()
    {
        if (!Switches.Has(Switches.FirstMatch)
            || MainManager.Network.IsMatchUnderWay || World.Current.Scene.Name is SceneNames.Logo or SceneNames.Title)
            return;
        CheckServerComp = false;
        Run(CheckQSV());
    }

    private static string ChooseMessage(Dictionary<string, string>? messages)
    {
        var own = messages?.GetValueOrDefault(GameConfig.GetLanguageCode(LanguageEntry.OfMachine.System));
        return !string.IsNullOrEmpty(own) ? own : messages?.GetValueOrDefault("en") ?? "";
    }

    private static void UseServers(GameConfig.QSVData data)
    {
        const string Platform = "Android";
        GameConfig.GameServerURL = data.Url;
        GameConfig.AssetBundleUrl = data.ext;
        var root = data.ext.Split(Platform, StringSplitOptions.RemoveEmptyEntries).FirstOrDefault() ?? "";
        GameConfig.StadiumAssetBundleURL = $"{root}{Platform}/StadiumAssetBundle/";
        if (data.data?.GetValueOrDefault("versionStatus") is { } status && int.TryParse(status, out var number) && number == 5)
            GameConfig.QSVReviewMode = true;
    }

    private IEnumerator<Wait> CheckQSV()
    {
        yield return Run(RequestQSV((code, data, _) =>
        {
            // The player went into a match meanwhile: the next lobby asks again.
            if (MainManager.Network.IsMatchUnderWay)
                return;
            ProcessQSV(code, data);
            CheckQSVError(code);
        }));
        CheckServerComp = true;
    }

    /// <summary>Tells once how the question ended: an answer, none that is known, or the network's own error.</summary>
    private IEnumerator<Wait> RequestQSV(Action<GameDefine.eQSVCode, GameConfig.QSVData?, string?> callback)
    {
        var address = string.Format(GameConfig.QSVURL, GameConfig.PackageId, Device.Version);
        var call = WebCall.Get(address, SecondsToAnswer).Send(this);
        yield return Wait.For(call);
        if (call.Outcome != WebOutcome.Success)
            callback(GameDefine.eQSVCode.Error, null, call.Error != "" ? call.Error : $"status {call.Status}");
        else if (JsonHelper.ReadObject<GameConfig.QSVData>(call.Text, "the service information") is { Code: >= 0 and <= 2 } data)
            callback((GameDefine.eQSVCode)data.Code, data, null);
        else
            callback(GameDefine.eQSVCode.Error, null, null);
    }

    private void ProcessQSV(GameDefine.eQSVCode code, GameConfig.QSVData? data)
    {
        switch (code)
        {
            case GameDefine.eQSVCode.Normal when data != null:
                UseServers(data);
                break;
            case GameDefine.eQSVCode.VersionUpdate when data != null:
                title = MainManager.Localization.GetLocalizationIncludeBuild("Info.GameUpdate");
                message = ChooseMessage(data.globalMsg?.marketUpdate?.messages);
                url = data.Url;
                break;
            case GameDefine.eQSVCode.Checking when data != null:
                var maintenance = data.globalMsg?.maintenance;
                title = MainManager.Localization.GetLocalizationIncludeBuild("Info.MaintenanceNotice");
                message = $"{ChooseMessage(maintenance?.messages)}\n{maintenance?.utcStartTime}\n~\n{maintenance?.utcEndTime}";
                break;
        }
    }

    /// <summary>Shows the notice of an answer. Each stays on screen: behind it nothing goes on.</summary>
    private void CheckQSVError(GameDefine.eQSVCode code)
    {
        switch (code)
        {
            case GameDefine.eQSVCode.Error:
                Ui_MessagePopup.NotifyIncludeByKey(
                    "Popup.Title.ConnectionError", "Info.DisconnectServer", MainManager.RestartGame);
                break;
            case GameDefine.eQSVCode.VersionUpdate:
                Ui_MessagePopup.NotifyIncludeByString(title, message, () => Ui_WebViewPopup.OpenOutside(url, "Info.GameUpdate"));
                break;
            case GameDefine.eQSVCode.Checking when !Ui_MaintenancePopup.Notify(title, message):
                Ui_MessagePopup.NotifyIncludeByString(title, message, MainManager.RestartGame);
                break;
        }
    }
}
