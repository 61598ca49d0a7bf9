/*
 * Shows the end of an arena match with the points each side gains or loses. ShowOutcome tests the
 * season first, then a draw or an invalid match, and only then a win or loss. The three paths meet
 * in ShowVictoryExitButton, which offers the gift and shows the exit when that is done.
 */
namespace LateInnings;

/// <summary>The result of a match in the arena: points stand where trophies do elsewhere, and nobody plays again.</summary>
public class Ui_SurvivalResult : ResultWindow
{
    /// <summary>Burns for the winner.</summary>
    public Node victoryFire = null!;
    public Node ignoredNotice = null!;

    /// <summary>
    /// If any link in the chain is null, the comparison yields false and the season counts as still
    /// running.
    /// </summary>
    private static bool IsSeasonOver => MainManager.MyInfo.Arena?.currentUltimateArenaSeason?.calculateTime < Clock.Utc;

    public override void ShowOutcome(EndBattleResult reply, BattleResultIngameInfo match)
    {
        // The reply's points come first, then the database's, and last an empty object, so the
        // methods below never get null.
        var points = reply.UltimateArenaBaseData ?? MainManager.Database.LoadUltimateArenaBaseData() ?? new();
        if (IsSeasonOver)
            SetMatchingResultIgnore();
        else if (match.bInvalid || match.myScore == match.oppScore)
            SetMatchingResultDraw(points);
        else
            SetMatchingResultWinner(points, match.bWin, reply.IsTodayFirstVictory);
    }

    public void SetMatchingResultWinner(UltimateArenaBaseData arenaBaseData, bool isMyWin, bool toDayFirstVictory)
    {
        MainManager.MyInfo.IsVictoryGiftDue |= toDayFirstVictory;
        SetInformationColor(isMyWin, draw: false);
        // The labels are picked by side, so the same two lines serve both cases: with 30 and 20
        // points, a loser sees "-20" on his own label and "+30" on the opponent's.
        var (winner, loser) = isMyWin ? (MyTrophyCount, OpponentTrophyCount) : (OpponentTrophyCount, MyTrophyCount);
        (winner.Text, winner.Color) = ($"+{arenaBaseData.WinPoints}", gainColor);
        (loser.Text, loser.Color) = ($"-{arenaBaseData.LosePoints}", lossColor);
        victoryFire.IsOn = isMyWin;
        if (isMyWin)
            EndCelebration(ShowVictoryExitButton);
        else
            After(MourningTime, ShowVictoryExitButton);
    }

    public void SetMatchingResultDraw(UltimateArenaBaseData arenaBaseData) => ShowForBoth($"+{arenaBaseData.DrawPoints}");

    /// <summary>The match ended too late for its season.</summary>
    public void SetMatchingResultIgnore()
    {
        ShowForBoth("-");
        // Must follow ShowForBoth, which sets the title of a draw that this one replaces.
        ResultText.Text = TextOf("Result.NoGame", ResultText);
        ignoredNotice.IsOn = true;
    }

    public void OnClickRequestReMatch() => botLeaveGame();

    protected override void Leaving() => MainManager.Network.PushFirstUnsetSwitch(Switches.SurvivalResults);

    private void ShowForBoth(string points)
    {
        SetInformationColor(win: false, draw: true);
        MyTrophyCount.Text = OpponentTrophyCount.Text = points;
        ShowVictoryExitButton();
    }

    private void ShowVictoryExitButton() => OfferGift(() =>
    {
        ExitButtonObject.IsOn = true;
        // Only a loser is offered a rematch here; an ignored match is shown as a draw and so gets
        // none.
        if (GameConfig.Rematch_ContentEnable && !isMyWin && !isDraw)
            OfferRematchInVain();
    });
}
