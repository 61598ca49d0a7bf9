namespace LateInnings.Services;

/// <summary>A text that the game keeps here for itself, unread.</summary>
public sealed record KeptText(string Text)
{
    public const int Longest = 1024 * 1024;

    public static string KeyOf(Account account, string name) => $"{account.Id} {name}";
}
