namespace LateInnings;

/// <summary>Signals of the umpires.</summary>
public enum CallType { _SAFE, _OUT, _FLYOUT, _FOUL, _HOMERUN, _LINECALL, _STRONGOUT, _THREE_BUNT_OUT }
