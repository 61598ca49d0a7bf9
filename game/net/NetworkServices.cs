using System.Text;

namespace LateInnings;

/// <summary>The calls of the game server: address, body and headers of each.</summary>
public partial class NetworkServices : Component
{
    public float NetworkErrorPopupCalcTime;
    public bool ViewNetworkErrorPopup;
    public bool isNetworkError;
    public StringBuilder strPathBuilder = new();
}
