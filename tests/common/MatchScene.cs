namespace LateInnings.Testing;

/// <summary>The game's own scene of a match, for those who begin there and not at the title.</summary>
internal static class MatchScene
{
    /// <summary>Opened once for all matches. Tables are each caller's own affair.</summary>
    private static readonly Dictionary<string, Bundle?> s_bundles =
        Directory.GetFiles(GameContent.HostFolder, "*.dvrn", SearchOption.AllDirectories)
            .Where(static file => Path.GetFileName(file) != "gamedatabase.dvrn")
            .ToDictionary(static file => file, static Bundle? (_) => null);

    /// <summary>Makes a world in which the scene stands. Nothing in it has begun yet.</summary>
    public static BallPlayManager Load()
    {
        var world = new World();
        Connect(world);
        world.Scenes.Source(SceneNames.Match)!(world.Scene.Root);
        return BallPlayManager.GetInstance!;
    }

    /// <summary>Lets a world find the scene and all that it shows.</summary>
    public static void Connect(World world)
    {
        GameContent.Connect(world);
        foreach (var file in s_bundles.Keys)
        {
            var bundle = s_bundles[file] is { IsClosed: false } open ? open : s_bundles[file] = Bundle.Open(file)!;
            MainManager.AssetBundle.AddAssetBundle(bundle.Name, bundle);
        }
    }
}
