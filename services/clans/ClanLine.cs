namespace LateInnings.Services;

/// <summary>Something that invented clans and their members say.</summary>
public sealed class ClanLine
{
    public string Kind { get; set; } = "";

    public string Text { get; set; } = "";
}
