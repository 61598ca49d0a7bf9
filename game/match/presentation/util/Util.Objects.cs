using System.Numerics;

namespace LateInnings;

// Objects of the match's worlds.
public static partial class Util
{
    /// <summary>Makes an object from its layout. One whose layout is missing is there, but empty.</summary>
    public static Node Load(string path, Node? parent, Vector3 position, string? name = null)
    {
        var node = new Node(name ?? path[(path.LastIndexOf('/') + 1)..], parent);
        if (parent is null)
            node.Position = position;
        else
            node.LocalPosition = position;
        return node;
    }

    public static Node LoadStadium(int stadium, string dataName, Node parent, Font? font) =>
        Load(dataName, parent, Vector3.Zero);

    public static void LoadSky(Node parent, Vector3 position) { }

    /// <summary>None in practice.</summary>
    public static Node? LoadCrowd(int stadium, string crowdName, Node parent) => null;

    public static Node LoadRunner(Node parent, int index) =>
        Load("runner", parent, new Vector3(10000, 0, 0), $"runner{index}");

    /// <summary>At which angles the ball leaves each hitter's bat, or null when there is no such table.</summary>
    public static StatusValueLaunchAngle[]? LoadLaunchAngle() => MainManager.Database
        .GameDataLoad<StatusValueLaunchAngleDataRecord>(nameof(StatusValueLaunchAngle))?.StatusValueLaunchAngle;

    public static Texture? loadBigLogo(int index) => null;

    public static void ChangeLayersRecursively(Node node, string layer) => node.SetLayerBelow(layer);

    /// <summary>A mark jumps up over somebody's head.</summary>
    public static IEnumerator<Wait> PopMark(SpriteView mark, float time)
    {
        mark.Node.IsOn = true;
        mark.Node.LocalScale = Vector3.One;
        mark.Node.ScaleTo(new Vector3(2, 2, 1), 0.25f).Repeat(pingPong: true);
        yield return Wait.Seconds(time);
        mark.Node.IsOn = false;
    }

    /// <summary>Shows a comic mark beside somebody for a moment, one that repeats a little longer.</summary>
    public static IEnumerator<Wait> ShowComics(Figure mark, string motion, Vector3 place, bool loop)
    {
        mark.Node.LocalPosition = place;
        mark.Node.IsOn = true;
        if (mark.State.Data.Motions.ContainsKey(motion))
            mark.State.Play(0, motion, loop);
        yield return Wait.Seconds(loop ? 2 : 1);
        mark.Node.IsOn = false;
    }

    public static void RemoveChild(Node node) => node.DestroyChildren();

    public static void DestroyObject(Node? node, float delay) => node?.Destroy(delay);
}
