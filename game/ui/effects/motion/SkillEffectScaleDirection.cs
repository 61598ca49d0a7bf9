using System.Numerics;

namespace LateInnings;

/// <summary>Lets a skill mark pop in.</summary>
public class SkillEffectScaleDirection : Component
{
    /// <summary>Share of the way over seconds. It ends where this reaches 1.</summary>
    public Curve curve = Curve.Linear;
    public Vector3 FromScale;
    public Vector3 ToScale = Vector3.One;

    private float calcTime;
    private bool start;

    public void Play()
    {
        Node.LocalScale = FromScale;
        (calcTime, start) = (0, true);
    }

    protected override void Animate()
    {
        if (!start)
            return;
        calcTime += Clock.Step;
        var process = curve.At(calcTime);
        Node.LocalScale = Vector3.Lerp(FromScale, ToScale, Math.Clamp(process, 0, 1));
        start = process < 1;
    }
}
