/*
 * Brings a match to its end. Event_GameOver starts resultProcess, which fixes the state, counts
 * missions and records, reports to the server, waits for the answer, shows the result and unloads
 * the match; a friend match leaves out the report. When the report keeps failing,
 * battleEndErrorCheck raises bBattleEndError, and the waiting process turns to
 * battleEndErrorProcess, which saves the result and restarts the game. Giving up takes the same
 * way after the score has been turned into a clear defeat.
 */
using System.Globalization;

namespace baseballplay;

// The end of the match, its report, and giving up.
public partial class BallPlayManager
{
    private const int ReportTries = 5, ForcedGap = 5;

    /// <summary>From the moment that decides how the match ends. Whatever comes later changes nothing.</summary>
    private bool IsEnding =>
        eventProcess == EventProcessType.GameResult || playState == PlayState.PLAY_GAME_RESULT;

    /// <summary>
    /// Index 0 is the player's side and 1 the opponent's. A tie is no win either, so a defeat is
    /// neither HasWon nor IsTied.
    /// </summary>
    private bool HasWon => nGameScore[0] > nGameScore[1];

    private bool IsTied => nGameScore[0] == nGameScore[1];

    public void Event_GameOver()
    {
        // EnterResult sets bGameOver when resultProcess begins, so the end is announced and
        // reported once.
        if (bGameOver)
            return;
        CancelCalls();
        pitcher.setPitchSystemDraw(false);
        Hud.Event.BattingSkillEnd();
        Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.GameResult);
        WinningSoundManager.GetInstance?.WinningSoundCheck(
            bMyTurn, nGameScore[0], nGameScore[1], false, false, goodbyeErrorCase, Mode.CurrentStadium, Mode.bSurvival);
        WinningSoundManager.GetInstance?.PlaySound();
        Run(resultProcess());
    }

    public void AbandonGame()
    {
        // Once the end is settled, giving up must not turn a win into a defeat.
        if (IsDecided)
            return;
        Mode.backeyState = -1;
        MainManager.Popup.ClosePopup<Ui_MessagePopup>();
        stopAllBattinviewEvent();
        Run(abandonGameProcess());
    }

    /// <summary>
    /// Whether the match takes over the failure of a request: when its report has failed too often, or when a request that
    /// found no connection keeps the report waiting.
    /// </summary>
    public bool battleEndErrorCheck(int errorCode)
    {
        var network = MainManager.Network;
        if (!IsEnding)
            return false;
        // Another request has failed: only error 0, which stands for a missing connection, lets
        // the waiting report pass it.
        if (network.SendPacket?.ResponseFunc != network.RES_BattleEnd)
            return errorCode == 0 && network.LetPass(network.RES_BattleEnd);
        // The old value is compared, so failures one to five are left to the caller and the sixth
        // is taken over here.
        if (battleEndError++ < ReportTries)
            return false;
        network.ResponseComplete();
        network.SendPacket = null;
        // Wakes resultProcess, which waits for this or for the answer.
        bBattleEndError = true;
        return true;
    }

    public void SendAbNormalGameOver(string EventName)
    {
        // Survival matches are logged under 100 in place of their stadium.
        var stadium = Mode.bSurvival ? 100 : Mode.CurrentStadium;
        MainManager.Platform.FirebaseLogEventParameter(
            EventName, ["stadium"], [stadium.ToString(CultureInfo.InvariantCulture)]);
    }

    public IEnumerator<Wait> resultProcess()
    {
        EnterResult();
        yield return Wait.Step;
        if (!Mode.bFriendMatch)
        {
            yield return Run(CountResult());
            // Made after CountResult and before the connection to the room is closed, since the
            // report carries the battle profile and the name of the current room.
            var report = MakeEndRequestResult();
            MainManager.Network.REQ_BattleEnd(report);
            yield return Wait.Until(() => bResultReceive || bBattleEndError);
            // Either flag ends the wait. If both are up, the answer counts and the error is
            // ignored.
            if (!bResultReceive)
            {
                Event_BattleEndError(report);
                yield break;
            }
        }

        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendFinishGameInfo();
        Hud.showScoreOff();
        if (!Mode.bFriendMatch)
            yield return Run(ShowDelayedBonus());
        yield return Run(AwaitOpponent());
        yield return Run(ShowResult());
        field.bFieldViewActive = false;
        field.run.checkDestroyRunner();
        setFieldBack(FieldBackPosition.Center);
        ResponseBattleEnd();
    }

    public BattleEndRequest MakeEndRequestResult()
    {
        // 1 is a win, 2 a draw and 0 a defeat; battleEndErrorProcess chooses its text by the same
        // numbers.
        var result = HasWon ? 1 : IsTied ? 2 : 0;
        if (GameConfig.PvE_MatchingNumber > 0)
            GameConfig.PvE_MatchingResult = result;
        if (GameConfig.TrophyRoadRewardNextCheck)
            GameConfig.TrophyRoadRewardNextMatchingResult = result;
        return new BattleEndRequest
        {
            RoomName = MainManager.Photon.CurrentRoomName,
            BattleResultType = result,
            Invalid = bInvalid,
            IsRetired = bRetired,
            BattleProfile = battleProfileDto,
        };
    }

    public BattleResultIngameInfo MakeResultInfo() => new()
    {
        bInvalid = bInvalid,
        bWin = HasWon,
        opponentDto = oppUserInfo,
        curStadium = Mode.CurrentStadium,
        myScore = nGameScore[0],
        oppScore = nGameScore[1],
    };

    public void ResponseBattleEnd()
    {
        if (!Mode.bFriendMatch)
        {
            MainManager.Network.BattleResult(MakeResultInfo());
        }
        else
        {
            MainManager.Platform.FirebaseLogEvent("FriendMatch_MatchEnd");
            if (IsTied)
                MainManager.Network.BattleResult_FriendDraw(oppUserInfo);
            else
                MainManager.Network.BattleResult_Friend(oppUserInfo, HasWon);
        }

        MainManager.Photon.PhotonDisconnect();
        playState = PlayState.NONE;
        // Cleared only now, because the branches above and all of resultProcess still ask for the
        // kind of match.
        Mode.bFriendMatch = Mode.bIngamePlaying = Mode.bPvpModeOrvane = false;
        unloadGameResources(true, null);
    }

    public void Event_BattleEndError(BattleEndRequest battleEndData) => Run(battleEndErrorProcess(battleEndData));

    /// <summary>The server keeps the result until the next start.</summary>
    public IEnumerator<Wait> battleEndErrorProcess(BattleEndRequest battleEndData)
    {
        yield return Wait.Step;
        if (MainManager.Network.BattleStarted)
        {
            // Only what is kept can be handed in.
            while (!RestoreBattleEnd.SaveRefused())
                yield return Run(AwaitReader("PopupTitle.Space", "PopupBody.Pending.Space", "ButtonTxt.Retry"));
            // Invalid comes first: such a match is told as not counted, whatever its result type
            // says. What is left for the last case is the draw, 2.
            var text = battleEndData switch
            {
                { Invalid: true } => "PopupBody.Pending.NoGame",
                { BattleResultType: 0 } => "PopupBody.Pending.Lose",
                { BattleResultType: 1 } => "PopupBody.Pending.Win",
                _ => "PopupBody.Pending.Draw",
            };
            yield return Run(AwaitReader("PopupTitle.Pending", text, "ButtonTxt.Restart"));
        }

        Mode.bIngamePlaying = false;
        pvpmanager.Instance.Node.Destroy();
        yield return Wait.Step;
        GroundSoundManager.GetInstance?.OutliveScene();
        MainManager.RestartGame();
    }

    public IEnumerator<Wait> abandonGameProcess()
    {
        SendGameLog(BaseballPlayLog.AbandonGame, "");
        SendAbNormalGameOver("ABANDON_GAME_01");
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendOppAbandonInfo();
        // Cleared after the opponent has been told, as the line above needs it. From here on
        // resultProcess neither sends him the finish nor waits for his.
        Mode.bPvpModeOrvane = false;
        EnterForcedResult();
        // Side 1 is the opponent. At 7 to 3 he is raised to 12, five ahead; at 2 to 9 he keeps his
        // 9, as that is more than 7.
        LeadClearly(1);
        Mode.MatchResultType = Mode.MatchResultTypes.GiveUpLose;
        yield return Run(LeaveField());
        // Has to be set before the end begins, because the report takes it over as IsRetired.
        bRetired = true;
        Event_GameOver();
    }

    /// <summary>Whoever wins by the other's leaving does so by some runs, and keeps all that he has scored.</summary>
    private void LeadClearly(int side) => nGameScore[side] = Math.Max(nGameScore[side], nGameScore[1 - side] + ForcedGap);

    /// <summary>Tells something that ends only by its button.</summary>
    private static IEnumerator<Wait> AwaitReader(string title, string text, string button)
    {
        // This step also paces the caller's retry loop: when no popup opens, the loop would
        // otherwise turn without a pause.
        yield return Wait.Step;
        var popup = MainManager.Popup.OpenPopup<Ui_MessagePopup>();
        if (popup == null)
            yield break;
        var isRead = false;
        popup.SetMeesagePopupNoExitButton(
            MainManager.Localization.GetUILocalizedValue(title),
            MainManager.Localization.GetUILocalizedValue(text),
            [new() { buttonName = button, ButtonAction = () => isRead = true }]);
        yield return Wait.Until(() => isRead);
    }

    private void EnterResult()
    {
        SendGameLog(BaseballPlayLog.BattleEnd, "");
        Hud.NetwokrPopup.PopupDeActive();
        // Left over from an earlier report, either flag would end the wait for the new one at
        // once.
        bResultReceive = bBattleEndError = false;
        battleEndError = 0;
        // From here on IsEnding holds, without which battleEndErrorCheck wouldn't deal with a
        // failing report.
        eventProcess = EventProcessType.GameResult;
        playState = PlayState.PLAY_GAME_RESULT;
        checkMissionPitchCount();
        bFieldbonusGet = false;
        bGameOver = true;
    }

    /// <summary>Missions, habits and statistics, in the order in which the server gets them before the report.</summary>
    private IEnumerator<Wait> CountResult()
    {
        if (Mode.bUserPatternCollect)
            MainManager.Network.REQ_UserHabbitSave(collectUserHabbit, collectUserBatting, collectUserPitching);
        if (Mode.bSurvival)
            AddCompleteMission(MissionType.PlayUltimateArena, 1);
        AddCompleteMission(MissionType.PlayGame, 1);
        yield return Wait.Step;
        if (HasWon)
        {
            AddCompleteMission(MissionType.WinGame, 1);
            yield return Wait.Step;
            MainManager.Network.REQ_MissionUpdate(null, [(int)FieldBonus.Just_Victory]);
        }

        yield return Wait.Step;
        // A tie gives the pitcher neither a win nor a loss. It is logged as a draw unless the
        // match is invalid.
        if (!IsTied)
            pitcher.AddWinOrLose(HasWon);
        else if (!bInvalid)
            SendAbNormalGameOver("DRAW_GAME_01");
        // Saved after the pitcher's win or loss has been added, so that it is included.
        RecordUtil.SaveRecord();
        yield return Wait.Step;
    }

    private IEnumerator<Wait> AwaitOpponent()
    {
        Hud.NetwokrPopup.SetNetwork(true);
        // Against a real opponent this waits for his finish with 5 as the limit, and goes on
        // either way.
        yield return Mode.bPvpModeOrvane ? Wait.Until(() => bPvpFinishGameCheck, 5) : Wait.Seconds(0.2f);
        Hud.NetwokrPopup.SetNetwork(false);
    }

    private IEnumerator<Wait> ShowResult()
    {
        if (!Mode.bFriendMatch)
        {
            if (getFinalFieldBonus())
                yield return Wait.Seconds(3);
            Mode.ConsectivePlayNum++;
        }

        Hud.Control.SetGameWinLoseEvent(nGameScore[0], nGameScore[1]);
        yield return Wait.Seconds(HasWon ? 2.8f : 4.8f);
        Hud.LoadResultUI(Mode.MatchResultType, nGameScore[0], nGameScore[1], Mode.bSurvival);
        // Put back only after the result screen has taken it, so that a defeat by giving up
        // doesn't mark the next match.
        Mode.MatchResultType = Mode.MatchResultTypes.Normal;
        yield return Wait.Seconds(0.2f);
    }
}
