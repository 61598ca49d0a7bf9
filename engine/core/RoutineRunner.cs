/*
 * Holds started routines in a list and advances those whose wait is over. Start runs a routine at
 * once to its first wait; later World.Step calls Run and, after arranging layouts, RunEndOfStep. A
 * routine that ends hands its waiters to Wake, which only queues them for WakeUp. Ended routines
 * stay listed until Run's loop is done, so its indexes hold.
 */
namespace LateInnings.Engine;

/// <summary>Carries all routines forward, in the order in which they were started.</summary>
internal sealed class RoutineRunner
{
    private readonly List<Routine> _routines = [];
    private readonly Queue<Routine> _awake = new();
    private bool _running;

    public void Start(Routine routine)
    {
        _routines.Add(routine);
        routine.Advance();
    }

    /// <summary>What these routines waited for is over: they go on as soon as the present one rests.</summary>
    public void Wake(List<Routine> waiters)
    {
        foreach (var waiter in waiters)
        {
            _awake.Enqueue(waiter);
        }
    }

    public void Run()
    {
        _running = true;
        WakeUp();
        // The count is read anew, so routines started meanwhile are reached, but IsDue refuses
        // whatever began to wait in this step.
        for (var i = 0; i < _routines.Count; i++)
        {
            var routine = _routines[i];
            if (!routine.IsOver && TryIsDue(routine))
            {
                routine.Advance();
                WakeUp();
            }
        }

        _running = false;
        _routines.RemoveAll(static routine => routine.IsOver);
    }

    public void RunEndOfStep()
    {
        _running = true;
        // With the count fixed, a routine started during this pass is not advanced by it again.
        for (int i = 0, count = _routines.Count; i < count; i++)
        {
            var routine = _routines[i];
            if (!routine.IsOver && routine.Waiting.Kind == Wait.WaitKind.EndOfStep)
            {
                routine.Advance();
                WakeUp();
            }
        }

        _running = false;
    }

    public void StopAll(Component owner)
    {
        for (int i = 0, count = _routines.Count; i < count; i++)
        {
            if (ReferenceEquals(_routines[i].Owner, owner))
            {
                _routines[i].Stop();
            }
        }
    }

    private static bool TryIsDue(Routine routine)
    {
        try
        {
            return routine.IsDue();
        }
        catch (Exception error)
        {
            Log.Error($"a condition that a routine of {routine.Owner} waits for", error);
            // Left alive, it could throw again in each step.
            routine.Stop();
            return false;
        }
    }

    private void WakeUp()
    {
        // A routine that ends here queues its own waiters, so a chain of waits unwinds within one
        // step.
        while (_running && _awake.TryDequeue(out var routine))
        {
            if (!routine.IsOver)
            {
                routine.Advance();
            }
        }
    }
}
