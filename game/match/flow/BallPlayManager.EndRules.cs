namespace baseballplay;

// When a match is over.
public partial class BallPlayManager
{
    /// <summary>Stands for the runs of a half that wasn't needed any more.</summary>
    public const int NotNeeded = -99;

    private const int MercyGap = 10, NotPlayed = NotNeeded - 1;

    /// <summary>Nothing but the announcement is left to come: who leaves now, or wants to give up, changes nothing.</summary>
    public bool IsDecided => IsEnding || isOpponentLeaving || bGameSet || bGoodByeHitCall || HasLastPlayDecided();

    /// <summary>Whether the match is over with the half that has just ended.</summary>
    public bool checkEndGame()
    {
        if (!IsLastHalf(getScoreGab(HomeSide)))
            return false;
        setInningScoreClose(bTopInning);
        return true;
    }

    /// <summary>Whether a run for the home team has ended the match at once.</summary>
    public bool checkGoodByeGame()
    {
        if (!CanWalkOff || getScoreGab(offenseIndex) <= 0)
            return false;
        setInningScoreClose(false);
        bGoodByeHitCall = true;
        return true;
    }

    public int getScoreGab(int team) => nGameScore[team] - nGameScore[1 - team];

    public bool checkWalkOffSound(int offenseScore, int defenseScore, bool bHomerun, bool bError)
    {
        if (bWalkOffSound || !CanWalkOff || !bMyTurn || offenseScore <= defenseScore)
            return false;
        bWalkOffSound = true;
        WinningSoundManager.GetInstance?.WinningSoundCheck(
            bMyTurn, offenseScore, defenseScore, true, bHomerun, bError, Mode.CurrentStadium, Mode.bSurvival);
        return true;
    }

    /// <summary>Marks for the scoreboard which innings are not played any more, and the half that decided.</summary>
    public void setInningScoreClose(bool topInning)
    {
        for (var inning = nInningCount; inning < nInningScore.GetLength(1); inning++)
            nInningScore[0, inning] = nInningScore[1, inning] = NotPlayed;
        ref var lastHalf = ref nInningScore[HomeSide, nInningCount - 1];
        lastHalf = topInning ? NotNeeded : -Math.Abs(lastHalf);
    }

    public int botcase_SpecialBattingOrder() =>
        Mode.pnr_botType == Mode.PNR_BotType.PNR_SCENARIOBOT &&
        Mode.scenario_StageName == Mode.Scenario_StageName.ScenarioFirstLoseHurdle ? GetMostPowerfulOrder() : -1;

    public bool botcase_HomeSetting(bool bHome) => converHomeAwaySetting == -1 ? bHome : converHomeAwaySetting == 1;

    /// <summary>The runs of a play are added when it is over: until then those on their way count, too.</summary>
    private bool HasLastPlayDecided()
    {
        var lead = getScoreGab(HomeSide) + (bTopInning ? -field.RunsToCome : field.RunsToCome);
        return nOutCount > 2 ? IsLastHalf(lead) : CanWalkOff && lead > 0;
    }

    private bool IsLastHalf(int homeLead) => bTopInning
        ? nInningCount >= Mode.finalInning && homeLead > 0
        : Math.Abs(homeLead) >= MercyGap || nInningCount >= Mode.maxInning || (nInningCount >= Mode.finalInning && homeLead != 0);

    private int HomeSide => bMyHome ? 0 : 1;

    private bool CanWalkOff => nInningCount >= Mode.finalInning && !bTopInning;
}
