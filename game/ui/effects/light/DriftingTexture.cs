using System.Numerics;

namespace LateInnings;

/// <summary>Moves the texture on its object across it.</summary>
public abstract class DriftingTexture : Component
{
    public bool horizontal = true;
    public bool right = true;
    public bool vertical = true;
    public bool down = true;

    protected TexturePicture? rawImage;

    protected override void Created() => rawImage = Get<TexturePicture>();

    /// <summary>Where the texture begins after it has gone so many of its own lengths.</summary>
    protected Vector2 OriginAfter(float way) => new(
        !horizontal ? 0 : right ? -way : way,
        !vertical ? 0 : down ? way : -way);

    /// <summary>Shows the texture as often as it fits.</summary>
    protected void Tile(float scale)
    {
        if (rawImage?.Texture is { } texture)
            rawImage.Tiles = Node.Box.Size / new Vector2(texture.Width, texture.Height) * scale;
    }
}
