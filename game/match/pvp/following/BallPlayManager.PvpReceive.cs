/*
 * Sorts each message from the other player's machine by its code, checks that the match can take
 * it now, and turns its content into a typed call. OnPlay is the way in: it asks FromEither first,
 * then sets pitch orders aside while the clock doesn't run yet, and at last asks FromPitcher or
 * FromBatter, as bMyTurn decides. Word, Whole and Number drop content of the wrong type before a
 * handler sees it. Many handlers only raise flags that other methods, such as WatchPitch, read
 * later. pvpFlagInit clears what was told of one pitch, and TakeEarlyOrders sends waiting orders
 * through OnPlay again.
 */
using System.Globalization;
using static LateInnings.pvpmanager;

namespace baseballplay;

// What the other player's machine sends. Each message is for the side at bat or for the side in the field.
public partial class BallPlayManager
{
    /// <summary>Orders for a pitch whose clock doesn't run here yet.</summary>
    private readonly List<(byte Code, object Content)> earlyOrders = [];

    /// <summary>
    /// Turns false as soon as Mode.bPvpModeOrvane is cleared, as when a bot takes over or the other
    /// player abandons. FromEither then keeps only the cases above its own check of this property,
    /// and OnPlay drops the rest.
    /// </summary>
    public bool IsAgainstPerson => Mode.bPvpModeOrvane && bLoadingComplete && !IsEnding;

    /// <summary>
    /// The order of the branches matters. While a reconnect flow runs, only what FromEither knows
    /// gets through. STEAL_INFO in PitchReady would pass FromBatter too, but is set aside first.
    /// BATTER_READY is taken in either role, because the two sides may disagree on the half, and
    /// processBatterReadySync has to see that. A code that no table accepts gives null and is
    /// dropped.
    /// </summary>
    public void OnPlay(byte code, object content)
    {
        // A code known here is finished with, even if its wrapper then refuses the content; no
        // other table is tried.
        if (FromEither(code) is { } take)
            take(content);
        else if (!IsAgainstPerson || bReconnectFlow)
            return;
        else if (eventProcess == EventProcessType.PitchReady &&
            code is PITCH_INFO1 or STEAL_INFO or PICKOFF_INFO or PITCH_SELECT or PITCH_OUT or IBB_INFO)
            earlyOrders.Add((code, content));
        else if (code == BATTER_READY)
            Record<PvpBattingReadyInfo>(GetBatterReady)(content);
        else
            (bMyTurn ? FromPitcher(code) : FromBatter(code))?.Invoke(content);
    }

    public void setNewCount() => (newBallCount, newStrikeCount, newOutCount) = (nBallCount, nStrikeCount, nOutCount);

    /// <summary>Forgets what was told of the pitch before.</summary>
    public void pvpFlagInit()
    {
        // FromBatter refuses NO_HIT_INFO_AGAIN while bPVPHitInfoCheck is set, so the flag must be
        // down before the next pitch.
        bPVPHitInfoCheck = Pvp_bBuntPose = Pvp_bSwing = Pvp_bBunt = Pvp_bContact = Pvp_bBuntContact = false;
        // With Pvp_FiendSync down, FromBatter takes runner moves, tag-ups and outs only if
        // IsSeedTold holds.
        Pvp_FiendSync = Pvp_FiendResultSync = Pvp_callIgnore = Pvp_bSOThreeOut = false;
        seedsTaken = 0;
        toldSeeds.Clear();
        toldThrows.Clear();
        takenThrows.Clear();
        // Runner moves wait here together with the method that carries them out. One left over
        // would be applied to the runners of a later pitch.
        toldOrders.Clear();
        nohitType = NoHitStatus.None;
        // FromBatter takes a relay target only while this is NoLink, so the first valid one stands
        // until the next reset.
        Pvp_RelayTarget = FieldParm.NoLink;
        // The outer array holds references, so the fill reaches the arrays of the four fields
        // themselves.
        foreach (var told in (int[][])[Pvp_throwTarget, Pvp_throwAvail, Pvp_throwOrder, Pvp_OverrunTarget])
            Array.Fill(told, FieldParm.NoLink);
        Array.Clear(Pvp_OneMore);
        Array.Clear(Pvp_OnemoreBaseDelay);
        Array.Clear(Pvp_BaseTagOut1);
        Array.Clear(Pvp_BaseTagOut2);
        Array.Clear(Pvp_BaseForceOut);
        Array.Fill(Pvp_AssistOut, RunningState.None);
        Array.Fill(Pvp_BaseTagDecision, BaseTagDecision.NoData);
    }

    public void GetPitchSelect()
    {
        // PitchSelected still counts as a running clock, so the PITCH_INFO1 that follows is
        // accepted.
        eventProcess = EventProcessType.PitchSelected;
        pitcher.setPitchPosition();
    }

    public void GetAskAgainInfo(int type)
    {
        // This question is answered at once, by telling this side's state again.
        if (type == BATTER_READY_CHECK_AGAIN)
            pvpmanager.Instance.SendBatterReady(this);
        // Only a flag is raised here. WatchPitch sees it on a step at rest, clears it and calls
        // MissAnswer. A question of another type leaves a waiting request as it is.
        bPvpDisconnectionBattingviewSync |= type == PITCH_READY_CHECK_AGAIN;
    }

    /// <summary>
    /// Receipts for what this side has sent. Those for batting and stealing count only while this
    /// side bats, the one for a pickoff only while it pitches, so a late receipt from the other
    /// role changes nothing. A flag once raised is not lowered by a later receipt.
    /// </summary>
    public void GetRecieveInfo(int type)
    {
        bPvpPitchReadyCheck |= bMyTurn && type == RECIEVE_BATTER_SYNC;
        bPVPHitInfoCheck |= bMyTurn && type == RECIEVE_NO_HIT_INFO;
        bPVPBattingInfoCheck |= bMyTurn && type == RECIEVE_BATTING_INFO;
        bPVPStealCheck |= bMyTurn && type == RECIEVE_STEAL_INFO;
        bPvpPickOffCheck |= !bMyTurn && type == RECIEVE_PICKOFF_INFO;
    }

    /// <summary>
    /// Not a random draw but a step along a fixed sequence. Two machines with the same start and
    /// stride get the same numbers only if they call it equally often.
    /// </summary>
    public int getBatterRandom() => Advance(ref Pvp_batterRange, Pvp_batterRange2);

    public int getPitcherRandom() => Advance(ref Pvp_pitcherRange, Pvp_pitcherRange2);

    public void testtest() => GetForceoutInfo(aaa ?? new());

    public void testtest2() => GetTagoutInfo2(aaa ?? new());

    public void GetPitchTimer()
    {
        // Each side keeps its own clock.
    }

    /// <summary>The pitch clock runs, and nothing has been done in place of a pitch.</summary>
    private bool IsPitchOpen => IsClockRunning && IsAtRest;

    /// <summary>The player has told his pitch, and it hasn't been called yet.</summary>
    private bool IsPitchOut => bPvpPitchInfoSendCheck && eventProcess == EventProcessType.Pitched && IsAtRest;

    /// <summary>
    /// pvpCheckUpdate calls this on each step at rest, before WatchPitch. HaltPitch empties the
    /// list, so orders for a pitch called off are not carried over.
    /// </summary>
    private void TakeEarlyOrders()
    {
        // The order leaves the list before OnPlay gets it, and the clock is checked again before
        // the next one. With PITCH_SELECT and PITCH_INFO1 waiting, the first moves on to
        // PitchSelected, the clock still counts as running, and the second follows in the same
        // call.
        for (; earlyOrders is [var (code, content), ..] && IsClockRunning; OnPlay(code, content))
            earlyOrders.RemoveAt(0);
    }

    /// <summary>What the other player may tell in any role, and while the match stands still.</summary>
    private Action<object>? FromEither(byte code) => code switch
    {
        GAME_READY => Record<PvpGameReadySync>(GetGameReady),
        DISCONNECT_INFO => Word(() => bPvpDisconnectionAsked = true),
        CHANGE_INNING_INFO => Word(() => bPvpChangeInningFlag = true),
        FINISHGAME_INFO => Word(() => bPvpFinishGameCheck = true),
        OPP_FIELDBONUS_INFO => Word(() => bOppFieldBonusEvent = true),
        OPP_ABANDON_INFO when Mode.bPvpModeOrvane && !IsEnding => Word(GetAbandon),
        RECONNECTION_INFO when Mode.bPvpModeOrvane && bLoadingComplete => Word(() => reconectionComplete(false, null)),
        _ when !IsAgainstPerson => null,
        RECONNECTION_ALLOW_INFO => Record<PvpBatterSync_Diconnect>(r => reconectionComplete(true, r)),
        RECONNECTION__GAMECRASH_INFO => Word(gameCrashWait),
        DISCONNECT_STATE_INFO => Word(GetDisconnectStateInfo),
        PVP_INVALID => Word(setInvalidGame),
        ASK_AGAIN_INFO => Whole(GetAskAgainInfo),
        RECIEVE_INFO => Whole(GetRecieveInfo),
        _ => null,
    };

    /// <summary>What he tells while he pitches.</summary>
    private Action<object>? FromPitcher(byte code) => code switch
    {
        STRIKE_OUT_ACTION when bStrikeOut || pitcher.pState == PitcherState._GET_STRIKEOUT => Word(StrikeOutEvent),
        // On a slow line it comes when the next batter is due: too late for the pitcher's show, but not for the picture.
        STRIKE_OUT_ACTION when eventProcess != EventProcessType.Pitched => Word(() => Hud.Emoji.ShowStrikeOutTaunt(false)),
        _ when !IsPitchOpen => null,
        PITCH_INFO1 when !pitchingActionDone => Record<PvpPitchInfo>(GetPitchInfo),
        PICKOFF_INFO => Record<PvpStealInfo>(GetPickoffInfo),
        PICKOFF_INFO_AGAIN => Record<PvpStealInfo>(GetPickoffInfoAgain),
        PITCH_SELECT => Word(GetPitchSelect),
        PITCH_OUT => Word(() => pitcher.bPitchOut = true),
        IBB_INFO => Word(() => bPvpIBBFlag = true),
        _ => null,
    };

    /// <summary>What he tells while he bats: his side decides the play.</summary>
    private Action<object>? FromBatter(byte code) => code switch
    {
        BATTER_SYNC when IsAtRest => Record<PvpBatterSync>(GetBatterSync),
        PITCH_INFO2 when IsPitchOut && !pitchingActionDone => Record<PvpPitchInfo2>(GetPitchInfo2),
        NO_HIT_INFO when IsPitchOut => Record<PvpNoHitInfo>(GetNohitInfo),
        NO_HIT_INFO_AGAIN when IsPitchOut && !bPVPHitInfoCheck => Record<PvpNoHitInfo>(GetNohitInfo),
        BATTING_INFO when IsPitchOut => Record<PvpBattingInfo>(GetBattingInfo),
        BATTING_INFO_AGAIN when IsPitchOut && !bPVPBattingInfoCheck => Record<PvpBattingInfo>(GetBattingInfo),
        BAT_FLIP => Word(Event_BatterFlip),
        GARA_SWING_INFO when batter.Node.IsActive && IsPitchOpen => Word(batter.checkPvpGaraSwing),
        BAT_UI_SELECT when IsAtRest => Whole(GetBatSelect),
        BUNT_ON_INFO => Word(() => batter.ShowBuntPose(true)),
        BUNT_OFF_INFO => Word(() => batter.ShowBuntPose(false)),
        SO_THREEOUT_INFO => content => Pvp_bSOThreeOut = content is true,
        POWER_CHANGE_INFO => content => pvpPowerProcess = content is float and >= 0 and <= 1 and var share ? share : 0,
        STEAL_INFO when IsAtRest => Record<PvpStealInfo>(GetStealInfo),
        STEAL_INFO_AGAIN when IsAtRest => Record<PvpStealInfo>(GetStealInfoAgain),
        FIELDING_SYNC => Record<PvpFieldingSyncInfo>(GetFieldSyncInfo),
        THROWING_SYNC => Record<PvpThrowingSyncInfo>(GetThrowSyncInfo),
        THROWING_OVERRUN_SYNC => Record<PvpThrowingSyncInfo>(r => Pvp_OverrunTarget[r.index] = r.target),
        THROWING_REALY_SYNC when Pvp_RelayTarget == FieldParm.NoLink => Number(GetRelayTarget),
        RANDOMSEED_INFO => Number(seed => toldSeeds.Add(Pvp_RandonSeed = seed)),
        _ when !Pvp_FiendSync && !IsSeedTold => null,
        RESERVE_RUNNER_MOVE_INFO => Record<PvpRunnerRunnerMoveInfo>(r => toldOrders.Enqueue((r, MoveRunner))),
        BASETAG_MOVE_INFO => Record<PvpRunnerRunnerMoveInfo>(r => toldOrders.Enqueue((r, SendAfterCatch))),
        TAG_UP_INFO => Record<PvpBaseTagupInfo>(GetTagupInfo),
        ONEMORE_INFO => Record<PvpOnemoreInfo>(GetOnemoreInfo),
        ASSISTOUT_INFO => Record<PvpAssistOutInfo>(GetAssistoutInfo),
        TAGOUT1_INFO => Record<PvpBaseStateInfo>(GetTagoutInfo1),
        TAGOUT2_INFO => Record<PvpBaseStateInfo>(GetTagoutInfo2),
        FORCE_OUT_INFO => Record<PvpBaseStateInfo>(GetForceoutInfo),
        FIELD_RESULT_SYNC => Record<PvpFieldResultSync>(GetFieldResultSync),
        _ => null,
    };

    /// <summary>
    /// Raises the flag that AwaitGameReady waits for before the match starts.
    /// </summary>
    private void GetGameReady(PvpGameReadySync r) =>
        (bPvpGameReadyCheck, pvpCheckLineupCount, pvpCheckSelectedInning) = (true, r.lineUp, r.selectedInning);

    private void GetAbandon()
    {
        // Closes the popup and cancels a pending tryReconnect; a countdown under way would
        // otherwise go on against a player who has left.
        EndFlow();
        // With the mode off, FromEither no longer accepts a second abandon message.
        bUpdate = Mode.bPvpModeOrvane = false;
        bOppAbandonState = true;
    }

    private void GetBatSelect(int index)
    {
        // The index comes from the other machine, so one without a bat in the database is dropped
        // before the display changes.
        if (MainManager.Database.LoadBatBaseData(index) == null)
            return;
        Hud.Control.ChangeBatEffect();
        Hud.BatUI.batSelect(index);
        Hud.Event.SetChangeTheBat();
    }

    private void GetRelayTarget(int target)
    {
        // A number outside the range leaves the target as it was, so a later valid one can still
        // be taken.
        if (target is >= FieldParm.RELAY_INDEX and <= FieldParm.HOMEBASE_INDEX)
            Pvp_RelayTarget = target;
    }

    /// <summary>
    /// Returns the value from before the step and stores the next one, wrapped at 100. With range
    /// 90 and stride 37 it returns 90 and stores 27; the next call returns 27 and stores 64.
    /// </summary>
    private static int Advance(ref int range, int stride)
    {
        var before = range;
        range = (range + stride) % 100;
        return before;
    }

    /// <summary>For a message whose code says all.</summary>
    private static Action<object> Word(Action take) => content =>
    {
        // The text itself isn't read, but null or another type means that nothing happens.
        if (content is string)
            take();
    };

    /// <summary>
    /// Takes a boxed int only: the text "5" or a long is ignored.
    /// </summary>
    private static Action<object> Whole(Action<int> take) => content =>
    {
        if (content is int number)
            take(number);
    };

    private static Action<object> Number(Action<int> take) => content =>
    {
        // These numbers travel as text. "-12" gives -12, while null, "1,000", text with spaces or
        // a number too large for an int is dropped. The invariant culture makes both machines read
        // it alike, whatever their language settings.
        if (int.TryParse(content as string, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
            take(number);
    };
}
