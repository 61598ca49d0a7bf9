/*
 * Handles the player's input at bat through a single registered instance that the static methods
 * reach, doing nothing when there is none. SetActive shows the pad and activeType resets it. From
 * then on either a press or, on the player's turn, a one-second wait calls releaseTypeInitAuto,
 * and the first of them may start the pitcher. The bunt button raises and drops the bunt, and
 * swing puts the pad away once the batter accepts it.
 */
using System.Numerics;

namespace baseballplay;

/// <summary>A pad that swings when it is let go, and a button held for a bunt. It starts the bot's pitch, too.</summary>
public class ControlBattingUI : DragPad
{
    public Node releaseType = null!, bunt = null!, power = null!, powerEffect = null!, buntEffect = null!;
    public bool bButtonAvail, bPadInit, bAuto, bPauseSetting;

    private Routine? fading;

    public static ControlBattingUI? Instance_ { get; private set; }

    protected override Vector2 PadCentre => new(463, -203);

    public static void SetActive(bool bActive, BallPlayManager _manager)
    {
        if (Instance_ is not { } control || !(control._active.IsOn = bActive))
            return;
        control.manager = _manager;
        control.activeType();
    }

    public static void SetPowerAndBuntUIActive(bool bActive)
    {
        if (Instance_ is not { } control)
            return;
        (control.bButtonAvail, control.powerEffect.IsOn) = (bActive, false);
        // A dimming still under way would go on lowering the alpha that is set next.
        control.fading?.Stop();
        if (bActive)
            SetAlpha(control.power, 1);
        else
            control.fading = control.Run(Dim(control.power, 0.015f));
    }

    public static void SetSqueezeButtonOn() => Instance_?.setBuntButtonActive(true);

    /// <summary>A resume shows what its own pause has hidden, and nothing else.</summary>
    public static void CheckPauseState(bool bPause)
    {
        if (Instance_ is { } control && (bPause ? control._active.IsOn : control.bPauseSetting))
            (control._active.IsOn, control.bPauseSetting) = (!bPause, bPause);
    }

    public void activeType()
    {
        SetPowerAndBuntUIActive(true);
        setBuntButtonActive(false);
        (bAuto, bPadInit, buntEffect.IsOn, releaseType.IsOn) = (false, false, false, true);
        CentreCursor();
        if (manager.bMyTurn)
            Run(StartByItself());
    }

    /// <summary>
    /// Index 2 is third base: with a runner there the button stays hidden unless bForced is true,
    /// as for a squeeze.
    /// </summary>
    public void setBuntButtonActive(bool bForced) => bunt.IsOn = bForced || !Runners.bOnBase[2];

    public void setBunt()
    {
        batter.buntAnim();
        buntEffect.IsOn = true;
    }

    public void setBuntRelease()
    {
        if (pitcher.pState is PitcherState._PITCHING or PitcherState._RELEASE)
        {
            batter.lookingAnim(true, true);
        }
        else
        {
            batter.bBunt = false;
            batter.readyAnim();
        }

        buntEffect.IsOn = false;
    }

    public void swing()
    {
        if (!batter.SwingAction())
            return;
        _active.IsOn = false;
        // Can only stop the cursor, never start it: it goes on moving only if it already was and
        // hitByPitchStep isn't 0.
        bCursorMove &= pitcher.hitByPitchStep != 0;
    }

    public void releaseTypeInit() => releaseTypeInitAuto();

    public void releaseTypeInitAuto()
    {
        if (bPadInit)
            return;
        // Set before the pitcher is checked, so later calls are ignored until activeType clears
        // it, even if this one started nothing.
        bPadInit = true;
        if (pitcher.bRelease || pitcher.pState != PitcherState._GET_SIGN)
            return;
        if (!Mode.bPvpModeOrvane)
            pitcher.Run(pitcher.startPichingAnim3());
        bCursorMove = true;
    }

    /// <summary>Does nothing: power can't be chosen in this control.</summary>
    public void setPowerButton() { }

    protected override void Created() => Instance_ = this;

    /// <summary>
    /// Another control may have registered itself since, and its entry has to stay.
    /// </summary>
    protected override void Destroyed() => Instance_ = ReferenceEquals(Instance_, this) ? null : Instance_;

    /// <summary>A batter who is ready early needn't wait for the pitch.</summary>
    private void PressPad(Pointer finger)
    {
        setDown(finger);
        releaseTypeInit();
    }

    private IEnumerator<Wait> StartByItself()
    {
        yield return Wait.Seconds(1);
        bAuto = true;
        releaseTypeInitAuto();
    }
}
