/*
 * Widens the lobby page that is shown on a tablet and insets the social and deck content to match.
 * FindPages fills the fields once at the first step; after that each change of currentPage has to
 * be followed by SetPageWidths. Elsewhere the fields stay empty and SetPageWidths changes nothing.
 */
namespace LateInnings;

// Tablets show more than a page: the present one is wider, and its content stays in the middle.
public partial class PageSwiper
{
    private const float TabletStep = 910;
    private const float FoldableStep = 1000;
    private const float WidePage = 1070;
    private const float Margin = 160;

    private UIWindow?[] mainSwipeWindow = [];
    private Node? deckContent;
    private Node? socialContent;

    private void FindPages()
    {
        if (!Resolution.iPad || MainManager.UI.GetUIWindow<UI_LobbyWindow>() is not { } lobby)
            return;
        mainSwipeWindow = lobby.Pages;
        deckContent = lobby.GetDeckUI()?.Node.Child("Scroll View/Viewport/Content");
        socialContent = lobby.GetSocialUI()?.Node.Child("SocialView");
        SetPageWidths();
    }

    private void SetPageWidths()
    {
        for (var i = 0; i < mainSwipeWindow.Length; i++)
        {
            // Pages count from 1 but the array from 0: home, page 3, is index 2. With currentPage
            // 0 no page is wide.
            if (mainSwipeWindow[i] is { } page)
                page.Node.Box.Width = i + 1 == currentPage ? WidePage : GameConfig.ScreenSize.X;
        }
        SetMargins(socialContent, currentPage == 1, bothSides: true);
        SetMargins(deckContent, currentPage == 2, bothSides: false);
    }

    private static void SetMargins(Node? content, bool isShown, bool bothSides)
    {
        if (content == null)
            return;
        var margin = isShown ? Margin : 0;
        // A page out of sight gets margin 0, which undoes the inset from when it was shown.
        content.Box.LowerLeft = content.Box.LowerLeft with { X = margin };
        if (bothSides)
            content.Box.UpperRight = content.Box.UpperRight with { X = -margin };
    }
}
