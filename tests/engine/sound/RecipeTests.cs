/*
 * Holds finished sound recipes to how they must come across in play. One test renders a recipe and
 * measures the loudness of a short stretch around its key moment; the other compares the loudness
 * set for two families without rendering.
 */
using LateInnings.SoundWorkshop;
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Recipes;
using Signal = LateInnings.SoundWorkshop.Blocks.Signal;

namespace LateInnings.Tests.Sound;

public class RecipeTests
{
    [Theory]
    [InlineData("Fastball1", 1.1, 1.2)] // the ball reaches the plate
    [InlineData("card_reveal_hero", 0, 0.05)] // the face is seen
    [InlineData("card_reveal_legend", 0, 0.05)]
    [InlineData("Jingle_013", 1.7, 1.8)] // the next phrase begins
    public void A_sound_is_heard_when_its_moment_comes(string name, double from, double to)
    {
        var recipe = Find(name);

        // Cuts the same stretch from each side; for Fastball1 that is the tenth of a second from
        // 1.1 s to 1.2 s.
        var moment = recipe.Render().Each(side => new(side.Samples[Signal.Frames(from)..Signal.Frames(to)]));

        // The stretch may lie at most 12 below the loudness of its family.
        Assert.InRange(Master.Loudness(moment, average: true), recipe.Family.Loudness - 12, 0);
    }

    [Theory]
    [InlineData("WAWA")]
    [InlineData("EE")]
    [InlineData("strut_1")]
    [InlineData("goodbye_1")]
    public void Nobody_shouts_the_umpire_down(string name) =>
        Assert.InRange(Find("StrikeOut1").Family.Loudness - Find(name).Family.Loudness, 6, 12);

    /// <summary>
    /// The name must match in case too; an unknown one makes First throw.
    /// </summary>
    private static Recipe Find(string name) => Repertoire.All.First(recipe => recipe.Name == name);
}
