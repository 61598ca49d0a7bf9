/*
 * Fills one of three layouts of a panel: batter beside pitcher, the batter alone, or the pitcher
 * alone. Each of the three entry methods first lets ShowOnly switch the layouts and then fills the
 * one that is on. BallPlayManager's bMyTurn decides whose records are looked up through
 * RecordUtil; the other side gets a fixed row. Created writes the names of the stats, and later
 * calls only replace the values. Names and values meet their labels by position, so the rows of
 * the table and the arrays here must keep one order.
 */
namespace LateInnings;

/// <summary>Introduces the batter, the pitcher, or both side by side.</summary>
public class UI_IngameBatterAndPitcher : Component
{
    private const int HitterType = 1, PitcherType = 2, MatchScreen = 1;

    // Nobody knows the records of the other side: these stand in for them.
    private static readonly string[] usualHitter = ["30", ".253", ".887", "5", "12", "5"];
    /// <summary>
    /// Has the order of PitcherRecords, so 2.01 stands where GetEra would put its text; a change to
    /// one order has to be made in both.
    /// </summary>
    private static readonly string[] usualPitcher = ["0", "0", "2.01", "30", "20", "30"];

    public Node HitterAndPitcherObj = null!;
    public PlayerIntroduction OnlyHitterObj = null!, OnlyPitcherObj = null!;
    public Ui_IngamePlayerCard PitcherCard = null!, HitterCard = null!;
    public Label LineupCount1 = null!, bLevelValue = null!, pLevelValue = null!;
    public Image bLevelSpr = null!, pLevelSpr = null!;
    public Label[] HitterStatsNameText = [], HitterStatsValueText = [], PitcherStatsNameText = [], PitcherStatsValueText = [];
    /// <summary>Of the level badges, by rarity.</summary>
    public Color[] colorValue = [];
    public Color pitchingColor, hittingColor;

    private static bool IsBatting => BallPlayManager.GetInstance!.bMyTurn;

    /// <summary>
    /// The count starts at 0, so a count of 0 gives place 1.
    /// </summary>
    private static int PlaceInOrder => BallPlayManager.Teams.GetLineupCount() + 1;

    public void SetHitterAndPitcher(
        BattleCardItemDto? PitcherItem, BattleCardItemDto? HitterItem, CPlayer pitcher, CPlayer batter)
    {
        ShowOnly(HitterAndPitcherObj);
        ShowLevel(pLevelSpr, pLevelValue, pitcher);
        ShowLevel(bLevelSpr, bLevelValue, batter);
        LineupCount1.Text = PlayerIntroduction.Numbered(PlaceInOrder, LineupCount1);
        // A null item becomes a null info, which leaves the card as it was, while the rating and
        // colour passed here go unused.
        PitcherCard.SetIngamePlayerCard(
            Ui_IngamePlayerCard.InfoOf(PitcherItem), "TeampowerPU.Pitching", pitcher.pitherRating, pitchingColor);
        HitterCard.SetIngamePlayerCard(
            Ui_IngamePlayerCard.InfoOf(HitterItem), "Stats.Hitting", batter.offenseRating, hittingColor);
        // Only one side is looked up: at bat the hitter's records and the usual pitcher, in the
        // field the other way round. A missing item is looked up as card 0.
        SetStatsValue(
            IsBatting ? HitterRecords(HitterItem?.cardDataIndex ?? 0) : usualHitter,
            IsBatting ? usualPitcher : PitcherRecords(PitcherItem?.cardDataIndex ?? 0));
    }

    public void SetOnlyHitter(BattleCardItemDto? HitterItem)
    {
        ShowOnly(OnlyHitterObj.Node);
        OnlyHitterObj.Show(HitterItem, isMine: IsBatting, PlaceInOrder);
    }

    public void SetOnlyPitcher(BattleCardItemDto? PitcherItem)
    {
        ShowOnly(OnlyPitcherObj.Node);
        // The pitcher is ours just when we aren't batting, and null stands for having no place in
        // the order.
        OnlyPitcherObj.Show(PitcherItem, isMine: !IsBatting, placeInOrder: null);
    }

    public void SetStatsValue(string[] hitter, string[] pitcher)
    {
        // Zip ends at the shorter of the two, so labels beyond the six values keep their text and
        // surplus values are dropped.
        foreach (var (label, value) in HitterStatsValueText.Zip(hitter).Concat(PitcherStatsValueText.Zip(pitcher)))
            label.Text = value;
    }

    protected override void Created()
    {
        SetStatsName(HitterStatsNameText, HitterType);
        SetStatsName(PitcherStatsNameText, PitcherType);
    }

    private static void SetStatsName(Label[] labels, int cardType)
    {
        // A table without rows for this type leaves the labels untouched, while a row whose base
        // data is missing passes on an empty key.
        foreach (var (label, row) in labels.Zip(MainManager.Database.LoadCardStatsDatas(cardType, MatchScreen) ?? []))
            label.ShowText(MainManager.Database.LoadCardStatsBaseData(row.StatsIdx)?.NameId ?? "");
    }

    private static string[] HitterRecords(int card) =>
    [
        RecordUtil.GetH(card, false), RecordUtil.GetAvg(card, false), RecordUtil.GetOps(card, false),
        RecordUtil.GetHR(card, false), RecordUtil.GetRBI(card, false), RecordUtil.GetSteal(card, false),
    ];

    private static string[] PitcherRecords(int card) =>
    [
        RecordUtil.GetWin(card, false), RecordUtil.GetLose(card, false), RecordUtil.GetEra(card, false),
        RecordUtil.GetG(card, false), RecordUtil.GetIP(card, false), RecordUtil.GetPSO(card, false),
    ];

    private void ShowLevel(Image badge, Label level, CPlayer player)
    {
        // IndexOf gives 0 to 3, so colorValue needs four colours, from common to legendary.
        badge.Color = colorValue[PlayerPortraits.IndexOf(player.rarity)];
        level.ShowNumber(player.curLevel);
    }

    private void ShowOnly(Node shown)
    {
        // Visits all three nodes, so whichever layout was on before goes off without being
        // remembered.
        foreach (var layout in (ReadOnlySpan<Node>)[HitterAndPitcherObj, OnlyHitterObj.Node, OnlyPitcherObj.Node])
            layout.IsOn = layout == shown;
    }
}
