/*
 * Caches the tables by name and holds the lists that the server sends. A lookup in the other parts
 * of the class goes through RowIndex or directly to GameDataLoad, then to DatabaseLoad, which asks
 * the source only for a name it doesn't hold yet. The indexes compare the array they sorted with
 * the cached one, so dropping a table here is enough to have them sorted anew. Shop items are
 * merged by id into rows that stay in place, whereas packages and matching rules are replaced as
 * whole lists.
 */
namespace LateInnings;

/// <summary>
/// The game's tables. Each is read on the first question about it and then kept; the shop's products and the rules of
/// matchmaking come from the game server on top. Rows are shared with everybody who asks: nobody changes them.
/// </summary>
public sealed partial class DatabaseManager(ITableSource source) : Component, ManagerEventHandler
{
    private const string GameDatabase = "gamedatabase";

    /// <summary>
    /// The key is the table name without its bundle, so a name must be unique across bundles. A
    /// null value is kept as well: it marks a table that was asked for and not found, and saves
    /// asking the source again.
    /// </summary>
    private readonly Dictionary<string, BaseDataRecord?> dic_GameData = [];
    private readonly List<ShopPurchasableItemBaseData> shopPurchasableItemBaseDatas = [];
    private readonly List<ShopCashPurchasableItemData> shopCashPurchasableItemDatas = [];
    /// <summary>
    /// Replaced by each answer that brings a list, as are the matching rules, while the two item
    /// lists above only grow or have their rows overwritten.
    /// </summary>
    private List<PackageContainItemDto> shopCashPurchasablePackageDatas = [];
    private List<AdvancedMatchingRulesDto> advancedMatchingRulesDatas = [];

    public DatabaseManager()
        : this(new OpenBundles())
    {
    }

    /// <summary>The shop's lists have come from the server.</summary>
    public bool Updated { get; private set; }

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        if (manager_event == GameDefine.eEvent.DestroyManager)
            Node.Destroy();
    }

    /// <summary>A table of the game database, or null when it isn't there.</summary>
    public T? GameDataLoad<T>(string tableName) where T : BaseDataRecord => DatabaseLoad<T>(GameDatabase, tableName);

    public T? DatabaseLoad<T>(string bundleName, string tableName) where T : BaseDataRecord
    {
        if (!dic_GameData.TryGetValue(tableName, out var record))
        {
            // The entry is added after the read, so a read that throws leaves none behind and the
            // next question tries again.
            record = JsonHelper.ReadObject<T>(source.ReadTable(bundleName, tableName), $"table {tableName} of {bundleName}");
            dic_GameData.Add(tableName, record);
        }
        // A table cached under another record type gives null here and no exception, so a table
        // name has to be asked for with one type throughout.
        return record as T;
    }

    /// <summary>
    /// Makes the next question read the table anew; a name that isn't cached is ignored. Rows
    /// handed out earlier stay usable but belong to the old table.
    /// </summary>
    public void RemoveGameData(string tableName) => dic_GameData.Remove(tableName);

    /// <summary>Forgets every table, also those that were missing: what is there now is read anew.</summary>
    public void ClearGameData() => dic_GameData.Clear();

    public void UpdateShopCashPurchasablePackageData(PackageContainItemDto[]? items)
    {
        // Null keeps the earlier packages, yet Updated is still set below; an empty array clears
        // them.
        if (items != null)
            shopCashPurchasablePackageDatas = [.. items];
        Updated = true;
    }

    /// <summary>True when a product came that was not in the list before.</summary>
    public bool UpdateShopPurchasableItemBaseData(ShopPurchasableItemBaseDataDto[]? rows)
    {
        // Only growth of the list counts as news: with 3 products known, an answer with one of
        // them and a new one makes 4 and gives true, while a changed price alone gives false.
        // Products that the answer leaves out stay in the list.
        var count = shopPurchasableItemBaseDatas.Count;
        foreach (var row in rows ?? [])
        {
            var known = FindOrAdd(shopPurchasableItemBaseDatas, data => data.Idx == row.ShopPurchasableItemBaseDataId);
            // A row just added is blank, so its Idx must be set before the next search; otherwise
            // the same id would be added again. An id that comes twice in one answer overwrites
            // the first one's values.
            known.Idx = row.ShopPurchasableItemBaseDataId;
            known.NameId = row.NameId;
            known.ProductTag = row.ProductTag;
            known.ChargeCashType = row.ChargeCashType;
            known.ChargeCashAmount = row.ChargeCashAmount;
            known.BonusCashAmount = row.BonusCashAmount;
            known.PriceKrw = row.PriceKrw;
            known.IconTag = row.IconTag;
            known.TitleTextColor1 = row.TitleTextColor1;
            known.TitleTextColor2 = row.TitleTextColor2;
            known.BgColor1 = row.BgColor1;
            known.BgColor2 = row.BgColor2;
            known.EfficiencyValue10000 = row.EfficiencyValue10000;
            known.TotalSoldCount = row.TotalSoldCount;
            known.DailySoldCount = row.DailySoldCount;
        }
        return shopPurchasableItemBaseDatas.Count > count;
    }

    public void UpdateShopCashPurchasableItemData(ShopCashPurchasableItemDataDto[]? rows)
    {
        foreach (var row in rows ?? [])
        {
            var known = FindOrAdd(shopCashPurchasableItemDatas, data => data.Idx == row.ShopCashPurchasableItemDataId);
            known.Idx = row.ShopCashPurchasableItemDataId;
            // Points to the Idx of a row in shopPurchasableItemBaseDatas, as both are filled from
            // ShopPurchasableItemBaseDataId.
            known.BaseDataIdx = row.ShopPurchasableItemBaseDataId;
            // Keeps the low eight bits without an overflow exception: 257 would become 1.
            known.MarketType = unchecked((byte)row.MarketType);
            known.StoreProductId = row.ProductId;
            known.ChargeCashType = row.ChargeCashType;
            known.ChargeCashAmount = row.ChargeCashAmount;
            known.BonusCashAmount = row.BonusCashAmount;
            known.PriceKrw = row.PriceKRW;
            known.IconTag = row.IconTag;
            known.ProductSlot = row.ProductSlot;
            known.InStock = row.InStock;
        }
    }

    /// <summary>
    /// Copies the rules, so later changes to the caller's array don't reach the list. Null isn't
    /// accepted here, unlike in the shop updates.
    /// </summary>
    public void UpdateAdvancedMatchingRuleData(AdvancedMatchingRulesDto[] rules) => advancedMatchingRulesDatas = [.. rules];

    /// <summary>
    /// The caller fills the returned row in place, so T has to be a reference type; with a struct
    /// only a copy would change.
    /// </summary>
    private static T FindOrAdd<T>(List<T> rows, Predicate<T> isMeant) where T : new()
    {
        var found = rows.FindIndex(isMeant);
        if (found >= 0)
            return rows[found];
        rows.Add(new T());
        return rows[^1];
    }

    /// <summary>
    /// The pattern fails for null and for an empty array alike, so both give null without an index
    /// error.
    /// </summary>
    private static T? FirstOf<T>(T[]? rows) where T : class => rows is [var first, ..] ? first : null;

    private static T[]? NoneIfEmpty<T>(T[]? rows) => rows is { Length: > 0 } ? rows : null;
}
