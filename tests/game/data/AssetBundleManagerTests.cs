/*
 * Checks that a bundle written to the download folder is found by name, read as JSON and removed
 * again.
 */
namespace LateInnings.Tests;

public sealed class AssetBundleManagerTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public void Dispose() => stand.Dispose();

    [Fact]
    public void A_bundle_is_found_among_the_downloads_and_the_first_of_its_name_stays()
    {
        var bundles = MainManager.AssetBundle;
        Assert.Null(bundles.LoadAssetBundleObject("texts.dvrn"));

        DataFolder.Write(DataFolder.File("AssetBundles/texts.dvrn"),
            PlayerStand.Pack(("Known", """{"value":1}"""), ("Cut", "{")));
        Assert.True(MainManager.Download.isDownloadAssetBundle("texts"));
        // The extension plays no part in the name, so texts.any finds texts.dvrn. An unknown entry
        // and one with cut-off JSON both give null.
        Assert.Equal(1, bundles.LoadGameData<Dictionary<string, int>>("texts.any", "Known")!["value"]);
        Assert.Null(bundles.LoadGameData<Dictionary<string, int>>("texts", "Unknown"));
        Assert.Null(bundles.LoadGameData<Dictionary<string, int>>("texts", "Cut"));
        // The name is taken by the bundle loaded above, so the new one is refused.
        Assert.False(bundles.AddAssetBundle("texts.dvrn", Bundle.Open("other", PlayerStand.Pack())));

        Assert.True(bundles.RemoveAssetBundle("texts"));
        Assert.False(bundles.CheckAlreadyLoadAssetBundle("texts.dvrn"));
    }
}
