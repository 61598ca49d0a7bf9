/*
 * Fills the reward table anew whenever the tab is shown, marks the row whose Idx equals the
 * player's current tier, and hands that row to the list as his own.
 */
namespace LateInnings;

/// <summary>All tiers with their rewards; the one that the player would get now is marked.</summary>
public class Ui_SurvivalInfoRewardTab : Component
{
    public RankedList list = null!;
    public Ui_SurvivalTierItem item = null!, topItem = null!, bottomItem = null!;

    public RowList<Ui_SurvivalTierItem> Rows => field ??= new(item);

    public void SetActive(bool show)
    {
        Node.IsOn = show;
        if (!show)
            return;
        var tier = (int)GameConfig.GetRealTimeTier(MainManager.MyInfo.Arena?.ultimateArenaRankInfo?.rank ?? 0, none: true);
        Rows.Fill(
            MainManager.Database.LoadUltimateArenaRankingData() ?? [], (row, data, _) => row.Initialize(data, data.Idx == tier));
        var own = Rows.FirstOrDefault(row => row.Data!.Idx == tier);
        // When no row matches, the top and bottom items keep what they showed before, and the list
        // gets null for its own row.
        if (own != null)
        {
            topItem.Initialize(own.Data!, isOwn: true);
            bottomItem.Initialize(own.Data!, isOwn: true);
        }
        list.JumpTo(null);
        list.SetOwnRow(own?.Node);
    }
}
