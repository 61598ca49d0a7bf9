/*
 * Drives plays on a Ballpark to their end and reads score, outs, counts and batting order back
 * from the manager. Most tests call Begin first, which opens the table, hits a ball and clears the
 * outs; the others open the table themselves or need no running match. Field methods such as
 * updateFieldScene and setAddScore only return a routine, which Field.Run has to start. After that
 * nothing moves until World.Current.Run or park.Until advances the world, so results are asserted
 * only after one of them.
 */
namespace LateInnings.Tests.Match.Play;

public class PlayTests
{
    private readonly Ballpark park = new();

    private Field Field => park.Field;

    private BallPlayManager Manager => park.Manager;

    /// <summary>
    /// Four requests to end one play overlap: three scenes with different first arguments and
    /// returnCheckNC. The two runs must be booked once, so both the game score and the score of the
    /// inning at index 8 read 2, not 4 or more. The batting order likewise moves on by one, and
    /// nForcedEnds stays 0 because the play was ended in the ordinary way.
    /// </summary>
    [Fact]
    public void A_play_ends_once_however_many_ask_for_it()
    {
        Begin();
        var order = BallPlayManager.Teams.GetLineupCount();
        (Field.getAddScore, Manager.bFieldBounsShow, park.Ball.bFairBall) = (2, true, true);
        for (var asked = 0; asked < 3; asked++)
            Field.Run(Field.updateFieldScene(asked, true));
        Field.returnCheckNC(0, true);
        // A long run lets each of the pending requests finish, so that a late one that books the
        // runs again would still be caught.
        World.Current.Run(600);

        Assert.Equal((2, 2, false), (Manager.nGameScore[0], Manager.nInningScore[0, 8], Field.bFieldViewActive));
        Assert.Equal((order + 1, 0), (BallPlayManager.Teams.GetLineupCount(), Field.nForcedEnds));
    }

    /// <summary>
    /// The ball's step decides how a forgotten play closes. With BALL_THROW_CATCH it ends within 5
    /// seconds and counts as ordinary. With BALL_THROW it gets up to 25 seconds, and its end is
    /// counted once in nForcedEnds.
    /// </summary>
    [Theory]
    [InlineData(BallStep.BALL_THROW_CATCH, 5, 0)]
    [InlineData(BallStep.BALL_THROW, 25, 1)]
    public void A_play_that_nobody_ends_closes_when_it_is_quiet_and_is_told_else(BallStep step, int seconds, int forcedEnds)
    {
        Begin();
        park.Ball.step = step;
        park.Until(() => !Field.bFieldViewActive, seconds);
        Assert.Equal(forcedEnds, Field.nForcedEnds);
    }

    /// <summary>
    /// The catcher's index has to be in Field and in Ball before setFlyOut, which turns it into the
    /// out and the text: index 7 becomes "CF fly ball out". No run is added and the play closes by
    /// itself.
    /// </summary>
    [Fact]
    public void A_caught_ball_ends_the_play_without_runs()
    {
        Begin();
        Field.nCatchIndex = Field.flyCatchFielder = 7;
        park.Ball.setBallCatched(7, 0, 2000);
        Field.setFlyOut();
        park.Until(() => !Field.bFieldViewActive, 5);
        Assert.Equal((1, 0, "CF fly ball out"), (Manager.nOutCount, Manager.nGameScore[0], Manager.strBatterResult));
    }

    /// <summary>
    /// Whether the batter stays is read from the lineup count: unchanged means that he is still up,
    /// as with NoRunner, while after BaseOnBall the next one has come.
    /// </summary>
    [Theory]
    [InlineData(FieldParm.WildPitchCase.NoRunner, true)]
    [InlineData(FieldParm.WildPitchCase.BaseOnBall, false)]
    public void A_pitch_that_got_away_leaves_the_batter_only_with_nobody_on(FieldParm.WildPitchCase wildCase, bool staysUp)
    {
        park.Table.Open();
        Field.initPitcher(true);
        Manager.pitcher.wildPitchType = WildPitchType.Far;
        var order = BallPlayManager.Teams.GetLineupCount();
        Field.setWildPitchState(wildCase);
        Assert.InRange(park.Ball.speed, 349, 451);
        World.Current.Run(1);
        // The end is asked for only when nobody is running any more, or 8 seconds have passed.
        park.Until(Field.noRunnerMove, 8);
        Field.returnCheckNC(0, true);
        park.Until(() => !Field.bFieldViewActive, 5);
        Assert.Equal((staysUp, 0), (BallPlayManager.Teams.GetLineupCount() == order, Field.nForcedEnds));
    }

    /// <summary>
    /// Each of the three ways to open the field is tried in the same World, so state left by one
    /// must not help the next. Errors that are only logged would not fail a test by themselves,
    /// which is why the log is collected and searched at the end.
    /// </summary>
    [Fact]
    public void Walks_steals_and_throws_to_a_base_open_the_field()
    {
        var errors = new List<string>();
        var (writer, run) = (Log.Writer, Field.run);
        Log.Writer = errors.Add;
        try
        {
            park.Table.Open();
            foreach (var open in (Action[])[Field.setFourBallCall, Field.setStealState, () => Field.setPickOff(1)])
            {
                Field.initPitcher(true);
                // The flags of the former opening are cleared and one runner is put on the base
                // with index 1, the one that setPickOff(1) throws to.
                run.bRunnerWalk = run.bStealBase = run.bPickOff = false;
                (run.bOnBase[1], run.bOnBase[2]) = (true, false);
                open();
                World.Current.Run(30);
                Assert.Equal((true, PlayState.PLAY_FIELDING_VIEW), (Field.bFieldViewActive, Manager.playState));
                // Closed by hand, so that the next round, and the check after the loop, can see
                // whether the view was opened anew.
                Field.bFieldViewActive = false;
            }

            // The base with index 2 was marked empty, so there is nobody to pick off and the field
            // stays closed.
            Field.setPickOff(2);
            Assert.False(Field.bFieldViewActive);
        }
        finally
        {
            // Log.Writer is static; without restoring it, even after a failed assertion, later
            // tests would write into this list.
            Log.Writer = writer;
        }

        Assert.DoesNotContain(errors, line => line.StartsWith("error"));
    }

    /// <summary>
    /// In the bottom half one run on a steal ends the match at once, and Bat is still 0 because the
    /// batter never finished his turn. Without a run the match goes on and the at-bat is counted,
    /// so Bat becomes 1.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void A_stolen_run_may_end_the_match(int runs, bool isOver)
    {
        park.Table.Open();
        (Manager.bTopInning, Manager.bMyTurn, Manager.offenseIndex, Manager.bMyHome) = (false, true, 0, true);
        Manager.batter.initBatter();
        Field.setStealState();
        Field.getAddScore = runs;
        Field.Run(Field.updateFieldScene(0, true));
        // Either event ends the wait, since a match that is over need not close the field view
        // first.
        park.Until(() => !Field.bFieldViewActive || Manager.bGameOver, 10);
        Assert.Equal((isOver, isOver ? 0 : 1), (Manager.bGameOver, Manager.battleProfileDto.Bat));
    }

    /// <summary>
    /// Once bThreeOutChange is set, realAddScore is booked instead of getAddScore. With 2 runs on
    /// the play and 1 credited before the out, the score rises by 1.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 0)] // the runner came home after the last out
    [InlineData(2, 1, 1)] // one was in before it
    public void Of_a_play_with_the_third_out_only_earlier_runs_count(int runs, int credited, int expected)
    {
        Begin();
        (Field.getAddScore, Field.realAddScore, Manager.bThreeOutChange) = (runs, credited, true);
        Field.Run(Field.setAddScore());
        World.Current.Run(3);
        Assert.Equal(expected, Manager.nGameScore[0]);
    }

    /// <summary>
    /// The runs follow from the runners, not from getAddScore, which is not set here: three on base
    /// and the batter make 4. The player's own battleProfileDto gets the same number.
    /// </summary>
    [Fact]
    public void A_home_run_brings_everybody_home()
    {
        Begin();
        Manager.currentRunnerNum = 3;
        park.Ball.bHomeRunGuess = true;
        Field.Run(Field.setAddScore());
        World.Current.Run(3);
        Assert.Equal((4, 4), (Manager.nGameScore[0], Manager.battleProfileDto.Score));
    }

    /// <summary>
    /// The putout goes to whoever covers the target base and the assist to the thrower, but only if
    /// something was thrown in this play. The first call has no throw, so the old thrower 4 must
    /// not be credited and both indices stay 0. In the second, 5 throws to base 0 and fielder 2
    /// covers it, giving 2 and 5. Each call adds an out, hence 2 at the end.
    /// </summary>
    [Fact]
    public void Outs_at_a_base_credit_those_who_made_them()
    {
        Begin();
        Field.curThrowIndex = 4; // in the play before
        Field.setGroundOut();
        Assert.Equal((0, 0), (Manager.poIndex, Manager.aoIndex));

        Field.nThrowingTime = 1;
        (Field.nTargetIndex, Field.curThrowIndex, Field.groundCatchFielder) = (0, 5, 5);
        Field.fielder[2].bBaseCovering = true;
        Field.fielder[2].nCoveringIndex = 0;
        Field.setGroundOut();
        Assert.Equal((2, 5, "SS grounder", 2), (Manager.poIndex, Manager.aoIndex, Manager.strFieldOutType, Manager.nOutCount));
    }

    /// <summary>
    /// The call is made twice on the same ball. From one strike the count reaches 2 and stays
    /// there. A bunt with two strikes is an out instead, counted once despite the second call, and
    /// it leaves bFoulCall false.
    /// </summary>
    [Theory]
    [InlineData(1, false, 2, 0, true)]
    [InlineData(2, false, 2, 0, true)]
    [InlineData(2, true, 2, 1, false)] // bunted foul with two strikes
    public void Fouls_are_strikes(int strikes, bool isBunt, int strikesAfter, int outs, bool isFoul)
    {
        Begin();
        (Manager.nStrikeCount, Manager.batter.bBunt) = (strikes, isBunt);
        Field.setFoulCall();
        Field.setFoulCall();
        Assert.Equal((strikesAfter, outs, isFoul), (Manager.nStrikeCount, Manager.nOutCount, park.Ball.bFoulCall));
    }

    /// <summary>
    /// Angles whose size lies between 13 and 22 are moved to the nearer edge: 15 is 2 away from 13
    /// and goes there, 18 is 4 away from 22 and goes up. 32 and -34 lie outside the gap and are
    /// kept. The sign and size of the angle also choose the fielder.
    /// </summary>
    [Theory]
    [InlineData(15, 13, 0)]
    [InlineData(18, 22, 0)]
    [InlineData(32, 32, 4)]
    [InlineData(-34, -34, 2)]
    public void Bunts_keep_clear_of_the_gaps_between_fielders(float aimed, float hit, int fielder)
    {
        var batter = Manager.batter;
        (batter.buntAdjustAngle, batter.buntResult) = (aimed, SpecificBuntType.SAC_SUCCESS);
        // The angle may differ from call to call, so sixty are drawn: each one must avoid the gap,
        // while only their average has to be near the expected angle.
        var angles = Enumerable.Range(0, 60).Select(_ =>
        {
            Field.setBuntVector();
            return park.Ball.angle;
        }).ToArray();
        Assert.All(angles, angle => Assert.False(MathF.Abs(angle) is > 13 and < 22));
        Assert.InRange(angles.Average(), hit - 5, hit + 5);
        Assert.Equal((fielder, SimulBuntType.NONE), (batter.buntFielder, batter.buntSuccess));
    }

    /// <summary>A match in which a ball has just been hit.</summary>
    private void Begin()
    {
        park.Table.Open();
        park.Hit(20, 20, 0);
        // Tests that count outs rely on starting from zero, whatever opening and hitting have
        // left.
        Manager.nOutCount = 0;
    }
}
