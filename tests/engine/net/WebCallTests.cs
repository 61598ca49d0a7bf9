/*
 * Sends web calls to a small HTTP server inside the test process and checks how the outcomes are
 * told apart. The server loop runs on the thread pool and picks its behaviour from the path: a
 * number becomes the status, while silent and cut fail in their own ways. It also notes what it
 * was asked, for the tests to compare. Meanwhile the test thread steps the world until the call is
 * over.
 */
using System.Net;
using System.Text;

namespace LateInnings.Tests.Net;

public sealed class WebCallTests : IDisposable
{
    private readonly World _world = new();
    private readonly HttpListener _server = new();
    private readonly string _address;
    private readonly List<string> _asked = [];

    public WebCallTests()
    {
        var random = new Random();
        for (var tries = 0; ; tries++)
        {
            _address = $"http://127.0.0.1:{random.Next(20000, 60000)}/";
            _server.Prefixes.Clear();
            _server.Prefixes.Add(_address);
            // A port may be taken, so another is drawn. The filter lets the exception through
            // after 20 retries, so the loop can't go on for ever.
            try
            {
                _server.Start();
                break;
            }
            catch (HttpListenerException) when (tries < 20)
            {
            }
        }

        _ = Task.Run(Serve);
    }

    public void Dispose() => _server.Close();

    /// <summary>
    /// A plain Get reports 307 as a status of its own and doesn't follow it. An answer cut short
    /// counts as none: status 0 and no text, although part of the body was sent.
    /// </summary>
    [Theory]
    [InlineData("200", WebOutcome.Success, 200, "body 200")]
    [InlineData("404", WebOutcome.ErrorStatus, 404, "body 404")]
    [InlineData("307", WebOutcome.ErrorStatus, 307, "body 307")]
    [InlineData("cut", WebOutcome.NoAnswer, 0, "")]
    public void Outcomes_are_told_apart(string path, WebOutcome outcome, long status, string body)
    {
        var request = Finish(WebCall.Get(_address + path).Header("Authorization", "Bearer x"));
        Assert.Equal((outcome, status, body), (request.Outcome, request.Status, request.Text));
        // The trailing space comes from the empty body of a GET, which the server's note puts
        // last.
        Assert.Equal([$"GET /{path} application/json Bearer x "], _asked);
    }

    [Fact]
    public void Pictures_follow_redirects_and_posts_carry_their_body()
    {
        // The 307 points to /200, so this body proves that a picture call went on to the second
        // address.
        Assert.Equal("body 200", Finish(WebCall.Picture(_address + "307")).Text);
        Finish(WebCall.Post(_address + "200", "{\"é\":1}"));
        // Two spaces follow the content type because no Authorization header was sent. The é shows
        // that the body travels as UTF-8.
        Assert.Equal("POST /200 application/json  {\"é\":1}", _asked[^1]);
    }

    [Fact]
    public void Silence_and_unknown_hosts_are_no_answer_and_a_dead_owner_is_not_called()
    {
        Assert.Equal(WebOutcome.NoAnswer, Finish(WebCall.Get(_address + "silent", timeLimit: 0.2f)).Outcome);
        Assert.Equal(WebOutcome.NoAnswer, Finish(WebCall.Get("http://127.0.0.1:1/")).Outcome);
        Assert.Equal(WebOutcome.NoAnswer, Finish(WebCall.Get("no address")).Outcome);

        var owner = new Node("owner");
        var request = WebCall.Get(_address + "200").Send(owner, _ => Assert.Fail("called"));
        // The owner dies before the world has stepped, so the call must still end, but without its
        // callback.
        owner.Destroy();
        Assert.True(Await(request).IsOver);
    }

    private WebCall Finish(WebCall call) => Await(call.Send());

    private WebCall Await(WebCall call)
    {
        // At least 10 s of patience. A call that never ends is returned as it is, and the caller's
        // assertion then fails instead of the test hanging.
        for (var i = 0; i < 2000 && !call.IsOver; i++)
        {
            Thread.Sleep(5);
            _world.Step();
        }

        return call;
    }

    private async Task Serve()
    {
        while (_server.IsListening)
        {
            var context = await _server.GetContextAsync();
            var (request, response) = (context.Request, context.Response);
            var path = request.Url!.AbsolutePath[1..];
            var body = await new StreamReader(request.InputStream, Encoding.UTF8).ReadToEndAsync();
            // Noted before the answer goes out, so the entry is there by the time the caller has
            // its outcome.
            _asked.Add($"{request.HttpMethod} /{path} {request.ContentType} {request.Headers["Authorization"]} {body}");
            if (path == "silent")
            {
                // The response stays open without an answer, and the caller's time limit has to
                // end the call.
                continue;
            }

            var answer = Encoding.UTF8.GetBytes("body " + path);
            response.StatusCode = int.TryParse(path, out var status) ? status : 200;
            // For cut, ten bytes more are promised than are written, so the abort below leaves the
            // body visibly incomplete.
            response.ContentLength64 = answer.Length + (path == "cut" ? 10 : 0);
            if (status == 307)
            {
                response.Headers["Location"] = "/200";
            }

            response.OutputStream.Write(answer);
            if (path == "cut")
            {
                response.Abort();
            }
            else
            {
                response.Close();
            }
        }
    }
}
