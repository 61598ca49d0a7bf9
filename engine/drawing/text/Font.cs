using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A text face with its weights: an asset.</summary>
public sealed class Font : IAsset<Font>
{
    private readonly Face[] _faces;

    private Font(string name, IEnumerable<Face?> faces)
    {
        Name = name;
        _faces = [.. faces.OfType<Face>()];
        if (_faces.Length == 0)
        {
            throw new InvalidDataException($"{name} is no font");
        }
    }

    /// <summary>The face of the program itself, in all weights and italics.</summary>
    public static Font Default { get; } =
        new("Roboto", Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "fonts")).Select(Face.Open));

    public static IReadOnlyList<string> Extensions { get; } = [".ttf", ".otf"];

    public string Name { get; }

    public static Font Read(AssetFile file)
    {
        using var data = SKData.CreateCopy(file.Bytes);
        return new Font(file.Name, [SKTypeface.FromData(data) is { } typeface ? new Face(typeface) : null]);
    }

    /// <summary>The face nearest to a weight and slant.</summary>
    internal Face Nearest(int weight, bool italic) =>
        _faces.MinBy(face => Math.Abs(face.Weight - weight) + (face.IsItalic == italic ? 0 : 1000))!;
}
