namespace LateInnings;

/// <summary>
/// The wire to the other player, and what the server said about the match in hand. There is one for the whole run. Of two
/// entries the first is the player's.
/// </summary>
public partial class pvpmanager : Component
{
    private static pvpmanager? instance;

    /// <summary>The other player showed himself.</summary>
    public static Signal<PvpUserInfo> OnContact { get; } = new();

    public static Signal<int> OnEmoji { get; } = new();

    /// <summary>A step of the match, told by its code.</summary>
    public static Signal<(byte Code, object Content)> OnPlay { get; } = new();

    public static pvpmanager Instance
    {
        get
        {
            if (instance is not { IsDestroyed: false })
                instance = new Node(nameof(pvpmanager), World.Current.Persistent).Add<pvpmanager>();
            return instance;
        }
    }

    // Connection
    public static bool bMeConectState = true, bOppConectState = true, bMeLeftRoom, bGameCrashCheck, bOppAbandonState,
        bWaitPopupCheck, bOppActiveAgain;
    public static bool bConnectState; // the last message was accepted

    // Who plays
    public string[] UserID = ["Nobody", "Nobody"];
    public int[] stadiumIndex = [1, 1], pitcherIndex = new int[2], batterOrder = [3, 3];
    public int SelectedInning = -1;

    // Messages to repeat until they are answered
    public PvpNoHitInfo? reservedNoHitInfo;
    public PvpBattingInfo? reservedBattingInfo;
    public bool[] reservedStealInfo = new bool[4];
    public PvpStealInfo? reservedPickoffInfo;
    public PvpThrowingSyncInfo? reserveThrowingInfo1, reserveThrowingInfo2, reserveThrowingInfo3;
    public int reservedRelayTarget;
    public Routine? sendOneMoreAgain, sendAssistAgain, sendTag1Again, sendTag2Again, sendForceoutAgain;

    public static pvpmanager Get() => Instance;

    /// <summary>Puts one that knows of no match in this one's place.</summary>
    public static void Renew()
    {
        Instance.Node.Destroy();
        _ = Instance;
    }

    public void PlayGame() => LoadingSceneManager.LoadScene(SceneNames.MatchLoading);
}
