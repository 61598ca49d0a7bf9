/*
 * Drives one game with random acts until its steps are used up. Play splits them into outings:
 * Roam unsettles the line and the whims, then acts, rests and now and then reads the labels, after
 * which things are calmed and WayHome takes the monkey back. Act chooses between a disturbance,
 * playing the match, writing and touching, and the paw carries the gestures out. Failures are
 * thrown as exceptions and end the monkey.
 */
using System.Numerics;

namespace LateInnings.Play;

/// <summary>Plays without any sense, and goes home now and then to see whether all is still well.</summary>
internal sealed class Monkey(Cage cage, Curiosity curiosity)
{
    private const int StepsBetweenReadings = 10;

    /// <summary>Looks like a gap in a text of the game's, which a player's words must never be taken for.</summary>
    private const string Gap = "{7}";

    /// <summary>
    /// Blank, signed, very long and foreign texts, along with markup, format signs, quotes and
    /// paths, to try whatever field is open.
    /// </summary>
    private static readonly string[] s_words =
    [
        "a", "Otters", "night owls", "  ", "0", "123456", "-1", "ABC234", "[FF0000]red[-]", "<b>", Gap, "%s\\n", "'; --", "../..",
        "\"", "ñandú", "야구왕", "やきゅう", "棒球", "⚾🙂", "two\nlines", new string('W', 300),
    ];

    private readonly Paw _paw = new(cage);
    private readonly Random _luck = cage.Luck;
    /// <summary>
    /// Texts already found to be in order, so that they aren't examined again at the next reading.
    /// </summary>
    private readonly HashSet<string> _readTexts = [];

    /// <summary>How long it has been in the present match, in its own steps.</summary>
    private int _stepsInMatch;

    /// <summary>The worst moments for a kill: the server has done what the game doesn't know yet, or a match is ending.</summary>
    private bool IsDelicate => cage.Line.HoldsAnswer || (World.Current.Scene.Name == SceneNames.Match && cage.Match is null);

    public void Play(int steps)
    {
        cage.Start();
        while (steps > 0)
        {
            // Between 100 and 999 steps, cut to what is left, so that the last outing may be
            // shorter.
            var outing = Math.Min(steps, _luck.Next(100, 1000));
            Roam(outing);
            steps -= outing;
            // The line is mended and the whims calmed before the way home, so that what goes wrong
            // there can't be put down to fresh trouble.
            cage.Line.Mend();
            cage.Whims.Calm();
            new WayHome(cage, _paw).Go();
        }
    }

    private void Roam(int steps)
    {
        cage.Line.Change();
        cage.Whims.Change();
        for (var step = 0; step < steps; step++)
        {
            // Counted before the act, so a step that fails is in the tally as well.
            cage.Tally.Steps++;
            Act();
            Rest();
            if (step % StepsBetweenReadings == 0)
            {
                ReadTexts();
            }
        }
    }

    private void Act()
    {
        var match = cage.Match;
        // Falls back to 0 as soon as no match is running, so each match begins its fair play anew.
        _stepsInMatch = match is null ? 0 : _stepsInMatch + 1;
        // Disturbances come five times as often in a delicate moment: 1 in 40 instead of 1 in 200.
        if (_luck.OneIn(IsDelicate ? 40 : 200))
        {
            Disturb();
        }
        else if (match is not null && _luck.OneIn(12))
        {
            TakePart(match);
        }
        else if (TouchInput.Current.TextArea is not null && !_luck.OneIn(3))
        {
            Write();
        }
        else
        {
            Touch();
        }
    }

    /// <summary>Most often it is quicker than any screen; a screen that it can't touch gets time.</summary>
    private void Rest() => cage.Pass(_luck.OneIn(100) ? _luck.Between(1, 10) : _luck.Spread(0.01, 0.4));

    private void Touch()
    {
        // The bounds are running sums: 66 in 100 tap a thing, 8 a random pixel. The wheel's 5 go
        // to the Back key when nothing can be wheeled, which raises its share from 7 to 12.
        switch (_luck.Next(100))
        {
            case < 66:
                TapSomething();
                break;
            case < 74:
                _paw.Tap(_luck.Pixel());
                break;
            case < 82:
                Drag(curiosity.Choose<IDraggable>(_luck)?.Spot ?? _luck.Pixel());
                break;
            case < 88:
                Drag(_luck.Pixel());
                break;
            case < 93 when curiosity.Choose<IWheelable>(_luck) is { } list:
                _paw.Wheel(list, _luck.Next(-12, 8));
                break;
            default:
                _paw.Press(Key.Back);
                break;
        }
    }

    private void TapSomething()
    {
        if (curiosity.Choose<IClickable>(_luck) is not { } target)
        {
            _paw.Tap(_luck.Pixel());
            // Nothing can be tapped, perhaps because a screen is still on its way, so the game
            // gets half a second more.
            cage.Pass(0.5);
            return;
        }
        _paw.Tap(target);
        if (_luck.OneIn(10))
        {
            // The second tap goes to the same pixel without looking again, so it may hit whatever
            // the first one opened.
            _paw.Tap(target.Spot);
        }
    }

    private void Drag(Vector2 from)
    {
        var length = (float)_luck.Spread(20, 900) * _luck.Pick([-1, 1]);
        // Vertical is listed twice and so makes up half of the drags. The slanted way has random
        // parts, so it is mostly shorter than the length drawn.
        var way = _luck.Pick([Vector2.UnitX, Vector2.UnitY, Vector2.UnitY, new(_luck.NextSingle(), _luck.NextSingle() - 0.5f)]);
        // One drag in ten presses Back while the finger is still down, which may close the screen
        // under it.
        _paw.Drag(from, way * length, _luck.Between(0.04, 0.25), _luck.OneIn(10) ? () => _paw.Press(Key.Back) : null);
    }

    private void Write()
    {
        if (_luck.OneIn(3))
        {
            // Half of the key presses are Return, the rest any key at all, so that a text is often
            // finished.
            _paw.Press(_luck.OneIn(2) ? Key.Return : _luck.Pick(Enum.GetValues<Key>()));
        }
        else
        {
            _paw.Type(_luck.Pick(s_words));
        }
    }

    /// <summary>Random touches would never pass a lesson or win, and a whole match of them is mostly waiting.</summary>
    private void TakePart(BallPlayManager match)
    {
        const int StepsOfFairPlay = 100;
        if (WayHome.IsInLesson)
        {
            _paw.TryLesson();
        }
        else
        {
            // No winner is named in the first 100 of the monkey's steps in a match; after that the
            // score is rigged so that it ends.
            _paw.Play(match, _luck.Between(2, 15), _stepsInMatch > StepsOfFairPlay ? WayHome.WinnerOf(match) : null);
        }
    }

    private void Disturb()
    {
        switch (_luck.Next(10))
        {
            case 0:
                // Half of the kills last up to an hour, the others up to 40 days, so both short
                // waits and changes of day are met.
                var later = TimeSpan.FromSeconds(_luck.OneIn(2) ? _luck.Spread(1, 3600) : _luck.Spread(3600, 40 * 86400));
                cage.Note($"kill, and start again after {later:g}");
                cage.Tally.Kills++;
                cage.Start(later);
                break;
            case 1 or 2:
                var seconds = _luck.Spread(1, 30);
                cage.Note($"cut the line for {seconds:0} s");
                cage.Line.Cut(seconds);
                break;
            default:
                // Three breaks in four last a minute at most, the fourth up to three days.
                var away = TimeSpan.FromSeconds(_luck.OneIn(4) ? _luck.Spread(60, 3 * 86400) : _luck.Spread(0.1, 60));
                cage.Note($"minimise for {away:g}");
                cage.Minimise(away);
                break;
        }
    }

    private void ReadTexts()
    {
        foreach (var label in World.Current.FindAll<Label>())
        {
            if (_readTexts.Contains(label.Text))
            {
                continue;
            }

            // The gap that the monkey may have typed itself is taken out first, or its own words
            // would count as a raw text.
            if (!Screen.IsRaw(label.Text.Replace(Gap, "")))
            {
                _readTexts.Add(label.Text);
            }
            else if (Screen.IsSeen(label))
            {
                // A raw text that isn't seen is neither reported nor remembered, so it is examined
                // again and fails once it shows.
                throw new RoadFailure($"{Screen.NameOf(label.Node)} shows \"{label.Text}\"");
            }
        }
    }
}
