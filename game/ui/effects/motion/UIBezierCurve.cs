/*
 * Moves a node along a cubic Bezier curve in world space. The points, duration and callback are
 * set beforehand, Play starts the count, and Animate places the node until the duration is
 * reached, then stops and invokes EndCallback.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Moves its object along a curve between four points of the world, and calls when it has arrived.</summary>
public class UIBezierCurve : Component
{
    /// <summary>In front of everything it passes.</summary>
    private const float Depth = -20;

    public Vector3 BezierPosition_0;
    public Vector3 BezierPosition_1;
    public Vector3 BezierPosition_2;
    public Vector3 BezierPosition_3;
    public float MoveDuration = 1;
    /// <summary>
    /// It stays set after a move, so the next one calls it too unless it is replaced or set to
    /// null.
    /// </summary>
    public Action? EndCallback;

    private Curve? moveCurve;
    private float MoveTimeCount;
    private bool MoveStart;

    /// <summary>The point at a share of the way.</summary>
    public static Vector3 GetPointOnBezierCurve(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t)
    {
        // The four weights add up to 1: halfway they are 1/8, 3/8, 3/8 and 1/8.
        var rest = 1 - t;
        return (rest * rest * rest * p0) + (3 * rest * rest * t * p1) + (3 * rest * t * t * p2) + (t * t * t * p3);
    }

    public void Play(Curve moveCurve)
    {
        // Calling this during a move starts again at the first point, and the move broken off
        // makes no callback.
        this.moveCurve = moveCurve;
        (MoveTimeCount, MoveStart) = (0, true);
    }

    /// <summary>The time belongs to who calls: the move has its own.</summary>
    public void SetEndCallBackFunc(Action? func, float ManualTime) => EndCallback = func;

    public void SetDurationTime(float duration_time) => MoveDuration = duration_time;

    public void SetBezierPosition_0(Vector3 position) => BezierPosition_0 = position;

    public void SetBezierPosition_1(Vector3 position) => BezierPosition_1 = position;

    public void SetBezierPosition_2(Vector3 position) => BezierPosition_2 = position;

    public void SetBezierPosition_3(Vector3 position) => BezierPosition_3 = position;

    public Vector3 GetBezierPosition_0() => BezierPosition_0;

    public Vector3 GetBezierPosition_1() => BezierPosition_1;

    public Vector3 GetBezierPosition_2() => BezierPosition_2;

    public Vector3 GetBezierPosition_3() => BezierPosition_3;

    protected override void Animate()
    {
        if (!MoveStart)
            return;
        MoveTimeCount += Clock.Step;
        var share = MoveTimeCount / MoveDuration;
        Node.Position = GetPointOnBezierCurve(
            BezierPosition_0, BezierPosition_1, BezierPosition_2, BezierPosition_3, moveCurve?.At(share) ?? share);
        // This must follow the world position, which would otherwise overwrite the depth.
        Node.LocalPosition = Node.LocalPosition with { Z = Depth };
        if (MoveTimeCount < MoveDuration)
            return;
        // Cleared before the callback, so that a callback may call Play and its new move keeps
        // running.
        MoveStart = false;
        EndCallback?.Invoke();
    }
}
