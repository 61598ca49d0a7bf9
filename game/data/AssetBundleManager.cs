namespace LateInnings;

/// <summary>The open bundles by file name. A bundle is opened when somebody first asks for it, and stays open.</summary>
public partial class AssetBundleManager : Component, ManagerEventHandler
{
    private readonly Dictionary<string, Bundle> dic_AssetBundle = [];

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        if (manager_event == GameDefine.eEvent.DestroyManager)
            Node.Destroy();
    }

    /// <summary>Registers an open bundle, unless there is one of its name.</summary>
    public bool AddAssetBundle(string fileName, Bundle bundle) => dic_AssetBundle.TryAdd(fileName, bundle);

    public bool CheckAlreadyLoadAssetBundle(string fileName) => dic_AssetBundle.ContainsKey(fileName);

    /// <summary>The bundle of this name if it is open by now.</summary>
    public Bundle? FindOpen(string fileName) => dic_AssetBundle.GetValueOrDefault(fileName);

    /// <summary>The bundle of this name, from the downloads or else from the program's own; null when neither has it.</summary>
    public Bundle? LoadAssetBundleObject(string fileName)
    {
        if (LoadAsstBundleExternalData(fileName) is { } bundle)
            return bundle;
        MainManager.Download.LoadFromInCludeLocal(fileName);
        return FindOpen(fileName);
    }

    /// <summary>Ends a bundle and everything that was loaded from it.</summary>
    public bool RemoveAssetBundle(string baseName)
    {
        if (!dic_AssetBundle.Remove(baseName + GameConfig.AssetBundleExtension, out var bundle))
            return false;
        bundle.Close(withAssets: true);
        return true;
    }

    /// <summary>Puts a newer bundle in the place of a registered one. What was loaded from that stays in use.</summary>
    public bool ChangeAssetBundle(string fileName, Bundle? bundle)
    {
        if (bundle == null || !dic_AssetBundle.TryGetValue(fileName, out var old))
            return false;
        old.Close(withAssets: false);
        dic_AssetBundle[fileName] = bundle;
        return true;
    }

    public int GetLoadAssetBundleCount() => dic_AssetBundle.Count;

    /// <summary>
    /// Lets go of what nobody uses any more, a step later: what was just closed is gone then, too. On the way to another scene
    /// two ask for it in a row, and one pause is enough.
    /// </summary>
    public void ResourcesUnloadUnusedAssets(bool flag)
    {
        CancelCalls(Bundle.ReleaseUnused);
        After(0, Bundle.ReleaseUnused);
    }

    /// <summary>For whoever works on the content: begins to open a bundle of the host's own folder. Null until it is.</summary>
    public Bundle? LoadAssetBundleObjectEditor(string folder, string fileName)
    {
        MainManager.Download.Run(MainManager.Download.LoadFromLocalEditorAsync(folder, fileName));
        return FindOpen(fileName);
    }

    /// <summary>Ends all bundles and everything that was loaded from them.</summary>
    public void ClearBundle()
    {
        foreach (var bundle in dic_AssetBundle.Values)
            bundle.Close(withAssets: true);
        dic_AssetBundle.Clear();
        ResourcesUnloadUnusedAssets(true);
    }

    protected override void Destroyed()
    {
        Log.Info("AssetBundleManager Destroys");
        ClearBundle();
    }

    /// <summary>The bundle of this name from the downloads only.</summary>
    private Bundle? LoadAsstBundleExternalData(string fileName)
    {
        if (!CheckAlreadyLoadAssetBundle(fileName))
            MainManager.Download.LoadFromLocal(fileName);
        return FindOpen(fileName);
    }
}
