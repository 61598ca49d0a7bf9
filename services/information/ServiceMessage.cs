namespace LateInnings.Services;

/// <summary>What a player reads when the servers don't let him in. Texts by language code.</summary>
public sealed class ServiceMessage
{
    public string Name { get; set; } = "";

    public Dictionary<string, string> Text { get; set; } = [];
}
