/*
 * Runs the invitation window, in which the visible menu is the state: IsHost and IsGuest read
 * whether createObject or joinObject is on, and Code follows from them. Answers from the server
 * arm a poll that Update sends after a delay, as host or as guest. Once both sides agree,
 * OpponentSearch takes over, and its Seated, Found and Ended events lead to the accept request,
 * the match scene or the way back. CloseUI and CloseWindow call GiveUp before ShowSelectMenu,
 * because the menu change forgets who was host.
 */
namespace LateInnings;

/// <summary>A match by invitation: a code to give or to enter.</summary>
public partial class Ui_FriendMatchingGame : UIWindow
{
    public const int FriendMatchingStadium = 1, CheckJoinTime = 2;

    public Node Ui_Background = null!, selectTextObject = null!, createButton = null!, joinButton = null!;
    public Node createObject = null!, cancelButton = null!, joinObject = null!, errorObject = null!;
    public CodeCells codeTextObject = null!, typedCode = null!;
    public Label timeTextObject = null!;
    public InputField codeInputObject = null!;
    public Button confirmButton = null!, blockButton = null!;

    private OpponentSearch search = null!;
    private double checkJoinTime;
    /// <summary>
    /// Once battleStart is set, neither CloseUI nor CloseWindow gives up the room.
    /// </summary>
    private bool isOpen, checkJoin, battleStart;

    /// <summary>The code that is given or asked with; empty on the first menu.</summary>
    public string Code => IsHost ? codeTextObject.Text : IsGuest ? GetInputCodeText() : "";

    private static NetworkManager Server => MainManager.Network;

    private bool IsHost => createObject.IsOn;

    private bool IsGuest => joinObject.IsOn;

    /// <summary>
    /// The popup doubles as a flag: while it is open, a join or a battle is being set up.
    /// </summary>
    public static bool IsWaitingForGamePlay() => MainManager.Popup.GetOpenPopup<Ui_FriendMatchingGamePopup>() != null;

    public static void AskToCancel(Action yes) =>
        Ui_MessagePopup.QuestionByKey("PopupTitle.Notice", "PopupBody.CancelMatch01", yes, null);

    public override void Initialize()
    {
        base.Initialize();
        codeInputObject.Filter = KeepSigns;
        search = Get<OpponentSearch>()!;
        search.Seated.Add(PhotonJoinSucceed);
        search.Found.Add(PhotonOnContact);
        search.Ended.Add(PhotonDisconnected);
    }

    /// <summary>Also called whenever the back key has closed something above it.</summary>
    public override void OpenWindow()
    {
        base.OpenWindow();
        // Without this, closing a popup above the window would reset the menu and lose a running
        // invitation.
        if (isOpen)
            return;
        isOpen = true;
        ShowSelectMenu();
        padSetting(false);
        ShowLobby(false);
    }

    public override void CloseWindow()
    {
        // After the battle has started the relay room is needed by the match, so it must not be
        // left here.
        if (!battleStart && isOpen)
        {
            GiveUp();
            ShowSelectMenu();
        }

        isOpen = false;
        MainManager.Photon.ClearPhotonReconnectTryCount();
        base.CloseWindow();
        ShowLobby(true);
    }

    /// <summary>Goes one step back.</summary>
    public override void CloseUI()
    {
        if (battleStart)
            return;
        // From the host's or guest's menu the first step back ends the invitation; from the first
        // menu it closes the window.
        if (IsHost || IsGuest)
        {
            GiveUp();
            ShowSelectMenu();
            return;
        }

        MainManager.UI.DeleteStackElement(this);
        CloseWindow();
        MainManager.Popup.OpenPopup<Ui_ModeSelectPopup>();
    }

    public override void Update()
    {
        base.Update();
        if (IsHost)
            CountDown();
        typedCode.Text = codeInputObject.Text;
        typedCode.IsWriting = codeInputObject is { IsFocused: true, ReadOnly: false };
        // Whole seconds are compared, so 2.9 still waits and the request goes out at 3.
        if (!checkJoin || (int)(Clock.Real - checkJoinTime) <= CheckJoinTime)
            return;
        // Disarmed before sending, so that one request is under way at a time. The handler of the
        // answer decides whether to arm it again.
        checkJoin = false;
        if (IsHost)
            Server.REQ_FriendMatchingWaitingRoom(Code);
        else if (IsGuest)
            Server.REQ_FriendMatchingWaitingJoin(Code);
    }

    public void OnClickBackButton() => OnClickCancelButton();

    public void OnClickCancelButton()
    {
        if (IsHost || IsGuest)
            AskToCancel(() => Run(CloseUIEx()));
        else
            CloseUI();
    }

    public void ShowSelectMenu() => ShowMenu(isHost: false, isGuest: false);

    public void ShowGamePlayMessage(bool show)
    {
        // Giving up in the popup runs CloseUI, which leaves the room and shows the first menu.
        if (!show)
            Dismiss<Ui_FriendMatchingGamePopup>();
        else
            MainManager.Popup.OpenPopup<Ui_FriendMatchingGamePopup>()?.Play(CloseUI);
    }

    public void ShowWaitingMessage(bool show)
    {
        if (!show)
            Dismiss<Ui_FriendMatchingWaitPopup>();
        else
            MainManager.Popup.OpenPopup<Ui_FriendMatchingWaitPopup>()?.Show(CloseUI, IsHost);
    }

    public void padSetting(bool phoneCheck)
    {
        Resolution.FitBackground(Ui_Background, phoneCheck);
    }

    public void BattleReadySucceed(StartFriendMatchingBattleResult result)
    {
        // The player may have given up while the answer was on its way; then it is dropped.
        if (!IsWaitingForGamePlay())
            return;
        pvpmanager.Instance.SetFriendGameData(result);
        // The guest enters the relay room here. The host has been in it since his yes.
        if (IsGuest)
            PhotonConnect(result.inviteCodeInfo!.gameRoomId);
        MainManager.Photon.SetFriendGameRoomName(result.inviteCodeInfo!.gameRoomId);
        search.FriendDataReady();
    }

    public void BattleReadyFailed()
    {
        search.Leave();
        ShowGamePlayMessage(false);
        ShowExpiredRoomMessageBox();
    }

    public void LeaveRoom() => search.Leave();

    private static void Note(string what) => MainManager.Platform.FirebaseLogEvent($"FriendMatch_{what}");

    /// <summary>Closes a popup without its question, wherever it lies in the stack.</summary>
    private static void Dismiss<T>()
        where T : UIPopup
    {
        if (MainManager.Popup.GetOpenPopup<T>() is not { } popup)
            return;
        // CloseUI is avoided on purpose: the join popup would answer no for the host, and the
        // waiting popup would ask whether to cancel.
        MainManager.UI.DeleteStackElement(popup);
        popup.Close();
    }

    private static void ShowLobby(bool view)
    {
        Ui_SearchMatching.ShowLobbyBars(view);
        var lobby = MainManager.UI.GetUIWindow<UI_LobbyWindow>();
        if (view)
            lobby?.OpenLobbyUI();
        else
            lobby?.CloseLobbyUI();
    }

    /// <summary>
    /// The comparison with IsHost and IsGuest has to come before the nodes are switched, since both
    /// read those nodes. The poll is disarmed here, so callers arm it afterwards.
    /// </summary>
    private void ShowMenu(bool isHost, bool isGuest)
    {
        // The menu fades over the ticket, and the ticket over the menu.
        if ((isHost, isGuest) != (IsHost, IsGuest))
            ClosingPicture.Leave(Node);
        checkJoin = isAccepted = false;
        selectTextObject.IsOn = createButton.IsOn = joinButton.IsOn = !isHost && !isGuest;
        createObject.IsOn = cancelButton.IsOn = isHost;
        joinObject.IsOn = blockButton.Node.IsOn = isGuest;
        // A guest starts with an empty field, so he gets the blocked button.
        confirmButton.Node.IsOn = false;
        ShowGamePlayMessage(false);
        Dismiss<Ui_FriendMatchingJoinPopup>();
        // Comes after the switching, because the popup is told IsHost to pick its text.
        ShowWaitingMessage(isHost || isGuest);
    }

    private void ArmPoll() => (checkJoin, checkJoinTime) = (true, Clock.Real);

    /// <summary>Leaves the relay, and takes a code back, so that no guest waits at a room that is gone.</summary>
    private void GiveUp()
    {
        if (IsWaitingForGamePlay())
            Note(IsHost ? "RoomExit" : "JoinExit");
        LeaveRoom();
        // A guest owns no room to take back, and an empty code means that there is none or that it
        // was revoked already.
        if (!IsHost || Code == "")
            return;
        Server.REQ_FriendMatchingRevokeRoom(Code);
        // Emptied after sending, so that a second call does not revoke the same code again.
        codeTextObject.Text = "";
    }

    /// <summary>The question is gone by then.</summary>
    private IEnumerator<Wait> CloseUIEx()
    {
        yield return Wait.Step;
        // If the first menu has come back during the wait, CloseUI would close the whole window.
        if (IsHost || IsGuest)
            CloseUI();
    }

    private void ShowExpiredRoomMessageBox() =>
        Ui_MessagePopup.NotifyByKey("PopupTitle.Notice", "PopupBody.RoomExist", () => Run(CloseUIEx()));

    private void PhotonConnect(string room) =>
        search.Begin(new SearchPlan(FriendMatchingStadium) { AgreedRoom = room, CreatesRoom = IsHost, IsFriend = true });

    private void PhotonDisconnected(SearchEnd reason)
    {
        // An unstable connection ends the invitation without asking, a vanished room is told as
        // expired, and any other end asks whether to cancel.
        if (reason == SearchEnd.Unstable)
            CloseUI();
        else if (reason == SearchEnd.RoomGone)
            BattleReadyFailed();
        else
            OnClickCancelButton();
    }

    private void PhotonOnContact()
    {
        (Mode.gameMode, Mode.bFriendMatch, Mode.bSurvival) = (Mode.GameMode.NormalGame, true, false);
        Mode.CurrentStadium = Server.BattleStadiumIndex = FriendMatchingStadium;
        // Set before the popups go and the scene loads, so that closing the window from here on
        // does not leave the room.
        battleStart = true;
        ShowGamePlayMessage(false);
        ShowWaitingMessage(false);
        Dismiss<Ui_MessagePopup>();
        MainManager.UI.GoOnAfterMatch();
        LoadingSceneManager.LoadScene(SceneNames.MatchLoading);
    }
}
