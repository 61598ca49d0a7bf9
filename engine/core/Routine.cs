namespace LateInnings.Engine;

/// <summary>
/// Work in steps: an iterator that yields its waits. It has run to its first wait when <see cref="Component.Run"/>
/// returns, belongs to a component, and ends for good when the component's object is switched off or destroyed.
/// </summary>
public sealed class Routine : IWaitFor
{
    private readonly IEnumerator<Wait> _steps;
    private List<Routine>? _waiters;
    private bool _advancing;

    internal Routine(Component owner, IEnumerator<Wait> steps)
    {
        Owner = owner;
        _steps = steps;
        owner.RoutineCount++;
    }

    /// <summary>True when the last line has run, an error ended it or somebody stopped it.</summary>
    public bool IsOver { get; private set; }

    internal Component Owner { get; }

    internal Wait Waiting { get; private set; }

    internal double WakeTime { get; private set; }

    internal long WaitingSince { get; private set; }

    /// <summary>Ends the routine. One that stops itself runs on to its next wait.</summary>
    public void Stop()
    {
        if (IsOver)
        {
            return;
        }

        IsOver = true;
        if (!_advancing)
        {
            Finish();
        }
    }

    internal bool IsDue()
    {
        if (WaitingSince >= Clock.StepNumber)
        {
            return false;
        }

        return Waiting.Kind switch
        {
            Wait.WaitKind.Step => true,
            Wait.WaitKind.Seconds => Clock.Now + 1e-6 >= WakeTime,
            Wait.WaitKind.RealSeconds => Clock.Real + 1e-6 >= WakeTime,
            Wait.WaitKind.Condition => ((Func<bool>)Waiting.Subject!)(),
            Wait.WaitKind.Other => Waiting.Subject is not Routine && ((IWaitFor)Waiting.Subject!).IsOver,
            _ => false,
        };
    }

    /// <summary>Runs to the next wait.</summary>
    internal void Advance()
    {
        _advancing = true;
        try
        {
            do
            {
                if (!_steps.MoveNext())
                {
                    IsOver = true;
                }
            }
            while (!IsOver && !Settle(_steps.Current));
        }
        catch (Exception error)
        {
            IsOver = true;
            Log.Error($"a routine of {Owner} ended", error);
        }

        _advancing = false;
        if (IsOver)
        {
            Finish();
        }
    }

    /// <summary>Takes note of what to wait for; false when there is nothing left to wait for.</summary>
    private bool Settle(Wait wait)
    {
        if (wait.Subject is Routine other)
        {
            if (other.IsOver && !other._advancing)
            {
                return false;
            }

            (other._waiters ??= []).Add(this);
        }

        Waiting = wait;
        WaitingSince = Clock.StepNumber;
        WakeTime = wait.Amount + (wait.Kind == Wait.WaitKind.RealSeconds ? Clock.Real : Clock.Now);
        return true;
    }

    private void Finish()
    {
        Owner.RoutineCount--;
        _steps.Dispose();
        if (_waiters is { } waiters)
        {
            _waiters = null;
            World.Current.Routines.Wake(waiters);
        }
    }
}
