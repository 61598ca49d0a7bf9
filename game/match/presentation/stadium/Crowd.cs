using System.Numerics;

namespace LateInnings;

/// <summary>The people seen from the plate: two halves that bob in turn, and jump after a good hit.</summary>
public class Crowd : Component
{
    private const float FlashTime = 0.2f;

    public Node[] halves = [];
    public SpriteView[] flashes = [];

    /// <summary>Corners of the seats in which cameras flash.</summary>
    public Vector2 flashFrom = new(180, 90), flashTo = new(500, 150);

    /// <summary>The same seats lie on the other side of the empty ones behind the pitcher.</summary>
    public bool hasGap = true;

    private float beat, cheerLeft;

    public void Cheer(float seconds) => cheerLeft = seconds;

    protected override void SwitchedOff() => cheerLeft = 0;

    protected override void Step()
    {
        var (height, seconds) = cheerLeft > 0 ? (9, 0.35f) : (3, 0.9f);
        cheerLeft -= Clock.Step;
        beat = (beat + (Clock.Step / seconds)) % 2;
        var up = MathF.Sin(beat * MathF.PI);
        for (var half = 0; half < halves.Length; half++)
            halves[half].LocalPosition = new Vector3(0, height * MathF.Max(half == 0 ? up : -up, 0), 0);
        if (Mode.bNightGame)
            TakePhotos();
    }

    private void TakePhotos()
    {
        var looks = RandomSource.Looks;
        foreach (var flash in flashes)
        {
            flash.Alpha = MathF.Max(flash.Alpha - (Clock.Step / FlashTime), 0);
            if (flash.Alpha > 0 || looks.Value() > (cheerLeft > 0 ? 0.15f : 0.012f))
                continue;
            var place = Vector2.Lerp(flashFrom, flashTo, new Vector2(looks.Value(), looks.Value()));
            place.X *= hasGap && looks.Value() < 0.5f ? -1 : 1;
            (flash.Node.LocalPosition, flash.Alpha) = (new Vector3(place, 0), 1);
        }
    }
}
