/*
 * Runs three movements of the bottom bar: the bar itself, the sizes of its tabs and the focus.
 * MoveUpDownAnimation or SetBottomMenuSprite begins one by storing a start time and raising a
 * flag; MoveBar, SizeTabs and SlideFocus, called from Update, read the shared curve and lower the
 * flag at the end. OnDrag takes the focus out of its slide, and OnEndDrag hands it back through
 * SetBottomMenuSprite, which also serves a newly chosen tab.
 */
using System.Numerics;

namespace LateInnings;

// The bar leaves and returns, tabs grow and shrink, and the focus slides under them.
public partial class Ui_BottomMainMenu
{
    private const float HiddenPlace = -400;
    private static readonly Vector2 normalSize = new(162, 116);
    private static readonly Vector2 focusedSize = new(200, 148);

    private Vector2 updownDestination;
    private double updownTime;
    private bool updown;
    /// <summary>
    /// Tells where the bar is or is heading: it turns when a move begins, not when it ends.
    /// </summary>
    private bool isPosState = true;

    private bool sliding;
    private double slideTime;
    private Node? winner;
    private Vector2[] startSizes = [];

    private bool focus;
    private double focusTime;
    private bool drag;
    /// <summary>
    /// Box.Place.X during a drag but Position.X during a slide; whichever begins writes it anew, so
    /// the two don't mix.
    /// </summary>
    private float focusStart;

    public bool GetBottomMainMenuPosState() => isPosState;

    public void MoveUpDownAnimation(bool isUp)
    {
        if (isUp == isPosState)
            return;
        var place = RectTrs.Box.Place;
        if (isUp && MenuUpPos == Vector2.Zero)
            MenuUpPos = place with { Y = 0 };
        else if (!isUp && MenuDownPos == Vector2.Zero)
            MenuDownPos = place with { Y = HiddenPlace };
        (updownDestination, isPosState) = (isUp ? MenuUpPos : MenuDownPos, isUp);
        (updownTime, updown) = (Clock.Now, true);
    }

    /// <summary>The focus follows a finger that moves the pages.</summary>
    /// <param name="ratio">How far it went, as a share of the screen; above 0 to the left.</param>
    public void OnDrag(float ratio)
    {
        var box = focusedTransform.Box;
        if (!drag)
            (drag, focus, focusStart) = (true, false, box.Place.X);
        // The ratio counts from the start of the drag, not from the last call: 0.5 puts the focus
        // at focusStart + 81.
        box.Place = box.Place with { X = focusStart + (ratio * normalSize.X) };
        ShowDividers();
    }

    /// <summary>The pages stay: the focus goes back to its tab.</summary>
    public void OnEndDrag() => SetBottomMenuSprite(currentActiveMenu);

    private void SetBottomMenuSprite(eBottomMenu menu)
    {
        // An index beyond the tabs gives null: SizeTabs then brings them all to normal size and
        // SlideFocus does nothing.
        winner = GetMenuTransform(menu);
        // Taken from the present sizes, so a choice made during an earlier resize goes on without
        // a jump.
        startSizes = [.. ButtonPos.Select(static tab => tab.Box.Size)];
        (sliding, slideTime) = (true, Clock.Now);
        (focus, focusTime, focusStart, drag) = (true, Clock.Now, focusedTransform.Position.X, false);
        for (var i = 0; i < ButtonPos.Length; i++)
        {
            var isChosen = i == (int)menu;
            ButtonHighlightImage[i].IsOn = ButtonGlowImage[i].IsOn = isChosen;
            ButtonMiddleObject[i].IsOn = !isChosen;
        }
    }

    private void MoveBar()
    {
        if (!updown)
            return;
        var time = (float)(Clock.Now - updownTime);
        var place = RectTrs.Box.Place;
        var share = time < 1 ? Math.Clamp(curve.At(time), 0, 1) : 1;
        // Starts from the present place, not from where the move began, so the bar nears its goal
        // faster than the curve alone would take it.
        RectTrs.Box.Place = Vector2.Lerp(place, updownDestination, share);
        // Tabs are deaf while it moves, so it doesn't creep through its last pixel.
        if (Vector2.Distance(RectTrs.Box.Place, updownDestination) > 1)
            return;
        (RectTrs.Box.Place, updown) = (updownDestination, false);
        if (isPosState && currentActiveMenu != eBottomMenu.Deck)
            Lobby?.GetLobbyUI()?.SetStartGuide();
    }

    private void SizeTabs()
    {
        const float Length = 0.3f;
        if (!sliding)
            return;
        var time = (float)(Clock.Now - slideTime) / Length;
        sliding = time < Length;
        var share = sliding ? curve.At(time) : 1;
        for (var i = 0; i < ButtonPos.Length; i++)
        {
            var end = ButtonPos[i] == winner ? focusedSize : normalSize;
            ButtonPos[i].Box.Size = Vector2.Lerp(startSizes[i], end, share);
        }
    }

    private void SlideFocus()
    {
        if (!focus || winner == null)
            return;
        var time = 2 * (float)(Clock.Now - focusTime);
        focus = time < 0.5f;
        var place = focusedTransform.Position;
        // Read on every call, since the tab may shift while the tabs change size.
        var end = winner.Position.X;
        focusedTransform.Position = place with { X = focus ? float.Lerp(focusStart, end, curve.At(time)) : end };
        ShowDividers();
    }

    /// <summary>The focus lies over the lines that it passes.</summary>
    private void ShowDividers()
    {
        // A focus 200 wide at 0 reaches 100 either way: a line at 81 is hidden, one at 243 is
        // shown.
        var (middle, reach) = (focusedTransform.LocalPosition.X, focusedTransform.Box.Width / 2);
        for (var i = 0; i + 1 < Divider.Length; i++)
            Divider[i].IsOn = Math.Abs(RectTrs.ToLocal(Divider[i].Position).X - middle) > reach;
    }
}
