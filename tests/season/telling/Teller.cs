/*
 * Plays a match again and puts it into sentences, by comparing each step with what was last told.
 * Tell runs the match from its beginning, as a play depends on those before it, and prints only
 * what was asked for. Watch handles one step: pitch, start of a play, ball and runners, then the
 * count. Each of these keeps its last state in fields and speaks only on a change, so Watch must
 * see each step once and in order.
 */
using System.Globalization;
using System.Text;

namespace LateInnings.Season;

/// <summary>Tells a match as somebody would who watches it.</summary>
internal sealed class Teller(BallPlayManager match)
{
    private static readonly string[] fielders =
    [
        "the pitcher", "the catcher", "the first baseman", "the second baseman", "the third baseman", "the shortstop",
        "the left fielder", "the centre fielder", "the right fielder",
    ];

    /// <summary>
    /// Indexed by the game's numbers for bases, which start at 0 for first base and end with home.
    /// </summary>
    private static readonly string[] bases = ["first", "second", "third", "home"];

    private readonly StringBuilder text = new();
    private readonly Dictionary<Runner, RunnerView> runners = [];
    private bool isReleased, isPlayOn, isDown, isLost, isHit, isHalfOpen;
    /// <summary>
    /// No real half has the number -1, so the first step counts as a change of half.
    /// </summary>
    private int half = -1;
    private (int Balls, int Strikes, int Outs) count;
    private (BallStep Step, int Target) ball;
    private double start;

    private Field Field => match.field;

    private FBall Ball => match.field.ball;

    /// <summary>
    /// Gives each half inning a number: the top of the third is 6, its bottom 7.
    /// </summary>
    private int Half => (match.nInningCount * 2) + (match.bTopInning ? 0 : 1);

    /// <summary>Tells one play of a match, "12.3", with the pitches before it; or the whole match "12".</summary>
    public static void Tell(string place, MatchPlan plan)
    {
        Log.Writer = static _ => { };
        DataFolder.Path = Path.Combine(AppContext.BaseDirectory, "data");
        // "12.3" becomes 12 and 3, "12" only 12, and the length then decides between one play and
        // the whole match.
        var numbers = place.Split('.').Select(static part => int.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        var live = new LiveMatch(plan with { Number = numbers[0] });
        var teller = new Teller(live.Manager);
        for (var plays = 1; !live.IsOver && (numbers.Length < 2 || plays <= numbers[1]); plays++)
        {
            // Cleared before each play, so the text holds just that play and the pitches since the
            // last one.
            teller.text.Clear();
            do
                live.Step();
            while (!teller.Watch() && !live.IsOver);

            if (numbers.Length < 2 || plays == numbers[1])
                Console.WriteLine(teller.text);
        }
    }

    /// <summary>Answers whether a play has just ended.</summary>
    private bool Watch()
    {
        var wasOn = isPlayOn;
        isPlayOn = match.playState == PlayState.PLAY_FIELDING_VIEW;
        TellPitch();
        if (isPlayOn && !wasOn)
            OpenPlay();
        if (isPlayOn)
            FollowPlay();
        TellCount();
        if (!wasOn || isPlayOn)
            return false;
        var outcome = isHit ? $"So it was: {match.strBatterResult}. " : "";
        Say($"{outcome}The score is {match.nGameScore[0]} to {match.nGameScore[1]}.");
        return true;
    }

    private static string Words(Enum value) => value.ToString().Replace('_', ' ').Trim().ToLowerInvariant();

    private static string Who(int fielder) => fielder is >= 0 and < 9 ? fielders[fielder] : "nobody";

    private void TellPitch()
    {
        var pitcher = match.pitcher;
        if (pitcher.bRelease && !isReleased)
        {
            Say($"{pitcher.pPitcher.getName()} throws {match.batter.pBatter.getName()} a {Words(pitcher.selectedBallIndex)}" +
                $" at {pitcher.curBallSpeed:0} km/h.");
        }

        // Closed when the half changes and opened by the first pitch thrown in it. Until then
        // TellCount takes the count over in silence, so changes between the halves aren't told as
        // news.
        isHalfOpen = half == Half && (isHalfOpen || (pitcher.bRelease && !isReleased));
        (isReleased, half) = (pitcher.bRelease, Half);
    }

    private void TellCount()
    {
        var now = (match.nBallCount, match.nStrikeCount, match.nOutCount);
        if (!isHalfOpen)
            count = now;
        // An out takes precedence over balls and strikes. Only a rise is told, so a count that
        // returns to 0 for the next batter says nothing.
        if (now.nOutCount > count.Outs)
            Say($"{now.nOutCount} out: {match.strBatterResult}.");
        else if (now.nBallCount > count.Balls || now.nStrikeCount > count.Strikes)
            Say($"{now.nBallCount} and {now.nStrikeCount}.");
        count = now;
    }

    private void OpenPlay()
    {
        start = Clock.Now;
        (ball, isDown, isLost) = ((BallStep.None, -1), false, false);
        runners.Clear();
        var men = new List<string>();
        foreach (var runner in Field.run.Active)
        {
            // Place and goal both start as the present base, so the first move of a runner counts
            // as news. Whoever stands at home isn't listed among the men on base.
            runners[runner] = new(runner.currentPos, runner.currentPos, RunState.STANDBY);
            if (runner.currentPos < FieldParm.HOMEBASE_INDEX)
                men.Add($"{runner.pRunner.getName()} on {bases[runner.currentPos]}");
        }

        Say($"{(match.bTopInning ? "Top" : "Bottom")} of inning {match.nInningCount}, {count.Outs} out, " +
            $"{(men.Count == 0 ? "nobody on" : string.Join(", ", men))}.");
        var run = Field.run;
        // Assumes a hit unless the play began in another way. A foul call takes it back later, and
        // only a play that is still a hit has its result told at the end.
        isHit = !run.bRunnerWalk && !run.bPickOff && !run.bStealBase && !run.bWildPitchRunning;
        Say(run.bRunnerWalk ? "The batter walks." : run.bPickOff ? "The pitcher throws to a base." : run.bStealBase ? "A steal!"
            : run.bWildPitchRunning ? "A wild pitch!" : $"{match.batter.pBatter.getName()} hits {DescribeHit()}.");
    }

    private string DescribeHit()
    {
        // The arms are tried from the top, so a limit belongs to the next kind: 4.9 is a grounder,
        // 5 a liner, 18 a fly and 50 a pop-up.
        var kind = Ball.firstAngleZ switch { < 5 => "a grounder", < 18 => "a liner", < 50 => "a fly", _ => "a pop-up" };
        var way = Ball.firstAngle switch
        {
            > 45 => "outside the left line",
            > 15 => "to the left",
            > -15 => "through the middle",
            > -45 => "to the right",
            _ => "outside the right line",
        };
        return $"{kind} {way}, {Ball.firstBoundDistance / Play.Metre:0} m far";
    }

    private void FollowPlay()
    {
        // Speaks once for each time the ball comes down, when bBound turns true, and only while
        // the ball is still on its way from the bat.
        if (Ball.bBound && !isDown && Ball.step == BallStep.BALL_HIT)
            Tell(Ball.bHomeRunCall ? "it is gone" : Ball.bFoulCall ? "it comes down foul" : "it comes down");
        isDown = Ball.bBound;
        isHit &= !Ball.bFoulCall;
        if (Field.bErrorFlag && !isLost)
            Tell($"{Who(Field.nErrorFielder)} lets it get away");
        isLost = Field.bErrorFlag;
        var now = (Ball.step, Field.nTargetIndex);
        if (now != ball && DescribeBall(now.step, now.nTargetIndex) is { } news)
            Tell(news);
        ball = now;
        // After the third out the ball is still told, but the runners no longer are.
        if (match.bThreeOutChange)
            return;
        foreach (var runner in Field.run.Active)
            FollowRunner(runner);
    }

    private string? DescribeBall(BallStep step, int target)
    {
        // A target outside the four bases is told as the cut-off man.
        var goal = target is >= 0 and <= FieldParm.HOMEBASE_INDEX ? bases[target] : "the cut-off man";
        // A new target without a new step gives null, so it isn't told. The arm for a fielder who
        // had carried the ball must stand before the general one for a caught throw, or it would
        // never be reached.
        return step == ball.Step ? null : step switch
        {
            BallStep.BALL_CATCH => $"{Who(Field.nCatchIndex)} {(Field.bOutByFlyball ? "catches it" : "has it")}",
            BallStep.BALL_THROW => $"{Who(Field.nThrowIndex)} throws to {goal}",
            BallStep.BALL_THROW_CATCH when ball.Step == BallStep.BALL_CARRY => $"{Who(Field.nCatchIndex)} is there",
            BallStep.BALL_THROW_CATCH => $"{Who(Field.nCatchIndex)} catches the throw",
            BallStep.BALL_CARRY => $"{Who(Field.nCarrierIndex)} runs to {goal} with the ball",
            BallStep.BALL_WILD_PITCH => "the pitch gets away from the catcher",
            _ => null,
        };
    }

    private void FollowRunner(Runner runner)
    {
        // Runners who weren't there when the play opened are passed over.
        if (!runners.TryGetValue(runner, out var before))
            return;
        // The goal is taken only from a runner who moves or steals. Otherwise the old one stays,
        // so a runner who stops isn't told as turning.
        var goal = runner.state is RunState.MOVE or RunState.STEAL ? runner.destPos : before.Goal;
        var name = runner.pRunner.getName();
        // At most one sentence for each runner and step, the weightiest first. The new goal is
        // stored all the same: a runner who reaches second and heads for third in one step is told
        // only as reaching second.
        if (runner.state != before.State && runner.state == RunState.GO_BENCH)
            Tell($"{name} is out");
        else if (runner.state != before.State && runner.state == RunState.ADD_SCORE)
            Tell($"{name} scores");
        else if (runner.currentPos != before.Place && runner.checkActive())
            Tell($"{name} reaches {bases[runner.currentPos]}");
        else if (goal != before.Goal)
            Tell($"{name} {(runner.bMoveForward ? "runs for" : "turns back to")} {bases[goal]}");
        runners[runner] = new(runner.currentPos, goal, runner.state);
    }

    /// <summary>
    /// The time counts from the beginning of the play, not of the match.
    /// </summary>
    private void Tell(string what) =>
        Say(string.Create(CultureInfo.InvariantCulture, $"  {Clock.Now - start,5:0.0} s  {what}"));

    private void Say(string line) => text.AppendLine(line);

    private readonly record struct RunnerView(int Place, int Goal, RunState State);
}
