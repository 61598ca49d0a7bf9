namespace LateInnings.Engine;

/// <summary>The bundles of a folder, each with the hash of its file.</summary>
/// <param name="Bundles">File names and hashes in the order of the names.</param>
public sealed partial record BundleManifest(IReadOnlyList<(string Name, Hash128 Hash)> Bundles)
{
    public const string Extension = ".manifest";

    /// <summary>Reads what <see cref="ToString"/> wrote: lines of a hash and a name.</summary>
    public static BundleManifest Parse(string text) => new(
    [
        .. text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(static line => line.Split(' ', 2))
            .Where(static parts => parts.Length == 2)
            .Select(static parts => (parts[1], Hash128.Parse(parts[0]))),
    ]);

    public override string ToString() => string.Concat(Bundles.Select(static bundle => $"{bundle.Hash} {bundle.Name}\n"));
}
