using System.Numerics;

namespace LateInnings;

/// <summary>The strip on which the lobby's pages lie side by side. A finger moves it, and the tab bar follows.</summary>
public partial class PageSwiper : Component, IDraggable
{
    private const int HomePage = 3;

    /// <summary>Where the strip rests while its page is shown.</summary>
    public Vector3 panelLocation;
    /// <summary>Share of the screen that a drag has to cover to turn the page.</summary>
    public float percentThreshold = 0.1f;
    /// <summary>Shares of a drag from which on it goes across or along a page.</summary>
    public float ScrollMoveValue_X = 0.065f;
    public float ScrollMoveValue_Y = 0.015f;
    /// <summary>Twice the seconds that the strip takes to its page.</summary>
    public float easing = 0.5f;
    /// <summary>The last page that a finger reaches. Pages are numbered from 1.</summary>
    public int totalPages = 4;
    public int currentPage = HomePage;

    private Ui_BottomMainMenu? bottomMainMenu;
    private Routine? move;
    /// <summary>How far from its place a finger caught the strip.</summary>
    private float caughtAt;

    public float ScrollMoveValue_X1 { get => ScrollMoveValue_X; set => ScrollMoveValue_X = value; }

    public float ScrollMoveValue_Y1 { get => ScrollMoveValue_Y; set => ScrollMoveValue_Y = value; }

    /// <summary>Units from one page to the next.</summary>
    internal static float PageStep =>
        Resolution.GalaxyFold ? FoldableStep : Resolution.iPad ? TabletStep : GameConfig.ScreenSize.X;

    private static bool CanMove => MainManager.UI.GetUIWindow<UI_LobbyWindow>() is { HoldsPage: false };

    public void SetPanelLocation(Vector3 place) => panelLocation = place;

    public void OnBeginDrag(Pointer eventData)
    {
        move?.Stop();
        Ui_StartGuide.isWindowMove = false;
        caughtAt = Node.LocalPosition.X - panelLocation.X;
    }

    public void OnDrag(Pointer eventData)
    {
        if (!CanMove)
            return;
        var way = eventData.Position.X - eventData.PressPosition.X;
        Node.LocalPosition = panelLocation with { X = panelLocation.X + caughtAt + way };
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.HideLobbyBannerAnimation);
        bottomMainMenu?.OnDrag(-way / Phone.Width);
    }

    public void OnEndDrag(Pointer eventData)
    {
        var share = (eventData.PressPosition.X - eventData.Position.X) / Phone.Width;
        caughtAt = 0;
        if (!CanMove)
        {
            Node.LocalPosition = panelLocation;
            bottomMainMenu?.OnEndDrag();
            return;
        }
        var turn = Math.Abs(share) < percentThreshold ? 0
            : share > 0 && currentPage < totalPages ? 1 : share < 0 && currentPage > 1 ? -1 : 0;
        if (turn == 0)
        {
            if (currentPage == HomePage)
                MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.ShowLobbyBannerAnimation);
            bottomMainMenu?.OnEndDrag();
            Move(Node.LocalPosition, panelLocation, easing);
            return;
        }
        currentPage += turn;
        SetBottomMenu(currentPage);
        Move(Node.LocalPosition, panelLocation with { X = panelLocation.X - (turn * PageStep) }, easing);
        SetPageWidths();
    }

    public void SetCurrentPage(Ui_BottomMainMenu.eBottomMenu menu)
    {
        currentPage = Enum.IsDefined(menu) ? (int)menu + 1 : 0;
        SetPageWidths();
    }

    /// <summary>Tells the tab bar which page is shown.</summary>
    public void SetBottomMenu(int page)
    {
        if (bottomMainMenu == null)
            return;
        var tab = page is >= 1 and <= 5 ? (Ui_BottomMainMenu.eBottomMenu)(page - 1) : Ui_BottomMainMenu.eBottomMenu.Home;
        if (tab == Ui_BottomMainMenu.eBottomMenu.Deck)
            Ui_BottomMainMenu.ForgetNewCards();
        bottomMainMenu.SetBottomMenuFocus(tab);
        bottomMainMenu.currentActiveMenu = tab;
    }

    /// <summary>Moves the strip to where it will rest, in place of any move that is under way.</summary>
    public Routine Move(Vector3 start, Vector3 end, float seconds)
    {
        move?.Stop();
        panelLocation = end;
        return move = Run(SmoothMove(start, end, seconds));
    }

    /// <summary>Ends a move at once: the strip stands where it was going.</summary>
    public void Arrive()
    {
        move?.Stop();
        Ui_StartGuide.isWindowMove = false;
        Node.LocalPosition = panelLocation;
    }

    /// <summary>Takes half of the seconds, with a smooth start and end.</summary>
    public IEnumerator<Wait> SmoothMove(Vector3 start, Vector3 end, float seconds)
    {
        Ui_StartGuide.isWindowMove = true;
        for (var time = 0f; time <= 0.5f;)
        {
            time += Clock.Step / seconds;
            Node.LocalPosition = Vector3.Lerp(start, end, Ease.InOut(Math.Min(1, 2 * time)));
            yield return Wait.Step;
        }
        Ui_StartGuide.isWindowMove = false;
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.SmoothMoveDeck);
        if (!Switches.KnowsDeck)
            MainManager.SendEvent(GameDefine.eEvent.DeckTutorialStart);
    }

    protected override void SwitchedOff() => Ui_StartGuide.isWindowMove = false;

    protected override void FirstStep()
    {
        panelLocation = Node.LocalPosition;
        bottomMainMenu = MainManager.UI.GetUIWindow<Ui_BottomMainMenu>();
        FindPages();
    }
}
