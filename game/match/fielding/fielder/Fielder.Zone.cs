using System.Numerics;

namespace LateInnings;

// The box in which he meets the ball, other fielders and the low fences. Its measures shrink with his figure.
public partial class Fielder
{
    public void setCollider(GrounderCatch type)
    {
        var height = IsOutfielder && Ball.bFenceCol ? -30 : 100;
        switch (type)
        {
            case GrounderCatch.GROUNDERCATCH_MOVING or GrounderCatch.GROUNDERCATCH_MOVING_NORMAL:
                SetZone(0, height, 700, 300);
                break;
            case GrounderCatch.GROUNDERCATCH_DIVING:
                SetZone(0, height, 850, 300);
                break;
            case GrounderCatch.GROUNDERCATCH_JUMP:
                SetZone(0, height, 840, 380);
                break;
            case GrounderCatch.GROUNDERCATCH_TRY:
                SetZone(0, 30, 420, 280);
                break;
            default:
                SetZone(0, IsCatcher ? 0 : height, IsCatcher ? 200 : 280, IsCatcher ? 200 : 300);
                break;
        }
    }

    public void setFlyCollider(FlyCatch type)
    {
        switch (type)
        {
            case FlyCatch.FLYCATCH_DIVING or FlyCatch.FLYCATCH_JUMPING:
                SetZone(0, 0, 420, 340);
                break;
            case FlyCatch.FLYCATCH_HOMERUNSTEAL:
                SetZone(0, 0, 560, 476);
                break;
            default:
                SetZone(0, 0, 350, 350);
                break;
        }
    }

    /// <summary>With his back to the fence he reaches down in front of him.</summary>
    public void setOutfielderFenceState() => _collider.Center = new Vector2(0, -100);

    public void setBigCollider() => SetZone(0, 0, 1000, 280);

    public void setPitcherTossTakeCollider() => SetZone(250, 0, 600, 280);

    public void setErrorRecoverCollider() => SetZone(0, 0, 100, 100);

    /// <summary>The ball goes past him.</summary>
    public void setNoCatchCollider(bool bFlag)
    {
        SetZone(0, 0, 0, 0);
        bNoCatchFlag = bFlag;
    }

    /// <summary>A wild throw comes to this side of him: that is where he reaches, once.</summary>
    public void setErrorException(float x, float y)
    {
        setThrowingCatchCollider(false, true);
        _collider.Center = new Vector2(x, y);
        bThrowErrorException = true;
    }

    /// <summary>The zone in which he takes a throw lies on the side from which the ball comes.</summary>
    public void setThrowingCatchCollider(bool bToss, bool bLaser)
    {
        if (bThrowErrorException)
        {
            bThrowErrorException = false;
            return;
        }

        var (sin, cos) = MathF.SinCos(MathF.Atan2(Ball.nBallY - posY, Ball.nBallX - posX));
        if (bToss)
            SetZone(-25 * sin, -25 * sin, 240, 140);
        else
            SetZone(-50 * cos, -50 * sin, bLaser ? 540 : 300, bLaser ? 540 : 300);
    }

    public void throwingCollderCenter_forceOut(int dir) =>
        _collider.Center += new Vector2(FieldingMechanism.catchDirOffset[dir, 0], FieldingMechanism.catchDirOffset[dir, 1]);

    public void throwingCollderCenter_tagOut(int dir) => _collider.Center +=
        new Vector2(FieldingMechanism.catchDirOffset[dir, 0] / 2, FieldingMechanism.catchDirOffset[dir, 1] / 2);

    private void SetZone(float x, float y, float width, float height)
    {
        _collider.Center = new Vector2(x, y);
        _collider.Size = new Vector2(width, height);
        bNoCatchFlag = false;
    }

    private void Meet(ContactBox other)
    {
        Touch(other);
        if (!bObjectInit)
            return;
        if (other.Node.Tag == FielderTag)
            collideWithFielder(other);
        else if (other.Node.Tag == ColliderCheck.SideFenceTag)
            MeetSideFence(other);
    }

    /// <summary>Every step in which the ball is within reach he may take it.</summary>
    private void Touch(ContactBox other)
    {
        if (bObjectInit && other.Node.Tag == ColliderCheck.BallTag)
            collideWithBall();
    }

    /// <summary>On the way to the bench he disappears behind the fence.</summary>
    private void MeetSideFence(ContactBox fence)
    {
        if (Manager.playState == PlayState.PLAY_CHANGE_INNING)
            anim.IsVisible = false;
        else if (Manager.playState == PlayState.PLAY_FIELDING_VIEW)
            collideWithInfieldFence(fence);
    }
}
