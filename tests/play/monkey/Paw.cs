using System.Numerics;
using LateInnings.Season;

namespace LateInnings.Play;

/// <summary>What a monkey does with its one finger and the keys. All of it goes the way that the window's events take.</summary>
internal sealed class Paw(Cage cage)
{
    /// <summary>
    /// Where the lessons ask for the finger, and the ways that they ask it to go: none, to the aim, down for power.
    /// </summary>
    private static readonly Vector2 s_lessonPlace = new(540, 305);
    private static readonly Vector2[] s_lessonWays = [default, new(70, 85), new(0, -130)];

    private static TouchInput Input => TouchInput.Current;

    public void Tap(Target target)
    {
        cage.Note($"tap {target}");
        Stroke(target.Spot, Vector2.Zero, 0);
    }

    public void Tap(Vector2 pixel)
    {
        cage.Note($"tap {pixel:0} on {NameAt(pixel)}");
        Stroke(pixel, Vector2.Zero, 0);
    }

    /// <summary>Presses, moves, holds and lets go; something else may happen while it holds.</summary>
    public void Drag(Vector2 from, Vector2 way, double seconds, Action? holding = null)
    {
        cage.Note($"drag {from:0} on {NameAt(from)} by {way:0}");
        Stroke(from, way, (int)(seconds * 60), holding);
    }

    public void Wheel(Target target, int notches)
    {
        cage.Note($"wheel {target} by {notches}");
        Input.Wheel(target.Spot, new Vector2(0, notches));
        cage.Step();
    }

    public void Press(Key key)
    {
        cage.Note($"key {key}");
        Input.Press(key);
        cage.Step();
    }

    public void Type(string text)
    {
        cage.Note($"type \"{text}\"");
        Input.Type(text);
        cage.Step();
    }

    /// <summary>Bats and pitches as a person would. With a winner the score is rigged, so that the match ends soon.</summary>
    public void Play(BallPlayManager match, double seconds, int? winner)
    {
        cage.Note($"play for {seconds:0} s in {match.playState}, {match.eventProcess}");
        var hands = new TouchHands((uint)cage.Luck.Next());
        for (var steps = 0; steps < seconds * 60 && match != null && !match.bGameOver; steps++)
        {
            if (winner is { } side)
            {
                Walker.Rig(match, side);
            }

            hands.Play(match);
            cage.Step();
        }
        hands.LetGo();
        cage.Step();
    }

    /// <summary>A gesture that the lessons teach, held for a time that sooner or later is the right one.</summary>
    public void TryLesson()
    {
        cage.Note("try the lesson's gesture");
        Input.Press(0, s_lessonPlace);
        cage.Pass(cage.Luck.Between(0.1, 2));
        var end = Move(s_lessonPlace, cage.Luck.Pick(s_lessonWays), 12);
        cage.Pass(cage.Luck.Between(0.3, 6));
        Input.Release(0, end);
        cage.Step();
    }

    private static string NameAt(Vector2 pixel) =>
        Pointers.Current.ElementAt(pixel) is { } node ? Screen.NameOf(node) : "nothing";

    private void Stroke(Vector2 from, Vector2 way, int steps, Action? holding = null)
    {
        Input.Press(0, from);
        cage.Step();
        var end = Move(from, way, steps);
        holding?.Invoke();
        Input.Release(0, end);
        cage.Step();
    }

    private Vector2 Move(Vector2 from, Vector2 way, int steps)
    {
        for (var i = 1; i <= steps; i++)
        {
            Input.Move(0, from + (way * i / steps));
            cage.Step();
        }
        return from + way;
    }
}
