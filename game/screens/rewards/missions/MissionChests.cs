/*
 * Draws the chest part of the mission board from the player's mission data and the level tables.
 * MissionChests.Show decides between gauge and choice, then lets each MissionChest draw its skin
 * and texts, and Ui_MissionGauge the tokens. Nothing is kept between calls, so Show has to run
 * again after each change.
 */
namespace LateInnings;

/// <summary>
/// The head of the mission board: tokens around a chest, or with all six the choice between it and the next one.
/// </summary>
public class MissionChests : Component
{
    private const int LastLevel = 3;

    public Node CollectGroup = null!;
    public Ui_MissionGauge TokenCollect = null!;
    public MissionChest Collected = null!;
    public Node AbandonObject = null!;
    public Image ClaimMiniImage = null!;
    public Node ChoiceGroup = null!;
    public Node Choice = null!;
    public MissionChest CurrentBag = null!;
    public MissionChest NextBag = null!;
    public MissionChest FinalBag = null!;

    /// <summary>
    /// Wraps the chest's index as a reward of one bag, because the picture is looked up through
    /// Reward.
    /// </summary>
    public static Sprite? PictureOf(int chest) => new Reward(GameDefine.PurchasedItemType.GachaBagByBase, chest, 1).FindPicture();

    public void Show()
    {
        var (player, tables) = (MainManager.MyInfo, MainManager.Database);
        // Without chest data the board stays as it was last drawn.
        if (player.GetMissionChestData() is not { } chest)
            return;
        ChoiceGroup.IsOn = Ui_MissionRewardPopup.IsGaugeFull;
        CollectGroup.IsOn = !ChoiceGroup.IsOn;
        TokenCollect.SetValue(player.GetCurrentMissionToken());
        AbandonObject.IsOn = Ui_MissionRewardPopup.CanAbandon;
        ClaimMiniImage.Sprite = PictureOf(player.GetMissionAbandonChestDataIndex());

        // Compares chest indexes, not levels, so it relies on the last level's chest having the
        // highest index. If that level's row is missing the comparison is false and the choice is
        // shown.
        FinalBag.Node.IsOn = chest.Idx >= tables.LoadMissionRewardLevelDataByLevel(LastLevel)?.ChestDataIdx;
        Choice.IsOn = !FinalBag.Node.IsOn;
        // A level's row names the level it advances to, and that level's row names the chest. A
        // gap anywhere in this chain ends as index 0.
        var nextLevel = tables.LoadMissionRewardLevelDataByLevel(player.GetMissionLevel())?.AdvanceLevel ?? 0;
        NextBag.Show(tables.LoadGachaBagBaseData(tables.LoadMissionRewardLevelDataByLevel(nextLevel)?.ChestDataIdx ?? 0));
        foreach (var view in (MissionChest[])[Collected, CurrentBag, FinalBag])
            view.Show(chest);
    }
}

/// <summary>A chest of the mission board, with its name and the stadium whose cards it holds.</summary>
public class MissionChest : Component
{
    public Figure Bag = null!;
    public Label BagName = null!;
    public Label BagStadium = null!;

    public void Show(GachaBagBaseData? chest)
    {
        var texts = MainManager.Localization;
        // The board is redrawn at each mission update, so the figure gets its data only when the
        // skin is another one.
        if (ChestSkins.Of(chest) is var skin && skin != Bag.Data)
            Bag.Data = skin;
        BagName.Text = chest == null ? "" : texts.GetUILocalizedValue(chest.NameId, BagName);
        // Comes from the player's last open stadium and not from the chest, so it reads the same
        // on each of them.
        BagStadium.Text =
            GameConfig.StringFormat(
                texts.GetUILocalizedValue("BagPu_Stadium", BagStadium), MainManager.MyInfo.GetMyFinalOpenStadium());
    }
}

/// <summary>Shows as many of its units as there are tokens.</summary>
public class Ui_MissionGauge : Component
{
    public List<Node> units = [];

    public void SetValue(int value)
    {
        // With a value of 4 the units 0 to 3 are on; a value above the number of units lights them
        // all.
        for (var i = 0; i < units.Count; i++)
            units[i].IsOn = i < value;
    }
}
