using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// Keeps textures as pixels in the sizes that are shown, and forgets those that weren't shown for longest. Small ones that
/// are drawn again and again move together onto a sheet: the graphics card draws them all at once then.
/// </summary>
internal static class PictureStore
{
    private const long MostBytes = 384L << 20;
    private const int FewestOnSheet = 6;
    private const int LargestOnSheet = 160;

    /// <summary>Frames without a new picture before a sheet is made: a screen that is just opening brings many.</summary>
    private const int CalmFrames = 20;

    /// <summary>How often <see cref="ForgetSome"/> spares a picture that isn't shown. A match calls it three times.</summary>
    private const int TidyingsSurvived = 12;

    private static readonly Queue<long> s_tidyings = new();
    private static readonly Dictionary<(object Asset, float Scale), StoredPicture> s_pictures = [];
    private static readonly List<StoredPicture> s_loose = [];
    private static long s_bytes;
    private static long s_frame;
    private static long s_lastNews;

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

    public static StoredPicture Get(object asset, float scale, Func<float, SKImage> render)
    {
        if (!s_pictures.TryGetValue((asset, scale), out var picture))
        {
            picture = new StoredPicture(render(scale));
            s_pictures.Add((asset, scale), picture);
            s_bytes += picture.Bytes;
            s_lastNews = s_frame;
        }

        picture.LastFrame = s_frame;
        return picture;
    }

    /// <summary>Notes that a picture is drawn whole, so that it may share a sheet with others.</summary>
    public static void Gather(StoredPicture picture)
    {
        if (!picture.IsLoose && ReferenceEquals(picture.Sheet, picture.Image) &&
            Math.Max(picture.Image.Width, picture.Image.Height) <= LargestOnSheet)
        {
            picture.IsLoose = true;
            s_loose.Add(picture);
        }
    }

    public static void EndFrame()
    {
        Easel.Finish();
        s_frame++;
        if (s_loose.Count >= FewestOnSheet && s_frame - s_lastNews > CalmFrames)
        {
            MakeSheet();
        }

        if (s_bytes >= MostBytes)
        {
            ForgetOldest(MostBytes / 2);
        }
    }

    /// <summary>Keeps about as much as a lobby and a match show: the way from one to the other stays quick.</summary>
    /// <remarks>What wasn't shown for some matches goes in any case: stadiums left behind, the faces of opponents.</remarks>
    public static void ForgetSome()
    {
        s_tidyings.Enqueue(s_frame);
        ForgetOldest(MostBytes / 3, s_tidyings.Count > TidyingsSurvived ? s_tidyings.Dequeue() : 0);

        // The smaller copies that Skia has made of pictures would outlive them.
        SKGraphics.PurgeResourceCache();
    }

    /// <summary>Keeps only what is shown: in a window of another size the rest would have to be made anew.</summary>
    public static void ForgetHidden() => ForgetOldest(0);

    private static void MakeSheet()
    {
        var sheet = new PictureSheet();
        foreach (var picture in s_loose)
        {
            picture.IsLoose = false;
            if (picture.LastFrame >= s_frame - CalmFrames)
            {
                sheet.Add(picture);
            }
        }

        sheet.Finish();
        s_loose.Clear();
    }

    private static void ForgetOldest(long bytesKept, long firstFrameKept = 0)
    {
        foreach (var (key, picture) in s_pictures.OrderBy(static pair => pair.Value.LastFrame).ToList())
        {
            if ((s_bytes <= bytesKept && picture.LastFrame >= firstFrameKept) || picture.LastFrame >= s_frame - 1)
            {
                return;
            }

            s_pictures.Remove(key);
            s_bytes -= picture.Bytes;
        }
    }
}
