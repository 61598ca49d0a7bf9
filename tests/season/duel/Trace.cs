namespace LateInnings.Season;

/// <summary>Writes down how a side's match goes, into the folder that the variable DUEL_TRACE names, to hold two side by side.</summary>
internal static class Trace
{
    private static readonly string? folder = Environment.GetEnvironmentVariable("DUEL_TRACE");
    private static string last = "";

    public static bool IsWanted => folder is not null;

    public static void Step(BallPlayManager match, int number, int seat)
    {
        if (folder is null || !match.bLoadingComplete)
            return;
        var field = match.field;
        var runners = field.run.runner.Where((_, slot) => field.run.runnerActive[slot]).OrderBy(static runner => runner.runnerOrder)
            .Select(static runner => $"{runner.runnerOrder}:{runner.currentPos}>{runner.destPos} {runner.state}");
        var play = match.playState != PlayState.PLAY_FIELDING_VIEW ? $"{match.pitcher.pState}" :
            $"{field.ball.step} a{field.ball.firstAngle:0}/{field.ball.firstAngleZ:0} c{field.nCatchIndex} t{field.nTargetIndex} n{field.nThrowingTime} {string.Join(", ", runners)}";
        var now = $"{(match.bMyTurn ? "bats" : "fields")} {match.nInningCount} {match.nBallCount}-{match.nStrikeCount}-{match.nOutCount} " +
            $"{match.nGameScore[0]}:{match.nGameScore[1]} {match.eventProcess} {match.reconnectType} " +
            $"late{match.disconnectCheckTime} corrected{match.Corrections} {play}";
        if (now != last)
            File.AppendAllText(Path.Combine(folder, $"{number}.{seat}"), $"{Clock.StepNumber} {last = now}\n");
    }
}
