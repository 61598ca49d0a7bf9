/*
 * Turns a wish to tap, open or change something into touches at the right moment. Tap is the core:
 * it looks at the element in short steps until it stands still in the open, and meanwhile clears
 * or scrolls what hides it. Open and Change add a wait for the result, while GoTo and ReturnTo
 * bring the game to a known screen. Tap and ReturnTo share ClearWayTo, which makes one move per
 * call and relies on being called again. Time passes through the walker, and a Tap or ReturnTo
 * that runs out of it throws a RoadFailure.
 */
using System.Numerics;
using static LateInnings.Play.Sight;
using Page = LateInnings.Ui_BottomMainMenu.eBottomMenu;

namespace LateInnings.Play;

/// <summary>Gets to what the player wants to tap: scrolls to it, and deals with whatever comes in between.</summary>
internal sealed class Finger(Walker walker, Calendar calendar)
{
    /// <summary>
    /// Glance is the time between two looks, and Hesitation, five of them, is how long a state must
    /// last before he trusts it. Patience limits ReturnTo; Tap has the walker's own limit.
    /// </summary>
    private const double Glance = 0.1, Hesitation = 0.5, Patience = 120;
    /// <summary>
    /// Sway is how far a spot may drift between two looks and still count as resting. Notch is the
    /// distance for one step of the wheel, and nothing nearer is scrolled.
    /// </summary>
    private const float Sway = 3, Notch = 150;

    /// <summary>Taps an element as soon as it stands still and nothing lies on top.</summary>
    public void Tap(Node thing)
    {
        Vector2? before = null;
        for (var (waited, covered) = (0.0, 0.0); waited < Walker.Patience; waited += Glance)
        {
            var spot = thing.IsActive && Screen.IsUsable(thing) ? Screen.FindSpot(thing) : null;
            // Two looks in a row must find a spot, less than 3 apart, so an element sliding by 40
            // at each look isn't tapped until it rests. The first look never taps, as there is
            // nothing to compare it with.
            if (spot is { } now && before is { } then && Vector2.Distance(then, now) < Sway && !IsAsking)
            {
                walker.Tap(now);
                // A caller may read the game's state right after a tap, so a request that it has
                // sent must be answered first.
                Wait(static () => !IsAsking, "an answer");
                return;
            }

            (before, covered) = (spot, spot is null ? covered + Glance : 0);
            // Only after five looks without a spot does he act, and he scrolls only if nothing
            // lies in the way. A move resets the count, which gives the screen time to follow.
            if (covered >= Hesitation && !IsAsking && (ClearWayTo(thing) || ScrollTo(thing)))
            {
                covered = 0;
            }

            walker.Pass(Glance);
        }

        throw new RoadFailure($"{Screen.NameOf(thing)} can't be tapped");
    }

    public void Tap(Component thing) => Tap(thing.Node);

    /// <summary>Taps what leads to a screen, and waits for that.</summary>
    public T Open<T>(Node button, Func<T?> screen)
        where T : Component
    {
        Tap(button);
        Wait(() => screen() != null, typeof(T).Name);
        // The screen is given time to settle and is then asked for afresh.
        walker.Pass(Hesitation);
        return screen()!;
    }

    /// <summary>Taps, and waits until that has had its effect on a number.</summary>
    public void Change(Node button, Func<long> proof)
    {
        // Both are read before the tap: the number would otherwise be compared with itself, and
        // the button may be gone by the time its name is needed. A change in either direction
        // counts.
        var (before, name) = (proof(), Screen.NameOf(button));
        Tap(button);
        Wait(() => proof() != before, $"the effect of {name}");
    }

    public void Wait(Func<bool> isSo, string what) => walker.Await(isSo, () => $"he waits in vain for {what}");

    public void GoTo(Page page)
    {
        ReturnTo(null);
        // The page is checked again after the clearing, so he taps once more if that has led him
        // elsewhere.
        while (Menu.currentActiveMenu != page)
        {
            Tap(Menu.ButtonPos[(int)page]);
            Wait(() => Menu.currentActiveMenu == page, $"the page {page}");
            ReturnTo(null);
        }
    }

    /// <summary>Closes all that lies over a screen, or over the lobby's pages, and waits until nothing more comes.</summary>
    public void ReturnTo(UIBase? screen)
    {
        // Calm has to last without a break: one busy look sets it back to zero.
        for (var (waited, calm) = (0.0, 0.0); calm < Hesitation; waited += Glance)
        {
            if (waited > Patience)
            {
                throw new RoadFailure($"he doesn't get past {Cover?.Node.Name ?? "the lobby"}");
            }

            // The order matters, since the checks stop at the first that is true: no closing move
            // is made during a request or, on the way to the lobby, before he is there.
            var isBusy = IsAsking || (screen is null && !IsInLobby) || ClearWayTo(screen?.Node)
                || (screen is null && !GameConfig.isNotForcedPopupProcess);
            calm = isBusy ? 0 : calm + Glance;
            walker.Pass(Glance);
        }
    }

    /// <summary>Sits through the ad that a button starts.</summary>
    public void WatchAd(Node button)
    {
        Tap(button);
        walker.Do("see @Ad.Done\ntap AdScreen/Button");
        walker.Pass(Hesitation);
    }

    /// <summary>
    /// Climbs from the element to its parents, and ends with false above the topmost one.
    /// </summary>
    private static bool Holds(UIBase screen, Node? thing) =>
        thing is not null && (thing == screen.Node || Holds(screen, thing.Parent));

    /// <summary>One move against what lies in the way. False when nothing does.</summary>
    private bool ClearWayTo(Node? thing)
    {
        // The guide goes before the chest, and both before a plain cover. A cover that holds the
        // wanted element isn't in the way, but with no element given, whatever is on top has to
        // go.
        if (Window<Ui_StartGuide>() is { FlowIndex: >= 0 } guide)
        {
            Follow(guide);
        }
        else if (Window<Ui_BagOpenDirection>() is { } chest)
        {
            Hurry(chest);
        }
        else if (Cover is { } cover && !Holds(cover, thing))
        {
            Close(cover);
        }
        else if (Cover is null && IsInLobby && !Ui_Lobby.IsEscapable())
        {
            walker.Do("maybe ArenaUnlockDirection/arena 0.2\nmaybe UnlockRankingDirection/ranking 0.2");
        }
        else
        {
            return false;
        }

        return true;
    }

    private void Follow(Ui_StartGuide guide)
    {
        walker.Pass(1);
        calendar.KeepUp();
        // The guide is checked again because it may have moved on during the pause. While its talk
        // box is up without the finger, he doesn't tap the guide.
        if (guide.Node.IsActive && guide.Cover.IsActive && (guide.FingerObj.IsActive || !guide.talkBox.Node.IsActive))
        {
            walker.Tap(Screen.MiddleOf(guide.Cover));
        }
        else if (Window<Ui_BagOpenDirection>() != null)
        {
            walker.Tap(new Vector2(Phone.Width, Phone.Height) / 2);
        }
    }

    /// <summary>He expects no message but the question about a download.</summary>
    private void Close(UIBase cover)
    {
        // A message ends the career with its text in the failure, instead of being closed unread.
        if (cover is Ui_MessagePopup message)
        {
            throw new RoadFailure($"he is told: {Screen.Plain(message.PopupDesc)}");
        }

        walker.Do("back");
    }

    private void Hurry(Ui_BagOpenDirection chest)
    {
        // Once the result shows, the last active button is used; before that, the one for
        // skipping.
        var button = chest.ResultObject.Node.IsOn ? All<Button>(chest.ResultObject).LastOrDefault() : chest.SkipButton;
        if (button is { Node.IsActive: true } && Screen.FindSpot(button.Node) is { } spot)
        {
            walker.Tap(spot);
        }
    }

    private bool ScrollTo(Node thing)
    {
        var place = Screen.MiddleOf(thing);
        // Goes from the innermost list outwards, and moves the first that is on screen and has the
        // element at least a notch from its middle, measured along its own axis.
        for (var list = thing.Parent?.FindAbove<ScrollView>(); list != null; list = list.Node.Parent?.FindAbove<ScrollView>())
        {
            var middle = Screen.MiddleOf(list.Node);
            var way = list.Vertical ? new Vector2(0, place.Y - middle.Y) : new Vector2(place.X - middle.X, 0);
            if (way.Length() < Notch || !Screen.IsOnScreen(middle))
            {
                continue;
            }

            // Whole steps only: an element 400 away gets two, as 400 / 150 is cut to 2, so he
            // doesn't ask for more than the distance.
            TouchInput.Current.Wheel(middle, Vector2.Normalize(way) * MathF.Floor(way.Length() / Notch));
            return true;
        }

        return false;
    }
}
