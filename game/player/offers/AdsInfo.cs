namespace LateInnings;

/// <summary>An offer to watch an ad for a reward, and how often the player still can.</summary>
public class AdsInfo
{
    public long UserAdsId;
    public AdsRewardBaseData? AdsBaseData;
    public int RewardDate;
    public int RemainCount;
    /// <summary>The reward of the view in progress, 0 without one.</summary>
    public long UserAdsRewardId;
    /// <summary>When the offer is full again, in world time.</summary>
    public DateTime refreshTime;

    public AdsInfo(long userAdsId, int dataIndex, int rewardDate, int remainCount, int remainTime)
    {
        UserAdsId = userAdsId;
        RewardDate = rewardDate;
        RemainCount = remainCount;
        AdsBaseData = MainManager.Database.LoadAdsBaseData(dataIndex);
        refreshTime = remainCount == 0 && remainTime == 0 ? GameConfig.GetMidnightTime() : Clock.Utc.AddSeconds(remainTime);
    }

    public void SetUserAdsRewardID(long id) => UserAdsRewardId = id;

    public long GetUserAdsRewardID() => UserAdsRewardId;

    public long GetUserAdsID() => UserAdsId;

    public int GetAdsRemainCount() => RemainCount;

    public int GetRewardDate() => RewardDate;

    public int GetAdsDataIndex() => AdsBaseData?.Idx ?? 0;

    public DateTime GetEndTime() => refreshTime;

    public GameDefine.eAdsTag GetAdsRewardTag() => GameConfig.ChangeAdsTag(AdsBaseData?.Tag);

    public AdsRewardData[]? GetAdsRewards() => AdsBaseData?.GetRewards();
}
