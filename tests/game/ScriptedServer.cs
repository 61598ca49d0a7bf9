using System.Collections.Concurrent;
using System.Net;
using System.Text;

namespace LateInnings.Tests;

/// <summary>A game server that answers whatever a test wants, and remembers what it was asked.</summary>
public sealed class ScriptedServer : IDisposable
{
    private readonly LocalServer server;
    private readonly ConcurrentQueue<HttpListenerContext> held = new();

    public ScriptedServer()
    {
        server = new LocalServer(Hear);
        GameConfig.GameServerURL = server.Address;
    }

    /// <summary>What each path answers: a status and a text. A path that isn't here stays without an answer.</summary>
    public ConcurrentDictionary<string, (int Status, string Text)> Answers { get; } = new();

    /// <summary>Every request, in their order.</summary>
    public ConcurrentQueue<(string Path, string? Token, string? Packet, string Body)> Asked { get; } = new();

    public int Held => held.Count;

    /// <summary>Lets the game run until something has happened.</summary>
    public static void RunUntil(Func<bool> condition)
    {
        for (var tries = 0; !condition() && tries < 1000; tries++)
        {
            Thread.Sleep(5);
            World.Current.Step();
        }
        Assert.True(condition());
    }

    /// <summary>Answers the requests that nobody answered, the oldest first.</summary>
    public void AnswerHeld(string text)
    {
        while (held.TryDequeue(out var request))
            Answer(request, (200, text));
    }

    public void Dispose()
    {
        server.Dispose();
        GameConfig.GameServerURL = "";
    }

    private static void Answer(HttpListenerContext request, (int Status, string Text) answer)
    {
        request.Response.StatusCode = answer.Status;
        request.Response.Close(Encoding.UTF8.GetBytes(answer.Text), willBlock: true);
    }

    private void Hear(HttpListenerContext context)
    {
        var request = context.Request;
        var body = new StreamReader(request.InputStream).ReadToEnd();
        Asked.Enqueue((request.Url!.PathAndQuery, request.Headers["Authorization"], request.Headers["X-Request-Id"], body));
        if (Answers.TryGetValue(request.Url.AbsolutePath, out var answer))
            Answer(context, answer);
        else
            held.Enqueue(context);
    }
}
