/*
 * Splits the gear by kind, sorts each group by its own setting and fills one grid per kind, under
 * the total refund value. The row lists are made at the first call and filled again at later ones.
 */
namespace LateInnings;

/// <summary>The player's gear, a group for each kind, below what all of it is worth.</summary>
public class GearCollection : Component
{
    public Label TotalGearRefundValueText = null!;
    /// <summary>By kind of gear; each stands below its heading.</summary>
    public Node[] GearCollectionList = [];
    public Ui_Deck.HitterCollectionSort GloveSort, SpikeSort, HelmetSort, ProtectorSort, StaffSort, FitnessSort;

    private RowList<Ui_GearDeckItem>[]? groups;

    public Signal RefundAsked { get; } = new();

    public Signal NoticeAsked { get; } = new();

    public void SetGearCollectionList(List<GearInfo> gear, Action<Ui_GearDeckItem> clicked)
    {
        TotalGearRefundValueText.Text = DeckTexts.Number(GameConfig.CalcGearRefundTotalGems());
        groups ??= Array.ConvertAll(GearCollectionList, static grid => new RowList<Ui_GearDeckItem>(grid));
        Ui_Deck.HitterCollectionSort[] sorts = [GloveSort, SpikeSort, HelmetSort, ProtectorSort, StaffSort, FitnessSort];
        // A kind without pieces yields an empty group, and gear without data lands under null,
        // which no grid shows.
        var byKind = gear.ToLookup(static piece => piece.GearData?.GetGearPosition());
        // The number picks the grid, the sort and the eGearPosition alike, so their orders must
        // agree, and there can be at most six grids.
        for (var kind = 0; kind < groups.Length; kind++)
        {
            var pieces = CollectionOrder.SetGearSortCollection(sorts[kind], byKind[(GameDefine.eGearPosition)kind]);
            // The parent holds the heading too, so an empty group vanishes whole.
            GearCollectionList[kind].Parent!.IsOn = pieces.Count > 0;
            groups[kind].Fill(pieces, (item, piece, _) => item.SetGear(piece, clicked));
        }
    }

    private void OnClickGearRefundButton() => RefundAsked.Send();

    private void OnClickRefundInfoButton() => NoticeAsked.Send();
}
