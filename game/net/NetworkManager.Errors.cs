namespace LateInnings;

/// <summary>What becomes of a refused call: each ends the request, tells the player, or keeps it for another try.</summary>
public partial class NetworkManager
{
    private static LocalizationManager Texts => MainManager.Localization;

    public void OpenNetworkErrorPopup(long status, string text)
    {
        Release();
        if (!Mode.bIngamePlaying)
            TellError(ReadFailure(text));
    }

    public void OpenNetworkErrorPopupByClan(long status, string text)
    {
        Release();
        var failure = ReadFailure(text);
        var known = FindClanReason(failure);
        if (known == "")
            TellError(failure);
        else
            Tell("PopupTitle.Notice", Texts.GetUILocalizedValue(known));
    }

    /// <summary>The ad service may still have to confirm that the player saw it all.</summary>
    public void OpenNetworkErrorPopupByAds(long status, string text)
    {
        if (status == 307)
        {
            SetPatience(ads: true);
            return;
        }
        Release();
        TellError(ReadFailure(text));
    }

    /// <summary>A refusal means that the day's views are used up. Trouble at the server is told as such.</summary>
    public void OpenNetworkErrorPopupByStartWatch(long status, string text)
    {
        Release();
        if (IsRefusal(status))
        {
            Tell(
                "PopupTitle.Notice", Texts.GetUILocalizedValue("PopupBody.AdsCount_0"),
                new Ui_MessagePopup.ButtonInfo(
                    "ButtonTxt.Close", Ui_MessagePopup.ButtonSelection.Blue, Ui_MessagePopup.CloseMessage));
        }
        else
        {
            TellError(ReadFailure(text));
        }

        REQ_GetUserAdsReward();
    }

    /// <summary>The player may have paid for it, perhaps by an ad: the offers tell that he needn't pay again.</summary>
    public void OpenNetworkErrorPopupByOffer(long status, string text)
    {
        OpenNetworkErrorPopup(status, text);
        RefreshOffers();
    }

    public void OpenNetworkErrorBattleEnd(long status, string text)
    {
        SetPatience(report: true);
        ui_manager.GetInstance?.Event.ShowNetworkError();
    }

    /// <summary>A result that was refused is of no more use. After any other failure it waits for the next start.</summary>
    public void OpenNetworkErrorBattleRecovery(long status, string text, string roomName)
    {
        Release();
        if (IsRefusal(status))
            RestoreBattleEnd.Delete(roomName, ReportPhrase);
        Ui_BattleRecoveryPopup.NextProcess();
    }

    /// <summary>A ranking that is being made anew is no trouble worth a message.</summary>
    public void OpenNetworkErrorPopupByGlobalRanking(long status, string text)
    {
        if (ReadFailure(text)?.ClientErrorMessage?.Contains("MAINTANENCE") == true)
            Release();
        else
            OpenNetworkErrorPopup(status, text);
        FailGlobalRanking();
    }

    /// <summary>The payment stays kept and is told again after each refresh of the shop, so a refusal is no news.</summary>
    public void OpenNetworkErrorPopupIAPEnd(long status, string text)
    {
        isInAppProcess = false;
        if (status == 400)
            Release();
        else
            OpenNetworkErrorPopup(status, text);
    }

    /// <summary>In a match nobody is told of a refusal, but it must not hold up the requests behind it.</summary>
    public void DropWhenRefused(long status)
    {
        if (!IsRefusal(status))
            return;
        KeptReports.Remove(report => report.Id == SendPacket?.requestId);
        Release();
    }

    /// <summary>The server understood and said no: asking again would change nothing.</summary>
    private static bool IsRefusal(long status) => status is >= 400 and < 500 and not (401 or 408 or 429);

    private static DvrnHttpResultFail? ReadFailure(string text) => Read<DvrnHttpResultFail>([text]);

    private static string FindClanReason(DvrnHttpResultFail? failure) => failure switch
    {
        null or { ClientErrorMessage: "" } => "",
        _ when failure.message.Contains("ALREADY_EXISTS_CLAN_NAME") => "PopupBody.Duplicate",
        _ when failure.message.Contains("CLAN_NOT_FOUND") => "Clan.Not.Exist",
        _ => "",
    };

    public static void TellError(DvrnHttpResultFail? failure)
    {
        const string Unnamed = "NetworkError";
        switch (failure?.ClientErrorMessage)
        {
            case null:
                Tell("PopupTitle.NetworkError", Texts.GetLocalizationIncludeBuild("Info.DisconnectServer"));
                break;
            case "":
                MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(Unnamed, Unnamed, []);
                break;
            case var message:
                Tell(
                    "PopupTitle.NetworkError",
                    message.Contains("PopupBody.") ? Texts.GetUILocalizedValue(message) : message);
                break;
        }
    }

    private static void Tell(string title, string text, params Ui_MessagePopup.ButtonInfo[] buttons) =>
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(Texts.GetUILocalizedValue(title), text, buttons);
}
