/*
 * Looks up bats, balls and gear with their abilities, levels and refunds, and works out how many
 * gems a piece of gear is worth. The lookups pass a key to a RowIndex field; two tables of gear
 * have two indexes each, because they are searched by different keys. GetGearRefund joins two
 * refund rows with CountGearCopies, which in turn reads the gear's level rows one by one.
 */
namespace LateInnings;

// Bats, balls and gear.
public sealed partial class DatabaseManager
{
    private readonly RowIndex<BatBaseDataRecord, BatBaseData, int> bats =
        new("BatBaseData", table => table.BatBaseData, row => row.Idx);
    private readonly RowIndex<BatAbilityBaseDataRecord, BatAbilityBaseData, int> batAbilities =
        new("BatAbilityBaseData", table => table.BatAbilityBaseData, row => row.Idx);
    private readonly RowIndex<BallBaseDataRecord, BallBaseData, int> balls =
        new("BallBaseData", table => table.BallBaseData, row => row.Idx);
    private readonly RowIndex<BallAbilityBaseDataRecord, BallAbilityBaseData, int> ballAbilities =
        new("BallAbilityBaseData", table => table.BallAbilityBaseData, row => row.Idx);
    private readonly RowIndex<BallAbilityLevelDataRecord, BallAbilityLevelData, (int, int)> ballAbilityLevels =
        new("BallAbilityLevelData", table => table.BallAbilityLevelData, row => (row.Idx, row.Level));
    private readonly RowIndex<GearBaseDataRecord, GearBaseData, int> gear =
        new("GearBaseData", table => table.GearBaseData, row => row.Idx);
    /// <summary>
    /// Many pieces of gear can share a card type, so this index serves a search for a list, while
    /// the one above finds a piece by its own number.
    /// </summary>
    private readonly RowIndex<GearBaseDataRecord, GearBaseData, int> gearByCardType =
        new("GearBaseData", table => table.GearBaseData, row => row.CardType);
    private readonly RowIndex<GearLevelBalanceDataRecord, GearLevelBalanceData, int> gearLevels =
        new("GearLevelBalanceData", table => table.GearLevelBalanceData, row => row.Idx);
    private readonly RowIndex<GearLevelBalanceDataRecord, GearLevelBalanceData, (int, int)> gearByLevel =
        new("GearLevelBalanceData", table => table.GearLevelBalanceData, row => (row.Idx, row.Level));
    /// <summary>
    /// Refunds are keyed by rarity as the table writes it, so lookups must convert the game's
    /// rarity first.
    /// </summary>
    private readonly RowIndex<GearUpgradeRefundDataRecord, GearUpgradeRefundData, (int, int)> gearUpgradeRefunds =
        new("GearUpgradeRefundData", table => table.GearUpgradeRefundData, row => (row.Rarity, row.Level));
    private readonly RowIndex<GearQuantityRefundDataRecord, GearQuantityRefundData, int> gearQuantityRefunds =
        new("GearQuantityRefundData", table => table.GearQuantityRefundData, row => row.Rarity);

    /// <summary>
    /// Passes the rows through NoneIfEmpty, as the lists of balls and ball levels do; the list of
    /// gear is handed on as it comes.
    /// </summary>
    public BatBaseData[]? LoadAllBatBaseData() => NoneIfEmpty(bats.Rows(this));

    public BatBaseData? LoadBatBaseData(int index) => bats.First(this, index);

    /// <summary>
    /// The type given here is matched against the row's Idx.
    /// </summary>
    public BatAbilityBaseData? LoadBatAbilityBaseData(short type) => batAbilities.First(this, type);

    public BallBaseData[]? LoadAllBallBaseData() => NoneIfEmpty(balls.Rows(this));

    public BallBaseData? LoadBallBaseData(int index) => balls.First(this, index);

    public BallAbilityBaseData? LoadBallAbilityBaseData(short type) => ballAbilities.First(this, type);

    public BallAbilityLevelData[]? LoadAllBallLevelData() => NoneIfEmpty(ballAbilityLevels.Rows(this));

    public BallAbilityLevelData? LoadBallAbilityLevelData(short type, int level) => ballAbilityLevels.First(this, (type, level));

    public GearBaseData[]? LoadAllGearBaseData() => gear.Rows(this);

    public GearBaseData? LoadGearBaseData(int index) => gear.First(this, index);

    public List<GearBaseData>? LoadGearBaseDataByCardType(int cardType) => gearByCardType.All(this, cardType)?.ToList();

    public GearLevelBalanceData? LoadGearLevelBalanceData(int index, int level) => gearByLevel.First(this, (index, level));

    public GearLevelBalanceData[]? LoadGearLevelBalanceData(int index) => gearLevels.All(this, index)?.ToArray();

    /// <summary>
    /// Rarities.ToTable turns the enum into the table's number; a plain cast in its place could
    /// look under another rarity.
    /// </summary>
    public GearUpgradeRefundData? LoadGearUpgradRefundData(GameDefine.eCardRarity rarity, int level) =>
        gearUpgradeRefunds.First(this, (Rarities.ToTable(rarity), level));

    public GearQuantityRefundData? LoadGearQuantityRefundData(GameDefine.eCardRarity rarity) =>
        gearQuantityRefunds.First(this, Rarities.ToTable(rarity));

    /// <summary>Gems for a piece of gear: its level, and every copy that ever went into it.</summary>
    public int GetGearRefund(GearBaseData row, int level, int copies)
    {
        // Both rows are needed. If either is missing the refund is 0, not a part of the sum.
        if (LoadGearQuantityRefundData(row.GetGearRarity()) is not { } quantity
            || LoadGearUpgradRefundData(row.GetGearRarity(), level) is not { } upgrade)
            return 0;
        // With 2 gems a copy, 35 copies counted and 100 gems for the level, this gives 2 * 35 +
        // 100 = 170.
        return (quantity.RefundGemCost * CountGearCopies(row, level, copies)) + upgrade.RefundGemCost;
    }

    /// <summary>The spare copies and all that went into the levels so far.</summary>
    public int CountGearCopies(GearBaseData row, int level, int copies)
    {
        // The row of a level holds the price of leaving it, so the current level's row isn't
        // counted. From start level 1 to level 3, with prices of 10 and 20 and 5 spare copies, the
        // sum is 5 + 10 + 20 = 35. A missing row adds 0.
        for (int used = row.StartLevel; used < level; used++)
            copies += LoadGearLevelBalanceData(row.Idx, used)?.LvupExp ?? 0;
        // At the start level or below it the loop doesn't run, and the spare copies come back
        // unchanged.
        return copies;
    }
}
