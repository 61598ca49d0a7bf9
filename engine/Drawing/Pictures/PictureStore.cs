using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Keeps textures as pixels in the sizes that are shown, and forgets those that weren't shown for longest.</summary>
internal static class PictureStore
{
    private const long MostBytes = 384L << 20;

    private static readonly Dictionary<(object Asset, float Scale), Entry> s_entries = [];
    private static long s_bytes;
    private static long s_frame;

    /// <summary>Pixels of the window for each of the phone: the size at which most pictures are shown.</summary>
    public static float Density { get; set; } = 1;

    /// <summary>
    /// The size to prepare a picture in. A few steps serve everything between them, so that a picture which grows or
    /// shrinks isn't made anew in every frame; what rests at its own size is exact.
    /// </summary>
    public static float Step(float scale)
    {
        var steps = MathF.Ceiling((2 * MathF.Log2(Math.Max(scale, 0.01f) / Density)) - 0.25f);
        return Density * MathF.Pow(2, steps / 2);
    }

    public static SKImage Get(object asset, float scale, Func<float, SKImage> render)
    {
        if (!s_entries.TryGetValue((asset, scale), out var entry))
        {
            entry = new Entry(render(scale));
            s_entries.Add((asset, scale), entry);
            s_bytes += entry.Bytes;
        }

        entry.LastFrame = s_frame;
        return entry.Image;
    }

    public static void EndFrame()
    {
        s_frame++;
        if (s_bytes < MostBytes)
        {
            return;
        }

        foreach (var (key, entry) in s_entries.OrderBy(static pair => pair.Value.LastFrame).ToList())
        {
            if (s_bytes < MostBytes / 2 || entry.LastFrame >= s_frame - 1)
            {
                return;
            }

            s_entries.Remove(key);
            s_bytes -= entry.Bytes;
        }
    }

    private sealed class Entry(SKImage image)
    {
        public SKImage Image { get; } = image;

        public long Bytes { get; } = 4L * image.Width * image.Height;

        public long LastFrame { get; set; }
    }
}
