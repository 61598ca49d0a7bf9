/*
 * Moves the field camera after the ball or to the place of an event, one step for each call of
 * cameraFrame. FollowBall moves curCameraX and curCameraY as cameraWork demands, checkBound
 * corrects them at the stadium's borders, and only then do they go to CameraManager. The last
 * place sent is kept, to fall back on at a side border. There HoldAtBorder ends the chase, and
 * FindCatcher may move on to an outfielder.
 */
using System.Numerics;

namespace LateInnings;

// What the field camera follows. Its places are in screen units.
public partial class FBall
{
    private const float FirstGain = 4.5f, HighestGain = 7, GainStep = 0.2f;
    private const int CameraDepth = -200, HomerunViewY = 297;

    private DelayedCall? cameraStop;

    public void setCameraPosInit(float x, float y)
    {
        (curCameraX, curCameraY) = (x, y);
        curCameraDX = curCameraDY = 0;
        cameraDV = FirstGain;
        cameraWork = CameraWork.Default;
    }

    public void setCameraPosInitAfterHit()
    {
        (screenX, screenY) = (nBallX, FieldParm.ScreenY(nBallY));
        // Z grows by 0.0002 for each unit of nBallY, so 1000 gives -3.79999 and the depth follows
        // the ball's place on the field.
        Node.LocalPosition = new Vector3(screenX, screenY, (nBallY * 0.0002f) - 3.99999f);
        ballObj.LocalPosition = new Vector3(0, nScreenBallZ + 3.5f, 0.1f);
        setCameraPosInit(screenX, screenY);
        CameraManager.FieldCameraPos(screenX, screenY);
        if (!bBound)
            setParticleDraw(true, 0.1f);
    }

    /// <summary>Gets ready to follow a throw.</summary>
    public void setThrowingCamera(float x, float y)
    {
        cameraWork = CameraWork.Ball_Throw;
        // Until the overload without arguments sets this, FollowBall leaves the camera where it
        // is.
        bThrowStart = false;
        cameraTime = 0;
        cameraDV = 5;
    }

    /// <summary>The throw is in the air.</summary>
    public void setThrowingCamera()
    {
        // The camera holds still for this long after the throw begins, then closes in.
        throwingApprochTime = 0.05f;
        bThrowStart = true;
    }

    public void cameraFrame()
    {
        if (!bCameraBallMove && !FindEvent())
            return;
        drawBall();
        // Comes after drawBall, so the ball is still drawn while the camera rests.
        if (bBallDeadState)
            return;
        // Only the ball's path goes through checkBound; the place of an event is merely kept from
        // going below 0.
        if (bCameraBallMove)
        {
            FollowBall(field.getDeltaTime());
            checkBound();
        }
        else
        {
            (curCameraX, curCameraY) = (nEventX, MathF.Max(nEventY, 0));
        }

        CameraManager.FieldCameraPos(curCameraX, curCameraY);
        (lastCameraX, lastCameraY) = (curCameraX, curCameraY);
    }

    public void setCameraworkNone() => cameraWork = CameraWork.None;

    /// <summary>Keeps the camera from looking past the stadium.</summary>
    public void checkBound()
    {
        // The view reaches this far from its middle to each side; a zoom of 2 halves it.
        var share = 1 / field.curZoom;
        var (wide, high) = (BallPlayManager.m_lcdWC * share, BallPlayManager.m_lcdHC * share);
        if (bRightBound)
            curCameraX = lastCameraX;
        else if (curCameraX + wide > rightBorder && SeesBorder(left: false))
            bRightBound = HoldAtBorder();
        if (bLeftBound)
            curCameraX = lastCameraX;
        else if (curCameraX - wide < leftBorder && SeesBorder(left: true))
            bLeftBound = HoldAtBorder();
        // Unlike the sides, the top only limits the height. The chase ends here as well, except
        // during a throw, which still has to be followed.
        if (curCameraY + high > topBorder)
        {
            if (step != BallStep.BALL_THROW)
                cameraWork = CameraWork.None;
            curCameraY = topBorder - high;
        }

        // Done last, so that 0 wins over the top border if the view is higher than the stadium.
        curCameraY = MathF.Max(curCameraY, 0);
    }

    /// <summary>
    /// A second test after the sums in checkBound: the camera is held only if its ray on that side
    /// also meets a border.
    /// </summary>
    private static bool SeesBorder(bool left) =>
        ContactRound.Cast(CameraManager.FieldCameray(left), StadiumPlan.ViewBorderTag) is not null;

    private void FollowBall(float time)
    {
        switch (cameraWork)
        {
            case CameraWork.Default:
                (curCameraX, curCameraY) = (screenX, screenY);
                break;
            case CameraWork.Shadow_Chase:
                cameraDV = MathF.Min(cameraDV + GainStep, HighestGain);
                Approach(cameraDV, time);
                break;
            case CameraWork.Ball_Throw when bThrowStart:
                cameraTime += time;
                if (cameraTime <= throwingApprochTime)
                    break;
                Approach(5, time);
                cameraDV = MathF.Min(cameraDV + GainStep, HighestGain);
                break;
        }
    }

    /// <summary>
    /// The gain is the share of the remaining way covered in a second: at 5, a step of 0.02 s
    /// closes a tenth of the gap.
    /// </summary>
    private void Approach(float gain, float time)
    {
        (curCameraDX, curCameraDY) = ((screenX - curCameraX) * gain, (screenY - curCameraY) * gain);
        curCameraX += curCameraDX * time;
        curCameraY += curCameraDY * time;
    }

    /// <summary>The ball has left the view: the camera stays where it is. Answers whether it holds there.</summary>
    private bool HoldAtBorder()
    {
        curCameraX = lastCameraX;
        if (bHomeRunGuess)
        {
            // A home run is chased for another 0.8 s, and the pending call keeps later frames from
            // starting a second one.
            if (cameraStop is not { IsPending: true })
                cameraStop = After(0.8f, setCameraworkNone);
        }
        else if (!bBallDeadState)
        {
            bBallDeadState = true;
            if (bFairBall)
                Run(FindCatcher());
            else
                field.setZoomStop();
        }

        // For other steps the side's flag stays off, so checkBound tests the border afresh.
        return step == BallStep.BALL_HIT;
    }

    /// <summary>Moves on to the outfielder who goes for the ball.</summary>
    private IEnumerator<Wait> FindCatcher()
    {
        // Looks eleven times, 0.1 s apart, and gives up if the closest fielder is still an
        // infielder.
        for (var look = 0; look < 11; look++)
        {
            yield return Wait.Seconds(0.1f);
            var index = field.getCloseFielderIndex();
            if (index <= LastInfielder)
                continue;
            var catcher = field.fielder[index];
            // Halfway between fielder and ball, so both can be seen: 100 and 300 in field depth
            // give 200, which is 120 on the screen.
            var (x, y) = ((catcher.posX + nBallX) / 2, FieldParm.ScreenY((catcher.posY + nBallY) / 2));
            CameraManager.SetPositionTo(x + BallPlayManager.FIELDVIEW_CAMERA_INITX, y, CameraDepth, 1.5f);
            yield return Wait.Seconds(1.5f);
            // Released only after the camera's move has had its 1.5 s.
            bRightBound = bLeftBound = false;
            yield break;
        }
    }
}
