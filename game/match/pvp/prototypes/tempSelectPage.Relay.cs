/*
 * Starts and ends the search, and at each step compares the PhotonManager's state with shownState
 * to redraw only on a change. Connecting and disconnecting set shownState to null, which equals no
 * state, so the next step redraws in any case.
 */
namespace LateInnings;

// The start page's door to the first try at the relay.
public partial class tempSelectPage
{
    public Label connectState = null!;
    public Node waitSign = null!;

    private bool isLooking;
    private PhotonManager.ConnectState? shownState;

    public void Relay_Connect()
    {
        PhotonManager.Get.ConnectToMaster(new PvpUserInfo { UserName = MainManager.MyInfo.MyUserInfo?.NickName ?? "" }, null);
        (isLooking, shownState) = (true, null);
    }

    public void Relay_Disconnect()
    {
        PhotonManager.Get.Disconnect();
        (isLooking, shownState) = (false, null);
    }

    protected override void Step()
    {
        var state = PhotonManager.Get.CheckConnection();
        if (state == shownState)
            return;
        // Once somebody is met the search is over: after that only Wait lights the sign, until
        // Relay_Connect is called again.
        isLooking &= state != PhotonManager.ConnectState.Connect;
        (shownState, connectState.Text) = (state, state.ToString());
        waitSign.IsOn = isLooking || state == PhotonManager.ConnectState.Wait;
    }
}
