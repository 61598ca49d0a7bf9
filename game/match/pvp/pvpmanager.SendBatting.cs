/*
 * Sends the pitch, the hit, the throws, the runners and the calls at the bases as records of their
 * own. SendBatterSync forgets the last no-hit and batting records and gives out the seed;
 * SendNoHitInfo and SendBattingInfo fill those fields again and repeat from them. Throws and
 * relays also repeat from reserved fields, while calls at the bases go through SendThrice, where a
 * newer call replaces the older one's copies. Steals are only marked, and go out again when
 * SendStealInfoAgain is called.
 */
namespace LateInnings;

// What the side at bat sends: it draws the chances and decides every play.
public partial class pvpmanager
{
    public void SendBatterSync(BallPlayManager m)
    {
        (reservedNoHitInfo, reservedBattingInfo) = (null, null);
        // Both seeds come from clocks. Unless overflow is checked, the cast keeps the low 32 bits
        // of the ticks, so randSeed may well be negative.
        var record = new PvpBatterSync
        {
            randSeed = (int)Clock.Utc.Ticks,
            randSeed2 = (int)(Clock.Now * 100),
            ballCount = m.nBallCount,
            strikeCount = m.nStrikeCount,
            outCount = m.nOutCount,
        };
        // This machine draws from the very seed it sends; with another one the two sides would see
        // different pitches.
        m.SeedPitch(record.randSeed);
        foreach (var player in m.field.fielder)
        {
            // Rows go by posIndex and not by the place in the fielder array, so the reader must
            // look them up by position.
            FillRow(record.fielder_skillBuffer, player.posIndex, player.skillBuffer);
            // The order of these five is all that tells them apart, as the columns have no names.
            // Whoever moves one must change the reader too, for nothing would fail.
            FillRow(record.randomVector, player.posIndex,
            [
                player.fumbleGroundAngleX, player.fumbleGroundAngleZ, player.fumbleFlyAngleZ, player.vsFielderRange,
                player.skillRange,
            ]);
            record.pickOffRange[player.posIndex] = m.field.pitckOffVsRange[player.posIndex];
        }

        // Rows of runners who aren't active stay as the record was made.
        foreach (var runner in m.field.run.Active)
            FillRow(record.runner_skillBuffer, runner.arrayIndex, runner.skillBuffer);
        Send(BATTER_SYNC, record);
    }

    /// <summary>
    /// The error flags follow the order of the fielder array, unlike the rows in SendBatterSync,
    /// which go by posIndex.
    /// </summary>
    public void SendPitchInfo2(BallPlayManager m) => Send(PITCH_INFO2, new PvpPitchInfo2
    {
        ballCount = m.nBallCount,
        strikeCount = m.nStrikeCount,
        outCount = m.nOutCount,
        bStealSignOn = m.field.run.bStealSignOn,
        bCatchError = Array.ConvertAll(m.field.fielder, static player => player.bCatchErrorFlag),
        bThrowError = Array.ConvertAll(m.field.fielder, static player => player.bThrowErrorFlag),
        nInningCount = m.nInningCount,
    });

    public void SendNoHitInfo(BallPlayManager m, NoHitStatus type)
    {
        // Kept in the field as well as sent, for the repeats to read. A HutSwing or BuntSwing
        // always counts as a strike check, NoSwing takes the manager's flag, and any other type,
        // CheckSwing included, gives false. Only a HutSwing has its timing measured.
        Send(NO_HIT_INFO, reservedNoHitInfo = new()
        {
            noHitType = type,
            wildPitchType = m.pitcher.wildPitchType,
            bStrikeCheck =
                type is NoHitStatus.HutSwing or NoHitStatus.BuntSwing || (type == NoHitStatus.NoSwing && m.bStrikeCheck),
            TimingPoint = type switch
            {
                NoHitStatus.HutSwing => m.batter.timingCheckPVP(),
                NoHitStatus.CheckSwing => BattingTiming.PERFECT,
                _ => default,
            },
        });
        // Due after 0.5 and 1, under a code of their own. If SendBatterSync comes in between, the
        // field is null and the rest send nothing.
        Repeat(SendNoHitInfoAgain, 2, 0.5f);
    }

    public void SendNoHitInfoAgain() => Send(NO_HIT_INFO_AGAIN, reservedNoHitInfo);

    public void SendBattingInfo(Field f)
    {
        var (ball, batter) = (f.ball, f.manager.batter);
        // The lists are copied into the record because each repeat writes it out anew; sharing the
        // manager's own would let later changes slip into the copies.
        Send(BATTING_INFO, reservedBattingInfo = new()
        {
            ballPower = f.ballPower,
            angleZ = ball.firstAngleZ,
            angle = ball.firstAngle,
            angleHookSlice = ball.angleHookSlice,
            bHookorSlice = ball.bHookorSlice,
            bBunt = batter.bBunt,
            buntType = batter.buntPreType,
            buntResult = batter.buntResult,
            buntFielder = batter.buntFielder,
            buntHitType = batter.buntHitType,
            possibleDis = [.. f.manager.Pvp_possibleDis],
            distanceToBall = [.. f.manager.Pvp_distanceToBall],
            bCatchError = Array.ConvertAll(f.fielder, static player => player.bCatchErrorFlag),
            fieldDelay = Array.ConvertAll(f.fielder, static player => player.FIELD_DELAY),
        });
        // Due after 1, 2 and 3, unless SendBatterSync or SendBatterReady has emptied the field by
        // then.
        Repeat(SendBattingInfoAgain, 3, 1);
    }

    public void SendBattingInfoAgain() => Send(BATTING_INFO_AGAIN, reservedBattingInfo);

    public void SendFieldingSyncInfo(BallPlayManager m) => Send(FIELDING_SYNC, new PvpFieldingSyncInfo
    {
        groundTimeH = m.Pvp_GroundTimeH,
        groundTimeF = m.Pvp_GroundTimeF,
        stealShare = m.Pvp_StealShare,
    });

    /// <summary>The first three throws of a play are repeated.</summary>
    public void SendThrowingSyncInfo(int index, int target, int order, int avail)
    {
        var record = new PvpThrowingSyncInfo { index = index, target = target, order = order, available = avail };
        Send(THROWING_SYNC, record);
        // Each of the orders 0 to 2 has its own field, so a repeat of the first throw still
        // carries the first after the second is made. From order 3 on nothing is kept and the
        // throw goes out once. Repeats use the same code, so a copy looks just like the first
        // message.
        Action? again = null;
        if (order == 0)
            (reserveThrowingInfo1, again) = (record, SendThrowingSyncInfoAgain1);
        else if (order == 1)
            (reserveThrowingInfo2, again) = (record, SendThrowingSyncInfoAgain2);
        else if (order == 2)
            (reserveThrowingInfo3, again) = (record, SendThrowingSyncInfoAgain3);
        if (again != null)
            Repeat(again, 2, 0.5f);
    }

    public void SendThrowingSyncInfoAgain1() => Send(THROWING_SYNC, reserveThrowingInfo1);
    public void SendThrowingSyncInfoAgain2() => Send(THROWING_SYNC, reserveThrowingInfo2);
    public void SendThrowingSyncInfoAgain3() => Send(THROWING_SYNC, reserveThrowingInfo3);

    public void SendOverrunThrowingSyncInfo(int posIndex, int target) =>
        Send(THROWING_OVERRUN_SYNC, new PvpThrowingSyncInfo { index = posIndex, target = target });

    public void SendRelayThrowingSyncInfo(int target)
    {
        // There is one field for all relays: if a second follows within 0.4, the repeats left from
        // the first send the newer target.
        SendAsText(THROWING_REALY_SYNC, reservedRelayTarget = target);
        Repeat(SendRelayThrowingSyncInfoAgain, 2, 0.2f);
    }

    public void SendRelayThrowingSyncInfoAgain() => SendAsText(THROWING_REALY_SYNC, reservedRelayTarget);

    public void SendRunnerReserveMoveInfo(int pos, float baseRate, bool bBackMove, bool bNormal, int playStep) =>
        Send(RESERVE_RUNNER_MOVE_INFO, Move(pos, baseRate, bBackMove, bNormal, playStep));

    /// <summary>
    /// Both flags go out as false here; only SendRunnerReserveMoveInfo lets the caller choose them.
    /// </summary>
    public void SendRunnerBasetagMoveInfo(int pos, float baseRate, int playStep) =>
        Send(BASETAG_MOVE_INFO, Move(pos, baseRate, false, false, playStep));

    public void SendBaseTagStateInfo(int curPos, BaseTagDecision state) =>
        Send(TAG_UP_INFO, new PvpBaseTagupInfo { curPos = curPos, state = state });

    /// <summary>
    /// Copies leave after 0.05 and 0.1, and a newer decision stops them whatever its base.
    /// </summary>
    public void SendOnemorebaseInfo(int dst, bool oneMore) =>
        SendThrice(ONEMORE_INFO, new PvpOnemoreInfo { dst = dst, oneMore = oneMore }, 0.05f, ref sendOneMoreAgain);

    public void SendAssistOutInfo(int dst, RunningState state) =>
        SendThrice(ASSISTOUT_INFO, new PvpAssistOutInfo { dst = dst, state = state }, 0.05f, ref sendAssistAgain);

    /// <summary>
    /// The two tags have separate codes and routines, so the second doesn't stop the copies of the
    /// first. Those end after 0.5, within the CopyTime in which HearTold drops a copy of a decision
    /// just followed.
    /// </summary>
    public void SendBaseTagInfo1(int dst, bool bOut) => SendThrice(TAGOUT1_INFO, Call(dst, bOut), 0.25f, ref sendTag1Again);
    public void SendBaseTagInfo2(int dst, bool bOut) => SendThrice(TAGOUT2_INFO, Call(dst, bOut), 0.25f, ref sendTag2Again);

    public void SendBaseForceOutInfo(int dst, bool bOut) =>
        SendThrice(FORCE_OUT_INFO, Call(dst, bOut), 0.1f, ref sendForceoutAgain);

    public void SendStealInfo(int target)
    {
        // Marked before sending, and kept until SendBatterReady clears it. A target outside the
        // array throws here, and nothing is sent.
        reservedStealInfo[target] = true;
        Send(STEAL_INFO, new PvpStealInfo { stealTarget = target });
    }

    /// <summary>
    /// Sends one message for each marked target, so two runners stealing at once make two; with
    /// none marked it sends nothing.
    /// </summary>
    public void SendStealInfoAgain()
    {
        for (var target = 0; target < reservedStealInfo.Length; target++)
        {
            if (reservedStealInfo[target])
                Send(STEAL_INFO_AGAIN, new PvpStealInfo { stealTarget = target });
        }
    }

    public void SendFieldResultSync(BallPlayManager m)
    {
        var (onBase, orders) = m.field.DescribeRunners();
        // Scores are turned round for the receiver: with 3 for this player and 5 for the other,
        // myScore is 5 and otherScore 3.
        Send(FIELD_RESULT_SYNC, new PvpFieldResultSync
        {
            bOnBase = onBase,
            onBaseRunnerOrder = orders,
            myScore = m.nGameScore[1],
            otherScore = m.nGameScore[0],
            outCount = m.nOutCount,
            bThreeOut = m.bThreeOutChange,
            bGoodBye = m.bGoodByeHitCall,
        });
    }

    public void SendRandomSeedInfo(int seed) => SendAsText(RANDOMSEED_INFO, seed);
    public void SendBuntON() => Wire.Send(BUNT_ON_INFO, "bunt_on");
    public void SendBuntOFF() => Wire.Send(BUNT_OFF_INFO, "bunt_off");
    public void SendSOThreeOut(bool b) => Wire.Send(SO_THREEOUT_INFO, b);
    public void SendPowerChangeInfo(float process) => Wire.Send(POWER_CHANGE_INFO, process);
    public void SendBatFlipInfo() => Wire.Send(BAT_FLIP, "batflip");
    public void SendGaraSwing() => Wire.Send(GARA_SWING_INFO, "gara_swing");
    public void SendBatUIOpen() => Wire.Send(BAT_UI_OPEN, "batuiclose");
    public void SendBatUISelect(int batIndex) => Wire.Send(BAT_UI_SELECT, batIndex);
    public void SendBatUIClose() => Wire.Send(BAT_UI_CLOSE, "batuiclose");

    /// <summary>
    /// The share is rounded to four places, 0.123456 to 0.1235, so the value over there may differ
    /// slightly from the one used here.
    /// </summary>
    private static PvpRunnerRunnerMoveInfo Move(int pos, float baseRate, bool isBack, bool isNormal, int playStep) =>
        new() { pos = pos, baseRate = MathF.Round(baseRate, 4), bBackMove = isBack, bNormal = isNormal, playStep = playStep };

    /// <summary>
    /// Answers Out or Safe and never None, so each message carries a real decision.
    /// </summary>
    private static PvpBaseStateInfo Call(int dst, bool isOut) =>
        new() { dst = dst, state = isOut ? BaseState.Out : BaseState.Safe };

    /// <summary>
    /// The row must have at least as many columns as there are values, or the write throws. Columns
    /// beyond them keep what they held.
    /// </summary>
    private static void FillRow<T>(T[,] rows, int row, T[] values)
    {
        for (var column = 0; column < values.Length; column++)
            rows[row, column] = values[column];
    }
}
