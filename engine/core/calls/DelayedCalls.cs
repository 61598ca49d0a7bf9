namespace LateInnings.Engine;

/// <summary>
/// A call that comes later. Unlike a routine it survives a hidden object and "stop all"; it ends only with its component
/// or when cancelled.
/// </summary>
public sealed class DelayedCall
{
    internal DelayedCall(Component? owner, Action method)
    {
        Owner = owner;
        Method = method;
    }

    /// <summary>Neither made yet nor cancelled.</summary>
    public bool IsPending { get; internal set; } = true;

    internal Component? Owner { get; }

    internal Action Method { get; }

    internal long AskedInStep { get; } = Clock.StepNumber;

    public void Cancel() => IsPending = false;
}

/// <summary>All pending calls by the time they are due.</summary>
internal sealed class DelayedCalls
{
    private readonly PriorityQueue<DelayedCall, (double Due, long Order)> _queue = new();
    private readonly List<(DelayedCall Call, (double Due, long Order) When)> _tooYoung = [];
    private long _count;

    public DelayedCall Add(Component? owner, Action method, float seconds)
    {
        var call = new DelayedCall(owner, method);
        _queue.Enqueue(call, (Clock.Now + Math.Max(seconds, 0), _count++));
        return call;
    }

    public void Cancel(Component owner, Action? method = null)
    {
        foreach (var (call, _) in _queue.UnorderedItems)
        {
            if (ReferenceEquals(call.Owner, owner) && (method is null || call.Method == method))
            {
                call.Cancel();
            }
        }
    }

    public void Run()
    {
        while (_queue.TryPeek(out var call, out var when) && Clock.Now + 1e-6 >= when.Due)
        {
            _queue.Dequeue();
            if (call.AskedInStep == Clock.StepNumber)
            {
                // Not even a call without delay comes in the step that asks for it.
                _tooYoung.Add((call, when));
                continue;
            }

            if (!call.IsPending || call.Owner is { IsDestroyed: true })
            {
                continue;
            }

            call.IsPending = false;
            try
            {
                call.Method();
            }
            catch (Exception error)
            {
                Log.Error($"delayed call of {call.Owner}", error);
            }
        }

        foreach (var (call, when) in _tooYoung)
        {
            _queue.Enqueue(call, when);
        }

        _tooYoung.Clear();
    }
}
