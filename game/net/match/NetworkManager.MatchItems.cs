namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_BattleBatConsume(int batDataIndex, int currentStadiumIndex) { }

    public void RES_BattleBatConsume(object[] parameter) { }

    public void REQ_BattleBallConsume(int ballIndex, int currentStadiumIndex) { }

    public void RES_BattleBallConsume(object[] parameter) { }
}
