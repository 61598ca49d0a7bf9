/*
 * Decides once, when a drag begins, whether the shop's list gets it. isYMove holds that answer
 * until the drag ends. Meanwhile the strip's own ScrollRect is switched off, and OnEndDrag
 * switches it on again.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Gives drags that go up or down on a strip of the shop to the shop's own list.</summary>
public class Ui_ScrollDragController : Component, IDraggable
{
    public ScrollView? ScrollRect;
    public UI_LobbyWindow? LobbyWindow;

    private bool isYMove;

    private ScrollView? List => LobbyWindow?.GetShopUI()?.ShopScroll;

    public void OnBeginDrag(Pointer eventData)
    {
        if (LobbyWindow?.WindowPageSwiper is not { } swiper)
            return;
        var way = Vector2.Abs(eventData.PressPosition - eventData.Position) / new Vector2(Phone.Width, Phone.Height);
        // The way is in shares of the screen: 90 up on a height of 900 is 0.1. A slanting drag
        // that also reaches the sideways limit isn't passed on.
        isYMove = way.Y > swiper.ScrollMoveValue_Y && way.X < swiper.ScrollMoveValue_X;
        if (isYMove)
            List?.OnBeginDrag(eventData);
    }

    public void OnDrag(Pointer eventData)
    {
        if (!isYMove)
            return;
        List?.OnDrag(eventData);
        ScrollRect?.Enabled = false;
    }

    public void OnEndDrag(Pointer eventData)
    {
        if (!isYMove)
            return;
        List?.OnEndDrag(eventData);
        isYMove = false;
        ScrollRect?.Enabled = true;
    }

    protected override void FirstStep()
    {
        ScrollRect ??= Get<ScrollView>();
        LobbyWindow ??= MainManager.UI.GetUIWindow<UI_LobbyWindow>();
    }
}
