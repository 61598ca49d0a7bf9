using System.Numerics;

namespace LateInnings;

/// <summary>The season's milestones side by side, over a bar that tells how many matches the player has behind him.</summary>
public class SurvivalRoad : Component
{
    public ScrollRectController rewardRoad = null!;
    public Ui_SurvivalRewardItem rewardItem = null!;
    /// <summary>Holds the bar and the numbers, and moves with the cells.</summary>
    public Node pagination = null!;
    public Ui_SurvivalProgressPage rewardPage = null!;
    /// <summary>The bar's fill, and a rectangle like it that carries the count over the numbers.</summary>
    public Node progressFront = null!, progressEnd = null!;
    public Label progressPoint = null!;
    /// <summary>Stands in for the last milestone while that is out of sight.</summary>
    public Node finalReward = null!;
    public RewardView finalRewardItem = null!;
    public Label finalCount = null!;

    private int focusedPoint;

    public RowList<Ui_SurvivalRewardItem> Cells => field ??= new(rewardItem);

    private RowList<Ui_SurvivalProgressPage> Pages => field ??= new(rewardPage);

    public void Refresh()
    {
        var rows = MainManager.Database.LoadUltimateArenaPlayRewardData() ?? [];
        var played = MainManager.MyInfo.Arena?.userUltimateArenaDto?.battleCount ?? 0;
        Cells.Fill(rows, (cell, row, _) => cell.Initialize(row, played));
        Pages.Fill(rows, (page, row, _) => page.Initialize(row, played));
        pagination.IsOn = rows.Length > 0;
        if (rows is not [.., var last])
            return;
        // Who has reached them all finds the last, which waits to be claimed.
        focusedPoint = Array.FindIndex(rows, 1, row => played < row.PlayCount) is >= 0 and var next ? next : rows.Length - 1;
        finalRewardItem.Show(Reward.OfWire(last.RewardType, last.RewardValue, last.Amount));
        finalCount.Text = $"{last.PlayCount}";
        progressPoint.Text = $"{played}";
        progressEnd.IsOn = played <= last.PlayCount;
        var share = played > last.PlayCount
            ? rows.Length
            : 0.5f + ((float)played / Math.Max(1, last.PlayCount) * (rows.Length - 1));
        // The fill begins a screen to the left, so that no drag shows its end.
        progressFront.Box.Width = progressEnd.Box.Width = Node.Box.Width + (share * rewardItem.Node.Box.Width);
    }

    public void MoveToLatestPoint() => rewardRoad.GoToScreen(focusedPoint);

    public void OnClickFinalRewardButton() => rewardRoad.GoToBottom();

    protected override void LateStep()
    {
        var shift = rewardRoad.scrollRect.Content!.minX() - Node.minX();
        pagination.Box.Place = new Vector2(shift / Node.WorldScale.X, pagination.Box.Place.Y);
        finalReward.IsOn = Cells is [.., var last] && last.Node.minX() >= Node.maxX();
    }
}
