namespace LateInnings;

/// <summary>A text that pulses once a second.</summary>
public class Ui_Tutorial_tap : Component
{
    public Label text = null!;
    public Curve curve = Curve.Linear;

    protected override void Step() => text.Alpha = curve.At((float)(Clock.Now % 1));
}
