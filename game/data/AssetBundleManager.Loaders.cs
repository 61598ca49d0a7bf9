namespace LateInnings;

public partial class AssetBundleManager
{
    public T? ResourcesLoad<T>(string folder, string file)
        where T : class => null;

    public T? LoadGameData<T>(string bundleName, string tableName)
        where T : class => null;

    public Node? LoadPopupWindow<T>()
        where T : UIPopup => null;

    public Node? LoadUIItem<T>()
        where T : UIItem => null;

    public Node? LoadUIWindow<T>()
        where T : UIWindow => null;

    public Node? LoadGameObject(string objectName) => null;

    public Node? LoadStadiumData(int stadium, string dataName) => null;

    public Node? LoadPitcherFacePrefab(string objectName) => null;

    public SpriteSheet? LoadSpriteAtlas(string bundleName, string atlasName) => null;

    public Sprite? LoadBotProfileSprite(int index) => null;

    public string LoadLocaliztionFile(string tableName) =>
        LoadAssetBundleObject("localization" + GameConfig.AssetBundleExtension)?.Load<TextAsset>(tableName + ".json")?.Text ?? "";

    public Font? LoadFontFile(string fontName) => null;

    public Font? LoadFontFileOtf(string fontName) => null;

    public Material? LoadSpineMaterial(string dataName) => null;

    public Material? LoadMaterial(string materialName) => null;
}
