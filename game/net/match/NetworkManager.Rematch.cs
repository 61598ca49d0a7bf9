/*
 * Carries the offer of a rematch between two players and passes each outcome to the matching
 * result window. One side registers, the other replies, and both can poll for their own state and
 * the opponent's. Saying yes is loud: a failure reaches the player. Saying no is quiet: its answer
 * and its failure change nothing on screen. The window may be gone by the time an answer arrives,
 * so it is looked up afresh through ResultOfMatch.
 */
namespace LateInnings;

/// <summary>Two players agree on another match: the loser asks, the winner answers, and both look for the other's word.</summary>
public partial class NetworkManager
{
    /// <summary>
    /// Null when there is no window or it has been destroyed, which lets the callers drop a late
    /// answer with ?. alone.
    /// </summary>
    private static Ui_MatchingResult? ResultOfMatch =>
        ui_manager.GetInstance?.matchingResult is { IsDestroyed: false } window ? window : null;

    /// <summary>
    /// The last two arguments come back to the handler as parameter[1] and parameter[2], so their
    /// order must match what it reads. The server is sent only accept; the stadium index is kept
    /// for the log.
    /// </summary>
    public void REQ_RegisterRematch(bool accept, int stadiumIndex) => Queue(
        RES_RegisterRematch,
        (answered, failed) =>
            DVRNNetworkServices.BattleRegisterRematch(new RematchRegisterRequest { Accept = accept }, answered, failed),
        accept ? RefuseRematch : ReleaseQuietly,
        stadiumIndex,
        accept);

    public void RES_RegisterRematch(object[] parameter)
    {
        // A successful "no" ends here as well: only a registered "yes" reaches the window and the
        // log.
        if (Read<RematchRegisterResponse>(parameter) is not { Success: true } || !(bool)parameter[2])
            return;
        ResultOfMatch?.CallBackRegistRematch();
        MainManager.Platform.FirebaseLogEvent($"Rematch_Request_{parameter[1]}");
    }

    public void REQ_ReplyRematch(long OwnerUserID, bool accept, int stadiumIndex) => Queue(
        RES_ReplyRematch,
        (answered, failed) => DVRNNetworkServices.BattleReplyRematch(
            new RematchReplayRequest { OwnerUserId = OwnerUserID, Accept = accept }, answered, failed),
        accept ? RefuseRematch : ReleaseQuietly,
        stadiumIndex,
        accept);

    public void RES_ReplyRematch(object[] parameter)
    {
        // Checked before the reply is read, so a declined rematch can't show the player a failure.
        if (!(bool)parameter[2])
            return;
        if (Read<RematchReplyResponse>(parameter) is not { Success: true } reply)
        {
            ResultOfMatch?.RematchFailed(isTooLate: false);
            return;
        }

        ResultOfMatch?.CallBackReplyRematch(reply.State);
        MainManager.Platform.FirebaseLogEvent($"Rematch_Accept_{parameter[1]}");
    }

    public void REQ_GetRematchState() => Poll(RES_GetRematchState, DVRNNetworkServices.BattleGetStateRematch);

    public void RES_GetRematchState(object[] parameter)
    {
        if (Read<RematchStateResponse>(parameter) is { Success: true } reply)
            ResultOfMatch?.CallBackGetStateRematch(reply.State);
    }

    public void REQ_GetOpponentRematchState(long OpponentUserID) => Poll(
        RES_GetOppnentRematchState,
        (answered, failed) => DVRNNetworkServices.BattleGetOpponentStateRematch(OpponentUserID, answered, failed));

    public void RES_GetOppnentRematchState(object[] parameter)
    {
        if (Read<RematchOpponentStateResponse>(parameter) is { Success: true } reply)
            ResultOfMatch?.CallBackGetOpponentStateRematch(reply.State);
    }

    /// <summary>A question that comes again and again: one at a time, unseen, and nobody is told when it fails.</summary>
    private void Poll(DVRNPacket.ResponseDVRNPacket response, Question ask)
    {
        // Told apart by the response handler: a repeat is dropped while the first still waits, but
        // the two state polls don't block each other. Reusing a handler for another poll would.
        if (!IsAsking(response))
            Queue(response, ask, ReleaseQuietly).isLoading = false;
    }

    /// <summary>
    /// Looks for TOO_LATE, in capitals, in the error code and the message together, so either may
    /// carry it. A text that can't be read as a failure counts as not too late and gets the error
    /// popup.
    /// </summary>
    private void RefuseRematch(long status, string text)
    {
        var isTooLate = ReadFailure(text) is { } failure && $"{failure.errorCode} {failure.message}".Contains("TOO_LATE");
        // Being too late gets no error popup; the request is only released, and the window learns
        // the reason from the flag below.
        if (isTooLate)
            Release();
        else
            OpenNetworkErrorPopup(status, text);
        ResultOfMatch?.RematchFailed(isTooLate);
    }
}
