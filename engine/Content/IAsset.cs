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

    /// <summary>Reads one file. What it throws becomes a line in the log that names the file; the asset counts as absent.</summary>
    static abstract TSelf Read(AssetFile file);
}
