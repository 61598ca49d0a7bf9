/*
 * Turns the runs of a play into score. setAddScore runs as a routine: it waits a step, settles the
 * number in getAddScore, books it through AddRuns, shows it and then clears the counters.
 * bAddScore tells RunsToCome that the runs are already in nGameScore, so they are not counted
 * twice. setHitStringType stands apart and words the hit from its angle and the fielder chosen for
 * it.
 */
namespace LateInnings;

// The runs of a play, and the words for what happened in it.
public partial class Field
{
    /// <summary>What the play under way will add to the score, as far as it has come.</summary>
    public int RunsToCome => !bFieldViewActive || bAddScore ? 0
        : manager.bThreeOutChange ? realAddScore
        : IsHomerun ? Math.Max(HomerunRuns, getAddScore)
        : getAddScore;

    /// <summary>
    /// The batter scores with his runners: a currentRunnerNum of 2 gives 3 runs. The clamp holds
    /// the result between a solo homer and a grand slam.
    /// </summary>
    private int HomerunRuns => Math.Clamp(manager.currentRunnerNum + 1, 1, 4);

    private bool IsHomerun => ball.bHomeRunCall || ball.bHomeRunGuess;

    /// <summary>Adds the runs of the play, once, when it is over.</summary>
    public IEnumerator<Wait> setAddScore()
    {
        yield return Wait.Step;
        // While this is false and the view is active, RunsToCome reports the runs as pending.
        bAddScore = false;
        if (Mode.gameMode == Mode.GameMode.NormalGame && Mode.tutoMode != Mode.Tutorial.ControlGuide)
            BringHomerunHome();
        // With the third out made, realAddScore replaces the count, even one that BringHomerunHome
        // has just raised.
        if (manager.bThreeOutChange)
            getAddScore = realAddScore;
        // A play without runs ends here, so bAddScore stays false.
        if (getAddScore < 1)
            yield break;
        Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.Score);
        // Must come before AddRuns, because the runs are added to the old score here: 3 and 1 to
        // come are passed as 4.
        if (manager.bMyTurn)
            manager.checkWalkOffSound(
                manager.nGameScore[0] + getAddScore, manager.nGameScore[1], false, manager.goodbyeErrorCase);
        AddRuns(getAddScore);
        // Set in the same step as the booking, so nobody sees the runs both booked and pending.
        bAddScore = true;
        if (manager.bFieldBounsShow)
            yield return Wait.Seconds(3);
        ShowScore();
        getAddScore = realAddScore = lastPitcherAddScore = 0;
        if (!ball.bHomeRunGuess && !run.bRunnerWalk)
            setZoomTo(0.75f, 1);
    }

    /// <summary>Notes a lead that these runs take from the other side.</summary>
    public void checkTurnAround()
    {
        // Called before nGameScore is raised and adds getAddScore itself. At 2 to 3, two runs make
        // 4 and the lead is noted; one run only ties and returns below.
        var (own, other) = (manager.offenseIndex, manager.defenseIndex);
        if (manager.nInningCount < 3 || manager.bTurnAroundFlag[own])
            return;
        var (score, against) = (manager.nGameScore[own], manager.nGameScore[other]);
        if (score > against || score + getAddScore <= against)
            return;
        manager.bTurnAroundFlag[own] = true;
        // Clearing the other side's flag lets that side take the lead back and be noted again.
        manager.bTurnAroundFlag[other] = false;
    }

    public void setHitStringType()
    {
        var direction = ball.firstAngle;
        // The lower bound keeps out -1, which means that no fielder was chosen.
        if (groundCatchFielder is >= 0 and <= LastInfielder)
        {
            manager.strHitType = Util.GetPositionStringEng(groundCatchFielder) + " infield";
            return;
        }

        manager.strHitType = direction > 25 ? "in front of LF" : direction < -25 ? "in front of RF" : "in front of CF ";
        // The arms are tried from the top, so the outermost must stand first: 35 fails the first
        // and becomes "left". Positive angles lie towards left field.
        manager.strHitType2 = direction switch
        {
            > 40 => "on the left line",
            > 30 => "left",
            > 10 => "left center",
            < -40 => "on the right line",
            < -30 => "right",
            < -10 => "right center",
            _ => "center",
        };
    }

    /// <summary>Nobody is put out on the way home, however far he has got.</summary>
    private void BringHomerunHome()
    {
        if (!IsHomerun || getAddScore >= HomerunRuns)
            return;
        // The number is set, not added, so a runner already counted is not counted again.
        getAddScore = HomerunRuns;
        run.DestroyAllRunner();
    }

    private void AddRuns(int runs)
    {
        var side = manager.offenseIndex;
        pitcher.conRun += runs;
        // Has to run before nGameScore changes, since checkTurnAround compares the old score.
        checkTurnAround();
        manager.checkFieldBonusWhenScore(runs);
        manager.nGameScore[side] += runs;
        // Innings count from 1, the columns from 0.
        manager.nInningScore[side, manager.nInningCount - 1] += runs;
        pitcher.allowRun[manager.defenseIndex] += runs;
        if (!manager.bMyTurn)
            manager.botInningScore = manager.nInningScore[side, manager.nInningCount - 1];
        // One run gives 10 points, two give 14, three or more give 20.
        manager.addKarmaPoint(Math.Clamp(runs * 7, 10, 20));
        manager.checkWinLoseIndex();
        manager.addPitcherRecord(Param.ST_PR, true, runs);
        // What counts in a play with the last out came before it.
        var outsDue = manager.outCountIF - (manager.bThreeOutChange ? 1 : 0);
        // The smaller number is recorded, so this record cannot exceed the runs of the play.
        if (outsDue <= 2 && getAddErrScore > 0)
            manager.addPitcherRecord(Param.ST_PER, true, Math.Min(getAddErrScore, runs));
        if (manager.fieldOutCountNum <= 1 && !bErrorFlag)
        {
            manager.strBatterResult += $" (RBI {runs})";
            manager.addBatterRecord(Param.ST_RBI, runs);
        }

        run.addRunnerRunStat();
        if (manager.bMyTurn)
            manager.battleProfileDto.Score += runs;
        else
            manager.battleProfileDto.EarnedRun += runs;
        // Copied last, when nGameScore already holds the new runs.
        manager.nGameScore.CopyTo(manager.nCurScore, 0);
    }

    private void ShowScore()
    {
        manager.SendGameLog(manager.bMyTurn ? BaseballPlayLog.MyScore : BaseballPlayLog.OppScore, "");
        if (IsHomerun)
            Hud.Control.disableHomerunCallInfo();
        Hud.showScore(manager);
        Hud.Control.SetScoreUpdate();
    }
}
