using System.Numerics;

namespace LateInnings;

/// <summary>A slot for a chest that a match brought. The server owns the chest; the slot only counts its time down.</summary>
public class Ui_RewardSlot : UIItem
{
    public Image Background = null!;
    public Sprite? NoHaveSprite, OpenAbleSprite, OpenningSprite, CompleteSprite;
    public Node EmptyObject = null!, RewardObject = null!, OpenningEffect = null!, UnlockObj = null!, OpenObj = null!;
    public Node DirectOpenGemObject = null!, RemainTimeObject = null!;
    public Label ChestStadiumText = null!, DirectOpenCostText = null!, RemainTImedText = null!, FullTimeText = null!;
    /// <summary>The second is open, and shown when the player can take what is in it.</summary>
    public ChestFigure Chest = null!, ChestOpened = null!;
    public AnimationPlayer Padlock = null!;

    private long SlotItemID;
    private BagInfo? chestInfo;
    private DateTime EndTime;
    private Action? StateChanged;

    public enum RewardBoxState { OpenAble, Opening, Complete, OtherChestOpening, NoHave }

    public RewardBoxState ChestState { get; private set; } = RewardBoxState.NoHave;

    /// <summary>The chest that the lessons brought is still here.</summary>
    public bool HoldsFirstChest => chestInfo?.GetChestTag() == "TutorialBag";

    /// <summary>A chest behind a popup, or on a page that isn't shown, is silent.</summary>
    private static bool IsSeen =>
        MainManager.UI.GetCurrentActiveUI() is UI_LobbyWindow or Ui_RewardAcquisitionDirection
        && MainManager.UI.GetUIWindow<Ui_BottomMainMenu>()?.currentActiveMenu == Ui_BottomMainMenu.eBottomMenu.Home;

    public void SetSlotItemID(long id) => SlotItemID = id;

    public long GetChestSlotItemID() => SlotItemID;

    public long GetChestInfoItemId() => chestInfo?.GetChestItemId() ?? 0;

    public int GetChestInfoDataIndex() => chestInfo?.GetChestIndex() ?? 0;

    public int GetChestStadiumLevel() => chestInfo?.GetStadiumLevel() ?? 0;

    public long GetChestRemainTime() => chestInfo?.GetRemainTime() ?? 0;

    public string GetChestNameID() => chestInfo?.GetChestNameId() ?? "";

    public void SetRewardSlot(BagInfo? chest, int slotIndex, bool isNew, Action? stateChanged)
    {
        if (chest == null)
            return;
        (chestInfo, StateChanged, Chest.IsHeard) = (chest, stateChanged, static () => IsSeen);
        ChestOpened.IsHeard = Chest.IsHeard;
        chest.SetLobbySlotIndex(slotIndex + 1);
        EndTime = Clock.Utc.AddSeconds(chest.RemainTime);
        ChestStadiumText.Text = MainManager.Localization.GetUILocalizedValue(chest.GetStadiumTag(), ChestStadiumText);
        FullTimeText.Text = GameConfig.GetChangeTimeToString(chest.RewardTtlSeconds, ignoreSecond: false);
        ShowTime(chest);
        SetBoxState(chest.ChestState);
        if (isNew && GameConfig.isNotForcedPopupProcess && ChestState == RewardBoxState.OpenAble && Node.IsActive)
            Run(PlayRewardBoxAniObtain(chest));
    }

    public void SetEmptyChest()
    {
        chestInfo = null;
        SetBoxState(GameDefine.eChestState.Recieve);
    }

    /// <summary>The server has made the chest ready before its time: should its hand-over fail, another tap fetches it.</summary>
    public void EndWait() => EndTime = Clock.Utc;

    /// <summary>The lock pulses, or rests.</summary>
    public void PlayUnlockAnimation(bool play)
    {
        Padlock.Enabled = play;
        Padlock.Node.LocalScale = Vector3.One;
    }

    public void OnClickRewardSlot()
    {
        if (!GameConfig.isNotForcedPopupProcess)
            return;
        if (chestInfo == null || ChestState == RewardBoxState.NoHave)
            MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()?.SetTextMessage("BagSlot.EmptyInfo");
        else if (ChestState == RewardBoxState.Complete)
            MainManager.Network.REQ_ChestClaimReward(
                GetChestInfoItemId(), false, GetChestInfoDataIndex(), GetChestStadiumLevel(), false);
        else
            MainManager.Popup.OpenPopup<Ui_PvpRewardChestPopup>()?.SetRewardChestPopup(chestInfo, FindStateForPopup());
    }

    /// <summary>The time comes from the calendar: it has gone on while the game was away.</summary>
    public override void Update()
    {
        base.Update();
        if (ChestState != RewardBoxState.Opening || chestInfo == null)
            return;
        var seconds = Math.Max(0, (long)Math.Ceiling((EndTime - Clock.Utc).TotalSeconds));
        if (seconds == chestInfo.RemainTime)
            return;
        var before = chestInfo.RemainTime;
        chestInfo.SetRemainTime(seconds);
        if (ShownUnits(seconds) != ShownUnits(before) || PriceOf(chestInfo, seconds) != PriceOf(chestInfo, before))
            ShowTime(chestInfo);
        if (seconds == 0)
            SetBoxState(GameDefine.eChestState.UnLock);
    }

    /// <summary>An arrival that a covering window has cut short leaves the chest standing.</summary>
    protected override void SwitchedOn() => ShowState();

    private static int PriceOf(BagInfo chest, long seconds) =>
        GameConfig.OpenNowCostCalc(seconds, chest.RewardTtlSeconds, chest.SkipCostGem);

    /// <summary>Beside hours and minutes the seconds aren't written.</summary>
    private static long ShownUnits(long seconds) => seconds >= 3600 && seconds / 60 % 60 > 0 ? seconds - (seconds % 60) : seconds;

    /// <summary>What the chest's sheet offers. One chest unlocks at a time, two for who has the season pass.</summary>
    public RewardBoxState FindStateForPopup()
    {
        var others = Node.FindAbove<Ui_Lobby>()?.GetOpeningChestCount() ?? 0;
        var isHeldUp = ChestState == RewardBoxState.OpenAble && others > (MainManager.MyInfo.GetPassPurchased() ? 1 : 0);
        return isHeldUp ? RewardBoxState.OtherChestOpening : ChestState;
    }

    private void ShowTime(BagInfo chest)
    {
        RemainTImedText.Text = GameConfig.GetChangeTimeToString(chest.RemainTime, ignoreSecond: false);
        DirectOpenCostText.Text = GameConfig.ChangeNumbertoKNumber(PriceOf(chest, chest.RemainTime));
    }

    private void SetBoxState(GameDefine.eChestState state)
    {
        ChestState = state switch
        {
            GameDefine.eChestState.Lock => RewardBoxState.OpenAble,
            GameDefine.eChestState.UnLock => GetChestRemainTime() > 0 ? RewardBoxState.Opening : RewardBoxState.Complete,
            _ => RewardBoxState.NoHave,
        };
        StopRoutines();
        ShowState();
        if (ChestState == RewardBoxState.Complete)
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.TutorialBackOpenComplete);
        StateChanged?.Invoke();
    }

    private void ShowState()
    {
        Background.Sprite = ChestState switch
        {
            RewardBoxState.OpenAble => OpenAbleSprite,
            RewardBoxState.Opening => OpenningSprite,
            RewardBoxState.Complete => CompleteSprite,
            _ => NoHaveSprite,
        };
        EmptyObject.IsOn = ChestState == RewardBoxState.NoHave;
        RewardObject.IsOn = !EmptyObject.IsOn;
        UnlockObj.IsOn = ChestState == RewardBoxState.OpenAble;
        RemainTimeObject.IsOn = DirectOpenGemObject.IsOn = OpenningEffect.IsOn = ChestState == RewardBoxState.Opening;
        OpenObj.IsOn = ChestState == RewardBoxState.Complete;
        (ChestStadiumText.Node.IsOn, Chest.Node.IsOn) = (true, !OpenObj.IsOn);
        ChestStadiumText.Node.LocalScale = UnlockObj.LocalScale = Vector3.One;
        if (OpenObj.IsOn)
            PlayRewardBoxAniOpened();
        else if (RewardObject.IsOn)
            Chest.Stand(chestInfo!.GetChestTag());
    }

    private void PlayRewardBoxAniOpened() => ChestOpened.ShowReady(chestInfo!.GetChestTag());

    /// <summary>The chest waits until the loading screen has gone, so that the player sees it come into an empty slot.</summary>
    private IEnumerator<Wait> PlayRewardBoxAniObtain(BagInfo chest)
    {
        (Background.Sprite, EmptyObject.IsOn, RewardObject.IsOn) = (NoHaveSprite, true, false);
        yield return Wait.Until(static () => !GameConfig.isLoading);
        ShowState();
        ChestStadiumText.Node.IsOn = UnlockObj.IsOn = false;
        Chest.Arrive(chest.GetChestTag(), ChestFigure.PopsUp, () =>
        {
            PopIn(ChestStadiumText.Node);
            PopIn(UnlockObj);
        });
    }

    private static void PopIn(Node node)
    {
        (node.IsOn, node.LocalScale) = (true, Vector3.Zero);
        node.ScaleTo(1, 0.25f).With(Ease.BackOut);
    }
}
