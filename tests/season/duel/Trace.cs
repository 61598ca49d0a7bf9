/*
 * Collects lines about one side of a match in memory and writes them to a file when Close is
 * called. Step looks at the match after each step and adds a line only if its description has
 * changed; Hear and Note add messages and log lines in between, so the order is that in which
 * things happened. Without DUEL_TRACE nothing is collected or written.
 */
namespace LateInnings.Season;

/// <summary>
/// Writes down how a side's match goes, into the folder that the variable DUEL_TRACE names, to hold two side by side. Steps of a
/// play count from its beginning, so two sides that play it alike write the same lines.
/// </summary>
internal sealed class Trace(BallPlayManager match, string name)
{
    private static readonly string? folder = Environment.GetEnvironmentVariable("DUEL_TRACE");

    private readonly List<string> lines = [];
    private string last = "";
    private int playStep;

    public static bool IsWanted => folder is not null;

    private Field Field => match.field;

    /// <summary>
    /// Sorted by runnerOrder and not by slot, so that the same runners are listed alike wherever
    /// they are stored.
    /// </summary>
    private IEnumerable<Runner> Runners =>
        Field.run.runner.Where((_, slot) => Field.run.runnerActive[slot]).OrderBy(static runner => runner.runnerOrder);

    public void Step()
    {
        if (!IsWanted || !match.bLoadingComplete)
            return;
        var isPlay = Field.bFieldViewActive;
        // The first step of a play is 1; at the plate the count stays 0.
        playStep = isPlay ? playStep + 1 : 0;
        var now = isPlay ? Play() : Plate();
        // The places are written but not compared. They change with nearly every step of a play
        // and would otherwise fill the file.
        if (now != last)
            Write(isPlay ? $"play {playStep} {now} | {Places()}" : now);
        last = now;
    }

    public void Hear(RelayEvent message)
    {
        // BATTER_SYNC itself is left out, PVP_INVALID is still written.
        if (IsWanted && message.Code is > pvpmanager.BATTER_SYNC and <= pvpmanager.PVP_INVALID)
            Write($"heard {playStep} {message.Code} {message.Value}");
    }

    /// <summary>What the game itself has logged.</summary>
    public void Note(string line)
    {
        if (IsWanted)
            Write(line);
    }

    public void Close()
    {
        // The folder must exist already, as WriteAllLines doesn't create it. A file of the same
        // name is replaced.
        if (folder is not null)
            File.WriteAllLines(Path.Combine(folder, name), lines);
    }

    private void Write(string line) => lines.Add($"{Clock.StepNumber} {line}");

    private string Plate() =>
        $"{(match.bMyTurn ? "bats" : "fields")} {match.nInningCount} {match.nBallCount}-{match.nStrikeCount}-{match.nOutCount} " +
        $"{match.nGameScore[0]}:{match.nGameScore[1]} {match.eventProcess} {match.reconnectType} " +
        $"late{match.disconnectCheckTime} corrected{match.Corrections} {match.pitcher.pState}";

    private string Play() =>
        $"{Field.ball.step} a{Field.ball.firstAngle:0}/{Field.ball.firstAngleZ:0} c{Field.nCatchIndex} " +
        $"t{(Field.nCatchIndex < 0 ? -1 : Field.nTargetIndex)} " +
        $"n{Field.nThrowingTime} o{match.nOutCount} {Field.errorType} " +
        string.Join(", ", Runners.Select(static one => $"{one.runnerOrder}:{one.currentPos}>{one.destPos} {one.state}"));

    private string Places() =>
        $"ball {Field.ball.nBallX:0},{Field.ball.nBallY:0},{Field.ball.nBallZ:0} x{Field.timeScale} | " +
        string.Join(' ', Runners.Select(static one => $"{one.posX:0},{one.posY:0}@{one.curSpeed:0}")) + " | " +
        string.Join(' ',
            Field.fielder.Select(static one => $"{one.posX:0},{one.posY:0}@{one.FIELDER_SPEED:0}+{one.FIELD_DELAY:0.##}"));
}
