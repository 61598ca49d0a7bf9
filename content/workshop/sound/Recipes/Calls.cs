/*
 * Makes recipes from the spoken calls of two people, the umpire and the announcer. Each call goes
 * through the chain of its speaker, Umpire or Announcer, which shapes the voice and sets it in the
 * ballpark. Nothing is rendered until a recipe's Make is called; Recipe.Render then brings the mix
 * to the loudness and ceiling of Family.Voice. The command "speak" goes through Spoken instead and
 * needs no recipe.
 */
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Voice;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>The people whose voices fill the park. Sounds in place of words stand in [[ ]].</summary>
public static class Calls
{
    /// <summary>
    /// The name of a call becomes that of its recipe and thereby its place,
    /// "bundles/sounds/call_ball" for one. Renaming a call moves its file.
    /// </summary>
    private static readonly Call[] Umpires =
    [
        new("call_strike", "Strike!", 1.3, 195, 255, 300, 290, 255, 190),
        new("call_ball", "[[b_b'O:l]]", 1.4, 185, 205, 195, 160),
        new("call_out", "You're out!", 1.8, 210, 240, 330, 345, 310, 210),
        new("call_strike_out", "Strike three! You're out!", 1.5, 200, 280, 260, 200, 210, 310, 330, 300, 200),
        new("call_safe", "[[s'eIf]]", 1.1, 215, 290, 310, 295, 210),
        new("call_foul", "Foul ball!", 1.7, 250, 285, 260, 215, 205, 155),
        new("call_play_ball", "Play ball!", 2.0, 240, 285, 295, 250, 240, 170),
        new("call_double_play", "Double play!", 1.5, 200, 260, 240, 290, 300, 200),
    ];

    private static readonly Call[] Announcements =
    [
        new("call_home_run", "Home run!", 1.9, 170, 190, 230, 260, 250, 180),
        .. Halves(7, "seventh"), .. Halves(8, "eighth"), .. Halves(9, "ninth"),
        .. Halves(10, "tenth"), .. Halves(11, "eleventh"), .. Halves(12, "twelfth"),
        new("runner_on_first", "Runner on first.", 1.1, 150, 170, 160, 165, 130),
        new("runner_on_second", "Runner on second.", 1.1, 150, 170, 160, 165, 130),
        new("runner_on_third", "Runner on third.", 1.1, 150, 170, 160, 165, 130),
        new("bases_loaded", "The bases are loaded!", 1.3, 160, 190, 180, 200, 150),
    ];

    /// <summary>
    /// Has to stand below both lists: static fields are set in the order of the text, and above
    /// them it would find null.
    /// </summary>
    public static readonly Recipe[] All =
    [
        .. Umpires.Select(call => new Recipe(call.Name, Family.Voice, () => Umpire(call))),
        .. Announcements.Select(call => new Recipe(call.Name, Family.Voice, () => Announcer(call))),
    ];

    /// <summary>Every call, for whoever speaks them anew.</summary>
    public static IEnumerable<Call> Spoken => [.. Umpires, .. Announcements];

    /// <summary>
    /// Two calls for one inning: Halves(7, "seventh") gives inning_7_top, "Top of the seventh!",
    /// and inning_7_bottom, "Bottom of the seventh!".
    /// </summary>
    private static IEnumerable<Call> Halves(int inning, string name) => new[] { "Top", "Bottom" }.Select(half =>
        new Call($"inning_{inning}_{half.ToLowerInvariant()}", $"{half} of the {name}!", 1.2, 150, 175, 165, 185, 140));

    /// <summary>The man behind the plate: lungs, not electricity.</summary>
    private static Mix Umpire(Call call) =>
        new Mix((call.Say(effort: 1, accent: 0).Speed(1.03).Full().Driven(-6).Bell(1600, 4, 0.8), 0, 0, 0))
            .In(Space.Ballpark, -13);

    /// <summary>A friendly voice at the microphone, through old horns on long poles.</summary>
    private static Mix Announcer(Call call)
    {
        // The voice is narrowed to 300 to 4500 Hz before it is driven, so the drive works on what
        // the horns let through. The echo comes before the park, which therefore answers the
        // repeats as well.
        var voice = call.Say(effort: 0.35, accent: 0.35).Full().HighPass(300).LowPass(4500).Bell(1500, 4, 0.7).Driven(-7);
        return new Mix((voice, 0, 0, 0.2)).Echo(0.093, -11, 2).In(Space.Ballpark, -10);
    }
}
