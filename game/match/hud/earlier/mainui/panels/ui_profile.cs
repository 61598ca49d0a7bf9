/*
 * Drives the score board and the emoticons of both sides. Created fills the board and leaves it
 * transparent, ProfileUIActive brings it in or out, and activeState refreshes its text from the
 * match through boardUpdate. Emoticons run apart from that, with bEmojiOn as a lock for both
 * sides.
 */
namespace mainui;

/// <summary>
/// The board at the upper edge: names, score and count, and an emoticon of either side. Side 0 is the player's.
/// </summary>
public class ui_profile : ingame_ui
{
    public Label countboard = null!;
    public Label[] user_name = [], score = [];
    public Node boardObj = null!;
    public Figure[] emoji_anim = [];
    public bool bEmojiOn;

    private int emojiIndex;

    /// <summary>Over the field it shows no count.</summary>
    public void ProfileUIActive(bool bActive, bool bFieldCase)
    {
        // Whether the count shows is decided only as the board comes in. A call while it is
        // already active leaves boardObj as it is.
        if (bActive && !bCurActive)
            boardObj.IsOn = !bFieldCase;
        Active(bActive);
    }

    public void boardUpdate()
    {
        // The limits keep a finished count off the board: a fourth ball still reads 3, a third
        // strike or out still reads 2.
        countboard.Text = $"{Math.Clamp(manager.nBallCount, 0, 3)} BALL, {Math.Clamp(manager.nStrikeCount, 0, 2)} STRIKE\n" +
            $"{Math.Clamp(manager.nOutCount, 0, 2)} OUT";
        for (var side = 0; side < score.Length; side++)
            score[side].ShowNumber(manager.nGameScore[side]);
    }

    public void emojiOn(bool bMy, int index)
    {
        // A request that comes while either side's emoticon is showing is dropped, not queued.
        if (bEmojiOn)
            return;
        (bEmojiOn, emojiIndex) = (true, bMy ? 0 : 1);
        // Index 2 plays "2_l" for the player and "2_r" for the opponent.
        emoji_anim[emojiIndex].Perform($"{index}{(bMy ? "_l" : "_r")}");
        After(1.5f, emojiEnd);
    }

    protected override void Created()
    {
        Place(Node, 0, batting_ui_manager.Top);
        (user_name[0].Text, user_name[1].Text) = ("MY_TEST", "CPU_TEST");
        boardUpdate();
        SetAlpha(Node, 0);
    }

    protected override void activeState() => boardUpdate();

    private void emojiEnd() => emoji_anim[emojiIndex].Node.IsOn = bEmojiOn = false;
}
