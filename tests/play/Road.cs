using System.Globalization;
using System.Text.RegularExpressions;

namespace LateInnings.Play;

/// <summary>A line of a road: what to do, and with what.</summary>
internal sealed partial record RoadStep(int Line, string Text)
{
    public string Verb => Text.Split(' ', 2)[0];

    /// <summary>All behind the verb, as it stands.</summary>
    public string Rest => Text[Verb.Length..].Trim();

    /// <summary>The same in words; what stands in quotes stays together.</summary>
    public string[] Words => [.. Word().Matches(Rest).Select(static match => match.Value)];

    public string this[int index] => index < Words.Length ? Words[index] : throw new RoadFailure("a word is missing");

    public double NumberOr(int index, double otherwise) => index < Words.Length ? Road.Number(Words[index]) : otherwise;

    [GeneratedRegex("""(?:"[^"]*"|[^\s"])+""")]
    private static partial Regex Word();
}

/// <summary>The game didn't do what the road says.</summary>
internal sealed class RoadFailure(string why) : Exception(why);

/// <summary>Reads roads: a step on each line, remarks behind "#" on lines of their own.</summary>
internal static class Road
{
    public static List<RoadStep> Read(string file) => Parse(file == "-" ? Console.In.ReadToEnd() : File.ReadAllText(file));

    public static List<RoadStep> Parse(string road) =>
    [
        .. road.Split('\n')
            .Select(static (text, index) => new RoadStep(index + 1, text.Trim()))
            .Where(static step => step.Text is [not '#', ..]),
    ];

    public static double Number(string word) => double.TryParse(word, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new FormatException($"{word} is no number");
}
