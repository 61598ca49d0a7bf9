namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetMySeasonPass() => Queue(RES_GetMySeasonPass, DVRNNetworkServices.GetMySeasonPass);

    public void RES_GetMySeasonPass(object[] parameter)
    {
        if (Read<SeasonPassGetResponse>(parameter) is not { Success: true, Result: { } pass })
            return;
        var season = MainManager.MyInfo.GetCurrentPassSeason();
        MainManager.MyInfo.SetSeasonPassInfo(pass);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FieldBonusUpdate);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.GameOptionConfigUpdate);
        if (season < pass.NowPassBaseDataDto?.Season)
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.NewSeasonStart);
    }

    public void REQ_TakeSeasonPassReward(int Tier, bool isPass) { }

    public void RES_TakeSeasonPassReward(object[] parameter) { }

    public void REQ_UseCashEndFinishTier(int tier) { }

    public void RES_UseCashEndFinishTier(object[] parameter) { }

    public void REQ_TakeLastSeasonCompleteReward() { }

    public void RES_TakeLastSeasonCompleteReward(object[] parameter) { }
}
