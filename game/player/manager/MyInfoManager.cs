namespace LateInnings;

/// <summary>What the game server knows of the player, as of its last answers. Most screens read from here.</summary>
public partial class MyInfoManager : Component, ManagerEventHandler
{
    /// <summary>When the account ends, if its owner asked for that.</summary>
    public DateTime UnregistTime { get; set; }

    public string MyToken = "";
    public Texture? UserPortrait;
    public UserInfo? MyUserInfo;
    public MissionInfo? MyMissionInfo;
    public List<BatInfo>? MyBatInfoList;
    public List<BallInfo>? MyBallInfoList;
    public List<InBoxEntryDto>? InboxList;
    /// <summary>When the mails came; their times count from then.</summary>
    private DateTime inboxTime;
    public float MissionUpdateTime;
    public float DailyGiftUpdateTime;
    public float SeasonPassUpdateTime;
    public UserEventGameDto[]? CurrentEventGames;
    public List<PurchasableItemInfo>? PackageProductList;
    public Dictionary<EventTicketTypes, int> CurrentEventTickets = [];
    public StadiumBaseDataDto? SurvivalStadiumDataDto;
    public List<EventBaseData>? GameEventModeList;
    public TrophyRoadRewardDataDto[]? TrophyRoadDatas;
    /// <summary>The five corners of the team's power, once they were computed.</summary>
    public float[]? TeamPowerAbilityPoints;
    /// <summary>1 for each stadium whose bundle is here.</summary>
    public int[]? arrDownloadStadium;
    public Dictionary<UltimateArenaPlayRewardData, bool> arenaPlayRewards = [];

    /// <summary>The day's first victory has a gift, and no result has offered it yet.</summary>
    public bool IsVictoryGiftDue { get; set; }

    public ClanInfo? ClanInfo { get; set; }

    public GameDefine.Tier Tier { get; set; }

    public UltimateArenaInformationResult? Arena { get; set; }

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        if (manager_event == GameDefine.eEvent.DestroyManager)
            Node.Destroy();
    }

    protected override void Destroyed() => Log.Info("MyInfoManager Destroyed");

    protected override void Step()
    {
        if (MyMissionInfo is { } missions)
            CountDown(missions);
        if (MyUserInfo?.NowPassBaseData != null)
            CheckSeasonEnd(MyUserInfo);
    }

    private void CountDown(MissionInfo missions)
    {
        missions.UpdateMissionResetTime();
        if (missions.rewardAbleAtTTLSeconds >= 1 && HasSecondPassed(ref MissionUpdateTime))
            missions.UpdateMissionRewardRemainTime();
        if (missions.DailyGiftRemainSecond >= 1 && HasSecondPassed(ref DailyGiftUpdateTime))
            missions.UpdateDailyGiftRemainTime();

        static bool HasSecondPassed(ref float time)
        {
            time += Clock.StepLength;
            if (time < 1)
                return false;
            time = 0;
            return true;
        }
    }

    /// <summary>Asks for the next season once the present one is over, and again after a while if it didn't come.</summary>
    private void CheckSeasonEnd(UserInfo player)
    {
        const float RetryTime = 60;
        SeasonPassUpdateTime += Clock.StepLength;
        if (SeasonPassUpdateTime < 1)
            return;
        SeasonPassUpdateTime = 0;
        var network = MainManager.Network;
        if (Clock.Utc <= player.GetCurrentSeasonEndDate() || network.IsAsking(network.RES_GetMySeasonPass))
            return;
        network.REQ_GetMySeasonPass();
        SeasonPassUpdateTime = 1 - RetryTime;
    }
}
