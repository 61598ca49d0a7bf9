/*
 * Lets a bundle load a manifest like its other assets, by parsing the file's text.
 */
namespace LateInnings.Engine;

public sealed partial record BundleManifest : IAsset<BundleManifest>
{
    public static IReadOnlyList<string> Extensions { get; } = [Extension];

    public static BundleManifest Read(AssetFile file) => Parse(file.Text);
}
