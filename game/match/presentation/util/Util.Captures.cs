using SkiaSharp;

namespace LateInnings;

// Still pictures of what cameras show.
public static partial class Util
{
    private static readonly Color grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>What these cameras show now, one above the other.</summary>
    public static Sprite MakeCaptureSprite(params ReadOnlySpan<Camera> cameras) => new("capture", Camera.Capture(cameras));

    public static Sprite MakeCaptureSprite2(Camera first, Camera second) => MakeCaptureSprite(first, second);

    /// <summary>The outlines of what a camera shows, filled with a colour. Grey asks for shades of grey.</summary>
    public static Texture MakeSolidColorCapture(Camera camera, Color color, int width, int height) =>
        Recolor(Camera.Capture(camera), color == grey ? Greys() : Solid(color), width, height);

    public static Texture ConvertToGrayscale(Texture picture) =>
        Recolor(picture, Greys(), (int)picture.Width, (int)picture.Height);

    public static Texture ConvertToSolidColor(Texture picture, Color color) =>
        Recolor(picture, Solid(color), (int)picture.Width, (int)picture.Height);

    /// <summary>From now on the camera draws into this picture, and not onto the screen.</summary>
    public static Texture MakeCaptureTexture(Camera camera) => camera.Target = new Texture("capture", 1280, 720);

    private static float[] Greys()
    {
        float[] light = [0.2126f, 0.7152f, 0.0722f, 0, 0];
        return [.. light, .. light, .. light, 0, 0, 0, 1, 0];
    }

    private static float[] Solid(Color color) => [0, 0, 0, 0, color.R, 0, 0, 0, 0, color.G, 0, 0, 0, 0, color.B, 0, 0, 0, 1, 0];

    private static Texture Recolor(Texture picture, float[] matrix, int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        using var filter = SKColorFilter.CreateColorMatrix(matrix);
        using var paint = new SKPaint { ColorFilter = filter };
        if (picture.Render(1) is { } image)
            surface.Canvas.DrawImage(image, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear), paint);
        return Texture.FromImage(picture.Name, surface.Snapshot());
    }
}
