/*
 * Offers the calls for scoreboard, inning, ball count, pitch and field calls, and the effects at
 * the end of a game. The bodies are empty and store nothing, so calls may come in any order and
 * with any values.
 */
using System.Numerics;

namespace LateInnings;

// Score, inning, counts and calls.
public partial class Ui_InGameControl
{
    public void SetScoreboardActive(bool bActive, bool bInit) { }
    /// <summary>
    /// Doesn't depend on SetScoreboardActive, which keeps no state: a caller takes its path for a
    /// hidden board each time.
    /// </summary>
    public bool isScoreBoardActive() => false;
    public void SetScoreUpdate() { }
    public void InningUpdate() { }
    public void SetInningInfo(int inning, bool bTopInning) { }
    public void BallCountActive() { }
    public void BallCountUpdate() { }
    public void SetBallCount(int strikeCount, int ballCount, int outCount) { }
    public void BallCountDeActive() { }
    public void QuitButtonActive() { }
    public void QuitButtonDeactive() { }
    public void SetPitchCallInfo(COUNT_TYPE type) { }
    public void SetFieldCallInfo(string call, int dpCount) { }
    public void callInfoOff() { }
    public void callInit() { }
    public void SetPitchInfo(PitchingArsenal pitchBall, int ballSpeed) { }
    public void disablePitchInfo() { }
    public void SetHomerunCallInfo(int num) { }
    public void disableHomerunCallInfo() { }
    public void SetGameWinLoseEvent(int myScore, int oppScore) { }
    public void OffGameWinLoseEvent() { }
    public void SetSpineEffect(string animName, float delay, bool bLoop, Vector3 pos, Vector3 scale) { }
}
