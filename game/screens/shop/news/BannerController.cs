/*
 * Rotates banners on a timer and opens what the shown one leads to. SetBannerDatas or
 * SetLobbyADBannerDatas fills the shared list, and SelectRandomBanner picks an index and shows
 * that banner, which restarts the clock. Update adds up the time and runs SelectRandomBanner again
 * once the banner's HoldingTime is over. Clicks act on Shown, the banner at the current index.
 */
using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>
/// A shortcut that shows one banner after another: those of the server, or the gifts that wait behind an ad. Its host fills it
/// and starts <see cref="SelectRandomBanner"/>; it is in no screen.
/// </summary>
public class BannerController : UIItem
{
    /// <summary>
    /// Forever is nearly 28 hours (99999 / 3600), for a banner that has no other to give way to.
    /// </summary>
    private const int GiftSeconds = 3, Forever = 99999;
    /// <summary>
    /// Indexes into both title colour arrays, which therefore need an entry for each style in use.
    /// </summary>
    private const int GemStyle = 0, GiftStyle = 1, StrikeOutStyle = 2;
    private const string GiftBackground = "Ui_Lobby_Btn_Ad_Right";

    /// <summary>
    /// The order here is the order in which the gifts take turns.
    /// </summary>
    private static readonly eAdsTag[] gifts =
        [eAdsTag.FG_StrikeOut, eAdsTag.FG_FreeReward_PopUp1, eAdsTag.FG_FreeReward_PopUp2, eAdsTag.FG_FreeReward_PopUp3];

    public Image BannerBGImage = null!;
    public Label[] BannerTitleText = [];

    /// <summary>One child for each icon, named like it.</summary>
    public Node BannerAnimIcon = null!;

    /// <summary>The usual one, and that of a pass holder's strike-out game.</summary>
    public Color[] BgColors = [];

    /// <summary>Of the titles, by style.</summary>
    public Color[] TextTopGradientColor = [];
    public Color[] TextBottomGradientColor = [];

    private List<BannerItem> BannerItemaList = [];
    /// <summary>
    /// At -1 nothing has been chosen yet, and Shown is null.
    /// </summary>
    private int SelectBannerIndex = -1;
    /// <summary>
    /// True only while a shown banner's time is running.
    /// </summary>
    private bool isWaitingNext;
    private float WaittingTimeCalc;
    private bool isAdShopBanner;

    public BannerItem? Shown => BannerItemaList.ElementAtOrDefault(SelectBannerIndex);

    /// <summary>
    /// Numbers outside 1 to 6 become Popup, which OnClickBanner ignores; 7, for example, gives a
    /// banner that can't be followed.
    /// </summary>
    public static BannerType GetBannerType(int type) => type is >= 1 and <= 6 ? (BannerType)type : BannerType.Popup;

    public static BannerInActiveCondition GetBannerInActiveCondition(int condition) =>
        condition is >= 1 and <= 3 ? (BannerInActiveCondition)condition : BannerInActiveCondition.None;

    public int GetBannerListCount() => BannerItemaList.Count;

    /// <summary>
    /// Keeps the rows whose IsActive is 0. The index goes back to -1, so the first pick may fall on
    /// any of them.
    /// </summary>
    public void SetBannerDatas(BannerData[] rows)
    {
        (isAdShopBanner, SelectBannerIndex) = (false, -1);
        BannerItemaList =
        [
            .. rows.Where(static row => row.IsActive == 0).Select(row =>
                new BannerItem(
                    row.idx, GetBannerType(row.BannerType), row.TypeValue, row.BgTag, row.IconTag, row.HoldingTime, BgColors[0])
                {
                    StartDate = ReadDate(row.StartDate),
                    EndDate = ReadDate(row.EndDate),
                    eBannerActiveCondition = GetBannerInActiveCondition(row.InActiveCondition),
                    BannerActiveConditionValue = row.InActiveConditionValue,
                }),
        ];
        // Can only switch the node on; with the setting off, it stays as it was.
        Node.IsOn |= GameConfig.LobbyRightShortCutEnabled;

        // A date that can't be read becomes the present local time.
        static DateTime ReadDate(string text) => GameConfig.TryChangeCountryCalendar(text, out var date) ? date : Clock.Local;
    }

    public void SetLobbyADBannerDatas()
    {
        // The index isn't reset, so a refill carries on the round from the old position.
        isAdShopBanner = true;
        // Leaves out ads without info, with no views remaining, or whose refresh time is still to
        // come.
        BannerItemaList =
        [
            .. gifts.Select(MainManager.MyInfo.GetAdsInfo).OfType<AdsInfo>()
                .Where(static ad => ad.RemainCount >= 1 && ad.refreshTime <= Clock.Utc).Select(Describe),
        ];
        // With no ad ready, one gift with idx 0 fills the place. OpenGift knows it by that idx and
        // opens the reward popup instead of an ad.
        if (BannerItemaList.Count == 0)
            BannerItemaList.Add(Gift(0, 0, "Camera_Banner", GiftStyle) with { HoldingTime = Forever });
        Node.IsOn |= GameConfig.LobbyLeftShortCutEnabled;
    }

    /// <summary>Goes on to another banner: gifts come in their order, the server's by chance.</summary>
    public IEnumerator<Wait> SelectRandomBanner()
    {
        var count = BannerItemaList.Count;
        if (count == 0)
            yield break;
        var next = count == 1 ? 0 : SelectBannerIndex;
        // Repeats until the pick differs from the present one, so a random draw never shows the
        // same banner twice running. Gifts need one pass: from -1 the next is 0, and with four
        // gifts 3 leads back to 0. A single banner skips the loop, which could not end for it.
        while (count > 1 && next == SelectBannerIndex)
            next = isAdShopBanner ? (next + 1) % count : RandomSource.Looks.Range(0, count);
        yield return Wait.EndOfStep;
        SelectBannerIndex = next;
        // Shown is read after the wait, so a list that was refilled shorter in the meantime gives
        // null, not a bad index.
        if (Shown is { } banner)
            Show(banner);
    }

    public override void Update()
    {
        base.Update();
        // The time is added inside the condition, and only when the first two tests let it
        // through, so nothing accumulates between banners.
        if (!isWaitingNext || Shown is not { } banner || (WaittingTimeCalc += Clock.Step) < banner.HoldingTime)
            return;
        // Cleared before the routine starts, since that waits before showing; otherwise the next
        // Update would start a second one.
        isWaitingNext = false;
        Run(SelectRandomBanner());
    }

    public void OnClickBanner()
    {
        switch (Shown)
        {
            case { eBannerType: BannerType.Play } banner:
                MainManager.UI.OpenWindow<Ui_EventGame>()?.SetEventGame(banner.BannerTypeValue);
                break;
            case { eBannerType: BannerType.FreeReward } banner:
                OpenGift(banner);
                break;
            // Only the types that stand for a menu page get here. Popup banners, and a click with
            // none shown, do nothing.
            case { eBannerType: not BannerType.Popup } banner:
                OpenPage(banner.eBannerType);
                break;
        }
    }

    private static void OpenPage(BannerType type)
    {
        if (MainManager.UI.GetUIWindow<Ui_BottomMainMenu>() is not { } menu)
            return;
        (Ui_BottomMainMenu.eBottomMenu Page, Action<Node?> Press) tab = type switch
        {
            BannerType.Deck => (Ui_BottomMainMenu.eBottomMenu.Deck, menu.OnClickDeckButton),
            BannerType.Social => (Ui_BottomMainMenu.eBottomMenu.Social, menu.OnClickSocialButton),
            BannerType.Shop => (Ui_BottomMainMenu.eBottomMenu.Shop, menu.OnClickShopButton),
            _ => (Ui_BottomMainMenu.eBottomMenu.Clan, menu.OnClickClanButton),
        };
        // The player is on that page already, so neither the event nor the press is repeated.
        if (menu.currentActiveMenu == tab.Page)
            return;
        MainManager.SendEvent(eEvent.BottomMenuUpdownMove, new EventParam { boolValue = [true] });
        tab.Press(menu.GetMenuTransform(tab.Page));
    }

    /// <summary>
    /// The reward popup comes first, by setting or for the lone gift with idx 0. Otherwise a pass
    /// holder's strike-out game starts by request without AdRewards.Watch, and other tagged gifts
    /// go through it. A server banner has no tag, so it falls through.
    /// </summary>
    private void OpenGift(BannerItem banner)
    {
        var player = MainManager.MyInfo;
        if (GameConfig.Enable_AdsShopPopUp || BannerItemaList is [{ idx: 0 }])
            MainManager.Popup.OpenPopup<Ui_AdRewardPopup>()?.Show();
        else if (banner.AdsTag is eAdsTag.FG_StrikeOut && player.GetPassPurchased())
            MainManager.Network.REQ_StrikeOutStartByAds();
        else if (banner.AdsTag is { } tag)
            AdRewards.Watch(tag);
    }

    private BannerItem Describe(AdsInfo ad)
    {
        var tag = ad.GetAdsRewardTag();
        // The three popup tags have fixed looks. Any other tag counts as the strike-out game,
        // whose icon, colour and titles depend on the pass.
        var banner = tag switch
        {
            eAdsTag.FG_FreeReward_PopUp1 => Of("Gem", GemStyle),
            eAdsTag.FG_FreeReward_PopUp2 => Of("Banner_FreeBag", GiftStyle),
            eAdsTag.FG_FreeReward_PopUp3 => Of("Banner_FreeBat", GiftStyle),
            _ when MainManager.MyInfo.GetPassPurchased() =>
                Of("Banner_FreeGift_StarPass", StrikeOutStyle)
                    with { BgColor = BgColors[1], NameTag = ["ButtonTxt.Star", "Shop.Pass"] },
            _ => Of("Banner_FreeGift_Card", StrikeOutStyle),
        };
        return banner with { AdsTag = tag };

        BannerItem Of(string icon, int style) => Gift(ad.GetAdsDataIndex(), (int)tag, icon, style);
    }

    private BannerItem Gift(int index, int value, string icon, int style) =>
        new(index, BannerType.FreeReward, value, GiftBackground, icon, GiftSeconds, BgColors[0])
        {
            NameTag = ["Ui.Free", "ButtonTxt.Gift"],
            Style = style,
        };

    private void Show(BannerItem banner)
    {
        // Zip stops at the shorter list, so a banner without keys leaves the titles and their
        // colours untouched.
        foreach (var (line, key) in BannerTitleText.Zip(banner.NameTag))
        {
            var colors = line.Get<UIGradient>()!;
            (colors.m_color1, colors.m_color2) = (TextTopGradientColor[banner.Style], TextBottomGradientColor[banner.Style]);
            DeckTexts.Show(line, key);
        }
        (BannerBGImage.Sprite, BannerBGImage.Color) = (MainManager.UI.GetAtlas("Lobby", banner.BGTag), banner.BgColor);
        // The icon is matched by exact name; a tag without a child of that name turns all of them
        // off.
        foreach (var icon in BannerAnimIcon.Children)
            icon.IsOn = icon.Name == banner.IconTag;
        (isWaitingNext, WaittingTimeCalc) = (true, 0);
    }

    /// <summary>One banner. Dates and condition are for a host that wants to leave some out.</summary>
    public sealed record BannerItem(
        int idx, BannerType eBannerType, int BannerTypeValue, string BGTag, string IconTag, int HoldingTime, Color BgColor)
    {
        /// <summary>Keys of the two lines; the server's banners have none.</summary>
        public string[] NameTag { get; init; } = [];
        public int Style { get; init; }
        public eAdsTag? AdsTag { get; init; }
        public DateTime StartDate { get; init; }
        public DateTime EndDate { get; init; }
        public BannerInActiveCondition eBannerActiveCondition { get; init; }
        public int BannerActiveConditionValue { get; init; }
    }
}
