namespace LateInnings;

public static partial class FieldParm
{
    /// <summary>How a fielder fails.</summary>
    public enum ErrorType { None, Drop, Fumble, Tunnel, Juggle, WildThrow, WildThrowUp, WildWrongPlace }

    /// <summary>What follows a pitch that gets away.</summary>
    public enum WildPitchCase { NoRunner, RunnerOnBase, NotOut, BaseOnBall }

    /// <summary>Whether a fielder can throw once more.</summary>
    public enum ThrowAgain { Available, NoThrow, BackToPosition }

    public enum BattingViewFieldingType { None, NormalGrounder, SpecialGrounder, JumpCatch }
}
