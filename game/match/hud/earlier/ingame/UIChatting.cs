/*
 * Slides a tray of emoticons in and out and plays the chosen ones: the player's on the left
 * figure, the opponent's on the right. Taps are held off by bSelectAvailable and bToggleAvailable
 * until a delayed call sets them again. bForceDisable and bFieldChatting remember whether the tray
 * is to be reopened later. Init has to come first, because the positions depend on the manager's
 * play state.
 */
using System.Numerics;

namespace baseballplay;

/// <summary>A tray of emoticons that slides up from the lower edge. What is chosen is only played here.</summary>
public class UIChatting : EarlierPart
{
    private const float Closed = -500, Open = -360, SlideTime = 0.2f, ChoicePause = 2, ClosesAfter = 5;

    public Node origin = null!, toggleButton = null!;
    public Figure leftSkel = null!, rightSkel = null!;
    public Figure[] button = [];
    public bool bSelectAvailable = true, bToggleAvailable = true, bChatActive, bFieldChatting, bForceDisable;

    private Routine? checkTime;
    private string? emojiMessage;

    private bool IsInField => manager.playState == PlayState.PLAY_FIELDING_VIEW;

    public static void startAnim(Figure anim, string strAnim) => anim.Perform(strAnim);

    public void Init(BallPlayManager _manager)
    {
        (Node.IsOn, manager, checkTime) = (true, _manager, null);
        Place(origin, 0, Closed);
        (bSelectAvailable, bToggleAvailable, bChatActive, bFieldChatting) = (true, true, false, true);
    }

    /// <summary>The opponent's emoticon shows in the next step.</summary>
    public void OnEmoji(string message) => emojiMessage = message;

    public void otherEmoticon(string message) => Show(rightSkel, 1, message + "_r");

    public void selectIcon(Node obj)
    {
        if (!bSelectAvailable)
            return;
        if (Mode.bSimulationQuickPlay)
            resetTimer();
        obj.Child("light")!.ShowAnew();
        bSelectAvailable = false;
        // The button's node name is also the name of the motion: a node "x" plays "x_l", and the
        // opponent's figure plays "x_r". Renaming a node therefore breaks its emoticon.
        Show(leftSkel, -1, obj.Name + "_l");
        After(ChoicePause, buttonInit);
    }

    public void selectChattingToggle()
    {
        if (!bToggleAvailable)
            return;
        var opens = !bChatActive;
        if (Mode.bSimulationQuickPlay && opens)
            resetTimer();
        else if (!Mode.bSimulationQuickPlay && IsInField)
            bFieldChatting = opens;
        // Closing the tray by hand clears the mark for reopening, so forceChatEnable won't open it
        // against the player's choice. Opening leaves the mark as it was.
        bForceDisable &= opens;
        SlideTray(opens, withToggle: false);
        bToggleAvailable = false;
        After(SlideTime, toggleInit);
    }

    public void chattingDisable(bool bToggle)
    {
        bForceDisable = false;
        SlideTray(false, bToggle);
    }

    public void chattingEnable(bool bToggle) => SlideTray(true, bToggle);

    public void toggleActive(bool bActive) => toggleButton.IsOn = bActive;

    /// <summary>Closes the tray in such a way that <see cref="forceChatEnable"/> opens it again.</summary>
    public void forceChatDisable(bool bToggle)
    {
        if (bChatActive)
        {
            chattingDisable(bToggle);
            // Has to follow chattingDisable, which clears this flag.
            bForceDisable = true;
        }
        else if (bToggle)
        {
            toggleActive(false);
        }
    }

    /// <summary>
    /// A tray that wasn't forced shut stays closed, and just its toggle button returns.
    /// </summary>
    public void forceChatEnable()
    {
        if (bForceDisable)
            chattingEnable(true);
        else
            toggleActive(true);
    }

    public void fieldviewSetting()
    {
        // Restores the last choice made with the toggle in the fielding view; Init starts it as
        // open.
        if (bFieldChatting)
            chattingEnable(true);
    }

    public void simulResetTimer()
    {
        if (bChatActive)
            resetTimer();
    }

    public void resetTimer()
    {
        setBlend(origin, 1);
        // Ends the earlier countdown, so the five seconds run from the latest call.
        checkTime?.Stop();
        checkTime = Run(CloseLater());
    }

    public void setBlend(Node panel, float alpha)
    {
        SetAlpha(panel, alpha);
        Array.ForEach(button, face => face.Alpha = alpha);
    }

    public void buttonInit() => bSelectAvailable = true;

    public void toggleInit() => bToggleAvailable = true;

    protected override void Step()
    {
        // There is room for one message: if several arrive between two steps, the last one is
        // played.
        if (emojiMessage is { Length: > 0 } message)
            otherEmoticon(message);
        emojiMessage = null;
    }

    private void TapIcon(Pointer finger) => selectIcon(finger.Target!);

    private void SlideTray(bool opens, bool withToggle)
    {
        Slide(origin, 0, opens ? Open : Closed, SlideTime);
        // A closed tray also refuses choices, and opening it allows them at once.
        bChatActive = bSelectAvailable = opens;
        if (withToggle)
            toggleActive(opens);
    }

    private void Show(Figure emoticon, int side, string motion)
    {
        // Quick play takes precedence over the fielding view. The side mirrors the place: in quick
        // play the player's emoticon stands at -240 and the opponent's at 240.
        var (x, y) = Mode.bSimulationQuickPlay ? (240, -195) : IsInField ? (628, 101) : (350, 70);
        Place(emoticon.Node, side * x, y);
        emoticon.Node.LocalScale = new Vector3(150, 150, 100);
        startAnim(emoticon, motion);
    }

    private IEnumerator<Wait> CloseLater()
    {
        yield return Wait.Seconds(ClosesAfter);
        chattingDisable(false);
    }
}
