/*
 * Holds the home page's nodes and state, and ties the page to the window's life and to the events
 * of the UI. Initialize builds the carousel, OpenWindow refreshes profile, portrait and season
 * pass, and OnRecieveEvent redraws just the part that an event concerns. Update keeps the guide's
 * hand in step with what is open. SwitchedOff ends a tier's change or a content check that is
 * still under way, so that the page can be opened again without their blockers.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The lobby's home page: stadiums, chests, and the way into a match.</summary>
public partial class Ui_Lobby : UIWindow
{
    private const float WideScreenScale = 0.9f;

    // Stadiums
    public Node Center = null!;
    public ScrollView StadiumScroll = null!;
    public SnapPager StadiumSnapScroll = null!;
    public Label StadiumText = null!, StadiumName = null!, StadiumUnlockText = null!, TrophyRoadText = null!;
    public ProgressBar TrophyRoadSlider = null!, TotalTrophyRaodSlider = null!, DownloadSlider = null!;
    public Node TrophyRoadBars = null!, StadiumUnlockObject = null!, LeftButton = null!, RightButton = null!, NextLock = null!;
    /// <summary>
    /// SetUnlock decides whether it can be tapped, by the selected stadium and a running download;
    /// RemindOfPlay points the hand at it only then.
    /// </summary>
    public Button PlayButton = null!;
    public Node GamePlayDirectionTrs = null!, ModeObj = null!, ModeNoti = null!;
    public int SettingEventgameID = 1;

    // The player
    public Ui_UserInformation userInformation = null!;
    /// <summary>
    /// While blocking is on, a tier's change is running: SwitchedOff ends it, and
    /// ForcedPopupProcess puts off the server's popups until it is over.
    /// </summary>
    public Node portraitObject = null!, blocking = null!;
    public Ui_ProfilePortrait portrait = null!;
    public UIGradient tierColor = null!;
    public Label tierName = null!;
    public Curve flashAlpha = Curve.Linear, colorCurve = Curve.Linear;
    public float Duration = 2, ChangeTime = 1;

    // Shortcuts
    public Node MissionComplete = null!, MissionLight = null!, PresentMark = null!, PresentLight = null!;
    public Node TrophyroadGlowEffect = null!, TrophyRoadNoti = null!, ToolTipPopupButton = null!, WorkingButton = null!;
    public Label MissionAlarmCountText = null!, TrophyRoadNotiCount = null!;
    public Group WorkingTooltip = null!;
    public Ui_TalkBox talkbox = null!;
    public Ui_IconArena UltimateArenaObj = null!;
    public Ui_IconRanking RankingButton = null!;
    public ArenaUnlockDirection ArenaUnlockDirection = null!;
    public UnlockRankingDirection UnlockRankingDirection = null!;

    // Season pass
    public Image FieldBonusImage = null!, FieldBonusClaimImage = null!;
    public Node FieldBonusGagueObject = null!, FieldBonusClaimObject = null!, FieldBonusDirectionTrs = null!;
    public Node TierCoinObject = null!, FieldbonusCompleteObject = null!;
    public ProgressBar FieldBonusGauge = null!;
    public Label FieldBonusCountText = null!, TierText = null!;

    /// <summary>
    /// SetStartGuide looks into the first slot by index once the chests are here, so the list must
    /// not be empty then.
    /// </summary>
    public List<Ui_RewardSlot> RewardSlots = [];

    /// <summary>
    /// In the order of the pages: the entry at index 0 is stadium 1.
    /// </summary>
    private readonly List<Ui_MainlobbyStadiumIcon> stadiumIconList = [];
    /// <summary>The stadium whose match or download was asked for.</summary>
    private int FixedStadiumIndex;
    /// <summary>Points of the season pass that have flown in so far.</summary>
    private int FieldBonusCountValue;
    /// <summary>The server's popups wait for the end of a tier's change.</summary>
    private bool tierChangeConditionPopup;
    /// <summary>There may be screens that the player has to see before he uses the lobby.</summary>
    private bool isForcedPopupDue;
    /// <summary>The game has just started: who still has gear is to be reminded of it.</summary>
    private bool isGearCheckDue;
    /// <summary>The player waits for the check of a stadium's files.</summary>
    private bool isCheckingContent;
    /// <summary>
    /// RunForcedPopups starts no new chain while forcedPopups isn't over; two chains waiting side
    /// by side could each open a screen.
    /// </summary>
    private Routine? contentCheck, forcedPopups, tooltip;

    /// <summary>The stadium that the carousel shows.</summary>
    public int SelectStadium { get; private set; } = 1;

    private static MyInfoManager Player => MainManager.MyInfo;

    /// <summary>
    /// False only while the lobby window shows an unlock; without a lobby window it is true.
    /// </summary>
    public static bool IsEscapable() => MainManager.UI.GetUIWindow<UI_LobbyWindow>() is not { IsShowingUnlock: true };

    /// <summary>Where rewards of matches fly from.</summary>
    public Vector3 GetGamePlayButtonWorldPosotion() => GamePlayDirectionTrs.Position;

    public Vector3 GetFieldBonusWorldPosition() => FieldBonusDirectionTrs.Position;

    public override void Initialize()
    {
        base.Initialize();
        SetSeasonPassButtonImage();
        // This also selects the starting page, so SelectStadium, its texts and the Play button are
        // set when it returns.
        SetStadiumItem();
        SetModeInit();
    }

    public override void OpenWindow()
    {
        base.OpenWindow();
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.ShowLobbyBannerAnimation);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FieldBonusUpdate);
        MainManager.Network.REQ_GetMission();
        SetMyProfile();
        SetPortraitTexture();
        // Has to come after the FieldBonusUpdate event above, whose handler may write the full
        // count over the lower one from which the points fly in.
        SetFieldBonus(GameConfig.isNotForcedPopupProcess ? CountPointsBeforeFlyIn() : Player.GetFieldBonusCount());
        talkbox.Node.IsOn = false;
        if (Resolution.iPad || Resolution.Old_HD)
            Center.LocalScale = ArenaUnlockDirection.Node.LocalScale = new Vector3(WideScreenScale, WideScreenScale, 1);
    }

    public override void OpenUI()
    {
        base.OpenUI();
        MainManager.UI.GetUIWindow<Ui_BottomMainMenu>()?.SetBottomMenuFocus(Ui_BottomMainMenu.eBottomMenu.Home);
    }

    public override void Update()
    {
        base.Update();
        // The hand depends on loading, windows and the menu, which can change without an event to
        // this page, so it is checked anew at each update. RemindOfPlay opens no second guide if
        // one is already there.
        RemindOfPlay();
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        switch (uiEvent)
        {
            case GameDefine.eUIEvnet.MissionUpdate:
                UpdateLobbyMissionData();
                break;
            // With a FieldBonusPlusValue above 0 the event is passed over: the full count would
            // run ahead of the points that TakeFlownPoint adds at the flashes.
            case GameDefine.eUIEvnet.FieldBonusUpdate when GameConfig.FieldBonusPlusValue <= 0:
                SetFieldBonus(Player.GetFieldBonusCount());
                break;
            case GameDefine.eUIEvnet.FacebookDataUpdate or GameDefine.eUIEvnet.FacebookSocialLoginComplete:
                SetPortraitTexture();
                SetNationalFlag();
                break;
            case GameDefine.eUIEvnet.LobobyFieldBonusFlash:
                TakeFlownPoint();
                break;
            case GameDefine.eUIEvnet.AdsInfoUpdate:
                SetPresent();
                break;
            case GameDefine.eUIEvnet.GameOptionConfigUpdate:
                ShowNews();
                break;
            case GameDefine.eUIEvnet.ProfileUpdate:
                SetMyProfile();
                break;
            case GameDefine.eUIEvnet.NewSeasonStart:
                // Run by the UI manager and not by the page, whose own routines would end when it
                // is switched off.
                MainManager.UI.Run(UpdateSeasonPassImage());
                break;
            // The condition belongs to SmoothMoveDeck alone: CheckCardChangeTutorial calls the
            // guide on whatever page the menu stands. If there is no menu, the comparison with
            // Deck holds as unequal and the guide is called too.
            case GameDefine.eUIEvnet.CheckCardChangeTutorial:
            case GameDefine.eUIEvnet.SmoothMoveDeck
                when MainManager.UI.GetUIWindow<Ui_BottomMainMenu>()?.currentActiveMenu != Ui_BottomMainMenu.eBottomMenu.Deck:
                SetStartGuide();
                break;
        }
    }

    /// <summary>The page's routines end with it: none may leave its blocker behind.</summary>
    protected override void SwitchedOff()
    {
        // A destroyed page has nothing left to tidy up, and its nodes are not to be touched.
        if (IsDestroyed)
            return;
        if (blocking.IsOn)
            EndTierChange();
        if (isCheckingContent)
            EndContentCheck();
        // IsOpen asks for an active node, so this call closes the hand's guide for a player who is
        // free to look around. The page's own update can't be relied on for that once it is off.
        RemindOfPlay();
    }

    private static string TextOf(string key, Label? label = null) => MainManager.Localization.GetUILocalizedValue(key, label);

    /// <summary>The lobby's update has come.</summary>
    private void ShowNews()
    {
        SetMyProfile();
        UpdateStadiumItem();
        // The update may have changed the open stadiums and the trophies, so lock, Play button and
        // bars are worked out again for the same page.
        ShowSelectedStadium();
        SetModeNotiAlram();
        SetPresent();
        // A maximum of 0 turns the button off, even for a player whose last open stadium is 0.
        // With 3 it shows up to and including the third stadium, and goes with the fourth.
        ToolTipPopupButton.IsOn = GameConfig.Tooltip_Max_Stadium != 0
            && GameConfig.Tooltip_Max_Stadium >= Player.GetMyFinalOpenStadium();
    }
}
