namespace LateInnings;

/// <summary>What kind of ball is hit in a simulated game, who takes it, and how it ends.</summary>
public static class SimulParm
{
    public const int MAX_OUTCOUNT = 3, MAX_BALLCOUNT = 4, MAX_STRIKECOUNT = 3, MAX_AP = 100;
    public const int FIRSTBASE_INDEX = 0, SECONDBASE_INDEX = 1, THIRDBASE_INDEX = 2, HOMEBASE_INDEX = 3;

    // Balls × 10 + strikes
    public const int NOBALL_NOSTRIKE = 0, NOBALL_ONESTRIKE = 1, NOBALL_TWOSTRIKE = 2, ONEBALL_NOSTRIKE = 10,
        ONEBALL_ONESTRIKE = 11, ONEBALL_TWOSTRIKE = 12, TWOBALL_NOSTRIKE = 20, TWOBALL_ONESTRIKE = 21, TWOBALL_TWOSTRIKE = 22,
        THREEBALL_NOSTRIKE = 30, THREEBALL_ONESTRIKE = 31, THREEBALL_TWOSTRIKE = 32;

    // Marks in the line score
    public const int NOPLAY_INNING = -100, GAMEEND_INNING = -99;

    public const int RUNNER_CHANGE_INNING = 8, BATTER_CHANGE_INNING = 6;
    public const int MAX_PARAM_VALUE = 1000, Pitcher_Strike_Value = 450, POWER_HIT_VALUE = 2000, CONTACT_RANGE = 1200,
        POWER_RANGE = 2500, Contact_Foul_Max_Value = 850, ONEMOREBASE_CHECK_PERCENT = 15;

    // Out of how many a fielder's rating has to do
    public const int FLY_SHORT_CATCH_RANGE = 2500, FLY_HIGH_CATCH_RANGE = 3000, FLY_OVER_CATCH_RANGE = 3500,
        LINER_NORMAL_CATCH_RANGE = 1400, LINER_SOLID_CATCH_RANGE = 3000, LINER_VERY_SOLID_CATCH_RANGE = 3500,
        LINER_JUMPING_CATCH_SKILL_RANGE = 1000, GROUNDER_WEAK_RANGE = 800, GROUNDER_BIGBOUND_RANGE = 1200,
        GROUNDER_NORMAL_RANGE = 1600, GROUNDER_SOLID_RANGE = 2600, GROUNDER_VERYSOLID_RANGE = 3200;
    public const int LINER_CATCH_ERROR = -1, LINER_BOUND_ERROR = -1, GROUNDER_CATCH_ERROR = -1, GROUNDER_THROW_ERROR = -1;

    public static SimulHitType GetHitType(int tando, int guwee, int contact, int power, int pitcherPower) => default;

    public static SpecificFlyType GetFlySpecificType(float power, int tando) => default;
    public static SpecificLinerType GetLinerSpecificType(float power) => default;
    public static SpecificGrounderType GetGrounderSpecificType(float power) => default;

    public static int GetFlyCatchFieder(SpecificFlyType type) => 0;
    public static int GetLinerCatchFieder(SpecificLinerType type) => 0;
    public static int GetGrounderCatchFieder(SpecificGrounderType type) => 0;
    public static int GetBuntCatchFielder() => 0;

    public static FlyCatchType GetFlyCatchType(SpecificFlyType type, SimulFielder fielder) => default;
    public static FlyCatchType GetLinerCatchType(SpecificLinerType type, SimulFielder fielder, int index) => default;
    public static GrounderCatchType GetGrounderCatchType(
        SpecificGrounderType type, SimulFielder fielder, int index, int shiftBonus) => default;

    public static int getGrounderFiedingValue(SpecificGrounderType type, GrounderCatchType catchType, SimulFielder fielder) => 0;
    public static int GetBuntFieldValue(SpecificBuntType result) => 0;

    public static SimulResultState GetFlyHitType(
        SpecificFlyType type, FlyCatchType catchType, CPlayer batter, CPlayer fielder) => default;
    public static SimulResultState GetLinerHitType(
        SpecificLinerType type, FlyCatchType catchType, CPlayer batter, CPlayer fielder) => default;
    public static SimulResultState GetGrounderHitType(GrounderCatchType catchType, CPlayer batter, int value) => default;
    public static SimulResultState GetBuntResultType(SpecificBuntType result) => default;

    public static bool checkCatchError(int value, bool infield) => false;
    public static bool checkThrowError(int value, bool core) => false;
    public static bool checkOffenseSkillWin(int offenseRank, int defenseRank) => false;
}
