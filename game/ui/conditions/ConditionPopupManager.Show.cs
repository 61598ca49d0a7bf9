/*
 * Works off the queue one definition at a time. Open runs OpenConditiopnPopup, which waits for a
 * free screen, picks news or a package by the popup type, and stores the cool time. If nothing
 * came up it calls OpenNext itself; otherwise the queue rests until the OpenNextConditionPopup
 * event arrives. The table of package families is also what the rest of the class uses to find,
 * update and close offers.
 */
namespace LateInnings;

/// <summary>Which popup shows a definition. Each of them asks for the next one when it closes.</summary>
public partial class ConditionPopupManager
{
    /// <summary>The kinds of packages; the first that accepts a tag shows it.</summary>
    private static readonly PackageFamily[] packages =
    [
        PackageFamily.Of<Ui_SpecialPackage_AllStar_Popup>(Ui_SpecialPackage_AllStar_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_BallSingle_Popup>(Ui_SpecialPackage_BallSingle_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_BallBundle_Popup>(Ui_SpecialPackage_BallBundle_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_Bats_Popup>(Ui_SpecialPackage_Bats_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_Player_Popup>(Ui_SpecialPackage_Player_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_Goods_Popup>(Ui_SpecialPackage_Goods_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_Conqueror_Popup>(Ui_SpecialPackage_Conqueror_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_SecretDeal_Popup>(Ui_SpecialPackage_SecretDeal_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_Free_Popup>(Ui_SpecialPackage_Free_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_Rookie_Popup>(Ui_SpecialPackage_Rookie_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_RisingStar_Popup>(Ui_SpecialPackage_RisingStar_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_Pickup_Popup>(Ui_SpecialPackage_Pickup_Popup.IsThisType),
        PackageFamily.Of<Ui_SpecialPackage_Bag_Popup>(Ui_SpecialPackage_Bag_Popup.IsThisType),
    ];

    /// <summary>
    /// Shows a definition, once nothing lies over the popups any more; when there is nothing to show, the next one has its turn.
    /// </summary>
    private IEnumerator<Wait> OpenConditiopnPopup(PopUpManagerBaseDataDto data)
    {
        yield return Wait.EndOfStep;
        // While this waits, the routine isn't over, so OnReceiveEvent and Check don't start a
        // second one; Check can still add to the queue.
        while (MainManager.UI.IsDirectionShown)
            yield return Wait.Step;
        var isShown = GetPopupType(data.PopupType) switch
        {
            PopupType.PurchaseableItem => ShowPackagePopup(data),
            PopupType.None => ShowNews(data.PrefabTag),
            _ => false,
        };
        // The cool time runs from this turn, not from queueing, and is stored even when nothing
        // was shown: with a CoolTime of 3600, IsDue refuses the definition for an hour.
        App.Memory.WriteString(CoolTimeKey(data), GameConfig.WriteDate(Clock.Local.AddSeconds(data.CoolTime)));
        App.Memory.Flush();
        // Must stay the last step: at the end of the queue OpenNext calls ClearList, which stops
        // this very routine.
        if (!isShown)
            OpenNext();
    }

    /// <summary>
    /// False for an unknown tag or a popup that didn't open, so the caller moves on instead of
    /// waiting for a closing that can't come.
    /// </summary>
    private static bool ShowNews(string tag) => tag switch
    {
        "PopUp_DiscordOpen" => MainManager.Popup.OpenPopup<Ui_SocialDiscordPopup>() != null,
        "PopUp_MothersDay" => MainManager.Popup.OpenPopup<Ui_MothersDayPopup>() != null,
        "PopUp_SeasonOpen" => MainManager.Popup.OpenPopup<Ui_SeasonOpenPopup>() != null,
        _ => false,
    };

    private bool ShowPackagePopup(PopUpManagerBaseDataDto data)
    {
        // Needs a known package, a family for the tag, and no wish of today to be left alone.
        // These come first, so a refused offer sends no request to the server.
        if (MainManager.MyInfo.GetPackageItem(data.PopupTypeRefid) is not { } package
            || Array.Find(packages, family => family.Accepts(data.PrefabTag)) is not { } family
            || GameConfig.LoadDontShowTodayToggle(data.Idx).Date == Clock.Local.Date)
            return false;
        // A queued definition can outlive its data, as SetConditionPopupBaseData leaves the queue
        // alone; a product is requested only for one that is still among the present definitions.
        if (ConditionPopupBaseData.Any(known => known.Idx == data.Idx) && MainManager.Network.CheckTimeoutCreateProduct(data.Idx))
            MainManager.Network.REQ_ShopProductCreate(data.Idx);
        if (family.Open() is not { } popup)
            return false;
        popup.SetDownloadImage(data.PrefabTag);
        popup.SetPurchasableItemInfo(data.Idx, package);
        popup.ViewDontShowTodayToggle(data.TodayNoMore == 0);
        // The banner is an extra: without a lobby window or shop page it is skipped, and the offer
        // still counts as shown.
        if (MainManager.Network.FindConditionOpenBanner(data.PopupTypeRefid) is { } banner)
            MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetShopUI()?.AddBannerProduct(banner);
        return true;
    }

    /// <summary>The popup class of one kind of packages.</summary>
    private sealed record PackageFamily(
        Predicate<string> Accepts, Func<Ui_SpecialPackage_Popup?> Open, Func<Ui_SpecialPackage_Popup?> Find, Action Close)
    {
        /// <summary>
        /// Binds the popup class into plain delegates, so that families of different classes fit in
        /// one array and Open, Find and Close mean the same class.
        /// </summary>
        public static PackageFamily Of<T>(Predicate<string> accepts)
            where T : Ui_SpecialPackage_Popup => new(
                accepts,
                static () => MainManager.Popup.OpenPopup<T>(),
                static () => MainManager.Popup.GetPopup<T>(),
                static () => MainManager.Popup.ClosePopup<T>());
    }
}
