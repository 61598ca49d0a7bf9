using System.Globalization;
using System.Net;

namespace LateInnings.Services;

/// <summary>Tells players what chests hold, from the rows by which they are drawn.</summary>
public sealed class ChestOdds(GameTables tables)
{
    private const int Stadiums = 8;

    internal string Describe()
    {
        var chests = tables.Game.GameDataLoad<GachaBagBaseDataRecord>("GachaBagBaseData")?.GachaBagBaseData ?? [];
        return Pages.Heading("What chests hold") + Pages.Paragraphs(
            "Cards come from the stadiums that are open to you; within a rarity each of them is equally likely.")
            + string.Concat(chests.Select(Describe));
    }

    private static string Describe(GachaBagRewardData row)
    {
        var special = new[]
        {
            (Count: row.RareCharacterQuantity, Name: "Rare"), (Count: row.EpicCharacterQuantity, Name: "Epic"),
            (Count: row.LegendCharacterDropRate == 10000 ? row.LegendaryCharacterQuantity : (short)0, Name: "Legendary"),
        }.Where(static kind => kind.Count > 0).Select(static kind => $"{kind.Count} {kind.Name}").ToList();
        string[] lines =
        [
            $"{row.CardQuantity} cards" + (special.Count > 0 ? $", of them {string.Join(", ", special)}" : ""),
            row.CoinMax > 0 ? $"{row.CoinMin} to {row.CoinMax} coins" : "",
            Chance(row.LegendCharacterDropRate < 10000 ? row.LegendCharacterDropRate : (short)0, 1, 1, "Legendary card"),
            Chance(row.GemDropRate, row.GemMin, row.GemMax, "gem"),
            Chance(row.BatDropRate, row.BatMin, row.BatMax, "bat"),
            Chance(row.BallDropRate, row.BallMin, row.BallMax, "ball"),
        ];
        return string.Join("; ", lines.Where(static line => line != ""));
    }

    private static string Chance(short rate, short least, short most, string what)
    {
        var count = (least == most ? $"{most} {what}" : $"{least} to {most} {what}") + (most > 1 ? "s" : "");
        return rate switch
        {
            <= 0 => "",
            >= 10000 => count,
            _ => $"{count} in {(rate / 100m).ToString("0.##", CultureInfo.InvariantCulture)}% of all chests",
        };
    }

    private string Describe(GachaBagBaseData chest)
    {
        var lines = Enumerable.Range(1, Stadiums)
            .Select(stadium => (stadium, Row: tables.Game.LoadGachaBagDataByChestIndex(chest.Idx, stadium)))
            .Where(static line => line.Row is not null)
            .Select(static line => $"<li>Stadium {line.stadium}: {Describe(line.Row!)}</li>\n");
        return $"<h2>{WebUtility.HtmlEncode(tables.Text(chest.NameId))}</h2>\n<ul>\n{string.Concat(lines)}</ul>\n";
    }
}
