namespace LateInnings;

/// <summary>Texts by key, in the player's language and its font.</summary>
public class LocalizationManager : Component, ManagerEventHandler
{
    private const string TableName = "LocalizationItem";
    private const string BundleName = "localization" + GameConfig.AssetBundleExtension;
    private const string missingTextString = "Localized text not found";

    private readonly Dictionary<string, LocalizationDataRecord?> dic_localizedData = [];
    private readonly Lazy<LocalizationDataRecord?> builtInTexts = new(() => Read(LoadBuiltIn(TableName)));
    /// <summary>Where the tables come from; none for the program's own copy.</summary>
    private Bundle? bundleInUse;
    private Font? SelectFontData;

    /// <summary>The language of the fonts.</summary>
    public GameDefine.eLanguage SelectLanguage;

    public GameDefine.eLanguage GetSelectLanguage => SelectLanguage;

    private static Bundle? OpenBundle => MainManager.AssetBundle.FindOpen(BundleName);

    /// <summary>No event concerns it.</summary>
    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    /// <summary>The text of a key; a label that is given gets the font for it, never the text.</summary>
    public string GetUILocalizedValue(string key, Label? text = null) =>
        GetLocalizedValue(GameConfig.GetRegistLanguage(), key, text);

    public string GetEngLocalizedValue(string key) => GetLocalizedValue(GameDefine.eLanguage.English, key, null);

    public string GetPlayerNameValue(string key) => GetUILocalizedValue(key);

    public string getPlayerDescValue(string key) => GetUILocalizedValue(key);

    public string GetLocalizedValue(GameDefine.eLanguage language, string key, Label? text)
    {
        SetFont(text);
        return Find(key, out var row) ? WithBreaks(row?.In(language) ?? missingTextString) : "";
    }

    /// <summary>The same for labels of the match: they keep their fonts in every language whose letters these have.</summary>
    public string GetLocalizedValue_Ingame(GameDefine.eLanguage language, string key, Label? text)
    {
        if (!Find(key, out var row))
            return "";
        if (row != null)
            SetLoadFont_Ingame(language, text);
        return WithBreaks(row?.In(language) ?? missingTextString);
    }

    public string GetUILocalizedValue_Ingame(string key, Label? text) =>
        GetLocalizedValue_Ingame(GameConfig.GetRegistLanguage(), key, text);

    public string GetUILocalizedValue_Ingame_En(string key, Label? text) =>
        GetLocalizedValue_Ingame(GameDefine.eLanguage.English, key, text);

    /// <summary>A text that the program itself brings, for everything shown before the bundles are open.</summary>
    public string GetLocalizationIncludeBuild(string key) =>
        builtInTexts.Value?.Find(key).LastOrDefault()?.In(GameConfig.GetRegistLanguage()) ?? "";

    /// <summary>The text of a key as layouts name it; null when no table has it.</summary>
    public string? FindText(string key)
    {
        var row = LoadLocalizeData(TableName)?.Find(key).FirstOrDefault() ?? builtInTexts.Value?.Find(key).LastOrDefault();
        return row is null ? null : WithBreaks(row.In(GameConfig.GetRegistLanguage()));
    }

    /// <summary>
    /// A table of texts. Until the bundle is open, or when it can't be read, that is the copy which the program brings. A start
    /// can also bring a newer bundle than the one in use.
    /// </summary>
    public LocalizationDataRecord? LoadLocalizeData(string tableName)
    {
        if (bundleInUse != OpenBundle)
        {
            dic_localizedData.Clear();
            SelectFontData = null;
        }
        if (!dic_localizedData.TryGetValue(tableName, out var table))
        {
            table = Read(MainManager.AssetBundle.LoadLocaliztionFile(tableName)) ?? Read(LoadBuiltIn(tableName + "_temp"));
            dic_localizedData.Add(tableName, table);
            bundleInUse = OpenBundle;
        }
        return table;
    }

    /// <summary>
    /// The font of a language. What the program's own font lacks comes from a bundle, or else from the spare fonts.
    /// </summary>
    public Font LoadFont(GameDefine.eLanguage language) => language switch
    {
        GameDefine.eLanguage.China_Simplified or GameDefine.eLanguage.China_Traditional =>
            MainManager.AssetBundle.LoadFontFile("OPPOSans-B-2"),
        GameDefine.eLanguage.Korea => MainManager.AssetBundle.LoadFontFile("BlackHanSans-Regular"),
        GameDefine.eLanguage.Japan => MainManager.AssetBundle.LoadFontFileOtf("NotoSansJP-Bold"),
        _ => null,
    } ?? Font.Default;

    public Font LoadCurrentSelectFont() => LoadFont(SelectLanguage);

    public void InitFont() => SelectFontData = LoadCurrentSelectFont();

    public void ChangeLanguage(GameDefine.eLanguage language)
    {
        SetSelectLanguage(language);
        InitFont();
    }

    public void SetSelectLanguage(GameDefine.eLanguage language) =>
        (SelectLanguage, SystemFonts.Preferred) = (language, language.ToString());

    public bool isNonBundleFont(GameDefine.eLanguage language) =>
        language is not (GameDefine.eLanguage.China_Simplified or GameDefine.eLanguage.China_Traditional
            or GameDefine.eLanguage.Japan or GameDefine.eLanguage.Korea);

    public void SetFont(Label? text)
    {
        if (text != null && !KeepsFont(text))
            text.Font = SelectFontData ??= LoadCurrentSelectFont();
    }

    public void SetFont_Ingame(Label? text, GameDefine.eLanguage language)
    {
        if (text != null)
            text.Font = LoadFont(language);
    }

    public void SetLoadFont_Ingame(GameDefine.eLanguage language, Label? text)
    {
        if (!isNonBundleFont(language))
            SetFont_Ingame(text, language);
    }

    protected override void Created()
    {
        GameConfig.ChangeLanguage();
        SetSelectLanguage(GameConfig.GetOfferedLanguage(GameConfig.GetRegistLanguage()));
    }

    /// <summary>Display fonts stay in the languages that they were drawn for.</summary>
    private static bool KeepsFont(Label text) =>
        GameConfig.GetRegistLanguage() is GameDefine.eLanguage.English or GameDefine.eLanguage.Spain
        && text.Font?.Name is { } name && (name.Contains("Kanit") || name.Contains("Objectivity-Black"));

    private static string LoadBuiltIn(string tableName) =>
        Bundle.BuiltIn.Load<TextAsset>("Localization/" + tableName)?.Text ?? "";

    private static string WithBreaks(string text) => text.Replace(@"\n", "\n");

    private static LocalizationDataRecord? Read(string json) =>
        JsonHelper.ReadObject<LocalizationDataRecord>(json, "a table of texts");

    /// <summary>Looks a key up; false without any table.</summary>
    private bool Find(string key, out LocalizationItem? row)
    {
        var table = LoadLocalizeData(TableName);
        row = table?.Find(key).FirstOrDefault();
        return table != null;
    }
}
