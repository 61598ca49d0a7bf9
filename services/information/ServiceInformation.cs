/*
 * Answers the game's opening request with a status code, the address to go on with and, where
 * needed, a text for the player. The code is read from the trial settings at each request, and it
 * alone decides which of the other fields are filled.
 */
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Routing;

namespace LateInnings.Services;

/// <summary>The game's first question: where its servers are, and whether they are open.</summary>
public sealed class ServiceInformation(GameTables tables, ServiceClock clock, TrialFile trials)
{
    private const int Open = 0, Maintenance = 1, Update = 2;

    internal void Map(IEndpointRouteBuilder app) =>
        app.MapGet("/API/getserviceinfo.aspx", context =>
            context.Response.Record(Answer(trials.Now.ServiceCode, Addresses.SeenBy(context.Request))));

    /// <summary>
    /// Code 0 adds the content address, 1 the maintenance notice, 2 the update page and its text;
    /// any other code gives just the root address.
    /// </summary>
    private GameConfig.QSVData Answer(int code, string root) => new()
    {
        Code = code,
        Url = code == Update ? Addresses.Page(root, "Update") : root,
        ext = code == Open ? ContentHost.Bundles(root) : "",
        data = [],
        globalMsg = new GameConfig.QSVGlobalMsg
        {
            maintenance = code == Maintenance ? DescribeMaintenance() : null,
            marketUpdate = code == Update ? new GameConfig.QSVMarketUpdate { messages = Message("Update") } : null,
        },
    };

    private GameConfig.QSVMaintenance DescribeMaintenance()
    {
        // The window is reckoned at each request: from now to two hours later.
        const string Form = "yyyy-MM-dd HH:mm 'UTC'";
        return new GameConfig.QSVMaintenance
        {
            utcStartTime = clock.Now.ToString(Form),
            utcEndTime = clock.Now.AddHours(2).ToString(Form),
            messages = Message("Maintenance"),
        };
    }

    private Dictionary<string, string>? Message(string name) =>
        tables.Own<ServiceMessage>().FirstOrDefault(row => row.Name == name)?.Text;
}
