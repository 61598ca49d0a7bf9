using System.Numerics;

namespace LateInnings;

/// <summary>The rules put a man elsewhere from one step of the game to the next. Who watches sees him take that way.</summary>
public struct Stride
{
    /// <summary>Nobody's pace changes by more than the first at once, and whoever goes farther than the second comes anew.</summary>
    private const float Hop = 6, Farthest = 130;
    private const float Time = 0.15f;

    private Vector2 place, pace, lastMove, way;
    private float left;
    private long lastSeen;

    /// <summary>How far beside his place he is drawn now. Whoever wasn't seen a step before is there already.</summary>
    public Vector2 Follow(Vector2 to)
    {
        var move = to - place;
        var change = (move - pace).Length();
        var isSeen = Clock.StepNumber == lastSeen + 1 && change < Farthest;
        left = isSeen ? MathF.Max(left - (Clock.Step / Time), 0) : 0;
        if (isSeen && change > Hop && (move - lastMove).Length() > Hop)
            (way, left) = ((way * left) + move - pace, 1);
        else
            pace = isSeen ? move : default; // he keeps to it, or has come anew
        (place, lastMove, lastSeen) = (to, move, Clock.StepNumber);
        return way * -left;
    }
}
