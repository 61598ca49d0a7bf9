/*
 * Drives the match from step to step and decides what the back key does. Step first handles a
 * rival who has left, otherwise passes the frame to updateFrame, which picks the work by
 * playState. The pitch and loading code turn this on and off through bUpdate, so a state alone
 * does not make frames run. The network check and the back key are served whether or not bUpdate
 * is set.
 */
namespace baseballplay;

// The frame loop and the back key.
public partial class BallPlayManager
{
    private const float BatterLoadingTime = 1;

    /// <summary>Clears the way for whoever takes over: nothing of the match goes on by itself.</summary>
    public void stopAllBattinviewEvent()
    {
        StopRoutines();
        // startMyPitch may have left this waiting as a delayed call, which would throw a pitch
        // into the ending.
        CancelCalls(startMyPitchAction);
    }

    // A match that ends with the program tells nobody: the server settles it by itself.
    public void ForceQuitCheck() { }
    public void SendForceQuitState() { }

    public void updateFrame()
    {
        if (Mode.bPauseGame)
            return;
        if (playState == PlayState.PLAY_BATTER_LOADING)
            batterLoadingFrame();
        else if (playState == PlayState.PLAY_BATTING_VIEW)
            battingViewFrame();
    }

    public void battingViewFrame()
    {
        pitcher.pitchingFrame();
        batter.batterFrame();
    }

    public void batterLoadingFrame()
    {
        // Steps add up until they pass one second; exactly 1 still waits. Clearing bUpdate and the
        // state makes the batter's routine start once.
        batterloadingTime += Clock.Step;
        if (batterloadingTime <= BatterLoadingTime)
            return;
        bUpdate = false;
        batterloadingTime = 0;
        playState = PlayState.NONE;
        batter.Run(Mode.gameMode == Mode.GameMode.NormalGame ? batter.nextBatterAtGameStart(2) : batter.nextBatterEventGame(2));
    }

    public void backKeyProcess()
    {
        // Without an action the press is not taken here, so a popup can still answer it.
        if (BackAction() is not { } action)
            return;
        TouchInput.Current.TakeBack();
        action();
    }

    public bool checkNormalMode() => Mode.CheckNormalMode();

    protected override void Step()
    {
        // A departure during loading is held until the stadium is shown. Clearing the flag keeps
        // the 1 to 0 win from being started again on the next step.
        if (pvpmanager.bOppAbandonState && bLoadingComplete)
        {
            pvpmanager.bOppAbandonState = bUpdate = false;
            Hud.Control.StopTimer();
            Run(pvpgame_coverFocus(false, 1, 0));
        }
        else if (bUpdate)
        {
            updateFrame();
        }

        if (Mode.bPvpModeOrvane || Mode.bPvpNullBotActivate)
            pvpCheckUpdate();
        if (TouchInput.Current.IsBackWaiting)
            backKeyProcess();
    }

    /// <summary>What the back key would do now; popups that lie over the match answer it themselves.</summary>
    private Action? BackAction()
    {
        if (Mode.gameMode == Mode.GameMode.Practice)
            return bLoadingComplete ? End_Practice : null;
        if (!checkNormalMode() || (Mode.backeyState & (GAME_POPUP | QUIT_POPUP)) != 0)
            return null;
        if ((Mode.backeyState & QUIT_EMOJI_UI) != 0)
            return Hud.Emoji.deactiveEmoji;
        if (playState is not (PlayState.PLAY_BATTING_VIEW or PlayState.PLAY_BATTING_VIEW_PRE) || !Mode.backeyAvailble)
            return null;
        if (!bMyTurn && Mode.bCatcherMode)
            return null;
        if ((Mode.backeyState & QUIT_BAT_UI) != 0)
            return bMyTurn ? Hud.BatUI.PushBatChageButton : Hud.BallUI.PushBallChageButton;
        // Abandoning is offered only with no state bit set; a leftover bit makes the key do
        // nothing here.
        return Mode.backeyState == 0 ? Hud.NetwokrPopup.GameAbandonPopupActive : null;
    }
}
