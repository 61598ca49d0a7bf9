namespace LateInnings;

/// <summary>
/// The way from "play" to the match's loading screen, without a screen of its own: it lies on the object of the screen that
/// shows it, and ends when that goes. It tells the screen when somebody is <see cref="Found"/>, and when it has
/// <see cref="Ended"/> without a match.
/// </summary>
public partial class OpponentSearch : Component
{
    private const float GuidedBotTime = 2, ShortestBotShare = 0.3f, LongestBotShare = 0.7f, BotStartDelay = 0.3f;
    /// <summary>Seconds for the relay to be reached, and for the bot who stands in to get his room.</summary>
    private const float Patience = 10;
    /// <summary>
    /// Seconds for an opponent in the room to say who he is. Both have to register first, and a request that got lost is sent
    /// again only after ten.
    /// </summary>
    private const float OpponentPatience = 30;
    /// <summary>Seconds in which the player sees that somebody was found.</summary>
    private const float FoundTime = 1.4f;

    private SearchPlan plan = new(0);
    private double deadline, foundAt;
    private bool isBotPlay, hasFallenBack, isRegistered, isConnectedPlayer, awaitsRelay, isCreating, hasContact;
    private int StadiumGroup, RetryJoinCount;

    public enum Stages { Idle, Looking, Matched, Starting }

    public Stages Stage { get; private set; }

    /// <summary>New for each search and for the bot that stands in: answers to an older number are for nobody.</summary>
    public int Number { get; private set; }

    public Signal Found { get; } = new();

    public Signal<SearchEnd> Ended { get; } = new();

    /// <summary>The start has been asked for: the match deals with a lost line, and with an opponent who has gone.</summary>
    public bool IsMatchComing => Stage is Stages.Matched or Stages.Starting;

    public bool CanCancel => Stage == Stages.Looking && !isConnectedPlayer && !hasContact;

    private static NetworkManager Server => MainManager.Network;

    private static PhotonMatchManager Rooms => MainManager.Photon;

    private bool IsRematch => plan.AgreedRoom != null;

    public void Begin(SearchPlan newPlan)
    {
        Server.RunningSearch?.Stop();
        (plan, isBotPlay, hasFallenBack, StadiumGroup) = (newPlan, newPlan.IsBot, false, 0);
        awaitsRelay = plan.IsSurvival;
        BeginAttempt(awaitsRelay ? Patience : DrawTimeLimit());
        Introduce();
        SendBattleRecord(isBotPlay ? "begin bot matching" : "begin pvp matching");
        if (isBotPlay)
        {
            Server.REQ_GenerateRoomName(true, plan.Stadium);
            return;
        }

        Listen();
        Rooms.PhotonConnect();
    }

    /// <summary>Gives the search up, unless an opponent has come.</summary>
    public void Cancel()
    {
        if (CanCancel)
            End(SearchEnd.Cancelled, "cancel matching");
    }

    /// <summary>The server named the room.</summary>
    public void CreateRoom(string roomName)
    {
        Rooms.SetGameRoomName(roomName);
        if (!isBotPlay)
            CreateOwnRoom();
        else if (Stage == Stages.Looking)
            Register(creator: true);
    }

    /// <summary>The server knows the bot's room. Who has waited for a person already waits no longer.</summary>
    public void BotMatchingComplete()
    {
        if (hasFallenBack && Stage == Stages.Looking)
            Run(ClientSinglePlayStart());
    }

    /// <summary>The server opened the match. Also a rematch has new profiles: those who pitched before rest.</summary>
    public void MatchingComplete(StartBattleResult battle)
    {
        Mode.CurrentStadium = battle.StadiumIdForSurvival;
        pvpmanager.Instance.SetMyBattleUserInfo(battle.battlePlayer);
        pvpmanager.Instance.SetOpponentBattleUserInfo(battle.battleOpponent);
        Stage = Stages.Starting;
        StopListening();
        Server.PushFirstUnsetSwitch(Switches.OpponentsFound);
        Run(StartBattle());
    }

    /// <summary>A step failed, on the server or on the relay.</summary>
    public void RetryPhotonConnect(string error)
    {
        if (Stage is Stages.Idle or Stages.Starting)
            return;
        if (!plan.IsGuided || hasFallenBack)
        {
            End(SearchEnd.Failed, error);
            return;
        }

        SendBattleRecord(error);
        ChangeBotMatching();
    }

    /// <summary>The line to the relay has dropped.</summary>
    public void LoseLine(string error)
    {
        if (!IsMatchComing)
            RetryPhotonConnect(error);
    }

    /// <summary>The relay has failed too often; the player is told so.</summary>
    public void ConnectCloseErrorPopup() => End(SearchEnd.Unstable, "disconnected");

    protected override void Step()
    {
        if (Stage != Stages.Looking || Clock.Real <= deadline || plan.IsFriend)
            return;
        if (awaitsRelay)
            PhotonConnectFailed();
        else if (IsRematch || plan.NeedsPerson)
            End(SearchEnd.TimedOut, "cancel matching");
        else if (isBotPlay)
            Run(ClientSinglePlayStart());
        else
            ChangeBotMatching();
    }

    protected override void SwitchedOff() => Stop();

    private float DrawTimeLimit()
    {
        var limit = IsRematch ? GameConfig.REMATCH_SEARCHING_TIMEOUT : GameConfig.MATCH_SEARCHING_TIMEOUT;
        return !isBotPlay ? limit
            : plan.IsGuided ? GuidedBotTime
            : limit * RandomSource.Looks.Range(ShortestBotShare, LongestBotShare);
    }

    private void BeginAttempt(float seconds)
    {
        StopRoutines();
        Rooms.ClearBattleRoomName();
        (Stage, Number, deadline) = (Stages.Looking, Server.NumberSearch(this), Clock.Real + seconds);
        isRegistered = isConnectedPlayer = isCreating = hasContact = false;
    }

    /// <summary>What the messenger tells an opponent about this player.</summary>
    private void Introduce()
    {
        var (player, messenger) = (MainManager.MyInfo, pvpmanager.Instance);
        messenger.UserID[0] = player.GetUserNickName();
        messenger.batterOrder[0] = 2;
        messenger.pitcherIndex[0] = IsRematch ? player.GetNextPitcherRotation() : player.GetPitcherRotation();
        messenger.stadiumIndex[0] = plan.Stadium;
        messenger.SelectedInning = plan.Inning;
    }

    /// <summary>Nobody came: a bot stands in, and the player is none the wiser.</summary>
    private void ChangeBotMatching()
    {
        StopListening();
        Rooms.GiveUpRoom();
        if (!plan.IsBot)
            Server.RelocateUserBotData();
        isBotPlay = hasFallenBack = true;
        BeginAttempt(Patience);
        Server.REQ_GenerateRoomName(true, plan.Stadium);
    }

    /// <summary>The arena is played on a ground that both players have on their machines.</summary>
    private void Register(bool creator)
    {
        var room = Rooms.CurrentRoomName;
        if (plan.Stadium < GameConfig.SurvivalStadiumIndex)
            Server.REQ_RegisterRoom(creator, room, plan.Stadium, null);
        else
            Run(GameConfig.GetUserHaveStadium(grounds => Server.REQ_RegisterRoom(creator, room, plan.Stadium, grounds)));
    }

    private IEnumerator<Wait> ClientSinglePlayStart()
    {
        ShowMatched(isPerson: false);
        yield return Wait.Seconds(BotStartDelay);
        Server.REQ_BattleStart(plan.Stadium, StadiumGroup);
        SendBattleRecord("start bot game");
    }

    private void ShowMatched(bool isPerson)
    {
        Mode.bPvpModeOrvane = isPerson;
        (Stage, foundAt) = (Stages.Matched, Clock.Now);
        Found.Send();
    }

    private IEnumerator<Wait> StartBattle()
    {
        yield return Wait.Until(() => Clock.Now >= foundAt + FoundTime);
        Mode.gameMode = Mode.GameMode.NormalGame;
        Server.PushFirstUnsetSwitch(Switches.MatchesLoaded);
        SendBattleRecord("loading start.");
        if (plan.Inning != -1)
            MainManager.Platform.FirebaseLogEvent($"PVPSelectInn_{plan.Stadium}_{plan.Inning}");
        Rooms.ClearPhotonReconnectTryCount();
        Stage = Stages.Idle;
        MainManager.UI.GoOnAfterMatch(arena: plan.IsSurvival);
        LoadingSceneManager.LoadScene(SceneNames.MatchLoading);
    }

    private void End(SearchEnd reason, string line)
    {
        Stop();
        SendBattleRecord(line);
        Ended.Send(reason);
    }

    private void Stop()
    {
        if (Stage == Stages.Idle)
            return;
        Stage = Stages.Idle;
        Mode.bPvpModeOrvane = false;
        StopRoutines();
        StopListening();
        if (!isBotPlay)
            Rooms.GiveUpRoom();
    }

    private void SendBattleRecord(string text)
    {
        if (!plan.IsFriend)
            Server.REQ_BattleRecord(text, plan.Stadium, isBotPlay);
    }
}
