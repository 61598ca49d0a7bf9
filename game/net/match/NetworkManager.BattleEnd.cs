namespace LateInnings;

/// <summary>A match's report and what it brings. A win or a draw is kept on this machine until the server has answered.</summary>
public partial class NetworkManager
{
    private const int LostMatch = 0;

    private static string ReportPhrase => MainManager.MyInfo.GetUserID().ToString();

    public void REQ_BattleEnd(BattleEndRequest endRequest)
    {
        isInGamePlaying = false;
        App.Memory.Flush();
        if (endRequest.BattleResultType != LostMatch && BattleStarted)
            RestoreBattleEnd.Save(endRequest, ReportPhrase);
        Queue(
            RES_BattleEnd,
            (answered, failed) => DVRNNetworkServices.BattleEnd(endRequest, answered, failed),
            OpenNetworkErrorBattleEnd,
            endRequest.RoomName);
    }

    public void RES_BattleEnd(object[] parameter)
    {
        if (BallPlayManager.GetInstance is { } match)
            match.bResultReceive = true;
        Mode.bIngamePlaying = false;
        resultParameter = parameter;
        if (Read<EndBattleResult>(parameter) is not { user: not null } reply)
            return;
        RestoreBattleEnd.Delete((string)parameter[1], ReportPhrase);
        NoteStadium(reply);
    }

    /// <summary>Takes over the answer that was kept while the match said goodbye, and shows it.</summary>
    public void BattleResult(BattleResultIngameInfo resultIngameInfo)
    {
        Mode.bIngamePlaying = false;
        CountStreak(resultIngameInfo);
        var reply = resultParameter == null ? null : Read<EndBattleResult>(resultParameter);
        resultParameter = null;
        if (reply is { user: { } user })
        {
            NoteEmptyPurse(user, resultIngameInfo.bWin);
            MainManager.MyInfo.SetMyInfo(user);
            MatchWinnings.Take(reply);
            ShowResult(reply, resultIngameInfo);
        }
        else
        {
            ResultWindow.LeaveWithoutResult();
        }

        MainManager.Photon.ClearBattleRoomName();
    }

    public void BattleResult_Friend(BattleUserDto OpponentData, bool bWin) =>
        OpenFriendResult(OpponentData)?.SetMatchingResultFriend(bWin);

    public void BattleResult_FriendDraw(BattleUserDto OpponentData) =>
        OpenFriendResult(OpponentData)?.SetMatchingResultFriendDraw();

    public void REQ_BattleRecover(BattleEndRequest endRequest) => Queue(
        RES_BattleRecover,
        (answered, failed) => DVRNNetworkServices.BattleRecover(endRequest, answered, failed),
        (status, text) => OpenNetworkErrorBattleRecovery(status, text, endRequest.RoomName),
        endRequest);

    public void RES_BattleRecover(object[] parameter)
    {
        var report = (BattleEndRequest)parameter[1];
        var reply = Read<EndBattleRecoveryResponse>(parameter);
        if (reply != null)
            RestoreBattleEnd.Delete(report.RoomName, ReportPhrase);
        NoteStadium(reply?.result);
        MainManager.MyInfo.SetMyInfo(reply?.result?.user);
        if (reply is not { success: true, result: { } result }
            || MainManager.Popup.OpenPopup<Ui_BattleRecoveryPopup>() is not { } popup)
        {
            Ui_BattleRecoveryPopup.NextProcess();
            return;
        }

        popup.Show(report.BattleResultType, result);
        NoteFirstVictory();
    }

    /// <summary>The first victory ends the guide's first step, also when the match couldn't say so itself.</summary>
    private void NoteFirstVictory()
    {
        if (MainManager.MyInfo.GetUserStatus() is { TotalWin: > 0 })
            PushFirstUnsetSwitch([Switches.Won]);
    }

    private static Ui_MatchingResult? OpenFriendResult(BattleUserDto opponent)
    {
        var window = ui_manager.GetInstance?.matchingResult;
        return ResultWindow.Open(window, opponent, Mode.CurrentStadium) ? window : null;
    }

    /// <summary>
    /// A stadium that has opened is shown on the trophy road, and home turns to it. That is kept as soon as it is known: the player
    /// may close the game before he sees the result.
    /// </summary>
    private static void NoteStadium(BattleOutcome? outcome)
    {
        if (outcome?.user is not { } user
            || (!outcome.IsPlayerStadiumUnlocked && MainManager.MyInfo.GetMyFinalOpenStadium() == user.stadium))
            return;
        var marks = ClientCheckValues.Instance;
        marks.isStadiumOpen = marks.ViewForcedTrophyRoad = true;
        marks.LastPlayStadium = user.stadium;
        ClientCheckValues.Write();
        App.Memory.Flush();
    }

    /// <summary>An empty purse gets a word of comfort.</summary>
    private static void NoteEmptyPurse(UserDto user, bool isWon)
    {
        var marks = ClientCheckValues.Instance;
        marks.CheerUpGameMoney =
            !isWon && user.gameMoney + user.paidGameMoney < MainManager.Database.LoadStadiumBaseData(1)?.EntryFee;
        ClientCheckValues.Write();
    }

    private void ShowResult(EndBattleResult reply, BattleResultIngameInfo match)
    {
        GameConfig.TooltipConditionValue = match.curStadium;
        var hud = ui_manager.GetInstance;
        ResultWindow? window = BattleStadiumIndex == GameConfig.SurvivalStadiumIndex ? hud?.survivalResult : hud?.matchingResult;
        if (ResultWindow.Open(window, match.opponentDto, match.curStadium))
            window.ShowOutcome(reply, match);
    }

    /// <summary>A draw ends a run of wins like a loss.</summary>
    private void CountStreak(BattleResultIngameInfo match)
    {
        var marks = ClientCheckValues.Instance;
        GameConfig.MyTeamWin = match.myScore == match.oppScore ? 0 : match.bWin ? 1 : 2;
        (marks.WinningStreak, marks.LosingStreak) = match.bWin ? (marks.WinningStreak + 1, 0) : (0, marks.LosingStreak + 1);
        if (Switches.Has(Switches.Won))
            return;
        if (match.bWin)
            REQ_PushSwitch(Switches.Won, false);
        MainManager.Platform.FirebaseLogEvent(match.bWin ? "Tutorial_a_13_01" : "Tutorial_a_13_02");
    }
}
