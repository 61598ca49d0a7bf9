/*
 * Draws each scene in two ways and compares the bytes: Draw goes through a canvas on the bitmap,
 * Stamp through a surface over the same memory. A case from s_cases is looked up by name and
 * changes a sample image, or adds to it, before the first drawing. Both ways share one bitmap, so
 * the result of the first is taken out before the second begins.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Tests.Drawing;

/// <summary>Without a graphics card the engine draws by itself, and must show what the drawing library would.</summary>
public sealed class StampTests : IDisposable
{
    /// <summary>
    /// A shader that mixes many features: a function of its own, a choice, swizzles and reads up to
    /// 4 units beside the place. For x = 0.7, bump gives smoothstep(0.5, 1, 0.7) = 0.352; for x =
    /// 0.4 it gives fract(1.2) * 0.5 = 0.1. Light can fall below zero, so the mix may overshoot,
    /// and the clamp keeps each colour between 0 and alpha, as premultiplied colours must be.
    /// </summary>
    private const string Waves = """
        uniform float4 _Rim = 1, 0.5, 0.1, 1;

        half bump(float x, float from) { return x > from && x <= 0.9 ? smoothstep(from, 1, x) : fract(x * 3) * 0.5; }

        half4 main(float2 place)
        {
            float2 share = place / _Size; // from the upper left
            half4 drawn = _MainTex.eval(place + sin(share.yx * 9) * 4);
            half light = bump(share.x, 0.5) - pow(abs(share.y - 0.5), 2);
            light *= step(0.1, length(share - 0.5));
            return half4(clamp(mix(drawn.rgb, half3(_Rim.rgb) * drawn.a, light), half3(0), drawn.aaa), drawn.a);
        }
        """;

    /// <summary>
    /// The keys are the test data and the actions are found by them, so a new entry here is a new
    /// test. Each action gets the stage and an image of 200 by 150 that already has its sprite.
    /// </summary>
    private static readonly Dictionary<string, Action<Stage, Image>> s_cases = new()
    {
        ["copied"] = static (_, image) => image.SetNativeSize(),
        ["stretched and tinted"] = static (_, image) => image.Color = new Color(1, 0.5f, 0.8f, 0.6f),
        ["mirrored"] = static (_, image) => image.Node.LocalScale = new Vector3(-1.3f, 0.7f, 1),
        ["turned"] = static (_, image) => image.Node.Rotation = Angle.ToRotation(new Vector3(0, 0, 33)),
        ["off the edge"] = static (_, image) => image.Node.Box.Place = new Vector2(340, -790),
        ["sliced"] = static (_, image) => image.Sprite = new Sprite("", image.Sprite!.Texture) { Slice = new Edges(20) },
        ["tiled"] = static (_, image) => image.IsTiled = true,
        ["half filled"] = static (_, image) => image.Fill = 0.4f,
        ["like a clock"] = static (_, image) => (image.Fill, image.FillDirection) = (0.6f, FillDirection.Clockwise),
        ["plain and turned"] = static (_, image) =>
            (image.Sprite, image.Node.Rotation) = (Sprite.Plain, Angle.ToRotation(new Vector3(0, 0, 10))),
        ["shaded"] = static (_, image) => image.Material = new Material("waves", Waves),
        ["below a ball"] = static (stage, image) => stage.Put<BallView>(0, 0, 120, 120).Texture = image.Sprite!.Texture,
        ["below a text"] = static (stage, _) =>
        {
            var label = stage.Put<Label>(0, 0, 300, 80);
            (label.Text, label.Size, label.OutlineWidth, label.ShadowOffset) = ("Quick jig", 50, 6, new Vector2(0, -5));
        },
        ["in a shape"] = static (stage, image) =>
        {
            // The image only lends its shape and isn't shown itself. The second child is 300 high
            // against the mask's 150, so it has parts beyond the mask for its Outside rule.
            var mask = image.Node.Add<Mask>();
            (mask.ByShape, mask.ShowsShape) = (true, false);
            stage.Put<Image>(-40, 0, 300, 100, image.Node);
            stage.Put<Image>(60, 0, 40, 300, image.Node).MaskRule = MaskRule.Outside;
        },
        ["in a turned mask"] = static (stage, image) =>
        {
            image.Node.Add<Mask>().Node.Rotation = Angle.ToRotation(new Vector3(0, 0, 20));
            // Larger than the mask on all sides, so that the slanted edges do the cutting.
            stage.Put<Image>(80, 0, 300, 300, image.Node);
        },
        ["in a soft mask"] = static (stage, image) =>
        {
            image.Node.Add<Mask>().Softness = new Vector2(30, 20);
            // Also larger than the mask, so that the soft borders fall on painted pixels.
            stage.Put<Image>(0, 0, 300, 300, image.Node);
        },
        ["in perspective"] = static (_, image) => LayDown(image, new Vector3(60, 0, 20)),
        ["on level ground"] = static (_, image) =>
        {
            var ground = LayDown(image, new Vector3(60, 0, 0)).Add<Mural>();
            ground.Beyond = new Edges(50);
            ground.Prepare();
        },
    };

    private readonly Stage _stage = new();

    public static TheoryData<string> Cases => [.. s_cases.Keys];

    public void Dispose() => _stage.Dispose();

    [Theory]
    [MemberData(nameof(Cases))]
    public void A_picture_looks_the_same_either_way(string name)
    {
        var image = _stage.Put<Image>(10, 20, 200, 150);
        image.Sprite = new Sprite("sample", Sample());
        s_cases[name](_stage, image);

        // The second picture of each way shows things at rest.
        _stage.Draw();
        _stage.Draw();
        // Bytes hands out a copy, which stays as it is when Stamp clears and repaints the bitmap.
        var expected = _stage.Bytes;
        _stage.Stamp();
        _stage.Stamp();
        var stamped = _stage.Bytes;

        // Edges may be smoothed a little differently.
        var lit = Enumerable.Range(0, expected.Length).Count(i => i % 4 < 3 && expected[i] > 0);
        var different = Enumerable.Range(0, expected.Length).Count(i => Math.Abs(expected[i] - stamped[i]) > 8);
        // Two black pictures would be equal too, so at least 3000 colour bytes must be lit. The
        // fourth byte of each pixel, its alpha, isn't counted here.
        Assert.InRange(lit, 3000, int.MaxValue);
        // One byte may differ for every 40 lit ones: with 60000 lit, 1500 may be off by more than
        // 8.
        Assert.InRange(different, 0, lit / 40);
    }

    /// <summary>Shows the picture to a camera instead, turned by these angles.</summary>
    private static Node LayDown(Image image, Vector3 angles)
    {
        var camera = new Node("camera").Add<Camera>();
        (camera.IsFlat, camera.Node.Position) = (false, new Vector3(0, 0, -400));
        var ground = new Node("ground") { Rotation = Angle.ToRotation(angles) };
        new Node("picture", ground).Add<SpriteView>().Sprite = image.Sprite;
        // Only the copy in the world may be seen, or the flat image would cover it and be compared
        // instead.
        image.IsVisible = false;
        return ground;
    }

    /// <summary>Unlike itself in every direction, with clear corners and a half clear part.</summary>
    private static Texture Sample()
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, 48));
        // The gradient runs aslant, so that a picture mirrored or turned the wrong way differs in
        // colour and not just in outline.
        using var colors = SKShader.CreateLinearGradient(
            default, new SKPoint(64, 30), [SKColors.Red, SKColors.Lime.WithAlpha(120), SKColors.Blue], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = colors, IsAntialias = true };
        surface.Canvas.DrawRoundRect(SKRect.Create(64, 48), 14, 14, paint);
        return Texture.FromImage("sample", surface.Snapshot());
    }
}
