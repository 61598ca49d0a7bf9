/*
 * Carries the talk about a rematch from the first request to the search for the agreed room.
 * Update polls the server, and the CallBack methods take the answers: two yeses lead to
 * OpenSearchingMatchingUI, a refusal to EndTalk. Polling goes on after the agreement for as long
 * as the search can be cancelled, so that a late refusal still stops it. CancelState takes over
 * when that search ends without a match.
 */
namespace LateInnings;

// The loser asks and the winner answers; after a draw both ask. Each learns the other's word by asking the server.
public partial class Ui_MatchingResult
{
    /// <summary>
    /// Any other opinion, or a missing one, means no answer yet while polling, and the talk stays
    /// open.
    /// </summary>
    private const int Yes = 1, No = 2;
    private const float PollTime = 1, AcceptTime = 0.1f;
    private const string Eager = "Ui_Reamatch_Nice";

    public Node resultObject = null!, rematchObject = null!, ReMatchAcceptButton = null!;
    public Label rematchMyTrophyCount = null!, rematchOpponentTrophyCount = null!;

    /// <summary>It can still be talked about; this player has asked; both have said yes.</summary>
    private bool isRematchAble, isCheckRematch, isAgreed;
    private float checkRematchTime;

    private static NetworkManager Server => MainManager.Network;

    /// <summary>Until both sit in the agreed room, the other can still take his word back.</summary>
    private bool IsUnsettled => isRematchAble || Get<OpponentSearch>() is { CanCancel: true };

    public void SetRematchAble(bool able) => isRematchAble = able;

    public override void Update()
    {
        base.Update();
        // Time is added only while things are unsettled, because the condition stops at its first
        // true part. With steps of 0.4 the sum runs 0.4, 0.8, 1.2: the third step polls, and the
        // surplus is dropped by the reset.
        if (!IsUnsettled || (checkRematchTime += Clock.Step) < PollTime)
            return;
        checkRematchTime = 0;
        // Only the winner looks up the other's request. A loser, or either player after a draw,
        // polls for an answer, and only after having asked.
        if (isMyWin && OpponentUserID > 0)
            Server.REQ_GetOpponentRematchState(OpponentUserID);
        else if (isCheckRematch)
            Server.REQ_GetRematchState();
    }

    public void OnClickRequestReMatch()
    {
        if (isRematchAble)
            Server.REQ_RegisterRematch(true, StadiumIndex);
        else
            botLeaveGame();
    }

    public void OnClickAcceptReMatch()
    {
        // Hidden while the answer is on its way; RematchFailed and EndTalk bring it back.
        ExitButtonObject.IsOn = false;
        Server.REQ_ReplyRematch(OpponentUserID, true, StadiumIndex);
    }

    public void CallBackRegistRematch()
    {
        RematchButton.IsOn = ReMatchAcceptButton.IsOn = OpponentSpeechBox.IsOn = false;
        ExitButtonObject.IsOn = isCheckRematch = true;
        Say(isMine: true, "Balloon.Request");
        // Asks at once instead of waiting for the next poll, since the other may have spoken
        // already.
        Server.REQ_GetRematchState();
    }

    /// <summary>What the winner says to the player's request.</summary>
    public void CallBackGetStateRematch(RematchStateDto? rematchStateDto)
    {
        // Has to come before the check below: after an agreement isRematchAble is false, yet a
        // refusal must still reach the running search.
        StopSearchAfter(rematchStateDto?.OpponentOpinion);
        if (!isRematchAble)
            return;
        if (rematchStateDto?.OpponentOpinion == Yes)
            Run(OpenSearchingMatchingUI(rematchStateDto.RoomId));
        else if (rematchStateDto?.OpponentOpinion == No)
            EndTalk("Balloon.Reject");
    }

    /// <summary>Whether the loser asks.</summary>
    public void CallBackGetOpponentStateRematch(RematchStateDto? rematchStateDto)
    {
        StopSearchAfter(rematchStateDto?.OwnerOpinion);
        if (!isRematchAble || rematchStateDto?.OwnerOpinion is not (Yes or No))
            return;
        // A yes keeps the talk open and the polling alive, so a request that is withdrawn later is
        // noticed; a no closes both.
        isRematchAble = ReMatchAcceptButton.IsOn = rematchStateDto.OwnerOpinion == Yes;
        Say(isMine: false, isRematchAble ? "Balloon.Request" : "Balloon.Reject");
    }

    public void CallBackReplyRematch(RematchStateDto? rematchStateDto)
    {
        // Anything but two yeses ends the talk, a null state included.
        if (rematchStateDto is { OwnerOpinion: Yes, OpponentOpinion: Yes })
            Run(OpenSearchingMatchingUI(rematchStateDto.RoomId));
        else
            EndTalk("Balloon.Reject");
    }

    /// <summary>The server did not take the player's yes. Unless it came too late, he may say it again.</summary>
    public void RematchFailed(bool isTooLate)
    {
        ExitButtonObject.IsOn = true;
        if (!isTooLate)
            return;

        // The other may still wait for an answer.
        Decline();
        // Must follow Decline, which sends nothing once EndTalk has cleared isRematchAble.
        EndTalk("Balloon.Left");
    }

    private void OfferRematch()
    {
        ExitButtonObject.IsOn = true;
        // The winner gets no offer because he only answers. After a draw the offer needs an open
        // talk, whereas a loser without one still goes on to OfferRematchInVain.
        if (isAgreed || !GameConfig.Rematch_ContentEnable || isMyWin || (isDraw && !isRematchAble))
            return;
        if (isRematchAble)
            RematchButton.IsOn = true;
        else
            OfferRematchInVain();
    }

    private void Decline()
    {
        if (!isRematchAble)
            return;
        // Cleared before the request goes out, so a second call sends no second refusal.
        isRematchAble = false;
        if (isMyWin)
            Server.REQ_ReplyRematch(OpponentUserID, false, StadiumIndex);
        else
            Server.REQ_RegisterRematch(false, StadiumIndex);
        MainManager.Platform.FirebaseLogEvent(isMyWin ? "Rematch_Denied_Win" : "Rematch_Denied_Lose");
    }

    /// <summary>Who asked may go home just as the other agrees: he never comes to the agreed room.</summary>
    private void StopSearchAfter(int? opinion)
    {
        // Cancel does nothing once the opponent has joined the room or made contact, so a refusal
        // arriving after that is ignored.
        if (opinion == No)
            Get<OpponentSearch>()!.Cancel();
    }

    private void EndTalk(string lastWord)
    {
        isRematchAble = RematchButton.IsOn = ReMatchAcceptButton.IsOn = false;
        ExitButtonObject.IsOn = true;
        Say(isMine: false, lastWord);
    }

    private IEnumerator<Wait> OpenSearchingMatchingUI(string room)
    {
        isAgreed = true;
        // Closes the talk: later answers cannot start a second search, and Decline has nothing
        // left to refuse.
        isRematchAble = RematchButton.IsOn = ReMatchAcceptButton.IsOn = ExitButtonObject.IsOn = false;
        Say(isMyWin, "Balloon.Accept", Eager);
        yield return Wait.Seconds(AcceptTime);
        (resultObject.IsOn, rematchObject.IsOn) = (false, true);
        rematchMyTrophyCount.Text = GameConfig.ChangeNumbertoKNumber(MainManager.MyInfo.GetUserTrophy());
        rematchOpponentTrophyCount.Text = "-";
        var search = Get<OpponentSearch>()!;
        // Added before Begin, so that an end reported early in the search is heard as well.
        search.Ended.Add(CancelState);
        // One player must create the room and the other join it. The loser creates it; after a
        // draw the smaller user ID does. With IDs 12 and 40, the first finds 12 < 40 true and
        // creates, the second finds 40 < 12 false and joins.
        search.Begin(new SearchPlan(StadiumIndex)
        {
            AgreedRoom = room,
            CreatesRoom = isDraw ? MainManager.MyInfo.GetUserID() < OpponentUserID : !isMyWin,
            Inning = pvpmanager.Instance.SelectedInning,
        });
    }

    /// <summary>The two did not meet: back to the result, from where only the exit leads on.</summary>
    private void CancelState(SearchEnd reason)
    {
        if (reason == SearchEnd.OpponentLeft)
        {
            Leave();
            return;
        }

        (resultObject.IsOn, rematchObject.IsOn, ExitButtonObject.IsOn) = (true, false, true);
        // Old words go first, because EndTalk puts up a new one for some of the reasons below.
        MySpeechBox.IsOn = OpponentSpeechBox.IsOn = false;
        if (reason == SearchEnd.Cancelled)
            EndTalk("Balloon.Left");
        else if (reason == SearchEnd.TimedOut)
            TimeOutRematch();
        else if (reason == SearchEnd.Failed)
            MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()?.SetTextMessage("Search.Failed");
    }

    private void TimeOutRematch()
    {
        MyWinnerEffect.IsOn = OpponentWinnerEffect.IsOn = MyRewardChestObject.IsOn = false;
        MyRewardTokenObject.IsOn = OpponentRewardTokenObject.IsOn = false;
        ShowTrophies(0, 0);
        EndTalk("Balloon.Left");
        Ui_MessagePopup.NotifyByKey("PopupTitle.Notice", "PopupBody.NotRespond");
        MainManager.Platform.FirebaseLogEvent($"Rematch_Timeout_{StadiumIndex}");
    }
}
