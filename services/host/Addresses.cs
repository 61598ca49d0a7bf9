using Microsoft.AspNetCore.Http;

namespace LateInnings.Services;

/// <summary>Where the services are reached, known once they are open. None ends with a slash.</summary>
public sealed class Addresses
{
    /// <summary>Game server, content, pages, chat and relay.</summary>
    public string Game { get; private set; } = "";

    /// <summary>Where the game asks for its servers.</summary>
    public string Information { get; private set; } = "";

    public string Notices { get; private set; } = "";

    /// <summary>The services as this caller reaches them: every port answers every call.</summary>
    public static string SeenBy(HttpRequest request) => $"{request.Scheme}://{request.Host}";

    public static string Page(string root, string name) => $"{root}/ZPL/0/live/PNRWeb/{name}.html";

    internal void Set(string information, string notices, string game) =>
        (Information, Notices, Game) = (information, notices, game);
}
