using System.Text;

namespace LateInnings.Engine;

/// <summary>A file of a bundle, on its way to become an asset.</summary>
/// <param name="bundle">Where it lies, for the neighbours that it needs.</param>
/// <param name="path">Its folders, name and extension inside the bundle.</param>
/// <param name="bytes">Its whole content.</param>
public sealed class AssetFile(Bundle bundle, string path, byte[] bytes)
{
    public Bundle Bundle { get; } = bundle;

    /// <summary>Its folders and name, without the extension.</summary>
    public string Name { get; } = System.IO.Path.ChangeExtension(path, null);

    public string Path { get; } = path;

    public string Extension => System.IO.Path.GetExtension(Path);

    public byte[] Bytes { get; } = bytes;

    public string Text
    {
        get
        {
            using var reader = new StreamReader(Open(), Encoding.UTF8);
            return reader.ReadToEnd();
        }
    }

    public Stream Open() => new MemoryStream(Bytes, writable: false);

    public override string ToString() => $"{Bundle.Name}/{Path}";
}
