/*
 * Flattens the sprites below an object into one or two pictures and draws those in their place.
 * Prepare or Draw calls Begin, which gathers the sprites and their places on the calling thread
 * and then paints them in a task; Draw waits for its result. The task, the covered area and the
 * density belong together and are set anew by each Begin. Forget must come before another Begin,
 * or the old pictures would not be disposed.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// The sprites below it, painted once into one picture. For large scenery: it costs one layer however many it holds, and no
/// camera makes it be drawn anew. The sprites lie upright in its plane and rest.
/// </summary>
public sealed class Mural : Visual
{
    private const int LargestSide = 4096;

    private static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear);

    private Task<Coat[]>? _coats;
    private SKRect _area;
    private float _density;

    /// <summary>Pixels for each unit, in a window as large as the phone.</summary>
    public float Sharpness { get; set; } = 1;

    /// <summary>How far it goes on beyond its sprites: mirrored to the sides, with its last row above and below.</summary>
    public Edges Beyond { get; set; }

    /// <summary>A part that is seen from close by: how far it reaches from the object to each side.</summary>
    public Edges Detail { get; set; }

    public float DetailSharpness { get; set; } = 2;

    /// <summary>Nothing shows through it, which makes it quicker to draw.</summary>
    public bool IsSolid { get; set; }

    protected internal override SKRect Bounds => _coats is null
        ? SKRect.Empty
        : new SKRect(_area.Left - Beyond.Left, _area.Top - Beyond.Top, _area.Right + Beyond.Right, _area.Bottom + Beyond.Bottom);

    /// <summary>Takes in the sprites that are below it now, and paints them while the game goes on, if anybody watches.</summary>
    public void Prepare()
    {
        Forget();
        HideSprites();
        if (Renderer.PictureNumber > 0)
        {
            Begin();
        }
    }

    protected internal override void Created() => HideSprites();

    protected internal override void Destroyed() => Forget();

    protected internal override void Draw(Painter painter)
    {
        // Only growth by more than 30 percent repaints: a picture made for a density of 1 stays in
        // use up to 1.3. A smaller density keeps the sharper picture.
        if (_coats is null || PictureStore.Density > _density * 1.3f)
        {
            Forget();
            Begin();
        }

        var (coats, all) = (_coats!.Result, Bounds);
        if (coats is not [var coarse, var fine])
        {
            Show(painter, coats[0], all);
            return;
        }

        // The coarse picture is laid around the detail in four parts that don't overlap, since
        // translucent pixels drawn twice would look denser.
        var hole = fine.Area;
        Show(painter, coarse, all with { Bottom = hole.Top });
        Show(painter, coarse, all with { Top = hole.Bottom });
        Show(painter, coarse, hole with { Left = all.Left, Right = hole.Left });
        Show(painter, coarse, hole with { Left = hole.Right, Right = all.Right });
        Show(painter, fine, hole);
    }

    private static Coat Paint(List<Patch> layers, SKRect area, float sharpness)
    {
        // An area of 8192 by 1000 units at sharpness 1 comes down to 0.5, thus 4096 by 500 pixels.
        sharpness = Math.Min(sharpness, LargestSide / Math.Max(area.Width, area.Height));
        var (width, height) = (Math.Max(1, (int)(area.Width * sharpness)), Math.Max(1, (int)(area.Height * sharpness)));
        // Divides by the whole pixel counts, not by the sharpness, so that the picture fills the
        // area exactly after rounding down.
        var toArea = SKMatrix.CreateScaleTranslation(area.Width / width, area.Height / height, area.Left, area.Top);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(width, height));
        foreach (var layer in layers)
        {
            Paint(layer, canvas, toArea.Invert());
        }

        using var drawing = recorder.EndRecording();
        // This runs in a task, so it can't use Easel.Order, whose waiting list is shared without a
        // lock.
        var image = Easel.Paint(drawing, new SKSizeI(width, height));
        return new Coat(area, image, image.ToShader(SKShaderTileMode.Mirror, SKShaderTileMode.Clamp, s_smooth, toArea));
    }

    private static void Paint(Patch layer, SKCanvas canvas, SKMatrix toPixels)
    {
        canvas.Save();
        // Replaces the matrix: texture pixels go to the mural's units first, then to the picture's
        // pixels.
        canvas.SetMatrix(toPixels.PreConcat(layer.Place));
        canvas.ClipRect(SKRect.Create(layer.Texture.Width, layer.Texture.Height));
        if (layer.Tint != SKColors.White)
        {
            using var tint = SKColorFilter.CreateBlendMode(layer.Tint, SKBlendMode.Modulate);
            using var paint = new SKPaint { ColorFilter = tint };
            canvas.SaveLayer(paint);
        }

        layer.Texture.DrawOn(canvas);
        // Undoes the save and, for a tinted sprite, the layer too, which is coloured only as it is
        // put back.
        canvas.RestoreToCount(1);
    }

    private void Show(Painter painter, Coat coat, SKRect part)
    {
        var blend = IsSolid ? SKBlendMode.Src : painter.Blend;
        var pattern = PlacedPicture.Pattern(painter.PixelsOf(coat.Image), coat.Area, SKShaderTileMode.Mirror,
            SKShaderTileMode.Clamp);
        // Both ways of drawing mirror and clamp alike, which fills what Beyond adds. Edges stay
        // hard, as smoothing could leave seams where the parts meet.
        if (!painter.TryStamp(pattern, part, blend, smoothsEdges: false))
        {
            var paint = painter.PicturePaint();
            (paint.Shader, paint.IsAntialias, paint.BlendMode) = (coat.Shader, false, blend);
            painter.Canvas.DrawRect(part, paint);
        }
    }

    private void HideSprites() => Node.FindAll<SpriteView>().ForEach(static view => view.IsVisible = false);

    private void Begin()
    {
        var layers = new List<Patch>();
        _area = SKRect.Empty;
        Gather(Node, SKMatrix.Identity, layers);
        _density = PictureStore.Density;
        // The task gets copies, since the fields may change while it paints.
        var (area, detail) = (_area, new SKRect(-Detail.Left, -Detail.Top, Detail.Right, Detail.Bottom));
        var (sharpness, detailSharpness) = (Sharpness * _density, DetailSharpness * _density);
        _coats = Task.Run<Coat[]>(() => detail.IsEmpty
            ? [Paint(layers, area, sharpness)]
            : [Paint(layers, area, sharpness), Paint(layers, detail, detailSharpness)]);
    }

    /// <summary>
    /// Visibility isn't asked, since HideSprites has turned it off; a node that is off drops out
    /// with all below it. A sprite comes before its children, so they are painted over it.
    /// </summary>
    private void Gather(Node parent, SKMatrix toMural, List<Patch> layers)
    {
        foreach (var node in parent.Children)
        {
            if (!node.IsOn)
            {
                continue;
            }

            var (at, scale) = (node.LocalPosition, node.LocalScale);
            // Skia counts downwards, hence the minus. With a parent at (10, 5) scaled by 2, a
            // child at (3, 1) lands at (16, -7).
            var place = toMural.PreConcat(SKMatrix.CreateScaleTranslation(scale.X, scale.Y, at.X, -at.Y));
            if (node.Get<SpriteView>() is { Sprite: { } sprite } view)
            {
                var (bounds, covered) = (view.Bounds, place.MapRect(view.Bounds));
                var fit = new Vector2(bounds.Width, bounds.Height) / sprite.Size;
                var toView = SKMatrix.CreateScaleTranslation(fit.X, fit.Y, bounds.Left, bounds.Top);
                layers.Add(new Patch(sprite.Texture, place.PreConcat(toView), (SKColor)view.Color));
                // The first sprite sets the area alone, as a union with the empty rectangle would
                // take in the origin.
                _area = _area.IsEmpty ? covered : SKRect.Union(_area, covered);
            }

            Gather(node, place, layers);
        }
    }

    private void Forget()
    {
        // Doesn't wait: a painting still under way is disposed when it ends. A failed one has no
        // coats, and asking for its result would throw.
        _coats?.ContinueWith(
            static painted => Array.ForEach(painted.Result, static coat => coat.Dispose()),
            TaskContinuationOptions.OnlyOnRanToCompletion | TaskContinuationOptions.ExecuteSynchronously);
        _coats = null;
    }

    private sealed record Patch(Texture Texture, SKMatrix Place, SKColor Tint);

    private sealed record Coat(SKRect Area, SKImage Image, SKShader Shader) : IDisposable
    {
        public void Dispose()
        {
            Shader.Dispose();
            Image.Dispose();
        }
    }
}
