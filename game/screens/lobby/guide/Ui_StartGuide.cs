using static LateInnings.GameDefine;
using static LateInnings.Ui_BottomMainMenu;

namespace LateInnings;

/// <summary>
/// Leads a new player to his first match, chest, level-up and change of cards. A tap on what it points at never reaches that
/// element: the guide does what the element would have done, and goes on.
/// </summary>
public partial class Ui_StartGuide : UIWindow
{
    private const int NoStep = -1, ChestStart = 1, ChestReady = 4, ChestOpening = 5, UpgradeStart = 7, UpgradeCard = 8, ChangeStart = 14,
        ChangeCard = 15;

    /// <summary>Seconds that the screen stays blocked with nothing to tap and nothing to wait for.</summary>
    private const float Patience = 4;

    /// <summary>Seconds after a step or a beginning in which a tap may be the second half of a double click.</summary>
    private const float DoubleClickTime = 0.5f;

    /// <summary>The lobby's pages are sliding.</summary>
    public static bool isWindowMove;

    /// <summary>A tap beside the target doesn't end the guide.</summary>
    public static bool isForceTutorial;

    public Node Block = null!;
    public ButtonSound btnSound = null!;
    public string DeckItemPrefabName = "";

    /// <summary>The element that each step waits for. The two deck items are filled in when the deck is shown.</summary>
    private readonly string[] GuideFlow =
    [
        "PlayButton", "TutoBagSlotClick", "Slot1_Bg", "Btn_StartUnLock", "Slot1_Bg", "Ui_BagOpenBackground", "ConfirmButton",
        "Deck_Normal", "TempFlow", "InfoBtn_Image", "UpgradeButton", "StartGuidePosition", "ExitButton", "Home_Normal",
        "Deck_Normal", "TempFlow", "UseBtn_Image",
    ];

    private bool TutorialBagOpenWait;
    private float idleTime;
    private double stepTime = double.NegativeInfinity;

    /// <summary>The step that is due. Below 0 there is none, and the hand only points at Play.</summary>
    public int FlowIndex { get; private set; }

    /// <summary>He has still to win for the first time, or to open the chest that this brings.</summary>
    public static bool AreFirstStepsDue => !Switches.Has(Switches.Won) || !Switches.Has(Switches.ChestOpened);

    private static UI_LobbyWindow? Lobby => MainManager.UI.GetUIWindow<UI_LobbyWindow>();

    private static Ui_Lobby? Home => Lobby?.GetLobbyUI();

    private static Ui_Deck? Deck => Lobby?.GetDeckUI();

    private static Ui_BottomMainMenu? Menu => MainManager.UI.GetUIWindow<Ui_BottomMainMenu>();

    private static Ui_RewardSlot? FirstSlot => Home?.GetPVPRewardSlot(0);

    private static bool IsOnDeck => Menu?.currentActiveMenu == eBottomMenu.Deck;

    private static bool IsAsking => MainManager.Popup.GetOpenPopup<Ui_NetworkLoadingPopup>() != null;

    private string Awaited => GuideFlow.ElementAtOrDefault(FlowIndex) ?? "";

    public bool LeadsToDeck => Awaited == "Deck_Normal";

    public override bool StaysOpen => true;

    public static bool IsEscapable() => MainManager.UI.GetOpenWindow<Ui_StartGuide>() == null;

    public override void OpenWindow()
    {
        base.OpenWindow();
        Node.MoveToFront();
    }

    public override void CloseWindow()
    {
        MainManager.UI.DeleteStackElement(this);
        base.CloseWindow();
    }

    /// <summary>Only the card's sheet is closed this way, never the guide.</summary>
    public override void CloseUI()
    {
        if (Awaited == "ExitButton")
            SetStartFlow(FlowIndex);
    }

    public void FirstStart() => Begin(0, "PlayButton", isBlocking: true);

    /// <summary>Only points at Play. It stands beside the open screens: all of them can be used, and none notices it.</summary>
    public void RemindOfPlay()
    {
        OpenWindow();
        Begin(NoStep, "PlayButton", isBlocking: false);
    }

    /// <summary>Takes the first chest up where it stands: locked, unlocking or ready.</summary>
    public void ChestFlowStart()
    {
        Ui_PvpRewardChestPopup.Shown?.CloseUI();
        var state = FirstSlot?.ChestState;
        var isStarted = state is Ui_RewardSlot.RewardBoxState.Opening or Ui_RewardSlot.RewardBoxState.Complete;
        Begin(isStarted ? ChestReady : ChestStart + 1, "Slot1_Bg", isBlocking: true);
        if (state == Ui_RewardSlot.RewardBoxState.Opening)
            AwaitChest();
    }

    public void PlayerUpgradeStart() => BeginDeckFlow(UpgradeStart);

    public void PlayerChagneStart()
    {
        BeginDeckFlow(ChangeStart);
        showsFinger = IsOnDeck;
    }

    /// <summary>The deck has opened.</summary>
    public void AddFlowIndex() => FlowIndex += LeadsToDeck ? 1 : 0;

    /// <summary>The chest has given its last reward.</summary>
    public void BagOpenDirectionNext() => FlowIndex++;

    public override void OnRecieveEvent(eUIEvnet uiEvent)
    {
        if (!Node.IsActive)
            return;
        switch (uiEvent)
        {
            case eUIEvnet.MissionUpdate
                when FlowIndex == ChestOpening && MainManager.UI.GetOpenWindow<Ui_BagOpenDirection>() != null:
                PointAt("Ui_BagOpenBackground", withCircle: false);
                break;
            case eUIEvnet.DeckChangeUseMode:
                Leave();
                break;
            case eUIEvnet.StartGuideClickDeckItem:
                PointIntoDeck();
                break;
            case eUIEvnet.StartGuideUpgradeStart:
                PointAt("StartGuidePosition", withCircle: false);
                break;
            case eUIEvnet.TutorialBackOpenComplete
                when TutorialBagOpenWait && FirstSlot?.ChestState == Ui_RewardSlot.RewardBoxState.Complete:
                ChestFlowStart();
                break;
            case eUIEvnet.TutorialPlayerInfoPopupClose:
                CloseUI();
                break;
        }
    }

    public override void Update()
    {
        base.Update();
        if (Node.Index != Node.Parent!.ChildCount - 1)
            Node.MoveToFront();
        foreach (var touch in TouchInput.Current.Touches)
        {
            if (touch.Phase == TouchPhase.Ended && !IsAsking && Node.IsOn && FlowIndex != NoStep)
                Tap(touch.Position);
        }

        MovePointer();
        if (MainManager.UI.GetOpenWindow<Ui_SearchMatching>() != null
            || MainManager.UI.GetOpenWindow<Ui_PackageOpenDirection>() != null
            || (!IsOnDeck && Menu?.GetBottomMainMenuPosState() == false))
            Leave();
        else if (Node.IsOn)
            WatchForDeadEnd();
    }

    private static void Push(int id) => MainManager.Network.PushFirstUnsetSwitch([id]);

    private static void Leave() => MainManager.UI.CloseWindow<Ui_StartGuide>();

    private void Begin(int flowIndex, string first, bool isBlocking)
    {
        (FlowIndex, Block.IsOn, DeckItemPrefabName, TutorialBagOpenWait, idleTime) = (flowIndex, isBlocking, "", false, 0);
        stepTime = Clock.Now;
        Explain(first);
    }

    private void BeginDeckFlow(int flowIndex)
    {
        Begin(flowIndex, "Deck_Normal", isBlocking: false);
        if (IsOnDeck && !isWindowMove)
            CheckDeckTutorial();
    }

    private void Tap(System.Numerics.Vector2 pixel)
    {
        if (TutorialBagOpenWait)
            TapWhileWaiting(pixel);
        else if (IsAt(Awaited, pixel) || (Awaited == "StartGuidePosition" && Find(Awaited) != null))
            SetStartFlow(FlowIndex);
        else if (FlowIndex >= GuideFlow.Length)
            Leave();
        else if (!isForceTutorial && !isWindowMove && Clock.Now - stepTime > DoubleClickTime)
            Miss();
    }

    /// <summary>Who has a card to look at is led back to the deck. Anybody else is left alone.</summary>
    private void Miss()
    {
        if (!IsOnDeck && (DeckItemPrefabName != "" || Ui_Lobby.HasCardToBringIn))
            Begin(FlowIndex >= ChangeStart ? ChangeStart : UpgradeStart, "Deck_Normal", isBlocking: false);
        else
            Leave();
    }

    /// <summary>A step whose request came to nothing without a word must not leave the screen blocked.</summary>
    private void WatchForDeadEnd()
    {
        var isIdle = Block.IsOn && !IsAsking && !TutorialBagOpenWait && !Cover.IsOn
            && MainManager.UI.GetOpenWindow<Ui_CardUpgradeDirection>() == null
            && Find(Awaited) == null;
        idleTime = isIdle ? idleTime + Clock.Step : 0;
        if (idleTime < Patience)
            return;
        idleTime = 0;
        Leave();
        Home?.SetStartGuide();
    }
}
