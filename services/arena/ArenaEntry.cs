using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace LateInnings.Services;

/// <summary>A player's matches in the arena.</summary>
public sealed class ArenaEntry
{
    /// <summary>The season to which the points belong; 0 before his first.</summary>
    public int Season { get; set; }

    public int Points { get; set; }

    public int Wins { get; set; }

    public int Battles { get; set; }

    /// <summary>
    /// What he had at the end of each season that he played. Whoever comes back after a long time is still ranked among all who
    /// played in his last one.
    /// </summary>
    public SortedDictionary<int, int> Past { get; set; } = [];

    public int AllWins { get; set; }

    public int AllBattles { get; set; }

    /// <summary>The best rank at the end of a season; 0 for none.</summary>
    public int BestRank { get; set; }

    /// <summary>Numbers of matches that were rewarded this season.</summary>
    public SortedSet<int> Rewards { get; set; } = [];

    public DateTime Day { get; set; }

    /// <summary>Matches he may still play, the day's own and those he bought.</summary>
    public int Plays { get; set; }

    /// <summary>How often he bought some today. That takes an empty count, so all that are left then are bought ones.</summary>
    public int Purchases { get; set; }

    /// <summary>Those bought on earlier days. They are played last.</summary>
    public int BoughtEarlier { get; set; }

    public DateTime PlayedAt { get; set; }

    /// <summary>Earlier versions kept only one season of the past.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    private int LastSeason { get; set; }

    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    private int LastPoints { get; set; }

    /// <summary>His points by season, in those that he played.</summary>
    public Dictionary<int, int> CollectPoints()
    {
        var points = new Dictionary<int, int>(Past);
        if (Battles > 0)
        {
            points[Season] = Points;
        }

        return points;
    }

    public void BeginDay(DateTime now, int plays)
    {
        if (Day != now.Date)
        {
            BoughtEarlier = Purchases > 0 ? Plays : Math.Min(Plays, BoughtEarlier);
            (Day, Plays, Purchases) = (now.Date, BoughtEarlier + plays, 0);
        }
    }

    public void BeginSeason(int season)
    {
        Past = new(CollectPoints());
        (Season, Points, Wins, Battles) = (season, 0, 0, 0);
        Rewards.Clear();
    }

    /// <summary>
    /// The clock ran ahead and was set right. What he earned meanwhile counts for the running season, or for the next one when
    /// that was settled already: no season pays twice.
    /// </summary>
    public void ComeBackTo(int running)
    {
        if (Season > running)
        {
            Season = Enumerable.Range(running, Season - running).FirstOrDefault(season => !Past.ContainsKey(season), Season);
        }
    }

    public UserUltimateArenaDto Describe(long id) => new()
    {
        userId = id,
        seasonId = Season,
        point = Points,
        winCount = Wins,
        battleCount = Battles,
        totalWinCount = AllWins,
        totalBattleCount = AllBattles,
        maxRank = BestRank,
        playRewardList = [.. Rewards],
        freePlayCount = Plays,
        freePlayCountChargeAt = Day.AddDays(1),
        buyPlayCount = Purchases,
        battleAt = PlayedAt,
    };

    [OnDeserialized]
    private void TakeOver(StreamingContext context)
    {
        if (LastSeason > 0)
        {
            Past.TryAdd(LastSeason, LastPoints);
            (LastSeason, LastPoints) = (0, 0);
        }
    }
}
