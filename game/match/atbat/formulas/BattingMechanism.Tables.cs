namespace LateInnings;

// The tables that come with a match, read by rating. They must not be empty.
public static partial class BattingMechanism
{
    /// <summary>How long each kind of timing lasts, in thousandths of the way.</summary>
    public static StatusValueVision GetTimingValue(StatusValueVision[] value, int index, int remainder)
    {
        var row = new RatingPlace<StatusValueVision>(value, index, remainder);
        return new StatusValueVision
        {
            PerfectFastPoint = row[static row => row.PerfectFastPoint],
            PerfectLatePoint = row[static row => row.PerfectLatePoint],
            JustEarlyPoint = row[static row => row.JustEarlyPoint],
            EarlyPoint = row[static row => row.EarlyPoint],
            JustLatePoint = row[static row => row.JustLatePoint],
            LatePoint = row[static row => row.LatePoint],
        };
    }

    /// <summary>What each kind of timing leaves of the power, in hundredths.</summary>
    public static StatusValueVision GetTimingCoef(StatusValueVision[] value, int index, int remainder)
    {
        var row = new RatingPlace<StatusValueVision>(value, index, remainder);
        return new StatusValueVision
        {
            CoefPerfectMin = row[static row => row.CoefPerfectMin],
            CoefPerfectMax = row[static row => row.CoefPerfectMax],
            CoefJustMin = row[static row => row.CoefJustMin],
            CoefJustMax = row[static row => row.CoefJustMax],
            CoefEarlyLateMin = row[static row => row.CoefEarlyLateMin],
            CoefEarlyLateMax = row[static row => row.CoefEarlyLateMax],
            CoefBadMin = row[static row => row.CoefBadMin],
            CoefBadMax = row[static row => row.CoefBadMax],
        };
    }

    /// <summary>Size of the bat, and what each kind of contact leaves of the power.</summary>
    public static StatusValueContact GetContactValue(StatusValueContact[] value, int index, int remainder)
    {
        var row = new RatingPlace<StatusValueContact>(value, index, remainder);
        return new StatusValueContact
        {
            SizeRatio = row[static row => row.SizeRatio],
            BatSizeX = row[static row => row.BatSizeX],
            BatSizeY = row[static row => row.BatSizeY],
            SolidHit = row[static row => row.SolidHit],
            GoodHit = row[static row => row.GoodHit],
            NormalHit = row[static row => row.NormalHit],
            CoefSolidMin = row[static row => row.CoefSolidMin],
            CoefSolidMax = row[static row => row.CoefSolidMax],
            CoefGoodMin = row[static row => row.CoefGoodMin],
            CoefGoodMax = row[static row => row.CoefGoodMax],
            CoefNormalMin = row[static row => row.CoefNormalMin],
            CoefNormalMax = row[static row => row.CoefNormalMax],
            CoefBadMin = row[static row => row.CoefBadMin],
            CoefBadMax = row[static row => row.CoefBadMax],
        };
    }

    public static float GetMaxPowerLimit(StatusValuePower[] value, int index, int remain) =>
        new RatingPlace<StatusValuePower>(value, index, remain)[static row => row.MaxPowerLimit] * 0.1f;

    /// <param name="value">Power by the gap between batter and pitch.</param>
    /// <param name="index">Number of the row, from 0.</param>
    /// <param name="control">How well the pitch was thrown.</param>
    public static int GetMaxPower(StatusValueMaxPower[] value, int index, ControlValue control)
    {
        var row = value[Math.Min(index, value.Length - 1)];
        return control switch
        {
            ControlValue.PinPoint => row.PerfectMaxPower,
            ControlValue.BoarderLine => row.GoodMaxPower,
            ControlValue.Miss => row.MissMaxPower,
            _ => row.NormalMaxPower,
        };
    }
}
