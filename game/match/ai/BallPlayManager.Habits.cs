/*
 * Gives the match calls for reporting emoticons, swings and pitches; their bodies are empty, so a
 * call leaves all state as it was, and GetEmojiState answers the default EmojiUseType whatever the
 * state or side.
 */
namespace baseballplay;

// Records how the player plays.
public partial class BallPlayManager
{
    public void CollectEmojiCase(Ui_InGame_Emoji.EmojiState state) { }
    public void CollectEmojiUse() { }
    public void ConvertEmojiState(EmojiUseType type) { }
    public void ConvertEmojiStateByHit(bool bHitGood) { }
    public EmojiUseType GetEmojiState(Ui_InGame_Emoji.EmojiState state, bool bOffense) => default;
    public void collectBattingData_checkCount(bool bStrike, bool bSwing) { }
    public void collectBattingData_checkHit(bool bStrike) { }
    public void collectPowerBatting() { }
    public void collectPitchingData(int x, int y, PitchingArsenal type) { }

    public void emojiStateUpdate() { }
    public void collectApproachCount() { }
}
