namespace LateInnings;

/// <summary>A number between two arrows, each of which is disabled at its end.</summary>
public class Stepper : Component
{
    public Button leftButton = null!;
    public Button rightButton = null!;
    public Label valueText = null!;

    private int least;
    private int most;
    private Func<int, string> write = static value => $"{value}";

    public int Value { get; private set; }

    /// <param name="write">The words for a value; the number itself unless given.</param>
    public void SetRange(int least, int most, Func<int, string>? write = null) =>
        (this.least, this.most, this.write) = (least, Math.Max(least, most), write ?? this.write);

    public void Show(int value)
    {
        Value = Math.Clamp(value, least, most);
        valueText.Text = write(Value);
        leftButton.Interactable = Value > least;
        rightButton.Interactable = Value < most;
    }

    public void StepBy(int step) => Show(Value + step);
}
