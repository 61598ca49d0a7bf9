using System.Numerics;

namespace LateInnings;

// The batter is squared for as long as the finger is down, and the finger steers the ball.
public partial class Ui_Batting_New
{
    private const float ArrowBelow = -66, ArrowTilt = 60;

    /// <summary>The button that gives up the bunt.</summary>
    public void pushBuntToggle()
    {
        if (bReadyFinish)
        {
            TakePlainBat();
            setController();
            Control.zone.HIdeBatPower();
        }
        else
        {
            setAdjuster();
        }

        Control.zone.battingcursorActive(true);
    }

    private void buntPress()
    {
        Enter(type.Bunt);
        touch.Anchor = touch.Position;
        direction.LocalPosition = new Vector3(Control.zone.Node.LocalPosition.X, ArrowBelow, 0);
        axis.LocalAngles = new Vector3(ArrowTilt, 0, 0);
        Control.zone.battingcursorActive(false);
        batter.buntAnim();
        batter.bLastBuntTry = true;
        HideGuide();
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendBuntON();
    }

    private void controlBunt()
    {
        if (!touch.IsHeld)
        {
            if (touch.TakeNew())
                buntPress();
            return;
        }

        if (batter.bBuntHit)
            direction.IsOn = toggle.IsOn = false;
        var isHeld = touch.Follow() == TouchState.Held;
        var aside = Math.Clamp(touch.Drag.X * rate, -MAX_ANGLE_ADJUST, MAX_ANGLE_ADJUST);
        axis.LocalAngles = new Vector3(ArrowTilt, 0, batter.adjust_Bunt_Angle(-aside));
        if (!isHeld)
            buntRelease();
    }

    /// <summary>
    /// With the ball in the air he may still swing, unless he has bunted it; before the pitch the next press squares him again.
    /// </summary>
    private void buntRelease()
    {
        direction.IsOn = false;
        var isInAir = batter.buntCancel();
        if (batter.bBuntHit)
        {
            Control.hideBattingControl();
        }
        else if (isInAir)
        {
            TakePlainBat();
            Enter(type.None);
            Control.zone.battingcursorActive(true);
            After(0.01f, setController);
        }

        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendBuntOFF();
    }

    /// <summary>The drag that squared him has made the bat larger, and was never handed over.</summary>
    private static void TakePlainBat()
    {
        batter.resetCursor();
        batter.battingAdjustFinish(false);
        if (manager.pitcher.bRelease)
            batter.setBattingValue(manager.pitcher.controlValue);
    }
}
