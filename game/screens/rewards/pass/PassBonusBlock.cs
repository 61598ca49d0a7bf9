namespace LateInnings;

/// <summary>What the gauges beyond the last tier pay when the season has ended.</summary>
public class PassBonusBlock : Component
{
    public Label BonusDescText = null!;
    public RewardView RewardValueIcon = null!;
    public Label RewardValueText = null!;
    public Label MaxValueText = null!;
    public Node CompleteText = null!;
    public Node BonusRewardCollectButton = null!;

    /// <summary>More gauges would pay no more.</summary>
    public bool IsComplete { get; private set; }

    /// <param name="gauges">Full ones beyond the last tier; below 0 on the way there.</param>
    public void Show(PassBaseDataDto? season, int gauges)
    {
        if (season == null)
            return;
        var (player, texts) = (MainManager.MyInfo, MainManager.Localization);
        // An ended season pays as it was played, although its pass no longer counts.
        var (type, row, each, most) = player.MyUserInfo?.UserSeasonPassDto is { buyPass: true }
            ? (season.PBonusType, season.PBonusValue1, season.PBonusValue2, season.PMaxCount)
            : (season.NpBonusType, season.NpBonusValue1, season.NpBonusValue2, season.NpMaxCount);
        var reward = Reward.OfWire(type, row, Math.Min(each * Math.Max(gauges, 0), most));
        IsComplete = CompleteText.IsOn = reward.Amount >= most;
        RewardValueIcon.Show(reward);
        if (reward.IsMoney)
            RewardValueIcon.picture.Sprite = reward.MoneyIcon;
        RewardValueText.Text = GameConfig.ChangeNumbertoKNumber(reward.Amount);
        BonusDescText.Text = texts.GetUILocalizedValue(player.GetNowSeasonBonusDescTag(), BonusDescText);
        MaxValueText.Text = $"{texts.GetUILocalizedValue("ButtonTxt.Max")} : {GameConfig.ChangeNumbertoKNumber(most)}";
        BonusRewardCollectButton.IsOn = player.NoRecievePassBonusReward();
        MaxValueText.Node.IsOn = !BonusRewardCollectButton.IsOn;
    }
}
