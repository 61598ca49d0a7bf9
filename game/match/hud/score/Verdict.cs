/*
 * Turns a swing's timing or a pitch's control into the words, picture and grade that judge it.
 * OfSwing and OfPitch each pick one fixed Verdict, and VerdictSign.Show then uses it: the picture
 * by name, the label's colour by grade.
 */
namespace LateInnings;

/// <summary>What is said of a swing or a pitch: the key of the words, their picture, and how good it was.</summary>
public readonly record struct Verdict(string Key, string Picture, Verdict.Grades Grade)
{
    /// <summary>
    /// The order matters: VerdictSign takes a grade's number as an index into its colors, from
    /// Notable at 0 to Bad at 4.
    /// </summary>
    public enum Grades { Notable, Good, Plain, Poor, Bad }

    /// <summary>
    /// The arms are tried from the top, so without a swing the timing is never looked at. The
    /// fourth arm is reached only by timings strictly between EARLY and LATE, since the arms above
    /// have taken EARLY and whatever lies below it.
    /// </summary>
    public static Verdict OfSwing(bool swung, BattingTiming timing) => timing switch
    {
        _ when !swung => new("Ingame.DidNo Swing", "verdict_no_swing", Grades.Plain),
        < BattingTiming.EARLY => new("Ingame.TooFast", "verdict_far_early", Grades.Bad),
        BattingTiming.EARLY => new("Ingame.FastSwing", "verdict_early", Grades.Notable),
        < BattingTiming.LATE => new("Ingame.SwingAndAMiss", "verdict_on_time", Grades.Good),
        BattingTiming.LATE => new("Ingame.LateSwing", "verdict_late", Grades.Notable),
        _ => new("Ingame.TooLate", "verdict_far_late", Grades.Bad),
    };

    public static Verdict OfPitch(UserControlValue control) => control switch
    {
        UserControlValue.Perfect => new("Ingame.PerfectPitch", "verdict_perfect", Grades.Notable),
        UserControlValue.Good => new("Ingame.GoodPitch", "verdict_good", Grades.Good),
        UserControlValue.Normal => new("Ingame.NormalPitch", "verdict_fair", Grades.Plain),
        UserControlValue.Bad => new("Ingame.BadPitch", "verdict_bad", Grades.Poor),
        _ => new("Ingmae.MissPitch", "verdict_miss", Grades.Bad),
    };
}

/// <summary>The round sign beside a verdict.</summary>
public class VerdictSign : Component
{
    /// <summary>Of the words, by grade.</summary>
    public Color[] colors = [];

    public void Show(Verdict verdict, Label words)
    {
        Get<Image>()!.Sprite = Bundle.Find<Sprite>(verdict.Picture);
        // Needs a colour for the grade's number: Poor reads colors[3], so a shorter array throws.
        words.Color = colors[(int)verdict.Grade];
    }
}
