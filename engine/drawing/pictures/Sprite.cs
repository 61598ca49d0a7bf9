using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A picture or a part of one, ready to be shown: an asset that many objects share.</summary>
public sealed class Sprite : IAsset<Sprite>
{
    private readonly Func<float, SKImage>? _cut;

    /// <summary>Shows the whole texture, or the part given in its pixels from the upper left.</summary>
    public Sprite(string name, Texture texture, SKRect? part = null)
    {
        Name = name;
        Texture = texture;
        Part = part ?? new SKRect(0, 0, texture.Width, texture.Height);
        _cut = part is null ? null : Cut;
    }

    /// <summary>A plain white area: what an <see cref="Image"/> shows whose layout names no sprite.</summary>
    public static Sprite Plain { get; } = new("", MakePlain());

    public static IReadOnlyList<string> Extensions => Texture.Extensions;

    public string Name { get; }

    public Texture Texture { get; }

    public SKRect Part { get; }

    /// <summary>Its size in the interface, one pixel for each unit.</summary>
    public Vector2 Size => new(Part.Width, Part.Height);

    /// <summary>Borders that keep their width when the picture is stretched.</summary>
    public Edges Slice { get; init; }

    /// <summary>The point, as shares from the lower left, that lies on the object's place in a match world.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>How many of its pixels make one unit of a match world.</summary>
    public float PixelsPerUnit { get; init; } = 1;

    public static Sprite Read(AssetFile file)
    {
        var texture = file.Bundle.Load<Texture>(file.Path) ?? throw new InvalidDataException("it is no picture");
        return new Sprite(texture.Name, texture) { Slice = texture.Slice, Pivot = texture.Pivot };
    }

    /// <summary>A sprite of a whole texture: held at its middle, 100 pixels for each unit of a match world.</summary>
    public static Sprite Of(Texture texture) => new(texture.Name, texture) { PixelsPerUnit = 100 };

    public override string ToString() => Name;

    /// <summary>
    /// Makes its picture before it is shown, in a size of so many pixels for each of its own in a window as large as the phone.
    /// When nobody watches there is nothing to do.
    /// </summary>
    public void Prepare(float scale)
    {
        if (Renderer.PictureNumber > 0)
        {
            scale *= PictureStore.Density;
            At(ref scale);
        }
    }

    /// <summary>The sprite in pixels, for a size of so many pixels for each of its own; its real scale is given back.</summary>
    internal StoredPicture? At(ref float scale)
    {
        var whole = Texture.At(ref scale);
        return whole is not null && _cut is not null ? PictureStore.Get(this, scale, _cut) : whole;
    }

    /// <summary>How many times larger than its own size it is in a rectangle.</summary>
    internal float ScaleIn(SKRect area) => MathF.Sqrt(Math.Abs(area.Width * area.Height / (Part.Width * Part.Height)));

    /// <summary>Alpha at a place given as shares from the upper left.</summary>
    internal float AlphaAt(float x, float y)
    {
        var scale = 1f;
        if (At(ref scale)?.Image is not { } image)
        {
            return 0;
        }

        using var pixels = image.PeekPixels();
        return pixels.GetPixelColor((int)(x * image.Width), (int)(y * image.Height)).Alpha / 255f;
    }

    private SKImage Cut(float scale)
    {
        var area = SKRect.Create(Part.Left * scale, Part.Top * scale, Part.Width * scale, Part.Height * scale);
        return Texture.At(ref scale)!.Image.Subset(SKRectI.Round(area));
    }

    private static Texture MakePlain()
    {
        using var surface = SKSurface.Create(new SKImageInfo(4, 4));
        surface.Canvas.Clear(SKColors.White);
        return Texture.FromImage("", surface.Snapshot());
    }
}
