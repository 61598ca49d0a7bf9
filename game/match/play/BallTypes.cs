namespace LateInnings;

/// <summary>How far the batted ball has been judged.</summary>
public enum BallState { BALL_PITCHING, BALL_FLYING, BALL_FAIR, BALL_FOUL = 10, BALL_DEAD = 100 }

/// <summary>What moves the ball.</summary>
public enum BallStep
{
    None = -1, BALL_HIT, BALL_THROW, BALL_CATCH, BALL_CARRY, BALL_THROW_CATCH, BALL_WILD_PITCH, BALL_HIT_EVENT_GAME,
    BALL_DEAD_STATE = 11, BALL_ERROR_STATE = 20, BALL_STEAL = 30, BALL_EVENT = 40, BALL_POLE_HIT = 50
}

/// <summary>What the field camera follows.</summary>
public enum CameraWork { Default, Shadow_Chase, Ball_Chase, Ball_Throw, Popup, Make_Center, Move_Target, None }

/// <summary>What the field camera is asked to show.</summary>
public enum BallEvent
{
    EVENT_NOTHING, EVENT_HOMERUN = 10, EVENT_RUNNER_FOCUS = 20, EVENT_FIELDER_FOCUS = 30, EVENT_BASE_FOCUS = 40,
    EVENT_JUDGE_FOCUS = 50, EVENT_FOCUS_MOVE = 60
}
