namespace LateInnings.Engine.Figures;

/// <summary>One playing of a motion on a track of a figure.</summary>
public sealed class FigureEntry
{
    private readonly FigureState _state;
    private float _time;
    private int _nextCue;

    internal FigureEntry(FigureState state, int track, FigureMotion motion, bool loops)
    {
        _state = state;
        Track = track;
        Motion = motion;
        Loops = loops;
    }

    public int Track { get; }

    public FigureMotion Motion { get; }

    public bool Loops { get; }

    /// <summary>Of this entry alone; the figure's own speed comes on top.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>
    /// Seconds into the motion. Set by hand it moves the figure there: cues on the way forward are given with the next
    /// step, those behind a step back come again.
    /// </summary>
    public float Time
    {
        get => _time;
        set
        {
            _time = Math.Max(0, value);
            IsOver &= _time >= Motion.Length;
            while (_nextCue > 0 && Motion.Cues[_nextCue - 1].Time >= _time)
            {
                _nextCue--;
            }
        }
    }

    /// <summary>A motion that is not repeated has come to its end; the figure keeps its last pose.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Sent at the end of every round; once when the motion is not repeated.</summary>
    public Signal<FigureEntry> Completed => field ??= new();

    /// <summary>Sent when the entry is cleared or another motion takes its track.</summary>
    public Signal<FigureEntry> Ended => field ??= new();

    /// <summary>Seconds that the entry waits for, counted from the start of the one before it; 0 for its end.</summary>
    internal float Delay { get; init; }

    /// <summary>How often it came to its end.</summary>
    internal int Rounds { get; private set; }

    internal bool IsPlaying => _state.Playing(Track) == this;

    /// <summary>Goes to the end of the motion: the cues on the way and the end are told at once.</summary>
    public void Finish()
    {
        if (!IsOver)
        {
            _time = Motion.Length;
            Pass();
        }
    }

    internal void Advance(float seconds)
    {
        _time += seconds * Speed;
        Pass();
    }

    /// <summary>
    /// Tells what lies between the last place and the present one. A handler may end the entry: then the rest is silent.
    /// </summary>
    private void Pass()
    {
        while (IsPlaying)
        {
            while (_nextCue < Motion.Cues.Count && Motion.Cues[_nextCue].Time <= _time)
            {
                _state.Events.Send(new FigureEvent(this, Motion.Cues[_nextCue++].Name));
                if (!IsPlaying)
                {
                    return;
                }
            }

            if (_time < Motion.Length || IsOver)
            {
                return;
            }

            if (Loops)
            {
                _nextCue = 0;
                _time = Motion.Length > 0 ? _time - Motion.Length : 0;
            }
            else
            {
                IsOver = true;
            }

            Rounds++;
            Completed.Send(this);
            _state.Completed.Send(this);
            if (Motion.Length <= 0)
            {
                return;
            }
        }
    }
}

/// <summary>A cue of a motion that a figure came past.</summary>
public readonly record struct FigureEvent(FigureEntry Entry, string Name);
