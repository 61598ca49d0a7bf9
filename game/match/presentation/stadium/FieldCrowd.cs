using System.Numerics;
using SkiaSharp;

namespace LateInnings;

/// <summary>
/// One block of people on the seats of the field view. Now and then somebody gets up. Where a home run comes down they all leap,
/// and the wave runs outwards from there.
/// </summary>
public class FieldCrowd : Visual
{
    private const int Faces = 12, Backs = 6;
    private const float Size = 1.12f, LeapHeight = 30, LeapTime = 0.42f, CheerTime = 4.5f;
    private const float WaveSpeed = 1500, FlashReach = 900, FlashTime = 0.14f, FlashSize = 72;

    private static readonly Sprite?[] sitting = new Sprite?[Faces + Backs], cheering = new Sprite?[Faces + Backs];
    private static Sprite? flash;
    private static Vector3 landing;
    private static double landedAt = double.NegativeInfinity;

    private SKRect bounds;

    /// <summary>Places beside the object, from far to near, and who sits there: first those who are seen from the front.</summary>
    public Vector3[] seats = [];

    protected override SKRect Bounds => bounds;

    /// <summary>A home run has come down at this place of the world.</summary>
    public static void Cheer(Vector3 place) => (landing, landedAt) = (place, Clock.Now);

    protected override void Created()
    {
        Color = Mode.bNightGame ? new Color(0.74f, 0.77f, 0.93f) : Mode.bSunsetGame ? new Color(1, 0.87f, 0.8f) : Color.White;
        (flash, landedAt) = (Bundle.Find<Sprite>("crowd_flash"), double.NegativeInfinity);
        for (var look = 0; look < sitting.Length; look++)
        {
            var name = look < Faces ? $"fan_{look}" : $"fan_back_{look - Faces}";
            (sitting[look], cheering[look]) = (Bundle.Find<Sprite>($"{name}_sitting"), Bundle.Find<Sprite>($"{name}_cheering"));
        }

        foreach (var seat in seats)
            bounds = SKRect.Union(bounds, new SKRect(seat.X - 45, -seat.Y - 160, seat.X + 45, 12 - seat.Y));
    }

    protected override void Draw(Painter painter)
    {
        var (now, sinceLanding, corner) = ((float)(Clock.Now % 3600), (float)(Clock.Now - landedAt), Node.Position);
        foreach (var seat in seats)
        {
            var own = Chance(seat.X + (seat.Y * 0.37f));
            var away = new Vector2(corner.X + seat.X - landing.X, corner.Y + seat.Y - landing.Y).Length();
            var leaping = sinceLanding - (away / WaveSpeed) - (own * 0.2f);
            var isLeaping = leaping is > 0 and < CheerTime;
            var turn = (now / (7 + (5 * own))) + (own * 17);
            var isUp = isLeaping || turn - MathF.Floor(turn) < 0.11f;
            var up = isLeaping ? LeapHeight * (1 - (leaping / CheerTime)) * MathF.Abs(MathF.Sin(leaping * MathF.PI / LeapTime))
                : isUp ? 7 * MathF.Abs(MathF.Sin(now * 7)) : 0;
            if ((isUp ? cheering : sitting)[(int)seat.Z] is { } fan)
            {
                var (width, height) = (fan.Size.X * Size, fan.Size.Y * Size);
                painter.DrawSprite(fan, SKRect.Create(seat.X - (width / 2), 10 - seat.Y - up - height, width, height));
            }

            var often = isLeaping && away < FlashReach ? 0.06f : Mode.bNightGame ? 0.0012f : 0;
            if (flash != null && Chance(MathF.Floor(now / FlashTime) + (own * 91)) < often)
                painter.DrawSprite(flash, SKRect.Create(seat.X - (FlashSize / 2), -seat.Y - 86, FlashSize, FlashSize));
        }
    }

    /// <summary>A number from 0 to 1 that looks like chance, and is always the same for the same one.</summary>
    private static float Chance(float number)
    {
        var mixed = MathF.Sin(number * 12.9898f) * 43758.547f;
        return mixed - MathF.Floor(mixed);
    }
}
