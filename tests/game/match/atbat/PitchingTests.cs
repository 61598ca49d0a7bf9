/*
 * Checks what the pitching side decides before the ball flies: the kind of pitch, its speed, its
 * course and how far it strays from the aim. A pitch takes shape in order, with pitchSelectFinish
 * fixing the kind and its break, pitchControlFinish the course, and startMyPitch setting the
 * pitcher off. Choices that depend on chance are repeated hundreds of times and checked by their
 * range. The last tests check that the pitcher still throws when his animation or a pause gets in
 * the way.
 */
using System.Numerics;

namespace LateInnings.Tests.Match;

public class PitchingTests
{
    private readonly Mound mound = new(myTurn: false);

    private Pitcher Pitcher => mound.Pitcher;

    [Theory]
    [InlineData(PitchingArsenal.CURVE)]
    [InlineData(PitchingArsenal.SLIDER)]
    public void Another_player_is_told_where_the_pitch_arrives(PitchingArsenal ball)
    {
        Pitcher.pitchSelectFinish(ball);
        Pitcher.pitchControlFinish(UserControlValue.Perfect, 60, -80);
        Mode.bPvpModeOrvane = true;
        mound.Manager.startMyPitch();
        // The course is where the ball would go without its break, so the two together give the
        // place of arrival. They are kept before the pitch is set up again below.
        var (x, y) = (Pitcher.courseX + Pitcher.preHenkaX, Pitcher.courseY + Pitcher.preHenkaY);

        Pitcher.setPitchSystem();
        Pitcher.pitch.startPitch();
        Assert.Equal(x, Pitcher.pitch.pitchOrigin.getArriveZoneX(Zone.STRIKE_ZONE_WIDTH), 0.05f);
        Assert.Equal(y, Pitcher.pitch.pitchOrigin.getArriveZoneY(Zone.STRIKE_ZONE_HEIGHT), 0.05f);
    }

    [Theory]
    [InlineData(UserControlValue.Perfect, 0, 10)]
    [InlineData(UserControlValue.Good, 10, 37)]
    [InlineData(UserControlValue.Normal, 30, 65)]
    [InlineData(UserControlValue.Bad, 30, 65)]
    public void A_better_release_comes_closer_to_the_aim(UserControlValue control, int nearest, int farthest)
    {
        Pitcher.pitchSelectFinish(PitchingArsenal.CURVE);
        // This is the course that brings the curve to (50, -80): the aim less the break. Distances
        // are measured from here, because pitchControlFinish leaves the break out of the course.
        var target = new Vector2(50 - Pitcher.preHenkaX, -80 - Pitcher.preHenkaY);
        var distances = Enumerable.Range(0, 500).Select(_ =>
        {
            Pitcher.pitchControlFinish(control, 50, -80);
            return Vector2.Distance(target, new Vector2(Pitcher.courseX, Pitcher.courseY));
        }).ToList();

        // The closest and the farthest of 500 draws must come within 3 of the limits, so the test
        // also fails when the spread becomes too narrow. The 0.02 allows for rounding.
        Assert.InRange(distances.Min(), nearest - 0.02f, nearest + 3);
        Assert.InRange(distances.Max(), farthest - 3, farthest + 0.02f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_pitch_that_slips_misses_the_zone_or_hits_the_batter(int side)
    {
        mound.Batter.sign = side;
        // The setting is static and shared with other tests, which is why it goes back to 0 after
        // the loop.
        PitchingMechanism.USER_HITBYPITCH_PER = 10;
        var seen = new HashSet<MissControlType>();
        for (var pitch = 0; pitch < 400; pitch++)
        {
            Pitcher.pitchSelectFinish(PitchingArsenal.FASTBALL);
            Pitcher.pitchControlFinish(UserControlValue.Miss, 0, 0);
            seen.Add(Pitcher.missControlType);
            // Multiplying by the side mirrors the course, so one set of ranges serves both:
            // negative is towards the batter, positive away from him.
            var (x, y) = (Pitcher.courseX * side, Pitcher.courseY);
            // Each pair says whether the course is where this kind of miss belongs and whether it
            // must hit the batter. All four ranges lie outside the zone of 93 by 117, and any
            // other kind of miss fails the test.
            var (isThere, hits) = Pitcher.missControlType switch
            {
                MissControlType.Far => (x is >= 263 and < 293 && Math.Abs(y) <= 50, false),
                MissControlType.Near => (x is > -373 and <= -343 && Math.Abs(y) <= 50, true),
                MissControlType.Up => (Math.Abs(x) <= 100 && y is >= 237 and < 267, false),
                MissControlType.Down => (Math.Abs(x) <= 100 && y is > -267 and <= -237, false),
                _ => (false, false),
            };
            Assert.True(isThere, $"{Pitcher.missControlType}: {x}, {y}");
            Assert.Equal(hits, Pitcher.hitByPitchStep == 1 && Pitcher.pitch.pitchOrigin.bHitByPitched);
        }

        PitchingMechanism.USER_HITBYPITCH_PER = 0;
        // All four kinds have to turn up within the 400 pitches, or a range above would go
        // unchecked.
        Assert.Equal(4, seen.Count);
    }

    /// <summary>
    /// Only the rim of the zone counts as hard: (100, 0) is an edge and (-100, 110) a corner. The
    /// middle and places well outside, such as 131, are both Normal.
    /// </summary>
    [Theory]
    [InlineData(100, 0, ControlValue.BoarderLine)]
    [InlineData(-100, 110, ControlValue.PinPoint)]
    [InlineData(0, 0, ControlValue.Normal)]
    [InlineData(131, 0, ControlValue.Normal)]
    [InlineData(60, -160, ControlValue.Normal)]
    public void Corners_and_edges_are_the_hardest_to_hit(float x, float y, ControlValue place) =>
        Assert.Equal(place, PitchingMechanism.getTargetValue(x, y));

    [Theory]
    [InlineData(PitchingArsenal.FASTBALL, 158)]
    [InlineData(PitchingArsenal.H_SLIDER, 148)]
    [InlineData(PitchingArsenal.CURVE, 135)]
    [InlineData(PitchingArsenal.KNUCKLE, 101)]
    public void Each_pitch_has_a_speed_of_its_own(PitchingArsenal ball, int speed)
    {
        // With the same rating for all pitches, only the kind of pitch can make the speeds differ.
        Array.Fill(Pitcher.pPitcher.ballValue, 1200);
        Assert.Equal(speed, Pitcher.getBallSpeedValue((int)ball));
    }

    [Fact]
    public void Bots_aim_into_the_zone_or_just_beside_it()
    {
        for (var pitch = 0; pitch < 300; pitch++)
        {
            var isStrike = pitch % 2 == 0;
            foreach (var control in new[] { UserControlValue.Perfect, UserControlValue.Good, UserControlValue.Normal })
            {
                // The break handed to getCourse isn't part of the result, so it is added back to
                // get the place of arrival. The remainders by 2 and 3 bring up all four pairs of
                // the two flags.
                var course = PitchingMechanism.getCourse(control, 12, -7, isStrike, pitch % 3 == 0, false) + new Vector2(12, -7);
                Assert.Equal(isStrike, Zone.Contains(course.X, course.Y));
                // A ball may miss by a little only: 123 is 30 beyond the edge of the zone.
                Assert.InRange(Math.Abs(course.X), 0, 123);
            }
        }
    }

    [Fact]
    public void A_pitch_out_goes_away_from_the_batter_and_counts_for_one_pitch()
    {
        foreach (var side in new[] { 1, -1 })
        {
            (mound.Batter.sign, mound.Batter.bLeft) = (side, false); // as with somebody who bats from both sides
            mound.Manager.pitchout_Pitch();
            // The batter stands on the negative side once the course is multiplied by his sign, so
            // 250 times the sign is away from him.
            Assert.Equal((250 * side, true), (Pitcher.courseX, Pitcher.bPitchOut));
            // Setting up the following pitch has to clear the mark, or that one would be a
            // pitch-out as well.
            Pitcher.setPitch();
            Assert.False(Pitcher.bPitchOut);
        }
    }

    [Theory]
    [InlineData(PitchingArsenal.RISING, PitchingArsenal.RISING)]
    [InlineData(PitchingArsenal.NONE, PitchingArsenal.FASTBALL)]
    public void Who_has_no_breaking_ball_throws_what_he_has(PitchingArsenal only, PitchingArsenal thrown)
    {
        var player = Pitcher.pPitcher;
        Array.Fill(player.ballType, PitchingArsenal.NONE);
        // With NONE in the first place too, the player has no pitch at all, and each of the three
        // choices must fall back on a fastball.
        player.ballType[0] = only;
        Assert.Equal(thrown, PitchingMechanism.getSelecteBallByBreakingBall(player, 0));
        Assert.Equal(thrown, PitchingMechanism.getSelecteBallByRandom(player));
        Assert.Equal(thrown, PitchingMechanism.getSelecteBallMostPowerful(player, 1));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // it breaks off before the ball has left his hand
    public void A_pitch_is_thrown_though_the_wind_up_fails(bool hasNone)
    {
        if (hasNone)
            Pitcher.anim.Data = null;
        Begin();
        MatchTable.RunUntil(() => Pitcher.pState == PitcherState._PITCHING, 3);
        World.Current.Run(30);
        // Clearing the state half a second into the throw stops the animation, so its release can
        // no longer be counted on. The ball must leave the hand within the time limit even so.
        Pitcher.anim.State.Clear();
        MatchTable.RunUntil(() => Pitcher.bRelease, 12);
    }

    [Fact]
    public void A_pitch_that_a_pause_held_up_is_thrown_after_it()
    {
        Mode.bPauseGame = true;
        Begin();
        World.Current.Run(120);
        // After two seconds of pause the pitcher hasn't begun, although startMyPitch was called.
        // The request must be kept until setResume.
        Assert.Equal(PitcherState._GET_SIGN, Pitcher.pState);
        Pitcher.setResume();
        MatchTable.RunUntil(() => Pitcher.bRelease, 5);
    }

    /// <summary>
    /// Does the same as Mound.Throw up to the start, but returns without waiting for the release,
    /// so that a test can step in before it.
    /// </summary>
    private void Begin()
    {
        Pitcher.pitchSelectFinish(PitchingArsenal.FASTBALL);
        Pitcher.pitchControlFinish(UserControlValue.Good, 0, 0);
        mound.Manager.startMyPitch();
    }
}
