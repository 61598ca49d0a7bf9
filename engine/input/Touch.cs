using System.Numerics;

namespace LateInnings.Engine;

/// <summary>What a finger did in this step.</summary>
public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,

    /// <summary>The phone took the finger away: nothing that it began counts.</summary>
    Cancelled,
}

/// <summary>A finger on the screen as all readers of this step see it; the mouse's left button is one as well.</summary>
/// <param name="Finger">The same from the press to the release.</param>
/// <param name="Position">In pixels, from the screen's lower left corner.</param>
/// <param name="Phase">What it did in this step.</param>
/// <param name="Change">How far it moved since the last step.</param>
public readonly record struct Touch(int Finger, Vector2 Position, TouchPhase Phase, Vector2 Change = default)
{
    /// <summary>It lies on the screen and will be there in the next step.</summary>
    public bool IsDown => Phase is not (TouchPhase.Ended or TouchPhase.Cancelled);
}
