namespace LateInnings.Engine.Figures;

/// <summary>A person's motion as it is written: whole poses at certain times.</summary>
internal sealed class MotionScript(string name)
{
    private readonly SortedList<float, PoseKey> _keys = [];
    private readonly List<FigureCue> _cues = [];
    private float? _blend;
    private bool _loops;
    private bool _upperOnly;
    private MotionScript? _legs;
    private float _time;

    public string Name => name;

    public void Read(ScriptLine line, MotionFile file)
    {
        if (line.HasNumber)
        {
            _time = line.Number("the time");
            ReadKey(line, file);
        }
        else if (line.Takes("cue"))
        {
            _cues.Add(line.Cue());
        }
        else if (line.Takes("like"))
        {
            Copy(file.TakeMotion(line));
        }
        else if (line.Takes("all"))
        {
            PoseText.Read(line, [.. _keys.Values.Select(static key => key.Pose)]);
        }
        else if (line.Takes("blend"))
        {
            _blend = line.Number("the time of the blend");
        }
        else if (line.Takes("loops"))
        {
            _loops = true;
        }
        else if (line.Takes("legs"))
        {
            // The legs go their own round meanwhile, again and again.
            _legs = file.TakeMotion(line);
        }
        else if (line.Takes("upper"))
        {
            _upperOnly = true;
        }
        else if (_keys.Count > 0)
        {
            ReadKey(line, file);
        }

        line.End();
    }

    /// <param name="line">Where the motion begins, to complain about.</param>
    public FigureMotion Build(ScriptLine line)
    {
        if (_keys.Count == 0)
        {
            throw line.Error($"the motion \"{name}\" has no poses");
        }

        var curves = PoseCurves.Join([.. _keys.Values], _upperOnly || _legs is not null, _loops);
        curves.InsertRange(0, _legs?.JoinRound() ?? []);
        return new FigureMotion(name, curves, _cues) { Blend = _blend };
    }

    private void Copy(MotionScript other)
    {
        foreach (var (time, key) in other._keys)
        {
            _keys.Add(time, key with { Pose = [.. key.Pose] });
        }

        _cues.AddRange(other._cues);
        (_blend, _loops, _upperOnly, _legs) = (other._blend, other._loops, other._upperOnly, other._legs);
    }

    private IEnumerable<FigureCurve> JoinRound() =>
        PoseCurves.Join([.. _keys.Values], upperOnly: false, loops: true).Select(static curve => new RoundCurve(curve));

    /// <summary>
    /// "0.3  crouched  hips 0 0.4 0  rest": a pose, what differs from it, and how it is passed. Without a pose a key goes on
    /// from what is known of its time, or else from the key before it.
    /// </summary>
    private void ReadKey(ScriptLine line, MotionFile file)
    {
        if (line.Takes("mirror"))
        {
            Mirror();
            return;
        }

        var known = _keys.GetValueOrDefault(_time);
        var before = known ?? _keys.Values.LastOrDefault(key => key.Time < _time);
        var pose = file.TakePose(line) ?? [.. before?.Pose ?? file.Base];
        PoseText.Read(line, pose);
        _keys[_time] = new PoseKey(_time, pose, line.TakePass() ?? known?.Pass ?? Pass.Flow);
    }

    /// <summary>All that went before comes again with left and right exchanged, and leads back to the start.</summary>
    private void Mirror()
    {
        foreach (var (time, key) in _keys.ToArray())
        {
            _keys[time + _time] = new PoseKey(time + _time, PoseText.Mirror(key.Pose), key.Pass);
        }

        _keys[2 * _time] = _keys.Values[0] with { Time = 2 * _time };
    }
}
