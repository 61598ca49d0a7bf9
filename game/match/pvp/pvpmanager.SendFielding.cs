/*
 * Turns the fielding side's decisions into messages for the other player. A pitch and a pickoff
 * carry data through Send; the other steps go through Wire.Send as a code with a fixed word.
 * SendPickoffInfo has to run before SendPickoffInfoAgain, which repeats whatever
 * reservedPickoffInfo holds.
 */
namespace LateInnings;

// What the side in the field sends: its pitch, and what it does in place of one.
public partial class pvpmanager
{
    public void SendPitchInfo(Pitcher p)
    {
        p.manager.pitchInfoSending();
        // Course and preHenka travel as one sum per axis, so the receiver can't tell them apart.
        Send(PITCH_INFO1, new PvpPitchInfo
        {
            curBallSpeed = (int)p.curBallSpeed,
            selectBallType = (int)p.selectedBallIndex,
            userControlValue = (int)p.userControlValue,
            courseX = p.courseX + p.preHenkaX,
            courseY = p.courseY + p.preHenkaY,
            missControlType = p.missControlType,
            hitByPitchStep = p.hitByPitchStep,
            wildPitchType = p.wildPitchType,
            knuckCurveRand = p.knuckCurveRand,
            knuckleRandA = p.knuckleRandA,
            knuckleRandB = p.knuckleRandB,
            knuckleRandC = p.knuckleRandC,
        });
    }

    /// <summary>
    /// The assignment inside the argument keeps the message for a repeat, replacing the target of
    /// the pickoff before.
    /// </summary>
    public void SendPickoffInfo(int target) => Send(PICKOFF_INFO, reservedPickoffInfo = new() { stealTarget = target });
    public void SendPickoffInfoAgain() => Send(PICKOFF_INFO_AGAIN, reservedPickoffInfo);
    public void SendPitchSelect() => Wire.Send(PITCH_SELECT, "select");
    public void SendPitchTimer() => Wire.Send(PITCH_TIMER, "timer");
    public void SendPitchOutInfo() => Wire.Send(PITCH_OUT, "pitchout");
    public void SendStrikeOutInfo() => Wire.Send(STRIKE_OUT_ACTION, "strikeout");
    public void SendReconnectionGameCrashInfo() => Wire.Send(RECONNECTION__GAMECRASH_INFO, "reconnection");
}
