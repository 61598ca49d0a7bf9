/*
 * Brings both machines to the same state before a pitch. A ready message from the pitching side
 * only raises a flag; one from the batting side starts a coroutine that waits for the local play
 * to end and then copies runners, score, count and batting order. On the batting side,
 * pitchWaitDealy holds the pitch back until the steal decision is in.
 */
namespace baseballplay;

// Both players ready for a pitch.
public partial class BallPlayManager
{
    private const float LongestPlayWait = 15, StealPatience = 6;

    public void GetBatterReady(PvpBattingReadyInfo r)
    {
        if (bMyTurn)
            bPvpBatterReadyCheck = true;
        else if (bReconnectSyncProcess)
            bReconnectSyncProcess = false; // the state of the match has just come another way
        else
            Run(processBatterReadySync(r));
    }

    /// <summary>Takes over the match as the side at bat has it, once the play here is over too.</summary>
    public IEnumerator<Wait> processBatterReadySync(PvpBattingReadyInfo r)
    {
        // Applying the state during a play would change runners and count under it. The wait is
        // limited, so a play that hangs can't block the match.
        yield return Wait.Until(() => bPitchProcessReady || !IsInPlay(), LongestPlayWait);
        bPvpBatterReadyCheck = true;
        syncBatterReady(r);
    }

    public void syncBatterReady(PvpBattingReadyInfo r)
    {
        Park.SetParkFactor(r.windSpeed, r.windDir, r.density);
        var isNews = field.TakeRunners(r.bOnBase, r.onBaseRunnerOrder);
        // nGameScore holds this player's score first: as visitor with home 3 and away 5 it becomes
        // [5, 3].
        int[] scores = bMyHome ? [r.homeScore, r.awayScore] : [r.awayScore, r.homeScore];
        if (!scores.AsSpan().SequenceEqual(nGameScore))
        {
            scores.CopyTo(nGameScore, 0);
            Hud.Control.SetScoreUpdate();
            battingview.updateBoard();
            isNews = true;
        }

        if ((r.ballCount, r.strikeCount, r.outCount) != (nBallCount, nStrikeCount, nOutCount))
        {
            (nBallCount, nStrikeCount, nOutCount) = (r.ballCount, r.strikeCount, r.outCount);
            Hud.Control.BallCountUpdate();
            battingview.updateBoard();
        }

        // Compared before the orders and the inning half are overwritten below, or the change
        // would go unseen.
        var isOtherBatter = Teams.GetLineupCount(1) != r.otherOrder || bTopInning != r.bTopInning;
        Teams.SetOrder(0, r.myOrder);
        Teams.SetOrder(1, r.otherOrder);
        if (isOtherBatter)
        {
            bTopInning = r.bTopInning;
            // The visitors bat in the top half, so the home player has his turn only when it isn't
            // the top.
            bMyTurn = bMyHome != bTopInning;
            Hud.NetwokrPopup.SetNetwork(true);
            batter.Run(batter.nextBatterMissOrder(0.1f));
        }

        // A corrected count alone shows no notice.
        if (isNews || isOtherBatter)
            Hud.Event.ShowNetworkError();
    }

    /// <summary>The pitch waits until it is known whether somebody steals with it.</summary>
    public IEnumerator<Wait> pitchWaitDealy()
    {
        yield return Wait.Until(() => bPVPStealCheck, StealPatience);
        // The time ran out without an answer; the pitch is thrown all the same.
        if (!bPVPStealCheck)
            Hud.Event.ShowNetworkError();
        batter.buntMotionCheck();
        startMyPitchAction();
        // Lowered last, so the next pitch waits for its own answer.
        bPVPStealCheck = false;
    }

    public void PitchToNullBot() { }
    public void nullBotSetting() { }
    public void PitchToNullBot_Type2() { }

    /// <summary>
    /// A pitch under way counts as play from the windup to the checking of the count, as does the
    /// fielding view.
    /// </summary>
    private bool IsInPlay() => playState == PlayState.PLAY_FIELDING_VIEW ||
        pitcher.pState is PitcherState._PITCHING or PitcherState._RELEASE or PitcherState._FINISH or PitcherState._CHECKCOUNT;
}
