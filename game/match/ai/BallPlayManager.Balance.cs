/*
 * Carries the weights in igData over to the static fields of the batting, pitching, running and
 * fielding rules, and the switches of GameConfig to Mode. SetBalanceData does the work;
 * SetBalance_Friend and SetPlainBalance first put other data into igData and then call it. The
 * targets are static, so a value stays in force until something overwrites it, even across
 * matches. The level of the pitching gauge goes its own way, through setPitchingGaugeLevel.
 */
namespace baseballplay;

// Weights that come with a match.
public partial class BallPlayManager
{
    /// <summary>
    /// Without igData the weights keep their present values, but the switches are taken all the
    /// same.
    /// </summary>
    public void SetBalanceData()
    {
        if (igData is { } data)
        {
            WeighBatting(data);
            WeighPitching(data);
            WeighFlight(data);
            WeighRunning(data);
            WeighFielding(data);
            // Part of the weights goes to the pitcher himself, so the scene must have set pitcher
            // before data is applied.
            pitcher.setBotCourseBalance(data);
        }

        TakeSwitches();
        // Must follow TakeSwitches, which assigns this flag afresh from the running event. Done
        // earlier, the tutorial's veto would be overwritten.
        Mode.bMothersDayEvent &= Mode.tutoMode == Mode.Tutorial.None;
    }

    /// <summary>Friends play by the weights that came with their invitation, wherever each has played before.</summary>
    public void SetBalance_Friend()
    {
        // SetBalanceData reads igData, so the friend's weights have to be in place before the
        // call.
        igData = pvpmanager.Instance.GetFriendGameData()?.inGameBalance;
        SetBalanceData();
        Mode.bUserBotOn = Mode.bUserHabbitPattern = Mode.bUserBattingPattern = Mode.bUserPitchingPattern = false;
    }

    /// <summary>
    /// Takes the speed from jjData, else from rjData, else from the stadium's number. With no speed
    /// given, stadium 2 yields level 2 and stadium 5 yields 0.
    /// </summary>
    public void setPitchingGaugeLevel(int stadium)
    {
        // Cleared before the survival check, so that survival plays at 0 and not at the level of
        // the match before.
        PitchingMechanism.GUAGE_LEVEL = 0;
        if (Mode.bSurvival)
            return;
        // Only null passes on to the next source: a speed of 0 in jjData ends the search, rjData
        // is not asked, and the stadium decides below.
        var speed = jjData?.pitchingGuageSpeed ?? rjData?.pitchingGuageSpeed ?? 0;
        PitchingMechanism.GUAGE_LEVEL = speed != 0 ? speed : stadium is >= 1 and <= 3 ? stadium : 0;
    }

    /// <summary>A text that is no number leaves the weight as it is.</summary>
    private static void Weigh(ref float weight, string? text) => weight = Util.ParsingIntToFloat(text, weight);

    private static void WeighBatting(InGameBalanceBaseData data)
    {
        // Weigh hands the present value over as the fallback, so a text that can't be read changes
        // nothing. The plain assignments at the end of the method have no such fallback.
        Weigh(ref BattingMechanism.EYE_VALUE, data.eyeWeight);
        Weigh(ref BattingMechanism.CONTACT_VALUE, data.contactWeight);
        Weigh(ref BattingMechanism.POWER_VALUE, data.powerWeight);
        Weigh(ref BattingMechanism.SWEET_SPOT_VALUE, data.sweetSpotRange);
        Weigh(ref BattingMechanism.PERFECT_TIMING, data.perfectTiming);
        Weigh(ref BattingMechanism.TIMING_GAB, data.timingGab);
        Weigh(ref BattingMechanism.EXIT_VEOCITY_VALUE, data.exitVelocityAdjust);
        Weigh(ref BattingMechanism.BALL_HIT_NERF, data.powerNerfBallHit);
        Weigh(ref BattingMechanism.YOFFSET_BALL_HIT, data.yOffsetBallHit);
        Weigh(ref BattingMechanism.PowerBattingSize, data.PowerBattingUiSize);
        Weigh(ref BattingMechanism.BatExitVelocityWeight, data.batExitVelocityWeight);
        Weigh(ref BattingMechanism.BatOppositeHitWeight, data.batOppositeHitWeight);
        Weigh(ref BattingMechanism.BatPullHitWeight, data.batPullHitWeight);
        Weigh(ref BattingMechanism.BatLaunchAngleWeight, data.batLaunchAngleWeight);
        Weigh(ref BattingMechanism.BatTimingWeight, data.batTimingWeight);
        Weigh(ref BattingMechanism.BatSweetSpotWeight, data.batSweetSpotWeight);
        Weigh(ref BattingMechanism.Batter_SKill_Active_Weight, data.battingSkillWeight);
        Weigh(ref BattingMechanism.Batter_SKill_Success_Weight, data.battingSkillSuccessWeight);
        // Scaled down by 100 on the way: a value of 200 arrives as 2.
        BattingMechanism.PowerBattingIncrease = data.PowerBattingIncrease / 100;
        // From here on the values are copied as they are, so a 0 in the data really becomes 0 in
        // the rules.
        BattingMechanism.SAC_BUNT_SUCCESS = data.sacBuntSuccessPercent;
        BattingMechanism.DRAG_BUNT_SUCCESS = data.dragBuntSuccessPercent;
        BattingMechanism.BABIB_SIN = data.babibSin;
        BattingMechanism.WRIST_USE = data.wristUse;
    }

    private static void WeighPitching(InGameBalanceBaseData data)
    {
        Weigh(ref PitchingMechanism.Pitcher_SKill_Active_Weight, data.pitchingSkillWeight);
        Weigh(ref PitchingMechanism.Pitcher_SKill_Success_Weight, data.pitchingSkillSuccessWeight);
        Weigh(ref PitchingMechanism.Pitcher_Ball_Type_Weight, data.ballTypesKillWeight);
        Weigh(ref PitchingMechanism.PERFECT_GUWEE_WEIGHT, data.perfectPitchWeight);
        Weigh(ref PitchingMechanism.GOOD_GUWEE_WEIGHT, data.goodPitchWeight);
        Weigh(ref PitchingMechanism.NORMAL_GUWEE_WEIGHT, data.normalPitchWeight);
        Weigh(ref PitchingMechanism.GUAGE_VEL_WEIGHT, data.guageVelocityWeight);
        Weigh(ref PitchingMechanism.GUAGE_ACC_WEIGHT, data.guageAccelWeight);
        Weigh(ref PitchingMechanism.PIN_POINT_RANGE, data.pinPointRange);
        Weigh(ref PitchingMechanism.GOOD_POINT_RANGE, data.goodPointRange);
        Weigh(ref PitchingMechanism.CURVE_RANGE, data.curveRange);
        Weigh(ref PitchingMechanism.SLIDER_RANGE, data.sliderRange);
        Weigh(ref PitchingMechanism.CHANGEUP_RANGE, data.changeupRange);
        // The names differ here: the sinker's range feeds FASTBREAK_RANGE, while its weight
        // further down feeds SINKER_WEIGHT.
        Weigh(ref PitchingMechanism.FASTBREAK_RANGE, data.sinkerRange);
        Weigh(ref PitchingMechanism.FASTBALL_WEIGHT, data.fastballWeight);
        Weigh(ref PitchingMechanism.SLIDER_WEIGHT, data.sliderWeight);
        Weigh(ref PitchingMechanism.CURVE_WEIGHT, data.curveWeight);
        Weigh(ref PitchingMechanism.CHANGEUP_WEIGHT, data.changeupWeight);
        Weigh(ref PitchingMechanism.SINKER_WEIGHT, data.sinkerWeight);
        PitchingMechanism.USER_MISS_PER = data.missPitchPercent;
    }

    private static void WeighFlight(InGameBalanceBaseData data)
    {
        // The four gravities are copied without a fallback, so each set of data has to bring
        // usable numbers for the flight of the ball.
        FBall.SMALL_GRAVITY_ACCELERATION = data.smallGa;
        FBall.THIN_GRAVITY_ACCELERATION = data.thinGa;
        FBall.FAT_GRAVITY_ACCELERATION = data.fatGa;
        FBall.NORMAL_GRAVITY_ACCELERATION = data.normalGa;
    }

    private static void WeighRunning(InGameBalanceBaseData data)
    {
        Weigh(ref RunningMechnism.Runner_SKill_Active_Weight, data.runningSkillWeight);
        Weigh(ref RunningMechnism.Runner_SKill_Success_Weight, data.runningSkillSuccessWeight);
        Weigh(ref RunningMechnism.Runner_Speed_Weight, data.runnerSpeedWeight);
        Weigh(ref RunningMechnism.Runner_Delay_Weight, data.runnerDelayWeight);
        Weigh(ref RunningMechnism.Base_Safe_Range, data.runnerBaseSafeRange);
        Weigh(ref RunningMechnism.OneMoreBase_Weight, data.oneMoreBaseWeight);
        Weigh(ref RunningMechnism.DP_Sprint_Weight, data.doublePlaySprint);
        // The two weights for stealing and the pick-off value live in SkillParm, not in
        // RunningMechnism with the others. Whoever looks for the effect of a steal has to search
        // there.
        Weigh(ref SkillParm.Steal_Runner_Weight, data.stealRunnerWeight);
        Weigh(ref SkillParm.Steal_Catcher_Weight, data.stealFielderWeight);
        SkillParm.PickOff_Pitcher_Value = data.pickOffPitcherValue;
    }

    private static void WeighFielding(InGameBalanceBaseData data)
    {
        // Every fielding weight goes through Weigh, so data without readable texts leaves fielding
        // as it was.
        Weigh(ref FieldingMechanism.Fielder_SKill_Active_Weight, data.fieldingSkillWeight);
        Weigh(ref FieldingMechanism.Fielder_SKill_Success_Weight, data.fieldingSkillSuccessWeight);
        Weigh(ref FieldingMechanism.Fielder_ThrowingPower_Weight, data.throwingPowerWeight);
        Weigh(ref FieldingMechanism.Fielder_ThrowingDelay_Weight, data.throwingDelayWeight);
        Weigh(ref FieldingMechanism.Fielder_Speed_Weight, data.fielderSpeedWeight);
        Weigh(ref FieldingMechanism.Fielder_Delay_Weight, data.fieldingDelayWeight);
    }

    /// <summary>The same for everybody, whatever was played before.</summary>
    private void SetPlainBalance()
    {
        // A fresh object is not null, so the weighing runs with the initial values that the data
        // class gives its members.
        igData = new InGameBalanceBaseData();
        SetBalanceData();
        // SetBalanceData doesn't touch the gauge, so its level has to be reset separately.
        PitchingMechanism.GUAGE_LEVEL = 0;
    }

    /// <summary>
    /// Runs with every SetBalanceData, with or without igData, and overwrites whatever these
    /// switches held before.
    /// </summary>
    private void TakeSwitches()
    {
        PitchingMechanism.PRE_BREAK_TIMING_DEFAULT = 1;
        Mode.bBreakBallSystem2 = GameConfig.InGame_BreakingBallCorrection_Enable;
        Mode.bPowerDecRarity = GameConfig.InGame_BattingMaxPowerLimit_Enable;
        Mode.bPitchingControlRarity = GameConfig.InGame_PitchingGuageCorrection_Enable;
        Mode.bPowerBattingAdv = GameConfig.InGame_BattingPowerCorrection_Enable;
        Mode.bComicEffectOn = GameConfig.InGame_ComicsFX_Enable;
        Mode.bBatterFXOn = GameConfig.InGame_BatterFX_Enable;
        Mode.bBatterPressureEffect = GameConfig.InGame_BatterUIFX_Enable;
        Mode.reConnectTime = GameConfig.Rematch_WaitingTimeForAcceptance;
        // Derived from the line above and so bound to come after it: a waiting time of 30 gives a
        // limit of 40. botgame_coverFocus compares the running totalOffTime, spelled with a small
        // t, with this limit and ends an open match once it is reached.
        TotalOffTime = Mode.reConnectTime + 10;
        Mode.bQuintaroEvent = Mode.bTutoAlt = false;
        // With no active event the comparison is null == 1, which is false, so the flag goes off
        // by itself.
        Mode.bMothersDayEvent = MainManager.MyInfo.GetCurrentActiveEventModeData()?.Idx == 1;
    }
}
