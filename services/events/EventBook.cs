namespace LateInnings.Services;

/// <summary>A player's event games of one week.</summary>
public sealed class EventBook
{
    public int Week { get; set; }

    public List<EventEntry> Entries { get; set; } = [];
}

public sealed class EventEntry
{
    public const int FreePlaysADay = 2;

    public long Id { get; set; }

    public int Game { get; set; }

    public DateTime Day { get; set; }

    /// <summary>Free plays that are left of the day.</summary>
    public int FreePlays { get; set; }

    /// <summary>A game was paid for and not ended.</summary>
    public bool IsRunning { get; set; }

    /// <summary>Goals whose chests he has, the first in the lowest bit.</summary>
    public int Goals { get; set; }

    public void BeginDay(DateTime now)
    {
        if (Day != now.Date)
        {
            (Day, FreePlays) = (now.Date, FreePlaysADay);
        }
    }
}
