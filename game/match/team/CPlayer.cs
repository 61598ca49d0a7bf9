/*
 * Holds the state of one player, which the other parts of the class fill during set-up and read
 * during play. Numbers and arrays start at zero and the skills empty, so a getter called before
 * set-up returns blanks rather than failing. The getters here hand back stored fields unweighted;
 * those that apply a weight, such as getEye, are computed at each call.
 */
namespace baseballplay;

/// <summary>A player in a match: who he is and what he can do.</summary>
public partial class CPlayer
{
    public const int _LEFTHAND = 0, _RIGHTHAND = 1, _SWITCHHAND = 2;
    public const int _OVERTHROW = 0, _SIDEARM = 1, _UNDERHAND = 2;
    /// <summary>
    /// Left field shares 6 with the general outfielder, so a test for 6 can't tell the two apart.
    /// Numbers 0 to 8 are what setIdentity derives from a card's position code.
    /// </summary>
    public const int _PITCHER = 0, _CATCHER = 1, _FIRSTBASEMAN = 2, _SECONDBASEMAN = 3, _THIRDBASEMAN = 4, _SHORTSTOP = 5,
        _OUTFIELDER = 6, _LEFTFIELDER = 6, _CENTERFIELDER = 7, _RIGHTFIELDER = 8, _DH = 9, _BENCH = 10;

    // Who he is
    public BattleCardItemDto? curCard;
    public Rarity rarity;
    public PlayerBody body; // how he looks
    public PlayerBody bodyType; // what suits him
    public GameDefine.PlayerRaceType race;
    public bool bPitcher;
    public string m_strName = "", m_strName_En = "";
    public int curLevel, pos, backnumber, order, tHand, bHand;

    // Batting, fielding and running
    public int eyeValue, contactValue, powerValue, tandoValue, fieldValue, throwValue, runningValue, offenseAvg, defensAvg,
        buntPower, offenseRating, defenseRating, runningRating, vsLeftPowerValue, vsRightPowerValue, runnerPowerValue,
        fielderPowerValue;

    // Pitching, by family: fastball, slider, curve, change-up, sinker
    public PitchingArsenal[] ballType = new PitchingArsenal[5];
    /// <summary>
    /// Raw is in card points and ballValue on the match scale; ballRealValue mixes in control, and
    /// ballRawValue2 is the displayed rating, which may include a skill's bonus.
    /// </summary>
    public int[] ballRawValue = new int[5], ballValue = new int[5], ballRealValue = new int[5], ballRawValue2 = new int[5];
    public int controlValue, pickoffNum, pitcherAvg, pitherRating;

    // Skills
    public Dictionary<SkillIndex, CSkill> playerSkills = [];
    /// <summary>
    /// Each holds a single skill: of several passive ones of the same kind, the last added stays.
    /// </summary>
    public SkillIndex passiveFieldingSkill, passiveRunningSkill;

    public BattleCardItemDto? GetCard() => curCard;
    public Rarity getRarity() => rarity;
    public int getLevel() => curLevel;
    public PlayerBody getBody() => body;
    public PlayerBody getBodyType() => bodyType;
    public GameDefine.PlayerRaceType getRace() => race;
    public int getOrder() => order;
    public int getBackNumber() => backnumber;
    public string getName() => m_strName;
    public string getName_EN() => m_strName_En;
    public int getPosition() => pos;
    public int getCurPos() => pos;
    public int getThrowHand() => tHand;
    public int getHitHand() => bHand;
    public int getTando() => tandoValue;
    public int getFielding() => fieldValue;
    public int getOffenseAvg() => offenseAvg;
    public int getBuntPower() => buntPower;
    public int getDefenseAvg() => defensAvg;
    public int getOffenseRating() => offenseRating;
    public int getDefenseRating() => defenseRating;
    public int getRunningRating() => runningRating;
    public int getPitcherAvg() => pitcherAvg;
    public int getPitcherRating() => pitherRating;
    public int getControlValue() => controlValue;
    /// <summary>
    /// Hands out the array itself, so a caller who writes to it changes the player's pitches.
    /// </summary>
    public PitchingArsenal[] getBallType() => ballType;
    public int getPickOffNum() => pickoffNum;
    public int getRunnerPowerValue() => runnerPowerValue;
    public int getFielderPowerValue() => fielderPowerValue;
    /// <summary>
    /// Changes the position alone: bPitcher and the abilities that were derived from the old
    /// position stay.
    /// </summary>
    public void setPosition(int pos) => this.pos = pos;
}
