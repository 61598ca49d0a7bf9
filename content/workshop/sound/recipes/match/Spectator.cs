using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>One person in the stands: a throat of a certain size and pitch, a pair of hands, a seat.</summary>
public sealed class Spectator
{
    private readonly double _size;
    private readonly double _pitch;
    private readonly double _hands = Dice.Between(950, 2300);

    /// <param name="nearest">In seats from the microphone. Nobody should stand out of a sound that repeats.</param>
    /// <param name="farthest">The last seat that is still heard as one person's.</param>
    public Spectator(double nearest = 1, double farthest = 9)
    {
        Distance = Math.Sqrt(Dice.Between(nearest * nearest, farthest * farthest));
        var woman = Dice.Chance(0.4);
        _size = (woman ? 1.16 : 1) * Dice.Around(1, 0.06);
        _pitch = (woman ? 205 : 118) * Dice.Around(1, 0.18);
    }

    /// <summary>Seats away from the microphone. There are more far seats than near ones, so a few voices stand out.</summary>
    public double Distance { get; }

    public double Side { get; } = Dice.Between(-0.95, 0.95);

    public double Level => -20 * Math.Log10(Distance);

    /// <summary>Talks to the neighbour: syllables, sentences, pauses, no words.</summary>
    public Signal Talk(double seconds)
    {
        var (syllables, sentences, melody) = (Curve.Wander(Dice.Between(6.5, 9)), Curve.Wander(Dice.Between(0.35, 0.7)),
            Curve.Wander(2.2));
        var speaking = new Curve(time => Math.Clamp(sentences.At(time) * 3 + 0.4, 0, 1));
        var level = new Curve(time => Math.Max(0, syllables.At(time) + 0.35) * speaking.At(time));
        var hz = new Curve(time => _pitch * (1 + 0.16 * melody.At(time) + 0.05 * sentences.At(time)));
        var (open, front) = (Curve.Wander(7), Curve.Wander(6));
        var voice = Throat(Tone.Reed(hz, 0.9, seconds, drift: 20), new(time => 500 + 210 * open.At(time)),
            new(time => 1500 + 560 * front.At(time)));
        var tongue = Curve.Wander(7.5);
        var hiss = new Curve(time => Math.Pow(Math.Max(0, tongue.At(time)), 3) * speaking.At(time));
        return Seat(Signal.Sum((voice.Shape(level), 0, 0), (Noise.White(seconds).BandPass(4600, 0.8).Shape(hiss), 0, -20)));
    }

    /// <summary>One long shouted vowel. Joy rises before it falls, sorrow only falls.</summary>
    public Signal Shout(Vowel from, Vowel to, double seconds, double effort, Curve bend)
    {
        var shake = Curve.Wander(Dice.Between(5, 9));
        var hz = new Curve(time => _pitch * (1 + 1.1 * effort) * bend.At(time / seconds) * (1 + 0.02 * shake.At(time)));
        var turn = Math.Min(0.3, seconds * 0.3);
        var (strain, rough) = (Dice.Between(0, 0.6) * effort, Curve.Wander(Dice.Between(60, 110)));
        var cords = Tone.Reed(hz, 0.89 + 0.06 * effort, seconds, drift: 25).Shape(new(time => 1 + strain * rough.At(time)));
        var throat = Throat(
            Signal.Sum((cords, 0, 0), (Noise.White(seconds), 0, -17 + 6 * effort)),
            Curve.Through((0, from.Open), (turn, to.Open)), Curve.Through((0, from.Front), (turn, to.Front)));
        return Seat(throat.Shape(Curve.Swell(Dice.Between(0.05, 0.14), seconds * Dice.Between(0.2, 0.5), seconds * 0.45)));
    }

    public Signal Whistle(double seconds)
    {
        var (top, start, dip) = (Dice.Between(1900, 3100), Dice.Between(0.5, 0.9), Dice.Between(0.65, 0.95));
        var hz = Curve.Through(
            (0, top * start), (seconds * 0.3, top), (seconds * 0.55, top * dip), (seconds * 0.8, top * Dice.Between(0.8, 1.1)),
            (seconds, top * 0.7));
        return Seat(Signal.Sum(
            (Tone.Sine(hz, seconds, drift: 20), 0, 0),
            (Noise.White(seconds).BandPass(hz, 9), 0, -4)).Shape(Curve.Swell(0.05, seconds * 0.6, seconds * 0.3)).Full());
    }

    public Signal Clap() => Seat(Signal.Sum(
        (Noise.White(0.05).BandPass(_hands * Dice.Around(1, 0.08), 1.6).Shape(Curve.Decay(0.045)), 0, 0),
        (Noise.White(0.02).HighPass(2500).Shape(Curve.Decay(0.012)), 0, -9)).Full());

    /// <summary>The mouth favours four regions of what the cords give it; the tongue moves the first two.</summary>
    private Signal Throat(Signal cords, Curve open, Curve front) => cords
        .Bell(open * _size, 15, 5).Bell(front * _size, 14, 8).Bell(2550 * _size, 10, 9).Bell(3500 * _size, 9, 9)
        .LowPass(front * _size * 1.8).HighPass(140).Full();

    private Signal Seat(Signal sound) => sound.LowPass(1800 + 9000 / Distance);
}

/// <summary>A vowel by its two lowest resonances: how open the mouth is, how far front the tongue lies.</summary>
public readonly record struct Vowel(double Open, double Front)
{
    public static readonly Vowel Ee = new(300, 2250);
    public static readonly Vowel Eh = new(560, 1800);
    public static readonly Vowel Ah = new(760, 1250);
    public static readonly Vowel Oh = new(540, 880);
    public static readonly Vowel Oo = new(340, 800);
}
