namespace LateInnings.Services;

/// <summary>What was answered to a request that changed something. A game that asks again gets it again.</summary>
public sealed class StoredReply
{
    public static readonly TimeSpan Kept = TimeSpan.FromHours(24);

    public string Text { get; set; } = "";
}
