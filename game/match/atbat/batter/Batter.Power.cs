/*
 * Turns a drag into battingSizeRate and a direction, and plays the wind-up that goes with the
 * power. battingAdjustFinish has to follow the last drag, since it makes the size into
 * battingPowerAdjust and, through setBatRealSize, into new ratings. For a batter nobody drags,
 * oppPowerchangeProcess moves the same motion on step by step.
 */
using static baseballplay.BallPlayManager;

namespace baseballplay;

// Trading contact for power before the pitch, and the wind-up that shows it.
public partial class Batter
{
    public void resetCursor()
    {
        battingPowerAdjust = battingSizeRate = 1;
        if (manager.bMyTurn)
            Hud.Control.zone.batSizeUpdate(1, true);
    }

    /// <summary>Follows the player's drag: up for a larger bat, down for power, aside for the direction.</summary>
    public float adjust_Batting_Power_Angle(float rX, float rY)
    {
        // Both slopes start from 0 at 15, so the size does not jump there: 40 up gives 1 + 50 *
        // 0.000869, about 1.043, and 40 down gives 1 - 50 * 0.0037 = 0.815.
        battingSizeRate = 1 + rY switch
        {
            > 15 => ((2 * rY) - 30) * 0.000869f,
            < -15 => ((2 * rY) + 30) * 0.0037f,
            _ => 0,
        };
        Hud.Control.zone.batSizeUpdate(battingSizeRate, true);
        var direction = Math.Clamp(rX * 0.33f, -30, 30);
        battingDirectionAdjust = direction * 0.2f;
        return direction;
    }

    public void battingAdjustFinish(bool bAngleCheck)
    {
        // An unchanged bat gives 1 / 1.25 = 0.8 and a bat of 0.8 gives 1. A size of 0 would divide
        // by zero, so it takes 1.
        battingPowerAdjust = battingSizeRate == 0 ? 1 : 1 / (1.25f * battingSizeRate);
        if (!bAngleCheck)
            battingDirectionAdjust = 0;
        setBatRealSize();
        Hud.Control.zone.CursorSettingComplete();
    }

    public void setPowerBatting(bool bActive)
    {
        bPowerBatting = bActive;
        if (bActive)
            powerProgress = 1;
    }

    /// <summary>Holds him in the wind-up at this share of it.</summary>
    public void powerChangeAnim(float fProgress)
    {
        if (fProgress > 0.7f && manager.bMyTurn && !bPowerVoice)
        {
            manager.collectPowerBatting();
            soundmanager.Instance.PlaySound(soundmanager.SoundID.PowerSwing);
            bPowerVoice = true;
        }

        strID = "";
        var name = bLittle ? _powerchangeAnim_little : _powerchangeAnim;
        if (!bPowerChangeAnim)
        {
            bPowerChangeAnim = true;
            anim.State.Clear();
            anim.State.Reset();
            setBatterColor();
        }

        var entry = anim.State.Playing(0);
        if (entry?.Motion.Name != name)
            entry = anim.State.Data.Motions.ContainsKey(name) ? anim.State.Play(0, name) : null;
        // Speed 0 freezes the motion, so half of a wind-up of 1.2 seconds holds the picture at
        // 0.6.
        if (entry != null)
            (entry.Speed, entry.Time) = (0, entry.Motion.Length * fProgress);
    }

    public void powerWaitAnim(float fProgress)
    {
        powerProgress = fProgress;
        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            pvpmanager.Instance.SendPowerChangeInfo(fProgress);
        readyAnim();
    }

    /// <summary>Shows the wind-up of a batter whom nobody drags.</summary>
    public void oppPowerChangeMode(float fProgress) => Run(oppPowerchangeProcess(fProgress));

    public IEnumerator<Wait> oppPowerchangeProcess(float fProgress)
    {
        for (var progress = 0f; progress < fProgress;)
        {
            // For a share of 0.1 the loop shows 0.034, 0.068 and 0.102. The last step may
            // overshoot, but powerWaitAnim then stores the exact share.
            progress += 0.034f;
            powerChangeAnim(progress);
            yield return Wait.Step;
        }

        powerWaitAnim(fProgress);
    }
}
