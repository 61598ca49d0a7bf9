/*
 * Defines the messages for buying things, with store payments kept apart from the shop's other
 * purchases. A store payment takes two steps: PurchaseBeginRequest describes the product and price
 * and gets a PurchaseId, then PurchaseEndRequset returns that id with the order and receipt to
 * obtain the purchased items. The other shop requests are single calls, whose results can return
 * user data, items or both.
 */
namespace LateInnings;

public class PurchaseBeginRequest
{
    public int OSType;
    public int MarketType;
    public string ProductID = "";
    /// <summary>
    /// Refers by id to a ShopCashPurchasableItemDataDto, the row that also holds the product id and
    /// market.
    /// </summary>
    public int ShopCashPurchasableItemDataId;
    public string Currency = "";
    public double Price;
    public double PriceKRW;
}

public class PurchaseBeginResponse : PascalReply<PurchaseBeginResult>;

public class PurchaseBeginResult
{
    public long PurchaseId;
}

public class PurchaseEndRequset
{
    /// <summary>
    /// Has to be the id from PurchaseBeginResult, since it ties the payment to the purchase that
    /// was begun.
    /// </summary>
    public long PurchaseId;
    public string OrderId = "";
    public string OrderToken = "";
    public string Receipt = "";
}

public class PurchaseEndResponse : PascalReply<PurchaseEndResult>;

/// <summary>
/// Is itself a PascalReply inside a PascalReply envelope, so both Success flags need checking
/// before the items are used.
/// </summary>
public class PurchaseEndResult : PascalReply
{
    public PurchasedItemEntry[]? PurchasedItems;
    public UserDto? User;
    public GachaRewardResult[]? BagRewards;
    public CardItemDto[]? CardItems;
    public ConsumableItemDto[]? ConsumableItems;
    public BallItemDto[]? BallItems;
    public MissionItemDto[]? UpdatedMissionItems;
    public UserTicketDto[]? UpdatedTickets;
    /// <summary>The pass of a season that is over by now: its rewards came by letter.</summary>
    public bool IsOfLastSeason;
}

public class PurchasedItemEntry
{
    public int PurchasedItemType;
    public int PurchasedItemParam1;
    public int PurchasedItemParam2;
}

public class PurchaseAddCountRequset
{
    public int ShopCashPurchasableItemDataId;
}

/// <summary>
/// Adds nothing to PascalReply: the success flag and error code are the whole answer.
/// </summary>
public class PurchaseAddCountResponse : PascalReply;

public class ShopBuyDailyCardRequest
{
    public int SlotIdx;
}

public class ShopFreeDailyCardRequest;

public class ResetDailyCardByGemRequest;

public class ShopExchangeCoinRequest
{
    public int shopExchangeItemDataId;
}

public class ShopBuyChestRequest
{
    public int ShopChestItemDataId;
}

public class ShopBuyConsumableItemRequest
{
    public int consumableItemDataId;
    public int bundleType;
}

public class ShopBuyLuckyBatRequest
{
    public int ShopLuckyDrawDataId;
}

public class ShopPopupCreateRequest
{
    public int PopupIdx;
}

public class BuyDailyCardResult
{
    public UserDto? user;
    public CardItemDto? cardItem;
    public DailyCardItemDto? DailyCard;
    public MissionItemDto[]? updatedMissionItems;
}

/// <summary>
/// Has no user field, unlike BuyDailyCardResult, so a caller cannot refresh the user data from it.
/// </summary>
public class FreeDailyCardResult
{
    public CardItemDto? cardItem;
    public MissionItemDto[]? updatedMissionItems;
}

public class ResetDailyCardByGemResponse : PascalReply
{
    public DailyCardItemDto? DailyCardItem;
    public UserDto? User;
}

public class ExchangeCoinResult
{
    public UserDto? user;
}

public class BuyChestResponse : CamelReply
{
    /// <summary>
    /// A byte here but an int in the mission chest answers, so this one is limited to 0 to 255.
    /// </summary>
    public byte leagueBonusPercent;
    public GachaRewardEntry[]? reward;
    public CardItemDto[]? cardItems;
    public ConsumableItemDto[]? consumableItems;
    public BallItemDto[]? ballItems;
    public UserDto? user;
    public MissionItemDto[]? updatedMissionItems;
}

public class BuyConsumableItemResult
{
    public UserDto? user;
    public ConsumableItemDto? consumableItem;
    /// <summary>
    /// Nullable like consumableItem, so a caller has to test which of the two came back.
    /// </summary>
    public BallItemDto? ballItem;
}

public class BuyLuckyBatResult
{
    public UserDto? user;
    public ConsumableItemDto[]? consumableItems;
}

public class ShopPopupCreateResponse : CamelReply;
