namespace LateInnings.Engine;

/// <summary>A bundle that is being opened beside the game. A routine can wait for it.</summary>
public sealed class BundleLoad : IWaitFor
{
    private readonly Task<Bundle?> _task;

    internal BundleLoad(Task<Bundle?> task) => _task = task;

    public bool IsOver => _task.IsCompleted;

    /// <summary>The bundle; null as long as it isn't open, and when it can't be opened.</summary>
    public Bundle? Bundle => _task.IsCompletedSuccessfully ? _task.Result : null;
}
