using System.Numerics;

namespace LateInnings.Engine;

/// <summary>Movements of places, scales, turns and colours. Each returns the running tween for further wishes.</summary>
public static class Tweens
{
    /// <summary>Any change: <paramref name="apply"/> gets the share done, which may overshoot 1.</summary>
    public static Tween Change(this EngineObject owner, string kind, float seconds, Action<float> apply)
    {
        var tween = new Tween(owner, kind, seconds, apply);
        World.Current.Tweens.Add(tween);
        return tween;
    }

    public static Tween MoveTo(this Node node, Vector3 position, float seconds) =>
        node.Change("position", seconds, Between(node.Position, position, value => node.Position = value));

    public static Tween MoveLocalTo(this Node node, Vector3 position, float seconds) =>
        node.Change("position", seconds, Between(node.LocalPosition, position, value => node.LocalPosition = value));

    /// <summary>Moves a box relative to its anchors.</summary>
    public static Tween MovePlaceTo(this Node node, Vector2 place, float seconds)
    {
        var from = node.Box.Place;
        return node.Change("position", seconds, share => node.Box.Place = Vector2.Lerp(from, place, share));
    }

    /// <summary>Moves up or down at so many units a second, in whole units.</summary>
    public static Tween MoveLocalYAt(this Node node, float y, float unitsPerSecond)
    {
        var from = node.LocalPosition.Y;
        var seconds = unitsPerSecond > 0 ? MathF.Abs(y - from) / unitsPerSecond : 0;
        return node.Change(
            "position", seconds, share => node.LocalPosition = node.LocalPosition with { Y = WholeUnits(from, y, share) });
    }

    public static Tween ScaleTo(this Node node, Vector3 scale, float seconds) =>
        node.Change("scale", seconds, Between(node.LocalScale, scale, value => node.LocalScale = value));

    public static Tween ScaleTo(this Node node, float scale, float seconds) => node.ScaleTo(new Vector3(scale), seconds);

    /// <summary>Turns by so many degrees around the viewer's axis; more than a full turn is one.</summary>
    public static Tween TurnBy(this Node node, float degrees, float seconds)
    {
        var from = node.LocalAngles.Z;
        return node.Change("turn", seconds, share => node.LocalAngles = node.LocalAngles with { Z = from + (degrees * share) });
    }

    /// <summary>Turns without end at so many degrees a second.</summary>
    public static Tween Spin(this Node node, float degreesPerSecond) =>
        node.TurnBy(MathF.Sign(degreesPerSecond) * 360, 360 / MathF.Max(MathF.Abs(degreesPerSecond), 1e-3f)).Repeat();

    public static Tween ColorTo(this Visual visual, Color color, float seconds)
    {
        var from = visual.Color;
        return visual.Change("color", seconds, share => visual.Color = Color.Lerp(from, color, share));
    }

    public static Tween FadeTo(this Visual visual, float alpha, float seconds)
    {
        var from = visual.Color.A;
        return visual.Change("alpha", seconds, share => visual.Color = visual.Color.WithAlpha(from + ((alpha - from) * share)));
    }

    /// <summary>The running tween of a kind ("position", "scale", "turn", "color", "alpha" or one's own).</summary>
    public static Tween? FindTween(this EngineObject owner, string kind) => World.Current.Tweens.Find(owner, kind);

    /// <summary>Ends all tweens of this object where they are.</summary>
    public static void StopTweens(this EngineObject owner) => World.Current.Tweens.StopAll(owner);

    private static float WholeUnits(float from, float to, float share) => MathF.Round(from + ((to - from) * share));

    private static Action<float> Between(Vector3 from, Vector3 to, Action<Vector3> set) =>
        share => set(share == 1 ? to : Vector3.Lerp(from, to, share));
}
