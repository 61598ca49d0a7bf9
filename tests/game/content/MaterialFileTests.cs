/*
 * Loads each .sksl file of the built-in bundle as a Material; the list must not be empty, or
 * nothing would be tested.
 */
namespace LateInnings.Tests.Content;

public sealed class MaterialFileTests
{
    [Fact]
    public void Every_material_can_be_read()
    {
        var files = Bundle.BuiltIn.Files.Where(static file => file.EndsWith(".sksl", StringComparison.Ordinal)).ToList();
        Assert.NotEmpty(files);
        Assert.All(files, static file => Assert.NotNull(Bundle.BuiltIn.Load<Material>(file)));
    }
}
