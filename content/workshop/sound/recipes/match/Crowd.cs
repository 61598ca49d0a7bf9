using LateInnings.SoundWorkshop.Blocks;
using static LateInnings.SoundWorkshop.Blocks.Curve;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>The stands. Near people are made one by one, the thousands behind them are coloured noise.</summary>
public static class Crowd
{
    public static readonly Recipe[] All =
    [
        new("Idle1", Family.Bed, Murmur, Loops: true) { TurnedDown = 8 },
        new("WAWA", Family.Crowd, Cheer),
        new("WAWA_LONG", Family.Crowd, Roar),
        new("WAWA_RESULT", Family.Crowd, Welcome),
        new("EE", Family.Crowd, Groan),
        new("crowd_clap", Family.Crowd, Clap, Loops: true),
    ];

    private static readonly Curve s_yeah = Through((0, 0.78), (0.16, 1.06), (0.5, 1.0), (1, 0.72));
    private static readonly Curve s_whoop = Through((0, 0.7), (0.3, 1.5), (0.6, 1.42), (1, 0.8));
    private static readonly Curve s_yell = Through((0, 1.12), (0.1, 1.2), (1, 0.86));
    private static readonly Curve s_sorrow = Through((0, 1.0), (0.15, 1.05), (1, 0.62));

    private static Mix Murmur()
    {
        const double length = 40;
        // The rows round the microphone talk for themselves. Of the others every third says the same, but at another time
        // and from the other side.
        var near = People(9, person => (person.Talk(length - 1), Dice.Between(0, length)), nearest: 1.6, farthest: 3);
        var third = People(20, person => (person.Talk(length - 1), Dice.Between(0, length)), nearest: 4);
        return new Mix().Add(third).Add(third.Turned(), 12.7).Add(third, 26.9)
            .Add(near, 0, -2).Add(Thousands(length + 2, Swell(2, length - 2, 2), 560), 0, -17)
            .Add(Restless(length), 0, -3).In(Space.Ballpark, -9).Loop(length);
    }

    /// <summary>Now and then, far off, somebody calls a name, whistles, or claps until he sees that he is alone.</summary>
    private static Mix Restless(double length) =>
        People(16, person =>
        {
            var (from, to) = Dice.Pick((Vowel.Eh, Vowel.Ee), (Vowel.Oh, Vowel.Oh), (Vowel.Ah, Vowel.Oo));
            var call = person.Shout(from, to, Dice.Between(0.35, 0.9), Dice.Between(0.2, 0.5), Dice.Pick(s_yeah, s_yell));
            return (call, Dice.Between(0, length - 1));
        }, nearest: 5)
        .Add(People(3, person => (person.Whistle(Dice.Between(0.4, 0.8)).Gain(-9), Dice.Between(0, length - 1)), nearest: 6))
        .Add(Applause(people: 5, from: 0.5, seconds: 3, perSecond: 3.6), 9, -4)
        .Add(Applause(people: 8, from: 0.5, seconds: 4, perSecond: 4), 27, -5);

    private static Mix Cheer() =>
        People(110, person =>
        {
            var (from, to) = Dice.Pick((Vowel.Ee, Vowel.Ah), (Vowel.Ee, Vowel.Eh), (Vowel.Oo, Vowel.Oo), (Vowel.Ah, Vowel.Ah));
            var joy = person.Shout(from, to, Dice.Between(0.7, 2.0), Dice.Between(0.5, 1), Dice.Pick(s_yeah, s_yeah, s_whoop, s_yell));
            return (joy, 0.04 + 0.5 * Math.Pow(Dice.Between(0, 1), 2));
        })
        .Add(Applause(people: 70, from: 0.5, seconds: 2.6, perSecond: 4.5))
        .Add(Whistles(6, 0.3, 1.9))
        .Add(Thousands(3.6, Through((0, 0), (0.45, 1), (1.4, 0.8), (3.6, 0)), 1000), 0, -5)
        .In(Space.Ballpark, -9);

    // Hands more than throats: somebody comes home and is met at the bench.
    private static Mix Welcome() =>
        People(60, person =>
        {
            var joy = person.Shout(Vowel.Ee, Vowel.Ah, Dice.Between(0.6, 1.4), Dice.Between(0.4, 0.8), Dice.Pick(s_yeah, s_whoop));
            return (joy, 0.1 + 1.2 * Dice.Between(0, 1));
        })
        .Add(Applause(people: 110, from: 0.1, seconds: 3.2, perSecond: 4.6))
        .Add(Whistles(4, 0.4, 2))
        .Add(Thousands(3.4, Through((0, 0), (0.6, 1), (2, 0.7), (3.4, 0)), 900), 0, -8)
        .In(Space.Ballpark, -9);

    private static Mix Roar()
    {
        var swell = Through((0, 0), (0.5, 0.9), (1.3, 1), (4, 0.75), (7.2, 0));
        return People(260, person =>
            {
                var (from, to) = Dice.Pick((Vowel.Ee, Vowel.Ah), (Vowel.Ah, Vowel.Ah), (Vowel.Oo, Vowel.Oo),
                    (Vowel.Eh, Vowel.Ah));
                var joy = person.Shout(from, to, Dice.Between(1.0, 2.8), Dice.Between(0.7, 1.2), Dice.Pick(s_yeah, s_whoop, s_yell));
                // Most jump up at once, the others keep the roar alive.
                return (joy, Dice.Chance(0.58) ? 0.05 + 0.55 * Math.Pow(Dice.Between(0, 1), 2) : Dice.Between(0.8, 4.2));
            })
            .Add(Applause(people: 90, from: 1.5, seconds: 5, perSecond: 4.8))
            .Add(Whistles(9, 0.5, 5))
            .Add(Thousands(7.2, swell, 950), 0, 1)
            .Add(new Mix((Noise.Brown(7.2).LowPass(240).Shape(swell).Full(), 0, 4, 0)))
            .In(Space.Ballpark, -7);
    }

    private static Mix Groan() =>
        People(130, person =>
        {
            var (from, to) = (Dice.Pick(Vowel.Ah, Vowel.Oh), Dice.Pick(Vowel.Oh, Vowel.Oo));
            return (person.Shout(from, to, Dice.Between(1.0, 1.9), Dice.Between(0.1, 0.45), s_sorrow),
                0.02 + 0.22 * Dice.Between(0, 1));
        })
        .Add(Thousands(2.2, Through((0, 0), (0.25, 1), (0.8, 0.7), (2.2, 0)), 480), 0, -9)
        .In(Space.Ballpark, -9);

    // Eight claps at the pace of a march, to be repeated as long as the rally lasts.
    private static Mix Clap() => Claps([.. Enumerable.Range(0, 8).Select(i => 0.05 + i * 0.5)]).In(Space.Ballpark, -7).Loop(4);

    /// <summary>Many hands that mean the same moment.</summary>
    public static Mix Claps(params double[] moments) => People(90, person =>
    {
        var late = Dice.Around(0.02, 0.024);
        return (Signal.Sum(moments.Select(moment =>
            (person.Clap(), Math.Max(0, moment + late + Dice.Around(0, 0.012)), Dice.Around(0, 2)))), 0);
    });

    /// <summary>Hands that mean no moment at all and tire one after the other.</summary>
    private static Mix Applause(int people, double from, double seconds, double perSecond) => People(people, person =>
    {
        var (pace, end) = (perSecond * Dice.Around(1, 0.2), from + seconds * Dice.Between(0.6, 1));
        var claps = new List<(Signal, double, double)>();
        for (var time = from * Dice.Between(0.7, 1.3); time < end; time += Dice.Around(1, 0.08) / pace)
        {
            claps.Add((person.Clap(), time, -6 - 10 * Math.Pow((time - from) / seconds, 2)));
        }

        return (Signal.Sum(claps), 0);
    });

    private static Mix Whistles(int people, double from, double to) =>
        People(people, person => (person.Whistle(Dice.Between(0.4, 0.9)).Gain(-7), Dice.Between(from, to)));

    /// <summary>Lets each of them do something, from his own seat.</summary>
    private static Mix People(int count, Func<Spectator, (Signal Sound, double At)> act, double nearest = 1,
        double farthest = 9) => new(Dice.Many(count, _ =>
    {
        var person = new Spectator(nearest, farthest);
        var (sound, at) = act(person);
        return (sound, at, person.Level, person.Side);
    }));

    /// <summary>So many voices that only their common colour is left.</summary>
    private static Mix Thousands(double seconds, Curve level, double colour)
    {
        return new((Side(), 0, 6, -0.8), (Side(), 0, 6, 0.8));

        Signal Side()
        {
            var unrest = Wander(6);
            return Noise.Pink(seconds).HighPass(colour * 0.35).LowPass(colour * 2.2)
                .Bell(colour, 6).Full().Shape(level * new Curve(time => 1 + 0.25 * unrest.At(time)));
        }
    }
}
