namespace LateInnings;

/// <summary>Nothing to see, but it takes touches.</summary>
public class DummyVisual : Image
{
    public DummyVisual() => Color = Color.Clear;
}
