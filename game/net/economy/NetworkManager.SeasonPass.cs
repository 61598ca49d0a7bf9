namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetMySeasonPass() { }

    public void RES_GetMySeasonPass(object[] parameter) { }

    public void REQ_TakeSeasonPassReward(int Tier, bool isPass) { }

    public void RES_TakeSeasonPassReward(object[] parameter) { }

    public void REQ_UseCashEndFinishTier(int tier) { }

    public void RES_UseCashEndFinishTier(object[] parameter) { }

    public void REQ_TakeLastSeasonCompleteReward() { }

    public void RES_TakeLastSeasonCompleteReward(object[] parameter) { }
}
