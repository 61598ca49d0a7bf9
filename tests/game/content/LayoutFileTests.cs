/*
 * Opens all bundles and lets each layout report the names it can't resolve. GameContent.Connect
 * comes first, on a new world.
 */
namespace LateInnings.Tests.Content;

public sealed class LayoutFileTests
{
    [Fact]
    public void Every_name_in_every_layout_finds_its_partner()
    {
        GameContent.Connect(new World());
        var bundles = Bundle.OpenAll(Bundle.Folder);

        var layouts = Bundle.OpenOnes.SelectMany(static bundle => bundle.LoadAll<Layout>()).ToList();
        // An empty set of layouts would have no problems and pass unnoticed.
        Assert.NotEmpty(layouts);
        var problems = layouts.SelectMany(static layout => layout.FindProblems()).ToList();
        Assert.True(problems.Count == 0, string.Join('\n', problems));

        foreach (var bundle in bundles)
        {
            bundle.Close(withAssets: true);
        }
    }
}
