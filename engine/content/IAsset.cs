namespace LateInnings.Engine;

/// <summary>
/// A kind of thing that bundles hold: a sprite, a sound, a layout. The class itself says which files it is read from, so
/// a new kind needs no registration anywhere.
/// </summary>
/// <typeparam name="TSelf">The class itself.</typeparam>
public interface IAsset<TSelf>
    where TSelf : class, IAsset<TSelf>
{
    /// <summary>Endings of its files, with their dots.</summary>
    static abstract IReadOnlyList<string> Extensions { get; }

    /// <summary>Reads one file. What it throws goes to the log with the file's name; the asset counts as absent.</summary>
    static abstract TSelf Read(AssetFile file);
}
