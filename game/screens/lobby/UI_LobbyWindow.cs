using System.Numerics;

namespace LateInnings;

/// <summary>The lobby: five pages side by side.</summary>
public class UI_LobbyWindow : UIWindow
{
    public PageSwiper? WindowPageSwiper;

    public Ui_Lobby? GetLobbyUI() => null;

    public Ui_Deck? GetDeckUI() => null;

    public Ui_Shop? GetShopUI() => null;

    public Ui_Social? GetSocialUI() => null;

    public Ui_Clan? GetClanUI() => null;

    /// <summary>Hides the five pages, and shows them again.</summary>
    public void CloseLobbyUI() { }

    public void OpenLobbyUI() { }

    public Vector3 GetLobbyGamePlayButtonWorldPosition() => default;

    public Vector3 GetFieldbonusWorldPosition() => default;

    public Vector3 GetTopMyWealthBarCoinWorldPosition() => default;

    public Vector3 GetTopMyWealthBarGemWorldPosition() => default;

    public Vector3 GetToMyWealthBarTrophyWorldPosition() => default;
}
