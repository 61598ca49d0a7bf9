namespace LateInnings.Engine.Figures;

/// <summary>What each slot shows, and in which colour, as long as code says nothing else.</summary>
public sealed record FigureSkin(string Name, IReadOnlyList<FigurePiece> Pieces);

/// <summary>One slot's part of a skin. Without a name the slot shows nothing of its own.</summary>
public readonly record struct FigurePiece(string? Name, Color Color);
