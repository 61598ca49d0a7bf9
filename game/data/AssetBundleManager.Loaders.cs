namespace LateInnings;

/// <summary>
/// Assets by kind: which bundle holds them and what they are called there. One that isn't there is null, and nobody's game
/// ends for it.
/// </summary>
public partial class AssetBundleManager
{
    /// <summary>Something that the program itself brings.</summary>
    public T? ResourcesLoad<T>(string folder, string file)
        where T : class, IAsset<T> => Bundle.BuiltIn.Load<T>($"{folder}/{file}");

    /// <summary>A table of the game, read into its record.</summary>
    public T? LoadGameData<T>(string bundleName, string tableName)
        where T : class => JsonHelper.ReadObject<T>(Load<TextAsset>(bundleName, tableName)?.Text, $"{tableName} of {bundleName}");

    public Layout? LoadPopupWindow<T>()
        where T : UIPopup => Load<Layout>("uipopup", typeof(T).Name);

    public Layout? LoadUIItem<T>()
        where T : Component => Load<Layout>("uiitem", typeof(T).Name);

    public Layout? LoadUIWindow<T>()
        where T : UIWindow => Load<Layout>("uiwindow", typeof(T).Name);

    public Layout? LoadGameObject(string objectName) => LoadDownloaded<Layout>(objectName.ToLowerInvariant(), objectName);

    public Layout? LoadStadiumData(int stadium, string dataName) =>
        LoadDownloaded<Layout>($"stadium{stadium:D2}_stadiumdata", dataName);

    public Layout? LoadPitcherFacePrefab(string objectName) => LoadDownloaded<Layout>("chardata", objectName);

    public SpriteSheet? LoadSpriteAtlas(string bundleName, string atlasName) =>
        Bundle.BuiltIn.LoadSheet($"{bundleName}/{atlasName}")
        ?? LoadAssetBundleObject(FileName(bundleName))?.LoadSheet(atlasName);

    /// <summary>A portrait of a player without a photo. 0 and unknown ones are the dummy.</summary>
    public Sprite? LoadBotProfileSprite(int index) => index is >= 1 and <= ProfilePortraitData.Count
        ? Load<Sprite>("bottexture", $"Profile_Portrait_{index:D3}")
        : ResourcesLoad<Sprite>("Texture", "UserPortraitDummy");

    public SoundClip? LoadAudioClip(string bundleName, string clipName) => Load<SoundClip>(bundleName, clipName);

    public SoundClip? LoadAudioWavClip(string bundleName, string clipName) => LoadAudioClip(bundleName, clipName);

    public SoundClip? LoadInGameVoiceWavClip(string bundleName, string clipName) =>
        LoadDownloaded<SoundClip>(bundleName, clipName);

    public FigureData? LoadSkeletonDataAsset(string bundleName, string dataName) =>
        Load<FigureData>($"spinedata_{bundleName.ToLowerInvariant()}", dataName);

    public FigureData? LoadPitcherSkeletonDataAsset(string baseName) =>
        LoadDownloaded<FigureData>(baseName, "player_SkeletonData");

    /// <summary>The text of a table of texts, empty when there is none.</summary>
    public string LoadLocaliztionFile(string tableName) => Load<TextAsset>("localization", tableName)?.Text ?? "";

    public Font? LoadFontFile(string fontName) => Load<Font>("font", fontName);

    public Font? LoadFontFileOtf(string fontName) => LoadFontFile(fontName);

    public Material? LoadSpineMaterial(string dataName) =>
        Load<Material>($"spinedata_{dataName.ToLowerInvariant()}", $"{dataName}_Ani_Material");

    public Material? LoadMaterial(string materialName) => Load<Material>("materials", materialName);

    private static string FileName(string bundleName) =>
        Path.GetFileNameWithoutExtension(bundleName) + GameConfig.AssetBundleExtension;

    private T? Load<T>(string bundleName, string name)
        where T : class, IAsset<T> => LoadAssetBundleObject(FileName(bundleName))?.Load<T>(name);

    private T? LoadDownloaded<T>(string bundleName, string name)
        where T : class, IAsset<T> => LoadAsstBundleExternalData(FileName(bundleName))?.Load<T>(name);
}
