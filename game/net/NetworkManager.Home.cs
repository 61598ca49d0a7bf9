namespace LateInnings;

/// <summary>
/// Brings the lobby up to date and then hands it to the player. Each step has a limit and a way on: whatever fails costs its
/// own news, never the way into the lobby.
/// </summary>
public partial class NetworkManager
{
    /// <summary>Seconds that one step waits for others.</summary>
    private const float StepPatience = 10;

    public void REQ_HomeUpdate()
    {
        HomeUpdateComp = isNewsDue = false;
        Queue(RES_HomeUpdate, DVRNNetworkServices.HomeUpdate, (_, _) =>
        {
            Release();
            Run(OfferHomeUpdate());
        });
    }

    public void RES_HomeUpdate(object[] parameter)
    {
        if (Read<UpdateHomeResponse>(parameter) is not { Success: true } reply)
        {
            Run(OfferHomeUpdate());
            return;
        }

        // A newer answer ends what an older one still had to do.
        homeUpdate?.Stop();
        homeUpdate = Run(homeUpdateProcess(reply));
    }

    /// <summary>The missions' timers count steps, and a hidden window takes none.</summary>
    private void CatchUp()
    {
        if (leftAt is { } left && Clock.Utc - left >= TimeSpan.FromMinutes(1) && IsLobbyComplete)
            REQ_GetMission();
    }

    private void NoteDay(DateTime day)
    {
        isNewsDue |= serverDay != default && day != serverDay;
        serverDay = day;
    }

    /// <summary>A new day brings other event games, ads and plays.</summary>
    private void UpdateDay()
    {
        if (isNewsDue && IsReadyForNews)
            REQ_HomeUpdate();
    }

    /// <summary>
    /// The player would see what news bring, and they disturb nothing: he isn't in the middle of a search, an ad or a purchase,
    /// no chest or level-up covers the lobby, and he has read the last ones. Some news are told only once.
    /// </summary>
    public bool IsReadyForNews => IsLobbyComplete && RunningSearch == null && SendPacket == null && packetQueue.Count == 0
        && !isInAppProcess && !MainManager.Popup.IsBlocked && MainManager.Popup.GetOpenPopup<AdScreen>() == null
        && !MainManager.UI.IsDirectionShown
        && homeUpdate is not { IsOver: false };

    private bool IsLobbyComplete => HomeUpdateComp && World.Current.Scene.Name == SceneNames.Lobby;

    private static bool IsMessageRead() => MainManager.Popup.GetOpenPopup<Ui_MessagePopup>() == null;

    /// <summary>
    /// Without this answer there is no lobby: the player asks again himself, however he closes the message, or another one that
    /// has taken its place.
    /// </summary>
    private IEnumerator<Wait> OfferHomeUpdate()
    {
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopupNonBuddleNoExitButton(
            Texts.GetUILocalizedValue("PopupTitle.NetworkError"),
            Texts.GetLocalizationIncludeBuild("Info.DisconnectServer"),
            [
                new(Texts.GetLocalizationIncludeBuild("ButtonTxt.Retry"), Ui_MessagePopup.ButtonSelection.Red,
                    Ui_MessagePopup.CloseMessage),
            ]);
        yield return Wait.Until(IsMessageRead);
        REQ_HomeUpdate();
    }

    private IEnumerator<Wait> homeUpdateProcess(UpdateHomeResponse reply)
    {
        Log.Info("RES_HomeUpdate UserState Check");
        var title = Texts.GetUILocalizedValue("PopupTitle.Notice");
        if (reply.UserStatus == AccountStatusCode.B)
        {
            MainManager.Popup.ClearPopup();
            Ui_MessagePopup.Block(
                title, Texts.GetUILocalizedValue("PopupBody.RefundAccountStop"), "ButtonTxt.Ok", Ui_Social.SendMail);
            yield break;
        }
        if (reply.UserStatus == AccountStatusCode.C)
        {
            MainManager.Popup.ClearPopup();
            Ui_MessagePopup.Cauction(title, Texts.GetUILocalizedValue("PopupBody.RefundWaring"));
            yield return Wait.Until(IsMessageRead);
        }
        foreach (var part in (IEnumerator<Wait>[])
            [homeUpdateProcessStep1(reply), UpdateArena(), ShowLastSeason(), homeUpdateProcessStep3()])
        {
            while (part.MoveNext())
                yield return part.Current;
        }
    }

    /// <summary>Takes the answer over, one part in a step.</summary>
    private IEnumerator<Wait> homeUpdateProcessStep1(UpdateHomeResponse reply)
    {
        yield return Wait.EndOfStep;
        Log.Info("RES_HomeUpdate Step1");
        foreach (var takePart in FindParts(reply))
        {
            TryPart(takePart);
            yield return Wait.Step;
        }

        NoteFirstVictory();
        REQ_GetPVPChest();
        REQ_GetUserAdsReward();
        Ui_BattleRecoveryPopup.RunProcess(() => Run(SendShopUpdate()));
        yield return Wait.Step;
        if (!tutoComp)
            yield return Wait.Until(() => !bShopUpdateFinished, StepPatience);
    }

    private static void TryPart(Action takePart)
    {
        try
        {
            takePart();
        }
        catch (Exception error)
        {
            Log.Error("a part of the lobby's news", error);
        }
    }

    private static IEnumerable<Action> FindParts(UpdateHomeResponse reply)
    {
        var player = MainManager.MyInfo;
        if (reply.ServerSettings is { } settings)
            yield return () => Array.ForEach(settings, applyServerSetting);
        yield return () => TakePricesAndClan(reply);
        if (reply.EventGames is { } games)
            yield return () => player.SetCurrentEventGames(games);
        if (reply.Tickets is { } tickets)
        {
            yield return () =>
            {
                player.ClearCurrentEventTicket();
                player.SetCurrentEventTicket(tickets);
            };
        }
        if (reply.UserTrophyCount >= 0)
            yield return () => player.SetUserTrophyStatus(reply.UserTrophyCount);
        if (reply.WeeklyLeagueDivision > 0)
            yield return () => player.SetUserWeeklyLeagueDivision(reply.WeeklyLeagueDivision);
        if (reply.AdvancedMatchingRules is { } rules)
            yield return () => MainManager.Database.UpdateAdvancedMatchingRuleData(rules);
        if (reply.EventBaseDatas is { } modes)
            yield return () => TakeEventModes(modes);
        if (reply.PopUpManagerBaseDataDtos is { } popups)
            yield return () => MainManager.ConditionPopup.SetConditionPopupBaseData(popups);
        if (reply.SurvivlStadiumBaseData is { } stadium)
            yield return () => player.SurvivalStadiumDataDto = stadium;
        if (reply.TrophyRoadRewardData is { } road)
        {
            yield return () =>
            {
                player.TrophyRoadDatas = road;
                player.GetNextTrophyRoadRewardTrophy();
            };
        }
    }

    private static void applyServerSetting(ServerSettingsEntry entry) => GameConfig.ApplySetting(entry.key, entry.value);

    private static void TakePricesAndClan(UpdateHomeResponse reply)
    {
        if (reply.StrikeOutBaseData is { } prices)
            (GameConfig.StrikeOutStartGem, GameConfig.StrikeOutContinueGem) = (prices.gemCost, prices.continueGem);
        if (reply.UserClan is { isExpelled: true })
            Ui_MessagePopup.NotifyByKey("PopupTitle.Exiled", "PopupBody.Exiled");
        MainManager.MyInfo.SetClanInfo(reply.UserClan);
    }

    private static void TakeEventModes(EventBaseData[] modes)
    {
        MainManager.MyInfo.SetGameEventMode(modes);
        ClientCheckValues.Instance.isEventMode = MainManager.MyInfo.GetCurrentActiveEventModeData() != null;
        ClientCheckValues.Write();
    }

    /// <summary>Asks for the arena's season. With it the lobby is complete: what covers it may go.</summary>
    private IEnumerator<Wait> UpdateArena()
    {
        var (isAnswered, isLate) = (false, false);
        REQ_GetUltimateArenaInformation(() =>
        {
            isAnswered = true;
            if (!isLate)
                return;
            FindHomePage()?.UpdateArenaIcon();
            Run(ShowLastSeason());
        });
        yield return Wait.Until(() => isAnswered, StepPatience);
        isLate = !isAnswered;
        MainManager.SendEvent(GameDefine.eEvent.GameOptionConfigUpdate);
        if (LoadingSceneManager.isLobbySceneComplete)
            MainManager.SendEvent(GameDefine.eEvent.SceneChangeComplete);
        LoadingStadiumControll.isLoadingSceneStartFadeOut |= LoadingSceneManager.isLoadingSceneStart;
        HomeUpdateComp = true;
        RecordUtil.LoadRecord();
        FindHomePage()?.UpdateArenaIcon();
    }

    /// <summary>Tells how the last season of the arena ended, once.</summary>
    private IEnumerator<Wait> ShowLastSeason()
    {
        var player = MainManager.MyInfo;
        if (player.Arena?.seasonReward == null)
            yield break;

        // Below a level-up or a chest nobody would see it, and a match that was begun meanwhile would wipe it away.
        yield return Wait.Until(() => !IsMatchUnderWay && !MainManager.UI.IsDirectionShown);
        if (player.Arena?.seasonReward is not { } season || MainManager.Popup.OpenPopup<Ui_WeeklyLeaguePopup>() is not { } league)
            yield break;
        var isRead = false;
        league.Show(() => isRead = true);
        player.Arena.seasonReward = null;
        yield return Wait.Until(() => isRead || league.IsDestroyed);
        if (!season.isRewarded)
        {
            ClientCheckValues.KeepSeason(null);
            var lastTier = GameConfig.GetTier(season.lastTier);
            if (lastTier != player.Tier)
                FindHomePage()?.ChangeTier(lastTier, player.Tier);
        }
        else if (MainManager.Popup.OpenPopup<Ui_SurvivalSeasonPopup>() is { } popup)
        {
            isRead = false;
            popup.Show(season, () => isRead = true);
            yield return Wait.Until(() => isRead || popup.IsDestroyed);
        }
    }

    /// <summary>
    /// The lobby is seen now: its guide and the popups that were due can begin. While it stays open they don't begin anew.
    /// </summary>
    private IEnumerator<Wait> homeUpdateProcessStep3()
    {
        yield return Wait.Until(static () => !GameConfig.isLoading, StepPatience);
        var home = FindHomePage();
        if (GameConfig.isLoading || GameConfig.LoginFadeOutCompleted || GameConfig.LoadingFadeOutCompleted)
        {
            home?.SetStartGuide();
            home?.StartForcedPopup();
        }
        if (GameConfig.LoginFadeOutCompleted)
            home?.CheckGearExpiredPopup();
        home?.StartArenaUpdateProcess();
        GameConfig.LoginFadeOutCompleted = GameConfig.LoadingFadeOutCompleted = false;
        yield return Wait.EndOfStep;
        Log.Info("RES_HomeUpdate Step2");
        if (!Ui_BattleRecoveryPopup.IsShown)
            MatchWinnings.FlyIn();
    }

    private static Ui_Lobby? FindHomePage() => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI();

    private IEnumerator<Wait> SendShopUpdate()
    {
        MainManager.Popup.Block(true);
        yield return Wait.Step;
        ShopUpdate();
    }
}
