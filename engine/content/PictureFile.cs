using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// A picture as bundles hold it. Drawings were read from SVG when the bundle was packed: that takes a thousand times as
/// long as reading them from here.
/// </summary>
/// <param name="Size">Its own size in pixels.</param>
/// <param name="Slice">Borders that keep their width when the picture is stretched.</param>
/// <param name="Pivot">The point, as shares from the lower left, by which it is held in a match world.</param>
/// <param name="IsDrawing">A recorded drawing; otherwise a file of pixels.</param>
/// <param name="Content">The drawing or the pixels.</param>
public sealed record PictureFile(Vector2 Size, Edges Slice, Vector2 Pivot, bool IsDrawing, byte[] Content)
{
    public const string Extension = ".picture";

    public static PictureFile Read(Stream stream)
    {
        using var reader = new BinaryReader(stream);
        return new PictureFile(
            new Vector2(reader.ReadSingle(), reader.ReadSingle()),
            new Edges(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
            new Vector2(reader.ReadSingle(), reader.ReadSingle()),
            reader.ReadBoolean(),
            reader.ReadBytes(reader.ReadInt32()));
    }

    public void Write(Stream stream)
    {
        using var writer = new BinaryWriter(stream);
        ReadOnlySpan<float> numbers = [Size.X, Size.Y, Slice.Left, Slice.Top, Slice.Right, Slice.Bottom, Pivot.X, Pivot.Y];
        foreach (var number in numbers)
        {
            writer.Write(number);
        }

        writer.Write(IsDrawing);
        writer.Write(Content.Length);
        writer.Write(Content);
    }
}
