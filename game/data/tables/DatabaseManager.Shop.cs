/*
 * Finds what the shop sells and which matchmaking rule applies. Exchange items, the lucky draw,
 * chests and consumables come from tables; store products, packages and rules come from lists that
 * this manager keeps. The list of products is filled from its table by the
 * LoadShopCashPurchasableItemDatas without parameters; the searches by number or store id only
 * read it. The rule for a deck's level depends on the order of its list: with conditions 1, 10 and
 * 20, level 15 gets the rule of 10.
 */
namespace LateInnings;

// What the shop sells, and the rules of matchmaking: tables where the game has them, else lists of the server.
public sealed partial class DatabaseManager
{
    private readonly RowIndex<ShopChestItemDataRecord, ShopChestItemData, int> shopChests =
        new("ShopChestItemData", table => table.ShopChestItemData, row => row.Idx);
    /// <summary>
    /// DataIdx is the number of the chest that is sold, while Idx is that of the offer, so the
    /// table has an index for each.
    /// </summary>
    private readonly RowIndex<ShopChestItemDataRecord, ShopChestItemData, int> shopChestsByKind =
        new("ShopChestItemData", table => table.ShopChestItemData, row => row.DataIdx);
    /// <summary>
    /// Bats and balls share one table, and a bat and a ball may have the same DataIdx. The flag
    /// keeps them apart: bat 7 has the key (true, 7), and a row that isn't a bat has (false, 7).
    /// Lookups therefore pass true.
    /// </summary>
    private readonly RowIndex<ShopConsumableItemDataRecord, ShopConsumableItemData, (bool, int)> shopBats =
        new("ShopConsumableItemData", table => table.ShopConsumableItemData, row => (row.IsBat(), row.DataIdx));
    private readonly RowIndex<ShopConsumableItemDataRecord, ShopConsumableItemData, (bool, int)> shopBalls =
        new("ShopConsumableItemData", table => table.ShopConsumableItemData, row => (row.IsBall(), row.DataIdx));

    public ShopExchangeItemData[]? LoadShopExchangeItemDatas() =>
        GameDataLoad<ShopExchangeItemDataRecord>("ShopExchangeItemData")?.ShopExchangeItemData;

    public ShopLuckyDrawBaseDataData? LoadShopLuckyDrawBaseData() =>
        FirstOf(GameDataLoad<ShopLuckyDrawBaseDataRecord>("ShopLuckyDrawBaseData")?.ShopLuckyDrawBaseData);

    public ShopChestItemData[]? LoadShopChestItemDatas() => shopChests.Rows(this);

    public ShopChestItemData? LoadShopChestItemData(int index) => shopChests.First(this, index);

    public ShopChestItemData? LoadShopChestItemDataByDataIndex(int dataIndex) => shopChestsByKind.First(this, dataIndex);

    /// <summary>
    /// Rows gives the entire table, balls included, since the key sorts nothing out; hence the
    /// filter. A table without bats gives an empty array, one without rows to give null.
    /// </summary>
    public ShopConsumableItemData[]? LoadShopConsumableBatItemDatas() =>
        shopBats.Rows(this)?.Where(row => row.IsBat()).ToArray();

    public ShopConsumableItemData[]? LoadShopConsumableBallItemDatas() =>
        shopBalls.Rows(this)?.Where(row => row.IsBall()).ToArray();

    public ShopConsumableItemData? LoadShopConsumableBatItemData(int batIndex) => shopBats.First(this, (true, batIndex));

    public ShopConsumableItemData? LoadShopConsumableBallItemData(int ballIndex) => shopBalls.First(this, (true, ballIndex));

    /// <summary>Every product of the store: the table's until the server has sent its own.</summary>
    public ShopCashPurchasableItemData[]? LoadShopCashPurchasableItemDatas()
    {
        // An empty list is the sign that no products have arrived yet. Once it has rows, the table
        // isn't read again here.
        if (shopCashPurchasableItemDatas.Count == 0)
        {
            var table = GameDataLoad<ShopCashPurchasableItemDataRecord>("ShopCashPurchasableItemData");
            // Nothing was added, so a later call tries the table again.
            if (table == null)
                return null;
            shopCashPurchasableItemDatas.AddRange(table.ShopCashPurchasableItemData);
        }
        // Hands out a copy, so callers can't add to or reorder the list that the searches use.
        return [.. shopCashPurchasableItemDatas];
    }

    /// <summary>
    /// Doesn't load the table itself. While the list is empty it gives null, even for a product
    /// that the table has.
    /// </summary>
    public ShopCashPurchasableItemData? LoadShopCashPurchasableItemDatas(int index) =>
        shopCashPurchasableItemDatas.Find(row => row.Idx == index);

    public ShopCashPurchasableItemData? LoadShopCashPurchasableItemDatas(string storeProductId) =>
        shopCashPurchasableItemDatas.Find(row => row.StoreProductId == storeProductId);

    /// <summary>
    /// Both numbers must fit, so a product's number under another base gives null.
    /// </summary>
    public ShopCashPurchasableItemData? LoadShopCashPurchasableItemDataByBaseIdx(int baseIndex, int index) =>
        shopCashPurchasableItemDatas.Find(row => row.Idx == index && row.BaseDataIdx == baseIndex);

    /// <summary>
    /// Only 1 to 4 are cast to the enum. A 3 comes through as it is; 0, 5 or an unknown product
    /// gives MAX, which callers have to treat as no known kind.
    /// </summary>
    public GameDefine.ChargeCashType LoadShopCashPurchasableChargeCashType(string storeProductId) =>
        LoadShopCashPurchasableItemDatas(storeProductId)?.ChargeCashType is >= 1 and <= 4 and var type
            ? (GameDefine.ChargeCashType)type
            : GameDefine.ChargeCashType.MAX;

    /// <summary>
    /// Searches the list of base items, which nothing here fills, so the answer is null until it
    /// holds the row.
    /// </summary>
    public ShopPurchasableItemBaseData? LoadShopCashPurchaseableItemBaseData(int index) =>
        shopPurchasableItemBaseDatas.Find(row => row.Idx == index);

    /// <summary>What a package holds, in the order of its screens or of its contents.</summary>
    public List<ShopCashPurchasablePackageData> LoadShopCashPurchasablePackageData(int groupIndex, bool viewOrder) =>
        [.. shopCashPurchasablePackageDatas
            .Where(item => item.PackageGroupId == groupIndex && (item.ItemParam1 != 0 || item.ItemParam2 != 0))
            .OrderBy(item => viewOrder ? item.ViewOrder : item.GroupContentsId)
            .Select(item => new ShopCashPurchasablePackageData
            {
                PackageGroupIdx = item.PackageGroupId,
                GroupContentsIdx = item.GroupContentsId,
                ItemType = item.ItemType,
                ItemParam1 = item.ItemParam1,
                ItemParam2 = item.ItemParam2,
                SpriteTag = item.SpriteTag,
                ViewOrder = item.ViewOrder,
            })];

    /// <summary>The last rule of a stadium that the deck's level reaches.</summary>
    public AdvancedMatchingRulesDto? GetAdvancedMatchingRule(int stadium, int deckLevel) =>
        advancedMatchingRulesDatas.FindLast(rule => rule.StadiumGroupIdx == stadium && rule.DeckLvCondition <= deckLevel);

    /// <summary>
    /// Picks a rule by its own number, whatever the stadium or deck level. The number of arguments
    /// alone tells the two overloads apart.
    /// </summary>
    public AdvancedMatchingRulesDto? GetAdvancedMatchingRule(int ruleIndex) =>
        advancedMatchingRulesDatas.Find(rule => rule.Idx == ruleIndex);
}
