namespace LateInnings;

/// <summary>A notice that the phone shows at its time, whether the game runs or not.</summary>
/// <param name="Channel">The player can silence each channel on his phone.</param>
/// <param name="Title">The first line.</param>
/// <param name="Text">What it says.</param>
/// <param name="FireTime">When, by the player's own clock.</param>
public sealed record Notification(string Channel, string Title, string Text, DateTime FireTime);

/// <summary>
/// Stands in for the phone's notices: a list in the player's folder. One whose time has come counts as shown, also when nobody
/// was there to see it.
/// </summary>
public sealed class NotificationCenter : Component
{
    private const string FileName = "notifications.json";

    private Dictionary<int, Notification> notices = [];
    private HashSet<int> seen = [];

    /// <summary>A notice came while the game runs; tells its number.</summary>
    public Signal<int> Received { get; } = new();

    /// <summary>Sets a notice, in place of an earlier one of its number.</summary>
    public void Schedule(int id, Notification notice)
    {
        notices[id] = notice;
        seen.Remove(id);
        PartnerFile.TryWrite(FileName, notices);
    }

    public void Cancel(int id)
    {
        if (notices.Remove(id))
            PartnerFile.TryWrite(FileName, notices);
    }

    public bool IsScheduled(int id) => notices.TryGetValue(id, out var notice) && notice.FireTime > Clock.Local;

    public bool IsDelivered(int id) => notices.ContainsKey(id) && !IsScheduled(id);

    protected override void Created()
    {
        notices = PartnerFile.Read<Dictionary<int, Notification>>(FileName);
        seen = [.. notices.Keys.Where(IsDelivered)];
        Run(Watch());
    }

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.RealSeconds(1);
            while (TakeNextDelivered() is { } id)
            {
                Log.Info($"a notice: {notices[id].Title}");
                Received.Send(id);
            }
        }
    }

    /// <summary>One at a time: whoever hears of a notice may schedule or cancel others.</summary>
    private int? TakeNextDelivered()
    {
        foreach (var id in notices.Keys)
        {
            if (IsDelivered(id) && seen.Add(id))
                return id;
        }
        return null;
    }
}
