namespace LateInnings;

/// <summary>Strike-out: pick a card before the third strike.</summary>
public class Ui_AdStrikeOutPopup : UIPopup
{
    public void PlayByAds() { }

    public void TakeBackMove() { }

    public void PlayByGem() { }

    public void ResumeByAds() { }

    public void ResumeBySeasonPass() { }

    public void RES_StrikeOutPlayPick(int cardIndex, bool strike, GachaRewardEntry[]? cards) { }

    public void RES_StrikeOutContinuePick(int cardIndex, bool strike, GachaRewardEntry[]? cards) { }

    public void RES_StrikeOutContinueByGem() { }

    public void RES_StrikeOutEnd(StrikeOutEndResponse reply) { }

    public void RES_StrikeOutGet(StrikeOutPickResult reply) { }
}
