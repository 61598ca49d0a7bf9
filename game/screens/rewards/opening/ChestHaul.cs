/*
 * Lists a chest's rewards three to a row, as the last step of an opening. ChestHaul.Show fills one
 * Ui_BagOpenRewardItem for each reward, resets the scroll position, and fades and shrinks the rows
 * into place. The indexes of cards already listed are kept from one Show to the next, for the mark
 * on new cards.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Everything that was in a chest, on shelves.</summary>
public class ChestHaul : Component
{
    private const int Columns = 3;
    private const int RowsInSight = 3;
    private const float FadeTime = 0.5f;

    public Figure OpenChest = null!;
    public ScrollView RewardScrollRect = null!;
    public Node ScrollBar = null!;

    /// <summary>A card is new in one list only.</summary>
    private readonly HashSet<int> NewCardIndexList = [];

    public RowList<Ui_BagOpenRewardItem> Rows => field ??= new(RewardScrollRect.Content!);

    public void Show(FigureData? chest, List<Reward> rewards)
    {
        OpenChest.Data = chest;
        Node.IsOn = true;
        // Add comes before IsNew, so each card is remembered, new or not. It returns false for an
        // index it has, so a second entry of the same card, here or in a later list, gets no mark.
        // Rewards 0, 3 and 6 begin a row.
        Rows.Fill(rewards, (row, reward, i) =>
            row.SetReward(reward, reward.IsCard && NewCardIndexList.Add(reward.Index) && reward.IsNew, i % Columns == 0));
        // Nine rewards fit in sight; from the tenth on the list scrolls.
        RewardScrollRect.Enabled = ScrollBar.IsOn = rewards.Count > Columns * RowsInSight;
        RewardScrollRect.Content!.Box.Place = Vector2.Zero;
        // Sets the starting look at once, so the rows aren't seen at full size before the change
        // begins.
        Fade(0);
        this.Change("fade", FadeTime, Fade).With(Ease.Out);
    }

    private void Fade(float share)
    {
        foreach (var row in Rows)
        {
            // From half to full opacity while the card shrinks from 1.2 to 1; halfway that is 0.75
            // and 1.1. The name keeps its size, as it isn't part of Card.
            row.SetCanvasGroupAlpha(float.Lerp(0.5f, 1, share));
            row.Card.LocalScale = new Vector3(float.Lerp(1.2f, 1, share));
        }
    }
}

/// <summary>One reward of a chest's result.</summary>
public class Ui_BagOpenRewardItem : UIItem
{
    public Group canvasGroup = null!;
    /// <summary>All but the name, which has no room to grow.</summary>
    public Node Card = null!;
    public RewardCard Face = null!;
    public Label TitleText = null!;
    public Node Seal = null!;
    public Label GetCountText = null!;
    public Node NewMark = null!;
    public Node Shelf = null!;
    public Node LegendLight = null!;
    public Color legendColor;

    public Group GetCanvasGroup() => canvasGroup;

    public void SetCanvasGroupAlpha(float alpha) => canvasGroup.Alpha = alpha;

    /// <param name="beginsRow">The first of a row carries its shelf.</param>
    public void SetReward(Reward reward, bool isNew, bool beginsRow)
    {
        Face.Show(reward);
        TitleText.Text = reward.Name;
        TitleText.Color = reward.Rarity == GameDefine.eCardRarity.Legendary ? legendColor : Color.White;
        GetCountText.Text = "X" + GameConfig.ChangeNumbertoKNumber(reward.Amount);
        (Seal.IsOn, NewMark.IsOn, Shelf.IsOn) = (reward.IsCard, isNew, beginsRow);
        LegendLight.IsOn = reward.Rarity == GameDefine.eCardRarity.Legendary;
    }
}
