/*
 * Keeps the tweens in one list and lets at most one run for each owner and kind. Add stops the
 * earlier one, and Run advances the rest by game and real time. Stopping only marks a tween as
 * over; it leaves the list at the end of Run, so callbacks may stop tweens during the loop.
 */
namespace LateInnings.Engine;

/// <summary>Carries all tweens forward.</summary>
internal sealed class TweenRunner
{
    private readonly List<Tween> _tweens = [];
    private double _realBefore;

    public void Add(Tween tween)
    {
        Find(tween.Owner, tween.Kind)?.Stop();

        // One that ended in this step and begins again is still here.
        if (!tween.IsOver || !_tweens.Contains(tween))
        {
            _tweens.Add(tween);
        }
    }

    public Tween? Find(EngineObject owner, string kind)
    {
        foreach (var tween in _tweens)
        {
            if (!tween.IsOver && ReferenceEquals(tween.Owner, owner) && tween.Kind == kind)
            {
                return tween;
            }
        }

        return null;
    }

    public void StopAll(EngineObject owner)
    {
        foreach (var tween in _tweens)
        {
            if (ReferenceEquals(tween.Owner, owner))
            {
                tween.Stop();
            }
        }
    }

    public void Run()
    {
        var realStep = (float)(Clock.Real - _realBefore);
        _realBefore = Clock.Real;
        // Callbacks may add tweens, which a foreach would not survive; with the count taken
        // beforehand, new ones wait for the next Run.
        for (int i = 0, count = _tweens.Count; i < count; i++)
        {
            var tween = _tweens[i];
            if (tween.Owner.IsDestroyed)
            {
                tween.Stop();
                continue;
            }

            try
            {
                tween.Advance(Clock.Step, realStep);
            }
            catch (Exception error)
            {
                // A tween that throws ends alone; the others still advance.
                tween.Stop();
                Log.Error($"the {tween.Kind} of {tween.Owner}", error);
            }
        }

        _tweens.RemoveAll(static tween => tween.IsOver);
    }
}
