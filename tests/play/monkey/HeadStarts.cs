/*
 * Draws who a monkey is: a kind of account, its head start, a language and a country. Draw picks
 * the kind by weight and lets Make fill in trophies, cards and gear from the game's own tables.
 * All chance comes from the one Random passed in, so the same seed and tables give the same
 * beginning as long as the order of the draws stays.
 */
using LateInnings.Services;

namespace LateInnings.Play;

/// <summary>Who a monkey is when it begins.</summary>
internal sealed record Beginning(string Kind, HeadStart? HeadStart, string Language, string Country)
{
    public override string ToString() => $"{Kind}, {HeadStart?.Trophies ?? 0} trophies, {Language}, {Country}";
}

/// <summary>Accounts from the first minute to the last stadium.</summary>
internal sealed class HeadStarts(DatabaseManager tables, Random luck)
{
    /// <summary>Trophies that one win makes up for.</summary>
    private const int Near = 10;
    /// <summary>
    /// Card rows are probed one by one from 1 to 999, as gaps are skipped; gear is added only from
    /// 900 trophies on.
    /// </summary>
    private const int LastCardRow = 999, TrophiesForGear = 900;

    /// <summary>
    /// An entry listed twice is twice as likely: English comes up in 2 of 7 draws.
    /// </summary>
    private static readonly string[] s_languages =
        ["English", "English", "Korea", "Spain", "Japan", "China_Traditional", "China_Simplified"];

    private static readonly string[] s_countries = ["US", "US", "KR", "JP", "DE"];

    public Beginning Draw()
    {
        // Out of ten, one is new, four are late and two early. Next leaves out its upper bound, so
        // a guided account has 1 to 6 battles.
        var (kind, start) = luck.Next(10) switch
        {
            0 => ("new", null),
            1 => ("before the first match", new HeadStart { IsTutorialDone = true, Gems = luck.Next(300) }),
            2 => ("guided", Make(luck.Next(150), 3000, 20, [1, 2], battles: luck.Next(1, 7))),
            3 => ("poor", Make(luck.Next(3000), 0, 30, [1, 2, 3, 4])),
            4 or 5 => ("early", Make(luck.Next(900), 20_000, 20, [1, 2, 3, 4])),
            _ => ("late", (HeadStart?)Make(luck.Next(900, 7000), 500_000, 150, [1, 2, 3, 4])),
        };
        return new Beginning(kind, start, luck.Pick(s_languages), luck.Pick(s_countries));
    }

    private HeadStart Make(int trophies, int coins, int cards, int[] switches, int? battles = null)
    {
        // One in three is moved to just short of the first stadium in the table above its
        // trophies, so that a single win may unlock it: 200 with a stadium at 300 becomes 290.
        // Past the last stadium the number stays.
        if (luck.OneIn(3) && Array.Find(tables.LoadStadiumBaseData()!, row => row.UnlockTrophy > trophies) is { } stadium)
        {
            trophies = stadium.UnlockTrophy - Near;
        }

        // Built after the trophies are final, since they decide whether gear is included.
        int[] rows =
        [
            .. Enumerable.Range(1, LastCardRow).Where(row => tables.LoadPlayerData(row) is not null),
            .. trophies < TrophiesForGear ? [] : tables.LoadAllGearBaseData()!.Select(static gear => gear.Idx),
        ];
        // Rows are drawn with repeats and then made distinct, so there may be fewer than asked
        // for. The value of a row is a power of two from 1 to 2048.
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
