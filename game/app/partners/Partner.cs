namespace LateInnings;

/// <summary>
/// A company that the game works with. Each has a stand-in here that does what the game asks of it, and can only do so while
/// the company's servers answer.
/// </summary>
public static class Partner
{
    public const string Identity = "identity";
    public const string Accounts = "accounts";
    public const string Store = "store";
    public const string Ads = "ads";
    public const string Push = "push";

    /// <summary>Shorter than anybody's patience with a partner.</summary>
    private const int SecondsToAnswer = 9;

    /// <summary>Asks whether a partner can be reached, and tells it on the game's own thread.</summary>
    /// <param name="name">Who.</param>
    /// <param name="owner">When it is destroyed nobody is told.</param>
    /// <param name="answer">Hears what is wrong, or nothing.</param>
    public static void Ask(string name, EngineObject? owner, Action<string?> answer)
    {
        var address = $"{GameConfig.ServiceAddress}/partners/{name}";
        WebCall.Get(address, SecondsToAnswer).Send(owner, call => answer(call.Outcome switch
        {
            WebOutcome.Success => null,
            WebOutcome.NoAnswer => $"{name} doesn't answer: {call.Error}",
            _ => $"{name} answers with status {call.Status}",
        }));
    }

    /// <summary>The same for work on other threads: goes on on one of them when the partner can be reached.</summary>
    /// <exception cref="IOException">It can't.</exception>
    public static async Task Reach(string name)
    {
        var answered = new TaskCompletionSource<string?>();
        Ask(name, null, trouble => World.Current.Meanwhile(() => answered.SetResult(trouble)));
        if (await answered.Task.ConfigureAwait(false) is { } trouble)
            throw new IOException(trouble);
    }
}
