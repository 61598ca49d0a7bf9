namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_BuyDailyCard(int SlotIdx) { }

    public void RES_BuyDailyCard(object[] parameter) { }

    public void REQ_FreeDailyCard() { }

    public void RES_FreeDailyCard(object[] parameter) { }

    public void REQ_ResetDailyCardByGem() { }

    public void RES_ResetDailyCardByGem(object[] parameter) { }

    public void REQ_ExchangeCoin(int shopExchangeItemDataId) { }

    public void RES_ExchangeCoin(object[] parameter) { }

    public void REQ_BuyChest(int shopChestItemDataId, int bagDataId, int shopCashPurchasableItemDataId) { }

    public void RES_BuyChest(object[] parameter) { }

    public void REQ_BuyConsumableProduct(int consumableItemDataId, int itemIndex, int bundleType) { }

    public void RES_BuyConsumableProduct(object[] parameter) { }

    public void REQ_BuyLuckyBatProduct(int shopLuckyDrawDataId) { }

    public void RES_BuyLuckyBatProduct(object[] parameter) { }

    public void REQ_ShopProductCreate(int PopupIdx) { }

    public void RES_ShopProductCreate(object[] parameter) { }

    public void REQ_ShopEnter() { }

    public void RES_ShopEnter(object[] parameter) { }

    public Ui_PackageOpenDirection.DirectionInfo? CreateDirectionInfo(long amount, int batIndex, string imageTag) => null;
}
