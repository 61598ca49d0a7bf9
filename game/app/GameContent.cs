namespace LateInnings;

/// <summary>Tells the engine where the game's scenes and texts are.</summary>
public static class GameContent
{
    /// <summary>What the content host of this machine gives out. The game itself never looks there.</summary>
    public static string HostFolder => Path.Combine(Bundle.Folder, "host");

    /// <summary>To be called for every new world, before its first scene.</summary>
    public static void Connect(World world)
    {
        Layout.FindText = static key => MainManager.Localization.FindText(key);
        world.Scenes.Source = static name => Bundle.BuiltIn.Load<Layout>("scenes/" + name) is { } scene ? scene.Fill : null;
    }

    /// <summary>For a world that somebody watches: screens and match are made ready before they are asked for.</summary>
    public static void Rehearse(World world)
    {
        Rehearsal.Compile(typeof(GameContent).Assembly);
        MainManager.AssetBundle.Run(PlanLayouts());
        var isFirstLobby = true;
        world.Scenes.Loaded = name =>
        {
            if (name != SceneNames.Lobby)
                return;
            ClosingPicture.MakeRoom();
            if (isFirstLobby)
                Rehearsal.Begin(ReadTables);
            else
                MainManager.AssetBundle.Run(PlanLayouts()); // a restart may have brought new ones
            isFirstLobby = false;
        };
    }

    /// <summary>For tools that begin in the middle: all bundles are there, as if a start had fetched them.</summary>
    public static void OpenAll()
    {
        foreach (var bundle in Bundle.OpenAll(HostFolder))
            MainManager.AssetBundle.AddAssetBundle(bundle.Name, bundle);
    }

    /// <summary>
    /// As soon as the last bundle is open. That one has the windows and comes first: the lobby, the largest of all, isn't far.
    /// The match is built in.
    /// </summary>
    private static IEnumerator<Wait> PlanLayouts()
    {
        yield return Wait.Until(static () => MainManager.AssetBundle.CheckAlreadyLoadAssetBundle("uiwindow.dvrn"));
        var screens = Bundle.OpenOnes.Where(static bundle => bundle.Name.StartsWith("ui", StringComparison.Ordinal));
        Rehearsal.Plan([.. screens.Reverse(), Bundle.BuiltIn]);
    }

    /// <summary>Keeps nothing: the first table of each kind takes many times as long to read as the next.</summary>
    private static void ReadTables()
    {
        foreach (var type in typeof(BaseDataRecord).Assembly.GetTypes())
        {
            if (type.IsSubclassOf(typeof(BaseDataRecord)) && Bundle.Find<TextAsset>(type.Name.Replace("Record", "")) is { } table)
                JsonHelper.DeserializeObject(table.Text, type);
        }
    }
}
