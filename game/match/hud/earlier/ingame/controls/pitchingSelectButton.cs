/*
 * Carries one button of the pitch menu from its entrance to its exit. setInit fills it and slides
 * it in, Choose flashes it and reports its slot and ball to the ControlPitchingSelect above it,
 * and setRelease slides it away. bPushAvail joins them: setInit raises it, and the first push or
 * release lowers it, so a button is chosen once at most for each setInit.
 */
using System.Numerics;

namespace baseballplay;

/// <summary>One pitch to choose, with its value. It slides in from the right, and out again.</summary>
public class pitchingSelectButton : EarlierPart
{
    public const float ChosenStays = 0.95f;

    public NamedPicture back = null!, text = null!;
    public Label num = null!;
    public Node effect = null!, _light = null!;
    public PitchingArsenal _selectedBall;
    public int _selectedSlot;
    public bool bPushAvail;

    public void setInit(CPlayer player, PitchingArsenal index, int slot)
    {
        (bPushAvail, effect.IsOn, _light.IsOn, _selectedBall, _selectedSlot) = (true, false, false, index, slot);
        // A ball value of 850 shows as 85 and takes the back pselect_ball_stat3.
        var worth = player.getBallValue(index) / 10;
        num.ShowNumber(worth);
        text.spriteName = $"pselect_{(int)index}";
        back.spriteName = "pselect_ball_stat" + worth switch { >= 100 => 4, >= 80 => 3, >= 60 => 2, _ => 1 };
        // A tween still running from an earlier slide would pull the button away from its starting
        // place.
        Node.StopTweens();
        Place(Node, (slot * 20) + 400, slot * 66);
        // Slot 3 starts at 460, waits 0.3 seconds, overshoots to 10 and settles at 60.
        Run(Swerve(slot, slot * 0.1f, 0.2f, 0, 0.1f));
    }

    public void pushButton()
    {
        if (!bPushAvail)
            return;
        bPushAvail = false;
        Run(Flash());
    }

    public void setRelease(int selected, int type)
    {
        bPushAvail = false;
        // The chosen button outstays the rest: with type 2 another leaves after 0.1 seconds, the
        // chosen one after 0.95.
        Run(Swerve(type, _selectedSlot == selected ? ChosenStays : type * 0.05f, 0.1f, 500, 0.2f));
    }

    private void Choose()
    {
        // Tested before pushButton, which lowers the flag itself and doesn't tell whether the push
        // counted.
        if (!bPushAvail)
            return;
        pushButton();
        Node.FindAbove<ControlPitchingSelect>()!.SetBallType(_selectedSlot, _selectedBall);
    }

    /// <summary>Goes a little to the left of its place, and from there to so far right of it.</summary>
    private IEnumerator<Wait> Swerve(int slot, float delay, float timeOut, float end, float timeBack)
    {
        yield return Wait.Seconds(delay);
        Slide(Node, (slot * 20) - 50, slot * 66, timeOut);
        yield return Wait.Seconds(timeOut);
        Slide(Node, (slot * 20) + end, slot * 66, timeBack);
    }

    private IEnumerator<Wait> Flash()
    {
        _light.IsOn = true;
        yield return Wait.Seconds(0.2f);
        (_light.IsOn, effect.IsOn, effect.LocalScale) = (false, true, new Vector3(0.3f, 0.3f, 1));
        SetAlpha(effect, 0);
        Fade(effect, 1, 0.4f);
        effect.ScaleTo(new Vector3(0.87f, 0.87f, 1), 0.4f);
        yield return Wait.Seconds(0.4f);
        effect.IsOn = false;
    }
}
