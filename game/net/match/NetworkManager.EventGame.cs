namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_EventGameStart(long UserEventGameId, EventTicketTypes ticketType, int ticketCount, bool adsBallChance) { }

    public void RES_EventGameStart(object[] parameter) { }

    public void REQ_EventGameLog(int EventGameIndex, int eventgame_Score) { }

    public void RES_EventGameLog(object[] parameter) { }

    public void REQ_EventGameEnd(long userEventGameId, int score, int baseDataID) { }

    public void RES_EventGameEnd(object[] parameter) { }
}
