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

    /// <summary>Nothing has been heard of it since, neither a score nor its end.</summary>
    public bool IsUnplayed { get; set; }

    /// <summary>What it was paid with; none for a free play.</summary>
    public EventTicketTypes Ticket { get; set; }

    /// <summary>Goals whose chests he has, the first in the lowest bit.</summary>
    public int Goals { get; set; }

    public void BeginDay(DateTime now)
    {
        if (Day != now.Date)
        {
            (Day, FreePlays) = (now.Date, FreePlaysADay);
        }
    }

    public void Begin(EventTicketTypes ticket) => (IsRunning, IsUnplayed, Ticket) = (true, true, ticket);

    /// <summary>Returns what was paid for a game that broke off before anything was heard of it.</summary>
    public void GiveBack(Purse purse)
    {
        if (!IsUnplayed)
        {
            return;
        }

        (IsRunning, IsUnplayed) = (false, false);
        if (Ticket == EventTicketTypes.None)
        {
            FreePlays++;
        }
        else
        {
            purse.Tickets[(int)Ticket]++;
        }
    }
}
