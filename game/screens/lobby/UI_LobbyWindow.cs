using System.Numerics;

namespace LateInnings;

/// <summary>The lobby: five pages side by side. They hear messages through it, for they stand on no stack themselves.</summary>
public class UI_LobbyWindow : UIWindow
{
    private const float TabMoveTime = 0.25f;

    public Ui_Social socialUI = null!;
    public Ui_Deck deckUI = null!;
    public Ui_Lobby lobbyUI = null!;
    public Ui_Shop shopUI = null!;
    public Ui_Clan clanUI = null!;
    public PageSwiper WindowPageSwiper = null!;

    private bool bNoOpenLobby;

    /// <summary>In the order in which they lie.</summary>
    internal UIWindow?[] Pages => [GetSocialUI(), GetDeckUI(), GetLobbyUI(), GetShopUI(), GetClanUI()];

    /// <summary>
    /// The home page celebrates what has just been unlocked; nobody may leave it meanwhile. It waits for who is on another page.
    /// </summary>
    internal bool IsShowingUnlock => Ui_BottomMainMenu.IsAtHome
        && GetLobbyUI() is { } home && (home.GetUltimateArenaDirectionActive() || home.GetRankingDirectionActive());

    /// <summary>The player has something to do on the page that he sees, and can't turn to another.</summary>
    internal bool HoldsPage => IsShowingUnlock || MainManager.UI.GetOpenWindow<Ui_StartGuide>() is { Block.IsOn: true };

    public override bool FramesLobby => true;

    public override void Initialize()
    {
        base.Initialize();
        if (Resolution.iPad)
            LayOutPages(PageSwiper.PageStep);
    }

    /// <summary>Places the pages anew for this screen, on phones only when asked so.</summary>
    public void padSetting(bool phoneCheck)
    {
        if (Resolution.iPad || phoneCheck)
            LayOutPages(Resolution.iPad ? PageSwiper.PageStep : Phone.Width);
    }

    public override void OpenWindow()
    {
        base.OpenWindow();
        MainManager.Network.REQ_GetMyDeck();
        foreach (var atlas in (string[])["Common", "Lobby", "Popup", "Shop"])
            MainManager.UI.LoadAtlas(atlas);
        foreach (var page in (UIWindow?[])[GetSocialUI(), GetDeckUI(), GetLobbyUI(), GetShopUI()])
            page?.OpenWindow();
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        foreach (var page in Pages)
            page?.OnRecieveEvent(uiEvent);
    }

    public Ui_Lobby? GetLobbyUI() => lobbyUI == null ? null : lobbyUI;

    public Ui_Deck? GetDeckUI() => deckUI == null ? null : deckUI;

    public Ui_Shop? GetShopUI() => shopUI == null ? null : shopUI;

    public Ui_Social? GetSocialUI() => socialUI == null ? null : socialUI;

    public Ui_Clan? GetClanUI() => clanUI == null ? null : clanUI;

    public PageSwiper GetWindowPageSwiper() => WindowPageSwiper;

    /// <summary>Hides the pages while another screen covers them, as a rule one that fades in.</summary>
    public void CloseLobbyUI(bool isCovered = false)
    {
        StopRoutines();
        WindowPageSwiper.Arrive();
        // Until it has come they don't leave an empty sky.
        if (!isCovered && Pages.Any(static page => page != null && page.Node.IsActive))
            ClosingPicture.Leave(Node);
        ShowPages(false);
        bNoOpenLobby = false;
    }

    /// <summary>Lets the next <see cref="OpenLobbyUI"/> leave the pages hidden.</summary>
    public void SetNoOpenLobby() => bNoOpenLobby = true;

    public void OpenLobbyUI()
    {
        if (!bNoOpenLobby)
        {
            ShowPages(true);
            GetLobbyUI()?.UpdateArenaIcon();
            GetLobbyUI()?.ResumeForcedPopup();
        }
        bNoOpenLobby = false;
    }

    /// <summary>Turns to the page of another tab.</summary>
    public void MoveSwiper(Ui_BottomMainMenu.eBottomMenu current, Ui_BottomMainMenu.eBottomMenu destination)
    {
        if (current == Ui_BottomMainMenu.eBottomMenu.Home && destination != current)
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.HideLobbyBannerAnimation);
        WindowPageSwiper.SetCurrentPage(destination);
        WindowPageSwiper.Move(-GetMenuLocalPosition(current), -GetMenuLocalPosition(destination), TabMoveTime);
    }

    public Vector3 GetLobbyGamePlayButtonWorldPosition() => GetLobbyUI()?.GetGamePlayButtonWorldPosotion() ?? default;

    public Vector3 GetFieldbonusWorldPosition() => GetLobbyUI()?.GetFieldBonusWorldPosition() ?? default;

    public Vector3 GetTopMyWealthBarCoinWorldPosition() => FindWealthBar()?.GetCoinDirectionWorldPosition() ?? default;

    public Vector3 GetTopMyWealthBarGemWorldPosition() => FindWealthBar()?.GetGemDirectionWorldPosition() ?? default;

    public Vector3 GetToMyWealthBarTrophyWorldPosition() => FindWealthBar()?.GetTrophyDirectionWorldPosition() ?? default;

    private static Ui_TopMyWealthInfo? FindWealthBar() => MainManager.UI.GetUIWindow<Ui_TopMyWealthInfo>();

    private Vector3 GetMenuLocalPosition(Ui_BottomMainMenu.eBottomMenu menu) =>
        Pages.ElementAtOrDefault((int)menu)?.Node.LocalPosition ?? default;

    private void ShowPages(bool view)
    {
        foreach (var page in Pages)
        {
            if (page != null)
                page.Node.IsOn = view;
        }
    }

    private void LayOutPages(float step)
    {
        var first = socialUI.Node.LocalPosition;
        for (var i = 1; i < Pages.Length; i++)
        {
            if (Pages[i] is { } page)
                page.Node.LocalPosition = first with { X = first.X + (i * step) };
        }
        WindowPageSwiper.Node.Box.Place = new Vector2(-2 * step, 0);
    }
}
