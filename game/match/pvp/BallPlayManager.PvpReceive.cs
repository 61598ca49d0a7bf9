/*
 * Receives the other player's messages in a real-time match and stores them or passes them to
 * handlers. OnPlay picks a table by whose turn it is, and the table maps the code to an action or
 * to null. Record and Number wrap the actions that need parsing, so a handler only runs with
 * content that could be read. pvpFlagInit empties the stored answers so that those of one pitch
 * aren't taken for those of the next.
 */
using System.Globalization;
using Newtonsoft.Json;

namespace baseballplay;

// What the other player's machine sends. Each message is for the side at bat or for the side in the field.
public partial class BallPlayManager
{
    /// <summary>
    /// With bMyTurn this side bats, so the other one can only speak as pitcher. A code that belongs
    /// to the other role, or whose guard fails, yields null and is dropped without a log. Guards
    /// are tested on arrival: PITCH_INFO1 counts only until pitchingActionDone, and the "again"
    /// messages for hits only while the first hasn't been taken.
    /// </summary>
    public void OnPlay(byte code, object content) => (bMyTurn ? FromPitcher(code) : FromBatter(code))?.Invoke(content);

    /// <summary>
    /// Starts the new count from the present one.
    /// </summary>
    public void setNewCount() => (newBallCount, newStrikeCount, newOutCount) = (nBallCount, nStrikeCount, nOutCount);

    /// <summary>Forgets what was told of the pitch before.</summary>
    public void pvpFlagInit()
    {
        // Clearing bPVPHitInfoCheck also lets NO_HIT_INFO_AGAIN through once more.
        bPVPHitInfoCheck = Pvp_bBuntPose = Pvp_bSwing = Pvp_bBunt = Pvp_bContact = Pvp_bBuntContact = false;
        // The seed itself keeps its old number, so isSeedTold is what tells whether one has come
        // for this pitch.
        Pvp_FiendSync = Pvp_FiendResultSync = Pvp_callIgnore = Pvp_bSOThreeOut = isSeedTold = false;
        nohitType = NoHitStatus.None;
        // A relay target is accepted only while this is NoLink, so the first one told for a pitch
        // stands and this line makes room for the next.
        Pvp_RelayTarget = FieldParm.NoLink;
        // NoLink marks an entry as not told yet; Array.Clear below serves the arrays whose default
        // value means the same.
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

    /// <summary>
    /// These calls have no effect here, and the two random getters answer 0; what arrives goes
    /// through OnPlay instead.
    /// </summary>
    public void pitchInfoSending() { }
    public void GetPitchSelect() { }
    public void GetAskAgainInfo(int type) { }
    public void GetRecieveInfo(int type) { }

    public int getBatterRandom() => 0;
    public int getPitcherRandom() => 0;
    public void pitchInfoRecieving() { }
    public void testtest() { }
    public void testtest2() { }
    public void GetPitchTimer() { }

    /// <summary>What the other player tells while he pitches.</summary>
    private Action<object>? FromPitcher(byte code) => code switch
    {
        pvpmanager.PITCH_INFO1 when !pitchingActionDone => Record<PvpPitchInfo>(GetPitchInfo),
        pvpmanager.BATTER_READY => Record<PvpBattingReadyInfo>(GetBatterReady),
        pvpmanager.PICKOFF_INFO => Record<PvpStealInfo>(GetPickoffInfo),
        pvpmanager.PICKOFF_INFO_AGAIN => Record<PvpStealInfo>(GetPickoffInfoAgain),
        _ => null,
    };

    /// <summary>What he tells while he bats: his side decides the play.</summary>
    private Action<object>? FromBatter(byte code) => code switch
    {
        pvpmanager.BATTER_READY => Record<PvpBattingReadyInfo>(GetBatterReady),
        pvpmanager.BATTER_SYNC => Record<PvpBatterSync>(GetBatterSync),
        pvpmanager.PITCH_INFO2 when !pitchingActionDone => Record<PvpPitchInfo2>(GetPitchInfo2),
        pvpmanager.NO_HIT_INFO => Record<PvpNoHitInfo>(GetNohitInfo),
        pvpmanager.NO_HIT_INFO_AGAIN when !bPVPHitInfoCheck => Record<PvpNoHitInfo>(GetNohitInfo),
        pvpmanager.BATTING_INFO => Record<PvpBattingInfo>(GetBattingInfo),
        pvpmanager.BATTING_INFO_AGAIN when !bPVPBattingInfoCheck => Record<PvpBattingInfo>(GetBattingInfo),
        pvpmanager.BUNT_ON_INFO => _ => Pvp_bBuntPose = true,
        pvpmanager.BUNT_OFF_INFO => _ => Pvp_bBuntPose = false,
        pvpmanager.SO_THREEOUT_INFO => content => Pvp_bSOThreeOut = content is true,
        pvpmanager.POWER_CHANGE_INFO => content => pvpPowerProcess = content is float and >= 0 and <= 1 and var share ? share : 0,
        pvpmanager.STEAL_INFO => Record<PvpStealInfo>(GetStealInfo),
        pvpmanager.STEAL_INFO_AGAIN => Record<PvpStealInfo>(GetStealInfoAgain),
        pvpmanager.FIELDING_SYNC => Record<PvpFieldingSyncInfo>(GetFieldSyncInfo),
        pvpmanager.THROWING_SYNC => Record<PvpThrowingSyncInfo>(GetThrowSyncInfo),
        pvpmanager.THROWING_OVERRUN_SYNC => Record<PvpThrowingSyncInfo>(r => Pvp_OverrunTarget[r.index] = r.target),
        pvpmanager.THROWING_REALY_SYNC when Pvp_RelayTarget == FieldParm.NoLink => Number(target => Pvp_RelayTarget = target),
        pvpmanager.RANDOMSEED_INFO => Number(seed => (Pvp_RandonSeed, isSeedTold) = (seed, true)),
        pvpmanager.RESERVE_RUNNER_MOVE_INFO => Record<PvpRunnerRunnerMoveInfo>(MoveRunner),
        pvpmanager.BASETAG_MOVE_INFO =>
            Record<PvpRunnerRunnerMoveInfo>(r => field.run.getRunner(r.pos)?.GetPvpBaseTagInfo(r.baseRate)),
        pvpmanager.TAG_UP_INFO => Record<PvpBaseTagupInfo>(GetTagupInfo),
        pvpmanager.ONEMORE_INFO => Record<PvpOnemoreInfo>(GetOnemoreInfo),
        pvpmanager.ASSISTOUT_INFO => Record<PvpAssistOutInfo>(GetAssistoutInfo),
        pvpmanager.TAGOUT1_INFO => Record<PvpBaseStateInfo>(GetTagoutInfo1),
        pvpmanager.TAGOUT2_INFO => Record<PvpBaseStateInfo>(GetTagoutInfo2),
        pvpmanager.FORCE_OUT_INFO => Record<PvpBaseStateInfo>(GetForceoutInfo),
        pvpmanager.FIELD_RESULT_SYNC => Record<PvpFieldResultSync>(GetFieldResultSync),
        _ => null,
    };

    /// <summary>Hands a record on when it can be read and holds; the match goes on without it otherwise.</summary>
    private static Action<object> Record<T>(Action<T> take)
        where T : class, IPvpRecord => content =>
    {
        // The handler runs inside the try as well, but only JSON errors are caught, so other
        // exceptions from it still reach the caller of OnPlay.
        try
        {
            // Holds must come before take, because handlers use the fields directly, for instance
            // r.index as an array index in the overrun message. Content that isn't a string, or
            // text that deserializes to null, ends in the warning too.
            if (content is string text && JsonUtils.Deserialize<T>(text) is { } record && record.Holds())
                take(record);
            else
                Log.Warn($"a {typeof(T).Name} of the other player doesn't hold");
        }
        catch (JsonException error)
        {
            Log.Warn($"a {typeof(T).Name} of the other player can't be read: {error.Message}");
        }
    };

    private static Action<object> Number(Action<int> take) => content =>
    {
        // Numbers travel as text. Content of another type becomes null here and fails to parse, as
        // do blanks around the digits and numbers beyond an int; "-5" passes. A failure leaves the
        // old value in place, without a log.
        if (int.TryParse(content as string, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
            take(number);
    };
}
