/*
 * Turns the relay's callbacks into connection state, signals and calls to the running search.
 * IsInMatch is asked anew at the moment of a callback, so the same notice can take another path
 * once a match has begun. CountFailure and ConnectedToRelay work together through
 * isReconnectProcess: a failure with a room at stake sets it, and the next connection then rejoins
 * PreviousRoomName. OpponentMatchPlayerInfo decides whose leaving counts.
 */
namespace LateInnings;

// What the relay tells: outside a match it becomes events, in a match flags of the messenger.
public partial class PhotonMatchManager : IRelayListener
{
    /// <summary>
    /// Counted for each cause by itself: failures 1 to 3 pass quietly, the fourth opens the popup
    /// and puts that cause back to 0.
    /// </summary>
    private const int FailuresInSilence = 3;

    private static bool IsInMatch => Mode.bIngamePlaying;

    void IRelayListener.ConnectedToRelay()
    {
        (isPhotonConnected, isTryReconnect) = (true, false);
        // The flag isn't cleared here, so a second drop rejoins as well; PhotonConnect resets it.
        if (isReconnectProcess)
            Relay.RejoinRoom(PreviousRoomName);
        else
            EventConnectSucceed.Send();
    }

    void IRelayListener.ConnectFailed(RelayCause cause) => CountFailure(cause);

    void IRelayListener.ConnectionLost(RelayCause cause)
    {
        isPhotonConnected = false;
        CountFailure(cause);
    }

    void IRelayListener.Disconnected()
    {
        isPhotonConnected = false;
        if (IsInMatch)
        {
            pvpmanager.bMeConectState = false;
        }
        else if (isTryReconnect)
        {
            // CountFailure has set isTryReconnect when the line fell by itself. PhotonDisconnect
            // clears it before hanging up, so a wanted hang-up takes the branch below.
            MainManager.Network.RunningSearch?.LoseLine("disconnected from photon.");
        }
        else
        {
            MyMatchPlayerInfo = null;
            EventMyDisconnect.Send("");
        }
    }

    void IRelayListener.RoomJoined()
    {
        (CurrentRoomName, IsRoomGone) = (Relay.Room!.Name, false);
        // After a rejoin the room can still be empty. Keeping the old opponent keeps OppoentID, by
        // which LoseOpponent recognises him.
        OpponentMatchPlayerInfo = Relay.Room.Others.FirstOrDefault() ?? OpponentMatchPlayerInfo;
        TellSearch(EventJoinSucceed);
    }

    void IRelayListener.RoomCreateFailed() => TellSearch(EventJoinFailed);

    void IRelayListener.RandomJoinFailed() => TellSearch(EventJoinFailed);

    void IRelayListener.JoinFailed() => TellSearch(EventJoinFailed);

    void IRelayListener.RoomGone() => IsRoomGone = true;

    void IRelayListener.RoomLeft()
    {
        pvpmanager.bMeLeftRoom = true;
        if (IsInMatch)
            return;
        OpponentMatchPlayerInfo = null;
        MainManager.UI.GetUIWindow<Ui_SearchMatching>()?.LeftRoom();
    }

    void IRelayListener.PlayerEntered(RelayPlayer player)
    {
        if (IsInMatch)
            return;
        OpponentMatchPlayerInfo = player;
        EventJoinPlayer.Send();
    }

    void IRelayListener.PlayerLeft(RelayPlayer player) => LoseOpponent(player);

    /// <summary>Only a match waits for somebody whose seat is still kept.</summary>
    void IRelayListener.PlayerActivityChanged(RelayPlayer player)
    {
        if (!player.IsInactive)
            pvpmanager.bOppActiveAgain = true;
        else if (IsInMatch)
            pvpmanager.bWaitPopupCheck = true;
        else
            LoseOpponent(player);
    }

    private static void TellSearch(Signal notice)
    {
        // A rejoin during a match may end in these notices too, and the search must not take them
        // for its own result.
        if (!IsInMatch)
            notice.Send();
    }

    private static void TellUnstable()
    {
        var texts = MainManager.Localization;
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMeesagePopupNoExitButton(
            texts.GetUILocalizedValue("NetworkPU.UnstableTitle"),
            texts.GetUILocalizedValue("NetworkPU.UnstableInfoTxt"),
            [new("ButtonTxt.Back", Ui_MessagePopup.ButtonSelection.Red, Ui_MessagePopup.CloseMessage)]);
    }

    private void LoseOpponent(RelayPlayer player)
    {
        // Compared before the opponent is cleared, since OppoentID is read from him. Afterwards it
        // is 0, so a second notice about the same seat, say inactive and then left, does nothing.
        if (player.Number != OppoentID)
            return;
        EventOtherDisconnected.Send("");
        OpponentMatchPlayerInfo = null;
        pvpmanager.bOppConectState = false;
    }

    private void CountFailure(RelayCause cause)
    {
        isTryReconnect = true;
        // With a room at stake the failure isn't counted and no popup shows; isReconnectProcess
        // makes ConnectedToRelay go back to the room.
        if (IsInMatch || MainManager.Network.RunningSearch is { IsMatchComing: true })
        {
            isReconnectProcess = true;
            return;
        }

        if (++dic_DisconnectCount[cause] <= FailuresInSilence)
            return;
        (dic_DisconnectCount[cause], isTryReconnect) = (0, false);
        // isTryReconnect is false by now, so a Disconnected that follows outside a match sends
        // EventMyDisconnect instead of LoseLine.
        MainManager.Network.RunningSearch?.ConnectCloseErrorPopup();
        TellUnstable();
    }
}
