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

    public static StatusValueLaunchAngle[]? LoadLaunchAngle() => null;

    public static Texture? loadBigLogo(int index) => null;

    public static void ChangeLayersRecursively(Node node, string layer) => node.SetLayerBelow(layer);

    public static void RemoveChild(Node node) => node.DestroyChildren();

    public static void DestroyObject(Node? node, float delay) => node?.Destroy(delay);
}
