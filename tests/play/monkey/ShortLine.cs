/*
 * Answers each HTTP request in process: SendAsync has Ask build a DefaultHttpContext from the
 * request, waits for the servers to fill in its response, and turns the outcome into an
 * HttpResponseMessage. GET answers that carry an ETag are kept by address and given again without
 * asking the servers.
 */
using System.Net;
using Microsoft.AspNetCore.Http;

namespace LateInnings.Play;

/// <summary>
/// Hands requests straight to the services, on the thread that asks. Through a socket each passes half a dozen threads, and on
/// a busy machine a monkey does little else than wait for them.
/// </summary>
internal sealed class ShortLine(Servers servers) : HttpMessageHandler
{
    /// <summary>
    /// Nothing is dropped or checked for freshness here, so a kept answer lasts as long as this
    /// handler.
    /// </summary>
    private readonly Dictionary<Uri, Answer> _files = [];

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var address = request.RequestUri!;
        if (request.Method != HttpMethod.Get || !_files.TryGetValue(address, out var answer))
        {
            answer = Ask(request);
        }

        if (request.Method == HttpMethod.Get && answer.Headers.ContainsKey("ETag"))
        {
            _files[address] = answer;
        }

        var response = new HttpResponseMessage((HttpStatusCode)answer.Status) { Content = new ByteArrayContent(answer.Body) };
        foreach (var (name, values) in answer.Headers)
        {
            // The response's own headers refuse content headers such as Content-Type, and the
            // false they return sends those on to Content.
            if (!response.Headers.TryAddWithoutValidation(name, values.ToString()))
            {
                response.Content.Headers.TryAddWithoutValidation(name, values.ToString());
            }
        }
        return Task.FromResult(response);
    }

    private Answer Ask(HttpRequestMessage request)
    {
        var (address, context) = (request.RequestUri!, new DefaultHttpContext());
        using var body = new MemoryStream();
        (context.Request.Method, context.Request.Scheme) = (request.Method.Method, address.Scheme);
        (context.Request.Host, context.Request.Path) = (new HostString(address.Authority), PathString.FromUriComponent(address));
        context.Request.QueryString = QueryString.FromUriComponent(address);
        (context.Request.Body, context.Response.Body) = (request.Content!.ReadAsStream(), body);
        foreach (var (name, values) in request.Headers.NonValidated)
        {
            context.Request.Headers[name] = values.ToString();
        }

        // Blocking here means that the task SendAsync returns is already complete.
        servers.Answer(context).GetAwaiter().GetResult();
        // The bytes are copied out before the using closes the stream, so a kept answer can be
        // read again and again.
        return new Answer(context.Response.StatusCode, context.Response.Headers, body.ToArray());
    }

    private sealed record Answer(int Status, IHeaderDictionary Headers, byte[] Body);
}
