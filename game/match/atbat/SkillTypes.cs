namespace LateInnings;

/// <summary>What a special bat is good for.</summary>
public enum BatFunction
{
    None, ExitVelocity, PullHit, OppositeHit, Timing, LaunchAngle, SweetSpot, ContactUp, PowerUp, VisionUp
}

/// <summary>What a ball does for its pitch. A better fastball or breaking ball is added up and shown, but no pitch asks for it yet.</summary>
public enum BallEffect
{
    SlowGauge = 1, Heavy, WidePerfect, NoMiss = 5, Fastball = 9, Breaking = 11
}

/// <summary>What a skill changes: VAL adds points, PER hundredths.</summary>
public enum SkillStatType
{
    NONE, FIELDING_VAL, FIELDING_PER, THROWING_VAL, THROWING_PER, RUNNING_VAL, RUNNING_PER, VISION_VAL, VISION_PER,
    CONTACT_VAL, CONTACT_PER, POWER_VAL, POWER_PER, CONTROL_VAL, CONTROL_PER, PICKOFF_VAL, PICKOFF_PER, FASTBALL_VAL,
    FASTBALL_PER, SLIDER_VAL, SLIDER_PER, CURVE_VAL, CURVE_PER, CHANGEUP_VAL, CHANGEUP_PER, SINKER_VAL, SINKER_PER,
    BREAK_VAL, BREAK_PER, OPPONENTERROR_PER, EXITVELOCITY_PER, THROWINGSPEED_PER
}
