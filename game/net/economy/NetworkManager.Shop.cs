namespace LateInnings;

/// <summary>
/// What the shop sells comes from the server anew each time: the banners that the player has opened, then the catalogue, then
/// the screens that show it.
/// </summary>
public partial class NetworkManager
{
    private const string ConditionBannerKey = "user_conditionbanner";

    private const float SecondsOfShopRest = 30;

    /// <summary>A catalogue is on its way, or is being put on the shelves.</summary>
    public bool IsShopUpdating =>
        IsAsking(RES_ShopGetConditionBanners) || IsAsking(RES_ShopUpdate) || shopBuild is { IsOver: false };

    public void ShopUpdate() => REQ_ShopGetConditionBanners();

    /// <summary>For countdowns that have run out. They may ask as often as they like: the server's day may end later.</summary>
    public void ShopUpdateWhenRested()
    {
        if (!IsShopUpdating)
        {
            if (Clock.Real < shopRestsUntil)
                return;
            ShopUpdate();
        }
        shopRestsUntil = Clock.Real + SecondsOfShopRest;
    }

    /// <summary>The banner of a package that still waits for its popup.</summary>
    public ShopPackageBannerDto? FindConditionOpenBanner(int refid) =>
        FindBanner(refid) is { CheckPopupCondition: 0 } banner ? banner : null;

    /// <summary>Whether showing this popup starts the sale of a package for a limited time.</summary>
    public bool CheckTimeoutCreateProduct(int index)
    {
        const int Popup = (int)GameDefine.TimeoutPackageCheckType.UserPopupClick;
        var sale = shopTimeoutPackageDatas.Find(data => data.CheckType == Popup && data.CheckTypeValue == index);
        return sale != null && FindBanner(sale.PackageBaseRefid) == null
            && !IsTimeExpired(userTimeoutPackageDatas.Find(started => started.ShopPackageTimeOutDataIdx == sale.Idx));
    }

    /// <summary>Remembers, for all time, that the player has opened a banner.</summary>
    public void REQ_ShopSetConditionBanners(int refid)
    {
        if (conditionBanner.banners.Contains(refid))
            return;
        conditionBanner.banners.Add(refid);
        SaveText(ConditionBannerKey, JsonHelper.SerializeObject(conditionBanner), RES_ShopSetConditionBanners);
    }

    /// <summary>Nothing: the list that was saved is held already.</summary>
    public void RES_ShopSetConditionBanners(object[] parameter) { }

    /// <summary>Without an answer the list that is held will do.</summary>
    public void REQ_ShopGetConditionBanners() => Queue(
        RES_ShopGetConditionBanners,
        (answered, failed) => DVRNNetworkServices.UserRecordGet(new RecordKey { Key = ConditionBannerKey }, answered, failed),
        (_, _) =>
        {
            Release();
            REQ_ShopUpdate();
        });

    public void RES_ShopGetConditionBanners(object[] parameter)
    {
        if (Read<RecordPacket>(parameter) is { Value: { Length: > 0 } text }
            && Read<ShopConditionBanners>([text]) is { banners: not null } saved)
            conditionBanner = saved;
        REQ_ShopUpdate();
    }

    public void REQ_ShopUpdate()
    {
        bShopUpdateFinished = false;
        Queue(RES_ShopUpdate, (answered, failed) =>
            DVRNNetworkServices.ShopUpate(new ShopUpdateRequest { MarketType = IAPManager.Market }, answered, failed));
    }

    public void RES_ShopUpdate(object[] parameter)
    {
        if (Read<UpdateShopResult>(parameter) is not { } reply)
            return;
        freeDailyCardItem = reply.userFreeDailyCardItem ?? new UserFreeDailyCardItem();
        bannerDatas = [.. reply.shopPackageBanner ?? []];
        shopTimeoutPackageDatas = [.. reply.shopPackageTimeOutDatas ?? []];
        userTimeoutPackageDatas = [.. reply.userTimeoutPackageDtos ?? []];
        foreach (var started in userTimeoutPackageDatas)
        {
            if (!IsTimeExpired(started))
                Offer(started, reply.PackageItems ?? []);
        }
        reply.shopPackageBanner = [.. bannerDatas];
        OpenConditionBanners();

        var tables = MainManager.Database;
        tables.UpdateShopCashPurchasablePackageData(reply.PackageContainItems);
        var isNew = tables.UpdateShopPurchasableItemBaseData(reply.shopPurchasableItemBaseDatas);
        tables.UpdateShopCashPurchasableItemData(reply.shopCashPurchasableItemDatas);
        MainManager.MyInfo.SetPackageList(reply.PackageItems ?? []);
        TakeItems(reply.consumableItems, reply.ballItems);
        shopBuild?.Stop();
        shopBuild = Run(RES_ShopUpdate_Completed(reply, isNew));
    }

    private static bool IsTimeExpired(UserTimeoutPackageDto? package) =>
        package != null && GameConfig.ChangeCountryCalendar(package.TimeoutAt) < Clock.Utc;

    private static long ToSaleTime(DateTime time) =>
        new DateTimeOffset(DateTime.SpecifyKind(time, DateTimeKind.Utc)).ToUnixTimeSeconds() * 1000;

    /// <summary>Shows the new catalogue, after the store knows its products.</summary>
    private IEnumerator<Wait> RES_ShopUpdate_Completed(UpdateShopResult reply, bool newProduct)
    {
        if (newProduct)
            MainManager.IAP.IAPManagerInit();
        if (MainManager.IAP.IsOpening)
            yield return Wait.Until(static () => !MainManager.IAP.IsOpening, StepPatience);
        if (Ui_Shop.Page is { } shop)
        {
            shop.Node.IsOn = true;
            using var steps = shop.SetShopProduct(reply);
            // A match may take the lobby away between two steps.
            while (shop != null && steps.MoveNext())
                yield return steps.Current;
        }
        MainManager.ConditionPopup.UpdatePackagePopups();
        MainManager.SendEvent(
            GameDefine.eEvent.BottomShopAlarmUpdate, new GameDefine.EventParam { boolValue = [IsFreeDailyCard] });
        Ui_AccountConnectionPopup.CheckInAppPruchaseInformation(() =>
        {
            MainManager.IAP.RecoveryReceipt();
            bShopUpdateFinished = true;
        });
    }

    private ShopPackageBannerDto? FindBanner(int refid) => bannerDatas.Find(banner => banner.PackageBaseRefid == refid);

    /// <summary>A package for a limited time has its banner, and sells until its own time is over.</summary>
    private void Offer(UserTimeoutPackageDto started, PurchasablePackageDto[] packages)
    {
        if (shopTimeoutPackageDatas.Find(data => data.Idx == started.ShopPackageTimeOutDataIdx) is not { } sale)
            return;
        if (FindBanner(sale.PackageBaseRefid) == null)
        {
            bannerDatas.Add(new ShopPackageBannerDto
            {
                Idx = sale.Idx,
                PrefabTag = sale.PrefabTag,
                PackageBaseRefid = sale.PackageBaseRefid,
                CheckPopupCondition = 1,
            });
        }
        foreach (var package in packages.Where(package => package.shopPurchasableItemBaseDataId == sale.PackageBaseRefid))
        {
            package.BeginSaleUtcMs = ToSaleTime(Clock.Utc);
            package.EndSaleUtcMs = ToSaleTime(GameConfig.ChangeCountryCalendar(started.TimeoutAt));
        }
    }

    /// <summary>Banners that the player has opened before are on show again; those that are gone are forgotten.</summary>
    private void OpenConditionBanners()
    {
        var opened = conditionBanner.banners;
        foreach (var banner in bannerDatas)
        {
            if (banner.CheckPopupCondition == 0 && banner.PackageBaseRefid > 0 && opened.Contains(banner.PackageBaseRefid))
                banner.CheckPopupCondition = 1;
        }
        opened.RemoveAll(refid => FindBanner(refid) == null);
    }
}
