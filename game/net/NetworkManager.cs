namespace LateInnings;

/// <summary>
/// The client's talk with the game server: one request after another, each sent again until it is answered. A match that
/// runs hears nothing of errors.
/// </summary>
public partial class NetworkManager : Component, ManagerEventHandler
{
    // Queue
    public Queue<DVRNPacket> packetQueue = new();
    /// <summary>The request that waits for its answer.</summary>
    public DVRNPacket? SendPacket;
    public NetworkServices DVRNNetworkServices = null!;
    /// <summary>Seconds after which a request is sent again, and those since the last time.</summary>
    public float waitforResponse = 10;
    public float waitSeconds;
    public bool isWaitForResponse;
    public bool isWaitForAdsResponse;
    public bool isWaitBattleResultResponse;
    /// <summary>A match that the server knows of is being played.</summary>
    public bool isInGamePlaying;
    /// <summary>A purchase is under way.</summary>
    public bool isInAppProcess;

    // Home update
    public bool HomeUpdateComp;
    public bool tutoComp;
    public Routine? homeUpdate;
    private DateTime serverDay;
    /// <summary>The lobby has yet to ask what a new day or somebody else has changed.</summary>
    private bool isNewsDue;

    // Matches
    /// <summary>The answer to the last result, until the match shows it.</summary>
    public object[]? resultParameter;
    public bool ReallocationUserBot;
    public int BotType = 2;

    // Clan chat
    public const string ChatttingProtocol_Send = "SendClanChatMessage";
    public const string ChatttingProtocol_Recv = "OnClanChatMessage";
    public ChattingServerStates state;
    public HubLink? connection;

    // Shop, missions and chests
    public bool GetMissionComp;
    public bool GetInboxComp;
    public bool bShopUpdateFinished;
    public bool chestCheck;
    public long chestSlot1;
    public long chestSlot2;
    public long chestSlot3;
    public long chestSlot4;
    public UserFreeDailyCardItem freeDailyCardItem = new();
    public List<ShopPackageTimeOutData> shopTimeoutPackageDatas = [];
    public List<UserTimeoutPackageDto> userTimeoutPackageDatas = [];
    public List<ShopPackageBannerDto> bannerDatas = [];
    public ShopConditionBanners conditionBanner = new();

    /// <summary>Shows the last catalogue.</summary>
    private Routine? shopBuild;

    /// <summary>The real time before which no countdown gets another catalogue.</summary>
    private double shopRestsUntil;

    /// <summary>When the window was last hidden.</summary>
    private DateTime? leftAt;

    public enum ChattingServerStates { Disconnected, Disconnecting, Connecting, Connected }

    public bool IsInGamePlaying => isInGamePlaying;

    /// <summary>The server confirmed the match from inside.</summary>
    public bool BattleStarted { get; set; }

    /// <summary>The stadium of the last match that was asked for.</summary>
    public int BattleStadiumIndex { get; set; }

    public bool IsFreeDailyCard => freeDailyCardItem.Quantity > 0;

    public int FreeDailyCardIndex => freeDailyCardItem.CardBaseDataId;

    public int FreeDailyCardAmount => freeDailyCardItem.Quantity;

    protected override void Created() => DVRNNetworkServices = Node.Add<NetworkServices>();

    protected override void Destroyed()
    {
        SendPacket = null;
        ChattingServerDIsconnect();
        Log.Info("NetworkManager Destroy");
    }

    /// <summary>While the game was away its servers may have closed. A purchase leaves it on purpose.</summary>
    protected override void FocusChanged(bool focused)
    {
        if (!focused)
            leftAt = Clock.Utc;
        if (!focused || isInAppProcess)
            return;
        MainManager.Login.CheckServer();
        CatchUp();
    }
}
