namespace LateInnings;

/// <summary>Texts by key, in the player's language.</summary>
public partial class LocalizationManager : Component, ManagerEventHandler
{
    public GameDefine.eLanguage SelectLanguage;

    public GameDefine.eLanguage GetSelectLanguage => SelectLanguage;

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }
}
