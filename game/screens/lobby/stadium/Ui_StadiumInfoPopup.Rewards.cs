/*
 * Fills the rewards panel of the stadium popup and the tooltip that tells what a chest holds.
 * ShowRewards reads StadiumData, so that must be set first, and it keeps the stadium's possible
 * chests in rewardBagDatas. Chest i of that list belongs to image i of BagRewardImages, and
 * OnClickBagReward relies on this when it turns a clicked index back into a chest.
 */
namespace LateInnings;

// Tokens for a win, and the chests that it can bring.
public partial class Ui_StadiumInfoPopup
{
    public Label ClanCoinReward = null!, CoinAmountRangeText = null!, TotalCardAmountText = null!;
    public Node TokenTooltip = null!, BagHint = null!, BagContentsTooltip = null!, BagContentsArrow = null!, ContainsItem = null!;
    public List<Image> BagRewardImages = [];
    /// <summary>Rare, epic and legendary.</summary>
    public List<Node> ContainsCardObject = [];
    public List<Label> ContainsCardAmountText = [];

    private List<GachaBagPvpDropRate> rewardBagDatas = [];

    public void TokenButtonDown() => TokenTooltip.IsOn = true;

    public void TokenButtonUp() => TokenTooltip.IsOn = false;

    public void OnClickCloseBagTooltip() => (BagContentsTooltip.IsOn, BagHint.IsOn) = (false, true);

    /// <summary>
    /// The index must be below the count of rewardBagDatas. ShowRewards turns off the images beyond
    /// it.
    /// </summary>
    public void OnClickBagReward(int index)
    {
        if (MainManager.Database.LoadGachaBagDataByChestIndex(rewardBagDatas[index].BagIdx, StadiumData.Idx) is not { } row)
            return;
        var contents = ChestContents.Of(row);
        int[] counts = [contents.Rare, contents.Epic, contents.Legendary];
        CoinAmountRangeText.Text = GameConfig.WriteRange(row.CoinMin, row.CoinMax);
        TotalCardAmountText.Text = $"X{contents.Cards}";
        foreach (var (i, count) in counts.Index())
            (ContainsCardObject[i].IsOn, ContainsCardAmountText[i].Text) = (count > 0, $"X{count}");
        // The row of special cards goes away as a whole when the chest has no rare, epic or
        // legendary card.
        ContainsItem.IsOn = counts.Sum() > 0;
        (BagContentsTooltip.IsOn, BagHint.IsOn) = (true, false);
        // The row of chests is laid out before the arrow takes its X from the clicked image, or
        // the arrow could point to an old place.
        BagRewardImages[index].Node.Parent!.ArrangeNow();
        BagContentsArrow.Position = BagContentsArrow.Position with { X = BagRewardImages[index].Node.Position.X };
    }

    private void ShowRewards()
    {
        var tables = MainManager.Database;
        ClanCoinReward.Text = "x" + GameConfig.ChangeNumbertoKNumber(StadiumData.WinGainClanToken);
        // Chests with a drop rate of 0 are dropped here, which moves later ones forward. A stadium
        // without a table gets an empty list, and so no chest images.
        rewardBagDatas = tables.LoadGachaBagPvpDropRate(StadiumData.Idx)?.FindAll(static drop => drop.DropRate > 0) ?? [];
        foreach (var (i, image) in BagRewardImages.Index())
        {
            // With two chests and three images, the third image gets null and is turned off, as is
            // one whose chest has no base data.
            var chest = i < rewardBagDatas.Count ? tables.LoadGachaBagBaseData(rewardBagDatas[i].BagIdx) : null;
            image.Node.IsOn = chest != null;
            if (chest != null)
                image.Sprite = MainManager.UI.GetAtlas("RandomBag", chest.PortraitTag);
        }
    }
}
