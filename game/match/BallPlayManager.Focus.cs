namespace baseballplay;

// The player leaves a match against a bot, and comes back. Against a person the other client sees to it.
public partial class BallPlayManager
{
    private bool isAway;

    public void checkFocusOff()
    {
        if (Mode.bPvpModeOrvane)
            return;
        isAway = true;
        bGameFocusOn = false;
        offTime = Clock.Real;
    }

    public void checkFocusOn()
    {
        isAway = false;
        if (Mode.bPvpModeOrvane)
        {
            bGameFocusOn = true;
            return;
        }

        var away = Clock.Real - offTime;
        totalOffTime += away;
        Hud.Run(botgame_coverFocus(away)); // outlives what the match stops
    }

    protected override void FocusChanged(bool focused)
    {
        if (!Mode.bPvpModeOrvane && checkNormalMode() && bGameStarted && !bGameOver)
        {
            if (!focused)
                checkFocusOff();
            else if (isAway)
                checkFocusOn();
        }

        SendGameLog(focused ? BaseballPlayLog.BackToGame : BaseballPlayLog.GoToHome, "");
    }
}
