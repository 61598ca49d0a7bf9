namespace LateInnings.Services;

/// <summary>The four places for chests that matches bring.</summary>
public sealed class ChestShelf
{
    public const int Places = 4;

    public MatchChest?[] Chests { get; set; } = new MatchChest?[Places];

    public IEnumerable<MatchChest> All => Chests.OfType<MatchChest>();

    /// <summary>Puts a chest into the first free place; false when there is none.</summary>
    public bool Add(MatchChest chest)
    {
        var place = Array.IndexOf(Chests, null);
        if (place >= 0)
        {
            Chests[place] = chest;
        }

        return place >= 0;
    }

    /// <summary>No chest waits longer than its kind does, as one would that was begun while the clock ran ahead.</summary>
    public void LimitWaits(DatabaseManager rows, DateTime now)
    {
        foreach (var chest in All)
        {
            var longest = now.AddSeconds(rows.LoadGachaBagBaseData(chest.Kind)?.RewardTtlSecs ?? 0);
            chest.ReadyAt = chest.ReadyAt > longest ? longest : chest.ReadyAt;
        }
    }

    public ChestSlotDto Describe(DatabaseManager rows, DateTime now) => new()
    {
        slot1ChestItemId = Chests[0]?.Id ?? 0,
        slot2ChestItemId = Chests[1]?.Id ?? 0,
        slot3ChestItemId = Chests[2]?.Id ?? 0,
        slot4ChestItemId = Chests[3]?.Id ?? 0,
        chestItems = [.. All.Select(chest => chest.Describe(rows, now))],
    };
}

/// <summary>A chest that is opened by waiting, or at once for gems.</summary>
public sealed class MatchChest
{
    public long Id { get; set; }

    public int Kind { get; set; }

    public int Stadium { get; set; }

    /// <summary>When it can be opened; none while it is locked.</summary>
    public DateTime? ReadyAt { get; set; }

    /// <summary>Ten cards more, for a watched ad.</summary>
    public bool HasBonus { get; set; }

    public bool IsReady(DateTime now) => ReadyAt <= now;

    public bool IsUnlocking(DateTime now) => ReadyAt > now;

    public ChestItemDto Describe(DatabaseManager rows, DateTime now)
    {
        var kind = Visit.Expect(rows.LoadGachaBagBaseData(Kind), "NO_CHEST");
        return new ChestItemDto
        {
            chestItemId = Id,
            chestDataIndex = Kind,
            Stadium = Stadium,
            // "R" would say that it has been taken: a ready chest is an unlocked one with no time left.
            status = ReadyAt is null ? "L" : "U",
            IsRedeemBonus = HasBonus ? 1 : 0,
            rewardableTimeLeftSeconds = SecondsLeft(kind, now),
            rewardTtlSecs = kind.RewardTtlSecs,
            SkipCostGem = kind.SkipCostGem,
        };
    }

    /// <summary>Gems for opening it at once: fewer the longer it has waited.</summary>
    public int PriceNow(DatabaseManager rows, DateTime now)
    {
        var kind = Visit.Expect(rows.LoadGachaBagBaseData(Kind), "NO_CHEST");
        return GameConfig.OpenNowCostCalc(SecondsLeft(kind, now), kind.RewardTtlSecs, kind.SkipCostGem);
    }

    private int SecondsLeft(GachaBagBaseData kind, DateTime now) => ReadyAt is not { } time
        ? kind.RewardTtlSecs
        : time > now ? WireTime.SecondsUntil(time, now) : 0;
}
