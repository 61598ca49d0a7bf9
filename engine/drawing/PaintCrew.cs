namespace LateInnings.Engine;

/// <summary>Lets visuals that paint themselves pixel by pixel do so all at once, on every core.</summary>
internal sealed class PaintCrew : IThreadPoolWorkItem
{
    private readonly List<(Visual Visual, int Piece)> _jobs = [];
    private int _next;
    private int _helpers;
    private volatile bool _isOpen;

    public void Add(Visual visual, in Plane plane)
    {
        try
        {
            for (var piece = visual.BeginPicture(plane.Matrix, plane.PixelsPerUnit) - 1; piece >= 0; piece--)
            {
                _jobs.Add((visual, piece));
            }
        }
        catch (Exception error)
        {
            Log.Error($"painting {visual}", error);
        }
    }

    /// <summary>Lets other threads begin.</summary>
    public void Start()
    {
        _next = 0;
        _isOpen = true;
        for (var helpers = Math.Min(_jobs.Count, Environment.ProcessorCount - 1); helpers > 0; helpers--)
        {
            ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
        }
    }

    /// <summary>Lends a hand, and returns when everything is painted. Cores that are busy elsewhere aren't waited for.</summary>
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

        _jobs.Clear();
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
        while (Interlocked.Increment(ref _next) - 1 is var index && index < _jobs.Count)
        {
            var (visual, piece) = _jobs[index];
            try
            {
                visual.PaintPiece(piece);
            }
            catch (Exception error)
            {
                Log.Error($"painting {visual}", error);
            }
        }
    }
}
