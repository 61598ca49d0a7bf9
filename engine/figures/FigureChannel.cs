namespace LateInnings.Engine.Figures;

/// <summary>Values of a pose that belong together, such as the place of a hand.</summary>
public sealed record FigureChannel(string Name, int Start, int Count);
