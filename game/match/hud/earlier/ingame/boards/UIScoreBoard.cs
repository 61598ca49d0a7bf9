/*
 * Shows the score, inning, bases and counts of a match, slides the board and its top bar in and
 * out, and holds two count-down routines. Init stores the match that BoardUpdate later reads, so
 * it has to be called first. timerStart and batterTimerStart do nothing until someone runs them as
 * routines. The batter's text is built in ShowWait from bSelectPitch and BatterWait, which
 * selectPitch and the count-down both change.
 */
using System.Globalization;
using System.Numerics;

namespace baseballplay;

/// <summary>The compact score board with its top bar and two count-downs.</summary>
public class UIScoreBoard : EarlierPart
{
    private const float BoardIn = -446, BoardOut = -900, BarIn = 480, BarOut = 700, BarY = 35, SlideTime = 0.3f, GaugeWidth = 146;
    private const int Seconds = 8;

    public Node _active = null!, board = null!, topUI = null!, waitObj = null!, Timer = null!, timerGauge = null!,
        consectiveGame = null!;
    public NamedPicture homeLogo = null!, awayLogo = null!, topBottom = null!;
    public Label homeName = null!, awayName = null!, homeScore = null!, awayScore = null!, inningInfo = null!,
        timerLabel = null!, batterTimer = null!;
    public NamedPicture[] baseOn = [], ballCount = [], strikeCount = [], outCount = [];
    public Node[] indicator = [];
    public Button autoButton = null!;
    public bool bNoAutoButton, bTimerActive, bSelectPitch;
    public int BatterWait = Seconds;

    public void Init(BallPlayManager match)
    {
        manager = match;
        homeLogo.ShowAtOwnSize("logo_1");
        awayLogo.ShowAtOwnSize("logo_2");
        (homeName.Text, awayName.Text, inningInfo.Text, topBottom.spriteName) = ("우리팀", "상대팀", "1", "scoreboard_top");
        // A new array of bools is all false, so every base starts empty.
        ShowCount(0, 0, 0, new bool[baseOn.Length]);
    }

    public void BoardUpdate()
    {
        inningInfo.ShowNumber(manager.nInningCount);
        topBottom.spriteName = manager.bTopInning ? "scoreboard_top" : "scoreboard_bottom";
        indicator.ShowOnly(manager.bTopInning ? 0 : 1);
        // The index follows the player and not the home side. With scores of 3 and 5 and bMyHome
        // false, the home label shows 5 and the away label 3.
        homeScore.ShowNumber(manager.nGameScore[manager.bMyHome ? 0 : 1]);
        awayScore.ShowNumber(manager.nGameScore[manager.bMyHome ? 1 : 0]);
        ShowCount(manager.nBallCount, manager.nStrikeCount, manager.nOutCount, Runners.bOnBase);
    }

    public void SetActive(bool bActive, bool bFade)
    {
        // bFade means two things: on the way in the strips slide, on the way out the board dims
        // before it is hidden.
        if (bActive)
            Show(bFade);
        else if (bFade)
            Run(FadeAway());
        else
            Hide();
    }

    public void TopUIActive(bool bActive) => topUI.IsOn = bActive;

    public void setWait(bool bActive)
    {
        if (!bNoAutoButton)
            (waitObj.IsOn, autoButton.Interactable) = (bActive, !bActive);
    }

    /// <summary>The opponent has his pitch, and chooses its course.</summary>
    public void selectPitch()
    {
        bSelectPitch = true;
        // Rewrites the text at once instead of at the next counted second.
        ShowWait();
    }

    public void pushConsectiveQuit() => consectiveGame.IsOn = false;

    /// <summary>Does nothing: a match can't be paused from the board.</summary>
    public void setPause() { }

    /// <summary>Does nothing: a match has one speed.</summary>
    public void setGameSpeedControl() { }

    /// <summary>Does nothing: whoever wants the clock runs <see cref="timerStart"/> on the board.</summary>
    public void SetPitchTimerActive(bool bActive) { }

    /// <summary>Does nothing: likewise with <see cref="batterTimerStart"/>.</summary>
    public void SetBatterTimer(bool bActive) { }

    /// <summary>Does nothing: the board doesn't count matches in a row.</summary>
    public void checkConsetiveGame() { }

    /// <summary>The player's pitch clock. At its end the board pitches for him.</summary>
    public IEnumerator<Wait> timerStart()
    {
        pitcher.bPitchTimerOn = false;
        Slide(Timer, 0, 88, 0.2f);
        yield return Wait.Seconds(0.2f);
        for (float left = Seconds; left > 0;)
        {
            // Held at 0, so that the gauge and the label end on exactly zero and the loop stops.
            left = MathF.Max(0, left - Clock.Step);
            // The width follows the time left: 8 seconds give 146, 4 seconds give 73. The cast
            // drops fractions.
            timerGauge.Box.Size = new Vector2((int)(left * GaugeWidth / Seconds), 5);
            timerLabel.Text = string.Create(CultureInfo.InvariantCulture, $"TIMER   {left:F2}");
            yield return Wait.Step;
        }

        Slide(Timer, 0, 232.5f, 0.2f);
        // Clearing bTimerActive during the count doesn't stop the clock, but it keeps the board
        // from pitching at the end.
        if (!manager.bMyTurn && bTimerActive)
            PitchForHim();
    }

    public IEnumerator<Wait> batterTimerStart()
    {
        bSelectPitch = false;
        // Zero is counted too: the nine numbers from 8 to 0 stay for a second each, so the text
        // goes after about nine seconds.
        for (var left = Seconds; left >= 0; left--)
        {
            BatterWait = left;
            ShowWait();
            yield return Wait.Seconds(1);
        }

        batterTimer.Node.IsOn = false;
    }

    private static void Light(NamedPicture[] lamps, int count, string lit)
    {
        // Runs over the lamps and not the count, so a count above the number of lamps lights them
        // all and does no harm.
        for (var i = 0; i < lamps.Length; i++)
            lamps[i].spriteName = i < count ? lit : "scoreboard_round";
    }

    private void ShowCount(int balls, int strikes, int outs, bool[] taken)
    {
        Light(ballCount, balls, "scoreboard_ball");
        Light(strikeCount, strikes, "scoreboard_strike");
        Light(outCount, outs, "scoreboard_out");
        // Expects at least as many entries in taken as there are base pictures; a shorter array
        // throws.
        for (var i = 0; i < baseOn.Length; i++)
            baseOn[i].spriteName = taken[i] ? "scoreboard_baseon" : "scoreboard_base";
    }

    /// <summary>
    /// Red text says that the opponent is choosing the course, white that he is choosing his pitch.
    /// </summary>
    private void ShowWait() => batterTimer.Text =
        $"{(bSelectPitch ? "[ff0000]상대가 코스를 선택 중입니다" : "[ffffff]상대가 투구선택을 하는 중입니다")} : {BatterWait}초";

    private void PitchForHim()
    {
        (pitcher.bPitchTimerOn, bTimerActive) = (true, false);
        // The course is chosen before the sign is given, and the view changes after both.
        pitcher.aiCourseSelect();
        pitcher.getSign();
        Run(manager.setBattingViewState(0.01f));
        manager.pitch.pitchOrigin.releaseIndicator();
    }

    private void Show(bool slides)
    {
        topUI.IsOn = _active.IsOn = true;
        // Undoes the dimming that FadeAway leaves behind, as Hide doesn't restore it.
        SetAlpha(Node, 1);
        if (!bNoAutoButton)
            autoButton.Node.IsOn = !Mode.bOnlyChanceMode;
        // For a slide the strips first go to their outer places, the board to -900 and the bar to
        // 700, and then move in to -446 and 480. Without one they are put there directly.
        PlaceStrips(slides ? BoardOut : BoardIn, slides ? BarOut : BarIn);
        if (!slides)
            return;
        Slide(board, BoardIn, 0, SlideTime);
        Slide(topUI, BarIn, BarY, SlideTime);
    }

    private void Hide()
    {
        PlaceStrips(BoardOut, BarOut);
        _active.IsOn = false;
    }

    private void PlaceStrips(float boardX, float barX)
    {
        // A slide still running would carry a strip away from its new place, so both are stopped
        // first. Show relies on this too and starts its own slides afterwards.
        board.StopTweens();
        topUI.StopTweens();
        Place(board, boardX, 0);
        Place(topUI, barX, BarY);
    }

    private IEnumerator<Wait> FadeAway()
    {
        // Waits for the dimming to finish; hiding at once would cut it off.
        yield return Run(Dim(Node, 0.1f));
        Hide();
    }
}

/// <summary>The badge for matches in a row.</summary>
public class consectiveGameUI : Component
{
    public void Init() => Node.LocalScale = Vector3.One;

    /// <summary>
    /// The badge stays for another 0.22 seconds before its node is removed.
    /// </summary>
    public void setConsectiveQuit() => Node.Destroy(0.22f);
}
