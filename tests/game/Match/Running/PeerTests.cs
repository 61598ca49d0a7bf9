/*
 * Plays the side of a match that waits for the other machine's calls at the bases. Begin sets up a
 * diamond in that mode, and the tests put calls into the manager's arrays, directly or through
 * HearTold, then watch the runner or take the call back out. Time passes by waiting on the diamond
 * or by stepping the world.
 */
namespace LateInnings.Tests.Match.Running;

/// <summary>The other player bats: his machine decides at the bases, and this one waits for its word.</summary>
public class PeerTests
{
    [Theory]
    [InlineData(BaseState.None, 1)] // after 6 s what this machine saw counts
    [InlineData(BaseState.Safe, 0)]
    [InlineData(BaseState.Out, 1)]
    public void A_call_that_never_comes_holds_nobody_up(BaseState told, int outs)
    {
        var play = Begin();
        play.Hit(15, -10, 20, groundCatcher: 5);
        play.Wait(3);
        play.HoldBallOn(0);
        play.Wait(0.5f);
        // The ball is held on the base, but without a word from the other side the runner stays
        // inactive.
        Assert.False(play.Batter.bRunnerActive);
        play.Manager.Pvp_BaseForceOut[0] = told;
        play.Wait(0.5f);
        Assert.Equal(told != BaseState.None, play.Batter.bRunnerActive);

        play.Manager.Pvp_BaseTagOut1[0] = told;
        // With the two half seconds above this makes 6.1 s since the ball was held, just past the
        // limit after which this machine's own view counts.
        play.Wait(5.1f);
        play.Settle();
        Assert.Equal(outs, play.Manager.nOutCount);
    }

    [Fact]
    public void The_copy_of_a_call_doesnt_decide_about_the_next_runner()
    {
        var match = Begin().Manager;
        match.HearTold(match.Pvp_BaseTagOut1, 2, BaseState.Out);
        Assert.Equal(BaseState.Out, match.TakeTold(match.Pvp_BaseTagOut1, 2));
        match.HearTold(match.Pvp_BaseTagOut1, 2, BaseState.Out);
        // The first take used the call up, and a repeat right after it is dropped, so it can't be
        // taken for the next runner's.
        Assert.Equal(BaseState.None, match.TakeTold(match.Pvp_BaseTagOut1, 2));

        // Just over a second later the same call counts as a new one.
        World.Current.Run(61);
        match.HearTold(match.Pvp_BaseTagOut1, 2, BaseState.Out);
        // A call for place 7 must neither throw nor disturb the one at 2.
        match.HearTold(match.Pvp_BaseTagOut1, 7, BaseState.Out);
        Assert.Equal(BaseState.Out, match.TakeTold(match.Pvp_BaseTagOut1, 2));
    }

    [Fact]
    public void A_late_word_still_sends_him_on()
    {
        var play = Begin();
        play.Hit(20, 10, 20);
        MatchTable.RunUntil(() => play.Batter.state == RunState.FIRSTBASE_SAFE);
        // The word comes when he already stands safe on first, and it must still set him running
        // to the next base.
        play.Manager.HearTold(play.Manager.Pvp_OneMore, 0, true);
        play.Wait(0.1f);
        Assert.Equal((RunState.MOVE, 1), (play.Batter.state, play.Batter.destPos));
    }

    private static Diamond Begin()
    {
        var play = new Diamond();
        (Mode.bPvpModeOrvane, play.Manager.bMyTurn) = (true, false);
        return play;
    }
}
