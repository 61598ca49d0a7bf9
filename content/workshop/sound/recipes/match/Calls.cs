/*
 * Turns two tables of spoken lines, one for the umpire and one for the stadium announcer, into
 * voice recipes. Each row is a Call, and its name becomes the name of the recipe. All wraps every
 * row in a function that runs Umpire or Announcer on it, so speech is made only when a recipe is
 * carried out. Both ask the Call to say its words, then filter the voice and set it in the
 * ballpark. Spoken hands out the same rows without any of that treatment.
 */
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Voice;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>The people whose voices fill the park. Sounds in place of words stand in [[ ]].</summary>
public static class Calls
{
    /// <summary>
    /// Rows with the same words and another last digit are separate takes that differ only in their
    /// numbers. The count of trailing numbers is free, from four for a short cry to nine for the
    /// strikeout. Each row drops at its last number, so keep that fall when adding a take.
    /// </summary>
    private static readonly Call[] s_umpire =
    [
        new("BallCall1", "[[b_b'O:l]]", 1.4, 185, 205, 195, 160),
        new("BallCall2", "[[b_b'O:l]]", 1.2, 200, 215, 175, 150),
        new("Strike1", "Strike!", 1.3, 195, 255, 300, 290, 255, 190),
        new("Strike2", "Strike!", 1.6, 180, 240, 315, 320, 250, 175),
        new("StrikeOut1", "Strike three! You're out!", 1.5, 200, 280, 260, 200, 210, 310, 330, 300, 200),
        new("StrikeOut2", "Strike three! You're out!", 1.3, 220, 300, 290, 215, 240, 290, 345, 330, 180),
        new("PlayBall1", "Play ball!", 2.0, 240, 285, 295, 250, 240, 170),
        new("PlayBall2", "Play ball!", 1.6, 210, 260, 250, 265, 230, 160),
        new("SafeCall1", "[[s'eIf]]", 1.1, 215, 290, 310, 295, 210),
        new("SafeCall2", "[[s'eIf]]", 1.4, 230, 300, 290, 250, 185),
        new("OutCall1", "You're out!", 1.8, 210, 240, 330, 345, 310, 210),
        new("OutCall2", "You're out!", 1.4, 225, 260, 320, 300, 190),
        new("OutOfHere1", "You're out of here!", 1.6, 220, 300, 340, 300, 330, 320, 200),
        new("OutOfHere2", "He's out! He's out!", 1.5, 220, 320, 280, 240, 340, 330, 200),
        new("FoulCall1", "Foul ball!", 1.7, 250, 285, 260, 215, 205, 155),
        new("FoulCall2", "Foul ball!", 1.3, 230, 270, 240, 220, 190, 150),
        new("Double_1", "Double play!", 1.5, 200, 260, 240, 290, 300, 200),
        new("Double_2", "Double play!", 1.8, 220, 290, 270, 310, 280, 180),
        new("Double_3", "Two outs! Double play!", 1.4, 210, 270, 230, 250, 300, 310, 190),
        new("HitByPitch1", "Ow!", 1.2, 230, 250, 190, 140),
        new("HitByPitch2", "[['uf]]", 1.2, 190, 180, 140, 120),
    ];

    /// <summary>
    /// Innings and most runner reports go through the helpers below and share their numbers; the
    /// other rows bring their own. Rule123 is written out and reaches 200, where Situation stops at
    /// 170. Two names do not tell who is on base: Rule has runners on first and third, SurvivalRule
    /// on second and third.
    /// </summary>
    private static readonly Call[] s_announcer =
    [
        new("HomerunCall1", "Home run!", 1.9, 170, 190, 230, 260, 250, 180),
        new("HomerunCall2", "It's a home run!", 1.7, 160, 180, 230, 270, 260, 170),
        new("GrandSlam1", "Grand slam!", 1.9, 170, 200, 250, 270, 250, 170),
        new("GrandSlam2", "It's a grand slam!", 1.7, 160, 190, 240, 280, 260, 170),
        new("GrandSlam3", "Four runs! A grand slam!", 1.5, 170, 230, 190, 200, 260, 270, 160),
        // The ball is still in the air; "gone" comes when it is over the fence.
        new("HR_GUESS_1", "Gone!", 1.6, 180, 240, 250, 190),
        new("HR_GUESS_2", "It's gone!", 1.6, 170, 230, 260, 250, 180),
        new("HR_GUESS_3", "Goodbye!", 1.6, 190, 220, 260, 230, 160),
        new("HR_GUESS_4", "Way back!", 1.5, 180, 230, 250, 180),
        new("HR_GUESS_5", "That ball is gone!", 1.5, 165, 185, 200, 250, 260, 170),
        new("HR_GUESS_6", "Going back, going back, it's gone!", 1.3, 155, 180, 170, 195, 185, 220, 265, 260, 170),
        Inning("Top7_1", "Top of the seventh!"), Inning("Bot7_1", "Bottom of the seventh!"),
        Inning("Top8_1", "Top of the eighth!"), Inning("Top8_2", "The eighth inning!"),
        Inning("Bot8_1", "Bottom of the eighth!"), Inning("Bot8_2", "Still the eighth!"),
        Inning("Top9_1", "Top of the ninth!"), Inning("Top9_2", "This is the ninth inning!"),
        Inning("Bot9_1", "Bottom of the ninth!"), Inning("Bot9_2", "Last half of the ninth!"),
        Inning("Top_10", "Top of the tenth!"), Inning("Bot_10", "Bottom of the tenth!"),
        Inning("Top_11", "Top of the eleventh!"), Inning("Bot_11", "Bottom of the eleventh!"),
        Inning("Top_12", "Top of the twelfth!"), Inning("Bot_12", "Bottom of the twelfth!"),
        Situation("Rule1", "Runner on first."), Situation("Rule2", "Runner on second."), Situation("Rule3", "Runner on third."),
        Situation("Rule12", "Runners on first and second."),
        new("Rule123", "The bases are loaded!", 1.3, 160, 190, 180, 200, 150),
        Situation("Rule", "One out, runners on first and third."),
        Situation("SurvivalRule", "Two outs, runners on second and third."),
        new("Event_Fail_1", "Too bad!", 1.5, 180, 170, 150, 120),
        new("Event_Fail_2", "Not this time.", 1.2, 170, 175, 150, 120),
        new("Event_Fail_3", "So close!", 1.5, 190, 185, 160, 125),
        new("Event_Step1_1", "Well done!", 1.3, 160, 195, 190, 145),
        new("Event_Step1_2", "Not bad!", 1.3, 165, 190, 200, 150),
        new("Event_Step2_1", "Very good!", 1.4, 165, 210, 220, 155),
        new("Event_Step2_2", "Great job!", 1.4, 170, 215, 225, 155),
        new("Event_Step3_1", "Fantastic!", 1.5, 175, 240, 250, 170),
        new("Event_Step3_2", "Unbelievable!", 1.4, 170, 210, 250, 240, 165),
        new("Event_Step3_3", "What a show!", 1.6, 175, 220, 260, 250, 170),
    ];

    /// <summary>
    /// Static fields are filled in the order they are written, so both tables must stay above this
    /// one. Moved up, it would call Select on null and the class would fail to initialise. The
    /// spread walks the tables at once, but each lambda only keeps its call and speaks later.
    /// Umpire recipes come first.
    /// </summary>
    public static readonly Recipe[] All =
    [
        .. s_umpire.Select(call => new Recipe(call.Name, Family.Voice, () => Umpire(call))),
        .. s_announcer.Select(call => new Recipe(call.Name, Family.Voice, () => Announcer(call))),
    ];

    /// <summary>Every call, for whoever speaks them anew.</summary>
    public static IEnumerable<Call> Spoken => [.. s_umpire, .. s_announcer];

    /// <summary>
    /// One melody for every inning, whatever the length of the words: "Top of the tenth!" and "This
    /// is the ninth inning!" both get these five numbers. A change here is heard in all of them.
    /// </summary>
    private static Call Inning(string name, string words) => new(name, words, 1.2, 150, 175, 165, 185, 140);

    /// <summary>
    /// Flatter and a little lower than Inning, from 130 to 170 where that one spans 140 to 185, so
    /// a report of runners sounds calmer than a new inning.
    /// </summary>
    private static Call Situation(string name, string words) => new(name, words, 1.1, 150, 170, 160, 165, 130);

    /// <summary>The man behind the plate: lungs, not electricity.</summary>
    private static Mix Umpire(Call call) =>
        new Mix((call.Say(effort: 1, accent: 0).Speed(1.03).Full().Driven(-6).Bell(1600, 4, 0.8), 0, 0, 0))
            .In(Space.Ballpark, -13);

    /// <summary>A friendly voice at the microphone, through old horns on long poles.</summary>
    private static Mix Announcer(Call call)
    {
        // The two passes leave only the band from 300 to 4500, and the bell lifts its middle at
        // 1500. Driven comes last and so works on the narrowed voice; placed before the filters it
        // would work on the full one. The umpire gets neither pass, and his bell comes after
        // Driven.
        var voice = call.Say(effort: 0.35, accent: 0.35).Full().HighPass(300).LowPass(4500).Bell(1500, 4, 0.7).Driven(-7);
        // The echo is added before the voice enters the ballpark, so the park answers the repeats
        // as well as the words.
        return new Mix((voice, 0, 0, 0.2)).Echo(0.093, -11, 2).In(Space.Ballpark, -10);
    }
}
