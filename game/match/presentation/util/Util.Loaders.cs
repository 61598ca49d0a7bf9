using System.Numerics;

namespace LateInnings;

// Bringing layouts and pictures into a match.
public static partial class Util
{
    public const float NORMAL_SCALE = 0.85f, FAT_SCALE = 0.9f, THIN_SCALE = 0.81f, SMALL_SCALE = 0.8f,
        NORMAL_PITCHER_SCALE = 0.33f, THIN_PITCHER_SCALE = 0.32f;

    private const int BuiltInStadiums = 2;

    /// <summary>Makes an object from its layout. One whose layout is missing is there, but empty.</summary>
    public static Node Load(string path, Node? parent, Vector3 position, string? name = null) =>
        Put(Make(Bundle.Find<Layout>(path), path, parent), position, name);

    /// <summary>The same for a part of the interface, which always has a box.</summary>
    public static Node Load2(string path, Node? parent, Vector3 position, string? name = null)
    {
        var node = Load(path, parent, position, name);
        _ = node.Box;
        return node;
    }

    /// <summary>A piece of a stadium. Where its bundle is missing, the first stadium's stands in.</summary>
    public static Node LoadStadium(int stadium, string dataName, Node parent)
    {
        var layout = FindPiece(stadium, dataName);
        if (layout == null)
            Log.Warn($"stadium {stadium} has no \"{dataName}\": the first stadium's is shown");
        return Make(layout ?? FindPiece(1, dataName), dataName, parent);
    }

    public static Node LoadSky(Node parent, Vector3 position) =>
        Load("StadiumData/batting_sky", parent, position + new Vector3(0, CenterView.WallFoot, 0));

    /// <summary>None in practice. A crowd that has one picture for all times is darker at night.</summary>
    public static Node? LoadCrowd(int stadium, string crowdName, Node parent)
    {
        if (Mode.gameMode == Mode.GameMode.Practice)
            return null;
        var crowd = LoadStadium(stadium, crowdName, parent);
        foreach (var picture in Mode.bNightGame ? crowd.FindAll<Visual>() : [])
        {
            if (picture is not (ParkPicture or Mural or FieldCrowd))
                picture.Color = new Color(0.75f, 0.75f, 0.75f);
        }

        return crowd;
    }

    /// <summary>Has the large pictures of a piece painted while the rest of the match loads.</summary>
    public static void PrepareScenery(Node piece) => piece.FindAll<Mural>().ForEach(static mural => mural.Prepare());

    public static Node LoadRunner(Node parent, int index) =>
        Load("MainGame/prefabs/actors/Runner", parent, new Vector3(10000, 0, 0), $"runner{index}");

    public static Judge LoadJudge(Node parent, Vector3 position) =>
        Load("MainGame/prefabs/actors/Judge", parent, position).GetOrAdd<Judge>();

    public static SpinningBall LoadPitcherBall(Node parent) =>
        Load("MainGame/prefabs/actors/PitchBall", parent, Vector3.Zero).GetOrAdd<SpinningBall>();

    /// <summary>The picture of a bat, or null when there is no such bat. The figures carve their own from its colours.</summary>
    public static Texture? LoadBatTexture(int index) => Bundle.Find<Texture>($"Bat/Bat_{index:D3}");

    /// <summary>A card's face, or null. It is the same on every body.</summary>
    public static Texture? LoadBatterFaceTexture(PlayerBody body, int card) =>
        MainManager.Database.LoadPlayerData(card) is { } row ? PlayerPortraits.Find(row.PortraitTag)?.Texture : null;

    /// <summary>At which angles the ball leaves each hitter's bat, or null when there is no such table.</summary>
    public static StatusValueLaunchAngle[]? LoadLaunchAngle() => MainManager.Database
        .GameDataLoad<StatusValueLaunchAngleDataRecord>(nameof(StatusValueLaunchAngle))?.StatusValueLaunchAngle;

    public static Texture? LoadLogoTexture(bool bLeft, int index) =>
        MainManager.AssetBundle.LoadAssetBundleObject("main_logo.dvrn")?.Load<Texture>($"{(bLeft ? "left" : "right")}{index}");

    public static Texture? loadBigLogo(int index) => Bundle.Find<Texture>($"MainGame/Texture/logo/teambig{index}");

    // A logo is a drawing, and so serves for every size.
    public static Texture? loadMiddleLogo(int index) => loadBigLogo(index);

    public static Texture? loadSmallLogo(int index) => loadBigLogo(index);

    public static Node? loadBundlePitcher(string template, Node parent, Vector3 position, string? name = null) =>
        MainManager.AssetBundle.LoadPitcherFacePrefab(template) is { } layout ? Put(layout.Create(parent), position, name) : null;

    /// <summary>From a bundle that lies beside the program and not on the content host.</summary>
    public static Node? LoadTempBundle(string folder, string file, string template) =>
        FromFolder(folder, file, bundle => bundle.Load<Layout>(template)?.Create(null));

    public static SpriteSheet? LoadCollection(string folder, string file, string name) =>
        FromFolder(folder, file, bundle => bundle.LoadSheet(name));

    private static T? FromFolder<T>(string folder, string file, Func<Bundle, T?> load) where T : class
    {
        if (Bundle.Open(Path.Combine(Bundle.Folder, folder, file)) is not { } bundle)
            return null;
        var loaded = load(bundle);
        bundle.Close(withAssets: false);
        return loaded;
    }

    private static Node Put(Node node, Vector3 position, string? name)
    {
        (node.Name, node.LocalPosition) = (name ?? node.Name, position);
        return node;
    }

    private static Layout? FindPiece(int stadium, string name) => stadium <= BuiltInStadiums
        ? Bundle.BuiltIn.Load<Layout>($"StadiumData/Stadium{stadium:D2}/layouts/{name}{stadium:D2}")
        : MainManager.AssetBundle.LoadStadiumData(stadium, $"{name}{stadium:D2}");

    private static Node Make(Layout? layout, string path, Node? parent)
    {
        if (layout != null)
            return layout.Create(parent);
        Log.Warn($"there is no layout \"{path}\"");
        return new Node(path[(path.LastIndexOf('/') + 1)..], parent);
    }
}
