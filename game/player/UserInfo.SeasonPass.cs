namespace LateInnings;

public partial class UserInfo
{
    public void SetSeasonPassInfo(GetUserSeasonPassResult? result) { }

    public void UpdateSeasonPassInfo(UserSeasonPassDto? pass) { }

    public void SetSeasonPassReward(NotPassRewardDataDto[]? free, PassRewardDataDto[]? pass) { }

    public int GetFieldBonusCount() => 0;

    public int GetFieldBonusRewardableTier() => 0;

    public int GetFieldBonusRewardedTier() => 0;

    public int GetFieldBonusPassRewarededTier() => 0;

    public int GetFieldBonusCurrentTier() => 0;

    public int GetUserSeasonPassRewardedTier() => 0;

    public int GetUserSeasonPassRewardAbleTier() => 0;

    public int GetUserSeasonPassNormalRewardedTier() => 0;

    public int GetUserPassSeason() => 0;

    public int GetCurrentPassSeason() => 0;

    public int GetCurrentPassRemainTime() => 0;

    public int GetFieldBonusMaxCount() => 10;

    public PassBaseDataDto? GetCurrentSeasonPassBaseDataDto() => null;

    public string GetNowSeasonTitleTag() => "";

    public string GetNowSeasonBonusDescTag() => "";

    public DateTime GetCurrentSeasonStartDate() => Clock.Local;

    public DateTime GetCurrentSeasonEndDate() => Clock.Local;

    public bool GetPassPurchased() => false;

    public bool NoRecievePassBonusReward() => false;

    public List<NotPassRewardDataDto> GetNotPassRewardDataList(int season) => [];

    public List<PassRewardDataDto> GetPassRewarDataList(int season) => [];

    public NotPassRewardDataDto? GetNotPassRewardData(int season, int tier) => null;

    public PassRewardDataDto? GetPassRewarData(int season, int tier) => null;
}
