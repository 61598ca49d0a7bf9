/*
 * Moves and turns the cameras after a contact. setHitBallNextStep picks the middle or side view
 * for a good hit, while CheckChange and changeFieldView_NormalHit start the views for grounders
 * and ordinary hits. Each view calls TakeHook first, then glides the camera; the good-hit views
 * may also set turning rates that changeBattingCameraAnge applies step by step. The good-hit views
 * divide by their time, so it must be above zero.
 */
using System.Numerics;

namespace LateInnings;

// How the cameras turn after the ball. The flat one moves, the other one turns around its pivot.
public partial class BattingSystem
{
    private const float HookInside = -0.7f, HookAside = -0.55f;

    /// <summary>Follows a good hit up the middle.</summary>
    public void setRotateView(float t, bool climb, float startY)
    {
        TakeHook(HookInside);
        var side = Math.Clamp(field.ball.firstAngle, -SideAngle, SideAngle);
        // TakeHook has just cleared the rates, so this must follow it. A side of 10 turns the
        // pivot by -2.33 degrees in total, whatever t is.
        angleDX = side * -0.2333f / t;
        var (toX, toY) = (side * -10, startY);
        if (climb)
        {
            toY = ClimbHeight();
            angleDY = (ClimbAngle - field.ball.firstAngleZ) * up_angle_coef / t;
            Batter.changePosition(toX / 2, t);
        }

        if (Resolution.iPad)
            toX = Math.Clamp(toX, -110, 110);
        CameraManager.BattingPositionTo(toX, toY, t);
        // A straight ball that does not climb has no rate to apply, so the pivot is left alone.
        if (side != 0 || climb)
            Run(changeBattingCameraAnge(0, climb ? High_Camera_Angle : 0, t));
    }

    /// <summary>Follows a good hit down a line, with the stands of that side behind it.</summary>
    public void setRotateSideView(bool left, float t, bool climb, float startY)
    {
        TakeHook(HookAside);
        var sign = left ? 1 : -1;
        // The sign mirrors right onto left, and only the angle past 22 counts: 30 to the left
        // gives side 8, toX -135.2 and turn -13.82; 30 to the right gives the same with opposite
        // signs.
        var side = Math.Clamp(field.ball.firstAngle * sign, SideAngle, 45) - SideAngle;
        var toX = side * sign * -16.9f;
        var turn = (left ? Left_Camera_AngleX : Right_Camera_AngleX) + (side * sign * -0.478f);
        Batter.changePosition(toX, 0.001f);
        cameraOrigin.LocalAngles = new Vector3(-5, turn, 0);
        CameraManager.BattingCameraPos(toX, startY);
        CameraManager.BattingPositionTo(toX, climb ? ClimbHeight() : startY, t);
        if (!climb)
            return;
        angleDY = (ClimbAngle - field.ball.firstAngleZ) * 0.4f / t;
        Run(changeBattingCameraAnge(turn, -5, t));
    }

    public void setRotateView_NormalHit(float t)
    {
        TakeHook(HookInside);
        var toX = Math.Clamp(field.ball.firstAngle, -20, 20) * -12.58f;
        var toY = 0f;
        if (field.ball.firstAngleZ >= LowAngle)
        {
            toY = Math.Clamp(field.ball.firstAngleZ, 0, 50) * 14;
            Batter.changePosition(toX / 2, t);
        }

        CameraManager.BattingPositionTo(toX, toY, t);
    }

    public void setRotateView_Grounder(float t)
    {
        TakeHook(HookInside);
        CameraManager.BattingPositionTo(Math.Clamp(field.ball.firstAngle, -20, 20) * -17, 0, t);
    }

    public void setCameraAngle() => cameraOrigin.LocalAngles =
        new Vector3(!bGoodHit ? Normal_Camera_Angle : bLowAngle ? Low_Camera_Angle : High_Camera_Angle, 0, 0);

    /// <summary>Turns the pivot from these angles on, for so many seconds.</summary>
    public IEnumerator<Wait> changeBattingCameraAnge(float startX, float startY, float remainTime)
    {
        yield return Wait.Step;
        for (var elapsed = 0f; elapsed < remainTime; elapsed += Clock.Step)
        {
            // The rates are read from the fields at each step, so a later TakeHook also halts a
            // turn still running.
            startX += angleDX * Clock.Step;
            startY += angleDY * Clock.Step;
            cameraOrigin.LocalAngles = new Vector3(startY, startX, 0);
            yield return Wait.Step;
        }
    }

    private void TakeHook(float rate)
    {
        bHookSlice = field.ball.bHookorSlice;
        hookSliceAngle = field.ball.angleHookSlice * rate;
        angleDX = angleDY = 0;
    }

    /// <summary>
    /// An angle of 30 gives 375; from 40 on the height stays at 500.
    /// </summary>
    private float ClimbHeight() => Math.Clamp(field.ball.firstAngleZ * 12.5f, HighAngle_PosY, 500);
}
