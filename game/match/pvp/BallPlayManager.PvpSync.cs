namespace baseballplay;

// Both players ready for a pitch.
public partial class BallPlayManager
{
    public IEnumerator<Wait> processBatterReadySync(PvpBattingReadyInfo r) { yield break; }
    public void syncBatterReady(PvpBattingReadyInfo r) { }
    public IEnumerator<Wait> pitchWaitDealy() { yield break; }
    public void PitchToNullBot() { }

    public void nullBotSetting() { }
    public void PitchToNullBot_Type2() { }
}
