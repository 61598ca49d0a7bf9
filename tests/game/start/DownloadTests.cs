/*
 * Runs the download checks against a local web server and a temporary program folder. Offer puts
 * bundles and a manifest with their hashes on the server, and Bring writes the manifest of what
 * the program needs. Start then runs the check to its end and returns its answer, and the test
 * compares what was fetched and which texts the loaded bundles hold. Broken downloads are staged
 * by changing the server after Offer, so that the manifest no longer fits the files.
 */
using System.IO.Compression;

namespace LateInnings.Tests.Start;

/// <summary>What a start fetches, and what becomes of it when that goes wrong.</summary>
public sealed class DownloadTests : IDisposable
{
    private const string Folder = "BaseAssetBundle";

    private readonly PlayerStand stand = new();
    private readonly WebStand web = new();
    private readonly string program = Directory.CreateTempSubdirectory("program").FullName;

    public DownloadTests()
    {
        GameContent.Connect(World.Current);
        // Has to point to the temporary folder before any check runs, since the needed bundles and
        // built-in copies are looked for there.
        DownloadManager.BuiltInFolder = program;
        web["GameDatabase/gamedatabase.dvrn"] = PlayerStand.Pack(("CardBaseData", """{"cardBaseData":[{"Idx":1}]}"""));
        MainManager.Login.ResourceReady();
    }

    public void Dispose()
    {
        web.Dispose();
        stand.Dispose();
        Directory.Delete(program, recursive: true);
    }

    [Fact]
    public void The_first_start_fetches_everything_and_later_ones_only_what_changed()
    {
        // The server also offers a bundle that the program does not name; it must not be fetched.
        Offer(Folder, ("a.dvrn", "1"), ("b.dvrn", "1"), ("unknown.dvrn", "1"));
        Bring("a.dvrn", "b.dvrn");
        // The tables arrive with the start: there is no player row before it and one after.
        Assert.Null(MainManager.Database.LoadPlayerData(1));
        Assert.True(Start(agrees: true));
        Assert.NotNull(MainManager.Database.LoadPlayerData(1));
        Assert.Equal(["a.dvrn", "b.dvrn"], TakeBundles());
        Assert.Equal("1", TextIn("a.dvrn"));

        // Nothing changed, so no question comes up; agreeing here would wait for a message that
        // never opens.
        Assert.True(Start());
        Assert.Empty(TakeBundles());

        // The game that runs already goes on with the new one.
        Offer(Folder, ("a.dvrn", "1"), ("b.dvrn", "2"));
        // The new text gives b another hash, while a keeps its own and is left alone.
        Assert.True(Start(agrees: true));
        Assert.Equal(["b.dvrn"], TakeBundles());
        Assert.Equal(("1", "2"), (TextIn("a.dvrn"), TextIn("b.dvrn")));

        // Without the server's manifest nothing can be compared, and the bundles already there are
        // enough to start.
        web.Remove($"{Folder}/{Folder}");
        Assert.True(Start());
    }

    [Fact]
    public void Without_any_copy_of_a_bundle_the_start_ends_with_a_message_and_with_an_old_one_it_goes_on()
    {
        Offer(Folder, ("a.dvrn", "1"));
        // Replaces the file after its hash went into the manifest, so the download arrives but
        // does not match and is refused.
        web[$"{Folder}/a.dvrn"] = Pack("another");
        Bring("a.dvrn");
        // Null means that the check ended without an answer; the message shown instead cannot be
        // left with back.
        Assert.Null(Start(agrees: true));
        Assert.False(MainManager.Download.isDownloadAssetBundle("a"));
        Assert.True(Message!.BackButtonNotUse);

        // A copy in the program folder is enough to go on, even though it does not match the
        // server's hash either.
        File.WriteAllBytes(Path.Combine(program, "a.dvrn"), Pack("old"));
        Assert.True(Start(agrees: true));
        Assert.Equal("old", TextIn("a.dvrn"));
    }

    [Fact]
    public void Nothing_can_go_on_without_tables_or_when_a_file_has_no_size()
    {
        Offer(Folder, ("a.dvrn", "1"));
        Bring("a.dvrn");
        // The manifest still names the bundle but the file is gone, so its size cannot be found
        // and the start answers false before asking the player.
        web.Remove($"{Folder}/a.dvrn");
        Assert.False(Start());

        Offer(Folder, ("a.dvrn", "1"));
        // The bundle is back and can be downloaded, so the missing tables alone make this start
        // fail.
        web.Remove("GameDatabase/gamedatabase.dvrn");
        Assert.False(Start(agrees: true));
    }

    [Fact]
    public void Names_of_a_server_never_lead_out_of_the_folder()
    {
        // Names that climb up, start at the root or use a backslash are dropped, as is the one
        // without the .dvrn ending; the plain name is left.
        string[] names = ["../a.dvrn", "/tmp/a.dvrn", @"..\a.dvrn", "ClientCheckValues", "a.dvrn"];
        Offer(Folder, [.. names.Select(name => (name, "1"))]);
        List<DownloadManager.AssetbundleInfo>? listed = null;
        var downloads = MainManager.Download;
        downloads.Run(downloads.LoadServerAssetBundleManifest(web.Address + "/", Folder, list => listed = list));
        ScriptedServer.RunUntil(() => listed != null);
        Assert.Equal("a.dvrn", Assert.Single(listed!).bundle);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_stadium_is_there_only_when_all_of_it_came(bool isWhole)
    {
        // A stadium consists of two folders, its own and its extra sound, and one agreement covers
        // both.
        Offer("Stadium03", ("stadium03_stadiumdata.dvrn", "park"));
        Offer("ExtraSound03", ("extrasound03.dvrn", "cheers"));
        if (!isWhole)
            web["ExtraSound03/extrasound03.dvrn"] = Pack("another");
        var screen = new Node("screen").Add<Ui.FirstWindow>();
        MainManager.UI.PushStackUI(screen);
        MainManager.Download.Run(MainManager.Download.CheckHaveStadiumAssetBundle(
            web.Address + "/", "Stadium03", true, 3, 0, typeof(UI_LobbyWindow)));
        Agree();
        // The two cases end differently: a whole download by its last bundle being there, a broken
        // one by a message.
        ScriptedServer.RunUntil(() => isWhole ? MainManager.Download.isDownloadAssetBundle("extrasound03") : Message != null);

        World.Current.Step();
        // The screen hears AssetbundleDownloadComplete in the broken case and nothing in the whole
        // one.
        Assert.Equal(isWhole ? [] : [GameDefine.eUIEvnet.AssetbundleDownloadComplete], screen.Heard);
        // The refused sound is still needed, while the stadium that came intact is kept and not
        // asked for again. Stadium01 was never offered and is not reported as needed.
        Assert.Equal(isWhole, !IsNeeded("ExtraSound03"));
        Assert.False(IsNeeded("Stadium03"));
        Assert.False(IsNeeded("Stadium01"));
    }

    [Fact]
    public void Everybody_who_waits_for_a_products_looks_hears_that_they_dont_come()
    {
        Offer("package_bat", ("package_bat.dvrn", "looks"));
        // The manifest stays and the bundle is missing, so the fetch starts and then fails.
        web.Remove("package_bat/package_bat.dvrn");
        var (downloads, heard) = (MainManager.Download, new List<bool>());
        // Two callers ask for the same looks before the first has an answer. Both must hear false,
        // and the list below shows that they shared one fetch of manifest and bundle.
        for (var i = 0; i < 2; i++)
            downloads.Run(downloads.CheckExtraShopProduct(web.Address + "/", "package_bat", "Package_Bat", heard.Add));
        ScriptedServer.RunUntil(() => heard.Count == 2);
        Assert.Equal([false, false], heard);
        Assert.Equal(["package_bat/package_bat", "package_bat/package_bat.dvrn"], web.TakeFetched());
    }

    private static Ui_MessagePopup? Message => MainManager.Popup.GetOpenPopup<Ui_MessagePopup>();

    /// <summary>
    /// Equal texts must give equal bytes: Offer hashes one packing and serves another.
    /// </summary>
    private static byte[] Pack(string text) => PlayerStand.Pack(("text", text));

    private static string TextIn(string bundle) =>
        MainManager.AssetBundle.LoadAssetBundleObject(bundle)!.Load<TextAsset>("text")!.Text;

    private static byte[] MakeManifest(IEnumerable<(string, Hash128)> bundles)
    {
        var content = new MemoryStream();
        using (var archive = new ZipArchive(content, ZipArchiveMode.Create, leaveOpen: true))
        {
            // The writer is declared last and so closes first, then the archive, which writes its
            // directory on closing. Reading the stream before that would give an incomplete
            // archive.
            using var writer = new StreamWriter(archive.CreateEntry("AssetbundleManifest.manifest").Open());
            writer.Write(new BundleManifest([.. bundles]).ToString());
        }
        return content.ToArray();
    }

    private static void Agree()
    {
        // The question appears some steps into the check, so answering at once would find no
        // popup.
        ScriptedServer.RunUntil(() => Message != null);
        Ui.ScreenStand.Answer(1);
    }

    /// <summary>Lays bundles with these texts into a folder of the server.</summary>
    private void Offer(string folder, params (string Name, string Text)[] bundles)
    {
        // Replaces the whole manifest of the folder, but files of earlier offers that are not
        // named again stay on the server.
        web[$"{folder}/{folder}"] = MakeManifest(bundles.Select(static one => (one.Name, Hash128.Of(Pack(one.Text)))));
        foreach (var (name, text) in bundles)
            web[$"{folder}/{name}"] = Pack(text);
    }

    /// <summary>Names the bundles that the program needs and doesn't bring.</summary>
    private void Bring(params string[] names) =>
        File.WriteAllBytes(Path.Combine(program, Folder), MakeManifest(names.Select(static name => (name, default(Hash128)))));

    /// <summary>Runs the check of a start; null when the player was told what is wrong.</summary>
    private bool? Start(bool agrees = false)
    {
        bool? result = null;
        // Empties the log of requests, so that a later TakeBundles sees this start alone.
        web.TakeFetched();
        // A message left by an earlier start would otherwise be answered by Agree in place of the
        // new question.
        MainManager.Popup.ClearPopup();
        var check = MainManager.Login.Run(
            MainManager.Download.CheckHaveAssetbundle(web.Address + "/", Folder, done => result = done));
        if (agrees)
            Agree();
        // Waits for the routine and not for the result, which stays null when the player was
        // merely told what is wrong.
        ScriptedServer.RunUntil(() => check.IsOver);
        return result;
    }

    /// <summary>
    /// Manifests and tables are fetched too, so the log is narrowed to the bundles of the main
    /// folder. Reading it empties it, and a second call returns nothing new.
    /// </summary>
    private string[] TakeBundles() =>
        [.. web.TakeFetched().Where(static path => path.StartsWith(Folder) && path.EndsWith(".dvrn")).Select(Path.GetFileName)!];

    private bool IsNeeded(string folder)
    {
        bool? needed = null;
        MainManager.Download.Run(
            MainManager.Download.IsCheckAdditionalDownloads(web.Address + "/", folder, answer => needed = answer));
        // The answer comes by callback after the server was asked; the nullable keeps no answer
        // yet apart from false.
        ScriptedServer.RunUntil(() => needed != null);
        return needed == true;
    }
}
