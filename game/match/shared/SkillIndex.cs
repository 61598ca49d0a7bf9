/*
 * Numbers the skills in families, each starting at a round value and counting up by one from
 * there, so a name put in the middle shifts those after it in its family.
 */
namespace baseballplay;

/// <summary>
/// Skills of a player in a match: from 1000 fielding, 2000 catching, 2100 pitcher's fielding, 3000 running, 4000 batting,
/// 5000 pitching.
/// </summary>
public enum SkillIndex
{
    /// <summary>
    /// Value 0, which is also what an unset field of this type holds; it lies outside the families.
    /// </summary>
    None,
    DivingCatch = 1000, JumpCatch, AcrobaticThrow, ReverseJumpThrow, QuickThrow, DashThrow, GrounderRange,
    OutfieldDivingCatch, HomerunSteal, PowerThrow, FlyBallRange, Compatibility, Compatibility2, NaturalBornOF,
    NaturalBornIF, NaturlaBornC, CompleteFinish, Assist, StableFielding, ThoroughPreparation, PerfectFielding,
    /// <summary>
    /// The fielding family ends here at 1022.
    /// </summary>
    HustlePlay, FieldCommander,
    CatcherFraming = 2000, CatcherProvoke, CatcherBallBlocking, CatcherRunnerHunter, CatcherDefender,
    /// <summary>
    /// A fresh start at 2100 keeps these apart from the catcher's, which end at 2004.
    /// </summary>
    PitcherBuntFielding = 2100, PitcherReaction, PitcherQuickMotion, LaserPickOff,
    RunnerTheSteal = 3000, RunnerSlidingMaster, RunnerDoublePlayBreaker, RunnerSprintTo1B, RunnerPickoffDefense,
    RunnerStart, RunnerHeadFirst, RunnerRush, RunnerSprinter, RunnerFullSprint, RunnerOneMoreBase,
    ZeroZeroFocus = 4000, LeadOff, LeftPitcher, RightPitcher, ClutchHitter, ChanceMaker, HitAndRun, WalkOff, KeepCalm,
    KeepChance, AggressiveBatting, BuntMaster, GuessBreakingBall, UnderDog, LineDrive, Concentration, Pressure, Bombing,
    /// <summary>
    /// A name can't begin with a digit, hence the underscore of _12_6Curve, which is 5007.
    /// </summary>
    RisingFast = 5000, HSlider, Sluve, Cutter, Frisbee, PowerCurve, SlowCurve, _12_6Curve, KnuckleCurve, Fork, Slpiter,
    HardSinker, TwoSeam, Circle, Vulcan, Palm, KnucleBall, StrikeCount, PutawayPitch, PitchAround, SetPositionPitch,
    ManageRisk, PowerPitching, GetaHeadStart, Blessing_in_disguise, HeadToHead, Anomalous, Closer, GrounderPitcher,
    BallMixing, DesireToWin
}
