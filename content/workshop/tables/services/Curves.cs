/*
 * Makes the tables that turn a player's ability into timing windows, power, speed and error rates.
 * Each method hands For a function that builds one row, and For calls it with 1 to 15. Values
 * follow either a straight formula in that number or an array written by hand, read at the number
 * less one. StatValue is a hundred times the row's number, except in MaxPower, whose rows go by a
 * difference instead.
 */
namespace LateInnings.Workshop;

/// <summary>What abilities are worth on the field: a row for each hundred points of a match, from 100 to 1500.</summary>
internal static class Curves
{
    /// <summary>
    /// Each array below needs this many entries: a shorter one throws once its rows are read, and
    /// further entries would be ignored.
    /// </summary>
    private const int Count = 15;

    /// <summary>
    /// Windows widen with the ability: the perfect one from 19 to 33, the just one from 35 to 49,
    /// always 16 more. The coefficients are the same in each row, so vision changes timing only.
    /// </summary>
    public static IEnumerable<StatusValueVision> Vision() => For(i => new StatusValueVision
    {
        Idx = i,
        StatValue = 100 * i,
        PerfectFastPoint = 18 + i,
        PerfectLatePoint = 18 + i,
        // Wider than the perfect ones, or nobody would ever be just early.
        JustEarlyPoint = 34 + i,
        JustLatePoint = 34 + i,
        EarlyPoint = 90 + 2 * i,
        LatePoint = 75 + 2 * i,
        CoefPerfectMin = 98,
        CoefPerfectMax = 104,
        CoefJustMin = 88,
        CoefJustMax = 96,
        CoefEarlyLateMin = 74,
        CoefEarlyLateMax = 84,
        CoefBadMin = 60,
        CoefBadMax = 70,
        BallChangeState = BallVisionState.Break,
    });

    public static IEnumerable<StatusValueContact> Contact()
    {
        // Read the eight arrays as four ranges for each row. A better hit never has a lower
        // minimum than the maximum of the next worse one; they touch only in row 6, where solid
        // and good meet at 95. Keep that when changing a number, or a worse hit could beat a
        // better one.
        int[] solidMax = [100, 100, 102, 102, 102, 102, 102, 102, 103, 104, 106, 108, 110, 112, 117];
        int[] solidMin = [90, 91, 92, 93, 94, 95, 96, 97, 98, 100, 102, 103, 104, 105, 106];
        int[] goodMax = [89, 90, 91, 92, 93, 95, 95, 95, 95, 96, 97, 98, 99, 99, 100];
        int[] goodMin = [82, 83, 83, 85, 88, 88, 88, 88, 89, 90, 92, 93, 93, 94, 94];
        int[] normalMax = [74, 74, 74, 74, 75, 77, 78, 80, 80, 82, 83, 84, 85, 86, 87];
        int[] normalMin = [65, 66, 67, 68, 69, 70, 70, 71, 72, 72, 75, 75, 75, 75, 75];
        int[] badMax = [60, 61, 62, 63, 64, 65, 66, 67, 68, 69, 70, 70, 70, 70, 70];
        int[] badMin = [53, 53, 53, 53, 58, 58, 58, 60, 61, 62, 63, 65, 66, 67, 68];
        // SizeRatio is the width as a percentage of 75: row 1 has 62, which makes 83, and row 15
        // has 90, which makes 120. BatSizeX and SizeRatio contain the same formula and must be
        // changed together.
        return For(i => new StatusValueContact
        {
            Idx = i,
            StatValue = 100 * i,
            SizeRatio = Round(100 * (60 + 2 * i) / 75.0),
            BatSizeX = 60 + 2 * i,
            BatSizeY = Round(24 + 0.8 * i),
            SolidHit = 5,
            GoodHit = 15,
            NormalHit = 40,
            CoefSolidMin = solidMin[i - 1],
            CoefSolidMax = solidMax[i - 1],
            CoefGoodMin = goodMin[i - 1],
            CoefGoodMax = goodMax[i - 1],
            CoefNormalMin = normalMin[i - 1],
            CoefNormalMax = normalMax[i - 1],
            CoefBadMin = badMin[i - 1],
            CoefBadMax = badMax[i - 1],
        });
    }

    public static IEnumerable<StatusValuePower> Power()
    {
        // The gain shrinks from 10 in the second row to 1 in the last ones, so points add less and
        // less.
        int[] limits = [335, 345, 354, 360, 364, 367, 369, 371, 372, 373, 374, 375, 376, 377, 378];
        return For(i => new StatusValuePower
        {
            Idx = i,
            StatValue = 100 * i,
            MaxPowerLimit = limits[i - 1],
            BasicPowerValue = 1000,
            MaxPowerValue = 1200,
        });
    }

    /// <summary>By the gap between batter and pitch: the middle row is for equals.</summary>
    public static IEnumerable<StatusValueMaxPower> MaxPower()
    {
        // RIndex runs from -7 to 7 with 0 in row 8. In each row the limit rises from perfect to
        // good, normal and miss, so a better pitch allows less power: 310, 350, 390 and 449
        // between equals. The last miss value is set to 500, where the formula would give 498.
        int[] perfect = [250, 255, 260, 270, 280, 290, 300, 310, 320, 340, 360, 380, 390, 395, 400];
        int[] good = [260, 272, 284, 296, 308, 320, 332, 350, 365, 380, 395, 410, 415, 420, 425];
        return For(i => new StatusValueMaxPower
        {
            Idx = i,
            RIndex = i - 8,
            PerfectMaxPower = perfect[i - 1],
            GoodMaxPower = good[i - 1],
            NormalMaxPower = 310 + 10 * i,
            MissMaxPower = i < Count ? 393 + 7 * i : 500,
        });
    }

    public static IEnumerable<StatusValueControl> Control()
    {
        // Written in hundredths of what the rows hold: 20 becomes 2000. The perfect range begins
        // below the good one and passes it as control grows; in the last row it is 8000 to 10000
        // against 5300 to 6000.
        int[] perfectMax = [20, 30, 30, 40, 50, 60, 64, 70, 76, 80, 84, 88, 92, 96, 100];
        int[] perfectMin = [10, 10, 10, 10, 15, 18, 26, 28, 30, 40, 42, 44, 55, 67, 80];
        int[] goodMax = [30, 30, 30, 30, 34, 39, 41, 44, 47, 50, 52, 54, 56, 58, 60];
        int[] goodMin = [20, 20, 20, 20, 22, 25, 26, 32, 36, 39, 41, 44, 46, 50, 53];
        return For(i => new StatusValueControl
        {
            Idx = i,
            StatValue = 100 * i,
            GoodAreaMin = 100 * goodMin[i - 1],
            GoodAreaMax = 100 * goodMax[i - 1],
            PerfectAreaMin = 100 * perfectMin[i - 1],
            PerfectAreaMax = 100 * perfectMax[i - 1],
        });
    }

    /// <summary>
    /// The four rates add up to 8000 + 130 * i, from 8130 in the first row to 9950 in the last.
    /// Perfect pitches grow at the cost of borderline and pinpoint ones.
    /// </summary>
    public static IEnumerable<StatusValueAutoPitching> AutoPitching() => For(i => new StatusValueAutoPitching
    {
        Idx = i,
        StatValue = 100 * i,
        PerfectRate = 1500 + 250 * i,
        GoodRate = 3500,
        BorderlineRate = 1000 - 40 * i,
        PinpointRate = 2000 - 80 * i,
    });

    public static IEnumerable<StatusValueFielding> Fielding()
    {
        // Falls as the ability rises, like the delay and the error rate below, which go from 50 to
        // 30 and from 1140 to 300.
        int[] catching = [11, 10, 10, 9, 8, 7, 6, 6, 5, 4, 3, 2, 2, 1, 1];
        return For(i => new StatusValueFielding
        {
            Idx = i,
            StatValue = 100 * i,
            FieldingDelay = Round(51 - 1.4 * i),
            CatchingDelayRate = catching[i - 1],
            FielderSpeed = 252 + 4 * i,
            DefensiveErrorRate = Math.Max(20, 1200 - 60 * i),
        });
    }

    public static IEnumerable<StatusValueThrowing> Throwing() => For(i => new StatusValueThrowing
    {
        Idx = i,
        StatValue = 100 * i,
        ThrowingVelocity = 950 + 53 * i,
    });

    /// <summary>
    /// The lower bound matters in the last row: 50 - 3.33 * 15 is 0.05, which rounds to 0, and the
    /// bound keeps an acceleration of 1.
    /// </summary>
    public static IEnumerable<StatusValueRunning> Running() => For(i => new StatusValueRunning
    {
        Idx = i,
        StatValue = 100 * i,
        RunningSpeed = 230 + 9 * i,
        RunningAcceleration = Math.Max(1, Round(50 - 3.33 * i)),
        RunningDelay = 25,
    });

    /// <summary>
    /// Counts from 1, hence the i - 1 at the arrays. Rows are built anew whenever the result is
    /// enumerated.
    /// </summary>
    private static IEnumerable<T> For<T>(Func<int, T> row) => Enumerable.Range(1, Count).Select(row);

    /// <summary>
    /// Halves go away from zero, so 2.5 becomes 3; Math.Round alone would take the even neighbour,
    /// 2.
    /// </summary>
    private static int Round(double value) => (int)Math.Round(value, MidpointRounding.AwayFromZero);
}
