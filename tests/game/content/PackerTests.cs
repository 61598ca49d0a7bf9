/*
 * Writes small source trees to a temporary folder, runs the packer on them as a separate dotnet
 * process and checks the bundles it leaves behind. A test calls Write for its sources, then Pack,
 * and then reads the results through Open, Target or Age. Sources lie under built-in and bundles,
 * results under packed, and the packer's working files under work. A second Pack in the same test
 * sees what the first one left, which is how the test of repeated packing works.
 */
using System.Diagnostics;
using System.Reflection;

namespace LateInnings.Tests.Content;

/// <summary>Runs the packer as the build does, on folders of their own.</summary>
public sealed class PackerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("packer").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Folders_become_bundles_with_a_manifest()
    {
        // The sprite's size comes from the viewBox, 20 by 10, and not from the larger rectangle
        // drawn in it.
        Write("built-in/Texture/dot.svg", """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="5 5 20 10"><rect width="30" height="30"/></svg>
            """);
        // The pattern d* reaches dot, so its slice becomes Edges(1, 2, 3, 4). The pivot line names
        // dot outright, and the words after # are ignored.
        Write("built-in/Texture/pictures.txt", "slice 1 2 3 4 d*\npivot 0 0.5 dot # held at its left end");
        Write("bundles/words/deep/tips.json", "{}");
        Write("bundles/remote/a.txt", "a");
        // The remote bundle goes to host/Far. No bundle matches stadium*, yet Later still gets a
        // manifest, an empty one. The words bundle has no line here and lands in BaseAssetBundle.
        Write("bundles/folders.txt", "Far remote\nLater stadium*");
        Assert.Equal((0, ""), Pack());

        var builtIn = Open("built-in");
        var sprite = builtIn.Load<Sprite>("dot")!;
        Assert.Equal((20f, 10f), (sprite.Size.X, sprite.Size.Y));
        Assert.Equal(new Edges(1, 2, 3, 4), sprite.Slice);
        Assert.Equal(0, sprite.Pivot.X);
        Assert.Same(sprite, builtIn.LoadSheet("texture.spriteatlas")!["dot"]);
        Assert.Null(builtIn.LoadSheet("lost"));
        Assert.Equal("{}", Open("host/BaseAssetBundle/words.dvrn").Load<TextAsset>("tips")!.Text);
        var listed = Assert.Single(Open("host/Far/Far").Load<BundleManifest>("AssetbundleManifest")!.Bundles);
        Assert.Equal(("remote.dvrn", Hash128.Of(File.ReadAllBytes(Target("host/Far/remote.dvrn")))), listed);
        Assert.Empty(Open("host/Later/Later").Load<BundleManifest>("AssetbundleManifest")!.Bundles);
        // This manifest outside host lists the same bundle with a default hash, whereas the one in
        // Far carries the hash of the file's bytes.
        var wish = Assert.Single(Open("BaseAssetBundle/BaseAssetBundle").Load<BundleManifest>("AssetbundleManifest")!.Bundles);
        Assert.Equal(("words.dvrn", default), wish);
    }

    [Fact]
    public void A_clear_line_is_painted_whole()
    {
        // Square caps lengthen the stroke, which runs from 20 to 40, by 10 at either end. Opacity
        // on the whole shape has to give the same pixels as opacity on the stroke, caps included.
        const string Line = """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 40">
              <path d="M20 20h20" stroke="#000" stroke-width="20" stroke-linecap="square" OPACITY="0.5"/>
            </svg>
            """;
        Write("built-in/clear.svg", Line.Replace("OPACITY", "opacity", StringComparison.Ordinal));
        Write("built-in/expected.svg", Line.Replace("OPACITY", "stroke-opacity", StringComparison.Ordinal));
        Pack();

        Assert.Equal(Pixels("expected"), Pixels("clear"));

        byte[] Pixels(string name)
        {
            using var pixels = Open("built-in").Load<Texture>(name)!.Render(1)!.PeekPixels();
            return pixels.GetPixelSpan<byte>().ToArray();
        }
    }

    [Fact]
    public void Only_what_changed_is_packed_anew()
    {
        Write("bundles/kept/a.txt", "a");
        Write("bundles/changed/a.txt", "a");
        Write("bundles/removed/a.txt", "a");
        Pack();
        // The write times are taken between the two runs: an equal time afterwards means that the
        // file was not written again.
        var (kept, changed) = (Age("kept"), Age("changed"));
        // A build that was broken off leaves half a bundle.
        File.WriteAllText(Path.ChangeExtension(Target("host/BaseAssetBundle/changed.dvrn"), "new"), new string('x', 5000));

        Write("bundles/changed/a.txt", "longer");
        Directory.Delete(Path.Combine(folder, "bundles/removed"), recursive: true);
        Pack();

        Assert.Equal(kept, Age("kept"));
        Assert.NotEqual(changed, Age("changed"));
        Assert.False(File.Exists(Target("host/BaseAssetBundle/removed.dvrn")));
    }

    [Fact]
    public void Drawings_read_by_earlier_packers_go_but_for_the_last()
    {
        var kept = Directory.CreateDirectory(Path.Combine(folder, "work/pictures"));
        var first = kept.CreateSubdirectory("first");
        first.CreateSubdirectory("drawings");
        // The time is set after the subfolder is made, because making it would renew the parent's
        // time.
        first.LastWriteTimeUtc = DateTime.UtcNow.AddDays(-2);
        kept.CreateSubdirectory("second").LastWriteTimeUtc = DateTime.UtcNow.AddDays(-1);
        Write("built-in/a.txt", "a");
        Pack();

        // The run adds a folder of its own, so the two left are that one and second, the younger
        // of the earlier ones.
        var left = kept.GetDirectories().Select(static one => one.Name).ToList();
        Assert.Equal(2, left.Count);
        Assert.Contains("second", left);
    }

    [Theory]
    [InlineData("page.xml", "<a>\n  <b>\n</a>", "page.xml(3,")]
    [InlineData("table.json", "{\n \"a\": 1,\n \"b\" 2}", "table.json(3,")]
    [InlineData("dot.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\">\n<rect>\n</svg>", "dot.svg(3,")]
    [InlineData("pictures.txt", "# borders\nslice 1 2 3 dot", "pictures.txt(2,")]
    [InlineData("pictures.txt", "slice 1 2 3 4 lost", "pictures.txt(1,")]
    public void A_broken_file_tells_its_name_and_line(string name, string content, string place)
    {
        // The sound bundle shows that one broken neighbour does not keep the others from being
        // packed.
        Write("bundles/fine/a.txt", "a");
        Write("bundles/broken/" + name, content);

        var (code, output) = Pack();

        Assert.Equal(1, code);
        Assert.Contains(place, output, StringComparison.Ordinal);
        Assert.Contains("error content:", output, StringComparison.Ordinal);
        Assert.True(File.Exists(Target("host/BaseAssetBundle/fine.dvrn")));
        Assert.False(File.Exists(Target("host/BaseAssetBundle/broken.dvrn")));
    }

    private void Write(string name, string text)
    {
        var file = Path.Combine(folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    private string Target(string bundle) => Path.Combine(folder, "packed", bundle);

    private DateTime Age(string bundle) => File.GetLastWriteTimeUtc(Target($"host/BaseAssetBundle/{bundle}.dvrn"));

    private Bundle Open(string bundle) => Bundle.Open(Target(bundle))!;

    /// <summary>
    /// The packer's path comes from the test assembly's metadata, where Single demands exactly one
    /// Packer entry.
    /// </summary>
    private (int Code, string Output) Pack()
    {
        var packer = typeof(PackerTests).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .Single(static one => one.Key == "Packer").Value!;
        string[] arguments = [packer, Target(""), Path.Combine(folder, "work"), folder];
        using var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        // Output is read to its end before waiting; otherwise a packer that filled the pipe would
        // block and never exit.
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, output);
    }
}
