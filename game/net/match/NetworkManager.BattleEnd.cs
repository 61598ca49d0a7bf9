namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_BattleEnd(BattleEndRequest endRequest) { }

    public void RES_BattleEnd(object[] parameter) { }

    public void BattleResult(BattleResultIngameInfo resultIngameInfo) { }

    public void BattleResult_Friend(BattleUserDto OpponentData, bool bWin) { }

    public void BattleResult_FriendDraw(BattleUserDto OpponentData) { }

    public void REQ_BattleRecover(BattleEndRequest endRequest) { }

    public void RES_BattleRecover(object[] parameter) { }
}
