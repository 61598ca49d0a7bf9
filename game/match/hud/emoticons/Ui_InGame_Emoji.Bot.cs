/*
 * Decides when the bot shows an emoticon, and which. BotEmoji takes a situation, React rolls
 * against the offense or defense table and schedules botEmoji, which hands the number to emojiOn;
 * twoTimeEmoji repeats this for some situations. BotEmojiReply answers the player's own emoticon
 * through the same last step. The paths share botEmojiIndex and two flags, which emojiOppEnd
 * clears when the emoticon's time is up.
 */
namespace LateInnings;

// A bot shows emoticons as a person would: in answer to one, and when something has happened.
public partial class Ui_InGame_Emoji
{
    private const int SwallowedSituations = 3;

    // By situation: emoticons 1 to 4 come for a roll below their number.
    private static readonly int[][] offense =
    [
        [48, 96, 98, 110], [5, 10, 60, 110], [25, 50, 75, 110], [-100, -100, -100, -100], [60, 80, 90, 110], [25, 50, 75, 110],
        [25, 50, 75, 110], [40, 80, 90, 110], [50, 110, 110, 110], [0, 0, 60, 110], [10, 20, 60, 110],
    ];

    /// <summary>
    /// Rows follow the order of EmojiState. For StrikeOut a roll of 50 passes 48 and stops at 96,
    /// giving emoticon 2; a first number of 0 means emoticon 1 never comes.
    /// </summary>
    private static readonly int[][] defense =
    [
        [2, 4, 60, 110], [48, 96, 98, 110], [25, 50, 75, 110], [25, 50, 75, 110], [60, 80, 90, 110], [25, 50, 75, 110],
        [25, 50, 75, 110], [10, 20, 60, 110], [0, 0, 60, 110], [48, 96, 98, 110], [48, 96, 98, 110],
    ];

    /// <summary>
    /// Shared by situations and replies: a delayed botEmoji shows whichever number was written
    /// last.
    /// </summary>
    private int botEmojiIndex;
    /// <summary>How many situations pass unnoticed while the bot repeats itself.</summary>
    private int situationsToSwallow;
    private bool bBotEmojiOn;
    /// <summary>An emoticon for a situation is on its way, or shown.</summary>
    private bool bBotEmojiCheck;

    /// <summary>The emoticon for a roll from 0 to 100; 0 for none.</summary>
    public static int getEmojiIndex(EmojiState emojiState, bool bOffense, int roll) =>
        Array.FindIndex((bOffense ? offense : defense)[(int)emojiState], threshold => threshold > roll) + 1;

    public void BotEmoji(EmojiState emojiState)
    {
        if (situationsToSwallow > 0)
        {
            situationsToSwallow--;
            return;
        }

        if (Mode.gameMode != Mode.GameMode.NormalGame)
            return;
        var bOffense = !Manager.bMyTurn;
        if (!Mode.bPvpModeOrvane && !bBotEmojiCheck && Manager.botEmojiPossible(Manager.GetEmojiState(emojiState, bOffense)))
            React(emojiState, bOffense);
        Manager.CollectEmojiCase(emojiState);
    }

    private void React(EmojiState emojiState, bool bOffense)
    {
        botEmojiIndex = getEmojiIndex(emojiState, bOffense, Chance.Range(0, 101));
        // Only offense's Pitch row, with -100 throughout, leads here, since the other rows end in
        // 110 and a roll goes up to 100.
        if (botEmojiIndex == 0)
            return;
        bBotEmojiCheck = true;
        After(Chance.Range(0.1f, 0.5f), botEmoji);
        if (Manager.botEmojiTwoTime(emojiState) is > 1 and var times && Node.IsActive)
            Run(twoTimeEmoji(emojiState, bOffense, times));
    }

    private IEnumerator<Wait> twoTimeEmoji(EmojiState emojiState, bool bOffense, int duplicate)
    {
        situationsToSwallow = SwallowedSituations;
        for (var i = 0; i < duplicate; i++)
        {
            // Waits out EmoticonTime, because botEmoji returns at once while bBotEmojiOn is set.
            yield return Wait.Seconds(EmoticonTime + Chance.Range(0, 0.3f));
            botEmojiIndex = getEmojiIndex(emojiState, bOffense, Chance.Range(0, 101));
            botEmoji();
        }

        situationsToSwallow = 0;
    }

    private void BotEmojiReply()
    {
        if (Mode.gameMode != Mode.GameMode.NormalGame)
            return;
        botEmojiIndex = Chance.Range(1, 5);
        After(Chance.Range(1.5f, 2f), botEmojiReply);
    }

    private void botEmojiReply()
    {
        // Cleared so that the answer may replace an emoticon still on show.
        bBotEmojiOn = false;
        // Checked now, not when the reply was chosen, as play has moved on for up to 2 seconds.
        if (!Mode.bPvpModeOrvane && Manager.botEmojiPossible(BallPlayManager.EmojiUseType.Respond)
            && Manager.pitcher.pState != PitcherState._PITCHING && Manager.eventProcess >= EventProcessType.BattingReady
            && Manager.batter.bState != BatterState._LOOKING)
        {
            botEmoji();
        }
    }

    private void botEmoji()
    {
        if (bBotEmojiOn)
            return;
        bBotEmojiOn = Mode.bEmojiOn && botEmojiIndex > 0;
        // If nothing is shown, emojiOn schedules no emojiOppEnd, so the check flag is released
        // here; otherwise later situations would be ignored.
        if (bBotEmojiOn)
            emojiOn(false, botEmojiIndex);
        else
            bBotEmojiCheck = false;
    }
}
