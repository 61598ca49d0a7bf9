namespace LateInnings;

/// <summary>A player to the identity service: a guest until accounts are linked to him.</summary>
public sealed class IdentityUser
{
    public string Uid = Guid.NewGuid().ToString("N");
    /// <summary>Never changed but replaced: the game reads it while the service is at work.</summary>
    public List<Credential> Providers = [];
    /// <summary>His clubs, one at each servers that he plays on. Earlier versions didn't note them.</summary>
    public List<string>? Clubs;
}

/// <summary>The account belongs to another user already.</summary>
public sealed class AccountInUseException() : Exception("the account belongs to another user")
{
    /// <summary>The service's own number for it.</summary>
    public const int Code = 10;
}

/// <summary>
/// Stands in for the service that knows who plays. Users are kept in the player's folder, also those who signed out: an
/// account that was linked once leads back to them. Answers come on other threads.
/// </summary>
public sealed class IdentityService
{
    private const string FileName = "identity.json";

    private readonly Lock gate = new();
    private readonly Register register = PartnerFile.Read<Register>(FileName);

    /// <summary>Another user than before, or none; told on another thread.</summary>
    public event Action? StateChanged;

    /// <summary>Who is signed in. It stays the same object as long as that is the same user.</summary>
    public IdentityUser? CurrentUser
    {
        get
        {
            lock (gate)
                return register.Users.Find(user => user.Uid == register.Current);
        }
    }

    /// <summary>Somebody has signed out here whose accounts lead back to him.</summary>
    public bool KnowsOthers
    {
        get
        {
            lock (gate)
                return register.Users.Exists(user => user.Uid != register.Current && user.Providers.Count > 0);
        }
    }

    public async Task<IdentityUser> SignInAnonymously()
    {
        await Partner.Reach(Partner.Identity).ConfigureAwait(false);
        return Enter(new IdentityUser());
    }

    /// <summary>Signs in whoever the account belongs to; a new user when that is nobody.</summary>
    public async Task<IdentityUser> SignIn(Credential credential)
    {
        await Partner.Reach(Partner.Identity).ConfigureAwait(false);
        return Enter(FindOwner(credential) ?? new IdentityUser { Providers = [credential] });
    }

    /// <summary>Adds an account to the user who is signed in.</summary>
    /// <exception cref="AccountInUseException">It belongs to another one.</exception>
    public async Task<IdentityUser> Link(Credential credential)
    {
        await Partner.Reach(Partner.Identity).ConfigureAwait(false);
        var user = CurrentUser ?? throw new InvalidOperationException("nobody is signed in");
        if (FindOwner(credential) is { } owner && owner != user)
            throw new AccountInUseException();
        lock (gate)
        {
            user.Providers = [.. user.Providers.Where(known => known.ProviderId != credential.ProviderId), credential];
            PartnerFile.Write(FileName, register);
        }
        return user;
    }

    /// <summary>A fresh token, by which servers believe that this is the user.</summary>
    public async Task<string> GetToken(IdentityUser user)
    {
        await Partner.Reach(Partner.Identity).ConfigureAwait(false);
        return $"{user.Uid}.{Guid.NewGuid():N}";
    }

    public void SignOut() => SetCurrent("");

    /// <summary>Notes a club of the user who is signed in.</summary>
    public void AddClub(string club)
    {
        lock (gate)
        {
            if (CurrentUser?.Clubs is not { } clubs || clubs.Contains(club))
                return;
            clubs.Add(club);
            PartnerFile.TryWrite(FileName, register);
        }
    }

    /// <summary>
    /// A club of the user who is signed in has ended. With his only one he is forgotten, and to whom his accounts belonged; false
    /// when he has others, or may have.
    /// </summary>
    public bool EndClub(string club)
    {
        lock (gate)
        {
            if (CurrentUser is { } user)
            {
                user.Clubs?.Remove(club);
                if (user.Clubs is not { Count: 0 })
                {
                    PartnerFile.TryWrite(FileName, register);
                    return false;
                }

                register.Users.Remove(user);
            }
        }
        SignOut();
        return true;
    }

    /// <summary>With earlier versions one account could come to belong to two users: it leads to the one who played last.</summary>
    private IdentityUser? FindOwner(Credential credential)
    {
        lock (gate)
            return register.Users.FindLast(user => user.Providers.Exists(credential.IsSameAccount));
    }

    private IdentityUser Enter(IdentityUser user)
    {
        lock (gate)
        {
            if (!register.Users.Remove(user))
                user.Clubs = [];
            register.Users.Add(user);
        }
        SetCurrent(user.Uid);
        return user;
    }

    private void SetCurrent(string uid)
    {
        lock (gate)
        {
            if (register.Current == uid)
                return;
            register.Current = uid;

            // Whoever comes must be found again, or he would lose his club. Whoever leaves has left all the same.
            if (uid == "")
                PartnerFile.TryWrite(FileName, register);
            else
                PartnerFile.Write(FileName, register);
        }
        Task.Run(() => StateChanged?.Invoke());
    }

    private sealed class Register
    {
        public string Current = "";
        public List<IdentityUser> Users = [];
    }
}
