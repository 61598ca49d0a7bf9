namespace LateInnings.Engine;

/// <summary>Gives its box the size that the content on the same object asks for: a text, a row, a column.</summary>
public sealed class FitContent : Component
{
    public bool Width { get; set; }

    public bool Height { get; set; }
}
