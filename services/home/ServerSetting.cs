namespace LateInnings.Services;

/// <summary>A setting that all games get with each home update.</summary>
public sealed class ServerSetting
{
    public string Key { get; set; } = "";

    public string Value { get; set; } = "";
}
