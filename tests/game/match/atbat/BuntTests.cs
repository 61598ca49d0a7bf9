/*
 * Covers a bunt from the choice of its purpose to the moment the bat meets the ball or is pulled
 * back. The mound is set up with the other side at bat, so the batter is a bot unless a test sets
 * bMyTurn. Tests either call one decision of the Batter directly or throw a pitch to a known spot
 * and run the match until bHitChecked, bBuntHit or the call shows the outcome.
 */
namespace LateInnings.Tests.Match;

public class BuntTests
{
    private readonly Mound mound = new(myTurn: false);

    private Batter Batter => mound.Batter;

    private BallPlayManager Manager => mound.Manager;

    [Theory]
    [InlineData(1, "1-3", SimulBuntType.SQUEEZE)]
    [InlineData(2, "--3", SimulBuntType.DRAG)]
    [InlineData(1, "12-", SimulBuntType.SACRIFY)]
    [InlineData(0, "---", SimulBuntType.DRAG)]
    public void Runners_and_outs_decide_what_a_bunt_is_for(int outs, string bases, SimulBuntType type)
    {
        Manager.nOutCount = outs;
        // The position in the string is the base, and any character but a dash puts a runner
        // there: "1-3" fills entries 0 and 2 and leaves 1 empty.
        for (var index = 0; index < 3; index++)
            Manager.field.run.bOnBase[index] = bases[index] != '-';
        Batter.getBuntDynamicResult();
        Assert.Equal(type, Batter.buntPreType);
    }

    [Fact]
    public void A_bunt_that_everybody_expects_fails()
    {
        (Batter.buntPreType, Batter.buntResult) = (SimulBuntType.SQUEEZE, SpecificBuntType.SQUEEZ_SUCCESS);
        // The planned result is a success, and the check has to turn it into the failure of the
        // same kind. The drag bunt below goes through the same change with bBunt set.
        Batter.buntMotionCheck();
        Assert.Equal(SpecificBuntType.SQUEEZ_FAIL, Batter.buntResult);
        (Batter.buntPreType, Batter.buntResult, Batter.bBunt) = (SimulBuntType.DRAG, SpecificBuntType.DRAG_SUCCESS, true);
        Batter.buntMotionCheck();
        Assert.Equal(SpecificBuntType.DRAG_FAIL, Batter.buntResult);
    }

    /// <summary>
    /// CallTests puts the edge of the zone at 93 sideways and 117 up or down. A pitch at 109 or 140
    /// is therefore a ball that the bat still reaches, while 124 is beyond it and gives None.
    /// </summary>
    [Theory]
    [InlineData(0, 0, BuntHitType.Normal)]
    [InlineData(109, 0, BuntHitType.Right)]
    [InlineData(-120, 0, BuntHitType.Left)]
    [InlineData(0, 140, BuntHitType.Up)]
    [InlineData(0, -140, BuntHitType.Down)]
    [InlineData(124, 0, BuntHitType.None)]
    public void A_squared_bat_reaches_a_little_beyond_the_zone(float x, float y, BuntHitType type)
    {
        Manager.bMyTurn = true;
        Batter.buntAnim();
        mound.Throw(x, y);
        MatchTable.RunUntil(() => Batter.bHitChecked, 3);
        Assert.Equal((type, type != BuntHitType.None), (Batter.buntHitType, Batter.bBuntHit));
    }

    [Theory]
    [InlineData(SimulBuntType.SQUEEZE, true)]
    [InlineData(SimulBuntType.SACRIFY, false)]
    public void A_bot_pulls_back_from_a_ball_unless_his_runner_is_coming_home(SimulBuntType type, bool isMet)
    {
        // At 109 the pitch is outside the zone but within reach of the bat, so only the bot's
        // decision can keep the two apart.
        mound.Throw(109, 0);
        Batter.buntAnim();
        Batter.buntPreType = type;
        // Either ending stops the wait: the bat was checked against the ball, or the bunt was
        // withdrawn and bBunt cleared. bBuntHit then tells which it was.
        MatchTable.RunUntil(() => Batter.bHitChecked || !Batter.bBunt, 3);
        Assert.Equal(isMet, Batter.bBuntHit);
    }

    [Fact]
    public void Who_lets_go_after_the_bunt_has_bunted()
    {
        Manager.bMyTurn = true;
        Batter.buntAnim();
        mound.Throw(0, 0);
        MatchTable.RunUntil(() => Batter.bBuntHit, 3);
        // The cancel is accepted, but the ball has already been met, so the batter has to stay in
        // the bunt.
        Assert.True(Batter.buntCancel());
        Assert.Equal(BatterState._BUNT, Batter.bState);
    }

    [Fact]
    public void The_other_players_bunt_is_decided_once_he_has_told()
    {
        mound.Throw(0, 0);
        Batter.buntAnim();
        // The mode changes only after the ball has left the hand, so the throw itself runs as in a
        // match against a bot.
        Mode.bPvpModeOrvane = Manager.bPvpPitchInfoSendCheck = true;
        MatchTable.RunUntil(() => mound.Pitcher.pState == PitcherState._FINISH, 3);
        World.Current.Run(30);
        // The pitch is over and half a second has passed, yet nothing may be decided before the
        // other player's BATTING_INFO arrives.
        Assert.False(Batter.bHitChecked);
        var told = new PvpBattingInfo { bBunt = true, ballPower = 10, angleZ = -20, buntHitType = BuntHitType.Normal };
        Manager.OnPlay(pvpmanager.BATTING_INFO, JsonUtils.Serialize(told));
        World.Current.Run(2);
        Assert.True(Batter.bBuntHit);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(200, false)]
    public void A_bot_bunts_strikes_only(float x, bool bunts)
    {
        (Batter.botBunt, Batter.aiSwingFlag, Batter.buntAdjustAngle) = (true, Batter.AISwingFlag.NoSwing, 35);
        mound.Throw(x, 0);
        // The two cases end differently: a bunted ball leads to the fielding view, while a pitch
        // left alone at 200 is called and adds one ball.
        if (bunts)
            MatchTable.RunUntil(() => Manager.playState == PlayState.PLAY_FIELDING_VIEW, 5);
        else
            mound.AwaitCall();
        Assert.Equal((bunts, bunts ? 0 : 1), (Batter.bBuntHit, Manager.nBallCount));
    }

    [Fact]
    public void A_bot_still_bunts_the_first_pitch_after_a_throw_to_a_base_and_no_later_one()
    {
        Batter.botBuntSet = true;
        Batter.setBatter();
        Batter.setBatter(); // the pitch is set up again
        Assert.Equal((true, Batter.AISwingFlag.NoSwing), (Batter.botBunt, Batter.aiSwingFlag));
        Assert.NotEqual(SpecificBuntType.NONE, Batter.buntResult);

        // One strike means that a pitch has been thrown since the bunt was planned, so setting up
        // the batter again must drop the plan.
        Manager.nStrikeCount = 1;
        Batter.setBatter();
        Assert.False(Batter.botBunt);
    }
}
