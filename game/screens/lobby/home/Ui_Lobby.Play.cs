namespace LateInnings;

// From a tap on Play to the search.
public partial class Ui_Lobby
{
    private const int FirstStadiumWithFaces = 4;

    /// <summary>Play was tapped, and the search is about to open.</summary>
    private bool IsEnteringMatch =>
        contentCheck is { IsOver: false } || MainManager.Network.IsAsking(MainManager.Network.RES_MatchMaking);

    public void OnClickGameStart()
    {
        if (IsEnteringMatch)
            return;
        EndGuideSteps();
        FixedStadiumIndex = SelectStadium;
        MainManager.UI.CloseLastOpenWindow();
        RememberStadium(SelectStadium);
        contentCheck = Run(CheckStadiumDownloadStadiumProcess(SelectStadium, RequestMatch));
    }

    /// <summary>The server has decided against whom: opens the search. False when there is none to open.</summary>
    public bool SendStadiumItemSearchMatching(int stadium, bool isBotPlayer)
    {
        Mode.bFriendMatch = false;
        var isOpen = stadium == GameConfig.SurvivalStadiumIndex
            ? MainManager.UI.GetUIWindow<Ui_SurvivalWindow>()?.MatchingStart(isBotPlayer) == true
            : OpenSearch(stadium, isBotPlayer);
        if (isOpen)
            MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.CloseLobbyUI();
        return isOpen;
    }

    public void OnClickModeButton() => MainManager.Popup.OpenPopup<Ui_ModeSelectPopup>();

    public void OnClickEventGameShortCut() => MainManager.UI.OpenWindow<Ui_EventGame>()?.SetEventGame(SettingEventgameID);

    /// <summary>Marks the button while an event game can be played for nothing or for a ticket that the player has.</summary>
    public void SetModeNotiAlram() => ModeNoti.IsOn =
        Enumerable.Range(1, 3).Any(static game => Player.GetCurrentEventGame(game)?.RemainFreeplayCount > 0)
        || (GameConfig.Enable_Ads_EventGame_Free_Entrance && Player.GetCurrentEventNomalTicket() > 0)
        || Player.GetCurrentEventPremiumTicket() > 0;

    private static bool OpenSearch(int stadium, bool isBotPlayer)
    {
        var isGuided = !IsFreeToLookAround && MainManager.UI.GetOpenWindow<Ui_StartGuide>() != null;
        if (MainManager.Database.LoadStadiumBaseData(stadium) is not { } row
            || MainManager.UI.OpenWindow<Ui_SearchMatching>() is not { } window)
            return false;
        window.SetDontBack(isGuided);
        window.SetMatching(row, isBotPlayer, -1);
        return true;
    }

    private static void RememberStadium(int stadium)
    {
        ClientCheckValues.Instance.LastPlayStadium = stadium;
        ClientCheckValues.Write();
    }

    /// <summary>Who plays on, in place of following the guide to his cards, isn't led there again.</summary>
    private static void EndGuideSteps()
    {
        var hasLevelledUp = Switches.Has(Switches.LevelledUp);
        var step = Switches.IsLearningDeck && !hasLevelledUp ? Switches.LevelledUp
            : hasLevelledUp && !Switches.KnowsDeck && Player.GetMyFinalOpenStadium() > 1 && Ui_Deck.HasHitterToBringIn ? Switches.CardUsed
            : 0;
        if (step == 0)
            return;
        MainManager.UI.CloseWindow<Ui_StartGuide>();
        MainManager.Network.REQ_PushSwitch(step, false);
    }

    /// <summary>Counts the first three matches in each stadium.</summary>
    private static void EntryLogging(int stadium) => MainManager.Network.PushFirstUnsetSwitch(Switches.MatchesAt(stadium));

    /// <summary>Goes on when all of the stadium is here. Otherwise it offers the download and ends.</summary>
    private IEnumerator<Wait> CheckStadiumDownloadStadiumProcess(int stadium, Action next)
    {
        var (downloads, address, folder) = (MainManager.Download, GameConfig.StadiumAssetBundleURL, $"Stadium{stadium:D2}");
        var isMissing = stadium >= DownloadManager.FirstStadiumToFetch && !downloads.HasStadium(stadium);
        isCheckingContent = true;
        MainManager.Popup.OpenPopup<Ui_NetworkLoadingPopup>();
        if (!isMissing && stadium >= DownloadManager.FirstStadiumToFetch)
            yield return Run(downloads.IsCheckAdditionalDownloads(address, folder, missing => isMissing = missing));
        if (!isMissing && Player.GetMyFinalOpenStadium() >= FirstStadiumWithFaces)
            yield return Run(downloads.IsCheckAdditionalDownloads(address, "CharData", missing => isMissing = missing));
        if (!isMissing)
        {
            isCheckingContent = false;
            next();
            yield break;
        }

        yield return Run(downloads.CheckHaveStadiumAssetBundle(address, folder, true, stadium, 0, typeof(Ui_Lobby)));
        EndContentCheck();
    }

    private void EndContentCheck()
    {
        isCheckingContent = false;
        Ui_NetworkLoadingPopup.EndWait();
    }

    /// <summary>The entry is counted first: its answer must not keep the player from cancelling the search.</summary>
    private void RequestMatch()
    {
        EntryLogging(FixedStadiumIndex);
        MainManager.Network.REQ_MatchMaking(FixedStadiumIndex);
        FixedStadiumIndex = 0;
    }
}
