namespace LateInnings;

/// <summary>How a room is to be made.</summary>
public class PhotonRoomOptions
{
    public byte maxPlayers;
    public Dictionary<string, object> customRoomProperties = [];
}
