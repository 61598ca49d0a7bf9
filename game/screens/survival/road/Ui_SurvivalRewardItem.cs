namespace LateInnings;

/// <summary>A milestone's or a tier's reward. A tap claims it when it is due, or else tells what a chest holds.</summary>
public class Ui_SurvivalRewardItem : Component
{
    public Group face = null!;
    public RewardView view = null!;
    /// <summary>Only milestones have these: it can be claimed, it is being claimed, it has been.</summary>
    public Node? bgFx, clickFx, check;
    public float acquiredAlpha = 0.5f;

    private int playCount;

    public bool IsClaimable => bgFx is { IsOn: true };

    public void Initialize(int rewardType, int rewardValue, int rewardAmount)
    {
        view.Show(Reward.OfWire(rewardType, rewardValue, rewardAmount));
        face.Node.IsOn = rewardType != 0;
    }

    /// <param name="played">Matches of this season.</param>
    public void Initialize(UltimateArenaPlayRewardData row, int played)
    {
        Initialize(row.RewardType, row.RewardValue, row.Amount);
        playCount = row.PlayCount;
        var isAcquired = row.RewardType != 0 && MainManager.MyInfo.IsArenaPlayRewardAcquired(row);
        bgFx?.IsOn = !isAcquired && played >= row.PlayCount && row.RewardType != 0;
        check?.IsOn = isAcquired;
        face.Alpha = isAcquired ? acquiredAlpha : 1;
    }

    public void OnClickButton()
    {
        if (IsClaimable)
        {
            Claim();
        }
        else if (view.Reward.ChestRow is { } chest && MainManager.Popup.OpenPopup<Ui_SurvivalRewardInfoPopup>() is { } bubble)
        {
            bubble.Initialize(view.Reward.Name, chest);
            bubble.SetPosition(Node);
        }
    }

    protected override void SwitchedOff() => clickFx?.IsOn = false;

    /// <summary>It looks taken at once. The answer fills the road anew, so a refusal lets it glow again.</summary>
    private void Claim()
    {
        bgFx?.IsOn = false;
        clickFx?.IsOn = false;
        clickFx?.IsOn = true;
        face.Alpha = acquiredAlpha;
        MainManager.Network.REQ_GetUltimateArenaPlayReward(playCount);
        MainManager.Network.PushFirstUnsetSwitch(Switches.SurvivalRewards);
    }
}
