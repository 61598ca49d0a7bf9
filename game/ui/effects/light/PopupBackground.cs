using System.Numerics;

namespace LateInnings;

/// <summary>A pattern that drifts behind a popup.</summary>
public class PopupBackground : Component
{
    /// <summary>Textures in a second.</summary>
    public float speed = 1;
    public bool horizontal = true;
    public bool right = true;
    public bool vertical = true;
    public bool down = true;

    private TexturePicture? rawImage;

    /// <summary>Shows the texture at its own size, as often as it fits.</summary>
    public void SetTileSize()
    {
        rawImage ??= Get<TexturePicture>();
        if (rawImage?.Texture is { } texture)
            rawImage.Tiles = Node.Box.Size / new Vector2(texture.Width, texture.Height);
    }

    protected override void SwitchedOn() => SetTileSize();

    protected override void Animate()
    {
        var way = (float)(Clock.Now * speed % 1);
        rawImage?.Origin = new Vector2(
            !horizontal ? 0 : right ? -way : way,
            !vertical ? 0 : down ? way : -way);
    }
}
