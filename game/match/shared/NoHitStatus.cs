namespace baseballplay;

/// <summary>How a pitch passed the batter.</summary>
public enum NoHitStatus { NoSwing, HutSwing, CheckSwing, FoulTip, BuntSwing, None = -100 }
