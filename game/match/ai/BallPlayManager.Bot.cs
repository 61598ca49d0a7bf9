namespace baseballplay;

// The bot's character and its decisions.
public partial class BallPlayManager
{
    public int botDecideSwing(bool bStrikeCheck) => 0;
    public float GetBotPowerLevel() => 0;
    public bool bot_Must_Hit_byJUJAK() => false;
    public bool botEmojiPossible(EmojiUseType botUseType) => false;
    public int botEmojiTwoTime(Ui_InGame_Emoji.EmojiState emojiState) => 1;
    public void Bot_BatFlip() { }
    public void Bot_StrikeOut() { }
    public float getGaraNetworkDelay(NetworkGaraState state) => 0;

    public void makeBot() { }
    public void makeBotPitchType() { }
    public void makeBotRunnerState() { }
    public void makeBotBuntType() { }
    public void makeBotBatUseType() { }
    public void makeBotEmojiState() { }
    public void makeUserBot() { }
    public void SetUserPitchingDataInit() { }
    public void SetUserBattingDataInit() { }
    public void SetUserHabbitDataInit() { }
    public void makeBotNetworkFake() { }
    public void makePvpConvertBot() { }
    public bool check_and_makeGuideMatchBot() => false;
    public void initPveBotHabbit() { }
    public int userPatternBotDecide(bool bStrikeCheck) => 0;
    public int baseBotDecide(bool bStrikeCheck) => 0;
    public void bot_batflip() { }
    public void bot_strikeout() { }
}
