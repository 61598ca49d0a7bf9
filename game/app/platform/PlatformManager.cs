namespace LateInnings;

/// <summary>
/// Who the player is to the identity service, and what the analytics are told. Answers of the identity service come on other
/// threads: there they only leave word, and the next step acts on it.
/// </summary>
public partial class PlatformManager : Component, ManagerEventHandler
{
    /// <summary>Held while word is left or taken.</summary>
    private readonly Lock gate = new();
    private readonly IdentityService auth = new();
    private readonly AccountProvider socialNetwork = new(Credential.SocialNetwork, "ButtonTxt.SignFacebook");
    private readonly AccountProvider gameServices = new(Credential.GameServices, "ButtonTxt.SignGoogle");

    /// <summary>The user as the game knows him; the service may have another one by now.</summary>
    private IdentityUser? user;
    /// <summary>An account that turned out to belong to another user.</summary>
    private Credential? newCredential;
    /// <summary>The account by which the player came back to another club.</summary>
    private Credential? recoveredBy;
    private PendingError? pendingError;
    private bool pendingSignOut;
    private bool isLoginComplete;
    private bool isFacebookLinked;

    /// <summary>The last sign-in made a new guest.</summary>
    public bool isFirstLogin;
    public string FirebaseToken = "";

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        if (manager_event == GameDefine.eEvent.DestroyManager)
            Node.Destroy();
    }

    protected override void Created() => auth.StateChanged += TakeOtherUser;

    protected override void FirstStep() => Partner.Ask(Partner.Push, this, StartPushService);

    protected override void Destroyed() => auth.StateChanged -= TakeOtherUser;

    /// <summary>Acts on the word that was left.</summary>
    protected override void Step()
    {
        if (Take(ref pendingSignOut) && World.Current.Scene.Name == SceneNames.Title)
        {
            MainManager.Sound.StopSound();
            MainManager.RestartGame();
            return;
        }
        if (Take(ref pendingError) is { } error)
            Tell(error);
        if (Take(ref isLoginComplete))
            AnnounceLogin();
        if (Take(ref newCredential) is { } taken)
            AskToRecover(taken);
        if (Take(ref isFacebookLinked))
            AnnounceLink();
        if (Take(ref recoveredBy) is { } account)
            BeginAgainBy(account);
    }

    private static void Tell(PendingError error)
    {
        if (error.IsOfGameServer)
            MainManager.Login.GameServerLoginError(error.Message, restart: true);
        else
            MainManager.Login.FirebaseLoginError(error.Message, restart: true);
    }

    private T? Take<T>(ref T? word)
    {
        lock (gate)
        {
            var taken = word;
            word = default;
            return taken;
        }
    }

    private void Leave(Exception error, bool isOfGameServer = false)
    {
        if (error is IOException)
            Log.Warn($"signing in: {error.Message}");
        else
            Log.Error("signing in", error);
        lock (gate)
            pendingError = new PendingError(error.Message, isOfGameServer);
    }

    /// <summary>Trouble that the player must be told. Its message leads to a new start.</summary>
    private sealed record PendingError(string Message, bool IsOfGameServer);
}
