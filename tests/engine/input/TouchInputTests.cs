/*
 * Feeds input events to a world between its steps and checks what each step then sees as touches,
 * mouse and keys. Events wait until the next Step, so a check has to come after one. The theory
 * spells its events as short codes, which Feed turns into calls on the input. The other tests call
 * the input directly.
 */
using System.Numerics;

namespace LateInnings.Tests.Input;

public sealed class TouchInputTests
{
    private readonly World _world = new();

    /// <summary>What the program hands over between steps (press, move, release, cancel, all away, |), and what the steps see.</summary>
    [Theory]
    [InlineData("p1 r1", "1 Began, 1 Ended, -")]
    [InlineData("p1 m1 m1 r1 p1 r1", "1 Began, 1 Ended, 1 Began, 1 Ended, -")]
    [InlineData("p1 | m1 m1 | | r1", "1 Began, 1 Moved, 1 Stationary, 1 Ended, -")]
    [InlineData("p1 p2 | r1 | m2", "1 Began 2 Began, 1 Ended 2 Stationary, 2 Moved")]
    [InlineData("p1 | a1 r1", "1 Began, 1 Cancelled, -")]
    [InlineData("p1 p2 | c2 | r1", "1 Began 2 Began, 1 Stationary 2 Cancelled, 1 Ended, -")]
    [InlineData("m1 r1", "-")]
    public void Every_press_and_release_is_seen_for_one_step(string events, string expected)
    {
        var seen = new List<string>();
        foreach (var step in events.Split('|'))
        {
            foreach (var happened in step.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                Feed(happened[0], happened[1] - '0');
            }

            See();
        }

        // Fast events are spread over later steps, so stepping goes on after the script ends: "p1
        // r1" gives Began, then Ended, then "-". The second condition stops the loop when a finger
        // stays down, as in the case that ends with m2.
        while (_world.Input.Touches.Count > 0 && seen.Count < expected.Split(", ").Length)
        {
            See();
        }

        Assert.Equal(expected, string.Join(", ", seen));

        void See()
        {
            _world.Step();
            seen.Add(_world.Input.Touches.Count == 0
                ? "-"
                : string.Join(" ", _world.Input.Touches.Select(static touch => $"{touch.Finger} {touch.Phase}")));
        }
    }

    [Fact]
    public void Without_multi_touch_only_the_first_finger_counts()
    {
        var input = _world.Input;
        input.MultiTouch = false;
        input.Press(1, new Vector2(10));
        input.Press(2, new Vector2(500));
        _world.Step();
        input.Move(1, new Vector2(20, 10));
        input.Move(2, new Vector2(600));
        _world.Step();
        // Finger 1 went from 10,10 to 20,10, hence the way of 10,0. Finger 2 leaves no trace,
        // neither by its press nor by its move.
        Assert.Equal([new Touch(1, new Vector2(20, 10), TouchPhase.Moved, new Vector2(10, 0))], input.Touches);
        Assert.Equal((new Vector2(20, 10), true), (input.MousePosition, input.IsMouseDown));
    }

    [Fact]
    public void One_press_of_back_serves_one_and_only_for_a_step()
    {
        _world.Input.Press(Key.Back);
        // The press is not offered before a step has run.
        Assert.False(_world.Input.TakeBack());
        _world.Step();
        // The tuple is filled from left to right: the first taker gets the press, the second finds
        // it used up.
        Assert.Equal((true, false, false), (_world.Input.TakeBack(), _world.Input.TakeBack(), _world.Input.TakeReturn()));
        _world.Input.Press(Key.Back, repeated: true);
        _world.Step();
        Assert.False(_world.Input.TakeBack());
        _world.Input.Press(Key.Back);
        // Nobody takes the press during the first step, and the second withdraws it.
        _world.Run(2);
        Assert.False(_world.Input.TakeBack());
    }

    private void Feed(char what, int finger)
    {
        var input = _world.Input;
        switch (what)
        {
            case 'p':
                input.Press(finger, new Vector2(100));
                break;
            case 'm':
                input.Move(finger, new Vector2(120));
                break;
            case 'r':
                input.Release(finger, new Vector2(130));
                break;
            case 'c':
                input.Cancel(finger, new Vector2(130));
                break;
            default:
                // Losing the focus takes all fingers away at once, so the digit after this letter
                // is ignored.
                _world.SetFocus(false);
                break;
        }
    }
}
