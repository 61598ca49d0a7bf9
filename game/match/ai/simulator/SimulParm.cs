/*
 * Decides by random rolls against ratings what becomes of a batted ball. The path runs from the
 * kind of hit to a finer kind picked by power, then to the fielder, to how he takes the ball, and
 * last to the result of the at-bat. Later steps take the earlier answers as arguments, so a caller
 * has to keep that order. No state is kept here between calls; the fields are read-only tables.
 * Several steps add to enum members or test ranges of them, so the order of those enums is part of
 * the rules.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

/// <summary>What kind of ball is hit in a simulated game, who takes it, and how it ends.</summary>
public static class SimulParm
{
    public const int MAX_OUTCOUNT = 3, MAX_BALLCOUNT = 4, MAX_STRIKECOUNT = 3, MAX_AP = 100;
    /// <summary>
    /// Bases count from 0, one below their everyday numbers: first base is 0 and home is 3.
    /// </summary>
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

    /// <summary>
    /// One entry each, so a caught hard grounder is plain in one case of five; the other four cost
    /// time for the throw in getGrounderFiedingValue.
    /// </summary>
    private static readonly GrounderCatchType[] hardCatches =
    [
        GrounderCatchType.Normal, GrounderCatchType.BackHand, GrounderCatchType.ForeHand, GrounderCatchType.ForeHand_Deep,
        GrounderCatchType.BackHand_Deep,
    ];

    /// <summary>
    /// Repeats set the odds: of ten entries, four are Normal, three ForeHand and three BackHand.
    /// </summary>
    private static readonly GrounderCatchType[] plainCatches =
    [
        .. Enumerable.Repeat(GrounderCatchType.Normal, 4), .. Enumerable.Repeat(GrounderCatchType.ForeHand, 3),
        .. Enumerable.Repeat(GrounderCatchType.BackHand, 3),
    ];

    /// <summary>
    /// Must stay below the two catch arrays: static fields are initialized in the order they are
    /// written, and the entries would otherwise hold null. A grounder type without an entry makes
    /// the lookups throw. int.MaxValue as the fourth value means that no roll counts as down the
    /// line.
    /// </summary>
    private static readonly Dictionary<SpecificGrounderType, Grounder> grounders = new()
    {
        [SpecificGrounderType.Weak] = new(GROUNDER_WEAK_RANGE, 750, true, int.MaxValue, [GrounderCatchType.Dash_Deep]),
        [SpecificGrounderType.BigBound] = new(GROUNDER_BIGBOUND_RANGE, 650, false, int.MaxValue, [GrounderCatchType.Dash_Deep]),
        [SpecificGrounderType.Normal] = new(GROUNDER_NORMAL_RANGE, 1000, true, int.MaxValue, plainCatches),
        [SpecificGrounderType.Solid] = new(GROUNDER_SOLID_RANGE, 1600, false, 2300, hardCatches),
        [SpecificGrounderType.VerySolid] = new(GROUNDER_VERYSOLID_RANGE, 2200, false, 2700, hardCatches),
    };

    /// <summary>A whole number from 0 to below the limit; 0 when the limit leaves none.</summary>
    public static int Draw(int limit) => limit < 1 ? 0 : MyMath.GetRand(0, limit);

    /// <summary>
    /// The difference of tando and guwee moves the top of the roll between 800 and 1250, which
    /// mostly adds or removes flies, since the fly mark stays at 650. The batter's edge in strength
    /// moves the liner mark between 350 and 550. With both differences 0 the roll is 0 to 999: 0 to
    /// 450 is a grounder, 451 to 650 a liner and 651 to 999 a fly.
    /// </summary>
    public static SimulHitType GetHitType(int tando, int guwee, int contact, int power, int pitcherPower)
    {
        var lift = Draw(1000 + Math.Clamp(tando - guwee, -200, 250));
        return lift > 650 ? SimulHitType.Fly
            : lift > 450 - Math.Clamp(contact + power - pitcherPower, -100, 100) ? SimulHitType.Liner
            : SimulHitType.Grounder;
    }

    public static SpecificFlyType GetFlySpecificType(float power, int tando)
    {
        // A weak fly becomes one of the first four members of SpecificFlyType by number, so
        // reordering that enum changes what comes out here.
        if (power < 24)
            return (SpecificFlyType)Draw(4);
        // At this power the ball is over the outfielder's head at least; a tando of 0 leaves no
        // chance of a home run on this branch.
        if (power > 32)
            return Draw(BattingMechanism.TANDO_RANGE) < tando ? SpecificFlyType.OutfieldHomerun
                : SpecificFlyType.OutfieldOverHead;
        // More power lowers the marks, so deeper balls get more of the 2000 rolls. Above 29, 799
        // rolls go overhead, 700 are high flies and 501 fall short; above 26 it is 299, 800 and
        // 901; from 24 to 26 it is 49, 1050 and 901.
        var (high, low) = power switch { > 29 => (1200, 500), > 26 => (1700, 900), _ => (1950, 900) };
        var depth = Draw(2000);
        return depth > high ? SpecificFlyType.OutfieldOverHead
            : depth > low ? SpecificFlyType.OutfieldHighFly
            : SpecificFlyType.OutfieldShort;
    }

    public static SpecificLinerType GetLinerSpecificType(float power) => power switch
    {
        > 30 => SpecificLinerType.VerySolid,
        > 28 => SpecificLinerType.Solid,
        > 25 => SpecificLinerType.Normal,
        _ => SpecificLinerType.Weak,
    };

    public static SpecificGrounderType GetGrounderSpecificType(float power) => power switch
    {
        > 32 => SpecificGrounderType.VerySolid,
        > 29 => SpecificGrounderType.Solid,
        > 25 => SpecificGrounderType.Normal,
        _ => MyMath.Percent() < 20 ? SpecificGrounderType.BigBound : SpecificGrounderType.Weak,
    };

    /// <summary>
    /// The guard on the fair popup rolls once: if it passes, the ball goes to the middle
    /// infielders, and if not, it falls through to the corner men, who also get the foul popups.
    /// For outfield balls a corner is drawn first and then kept or given up for the center fielder.
    /// </summary>
    public static int GetFlyCatchFieder(SpecificFlyType type) => type switch
    {
        SpecificFlyType.CatcherPopup => _CATCHER,
        SpecificFlyType.InfieldPopup_Fair when MyMath.Percent() <= 64 => MyMath.Half() ? _SHORTSTOP : _SECONDBASEMAN,
        SpecificFlyType.InfieldPopup_Fair or SpecificFlyType.InfieldPopup_Foul => MyMath.Half() ? _THIRDBASEMAN : _FIRSTBASEMAN,
        _ => (MyMath.Half() ? _LEFTFIELDER : _RIGHTFIELDER) is var corner && MyMath.Percent() < 64 ? corner : _CENTERFIELDER,
    };

    /// <summary>
    /// The upper bound of GetRand is exclusive, hence the + 1. A weak liner stays among the
    /// infielders, a very solid one goes to the outfield, and the rest can go to either. This needs
    /// the position numbers to run from first base through shortstop to right field without gaps.
    /// </summary>
    public static int GetLinerCatchFieder(SpecificLinerType type) => MyMath.GetRand(
        type == SpecificLinerType.VerySolid ? _LEFTFIELDER : _FIRSTBASEMAN,
        (type == SpecificLinerType.Weak ? _SHORTSTOP : _RIGHTFIELDER) + 1);

    /// <summary>
    /// Of the 1000 rolls the pitcher gets 111, third, first and second base 210 each, and the
    /// shortstop the remaining 259.
    /// </summary>
    public static int GetGrounderCatchFieder(SpecificGrounderType type) => Draw(1000) switch
    {
        <= 110 => _PITCHER,
        <= 320 => _THIRDBASEMAN,
        <= 530 => _FIRSTBASEMAN,
        <= 740 => _SECONDBASEMAN,
        _ => _SHORTSTOP,
    };

    public static int GetBuntCatchFielder() =>
        MyMath.Percent() switch { < 25 => _PITCHER, < 50 => _CATCHER, < 75 => _FIRSTBASEMAN, _ => _THIRDBASEMAN };

    /// <summary>
    /// The error is rolled first and applied last by Spoil, so it can ruin a catch as well as a
    /// ball picked up on the bounce. A home run skips Spoil, because no fielder can touch it. Where
    /// Reaches fails, the next arm for the same type picks the bounce. Help of 1500 makes high
    /// flies mostly outs: with an ability of 900, rolls 0 to 2400 of 3000 are caught. The additions
    /// to DashBound and DashRun count on the members that follow them.
    /// </summary>
    public static FlyCatchType GetFlyCatchType(SpecificFlyType type, SimulFielder fielder)
    {
        var errs = fielder.isCatchError();
        return type == SpecificFlyType.OutfieldHomerun ? FlyCatchType.HomeRun : Spoil(errs, type switch
        {
            SpecificFlyType.OutfieldShort when Reaches(fielder, FLY_SHORT_CATCH_RANGE, 0) => FlyCatchType.DashRun,
            SpecificFlyType.OutfieldShort => MyMath.Percent() < 40 ? FlyCatchType.NormalBound : FlyCatchType.DashBound + Draw(2),
            SpecificFlyType.OutfieldHighFly when Reaches(fielder, FLY_HIGH_CATCH_RANGE, 1500) =>
                MyMath.Percent() < 30 ? FlyCatchType.Normal : FlyCatchType.DashRun + Draw(4),
            SpecificFlyType.OutfieldHighFly => MyMath.Percent() > 39 ? FlyCatchType.SideBound : FlyCatchType.NormalBound,
            SpecificFlyType.OutfieldOverHead =>
                Reaches(fielder, FLY_OVER_CATCH_RANGE, 300) ? FlyCatchType.OverHeadRun : FlyCatchType.FenceBound,
            _ => FlyCatchType.Normal,
        });
    }

    /// <summary>
    /// Only the three stronger kinds are rolled against the fielder's ability; a weak liner is
    /// caught unless he errs. What he fails to reach lands, and GetLinerHitType turns that into a
    /// hit.
    /// </summary>
    public static FlyCatchType GetLinerCatchType(SpecificLinerType type, SimulFielder fielder, int index) =>
        Spoil(fielder.isCatchError(), type switch
        {
            SpecificLinerType.Normal =>
                Reaches(fielder, LINER_NORMAL_CATCH_RANGE, 400) ? FlyCatchType.DashRun : FlyCatchType.DashBound,
            SpecificLinerType.Solid =>
                Reaches(fielder, LINER_SOLID_CATCH_RANGE, 600) ? FlyCatchType.Normal : FlyCatchType.NormalBound,
            SpecificLinerType.VerySolid =>
                Reaches(fielder, LINER_VERY_SOLID_CATCH_RANGE, 600) ? FlyCatchType.LeftRun : FlyCatchType.SideBound,
            _ => FlyCatchType.Normal,
        });

    /// <summary>
    /// Errors come before reach, so even a ball the fielder could not have got to may end as one,
    /// and a fumble wins over a bad throw when both are rolled.
    /// </summary>
    public static GrounderCatchType GetGrounderCatchType(SpecificGrounderType type, SimulFielder fielder, int index,
        int shiftBonus)
    {
        var (fumbles, throwsAway) = (fielder.isCatchError(), fielder.isThrowError());
        if (fumbles || throwsAway)
            return fumbles ? GrounderCatchType.BOUND_ERROR : GrounderCatchType.THROW_ERROR;
        var kind = grounders[type];
        if (index == _PITCHER && !kind.IsForPitcher)
            return GrounderCatchType.NoCatch;
        // A positive shiftBonus widens the roll and so makes the catch harder. For a Solid
        // grounder without bonus and an ability of 900, rolls 0 to 1300 are caught and the rest of
        // the 2600 get through; at first or third base, rolls 2301 to 2599 pass down the line,
        // which GetGrounderHitType makes a double.
        var roll = Draw(kind.Range + shiftBonus);
        if (roll <= AbilityOf(fielder) + 400)
            return kind.Catches[Draw(kind.Catches.Length)];
        return index is _FIRSTBASEMAN or _THIRDBASEMAN && roll > kind.DownTheLine
            ? GrounderCatchType.LineNoCatch
            : GrounderCatchType.NoCatch;
    }

    /// <summary>How much time the play leaves him for the throw.</summary>
    public static int getGrounderFiedingValue(SpecificGrounderType type, GrounderCatchType catchType, SimulFielder fielder) =>
        fielder.getFielding() + fielder.getThrowing() + grounders[type].Time - catchType switch
        {
            GrounderCatchType.ForeHand or GrounderCatchType.PitcherAct or GrounderCatchType.PitcherJump => 200,
            GrounderCatchType.BackHand => 250,
            GrounderCatchType.ForeHand_Deep => 400,
            GrounderCatchType.BackHand_Deep => 550,
            GrounderCatchType.SlidingCatch => 600,
            _ => 0,
        };

    /// <summary>
    /// BookGrounder puts this in place of the grounder value, so a bunt is not judged by the time
    /// of an ordinary ground ball.
    /// </summary>
    public static int GetBuntFieldValue(SpecificBuntType result) =>
        result is SpecificBuntType.SAC_FAIL or SpecificBuntType.SAC_DOUBLE_PLAY or SpecificBuntType.SQUEEZ_FAIL ? 99999 : 0;

    public static SimulResultState GetFlyHitType(SpecificFlyType type, FlyCatchType catchType, CPlayer batter, CPlayer fielder)
    {
        var isDeep = type == SpecificFlyType.OutfieldOverHead;
        // Only a ball that has got past the fielder, and was hit high or overhead, gives the
        // batter a try for one more base.
        var mayStretch = catchType is FlyCatchType.SideBound or FlyCatchType.FenceBound &&
            (isDeep || type == SpecificFlyType.OutfieldHighFly);
        return catchType == FlyCatchType.HomeRun
            ? SimulResultState.HomeRun
            : ResultOf(catchType, isDeep, mayStretch && Stretches(batter, fielder)) ?? SimulResultState.FlyOut;
    }

    public static SimulResultState GetLinerHitType(SpecificLinerType type, FlyCatchType catchType, CPlayer batter,
        CPlayer fielder)
    {
        // SideBound comes from a very solid liner, which is worth a double already, so a
        // successful stretch makes it a triple.
        var stretches = catchType == FlyCatchType.SideBound && type >= SpecificLinerType.Solid && Stretches(batter, fielder);
        return ResultOf(catchType, type == SpecificLinerType.VerySolid, stretches) ?? SimulResultState.LineOut;
    }

    /// <summary>
    /// Errors and missed balls are settled by the catch alone; only a fielded ball becomes a race
    /// between speed and value. A speed below 400 is out without a roll. With speed 1000 and value
    /// 900, rolls 900 to 999 beat the throw, and a value of 1000 or more leaves no chance.
    /// </summary>
    public static SimulResultState GetGrounderHitType(GrounderCatchType catchType, CPlayer batter, int value) => catchType switch
    {
        GrounderCatchType.BOUND_ERROR => SimulResultState.BoundError,
        GrounderCatchType.THROW_ERROR => SimulResultState.ThrowError,
        GrounderCatchType.NoCatch => SimulResultState.Single,
        GrounderCatchType.LineNoCatch => SimulResultState.Double,
        _ => batter.getSpeed() < 400 || Draw(batter.getSpeed()) < value ? SimulResultState.Grounder
            : SimulResultState.InfieldSingle,
    };

    /// <summary>
    /// Whatever is neither a fielder's choice nor a drag success counts as a Grounder, successful
    /// sacrifices included, so that getBattingResult books an out for it.
    /// </summary>
    public static SimulResultState GetBuntResultType(SpecificBuntType result) => result switch
    {
        SpecificBuntType.SAC_FIELDER_CHOICE or SpecificBuntType.SQUEEZ_FIELDER_CHOICE => SimulResultState.FielderChoice,
        SpecificBuntType.DRAG_SUCCESS => SimulResultState.BuntSingle,
        _ => SimulResultState.Grounder,
    };

    /// <summary>
    /// At rating 0 an infielder errs in about 6.5 percent of cases and others in 5.5; at 1000 the
    /// figures are about 0.7 and 0.5.
    /// </summary>
    public static bool checkCatchError(int value, bool infield) => infield ? Errs(value, 93.5f, 6.25f) : Errs(value, 94.5f, 5.4f);

    public static bool checkThrowError(int value, bool core) => core ? Errs(value, 94.5f, 5.4f) : Errs(value, 96, 3.95f);

    public static bool checkOffenseSkillWin(int offenseRank, int defenseRank) => MyMath.Half();

    /// <summary>
    /// The sine makes the first points of a rating worth more than later ones. It peaks near 1304,
    /// where the angle is 90 degrees, and even there worst plus gain stays below 100, so nobody is
    /// free of errors.
    /// </summary>
    private static bool Errs(int value, float worst, float gain) =>
        MyMath.GetRand(0f, 100f) > worst + (gain * MathF.Sin(float.DegreesToRadians(value * 0.069f)));

    private static int AbilityOf(SimulFielder fielder) => fielder.getFieldingAbil() + fielder.addFieldingAbil(0);

    /// <summary>
    /// Help is added to the ability, not to the range. Once the sum reaches range − 1, the ball is
    /// caught for certain.
    /// </summary>
    private static bool Reaches(SimulFielder fielder, int range, int help) => Draw(range) <= AbilityOf(fielder) + help;

    /// <summary>
    /// A range test on the enum: the members from DashBound to FenceBound have to be exactly the
    /// balls that touched the ground.
    /// </summary>
    private static bool HasLanded(FlyCatchType type) => type is >= FlyCatchType.DashBound and <= FlyCatchType.FenceBound;

    /// <summary>
    /// An error before the ball lands leaves the batter on by error alone, while one after the
    /// bounce adds to a hit, as ResultOf shows.
    /// </summary>
    private static FlyCatchType Spoil(bool errs, FlyCatchType play) =>
        !errs ? play : HasLanded(play) ? FlyCatchType.BOUND_ERROR : FlyCatchType.CATCH_ERROR;

    /// <summary>
    /// Both have to agree: the percentage roll comes first, and the runner is compared with the
    /// fielder only when it succeeds.
    /// </summary>
    private static bool Stretches(CPlayer batter, CPlayer fielder) => MyMath.Percent() < ONEMOREBASE_CHECK_PERCENT &&
        SimulBaseRunning.checkGetOneMoreBase(batter, fielder, true) == SimulBaseRunning.OneMoreBase;

    /// <summary>What a ball through the air brings; null when it is caught.</summary>
    private static SimulResultState? ResultOf(FlyCatchType catchType, bool isDeep, bool stretches) => catchType switch
    {
        FlyCatchType.CATCH_ERROR => SimulResultState.CatchError,
        FlyCatchType.BOUND_ERROR => isDeep ? SimulResultState.DoubleOneError : SimulResultState.SingleOneError,
        _ when HasLanded(catchType) => SimulResultState.Single + (isDeep ? 1 : 0) + (stretches ? 1 : 0),
        _ => null,
    };

    /// <summary>A kind of grounder.</summary>
    /// <param name="Range">Out of how many a fielder's rating has to do.</param>
    /// <param name="Time">What it leaves for the throw.</param>
    /// <param name="IsForPitcher">A pitcher can get to it.</param>
    /// <param name="DownTheLine">Rolls above this pass a corner for two bases.</param>
    /// <param name="Catches">How it is taken; each entry is equally likely.</param>
    private sealed record Grounder(int Range, int Time, bool IsForPitcher, int DownTheLine, GrounderCatchType[] Catches);
}
