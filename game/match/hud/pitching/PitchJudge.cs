using static LateInnings.PitchingMechanism;

namespace LateInnings;

/// <summary>What the two gauges and auto pitching have in common: how good the pitcher's control is, and the verdict.</summary>
public static class PitchJudge
{
    private const int StrikeOutPitchSkill = 5004;

    // Sizes of the bands in hundredths, by control index: in the open and at a corner of the zone.
    private static readonly int[] p_max_size = [10, 20, 30, 30, 40, 50, 60, 64, 70, 76, 80, 84, 88, 92, 96, 100];
    private static readonly int[] p_min_size = [10, 10, 10, 10, 10, 15, 18, 26, 28, 30, 40, 42, 44, 55, 67, 80];
    private static readonly int[] g_max_size = [28, 30, 30, 30, 30, 34, 39, 41, 44, 47, 50, 52, 54, 56, 58, 60];
    private static readonly int[] g_min_size = [18, 20, 20, 20, 20, 22, 25, 26, 32, 36, 39, 41, 44, 46, 50, 53];

    /// <summary>From 1 to 15.</summary>
    public static int ControlIndex => RatingPlace.Index(Control);

    /// <summary>How far the control reaches toward the next index.</summary>
    public static int ControlTenths => RatingPlace.Tenths(Control);

    private static BallPlayManager Match => BallPlayManager.GetInstance!;

    private static int Control => Match.pitcher.pPitcher.controlValue + Match.addControl;

    /// <summary>The bands are narrowest at the zone's corners, and half way there at its edges.</summary>
    public static (int Perfect, int Good) Bands(int index, ControlValue aim) => aim switch
    {
        ControlValue.PinPoint => (p_min_size[index], g_min_size[index]),
        ControlValue.BoarderLine => ((p_max_size[index] + p_min_size[index]) / 2, (g_max_size[index] + g_min_size[index]) / 2),
        _ => (p_max_size[index], g_max_size[index]),
    };

    /// <summary>By how much a special ball widens a band that gets one part in so many of its effect.</summary>
    public static float BallBonus(int parts) => (10000 + (Match.pitcher_ball_perfect / parts)) / 10000f;

    /// <summary>The verdict of auto pitching.</summary>
    /// <param name="roll">From 0 to 9999.</param>
    /// <param name="x">The aim.</param>
    /// <param name="y">The aim.</param>
    public static UserControlValue Draw(int roll, float x, float y)
    {
        var (perfect, good, miss) = (4000, 8000, 9900);
        if (Mode.IngameValueTable)
        {
            var row = GetAutoPitchingValue(Match.pitcher.statusValueAutoPitching, ControlIndex, ControlTenths);
            perfect = row.PerfectRate - (getTargetValue(x, y) switch
            {
                ControlValue.PinPoint => row.PinpointRate,
                ControlValue.BoarderLine => row.BorderlineRate,
                _ => 0,
            });
            (good, miss) = (perfect + row.GoodRate, 10000);
        }

        return WithSkill(roll < perfect ? UserControlValue.Perfect
            : roll < good ? UserControlValue.Good
            : roll < miss ? UserControlValue.Normal
            : UserControlValue.Miss);
    }

    /// <summary>The verdict on what a gauge has read, after ball and skill. The hand feels what it did itself.</summary>
    public static UserControlValue Judge(UserControlValue read)
    {
        if (read != UserControlValue.Normal)
            Feel(success: read != UserControlValue.Miss);
        return WithSkill(read == UserControlValue.Miss && Match.pitcher_ball_nomiss != 0 ? UserControlValue.Normal : read);
    }

    public static void Show(Ui_Shout shout, UserControlValue value)
    {
        var (motion, key) = value switch
        {
            UserControlValue.Perfect => ("04_Balljud_Perfect", "Controls.Perfect"),
            UserControlValue.Good => ("03_Balljud_Good", "Controls.Good"),
            UserControlValue.Normal => ("02_Balljud_Normal", "Controls.Normal"),
            _ => ("01_Balljud_Miss", "Controls.Miss"),
        };
        shout.Play(motion, key);
    }

    public static void Feel(bool success) => soundmanager.Instance.vibHaptic(
        success ? soundmanager.HapticTypes.Success : soundmanager.HapticTypes.Failure);

    private static UserControlValue WithSkill(UserControlValue value) =>
        (int)Match.gujongAddSkill == StrikeOutPitchSkill && Match.nStrikeCount == 2 ? UserControlValue.Perfect : value;
}
