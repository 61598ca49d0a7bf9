namespace LateInnings;

// What the player sends.
public partial class pvpmanager
{
    /// <summary>Tells the other who this player is. The numbers are drawn anew each time.</summary>
    public void SendInitInfo()
    {
        var random = RandomSource.Looks;
        (stadiumIndex[0], pitcherIndex[0], batterOrder[0]) = (random.Range(1, 7), random.Range(0, 5), random.Range(0, 6));
        var contact = new PvpUserInfo
        {
            UserName = UserID[0],
            stadiumIndex = stadiumIndex[0],
            pitcherIndex = pitcherIndex[0],
            batterOrder = batterOrder[0],
        };
        MainManager.Photon.Relay.Send(CONTACT_INFO, JsonHelper.SerializeObject(contact));
    }

    public void SendEmojiInfo(int index) { }
    public void SendGameReadyInfo(int lineupCount) { }
    public void SendBatterSync(BallPlayManager m) { }
    public void SendPitchInfo(Pitcher p) { }
    public void SendPitchInfo2(BallPlayManager m) { }
    public void SendNoHitInfo(BallPlayManager m, NoHitStatus type) { }
    public void SendNoHitInfoAgain() { }
    public void SendBattingInfo(Field f) { }
    public void SendBattingInfoAgain() { }
    public void SendBuntON() { }
    public void SendBuntOFF() { }
    public void SendSOThreeOut(bool b) { }
    public void SendPowerChangeInfo(float process) { }
    public void SendFieldingSyncInfo(BallPlayManager m) { }
    public void SendThrowingSyncInfo(int index, int target, int order, int avail) { }
    public void SendThrowingSyncInfoAgain1() { }
    public void SendThrowingSyncInfoAgain2() { }
    public void SendThrowingSyncInfoAgain3() { }
    public void SendRunnerReserveMoveInfo(int pos, float baseRate, bool bBackMove, bool bNormal) { }
    public void SendBaseTagStateInfo(int curPos, BaseTagDecision state) { }
    public void SendOnemorebaseInfo(int dst, bool oneMore) { }
    public void SendAssistOutInfo(int dst, RunningState state) { }
    public void SendBaseTagInfo1(int dst, bool bOut) { }
    public void SendBaseTagInfo2(int dst, bool bOut) { }
    public void SendBaseForceOutInfo(int dst, bool bOut) { }
    public void SendStealInfo(int target) { }
    public void SendStealInfoAgain() { }
    public void SendPickoffInfo(int target) { }
    public void SendPickoffInfoAgain() { }
    public void SendRunnerBasetagMoveInfo(int pos, float baseRate) { }
    public void SendPitchSelect() { }
    public void SendPitchTimer() { }
    public void SendPitchOutInfo() { }
    public void SendIBBInfo() { }
    public void SendBatFlipInfo() { }
    public void SendGaraSwing() { }
    public void SendStrikeOutInfo() { }
    public void SendFieldResultSync(BallPlayManager m) { }
    public void SendReconnectionGameCrashInfo() { }
    public void SendBatUIOpen() { }
    public void SendBatUISelect(int batIndex) { }
    public void SendBatUIClose() { }
    public void SendOverrunThrowingSyncInfo(int posIndex, int target) { }
    public void SendRelayThrowingSyncInfo(int target) { }
    public void SendRelayThrowingSyncInfoAgain() { }
    public void SendRandomSeedInfo(int seed) { }
    public void SendBatterReady(BallPlayManager m) { }
    public void SendDisconnectionHappen() { }
    public void SendAskAgainInfo(int againInfoType) { }
    public void SendRecieveInfo(int recieveType) { }
    public void SendDisconnectionState() { }
    public void SendChangeInningInfo() { }
    public void SendReconnectionAllowInfo(BallPlayManager m, int batterOrder, int first, int second, int third) { }
    public void SendFinishGameInfo() { }
    public void SendOppAbandonInfo() { }
    public void SendOppFieldbonusInfo() { }
    public void SendReconnectionInfo() { }
    public void SendPvpInvalidInfo() { }
    public void SendBattingviewSync() { }

    public IEnumerator<Wait> sendAgainProcess(byte code, string text, float delay) { yield break; }
}
