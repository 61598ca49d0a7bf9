/*
 * Scores a batted ball by where it first bounced and leads back to the batting view.
 * Check_EventGame starts the routine for the current mode and does nothing in other modes. Each
 * routine clears the pitch and then returns to its own batting view; the two scoring ones first
 * turn the landing spot into a level, get the score for it from the manager and show it.
 */
namespace LateInnings;

// Batting games and practice: the first bounce ends the play.
public partial class Field
{
    public void setFieldHitState_EventGame1()
    {
        bStealThrow = false;
        ball.setActive(true);
        ball.setDraw(true);
        initFieldCondition();
        setFielding_EventGame1();
        ball.bBallDeadState = false;
    }

    public void Check_EventGame()
    {
        if (Mode.gameMode == Mode.GameMode.EventGame1)
            Run(update_eventGameResultProcess());
        else if (Mode.gameMode == Mode.GameMode.EventGame3)
            Run(update_event4GameResultProcess());
        else if (Mode.gameMode == Mode.GameMode.Practice)
            Run(update_practiceResultProcess());
    }

    public IEnumerator<Wait> update_eventGameResultProcess()
    {
        var (x, y) = LandingSpot();
        // The order decides: a foul is -1 even if it went far, a home run is 3 without a look at
        // the zones, and the inner tests give 2 before 1. A fair ball in neither zone gets -1 like
        // a foul.
        var level = ball.bFoulCall ? -1 : ball.bHomeRunCall ? 3 : Park.eventBoarderEquation1(x, y) ? 2 :
            Park.eventBoarderEquation2(x, y) ? 1 : -1;
        var score = manager.Event1_GetScore(level);
        yield return Run(ShowEventScore(score, hasZone: true));
        ClearEventPitch();
        returnBattingView_EventGame1();
    }

    /// <summary>A ball outside the wanted part counts only when it went as far as asked.</summary>
    public IEnumerator<Wait> update_event4GameResultProcess()
    {
        var (x, y) = LandingSpot();
        var level = ball.bHomeRunCall ? 3 : Park.eventBoarderEquation1(x, y) ? 2 : 1;
        // With expansion at 2, a level 2 ball counts even outside the area, while a level 1 ball
        // has to land inside it. A foul is refused below in either case.
        var counts = Park.Get_Event4_Area(manager.curAreaType, x, y) || level == (int)manager.expansion;
        var score = manager.Event4_GetScore(ball.bFoulCall || !counts ? -1 : level);
        yield return Run(ShowEventScore(score, hasZone: false));
        ClearEventPitch();
        returnBattingView_EventGame4();
    }

    public IEnumerator<Wait> update_practiceResultProcess()
    {
        yield return Wait.Seconds(1.5f);
        ClearEventPitch();
        returnBattingView_Practice();
    }

    public void returnBattingView_EventGame1()
    {
        RestBatter();
        // When this check answers false, the batter has been put at rest but the manager isn't
        // asked to change the view.
        if (manager.checkBattingViewReturn_EvetGame1())
            manager.returnBattingView_EventGame1();
    }

    public void returnBattingView_EventGame4()
    {
        RestBatter();
        if (manager.checkBattingViewReturn_EvetGame4())
            manager.returnBattingView_EventGame4();
    }

    public void returnBattingView_Practice()
    {
        RestBatter();
        // Practice clears both calls itself, so the next ball doesn't start with the last one's
        // result, and it returns without asking the manager first.
        ball.bHomeRunCall = ball.bFoulCall = false;
        manager.returnBattingView_Practice();
    }

    public void deactiveFieldCharacter()
    {
        judge.Node.IsOn = run.Node.IsOn = false;
        foreach (var player in fielder)
            player.Node.IsOn = false;
    }

    /// <summary>
    /// x is passed on as it is and y is converted to the screen's scale, so zone tests must expect
    /// that mix and not plain field units.
    /// </summary>
    private (float X, float Y) LandingSpot() => (ball.nFirstBoundX, FieldParm.ScreenY(ball.nFirstBoundY));

    private IEnumerator<Wait> ShowEventScore(int score, bool hasZone)
    {
        voiceManager.Instance.PlayEventResult(score);
        yield return Wait.Step;
        if (hasZone)
            Park.eventBoarderEffect(score);
        Hud.Field.MakeEventGameScore(score, false);
        // The score is added before the wait and the total on display is refreshed a second later,
        // so the single score is seen first. The whole show takes about 2 seconds.
        manager.AddEventScore(score);
        yield return Wait.Seconds(1);
        Hud.Control.EventGameScoreUpdate();
        yield return Wait.Seconds(1);
    }

    private void ClearEventPitch()
    {
        // ClearPitch also resets the strike and ball calls and the runs of the play, so scores
        // have to be worked out before this.
        ClearPitch();
        ball.bStunBall = false;
    }

    private void RestBatter()
    {
        batter.changePosition(0, 0.1f);
        batter.bReadyAnim = false;
        batter.waitAnim();
        doublePlayCheckCount = 0;
        returnCheckInit();
    }
}
