namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_DevAddPvpChest() { }

    public void REQ_ResetFieldBonusThisSeason() { }

    public void RES_ResetFieldBonusThisSeason(object[] parameter) { }

    public void REQ_RedeemPassTicket() { }

    public void REQ_RevokePassTicket() { }

    public void RES_RedeemPassTicket(object[] parameter) { }

    public void RES_RevokePassTicket(object[] parameter) { }
}
