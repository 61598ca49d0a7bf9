namespace LateInnings.Engine;

/// <summary>Does numbered jobs on every core.</summary>
internal sealed class Crew : IThreadPoolWorkItem
{
    private Action<int> _job = null!;
    private int _count;
    private int _next;
    private int _helpers;
    private volatile bool _isOpen;

    /// <summary>Lets other threads begin, unless the work is too little for that.</summary>
    public void Start(Action<int> job, int count, bool isAlone = false)
    {
        (_job, _count, _next) = (job, count, 0);
        _isOpen = true;
        for (var helpers = isAlone ? 0 : Math.Min(count, Environment.ProcessorCount - 1); helpers > 0; helpers--)
        {
            ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
        }
    }

    /// <summary>Lends a hand, and returns when everything is done. Cores that are busy elsewhere aren't waited for.</summary>
    public void Finish()
    {
        if (!_isOpen)
        {
            return;
        }

        TakeJobs();
        _isOpen = false;

        // Whoever comes from here on finds the door closed; those inside finish what they took.
        Interlocked.MemoryBarrier();
        var wait = default(SpinWait);
        while (Volatile.Read(ref _helpers) > 0)
        {
            wait.SpinOnce(sleep1Threshold: -1);
        }
    }

    void IThreadPoolWorkItem.Execute()
    {
        Interlocked.Increment(ref _helpers);
        if (_isOpen)
        {
            TakeJobs();
        }

        Interlocked.Decrement(ref _helpers);
    }

    private void TakeJobs()
    {
        while (Interlocked.Increment(ref _next) - 1 is var index && index < _count)
        {
            try
            {
                _job(index);
            }
            catch (Exception error)
            {
                Log.Error("painting", error);
            }
        }
    }
}
