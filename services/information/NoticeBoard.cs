/*
 * Serves news from the notices table: a summary with titles and the latest number, a page with all
 * published articles, and a page for a single one. The language comes from the query and is handed
 * down to the texts. Summary and list share the Published filter, while the single page searches
 * the whole table.
 */
using System.Globalization;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace LateInnings.Services;

/// <summary>News: what the game asks to light its badge, and the pages that it shows.</summary>
public sealed class NoticeBoard(GameTables tables, ServiceClock clock)
{
    private Notice[] All => tables.Own<Notice>();

    /// <summary>
    /// A notice without a date fails this comparison, since null &lt;= anything is false, and one
    /// dated ahead appears once the clock reaches it. The order goes by number, not by day.
    /// </summary>
    private IEnumerable<Notice> Published =>
        All.Where(notice => notice.Published <= clock.Now).OrderByDescending(static notice => notice.Number);

    internal void Map(IEndpointRouteBuilder app)
    {
        app.MapGet("/api/baseinfo", context => context.Response.Record(BaseInformation(LanguageOf(context))));
        app.MapGet("/list", context => context.Response.Page(List(LanguageOf(context))));
        // A number that is missing, malformed or unknown ends in a 404.
        app.MapGet("/view", context =>
            int.TryParse(context.Request.Query["cont_no"], CultureInfo.InvariantCulture, out var number)
            && View(number, LanguageOf(context)) is { } page
                ? context.Response.Page(page)
                : context.Response.Missing());
    }

    private static string LanguageOf(HttpContext context) => context.Request.Query["lang"].FirstOrDefault() ?? "en";

    private static string Article(Notice notice, string language) =>
        Pages.Heading(notice.TitleIn(language), notice.Published) + Pages.Paragraphs(notice.TextIn(language));

    /// <summary>
    /// The data field is JSON within JSON: a text that is serialized once more with the rest. Its
    /// stamp is the highest published number, or 0 when nothing is published.
    /// </summary>
    private object BaseInformation(string language) => new
    {
        data = JsonHelper.SerializeObject(new { latest_stamp = Published.FirstOrDefault()?.Number ?? 0 }),
        Event = Titles(events: true, language),
        Notice = Titles(events: false, language),
    };

    private GameConfig.NoticeData Titles(bool events, string language)
    {
        var titles = Published.Where(notice => notice.IsEvent == events).Select(notice => notice.TitleIn(language)).ToList();
        return new GameConfig.NoticeData { Count = titles.Count, List = titles };
    }

    private string List(string language) =>
        Pages.Frame(string.Concat(Published.Select(notice => Article(notice, language))), language);

    private string? View(int number, string language)
    {
        // Undated and future notices are found here too, by their common number or by that of any
        // language.
        if (Array.Find(All, notice => notice.Number == number || notice.Numbers.ContainsValue(number)) is not { } notice)
        {
            return null;
        }

        // A language's own number decides the language, whatever the caller asked for. With Number
        // 10 and Numbers holding ja = 12, 12 gives the Japanese page. 10 matches no pair, so the
        // key is null and the caller's language counts.
        var own = notice.Numbers.FirstOrDefault(pair => pair.Value == number).Key ?? language;
        return Pages.Frame(Article(notice, own), own);
    }
}
