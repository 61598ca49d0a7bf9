namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_StrikeOutStartByAds() { }

    public void RES_StrikeOutStartByAds(object[] parameter) { }

    public void REQ_StrikeOutStartByGem() { }

    public void RES_StrikeOutStartByGem(object[] parameter) { }

    public void REQ_StrikeOutPlayPick(int cardIndex) { }

    public void RES_StrikeOutPlayPick(object[] parameter) { }

    public void REQ_StrikeOutContinuePick(int cardIndex) { }

    public void RES_StrikeOutContinuePick(object[] parameter) { }

    public void REQ_StrikeOutContinueByGem() { }

    public void RES_StrikeOutContinueByGem(object[] parameter) { }

    public void REQ_ContinueBySeasonPass() { }

    public void RES_ContinueBySeasonPass(object[] parameter) { }

    public void REQ_StrikeOutEnd(int roundIndex, int strikecount) { }

    public void RES_StrikeOutEnd(object[] parameter) { }

    public void REQ_StrikeOutGet() { }

    public void RES_StrikeOutGet(object[] parameter) { }
}
