namespace LateInnings;

// Speed and direction of the batted ball.
public partial class Field
{
    public void setHitVector(bool bBunt) { }

    public float getBallPower() => 0;
    public float getBallAngle() => 0;
    public float getBallDirection() => 0;
    public void guideBattingVector() { }
    public void setAdjustHitType() { }
    public void setPowerLimit() { }
    public void setBatEffect() { }
    public void setBuntVector() { }
    public void setBuntShift() { }
}
