namespace LateInnings;

/// <summary>Signals of the umpires.</summary>
public enum CallType { _SAFE, _OUT, _FLYOUT, _FOUL, _HOMERUN, _LINECALL, _STRONGOUT, _THREE_BUNT_OUT }

/// <summary>What the plate umpire says of a pitch.</summary>
public enum CALLTYPE { CALL_STRIKE, CALL_BALL, CALL_STRIKEOUT, CALL_FOURBALL, CALL_DEADBALL, CALL_FOUL }
