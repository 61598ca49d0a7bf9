/*
 * Ends a match, or hands it to a bot, when a player or the connection is lost. The entry points
 * report the cause and pass a pair of scores to ForceGameOver, which halts what is running and
 * starts forceGameOverProcess. The scores serve just to pick the outcome: higher wins, lower
 * loses, equal is invalid. That routine shows a notice, fixes the result type, clears the field
 * and raises the normal end of the game. photonDisconnectLose may go to convertBotGame instead,
 * and then play continues.
 */
namespace baseballplay;

// Matches that end because somebody has left.
public partial class BallPlayManager
{
    public void setInvalidGame()
    {
        // The flag has to be up before the end starts: the equal scores lead to the draw branch,
        // which shows its notice only for an invalid game.
        bInvalid = true;
        SendAbNormalGameOver("PVP_INVALID_01");
        ForceGameOver(0, 0);
    }

    /// <summary>Covers a weak connection for a moment, or ends the match for the side with the higher number.</summary>
    public IEnumerator<Wait> pvpgame_coverFocus(bool bConnected, int myScore, int oppScore)
    {
        if (!bConnected)
        {
            ForceGameOver(myScore, oppScore);
            yield break;
        }

        Hud.NetwokrPopup.PopupActive(
            Util.GetStringKey_Ingame("NetworkPU.UnstableTitle", null, false),
            Util.GetStringKey_Ingame("NetworkPU.UnstableInfoTxt", null, false));
        yield return Wait.Seconds(3);
        Hud.NetwokrPopup.PopupDeActive();
        // pitchReadyProcess waits for this flag before it goes on with the next pitch.
        bGameFocusOn = true;
    }

    /// <summary>
    /// Expects the routines of the match to be stopped already, as ForceGameOver does, and closes
    /// controls, timers and actors itself before the first notice.
    /// </summary>
    public IEnumerator<Wait> forceGameOverProcess(int myScore, int oppScore)
    {
        EnterForcedResult();
        if (myScore > oppScore)
        {
            yield return Run(ShowNotice("Ingame.YouWin", "Ingame.PopAbandon"));
            LeadClearly(0);
            Mode.MatchResultType = Mode.MatchResultTypes.GiveUpWin;
        }
        else if (myScore < oppScore)
        {
            SendNetLoseState();
            if (!Mode.bPvpModeOrvane)
                SendGameLog(BaseballPlayLog.BotTimeOut, "");
            yield return Run(ShowNotice("Ingame.TitleNetworkLost", "Ingame.TextNetworkLost"));
            LeadClearly(1);
            Mode.MatchResultType = Mode.MatchResultTypes.GiveUpLose;
        }
        else
        {
            if (bInvalid)
                yield return Run(ShowNotice("Ingame.TitleInvalid", "Ingame.TextInvalid"));
            // Equal totals of 1 replace whatever was on the board, so neither side leads in an
            // invalid match.
            nGameScore[0] = nGameScore[1] = 1;
            Mode.MatchResultType = Mode.MatchResultTypes.Invalid;
        }

        // The losing branch still reads this flag to choose its log, so it is cleared after the
        // branches.
        Mode.bPvpModeOrvane = false;
        yield return Run(LeaveField());
        Event_GameOver();
    }

    public void photonDisconnectWin()
    {
        bReconnectFlow = false;
        SendAbNormalGameOver("NETWORK_ABANDON_WIN_01");
        // The log tells a rival lost during play from one who had not yet reported ready.
        SendGameLog(bPvpGameReadyCheck ? BaseballPlayLog.PvpNetworkWin : BaseballPlayLog.PvpNetworkWin_OppNotInGame, "");
        ForceGameOver(1, 0);
    }

    /// <summary>A bot takes over for a lost opponent, unless the player himself is cut off.</summary>
    public void photonDisconnectLose(bool bFirstStep)
    {
        bReconnectFlow = false;
        MainManager.Photon.PhotonDisconnect();
        if (Mode.bFriendMatch || !Network.IsReachable)
        {
            SendGameLog(BaseballPlayLog.PvpNetworkLose, "");
            ForceGameOver(0, 1);
            return;
        }

        SendGameLog(BaseballPlayLog.PvpToBot, "");
        convertBotGame(bFirstStep);
    }

    /// <summary>
    /// With bFirstStep the caller carries on by itself, as startInningProcess does after
    /// MeetPlayer; without it the halted match has to be resumed by GoOn.
    /// </summary>
    public void convertBotGame(bool bFirstStep)
    {
        Hud.NetwokrPopup.PopupDeActive();
        Mode.bPvpModeOrvane = Mode.bPvpNullBotActivate = Mode.bJUJAK = false;
        Mode.bReverseJUJAK = true;
        Mode.pnr_botType = Mode.PNR_BotType.PNR_YEOGJUJACK_BOT;
        makePvpConvertBot();
        if (!bFirstStep)
            GoOn();
    }

    private void ForceGameOver(int myScore, int oppScore)
    {
        Hud.NetwokrPopup.PopupDeActive();
        // A second cause may arrive while the match is already closing; it still takes the network
        // popup away but starts no second ending.
        if (IsEnding)
            return;
        bFoceceGameOver = true;
        // This has to come before Run below, since it stops the routines of this object and would
        // take the new one with them.
        stopAllBattinviewEvent();
        botEmojiType = BotEmoji.Mute;
        Run(forceGameOverProcess(myScore, oppScore));
    }

    /// <summary>Whatever goes on just now would call the next batter when it is over: it ends here, and a show with it.</summary>
    private void EnterForcedResult()
    {
        Hud.Control.DisableTimer();
        Hud.Control.StopTimer();
        // A ring or a bar that runs on would throw another pitch.
        CloseControls();
        Hud.Control.hideBattingControl();
        Hud.Control.hidePitchingControl();
        CancelCalls();
        destroyLoadingObj();
        if (batter.IsUp)
            TakeBackAppearance();
        playState = PlayState.PLAY_GAME_RESULT;
        eventProcess = EventProcessType.GameResult;
        StopActors();
        Hud.Control.disableHomerunCallInfo();
        field.setFireWorkDeActive();
    }

    private void StopActors()
    {
        field.bPlayEndTaken = true;
        // The components of both trees are collected into one list first, then their routines and
        // delayed calls are stopped.
        foreach (var actor in (List<Component>)[.. battingview.Node.FindAll<Component>(), .. field.Node.FindAll<Component>()])
        {
            actor.StopRoutines();
            actor.CancelCalls();
        }
    }

    private static IEnumerator<Wait> ShowNotice(string title, string text)
    {
        // The empty list gives the popup no buttons, so it stays for three seconds and is closed
        // from here. If no popup opens, the wait still runs.
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMeesagePopupNoExitButton(
            Util.GetStringKey_Ingame(title, null, false), Util.GetStringKey_Ingame(text, null, false), []);
        yield return Wait.Seconds(3);
        MainManager.Popup.ClosePopup<Ui_MessagePopup>();
    }

    /// <summary>The players go home while the camera looks over the field.</summary>
    private IEnumerator<Wait> LeaveField()
    {
        PutControlsAway();
        yield return Wait.Step;
        GoToBenches();
        yield return Wait.Seconds(1);
    }
}
