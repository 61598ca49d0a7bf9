/*
 * Builds the page content that tells what each chest can hold, in one language. The public way in
 * takes a turn at the store, then Write puts a heading and the rules before one section per chest.
 * Each section lists the stadiums that have a row for that chest, and each row becomes one line of
 * quantities and chances.
 */
using System.Globalization;
using System.Net;

namespace LateInnings.Services;

/// <summary>
/// Tells players what chests hold, from the rows by which they are drawn. The tables are read when they are first needed,
/// so that takes a turn as all answers do.
/// </summary>
public sealed class ChestOdds(GameTables tables, Store store)
{
    private const int Stadiums = 8;
    /// <summary>
    /// Rates count hundredths of a percent, so 10000 is 100%. Quantities without a rate of their
    /// own are passed with this one, and then no chance is shown.
    /// </summary>
    private const short Certain = 10000;

    internal string Describe(GameDefine.eLanguage language) => store.InTurn(() => Write(language));

    private string Write(GameDefine.eLanguage language)
    {
        // Without the table the list is empty, and heading and rules still come out.
        var chests = tables.Game.GameDataLoad<GachaBagBaseDataRecord>("GachaBagBaseData")?.GachaBagBaseData ?? [];
        return Pages.Heading(tables.Text("PopupTitle_Gcha_Rate_Info", language))
            + Pages.Paragraphs(tables.Text("Odds.Rules", language))
            + string.Concat(chests.Select(chest => Describe(chest, language)));
    }

    private string Describe(GachaBagBaseData chest, GameDefine.eLanguage language)
    {
        var stadium = tables.Text("Info.StadiumNum", language);
        // Stadiums are numbered from 1. One without a row for this chest is left out, not shown as
        // an empty line.
        var lines = Enumerable.Range(1, Stadiums)
            .Select(number =>
                (Name: string.Format(stadium, number), Row: tables.Game.LoadGachaBagDataByChestIndex(chest.Idx, number)))
            .Where(static line => line.Row is not null)
            .Select(line => $"<li>{WebUtility.HtmlEncode($"{line.Name}: {Describe(line.Row!, language)}")}</li>\n");
        // The lines were encoded one by one above, so only the name is encoded here; encoding them
        // again would show their tags as text.
        return $"<h2>{WebUtility.HtmlEncode(tables.Text(chest.NameId, language))}</h2>\n<ul>\n{string.Concat(lines)}</ul>\n";
    }

    private string Describe(GachaBagRewardData row, GameDefine.eLanguage language)
    {
        string[] lines =
        [
            Tell("Odds.Cards", row.CardQuantity, row.CardQuantity, Certain),
            Tell("CardRate.Rare", row.RareCharacterQuantity, row.RareCharacterQuantity, Certain),
            Tell("CardRate.Epic", row.EpicCharacterQuantity, row.EpicCharacterQuantity, Certain),
            Tell("CardRate.Legendary", row.LegendaryCharacterQuantity, row.LegendaryCharacterQuantity,
                row.LegendCharacterDropRate),
            Tell("Shop.Coins", row.CoinMin, row.CoinMax, Certain),
            Tell("Shop.Gems", row.GemMin, row.GemMax, row.GemDropRate),
            Tell("Odds.Bats", row.BatMin, row.BatMax, row.BatDropRate),
            Tell("Odds.Balls", row.BallMin, row.BallMax, row.BallDropRate),
        ];
        // Tell gives an empty text for what can't drop, and dropping those here avoids stray
        // separators.
        return string.Join(" · ", lines.Where(static line => line != ""));

        string Tell(string key, int least, int most, short rate)
        {
            if (most <= 0 || rate <= 0)
            {
                return "";
            }

            var count = least == most ? $"{most}" : $"{least}–{most}";
            // With least 2, most 4 and rate 1250 the line ends in "2–4 (12.5%)"; with 3, 3 and
            // 10000 it ends in "3". The invariant culture keeps the point as decimal sign in all
            // languages.
            var chance = rate < Certain ? string.Create(CultureInfo.InvariantCulture, $" ({rate / 100m:0.##}%)") : "";
            return $"{tables.Text(key, language)} {count}{chance}";
        }
    }
}
