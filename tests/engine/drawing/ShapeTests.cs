/*
 * Draws lines, balls and particles on a Stage and checks single pixels at places worked out by
 * hand. Each test sets up its component, draws the world, and reads colours counted from the
 * screen's middle.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Tests.Drawing;

public sealed class ShapeTests : IDisposable
{
    private static readonly Color s_red = new(1, 0, 0);
    private static readonly Color s_blue = new(0, 0, 1);

    private readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_line_runs_through_the_depth_of_the_world_from_one_colour_to_the_other()
    {
        new Node("camera").Add<Camera>().IsFlat = false;
        var line = new Node("line").Add<LineView>();
        // The second point is twice as far away as the first, and the third lies behind the
        // camera, so the line also has to cope with crossing the camera's plane.
        line.Points = [new Vector3(-100, 0, 500), new Vector3(-100, 0, 1000), new Vector3(-100, 0, -10)];
        (line.StartWidth, line.EndWidth, line.StartColor, line.EndColor) = (40, 40, s_red, s_blue);
        _stage.Draw();

        // Halfway along the points it is as far away again: half as thick, and half as far from the middle.
        var unit = Phone.Height / 2 / MathF.Tan(MathF.PI / 6) / 500;
        Assert.StartsWith("F", _stage.At((-100 * unit) + 2, 18 * unit), StringComparison.Ordinal);
        // Colour runs by the number of points, not by length: the second of three is halfway, so
        // red is about 0x80. By length it would be a third of the way. Half the thickness is 10
        // units here, so 8 is inside and 13 outside.
        Assert.StartsWith("8", _stage.At((-50 * unit) - 2, 8 * unit), StringComparison.Ordinal);
        Assert.Equal("000000", _stage.At((-50 * unit) - 2, 13 * unit));
    }

    /// <summary>A ball that is red on the left and blue on the right, seen from its front.</summary>
    [Theory]
    [InlineData(0, 0, 0, "red blue")]
    [InlineData(0, 180, 0, "blue red")]
    [InlineData(0, 90, 0, "blue blue")]
    [InlineData(0, -90, 0, "red red")]
    [InlineData(0, 0, 180, "blue red")]
    [InlineData(180, 0, 0, "red blue")]
    public void A_ball_shows_the_side_that_it_turns_to_the_viewer(float x, float y, float z, string expected)
    {
        using var surface = SKSurface.Create(new SKImageInfo(200, 100));
        surface.Canvas.Clear(SKColors.Blue);
        surface.Canvas.DrawRect(0, 0, 100, 100, new SKPaint { Color = SKColors.Red });
        var ball = _stage.Put<BallView>(0, 0, 100, 100);
        (ball.Texture, ball.Angles) = (Texture.FromImage("cover", surface.Snapshot()), new Vector3(x, y, z));
        _stage.Draw();
        // The picture goes once around the ball and the front shows its middle half, from 0.25 to
        // 0.75. A quarter turn moves that to 0.5 to 1, which is all blue.
        Assert.Equal(expected, $"{Side(-20)} {Side(20)}");
        // This corner is about 57 from the middle, outside the radius of 50.
        Assert.Equal("000000", _stage.At(40, 40));

        string Side(int at) => Convert.ToInt32(_stage.At(at, 5)[..2], 16) > 99 ? "red" : "blue";
    }

    [Fact]
    public void Particles_are_alive_until_the_last_one_has_vanished()
    {
        var particles = _stage.Put<Particles>(0, 0, 10, 10);
        (particles.Burst, particles.Rate, particles.Duration, particles.Lifetime) = (5, 0, 0.1f, new Vector2(0.5f));
        (particles.Speed, particles.EndColor) = (Vector2.Zero, Color.White);
        _stage.World.Run(10);
        _stage.Draw();
        // Ten steps are about 0.17 seconds: past the duration of 0.1, within the lifetime of 0.5.
        // Without speed the particles still cover the middle. Thirty more steps outlast them.
        Assert.Equal((false, true, "FFFFFF"), (particles.IsPlaying, particles.IsAlive, _stage.At(0, 0)));
        _stage.World.Run(30);
        Assert.False(particles.IsAlive);
    }
}
