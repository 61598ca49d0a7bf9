namespace LateInnings;

/// <summary>What only the platform's own side knows: the country, and its plain message box.</summary>
public class PluginManager : Component, ManagerEventHandler
{
    private string country = "";

    /// <summary>No event concerns it.</summary>
    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public void InitPlugInManager() => country = Device.Country;

    /// <summary>Asks for the player's country. The answer comes later.</summary>
    public void GetAndroidCourntryCode() => After(0, () =>
    {
        if (country != "")
            OnCountryCode(country.ToLowerInvariant());
        else
            OnNoCountry("");
    });

    /// <summary>A message above everything, also above the game's own.</summary>
    public void ShowAndroidAlertDialog(string title, string message, string okText) =>
        MainManager.Popup.OpenPopup<Ui_MessagePopup>(system: true)?.SetMessagePopupNonBuddleNoExitButton(
            title, message, [new(okText, Ui_MessagePopup.ButtonSelection.Blue, CloseAlert)]);

    private static void CloseAlert() => MainManager.Popup.ClosePopup<Ui_MessagePopup>(system: true);

    private void OnCountryCode(string code) => GameConfig.UserCountryCode = code;

    private void OnNoCountry(string text) => GameConfig.UserCountryCode = "";
}
