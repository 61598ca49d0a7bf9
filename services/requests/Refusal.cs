namespace LateInnings.Services;

/// <summary>A request that can't be granted. Nothing of it is kept, and the player reads why.</summary>
/// <param name="code">For the game's own decisions.</param>
/// <param name="text">What the player reads: a key of the text table or plain English, never empty.</param>
/// <param name="status">400, unless the game reacts to another status.</param>
public sealed class Refusal(string code, string text = Refusal.General, int status = 400) : Exception(code)
{
    /// <summary>The game should not have asked.</summary>
    public const string General = "PopupBody.Refused.NotNow";

    public int Status { get; } = status;

    internal DvrnHttpResultFail Describe() => new() { message = Message, ClientErrorMessage = text, errorCode = Message };
}
