namespace LateInnings;

/// <summary>A drifting pattern whose tiles sparkle.</summary>
public class TwinkleBackground : Component
{
    public void SetTileScale(float scale) { }

    public void SetTileSize() { }

    public void SetColor(Color color) { }

    public void UpdateUnits() { }
}
