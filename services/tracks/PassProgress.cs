using Newtonsoft.Json;

namespace LateInnings.Services;

/// <summary>How far a player is on the season's pass.</summary>
public sealed class PassProgress
{
    public int Season { get; set; }

    /// <summary>Fine moments of his matches.</summary>
    public int Points { get; set; }

    public int FreeTaken { get; set; }

    public int PassTaken { get; set; }

    public bool IsBought { get; set; }

    /// <summary>
    /// Another season whose pass he bought: the running one, while this one still waits to be settled, or an earlier one.
    /// </summary>
    [JsonProperty("BoughtAhead")]
    public int OtherBought { get; set; }

    /// <summary>
    /// What was played or bought while the clock ran ahead counts for the running season, and so does what was bought before.
    /// </summary>
    public void ComeBackTo(int running)
    {
        (Season, OtherBought) = (Math.Min(Season, running), Math.Min(OtherBought, running));
        IsBought |= Season == running && OtherBought == running;
    }
}
