namespace LateInnings.Engine.Figures;

/// <summary>A part of one figure that can be coloured and exchanged: a cap, the lid of a chest.</summary>
public sealed class FigureSlot
{
    private readonly FigureState _state;

    internal FigureSlot(FigureState state) => _state = state;

    /// <summary>Multiplies what the skin shows. A reset makes it white again.</summary>
    public Color Color
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                _state.Redress();
            }
        }
    } = Color.White;

    /// <summary>Shown in place of the skin's own piece: a bat, a face, a number. It stays until it is changed.</summary>
    public string? Piece
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                _state.Redress();
            }
        }
    }
}
