/*
 * Brings two people together over the relay and asks the server to start their match. After the
 * connection a search tries one stadium group after another and creates a room when none is left,
 * while a rematch goes straight to its agreed room. Joining leads to Register, and WaitingOpponent
 * marks the seat as known to the server. That mark and the opponent's contact may come in either
 * order, so both paths call StartWhenBothAreKnown. A friend match leaves this path for GreetFriend
 * and MeetFriend.
 */
namespace LateInnings;

// Meeting a person: into a room, the room to the server, then each tells the other who he is.
public partial class OpponentSearch
{
    private const float SecondsBetweenTries = 0.5f;

    /// <summary>The server knows that this player sits in the room: only now may the other start the match.</summary>
    public void WaitingOpponent(bool creator)
    {
        isRegistered = true;
        if (!creator)
            SendMyInformation();
        StartWhenBothAreKnown();
    }

    private void Listen()
    {
        // StopListening has to remove the same handlers; one left behind would let a finished
        // search go on reacting to the relay.
        PhotonMatchManager.EventConnectSucceed.Add(PhotonConnectSucceed);
        PhotonMatchManager.EventConnectFailed.Add(PhotonConnectFailed);
        PhotonMatchManager.EventJoinSucceed.Add(PhotonJoinSucceed);
        PhotonMatchManager.EventJoinFailed.Add(PhotonJoinFailed);
        PhotonMatchManager.EventJoinPlayer.Add(PhotonJoinPlayer);
        PhotonMatchManager.EventOtherDisconnected.Add(PhotonDisconnected);
        pvpmanager.OnContact.Add(PhotonOnContact);
    }

    private void StopListening()
    {
        PhotonMatchManager.EventConnectSucceed.Remove(PhotonConnectSucceed);
        PhotonMatchManager.EventConnectFailed.Remove(PhotonConnectFailed);
        PhotonMatchManager.EventJoinSucceed.Remove(PhotonJoinSucceed);
        PhotonMatchManager.EventJoinFailed.Remove(PhotonJoinFailed);
        PhotonMatchManager.EventJoinPlayer.Remove(PhotonJoinPlayer);
        PhotonMatchManager.EventOtherDisconnected.Remove(PhotonDisconnected);
        pvpmanager.OnContact.Remove(PhotonOnContact);
    }

    /// <summary>
    /// Attempt 0 is the group tried first and higher numbers are the retries; a result of 0 or less
    /// means that there is no further group.
    /// </summary>
    private int GroupOf(int attempt) => Rooms.GetStadiumGroup(plan.Stadium, MainManager.MyInfo.GetUserDeckLevel(), attempt);

    private void PhotonConnectSucceed()
    {
        if (IsRematch)
        {
            EnterAgreedRoom();
            return;
        }

        // An arena search starts with the limit for reaching the relay; its time for finding an
        // opponent begins only now.
        if (awaitsRelay)
            (awaitsRelay, deadline) = (false, Clock.Real + DrawTimeLimit());
        JoinOwnGroup();
    }

    private void JoinOwnGroup()
    {
        (StadiumGroup, RetryJoinCount, isCreating) = (GroupOf(0), 1, false);
        SendBattleRecord($"connected, try join : {StadiumGroup}");
        Rooms.TryJoinRandomRoom(plan.Stadium, StadiumGroup);
    }

    /// <summary>
    /// Ignored once a match is coming. Otherwise a guided search falls back to a bot, and others
    /// end as failed.
    /// </summary>
    private void PhotonConnectFailed() => LoseLine("connectfailed, return to stadium select.");

    private void PhotonJoinFailed()
    {
        if (plan.IsFriend)
        {
            End(SearchEnd.RoomGone, "join failed");
            return;
        }

        if (IsRematch)
        {
            // The joiner may be here before the room is open, so he keeps trying until he gets in
            // or the search's deadline ends it.
            Run(TryAgreedRoomAgain());
            return;
        }

        // Somebody else has opened a room since the last look.
        if (isCreating)
        {
            // Starts over from the first group and clears isCreating, so the next failure is
            // treated as a failed join.
            JoinOwnGroup();
            return;
        }

        // The count starts at 1 because group 0 was tried already: the first failure asks for
        // attempt 1 and the second for attempt 2.
        StadiumGroup = GroupOf(RetryJoinCount++);
        if (StadiumGroup > 0)
        {
            SendBattleRecord($"join failed, retry join : {StadiumGroup}");
            Rooms.TryJoinRandomRoom(plan.Stadium, StadiumGroup);
            return;
        }

        SendBattleRecord("join failed, create room.");
        // The server's answer arrives in CreateRoom, which then opens the room.
        Server.REQ_GenerateRoomName(false, plan.Stadium);
    }

    private IEnumerator<Wait> TryAgreedRoomAgain()
    {
        yield return Wait.RealSeconds(SecondsBetweenTries);
        EnterAgreedRoom();
    }

    private void EnterAgreedRoom()
    {
        Rooms.SetGameRoomName(plan.AgreedRoom!);
        if (plan.CreatesRoom)
            CreateOwnRoom();
        else
            Rooms.JoinGameRoom(plan.AgreedRoom!);
    }

    /// <summary>
    /// Setting isCreating lets PhotonJoinFailed tell a failed creation from a failed join.
    /// </summary>
    private void CreateOwnRoom()
    {
        (StadiumGroup, isCreating) = (GroupOf(0), true);
        if (plan.IsFriend)
            Rooms.TryCreateGameRoom(plan.Stadium);
        else
            Rooms.TryCreateGameRoom(plan.Stadium, StadiumGroup);
    }

    private void PhotonJoinSucceed()
    {
        // Somebody sits in the room already, so the wait for his word begins now; a player who is
        // alone starts that wait in PhotonJoinPlayer.
        if (Rooms.OpponentMatchPlayerInfo != null)
            AwaitContact();
        if (plan.IsFriend)
            Seated.Send();
        else
            Register(creator: false);
    }

    private void PhotonJoinPlayer()
    {
        SendBattleRecord("joined opponent");
        isConnectedPlayer = true;
        AwaitContact();
        if (plan.IsFriend)
            GreetFriend();
    }

    /// <summary>A rematch has its one long time for everything.</summary>
    private void AwaitContact()
    {
        if (!IsRematch)
            deadline = Clock.Real + OpponentPatience;
    }

    private void PhotonOnContact(PvpUserInfo opponent)
    {
        if (plan.IsFriend)
        {
            MeetFriend();
            return;
        }

        SendBattleRecord($"received opponent information : '{opponent.UserName}'");
        // True for the player who was in the room first. His earlier message may have gone out
        // before the other arrived, so he sends it again. Without a registration yet,
        // WaitingOpponent does the sending later.
        if (isConnectedPlayer && isRegistered)
            SendMyInformation();
        hasContact = true;
        StartWhenBothAreKnown();
    }

    /// <summary>The other's word may come before the server knows of this player's own seat.</summary>
    private void StartWhenBothAreKnown()
    {
        // The first of the two events returns here and the second passes. The stage check also
        // stops a repeated contact from starting the match twice, as ShowMatched moves the stage
        // on.
        if (Stage != Stages.Looking || !hasContact || !isRegistered)
            return;
        // Comes before the request, so that a disconnection from here on no longer ends the
        // search.
        ShowMatched(isPerson: true);
        Server.REQ_BattleStart(plan.Stadium, StadiumGroup);
        SendBattleRecord("start pvp game");
    }

    private void PhotonDisconnected(string message)
    {
        if (!IsMatchComing)
            End(SearchEnd.OpponentLeft, "disconnected");
    }

    private void SendMyInformation()
    {
        pvpmanager.Instance.SendInitInfo();
        SendBattleRecord("send my information");
    }
}
