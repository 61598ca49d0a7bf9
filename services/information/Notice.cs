namespace LateInnings.Services;

/// <summary>One piece of news. Title and text by language code, English where a language has none.</summary>
public sealed class Notice
{
    public int Number { get; set; }

    /// <summary>Where each language has a number of its own.</summary>
    public Dictionary<string, int> Numbers { get; set; } = [];

    public bool IsEvent { get; set; }

    /// <summary>The day it came out; pages without one are only reached by their number.</summary>
    public DateTime? Published { get; set; }

    public Dictionary<string, string> Title { get; set; } = [];

    public Dictionary<string, string> Text { get; set; } = [];

    public string TitleIn(string language) => In(Title, language);

    public string TextIn(string language) => In(Text, language);

    private static string In(Dictionary<string, string> texts, string language) =>
        texts.GetValueOrDefault(language) ?? texts.GetValueOrDefault("en", "");
}
