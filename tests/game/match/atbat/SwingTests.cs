/*
 * Checks a swing from its timing and contact to the ball in the field, and how a bot decides to
 * offer and whether it meets the ball. Some tests call one check of Batter or BattingMechanism
 * with set values, while others throw through Mound and swing at a chosen moment of the flight. A
 * swing needs both the right time and the right place, so either one alone must end in a strike.
 * The player is at bat unless bMyTurn is changed.
 */
namespace LateInnings.Tests.Match;

public class SwingTests
{
    private readonly Mound mound = new(myTurn: true);

    private Batter Batter => mound.Batter;

    /// <summary>
    /// The offset is added to the perfect moment, so negative means early. Five hundredths either
    /// way still meet the ball, while 0.101 early and 0.081 late don't.
    /// </summary>
    [Theory]
    [InlineData(-0.101f, BattingTiming.VERY_EARLY, false)]
    [InlineData(-0.05f, BattingTiming.EARLY, true)]
    [InlineData(-0.028f, BattingTiming.JUST_EARLY, true)]
    [InlineData(0, BattingTiming.PERFECT, true)]
    [InlineData(0.05f, BattingTiming.LATE, true)]
    [InlineData(0.081f, BattingTiming.TOO_LATE, false)]
    public void A_swing_is_early_right_or_late(float off, BattingTiming timing, bool meets)
    {
        Assert.Equal(meets, Batter.timingCheck(Batter._PERFECT_TIMING + off));
        Assert.Equal(timing, Batter.timing);
    }

    /// <summary>
    /// Being 50 off sideways gives a weak hit, BAD on one side and JAMMED on the other. An offset
    /// of -30 in height misses altogether, and HUT_SWING is the only result here for which
    /// contactCheck returns false.
    /// </summary>
    [Theory]
    [InlineData(5, 5, BattingContact.SOLID)]
    [InlineData(0, 10, BattingContact.GOOD)]
    [InlineData(30, 10, BattingContact.NORMAL)]
    [InlineData(50, 10, BattingContact.BAD)]
    [InlineData(-50, 10, BattingContact.JAMMED)]
    [InlineData(0, -30, BattingContact.HUT_SWING)]
    public void The_middle_of_the_bat_hits_best(float x, float y, BattingContact contact)
    {
        Batter.battingAdjustFinish(false);
        (Batter.battingOffsetX, Batter.battingOffsetY) = (x, y);
        Assert.Equal(contact != BattingContact.HUT_SWING, Batter.contactCheck());
        Assert.Equal(contact, Batter.contact);
    }

    [Theory]
    [InlineData(0.925f, 0, true)]
    [InlineData(0.7f, 0, false)]
    [InlineData(0.925f, 60, false)]
    public void A_ball_flies_when_time_and_place_are_right(float rate, float height, bool flies)
    {
        mound.Throw(0, height);
        // The hit rate grows as the ball comes closer. At 0.925 the time is right, at 0.7 it is
        // too early. The pitch at height 60 is met in time but passes the bat, which stays in the
        // middle.
        MatchTable.RunUntil(() => mound.Pitcher.getHitRate() >= rate, 3);
        Assert.True(Batter.SwingAction2());
        // A second swing is refused while the first is still going on.
        Assert.False(Batter.SwingAction2());
        World.Current.Run(2);
        Assert.Equal(flies, mound.Pitcher.pitch.pitchOrigin.bBallHit);
        if (flies)
        {
            MatchTable.RunUntil(() => mound.Manager.playState == PlayState.PLAY_FIELDING_VIEW, 5);
            Assert.True(mound.Manager.field.ballPower > 10);
        }
        else
        {
            mound.AwaitCall();
            Assert.Equal(1, mound.Manager.nStrikeCount);
        }
    }

    [Fact]
    public void A_ball_that_is_met_as_it_reaches_the_mitt_flies()
    {
        mound.Throw(0, 0);
        // The swing starts only when the pitch counts as finished, the last moment at which it
        // could also be called a strike. The count at the end shows that the hit took the place of
        // the call.
        MatchTable.RunUntil(mound.Pitcher.checkPitchFinish, 3);
        Batter._LATE_TIMING = 2; // he has an eye for late pitches
        Assert.True(Batter.SwingAction2());
        MatchTable.RunUntil(() => mound.Manager.playState == PlayState.PLAY_FIELDING_VIEW, 5);
        Assert.Equal(0, mound.Manager.nStrikeCount);
    }

    [Theory]
    [InlineData(0, 75, 100)]
    [InlineData(100, 86.1f, 97)]
    [InlineData(-108.5f, 45, 120)]
    public void A_pitch_finds_the_bat_as_the_player_drew_it(float drag, float width, int power)
    {
        var zone = BallPlayManager.Hud.Control.zone;
        (Batter.bPowerBatting, Batter.batRealSizeX, Batter.contact_good) = (true, 1, 0); // left by the other side's batter
        zone.batterCursorX = 80; // where the last swing ended
        // Getting ready for the pitch must replace the values left above: the contact goes from 0
        // to 0.15 and the cursor from 80 to 0.
        mound.Manager.Event_PitchReady(false);
        mound.AwaitClock();
        // The drag comes after the reset, which would otherwise undo it. Without a drag the bat is
        // 75 wide with power 100; at 100 it grows to 86.1 and loses 3, and at -108.5 it shrinks to
        // 45 and gains 20.
        Batter.adjust_Batting_Power_Angle(0, drag);
        MatchTable.RunUntil(() => mound.Pitcher.bRelease);
        Assert.Equal((width, 0.15f, 0), (MathF.Round(Batter.batRealSizeX, 1), Batter.contact_good, zone.batterCursorX));
        Assert.Equal(power, Batter.lastPowerBonus);
    }

    [Theory]
    [InlineData(93, 117, false)]
    [InlineData(94, 118, true)]
    public void Only_a_pitch_beyond_the_edge_is_a_bad_one_to_hit(float x, float y, bool isBad)
    {
        mound.Throw(x, y);
        Batter.hitCheck();
        // Near and far count alike here, since the test only asks that a pitch is either a strike
        // or a bad ball. The pitch at (94, 118) is past both edges, so it is a high one too.
        Assert.Equal((!isBad, isBad, isBad), (Batter.bStrkeSwing, Batter.bBadballSwingFar || Batter.bBadballSwingNear,
            Batter.bBadballSwingHigh));
    }

    [Fact]
    public void Swings_before_the_pitch_are_only_practice()
    {
        Assert.False(Batter.SwingAction2());
        // The batter is seen to swing, but without a pitch it isn't counted as a try.
        Assert.Equal((true, 0), (Batter.bSwing, mound.Manager.fTotalSwingTry));
        World.Current.Run(70);
        Assert.False(Batter.bSwing);
    }

    [Fact]
    public void A_bot_hits_harder_what_it_keeps_seeing()
    {
        var powers = new List<float>();
        foreach (var myTurn in new[] { false, true })
        {
            mound.Manager.bMyTurn = myTurn;
            // The counts of the first round are cleared, so both rounds see exactly four curves.
            // The bot, who bats when bMyTurn is false, ends at 1.088, and the player stays at 1.
            Array.Clear(Batter.typePitchNum);
            for (var pitch = 0; pitch < 4; pitch++)
                Batter.setDuplicatePitchCheck(PitchingArsenal.CURVE);
            powers.Add(Batter.powerCoef3);
        }

        Assert.Equal([1.088f, 1], powers);
    }

    /// <summary>
    /// For a missed pitch the bot goes by bStrikeCheck alone. The steal sign keeps him from
    /// swinging even at a strike.
    /// </summary>
    [Theory]
    [InlineData(MissControlType.MissBall, false, true, true)]
    [InlineData(MissControlType.MissBall, false, false, false)]
    [InlineData(MissControlType.None, true, true, false)] // his runner is about to steal
    public void A_bot_knows_when_to_swing(MissControlType miss, bool steals, bool isStrike, bool swings)
    {
        mound.Manager.bMyTurn = false;
        mound.Pitcher.missControlType = miss;
        (mound.Manager.field.run.bStealSignOn, Batter.bStrikeCheck) = (steals, isStrike);
        Assert.Equal(swings, Batter.aiDecideSwing());
    }

    /// <summary>
    /// The last number is how many of 1000 pitches he should swing at. Three balls halve his offers
    /// at a PinPoint strike from 450 to 225, and two strikes raise those at a Normal ball from 100
    /// to 500.
    /// </summary>
    [Theory]
    [InlineData(ControlValue.Miss, true, 0, 0, 1000)]
    [InlineData(ControlValue.Miss, false, 0, 2, 0)]
    [InlineData(ControlValue.PinPoint, true, 0, 0, 450)]
    [InlineData(ControlValue.PinPoint, true, 3, 0, 225)]
    [InlineData(ControlValue.Normal, false, 0, 0, 100)]
    [InlineData(ControlValue.Normal, false, 0, 2, 500)]
    public void A_bot_offers_by_place_and_count(ControlValue control, bool isStrike, int balls, int strikes, int swings)
    {
        var offered = Enumerable.Range(0, 1000).Count(
            _ => BattingMechanism.checkSwingDecide((int)control, 600, 600, isStrike, balls, strikes, false));
        // As a double, the last argument is a tolerance of 60 swings; an int would be read as a
        // number of decimal places.
        Assert.Equal(swings, offered, 60.0);
    }

    [Theory]
    [InlineData(100, 1000, true, false)]
    [InlineData(600, 600, true, true)]
    [InlineData(900, 100, false, false)] // nobody reaches so far
    public void A_bot_meets_what_it_is_good_enough_for(int skill, int pitch, bool isStrike, bool meets)
    {
        // All 100 tries must agree, so these cases have to be certain and not just likely. Even a
        // skill of 900 against 100 misses when the pitch isn't a strike.
        for (var swing = 0; swing < 100; swing++)
        {
            var contact = BattingMechanism.getConctactResult(false, isStrike, pitch, skill);
            Assert.Equal(meets, contact != BattingContact.HUT_SWING);
        }
    }
}
