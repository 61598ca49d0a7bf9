/*
 * Offers the fielder's calls for getting ready, catching and checking a catch of a batted ball.
 * The bodies are empty and the two bool checks answer false, so a call here changes neither his
 * state nor the ball's.
 */
namespace LateInnings;

// Catching a batted ball.
public partial class Fielder
{
    public void setCatchReady(bool bFlyball, bool bChase, bool bAnimation) { }
    public void setCatch(bool bFlyCatch, bool bCenterReadyCatch, bool bSpecialCamera) { }

    public void catchingFrame() { }
    public void collideWithBall() { }
    public void catchingCatchCheck() { }
    public void fieldingCatchCheck() { }
    public void movingCatchCheck() { }
    public void grounderSideCatch() { }
    public void setSpecialThrowType(ThrowState state) { }
    public void setCatchMotionException() { }
    public bool checkBoundJump() => false;
    public bool checkDoublePlay() => false;
    public string getCenterCatchStr() => "";
    public void catcherCover(int outCount, int runner) { }
}
