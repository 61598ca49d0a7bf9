using System.Security.Cryptography;

namespace LateInnings.Services;

/// <summary>All accounts, and the ways to find one.</summary>
public sealed class Accounts
{
    private readonly Shelf<Account> _accounts;
    private readonly Shelf<AccountKey> _tokens;
    private readonly Shelf<AccountKey> _identities;
    private readonly Shelf<AccountKey> _providers;
    private readonly Shelf<AccountKey> _names;

    /// <summary>Read when somebody first needs it, and kept up to date from then on.</summary>
    private Dictionary<long, Standing>? _standings;

    public Accounts(Store store)
    {
        _accounts = new(store, "account");
        _tokens = new(store, "token");
        _identities = new(store, "identity");
        _providers = new(store, "provider");
        _names = new(store, "nickname");
        store.Undone += () => _standings = null;
    }

    /// <summary>Where everybody stands.</summary>
    public IEnumerable<Standing> Standings =>
        (_standings ??= _accounts.All().Select(Standing.Of).ToDictionary(static standing => standing.Id)).Values;

    public Account? Find(long id) => _accounts.Find(id);

    /// <summary>None once the account was to be erased.</summary>
    public Account? FindByToken(string token, DateTime now) =>
        Find(_tokens, token) is { } account && !(account.LeavesAt <= now) ? account : null;

    public Account? FindByIdentity(string uid) => Find(_identities, uid);

    /// <summary>The account to which another service's identity is linked.</summary>
    public long FindByProvider(string provider) => _providers.Find(provider)?.Id ?? 0;

    /// <summary>Whose name it is; 0 for nobody's. Letter case makes no other name.</summary>
    public long FindByName(string name) => _names.Find(KeyOf(name))?.Id ?? 0;

    public void Save(Account account)
    {
        _accounts.Put(account.Id, account);
        if (_standings is not null)
        {
            _standings[account.Id] = Standing.Of(account);
        }
    }

    public void Add(Account account)
    {
        account.Token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(24));
        _tokens.Put(account.Token, new AccountKey(account.Id));
        _identities.Put(account.Uid, new AccountKey(account.Id));
        _names.Put(KeyOf(account.Profile.Nickname), new AccountKey(account.Id));
        Save(account);
    }

    public void Rename(Account account, string name)
    {
        FreeName(account);
        _names.Put(KeyOf(name), new AccountKey(account.Id));
        account.Profile.Nickname = name;
    }

    /// <summary>Replaces the identities of other services.</summary>
    public void Link(Account account, DvrnAuthProviderUserInfo[] providers)
    {
        foreach (var old in account.Providers)
        {
            _providers.Remove(KeyOf(old));
        }

        account.Providers = providers;
        foreach (var provider in providers)
        {
            _providers.Put(KeyOf(provider), new AccountKey(account.Id));
        }
    }

    public void Erase(Account account)
    {
        Link(account, []);
        _tokens.Remove(account.Token);
        _identities.Remove(account.Uid);
        FreeName(account);
        _accounts.Remove(account.Id);
        _standings?.Remove(account.Id);
    }

    public static string KeyOf(DvrnAuthProviderUserInfo provider) => $"{provider.providerId} {provider.uid}";

    private static string KeyOf(string name) => name.ToUpperInvariant();

    /// <summary>Earlier versions let two players bear one name: it belongs to the one it leads to.</summary>
    private void FreeName(Account account)
    {
        if (FindByName(account.Profile.Nickname) == account.Id)
        {
            _names.Remove(KeyOf(account.Profile.Nickname));
        }
    }

    private Account? Find(Shelf<AccountKey> keys, string key) => keys.Find(key) is { } found ? Find(found.Id) : null;

    /// <summary>Leads from a name or token to its account.</summary>
    private sealed record AccountKey(long Id);
}
