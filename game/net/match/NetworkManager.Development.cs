namespace LateInnings;

/// <summary>Calls for trying things out. Nothing in the game makes them, and the services answer only during trials.</summary>
public partial class NetworkManager
{
    public void REQ_DevAddPvpChest() => Queue(RES_GetPVPChest, DVRNNetworkServices.DevAddPVPChest);

    public void REQ_ResetFieldBonusThisSeason() =>
        Queue(RES_ResetFieldBonusThisSeason, DVRNNetworkServices.ResetFieldBounusThisSeason);

    /// <summary>The next start reads the pass afresh.</summary>
    public void RES_ResetFieldBonusThisSeason(object[] parameter) => Device.Host.Quit();

    public void REQ_RedeemPassTicket() => Queue(RES_RedeemPassTicket, DVRNNetworkServices.RedeemPassTicket);

    public void REQ_RevokePassTicket() => Queue(RES_RevokePassTicket, DVRNNetworkServices.RevokePassTicekt);

    public void RES_RedeemPassTicket(object[] parameter) { } // the answer isn't read; the next fetch of the pass shows it

    public void RES_RevokePassTicket(object[] parameter) { } // likewise
}
