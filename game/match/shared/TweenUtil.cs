/*
 * Moves and fades HUD nodes, either by starting tweens that run on after the call returns or, in
 * setAlpha, by changing the colour at once.
 */
using System.Numerics;

namespace baseballplay;

/// <summary>Movements of the HUD.</summary>
public static class TweenUtil
{
    /// <summary>Plays the object's own movement from its beginning, or from its end back.</summary>
    public static void setTweener(Node obj, bool bForward)
    {
        // A node without a tween called position is left as it is.
        var tween = obj.FindTween("position");
        if (bForward)
            tween?.Restart();
        else
            tween?.PlayBackward();
    }

    public static void setTweenAlpha(Node obj, float duration, float alpha, float delay)
    {
        foreach (var visual in obj.FindAll<Visual>())
            visual.FadeTo(alpha, duration).Delay(delay);
    }

    /// <summary>
    /// Paused as soon as it is made, so the node doesn't set off by itself.
    /// </summary>
    public static void setTweenPositionInit(Node obj, float x, float y, float z) =>
        obj.MoveLocalTo(new Vector3(x, y, z), 1).Pause();

    public static void setTweenPosition(Node obj, float duration, float x, float y, float z) =>
        obj.MoveLocalTo(new Vector3(x, y, z), duration);

    public static void setAlpha(Node obj, float alpha)
    {
        // Replaces the alpha and keeps the rest of each visual's colour.
        foreach (var visual in obj.FindAll<Visual>())
            visual.Color = visual.Color.WithAlpha(alpha);
    }
}
