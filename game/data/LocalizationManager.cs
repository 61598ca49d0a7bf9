namespace LateInnings;

/// <summary>Texts by key, in the player's language and its font.</summary>
public partial class LocalizationManager : Component, ManagerEventHandler
{
    public GameDefine.eLanguage SelectLanguage;

    public GameDefine.eLanguage GetSelectLanguage => SelectLanguage;

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    /// <summary>The text of a key; a label that is given gets the font for it, never the text.</summary>
    public string GetUILocalizedValue(string key, Label? text = null) => "";

    public string GetEngLocalizedValue(string key) => "";

    /// <summary>The same from the texts that the program itself brings.</summary>
    public string GetLocalizationIncludeBuild(string key) => "";

    public string GetLocalizedValue(GameDefine.eLanguage language, string key, Label? text) => "";

    public string GetLocalizedValue_Ingame(GameDefine.eLanguage language, string key, Label? text) => "";

    public string GetUILocalizedValue_Ingame(string key, Label? text) => "";

    public string GetUILocalizedValue_Ingame_En(string key, Label? text) => "";

    public void InitFont() { }

    public Font? LoadFont(GameDefine.eLanguage language) => null;

    public Font? LoadCurrentSelectFont() => null;

    public void SetFont(Label? text) { }

    public void SetLoadFont_Ingame(GameDefine.eLanguage language, Label? text) { }

    public string GetPlayerNameValue(string key) => "";

    public string getPlayerDescValue(string key) => "";

    public void ChangeLanguage(GameDefine.eLanguage language) { }

    public void SetSelectLanguage(GameDefine.eLanguage language) { }

    public bool isNonBundleFont(GameDefine.eLanguage language) => false;
}
