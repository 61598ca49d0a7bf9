namespace LateInnings;

// Flight, and where the ball will land.
public partial class FBall
{
    public void initInstance(BallPlayManager manager) { }
    public void ballPositionInit() { }
    public void setBorderValue() { }
    public void setBallInit() { }
    public void setHookorSlice(bool bAvail, float angle) { }
    public void setVelocity() { }
    public void setVelocityZ(float power) { }
    public void setNormalGraivty(float angleZ) { }
    public void getFirstBound2() { }
    public void setFirstBound(bool bActive) { }
    public bool fenceEquation(float x, float y, bool bHomerunCheck) => false;
    public bool checkFoul(float x, float y) => false;
    public bool foulEquation(float x, float y, bool bLeft) => false;
    public void setBallRotation(float dx, float dy, bool bThrow, bool bReverse) { }
    public void setBallStop() { }

    public void hitFlight() { }
    public void drawBall() { }
    public float getNormalGraivty(float angleZ) => -800;
    public bool poleEquation(float x, float y) => false;
}
