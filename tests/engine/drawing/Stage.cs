using System.Numerics;
using SkiaSharp;

namespace LateInnings.Tests.Drawing;

/// <summary>A world with an interface, and a look at its pixels.</summary>
internal sealed class Stage : IDisposable
{
    private readonly SKBitmap _bitmap = new(Phone.Width, Phone.Height);
    private readonly Renderer _renderer = new();

    public Stage()
    {
        World = new World();
        Root = new Node("interface");
        Root.Add<Canvas>();
    }

    public World World { get; }

    public Node Root { get; }

    /// <summary>An element with a visual in the interface, its middle so far from its parent's.</summary>
    public T Put<T>(float x, float y, float width, float height, Node? parent = null)
        where T : Component, new()
    {
        var node = new Node(typeof(T).Name, parent ?? Root);
        node.Box.Size = new Vector2(width, height);
        node.Box.Place = new Vector2(x, y);
        return node.Add<T>();
    }

    public void Draw()
    {
        using var canvas = new SKCanvas(_bitmap);
        canvas.Clear(SKColors.Black);
        _renderer.Draw(World, canvas, SKRect.Create(Phone.Width, Phone.Height));
    }

    /// <summary>The same as a window without a graphics card does it: on a surface, whose memory the engine can reach.</summary>
    public void Stamp()
    {
        using var surface = SKSurface.Create(_bitmap.Info, _bitmap.GetPixels());
        surface.Canvas.Clear(SKColors.Black);
        _renderer.Draw(World, surface.Canvas, SKRect.Create(Phone.Width, Phone.Height));
    }

    /// <summary>Four bytes for each pixel of the last picture.</summary>
    public byte[] Bytes => _bitmap.Bytes;

    /// <summary>The colour at a place counted from the screen's middle, y up, as "RRGGBB".</summary>
    public string At(float x, float y)
    {
        var color = _bitmap.GetPixel((int)((Phone.Width / 2) + x), (int)((Phone.Height / 2) - y));
        return $"{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
    }

    /// <summary>How many pixels of an area, given by its middle, aren't black.</summary>
    public int CountLit(float x, float y, float width, float height)
    {
        var lit = 0;
        for (var right = 0; right < width; right++)
        {
            for (var up = 0; up < height; up++)
            {
                lit += At(x - (width / 2) + right, y - (height / 2) + up) == "000000" ? 0 : 1;
            }
        }

        return lit;
    }

    public void Dispose()
    {
        _bitmap.Dispose();
        Phone.Set();
    }
}
