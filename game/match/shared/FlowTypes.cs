namespace baseballplay;

/// <summary>What the match is doing.</summary>
public enum PlayState
{
    PLAY_INIT_INNING, PLAY_BATTING_VIEW_READY, PLAY_BATTING_VIEW, PLAY_BATTING_VIEW_PRE, PLAY_BATTING_VIEW_INFO,
    PLAY_FIELDING_VIEW, PLAY_CHANGE_INNING, PLAY_START_INNING, PLAY_CHANGE_PLAYER, PLAY_CHANGE_OPTION, PLAY_GAME_RESULT,
    PLAY_FAST_INNING_SIMUL, PLAY_AI_PITCHER_CHANGE, PLAY_AI_BATTER_CHANGE, PLAY_AI_RUNNER_CHANGE,
    PLAY_AI_FIELDER_CHANGE, PLAY_BATTER_LOADING, NONE
}

/// <summary>The step of the match that was asked for last.</summary>
public enum EventProcessType
{
    GameOpening, StartInning, BattingReady, PitchReady, PitchTimer, PitchSelected, Pitched, Field, ChangeInning,
    GameResult
}

/// <summary>How close the two sides are to a pitch thrown at a batter on purpose.</summary>
public enum BeanBallMode { None, Ready, Active, Expired }

/// <summary>What stands behind the play in the centre view.</summary>
public enum FieldBackPosition { Center, HomeBench, AwayBench }

/// <summary>What a pitch was called.</summary>
public enum COUNT_TYPE { Strike, Ball, StrikeOut, BaseOnBall, HitByPitch }

/// <summary>How a batted ball is described.</summary>
public enum HITBALLTYPE
{
    _NONE, _GROUNDER, _LINEDRIVE, _FLYBALL, _POPUP, _PPICSAL, _HOMERUN, _STRONG_FLY, _BROKEN, _BUNT
}
