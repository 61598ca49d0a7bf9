/*
 * Builds the sounds of bat, mitt, glove, grass and wall by laying struck materials and filtered
 * noise over one another. Each recipe in the table carries a name, a family and a function, so
 * nothing is computed until that function is called. A layer in a Mix is a sound, its start in
 * seconds, its level and its side; a layer in Signal.Sum has no side. Crack, Punch, Grass and
 * Rattle make the parts that the other methods place, and ClockAndGauge borrows Punch.
 */
using LateInnings.SoundWorkshop.Blocks;
using static LateInnings.SoundWorkshop.Blocks.Materials;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>Wood, leather, grass and clay.</summary>
public static class BatAndBall
{
    /// <summary>
    /// The recipe names and the method names do not line up: the recipe GoodHit is made by
    /// PlainHit, while the method GoodHit makes BigHit2. Go by the pairs here when one hit has to
    /// change. The three mitts are one method with three settings.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("BatMount", Family.Ball, BatMount),
        new("SmallHit", Family.Bat, WeakHit),
        new("GoodHit", Family.Bat, PlainHit),
        new("BigHit2", Family.Bat, GoodHit),
        new("BigHit1", Family.Bat, HomeRunHit),
        new("Mitt_New1", Family.Ball, () => BallInMitt(pop: 0, depth: 0, tuning: 1)),
        new("Mitt_New2", Family.Ball, () => BallInMitt(pop: -3, depth: 2, tuning: 0.88)),
        new("Mitt_New3", Family.Ball, () => BallInMitt(pop: 2, depth: -3, tuning: 1.12)),
        new("CatchSound", Family.Ball, BallInGlove),
        new("GroundBall", Family.Ball, BallOnGrass),
        new("ball_on_wall", Family.Ball, BallOnWall),
    ];

    /// <summary>
    /// The noise climbs from 500 to 1500 in 0.16 seconds and swells for 0.14, so it leads into the
    /// first knock at 0.15. The second knock follows at 0.235. Move one of these times and the rush
    /// no longer ends in the blow.
    /// </summary>
    private static Mix BatMount() => new Mix(
        (Noise.Pink(0.22).BandPass(Curve.Through((0, 500), (0.16, 1500)), 1.2)
            .Shape(Curve.Swell(0.14, 0, 0.06)).Full(), 0, -16, -0.2),
        (BatBody.Tuned(1.5).Struck(1.2).Full(), 0.15, -5, 0),
        (Block.Tuned(0.8).Struck(0.5).Full(), 0.151, -7, 0.05),
        (Leather.Struck(1.5, 0.8).Full(), 0.235, -8, 0.1),
        (BatBody.Tuned(1.2).Struck(1.8).Full(), 0.237, -6, 0.1)).In(Space.Ballpark, -12);

    // Off the handle: the bat bends and stings, hardly any crack.
    private static Mix WeakHit() => new Mix(
        (BatBody.Tuned(1.06).Struck(1.4).Full(), 0, 0, 0),
        (BatBody.Tuned(1.31).Struck(1.0, 0.5).Full(), 0.006, -7, 0),
        (Crack(0.66, 0.7, 0.6), 0, -2, 0)).Each(side => side.Driven(-12)).In(Space.Ballpark, -12);

    /// <summary>
    /// From WeakHit to HomeRunHit the crack is tuned higher, 0.66, 0.84, 1 and 1.08, and its
    /// contact gets shorter, 0.6, 0.4, 0.28 and 0.2. The park's level climbs from -12 to -3. Keep
    /// these in step, or the hits lose their order of strength.
    /// </summary>
    private static Mix PlainHit() => new Mix(
        (BatBody.Struck(1.1).Full(), 0, -9, 0),
        (Crack(0.84, 0.85, 0.4), 0, 0, 0)).Each(side => side.Driven(-12)).In(Space.Ballpark, -9);

    /// <summary>
    /// The wooden body drops to -12 here, and a Punch gives the weight instead.
    /// </summary>
    private static Mix GoodHit() => new Mix(
        (BatBody.Ringing(0.9).Struck(1.0).Full(), 0, -12, 0),
        (Crack(1, 1, 0.28), 0, 0, 0),
        (Punch(200, 95, 0.07), 0, -10, 0)).Each(side => side.Driven(-12)).In(Space.Ballpark, -6);

    // The sweet spot: the bat hardly bends, all goes into the crack, and the whole park answers.
    private static Mix HomeRunHit() => new Mix(
        (Crack(1.08, 1.25, 0.2), 0, 0, 0),
        (Crack(0.5, 1.3, 0.5), 0.0006, -6, 0),
        (Punch(180, 62, 0.14), 0, -8, 0)).Each(side => side.Driven(-11)).In(Space.Ballpark, -3);

    /// <summary>
    /// Barrel and ball in the same thousandth of a second: too many tones for one to be heard, and the first of it the
    /// strongest.
    /// </summary>
    private static Signal Crack(double tuning, double length, double contact)
    {
        var barrel = BatBarrel.Tuned(tuning).Ringing(length);
        // Three barrels, tuned slightly apart and started 0.3 thousandths of a second from each
        // other, blur the pitch. The filters follow the tuning: at 1.08 the bell sits at 3132. The
        // last curve starts at 2.6 times the level, is near 1.6 after 1.5 thousandths and almost 1
        // after 5.
        return Signal.Sum(
            (barrel.Struck(contact, 0.4).Full(), 0, 0),
            (barrel.Tuned(1.08).Sibling(0.05).Struck(contact, 0.4).Full(), 0.0003, -2),
            (barrel.Tuned(0.92).Sibling(0.05).Struck(contact, 0.4).Full(), 0.0006, -3),
            (Noise.White(0.03).BandPass(2300 * tuning, 0.6).Shape(Curve.Decay(0.024 * length)).Full(), 0, -3),
            (Noise.White(0.003).HighPass(2000 * tuning).Shape(Curve.Decay(0.003)).Full(), 0, -5))
                .Bell(2900 * tuning, 6, 0.6).Shape(new Curve(time => 1 + (1.6 * Math.Exp(-time / 0.0015)))).Full();
    }

    /// <summary>
    /// Depth moves only the mitt, pop only the first leather and the noise. With pop -3 and depth 2
    /// the mitt stands at 0, the leather at -4 and the noise at -6. The late leather keeps its -10
    /// whatever is passed.
    /// </summary>
    private static Mix BallInMitt(double pop, double depth, double tuning) => new Mix(
        (Mitt.Tuned(tuning).Struck(2.2).Full(), 0, -2 + depth, 0),
        (Leather.Tuned(tuning).Sibling(0.03).Struck(0.35, 1).Full(), 0, -1 + pop, 0),
        (Noise.White(0.03).BandPass(1500 * tuning, 0.8).Shape(Curve.Decay(0.022)).Full(), 0.0005, -3 + pop, 0),
        (Leather.Tuned(0.8 * tuning).Struck(0.9, 1).Full(), 0.0075, -10, 0.05)).Each(side => side.Driven(-10))
            .In(Space.Ballpark, -8);

    private static Mix BallInGlove() => new Mix(
        (Mitt.Tuned(1.35).Ringing(0.7).Struck(2.4).Full(), 0, -4, 0),
        (Leather.Tuned(0.85).Struck(0.45, 1).Full(), 0, -3, 0),
        (Noise.White(0.02).BandPass(1900, 0.7).Shape(Curve.Decay(0.02)).Full(), 0, -9, 0),
        (Leather.Tuned(0.7).Struck(1.2, 1).Full(), 0.013, -12, 0)).Each(side => side.Driven(-5)).In(Space.Ballpark, -7);

    /// <summary>
    /// The grass comes in 0.004 seconds late and runs for 0.16, longer than the 0.09 of the thud,
    /// so the rustle is what remains.
    /// </summary>
    private static Mix BallOnGrass() => new Mix(
        (Punch(210, 95, 0.09), 0, -2, 0),
        (Mitt.Tuned(1.9).Struck(2).Full(), 0, -3, 0),
        (Noise.Pink(0.05).BandPass(700, 0.6).Shape(Curve.Decay(0.045, 0.001)).Full(), 0, -3, 0),
        (Grass(0.16), 0.004, -11, 0.1)).In(Space.Ballpark, -14);

    private static Mix BallOnWall() => new Mix(
        (PaddedWall.Struck(3).Full(), 0, 0, 0),
        (Noise.White(0.04).BandPass(900, 0.7).Shape(Curve.Decay(0.045)).Full(), 0, -5, 0),
        (Rattle(0.35), 0.012, -19, 0.2)).In(Space.Ballpark, -3);

    /// <summary>The push of air that one feels more than hears.</summary>
    public static Signal Punch(double from, double to, double seconds) =>
        Tone.Sine(Curve.Glide(from, to, seconds * 0.5), seconds).Shape(Curve.Decay(seconds, 0.0015)).Full();

    private static Signal Grass(double seconds) => Signal.Sum(
        (Noise.Grains(Curve.Glide(1800, 100, seconds), seconds).BandPass(3600, 0.8), 0, 8),
        (Noise.White(seconds).BandPass(4200, 0.6), 0, -18)).Shape(Curve.Decay(seconds, 0.01)).Full();

    /// <summary>
    /// The iron is struck by a stream of grains, not by one contact. The grains thin out from 160
    /// to 5, so the rattle comes to rest by itself.
    /// </summary>
    private static Signal Rattle(double seconds) =>
        Iron.Struck(Noise.Grains(Curve.Glide(160, 5, seconds), seconds).LowPass(5000)).Full();
}
