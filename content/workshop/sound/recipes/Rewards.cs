/*
 * Composes the reward sounds from struck materials, brass and noise. Each part of a mix carries
 * its start in seconds, its level and its place between left and right; a mix added to another
 * gets a start of its own, so nested starts add up. All holds functions, so listing the recipes
 * composes nothing yet. Builders such as Chime, Sparkle and Blow return their sound without a
 * space, and the recipe puts the whole into one with In. Standings builds on them and on Rise, so
 * changes are heard there too.
 */
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Music;
using static LateInnings.SoundWorkshop.Blocks.Curve;
using static LateInnings.SoundWorkshop.Blocks.Materials;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>Everything that is won. The rarer it is, the longer it takes and the more of the band joins in.</summary>
public static class Rewards
{
    /// <summary>
    /// The three coins climb in whole tones: 1.122 is about 2^(2/12) and 1.26 about 2^(4/12), two
    /// and four semitones above the first.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("coin_1", Family.Reward, () => Coin(1)),
        new("coin_2", Family.Reward, () => Coin(1.122)),
        new("coin_3", Family.Reward, () => Coin(1.26)),
        new("Coins Absorb Sound", Family.Reward, CoinsFly),
        new("FieldBonus Absorb Sound", Family.Reward, () => Sparkle("C6", "F6", "C7").In(Space.Case, -6)),
        new("Trophy Absorb Sound", Family.Reward, Trophy),
        new("card_reveal_common", Family.Reward, RevealCommon),
        new("card_reveal_rare", Family.Reward, RevealRare),
        new("card_reveal_hero", Family.Reward, RevealHero),
        new("card_reveal_legend", Family.Reward, RevealLegend),
        new("level_up", Family.Reward, LevelUp),
        new("Bag Land Sound", Family.Reward, ChestDrop),
        new("chest_open", Family.Reward, ChestOpen),
        new("Arrow Bounce Sound", Family.Reward, () => new Mix((Chime("A5"), 0, -3, -0.1), (Chime("D6"), 0.085, 0, 0.1))
            .In(Space.Case, -8)),
        new("FieldBonus", Family.Reward, Claim),
        new("matched", Family.Reward, Matched),
    ];

    /// <summary>
    /// One coin touches twice, the second time 55 ms later and 4% higher, so tuning moves both
    /// touches together while the faint wood below stays put.
    /// </summary>
    private static Mix Coin(double tuning) => new Mix(
        (Materials.Coin.Tuned(tuning).Sibling(0.01).Struck(0.09).Full(), 0, -2, -0.1),
        (Materials.Coin.Tuned(tuning * 1.04).Sibling(0.01).Struck(0.07).Full(), 0.055, 0, 0.1),
        (Block.Tuned(1.4).Struck(0.4).Full(), 0, -12, 0)).In(Space.Case, -14);

    private static Mix CoinsFly()
    {
        var stream = new Mix((Noise.Pink(1.1).BandPass(Through((0, 700), (0.5, 2400), (1.1, 1500)), 1.2)
            .Shape(Swell(0.4, 0.1, 0.6)).Full(), 0, -12, 0));
        // The loop drops the result of Add and counts on stream itself being changed.
        for (var i = 0; i < 18; i++)
        {
            // Dividing by 17.0 runs part from 0 to 1 over the 18 coins. The power of 0.8 draws
            // them together: before the dice, the first gap is about 0.11 s and the last 0.05 s.
            var part = i / 17.0;
            var coin = Materials.Coin.Tuned(0.92 + 0.3 * part).Sibling(0.03).Ringing(0.7).Struck(0.09).Full();
            stream.Add(coin, 0.03 + 1.05 * Math.Pow(part, 0.8) + Dice.Around(0, 0.018), -5 + 4 * part, Dice.Between(-0.6, 0.6));
        }

        return stream.In(Space.Case, -13);
    }

    private static Mix Trophy() => new Mix(
        (Iron.Tuned(0.9).Ringing(2.2).Struck(0.3).Full(), 0, -10, 0),
        (Chime("F5"), 0, -4, -0.1),
        (Chime("C6"), 0.02, -5, 0.1)).Add(Brass("C5", "F5", "A5", 0.42), 0.09, -3).In(Space.Case, -8);

    private static Mix RevealCommon() => Screens.CardFlip().Add(new Mix(
        (Chime("C5"), 0, -3, -0.1),
        (Chime("F5"), 0.09, 0, 0.1)), 0.08, -1).In(Space.Case, -8);

    /// <summary>
    /// The chimes wait 0.08 s, until the card has snapped at 0.072. The sparkle sits inside the
    /// chime mix, so it starts at 0.08 + 0.2 = 0.28 s.
    /// </summary>
    private static Mix RevealRare() => Screens.CardFlip().Add(new Mix(
        (Chime("C5"), 0, -3, -0.2),
        (Chime("F5"), 0.08, -2, 0),
        (Chime("A5"), 0.16, 0, 0.2)).Add(Sparkle("C7", "F7"), 0.2, -13), 0.08).In(Space.Hall, -8);

    private static Mix RevealHero() => Blow(-2).Add(new Mix(
        (Chime("F5"), 0, -4, -0.3),
        (Chime("A5"), 0.07, -4, -0.1),
        (Chime("C6"), 0.14, -3, 0.1),
        (Chime("F6"), 0.21, -3, 0.3)), 0.02, -3).Add(Brass("F4", "A4", "C5", 0.75), 0, -1)
            .Add(Sparkle("C7", "F7", "A7"), 0.32, -14).In(Space.Hall, -6);

    // The hook of the evening, three notes long, for the card one has waited for.
    private static Mix RevealLegend()
    {
        // At 120 beats a minute the long chord falls on the second beat, 0.5 s in, together with
        // the stronger crash stroke; the sparkle follows at 0.6 s.
        var band = new Tune(120)
            .Play(Winds.Trumpet, 0, "A4+F4/.75 G4+E4/.25 C5+A4!/2 -/1", 0, -0.1)
            .Play(Winds.Trombone, 0, "F3+C4/1 F3+C4+F4!/2 -/1", -1, 0.15)
            .Beat(Drums.Crash, 0, 1, "o.x.....", -5, 0.2).Played();
        return Blow(1).Add(band, 0.01, 2)
            .Add(Sparkle("F6", "A6", "C7", "F7", "A7", "C8"), 0.6, -11).In(Space.Hall, -5);
    }

    /// <summary>
    /// The snare has sixteen steps to the bar, so its first three strokes double the trumpet's run
    /// and the X meets the high C on the second beat.
    /// </summary>
    private static Mix LevelUp() => new Tune(126)
        .Play(Winds.Trumpet, 0, "C5/.25 F5/.25 A5/.5 C6!/1.5 -/1.5", -2, -0.1)
        .Play(Winds.Trombone, 0, "F3+A3/1 C4+F4+A4!/1.5 -/1.5", -2, 0.15)
        .Play(Strings.Vibraphone, 0, "F5/.25 A5/.25 C6/.5 F6/3", -4, 0.3)
        .Beat(Drums.Snare, 0, 1, "oox.X...........", -8).Played().In(Space.Hall, -8);

    /// <summary>
    /// Two landings, at 0 and 0.13 s. The second is quieter, a little higher and has no punch below
    /// it, which makes it a bounce.
    /// </summary>
    private static Mix ChestDrop() => new Mix(
        (BatAndBall.Punch(130, 46, 0.2), 0, -4, 0),
        (Chest.Struck(0.9, 0.6).Full(), 0, 0, 0),
        (Chest.Tuned(2.3).Ringing(0.6).Struck(0.4, 0.6).Full(), 0, -3, 0.05),
        (Iron.Struck(0.3).Full(), 0.004, -10, 0.2),
        (Chest.Tuned(1.12).Struck(0.8, 0.6).Full(), 0.13, -7, -0.1),
        (Chest.Tuned(2.6).Ringing(0.6).Struck(0.4, 0.6).Full(), 0.13, -9, 0),
        (Iron.Tuned(1.1).Struck(Noise.Grains(Glide(120, 4, 0.3), 0.3)).Full(), 0.13, -13, 0.25))
        .Each(side => side.Driven(-6)).In(Space.Case, -8);

    /// <summary>
    /// The creak starts at 0.1 s and lasts 0.42 s, so the lid's knock at 0.5 s closes it. The light
    /// begins at 0.34 s, while the hinge still moves.
    /// </summary>
    private static Mix ChestOpen() => new Mix(
        (Iron.Tuned(1.2).Ringing(0.5).Struck(0.25).Full(), 0, -4, -0.1),
        (Block.Struck(0.5).Full(), 0.07, -4, 0.1),
        (Chest.Tuned(1.6).Struck(Creak(0.42)).Full(), 0.1, -7, 0),
        (Chest.Struck(1.6, 0.4).Full(), 0.5, -3, 0)).Add(Light(1.5, "F4", "C5", "G5", "A5"), 0.34, -2)
        .Add(Sparkle("C7", "F7", "G7", "C8"), 0.6, -13).In(Space.Hall, -7);

    private static Mix Claim() => new Mix(
        (BatAndBall.Punch(260, 140, 0.05), 0, -6, 0),
        (Chime("F5"), 0, -4, -0.1),
        (Chime("C6"), 0.07, -2, 0.1),
        (Materials.Coin.Struck(0.09).Full(), 0.075, -13, 0)).In(Space.Case, -9);

    // Two players look at one another. After 1.4 seconds the match has their eyes.
    private static Mix Matched() => Blow(0).Add(Blow(2), 0.26).Add(new Tune(115)
        .Play(Winds.Trombone, 0, "F3+C4!/.5 C4+F4+G4!/1.5 -/2", 0, -0.1)
        .Play(Winds.Trumpet, 0, "-/.5 C5+F5!/1.5 -/2", -4, 0.1).Played(), 0, 1).In(Space.Hall, -7).Cut(1.4);

    /// <summary>
    /// Bell and Glass are tuned with a frequency, Iron, Chest and Coin with a factor such as 0.9;
    /// swapping the material alone would throw the pitch far off.
    /// </summary>
    public static Signal Chime(string note) => Bell.Tuned(Pitch.Hz(note)).Ringing(0.75).Struck(0.35).Full();

    /// <summary>
    /// Notes follow 62 ms apart, each 1.5 louder than the one before. The last stands at 0: three
    /// notes get -3, -1.5 and 0.
    /// </summary>
    public static Mix Sparkle(params string[] notes) => new Mix(notes.Select((note, i) =>
        (Glass.Tuned(Pitch.Hz(note)).Sibling(0.002)
            .Struck(0.1).Full(), i * 0.062, -1.5 * (notes.Length - 1 - i), i % 2 == 0 ? -0.4 : 0.4))).Echo(0.14, -10, 2);

    private static Mix Brass(string low, string middle, string high, double seconds) => new(
        new[] { low, middle, high }.Select((note, i) => (
            Winds.Trumpet([new(0, seconds, Pitch.Hz(note), 1)]).Full(), 0.004 * i, -5.0, 0.3 * (i - 1))));

    /// <summary>Breath is held.</summary>
    public static Mix Rise(double seconds)
    {
        // The peak comes at 96% of the length and the breath is gone at the end, so callers place
        // their hit there: Unlock holds it for 1 s and strikes at 0.98 and 1.
        var swell = Through((0, 0), (seconds * 0.96, 1), (seconds, 0));
        return new(
            (Noise.Pink(seconds).BandPass(Through((0, 300), (seconds, 4500)), 1.3).Shape(swell).Full(), 0, -6, 0),
            (Tone.Reed(Through((0, Pitch.Hz("F3")), (seconds, Pitch.Hz("F4"))), 0.6, seconds, drift: 10).LowPass(1800)
                .Shape(swell).Full(), 0, -10, 0));
    }

    /// <summary>
    /// All four layers start together, and level shifts them as one, which keeps their balance.
    /// </summary>
    public static Mix Blow(double level) => new(
        (BatAndBall.Punch(150, 52, 0.26), 0, level - 5, 0),
        (Drums.Tom(1).Full(), 0, level - 4, 0),
        (Drums.Snare(1).Full(), 0, level - 6, 0),
        (Noise.Pink(0.3).LowPass(Glide(6000, 400, 0.15)).Shape(Decay(0.3)).Full(), 0, level - 3, 0));

    /// <summary>A chord that opens like a lid.</summary>
    public static Mix Light(double seconds, params string[] notes)
    {
        // The tone opens and the loudness swells apart from each other, but peak close together:
        // for 1.5 s, at 0.6 s and from 0.525 s.
        var (glow, swell) = (Through((0, 0.1), (seconds * 0.4, 0.55), (seconds, 0.15)),
            Swell(seconds * 0.35, 0.05, seconds * 0.6));
        return new(notes.Select((note, i) => (Tone.Reed(Pitch.Hz(note), glow, seconds, drift: 9)
            .Shape(swell).Full(), 0.03 * i, -6.0, i % 2 - 0.5)));
    }

    /// <summary>A hinge sticks and slips, faster and faster.</summary>
    private static Signal Creak(double seconds)
    {
        // Phase lives outside the function and grows from sample to sample, so the samples must be
        // drawn once each and in order.
        var phase = 0.0;
        var speed = Through((0, 28), (seconds * 0.7, 95), (seconds, 60));
        return Signal.Draw(seconds, time =>
        {
            phase += speed.At(time) * (1 + 0.3 * Dice.Between(-1, 1)) / Signal.Rate;
            if (phase < 1)
            {
                return 0;
            }

            // Taking off 1 instead of starting from 0 keeps the remainder, so the clicks hold to
            // the speed curve: 28 a second, up to 95, and back to 60 at the end.
            phase -= 1;
            return Dice.Between(0.5, 1);
        }).Shape(Swell(0.08, seconds * 0.5, seconds * 0.35));
    }
}
