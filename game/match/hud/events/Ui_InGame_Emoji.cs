namespace LateInnings;

/// <summary>Emoticons and taunts of both sides, and the umpire's call.</summary>
public class Ui_InGame_Emoji : Component
{
    public void emojiUIActive(bool active) { }
    public void emojiOn(bool bMy, int index) { }
    public void BotEmoji(EmojiState emojiState) { }
    public void batFlipButtonOn() { }
    public void batFlipEmojiOn(bool bMy, int index) { }
    public void strikeOutButtonOn() { }
    public void strikeOutEmojiOn(bool bMy) { }
    public void deactiveEmoji() { }
    public void SetRefreeOn(int type, bool bOut) { }
    public void SetRefreeOnFlyOut(int type, bool bOut) { }
    public void SetSkillOut() { }

    /// <summary>Moments at which a bot may answer.</summary>
    public enum EmojiState
    {
        Score, StrikeOut, BallCount, Pitch, GameResult, WaitBatting, NewBatter, HitState, HomerunEvent, DoblePlay,
        FieldOutState
    }
}
