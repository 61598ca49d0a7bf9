/*
 * Keeps the player's season pass progress and answers questions about it. SetSeasonPassInfo brings
 * in the progress, the running season and the season that the progress belongs to;
 * UpdateSeasonPassInfo later replaces the progress alone, and SetSeasonPassReward fills the two
 * reward lists. The getters read those fields at each call, so a new answer from the server shows
 * at once. The running season and the player's own can differ, and GetPassPurchased depends on
 * that through NoRecievePassBonusReward.
 */
namespace LateInnings;

public partial class UserInfo
{
    /// <summary>Points that fill a tier of the pass.</summary>
    public const int PointsOfTier = 10;

    /// <summary>
    /// A null result leaves the state as it was. Any other result replaces all three values
    /// together, even with null, so that progress and seasons come from the same answer.
    /// </summary>
    public void SetSeasonPassInfo(GetUserSeasonPassResult? result)
    {
        if (result == null)
            return;
        UserSeasonPassDto = result.UserSeasonPassDto;
        NowPassBaseData = result.NowPassBaseDataDto;
        UserSeasonPassBaseData = result.UserSeasonPassBaseDataDto;
    }

    /// <summary>
    /// Null means no news: the progress held so far stays.
    /// </summary>
    public void UpdateSeasonPassInfo(UserSeasonPassDto? pass) => UserSeasonPassDto = pass ?? UserSeasonPassDto;

    /// <summary>The rewards of both tracks; half of them is of no use.</summary>
    public void SetSeasonPassReward(NotPassRewardDataDto[]? free, PassRewardDataDto[]? pass)
    {
        // One missing track empties both lists, so readers don't meet rewards of one track beside
        // none of the other.
        var isWhole = free != null && pass != null;
        NotPassRewardDataList = isWhole ? [.. free!] : [];
        PassRewardDataList = isWhole ? [.. pass!] : [];
    }

    public int GetFieldBonusCount() => UserSeasonPassDto?.fieldBonusCount ?? 0;

    public int GetFieldBonusRewardableTier() => UserSeasonPassDto?.rewardAbleTier ?? 0;

    public int GetFieldBonusRewardedTier() => UserSeasonPassDto?.notPassRewardedTier ?? 0;

    public int GetFieldBonusPassRewarededTier() => UserSeasonPassDto?.passRewardedTier ?? 0;

    public int GetFieldBonusCurrentTier() => GetFieldBonusRewardedTier();

    public int GetUserSeasonPassRewardedTier() => GetFieldBonusPassRewarededTier();

    public int GetUserSeasonPassRewardAbleTier() => GetFieldBonusRewardableTier();

    public int GetUserSeasonPassNormalRewardedTier() => GetFieldBonusRewardedTier();

    /// <summary>
    /// Taken from the season of the player's own progress, which may be older than the running one;
    /// 0 before it is loaded.
    /// </summary>
    public int GetUserPassSeason() => UserSeasonPassBaseData?.Season ?? 0;

    /// <summary>The player's season, once it is known which one runs.</summary>
    public int GetCurrentPassSeason() => NowPassBaseData == null ? 0 : GetUserPassSeason();

    /// <summary>Seconds until the running season ends, below 0 when it has.</summary>
    public int GetCurrentPassRemainTime() =>
        NowPassBaseData == null ? 0 : (int)Math.Round((GetCurrentSeasonEndDate() - Clock.Utc).TotalSeconds);

    /// <summary>
    /// Without a running season the cap is a single tier's worth, 10 points.
    /// </summary>
    public int GetFieldBonusMaxCount() => NowPassBaseData?.FieldbonusMaxCount ?? PointsOfTier;

    public PassBaseDataDto? GetCurrentSeasonPassBaseDataDto() => UserSeasonPassBaseData;

    public string GetNowSeasonTitleTag() => NowPassBaseData?.SeasonTitle ?? "";

    public string GetNowSeasonBonusDescTag() => NowPassBaseData?.BonusRewardDesc ?? "";

    public DateTime GetCurrentSeasonStartDate() => Read(NowPassBaseData?.PassStartDate);

    public DateTime GetCurrentSeasonEndDate() => Read(NowPassBaseData?.PassEndDate);

    /// <summary>
    /// A bought pass still counts as not purchased while rewards of an earlier season wait. With 57
    /// points the player has 57 / 10 = 5 full tiers; if the list holds 4 free rewards for that
    /// season the answer is false, with 5 it is true.
    /// </summary>
    public bool GetPassPurchased() => UserSeasonPassDto is { buyPass: true } && !NoRecievePassBonusReward();

    /// <summary>Rewards of an earlier season still wait: the player has more full tiers than that season had.</summary>
    public bool NoRecievePassBonusReward() =>
        NowPassBaseData is { } running && UserSeasonPassBaseData is { } own && UserSeasonPassDto is { } progress
        && running.Season != own.Season && GetNotPassRewardDataList(own.Season).Count < progress.fieldBonusCount / PointsOfTier;

    /// <summary>
    /// Builds a new list at each call. Its length stands for the number of tiers of that season
    /// when waiting rewards are checked.
    /// </summary>
    public List<NotPassRewardDataDto> GetNotPassRewardDataList(int season) =>
        NotPassRewardDataList.FindAll(reward => reward.Season == season);

    public List<PassRewardDataDto> GetPassRewarDataList(int season) =>
        PassRewardDataList.FindAll(reward => reward.Season == season);

    /// <summary>
    /// If two rows share season and tier the later one wins; null when there is none.
    /// </summary>
    public NotPassRewardDataDto? GetNotPassRewardData(int season, int tier) =>
        NotPassRewardDataList.FindLast(reward => reward.Season == season && reward.Tier == tier);

    public PassRewardDataDto? GetPassRewarData(int season, int tier) =>
        PassRewardDataList.FindLast(reward => reward.Season == season && reward.Tier == tier);

    /// <summary>
    /// A missing date reads as the present local time, so start and end are both "now" while no
    /// season is known.
    /// </summary>
    private static DateTime Read(string? date) => date == null ? Clock.Local : GameConfig.ChangeCountryCalendar(date);
}
