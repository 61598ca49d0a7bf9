namespace LateInnings;

/// <summary>The open bundles, by file name.</summary>
public partial class AssetBundleManager : Component, ManagerEventHandler
{
    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public bool AddAssetBundle(string fileName, Bundle bundle) => false;

    public bool CheckAlreadyLoadAssetBundle(string fileName) => false;

    public void ResourcesUnloadUnusedAssets(bool flag) { }

    public Bundle? LoadAssetBundleObject(string fileName) => null;

    public bool RemoveAssetBundle(string baseName) => false;

    public bool ChangeAssetBundle(string fileName, Bundle? bundle) => false;

    public int GetLoadAssetBundleCount() => 0;

    public Bundle? LoadAssetBundleObjectEditor(string folder, string fileName) => null;
}
