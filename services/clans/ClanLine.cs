namespace LateInnings.Services;

/// <summary>Something that invented clans and their members say.</summary>
public sealed class ClanLine
{
    public string Kind { get; set; } = "";

    /// <summary>A key of the text table.</summary>
    public string Text { get; set; } = "";
}
