/*
 * Shows what a chest holds and lights the buttons that fit its state. SetRewardChestPopup takes a
 * chest from a lobby slot, SetOnlyBagInfo a mere kind of chest; both fill the picture and contents
 * through ShowChest, then let SetChestState switch the parts on or off. ChestInfoData and
 * uiChestState are set together before that, since the buttons, the price and the click handlers
 * read them. The unlock and open buttons only send requests; the popup itself turns to the running
 * timer when ShowUnlocking is run with the chest.
 */
using State = LateInnings.Ui_RewardSlot.RewardBoxState;

namespace LateInnings;

/// <summary>What a chest holds and, when it lies in a slot of the lobby, the ways to open it.</summary>
public class Ui_PvpRewardChestPopup : UIPopup
{
    public Label StadiumNo = null!;
    public Label StadiumName = null!;
    public Image BagImage = null!;
    public ChestContentsView Contents = null!;
    public Node PassObject = null!;

    public Node OpenningStateObject = null!;
    public Node UnlockingTakeObj = null!;
    public Countdown UnlockTimer = null!;
    public Node AnotherUnlockText = null!;

    public Button StartUnLockButton = null!;
    public Label RequiredTime = null!;
    public Node ButtonsObject = null!;
    public Button OpenNowButton = null!;
    public Button OpenNowDirectButton = null!;
    public Button StartUnLockAdButton = null!;
    public Button OpenNowAdDirectButton = null!;
    public List<Label> NowOpenCostText = [];
    public List<Label> ADLeftCountText = [];

    /// <summary>None while only the contents are shown.</summary>
    private BagInfo? ChestInfoData;
    /// <summary>
    /// OpenAble lights the ways to start or to open at once, Opening the timer and the price for
    /// the rest, OtherChestOpening the notice about the other chest. NoHave goes with a missing
    /// ChestInfoData.
    /// </summary>
    private State uiChestState;

    /// <summary>The popup, while it is open.</summary>
    public static Ui_PvpRewardChestPopup? Shown =>
        MainManager.Popup.GetOpenPopup<Ui_PvpRewardChestPopup>();

    private static Ui_Lobby? Home => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI();

    /// <summary>
    /// While the chest is opening, the price is worked out from the seconds left at each reading,
    /// so two readings can differ. In other states it is the full SkipCostGem, and 0 without a
    /// chest.
    /// </summary>
    private long Cost => ChestInfoData is { } chest && uiChestState == State.Opening
        ? GameConfig.OpenNowCostCalc(UnlockTimer.SecondsLeft, chest.RewardTtlSeconds, chest.SkipCostGem)
        : ChestInfoData?.SkipCostGem ?? 0;

    protected override bool InterruptsFirstSteps => false;

    protected override bool ClosesBesideGuide => true;

    public override void Initialize()
    {
        base.Initialize();
        // Cost depends on the seconds left, so the price labels are written again at each tick.
        UnlockTimer.Ticked.Add(_ => ShowCost(), this);
    }

    /// <summary>
    /// Ignored while only contents are shown. LobbySlotIndex is one higher than the index the lobby
    /// takes: a chest with 1 asks for slot 0.
    /// </summary>
    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (ChestInfoData == null || uiEvent is not (GameDefine.eUIEvnet.FieldBonusUpdate or GameDefine.eUIEvnet.AdsInfoUpdate
            or GameDefine.eUIEvnet.TutorialBackOpenComplete))
            return;

        // Another chest holds this one up until it is ready, or the player has the season pass.
        if (uiChestState == State.OtherChestOpening && Home?.GetPVPRewardSlot(ChestInfoData.LobbySlotIndex - 1) is { } slot)
            uiChestState = slot.FindStateForPopup();
        // Needed even when the state stayed the same: the ad views left and the season pass are
        // read afresh here.
        SetChestState();
    }

    public override void CloseUI()
    {
        base.CloseUI();
        if (Switches.IsLearningDeck)
            Home?.SetStartGuide();
    }

    /// <summary>
    /// Without a chest the popup stays as it was, with the former chest still in place.
    /// </summary>
    public void SetRewardChestPopup(BagInfo? chest_info, State eUIBoxState)
    {
        if (chest_info == null)
            return;
        (ChestInfoData, uiChestState) = (chest_info, eUIBoxState);
        // Has to come before the timer is started, because ShowChest stops it.
        ShowChest(chest_info.chestBaseData, chest_info.chestRewardData, withGear: true);
        if (eUIBoxState == State.Opening)
            UnlockTimer.Start(chest_info.RemainTime, Expire);
        // Undoes an earlier SetAdButtonActive(false), which would otherwise carry over to this
        // chest.
        SetAdButtonActive(true);
        SetChestState();
    }

    /// <summary>The server has begun to unlock the chest that is shown. Nobody needs to know while it opens it, too.</summary>
    public IEnumerator<Wait> ShowUnlocking(ChestItemDto chest)
    {
        // The wait ends when no claim request is pending. By then the popup may show another chest
        // or none, so the id is compared only afterwards. The slot number is carried over from the
        // chest shown.
        var network = MainManager.Network;
        yield return Wait.Until(() => !network.IsAsking(network.RES_ChestClaimReward));
        if (ChestInfoData?.ChestItemID == chest.chestItemId)
            SetRewardChestPopup(new BagInfo(chest) { LobbySlotIndex = ChestInfoData.LobbySlotIndex }, State.Opening);
    }

    /// <summary>
    /// With ChestInfoData empty the button group is hidden, and the handlers that ask for a chest
    /// do nothing.
    /// </summary>
    public void SetOnlyBagInfo(int GachabagIndex, int stadiumNo)
    {
        var tables = MainManager.Database;
        (ChestInfoData, uiChestState) = (null, State.NoHave);
        ShowChest(
            tables.LoadGachaBagBaseData(GachabagIndex), tables.LoadGachaBagDataByChestIndex(GachabagIndex, stadiumNo),
            withGear: false);
        SetChestState();
    }

    /// <summary>
    /// Only decides whether the button reacts; SetChestState decides whether it is seen.
    /// </summary>
    public void SetAdButtonActive(bool view) => StartUnLockAdButton.Interactable = view;

    public void OnClickUnlockButton()
    {
        if (ChestInfoData is { } chest)
            MainManager.Network.REQ_StartUnLockProcess(chest.ChestItemID);
    }

    public void OnClickNowOpenDirectButton()
    {
        // A chest that hasn't begun to unlock costs its full SkipCostGem. Nothing is sent unless
        // HasGems agrees.
        if (ChestInfoData is { } chest && Shortage.HasGems(chest.SkipCostGem))
            MainManager.Network.REQ_StartUnLockProcess_Direct(chest.ChestItemID, isWatchAds: false);
    }

    public void OnClickUnlockNowDirectByAds()
    {
        if (ChestInfoData is { } chest)
            MainManager.Network.REQ_StartUnLockProcess_Direct(chest.ChestItemID, isWatchAds: true);
    }

    public void OnClickNowOpenButton()
    {
        // Cost is read at the click, so the gems are checked against the time left now, not
        // against the label.
        if (ChestInfoData is { } chest && Shortage.HasGems(Cost))
            MainManager.Network.REQ_ChestClaimReward(
                chest.ChestItemID, true, chest.GetChestIndex(), chest.GetStadiumLevel(), false);
    }

    public void OnClickUnlockNowByAds() => Watch(GameDefine.eAdsTag.BagOpenNow);

    public void OnClickBagRewardPlus10() => Watch(GameDefine.eAdsTag.BagCardBonus10);

    /// <summary>The new season's pass counts from when the bonus of the last one is collected: that comes first.</summary>
    public void OnClickPassInfo()
    {
        if (MainManager.MyInfo.NoRecievePassBonusReward())
        {
            CloseUI();
            Home?.OnClickFieldBonus();
        }
        else
        {
            MainManager.Popup.OpenPopup<Ui_SeasonPassInfoPopup>();
        }
    }

    private void Watch(GameDefine.eAdsTag tag)
    {
        // The slot number travels with the ad as text, such as "2" for a LobbySlotIndex of 2.
        if (ChestInfoData is { } chest)
            AdRewards.Watch(tag, new AdsRewardPayLoad { Val1 = $"{chest.LobbySlotIndex}" });
    }

    /// <summary>
    /// Either argument may be null: the label that depends on it is left empty, and without a kind
    /// the free bag's picture stands in.
    /// </summary>
    private void ShowChest(GachaBagBaseData? kind, GachaBagRewardData? row, bool withGear)
    {
        var texts = MainManager.Localization;
        UnlockTimer.Stop();
        StadiumName.Text = kind == null ? "" : texts.GetUILocalizedValue(kind.NameId, StadiumName);
        StadiumNo.Text = row == null ? "" : texts.GetUILocalizedValue(row.StadiumTag, StadiumNo);
        BagImage.Sprite = MainManager.UI.GetAtlas("RandomBag", kind?.PortraitTag ?? "Ui_Icon_FreeBag");
        Contents.Show(ChestContents.Of(row, withGear));
    }

    private void SetChestState()
    {
        // OpenAble alone counts as locked here; a chest held up by another is neither locked nor
        // opening. With OpenAble and 2 views left, the start button, the gem button and the direct
        // ad button are lit. With Opening and 0 views, only the gem button for the remaining time
        // is.
        var (isLocked, isOpening) = (uiChestState == State.OpenAble, uiChestState == State.Opening);
        var views = AdRewards.ViewsLeft(GameDefine.eAdsTag.BagOpenNow);
        // Ads need a view left, and are withheld for the tutorial chest and in review mode.
        var hasAds = views > 0 && ChestInfoData?.GetChestTag() != "TutorialBag" && !GameConfig.InReviewMode;
        ButtonsObject.IsOn = ChestInfoData != null;
        PassObject.IsOn = ChestInfoData != null && !MainManager.MyInfo.GetPassPurchased();
        StartUnLockButton.Node.IsOn = OpenNowDirectButton.Node.IsOn = isLocked;
        OpenningStateObject.IsOn = OpenNowButton.Node.IsOn = isOpening || uiChestState == State.OtherChestOpening;
        (UnlockingTakeObj.IsOn, AnotherUnlockText.IsOn) = (isOpening, !isOpening);
        (OpenNowAdDirectButton.Node.IsOn, StartUnLockAdButton.Node.IsOn) = (isLocked && hasAds, isOpening && hasAds);
        ADLeftCountText.ForEach(text => text.Text = $"{views}");
        RequiredTime.Text = GameConfig.GetChangeTimeToString(ChestInfoData?.RewardTtlSeconds ?? 0, ignoreSecond: false);
        // Comes after the state is set, since Cost picks its formula by it.
        ShowCost();
    }

    /// <summary>
    /// All price labels get the same number, whichever button they belong to, as one state holds at
    /// a time.
    /// </summary>
    private void ShowCost() => NowOpenCostText.ForEach(text => text.Text = GameConfig.ChangeNumbertoKNumber(Cost));

    /// <summary>The chest is ready, and is opened from its slot. Who was just about to pay for it doesn't mean Play behind it.</summary>
    private void Expire()
    {
        // Called by UnlockTimer when it runs out. Without a lobby window the popup still closes,
        // and only the last step is left out.
        Close();
        MainManager.UI.DeleteStackElement(this);
        Home?.PlayButton.ComeUp();
    }
}
