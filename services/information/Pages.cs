using System.Globalization;
using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Microsoft.Extensions.FileProviders;

namespace LateInnings.Services;

/// <summary>
/// Pages for players: terms, privacy and the like, and the odds of all chests. They are plain XML, headings, paragraphs and
/// lists, so that the game can show them as well as a browser.
/// </summary>
public sealed class Pages(ChestOdds odds)
{
    private static readonly string s_folder = Path.Combine(GameTables.Folder, "pages");

    internal static string Frame(string content, string language = "en") => File.ReadAllText(Path.Combine(s_folder, "frame.html"))
        .Replace("{language}", WebUtility.HtmlEncode(language)).Replace("{content}", content);

    internal static string Heading(string title, DateTime? day = null) => $"<h1>{WebUtility.HtmlEncode(title)}</h1>\n"
        + (day is { } date ? $"<p class=\"day\">{date.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)}</p>\n" : "");

    /// <summary>A paragraph for each line.</summary>
    internal static string Paragraphs(string text) =>
        string.Concat(text.Split('\n').Select(static line => $"<p>{WebUtility.HtmlEncode(line)}</p>\n"));

    internal void Map(IEndpointRouteBuilder app)
    {
        app.MapGet("/", (HttpContext context, string? n) =>
        {
            // The help desk has boards for some languages; on the others the reader's own counts.
            var language = context.Request.Headers.AcceptLanguage.ToString().Split(',')[0].ToLowerInvariant();
            language = n switch
            {
                "pennantorjp" => "ja",
                "pennantorkr" => "ko",
                "pennantortc" => language == "zh-cn" ? language : "zh-tw",
                _ => language.Split('-')[0],
            };
            return context.Response.Page(Frame(Find("HelpDesk", language)!.Replace("{address}", GameConfig.SupportAddress),
                language));
        });
        app.MapGet("/ZPL/{product}/live/PNRWeb/{page}.html", (HttpContext context, string page) =>
        {
            // Korean pages may have a name of their own. Every other name brings the reader's language, if it exists.
            var language = page.EndsWith("_kr", StringComparison.Ordinal)
                ? "ko" : context.Request.Headers.AcceptLanguage.ToString();
            return Find(page, language) is { } content
                ? context.Response.Page(Frame(content, language))
                : context.Response.Missing();
        });
    }

    private string? Find(string name, string language)
    {
        if (name == "ProbabilityNotice")
        {
            return odds.Describe(GameConfig.GetLanguage(language));
        }

        // The provider keeps names inside the folder.
        using var files = new PhysicalFileProvider(s_folder);
        return ((string[])[$"{name}.{language}.html", $"{name}.html"]).Select(files.GetFileInfo)
            .FirstOrDefault(static file => file.Exists)?.PhysicalPath is { } path
            ? File.ReadAllText(path)
            : null;
    }
}
