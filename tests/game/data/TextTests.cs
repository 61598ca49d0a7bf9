/*
 * Checks the localization texts against the tables that refer to them, straight from the JSON
 * files and without starting the game. The content folder is found once, in a static field, and
 * the tests parse what they need below it. One test follows keys from the gamedatabase tables to
 * the English column; the other compares translations with the English text of the same item,
 * using the set of placeholders that Values extracts.
 */
using System.Text.RegularExpressions;
using LateInnings.Workshop;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace LateInnings.Tests;

/// <summary>The game's texts, as the bundle and the program hold them.</summary>
public partial class TextTests
{
    private static readonly string content = Folders.FindContent();

    [Fact]
    public void Every_text_that_a_row_names_is_written_in_English()
    {
        // An item whose Eng is null or empty is left out, so its key counts as unwritten.
        var written = Read("bundles/localization").Where(item => item.Eng is { Length: > 0 })
            .Select(item => item.key).ToHashSet();
        // Descendants reaches properties at any depth, so nested rows are covered too. Null and
        // empty keys drop out.
        var named =
            from table in Directory.GetFiles(Path.Combine(content, "bundles", "gamedatabase"), "*.json")
            from value in JObject.Parse(File.ReadAllText(table)).Descendants().OfType<JProperty>()
            where TextName().IsMatch(value.Name) && !table.EndsWith("ProfilePortraitData.json", StringComparison.Ordinal)
            select (Table: Path.GetFileName(table), Key: (string)value.Value!) into text
            where text.Key is { Length: > 0 }
            select text;

        Assert.DoesNotContain(named, text => !written.Contains(text.Key));
    }

    [Theory]
    [InlineData("bundles/localization")]
    [InlineData("built-in/Localization")]
    public void Each_key_stands_once_and_its_translations_fill_in_the_same_values(string folder)
    {
        var items = Read(folder);

        // Distinct keeps first occurrences in order, so the sequences match only if no key
        // repeats.
        Assert.Equal(items.Select(item => item.key).Distinct(), items.Select(item => item.key));
        foreach (var item in items)
        {
            var values = Values(item.Eng!);
            // OfType drops null columns, so a missing translation passes, while an empty one fails
            // if the English text has placeholders.
            Assert.All(new[] { item.Kor, item.Esp, item.Jpn, item.ChnT, item.ChnS }.OfType<string>(), text =>
                Assert.True(values.SetEquals(Values(text)), $"{item.key}: {text}"));
        }
    }

    private static LocalizationItem[] Read(string folder)
    {
        var text = File.ReadAllText(Path.Combine(content, folder, "LocalizationItem.json"));
        return JsonConvert.DeserializeObject<LocalizationDataRecord>(text)!.LocalizationItem;
    }

    /// <summary>
    /// "{0} of {1:N0}" yields "{0" and "{1": order, repetition and format don't matter.
    /// </summary>
    private static HashSet<string> Values(string text) => [.. Value().Matches(text).Select(match => match.Value)];

    /// <summary>The columns that hold the key of a text.</summary>
    [GeneratedRegex("^((Shop|Eventgame)?Name[Ii]d|DescId|PerksDecs|TierName|StadiumTag|(Title|Contents)TextKey)$")]
    private static partial Regex TextName();

    [GeneratedRegex(@"\{\d")]
    private static partial Regex Value();
}
