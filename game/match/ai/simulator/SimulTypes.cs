namespace LateInnings;

/// <summary>How far a simulated game is.</summary>
public enum SimulStep { Init, Simulate, Result }

/// <summary>What a pitch of a simulated game came to.</summary>
public enum SimulResultByPitch { LOOK_BALL, LOOK_STRIKE, SWING, FOUL, HIT }

/// <summary>What a plate appearance came to.</summary>
public enum SimulResultState
{
    NONE, StrikeOut, FourBall, Grounder, FlyOut, LineOut, Single, Double, Triple, HomeRun, InfieldSingle,
    InfieldTurboSingle, BuntSingle, CatchError, ThrowError, BoundError, SingleOneError, DoubleOneError, TripleOneError,
    FielderChoice
}

/// <summary>Kinds of batted balls of a simulated game.</summary>
public enum SimulHitType { Grounder, Fly, Liner, Bunt }

/// <summary>Outs and advances on the bases of a simulated game.</summary>
public enum SimulFieldState { BaseRunningOut, BaseTag, Steal, StealOut, PickOffOut }

/// <summary>Errors of a simulated game.</summary>
public enum ErrorType { NONE, CATCH, BOUND, THROW, THROW_CATCH }

/// <summary>Why a pitcher is changed.</summary>
public enum ChangeType { NA, FATIGUE, NANTA, INJURY, MUST_WIN, CHASE, SAVE, BLOWN, LONGRIELEF }

public enum PinchStep { None }
