/*
 * Builds four reward sounds for event games by layering noise, tuned materials and chimes. The
 * entries in All hold functions, so a mix is put together only when its function is called. Within
 * a mix the layers share one clock, the second value of each being its start in seconds.
 */
using LateInnings.SoundWorkshop.Blocks;
using static LateInnings.SoundWorkshop.Blocks.Materials;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>The event games' pictures, their target and their goals.</summary>
public static class EventGames
{
    /// <summary>
    /// The bullseye is a 0.25 second rush that ends as the plain TargetHit begins, so a change to
    /// the hit changes both.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("event_smash", Family.Reward, Smash),
        new("event_bullseye", Family.Reward, () => new Mix((Rush(0.25, 600, 2600), 0, -9, -0.2)).Add(TargetHit(), 0.25)),
        new("target_hit", Family.Reward, TargetHit),
        new("goal_mark", Family.Reward, GoalMark),
    ];

    /// <summary>
    /// Rise and fall take 60 and 40 percent, which fills the noise exactly: 0.25 seconds gives 0.15
    /// up and 0.1 down.
    /// </summary>
    private static Signal Rush(double seconds, double from, double to) =>
        Noise.Pink(seconds).BandPass(Curve.Through((0, from), (seconds, to)), 1.2)
            .Shape(Curve.Swell(seconds * 0.6, 0, seconds * 0.4)).Full();

    // The crack, and the ball going away.
    private static Mix Smash() => new Mix(
        (BatBody.Tuned(1.2).Struck(0.3).Full(), 0, 0, 0),
        (BatAndBall.Punch(140, 55, 0.2), 0, -5, 0),
        (Rush(0.5, 900, 3200), 0.04, -9, 0.3)).In(Space.Hall, -9);

    private static Mix TargetHit() => new Mix(
        (Block.Tuned(0.9).Struck(0.4).Full(), 0, -2, 0),
        (Rewards.Chime("C6"), 0.02, -4, -0.1),
        (Rewards.Chime("G6"), 0.1, -3, 0.1)).In(Space.Case, -9);

    // The stamp comes down after 0.3 seconds.
    private static Mix GoalMark() => new Mix(
        (Rush(0.28, 2200, 700), 0, -13, 0),
        (BatAndBall.Punch(150, 60, 0.18), 0.28, -2, 0),
        (Block.Tuned(0.7).Struck(0.5).Full(), 0.28, -5, 0))
        .Add(Rewards.Sparkle("F6", "A6", "C7"), 0.33, -7).In(Space.Case, -8);
}
