namespace LateInnings;

// Throws and catches.
public partial class FBall
{
    public float getThrowAngleZ2(float x, float y) => 0;
    public void setBallThrow() { }
    public void setBallCatched(int index, float x, float y) { }
    public void setThrowBallCatched(int index, bool bOnBase) { }
    public void setThrowBallCatchedTagReady(int index) { }
    public void checkScroll() { }
    public bool checkThrowingToThisBase(int baseIndex) => false;
    public bool checkClosePlay(float share) => false;

    public void throwFlight() { }
    public void rideWithFielder() { }
    public void setThrowingBound() { }
}
