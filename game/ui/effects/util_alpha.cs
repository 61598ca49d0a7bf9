namespace LateInnings;

/// <summary>
/// Lets a part of the display come, go or stay after all. What is asked last holds, and goes on from where the last fade is. What
/// has gone is off, and switching it on shows it whole.
/// </summary>
public class util_alpha : Component
{
    /// <summary>How long a part of a display takes to leave.</summary>
    public const float LeaveTime = 0.12f;

    private Group? _cv;
    /// <summary>Whether it can be pressed while it is seen.</summary>
    private bool? _takesTouches;
    private float _duration;
    private float _alpha;
    /// <summary>What alpha gains in a second.</summary>
    private float _dA;
    /// <summary>Since the fade began; below zero it is still to come.</summary>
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

    /// <summary>Lets the object appear, or stay if it was about to leave.</summary>
    public static void Come(Node obj, float duration = LeaveTime) =>
        FadeIn(obj, duration, obj.IsOn ? obj.GetOrAdd<Group>().Alpha : 0);

    /// <summary>Lets go of what can't be used any more: it isn't pressed while it fades.</summary>
    public static void Leave(Node obj, float duration = LeaveTime)
    {
        var group = obj.GetOrAdd<Group>();
        obj.GetOrAdd<util_alpha>().setAndDeactive(group, duration, 0, 0);
        if (obj.IsOn)
            group.TakesTouches = false;
    }

    /// <summary>Shows the object whole. After so many seconds it is off again, and has faded just before.</summary>
    public static void ShowFor(Node obj, float seconds)
    {
        FadeIn(obj, 0, 1);
        FadeOut(obj, LeaveTime);
        obj.Get<util_alpha>()!._time = LeaveTime - seconds;
    }

    public void set(Group cv, float duration, float alpha, float delay)
    {
        (_cv, _duration, _alpha) = (cv, duration, alpha);
        _dA = duration > 0 ? (alpha - cv.Alpha) / duration : 0;
        _time = 0;
        (bUpdate, deactiveFlag) = (true, false);
        _takesTouches ??= cv.TakesTouches;
        if (alpha > 0)
            cv.TakesTouches = _takesTouches.Value;
    }

    public void setAndDeactive(Group cv, float duration, float alpha, float delay)
    {
        set(cv, duration, alpha, delay);
        deactiveFlag = true;
        if (!Node.IsActive)
            Finish();
    }

    protected override void Step()
    {
        if (!bUpdate || _cv == null)
            return;
        _time += Clock.Step;
        if (_time < 0)
            return;
        _cv.Alpha += _dA * Clock.Step;
        if (_time > _duration || _duration <= 0)
            Finish();
    }

    /// <summary>Nobody sees it any more, and when it is shown again nothing is left to fade.</summary>
    protected override void SwitchedOff()
    {
        if (bUpdate && !IsDestroyed)
            Finish();
    }

    private void Finish()
    {
        bUpdate = false;
        if (deactiveFlag)
            (Node.IsOn, _alpha) = (false, 1);
        (_cv!.Alpha, _cv.TakesTouches) = (_alpha, _alpha != 0 && _takesTouches!.Value);
    }
}
