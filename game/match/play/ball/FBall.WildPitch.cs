/*
 * Sends a pitch that wasn't held rolling from the catcher's position. setWildPitch picks speed and
 * direction and sets step to BALL_WILD_PITCH, after which Move calls wildPitchFlight on each step
 * to fly, bounce and roll the ball.
 */
namespace LateInnings;

// A pitch that the catcher didn't hold.
public partial class FBall
{
    private const int Catcher = 1;

    /// <param name="bBlock">He stopped it, and it lies in front of him; else it went past him.</param>
    public void setWildPitch(bool bBlock)
    {
        setBallInit();
        setActive(true);
        setDraw(true);
        setParticleDraw(false, 0.1f);
        bNoFoulCheck = bBallStopCheck = true;
        step = BallStep.BALL_WILD_PITCH;
        if (bBlock)
        {
            speed = MyMath.GetRand(3f, 3.4f) * _BALLSPEED_COEF;
            // Around 0 the ball stays in front of the catcher, at a speed of 150 to 170; in the
            // other case it leaves around 180, behind him, at 350 or more.
            angle = MyMath.GetRand(-15f, 15f);
            angleZ = 30;
        }
        else
        {
            field.manager.goodbyeErrorCase = true;
            speed = MyMath.GetRand(7, 10) * _BALLSPEED_COEF;
            angle = MyMath.GetRand(160f, 200f);
            angleZ = 10;
        }

        firstAngle = Signed(angle);
        setVelocity();
        setFielderFocus(Catcher);
        (nBallX, nBallY) = (field.fielder[Catcher].posX, field.fielder[Catcher].posY);
        nBallZ = 20;
        nBallDZ = -100;
        curGravityAccel = _GRAVITY_ACCELERATION;
        checkScroll();
        Node.LocalPosition = new(screenX, screenY, 0);
    }

    public void wildPitchFlight(float time)
    {
        Fly(time);
        if (nBallZ <= 0)
        {
            nBallZ = nScreenBallZ = 0;
            if (!bBound)
            {
                cameraWork = CameraWork.Shadow_Chase;
                setParticleDraw(false, 0.1f);
                // The first contact makes the ball fair. SettleAtBat asks for bWildPitchRunning
                // before it looks at bFairBall, so a running wild pitch isn't settled as a hit.
                state = BallState.BALL_FAIR;
                bFairBall = bBound = true;
                speed *= 0.9f;
            }

            if (bBallStop)
            {
                nBallDZ = 0;
                return;
            }

            nBoundNum++;
            // The fall turns into a rise at a third of its speed: -300 becomes 100.
            nBallDZ /= -3;
        }

        if (bBallStop)
            return;
        checkFence();
        FollowCourse();
    }
}
