/*
 * Checks the flight of a pitch by itself, how long it takes and where it ends. One test prepares
 * PitchOrigin by hand and counts steps, the other throws through Mound, and both stop when
 * bZoneCheck reports that the ball has reached the zone.
 */
namespace LateInnings.Tests.Match;

public class FlightTests
{
    private readonly Mound mound = new(myTurn: true);

    private PitchOrigin Flight => mound.Pitcher.pitch.pitchOrigin;

    [Theory]
    [InlineData(100, 1.43f)]
    [InlineData(140, 1.02f)]
    [InlineData(150, 0.86f)]
    public void Faster_pitches_arrive_sooner(int speed, float seconds)
    {
        mound.Pitcher.pitchSelectFinish(PitchingArsenal.FASTBALL);
        // The speed is set after the choice of pitch and before setPitcher, so that the flight is
        // worked out from this value.
        mound.Pitcher.curBallSpeed = speed;
        Flight.setPitcher(mound.Pitcher);
        Flight.setVector();
        var steps = 0;
        for (; !Flight.bZoneCheck; steps++)
            World.Current.Run(1);

        Assert.Equal(seconds, Flight.perfectTime, 0.01f);
        // The flight must really last as long as perfectTime says: 1.02 seconds are about 61
        // steps, and the leeway is not quite two.
        Assert.Equal(seconds, steps / 60f, 0.03f);
    }

    [Theory]
    [InlineData(PitchingArsenal.FASTBALL, false)]
    [InlineData(PitchingArsenal.CURVE, true)]
    [InlineData(PitchingArsenal.SLIDER, true)]
    [InlineData(PitchingArsenal.CHANGEUP, true)]
    [InlineData(PitchingArsenal.TWOSEAM, true)]
    [InlineData(PitchingArsenal.KNUCKLE, true)]
    public void A_pitch_breaks_and_still_comes_where_it_was_aimed(PitchingArsenal ball, bool breaks)
    {
        mound.Throw(40, -60, ball);
        var (straightX, straightY) = (mound.Pitcher.courseX, mound.Pitcher.courseY);
        MatchTable.RunUntil(() => Flight.bZoneCheck, 3);

        // The course leaves out the break, so it equals the aim (40, -60) for a straight ball
        // only. Adding 60 to straightY gives its distance from -60.
        Assert.Equal(breaks, Math.Abs(straightX - 40) + Math.Abs(straightY + 60) > 1);
        var leeway = ball == PitchingArsenal.KNUCKLE ? 12f : 8f; // a knuckleball drifts by a random amount of its own
        Assert.Equal(40, mound.Pitcher.getCurrentZoneX(0), leeway);
        Assert.Equal(-60, mound.Pitcher.getCurrentZoneY(0), leeway);
        Assert.Equal(mound.Pitcher.preArriveX, mound.Pitcher.getCurrentZoneX(0), leeway);
    }
}
