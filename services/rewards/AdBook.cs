namespace LateInnings.Services;

/// <summary>Which ads a player has watched today, and what they still owe him.</summary>
public sealed class AdBook
{
    /// <summary>Views of the day by row.</summary>
    public SortedDictionary<int, int> Watched { get; set; } = [];

    public DateTime Day { get; set; }

    public List<AdReward> Rewards { get; set; } = [];

    public void BeginDay(DateTime now)
    {
        if (Day != now.Date)
        {
            Day = now.Date;
            Watched.Clear();
            Rewards.RemoveAll(reward => reward.StartedAt < now.AddDays(-1) && reward is { Chest: 0, IsOwed: false });
        }
    }
}

/// <summary>One ad that was begun.</summary>
public sealed class AdReward
{
    public int Id { get; set; }

    public int Ad { get; set; }

    /// <summary>What the ad is for: a chest's place, a letter, an event.</summary>
    public int Target { get; set; }

    public DateTime StartedAt { get; set; }

    public bool IsFinished { get; set; }

    /// <summary>A chest that waits to be fetched.</summary>
    public int Chest { get; set; }

    /// <summary>It was watched, or paid for, to do something: a game or other daily cards. That hasn't been done yet.</summary>
    public bool IsOwed { get; set; }
}
