namespace LateInnings;

/// <summary>Fades a group. A new fade goes on from where the last one is.</summary>
public class util_alpha : Component
{
    /// <summary>How long a part of a display takes to leave.</summary>
    public const float LeaveTime = 0.12f;

    private Group? _cv;
    private float _duration;
    private float _alpha;
    /// <summary>What alpha gains in a second.</summary>
    private float _dA;
    private float _time;
    private bool bUpdate;
    private bool deactiveFlag;

    /// <summary>Sets the alpha in the next step, whatever time is given.</summary>
    public static void SetAlpha(Node go, float duration, float alpha, float delay) => SetAlpha2(go, 0, alpha, delay);

    /// <summary>Fades to an alpha. The delay is not waited for.</summary>
    public static void SetAlpha2(Node go, float duration, float alpha, float delay) =>
        go.GetOrAdd<util_alpha>().set(go.GetOrAdd<Group>(), duration, alpha, delay);

    /// <summary>Switches the object on and lets it appear.</summary>
    public static void FadeIn(Node obj, float duration, float startA)
    {
        obj.GetOrAdd<Group>().Alpha = startA;
        obj.IsOn = true;
        SetAlpha2(obj, duration, 1, 0);
    }

    /// <summary>Lets the object vanish, then switches it off.</summary>
    public static void FadeOut(Node obj, float duration)
    {
        var group = obj.GetOrAdd<Group>();
        group.Alpha = 1;
        obj.GetOrAdd<util_alpha>().setAndDeactive(group, duration, 0, 0);
    }

    /// <summary>
    /// The same for what can't be used any more, and isn't pressed while it fades. If nobody sees it, it is off at once: it would
    /// fade when it is shown again.
    /// </summary>
    public static void Leave(Node obj)
    {
        if (!obj.IsActive)
        {
            obj.IsOn = false;
            return;
        }

        var group = obj.GetOrAdd<Group>();
        group.TakesTouches = false;
        obj.GetOrAdd<util_alpha>().setAndDeactive(group, LeaveTime, 0, 0);
    }

    /// <summary>Shows an object whole that is switched off in so many seconds, and lets it fade just before.</summary>
    public static void FadeAtEnd(Node obj, float seconds)
    {
        var group = obj.GetOrAdd<Group>();
        group.Alpha = 1;
        group.Change("alpha", LeaveTime, share => group.Alpha = 1 - share).Delay(seconds - LeaveTime);
    }

    /// <summary>It stays after all.</summary>
    public static void KeepWhole(Node obj)
    {
        var group = obj.GetOrAdd<Group>();
        group.StopTweens();
        group.Alpha = 1;
    }

    public void set(Group cv, float duration, float alpha, float delay)
    {
        (_cv, _duration, _alpha) = (cv, duration, alpha);
        _dA = duration > 0 ? (alpha - cv.Alpha) / duration : 0;
        _time = 0;
        (bUpdate, deactiveFlag) = (true, false);
        cv.TakesTouches |= alpha > 0; // what comes can be pressed as soon as it is seen
    }

    public void setAndDeactive(Group cv, float duration, float alpha, float delay)
    {
        set(cv, duration, alpha, delay);
        deactiveFlag = true;
    }

    protected override void Step()
    {
        if (!bUpdate || _cv == null)
            return;
        _time += Clock.Step;
        _cv.Alpha += _dA * Clock.Step;
        if (_time <= _duration && _duration > 0)
            return;
        bUpdate = false;
        _cv.Alpha = _alpha;
        _cv.TakesTouches = _alpha != 0;
        if (deactiveFlag)
            _cv.Node.IsOn = false;
    }
}
