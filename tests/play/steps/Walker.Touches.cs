/*
 * Carries out the steps of a road that touch, type or turn the wheel, by handing input to
 * TouchInput.Current and then letting time pass with Step or Pass. A place becomes a pixel in one
 * of two ways: Locate waits only until the thing is shown, while Reach waits until it is usable,
 * has a free spot and stands still. Press and Move keep _finger up to date, and Release, Move,
 * relative places and Tap all start from it, so input that bypasses them leaves it behind.
 */
using System.Numerics;

namespace LateInnings.Play;

/// <summary>Steps of the finger and the keys. All of them go the way that the window's own take.</summary>
internal sealed partial class Walker
{
    /// <summary>
    /// The last pixel pressed or moved to. It stays after the release, so "+X,Y" and the pause in
    /// Tap still refer to it when no finger is down.
    /// </summary>
    private Vector2 _finger;

    private static TouchInput Input => TouchInput.Current;

    [Step("tap PLACE", "taps when it stands still, is usable, and nothing else lies on top")]
    private void Tap(RoadStep step) => Tap(Reach(step[0]));

    [Step("touch PLACE", "taps there at once, whatever lies on top and although it is disabled")]
    private void Touch(RoadStep step) => Touch(Locate(step[0]));

    [Step("maybe THING [SECONDS]", "taps it if it comes within so long; 2 unless told otherwise")]
    private void Maybe(RoadStep step)
    {
        // Each failed look costs 0.1 seconds, so the usual 2 allow about twenty. Running out of
        // time is no failure, and with 0 he doesn't look at all.
        for (var left = step.NumberOr(1, 2); left > 0 && !TapIfThere(step[0]); left -= 0.1)
        {
            Pass(0.1);
        }
    }

    [Step("until THING STEP", "takes the step twice a second until the thing is shown; !THING: until it is gone")]
    private void Until(RoadStep step)
    {
        // Goes on while "is shown" equals "has a !": a plain THING repeats while it is missing,
        // !THING while it is there. The test comes first, so the step may not be taken at all.
        for (var tries = 0; Screen.Find(step[0].TrimStart('!')).Count > 0 == step[0].StartsWith('!'); tries++)
        {
            // 120 tries with 0.5 seconds after each make a minute, to which the time of the step
            // itself is added.
            if (tries == 120)
            {
                throw new RoadFailure("that doesn't lead there");
            }

            // What follows the first word is taken as a step of its own. The "!" is still part of
            // step[0] here, so the cut has the right length.
            Take(step with { Text = step.Rest[step[0].Length..].Trim() });
            Pass(0.5);
        }
    }

    [Step("press PLACE", "puts the finger down")]
    private void Press(RoadStep step) => Press(Reach(step[0]));

    [Step("move PLACE [SECONDS]", "moves it there; +X,Y moves it by so much")]
    private void Move(RoadStep step) => Move(Locate(step[0]), step.NumberOr(1, 0.2));

    [Step("release", "lifts it")]
    private void Release(RoadStep? step = null)
    {
        Input.Release(0, _finger);
        Step();
    }

    [Step("drag PLACE PLACE [SECONDS]", "presses, moves and releases")]
    private void Drag(RoadStep step)
    {
        // Locate and not Reach, so a drag may begin on something that is covered, disabled or
        // moving.
        Press(Locate(step[0]));
        Move(Locate(step[1]), step.NumberOr(2, 0.25));
        Release();
    }

    [Step("wheel PLACE NOTCHES", "turns the wheel there; below 0 goes down the list")]
    private void Wheel(RoadStep step)
    {
        Input.Wheel(Locate(step[0]), new Vector2(0, (float)Road.Number(step[1])));
        Pass(0.5);
    }

    [Step("scroll THING", "turns the wheel over its list until it is in the middle of that, or at the list's end")]
    private void Scroll(RoadStep step)
    {
        Await(() => Screen.Find(step[0], mustBeShown: false).Count > 0, static () => "there is no such thing");
        var thing = Screen.Find(step[0], mustBeShown: false)[0];
        var list = ListAround(thing) ?? throw new RoadFailure("it lies in no list");
        var middle = Screen.MiddleOf(list.Node);
        // Turns one notch at a time towards the middle and stops within 100 pixels of it. A
        // distance that a notch left unchanged means that the list is at its end. NaN equals
        // nothing, so the first notch isn't mistaken for that.
        for (var before = float.NaN;
            Screen.MiddleOf(thing).Y - middle.Y is var way && Math.Abs(way) > 100 && way != before; before = way)
        {
            Input.Wheel(middle, new Vector2(0, Math.Sign(way)));
            Pass(0.5);
        }
    }

    [Step("type TEXT", "types into the field that has the focus")]
    private void Type(RoadStep step)
    {
        Input.Type(step.Rest.Trim('"'));
        Pass(0.1);
    }

    [Step("key NAME", "presses Return, Backspace, SelectAll, Paste ...")]
    private void PressKey(RoadStep step)
    {
        Input.Press(Enum.Parse<Key>(step[0], ignoreCase: true));
        Pass(0.1);
    }

    [Step("back", "presses Escape")]
    private void Back(RoadStep step)
    {
        Input.Press(Key.Back);
        Pass(0.5);
    }

    /// <summary>
    /// Climbs past lists that aren't vertical, and gives null when no parent is left.
    /// </summary>
    private static ScrollView? ListAround(Node node) =>
        node.Parent?.FindAbove<ScrollView>() is { } list ? list.Vertical ? list : ListAround(list.Node) : null;

    private static Vector2? FindSpot(string thing) =>
        Screen.Find(thing).Where(Screen.IsUsable).Select(Screen.FindSpot).FirstOrDefault(static spot => spot is not null);

    /// <summary>
    /// The order of the answers matters, as each rules out a cause for the next. The last is left
    /// when the thing is usable and has a free spot, so that only Reach's wait for a steady one can
    /// have failed.
    /// </summary>
    private static string WhyNot(string thing) => Screen.Find(thing) switch
    {
        [] => "no such thing is shown",
        [var node, ..] when !Screen.IsUsable(node) => "it is disabled",
        [var node, ..] when FindSpot(thing) is null =>
            World.Current.Pointers.ElementsUnder(Screen.MiddleOf(node)) is [var top, ..]
            ? $"{Screen.NameOf(top)} lies on top"
            : "it takes no touches",
        _ => "it doesn't stand still",
    };

    /// <summary>
    /// "100,200" counts from the upper left corner, and as pixels count upwards it becomes (100,
    /// Height - 200). "+10,5" is 10 to the right of the finger and 5 below it. Anything but two
    /// numbers gives null and is then looked up as a thing.
    /// </summary>
    private Vector2? ReadPixel(string place) =>
        place.TrimStart('+').Split(',') is [var x, var y] && float.TryParse(x, out var across) && float.TryParse(y, out var down)
            ? new Vector2(across, -down) + (place[0] == '+' ? _finger : new Vector2(0, Phone.Height))
            : null;

    private Vector2 Locate(string place)
    {
        if (ReadPixel(place) is { } pixel)
        {
            return pixel;
        }

        Await(() => Screen.Find(place).Count > 0, () => WhyNot(place));
        return Screen.MiddleOf(Screen.Find(place)[0]);
    }

    private Vector2 Reach(string place)
    {
        const float Sway = 3;
        if (ReadPixel(place) is { } pixel)
        {
            return pixel;
        }

        Vector2? spot = null;
        // IsSteady compares each spot with that of the look before, so the first look can't
        // succeed. When it holds, spot has a value, on which the line after the wait relies.
        Await(IsSteady, () => WhyNot(place));
        return spot!.Value;

        bool IsSteady()
        {
            (var before, spot) = (spot, FindSpot(place));
            return before is { } then && spot is { } now && Vector2.Distance(then, now) < Sway;
        }
    }

    private bool TapIfThere(string thing)
    {
        if (FindSpot(thing) is null)
        {
            return false;
        }

        // Looks again after the pause, since the thing may have moved or gone. It counts as there
        // even if it has gone by then, which ends the wait in Maybe.
        Pass(0.4);
        if (FindSpot(thing) is { } spot)
        {
            Tap(spot);
        }

        return true;
    }

    /// <summary>Whoever sees something new where he has just tapped takes his time.</summary>
    public void Tap(Vector2 pixel)
    {
        // After a tap at (100, 100) one at (100, 110) waits first, but one at (100, 120) doesn't,
        // as 20 isn't below 20.
        if (Vector2.Distance(pixel, _finger) < 20)
        {
            Pass(0.8);
        }

        Touch(pixel);
    }

    private void Touch(Vector2 pixel)
    {
        // Press takes a step and another follows, so the finger is down for two steps before it
        // lifts.
        Press(pixel);
        Step();
        Release();
        Pass(0.1);
    }

    private void Press(Vector2 pixel)
    {
        Input.Press(0, _finger = pixel);
        Step();
    }

    private void Move(Vector2 to, double seconds)
    {
        // Sixty moves to a second: 0.2 seconds make 12, and 0 still makes one, straight to the
        // goal. The start is kept apart because _finger changes in the loop, and the last share is
        // exactly 1.
        var (from, steps) = (_finger, Math.Max(1, (int)(seconds * 60)));
        for (var i = 1; i <= steps; i++)
        {
            Input.Move(0, _finger = Vector2.Lerp(from, to, i / (float)steps));
            Step();
        }
    }
}
