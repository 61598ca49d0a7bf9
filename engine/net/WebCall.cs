using System.Net.Http.Headers;
using System.Text;

namespace LateInnings.Engine;

/// <summary>How a request ended.</summary>
public enum WebOutcome
{
    /// <summary>Still under way.</summary>
    None,

    /// <summary>A status below 300 and a whole body.</summary>
    Success,

    /// <summary>A whole answer with a status from 300 on.</summary>
    ErrorStatus,

    /// <summary>Refused, unknown host, time-out, cut or unreadable: status 0.</summary>
    NoAnswer,
}

/// <summary>What a bad line does to one request, for those who try how a game takes that.</summary>
/// <param name="Delay">Real seconds by which its outcome is late.</param>
/// <param name="Status">Comes in place of the server's answer; 0 for no answer at all.</param>
/// <param name="IsHeard">The server gets the request.</param>
public sealed record WebMishap(double Delay, int? Status = null, bool IsHeard = true);

/// <summary>
/// A request to a server. Its outcome arrives on the game's own thread, between two steps; a routine can wait for it.
/// </summary>
public sealed class WebCall : IWaitFor
{
    private const int SilenceSeconds = 30;
    private const int MostRedirects = 5;
    private static readonly HttpClient s_client = new(new SocketsHttpHandler
    {
        AllowAutoRedirect = false,
        UseCookies = false,
        ActivityHeadersPropagator = null,
        // The servers are on this machine or near it. The proxy that an office names for the internet can't reach them.
        UseProxy = false,
        PooledConnectionLifetime = TimeSpan.FromMinutes(2),
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    private readonly CancellationTokenSource _cancel = new();
    private readonly Dictionary<string, string> _headers = [];
    private EngineObject? _owner;
    private Action<WebCall>? _done;
    private string? _text;

    private WebCall(HttpMethod method, string address, byte[]? body)
    {
        Method = method;
        Address = address;
        Body = body;
    }

    public HttpMethod Method { get; }

    public string Address { get; }

    public byte[]? Body { get; }

    /// <summary>Seconds until the whole answer must be there, 0 for no limit. Silence of 30 s ends any request.</summary>
    public float TimeLimit { get; init; }

    /// <summary>Who hears of the request by <see cref="World.Asked"/> may let it go wrong.</summary>
    public WebMishap? Mishap { get; set; }

    /// <summary>He may also send it another way than through the network.</summary>
    public HttpClient Carrier { get; set; } = s_client;

    /// <summary>For pictures: other requests hand a redirect to their caller.</summary>
    public bool FollowsRedirects { get; init; }

    public WebOutcome Outcome { get; private set; }

    public bool IsOver => Outcome != WebOutcome.None;

    /// <summary>Below 1 until the whole answer is there.</summary>
    public float Progress { get; private set; }

    public long Status { get; private set; }

    /// <summary>Body of the answer, also of one with an error status.</summary>
    public byte[] Bytes { get; private set; } = [];

    /// <summary>The body as text, made when somebody asks for it: of a file nobody does.</summary>
    public string Text => _text ??= Encoding.UTF8.GetString(Bytes);

    /// <summary>What went wrong, for the log.</summary>
    public string Error { get; private set; } = "";

    public IReadOnlyDictionary<string, string> AnswerHeaders { get; private set; } = new Dictionary<string, string>();

    public static WebCall Get(string address, float timeLimit = 0) =>
        new(HttpMethod.Get, address, null) { TimeLimit = timeLimit };

    /// <summary>Reads only the headers of an answer.</summary>
    public static WebCall Head(string address) => new(HttpMethod.Head, address, null) { TimeLimit = 10 };

    public static WebCall Picture(string address) => new(HttpMethod.Get, address, null) { FollowsRedirects = true };

    public static WebCall Post(string address, string body) =>
        new(HttpMethod.Post, address, Encoding.UTF8.GetBytes(body)) { TimeLimit = 10 };

    public WebCall Header(string name, string value)
    {
        _headers[name] = value;
        return this;
    }

    /// <summary>
    /// Sends it. <paramref name="done"/> is called with the outcome, unless the owner is destroyed before: that ends the call.
    /// </summary>
    public WebCall Send(EngineObject? owner = null, Action<WebCall>? done = null)
    {
        (_owner, _done) = (owner, done);
        if (TimeLimit > 0)
        {
            _cancel.CancelAfter(TimeSpan.FromSeconds(TimeLimit));
        }

        var world = World.Current;
        world.Asked.Send(this);
        var due = Clock.Real + (Mishap?.Delay ?? 0);
        _ = world.Meanwhile(async () =>
        {
            var answer = Mishap is { IsHeard: false } ? null : await Exchange().ConfigureAwait(false);
            if (answer is null || Mishap?.Status is not null)
            {
                answer = new Answer(Mishap?.Status ?? 0, [], new Dictionary<string, string>(), "the line is bad");
            }

            world.Post(() => Arrive(world, answer, due));
            return answer;
        });
        return this;
    }

    /// <summary>Gives up; nobody is called.</summary>
    public void Cancel()
    {
        _done = null;
        _cancel.Cancel();
    }

    private async Task<Answer> Exchange()
    {
        try
        {
            var address = new Uri(Address);
            for (var redirects = 0; ; redirects++)
            {
                using var message = MakeMessage(address);
                using var response = await Carrier.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, _cancel.Token)
                    .WaitAsync(TimeSpan.FromSeconds(SilenceSeconds)).ConfigureAwait(false);
                if (FollowsRedirects && redirects < MostRedirects && NextAddress(address, response) is { } next)
                {
                    address = next;
                    continue;
                }

                var bytes = await ReadBody(response).ConfigureAwait(false);
                var headers = response.Headers.Concat(response.Content.Headers)
                    .ToDictionary(
                        header => header.Key, header => string.Join(",", header.Value), StringComparer.OrdinalIgnoreCase);
                return new Answer((int)response.StatusCode, bytes, headers, "");
            }
        }
        catch (Exception error)
        {
            // Whatever it was, somebody waits for an outcome.
            return new Answer(0, [], new Dictionary<string, string>(), error.Message);
        }
        finally
        {
            _cancel.Cancel();
        }
    }

    private static Uri? NextAddress(Uri address, HttpResponseMessage response) =>
        (int)response.StatusCode is >= 300 and < 400 && response.Headers.Location is { } location
        && new Uri(address, location) is { Scheme: "http" or "https" } next ? next : null;

    private HttpRequestMessage MakeMessage(Uri address)
    {
        var message = new HttpRequestMessage(Method, address) { Content = new ByteArrayContent(Body ?? []) };
        message.Content.Headers.ContentType = new MediaTypeHeaderValue("application/json");
        message.Headers.ExpectContinue = false;
        foreach (var (name, value) in _headers)
        {
            message.Headers.TryAddWithoutValidation(name, value);
        }

        return message;
    }

    private async Task<byte[]> ReadBody(HttpResponseMessage response)
    {
        var length = response.Content.Headers.ContentLength ?? 0;
        using var stream = await response.Content.ReadAsStreamAsync(_cancel.Token).ConfigureAwait(false);
        using var body = new MemoryStream((int)Math.Clamp(length, 0, int.MaxValue));
        var buffer = new byte[64 * 1024];
        while (true)
        {
            if (_owner is { IsDestroyed: true })
            {
                throw new OperationCanceledException("nobody waits for it any more");
            }

            var count = await stream.ReadAsync(buffer, _cancel.Token).AsTask()
                .WaitAsync(TimeSpan.FromSeconds(SilenceSeconds)).ConfigureAwait(false);
            if (count == 0)
            {
                return body.ToArray();
            }

            body.Write(buffer, 0, count);
            Progress = length > 0 ? Math.Min(0.99f, body.Length / (float)length) : 0.5f;
        }
    }

    private void Arrive(World world, Answer answer, double due)
    {
        if (Mishap is not null && Clock.Real < due)
        {
            world.Post(() => Arrive(world, answer, due));
        }
        else
        {
            Finish(answer);
        }
    }

    private void Finish(Answer answer)
    {
        (Status, Bytes, AnswerHeaders, Error) = (answer.Status, answer.Bytes, answer.Headers, answer.Error);
        _text = null;
        Outcome = Status switch
        {
            0 => WebOutcome.NoAnswer,
            < 300 => WebOutcome.Success,
            _ => WebOutcome.ErrorStatus,
        };
        Progress = 1;
        if (Status > 0)
        {
            Network.Heard();
        }

        if (_owner is not { IsDestroyed: true })
        {
            _done?.Invoke(this);
        }
    }

    private sealed record Answer(long Status, byte[] Bytes, IReadOnlyDictionary<string, string> Headers, string Error);
}
