/*
 * Cleans the code the guest types or pastes, sends it once it has full length, and then asks again
 * and again until the host has answered. TryJoinSucceed arms the poll that Update sends;
 * WaitingJoinSucceed then arms it anew, asks for the battle, or hands the field back. From
 * confirming until a refusal the field is read-only, which also keeps the confirm button blocked.
 */
namespace LateInnings;

// The guest: he enters a code, and waits for the host's word.
public partial class Ui_FriendMatchingGame
{
    public ButtonSound refusedSound = null!;

    public string GetInputCodeText() => KeepSigns(codeInputObject.Text);

    public bool IsCorrectCode() => GetInputCodeText().Length == codeInputObject.Limit;

    public void OnClickJoinButton() => ShowJoinMenu();

    public void OnValueChanged(string text) => SetConfirmBlockButton(!IsCorrectCode() || codeInputObject.ReadOnly);

    public void OnEndEdit(string text) => OnValueChanged(text);

    public void OnClickPasteButton()
    {
        if (codeInputObject.ReadOnly)
            return;
        codeInputObject.SetSilently(KeepSigns(Clipboard.Text));
        SetConfirmBlockButton(!IsCorrectCode());
    }

    public void OnClickConfirmButton()
    {
        // The read-only check keeps a second click from sending the same request twice.
        if (codeInputObject.ReadOnly || !IsCorrectCode())
            return;
        SetConfirmBlockButton(true);
        (codeInputObject.ReadOnly, errorObject.IsOn) = (true, false);
        SendJoinPacket();
    }

    public void ShowJoinMenu()
    {
        ShowMenu(isHost: false, isGuest: true);
        codeInputObject.SetSilently("");
        codeInputObject.ReadOnly = errorObject.IsOn = false;
        After(0, codeInputObject.Focus);
    }

    /// <summary>
    /// A guest sees exactly one of the two buttons; on the other menus both are off.
    /// </summary>
    public void SetConfirmBlockButton(bool block) =>
        (blockButton.Node.IsOn, confirmButton.Node.IsOn) = (IsGuest && block, IsGuest && !block);

    public void SendJoinPacket()
    {
        Server.REQ_FriendMatchingTryJoin(Code);
        ShowGamePlayMessage(true);
    }

    public void TryJoinSucceed()
    {
        ArmPoll();
        Note("JoinSucceed");
    }

    public void TryJoinFailed()
    {
        (codeInputObject.ReadOnly, errorObject.IsOn) = (false, true);
        // The confirm button stays blocked from the click that sent the code, which suits an empty
        // field.
        codeInputObject.Text = "";
        codeInputObject.Focus();
        ShowGamePlayMessage(false);
        refusedSound.OnClickSound();
        Note("JoinFailed");
    }

    public void WaitingJoinSucceed(FriendMatchingInviteCodeInfo info)
    {
        // After a knock, CREATED means that the host said no. The typed code stays in the field,
        // so the confirm button returns and the guest can ask again at once.
        if (info.state == "CREATED")
        {
            Note("MatchRejected");
            ShowGamePlayMessage(false);
            codeInputObject.ReadOnly = false;
            SetConfirmBlockButton(false);
            Ui_MessagePopup.NotifyByKey("PopupTitle.Reject", "PopupBody.Reject");
        }
        else if (info.state == "READY")
        {
            Note("MatchAccepted");
            Server.REQ_FriendMatchingBattleReady(Code);
            ShowGamePlayMessage(true);
        }
        else
        {
            // No decision yet, so the same question goes out again after the polling delay.
            ArmPoll();
        }
    }

    public void WaitingJoinFailed()
    {
        Note("MatchExpired");
        ShowGamePlayMessage(false);
        ShowExpiredRoomMessageBox();
    }

    /// <summary>
    /// Wide signs are narrowed first, or the ASCII filter would throw them away. "ab-7 c" becomes
    /// "AB7C".
    /// </summary>
    private static string KeepSigns(string text) =>
        string.Concat(text.Select(Narrow).Where(char.IsAsciiLetterOrDigit)).ToUpperInvariant();

    /// <summary>Where people write Japanese or Chinese, letters and digits may come as wide as the other signs.</summary>
    private static char Narrow(char sign) => sign is >= '！' and <= '～' ? (char)(sign - '！' + '!') : sign;
}
