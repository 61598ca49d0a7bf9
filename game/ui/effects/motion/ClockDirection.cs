using System.Numerics;

namespace LateInnings;

/// <summary>Turns a clock's hand step by step.</summary>
public class ClockDirection : Component
{
    public bool autoPlay = true;
    public Image clock = null!;
    /// <summary>Share of a step over its seconds.</summary>
    public Curve curve = Curve.Linear;
    /// <summary>Steps in a turn.</summary>
    public uint circle = 8;
    /// <summary>Seconds for a step.</summary>
    public float duration = 1;
    /// <summary>Seconds to rest after a turn.</summary>
    public float delay;

    public void Play() => Enabled = true;

    public void Stop()
    {
        Enabled = false;
        Turn(0);
    }

    protected override void Created() => Enabled = autoPlay;

    protected override void Animate()
    {
        var turn = duration * circle;
        var phase = (float)(Clock.Now % (turn + delay));
        Turn(phase < turn ? -360f / circle * (curve.At(phase % duration) + MathF.Floor(phase / duration)) : 0);
    }

    private void Turn(float degrees) => clock.Node.Angles = new Vector3(0, 0, degrees);
}
