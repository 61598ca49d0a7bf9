namespace LateInnings;

/// <summary>
/// Stands in for a company at which the player has an account: he chooses one in its sheet and stays logged in there until he
/// logs out. Answers on the game's own thread.
/// </summary>
/// <param name="id">What the identity service calls the company.</param>
/// <param name="title">Key of the sheet's title.</param>
public sealed class AccountProvider(string id, string title)
{
    private const string PersonKey = "Account.Person";

    private string Key => $"Account.{id}";

    /// <summary>Who is logged in there.</summary>
    public Credential? Account => Preferences.GetText(Key) is { Length: > 0 } name ? MakeCredential(name) : null;

    public bool IsLoggedIn => Account != null;

    /// <summary>Lets the player log in. He hears of trouble; without an account and trouble he has changed his mind.</summary>
    public void LogIn(Action<Credential?, string?> answer) => Partner.Ask(Partner.Accounts, MainManager.Platform, trouble =>
    {
        if (trouble != null || IsLoggedIn)
            answer(Account, trouble);
        else
            AccountSheet.Ask(title, name => answer(Enter(name), null));
    });

    public void LogOut() => Preferences.Delete(Key);

    private Credential? Enter(string? name)
    {
        if (name != null)
            Preferences.Set(Key, name);
        return Account;
    }

    /// <summary>The same name in another player's folder is another account; where the folder lies doesn't matter.</summary>
    private Credential MakeCredential(string name)
    {
        if (!Preferences.Has(PersonKey))
            Preferences.Set(PersonKey, Guid.NewGuid().ToString("N"));
        return new Credential(id, GameConfig.Md5Sum($"{Preferences.GetText(PersonKey)} {id} {name}"), name);
    }
}
