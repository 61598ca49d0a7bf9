/*
 * Runs the opening of a chest as a small state machine. Begin drops the chest in, and the ends of
 * its motions and the player's taps lead from Falling through OpenWait and Open to PushOut, where
 * each tap sends a reward to FlyingCard until ChestHaul shows them all. MAX means that no chest is
 * under way; a chest that comes in any other state waits in a queue. OpenWindow has to run before
 * Begin, because it resets rewards and callback. Closing runs the callback first and only then
 * turns to the queue.
 */
using ItemType = LateInnings.GameDefine.PurchasedItemType;

namespace LateInnings;

/// <summary>A chest falls in, opens, and hands out one reward for each tap. What it shows is the player's already.</summary>
public class Ui_BagOpenDirection : UIWindow
{
    public Image Background = null!;
    public Node Stage = null!;
    public Figure BagAni = null!;
    public Figure BagSmokeAni = null!;
    public FlyingCard CardObject = null!;
    public AnimationPlayer TapHint = null!;

    /// <summary>Where the guide points, once something lies there.</summary>
    public Node FingerSpot = null!;
    public Image RemainCard = null!;
    public Node Pedestal = null!;
    public Label RemainCountText = null!;
    public ChestBonusLines BonusInfo = null!;
    public ChestHaul ResultObject = null!;
    public Button NextButton = null!;
    public Button SkipButton = null!;

    private readonly Queue<Chest> waiting = new();
    private List<Reward> rewards = [];
    /// <summary>
    /// How many rewards were handed out, and so also the index of the next. Set through ShowCount,
    /// which keeps the label in step.
    /// </summary>
    private int listIndex;
    /// <summary>
    /// The motion that Play started last, kept so that a tap can finish it early.
    /// </summary>
    private FigureEntry? track;
    private Action? CallbackFunc;

    public enum DirectionAnimaitonState { Falling, OpenWait, Open, PushOut, MAX }

    public DirectionAnimaitonState AniState { get; private set; } = DirectionAnimaitonState.MAX;

    /// <summary>Rewards that are still inside.</summary>
    public int TotalRewardCount => rewards.Count - listIndex;

    private static UI_LobbyWindow? Lobby => MainManager.UI.GetUIWindow<UI_LobbyWindow>();

    private static Ui_StartGuide? Guide => MainManager.UI.GetUIWindow<Ui_StartGuide>();

    public static FigureData? GetSkeletonDataAsset(string? tag) => ChestSkins.OfTag(tag);

    /// <summary>Opens a chest over whatever is shown. Without anything to show the action runs at once.</summary>
    public static void Show(int chestDataId, GachaRewardEntry[]? entries, Action? close = null, bool is10BonusRedeem = false)
    {
        if (entries != null && MainManager.UI.OpenWIndowNotLastClose<Ui_BagOpenDirection>() is { } window)
            window.SetChestReward(chestDataId, entries, close, is10BonusRedeem);
        else
            close?.Invoke();
    }

    /// <summary>Opens each chest when the one before it is closed.</summary>
    public static void OpenInTurn(IEnumerable<GachaRewardResult>? chests, Action? done = null)
    {
        // Each chest's closing action opens the rest. For A and B: A is shown, its close calls
        // this with B alone, and B's close calls it with nothing left, which runs done. Null and
        // an empty list run done at once, and a chest without entries is passed over.
        if (chests?.ToArray() is [var first, .. var rest])
            Show(first.BaseDataId, first.GachaRewardEntries, () => OpenInTurn(rest, done));
        else
            done?.Invoke();
    }

    /// <summary>Coins, gems, cards, gear, bats, balls. Of several entries of coins or gems the last one counts.</summary>
    public static List<Reward> PutInOrder(IEnumerable<GachaRewardEntry> entries)
    {
        ItemType[] order = [ItemType.Coin, ItemType.Gem, ItemType.Card, ItemType.Gear, ItemType.Bat, ItemType.Ball];
        // Entries without an amount are dropped before the last one is taken, so a final entry of
        // 0 coins doesn't hide an earlier one of 100.
        var kinds = entries.Select(Reward.Of).Where(static reward => reward.Amount > 0).ToLookup(static reward => reward.Kind);
        // Coins 100, a card, coins 250 give coins 250, then the card. Within a kind the order is
        // kept; a kind that isn't listed is left out.
        return [.. order.SelectMany(kind => kind is ItemType.Coin or ItemType.Gem ? kinds[kind].TakeLast(1) : kinds[kind])];
    }

    public override void Initialize()
    {
        base.Initialize();
        BagAni.State.Events.Add(OnChestEvent, this);
    }

    public override void OpenWindow()
    {
        base.OpenWindow();
        Node.MoveToFront();
        // The window may be opened again while a chest is under way; a reset would then lose its
        // rewards and its callback.
        if (AniState != DirectionAnimaitonState.MAX)
            return;
        Reset();
        Lobby?.CloseLobbyUI();
        if (Guide is not { } guide)
            return;
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.MissionUpdate);
        if (Switches.IsLearningDeck)
            MainManager.UI.CloseWindow<Ui_StartGuide>();
        // Read after the guide may have been closed above. While it is active the player can't
        // skip by the button.
        SkipButton.Node.IsOn = !guide.Node.IsActive;
        // This window has just moved to the front, so the guide has to be lifted above it again.
        guide.Node.MoveToFront();
    }

    public override void CloseWindow()
    {
        base.CloseWindow();
        BagAni.State.Clear();
        // Lets the next Begin start at once and the next OpenWindow reset.
        AniState = DirectionAnimaitonState.MAX;
        if (!WindowOverLobby.IsShown)
            Lobby?.OpenLobbyUI();
    }

    /// <summary>The back key is a tap, and closes the result.</summary>
    public override void CloseUI()
    {
        if (ResultObject.Node.IsOn)
            OnClickCloseButton();
        else if (AniState == DirectionAnimaitonState.MAX)
            OnClickSkipButton();
        else
            OnClickNext();
    }

    public void SetChestReward(int chestItemDataId, GachaRewardEntry[]? chestReward, bool is10BonusRedeem) =>
        SetChestReward(chestItemDataId, chestReward, null, is10BonusRedeem);

    public void SetChestReward(int chestItemDataId, GachaRewardEntry[]? chestReward, Action? CallbackFunc, bool is10BonusRedeem)
    {
        // A chest without a skin of its own looks like the free one.
        var skin = ChestSkins.Of(MainManager.Database.LoadGachaBagBaseData(chestItemDataId)) ?? ChestSkins.OfTag("FreeBag");
        Begin(new Chest(skin, chestReward, CallbackFunc, HasBonuses: true, is10BonusRedeem));
    }

    /// <summary>The prizes of the strike-out game.</summary>
    public void SetChestReward(GachaRewardEntry[]? chestReward, Action? CallbackFunc, bool is10BonusRedeem) =>
        Begin(new Chest(ChestSkins.Prize, chestReward, CallbackFunc, HasBonuses: false, is10BonusRedeem));

    /// <summary>The arena in place of the ball park.</summary>
    public void SetThema(bool isSurvival)
    {
        var content = MainManager.AssetBundle;
        // Reset leaves the theme alone, so it holds until the next call.
        Pedestal.IsOn = isSurvival;
        Background.Sprite = isSurvival
            ? content.ResourcesLoad<Sprite>("Survival", "Survival_BG")
            : content.ResourcesLoad<Sprite>("Background", "BagOpen");
        RemainCard.Sprite = isSurvival
            ? content.ResourcesLoad<Sprite>("Survival", "Card_Red")
            : MainManager.UI.GetAtlas("Popup", "Icon_Cards_002");
    }

    public void BagOpenNow() => track?.Finish();

    public void OnClickNext()
    {
        // The order of the cases counts: a flying card is hurried before another is sent or the
        // result shown. Falling has no case, so a tap does nothing until the chest has landed.
        // With three rewards the first comes from the opening itself, two taps bring the others,
        // and one more the result, if no card is hurried.
        switch (AniState)
        {
            case DirectionAnimaitonState.OpenWait:
                TapHint.Play("open");
                Play("bag_open_anim", DirectionAnimaitonState.Open, () => AniState = DirectionAnimaitonState.PushOut);
                break;
            case DirectionAnimaitonState.Open:
                BagOpenNow();
                break;
            case DirectionAnimaitonState.PushOut when CardObject.IsPlaying:
                CardObject.Hurry();
                break;
            case DirectionAnimaitonState.PushOut when TotalRewardCount > 0:
                // Played directly and not through Play, as the state stays PushOut.
                BagAni.State.Play(0, "bag_pushout_anim");
                CardAnimationStart();
                break;
            case DirectionAnimaitonState.PushOut when !ResultObject.Node.IsOn:
                ShowResult();
                break;
        }
    }

    public void OnClickSkipButton()
    {
        BagAni.State.Clear();
        // Any state but MAX would do to keep new chests waiting while the result is shown; this
        // one also fits a chest that has given out everything.
        AniState = DirectionAnimaitonState.PushOut;
        ShowCount(rewards.Count);
        ShowResult();
    }

    public void OnClickCloseButton()
    {
        Lobby?.GetShopUI()?.BannerScrollResume();
        // The tutorial check is sent only if the mission popup exists and is closed, and neither
        // switch is set.
        if (!Switches.Has(Switches.LevelledUp) && !Switches.Has(Switches.CardUsed)
            && MainManager.Popup.GetPopup<Ui_MissionRewardPopup>() is { Node.IsOn: false })
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.CheckCardChangeTutorial);
        // Taken out before the window closes, since opening it again for another chest resets the
        // field.
        var closed = CallbackFunc;
        CallbackFunc = null;
        MainManager.UI.DeleteStackElement(this);
        CloseWindow();
        // Runs after CloseWindow, so that a chest opened by the callback finds the state at MAX
        // and starts right away.
        closed?.Invoke();
        // Only if the callback hasn't opened the window again; otherwise the waiting chest stays
        // in the queue for the next close.
        if (!Node.IsOn && waiting.TryDequeue(out var next))
            MainManager.UI.OpenWIndowNotLastClose<Ui_BagOpenDirection>()?.Begin(next);
        if (!Node.IsOn && Switches.IsLearningDeck)
            Lobby?.GetLobbyUI()?.SetStartGuide();
    }

    private void Reset()
    {
        (rewards, CallbackFunc) = ([], null);
        ShowCount(0);
        Stage.IsOn = SkipButton.Node.IsOn = NextButton.Interactable = true;
        BagAni.Node.IsOn = BagSmokeAni.Node.IsOn = TapHint.Node.IsOn = BonusInfo.Node.IsOn = ResultObject.Node.IsOn = false;
        FingerSpot.IsOn = false;
    }

    private void Begin(Chest chest)
    {
        // Kept whole, with its callback, until OnClickCloseButton takes it out.
        if (AniState != DirectionAnimaitonState.MAX)
        {
            waiting.Enqueue(chest);
            return;
        }

        CallbackFunc = chest.Closed;
        if (chest.Entries == null)
            return;
        rewards = PutInOrder(chest.Entries);
        // Comes after the rewards are set, because the label counts what is left of them.
        ShowCount(0);
        BonusInfo.Node.IsOn = chest.HasBonuses;
        BonusInfo.Show(chest.HasAdBonus);
        // The skin has to be in place before the motion is looked up in it.
        BagAni.Data = chest.Skin;
        BagSmokeAni.State.Play(0, "bag_appear_anim");
        Play("bag_appear_anim", DirectionAnimaitonState.Falling, () =>
        {
            AniState = DirectionAnimaitonState.OpenWait;
            TapHint.Node.IsOn = FingerSpot.IsOn = true;
        });
        BagAni.Node.IsOn = BagSmokeAni.Node.IsOn = true;
    }

    private void Play(string motion, DirectionAnimaitonState state, Action ended)
    {
        // Set before the motion starts, because ended may run within this call and move on to the
        // next state, which must not be overwritten.
        AniState = state;
        track = BagAni.State.Play(0, motion);
        if (track == null)
            ended();
        else
            track.Completed.Add(_ => ended());
    }

    private void OnChestEvent(FigureEvent cue)
    {
        // Other cues carry the name of a sound. This one marks the moment at which the opening
        // chest lets out its first card, without a tap.
        if (cue.Name != "Card_Open_Start")
        {
            MainManager.Sound.PlayOneShotSound(cue.Name);
            return;
        }

        MainManager.Sound.PlayOneShotSound("chest_open");
        if (TotalRewardCount > 0)
            CardAnimationStart();
    }

    private void CardAnimationStart()
    {
        MainManager.Sound.PlayOneShotSound("OpenCard");
        // Needs a reward that is still inside, so the callers check TotalRewardCount first.
        CardObject.Fly(rewards[listIndex]);
        ShowCount(listIndex + 1);
    }

    private void ShowCount(int handedOut)
    {
        // With five rewards and two handed out the label reads 3.
        listIndex = handedOut;
        RemainCountText.Text = GameConfig.ChangeNumbertoKNumber(TotalRewardCount);
    }

    private void ShowResult()
    {
        // Taken while the stage is still visible, before the next line switches it off.
        ClosingPicture.Leave(Node);
        // With NextButton off, taps no longer reach OnClickNext.
        Stage.IsOn = SkipButton.Node.IsOn = NextButton.Interactable = false;
        ResultObject.Show(BagAni.Data, rewards);
        if (Guide is not { Node.IsActive: true } guide)
            return;
        // An active guide moves its pointer to the confirm button and goes on to its next step.
        Run(guide.SetPointerMovePosition("ConfirmButton"));
        guide.BagOpenDirectionNext();
    }

    private sealed record Chest(FigureData? Skin, GachaRewardEntry[]? Entries, Action? Closed, bool HasBonuses, bool HasAdBonus);
}
