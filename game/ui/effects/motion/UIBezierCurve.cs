using System.Numerics;

namespace LateInnings;

/// <summary>Moves its object along a curve.</summary>
public class UIBezierCurve : Component
{
    public Action? EndCallback;

    public void Play(Curve moveCurve) { }

    public void SetEndCallBackFunc(Action? func, float ManualTime) { }

    public void SetDurationTime(float duration_time) { }

    public void SetBezierPosition_0(Vector3 position) { }

    public void SetBezierPosition_1(Vector3 position) { }

    public void SetBezierPosition_2(Vector3 position) { }

    public void SetBezierPosition_3(Vector3 position) { }

    public Vector3 GetBezierPosition_0() => default;

    public Vector3 GetBezierPosition_1() => default;

    public Vector3 GetBezierPosition_2() => default;

    public Vector3 GetBezierPosition_3() => default;
}
