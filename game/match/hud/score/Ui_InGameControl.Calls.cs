/*
 * Shows the umpire's call as one sprite of CallSprite, and next to it the type, speed and verdict
 * of the last pitch. SetPitchCallInfo and SetFieldCallInfo each choose an index and hand it to
 * ShowCall, which clears the former sprite and shows the frame for a set time. COUNT_TYPE values
 * from Strike to BaseOnBall serve as indices directly, so that enum and the array must keep the
 * same order.
 */
namespace LateInnings;

// What the umpires call, and the verdict on the last pitch.
public partial class Ui_InGameControl
{
    private const float CallTime = 1.433f, StrikeOutCallTime = 3.5f;
    private const int HitByPitchCall = 4, SafeCall = 5, FoulCall = 6, OutCall = 7;

    public Node RefereeCallInfo = null!, TypeOfPitchInfo = null!;
    /// <summary>Strike, ball, strike-out, walk, hit by pitch, safe, foul, out.</summary>
    public Node[] CallSprite = [];
    public Label pitchType = null!, pitchSpeed = null!, swingType = null!;
    public VerdictSign verdictSign = null!;

    public void etcUIInit() => TypeOfPitchInfo.IsOn = RefereeCallInfo.IsOn = HomerunCallInfo.IsOn = false;

    public void SetPitchCallInfo(COUNT_TYPE type)
    {
        JoyStickActive(false);
        // A type outside the range is shown as hit by pitch.
        ShowCall(
            type is >= COUNT_TYPE.Strike and <= COUNT_TYPE.BaseOnBall ? (int)type : HitByPitchCall,
            type == COUNT_TYPE.StrikeOut ? StrikeOutCallTime : CallTime);
    }

    public void SetFieldCallInfo(string call, int dpCount)
    {
        // Comes before the check, so an ignored call still removes the former sprite.
        callInit();
        if (Mode.bPvpModeOrvane && manager.Pvp_callIgnore)
            return;
        // Set on the out sprite whatever the call is; with safe or foul that sprite stays off.
        CallSprite[OutCall].Find("dp")!.IsOn = dpCount == 2;
        // Any other word counts as out.
        ShowCall(call switch { "SAFE" => SafeCall, "FOUL" => FoulCall, _ => OutCall }, CallTime);
    }

    public void callInfoOff() => RefereeCallInfo.IsOn = false;

    /// <summary>Something else is to be seen now: the call fades before its time.</summary>
    public void CutCallShort() => util_alpha.Leave(RefereeCallInfo);

    public void callInit() => CallSprite.ShowOnly(-1);

    public void SetPitchInfo(PitchingArsenal pitchBall, int ballSpeed)
    {
        // On the player's own turn the swing is judged, otherwise the control of the pitch.
        var verdict = manager.bMyTurn
            ? Verdict.OfSwing(manager.batter.bSwing, manager.batter.timing)
            : Verdict.OfPitch(manager.pitcher.userControlValue);
        swingType.ShowText(verdict.Key);
        verdictSign.Show(verdict, swingType);
        pitchType.Text = Util.GetBallTextIndex((int)pitchBall - 1) is { Length: > 0 } key
            ? Util.GetStringKey_Ingame(key, pitchType, false)
            : "";
        pitchSpeed.Text = Util.GetPitchSpeed(ballSpeed);
        // Takes the text just written to the label, so it must come after it.
        zone.SetBallType(pitchType.Text, ballSpeed);
        TypeOfPitchInfo.ShowAnew();
        util_alpha.ShowFor(TypeOfPitchInfo, CallTime);
    }

    public void disablePitchInfo() => TypeOfPitchInfo.IsOn = false;

    private void ShowCall(int index, float seconds)
    {
        callInit();
        CallSprite[index].IsOn = true;
        util_alpha.ShowFor(RefereeCallInfo, seconds);
    }
}
