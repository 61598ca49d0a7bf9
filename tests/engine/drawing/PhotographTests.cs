/*
 * Checks that a Texture made from the bytes of an image file renders the pixels that SkiaSharp
 * decodes from it, and that half a file still gives its upper part.
 */
using SkiaSharp;

namespace LateInnings.Tests.Drawing;

public sealed class PhotographTests
{
    private const int Side = 300;

    [Fact]
    public void At_its_own_size_each_pixel_stays()
    {
        using var decoded = SKBitmap.Decode(MakeFile());
        using var shown = SKBitmap.FromImage(Texture.FromPixels("photograph", MakeFile()).Render(1));

        Assert.Equal(decoded.Pixels, shown.Pixels);
    }

    [Fact]
    public void One_that_was_cut_off_on_its_way_is_shown_as_far_as_it_came()
    {
        var file = MakeFile();

        using var shown = SKBitmap.FromImage(Texture.FromPixels("photograph", file.AsSpan(0, file.Length / 2)).Render(1));

        // PNG stores its rows from top to bottom, so half the bytes reach row 1 but not row 299,
        // which stays clear.
        Assert.NotEqual(default, shown.GetPixel(Side / 2, 1));
        Assert.Equal(default, shown.GetPixel(Side / 2, Side - 1));
    }

    /// <summary>Colours and alphas of all kinds, and large enough to be painted by several at once.</summary>
    private static byte[] MakeFile()
    {
        using var bitmap = new SKBitmap(Side, Side);
        // The multiplication wraps around and scatters the bits over all channels. The added bit
        // keeps alpha at 16 or more, so no painted pixel equals the clear default.
        bitmap.Pixels = [.. Enumerable.Range(0, Side * Side).Select(static i => new SKColor((uint)i * 2654435761u | 0x10000000))];
        return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }
}
