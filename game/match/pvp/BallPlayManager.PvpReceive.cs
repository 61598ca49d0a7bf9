namespace baseballplay;

// What the other player sends.
public partial class BallPlayManager
{
    public void OnPlay(byte code, object content) { }
    public void setPvpBattingInfo() { }
    public void setNewCount() => (newBallCount, newStrikeCount, newOutCount) = (nBallCount, nStrikeCount, nOutCount);
    public void RandomSeedSync() { }
    public void pitchInfoSending() { }

    public void pvpFlagInit() { }
    public void GetBatterSync(PvpBatterSync r) { }
    public void GetPitchInfo(PvpPitchInfo r) { }
    public void GetPitchInfo2(PvpPitchInfo2 r) { }
    public void GetNohitInfo(PvpNoHitInfo r) { }
    public void GetBattingInfo(PvpBattingInfo r) { }
    public void GetBattingInfoAgain(PvpBattingInfo r) { }
    public void GetStealInfo(PvpStealInfo r) { }
    public void GetStealInfoAgain(PvpStealInfo r) { }
    public void GetPickoffInfo(PvpStealInfo r) { }
    public void GetPickoffInfoAgain(PvpStealInfo r) { }
    public void GetOnemoreInfo(PvpOnemoreInfo r) { }
    public void GetAssistoutInfo(PvpAssistOutInfo r) { }
    public void GetTagoutInfo1(PvpBaseStateInfo r) { }
    public void GetTagoutInfo2(PvpBaseStateInfo r) { }
    public void GetForceoutInfo(PvpBaseStateInfo r) { }
    public void GetTagupInfo(PvpBaseTagupInfo r) { }
    public void GetFieldSyncInfo(PvpFieldingSyncInfo r) { }
    public void GetThrowSyncInfo(PvpThrowingSyncInfo r) { }
    public void GetFieldResultSync(PvpFieldResultSync r) { }
    public void GetPitchSelect() { }
    public void GetBatterReady(PvpBattingReadyInfo r) { }
    public void GetAskAgainInfo(int type) { }
    public void GetRecieveInfo(int type) { }

    public int getBatterRandom() => 0;
    public int getPitcherRandom() => 0;
    public void pitchInfoRecieving() { }
    public void testtest() { }
    public void testtest2() { }
    public void GetPitchTimer() { }
}
