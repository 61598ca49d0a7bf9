namespace LateInnings;

/// <summary>Bats and balls that are used up in a match. The server's count replaces the one that the button made.</summary>
public partial class NetworkManager
{
    public void REQ_BattleBatConsume(int batDataIndex, int currentStadiumIndex) => Queue(
        RES_BattleBatConsume,
        (answered, failed) =>
            DVRNNetworkServices.BattleBatConsume(new BattleConsumeItemRequest { BaseDataId = batDataIndex }, answered, failed),
        context: [currentStadiumIndex]);

    public void RES_BattleBatConsume(object[] parameter)
    {
        if (Read<BattleConsumeItemResponse>(parameter) is not { Success: true } reply)
            return;
        if (reply.Result?.ConsumedItem is { } bat)
            MainManager.MyInfo.SetMyHaveBatShopData(bat.baseDataId, bat.quantity);
        LogItemUse("ITEM_01_1_", (int)parameter[1]);
    }

    public void REQ_BattleBallConsume(int ballIndex, int currentStadiumIndex) => Queue(
        RES_BattleBallConsume,
        (answered, failed) =>
            DVRNNetworkServices.BattleBallConsume(new BattleConsumeItemRequest { BaseDataId = ballIndex }, answered, failed),
        context: [currentStadiumIndex]);

    public void RES_BattleBallConsume(object[] parameter)
    {
        if (Read<BattleBallItemResponse>(parameter) is not { Success: true } reply)
            return;
        if (reply.Result?.BallItem is { } ball)
            MainManager.MyInfo.SetMyHaveBallShopData(ball.baseDataId, ball.quantity);
        LogItemUse("ITEM_02_1_", (int)parameter[1]);
    }

    private static void LogItemUse(string kind, int stadium) =>
        MainManager.Platform.FirebaseLogEvent(kind + (Mode.bSurvival ? "Survival" : stadium));
}
