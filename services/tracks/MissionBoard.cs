namespace LateInnings.Services;

/// <summary>A player's missions, the tokens they brought, and the day's free gifts.</summary>
public sealed class MissionBoard
{
    public const int Places = 3, GiftsADay = 3, TokensForChest = 6;

    public List<Mission> Missions { get; set; } = [];

    public int Tokens { get; set; }

    /// <summary>Which chest the tokens will buy, and how hard the missions are.</summary>
    public int Level { get; set; } = 1;

    /// <summary>The next gift, from 1; beyond the last when all of the day are taken.</summary>
    public int Gift { get; set; } = 1;

    public DateTime GiftReadyAt { get; set; }

    /// <summary>The day to which the gifts belong.</summary>
    public DateTime GiftDay { get; set; }

    public bool IsSoldOut => Gift > GiftsADay;

    /// <summary>There are tokens enough for a chest.</summary>
    public bool IsFull => Tokens == TokensForChest;

    public void BeginDay(DateTime now)
    {
        if (GiftDay != now.Date)
        {
            (Gift, GiftReadyAt, GiftDay) = (1, now, now.Date);
        }
    }

    /// <summary>No mission waits longer than new ones do, as one would that was drawn while the clock ran ahead.</summary>
    public void LimitWaits(DatabaseManager rows, DateTime now)
    {
        foreach (var mission in Missions)
        {
            var longest = now.AddSeconds(rows.LoadMissionLevelDataByLevel(mission.Level)?.RefreshPeriodSecs ?? 0);
            mission.ReadyAt = mission.ReadyAt > longest ? longest : mission.ReadyAt;
        }
    }

    public void AddTokens(int tokens) => Tokens = Math.Min(Tokens + tokens, TokensForChest);
}

/// <summary>One place on the board. Until it is ready nothing counts for it.</summary>
public sealed class Mission
{
    public long Id { get; set; }

    /// <summary>Row of the mission's kind.</summary>
    public int Kind { get; set; }

    public int Level { get; set; }

    public DateTime ReadyAt { get; set; }

    public int Count { get; set; }

    public MissionItemDto Describe(DateTime now) => new()
    {
        MissionItemId = Id,
        MissionDataIndex = Kind,
        Level = (byte)Level,
        AvailableTtlSeconds = ReadyAt > now ? WireTime.SecondsUntil(ReadyAt, now) : 0,
        Count = Count,
    };
}
