namespace LateInnings;

/// <summary>
/// A batter's eye: how much time he has, and when he sees the ball. Windows are in thousandths, coefficients in
/// hundredths, delays in tenths.
/// </summary>
public class StatusValueVision
{
    public int Idx;
    public int StatValue;
    public int PerfectFastPoint;
    public int PerfectLatePoint;
    public int JustEarlyPoint;
    public int EarlyPoint;
    public int JustLatePoint;
    public int LatePoint;
    public int CoefPerfectMin;
    public int CoefPerfectMax;
    public int CoefJustMin;
    public int CoefJustMax;
    public int CoefEarlyLateMin;
    public int CoefEarlyLateMax;
    public int CoefBadMin;
    public int CoefBadMax;
    public int BallAppearTiming;
    public int BallChangeTiming;
    public BallVisionState BallAppearState;
    public BallVisionState BallChangeState;
}

/// <summary>How large the bat is, and how well a ball leaves it. Hundredths, but for the size.</summary>
public class StatusValueContact
{
    public int Idx;
    public int StatValue;
    public int SizeRatio;
    public int BatSizeX;
    public int BatSizeY;
    public int SolidHit;
    public int GoodHit;
    public int NormalHit;
    public int BadHit;
    public int CoefSolidMin;
    public int CoefSolidMax;
    public int CoefGoodMin;
    public int CoefGoodMax;
    public int CoefNormalMin;
    public int CoefNormalMax;
    public int CoefBadMin;
    public int CoefBadMax;
}

/// <summary>How far a batter can hit. The limit in tenths.</summary>
public class StatusValuePower
{
    public int Idx;
    public int StatValue;
    public int MaxPowerLimit;
    public int BasicPowerValue;
    public int MaxPowerValue;
    public string ColorMin = "";
    public string ColorMax = "";
}

/// <summary>How far a pitch can be hit, by the gap between the batter's power and the pitch. Tenths.</summary>
public class StatusValueMaxPower
{
    public int Idx;
    public int RIndex;
    public int PerfectMaxPower;
    public int GoodMaxPower;
    public int NormalMaxPower;
    public int MissMaxPower;
}

/// <summary>The angles at which a batter's balls leave the bat. The first row is everybody's who has none of his own.</summary>
public class StatusValueLaunchAngle
{
    public int Idx;
    public int CardRefid;
    public int FlyOffset;
    public int FlyOffsetMin;
    public int FlyOffsetGab;
    public int GrounderOffset;
    public int GrounderOffsetMin;
    public int GrounderOffsetGab;
    public int HighFlyAngleMin;
    public int HighFlyAngleMax;
    public int FlyAngleMin;
    public int FlyAngleMax;
    public int DeepGrounderAngleMin;
    public int DeepGrounderAngleMax;
    public int GrounderAngleMin;
    public int GrounderAngleMax;
    public int FastGrounderAngleMin;
    public int FastGrounderAngleMax;
    public int LinedriveAngleMin;
    public int LinedriveAngleMax;
}

public class StatusValueLaunchAngleDataRecord : BaseDataRecord
{
    public StatusValueLaunchAngle[] StatusValueLaunchAngle { get; set; } = [];
}
