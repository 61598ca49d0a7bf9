using System.Numerics;
using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>The lobby's deck page: line-up, rotation, gear, bats and balls, and below them all that the player owns.</summary>
public partial class Ui_Deck : UIWindow
{
    /// <summary>There is one rotation, whatever the preset of the hitters.</summary>
    public const int PitcherPreset = 1;

    private const int LastStadiumWithoutGear = 3;

    public ScrollView DeckScroll = null!;
    /// <summary>By tab, as are the groups and the marks of new cards.</summary>
    public Toggle[] PlayerTypeTap = [];
    public Node[] PlayerTypeGroup = [];
    public Node[] NewCardAlarmObject = [];
    /// <summary>The stage that hitters and pitchers share.</summary>
    public Node Backgrounds = null!;
    public Image HitterBackground = null!;
    public Node PitcherBackground = null!;
    public TeamPowerPanel TeamPowerObject = null!;
    public Toggle[] DeckPresetTap = [];
    /// <summary>By batting order.</summary>
    public DeckSlot[] BatterObj = [];
    /// <summary>Holds them.</summary>
    public Node Team = null!;
    /// <summary>From the catcher to the right fielder.</summary>
    public Node[] DefenseViewHitterPosition = [];
    public Node DefenseViewButton = null!;
    public Button AutoPositionButton = null!;
    public Label AutoButtonText = null!;
    public DeckSlot[] PitcherObj = [];
    public Node StartingBorder = null!;
    public Mask BackgroundMask = null!;
    public Curve maskAniCurve = Curve.Linear;
    public CardCollection DeckListObject = null!;
    public GearCollection GearDeckListObject = null!;
    public ItemPages BatPages = null!;
    public ItemPages BallPages = null!;
    public CardSelection SelectDeckUI = null!;
    public Node ChangeSeat = null!;

    public eCardType SelectedTapType = eCardType.HItter;
    public int SelectDeckPreset = 1;
    public DeckMode eDeckMode = DeckMode.Defense;
    public HitterCollectionSort eHitterSortType;
    public PitcherCollectionSort ePitcherSortType;

    private readonly bool[] NewCardAlarmChecker = new bool[3];
    private bool bAutoPositionAvailble = true;
    /// <summary>The item that was selected, and the partner that was chosen for it.</summary>
    private UI_DeckItem? FirstDeckItem;
    private UI_DeckItem? SecondDeckItem;
    private ChangePanel? changePanel;
    private Tween? flight;
    private Tween? scrolling;
    /// <summary>How far the field has melted into the comparison, from 0 to 1.</summary>
    private float maskShare;
    private bool isYMove;

    public enum DeckMode { Normal, Use, BattingOrderChange, PitcherOrderChange, Defense, DefenseChange, DefenseUse, GearUse }

    public enum HitterCollectionSort { LEVEL, RARITY, OVERALL, OF, IF, C, MUSCULAR, HEAVY, SLIM, COMPACT, MAX }

    public enum PitcherCollectionSort { LEVEL, RARITY, OVERALL, MAX }

    /// <summary>The page of the lobby, if there is a lobby.</summary>
    public static Ui_Deck? Current => Lobby?.GetDeckUI();

    public static bool HasLevelledUp => Switches.Has(Switches.LevelledUp);

    /// <summary>The open tab's cards that are in the team.</summary>
    public List<CardInfo> DeckList { get; } = [];

    public List<CardInfo> CollectionCardList { get; private set; } = [];

    /// <summary>Team, collection and cards to be found, as the arrows of a card's sheet go through them.</summary>
    public List<CardInfo> CardViewOrderList { get; private set; } = [];

    private static MyInfoManager Player => MainManager.MyInfo;

    private static UI_LobbyWindow? Lobby => MainManager.UI.GetUIWindow<UI_LobbyWindow>();

    private static Ui_BottomMainMenu.eBottomMenu? ActivePage =>
        MainManager.UI.GetUIWindow<Ui_BottomMainMenu>()?.currentActiveMenu;

    private bool ShowsCards => SelectedTapType is eCardType.HItter or eCardType.Pitcher;

    private bool ShowsHitters => SelectedTapType == eCardType.HItter;

    private DeckSlot[] Slots => ShowsHitters ? BatterObj : PitcherObj;

    private Node deckContent => DeckScroll.Content!;

    public override void Initialize()
    {
        base.Initialize();
        SelectDeckUI.Hide();
    }

    public override void Start()
    {
        base.Start();
        UpdateDeckUI(SelectedTapType);
    }

    public override void OpenWindow()
    {
        if (ActivePage == Ui_BottomMainMenu.eBottomMenu.Deck)
            return;
        base.OpenWindow();
        if (Player.IsAlreadyHaveCardData())
        {
            var tab = SelectedTapType;
            if (MainManager.UI.GetOpenWindow<Ui_StartGuide>() is { LeadsToDeck: true } guide)
            {
                // What it teaches is about hitters.
                tab = eCardType.HItter;
                guide.AddFlowIndex();
            }

            ResetSort();
            UpdateDeckUI(tab);
            OfferAutoPosition();
        }
        ScrollToTop();
    }

    public override void CloseWindow()
    {
        EndEdit();
        eDeckMode = DeckMode.Defense;
        base.CloseWindow();
    }

    /// <summary>An edit doesn't outlast the page, however the player gets to another.</summary>
    public override void Update()
    {
        base.Update();
        if (IsEditing && ActivePage is not (null or Ui_BottomMainMenu.eBottomMenu.Deck))
            OnClickUseCancel();
    }

    public override void OnRecieveEvent(eUIEvnet uiEvent)
    {
        switch (uiEvent)
        {
            case eUIEvnet.DeckUpdate:
                UpdateDeckUI(SelectedTapType);
                break;
            case eUIEvnet.DeckChangeUseMode:
                OnClickChangeButton();
                break;
            case eUIEvnet.GameOptionConfigUpdate when ShowsCards:
                SetSortButtonText();
                SetCollectionList();
                break;
            case eUIEvnet.SmoothMoveDeck:
                SelectDeckUI.Hide();
                // A swipe that turned no page leaves the order that the player has chosen.
                if (!IsEditing && ActivePage != Ui_BottomMainMenu.eBottomMenu.Deck && ResetSort())
                    UpdateDeckUI(SelectedTapType);
                break;
        }
    }

    /// <summary>Ends any edit and shows a tab as the player's state has it now. The order of the collection stays.</summary>
    public void UpdateDeckUI(eCardType card_type)
    {
        InitDeckUI();
        OpenTab(card_type == eCardType.Gear && Player.GetUserGearList().Count == 0 ? eCardType.HItter : card_type);
    }

    /// <summary>Takes away whatever lies over the page.</summary>
    public void InitDeckUI()
    {
        EndEdit();
        SelectDeckUI.Hide();
        bAutoPositionAvailble = true;
        InitTeamPower();
    }

    /// <summary>
    /// The server's deck has replaced all cards. What the player is in the middle of goes on: an edit lays the page out
    /// when it ends, and a selection stays as long as its item shows the same card.
    /// </summary>
    public void OnDeckStored()
    {
        if (IsEditing)
            return;
        OpenTab(SelectedTapType == eCardType.Gear && Player.GetUserGearList().Count == 0 ? eCardType.HItter : SelectedTapType);
        OfferAutoPosition();
        if (!ShowsCards || IndexOf(FirstDeckItem?.GetPlayerCardInfo()) != IndexOf(SelectedCard))
            SelectDeckUI.Hide();
    }

    public void SetExpiredGearTap() => UpdateDeckUI(eCardType.Gear);

    public DeckMode GetDeckMode() => eDeckMode;

    public void SetDeckMode(DeckMode mode) => eDeckMode = mode;

    public void OnClickHitterTap(bool isOn) => OnClickTap(eCardType.HItter, isOn);

    public void OnClickPitcherTap(bool isOn) => OnClickTap(eCardType.Pitcher, isOn);

    public void OnClickGearTap(bool isOn) => OnClickTap(eCardType.Gear, isOn);

    public void OnClickBatTap(bool isOn) => OnClickTap(eCardType.MAX, isOn);

    /// <summary>The toggle that goes off tells of it too, and is not listened to.</summary>
    public void OnClickDeckPresetToggle(int preset)
    {
        if (!DeckPresetTap[preset - 1].IsOn)
            return;
        MainManager.Network.REQ_ChangePreset(SelectedTapType, preset);
        TurnToNewTeam();
    }

    private static int IndexOf(CardInfo? card) => card?.playerData?.Idx ?? 0;

    private void OnClickTap(eCardType tab, bool isOn)
    {
        if (!isOn)
            return;
        if (tab == eCardType.HItter)
            eHitterSortType = HitterCollectionSort.LEVEL;
        else if (tab == eCardType.Pitcher)
            ePitcherSortType = PitcherCollectionSort.LEVEL;
        UpdateDeckUI(tab);
        ScrollToTop();
    }

    private void OpenTab(eCardType tab)
    {
        SelectedTapType = tab;
        eDeckMode = RestingMode;
        SetGearTapOpen();
        for (var i = 0; i < PlayerTypeGroup.Length; i++)
            PlayerTypeGroup[i].IsOn = i == (int)tab;
        PlayerTypeTap[(int)tab].SetSilently(true);
        SetDefenseViewBG(ShowsHitters);
        Backgrounds.IsOn = DeckListObject.Node.IsOn = ShowsCards;
        switch (tab)
        {
            case eCardType.HItter or eCardType.Pitcher:
                SetSortButtonText();
                SetDeckSetting(ShowsHitters ? Player.GetUserHitterPresetNo() : PitcherPreset);
                break;
            case eCardType.Gear:
                SetGearDeckSetting(Player.GetUserGearPresetNo());
                break;
            default:
                SetBatDeckSetting();
                SetBallDeckSetting();
                break;
        }
        SetNewCardTap();
        deckContent.ArrangeNow();
    }

    /// <summary>The tab is there for those who have gear and have come far enough, and while it is open.</summary>
    private void SetGearTapOpen() => PlayerTypeTap[(int)eCardType.Gear].Node.IsOn = SelectedTapType == eCardType.Gear
        || (Player.GetMyFinalOpenStadium() > LastStadiumWithoutGear && Player.GetUserGearList().Count > 0);

    /// <summary>Marks the tabs that hold new cards, but for the open one.</summary>
    private void SetNewCardTap()
    {
        for (var tab = 0; tab < NewCardAlarmChecker.Length; tab++)
        {
            NewCardAlarmChecker[tab] = tab != (int)SelectedTapType
                && Player.GetUserCardList().Exists(card => card.isNew && card.playerData?.GetPlayerType() == (eCardType)tab);
            NewCardAlarmObject[tab].IsOn = NewCardAlarmChecker[tab];
        }
        var marks = ClientCheckValues.Instance;
        (marks.isHitterNewCard, marks.isPitcherNewCard) = (NewCardAlarmChecker[0], NewCardAlarmChecker[1]);
        marks.isGearNewCard &= ShowsCards;
        ClientCheckValues.Write();
    }

    private void ScrollToTop()
    {
        scrolling?.Stop();
        (DeckScroll.Place, DeckScroll.Velocity) = (Vector2.UnitY, Vector2.Zero);
    }
}
