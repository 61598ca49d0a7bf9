namespace LateInnings;

/// <summary>The good and the perfect band of the pitch gauge, in hundredths.</summary>
public class StatusValueControl
{
    public int Idx;
    public int StatValue;
    public int GoodAreaMin;
    public int GoodAreaMax;
    public int PerfectAreaMin;
    public int PerfectAreaMax;
}

/// <summary>How well a pitch comes out without the gauge, of 10000.</summary>
public class StatusValueAutoPitching
{
    public int Idx;
    public int StatValue;
    public int PerfectRate;
    public int GoodRate;
    public int BorderlineRate;
    public int PinpointRate;
    public int MissRate;
}
