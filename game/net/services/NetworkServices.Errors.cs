namespace LateInnings;

public partial class NetworkServices
{
    /// <summary>Whether a message may cover the screen: not while a match is in play.</summary>
    public bool popupAvailableCheck() =>
        !Mode.bIngamePlaying || BallPlayManager.GetInstance is { playState: PlayState.PLAY_GAME_RESULT or PlayState.NONE };

    /// <summary>Whether the match deals with a failure itself.</summary>
    public bool ingame_battleEndCheck(long status) =>
        Mode.bIngamePlaying && BallPlayManager.GetInstance is { } match && match.battleEndErrorCheck((int)status);

    public void ingame_network_warning()
    {
        if (BallPlayManager.GetInstance != null)
            ui_manager.GetInstance?.Event.ShowNetworkError();
    }

    /// <summary>
    /// What every failed call of the queue comes to. Whatever doesn't reach the caller stays under way: the queue sends it
    /// again.
    /// </summary>
    public void NetworkErrorProcess(long status, string text, Action<long, string>? errorCallback)
    {
        if (Get<NetworkManager>() is { isInGamePlaying: true } network)
        {
            network.DropWhenRefused(status);
            Ui_NetworkLoadingPopup.EndWait();
            MainManager.Popup.Block(false);
            return;
        }
        isNetworkError = true;
        if (ingame_battleEndCheck(status))
            return;
        switch (status)
        {
            case 0 when !Mode.bIngamePlaying:
                MainManager.Popup.OpenPopup<Ui_NetworkLoadingPopup>();
                ViewNetworkErrorPopup = true;
                return;
            case 503 when popupAvailableCheck():
                TellMaintenance();
                return;
            // While nobody is logged in no login has run out: the server refuses this one.
            case 401 when popupAvailableCheck() && MainManager.MyInfo.MyToken != "":
                Run(SessionExpiredFlow());
                return;
            case not (0 or 503 or 401):
                Log.Warn($"Response Error Code : {status} {text}");
                break;
        }
        errorCallback?.Invoke(status, text);
    }

    private static void TellMaintenance()
    {
        Ui_NetworkLoadingPopup.EndWait();
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopupNonBuddleNoExitButton(
            "",
            Texts.GetLocalizationIncludeBuild("Info.MaintenanceNotice"),
            [
                new(Texts.GetLocalizationIncludeBuild("ButtonTxt.Ok"), Ui_MessagePopup.ButtonSelection.Red,
                    MainManager.RestartGame),
            ]);
    }

    /// <summary>The server no longer knows the player: he has to log in anew.</summary>
    private IEnumerator<Wait> SessionExpiredFlow()
    {
        MainManager.Popup.OpenPopup<Ui_NetworkLoadingPopup>();
        yield return Wait.Seconds(ExpiryTime);
        MainManager.Popup.Block(false);
        MainManager.RestartGame();
    }
}
