using System.Reflection;

namespace LateInnings.Engine;

/// <summary>
/// Plays animations by name on its object and what lies below it. Switched off, it leaves places and scales to the code;
/// switched on again, it begins anew.
/// </summary>
public sealed class AnimationPlayer : Component
{
    private readonly List<(Action<float> Set, Curve Curve)> _tracks = [];
    private AnimationSet? _animations;
    private AnimationClip? _clip;
    private string _pendingTrigger = "";
    private int _nextCall;
    private double _time;

    public AnimationSet? Animations
    {
        get => _animations;
        set
        {
            _animations = value;
            if (IsRunning)
            {
                Rebind();
            }
        }
    }

    /// <summary>1 as made, 30 to hurry.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Tells the name of an animation that arrived at its end, at every round of a loop.</summary>
    public Signal<string> Ended { get; } = new();

    /// <summary>False in the step in which it was switched on: it takes no orders yet, but remembers the last trigger.</summary>
    public bool IsReady => IsRunning && RunningSince < Clock.StepNumber;

    /// <summary>Name of the present animation, empty when there is none.</summary>
    public string Current => _clip?.Name ?? "";

    /// <summary>Length of the present animation in seconds.</summary>
    public float Length => _clip?.Length ?? 0;

    /// <summary>How often the present animation has run: past 1 when it is over, and growing.</summary>
    public float NormalizedTime => _clip is null ? 0 : (float)(_clip.Length > 0 ? _time / _clip.Length : 1 + _time);

    /// <summary>Neither a loop nor over.</summary>
    public bool IsUnderWay => _clip is { IsLoop: false } && NormalizedTime < 1;

    /// <summary>Starts an animation, from a share of its length on. An unknown name is logged and changes nothing.</summary>
    public void Play(string name, float from = 0)
    {
        if (_animations?.Find(name) is { } clip)
        {
            Begin(clip, from * clip.Length);
        }
        else
        {
            Log.Warn($"{this} has no animation \"{name}\"");
        }
    }

    /// <summary>Starts what listens to this trigger, if anything does.</summary>
    public void Trigger(string name)
    {
        if (!IsRunning)
        {
            _pendingTrigger = name;
        }
        else if (_animations?.ForTrigger(name) is { } clip)
        {
            Begin(clip, 0);
        }
    }

    /// <summary>Back to the start, as if just switched on.</summary>
    public void Rebind()
    {
        _clip = null;
        _tracks.Clear();
        if (_animations is { Start.Length: > 0 } animations)
        {
            Play(animations.Start);
        }
    }

    protected internal override void SwitchedOn()
    {
        Rebind();
        if (_pendingTrigger is { Length: > 0 } trigger)
        {
            _pendingTrigger = "";
            Trigger(trigger);
        }
    }

    protected internal override void Animate()
    {
        if (_clip is not { } clip)
        {
            return;
        }

        var before = _time;
        _time += Clock.Step * Speed;
        Show(clip);
        MakeCalls(clip, before);
        if (!ReferenceEquals(clip, _clip) || clip.Length <= 0 || (int)(before / clip.Length) == (int)(_time / clip.Length)
            || (!clip.IsLoop && before >= clip.Length))
        {
            return;
        }

        Ended.Send(clip.Name);
        if (clip.Next.Length > 0 && ReferenceEquals(clip, _clip))
        {
            Play(clip.Next);
        }
    }

    private void Begin(AnimationClip clip, float time)
    {
        (_clip, _time, _nextCall) = (clip, time, clip.Calls.Count(call => call.Time < time));
        _tracks.Clear();
        foreach (var track in clip.Tracks)
        {
            var target = track.Target.Length == 0 ? Node : Node.Child(track.Target) ?? Node.Find(track.Target);
            if (target is not null && AnimatedProperty.Find(target, track.Property) is { } set)
            {
                _tracks.Add((set, track.Curve));
            }
            else
            {
                Log.Warn($"animation \"{clip.Name}\" of {this}: there is no {track.Property} of \"{track.Target}\"");
            }
        }

        Show(clip);
    }

    private void Show(AnimationClip clip)
    {
        var time = clip.IsLoop && clip.Length > 0 ? _time % clip.Length : Math.Min(_time, clip.Length);
        foreach (var (set, curve) in _tracks)
        {
            set(curve.At((float)time));
        }
    }

    private void MakeCalls(AnimationClip clip, double before)
    {
        var round = clip is { IsLoop: true, Length: > 0 } ? clip.Length : float.PositiveInfinity;
        var start = float.IsInfinity(round) ? 0 : Math.Floor(before / round) * round;
        while (clip.Calls.Count > 0 && ReferenceEquals(clip, _clip))
        {
            if (_nextCall == clip.Calls.Count)
            {
                if (start + round > _time)
                {
                    return;
                }

                start += round;
                _nextCall = 0;
            }

            var call = clip.Calls[_nextCall];
            if (start + call.Time > _time)
            {
                return;
            }

            _nextCall++;
            Call(call);
        }
    }

    /// <summary>Calls the method on whichever component of this object has it.</summary>
    private void Call(AnimationCall call)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        foreach (var component in Node.GetAll<Component>())
        {
            if (component.GetType().GetMethod(call.Method, Any, [typeof(string)]) is { } withText)
            {
                withText.CreateDelegate<Action<string>>(component)(call.Text);
                return;
            }

            if (component.GetType().GetMethod(call.Method, Any, []) is { } plain)
            {
                plain.CreateDelegate<Action>(component)();
                return;
            }
        }

        Log.Warn($"nothing on {Node} has a method {call.Method} for animation \"{Current}\"");
    }
}
