namespace baseballplay;

// A play as the other player's machine decided it: the ball that was hit, throws, runners and how it ended.
public partial class BallPlayManager
{
    private readonly List<PvpThrowingSyncInfo> toldThrows = [], takenThrows = [];
    private readonly Queue<(PvpRunnerRunnerMoveInfo Order, Action<PvpRunnerRunnerMoveInfo> Follow)> toldOrders = [];
    private PvpBattingInfo? toldHit;

    /// <summary>Launches the ball that was hit over there.</summary>
    public void setPvpBattingInfo()
    {
        field.ballPower = Pvp_BallPower;
        (field.ball.angleZ, field.ball.angle) = (Pvp_AngleZ, Pvp_Angle);
        (field.ball.angleHookSlice, field.ball.bHookorSlice) = (Pvp_AngleHookSlice, Pvp_HookorSlice);
        for (var index = 0; index < toldHit?.fieldDelay.Length; index++)
        {
            field.fielder[index].FIELD_DELAY = toldHit.fieldDelay[index];
            field.fielder[index].bCatchErrorFlag = toldHit.bCatchError[index];
        }

        batter.bBunt = Pvp_bBunt;
        if (!Pvp_bBunt)
            return;
        batter.buntType = batter.buntPreType = Pvp_BuntType;
        batter.buntResult = Pvp_BuntResult;
        batter.buntFielder = Pvp_BuntFielder;
        batter.buntHitType = Pvp_BuntHitType;
    }

    public void GetBattingInfo(PvpBattingInfo r)
    {
        CatchUpOnPitch();
        GetBattingInfoAgain(r);
        bPVPBattingInfoCheck = true;
        pvpmanager.Instance.SendRecieveInfo(pvpmanager.RECIEVE_BATTING_INFO);
    }

    public void GetBattingInfoAgain(PvpBattingInfo r)
    {
        (toldHit, Pvp_bBunt) = (r, r.bBunt);
        Pvp_bSwing = !r.bBunt;
        Pvp_bBuntContact |= r.bBunt;
        Pvp_bContact |= !r.bBunt;
        Pvp_BallPower = r.ballPower;
        (Pvp_AngleZ, Pvp_Angle) = (r.angleZ, r.angle);
        (Pvp_AngleHookSlice, Pvp_HookorSlice) = (r.angleHookSlice, r.bHookorSlice);
        (Pvp_BuntType, Pvp_BuntResult) = (r.buntType, r.buntResult);
        (Pvp_BuntFielder, Pvp_BuntHitType) = (r.buntFielder, r.buntHitType);
        (Pvp_possibleDis, Pvp_distanceToBall) = (r.possibleDis, r.distanceToBall);
        batter.aiTimingPoint = BattingTiming.PERFECT;
    }

    public void GetFieldSyncInfo(PvpFieldingSyncInfo r)
    {
        Pvp_FiendSync = true;
        (Pvp_GroundTimeH, Pvp_GroundTimeF) = (r.groundTimeH, r.groundTimeF);
        Pvp_StealShare = r.stealShare;
    }

    /// <summary>A fielder decides anew when the ball comes back to him, or when he has carried it to a base.</summary>
    public void GetThrowSyncInfo(PvpThrowingSyncInfo r)
    {
        var gist = (r.index, r.order, r.target, r.available);
        if (!toldThrows.Exists(old => (old.index, old.order, old.target, old.available) == gist))
            toldThrows.Add(r);
        if (Pvp_throwAvail[r.index] == FieldParm.NoLink)
            SeekToldThrow(r.index, r.order);
    }

    /// <summary>Brings up what a fielder did with the ball after so many throws of the play, if that was told.</summary>
    public void SeekToldThrow(int index, int order)
    {
        if (FindToldThrow(index, order) is { } r)
            (Pvp_throwTarget[index], Pvp_throwAvail[index], Pvp_throwOrder[index]) = (r.target, r.available, r.order);
    }

    /// <summary>He has done as he was told: his next decision is the next that was told.</summary>
    public void TakeToldThrow(int index, int order)
    {
        if (FindToldThrow(index, order) is { } r)
            takenThrows.Add(r);
    }

    public void GetOnemoreInfo(PvpOnemoreInfo r)
    {
        reachedAt[r.dst] = Clock.Real;
        HearTold(Pvp_OneMore, r.dst, r.oneMore);
    }

    public void GetAssistoutInfo(PvpAssistOutInfo r) => HearTold(Pvp_AssistOut, r.dst, r.state);

    public void GetTagoutInfo1(PvpBaseStateInfo r) => HearTold(Pvp_BaseTagOut1, r.dst, r.state);

    public void GetTagoutInfo2(PvpBaseStateInfo r) => HearTold(Pvp_BaseTagOut2, r.dst, r.state);

    public void GetForceoutInfo(PvpBaseStateInfo r) => HearTold(Pvp_BaseForceOut, r.dst, r.state);

    public void GetTagupInfo(PvpBaseTagupInfo r)
    {
        Pvp_BaseTagDecision[r.curPos] = r.state;
        field.run.getRunner(r.curPos)?.setBaseTagPrepare();
    }

    public void GetStealInfo(PvpStealInfo r)
    {
        GetStealInfoAgain(r);
        pvpmanager.Instance.SendRecieveInfo(pvpmanager.RECIEVE_STEAL_INFO);
    }

    public void GetStealInfoAgain(PvpStealInfo r)
    {
        field.run.set_Steal_Pickoff(r.stealTarget, false);
        bPVPStealCheck = true;
    }

    public void GetPickoffInfo(PvpStealInfo r)
    {
        GetPickoffInfoAgain(r);
        pvpmanager.Instance.SendRecieveInfo(pvpmanager.RECIEVE_PICKOFF_INFO);
    }

    public void GetPickoffInfoAgain(PvpStealInfo r)
    {
        pvpFlagInit();
        field.run.setPickOffToTarget(r.stealTarget);
        Hud.Control.StopTimer();
        Hud.Control.steal_pickoff_active(false);
        bPvpPickOffCheck = true;
    }

    public void GetFieldResultSync(PvpFieldResultSync r)
    {
        (Pvp_bOnBase, Pvp_OnBaseRunnerOrder) = (r.bOnBase, r.onBaseRunnerOrder);
        (Pvp_myScore, Pvp_otherScore, Pvp_outCount) = (r.myScore, r.otherScore, r.outCount);
        (Pvp_bThreeOut, Pvp_bGoodBye) = (r.bThreeOut, r.bGoodBye);
        Pvp_FiendResultSync = true;
    }

    /// <summary>
    /// The play runs behind here, so an order to a runner often comes before its moment and has to wait for it.
    /// </summary>
    public void FollowOrders(int playStep)
    {
        while (toldOrders.TryPeek(out var next) && next.Order.playStep <= playStep)
            toldOrders.Dequeue().Follow(next.Order);
    }

    private PvpThrowingSyncInfo? FindToldThrow(int index, int order) =>
        toldThrows.Find(r => r.index == index && r.order == order && !takenThrows.Contains(r));

    private void SendAfterCatch(PvpRunnerRunnerMoveInfo r) => field.run.getRunner(r.pos)?.GetPvpBaseTagInfo(r.baseRate);

    /// <summary>Sends a runner on or back; one who isn't at his base yet finds the order when he gets there.</summary>
    private void MoveRunner(PvpRunnerRunnerMoveInfo r)
    {
        Pvp_OnemoreBaseDelay[r.pos] = 0;
        if (r.bBackMove)
            field.run.getDestRunnerNearBase(r.pos)?.GetPvpBackInfo(r.baseRate);
        else if (field.run.getRunner(r.pos) is { } runner)
            runner.GetPvpInfieldRushInfo(r.baseRate, r.bNormal);
        else
            Pvp_OnemoreBaseDelay[r.pos] = r.baseRate;
    }
}
