using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace LateInnings.Services;

/// <summary>
/// Stands for the companies that the game works with: identities, the store, ads and push messages. Their stand-ins do all
/// work in the game and only ask whether the company can be reached, so that trials can close it or slow it down.
/// </summary>
internal static class Partners
{
    private static readonly string[] s_names = [Partner.Identity, Partner.Accounts, Partner.Store, Partner.Ads, Partner.Push];

    public static void Map(IEndpointRouteBuilder app) => app.MapGet(
        "/partners/{name}",
        static (HttpContext context, string name) =>
            s_names.Contains(name) ? context.Response.Record(new { Open = true }) : context.Response.Missing());
}
