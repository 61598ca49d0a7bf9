namespace LateInnings;

// What meets a player who comes to the lobby: the guide, and the screens that he has to see, one after another.
public partial class Ui_Lobby
{
    private const float ForcedPopupDelay = 0.3f;

    /// <summary>Each of these goes on with the chain when it closes, or lets the lobby's update do so.</summary>
    private static bool IsBusy =>
        MainManager.UI.GetOpenWindow<Ui_PackageOpenDirection>() != null || Ui_BattleRecoveryPopup.IsShown
        || MainManager.Popup.GetOpenPopup<Ui_WeeklyLeaguePopup>() != null
        || MainManager.Popup.GetOpenPopup<Ui_SurvivalRankingPopup>() != null;

    /// <summary>The second stadium is where a player learns to change his team.</summary>
    public static bool HasCardToBringIn => Ui_Deck.HasHitterToBringIn && Player.GetMyFinalOpenStadium() == 2;

    /// <summary>
    /// He has played, but not won yet: nothing but a victory ends the first step, and nobody is kept from the lobby for that. Nor
    /// is he who may only want his own club back: the way to it goes by the options.
    /// </summary>
    private static bool IsFreeToLookAround => !Switches.Has(Switches.Won)
        && (Player.GetUserTotalBattleCount() > 0 || Switches.Has(Switches.FirstResult) || MainManager.Platform.CanReturnToClub());

    /// <summary>The player has the page before him, and nothing over it.</summary>
    private bool IsOpen =>
        Node.IsActive && MainManager.Network.HomeUpdateComp && !GameConfig.isLoading && !Ui_StartGuide.isWindowMove
        && !MainManager.UI.IsDirectionShown && MainManager.UI.GetCurrentActiveUI() is UI_LobbyWindow
        && MainManager.UI.GetUIWindow<Ui_BottomMainMenu>() is { currentActiveMenu: Ui_BottomMainMenu.eBottomMenu.Home } menu
        && menu.GetBottomMainMenuPosState();

    /// <summary>
    /// The player has something open that he has to close first, also a chest or its sheet; or he waits for it, or for a match.
    /// </summary>
    private bool HasGoneOn => UIPopup.IsAnyOpen || MainManager.UI.IsDirectionShown
        || MainManager.Popup.GetOpenPopup<Ui_NetworkLoadingPopup>() != null || IsEnteringMatch;

    /// <summary>Opens the guide at the step that the player has come to.</summary>
    public void SetStartGuide()
    {
        if (Ui_StartGuide.AreFirstStepsDue && (!Switches.Has(Switches.Won) || !hasChests || RewardSlots[0].HoldsFirstChest))
        {
            StartFirstSteps();
            return;
        }

        // The game ended between the chest's claim and its mark.
        MainManager.Network.PushFirstUnsetSwitch([Switches.ChestOpened]);
        // The guide would take the place of any window that covers the lobby.
        if (Switches.KnowsDeck || Ui_Deck.Current is { IsEditing: true } || MainManager.UI.IsDirectionShown
            || MainManager.UI.GetCurrentActiveUI() is not (null or Ui_StartGuide or UIWindow { FramesLobby: true }))
            return;
        Ui_StartGuide.isForceTutorial = false;
        if (!Switches.Has(Switches.LevelledUp))
            OpenGuide()?.PlayerUpgradeStart();
        else if (HasCardToBringIn)
            OpenGuide()?.PlayerChagneStart();
    }

    public void StartForcedPopup()
    {
        isForcedPopupDue = true;
        RunForcedPopups();
    }

    /// <summary>
    /// Who was quicker than the screens that he has to see, and has left the page before them, sees them when he comes back: the
    /// lobby may be locked until then. But he isn't led back to the game that he came from.
    /// </summary>
    public void ResumeForcedPopup()
    {
        if (!isForcedPopupDue)
            return;
        MainManager.UI.GoOnAfterMatch();
        RunForcedPopups();
    }

    /// <summary>The first of these screens will remind him of his gear, if he still has any.</summary>
    public void CheckGearExpiredPopup() => isGearCheckDue = true;

    /// <summary>
    /// Tells who still has gear that it is taken back: once a day, and every time when the day has come. Who has turned to another
    /// page by now is told at the next start.
    /// </summary>
    private static void RemindOfGear()
    {
        if (!Ui_BottomMainMenu.IsAtHome || Player.GetUserGearList().Count == 0
            || Player.GetMyFinalOpenStadium() < GameConfig.GEAROPENSTADIUM)
            return;
        var marks = ClientCheckValues.Instance;
        if (!GameConfig.TryChangeCountryCalendar(marks.GearExpiredPopupDate, out var last) || last.Date < Clock.Local.Date)
        {
            marks.GearExpiredPopupDate = GameConfig.WriteDate(Clock.Local);
            ClientCheckValues.Write();
        }
        else if (Clock.Utc < GameConfig.Equip_Return_Time)
        {
            return;
        }

        MainManager.Popup.OpenPopup<Ui_GearRefundPopup>()?.SetGearReFundPopup(Ui_GearRefundPopup.PopupView.Explain);
        if (MainManager.UI.GetUIWindow<Ui_BottomMainMenu>() is { } menu)
            menu.OnClickDeckButton(menu.GetMenuTransform(Ui_BottomMainMenu.eBottomMenu.Deck));
        MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetDeckUI()?.SetExpiredGearTap();
    }

    private static Ui_StartGuide? OpenGuide() => MainManager.UI.OpenWindow<Ui_StartGuide>();

    internal static void CheckConditionPopup() =>
        MainManager.SendEvent(GameDefine.eEvent.CheckConditionPopup, new GameDefine.EventParam { strValue = ["Home_Entrance"] });

    /// <summary>The screen clears its mark itself. One that can't open must not lock the lobby for good.</summary>
    private static bool Force(ref bool isDue, Func<bool> open)
    {
        if (!isDue)
            return false;
        if (open())
            return true;
        isDue = false;
        ClientCheckValues.Write();
        return false;
    }

    private static bool OpenInbox()
    {
        var menu = MainManager.UI.GetUIWindow<Ui_BottomMainMenu>();
        menu?.OnClickSocialButton(menu.GetMenuTransform(Ui_BottomMainMenu.eBottomMenu.Social));
        return menu?.currentActiveMenu == Ui_BottomMainMenu.eBottomMenu.Social;
    }

    /// <summary>Who has turned to another page by now wants to be there.</summary>
    private static bool ReturnToEventGame()
    {
        (var game, MainManager.UI.GoToEvnetGameID) = (MainManager.UI.GoToEvnetGameID, 0);
        var window = game == 0 || !Ui_BottomMainMenu.IsAtHome ? null : MainManager.UI.OpenWindow<Ui_EventGame>();
        window?.SetEventGame(game);
        return window != null;
    }

    private bool ReturnToArena()
    {
        (var isDue, MainManager.UI.GotoSurvival) = (MainManager.UI.GotoSurvival, false);
        if (!isDue || !Ui_BottomMainMenu.IsAtHome || UltimateArenaObj.State != Ui_IconArena.States.Playing
            || MainManager.UI.OpenWindow<Ui_SurvivalWindow>() is not { } arena)
            return false;
        if (arena.IsUpdateTierOrRanking())
            arena.SetConditionPopup();
        else
            CheckConditionPopup();
        arena.MoveToLatestPoint();
        return true;
    }

    /// <summary>There is no way past the first match, nor past its chest.</summary>
    private void StartFirstSteps()
    {
        // The guide would block what lies over the page, and another page. It is called for again when the popup closes, when the
        // player comes home, and when the chests are here.
        if (!Node.IsActive || !Ui_BottomMainMenu.IsAtHome || UIPopup.IsInGuidesWay || IsFreeToLookAround
            || (Switches.Has(Switches.Won) && !hasChests))
            return;
        Ui_StartGuide.isForceTutorial = true;
        if (OpenGuide() is not { } guide)
            return;
        if (Switches.Has(Switches.Won))
        {
            guide.SetStartFlow(1);
            return;
        }

        // He may have looked around until now, and stand before a closed stadium.
        StadiumSnapScroll.MoveTo(Math.Min(StadiumSnapScroll.Page, LastOpenStadium - 1));
        guide.FirstStart();
        if (Player.GetUserPortraitType() != 0)
            return;
        DrawPortrait();
        MainManager.Network.PushFirstUnsetSwitch([Switches.PortraitDrawn]);
    }

    /// <summary>While he is free to look around, the hand points at Play whenever it is before him and can be tapped.</summary>
    private void RemindOfPlay()
    {
        if (!IsFreeToLookAround)
            return;
        if (!IsOpen || !PlayButton.Interactable)
            MainManager.UI.CloseWindow<Ui_StartGuide>();
        else if (MainManager.UI.GetOpenWindow<Ui_StartGuide>() == null)
            MainManager.UI.CreateUI<Ui_StartGuide>()?.RemindOfPlay();
    }

    private void RunForcedPopups()
    {
        if (Node.IsActive && forcedPopups is not { IsOver: false })
            forcedPopups = Run(ForcedPopupProcess());
    }

    private IEnumerator<Wait> ForcedPopupProcess()
    {
        if (IsBusy)
            yield break;
        yield return Wait.Seconds(ForcedPopupDelay);

        // What he has opened meanwhile comes first: it may lead to a window, and one of the two would hide the other's way out.
        yield return Wait.Until(() => !HasGoneOn);
        if (isGearCheckDue)
        {
            isGearCheckDue = false;
            RemindOfGear();
            yield return Wait.Until(() => !HasGoneOn);
        }

        if (IsBusy)
            yield break;
        isForcedPopupDue = false;
        if (OpenNextForcedScreen())
            yield break;
        if (blocking.IsOn)
            tierChangeConditionPopup = true;
        else
            CheckConditionPopup();
    }

    private bool OpenNextForcedScreen()
    {
        var marks = ClientCheckValues.Instance;
        return Force(ref marks.ViewForcedTrophyRoad, OpenForcedTrophyRoad) || Force(ref marks.isStadiumOpen, OpenForcedTrophyRoad)
            || UnlockArena() || UnlockRanking()
            || Force(ref marks.ViewForcedSeasonPass, OpenSeasonPass) || Force(ref marks.ViewForcedMission, OpenMissions)
            || Force(ref marks.ViewForcedInbox, OpenInbox)
            || ReturnToEventGame() || ReturnToArena();
    }
}
