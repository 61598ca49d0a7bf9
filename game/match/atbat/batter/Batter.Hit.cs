/*
 * Works out what a contact gives: its power, launch angle and direction, and whether it counts as
 * well hit. Values are prepared before the contact and only picked at it. setBattingValue must
 * precede getBatterBasicPower, setTandoAngle must precede getAngleZ, and setDirection must have
 * filled the tables that getBatterBasicDirection reads. The contact itself comes in through
 * timing, battingOffsetX, battingOffsetY and the bad-ball flags.
 */
namespace baseballplay;

// Power, angle and direction of a hit.
public partial class Batter
{
    /// <summary>How hard this pitch can be hit at best. The better it was thrown, the less.</summary>
    public void setBattingValue(ControlValue controlValue)
    {
        // Whole-number division gives 15 steps, 0 to 14, with 7 for equals. Power 850 against 640
        // is 85 - 64 = 21, a step of 3 and index 10; differences of -6 to 6 after the division by
        // 10 stay at 7.
        var index = Math.Clamp(((bPower / 10) - (pitcher.pGuwee / 10)) / 7, -7, 7) + 7;
        var power = HasTable(statusValueMaxPower)
            ? BattingMechanism.GetMaxPower(statusValueMaxPower, index, controlValue)
            : controlValue switch
            {
                ControlValue.PinPoint => max_power_pinpoint[index],
                ControlValue.BoarderLine => max_power_boarderline[index],
                ControlValue.Normal => max_power_normal[index],
                _ => max_power_miss[index],
            };
        // The limit applies to the scaled value: 350 becomes 35 before it is compared.
        maxPower = Math.Min(power * 0.1f, maxPowerLimit);
    }

    /// <summary>
    /// pitcher_ball_heavy counts in ten-thousandths: 0 changes nothing, 500 multiplies by 1.05.
    /// </summary>
    public float getBatterBasicPower() => maxPower * powerCoef1 * powerCoef2 * powerCoef3 *
        ((manager.pitcher_ball_heavy + 10000) * 0.0001f) * BattingMechanism.EXIT_VEOCITY_VALUE;

    /// <summary>Draws the angles at which the ball leaves each part of the bat.</summary>
    public void setTandoAngle(float flyOffset, float groundOffset, StatusValueLaunchAngle? angleValue)
    {
        // Without a row the two offsets passed in are ignored as well.
        if (angleValue is not { } row)
        {
            (high_fly_offsetY, flylyballOffsetY, grounderOffsetY) = (18, 10, 2);
            (deep_grounder_offsetY, more_deep_grounder_offsetY) = (-6, -14);
            high_fly_angle = MyMath.GetRand(45f, 70f);
            fly_angle = MyMath.GetRand(15f, 55f);
            // The ranges overlap, so a deeper contact may still leave at a higher angle than a
            // shallower one.
            more_deep_grounder_angle = MyMath.GetRand(-50f, 25f);
            deep_grounder_angle = MyMath.GetRand(-30f, 5f);
            grounder_angle = MyMath.GetRand(-20f, 15f);
            linerAngle = MyMath.GetRand(10f, 43f);
            return;
        }

        (high_fly_offsetY, flylyballOffsetY, grounderOffsetY) = (flyOffset + row.FlyOffsetGab, flyOffset, groundOffset);
        // GrounderOffsetGab has to be negative to keep the limits falling: 2 with -8 gives -6 and
        // -14. AngleOfContact relies on that order.
        deep_grounder_offsetY = groundOffset + row.GrounderOffsetGab;
        more_deep_grounder_offsetY = deep_grounder_offsetY + row.GrounderOffsetGab;
        high_fly_angle = MyMath.GetRand((float)row.HighFlyAngleMin, row.HighFlyAngleMax);
        fly_angle = MyMath.GetRand((float)row.FlyAngleMin, row.FlyAngleMax);
        // The names are shifted by one step: the row's DeepGrounder feeds more_deep, its Grounder
        // feeds deep, and its FastGrounder feeds the plain grounder.
        more_deep_grounder_angle = MyMath.GetRand((float)row.DeepGrounderAngleMin, row.DeepGrounderAngleMax);
        deep_grounder_angle = MyMath.GetRand((float)row.GrounderAngleMin, row.GrounderAngleMax);
        grounder_angle = MyMath.GetRand((float)row.FastGrounderAngleMin, row.FastGrounderAngleMax);
        linerAngle = MyMath.GetRand((float)row.LinedriveAngleMin, row.LinedriveAngleMax);
    }

    /// <summary>Launch angle in degrees. Comes after the field has stored the power, which a weak pop-up raises.</summary>
    public float getAngleZ()
    {
        var angle = AngleOfContact();
        if (bBadballSwingHigh && angle > 25)
            angle += MyMath.GetRand(20, 40);
        else if (bBadballSwingLow && angle < 25)
            angle -= MyMath.GetRand(25, 40);

        // Past 70 and -30 only a third of the excess counts: 100 becomes 80 and -60 becomes -40.
        // The outer limits are 89 and -45.
        if (angle > 70)
            angle = Math.Min(70 + ((angle - 70) * 0.333334f), 89);
        else if (angle < -30)
            angle = Math.Max(-30 + ((angle + 30) * 0.333334f), -45);
        if (angle > 60 && field.ballPower < 20)
            field.ballPower = MyMath.GetRand(20f, 25f);
        return angle;
    }

    /// <summary>Direction in degrees: 0 to centre field, above 0 to the left.</summary>
    public float getBatterBasicDirection()
    {
        if (bBadballSwingFar)
            return MyMath.GetRand(20f, 80f) * -sign;
        // One roll serves both tests, which send a few mistimed balls far to the side without
        // using the tables.
        var roll = MyMath.Percent();
        if (timing <= BattingTiming.EARLY && roll <= 7)
            return MyMath.GetRand(55f, 90f) * sign;
        if (timing >= BattingTiming.LATE && roll <= 12)
            return MyMath.GetRand(55f, 120f) * -sign;

        // Only the sign of the offset chooses the table. With the built-in limits an offset of 1
        // takes its launch angle from the grounders but its direction from the flies.
        var direction = (battingOffsetY < 0 ? _basicGrounderAngle : _basicFlyAngle)[(int)timing];
        if (babibSin)
            direction += battingOffsetX * 0.125f;
        else if (battingOffsetX == 0)
            direction += MyMath.GetRand(-4f, 4f);
        else
            direction += MyMath.GetRand(0, ((battingOffsetX > 0 ? 15 : -15) - battingOffsetX) / 5);

        // Forces the ball to the side of late swings, whatever the table gave.
        if (bBadballSwingNear)
            direction = MathF.Abs(direction) * -sign;
        if (bFarBatting)
            direction -= sign * MyMath.GetRand(8, 15);
        else if (bNearBatting)
            direction += sign * MyMath.GetRand(8, 15);
        return direction;
    }

    /// <summary>Whether the ball in the air was well hit.</summary>
    public bool checkHitGood()
    {
        var ball = field.ball;
        if (ball.bHomeRunGuess || ball.bFoulHomerunGuess || ball.bFenceMeetGuess)
            return true;
        // Directions of 45 degrees or more to either side don't count, however hard the ball was
        // hit.
        if (MathF.Abs(ball.firstAngle) >= 45)
            return false;
        var (power, angle) = (field.ballPower, ball.firstAngleZ);
        if (power > 32.9f && angle is > 19 and < 51)
            return true;
        // Weaker balls count only while normalflyCatchCount is 0: power 27 needs an angle between
        // 14.5 and 45.1, power 25 one between 19.9 and 35.1.
        return field.normalflyCatchCount == 0 &&
            ((power > 26.9f && angle is > 14.5f and < 45.1f) || (power > 24.9f && angle is > 19.9f and < 35.1f));
    }

    /// <summary>
    /// The first match wins, so the outer limit is tested before the inner one on both sides. With
    /// the built-in limits 18 is a fly, 10 a fly, 2 and -6 grounders, -14 a deep grounder and -15 a
    /// deeper one.
    /// </summary>
    private float AngleOfContact() => battingOffsetY switch
    {
        var y when y > high_fly_offsetY => high_fly_angle,
        var y when y >= flylyballOffsetY => fly_angle,
        var y when y > grounderOffsetY => linerAngle,
        var y when y < more_deep_grounder_offsetY => more_deep_grounder_angle,
        var y when y < deep_grounder_offsetY => deep_grounder_angle,
        _ => grounder_angle,
    };
}
