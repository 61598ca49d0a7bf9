namespace LateInnings;

/// <summary>What only the platform's own side knows: the country, and its plain message box.</summary>
public class PluginManager : Component, ManagerEventHandler
{
    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public void InitPlugInManager() { }

    public void GetAndroidCourntryCode() { }

    public void ShowAndroidAlertDialog(string title, string message, string okText) { }

    private void OnCountryCode(string code) { }

    private void OnNoCountry(string text) { }
}
