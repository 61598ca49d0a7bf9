namespace LateInnings;

/// <summary>What the pitcher is doing.</summary>
public enum PitcherState
{
    _GET_SIGN, _PITCHING, _RELEASE, _FINISH, _CHECKCOUNT, _TIPCOUNT, _CHECKSWING_ASK, _PICK_FIRST, _PICK_SECOND,
    _PICK_THIRD, _GET_STRIKEOUT, _ALLOW_FOURBALL, _WILD_PITCH, _PAUSE, _NONE
}

/// <summary>How well the player released a pitch.</summary>
public enum UserControlValue { Perfect, Good, Normal, Bad, Miss }

/// <summary>Where a pitch crosses the plate.</summary>
public enum ControlValue { PinPoint, BoarderLine, Normal, Bad, Miss }

/// <summary>Which way a missed pitch goes.</summary>
public enum MissControlType { None, MissBall, Near, Far, Up, Down }

/// <summary>The side on which a pitch gets past the catcher.</summary>
public enum WildPitchType { None, Near, Far }

/// <summary>How tired a pitcher is.</summary>
public enum FatigueStep { STAMINA_NORMAL, STAMINA_FATIGUE, STAMINA_VERY_FATIGUE, STAMINA_EXUSTED }
