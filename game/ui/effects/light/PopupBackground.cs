namespace LateInnings;

/// <summary>A pattern that drifts behind a popup.</summary>
public class PopupBackground : Component
{
    public void SetTileSize() { }
}
