/*
 * Moves a fielder between innings and keeps his drawing and clock in step. setInningChange picks a
 * goal and a pace and stores the walking time in fieldingTime; changeInningFrame then moves him
 * until curTime reaches it and puts him exactly on dstX, dstY. The remaining methods adjust pose,
 * speed, offset and tilt on their own.
 */
using System.Numerics;

namespace LateInnings;

// Between plays.
public partial class Fielder
{
    /// <summary>
    /// Indexed by posIndex, so it needs an entry for each of the nine positions.
    /// </summary>
    private static readonly int[] walkSpeeds = [3, 3, 4, 5, 5, 5, 6, 6, 6];

    /// <summary>Walks to his place, or back to the bench.</summary>
    public void setInningChange(bool bDefence)
    {
        initSetting(posIndex, false);
        setState(FielderAction._MOVE, ActionStep._CHANGEINNING);
        Pose(getRunIndexStr(), posIndex <= CPlayer._FIRSTBASEMAN ? 0.7f : 1, loops: true);
        anim.IsVisible = true;
        if (bDefence)
        {
            posX = field.nBenchPosX + RandomSource.Looks.Range(-50, 50);
            posY = field.nBenchPosY + RandomSource.Looks.Range(-50, 50);
        }

        // An entry of 3 gives a pace of 105 to 135, one of 6 gives 210 to 270.
        var pace = RandomSource.Looks.Range(0.7f, 0.9f) * walkSpeeds[posIndex] * 50;
        RunTo(bDefence ? originX : field.nBenchPosX, bDefence ? originY : field.nBenchPosY, pace);
        if (bDefence)
            (posX, posY) = (posX + (dX / 2), posY + (dY / 2));
        // Measured after the half step above, so the time fits the distance that is left.
        fieldingTime = DistanceTo(dstX, dstY) / pace;
        curTime = 0;
    }

    public void changeInningFrame()
    {
        Move();
        if (curTime < fieldingTime)
            return;
        (posX, posY) = (dstX, dstY);
        setStop(false);
    }

    public void setDeadBall()
    {
        Pose(FieldingMechanism._HOLD, loops: true);
        dX = dY = 0;
        actState = FielderAction._STANDBY;
        nFielderDir = FieldingMechanism._InitFielderDir[posIndex];
    }

    public void setDstPos(float startX) => (posX, posY) = (startX, Park.first_benchY);

    public void setTimeScale(float scale)
    {
        timeScaleRate = scale;
        anim.State.Speed = timeScale * scale;
    }

    public void setUpdate(bool bAvailable)
    {
        bStun = false;
        // False only lifts the stun and sets the layer; bFielderActive and curTime keep their
        // values.
        if (bAvailable)
        {
            bFielderActive = true;
            curTime = 0;
        }

        Util.ChangeLayersRecursively(Node, "FIELDINGVIEW_LAYER");
    }

    public void jujackSetting(int value)
    {
        FIELD_DELAY = FieldingMechanism.getFieldDelay(value);
        FIELDER_SPEED = FieldingMechanism.getFieldSpeed(value, value);
    }

    /// <summary>Lets the place where he is drawn slide to its offset, or jump there.</summary>
    public void checkOffsetX()
    {
        if (curOffsetX == offsetX)
            return;
        if (!bOffsetLinear)
        {
            curOffsetX = offsetX;
            return;
        }

        curOffsetX += offsetDV * deltaTime;
        // Stops an overshoot: from 9 towards 10, a step of 3 gives 12 and is cut to 10. Without a
        // speed he jumps there, or he would never arrive.
        if (offsetDV == 0 || (offsetDV > 0 ? curOffsetX > offsetX : curOffsetX < offsetX))
            curOffsetX = offsetX;
    }

    /// <summary>Leans his flat figure towards the field camera.</summary>
    public void setRatio()
    {
        // Needs a live CameraManager; a null instance throws here.
        var tilt = CameraManager.GetInstance!.FieldActiveAngleX;
        if (origin.LocalAngles.X != Angle.Positive(tilt))
            origin.LocalAngles = new Vector3(tilt, 0, 0);
    }
}
