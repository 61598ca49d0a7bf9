using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>
/// How one figure stands: the motions on its numbered tracks, the pose they make together, its skin and the colours of its
/// slots. Tracks play side by side; a higher one covers a lower one where both move the same part. A name that the figure
/// doesn't know changes nothing and is logged.
/// </summary>
public sealed class FigureState
{
    /// <summary>Degrees in a second: about a quarter of one for a turn on the heel.</summary>
    private const float TurnSpeed = 800;

    private static int s_made;

    private readonly FigurePose _pose;
    private readonly FigureSlot[] _slots;
    private readonly int _character = s_made++;
    private FigureTrack[] _tracks = [];
    private FigureSkin _skin;
    private float _age;
    private bool _jumps = true;

    /// <param name="data">What kind of figure it is.</param>
    /// <param name="before">A figure whose place it takes: speed, facing and all who listen go over.</param>
    public FigureState(FigureData data, FigureState? before = null)
    {
        Data = data;
        (Speed, Facing) = before is null ? (1, data.Facing) : (before.Speed, before.Facing);
        Events = before?.Events ?? new();
        Completed = before?.Completed ?? new();
        _pose = new FigurePose(data.SetUpPose, data.Choices);
        _skin = data.Skins.Values.First();
        _slots = [.. _skin.Pieces.Select(_ => new FigureSlot(this))];
    }

    public FigureData Data { get; }

    /// <summary>0 freezes the figure in the present moment of its motions.</summary>
    public float Speed { get; set; }

    /// <summary>Where the figure looks: 0 at the viewer, 90 to the right, 180 away, -90 to the left.</summary>
    public float Facing { get; set; }

    /// <summary>Degrees by which the head turns to the figure's left and lifts, beyond what its motions say.</summary>
    public Vector2 Glance { get; set; }

    /// <summary>Where he tags somebody: right of and above his place, in body heights; null at his glove.</summary>
    public Vector2? Contact { get; set; }

    /// <summary>How far the head has got there.</summary>
    internal Vector2 Glancing { get; private set; }

    /// <summary>How far it has turned there.</summary>
    internal float Turn { get; private set; }

    /// <summary>Decides what the slots show and in which colours.</summary>
    public string Skin
    {
        get => _skin.Name;
        set
        {
            if (Data.Find(Data.Skins, value, "skin") is { } found && found != _skin)
            {
                _skin = found;
                Redress();
            }
        }
    }

    /// <summary>A motion came past one of its cues.</summary>
    public Signal<FigureEvent> Events { get; }

    /// <summary>A motion came to its end, or to the end of a round.</summary>
    public Signal<FigureEntry> Completed { get; }

    internal ReadOnlySpan<FigureTrack> Tracks => _tracks;

    /// <summary>The values of the pose that is shown.</summary>
    internal ReadOnlySpan<float> Pose => _pose.Shown;

    /// <summary>Changes with the looks of the figure, whatever changes them.</summary>
    internal int Version { get; private set; }

    /// <summary>Changes with slots and skin alone.</summary>
    internal int DressVersion { get; private set; }

    /// <summary>Begins a motion in place of the one on the track; those that waited there are forgotten.</summary>
    /// <returns>The entry, or null when the figure has no such motion: then the present one goes on.</returns>
    public FigureEntry? Play(int track, string motion, bool loops = false)
    {
        if (Data.MotionOn(track, motion) is not { } found)
        {
            return null;
        }

        var entry = new FigureEntry(this, track, found, loops);
        var on = TrackOf(track);
        on.Waiting.Clear();
        Change(on, entry);
        return entry;
    }

    /// <summary>
    /// Lets a motion follow on the track: so many seconds after the beginning of the one before it, or without a delay
    /// when that ends or completes a round.
    /// </summary>
    public FigureEntry? Queue(int track, string motion, bool loops = false, float delay = 0)
    {
        if (Data.MotionOn(track, motion) is not { } found)
        {
            return null;
        }

        var entry = new FigureEntry(this, track, found, loops) { Delay = delay };
        TrackOf(track).Waiting.Enqueue(entry);
        return entry;
    }

    /// <summary>The entry that plays on a track.</summary>
    public FigureEntry? Playing(int track) => Find(track)?.Playing;

    /// <summary>Ends what plays and waits on a track. The pose stays until another motion or a reset changes it.</summary>
    public void Clear(int track)
    {
        if (Find(track) is { } found)
        {
            found.Waiting.Clear();
            Change(found, null);
        }
    }

    /// <summary>Ends what plays and waits on all tracks.</summary>
    public void Clear()
    {
        foreach (var track in _tracks)
        {
            Clear(track.Number);
        }
    }

    /// <summary>Returns to the pose without motions, and the slots to their own colours.</summary>
    public void Reset()
    {
        _pose.Reset();
        ResetSlots();
    }

    /// <summary>Gives the slots their own colours again.</summary>
    public void ResetSlots()
    {
        foreach (var slot in _slots)
        {
            slot.Color = Color.White;
        }
    }

    /// <summary>The slot of this name, or null.</summary>
    public FigureSlot? Slot(string name) => Data.Slots.TryGetValue(name, out var index) ? _slots[index] : null;

    /// <summary>Shows the next pose at once, without a way there from the last one.</summary>
    public void Jump()
    {
        _pose.Jump();
        _jumps = true;
    }

    /// <summary>Lets time pass: events are sent, and the pose is worked out anew.</summary>
    public void Advance(float seconds)
    {
        _age += seconds;
        foreach (var track in _tracks)
        {
            track.Advance(seconds * Speed);
            while (track.IsDue)
            {
                Change(track, track.Waiting.Dequeue());
                track.Advance(0);
            }
        }

        foreach (var track in _tracks)
        {
            track.Playing?.Motion.Sample(track.Playing.Time, _pose.Asked);
        }

        var way = MathF.IEEERemainder(Facing - Turn, 360);
        Turn = _jumps ? Facing : Turn + Math.Clamp(way, -TurnSpeed * seconds, TurnSpeed * seconds);
        _jumps = false;
        _pose.Mix(seconds);
        Glancing = Vector2.Lerp(Glancing, Glance, MathF.Min(1, seconds * 12));
        Data.Enliven(_pose.Shown, _age, _character);
        if (Glancing.LengthSquared() > 0.01f)
        {
            Data.Glance(_pose.Shown, Glancing);
        }

        if (_pose.HasChanged() || Data.Stirs(this))
        {
            Version++;
        }
    }

    /// <summary>What a slot shows now: the piece and colour of the skin, unless code changed them.</summary>
    internal FigurePiece Shows(int slot)
    {
        var (piece, given) = (_skin.Pieces[slot], _slots[slot]);
        return new FigurePiece(given.Piece ?? piece.Name, piece.Color * given.Color);
    }

    /// <summary>Tells that the slots show something else now.</summary>
    internal void Redress()
    {
        Version++;
        DressVersion++;
    }

    private void Change(FigureTrack track, FigureEntry? next)
    {
        var before = track.Change(next);
        foreach (var motion in (ReadOnlySpan<FigureMotion?>)[before?.Motion, next?.Motion])
        {
            if (motion is not null)
            {
                _pose.Fade(motion, next?.Motion.Blend ?? Data.Blend);
            }
        }

        Facing = next?.Motion.Facing ?? Facing;
        before?.Ended.Send(before);
    }

    private FigureTrack? Find(int number)
    {
        foreach (var track in _tracks)
        {
            if (track.Number == number)
            {
                return track;
            }
        }

        return null;
    }

    private FigureTrack TrackOf(int number)
    {
        if (Find(number) is { } found)
        {
            return found;
        }

        var made = new FigureTrack(number);
        _tracks = [.. _tracks.Append(made).OrderBy(static track => track.Number)];
        return made;
    }
}
