namespace LateInnings.Services;

/// <summary>Who was seen lately. After a new start everybody counts as away.</summary>
public sealed class Presence
{
    private static readonly TimeSpan s_counts = TimeSpan.FromMinutes(10);

    private readonly Dictionary<long, DateTime> _lastSeen = [];

    public void Note(long account, DateTime now) => _lastSeen[account] = now;

    public bool WasSeen(long account, DateTime since) => _lastSeen.GetValueOrDefault(account) > since;

    public bool IsAnybodyHereBeside(long account, DateTime now) =>
        _lastSeen.Any(seen => seen.Key != account && now - seen.Value < s_counts);
}
