namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetUltimateArenaInformation(Action? callback) { }

    public void RES_GetUltimateArenaInformation(object[] parameter) { }

    public void REQ_GetUltimateArenaPlayReward(int count) { }

    public void RES_GetUltimateArenaPlayReward(object[] parameter) { }

    public void REQ_ChargeUltimateArenaPlayCount() { }

    public void RES_ChargeUltimateArenaPlayCount(object[] parameter) { }

    public void REQ_GetUltimateArenaRanking(int page) { }

    public void RES_GetUltimateArenaRanking(object[] parameter) { }

    public void REQ_GetUltimateArenaRankingDirection(int page) { }

    public void RES_GetUltimateArenaRankingDirection(object[] parameter) { }

    public void REQ_GetGlobalRankingData(int page) { }

    public void RES_GetGlobalRankingData(object[] parameter) { }

    public void UpdateItems(ClaimRewardDto reward) { }
}
