/*
 * Turns ratings, the count and luck into an aim, a control grade and a worth for a pitch. Points
 * are measured from the middle of the zone, so the zone's width and height act as half sizes and a
 * sign picks the side. A bot's pitch passes getMiss first, then gets its grade, and getCourse
 * makes a target out of a grade. getTargetValue works the other way round and grades a point that
 * is already known.
 */
using System.Numerics;

namespace LateInnings;

// Where pitches are aimed, and how well they get there.
public static partial class PitchingMechanism
{
    /// <summary>Whether to aim into the zone. A better batter is pitched around more often.</summary>
    public static bool pitchStrike(int ball, int strike, bool bFastball, int battingValue, int pitchingValue, bool bSimul)
    {
        var gap = battingValue - pitchingValue;
        var (fast, other, fear) = (ball, strike) switch
        {
            (0, 0) => (600, 600, gap / 2),
            (0, 1) => (600, 500, gap / 4),
            (0, 2) => (300, 120, 0),
            (1, 0) => (750, 750, gap / 2),
            (1, 1) => (600, 550, gap / 2),
            (1, 2) => (400, 300, gap / 4),
            (2, 0) => (900, 900, gap / 8),
            (2, 1) => (800, 700, gap / 8),
            (2, 2) => (850, 800, gap / 12),
            (3, 0) => (990, 990, 0),
            (3, 1) or (3, 2) => (900, 900, gap / 16),
            _ => (600, 600, 0),
        };
        var chance = bFastball ? fast : other;
        // The chance is out of 1000, and fear stretches the range of the roll. At 0-0 a gap of 200
        // gives 600 in 1100, about 55%, while a gap of -200 gives 600 in 900, about 67%.
        return MyMath.GetRand(0, 1000 + fear) < (bSimul ? chance * 75 / 100 : chance);
    }

    /// <summary>A target for so much control, inside the zone or just outside, from which the pitch breaks to its end.</summary>
    public static Vector2 getCourse(
        UserControlValue conValue, float henkaX, float henkaY, bool bStrike, bool bMustLowControl, bool bNormalHard)
    {
        var (width, height) = (Zone.UI_ZONE_WIDTH, Zone.UI_ZONE_HEIGHT);
        var (sideX, sideY) = (RandomSign(), RandomSign());
        // Distances are counted from the zone's border: -1 takes them inwards for a strike, 1
        // outwards for a ball.
        var edge = bStrike ? -1 : 1;
        // Perfect and Good take their end from bMustLowControl, the bottom with it and the top
        // without. Normal draws its end through sideY instead.
        var end = bMustLowControl ? -1 : 1;
        float X(float from, float to) => sideX * (width + (edge * MyMath.GetRand(from, to)));
        float Y(int side, float from, float to) => side * (height + (edge * MyMath.GetRand(from, to)));

        // A ball needs just one coordinate past the border, so the other may stay well inside.
        // Miss falls to the last arm and lands near the middle.
        var target = conValue switch
        {
            UserControlValue.Perfect => new Vector2(X(1, 10), Y(end, 1, bStrike ? 30 : 10)),
            UserControlValue.Good => MyMath.Percent() < 70
                ? new Vector2(X(1, 16), Within(height / 2))
                : new Vector2(Within(width / 2), Y(end, 1, bStrike ? 30 : 10)),
            UserControlValue.Normal when bNormalHard => new Vector2(X(20, 45), Y(sideY, 20, bStrike ? 40 : 30)),
            UserControlValue.Normal => MyMath.Percent() < 60
                ? new Vector2(X(20, bStrike ? 50 : 30), Within((height / 2) - 15))
                : new Vector2(Within((width / 2) - 15), Y(sideY, 20, bStrike ? 50 : 30)),
            UserControlValue.Bad => new Vector2(sideX * width * Share(bStrike), sideY * height * Share(bStrike)),
            _ => new Vector2(MyMath.GetRand(-10, 10), MyMath.GetRand(-10, 10)),
        };
        // The break is added in flight, so it is taken off here to make the pitch end on the
        // target.
        return target - new Vector2(henkaX, henkaY);
    }

    /// <summary>Whether a bot's pitch goes astray.</summary>
    public static bool getMiss(int guwee, FatigueStep fatigue) => MyMath.PercentF() < 60f / (guwee + 1000) * (1 << (int)fatigue);

    /// <summary>How well a bot with this rating releases a pitch.</summary>
    public static UserControlValue getControlValue(float value)
    {
        // With value 600 and the initial thresholds, skill is 0.7. Rolls below about 0.8 are Bad,
        // below 39 Normal, below 63 Good and below 77 Perfect.
        var skill = Math.Min((value / 1200) + 0.2f, 1.3f);
        // Keeps a very low rating from widening the Bad and Normal bands without end.
        var floor = Math.Max(skill, 0.5f);
        var roll = MyMath.GetRand(-20, 90);
        if (roll < MIN_NORMAL_CONTROL_VALUE - (36 * floor))
            return UserControlValue.Bad;
        if (roll < MIN_GOOD_CONTROL_VALUE - (30 * floor))
            return UserControlValue.Normal;
        if (roll < MIN_PERFECT_CONTROL_VALUE - (10 * skill))
            return UserControlValue.Good;
        // A roll past the Perfect band has overshot and drops back to Normal. A higher skill
        // widens the band on both sides.
        return roll < MIN_PERFECT_CONTROL_VALUE + (10 * skill) ? UserControlValue.Perfect : UserControlValue.Normal;
    }

    /// <summary>What a pitch is worth once it is thrown so well.</summary>
    public static int GetFinalGuwee(int guwee, ControlValue controlValue)
    {
        // Luck adds up to 40% before the grade multiplies. For guwee 500 at PinPoint, with rate 8
        // and weight 1, the result lies between 4000 and 5600.
        var worth = MyMath.GetRand(1f, 1.4f) * guwee;
        return (int)(controlValue switch
        {
            ControlValue.PinPoint => worth * PERFECT_GUWEE_RATE * PERFECT_GUWEE_WEIGHT,
            ControlValue.BoarderLine => worth * GOOD_GUWEE_RATE * GOOD_GUWEE_WEIGHT,
            ControlValue.Normal => worth * NORMAL_GUWEE_RATE * NORMAL_GUWEE_WEIGHT,
            _ => worth,
        });
    }

    /// <summary>Whether a point lies at a corner of the zone, at an edge or at neither.</summary>
    public static ControlValue getTargetValue(float x, float y)
    {
        // Absolute values make the four corners alike.
        var (width, height) = (MathF.Abs(x), MathF.Abs(y));
        if (width > Zone.UI_BADZONEX || height > Zone.UI_BADZONEY)
            return ControlValue.Normal;
        // The distance counts on both sides of the border, so a point just outside grades like one
        // just inside.
        var atSide = MathF.Abs(width - Zone.UI_ZONE_WIDTH) < Zone.UI_PINPOINTX;
        var atEnd = MathF.Abs(height - Zone.UI_ZONE_HEIGHT) < Zone.UI_PINPONITY;
        return atSide && atEnd ? ControlValue.PinPoint : atSide || atEnd ? ControlValue.BoarderLine : ControlValue.Normal;
    }

    public static StatusValueAutoPitching GetAutoPitchingValue(StatusValueAutoPitching[] value, int index, int remainder)
    {
        // The four rates are read through one place in the table and put into a new object, so the
        // rows themselves aren't written to.
        var row = new RatingPlace<StatusValueAutoPitching>(value, index, remainder);
        return new StatusValueAutoPitching
        {
            GoodRate = row[static row => row.GoodRate],
            PerfectRate = row[static row => row.PerfectRate],
            BorderlineRate = row[static row => row.BorderlineRate],
            PinpointRate = row[static row => row.PinpointRate],
        };
    }

    public static StatusValueControl GetPitchingControlValue(StatusValueControl[] value, int index, int remainder)
    {
        var row = new RatingPlace<StatusValueControl>(value, index, remainder);
        return new StatusValueControl
        {
            GoodAreaMin = row[static row => row.GoodAreaMin],
            GoodAreaMax = row[static row => row.GoodAreaMax],
            PerfectAreaMin = row[static row => row.PerfectAreaMin],
            PerfectAreaMax = row[static row => row.PerfectAreaMax],
        };
    }

    private static int RandomSign() => MyMath.Half() ? 1 : -1;

    private static float Within(float limit) => MyMath.GetRand(-limit, limit);

    /// <summary>
    /// Shares of the half size: below 1 stays between the middle and the border, above 1 is clearly
    /// outside.
    /// </summary>
    private static float Share(bool bStrike) => bStrike ? MyMath.GetRand(0.3f, 0.7f) : MyMath.GetRand(1.2f, 1.45f);
}
