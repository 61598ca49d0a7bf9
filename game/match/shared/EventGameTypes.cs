namespace baseballplay;

/// <summary>How the target of the pitching game moves.</summary>
public enum Event2_MoveType { Stop, ScaleUpDown, Move, ScaleUpDown_Move }
