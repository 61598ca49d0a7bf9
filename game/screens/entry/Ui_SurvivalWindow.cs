namespace LateInnings;

/// <summary>The survival arena: season, plays and rewards.</summary>
public class Ui_SurvivalWindow : UIWindow
{
    public static bool IsEscapable() => true;

    public static void PlayRewardAcquired(
        int rewardType, int rewardValue, int amount, ClaimRewardDto reward, bool wealthDirection, Action? callback = null)
    { }

    /// <summary>Opens the chests of a reward, one after another from this one on.</summary>
    public static void BagRewardAcquiredEx(int index, ClaimRewardDto reward, Action? callback) { }

    public static void ItemRewardAcquired(int rewardType, int id, int amount, Action? callback, bool wealthDirection) { }

    public void UpdatePlayCount() { }

    public void UpdateTierMark() { }

    public bool MatchingStart(bool isBotPlayer) => false;

    public void MoveToLatestPoint() { }

    public void ShowRule() { }

    public bool IsUpdateTierOrRanking() => false;

    public void SetConditionPopup() { }

    public void MatchingFail() { }

    public void MatchingCancel() { }
}
