namespace LateInnings;

/// <summary>When the bat met the ball.</summary>
public enum BattingTiming
{
    VERY_EARLY = -1, TOO_EARLY, EARLY, JUST_EARLY, PERFECT, JUST_LATE, LATE, TOO_LATE, VERY_LATE,
    NOSWING = 100
}

/// <summary>How well the bat met the ball.</summary>
public enum BattingContact { SOLID, GOOD, NORMAL, BAD, JAMMED, TIP, HUT_SWING, NO_SWING }

/// <summary>Why a batter bunts.</summary>
public enum SimulBuntType { NONE, SACRIFY, SQUEEZE, DRAG }

/// <summary>What a bunt comes to.</summary>
public enum SpecificBuntType
{
    NONE, SAC_SUCCESS, SAC_FAIL, SAC_FIELDER_CHOICE, SAC_DOUBLE_PLAY, SQUEEZ_SUCCESS, SQUEEZ_FAIL,
    SQUEEZ_FIELDER_CHOICE, DRAG_SUCCESS, DRAG_FAIL
}

/// <summary>How a bunted ball misses its way.</summary>
public enum BuntHitType { None, Normal, Left, Right, Up, Down }

/// <summary>What the batter is doing.</summary>
public enum BatterState
{
    _WAITING, _LOOKING, _SWING, _SWING_BACK, _HITTING, _HUT_SWING, _BUNT, _BUNT_BACK, _BUSTER, _DEADBALL, _NEXT_BATTER,
    _JUST_MISS, _NONE
}
