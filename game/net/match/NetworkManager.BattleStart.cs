namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_BattleStart(int StadiumIndex, int StadiumGroup, string roomName) { }

    public void RES_BattleStart(object[] parameter) { }

    public void REQ_BattleStartInGame() { }

    public void RES_BattleStartInGame(object[] parameter) { }
}
