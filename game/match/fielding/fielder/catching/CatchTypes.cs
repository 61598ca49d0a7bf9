namespace LateInnings;

/// <summary>How a fly ball is caught.</summary>
public enum FlyCatch
{
    FLYCATCH_NORMAL, FLYCATCH_SLOWMOVE, FLYCATCH_FULLSPEED, FLYCATCH_DIVING, FLYCATCH_DASH_FOR_ASSIST, FLYCATCH_JUMPING,
    FLYCATCH_HOMERUNSTEAL, FLYCATCH_BACKWARD_JUMPING, FLYCATCH_FULLSPEED_JUMPING
}

/// <summary>How a fly ball is caught in a simulated game.</summary>
public enum FlyCatchType
{
    CATCH_ERROR = 1, BOUND_ERROR, THROW_ERROR, DashRun, OverHeadRun, LeftRun, RIghtRun, DashBound, SideBound,
    NormalBound, FenceBound, HomeRun, HomeRunSteal, DivingCatch, JumpingCatch, Normal
}

/// <summary>Fly balls of a simulated game.</summary>
public enum SpecificFlyType
{
    InfieldPopup_Fair, InfieldPopup_Foul, CatcherPopup, OutfieldPopup, OutfieldShort, OutfieldHighFly, OutfieldOverHead,
    OutfieldHomerun
}

/// <summary>Line drives of a simulated game.</summary>
public enum SpecificLinerType { Weak, Normal, Solid, VerySolid }

/// <summary>How a grounder is caught.</summary>
public enum GrounderCatch
{
    GROUNDERCATCH_NORMAL, GROUNDERCATCH_MOVING, GROUNDERCATCH_DIVING = 3, GROUNDERCATCH_MOVING_NORMAL,
    GROUNDERCATCH_CATCH_AND_THROW = 6, GROUNDERCATCH_DASH_FIRST, GROUNDERCATCH_JUMP = 10, GROUNDERCATCH_TRY = 20
}

/// <summary>How a grounder is caught in a simulated game.</summary>
public enum GrounderCatchType
{
    CATCH_ERROR = 1, BOUND_ERROR, THROW_ERROR, Normal, Dash, ForeHand, BackHand, Dash_Deep, ForeHand_Deep,
    BackHand_Deep, PitcherAct, PitcherJump, SlidingCatch, Bunt = 18, NoCatch = 20, LineNoCatch
}

/// <summary>Grounders of a simulated game.</summary>
public enum SpecificGrounderType { Weak, BigBound, Normal, Solid, VerySolid }
