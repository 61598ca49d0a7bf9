namespace LateInnings;

/// <summary>Stadiums, their sounds and the players' faces: fetched when somebody wants to play there.</summary>
public partial class DownloadManager
{
    /// <summary>Those before it come with the program.</summary>
    public const int FirstStadiumToFetch = 3;

    /// <summary>Tells whether something of a folder has to be fetched; nothing does when the server doesn't say.</summary>
    public IEnumerator<Wait> IsCheckAdditionalDownloads(string bundleUrl, string folder, Action<bool> callback)
    {
        List<AssetbundleInfo> listed = [];
        yield return Run(LoadServerAssetBundleManifest(bundleUrl, folder, list => listed = list));
        callback(!Directory.Exists(DownloadFolder) || Lacks(listed));
    }

    /// <summary>Some version of the stadium was downloaded, whatever the server says of it now.</summary>
    public bool HasStadium(int stadium) => isDownloadAssetBundle($"stadium{stadium:D2}_stadiumdata");

    public bool Lacks(List<AssetbundleInfo> listed) => listed.Exists(one => !IsStored(one.bundle, one.hash128));

    /// <summary>Fetches all that a stadium needs, after a question.</summary>
    /// <param name="bundleUrl">The server's address for all stadiums.</param>
    /// <param name="folder">The stadium's own folder there.</param>
    /// <param name="isFaceDownload">The players' faces as well.</param>
    /// <param name="stadium">Its number.</param>
    /// <param name="size">Bytes to fetch, where they are known; otherwise 0.</param>
    /// <param name="caller">The screen that shows how far it is.</param>
    public IEnumerator<Wait> CheckHaveStadiumAssetBundle(
        string bundleUrl, string folder, bool isFaceDownload, int stadium, long size, Type caller)
    {
        yield return Run(LoadServerAssetBundleManifest(bundleUrl, folder, list => CDNAssetBundleList = list));
        DownLoadAssetDatas.Clear();
        if (stadium >= FirstStadiumToFetch)
        {
            if (CDNAssetBundleList.Count == 0)
            {
                TellNoConnection(caller);
                yield break;
            }
            Enqueue(CDNAssetBundleList, bundleUrl, folder);
            for (var number = FirstStadiumToFetch; number <= stadium; number++)
                yield return Run(CheckExtraSoundFile(bundleUrl, $"ExtraSound{number:D2}"));
        }
        if (isFaceDownload)
            yield return Run(CheckHavePitcherFaceData(bundleUrl));
        if (DownLoadAssetDatas.Count == 0)
        {
            Ui_NetworkLoadingPopup.EndWait();
            TellComplete(caller);
            yield break;
        }

        if (size <= 0)
            yield return Run(MeasureQueue(total => size = total));
        if (size <= 0)
        {
            TellNoConnection(caller);
            yield break;
        }
        AskToDownload(
            size,
            $"{TextOf("Info.WifiUse1")}\n{TextOf("Info.WifiUse2")}",
            () =>
            {
                ShowDownload(caller, true);
                Ui_NetworkLoadingPopup.EndWait();
                Run(AssetBundleStadiumDownloadProcess(caller));
            },
            () =>
            {
                ShowDownload(caller, false);
                Ui_NetworkLoadingPopup.EndWait();
                MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.StadiumSelectInit);
            });
    }

    public static void TellNoConnection(Type caller)
    {
        EndWithout(caller);
        Ui_MessagePopup.Notify(TextOf("Popup.Title.ConnectionError"), TextOf("Info.DisconnectServer"));
    }

    private static void TellComplete(Type caller) => MainManager.SendEvent(
        GameDefine.eEvent.AssetDownComplete, new GameDefine.EventParam { strValue = [caller.Name] });

    private static void ShowDownload(Type caller, bool shown)
    {
        if (caller == typeof(Ui_EventGame))
            MainManager.UI.GetUIWindow<Ui_EventGame>()?.SetChangeDownloadProcess(shown);
        else
            MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI()?.SetChangeDownloadProcess(shown);
    }

    /// <summary>Brings the screen back to where the player can ask again.</summary>
    private static void EndWithout(Type caller)
    {
        ShowDownload(caller, false);
        Ui_NetworkLoadingPopup.EndWait();
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.AssetbundleDownloadComplete);
    }

    private IEnumerator<Wait> CheckHavePitcherFaceData(string bundleUrl) => CheckExtraSoundFile(bundleUrl, "CharData");

    /// <summary>Queues what is missing of a folder that belongs to the stadium's own.</summary>
    private IEnumerator<Wait> CheckExtraSoundFile(string bundleUrl, string folder)
    {
        List<AssetbundleInfo> listed = [];
        yield return Run(LoadServerAssetBundleManifest(bundleUrl, folder, list => listed = list));
        Enqueue(listed, bundleUrl, folder);
    }

    /// <summary>Only a stadium that is here whole counts as downloaded.</summary>
    private IEnumerator<Wait> AssetBundleStadiumDownloadProcess(Type caller)
    {
        var queue = DownLoadAssetDatas.ToArray();
        for (var i = 0; i < queue.Length; i++)
        {
            yield return Run(SaveAndDownload(queue, i));
            if (!IsStored(queue[i].fileName, queue[i].AssetHash))
            {
                EndWithout(caller);
                yield break;
            }
        }
        TellComplete(caller);
    }
}
