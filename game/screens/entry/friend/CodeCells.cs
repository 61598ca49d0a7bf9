namespace LateInnings;

/// <summary>
/// An invite code, one sign in each cell. Digits have a colour of their own, so that nobody takes a 5 for an S.
/// </summary>
public class CodeCells : Component
{
    public List<Label> sign = [];
    public Color letterColor, digitColor;

    public string Text { get; set; } = "";

    public float Alpha { get; set; } = 1;

    /// <summary>A stroke blinks in the first empty cell.</summary>
    public bool IsWriting { get; set; }

    protected override void LateStep()
    {
        for (var cell = 0; cell < sign.Count; cell++)
        {
            var isCaret = IsWriting && cell == Text.Length && Clock.Real % 1 < 0.5;
            sign[cell].Text = cell < Text.Length ? Text[cell..(cell + 1)] : isCaret ? "_" : "";
            sign[cell].Color = cell < Text.Length && char.IsAsciiDigit(Text[cell]) ? digitColor : letterColor;
            sign[cell].Alpha = Alpha;
        }
    }
}
