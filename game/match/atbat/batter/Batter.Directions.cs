/*
 * Fills two tables of horizontal angles, one for grounders and one for flies, with an entry for
 * each timing of the swing. setDirection draws two traits of the pitch, babibSin and isStraight,
 * and they choose the ranges from which the helpers draw. The tables are filled ahead of the
 * contact: getBatterBasicDirection later only picks an entry by timing, so setDirection has to run
 * first.
 */
namespace baseballplay;

// Where his balls go by the timing of the swing: early ones to his own side, late ones to the other.
public partial class Batter
{
    private const int Middle = (int)BattingTiming.PERFECT;

    /// <summary>Draws the directions of this pitch, for balls met with the lower and the upper half of the bat.</summary>
    public void setDirection()
    {
        babibSin = MyMath.Percent() < BattingMechanism.BABIB_SIN;
        // Drawn once for both tables, so the grounders and flies of one pitch share the same
        // trait.
        var isStraight = MyMath.Percent() >= BattingMechanism.WRIST_USE;
        var isEvent = Mode.gameMode == Mode.GameMode.EventGame3;
        if (isEvent)
            SetEventDirections(_basicGrounderAngle);
        else
            SetGrounderDirections(isStraight);
        _basicGrounderAngle[(int)BattingTiming.VERY_LATE] = MyMath.GetRand(43f, 50f);

        if (isEvent)
            SetEventDirections(_basicFlyAngle);
        else
            SetFlyDirections(isStraight);
        _basicFlyAngle[(int)BattingTiming.VERY_LATE] = MyMath.GetRand(-60, -20) * -sign;
    }

    private void SetGrounderDirections(bool isStraight)
    {
        var angles = _basicGrounderAngle;
        angles[Middle] = babibSin ? MyMath.GetRand(-13f, 13f) : EitherSide(6, 22);
        // The angle need not grow with the mistiming: with babibSin and not straight, one step off
        // gives 40 to 45 degrees, two steps only 0 to 15.
        SetSides(angles, 1, (babibSin, isStraight) switch
        {
            (true, true) => (10f, 30f),
            (true, false) => (40f, 45f),
            (false, true) => (10f, 22f),
            _ => (30f, 41f),
        });
        SetSides(angles, 2, (babibSin, isStraight) switch
        {
            (true, true) => (15f, 42f),
            (true, false) => (0f, 15f),
            (false, true) => (28f, 43f),
            _ => (9f, 22f),
        });
        SetSides(angles, 3, isStraight ? (35f, 48f) : (14f, 16f));
    }

    private void SetFlyDirections(bool isStraight)
    {
        var angles = _basicFlyAngle;
        if (babibSin)
        {
            angles[Middle] = isStraight ? MyMath.GetRand(-22f, 22f) : EitherSide(30, 42);
            // Kept as two calls: in one conditional both pairs would become float, and the int
            // overload would no longer be chosen.
            if (isStraight)
                SetSides(angles, 1, (0, 22));
            else
                SetSides(angles, 1, (30f, 45f));
            SetSides(angles, 2, isStraight ? (20, 45) : (10, 25));
        }
        else
        {
            angles[Middle] = isStraight ? MyMath.GetRand(-12f, 12f) : EitherSide(20, 33);
            if (isStraight)
            {
                SetSides(angles, 1, (13, 33));
                SetSides(angles, 2, (23, 33));
            }
            else
            {
                SetSides(angles, 1, (25f, 37f));
                SetSides(angles, 2, (35f, 45f));
            }
        }

        angles[Middle - 3] = MyMath.GetRand(15, 45) * sign;
        angles[Middle + 3] = MyMath.GetRand(-45, 0) * -sign;
    }

    private void SetEventDirections(float[] angles)
    {
        angles[Middle] = MyMath.GetRand(-18f, 18f);
        SetSides(angles, 1, (15f, 32f));
        SetSides(angles, 2, (25f, 42f));
        SetSides(angles, 3, (35f, 48f));
    }

    /// <summary>
    /// Middle - away and Middle + away must both lie in the table. With sign 1, away 1 and (10,
    /// 30), the early entry gets 10 to 30 and the late one -30 to -10, drawn separately, so they
    /// are no mirror images.
    /// </summary>
    private void SetSides(float[] angles, int away, (float Min, float Max) range)
    {
        angles[Middle - away] = MyMath.GetRand(range.Min, range.Max) * sign;
        angles[Middle + away] = MyMath.GetRand(range.Min, range.Max) * -sign;
    }

    private void SetSides(float[] angles, int away, (int Min, int Max) range)
    {
        angles[Middle - away] = MyMath.GetRand(range.Min, range.Max) * sign;
        angles[Middle + away] = MyMath.GetRand(range.Min, range.Max) * -sign;
    }

    /// <summary>
    /// Leaves a gap around the centre: 6 and 22 give -22 to -6 or 6 to 22.
    /// </summary>
    private static float EitherSide(float min, float max) => MyMath.GetRand(min, max) * (MyMath.Half() ? 1 : -1);
}
