namespace LateInnings;

/// <summary>What a match asks to hear, from calls to contacts.</summary>
public enum SoundType
{
    Pitching, HomerunHit, BigHit, MidleHit, SmalHit, Mitt, BallCall, DoublePlayCall, FoulCall, HomerunCall, OutCall,
    OutCallStrong, PlayBallCall, SafeCall, StrikeCall, StrikeOutCall, Throwing, HomerunLaser, HomerunLaserField,
    BigWawa, BigWawa_Long, WawaOut, ThrowBallCatch, UiSound, UiNewBatter, UiSound2, EE, ScoreSound, Error
}
