/*
 * Holds the tuning numbers of a match as plain public fields, grouped by batting, air density,
 * pitching, running, fielding and bot control. It has no methods and checks nothing, so whoever
 * reads a weight has to parse the text and scale it. An initializer stands until something assigns
 * the field, so it is also the value used for a weight that was not supplied.
 */
namespace LateInnings;

/// <summary>The weights that the game server sets for a match. Texts hold ten-thousandths.</summary>
public class InGameBalanceBaseData
{
    public int Idx;
    public int stadiumLv;

    // Batting.
    public string eyeWeight = "10000";
    /// <summary>
    /// Texts are scaled by 10000, so "10000" is a factor of 1 and leaves a value as it is when
    /// multiplied in.
    /// </summary>
    public string contactWeight = "10000";
    public string powerWeight = "10000";
    public string sweetSpotRange = "10000";
    /// <summary>
    /// By the same scale this is 0.925, and the gab below it is 0.025.
    /// </summary>
    public string perfectTiming = "9250";
    public string timingGab = "250";
    public string exitVelocityAdjust = "10000";
    /// <summary>
    /// Not neutral by default: 7000 is 0.7, and the offset below, 30000, is 3.
    /// </summary>
    public string powerNerfBallHit = "7000";
    public string yOffsetBallHit = "30000";
    public string batExitVelocityWeight = "10000";
    public string batOppositeHitWeight = "10000";
    public string batPullHitWeight = "10000";
    public string batLaunchAngleWeight = "10000";
    public string batTimingWeight = "10000";
    public string batSweetSpotWeight = "10000";
    /// <summary>
    /// The bunt chances are whole per cents held as numbers, not ten-thousandths, so 90 must not be
    /// divided by 10000. At 100 the squeeze bunt has no share left for failure.
    /// </summary>
    public int sacBuntSuccessPercent = 90;
    public int dragBuntSuccessPercent = 55;
    public int squeezBuntSuccessPercent = 100;
    public int babibSin = 30;
    public int wristUse = 25;
    public string battingSkillWeight = "10000";
    public string battingSkillSuccessWeight = "10000";
    public string PowerBattingUiSize = "6000";
    /// <summary>
    /// A number rather than a text, unlike the size above it, so code that parses the texts of this
    /// class does not fit it.
    /// </summary>
    public int PowerBattingIncrease = 2000;
    /// <summary>
    /// Has no initializer and so starts at 0, as does missPitchPercent among the pitching values.
    /// </summary>
    public int HitByPitchPercent;

    // Gravity of a batted ball by the density of the air.
    public int smallGa = -1000;
    /// <summary>
    /// The four values are not declared in order of strength. From the strongest pull to the
    /// weakest they run small -1000, thin -960, normal -880, fat -800. Keep the minus sign when
    /// changing one.
    /// </summary>
    public int thinGa = -960;
    public int fatGa = -800;
    public int normalGa = -880;

    // Pitching.
    public string pitchingSkillWeight = "10000";
    public string pitchingSkillSuccessWeight = "10000";
    public string ballTypesKillWeight = "10000";
    public int missPitchPercent;
    public string perfectPitchWeight = "10000";
    public string goodPitchWeight = "10000";
    public string normalPitchWeight = "10000";
    public string guageVelocityWeight = "10000";
    public string guageAccelWeight = "10000";
    public string pinPointRange = "10000";
    public string goodPointRange = "10000";
    public string curveRange = "10000";
    public string sliderRange = "10000";
    public string changeupRange = "10000";
    public string sinkerRange = "10000";
    public string fastballWeight = "10000";
    public string curveWeight = "10000";
    public string sliderWeight = "10000";
    public string changeupWeight = "10000";
    public string sinkerWeight = "10000";

    // Running.
    public string runningSkillWeight = "10000";
    public string runningSkillSuccessWeight = "10000";
    /// <summary>
    /// The runner starts with an edge in a steal, 1.1 against the 1.0 of the fielder's weight
    /// below.
    /// </summary>
    public string stealRunnerWeight = "11000";
    public string stealFielderWeight = "10000";
    public int pickOffPitcherValue = 50;
    public string runnerSpeedWeight = "10000";
    public string runnerDelayWeight = "10000";
    public string runnerBaseSafeRange = "10000";
    public string oneMoreBaseWeight = "10000";
    /// <summary>
    /// Starts at 2, where the other running weights held as texts start at 1 or 1.1.
    /// </summary>
    public string doublePlaySprint = "20000";

    // Fielding.
    public string fieldingSkillWeight = "10000";
    public string fieldingSkillSuccessWeight = "10000";
    public string throwingPowerWeight = "10000";
    public string throwingDelayWeight = "10000";
    public string fielderSpeedWeight = "10000";
    public string fieldingDelayWeight = "10000";

    // How well a bot of each strength controls its pitches, of 10000.
    public int VeryHardPerfectPer = 4000;
    /// <summary>
    /// The three shares of a strength need not add up to 10000. Very hard has 4000 + 3000 + 2000 =
    /// 9000 and leaves 1000 outside the three classes; hard leaves 1000 too, but easy leaves 7000.
    /// Raising one share shrinks that rest, so keep each sum at 10000 or below.
    /// </summary>
    public int VeryHardGoodPer = 3000;
    public int VeryHardNormalPer = 2000;
    public int HardPerfectPer = 2000;
    public int HardGoodPer = 4000;
    public int HardNormalPer = 3000;
    public int EasyPerfectPer = 500;
    public int EasyGoodPer = 500;
    public int EasyNormalPer = 2000;
}
