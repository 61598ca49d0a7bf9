/*
 * Maps paths to handlers and runs their requests the same way: the body is read, the handler runs
 * and its answer becomes text within a turn of the store, and the text is sent after that turn.
 * Calls of a known player also pass through AnswerOnce, which finds the account by its token,
 * looks for a stored reply and saves the account after the handler. PostByAnybody skips that step
 * and hands its handler the desk instead of a visit. A Refusal thrown on the way becomes a JSON
 * answer with its own status.
 */
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Newtonsoft.Json;

namespace LateInnings.Services;

/// <summary>
/// The calls of the game server. Each is answered within one turn of the store, in which its changes and the answer itself
/// are kept together: whoever asks again, because the answer got lost, changes nothing twice.
/// </summary>
public sealed class Routes(IEndpointRouteBuilder app, Desk desk)
{
    public const string Success = "SUCCESS";

    private const int LongestBody = 2 * 1024 * 1024;

    public Desk Desk => desk;

    public void Get(string path, Func<Visit, object> answer) =>
        app.MapGet(path, context => Handle(context, (visit, _) => answer(visit)));

    public void Post(string path, Func<Visit, object> answer) =>
        app.MapPost(path, context => Handle(context, (visit, _) => answer(visit)));

    public void Post<TRequest>(string path, Func<Visit, TRequest, object> answer)
        where TRequest : class, new() =>
        app.MapPost(path, context => Handle(context, (visit, body) => answer(visit, Read<TRequest>(body))));

    /// <summary>A call of somebody who need not be known.</summary>
    public void PostByAnybody<TRequest>(string path, Func<Desk, TRequest, object> answer)
        where TRequest : class, new() =>
        app.MapPost(path, context => Answer(context, body => Write(answer(desk, Read<TRequest>(body)))));

    /// <summary>The record in a text of the caller's; one that can't be read is refused.</summary>
    internal static T Read<T>(string body)
        where T : class, new()
    {
        try
        {
            // An empty body or a JSON null gives no object, so the handler gets a record with its
            // defaults instead of null.
            return JsonHelper.DeserializeObject<T>(body) ?? new T();
        }
        catch (JsonException error)
        {
            throw new Refusal($"the request can't be read: {error.Message}");
        }
    }

    /// <summary>What a caller sent, fit for a terminal: short, and without signs that would do something there.</summary>
    internal static string OneLine(string text)
    {
        const int Longest = 300;
        var line = text.Length > Longest ? text[..Longest] + "…" : text;
        return string.Concat(line.Select(static sign => char.IsControl(sign) ? ' ' : sign));
    }

    private static string Write(object answer)
    {
        // Success is set on the wrapped answer, not on the SmallNames around it, and before the
        // text is made.
        Complete((answer as SmallNames)?.Answer ?? answer);
        return (answer as SmallNames)?.Write() ?? JsonHelper.SerializeObject(answer);
    }

    /// <summary>Answers tell their success in one of several ways; the game tests now this, now that.</summary>
    private static void Complete(object answer)
    {
        switch (answer)
        {
            // Matches just an empty code, so a code that the handler has set itself stays as it
            // is.
            case CamelReply { errorCode: "" } reply:
                (reply.success, reply.errorCode) = (true, Success);
                break;
            case PascalReply { ErrorCode: "" } reply:
                (reply.Success, reply.ErrorCode) = (true, Success);
                break;
        }
    }

    private static async Task<string> ReadBody(HttpRequest request)
    {
        using var body = new MemoryStream();
        var chunk = new byte[8 * 1024];
        while (await request.Body.ReadAsync(chunk) is > 0 and var length)
        {
            body.Write(chunk, 0, length);
            // Checked after each chunk and not by a declared length, so an overlong body is
            // dropped at most 8 KiB past the limit. Exactly 2 MiB still passes.
            Visit.Expect(body.Length <= LongestBody, "TOO_LONG");
        }

        // The buffer can be longer than what was written to it, hence the explicit length.
        return Encoding.UTF8.GetString(body.GetBuffer(), 0, (int)body.Length);
    }

    private Task Handle(HttpContext context, Func<Visit, string, object> makeAnswer) =>
        Answer(context, body => AnswerOnce(context, visit => Write(makeAnswer(visit, body))));

    /// <summary>
    /// The body is read before the turn begins, so a slow sender doesn't hold up the store. When
    /// the caller has gone, the last catch lets the error pass on, as nobody is left to read a 500.
    /// </summary>
    private async Task Answer(HttpContext context, Func<string, string> makeAnswer)
    {
        try
        {
            var body = await ReadBody(context.Request);
            await context.Response.Json(desk.Store.InTurn(() => makeAnswer(body)));
        }
        catch (Refusal refusal)
        {
            Log.Info(OneLine($"services: {context.Request.Path} refused: {refusal.Message}"));
            await context.Response.Json(JsonHelper.SerializeObject(refusal.Describe()), refusal.Status);
        }
        catch (Exception error) when (!context.RequestAborted.IsCancellationRequested)
        {
            Log.Error(OneLine($"services: {context.Request.Path}"), error);
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
        }
    }

    private string AnswerOnce(HttpContext context, Func<Visit, string> makeAnswer)
    {
        var account = desk.Records.Accounts.FindByToken(BearerOf(context.Request), desk.Clock.Now)
            ?? throw new Refusal("UNKNOWN_TOKEN", status: StatusCodes.Status401Unauthorized);
        // The account's number is part of the key, so two players who send the same request id
        // don't get each other's replies.
        var packet = $"{account.Id} {context.Request.Headers["X-Request-Id"]}";
        if (desk.Records.Replies.Find(packet) is { } known)
        {
            return known.Text;
        }

        desk.Presence.Note(account.Id, desk.Clock.Now);
        // Taken before the handler runs and compared after the save, so that writes by either of
        // them count as a change.
        var writes = desk.Store.Writes;
        var answer = makeAnswer(new Visit(account, desk, context));
        desk.Records.Accounts.Save(account);
        // Without the header the key would be the same for all such requests of a player, and a
        // stored reply would answer the wrong one.
        if (desk.Store.Writes > writes && context.Request.Headers.ContainsKey("X-Request-Id"))
        {
            desk.Records.Replies.Put(packet, new StoredReply { Text = answer }, desk.Clock.Now + StoredReply.Kept);
            desk.Store.Forget(desk.Clock.Now);
        }

        return answer;
    }

    private static string BearerOf(HttpRequest request)
    {
        const string Bearer = "Bearer ";
        var header = request.Headers.Authorization.ToString();
        return header.StartsWith(Bearer, StringComparison.Ordinal) ? header[Bearer.Length..] : "";
    }
}
