using LateInnings.Services;

namespace LateInnings.Play;

/// <summary>Who a monkey is when it begins.</summary>
internal sealed record Beginning(string Kind, HeadStart? HeadStart, string Language, string Country)
{
    public override string ToString() => $"{Kind}, {HeadStart?.Trophies ?? 0} trophies, {Language}, {Country}";
}

/// <summary>Accounts from the first minute to the last stadium.</summary>
internal static class HeadStarts
{
    private const int Cards = 108, FirstGear = 2001, Gear = 24, Near = 10;

    private static readonly int[] s_gates = [120, 400, 880, 1600, 2480, 3600, 4960, 6560];

    private static readonly string[] s_languages =
        ["English", "English", "Korea", "Spain", "Japan", "China_Traditional", "China_Simplified"];

    private static readonly string[] s_countries = ["US", "US", "KR", "JP", "DE"];

    public static Beginning Draw(Random luck)
    {
        var (kind, start) = luck.Next(10) switch
        {
            0 => ("new", null),
            1 => ("before the first match", new HeadStart { IsTutorialDone = true, Gems = luck.Next(300) }),
            2 => ("guided", Make(luck, luck.Next(150), 3000, 20, [1, 2], battles: luck.Next(1, 7))),
            3 => ("poor", Make(luck, luck.Next(3000), 0, 30, [1, 2, 3, 4])),
            4 or 5 => ("early", Make(luck, luck.Next(900), 20_000, 20, [1, 2, 3, 4])),
            _ => ("late", (HeadStart?)Make(luck, luck.Next(900, 7000), 500_000, 150, [1, 2, 3, 4])),
        };
        return new Beginning(kind, start, luck.Pick(s_languages), luck.Pick(s_countries));
    }

    private static HeadStart Make(Random luck, int trophies, int coins, int cards, int[] switches, int? battles = null)
    {
        // One win often opens the next stadium.
        trophies = luck.OneIn(3) ? s_gates.FirstOrDefault(gate => gate > trophies, trophies + Near) - Near : trophies;
        int[] rows = [.. Enumerable.Range(1, Cards), .. Enumerable.Range(FirstGear, trophies > 880 ? Gear : 0)];
        return new HeadStart
        {
            Trophies = trophies,
            Coins = coins,
            Gems = coins / 10,
            IsTutorialDone = true,
            Battles = battles ?? luck.Next(7, 60),
            Switches = [.. switches],
            Cards = luck.GetItems(rows, cards).Distinct().ToDictionary(static row => row, _ => 1 << luck.Next(12)),
        };
    }
}
