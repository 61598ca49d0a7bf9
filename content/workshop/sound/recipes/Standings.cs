using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Music;
using static LateInnings.SoundWorkshop.Blocks.Materials;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>A league up, a league down, and a door that opens for the first time.</summary>
public static class Standings
{
    public static readonly Recipe[] All =
    [
        new("promotion", Family.Reward, Promotion),
        new("demotion", Family.Reward, Demotion),
        new("unlock", Family.Reward, Unlock),
        new("rank_move", Family.Reward, RankMove),
    ];

    private static Mix Promotion() => new Tune(132)
        .Play(Winds.Trumpet, 0, "F4/.33 A4/.33 C5/.34 F5/.5 C5/.25 F5+A5!/1.75 -/.5", -2, -0.1)
        .Play(Winds.Trombone, 0, "F3/1 A3/.75 F3+C4!/1.75 -/.5", -2, 0.15)
        .Beat(Drums.Snare, 0, 1, "ooo.x..X........", -8).Played()
        .Add(Rewards.Sparkle("F6", "A6", "C7", "F7"), 0.8, -11).In(Space.Hall, -7);

    // Three steps down, and a soft landing.
    private static Mix Demotion() => new Tune(112)
        .Play(Winds.Trombone, 0, "C4/.5 B3/.5 A3/1.5 -/1.5", 0, 0).Played()
        .Add(new Mix((BatAndBall.Punch(110, 50, 0.25), 0, 0, 0)), 0.7, -7).In(Space.Hall, -10);

    // The row rushes past the others, and is set down after a second.
    private static Mix RankMove() => Rewards.Rise(0.95).Add(new Mix(
        (BatAndBall.Punch(150, 70, 0.18), 0.97, -2, 0),
        (Rewards.Chime("A5"), 1.0, -5, -0.1),
        (Rewards.Chime("D6"), 1.09, -5, 0.1)), 0).In(Space.Hall, -9);

    // The lock rattles while the light gathers, and springs after a second.
    private static Mix Unlock() => Rewards.Rise(1).Add(new Mix(
        (Iron.Tuned(1.3).Struck(Noise.Grains(22, 0.8)).Full(), 0.15, -12, 0),
        (Iron.Tuned(1.1).Ringing(0.6).Struck(0.25).Full(), 0.98, -3, 0),
        (Rewards.Chime("C6"), 1.04, -4, -0.1),
        (Rewards.Chime("F6"), 1.12, -3, 0.1)), 0).Add(Rewards.Blow(-3), 1)
        .Add(Rewards.Sparkle("A6", "C7", "F7"), 1.2, -12).In(Space.Hall, -7);
}
