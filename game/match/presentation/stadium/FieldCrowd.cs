using System.Numerics;
using SkiaSharp;

namespace LateInnings;

/// <summary>
/// One block of people on the seats of the field view. Now and then somebody gets up; at a home run they all leap.
/// </summary>
public class FieldCrowd : Visual
{
    private const float Size = 1.12f, HopHeight = 7, RestlessShare = 0.11f;
    private const float CheerTime = 4.5f, LeapHeight = 30, LeapTime = 0.42f;
    private const float FlashReach = 900, FlashTime = 0.14f, FlashSize = 72;

    private FieldCrowdManager crowd = null!;
    private SKRect bounds;

    /// <summary>Places beside the object, from far to near, and who sits there.</summary>
    public Vector3[] seats = [];

    protected override SKRect Bounds => bounds;

    protected override void Created()
    {
        crowd = Node.FindAbove<FieldCrowdManager>()!;
        Color = Mode.bNightGame ? new Color(0.74f, 0.77f, 0.93f) : Mode.bSunsetGame ? new Color(1, 0.87f, 0.8f) : Color.White;
        foreach (var seat in seats)
            bounds = SKRect.Union(bounds, new SKRect(seat.X - 45, -seat.Y - 160, seat.X + 45, 12 - seat.Y));
    }

    protected override void Draw(Painter painter)
    {
        if (!painter.Sees(bounds))
            return;
        var (now, landing) = ((float)(Clock.Now % 3600), crowd.Landing - Node.Position);
        foreach (var seat in seats)
        {
            var own = Chance(seat.X + (seat.Y * 0.37f));
            var away = Vector2.Distance(new(seat.X, seat.Y), new(landing.X, landing.Y));
            var cheering = crowd.TimeSinceWave(away) - (own * 0.2f);
            var isCheering = cheering is > 0 and < CheerTime;
            var isUp = isCheering || IsRestless(own, now);
            var height = isCheering ? Leap(cheering) : isUp ? HopHeight * MathF.Abs(MathF.Sin(now * 7)) : 0;
            if ((isUp ? crowd.Cheering : crowd.Sitting)[(int)seat.Z] is { } fan)
            {
                var size = fan.Size * Size;
                painter.DrawStanding(fan, SKRect.Create(seat.X - (size.X / 2), 10 - seat.Y - height - size.Y, size.X, size.Y));
            }

            var often = isCheering && away < FlashReach ? 0.06f : Mode.bNightGame ? 0.0012f : 0;
            if (crowd.Flash is { } flash && Chance(MathF.Floor(now / FlashTime) + (own * 91)) < often)
                painter.DrawSprite(flash, SKRect.Create(seat.X - (FlashSize / 2), -seat.Y - 86, FlashSize, FlashSize));
        }
    }

    /// <summary>Lower and lower until the cheer is over.</summary>
    private static float Leap(float cheering) =>
        LeapHeight * (1 - (cheering / CheerTime)) * MathF.Abs(MathF.Sin(cheering * MathF.PI / LeapTime));

    private static bool IsRestless(float own, float now) => ((now / (7 + (5 * own))) + (own * 17)) % 1 < RestlessShare;

    /// <summary>A number from 0 to 1 that looks like chance, and is always the same for the same one.</summary>
    private static float Chance(float number)
    {
        var mixed = MathF.Sin(number * 12.9898f) * 43758.547f;
        return mixed - MathF.Floor(mixed);
    }
}
