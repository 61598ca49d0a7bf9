namespace LateInnings.Services;

/// <summary>A setting that all games get with each home update.</summary>
public sealed class ServerSetting
{
    public string Key { get; set; } = "";

    /// <summary>"{0}" stands for the address of the services, "{1}" for the end of this player's gear.</summary>
    public string Value { get; set; } = "";
}
