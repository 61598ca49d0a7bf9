/*
 * Checks cameras by placing plain coloured sprites, drawing the stage and reading single pixels as
 * hex colours. The stage comes first, since the camera's node joins its world, and each test
 * disposes it. Pixels are counted from the middle of a screen of 750 by 1625, upwards and to the
 * right, and the camera stands at x = 8000, so a sprite at 8050 appears 50 to the right.
 */
using System.Numerics;

namespace LateInnings.Tests.Drawing;

public sealed class CameraTests : IDisposable
{
    private static readonly Color s_red = new(1, 0, 0);
    private static readonly Color s_blue = new(0, 0, 1);

    private readonly Stage _stage = new();
    private readonly Camera _camera = new Node("camera") { LocalPosition = new(8000, 0, -200) }.Add<Camera>();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_flat_camera_shows_a_unit_as_a_pixel_and_sorts_by_order_then_depth()
    {
        var near = Put(s_red, new Vector3(8000, 100, -5), 100);
        var far = Put(s_blue, new Vector3(8050, 100, 5), 100);
        _stage.Draw();
        // The red square covers -50 to 50 and the blue one 0 to 100. Red lies nearer and wins
        // where they overlap.
        Assert.Equal(("FF0000", "0000FF", "000000"), (_stage.At(49, 100), _stage.At(51, 100), _stage.At(101, 100)));

        far.Order = 1;
        _camera.Zoom = 2;
        _stage.Draw();
        // Zoom 2 doubles places and sizes, so height 100 is now at 200. The higher order puts blue
        // in front although it lies deeper.
        Assert.Equal(("FF0000", "0000FF"), (_stage.At(-99, 200), _stage.At(10, 200)));
        Assert.Equal((true, true), (near.IsOnScreen, far.IsOnScreen));

        _camera.Sees = 0;
        _stage.World.Run(2);
        _stage.Draw();
        Assert.Equal("000000", _stage.At(0, 200));
        Assert.False(near.IsOnScreen);
    }

    [Fact]
    public void Perspective_shrinks_with_distance_and_hides_what_lies_behind()
    {
        _camera.IsFlat = false;
        // The height in view at z = 500, which is 700 from the camera, with 30 degrees to either
        // side of the axis. A sprite half as high reaches 1625 / 4, about 406 pixels, from the
        // middle.
        var height = 2 * 700 * MathF.Tan(MathF.PI / 6);
        Put(s_red, new Vector3(8000, 0, 500), height / 2);
        // Lies behind the camera at z = -200 and is large enough to cover the screen if it were
        // drawn by mistake.
        Put(s_blue, new Vector3(8000, 0, -300), 10_000);
        _stage.Draw();
        Assert.Equal(("FF0000", "000000"), (_stage.At(0, 400), _stage.At(0, 412)));

        // A tilted plane comes closer at its lower edge.
        _stage.World.Find("sprite")!.LocalAngles = new Vector3(60, 0, 0);
        _stage.Draw();
        var (above, below) = (Reach(1), Reach(-1));
        Assert.True(below != above && above < 406 && below < 406, $"{above} above and {below} below");

        // Counts the pixels from the middle, up or down, to the first that is not red.
        int Reach(int way) => Enumerable.Range(1, 800).First(y => _stage.At(0, y * way) != "FF0000");
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(true, 2.5f)]
    [InlineData(false, 1)]
    [InlineData(false, 1.3f)]
    public void Places_go_to_the_screen_and_back(bool flat, float zoom)
    {
        (_camera.IsFlat, _camera.Zoom) = (flat, zoom);
        _camera.Node.LocalAngles = new Vector3(-35, 10, 0);
        (_camera.ViewCorner, _camera.ViewSize) = (new Vector2(0.15f, 0.2f), new Vector2(0.7f, 1.1f));
        // With corner 0.2 and height 1.1 the view runs past the upper screen edge, which the
        // conversions must bear.
        var place = new Vector3(8040, 300, 400);
        var pixel = _camera.ToScreen(place);
        // The Z of the pixel carries the depth, without which a pixel would fit a whole line of
        // places.
        Near(place, _camera.ToWorld(new Vector2(pixel.X, pixel.Y), pixel.Z));

        var ray = _camera.RayThrough(new Vector2(pixel.X, pixel.Y));
        Near(place, ray.At(Vector3.Distance(ray.Origin, place)));
        Put(s_red, place, 20).Node.LocalAngles = _camera.Node.LocalAngles;
        _stage.Draw();
        // Moves the origin from the screen's corner to its middle: 750 / 2 = 375 and 1625 / 2, cut
        // to 812.
        Assert.Equal("FF0000", _stage.At(pixel.X - 375, pixel.Y - 812));
    }

    [Fact]
    public void A_viewport_cuts_and_a_capture_keeps_what_cameras_saw()
    {
        _camera.Background = s_blue;
        (_camera.ViewCorner, _camera.ViewSize) = (new Vector2(0, 0.25f), new Vector2(1, 0.5f));
        var sprite = Put(s_red, new Vector3(8000, 0, 0), 100);
        var capture = Camera.Capture(_camera);
        sprite.IsVisible = false;
        _stage.Draw();
        // The view takes the middle half of the height, about 406 pixels either way, so 420 lies
        // outside and stays black.
        Assert.Equal(("0000FF", "000000"), (_stage.At(0, 0), _stage.At(0, 420)));

        var picture = _stage.Put<TexturePicture>(0, 0, 750, 1625);
        picture.Texture = capture;
        _stage.Draw();
        // The sprite is hidden by now, so the red can only come from the capture.
        Assert.Equal(("FF0000", "0000FF", "000000"), (_stage.At(0, 0), _stage.At(100, 0), _stage.At(0, 420)));
    }

    private static SpriteView Put(Color color, Vector3 place, float side)
    {
        var sprite = new Node("sprite") { LocalPosition = place }.Add<SpriteView>();
        (sprite.Sprite, sprite.Size, sprite.Color) = (Sprite.Plain, new Vector2(side), color);
        return sprite;
    }

    private static void Near(Vector3 expected, Vector3 found) =>
        Assert.True(Vector3.Distance(expected, found) < 0.05f, $"expected {expected}, found {found}");
}
