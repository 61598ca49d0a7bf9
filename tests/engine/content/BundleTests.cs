/*
 * Checks how bundles are opened, searched, closed and released, mostly on archives that
 * MemoryBundle packs in memory and once on a temporary file. Log.Writer is static, so the
 * constructor points it at a list and Dispose puts the saved writer back. The failures tested here
 * must come back as null instead of an exception, and two tests also read the list to see what was
 * logged.
 */
namespace LateInnings.Tests.Content;

public sealed class BundleTests : IDisposable
{
    private readonly Action<string> _writer = Log.Writer;
    private readonly List<string> _log = [];

    public BundleTests() => Log.Writer = _log.Add;

    public void Dispose() => Log.Writer = _writer;

    [Theory]
    [InlineData("greeting", "hello")]
    [InlineData("Greeting.json", "hello")]
    [InlineData("words/Tips", "drink")]
    [InlineData("tips", "drink")]
    [InlineData("version_3.9", "dotted")]
    [InlineData("shared", null)]
    [InlineData("b/shared", "of b")]
    [InlineData("a/shared", "of a")]
    [InlineData("b/deep", "far down")]
    [InlineData("a/deep", null)]
    [InlineData("top", "at the top")]
    [InlineData("absent", null)]
    public void Assets_are_found_by_path_or_by_a_name_of_their_own(string name, string? expected)
    {
        // The set holds the awkward cases. "shared" fits several files and gives null, while
        // "a/shared" prefers the exact path to a/more/shared.txt. "b/deep" may skip the folders
        // between, and "top" takes the file at the root before a/top.txt.
        var bundle = MemoryBundle.Open(
            ("greeting.txt", "hello"), ("words/tips.json", "drink"), ("version_3.9.txt", "dotted"),
            ("a/shared.txt", "of a"), ("b/shared.txt", "of b"), ("a/top.txt", "deeper"), ("top.txt", "at the top"),
            ("a/more/shared.txt", "below a"), ("b/more/still/deep.txt", "far down"));

        Assert.Equal(expected, bundle.Load<TextAsset>(name)?.Text);
        // Two loads must give one cached object; for names that are not found this compares null
        // with null.
        Assert.Same(bundle.Load<TextAsset>(name), bundle.Load<TextAsset>(name));
        bundle.Close(withAssets: true);
        Assert.Null(bundle.Load<TextAsset>(name));
    }

    [Fact]
    public void A_broken_asset_counts_as_absent_and_is_named_in_the_log()
    {
        var bundle = MemoryBundle.Open(("shop/prices.number", "12"), ("shop/broken.number", "twelve"));

        Assert.Equal(12, bundle.Load<Number>("prices")?.Value);
        Assert.Null(bundle.Load<Number>("broken"));
        // Assert.Single returns the one entry, so this checks the count and the text together.
        Assert.Contains("test.dvrn/shop/broken.number", Assert.Single(_log), StringComparison.Ordinal);
        bundle.Close(withAssets: false);

        var damaged = MemoryBundle.Pack(("greeting.txt", "hello"));
        // A ZIP entry starts with a 30-byte header and its name, so the data begins at 30 + 12 =
        // 42. The directory at the end stays intact, so the bundle still opens and the damage
        // shows at loading.
        damaged[30 + "greeting.txt".Length] = 0xFF; // the first byte of the packed text
        Assert.Null(Bundle.Open("test.dvrn", damaged).Load<TextAsset>("greeting"));
    }

    [Fact]
    public void A_file_opens_at_once_or_beside_the_game_and_a_damaged_one_is_none()
    {
        var path = Path.GetTempFileName();
        File.WriteAllBytes(path, MemoryBundle.Pack(("greeting.txt", "hello")));
        var load = Bundle.OpenInBackground(path);
        Assert.True(SpinWait.SpinUntil(() => load.IsOver, TimeSpan.FromSeconds(10)));
        var twice = Bundle.Open(path);
        Assert.Equal("hello", load.Bundle?.Load<TextAsset>("greeting")?.Text);
        Assert.Equal("hello", twice?.Load<TextAsset>("greeting")?.Text);
        load.Bundle?.Close(withAssets: true);
        twice?.Close(withAssets: true);

        // Forty bytes end inside the entry's name and lose the ZIP directory. This failed open and
        // the one after the deletion make the two log entries.
        File.WriteAllBytes(path, File.ReadAllBytes(path)[..40]);
        Assert.Null(Bundle.Open(path));
        File.Delete(path);
        Assert.Null(Bundle.Open(path));
        Assert.Equal(2, _log.Count);
    }

    [Fact]
    public void Releasing_spares_what_is_in_use()
    {
        var bundle = MemoryBundle.Open(("kept.txt", "kept"), ("dropped.txt", "dropped"));
        var kept = bundle.Load<TextAsset>("kept");
        var dropped = LoadForgotten(bundle);

        Bundle.ReleaseUnused();

        // Using the local here keeps the asset reachable during the release.
        Assert.Same(kept, bundle.Load<TextAsset>("kept"));
        Assert.False(dropped.IsAlive);
        bundle.Close(withAssets: true);
    }

    [Fact]
    public void A_manifest_and_its_hashes_read_back()
    {
        var manifest = new BundleManifest([("atlas.dvrn", Hash128.Of([1, 2, 3])), ("with blank.dvrn", new Hash128(255))]);

        Assert.Equal(manifest.Bundles, BundleManifest.Parse(manifest.ToString()).Bundles);
        Assert.Equal("000000000000000000000000000000ff", manifest.Bundles[1].Hash.ToString());
        Assert.Equal(default, Hash128.Parse(""));
        Assert.NotEqual(Hash128.Of([1]), Hash128.Of([2]));
    }

    /// <summary>
    /// Without inlining, no leftover reference in the caller's frame can keep the asset alive.
    /// </summary>
    [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
    private static WeakReference LoadForgotten(Bundle bundle) => new(bundle.Load<TextAsset>("dropped"));

    private sealed record Number(int Value) : IAsset<Number>
    {
        public static IReadOnlyList<string> Extensions { get; } = [".number"];

        public static Number Read(AssetFile file) => new(int.Parse(file.Text, System.Globalization.CultureInfo.InvariantCulture));
    }
}
