/*
 * Shows the call of a pitch, or its name and speed, and takes each away with a delayed call one
 * second later.
 */
namespace mainui;

/// <summary>The call of a pitch, and its name and speed.</summary>
public class ui_ballcount_call : MainPart
{
    /// <summary>
    /// Looked up by the pitch type's number less one, so type 1 gives "Ingame.Fastball" and type 4
    /// "Ingame.Curve". The order must follow PitchingArsenal.
    /// </summary>
    private static readonly string[] _ballName =
    [
        "Ingame.Fastball", "CardSkillName.2-SeamFastball", "CardSkillName.RisingFastball", "Ingame.Curve",
        "CardSkillName.PowerCurve", "CardSkillName.SlowCurve", "CardSkillName.12-6Curve", "CardSkillName.KnuckleCurve",
        "Ingame.ChangeUp", "CardSkillName.CircleChangeup", "CardSkillName.VulcanChangeup", "CardSkillName.Palmball",
        "Ingame.Knuckleball", "Ingame.Slider", "CardSkillName.HardSlider", "CardSkillName.Slurve", "CardSkillName.CutFastball",
        "CardSkillName.FrisbeeSlider", "CardSkillName.Sinker", "Ingame.Sinker", "CardSkillName.Spliter",
        "CardSkillName.HardSinker", "CardSkillName.HardSinker", "CardSkillName.HardSinker", "CardSkillName.HardSinker",
    ];

    /// <summary>By <see cref="COUNT_TYPE"/>.</summary>
    public Node[] countInfoObj = [];
    public Label ballValue = null!;

    public void showCount(COUNT_TYPE type)
    {
        // The delayed call keeps this very node, so a call of another type within the second does
        // not change which one goes off.
        var call = countInfoObj[(int)type];
        call.IsOn = true;
        After(1, () => call.IsOn = false);
    }

    public void showBallValue(PitchingArsenal type, int speed)
    {
        // Type 0 looks at index -1 and finds nothing, as does a number beyond the table. The name
        // is then empty and the speed still shows on the second line.
        var name = _ballName.ElementAtOrDefault((int)type - 1) is { } key ? Util.GetStringKey_Ingame(key, ballValue, false) : "";
        (ballValue.Text, ballValue.Node.IsOn) = ($"{name}\n{speed}KM/H", true);
        After(1, disableBallValue);
    }

    public void disableBallValue() => ballValue.Node.IsOn = false;
}
