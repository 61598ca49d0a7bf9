/*
 * Opens and closes the board of emoticons, shows the chosen one on the profile and sends it to the
 * other player in a PvP match. Show keeps bActive, the board and the button in step.
 */
using System.Globalization;

namespace mainui;

/// <summary>The emoticons to choose from, each called by its number. A touch beside them closes their board.</summary>
public class chat_ui : MainPart
{
    public Node chat_button = null!, emojiBoard = null!, col = null!;
    public bool bActive;

    public void emojiUIActive(bool active)
    {
        // Closing the board turns the button on, so its own state must be set afterwards.
        Show(false);
        chat_button.IsOn = active;
    }

    public void activeEmojiBoard() => Show(true);

    public void hideEmojiBoard()
    {
        // Without this test, a touch would bring back a button that emojiUIActive has hidden.
        if (bActive)
            Show(false);
    }

    public void pushEmoji(Node emoticon)
    {
        var index = int.Parse(emoticon.Name, CultureInfo.InvariantCulture);
        Root.profileui.emojiOn(true, index);
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendEmojiInfo(index);
    }

    protected override void Created()
    {
        Place(Node, 0, -(batting_ui_manager.sHeight / 2) - 1);
        emojiUIActive(false);
    }

    private void TapEmoji(Pointer finger) => pushEmoji(finger.Target!);

    private void Show(bool isOpen) => chat_button.IsOn = !(bActive = col.IsOn = emojiBoard.IsOn = isOpen);
}
