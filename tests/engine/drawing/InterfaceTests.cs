/*
 * Checks interface elements by building them on a stage, drawing it and comparing single pixels as
 * hex colours. Put places an element by its centre and size, and At reads a pixel counted from the
 * middle of the screen, upwards and to the right. Most tests change a property and draw again, so
 * they also show that nothing stale is kept between drawings. The capture tests use Stamp instead,
 * because CapturePart takes what the last frame showed. An image without further settings is plain
 * white.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Tests.Drawing;

public sealed class InterfaceTests : IDisposable
{
    private static readonly Color s_red = new(1, 0, 0);
    private static readonly Color s_blue = new(0, 0, 1);

    private readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(750, 1625, 0)]
    [InlineData(1536, 2048, 0.7f)]
    public void Every_canvas_is_ten_units_high_and_fills_the_screen(int width, int height, float weight)
    {
        Phone.Set(width, height);
        var other = new Node("other");
        other.Add<Canvas>().HeightWeight = weight;
        var corners = new Vector3[4];
        foreach (var root in (Node[])[_stage.Root, other])
        {
            root.Box.GetCorners(corners);
            Assert.Equal(-5, corners[0].Y, 4);
            Assert.Equal(5, corners[1].Y, 4);
            // Half the width follows from half the height of 5: at 750 by 1625 it is about 2.31,
            // at 1536 by 2048 it is 3.75. The weight must not matter.
            Assert.Equal(5f * width / height, corners[2].X, 4);
        }
    }

    [Fact]
    public void Flat_and_mirrored_elements_are_drawn_in_tree_order()
    {
        var below = _stage.Put<Image>(0, 0, 100, 100);
        below.Color = s_red;
        below.Node.LocalScale = new Vector3(1, 1, 0);
        var above = _stage.Put<Image>(25, 0, 50, 100);
        above.Color = s_blue;
        above.Node.LocalScale = new Vector3(-1, 1, 0);
        // Neither the zero scale in depth, nor the mirroring, nor this shift in depth may hide the
        // image or change its turn; only the place in the tree decides.
        above.Node.LocalPosition += new Vector3(0, 0, -20);
        _stage.Draw();
        Assert.Equal(("FF0000", "0000FF", "000000"), (_stage.At(-20, 0), _stage.At(20, 0), _stage.At(80, 0)));

        // Now drawn before its sibling, the blue image is covered by the red one.
        above.Node.MoveToBack();
        _stage.Draw();
        Assert.Equal("FF0000", _stage.At(20, 0));
    }

    [Fact]
    public void A_part_is_captured_by_itself_as_the_last_frame_showed_it()
    {
        var (below, part, other) = (Put(0, 300, s_red), Put(0, 100, s_blue), Put(200, 100, s_red));
        _stage.Stamp();
        // Added after the frame was made, so the capture must not contain it; the pixel at height
        // 40 stays blue.
        _stage.Put<Image>(0, 40, 100, 20, part);
        var still = new Texture("still", Phone.Width, Phone.Height);
        Assert.True(Renderer.CapturePart(still, part));
        // With the sources hidden, whatever is seen below comes from the captured texture.
        below.IsOn = part.IsOn = other.IsOn = false;
        _stage.Put<TexturePicture>(0, 0, Phone.Width, Phone.Height).Texture = still;
        _stage.Stamp();
        // Black at height 100 shows that the red image around the part was left out, although the
        // frame had it there.
        Assert.Equal(("0000FF", "0000FF", "000000", "000000"), Seen());

        // The next picture has nothing of this one in it.
        other.IsOn = true;
        _stage.Stamp();
        Assert.True(Renderer.CapturePart(still, other));
        other.IsOn = false;
        _stage.Stamp();
        Assert.Equal(("000000", "000000", "000000", "FF0000"), Seen());

        (string, string, string, string) Seen() => (_stage.At(0, 0), _stage.At(0, 40), _stage.At(0, 100), _stage.At(200, 0));

        Node Put(float x, float side, Color color)
        {
            var image = _stage.Put<Image>(x, 0, side, side);
            image.Color = color;
            return image.Node;
        }
    }

    [Fact]
    public void A_captured_part_is_cut_off_and_faded_by_what_it_lies_in()
    {
        var list = _stage.Put<Mask>(0, 0, 100, 100).Node;
        list.Add<Group>().Alpha = 0.5f;
        // The row reaches 200 up and down and its own mask lets that pass; the outer mask cuts it
        // at 50.
        var row = _stage.Put<Image>(0, 0, 50, 400, _stage.Put<Mask>(0, 0, 400, 400, list).Node).Node;
        _stage.Stamp();
        var still = new Texture("still", Phone.Width, Phone.Height);
        Assert.True(Renderer.CapturePart(still, row));
        list.IsOn = false;
        _stage.Put<TexturePicture>(0, 0, Phone.Width, Phone.Height).Texture = still;
        _stage.Stamp();
        // White at alpha 0.5 over black gives 80 in hex, so the group above the row counts in the
        // capture too.
        Assert.Equal(("808080", "000000"), (_stage.At(0, 0), _stage.At(0, 100)));
    }

    [Fact]
    public void An_image_whose_sprite_is_missing_shows_nothing()
    {
        var image = _stage.Put<Image>(0, 0, 100, 100);
        _stage.Draw();
        Assert.Equal("FFFFFF", _stage.At(0, 0));
        // Without a sprite nothing is drawn, rather than a white rectangle.
        image.Sprite = null;
        _stage.Draw();
        Assert.Equal("000000", _stage.At(0, 0));
    }

    [Fact]
    public void Groups_multiply_down_unless_one_ignores_its_parents()
    {
        var parent = _stage.Put<Group>(0, 0, 100, 100);
        parent.Alpha = 0.5f;
        var child = _stage.Put<Group>(0, 0, 100, 100, parent.Node);
        child.Alpha = 0.5f;
        _stage.Put<Image>(0, 0, 100, 100, child.Node).Alpha = 0.8f;
        _stage.Draw();
        // 0.5 * 0.5 * 0.8 = 0.2, and 0.2 * 255 = 51, which is 33 in hex.
        Assert.Equal("333333", _stage.At(0, 0));

        child.IgnoresParents = true;
        _stage.Draw();
        // The parent's half drops out: 0.5 * 0.8 = 0.4, or 66 in hex. With both groups disabled
        // the image's own 0.8 remains, CC.
        Assert.Equal("666666", _stage.At(0, 0));

        child.Enabled = false;
        parent.Enabled = false;
        _stage.Draw();
        Assert.Equal("CCCCCC", _stage.At(0, 0));
    }

    [Fact]
    public void Masks_cut_by_rectangle_and_by_shape_and_let_go_what_asks_for_it()
    {
        var mask = _stage.Put<Mask>(0, 0, 100, 100);
        // Takes 20 from the left, so the mask spans -30 to 50. The three points read by Lit lie
        // just before it, just inside it and just behind it.
        mask.Padding = new Edges(20, 0, 0, 0);
        var inside = _stage.Put<Image>(0, 0, 200, 50, mask.Node);
        Assert.Equal((false, true, false), Lit());

        inside.MaskRule = MaskRule.Outside;
        Assert.Equal((true, false, true), Lit());

        inside.MaskRule = MaskRule.Ignore;
        Assert.Equal((true, true, true), Lit());

        mask.ByShape = true;
        mask.ShowsShape = false;
        // The mask now cuts by the picture on its own node, which is white on the left and clear
        // on the right.
        mask.Node.Add<Image>().Sprite = HalfSprite();
        inside.MaskRule = MaskRule.Inside;
        _stage.Draw();
        Assert.Equal(("FFFFFF", "000000"), (_stage.At(-10, 0), _stage.At(10, 0)));
        // This point lies inside the shape but above the image, which is 50 high, so white here
        // would mean that the mask's own picture was drawn.
        Assert.Equal("000000", _stage.At(-10, 40));

        (bool BeforeIt, bool InIt, bool BehindIt) Lit()
        {
            _stage.Draw();
            return (_stage.At(-32, 0) == "FFFFFF", _stage.At(-28, 0) == "FFFFFF", _stage.At(52, 0) == "FFFFFF");
        }
    }

    /// <summary>
    /// Lit and dark are the x of a point in the shown and in the missing half. A clockwise fill
    /// starts at the top, so its first half is the right one.
    /// </summary>
    [Theory]
    [InlineData(FillDirection.Right, -40, 40)]
    [InlineData(FillDirection.Left, 40, -40)]
    [InlineData(FillDirection.Clockwise, 40, -40)]
    [InlineData(FillDirection.CounterClockwise, -40, 40)]
    public void A_filled_image_shows_its_share(FillDirection direction, int lit, int dark)
    {
        var image = _stage.Put<Image>(0, 0, 100, 100);
        (image.FillDirection, image.Fill) = (direction, 0.5f);
        _stage.Draw();
        Assert.Equal(("FFFFFF", "000000"), (_stage.At(lit, 20), _stage.At(dark, 20)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(7000.5f)]
    [InlineData(-3.5f)]
    public void Textures_repeat_however_far_they_moved(float origin)
    {
        var picture = _stage.Put<TexturePicture>(0, 0, 100, 100);
        picture.Texture = HalfSprite().Texture;
        picture.Origin = new Vector2(origin, 0);
        picture.Tiles = new Vector2(2, 1);
        _stage.Draw();
        // Two tiles on 100 pixels make each 50 wide, 25 white and 25 clear. Whole tiles of origin
        // change nothing, so 7000.5 and -3.5 both shift by half a tile and swap the colours.
        var (left, right) = origin == 0 ? ("FFFFFF", "000000") : ("000000", "FFFFFF");
        Assert.Equal((left, right, left, right), (_stage.At(-37, 0), _stage.At(-12, 0), _stage.At(12, 0), _stage.At(37, 0)));
    }

    [Fact]
    public void Pictures_let_touches_through_their_holes()
    {
        var image = _stage.Put<Image>(0, 0, 100, 100);
        image.Sprite = HalfSprite();
        Assert.Equal((1, 1), (CountUnder(-25), CountUnder(25)));
        // By default the clear half is touched as well; with a threshold above its alpha of 0 it
        // lets the touch through.
        image.TouchThreshold = 0.1f;
        Assert.Equal((1, 0), (CountUnder(-25), CountUnder(25)));

        int CountUnder(int x) => Pointers.Current.ElementsUnder(new Vector2((Phone.Width / 2) + x, Phone.Height / 2)).Count;
    }

    [Fact]
    public void A_changed_material_shows_on_one_picture_only()
    {
        var material = new Material(
            "shade", "uniform float _Light = 1; half4 main(float2 at) { return half4(_MainTex.eval(at).rgb * _Light, 1); }");
        material.SetNumber("_Light", 0.2f);
        var pictures = new[] { -100, 0, 100 }.Select(x => _stage.Put<Image>(x, 0, 50, 50)).ToList();
        foreach (var picture in pictures)
        {
            (picture.Sprite, picture.Material) = (ColoredSprite(SKColors.Red), material);
        }

        // Gives this picture a material of its own, so the shared one keeps 0.2 for its neighbour.
        pictures[1].GetOwnMaterial()!.SetNumber("_Light", 0.5f);
        var copy = pictures[1].Node.Copy();
        pictures[1].GetOwnMaterial()!.SetNumber("_Light", 1);
        // The copy was made at 0.5 and must not follow the later change to 1.
        Assert.Equal(0.5f, copy.Get<Image>()!.Material!.GetNumber("_Light"));
        copy.Destroy();
        pictures[2].Material = null;

        // The third picture of a visual that rests comes from its store.
        for (var i = 0; i < 3; i++)
        {
            _stage.Draw();
            // 0.2 * 255 = 51 is 33 in hex. The middle picture has full light, and the last has no
            // material and shows its plain sprite.
            Assert.Equal(("330000", "FF0000", "FF0000"), (_stage.At(-100, 0), _stage.At(0, 0), _stage.At(100, 0)));
        }
    }

    [Fact]
    public void A_gradient_tints_from_one_colour_to_the_other_until_it_is_switched_off()
    {
        var image = _stage.Put<Image>(0, 0, 100, 100);
        var gradient = image.Node.Add<Gradient>();
        (gradient.From, gradient.To) = (s_red, s_blue);
        _stage.Draw();
        // The blend runs from the top edge down, so points a pixel or two inside the edges are not
        // quite pure.
        Assert.Equal(("FC0002", "0500FA"), (_stage.At(0, 49), _stage.At(0, -48)));

        // A bar that is empty for a while fills again.
        gradient.To = s_red;
        image.Node.Box.Width = 0;
        _stage.Draw();
        image.Node.Box.Width = 100;
        _stage.Draw();
        Assert.Equal("FF0000", _stage.At(0, -48));

        // The image's own white must return, so the tint may not be written into its colour.
        gradient.Enabled = false;
        _stage.Draw();
        Assert.Equal("FFFFFF", _stage.At(0, 0));
    }

    /// <summary>White on the left, clear on the right.</summary>
    private static Sprite HalfSprite()
    {
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        // Clear keeps to the clip, so the right half stays transparent.
        surface.Canvas.ClipRect(new SKRect(0, 0, 50, 100));
        surface.Canvas.Clear(SKColors.White);
        return new Sprite("half", Texture.FromImage("half", surface.Snapshot()));
    }

    private static Sprite ColoredSprite(SKColor color)
    {
        using var surface = SKSurface.Create(new SKImageInfo(10, 10));
        surface.Canvas.Clear(color);
        return new Sprite("coloured", Texture.FromImage("coloured", surface.Snapshot()));
    }
}
