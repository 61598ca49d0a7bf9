/*
 * Turns a failed login into an analytics event and a message for the player. Each error method
 * logs first and then opens its popup; where there is a restart choice, it decides whether
 * confirming the message starts the game anew. The events pass through LogStep, which puts
 * country, device and system before the caller's own values.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>What the player reads when he can't get in, and what the analytics learn of it.</summary>
public partial class LoginManager
{
    public void ServiceLoginError(string error)
    {
        FireBaseErrorLog("SocialLogin_Error", error);
        Ui_MessagePopup.NotifyByKey("Account.Login.Error.01", "Account.Login.Error.02");
    }

    public void FirebaseLoginError(string error, bool restart)
    {
        FireBaseErrorLog("GameEntryFail_Firebase", error);
        Notify("Account.Login.Error.01", "FireBase.Login.Error.01", restart);
    }

    public void GameServerLoginError(string error, bool restart)
    {
        FireBaseErrorLog("GameEntryFail_GameServer", error);
        Notify("PopupTitle.Server.Login.Error", "PopupBody.Server.Login.Error", restart);
    }

    /// <summary>A message that leads to a new start stays until it is confirmed: behind it nothing goes on.</summary>
    private static void Notify(string title, string text, bool restart)
    {
        if (restart)
            Ui_MessagePopup.NotifyNoCloseByKey(title, text, MainManager.RestartGame);
        else
            Ui_MessagePopup.NotifyByKey(title, text);
    }

    internal static void LogStep(string name, params (string Name, string Value)[] more)
    {
        var all = ((string Name, string Value)[])
        [
            ("Country", GameConfig.GetCountryCode()), ("Device", Device.Model), ("OS", Device.System), .. more,
        ];
        // Names and values go out as two arrays paired by position; both are read from the same
        // list, so index 0 holds Country in one and its code in the other.
        MainManager.Platform.FirebaseLogEventParameter(
            name, [.. all.Select(static item => item.Name)], [.. all.Select(static item => item.Value)]);
    }

    /// <summary>
    /// There is no restart choice here: the message stays until it is confirmed, and that leads to
    /// a new start.
    /// </summary>
    private void StoreError()
    {
        FireBaseErrorLog("GameEntryFail_Store", "");
        Ui_MessagePopup.NotifyNoCloseByKey("Os.Login.Error.01", "Aos.Login.Error.01", MainManager.RestartGame);
    }

    /// <summary>
    /// The invariant culture keeps the form of the time the same whatever the device's language.
    /// </summary>
    private void FireBaseErrorLog(string eventName, string error) =>
        LogStep(eventName, ("Time", Clock.Utc.ToString(CultureInfo.InvariantCulture)), ("Error", error));
}
