/*
 * Names the sounds for opening bags and showing cards, and builds each from noise sweeps, struck
 * materials and short phrases. The table pairs a name and a family with a function that makes the
 * mix. In a new Mix, each layer has a start in seconds, a gain in decibels and a pan. Many layers
 * pass through Full first, which brings them to the same strength, so their gains can be compared
 * directly.
 */
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Music;
using static LateInnings.SoundWorkshop.Blocks.Curve;
using static LateInnings.SoundWorkshop.Blocks.Materials;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>Bags that are opened and cards that rise from them, each moment on its own: the animation plays the tune.</summary>
public static class Openings
{
    public static readonly Recipe[] All =
    [
        new("Bag Fall Sound", Family.Moves, BagFall),
        new("Bag Bounce Sound", Family.Reward, BagBounce),
        new("Zipper Sound", Family.Reward, Zipper),
        new("OpenCard", Family.Reward, () => Rewards.Rise(0.22).Add(Screens.CardFlip(), 0.12).In(Space.Case, -10)),
        new("Card Appear Sound", Family.Reward, CardAppear),
        new("Card Move Sound", Family.Touch, () => Sweep(0.24, 900, 3800).In(Space.Case, -16)),
        new("Card Move Effect Sound", Family.Reward, CardMoveEffect),
        new("Card Stop Sound", Family.Touch, CardStop),
        new("Card Gage Sound", Family.Touch, CardGauge),
        new("Stats Appear Sound", Family.Touch, StatsAppear),
        new("Flash Sound", Family.Reward, Flash),
        new("White Effect Sound", Family.Reward, WhiteEffect),
        new("Effect Explode Sound", Family.Reward, Explode),
        new("Effect Scatter Sound", Family.Reward,
            () => Rewards.Sparkle("C8", "A7", "F7", "G7", "C7", "A6", "F6").In(Space.Hall, -6)),
        new("Musical effect", Family.Reward, MusicalEffect),
    ];

    private static Mix BagFall() => Sweep(0.42, 2600, 420).In(Space.Case, -16);

    // Leather, and things inside that come down a little later.
    private static Mix BagBounce() => new Mix(
        (BatAndBall.Punch(170, 80, 0.1), 0, -5, 0),
        (Mitt.Tuned(1.5).Struck(2.2, 0.7).Full(), 0, -2, 0),
        (Leather.Tuned(0.6).Struck(1.2, 1).Full(), 0.004, -2, 0.1),
        (BatBody.Tuned(1.6).Struck(0.8).Full(), 0.035, -13, -0.2),
        (Iron.Tuned(1.3).Struck(0.3).Full(), 0.05, -17, 0.25)).In(Space.Case, -12);

    // Tooth by tooth, faster and faster, and the stop at the end.
    private static Mix Zipper()
    {
        // The clicks, the hiss, the filter's path and the final stop all take their timing from
        // this one length.
        const double seconds = 0.55;
        var (teeth, phase) = (Through((0, 70), (seconds, 330)), 0.0);
        // The phase is carried from sample to sample, so this relies on Signal.Draw asking for the
        // samples in order, once each.
        var clicks = Signal.Draw(seconds, time =>
        {
            phase += teeth.At(time) / Signal.Rate;
            // Taking off 1 instead of setting 0 keeps the remainder, so the teeth don't drift from
            // their rate.
            phase -= phase < 1 ? 0 : 1;
            // The phase is smaller than one step just after it has wrapped, which gives one
            // single-sample click per tooth: at 70 teeth a second, about every 686 samples. The
            // random height keeps the teeth from sounding like a machine.
            return phase < teeth.At(time) / Signal.Rate ? Dice.Between(0.6, 1) : 0;
        });
        var rise = Through((0, 1900), (seconds, 4300));
        // The three spans of each Swell add up to the whole length, so clicks and hiss fade out
        // just as the iron stop strikes.
        return new Mix(
            (clicks.BandPass(rise, 1.6).Shape(Swell(0.04, seconds - 0.06, 0.02)).Full(), 0, 0, -0.2),
            (Noise.Pink(seconds).BandPass(rise * 0.6, 1).Shape(Swell(0.1, seconds - 0.15, 0.05)).Full(), 0, -12, 0.2),
            (Iron.Tuned(1.7).Ringing(0.4).Struck(0.25).Full(), seconds, -5, 0.2)).In(Space.Case, -16);
    }

    /// <summary>
    /// The chimes are a mix of their own, laid in at 0.14: the first sounds before the sweep ends,
    /// the second at 0.2, just as it is over.
    /// </summary>
    private static Mix CardAppear() => Sweep(0.2, 700, 3000).Add(new Mix(
        (Rewards.Chime("F5"), 0, -4, -0.1),
        (Rewards.Chime("C6"), 0.06, -2, 0.1)), 0.14).In(Space.Case, -8);

    private static Mix CardMoveEffect() =>
        Sweep(0.4, 600, 4200).Add(Rewards.Sparkle("A6", "C7", "F7"), 0.18, -9).In(Space.Hall, -9);

    /// <summary>
    /// Leather and punch land together, and the harder block follows 2 ms later, close enough to be
    /// heard as one blow.
    /// </summary>
    private static Mix CardStop() => new Mix(
        (Leather.Tuned(1.2).Struck(0.4, 1).Full(), 0, 0, 0),
        (Block.Tuned(0.9).Ringing(0.6).Struck(0.5).Full(), 0.002, -4, 0),
        (BatAndBall.Punch(190, 110, 0.05), 0, -4, 0)).Each(side => side.Driven(-2)).In(Space.Case, -14);

    // Runs up while the bar fills, and stays up.
    private static Mix CardGauge()
    {
        const int ticks = 14;
        var roll = new Mix();
        for (var i = 0; i < ticks; i++)
        {
            // The pitch climbs by equal ratios over nearly an octave: the last of the 14 ticks is
            // at 1.9 times the first.
            var tick = Block.Tuned(1.2 * Math.Pow(2, (double)i / ticks)).Ringing(0.6).Struck(0.35).Full();
            // Ticks change sides and grow from -5 to about -1.3 dB, the last one falling at 0.56
            // seconds. The result is not kept, so this relies on Add changing roll itself.
            roll.Add(tick, 0.6 * i / ticks, -5 + 4.0 * i / ticks, i % 2 == 0 ? -0.15 : 0.15);
        }

        // The hum rises an octave in the same 0.6 seconds as the ticks; the last 0.06 leave time
        // to fade.
        var hum = Tone.Reed(Through((0, Pitch.Hz("F4")), (0.6, Pitch.Hz("F5"))), 0.35, 0.66).Shape(Swell(0.1, 0.46, 0.1)).Full();
        return roll.Add(new Mix((hum, 0, -9, 0))).In(Space.Case, -16);
    }

    /// <summary>
    /// Three notes of a chord, 50 ms apart, move from one side to the other, each louder than the
    /// one before.
    /// </summary>
    private static Mix StatsAppear() => new Mix(
        (Screens.Tap("F5"), 0, -3, -0.2),
        (Screens.Tap("A5"), 0.05, -2, 0),
        (Screens.Tap("C6"), 0.1, 0, 0.2)).In(Space.Case, -13);

    /// <summary>
    /// Noise, first glass and punch strike at once; the second glass comes 10 ms later on the other
    /// side, which widens the flash.
    /// </summary>
    private static Mix Flash() => new Mix(
        (Noise.White(0.5).HighPass(Glide(1200, 5000, 0.3)).Shape(Decay(0.5, 0.002)).Full(), 0, -3, 0),
        (Glass.Tuned(Pitch.Hz("F6")).Struck(0.1).Full(), 0, -4, -0.2),
        (Glass.Tuned(Pitch.Hz("C7")).Struck(0.1).Full(), 0.01, -6, 0.2),
        (BatAndBall.Punch(160, 70, 0.15), 0, -7, 0)).In(Space.Hall, -8);

    /// <summary>
    /// The chord comes in at 0.45, before the 0.7 seconds given to the rise are over, so no gap
    /// opens between them.
    /// </summary>
    private static Mix WhiteEffect() =>
        Rewards.Rise(0.7).Add(Rewards.Light(1.2, "F4", "C5", "F5", "A5"), 0.45).In(Space.Hall, -8);

    private static Mix Explode() => Rewards.Blow(0).Add(Rewards.Sparkle("F7", "C7", "A6", "F6"), 0.06, -9).In(Space.Hall, -6);

    /// <summary>
    /// Three quarter-beat notes lead up to F6 at beat 0.75, where the brass chords enter too, about
    /// 0.36 seconds in at this tempo. The written rests fill each line to four beats, which Tune
    /// demands.
    /// </summary>
    private static Mix MusicalEffect() => new Tune(126)
        .Play(Strings.Vibraphone, 0, "F5/.25 A5/.25 C6/.25 F6/3.25", -2, 0.2)
        .Play(Winds.Trumpet, 0, "-/.75 A4+C5+F5!/1.25 -/2", -4, -0.1)
        .Play(Winds.Trombone, 0, "-/.75 F3+C4/1.25 -/2", -5, 0.15)
        .Played().In(Space.Hall, -7);

    /// <summary>Card or cloth through the air.</summary>
    private static Mix Sweep(double seconds, double from, double to)
    {
        // The arc is loudest halfway, with no hold. A path from low to high sounds like something
        // rising, the reverse, as in BagFall, like something falling.
        var (path, arc) = (Through((0, from), (seconds, to)), Swell(seconds * 0.5, 0, seconds * 0.5));
        // The second layer runs an octave higher on the other side. Squaring the arc makes it
        // narrower: where the first layer is at a half, this one is at a quarter, so the hiss
        // shows mostly in the middle.
        return new(
            (Noise.Pink(seconds).BandPass(path, 1.4).Shape(arc).Full(), 0, 0, -0.2),
            (Noise.White(seconds).BandPass(path * 2, 1).Shape(arc * arc).Full(), 0, -11, 0.2));
    }
}
