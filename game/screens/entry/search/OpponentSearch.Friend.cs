namespace LateInnings;

// Meeting a friend: the invitation names the room, and the server has nothing to register or to start.
public partial class OpponentSearch
{
    /// <summary>This player sits in the invitation's room.</summary>
    public Signal Seated { get; } = new();

    /// <summary>The match's data have come. The host greets his guest only when he has both.</summary>
    public void FriendDataReady()
    {
        isRegistered = true;
        GreetFriend();
    }

    /// <summary>Lets go of the relay without telling the screen, which has asked for it.</summary>
    public void Leave() => Stop();

    private void GreetFriend()
    {
        if (Stage == Stages.Looking && plan.CreatesRoom && isRegistered && isConnectedPlayer)
            SendMyInformation();
    }

    private void MeetFriend()
    {
        if (Stage != Stages.Looking || !isRegistered)
            return;
        if (!plan.CreatesRoom)
            SendMyInformation();
        StopListening();
        ShowMatched(isPerson: true);
        Stage = Stages.Idle;
    }
}
