/*
 * Handles the requests about the player's account: the marks of first times, the link to sign-in
 * providers, the reminder token, the end of the tutorial, and leaving or coming back. A REQ_
 * method queues or reports a call, and its RES_ partner reads the answer, takes over what it holds
 * and updates the windows. Failures of the call itself go to a separate callback, while an answer
 * that can't be used is dealt with in the RES_ method. The class's shared helpers for errors and
 * grants do the common work.
 */
namespace LateInnings;

public partial class NetworkManager
{
    /// <summary>The last question of a login.</summary>
    public void REQ_GetUserSwitches() => Queue(RES_GetUserSwitches, DVRNNetworkServices.GetUserSwitches, EndLogin);

    public void RES_GetUserSwitches(object[] parameter)
    {
        // An answer without success ends the login just as a failed call does, so the player never
        // goes on without his marks.
        if (Read<GetUserSwitchesResponse>(parameter) is not { Success: true } reply)
        {
            EndLogin("the player's marks are missing");
            return;
        }
        // The marks are stored before LoginComplete, so that whatever it starts can already look
        // them up.
        MainManager.MyInfo.SetUserSwitchInfo(reply.Result?.Switches);
        MainManager.Login.LoginComplete();
    }

    /// <summary>Marks a first time. The server tells whether it is one.</summary>
    public void REQ_PushSwitch(int switchID, bool bChecker) => Queue(
        RES_PushSwitch,
        (answered, failed) =>
            DVRNNetworkServices.UserSwitchPush(new PushSwitchRequest { SwitchId = switchID }, answered, failed),
        context: [switchID, bChecker]);

    /// <summary>Marks the next step of a chain that counts the player's first times at something.</summary>
    public void PushFirstUnsetSwitch(ReadOnlySpan<int> chain, bool check = false)
    {
        // At most one mark is sent for each call. With a chain of 11, 12, 13 and only 11 set, 12
        // is sent; with all of them set, nothing is.
        foreach (var id in chain)
        {
            if (Switches.Has(id))
                continue;
            REQ_PushSwitch(id, check);
            return;
        }
    }

    public void RES_PushSwitch(object[] parameter)
    {
        // Only a mark that is new to the server is logged, so repeating a request doesn't count
        // twice. The answer's text is at index 0 and the request's context follows it, so these
        // indices and casts must match the order in REQ_PushSwitch.
        if (Read<PushSwitchResponse>(parameter) is { Success: true, Result.IsAlreadyPushed: false })
            MainManager.Platform.FirebaseLogEventBySwitch((int)parameter[1], (bool)parameter[2]);
    }

    public void REQ_LinkAuthToGameServer()
    {
        // Null and an empty list both mean that there is nothing to link.
        if (MainManager.Platform.GetUserProviderData() is not { Count: > 0 } providers)
            return;
        Report(LinkPath, new AuthLinkRequest { providerData = [.. providers] }, OpenNetworkErrorPopup);
        App.Memory.Flush();
    }

    public void RES_LinkAuthToGameServer(object[] parameter)
    {
        // An answer without a claimed reward ends here without a word.
        if (Read<AuthLinkResponse>(parameter) is not
            { Success: true, Result: { LinkRewardClaimed: true, LinkReward: { } reward } })
            return;
        // The updated items and the bag don't depend on each other: either may be missing. What
        // the player owns is taken over first, and the bag then only shows it.
        if (reward.UpdatedItems is { } items)
        {
            TakeItems(items.ConsumableItems, items.BallItems);
            TakeCards(items.Cards);
            TakeWallet(items.User);
            MainManager.Popup.SendMissionUpdatePopup(reward.UpdatedMissionItems);
        }
        if (reward.RewardInfo is not { } bag)
            return;
        ShowInLobby(() => Ui_BagOpenDirection.Show(bag.BaseDataId, bag.GachaRewardEntries));
        // Reached only when there was a bag to show, because of the return above.
        if (MainManager.Platform.GetUserPortraitURL() != "")
            REQ_UserPortraitUpdate(0);
    }

    /// <summary>Tells the server where to send reminders; nowhere when the player doesn't want any.</summary>
    public void REQ_UpdatePushToken()
    {
        // Read when the request is queued, not when it is sent: a later change of the player's
        // choice needs another call.
        var token = Ui_AgreementPopup.IsDayPush() ? MainManager.PushNotification.GetUserFirebaseMessageToken() : "";
        Queue(
            RES_UpdatePushToken,
            (answered, failed) =>
                DVRNNetworkServices.UpdatePushToken(new UpdatePushTokenRequest { PushToken = token }, answered, failed));
    }

    /// <summary>The answer tells nothing that the game needs.</summary>
    public void RES_UpdatePushToken(object[] parameter) { }

    /// <summary>
    /// A server in trouble is asked again: it gives the first chest for this, and without it the lessons begin anew.
    /// </summary>
    public void REQ_TutorialComplete() => Queue(
        RES_TutorialComplete,
        DVRNNetworkServices.CompleteTutorial,
        (status, text) =>
        {
            // Only a refusal releases the request and is told. A 404 does so; a 503 or a 429
            // leaves it in place to be sent again.
            if (IsRefusal(status))
                OpenNetworkErrorPopup(status, text);
        });

    public void RES_TutorialComplete(object[] parameter)
    {
        // Set before the answer is read, so even an unreadable one ends the tutorial here. The
        // lobby's update looks at this flag to decide whether to wait for the shop.
        tutoComp = true;
        if (Read<UserCompleteTutorialResponse>(parameter) is not { } reply)
            return;
        MainManager.MyInfo.SetUserTutorialComplete(true);
        Ui_MessagePopup.CloseMessage();
        if (reply.chestSlot is { } slots)
            MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI()?.SetRewardChest(slots);
    }

    public void REQ_AccountLeave() => Queue(
        RES_AccountLeave,
        (answered, failed) => DVRNNetworkServices.AccountLeave(new LeaveAccountRequest(), answered, failed),
        (status, text) => RefuseLeave(status, text, Ui_AccountSecessionPopup.Types.Secession));

    public void RES_AccountLeave(object[] parameter)
    {
        var reply = Read<LeaveAccountResponse>(parameter);
        // A null reply, from text that can't be read, takes this way too. After a success with the
        // popup already closed, nothing is shown.
        if (reply is not { errorCode: Success })
        {
            ReturnTo(Ui_AccountSecessionPopup.Types.Secession, reply?.errorCode);
        }
        else if (OpenSecessionPopup is { } popup)
        {
            Ui_AccountSecessionPopup.SecessionComplete(GameConfig.ChangeCountryCalendar(reply.unregisteredAt));
            popup.Show(Ui_AccountSecessionPopup.Types.SecessionComplete);
        }
    }

    public void REQ_AccountLeaveCancel() => Queue(
        RES_AccountLeaveCancel,
        (answered, failed) => DVRNNetworkServices.AccountLeaveCancel(new CancelLeaveAccountRequest(), answered, failed),
        (status, text) => RefuseLeave(status, text, Ui_AccountSecessionPopup.Types.Restore));

    public void RES_AccountLeaveCancel(object[] parameter)
    {
        // Coming back is answered with a login result, unlike leaving, but its error code is
        // judged in the same way.
        var reply = Read<AuthLogInResult>(parameter);
        if (reply is not { errorCode: Success })
        {
            ReturnTo(Ui_AccountSecessionPopup.Types.Restore, reply?.errorCode);
        }
        else if (OpenSecessionPopup is { } popup)
        {
            Ui_AccountSecessionPopup.SecessionCancel();
            popup.Show(Ui_AccountSecessionPopup.Types.RestoreComplete);
        }
    }

    /// <summary>
    /// Looked up anew at each use, because the player may close the popup while a request is on its
    /// way. It is then null, and callers leave it closed.
    /// </summary>
    private static Ui_AccountSecessionPopup? OpenSecessionPopup =>
        MainManager.Popup.GetOpenPopup<Ui_AccountSecessionPopup>();

    /// <summary>
    /// For calls that failed, where ReturnTo is for answers that carry an error. The request is
    /// released first, then the popup goes back to the view it was sent from.
    /// </summary>
    private void RefuseLeave(long status, string text, Ui_AccountSecessionPopup.Types view)
    {
        OpenNetworkErrorPopup(status, text);
        OpenSecessionPopup?.Show(view);
    }

    /// <summary>Neither leaving nor coming back went through: the player can try again.</summary>
    private static void ReturnTo(Ui_AccountSecessionPopup.Types view, string? error)
    {
        Log.Warn($"ErrorCode : {error}");
        // Null picks the general message of a lost connection; the error code itself goes only to
        // the log.
        TellError(null);
        OpenSecessionPopup?.Show(view);
    }
}
