namespace baseballplay;

// Leaving the match.
public partial class BallPlayManager
{
    /// <summary>Managers that the lobby needs and a match doesn't.</summary>
    private static readonly string[] lobbyManagers =
    [
        "PluginManager", "DownloadManager", "IAPManager", "PopupManager", "AdsManager", "PushNotificationManager",
        "ConditionPopupManager",
    ];

    public void unloadGameResources(bool bFieldDelete, string? nextScene) =>
        Run(unloadGameResourcesProcess(bFieldDelete, nextScene));

    /// <summary>
    /// Takes the match apart, one thing a step, so that the picture over it never stands still. Before another scene nothing lies
    /// over it: then it goes whole, with its own.
    /// </summary>
    public IEnumerator<Wait> unloadGameResourcesProcess(bool bFieldDelete, string? nextScene)
    {
        bUpdate = field.bFieldViewActive = false;
        if (nextScene != null)
        {
            GroundSoundManager.GetInstance?.OutliveScene();
            yield return Run(LoadingSceneManager.ManualLoadScene(nextScene, null));
            yield break;
        }

        GroundSoundManager.Instance.StopMusic();
        List<Node?> parts =
        [
            PlayerManager.GetInstance?.Node, soundmanager.Instance.Node, voiceManager.Instance.Node, field.fireWorkObj,
            batter.Node, pitcher.Node,
            .. field.fielder.Select(fielder => fielder.Node), .. field.run.runner.Select(runner => runner?.Node),
            field.run.Node, battingview.center, battingview.right, battingview.left, battingview.Node,
        ];
        if (bFieldDelete)
            parts.AddRange([field.fieldTransform, field.Node]);

        // The murmur has time to fade away.
        parts.Add(GroundSoundManager.Instance.Node);
        foreach (var part in parts)
        {
            if (part is not { IsDestroyed: false })
                continue;
            part.Destroy();
            yield return Wait.Step;
        }

        MainManager.AssetBundle.ResourcesUnloadUnusedAssets(true);
    }

    // A drop during a match is the business of the reconnection, which hears of it from the room.
    public void EventMyDisconnect(string message) { }

    public void EventOtherDisconnect(string message) { }

    public void SetOutGameComponent(bool active)
    {
        foreach (var name in lobbyManagers)
        {
            if (MainManager.Instance.Node.Child(name) is { } manager)
                manager.IsOn = active;
        }

        foreach (var service in (Node?[])[socialEventObj, adsEventObj])
        {
            if (service != null)
                service.IsOn = active;
        }
    }

    public void BatterOnOff() => Toggle(batter.Node);

    public void PitcherOnOff() => Toggle(pitcher.Node);

    public void ManagerOnOff() => Toggle(MainManager.Instance.Node);

    protected override void Created()
    {
        Mode.backeyState = 0;
        Mode.backeyAvailble = false;
        PhotonMatchManager.EventMyDisconnect.Add(EventMyDisconnect);
        PhotonMatchManager.EventOtherDisconnected.Add(EventOtherDisconnect);
        pvpmanager.OnPlay.Add(ReceivePlay);
    }

    protected override void Destroyed()
    {
        PhotonMatchManager.EventMyDisconnect.Remove(EventMyDisconnect);
        PhotonMatchManager.EventOtherDisconnected.Remove(EventOtherDisconnect);
        pvpmanager.OnPlay.Remove(ReceivePlay);
        Device.Host.KeepAwake(false);
        base.Destroyed();
    }

    private static void Toggle(Node node) => node.IsOn = !node.IsOn;

    private void ReceivePlay((byte Code, object Content) message) => OnPlay(message.Code, message.Content);
}
