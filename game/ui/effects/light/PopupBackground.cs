namespace LateInnings;

/// <summary>A pattern that drifts behind a popup.</summary>
public class PopupBackground : DriftingTexture
{
    /// <summary>Textures in a second.</summary>
    public float speed = 1;

    public void SetTileSize() => Tile(1);

    protected override void SwitchedOn() => SetTileSize();

    protected override void Animate() => rawImage?.Origin = OriginAfter((float)(Clock.Now * speed % 1));
}
