using System.Numerics;

namespace LateInnings;

/// <summary>The people seen from the plate: two halves that bob in turn, and jump after a good hit.</summary>
public class Crowd : Component
{
    public Node[] halves = [];
    public Particles[] flashes = [];

    private float beat, cheerLeft;

    public void Cheer(float seconds) => cheerLeft = seconds;

    protected override void Created()
    {
        foreach (var flash in flashes)
            flash.Node.IsOn = Mode.bNightGame;
    }

    protected override void SwitchedOff() => cheerLeft = 0;

    protected override void Step()
    {
        var (height, seconds) = cheerLeft > 0 ? (9, 0.35f) : (3, 0.9f);
        cheerLeft -= Clock.Step;
        beat = (beat + (Clock.Step / seconds)) % 2;
        var up = MathF.Sin(beat * MathF.PI);
        for (var half = 0; half < halves.Length; half++)
            halves[half].LocalPosition = new Vector3(0, height * MathF.Max(half == 0 ? up : -up, 0), 0);
    }
}
