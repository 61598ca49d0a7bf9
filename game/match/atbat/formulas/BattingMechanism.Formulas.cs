/*
 * Weighs a batter's ratings against the quality of a pitch and lets chance settle swing, contact
 * and timing. The methods keep nothing between calls, so the same input can give another result
 * next time. The contact and timing they roll are the kinds that the two coefficient methods at
 * the end turn into a share of power.
 */
namespace LateInnings;

// What a batter without a player does.
public static partial class BattingMechanism
{
    /// <summary>Whether he swings at a pitch thrown so well.</summary>
    public static bool checkSwingDecide(int conValue, int pGuwee, int bEye, bool bStrike, int ball, int strike, bool bSimul)
    {
        // Runs from -250 to 250: a better eye makes him swing more at strikes and, with the sign
        // turned below, less at balls.
        var edge = Math.Clamp(bEye - pGuwee, -500, 500) / 2;
        var control = (ControlValue)conValue;
        int chance;
        if (bStrike)
        {
            chance = edge + control switch
            {
                ControlValue.PinPoint => 450,
                ControlValue.BoarderLine => 650,
                ControlValue.Normal => 850,
                ControlValue.Bad => 900,
                _ => 2000,
            };
            // A Miss in the zone keeps at least 2000 - 250 = 1750 of 1000, a sure swing even at
            // 3-0. One strike triples the chance and two quadruple it, so 450 becomes 1350 or
            // 1800.
            if (ball == 3 && strike == 0)
                chance = control == ControlValue.Miss ? chance : chance / 2;
            else if (strike > 0)
                chance *= strike + 2;
        }
        else
        {
            chance = -edge + control switch
            {
                ControlValue.PinPoint => 800,
                ControlValue.BoarderLine => 500,
                ControlValue.Normal => 300,
                ControlValue.Bad => 100,
                _ => -1000,
            };
            // Even with these 200, a Miss outside the zone gets at most -1000 + 250 + 200 = -550,
            // so he never chases it.
            if (strike == 2)
                chance += 200;
            else if (strike == 0 && ball is 0 or 3)
                chance /= 3;
        }

        return MyMath.GetRand(0, 1000) < chance;
    }

    /// <summary>How well he meets the ball. He never reaches one outside the zone.</summary>
    public static BattingContact getConctactResult(bool bAutoMode, bool bStrike, int finalGuwee, int bContact)
    {
        // In auto mode he still meets a ball outside the zone, but badly.
        if (!bStrike)
            return bAutoMode ? BattingContact.BAD : BattingContact.HUT_SWING;
        var skill = bContact * (Mode.bUserBattingPattern ? CONTACT_USERBOT_RATE : CONTACT_AUTO_RATE);
        var roll = MyMath.GetRand(0, finalGuwee);
        var reach = MyMath.GetRand(5f, 9f);
        var (solid, good, normal) = (MyMath.GetRand(0.4f, 0.7f), MyMath.GetRand(0.8f, 1.2f), MyMath.GetRand(1.5f, 2.2f));
        // With a skill of 100 against 600, a reach below 6 misses. Otherwise the one roll is held
        // against rising bounds, say 50, 100 and 200; the ranges of their factors don't overlap,
        // which keeps that order.
        if ((int)(skill * reach) < finalGuwee)
            return BattingContact.HUT_SWING;
        if (roll < (int)(skill * solid))
            return BattingContact.SOLID;
        if (roll < (int)(skill * good))
            return BattingContact.GOOD;
        return roll < (int)(skill * normal) ? BattingContact.NORMAL : BattingContact.BAD;
    }

    /// <summary>When he meets it. A slow ball fools him more often into an early swing.</summary>
    public static BattingTiming getTimingResult(bool bAutoMode, bool bFastBall, int finalGuwee, int bEye)
    {
        var roll = MyMath.GetRand(0, finalGuwee);
        var skill = bEye * (Mode.bUserBattingPattern ? TIMING_USERBOT_RATE : TIMING_AUTO_RATE);
        var (reach, perfect, just) = (MyMath.GetRand(3f, 7f), MyMath.GetRand(0.1f, 0.55f), MyMath.GetRand(0.55f, 1.5f));
        var isEarly = MyMath.Percent() < (bFastBall ? 40 : 60);
        if ((int)(skill * reach) < finalGuwee)
        {
            // Auto mode knows no very early or very late: it skips the checks for perfect and
            // just, and ends in the plain early or late below.
            if (!bAutoMode)
                return isEarly ? BattingTiming.VERY_EARLY : BattingTiming.VERY_LATE;
        }
        else if (roll < (int)(skill * perfect))
        {
            return BattingTiming.PERFECT;
        }
        else if (roll < (int)(skill * just))
        {
            return isEarly ? BattingTiming.JUST_EARLY : BattingTiming.JUST_LATE;
        }

        return isEarly ? BattingTiming.EARLY : BattingTiming.LATE;
    }

    /// <summary>Rank of a copied batter against this pitcher, from 0 to 6.</summary>
    public static int Get_UserBot_BatterLevel(int bOverall, int pOverall) => (bOverall - pOverall) switch
    {
        <= -22 => 0,
        <= -12 => 1,
        <= -4 => 2,
        <= 4 => 3,
        <= 12 => 4,
        <= 22 => 5,
        _ => 6,
    };

    /// <summary>
    /// Only the ratio of power to finalGuwee counts. Clamped before the cast, the result is a whole
    /// number from 10 to 40.
    /// </summary>
    public static int getBatterMaxPower(int power, int finalGuwee) =>
        (int)Math.Clamp(MIN_POWER + (POWER_RATE * power / finalGuwee * 20), 10, 40);

    /// <summary>
    /// The constant scales each arm. HUT_SWING shares the last one with BAD.
    /// </summary>
    public static float getContactPowerCoef(BattingContact contact) => SWEET_SPOT_VALUE * contact switch
    {
        BattingContact.SOLID => 1,
        BattingContact.GOOD => MyMath.GetRand(0.9f, 0.95f),
        BattingContact.NORMAL => MyMath.GetRand(0.8f, 0.9f),
        _ => MyMath.GetRand(0.6f, 0.8f),
    };

    /// <summary>
    /// The ranges touch but don't overlap, so better timing never leaves less power. Very early and
    /// very late take the last arm.
    /// </summary>
    public static float getTimingPowerCoef(BattingTiming timing) => timing switch
    {
        BattingTiming.PERFECT => 1.1f,
        BattingTiming.JUST_EARLY or BattingTiming.JUST_LATE => MyMath.GetRand(0.95f, 1.05f),
        BattingTiming.EARLY or BattingTiming.LATE => MyMath.GetRand(0.85f, 0.95f),
        _ => MyMath.GetRand(0.65f, 0.75f),
    };
}
