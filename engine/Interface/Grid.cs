using System.Numerics;

namespace LateInnings.Engine;

/// <summary>Children in cells of one size, row by row from the top.</summary>
public sealed class Grid : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);

    public Vector2 Spacing { get; set; }

    /// <summary>Cells in a row; 0 is as many as fit.</summary>
    public int Columns { get; set; }
}
