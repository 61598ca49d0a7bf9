using Newtonsoft.Json;

namespace LateInnings.Workshop;

/// <summary>
/// The texts of the game, from the lists in "texts" and of the players. A list holds a key, then a line for each language
/// with its code in front; \n stands for a line break, \s for a space at an end, \_ for one that holds its words together, and
/// \- for nothing but a place where a line may end.
/// </summary>
internal static class Texts
{
    /// <summary>What is shown before any bundle is open.</summary>
    private const string StartList = "common/start.txt";

    private static readonly JsonSerializerSettings withoutMissing = new() { NullValueHandling = NullValueHandling.Ignore };

    /// <summary>All texts, as the game's bundle holds them: it turns the marks for line breaks into breaks itself.</summary>
    public static string All(string workshop)
    {
        var lists = Directory.GetFiles(Path.Combine(workshop, "texts"), "*.txt", SearchOption.AllDirectories);
        return Write([.. lists.Order(StringComparer.Ordinal).SelectMany(Read), .. People(workshop)]);
    }

    /// <summary>The few that come with the program, with real line breaks.</summary>
    public static string OfStart(string workshop)
    {
        var items = Read(Path.Combine(workshop, "texts", StartList)).ToList();
        foreach (var item in items)
        {
            (item.Eng, item.Kor, item.Esp) = (Break(item.Eng), Break(item.Kor), Break(item.Esp));
            (item.Jpn, item.ChnT, item.ChnS) = (Break(item.Jpn), Break(item.ChnT), Break(item.ChnS));
        }
        return Write(items);
    }

    private static IEnumerable<LocalizationItem> People(string workshop) => Lists.Read(workshop, "players.txt")
        .Select(player => new LocalizationItem
        {
            key = Rows.Name("CardBaseData", int.Parse(player[0])),
            Eng = player[1],
            Kor = player[3].Replace('_', '\u00A0'),
            Jpn = player[4],
            ChnT = player[5],
            ChnS = player[6],
        });

    private static IEnumerable<LocalizationItem> Read(string list)
    {
        LocalizationItem? item = null;
        foreach (var line in File.ReadLines(list))
        {
            if (line.Length == 0 || line[0] == '#')
            {
                if (item != null)
                    yield return item;
                item = null;
            }
            else if (item == null)
                item = new LocalizationItem { key = Break(line)! };
            else
                Add(item, line[..2], line[3..].Replace(@"\s", " ").Replace(@"\_", "\u00A0").Replace(@"\-", "\u200B"));
        }
        if (item != null)
            yield return item;
    }

    private static void Add(LocalizationItem item, string language, string text)
    {
        ref var column = ref item.Eng;
        switch (language)
        {
            case "en": break;
            case "ko": column = ref item.Kor; break;
            case "es": column = ref item.Esp; break;
            case "ja": column = ref item.Jpn; break;
            case "zt": column = ref item.ChnT; break;
            case "zs": column = ref item.ChnS; break;
            default: throw new FormatException($"{item.key}: there is no language \"{language}\"");
        }
        if (column != null)
            throw new FormatException($"{item.key}: two texts for \"{language}\"");
        column = text;
    }

    private static string? Break(string? text) => text?.Replace(@"\n", "\n");

    private static string Write(IEnumerable<LocalizationItem> items)
    {
        var rows = items.Select(item => JsonConvert.SerializeObject(item, withoutMissing));
        return $"{{\"LocalizationItem\":[\n{string.Join(",\n", rows)}\n]}}\n";
    }
}
