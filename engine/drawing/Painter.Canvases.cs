using SkiaSharp;

namespace LateInnings.Engine;

// Where the painter draws: on a graphics card by the drawing library, in the processor's memory mostly by a stamper.
public sealed partial class Painter
{
    private static readonly Stack<SKSurface> s_spareLayers = [];
    private static readonly SKPaint s_layerPaint = new();

    private readonly Stamper _stamper = new();
    private readonly Stack<Layer> _layers = [];

    /// <summary>The canvas, already moved, turned and scaled to the object's own coordinates.</summary>
    public SKCanvas Canvas
    {
        get
        {
            _stamper.Flush();
            return Placing;
        }
    }

    /// <summary>The same canvas for moving and cutting only: pictures may still wait to be stamped on it.</summary>
    internal SKCanvas Placing { get; private set; } = null!;

    /// <summary>Pictures are quick here, and all else is slow.</summary>
    internal bool IsStamping => _stamper.Target.Exist;

    /// <summary>Turns to a canvas, after finishing the last.</summary>
    /// <param name="canvas">Where it draws from now on.</param>
    /// <param name="mayStamp">False when the caller begins layers of the drawing library on it.</param>
    internal void Begin(SKCanvas canvas, bool mayStamp = true)
    {
        if (!ReferenceEquals(canvas, Placing))
        {
            _stamper.Flush();
        }

        (Placing, _stamper.Target) = (canvas, mayStamp && canvas.Context is null ? Pixels.Of(canvas.Surface) : default);
    }

    /// <summary>Everything is on the canvas when this returns.</summary>
    internal void End()
    {
        while (_layers.Count > 0)
        {
            EndLayer();
        }

        _stamper.Flush();
    }

    /// <summary>What is drawn until <see cref="EndLayer"/> is put together by itself, and then laid on the canvas.</summary>
    internal void BeginLayer(SKBlendMode blend = SKBlendMode.SrcOver)
    {
        if (!IsStamping)
        {
            s_layerPaint.BlendMode = blend;
            _layers.Push(new Layer(Placing, default, null, blend, Placing.SaveLayer(s_layerPaint)));
            return;
        }

        // A layer is as large as the canvas, so that a band of rows is the same band on both.
        var (below, surface) = (Placing, TakeLayer(_stamper.Target));
        _layers.Push(new Layer(below, _stamper.Target, surface, blend, below.SaveCount));
        (Placing, _stamper.Target) = (surface.Canvas, Pixels.Of(surface));
        Placing.Save();
        Placing.ClipRect(below.DeviceClipBounds);
        Clear(default);
        Placing.SetMatrix(below.TotalMatrix);
    }

    internal void EndLayer()
    {
        var (below, target, surface, blend, saveCount) = _layers.Pop();
        below.RestoreToCount(saveCount);
        if (surface is null)
        {
            return;
        }

        var pixels = _stamper.Target;
        var all = SKRect.Create(pixels.Width, pixels.Height);
        Placing.RestoreToCount(1);
        (Placing, _stamper.Target) = (below, target);
        below.Save();
        below.ResetMatrix();
        var stamp = new Stamp { Area = all, Picture = PlacedPicture.Over(pixels, all, all), Blend = blend };
        if (!_stamper.TryAdd(below, stamp, Color.White, smoothsEdges: false))
        {
            s_layerPaint.BlendMode = blend;
            Canvas.DrawSurface(surface, 0, 0, SKSamplingOptions.Default, s_layerPaint);
        }

        below.Restore();
        s_spareLayers.Push(surface);
    }

    /// <summary>Replaces all that isn't cut off by a colour.</summary>
    internal void Clear(Color color)
    {
        Placing.Save();
        Placing.ResetMatrix();
        if (!_stamper.TryAdd(Placing, new Stamp { Area = Placing.DeviceClipBounds, Blend = SKBlendMode.Src }, color, false))
        {
            Canvas.DrawColor(color, SKBlendMode.Src);
        }

        Placing.Restore();
    }

    /// <summary>Fills an area with a picture, tinted. False when that is the drawing library's work.</summary>
    internal bool TryStamp(in PlacedPicture picture, SKRect area, SKBlendMode blend, bool smoothsEdges) =>
        picture.IsUsable
            && _stamper.TryAdd(Placing, new Stamp { Area = area, Picture = picture, Blend = blend }, Tint, smoothsEdges);

    /// <summary>Fills an area with what a shader gives, tinted. False when that is the drawing library's work.</summary>
    internal bool TryStamp(Shading shading, SKRect area) =>
        _stamper.TryAdd(Placing, new Stamp { Area = area, Shading = shading, Blend = Blend }, Tint, !IsUpright);

    /// <summary>A picture's memory, if it is of any use here.</summary>
    internal Pixels PixelsOf(SKImage image) => IsStamping ? Pixels.Of(image) : default;

    private SKSurface TakeLayer(Pixels like)
    {
        while (s_spareLayers.TryPop(out var spare))
        {
            if (Pixels.Of(spare) is var room && room.Width >= like.Width && room.Height >= like.Height)
            {
                return spare;
            }

            _stamper.Flush();
            spare.Dispose();
        }

        return SKSurface.Create(new SKImageInfo(like.Width, like.Height));
    }

    /// <summary>What a layer will be laid on, and how. It has no surface when the drawing library keeps it.</summary>
    private readonly record struct Layer(SKCanvas Below, Pixels Target, SKSurface? Surface, SKBlendMode Blend, int SaveCount);
}
