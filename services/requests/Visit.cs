using System.Diagnostics.CodeAnalysis;
using Microsoft.AspNetCore.Http;

namespace LateInnings.Services;

/// <summary>One request of a player, with everything that its answer is made from.</summary>
public sealed class Visit(Account account, Desk desk, HttpContext? context = null)
{
    public Account Account { get; } = account;

    public DateTime Now { get; } = desk.Clock.Now;

    public Records Records => desk.Records;

    public GameTables Tables => desk.Tables;

    /// <summary>The game's own tables.</summary>
    public DatabaseManager Rows => desk.Tables.Game;

    public Desk Desk => desk;

    /// <summary>The address by which the player has come.</summary>
    public string Root => context is null ? desk.Addresses.Game : Addresses.SeenBy(context.Request);

    /// <summary>Where everybody stands, this player as he is now.</summary>
    public IEnumerable<Standing> Players =>
        Records.Accounts.Standings.Select(player => player.Id == Account.Id ? Standing.Of(Account) : player);

    /// <summary>Refuses the request unless the condition holds.</summary>
    public static void Expect([DoesNotReturnIf(false)] bool condition, string code, string text = Refusal.General)
    {
        if (!condition)
        {
            throw new Refusal(code, text);
        }
    }

    /// <summary>Refuses the request unless the thing exists.</summary>
    public static T Expect<T>([NotNull] T? thing, string code)
        where T : class => thing ?? throw new Refusal(code);

    /// <summary>A part of the request's path.</summary>
    public string FromPath(string name) => context?.Request.RouteValues[name] as string ?? "";

    public long NumberFromPath(string name) => long.TryParse(FromPath(name), out var number) ? number : 0;

    public string FromQuery(string name) => context?.Request.Query[name].FirstOrDefault() ?? "";
}
