using System.Globalization;

namespace LateInnings.Services;

/// <summary>A setting that all games get with each home update.</summary>
public sealed class ServerSetting
{
    public string Key { get; set; } = "";

    /// <summary>"{0}" stands for the address of the services, "{1}" for the end of this player's gear.</summary>
    public string Value { get; set; } = "";

    internal static int Number(Visit visit, string key) =>
        int.Parse(visit.Tables.Own<ServerSetting>().First(setting => setting.Key == key).ValueNow(visit), CultureInfo.InvariantCulture);

    /// <summary>Trials may stand in its place.</summary>
    internal string ValueNow(Visit visit) => visit.Desk.Trials.Now.Settings?.GetValueOrDefault(Key) ?? Value;
}
