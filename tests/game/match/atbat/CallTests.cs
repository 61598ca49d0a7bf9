/*
 * Follows a pitch from the hand to its call and on to what the call leads to: the count, an out, a
 * walk, a loose ball or a change of sides. Most tests set the count first, throw to a known spot
 * through Mound, and wait with AwaitCall for the verdict. AwaitClock then waits until the next
 * pitch is due, which is when the count and the batter have been renewed. The player is at bat
 * unless a test builds a Mound of its own.
 */
namespace LateInnings.Tests.Match;

public class CallTests
{
    private readonly Mound mound = new(myTurn: true);

    private BallPlayManager Manager => mound.Manager;

    [Theory]
    [InlineData(93, 0, false, true)] // the edge belongs to the zone
    [InlineData(-94, 0, false, false)]
    [InlineData(0, -117, false, true)]
    [InlineData(0, 118, false, false)]
    [InlineData(160, 0, true, true)] // whatever he offers at
    public void A_pitch_is_called(float x, float y, bool swings, bool isStrike)
    {
        mound.Throw(x, y);
        // The swing has to come between the throw and the call, since it makes a strike even of
        // the pitch at 160.
        if (swings)
            Assert.True(mound.Batter.SwingAction2());
        mound.AwaitCall();
        Assert.Equal(isStrike ? (0, 1) : (1, 0), (Manager.nBallCount, Manager.nStrikeCount));
        mound.AwaitClock();
        Assert.Equal((PitcherState._GET_SIGN, false), (mound.Pitcher.pState, mound.Batter.bSwing));
    }

    /// <summary>
    /// Both places lie within two units of the edge at 93, where a small difference between the
    /// aimed and the shown place can change the call. The expected call is taken from preArriveX
    /// and preArriveY.
    /// </summary>
    [Theory]
    [InlineData(-91)]
    [InlineData(95)]
    public void A_breaking_ball_is_called_by_where_it_is_shown(float x)
    {
        mound.Throw(x, 0, PitchingArsenal.SLIDER);
        mound.AwaitCall();
        Assert.Equal(Zone.Contains(mound.Pitcher.preArriveX, mound.Pitcher.preArriveY), Manager.nStrikeCount == 1);
    }

    [Fact]
    public void The_third_strike_brings_up_the_next_batter()
    {
        Manager.nStrikeCount = 2;
        mound.Throw(0, 0);
        mound.AwaitCall();
        mound.AwaitClock();
        // The half inning starts with one out, as the test of missed balls also shows, so a single
        // strikeout makes two and clears the count.
        Assert.Equal((2, 0, 0), (Manager.nOutCount, Manager.nStrikeCount, Manager.nBallCount));
        Assert.Equal((1, 1), (BallPlayManager.Teams.GetLineupCount(), Manager.nStrikeOutCount[Manager.defenseIndex]));
    }

    [Fact]
    public void The_next_batter_is_seen_however_late_the_pitcher_taunts()
    {
        // This hides the field of the same name, because here the player has to pitch and the bot
        // has to bat.
        var mound = new Mound(myTurn: false);
        mound.Manager.nStrikeCount = 2;
        mound.Batter.aiSwingFlag = Batter.AISwingFlag.NoSwing;
        mound.Throw(0, 0);
        var emoji = BallPlayManager.Hud.Emoji;
        MatchTable.RunUntil(() => emoji.StrikeOutEmoticonButton.IsOn);
        // The taunt is sent late on purpose, 140 steps after its button lights up. The old batter
        // must first vanish and the next one must be visible again by BattingReady.
        World.Current.Run(140);
        emoji.OnClickStrikeOut();
        MatchTable.RunUntil(() => !mound.Batter.anim.IsVisible, 1);
        MatchTable.RunUntil(() => mound.Manager.eventProcess == EventProcessType.BattingReady);
        Assert.True(mound.Batter.anim.IsVisible);
    }

    [Fact]
    public void The_last_out_turns_the_sides_over()
    {
        (Manager.nStrikeCount, Manager.nOutCount) = (2, 2);
        mound.Throw(0, 0);
        mound.AwaitCall();
        MatchTable.RunUntil(() => !Manager.bMyTurn);
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(0, true)]
    public void The_fourth_ball_and_a_ball_at_the_batter_are_a_walk(int balls, bool atBatter)
    {
        Manager.nBallCount = balls;
        if (atBatter)
        {
            mound.Pitcher.pitchSelectFinish(PitchingArsenal.FASTBALL);
            mound.Pitcher.beanballSelect2();
            // The course is overwritten after beanballSelect2 has chosen one. Times the batter's
            // sign, -350 falls in the range where PitchingTests expects a pitch to hit him. Throw
            // can't be used here, as it would aim the pitch anew.
            mound.Pitcher.courseX = -350 * mound.Batter.sign;
            Manager.startMyPitch();
        }
        else
        {
            // At 150 the pitch is above the edge of 117, so it becomes the fourth ball.
            mound.Throw(0, 150);
        }

        MatchTable.RunUntil(() => Manager.playState == PlayState.PLAY_FIELDING_VIEW);
        Assert.True(Manager.field.run.bRunnerWalk);
        Assert.Equal((0, 1), (Manager.nBallCount, Manager.nFourballCount[Manager.offenseIndex]));
    }

    /// <summary>
    /// The count decides the case: a swing at the third strike gives NotOut, a fourth ball gives
    /// BaseOnBall, and any other miss here gives RunnerOnBase. The out count has to stay at the 1
    /// it starts with, even after the third strike.
    /// </summary>
    [Theory]
    [InlineData(2, 0, true, FieldParm.WildPitchCase.NotOut)]
    [InlineData(0, 3, false, FieldParm.WildPitchCase.BaseOnBall)]
    [InlineData(0, 0, false, FieldParm.WildPitchCase.RunnerOnBase)]
    public void A_ball_that_the_catcher_misses_stays_in_play(
        int strikes, int balls, bool swings, FieldParm.WildPitchCase expected)
    {
        (Manager.nStrikeCount, Manager.nBallCount) = (strikes, balls);
        mound.Throw(0, -200);
        // The miss is set once the ball is in the air, as Throw returns only after the release.
        mound.Pitcher.wildPitchType = WildPitchType.Far;
        if (swings)
            mound.Batter.SwingAction2();
        MatchTable.RunUntil(() => Manager.playState == PlayState.PLAY_FIELDING_VIEW, 5);
        Assert.Equal((expected, 1), (Manager.field.wildPitchCase, Manager.nOutCount));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_plate_appearance_comes_to_an_end(bool myTurn)
    {
        // Each seed plays another course of chance. The batter is done when the ball is in the
        // field or the lineup has moved on, and RunUntil limits the wait for either.
        for (var seed = 1u; seed <= 10; seed++)
        {
            var manager = new Mound(myTurn, seed).Manager;
            MatchTable.RunUntil(
                () => manager.playState == PlayState.PLAY_FIELDING_VIEW || BallPlayManager.Teams.GetLineupCount() > 0, 120);
        }
    }

    [Fact]
    public void A_report_that_never_comes_ends_the_pitch_all_the_same()
    {
        var pitching = new Mound(myTurn: false);
        pitching.Throw(0, 0);
        // With the mode switched on after the release, the match waits for the other player's
        // report, which this test never sends. The pitch down the middle must still count as a
        // strike.
        Mode.bPvpModeOrvane = true;
        MatchTable.RunUntil(() => pitching.Pitcher.pState == PitcherState._NONE, 13);
        Assert.Equal(1, pitching.Manager.nStrikeCount);
    }
}
