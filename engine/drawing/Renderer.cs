using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Draws the world: first what the cameras see, then the interface.</summary>
public sealed class Renderer
{
    private readonly Painter _painter = new();
    private readonly Scenery _scenery = new();
    private readonly MaskStack _masks = new();
    private readonly PaintCrew _crew = new();
    private readonly List<DrawItem> _seen = [];
    private ulong _fingerprint;
    private int _saveCount;

    /// <summary>Counts the pictures of whole screens.</summary>
    internal static long PictureNumber { get; private set; }

    /// <summary>Whose screen was drawn last, by whom, on which graphics card if any, and how large.</summary>
    private static (World World, Renderer Renderer, GRRecordingContext? Card, SKSizeI Size) Watched { get; set; }

    /// <summary>Whether the world looks different from when this was asked last.</summary>
    public bool HasNews(World world)
    {
        _scenery.Collect(world);
        var print = Fingerprint.Of(_scenery);
        var news = print != _fingerprint;
        _fingerprint = print;
        return news;
    }

    /// <summary>Fills a canvas that is drawn on next.</summary>
    internal void Clear(SKCanvas canvas, Color color)
    {
        _painter.Begin(canvas);
        _painter.Clear(color);
    }

    /// <summary>Shows the phone's screen in a rectangle of the canvas. The rest of the canvas isn't touched.</summary>
    public void Draw(World world, SKCanvas canvas, SKRect screen)
    {
        PictureNumber++;
        Watched = (world, this, canvas.Context, screen.Size.ToSizeI());
        PictureStore.Density = screen.Height / Phone.Height;
        _scenery.Collect(world);
        foreach (var camera in _scenery.Cameras)
        {
            if (camera.Target is { } target)
            {
                target.Fill(Capture(new SKSizeI((int)target.Width, (int)target.Height), camera));
            }
        }

        canvas.Save();
        canvas.ClipRect(screen);
        foreach (var camera in _scenery.Cameras)
        {
            if (camera.Target is null)
            {
                Show(camera, canvas, screen);
            }
        }

        ShowInterface(canvas, screen);
        canvas.Restore();
        PictureStore.EndFrame();
    }

    /// <summary>
    /// Draws what all cameras show now into a texture, in the way and at the size of the last frame, so that it costs no
    /// more than a frame. False, and nothing is drawn, in a world that nobody watches.
    /// </summary>
    /// <param name="still">Takes the picture.</param>
    /// <param name="withInterface">The canvases are in the picture too.</param>
    public static bool CaptureScreen(Texture still, bool withInterface) => TryCapture(still, (renderer, canvas, screen) =>
    {
        renderer._scenery.Collect(World.Current);
        foreach (var camera in renderer._scenery.Cameras.Where(static camera => camera.Target is null))
        {
            renderer.Show(camera, canvas, screen);
        }

        if (withInterface)
        {
            renderer.ShowInterface(canvas, screen);
        }
    });

    /// <summary>
    /// The same with nothing but one part of the interface, faded and cut off as it is, and of that only what the last frame
    /// showed: the rest would have to be painted first.
    /// </summary>
    public static bool CapturePart(Texture still, Node part) => TryCapture(still, (renderer, canvas, screen) =>
    {
        renderer._scenery.Collect(World.Current);
        renderer._scenery.KeepSeen(part);
        renderer.ShowInterface(canvas, screen);
    });

    /// <summary>Makes room for such a picture ahead, as fresh memory takes longer than what is drawn there.</summary>
    public static void MakeRoom(Texture still) => TryCapture(still, static (_, _, _) => { });

    internal Texture Capture(World world, params ReadOnlySpan<Camera> cameras)
    {
        _scenery.Collect(world);
        return Texture.FromImage("capture", Capture(new SKSizeI(Phone.Width, Phone.Height), cameras));
    }

    private static bool TryCapture(Texture still, Action<Renderer, SKCanvas, SKRect> show)
    {
        var (world, renderer, card, size) = Watched;
        if (!ReferenceEquals(world, World.Current) || size.Width * size.Height == 0)
        {
            return false;
        }

        var surface = still.BeginPicture(size, card);
        show(renderer, surface.Canvas, SKRect.Create(size));
        still.Fill(surface.Snapshot());
        return true;
    }

    private SKImage Capture(SKSizeI size, params ReadOnlySpan<Camera> cameras)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        foreach (var camera in cameras)
        {
            Show(camera, surface.Canvas, SKRect.Create(size));
        }

        return surface.Snapshot();
    }

    private void Show(Camera camera, SKCanvas canvas, SKRect screen)
    {
        var view = SKRect.Create(
            screen.Left + (camera.ViewCorner.X * screen.Width),
            screen.Bottom - ((camera.ViewCorner.Y + camera.ViewSize.Y) * screen.Height),
            camera.ViewSize.X * screen.Width,
            camera.ViewSize.Y * screen.Height);
        canvas.Save();
        canvas.ClipRect(view);
        _painter.Begin(canvas);
        if (camera.Background is { } background)
        {
            _painter.Clear(background);
        }

        var toClip = camera.ToClip();
        _seen.Clear();
        foreach (var item in _scenery.InWorld)
        {
            if ((item.Visual.Node.Layer.Mask & camera.Sees) != 0)
            {
                _seen.Add(item with { Distance = Vector3.Transform(item.Visual.Node.Position, toClip).Z });
            }
        }

        _seen.Sort(DrawItem.FarFirst);
        DrawAll(_seen, canvas, toClip * new Matrix4x4(
            view.Width / 2, 0, 0, 0, 0, -view.Height / 2, 0, 0, 0, 0, 1, 0, view.MidX, view.MidY, 0, 1));
        canvas.Restore();
    }

    private void ShowInterface(SKCanvas canvas, SKRect screen)
    {
        var scale = screen.Height / Phone.WorldHeight;
        _painter.Begin(canvas);
        DrawAll(_scenery.InInterface, canvas, new Matrix4x4(
            scale, 0, 0, 0, 0, -scale, 0, 0, 0, 0, 1, 0, screen.MidX, screen.MidY, 0, 1));
    }

    private void DrawAll(List<DrawItem> items, SKCanvas canvas, in Matrix4x4 worldToPixel)
    {
        _painter.WorldToPixel = worldToPixel;
        _saveCount = canvas.SaveCount;
        var screen = canvas.DeviceClipBounds;
        PaintAhead(items, screen);
        foreach (var item in items)
        {
            try
            {
                Draw(item, screen);
            }
            catch (Exception error)
            {
                Log.Error($"drawing {item.Visual}", error);
                item.Visual.IsVisible = false;
                _painter.Placing.RestoreToCount(_saveCount);
            }
        }

        _crew.Finish();
        _masks.Apply(_painter, MaskRule.Ignore, null);
        _painter.End();
        canvas.ResetMatrix();
    }

    private void PaintAhead(List<DrawItem> items, SKRectI screen)
    {
        foreach (var item in items)
        {
            var visual = item.Visual;
            if (visual.PaintsAhead && IsSeen(visual, screen, out var plane))
            {
                _crew.Add(visual, plane);
            }
            else if (visual is Image { LastPicture: < 0 } image && IsSeen(image, screen, out plane))
            {
                // All that a new screen shows is painted at one go, also if a material needs one picture early.
                image.OrderPicture(plane.PixelsPerUnit);
            }
        }

        _crew.Start();
    }

    private bool IsSeen(Visual visual, SKRectI screen, out Plane plane)
    {
        plane = Plane.Of(visual.ToWorld, _painter.WorldToPixel);
        return !plane.IsHidden && plane.Shows(visual.Bounds, screen);
    }

    private void Draw(in DrawItem item, SKRectI screen)
    {
        var visual = item.Visual;
        var plane = Plane.Of(visual.ToWorld, _painter.WorldToPixel);
        var bounds = visual.Bounds;
        if (visual.IsFlat && (plane.IsHidden || !plane.Shows(bounds, screen)))
        {
            return;
        }

        _masks.Apply(_painter, visual.MaskRule, item.Mask);
        var canvas = _painter.Placing;
        if (item.Mask is not null && (canvas.IsClipEmpty || !plane.Shows(bounds, canvas.DeviceClipBounds)))
        {
            return;
        }

        if (visual.PaintsAhead)
        {
            _crew.Finish();
        }

        _saveCount = canvas.SaveCount;
        visual.LastPicture = PictureNumber;
        var rests = plane.RestsOrHurries(visual.LastMatrix);
        visual.LastMatrix = plane.Matrix;
        _painter.IsUpright = plane.TrySnap(bounds, out var matrix);
        _painter.IsSnapped = _painter.IsUpright && rests && !visual.PaintsAhead;
        canvas.SetMatrix(_painter.IsSnapped ? matrix : plane.Matrix);
        _painter.PixelsPerUnit = plane.PixelsPerUnit;
        _painter.Tint = visual.ShownColor.WithAlpha(visual.ShownColor.A * item.Alpha);
        if (visual.Material is null && (item.Gradient is null || visual is Label))
        {
            visual.Draw(_painter);
        }
        else
        {
            (visual.Effect ??= new EffectPicture()).Draw(_painter, visual, item.Gradient);
        }
    }
}
