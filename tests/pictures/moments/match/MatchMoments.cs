/*
 * Names the moments of play in a match and the views of its eight stadiums, each found by a
 * condition on the running match. Plays holds the events of the game, and its Show helpers add
 * signs, board, umpire or debug lines to a match that Batting or Pitching has brought up. ViewsOf
 * generates the stadium pictures for each time of day that applies. Moments joins the two sets,
 * whose keys must not meet.
 */
using baseballplay;
using static LateInnings.Pictures.StagedMatch;

namespace LateInnings.Pictures;

/// <summary>The world of a match: its plays from their first moment, and every stadium from every side.</summary>
internal sealed class MatchMoments : IMoments
{
    /// <summary>
    /// The constructor throws on a repeated key, so a play may not take the name of a park view.
    /// Each read builds the whole table again, but no match is run until an action is invoked.
    /// </summary>
    public Dictionary<string, Action> Moments => new([.. Plays, .. Enumerable.Range(1, 8).SelectMany(ViewsOf)]);

    /// <summary>
    /// The conditions read live match state. Those that begin with bMyTurn want the player at bat;
    /// those without it accept a play by either side.
    /// </summary>
    private static Dictionary<string, Action> Plays => new()
    {
        ["match_opening"] = static () => Until(static match => match.bGameStarted),
        ["match_new_half"] = static () => Until(static match =>
            !match.bTopInning && match.playState == PlayState.PLAY_BATTER_LOADING),
        ["match_batting"] = static () => Batting(),
        ["match_pitching"] = static () => Pitching(),
        ["match_field"] = static () => InPlay(),
        ["match_pitch"] = static () => Until(static match => match.bMyTurn && match.pitcher.bRelease),
        ["match_fast_pitch"] = static () => Until(static match => match.bMyTurn && match.pitcher.bRelease, 8, TimeOfDay.Night),
        ["match_swing"] = static () => Until(static match => match.bMyTurn && match.batter.bSwing && match.batter.bHitGood),
        ["match_up_the_middle"] = static () => Until(
            static match => match.batter is { bSwing: true, bHitGood: true } && IsHighAndCentral(match.field.ball), 4),
        ["match_grounder"] = static () => Until(static match => IsFair(match) && match.field.groundCatchFielder is 4 or 5),
        ["match_fly"] = static () => Until(static match => IsFair(match) && match.field.flyCatchFielder > 5),
        ["match_pop_up"] = static () => Until(static match => IsFair(match) && match.field.ball.firstAngleZ > 50),
        ["match_over_the_wall"] = static () => Until(static match => IsFair(match) && match.field.ball.bHomeRunGuess, 3),
        ["match_play_at_home"] = static () => Until(static match => IsInField(match) && match.field.IsThrowingHome),
        ["match_double_play"] = static () => Before(static match => match.field.doublePlayCheckCount == 2, 3.5f),
        ["match_pick_off"] = static () => Before(static match => IsInField(match) && match.field.run.bPickOff, 1),
        ["match_off_the_wall"] = static () => Before(static match => IsFair(match) && match.field.ball.bFenceCol, 1.5f),
        ["match_foul"] = static () => Before(static match => IsInField(match) && match.field.ball.bFoulCall, 2.5f),
        ["match_miss"] = static () => Until(static match => match.bStrike && match.batter is { bSwing: true, bHitted: false }),
        ["match_strike_out"] = static () => Until(static match => match.bStrikeOut),
        ["match_walk"] = static () => Until(static match => match.bBaseOnBalls),
        ["match_wild_pitch"] = static () => Until(static match => IsInField(match) && match.field.bWildPitchCatcherBlock),
        ["match_dive"] = static () => Before(static match => match.field.fielder.Any(static player => player.bSpecialAnim), 1.5f),
        ["match_steal"] = static () => Until(static match => IsInField(match) && match.field.run.bStealBase),
        ["match_home_run"] = static () => Until(static match => match.bMyTurn && match.batter.bHitHomeRun, 8, TimeOfDay.Night),
        ["match_fireworks"] = static () => Until(static match => match.field.fireWorkObj.IsOn, 8, TimeOfDay.Night),
        ["match_skill_signs"] = static () => ShowSigns(Batting()),
        ["match_board_show"] = static () => ShowBoard(Batting().battingview.centerView.centerBoard!),
        ["match_plate_umpire"] = static () => ShowUmpire(Pitching()),
        ["match_debug_lines"] = static () => ShowDebugLines(Batting()),
    };

    /// <summary>
    /// Both signs are made active before their icons are set, one on the batter and one on the
    /// pitcher, so a single picture shows the legend and the normal kind.
    /// </summary>
    private static void ShowSigns(BallPlayManager match)
    {
        match.batter.LegendSkillFx.SetActive(true);
        match.batter.LegendSkillFx.SetIcon(match.batter.anim, "LEGEND_BATTING");
        match.pitcher.NormalSkillFx.SetActive(true);
        match.pitcher.NormalSkillFx.SetIcon(match.pitcher.anim, "THROWING");
        Play(0.4f);
    }

    /// <summary>
    /// The event is handed to the board's own Run, and the half second after it lets the show get
    /// under way.
    /// </summary>
    private static void ShowBoard(CenterBoard board)
    {
        board.Run(board.boardEventProcess(CenterBoard.BoardEvent.HOMERUN));
        Play(0.5f);
    }

    /// <summary>
    /// The umpire is loaded separately and placed by a new node built on the batting view's node,
    /// 970 down and 50 back from its origin. The position is set before the call is made.
    /// </summary>
    private static void ShowUmpire(BallPlayManager match)
    {
        var umpire = Util.Load("MainGame/prefabs/actors/pvJudge", null, default).Get<pvJudge>()!;
        umpire.initPosition(false, new Node("plate", match.battingview.Node) { LocalPosition = new(0, -970, -50) });
        umpire.setStrikeOut(false);
        Play(0.5f);
    }

    /// <summary>
    /// The debug panel is loaded first, because SetRound and SetNetwork are static calls that are
    /// given no panel to write to.
    /// </summary>
    private static void ShowDebugLines(BallPlayManager match)
    {
        Util.Load2("MainGame/prefabs/Debug_UI", BallPlayManager.Hud.Control.Node, default);
        Debug_UI.SetRound(true, match.nInningCount);
        Debug_UI.SetNetwork(true);
        Play(1.2f);
    }

    /// <summary>
    /// Both limits are exclusive. A ball at 30 up and 15 to either side passes; one at exactly 25
    /// up, or 20 to the side, does not.
    /// </summary>
    private static bool IsHighAndCentral(FBall ball) => ball.firstAngleZ > 25 && MathF.Abs(ball.firstAngle) < 20;

    /// <summary>
    /// Asks for a ball that has been hit and is expected to be fair, so it can hold before the ball
    /// has come down.
    /// </summary>
    private static bool IsFair(BallPlayManager match) =>
        IsInField(match) && match.field.ball is { step: BallStep.BALL_HIT, bFairBallGuess: true };

    /// <summary>
    /// Yields five views for each time of day. Stadiums 4 and 6 have day views only; the others get
    /// one set for every value of TimeOfDay.
    /// </summary>
    private static IEnumerable<KeyValuePair<string, Action>> ViewsOf(int stadium)
    {
        foreach (var time in stadium is 4 or 6 ? [TimeOfDay.Day] : Enum.GetValues<TimeOfDay>())
        {
            // The parts join into names such as park_4_day_plate. The invariant lower case keeps
            // them the same on machines with other languages.
            var name = $"park_{stadium}_{time.ToString().ToLowerInvariant()}";
            // The sign of the batter tells the two plate views apart: above zero here, below zero
            // for the lefty view.
            yield return Moment($"{name}_plate", static match => IsReady(match) && match.batter.sign > 0, 0.7f);
            yield return Moment($"{name}_plate_lefty", static match => IsReady(match) && match.batter.sign < 0, 0.7f);
            yield return Moment($"{name}_left", static match => match.battingview.left.IsActive, 0.3f);
            yield return Moment($"{name}_right", static match => match.battingview.right.IsActive, 0.3f);
            // A fair ball alone is not enough: it must also have passed 1500 in screenY.
            yield return Moment($"{name}_field", static match => IsFair(match) && match.field.ball.screenY > 1500, 0.3f);

            // A local function that captures stadium and time. Both are fresh for each call and
            // each turn of the loop, so a stored action keeps its own pair when it is run later.
            KeyValuePair<string, Action> Moment(string title, Func<BallPlayManager, bool> moment, float later) => new(title, () =>
            {
                Until(moment, stadium, time);
                Play(later);
            });
        }
    }
}
