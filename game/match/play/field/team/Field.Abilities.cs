/*
 * Turns a rating into speeds, delays and rates by reading between two rows of a table. Between
 * finds the rows and the tenths, and each getter blends its figures with GetAddRemainderValue into
 * a new object, leaving the table as it was. An empty table gives null, which the caller must
 * check.
 */
namespace LateInnings;

// What the server's curves make of a rating. Without a curve there is no answer, and the players' own formulas hold.
public partial class Field
{
    /// <summary>
    /// Caps the lower row of a pair; the upper one may be the row after it.
    /// </summary>
    private const int MostRows = 15;

    public StatusValueFielding? GetFielderValue(int value)
    {
        // Also protects Between, where Math.Clamp would throw on an empty table because its upper
        // limit falls below 1.
        if (statusValueFielding.Length == 0)
            return null;
        var (low, high, tenths) = Between(statusValueFielding, value);
        return new StatusValueFielding
        {
            FielderSpeed = MyMath.GetAddRemainderValue(low.FielderSpeed, high.FielderSpeed, tenths),
            FieldingDelay = MyMath.GetAddRemainderValue(low.FieldingDelay, high.FieldingDelay, tenths),
            DefensiveErrorRate = MyMath.GetAddRemainderValue(low.DefensiveErrorRate, high.DefensiveErrorRate, tenths),
            CatchingDelayRate = MyMath.GetAddRemainderValue(low.CatchingDelayRate, high.CatchingDelayRate, tenths),
        };
    }

    public StatusValueThrowing? GetThrowingValue(int value)
    {
        if (statusValueThrowing.Length == 0)
            return null;
        var (low, high, tenths) = Between(statusValueThrowing, value);
        return new StatusValueThrowing
        {
            ThrowingVelocity = MyMath.GetAddRemainderValue(low.ThrowingVelocity, high.ThrowingVelocity, tenths),
        };
    }

    public StatusValueRunning? GetRunningValue(int value)
    {
        if (statusValueRunning.Length == 0)
            return null;
        var (low, high, tenths) = Between(statusValueRunning, value);
        return new StatusValueRunning
        {
            RunningSpeed = MyMath.GetAddRemainderValue(low.RunningSpeed, high.RunningSpeed, tenths),
            RunningAcceleration = MyMath.GetAddRemainderValue(low.RunningAcceleration, high.RunningAcceleration, tenths),
            RunningDelay = MyMath.GetAddRemainderValue(low.RunningDelay, high.RunningDelay, tenths),
        };
    }

    /// <summary>The row of the rating's hundreds, the next one if there is any, and the tenths of the way there.</summary>
    private static (T Low, T High, int Tenths) Between<T>(T[] rows, int value)
    {
        // A rating of 734 gives row 7, so rows[6] and rows[7] with 3 tenths; the last digit is
        // dropped. Ratings under 100 use the first row as well. On the table's last row both ends
        // are the same.
        var row = Math.Clamp(value / 100, 1, Math.Min(rows.Length, MostRows));
        return (rows[row - 1], rows[Math.Min(row, rows.Length - 1)], value / 10 % 10);
    }
}
