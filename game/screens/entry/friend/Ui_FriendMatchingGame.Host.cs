/*
 * Shows the host's code with a countdown and polls until a guest's name comes back. On a yes the
 * host enters the relay room first; once he is seated the server is asked to accept the guest, and
 * after that to ready the battle. A no, or a guest who has left, arms the poll again under the
 * same code. isAccepted stops the countdown from the yes on, and ShowMenu clears it.
 */
using System.Globalization;

namespace LateInnings;

// The host: he shows a code until somebody knocks, and says yes or no.
public partial class Ui_FriendMatchingGame
{
    public ButtonSound knockSound = null!;

    /// <summary>Seconds that the code lives, and when it came.</summary>
    private int WaitingJoinTime = 301;
    private double waitingJoinTime;
    private string roomName = "";
    private bool isAccepted;

    public void OnClickCreateButton() => Server.REQ_FriendMatchingCreateRoom(FriendMatchingStadium);

    public void OnClickCopyButton()
    {
        Clipboard.Text = Code;
        // A fade still running from an earlier click would write the same alpha as the new one.
        StopRoutines();
        Run(DirectionCopied());
    }

    public void OnClickMatchingNoButton()
    {
        ShowWaitingMessage(true);
        Server.REQ_FriendMatchingDeclineRoom(Code);
    }

    public void OnClickMatchingYesButton()
    {
        // Set before connecting: if the time ran out meanwhile, CountDown would go back to the
        // first menu and drop the accepted guest.
        isAccepted = true;
        ShowGamePlayMessage(true);
        PhotonConnect(roomName);
    }

    public void ShowCreateMenu()
    {
        ShowMenu(isHost: true, isGuest: false);
        (codeTextObject.Text, codeTextObject.Alpha, timeTextObject.Text) = ("", 1, "");
    }

    public void ShowMatchingMenu(string nickname)
    {
        ShowGamePlayMessage(false);
        ShowWaitingMessage(false);
        // This also takes away an open question about cancelling, so that it does not compete with
        // the question about the guest.
        Dismiss<Ui_MessagePopup>();
        knockSound.OnClickSound();
        MainManager.Popup.OpenPopup<Ui_FriendMatchingJoinPopup>()
            ?.Play(nickname, isWelcome => (isWelcome ? (Action)OnClickMatchingYesButton : OnClickMatchingNoButton)());
    }

    public void CreateRoomSucceed(int stadiumIndex, string inviteCode, int expireSeconds, string room)
    {
        // Has to come first, because it empties the code and the time and disarms the poll, which
        // are set below.
        ShowCreateMenu();
        ArmPoll();
        (WaitingJoinTime, waitingJoinTime, codeTextObject.Text, roomName) = (expireSeconds, Clock.Real, inviteCode, room);
        Note("CreateSucceed");
    }

    public void CreateRoomFailed()
    {
        Note("CreateFailed");
        NetworkManager.TellError(null);
    }

    public void WaitingRoomSucceed(FriendMatchingUserInformation? guest)
    {
        // A missing or empty nickname means that nobody has knocked yet.
        if (string.IsNullOrEmpty(guest?.Nickname))
            ArmPoll();
        else
            ShowMatchingMenu(guest.Nickname);
    }

    public void WaitingRoomFailed()
    {
        Note("RoomExpired");
        ShowExpiredRoomMessageBox();
    }

    public void AcceptRoomSucceed()
    {
        ShowGamePlayMessage(true);
        Server.REQ_FriendMatchingBattleReady(Code);
    }

    /// <summary>The guest has gone meanwhile. His host waits on, with the same code.</summary>
    public void AcceptRoomFailed()
    {
        // The countdown resumes with what is left, since waitingJoinTime still holds the moment
        // the code came.
        isAccepted = false;
        LeaveRoom();
        ShowGamePlayMessage(false);
        ShowWaitingMessage(true);
        ArmPoll();
        Ui_MessagePopup.NotifyByKey("PopupTitle.Notice", "PopupBody.Refused.OpponentLeft");
    }

    public void DeclineRoomSucceed() => ArmPoll();

    public void DeclineRoomFailed() => ShowExpiredRoomMessageBox();

    public void RevokeRoomSucceed()
    {
        // The first menu is back already.
    }

    public void RevokeRoomFailed()
    {
        // The code is gone, or runs out by itself.
    }

    private void PhotonJoinSucceed()
    {
        // A guest gets seated too, but he has nothing to accept.
        if (IsHost)
            Server.REQ_FriendMatchingAcceptRoom(Code);
    }

    private void CountDown()
    {
        if (isAccepted)
            return;
        // With 301 seconds the display starts at 05:00, shows 00:00 during the last second, and
        // falls to -1 once 301 whole seconds have passed.
        var left = WaitingJoinTime - (int)(Clock.Real - waitingJoinTime) - 1;
        if (left < 0)
            ShowSelectMenu();
        else
            timeTextObject.Text = string.Create(CultureInfo.InvariantCulture, $"{left / 60:00}:{left % 60:00}");
    }

    private IEnumerator<Wait> DirectionCopied()
    {
        for (var start = Clock.Real; Clock.Real - start < 1;)
        {
            codeTextObject.Alpha = (float)(Clock.Real - start);
            yield return Wait.Step;
        }

        // The loop ends before it writes a full 1, so the last bit is set here.
        codeTextObject.Alpha = 1;
    }
}
