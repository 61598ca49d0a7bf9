/*
 * Makes the bot's emoticons, bat flips, strikeout taunts and connection delays depend on random
 * percent rolls against fields that describe the bot. The emoticon methods and getGaraNetworkDelay
 * hand their answer back to the caller, while Bot_BatFlip and Bot_StrikeOut go through Taunt,
 * which schedules the emoticon with After. With Mode.bPvpModeOrvane set, taunts and delays are
 * switched off.
 */
namespace baseballplay;

// What makes a bot seem like a person: emoticons, taunts and a connection that falters.
public partial class BallPlayManager
{
    /// <summary>
    /// Reading this draws a new number, so two reads in one decision are two separate rolls.
    /// </summary>
    private static int LooksPercent => RandomSource.Looks.Range(0, 100);

    public bool botEmojiPossible(EmojiUseType botUseType)
    {
        // A cunning emoticon is refused before any roll is made unless IsBeyondStadium(3) holds.
        if (botUseType == EmojiUseType.Cunning && !IsBeyondStadium(3))
            return false;
        // The switch gives the chance in percent. With Barely1 a roll of 3 passes and a roll of 4
        // does not; an unlisted type gives 0, which no roll can undercut.
        return LooksPercent < botEmojiType switch
        {
            BotEmoji.Barely1 => 4,
            BotEmoji.Barely2 => 8,
            BotEmoji.Normal1 => 12,
            BotEmoji.Normal2 => 15,
            BotEmoji.Crazy => 20,
            BotEmoji.VeryCrazy => 50,
            BotEmoji.UserPattern => botUseType switch
            {
                EmojiUseType.Good => userbot_good_emoji_per,
                EmojiUseType.Bad => userbot_bad_emoji_per,
                EmojiUseType.Respond => userbot_respond_emoji_per,
                EmojiUseType.Cunning => userbot_cunning_emoji_per,
                _ => userbot_neutral_emoji_per,
            },
            _ => 0,
        };
    }

    /// <summary>How often an emoticon is shown in a row.</summary>
    public int botEmojiTwoTime(Ui_InGame_Emoji.EmojiState emojiState)
    {
        // These states get one showing whatever the bot's type.
        if (emojiState is Ui_InGame_Emoji.EmojiState.BallCount or Ui_InGame_Emoji.EmojiState.Pitch or
            Ui_InGame_Emoji.EmojiState.WaitBatting or Ui_InGame_Emoji.EmojiState.NewBatter)
        {
            return 1;
        }

        // Whole hundreds of the draw are extra showings, capped at 3, so the answer lies between 1
        // and 4. With a setting of 250, a draw of 99 gives 1 and a draw of 230 gives 3. Math.Max
        // keeps the range from being empty at 0 or below.
        if (botEmojiType == BotEmoji.UserPattern)
            return 1 + Math.Min(RandomSource.Looks.Range(0, Math.Max(userbot_repeat_emoji_per, 1)) / 100, 3);
        return LooksPercent < botEmojiType switch
        {
            BotEmoji.Barely1 => 2,
            BotEmoji.Barely2 => 5,
            BotEmoji.Normal1 => 10,
            BotEmoji.Normal2 => 12,
            BotEmoji.Crazy or BotEmoji.VeryCrazy => 20,
            _ => 0,
        } ? 2 : 1;
    }

    public void Bot_BatFlip() => Taunt(0.5f, 2, bot_batflip);

    public void bot_batflip() => Hud.Emoji.batFlipEmojiOn(false, 2);

    public void Bot_StrikeOut() => Taunt(1.2f, 1.5f, bot_strikeout);

    public void bot_strikeout() => Hud.Emoji.strikeOutEmojiOn(false);

    /// <summary>Seconds for which the bot's connection seems to falter.</summary>
    public float getGaraNetworkDelay(NetworkGaraState state)
    {
        // Callers can add the answer without checking the mode, since 0 means no delay.
        if (Mode.bPvpModeOrvane || botFakeNetworkType == BotFakeNetwork.None)
            return 0;
        return (state, botFakeNetworkType) switch
        {
            (NetworkGaraState.FirstLoading, BotFakeNetwork.VeryBad) => RandomSource.Looks.Range(5f, 7f),
            (NetworkGaraState.FirstLoading, BotFakeNetwork.NotGood) => RandomSource.Looks.Range(3f, 5f),
            (NetworkGaraState.NewBatter, var trouble) => Falter(trouble, 5, 8),
            (NetworkGaraState.PitchFinish, var trouble) => Falter(trouble, 3, 7),
            _ => 0,
        };
    }

    private static float Falter(BotFakeNetwork trouble, int some, int more)
    {
        // None has already been turned away by getGaraNetworkDelay, so the last arm serves the
        // remaining types, VeryBad among them. NotGood at a new batter falters on rolls below 8.
        var chance = trouble switch { BotFakeNetwork.Soso => some, BotFakeNetwork.NotGood => more, _ => 18 };
        return LooksPercent < chance ? RandomSource.Looks.Range(0.5f, 2.5f) : 0;
    }

    private void Taunt(float earliest, float latest, Action taunt)
    {
        // Bat flip and strikeout share this one percentage. The delay is drawn after the roll has
        // passed.
        if (!Mode.bPvpModeOrvane && LooksPercent < userbot_batflip_emoji_per)
            After(RandomSource.Looks.Range(earliest, latest), taunt);
    }
}
