using System.Globalization;

namespace LateInnings;

/// <summary>
/// A purchase for money: the game server gives it a number, the store takes the payment, and the game server hears of that
/// and delivers. Until it has, the payment is kept in <see cref="PaidPurchases"/>.
/// </summary>
public partial class NetworkManager
{
    private const int PhoneSystem = 2;

    /// <summary>Seconds in which a lobby that has just opened belongs to the player: he may want to play at once.</summary>
    private const float LobbyPause = 2;

    private static bool IsShowingGoods =>
        MainManager.UI.GetOpenWindow<Ui_PackageOpenDirection>() != null
        || MainManager.UI.GetOpenWindow<Ui_BagOpenDirection>() != null
        || MainManager.UI.GetOpenWindow<Ui_RewardAcquisitionDirection>() != null;

    /// <summary>The player is in a match, or on his way there or back.</summary>
    private bool IsAwayFromLobby =>
        IsMatchUnderWay || GameConfig.isLoading || IsAsking(RES_MatchMaking) || IsAsking(RES_EventGameStart);

    /// <summary>The player wants a product of the store. A guest is first asked whether he wants to link his account.</summary>
    /// <param name="tag">Names the button in the statistics.</param>
    public void InAppProcess(string? tag, string productId, int itemDataIndex)
    {
        if (MainManager.UI.GetOpenWindow<Ui_RewardAcquisitionDirection>() != null)
            return;
        tag = tag?.Replace(" ", "");
        if (MainManager.Platform.isGuestLogin())
            AskGuest(tag, productId, itemDataIndex);
        else
            IAPProcess(tag, productId, itemDataIndex);
    }

    public void InAppProcessByPackage(string productId, int itemDataIndex) =>
        InAppProcess("BuyClick_Popup", productId, itemDataIndex);

    /// <summary>Begins the purchase, within the monthly limit where the law has one.</summary>
    public void IAPProcess(string? tag, string productId, int itemDataIndex)
    {
        // Who has paid for all that he can have doesn't pay again because the server didn't take that in.
        if (IsAllPaid(productId) && MainManager.IAP.TellAgain(productId))
            return;
        if (MainManager.IAP.GetProductData(productId) is not { } product)
            return;
        if (!GameConfig.isJapanese)
            Begin();
        else if (!AskWithinLimit(product.price, Begin, () => IAPProcess(tag, productId, itemDataIndex)))
            return;

        var tables = MainManager.Database;
        if (!string.IsNullOrEmpty(tag) && tables.LoadShopCashPurchasableItemDatas(itemDataIndex) is { } row
            && tables.LoadShopCashPurchaseableItemBaseData(row.BaseDataIdx) is { } named)
            ShopLog.Tell(tag, named.NameId);

        void Begin() => REQ_PurchaseBegin(
            PhoneSystem, IAPManager.Market, productId, itemDataIndex, product.currency, (double)product.price,
            product.currency == "KRW" ? (double)product.price : 0);
    }

    public void REQ_PurchaseBegin(
        int osType, int marketType, string productId, int shopCashPurchasableItemDataId, string currency, double price,
        double priceKRW)
    {
        var request = new PurchaseBeginRequest
        {
            OSType = osType,
            MarketType = marketType,
            ProductID = productId,
            ShopCashPurchasableItemDataId = shopCashPurchasableItemDataId,
            Currency = currency,
            Price = price,
            PriceKRW = priceKRW,
        };
        isInAppProcess = true;
        Queue(
            RES_PurchaseBegin, (answered, failed) => DVRNNetworkServices.PurchaseBegin(request, answered, failed),
            (status, text) =>
            {
                isInAppProcess = false;
                OpenNetworkErrorPopup(status, text);
            },
            productId);
    }

    public void RES_PurchaseBegin(object[] parameter)
    {
        if (Read<PurchaseBeginResponse>(parameter) is not { Success: true, Result: { } result })
        {
            isInAppProcess = false;
            Tell("PopupTitle.IapFail", Texts.GetUILocalizedValue("PopupBody.IapFail"));
            return;
        }
        isInAppProcess = true;
        MainManager.SendEvent(
            GameDefine.eEvent.BuyIAPProduct,
            new GameDefine.EventParam
            {
                strValue = [(string)parameter[1], result.PurchaseId.ToString(CultureInfo.InvariantCulture)],
            });
    }

    /// <param name="isAsked">The player waits for it just now, and hears also of a refusal.</param>
    public void REQ_PurchaseEnd(
        long purchaseId, string orderId, string orderToken, string receipt, string productId, bool isAsked = false)
    {
        var request = new PurchaseEndRequset
        {
            PurchaseId = purchaseId,
            OrderId = orderId,
            OrderToken = orderToken,
            Receipt = receipt,
        };
        Queue(
            RES_PurchaseEnd, (answered, failed) => DVRNNetworkServices.PurchaseEnd(request, answered, failed),
            (status, text) =>
            {
                if (IsRefusal(status))
                    PaidPurchases.Refuse(purchaseId);
                if (isAsked)
                    OpenNetworkErrorPopup(status, text);
                else
                    OpenNetworkErrorPopupIAPEnd(status, text);
            },
            productId, purchaseId);
    }

    /// <summary>A payment can be told twice. Both answers carry the same goods, and only the first shows them.</summary>
    public void RES_PurchaseEnd(object[] parameter)
    {
        isInAppProcess = false;
        if (Read<PurchaseEndResponse>(parameter) is not { Success: true, Result: { } goods })
            return;

        var (productId, purchaseId) = ((string)parameter[1], (long)parameter[2]);
        var isNews = PaidPurchases.All.Exists(purchase => purchase.Packet.PurchaseId == purchaseId);
        TakePurchase(goods);
        MainManager.IAP.RemovePurchaseID(productId, purchaseId);
        if (!isNews)
            return;
        MainManager.Popup.CloseIfOpen<Ui_AccountConnectionPopup>();
        ShowInLobby(() => ShowPurchase(productId, goods));
    }

    /// <summary>Tells the server that a pick-up was bought: it was paid as a chest.</summary>
    public void REQ_PurchaseAddCount(int shopCashPurchasableItemDataId) => Queue(
        RES_PurchaseAddCount,
        (answered, failed) => DVRNNetworkServices.PurchaseAddCount(
            new PurchaseAddCountRequset { ShopCashPurchasableItemDataId = shopCashPurchasableItemDataId }, answered, failed));

    public void RES_PurchaseAddCount(object[] parameter)
    {
        isInAppProcess = false;
        if (Read<PurchaseAddCountResponse>(parameter) is { Success: true })
            ShopUpdate();
    }

    /// <summary>No more of it can be had, once the payments that wait have been taken in. A season has one pass.</summary>
    private static bool IsAllPaid(string productId)
    {
        var paid = PaidPurchases.All.Count(purchase => purchase.ProductId == productId);
        return PurchasableItemInfo.isSeasonPass(productId) || MainManager.MyInfo.PackageProductList?
            .Find(package => package.GetStoreProductID() == productId)?.IsTotalSoldOut(paid) == true;
    }

    /// <summary>Goes on by the player's age, or asks for it and starts over. False when nothing came of it.</summary>
    private static bool AskWithinLimit(decimal price, Action begin, Action startOver)
    {
        var marks = ClientCheckValues.Instance;
        if (marks.HasMonthTurned())
            marks.ForgetPurchaseLimit();
        if (marks.JapanPurchaseType == UI_JapanPurchaseAgreePopup.Adult)
        {
            begin();
            return true;
        }
        if (marks.JapanPurchaseType is not (0 or 1 or 2)
            || MainManager.Popup.OpenPopup<UI_JapanPurchaseAgreePopup>() is not { } popup)
            return false;

        var (total, limit) = (marks.JapanTotalPayPurchaseValue, marks.JapanPurchaseLimitValue);
        if (marks.JapanPurchaseType != 0)
        {
            popup.SetAlarmObject(marks.JapanPurchaseType, total, limit, total + price >= limit, begin);
            return true;
        }
        popup.SetSelectTypeObject(() =>
        {
            marks.JapanAlreadyEnterShop = true;
            ClientCheckValues.Write();
            startOver();
        });
        return true;
    }

    private static void TakePurchase(PurchaseEndResult goods)
    {
        var player = MainManager.MyInfo;
        TakeWallet(goods.User);
        TakeItems(goods.ConsumableItems, goods.BallItems);
        TakeCards(goods.CardItems ?? []);
        ShowOwnedItems(goods.ConsumableItems, goods.BallItems);
        foreach (var mission in goods.UpdatedMissionItems ?? [])
            player.ChangeMyMission(mission.MissionItemId, mission);
        if (goods.UpdatedTickets != null)
            player.SetCurrentEventTicket(goods.UpdatedTickets);
    }

    private static void ShowMoney(PurchasedItemEntry item)
    {
        if (item.PurchasedItemType == (int)GameDefine.PurchasedItemType.Gem)
            Ui_RewardAcquisitionDirection.FlyGems(item.PurchasedItemParam1);
        else if (item.PurchasedItemType == (int)GameDefine.PurchasedItemType.Coin)
            Ui_RewardAcquisitionDirection.FlyCoins(item.PurchasedItemParam1);
    }

    private void AskGuest(string? tag, string productId, int itemDataIndex)
    {
        if (MainManager.Popup.OpenPopup<Ui_MessagePopup>() is not { } question)
            return;
        question.SetMessagePopup(
            Texts.GetUILocalizedValue("PopupTitle.AccountConnection"),
            Texts.GetUILocalizedValue("PopupBody.GesutPurchase"),
            [new("ButtonTxt.Connect", Ui_MessagePopup.ButtonSelection.Yellow, Connect),
                new("ButtonTxt.Buy", Ui_MessagePopup.ButtonSelection.Green, Buy)]);
        question.SetCloseEvent(static () => ShopLog.Tell("IAP_Guest_Popup_Close"));

        void Connect()
        {
            Leave("IAP_Guest_Popup_Connect");
            MainManager.Popup.OpenPopup<Ui_AccountConnectionPopup>()?.SetInAppPurchaseInformation(tag, productId, null);
        }

        void Buy()
        {
            Leave("IAP_Guest_Popup_Ok");
            IAPProcess(tag, productId, itemDataIndex);
        }

        void Leave(string answer)
        {
            ShopLog.Tell(answer);
            question.SetCloseEvent(null);
            Ui_MessagePopup.CloseMessage();
        }
    }

    /// <summary>
    /// Goods that were held up arrive together, at any time: each waits until those before were shown, and all of them for the
    /// lobby. A match ends the routines of this component, so this one belongs to its neighbour.
    /// </summary>
    private void ShowInLobby(Action show)
    {
        DVRNNetworkServices.Run(WaitAndShow());

        IEnumerator<Wait> WaitAndShow()
        {
            // Several may be waiting, and the first that goes on shows something again. A chest stays as long as the player likes.
            for (var pause = 0f; IsShowingGoods || IsAwayFromLobby || pause > 0; pause -= Clock.StepLength)
            {
                if (IsAwayFromLobby)
                    pause = LobbyPause;
                yield return Wait.Step;
            }

            show();
        }
    }

    private void ShowPurchase(string productId, PurchaseEndResult goods)
    {
        if (ProductRows.IsTicket(productId))
        {
            MainManager.Popup.CloseIfOpen<Ui_ShopEventTicketProductPopup>();
            MainManager.UI.GetUIWindow<Ui_EventGame>()?.TicketPurchaed();
        }
        else if (PurchasableItemInfo.isSeasonPass(productId))
        {
            MainManager.Popup.CloseIfOpen<Ui_SeasonPassInfoPopup>();
            MainManager.Popup.OpenPopup<UI_StarPassPurchaseDirectionPopup>()?.PlaySeasonPassPurchaseCompleteDirection(
                goods.IsOfLastSeason);
            REQ_GetMySeasonPass();
            if (goods.IsOfLastSeason)
                REQ_GetInboxList();
            ShopUpdate();
        }
        else if (MainManager.Database.LoadShopCashPurchasableChargeCashType(productId) == GameDefine.ChargeCashType.Package)
        {
            ShowPackage(productId, goods.BagRewards);
        }
        else
        {
            Array.ForEach(goods.PurchasedItems ?? [], ShowMoney);
        }
    }

    private void ShowPackage(string productId, GachaRewardResult[]? chests)
    {
        var tables = MainManager.Database;
        var group = tables.LoadShopCashPurchasableItemDatas(productId)?.ChargeCashAmount ?? 0;
        var contents = tables.LoadShopCashPurchasablePackageData(group, viewOrder: false).ConvertAll(row =>
        {
            var kind = (GameDefine.PurchasedItemType)row.ItemType;
            var item = kind is GameDefine.PurchasedItemType.Coin or GameDefine.PurchasedItemType.Gem
                ? Gained(kind, 0, row.ItemParam1, row.SpriteTag)
                : Gained(kind, row.ItemParam1, row.ItemParam2, row.SpriteTag);
            item.BagRewardData = chests;
            return item;
        });
        MainManager.Popup.CloseIfOpen<UI_SpecialPackageInfoPopup>();
        MainManager.ConditionPopup.CloseSoldOffer(productId);
        if (contents.Count > 0 && MainManager.UI.OpenWIndowNotLastClose<Ui_PackageOpenDirection>() is { } window)
            window.SetPackageContents(contents, shopUpdate: true);
        else
            ShopUpdate();
    }
}
