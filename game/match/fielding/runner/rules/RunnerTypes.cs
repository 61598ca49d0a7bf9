namespace LateInnings;

/// <summary>What a runner is doing.</summary>
public enum RunState
{
    NONE = -1,
    ADD_SCORE = 97, NOT_EXIST, GO_BENCH, STANDBY, MOVE, WAIT, SLIDING, CHECK, RUSH, BLOCKED, DOUBLEPLAY, STEAL, PICKOFF,
    GOODBYEHIT, DO_NOTHING, FIRSTBASE_SAFE, SECOND_THIRD_SAFE, REVERSE_DELAY
}

/// <summary>Whether the player may send a runner.</summary>
public enum RunnerUI { Ready, Available, Finish }

/// <summary>How a play at a base was decided.</summary>
public enum BaseState { None, Safe, Out }

/// <summary>How a runner reaches his next base.</summary>
public enum RunningState { Normal, Safe, ClosePlay, SlidingSafe, RushSafe, Out, None }

/// <summary>What became of a runner.</summary>
public enum RunnerState { None, Out, OnBase, Score, StrikeOut, RunningOut, FourceOut, AssistOut3B, AssistOutHB }

/// <summary>How a runner meets the catcher.</summary>
public enum HomeShobu { _SLIDING, _RUSH, _NONE }

/// <summary>What comes of a risked extra base.</summary>
public enum OverrunState { NONE, OUT, SAFE, LaserOut, VsOut, VsSafe }

/// <summary>How a start after a caught fly will end.</summary>
public enum BaseTagDecision { None, Safe, ClosePlay, Out, NoData }

/// <summary>How a runner slides.</summary>
public enum SlidingType { _NO_SLIDING, _NORMAL, _HEAD_FIRST, _DOUBLEPLAY_SLIDING }
