/*
 * Presents the tier, rank and reward of an ended season, then closes into the lobby. Show() fills
 * it, and both the button and CloseUI() lead to OnClickNextButton(), which plays the reward if
 * there is one and goes on to Finish().
 */
namespace LateInnings;

/// <summary>Rank and reward of the season that ended. The reward is the player's already: this only hands it over.</summary>
public class Ui_SurvivalSeasonPopup : UIPopup
{
    public Button nextButton = null!;
    public Ui_SurvivalTierMark tierMark = null!;
    public Ui_SurvivalSeasonInformation information = null!;
    public RewardView prize = null!;

    private UltimateArenaSeasonRewardResult? season;
    private Action? callback;
    private GameDefine.Tier beforeTier, currentTier;

    /// <summary>By then its reward lies over it, and fades away itself.</summary>
    protected override bool FadesAway => season?.ultimateArenaRankingData is not { RewardType: not 0 };

    public void Show(UltimateArenaSeasonRewardResult? seasonReward, Action? callback)
    {
        (season, this.callback, nextButton.Interactable) = (seasonReward, callback, true);
        // -1 stands for nothing seen yet, so the survival window won't play a change from the old
        // season's rank or tier to the new one's.
        GameConfig.SetLatestRanking(-1);
        GameConfig.SetLatestTier(-1);
        beforeTier = currentTier = MainManager.MyInfo.Tier;
        // Without a last rank there is nothing to present, and equal tiers are handed to the
        // lobby.
        if (seasonReward?.lastUltimateArenaRankInfo is not { } last)
        {
            OnClickNextButton();
            return;
        }

        (beforeTier, currentTier) = (GameConfig.GetTier(seasonReward.lastTier), GameConfig.GetTier(last.rewardIdx));
        information.Initialize(last.rewardIdx, last.rank);
        tierMark.Initialize(currentTier, glow: true);
        var row = seasonReward.ultimateArenaRankingData;
        prize.Node.Parent!.IsOn = row is { RewardType: not 0 };
        if (row != null)
            prize.Show(Reward.OfWire(row.RewardType, row.RewardValue, row.Amount));
        MainManager.Sound.PlayOneShotSound("promotion");
    }

    public void OnClickNextButton()
    {
        // The button's state doubles as the guard against running twice, since CloseUI() comes
        // here as well.
        if (!nextButton.Interactable)
            return;
        nextButton.Interactable = false;
        if (season is { ultimateArenaRankingData: { RewardType: not 0 } row, claimRewardDto: var given })
            Ui_SurvivalWindow.PlayRewardAcquired(row.RewardType, row.RewardValue, row.Amount, given, false, Finish);
        else
            Finish();
    }

    /// <summary>The only way out leads past the reward.</summary>
    public override void CloseUI() => OnClickNextButton();

    private void Finish()
    {
        // Done before the test below, so the kept season is cleared even if the popup is gone.
        ClientCheckValues.KeepSeason(null);
        if (IsDestroyed)
            return;
        // The base method is needed: the override here would end at the disabled button and leave
        // the popup open.
        base.CloseUI();
        callback?.Invoke();
        MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI()?.ChangeTier(beforeTier, currentTier);
    }
}
