/*
 * Shows two leaders side by side, each half hidden while it has no data. Show fills the arena half
 * at once from the player's own data and asks the server for the global ranking, whose half stays
 * off until UpdateGlobalRanking is given a result with an entry. The callback passed to Show runs
 * when the popup closes.
 */
namespace LateInnings;

/// <summary>The champion of the arena's last season, and who leads the world now.</summary>
public class Ui_WeeklyLeaguePopup : UIPopup
{
    public Ui_UserInformation arenaUser = null!, globalUser = null!;
    public Label arenaUserWins = null!, globalUserWins = null!;
    public Node arenaRankingObject = null!, globalRankingObject = null!;

    private Action? callback;

    public void Show(Action? close)
    {
        callback = close;
        globalRankingObject.IsOn = false;
        MainManager.Network.REQ_GetGlobalRankingData(1);
        UpdateArenaRanking();
    }

    public void UpdateArenaRanking()
    {
        var champion = MainManager.MyInfo.Arena?.seasonReward?.lastUltimateArenaTopRanker;
        arenaRankingObject.IsOn = champion?.userProfileBaseDto != null;
        if (champion?.userProfileBaseDto is not { } profile)
            return;
        (profile.tier, profile.TierEndAt) = ((int)GameDefine.Tier.Tier_A1, Clock.Utc.AddDays(1));
        // The champion is drawn with Tier_A1, ending a day from now, whatever tier his profile
        // came with.
        arenaUser.Initialize(profile, champion.ClanBadge);
        arenaUserWins.Text = GameConfig.ChangeNumbertoKNumber(champion.score);
    }

    public void UpdateGlobalRanking(GlobalRankingResult? result)
    {
        var first = result?.globalRankingEntryList?.FirstOrDefault();
        globalRankingObject.IsOn = first != null;
        if (first == null)
            return;
        globalUser.Initialize(first.userProfileBaseDto, first.clanBadge);
        globalUserWins.Text = GameConfig.ChangeNumbertoKNumber(first.totalWinCount);
    }

    public override void CloseUI()
    {
        // The callback is taken out of its field before it runs, so closing again, even from
        // within it, doesn't run it twice.
        base.CloseUI();
        (var next, callback) = (callback, null);
        next?.Invoke();
    }
}
