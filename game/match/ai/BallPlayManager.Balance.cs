namespace baseballplay;

// Weights that come with a match.
public partial class BallPlayManager
{
    public void SetBalanceData() { }
    public void SetBalance_Friend() { }
    public void setPitchingGaugeLevel(int stadium) { }
}
