namespace LateInnings.Engine;

/// <summary>Why a relay connection failed or was lost.</summary>
public enum RelayCause
{
    ServerUserLimit,
    ExceptionOnConnect,
    ServerTimeout,
    ServerLogic,
    Exception,
    InvalidAuthentication,
    MaximumUsers,
    InvalidRegion,
    SecurityExceptionOnConnect,
    ClientTimeout,
    ReceiveException,
    TicketExpired,
}

/// <summary>Somebody with a seat in a relay room. Numbers count from 1 and stay the same over a rejoin.</summary>
public sealed record RelayPlayer(int Number, bool IsInactive = false);

/// <summary>What another player sent: a code and a value that is still an int, a bool, a float or a text.</summary>
public readonly record struct RelayEvent(byte Code, object? Value, int Sender);

/// <summary>Hears what happens on the relay, in order and on the game's own thread; by itself it does nothing.</summary>
public interface IRelayListener
{
    /// <summary>The connection stands: rooms can be made and joined.</summary>
    void ConnectedToRelay()
    {
    }

    void ConnectFailed(RelayCause cause)
    {
    }

    /// <summary>The connection was cut; <see cref="Disconnected"/> follows.</summary>
    void ConnectionLost(RelayCause cause)
    {
    }

    void Disconnected()
    {
    }

    /// <summary>The own room stands; <see cref="RoomJoined"/> follows.</summary>
    void RoomCreated()
    {
    }

    void RoomJoined()
    {
    }

    void RoomCreateFailed()
    {
    }

    void RandomJoinFailed()
    {
    }

    void JoinFailed()
    {
    }

    /// <summary>There is no place to take again: nobody is left in the room, or the relay has begun anew.</summary>
    void RoomGone()
    {
    }

    void RoomLeft()
    {
    }

    void PlayerEntered(RelayPlayer player)
    {
    }

    /// <summary>A player's place is free again: he left for good.</summary>
    void PlayerLeft(RelayPlayer player)
    {
    }

    /// <summary>A player dropped out or is back; his place is kept for 20 s.</summary>
    void PlayerActivityChanged(RelayPlayer player)
    {
    }
}
