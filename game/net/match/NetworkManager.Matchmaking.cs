namespace LateInnings;

/// <summary>Against whom the player plays, and in which room. Answers go to the search that asked.</summary>
public partial class NetworkManager
{
    private const int InhibitorLevel = 7;

    private OpponentSearch? lastSearch;
    private int searchCount;

    /// <summary>The search that is under way, if any.</summary>
    public OpponentSearch? RunningSearch =>
        lastSearch is { IsDestroyed: false, Stage: not OpponentSearch.Stages.Idle } ? lastSearch : null;

    /// <summary>
    /// A match of any kind is looked for, loaded or played, or its result is on screen: what can wait for the lobby waits.
    /// </summary>
    public bool IsMatchUnderWay =>
        isInGamePlaying || Mode.bIngamePlaying || RunningSearch != null
        || World.Current.Scene.Name is SceneNames.Loading or SceneNames.MatchLoading or SceneNames.Match
        || MainManager.UI.GetOpenWindow<Ui_FriendMatchingGame>() != null;

    /// <summary>Makes a search the one that asks, and gives it its number.</summary>
    public int NumberSearch(OpponentSearch search)
    {
        lastSearch = search;
        return ++searchCount;
    }

    public void REQ_MatchMaking(int stadium_index)
    {
        Queue(
            RES_MatchMaking,
            (answered, failed) => DVRNNetworkServices.MatchingRequest(
                new BattleMatchmakingRequest { StadiumDataId = stadium_index }, answered, failed),
            (_, text) =>
            {
                Release();
                RefuseMatchMaking(stadium_index, ReadFailure(text));
            },
            stadium_index);

        // Points of the last match count only until the next one has its room.
        ReportAgain();
    }

    public void RES_MatchMaking(object[] parameter)
    {
        var stadium = (int)parameter[1];
        var reply = Read<MatchmakingRequestResponse>(parameter);
        if (reply is null or { matchmakingInfoDto: null, legacyMatchmaking: null })
        {
            RefuseMatchMaking(stadium, null);
            return;
        }

        MainManager.ConditionPopup.ClearAllPopup();
        Mode.bFriendMatch = Mode.bVelmoMode = ReallocationUserBot = false;
        Mode.bSurvival = stadium == GameConfig.SurvivalStadiumIndex;
        (Mode.pnr_botType, Mode.bSettingBotDeck, Mode.PVE_TopBottonSetting) = (Mode.PNR_BotType.PNR_BASIC, true, 0);
        Mode.tutoMatch = reply.isTutorialGame;
        MainManager.MyInfo.SetUserDeckLevel(reply.UserDeckLevel);
        var isBot = reply.matchmakingResultType != 0 ? TakeDecision(reply) : TakeLegacyDecision(reply);
        if (Mode.bSurvival)
            isBot = reply.matchmakingInfoDto is not { UltimateArenaFailPopup: not 0 };
        FindHomePage()?.SendStadiumItemSearchMatching(stadium, isBot);
    }

    public void REQ_GenerateRoomName(bool isAlternative, int stadiumIndex) => QueueForSearch(
        RES_GenerateRoomName,
        (answered, failed) => DVRNNetworkServices.GenerateRoomName(isAlternative, answered, failed),
        "generate room error : ",
        stadiumIndex);

    public void RES_GenerateRoomName(object[] parameter)
    {
        var reply = Read<BattleGenerateRoomNameResult>(parameter);
        if (reply is { success: true })
            FindAsker(parameter)?.CreateRoom(reply.roomName);
        else
            FindAsker(parameter)?.RetryPhotonConnect("generate room error : " + reply?.errorCode);
    }

    public void REQ_RegisterRoom(bool creator, string roomName, int StadiumIndex, int[]? UserHaveStadium)
    {
        var request = new BattleRegisterRoomRequest
        {
            RoomName = roomName,
            Stadium = StadiumIndex,
            StadiumResChk = UserHaveStadium,
        };
        QueueForSearch(
            RES_RegisterRoom,
            (answered, failed) => DVRNNetworkServices.RegisterRoom(request, answered, failed),
            "register room error : ",
            creator,
            !PhotonMatchManager.IsOfPeople(roomName));
    }

    public void RES_RegisterRoom(object[] parameter)
    {
        if (FindAsker(parameter) is not { } search)
            return;
        var reply = Read<BattleRegisterRoomResponse>(parameter);
        if (reply is not { success: true })
        {
            search.RetryPhotonConnect("register room error : " + reply?.errorCode);
            return;
        }

        if (ReallocationUserBot && reply.result?.reallocationUserBot is { } bot)
            relocateBotSetting(bot);
        var (creator, isBotRoom) = ((bool)parameter[2], (bool)parameter[3]);
        if (isBotRoom)
        {
            MainManager.Photon.BotPlayRegistRoomComplete();
            search.BotMatchingComplete();
        }
        else
        {
            MainManager.Photon.PhotonRegistRoomComplete();
            search.WaitingOpponent(creator);
        }
    }

    /// <summary>No person came: the next bot may be one that plays like a recorded player.</summary>
    public void RelocateUserBotData() => ReallocationUserBot = true;

    public void REQ_UserHabbitSave(UserHabitPatternDto habit, UserBattingPatternDto batting, UserPitchingPatternDto pitching)
    {
        var request = new UserHabbitSaveRequest
        {
            userPatternDto = new UserPatternDto { Habit = habit, Batting = batting, Pitching = pitching },
        };
        Queue(
            RES_UserHabbitSave,
            (answered, failed) => DVRNNetworkServices.UserHabbitSave(request, answered, failed),
            ReleaseQuietly);
    }

    public void RES_UserHabbitSave(object[] parameter)
    {
        // The answer says nothing that the game needs.
    }

    private static void relocateBotSetting(ReallocationUserBot reallocationUserBot)
    {
        (Mode.pnr_botType, Mode.userBotLevel) = (Mode.PNR_BotType.PNR_USER_BOT, reallocationUserBot.botLevel);
        pvpmanager.Instance.SetUserPattern(reallocationUserBot.userPatternDto);
    }

    /// <summary>Whether the opponent is a bot.</summary>
    private static bool TakeDecision(MatchmakingRequestResponse reply)
    {
        var info = reply.matchmakingInfoDto ?? new MatchmakingInfoDto { isBotMatching = true };
        (Mode.pnr_botType, Mode.userBotLevel) = (Mode.PNR_BotType)info.botType switch
        {
            Mode.PNR_BotType.PNR_EASY_BOT or Mode.PNR_BotType.PNR_SCENARIOBOT => (Mode.PNR_BotType.PNR_JUJACK_BOT, info.botLevel),
            Mode.PNR_BotType.PNR_INHIBITOR => (Mode.PNR_BotType.PNR_USER_BOT, InhibitorLevel),
            var type => (type, info.botLevel),
        };
        GameConfig.MATCH_SEARCHING_TIMEOUT = info.waitingSeconds;
        Mode.PVE_TopBottonSetting = info.PvEInningTopBottom;
        pvpmanager.Instance.SetIngamedata(
            reply.InGameBalanceBaseDatas?.FirstOrDefault(), info.aiGameData, info.aiPlayerData, info.userPatternDto,
            info.playAspectSettings, info.pvEBotHabbit);
        return info.isBotMatching;
    }

    private static bool TakeLegacyDecision(MatchmakingRequestResponse reply)
    {
        var info = reply.legacyMatchmaking ?? new LegacyMatchmakingDto { isBotMatching = true };
        Mode.pnr_botType = info.easyModeBotMatch ? Mode.PNR_BotType.PNR_JUJACK_BOT : Mode.PNR_BotType.PNR_YEOGJUJACK_BOT;
        GameConfig.MATCH_SEARCHING_TIMEOUT = info.waitingSeconds;
        pvpmanager.Instance.SetIngamedata(
            reply.InGameBalanceBaseDatas?.FirstOrDefault(), info.aiGameData, info.aiPlayerData, null,
            reply.matchmakingInfoDto?.playAspectSettings, null);
        return info.isBotMatching;
    }

    /// <summary>No search is open yet that could end, so the player is told.</summary>
    private void RefuseMatchMaking(int stadium, DvrnHttpResultFail? failure)
    {
        REQ_BattleRecord("match making error : " + failure?.message, stadium, isBotPlay: false);
        if (stadium == GameConfig.SurvivalStadiumIndex)
            MainManager.UI.GetUIWindow<Ui_SurvivalWindow>()?.MatchingFail();
        TellError(failure is { ClientErrorMessage: not "" } ? failure : null);
    }

    private OpponentSearch? FindSearch(int number) => RunningSearch is { } search && search.Number == number ? search : null;

    private OpponentSearch? FindAsker(object[] parameter) => FindSearch((int)parameter[1]);

    /// <summary>
    /// A question of the running search, whose number the handler gets behind the text. It leaves the screen free for
    /// cancelling, and isn't asked any more once that search is over.
    /// </summary>
    private void QueueForSearch(DVRNPacket.ResponseDVRNPacket response, Question ask, string error, params object[] context)
    {
        var number = searchCount;
        Queue(response, AskUnlessOver, Fail, [number, .. context]).isLoading = false;

        void AskUnlessOver(Action<string> answered, Action<long, string> failed)
        {
            if (FindSearch(number) == null)
                Release();
            else
                ask(answered, failed);
        }

        void Fail(long status, string text)
        {
            Release();
            FindSearch(number)?.RetryPhotonConnect(error + ReadFailure(text)?.message);
        }
    }
}
